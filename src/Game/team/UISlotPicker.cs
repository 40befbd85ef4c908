using QxUtil;

/// <summary>Picks what fills a slot. The first cell of its grid empties the slot; a bar can show what stands beside it.</summary>
public abstract class UISlotPicker : UIPicker
{
    private Qx.AePlayer ae_remove_ = null!;

    protected Qx.AePlayer Bottom { get; private set; } = null!;

    /// <summary>The icons on the bar, by slot.</summary>
    protected Qx.AePlayer[] ae_icon_ { get; private set; } = [];

    public override void Load()
    {
        base.Load();
        ae_remove_ = Part(Id.Ae.FormSubSlotRemove);
    }

    protected void LoadBar(Id.Ae bar, int count)
    {
        Bottom = BarPart(bar);
        ae_icon_ = new Qx.AePlayer[count];
        for (var i = 0; i < count; i++)
        {
            ae_icon_[i] = Part(Id.Ae.IconChara192, atlas_icon_);
        }
    }

    /// <param name="layers">Where the icons stand on the bar.</param>
    protected void InitBar(int[] layers)
    {
        for (var i = 0; i < layers.Length; i++)
        {
            Bottom[layers[i]] = new Qx.AeLayerAe(ae_icon_[i]);
        }
    }

    protected sealed override IEnumerable<ElementBase> GetEntries(SortUtil.SortData sort) => GetCandidates(sort).Prepend<ElementBase>(new MainSlotRemoveElement(ae_remove_));

    protected abstract IEnumerable<SlotCandidateElement> GetCandidates(SortUtil.SortData sort);

    protected static void ShowDetail(CardData card)
    {
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        _ = new DialogCardDetail(card, null, false);
    }

    /// <summary>A card that helps from a sub slot may become a main card, if the player says so.</summary>
    protected static void AskFromSub(Action yes)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        Popup.YesNoWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.MAIN_SLOT_TITLE], MasterData.TextSystem[Id.SYSTEM_TEXT.MAIN_SLOT_FROM_SUB], null, yes);
    }
}
