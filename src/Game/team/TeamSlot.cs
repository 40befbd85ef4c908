using Frame = AeId.FormUnit;

/// <summary>One slot of a team on a screen: its frame, the main card and what sits in the sub slots. <see cref="IconUtil.SetSlotIcon"/> fills it.</summary>
public sealed class TeamSlot
{
    private static readonly int[] SUB_TAP = [Frame.SubSlot1, Frame.SubSlot2, Frame.SubSlot3, Frame.SubSlot4];

    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);

    /// <param name="is_small">The size in which quests show a team; both number their layers alike.</param>
    public TeamSlot(bool is_small)
    {
        SlotAe = Loader.AePlayer.LoadAsync(
            is_small ? Id.Ae.QuestUnit : Id.Ae.FormUnit,
            [Loader.Atlas.LoadAsync(is_small ? Id.Atlas.Quest : Id.Atlas.Formation), Loader.Atlas.LoadAsync(Id.Atlas.Com), atlas_icon_]);
        MainAe = Loader.AePlayer.LoadAsync(is_small ? Id.Ae.IconChara192 : Id.Ae.IconChara240, atlas_icon_);
        SubAe = Array.ConvertAll(SUB_TAP, _ => Loader.AePlayer.LoadAsync(is_small ? Id.Ae.IconChara096 : Id.Ae.IconChara128, atlas_icon_));
    }

    public Qx.AePlayer SlotAe { get; }

    public Qx.AePlayer MainAe { get; }

    public Qx.AePlayer[] SubAe { get; }

    public bool Ready => Qx.Loadable.AllReady(atlas_icon_, MainAe, SlotAe) && Qx.Loadable.AllReady(SubAe);

    public bool Tap => SlotAe[Frame.EntryUnit].Tap;

    public bool MainTap => SlotAe[Frame.MainSlot].Tap;

    public bool MainLongTap => SlotAe[Frame.MainSlot].LongTap;

    public void Init()
    {
        SlotAe[Frame.MainSlot] = new Qx.AeLayerAe(MainAe);
        MainAe.Play();
        for (var i = 0; i < SubAe.Length; i++)
        {
            SlotAe[SUB_TAP[i]] = new Qx.AeLayerAe(SubAe[i]);
            SubAe[i].Play();
        }
    }

    public void Play() => SlotAe.Play();

    public void Stop() => SlotAe.Stop();

    public bool SubTap(int idx) => SlotAe[SUB_TAP[idx]].Tap;

    public bool SubLongTap(int idx) => SlotAe[SUB_TAP[idx]].LongTap;

    /// <summary>Puts the cursor around a sub slot; -1 takes it away.</summary>
    public void Select(int idx)
    {
        for (var i = 0; i < SubAe.Length && idx < SubAe.Length; i++)
        {
            SubAe[i][AeId.IconChara096.Cursor].Visible = i == idx;
        }
    }

    public void Delete()
    {
        MainAe.Delete();
        SlotAe.Delete();
        Array.ForEach(SubAe, static sub => sub.Delete());
    }
}
