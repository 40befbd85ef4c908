using QxUtil;
using static AeId.DialgoConvert;
using static Id.CONSTANTS;
using static Id.SYSTEM_TEXT;

/// <summary>Turns a material into the scrolls that raise skills, as many times as the player likes. Cards of each sky have scrolls of their own.</summary>
public sealed class DialogSkillItemExchange : DialogBase
{
    private static readonly ToggleButton[] TABS =
        [new(MemoButton, 0, nameof(AtlasId.CardInfo.BtnConvMemo)), new(NoteButton, 1, nameof(AtlasId.CardInfo.BtnConvNote)), new(BookButton, 2, nameof(AtlasId.CardInfo.BtnConvBook))];

    private readonly Qx.AePlayer ae_icon_;
    private readonly Qx.AePlayer ae_icon_gene_;
    private readonly NumberSlider slider_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly MasterItems.Items[] items_;      // by tab
    private int select_tab_;

    /// <param name="card_id">The card whose sky decides what is offered.</param>
    /// <param name="end_action">The player has closed the dialog.</param>
    public DialogSkillItemExchange(int card_id, Action? end_action)
        : base(end_action, null)
    {
        Id.CONSTANTS[] items = MasterData.Card[card_id].time switch
        {
            Id.TIME.EVENING => [SKILL_EVENING_1, SKILL_EVENING_2, SKILL_EVENING_3],
            Id.TIME.NIGHT => [SKILL_NIGHT_1, SKILL_NIGHT_2, SKILL_NIGHT_3],
            _ => [SKILL_DAY_1, SKILL_DAY_2, SKILL_DAY_3],
        };
        items_ = Array.ConvertAll(items, static item => MasterData.Items[MasterData.Constants[item]]);
        atlas_ = Borrow(Id.Atlas.CardInfo);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.DialgoConvert);
        ae_icon_ = Part(Id.Ae.IconItem128, atlas_icon_);
        ae_icon_gene_ = Part(Id.Ae.IconItem096, atlas_icon_);
        slider_ = Own(new NumberSlider(catches: true));
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    private MasterItems.Items Item => items_[select_tab_];

    private int Material => UserData.Item.GetQuantity(Item.param1);

    protected override void DispIn()
    {
        base.DispIn();
        ae_icon_.Play();
        ae_icon_gene_.Play();
        ae_[ChangeIcon].AePlayer = ae_icon_;
        ae_[CostIcon].AePlayer = ae_icon_gene_;
        ae_[TextTitle].String = MasterData.TextSystem[STRENGTH_ITEM_EXCHANEG_TITLE];
        Setup();
    }

    protected override void DispOut()
    {
        base.DispOut();
        slider_.Stop();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        slider_.Disp();
    }

    protected override void UpdateUI()
    {
        if (slider_.Step(ae_[SliderBarArea], ae_[MinusButton], ae_[PlusButton]))
        {
            ShowCount();
        }
        if (ae_[ConvertButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            if (slider_.Value > 0)
            {
                WebUtility.Connect(new Network.ApiChangeSkillLvItem(Item.id, slider_.Value), result =>
                {
                    UserData.Item.SetData(result.items);
                    Setup();
                });
            }
        }
        else if (ae_[CloseButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(false);
        }
        else if (ae_[MaxButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            slider_.SetMax();
            ShowCount();
        }
        else if (slider_.IsFree && (ae_[MinusButton].Tap || ae_[PlusButton].Tap))
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
        }
        else if (TABS.FindTap(ae_) is { } tab)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            select_tab_ = tab;
            Setup();
        }
    }

    /// <summary>Nothing is chosen yet of what the tab offers.</summary>
    private void Setup()
    {
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, Item.id, -1);
        IconUtil.SetItemIcon(ae_icon_gene_, atlas_icon_, Item.param1, -1);
        TABS.Light(ae_, atlas_, select_tab_);
        var material = MasterData.Items[Item.param1].name;
        ae_[TextCostItem].String = material;
        ae_[TextNote].String = GameUtil.Text(STRENGTH_ITEM_EXCHANEG_MSG, material, Item.name);
        var held = UserData.Item.GetQuantity(Item.id);
        ae_[TextNow].String = held.ToComma();
        slider_.Start(0, Item.param2 > 0 ? Math.Min(Material / Item.param2, Item.max_count - held) : 0);
        ShowCount();
    }

    private void ShowCount()
    {
        ae_[TextCostNum].String = (Material - slider_.Value * Item.param2).ToComma();
        ae_[TextDone].String = (UserData.Item.GetQuantity(Item.id) + slider_.Value).ToComma();
    }
}
