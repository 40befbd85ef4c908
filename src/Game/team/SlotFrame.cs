/// <summary>A slot on a screen: its frame, the main card and what sits in the sub slots. <see cref="IconUtil"/> fills it.</summary>
public abstract class SlotFrame : IPart
{
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly int main_;
    private readonly int[] subs_;

    /// <param name="frame">The frame's animation.</param>
    /// <param name="atlas">Its atlas.</param>
    /// <param name="icon">The icon of the main card.</param>
    /// <param name="sub_icon">The icon of a sub slot.</param>
    /// <param name="main">The layer that holds the main card.</param>
    /// <param name="subs">The layers that hold the sub slots.</param>
    protected SlotFrame(Id.Ae frame, Id.Atlas atlas, Id.Ae icon, Id.Ae sub_icon, int main, int[] subs)
    {
        (main_, subs_) = (main, subs);
        SlotAe = Loader.AePlayer.LoadAsync(frame, [Loader.Atlas.LoadAsync(atlas), Loader.Atlas.LoadAsync(Id.Atlas.Com), atlas_icon_]);
        MainAe = Loader.AePlayer.LoadAsync(icon, atlas_icon_);
        SubAe = Array.ConvertAll(subs, _ => Loader.AePlayer.LoadAsync(sub_icon, atlas_icon_));
    }

    public Qx.AePlayer SlotAe { get; }

    public Qx.AePlayer MainAe { get; }

    public Qx.AePlayer[] SubAe { get; }

    public bool Ready => Qx.Loadable.AllReady(atlas_icon_, MainAe, SlotAe) && Qx.Loadable.AllReady(SubAe);

    public virtual bool MainTap => SlotAe[main_].Tap;

    public virtual bool MainLongTap => SlotAe[main_].LongTap;

    public void Init()
    {
        SlotAe[main_].AePlayer = MainAe;
        MainAe.Play();
        for (var i = 0; i < SubAe.Length; i++)
        {
            SlotAe[subs_[i]].AePlayer = SubAe[i];
            SubAe[i].Play();
        }
    }

    public void Play() => SlotAe.Play();

    public bool SubTap(int idx) => SlotAe[subs_[idx]].Tap;

    public bool SubLongTap(int idx) => SlotAe[subs_[idx]].LongTap;

    /// <summary>Answers taps on the sub slots: a locked one refuses, a held one shows what is in it.</summary>
    /// <param name="slot">What the frame shows.</param>
    /// <param name="open">An open one that was tapped, to be filled; else -1.</param>
    /// <returns>Something was tapped.</returns>
    public bool TapSubs(SlotData slot, out int open)
    {
        open = -1;
        for (var i = 0; i < subs_.Length; i++)
        {
            if (SubTap(i) && slot.IsSubOpen(i))
            {
                open = i;
                return true;
            }
            if (SubTap(i))
            {
                CommonErrorMsg.Open(MasterData.TextSystem[Id.SYSTEM_TEXT.TEAM_SUBSLOT_LOCK_MSG]);
                return true;
            }
            if (SubLongTap(i) && slot.Sub[i].Instance is { } item)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                _ = new DialogSubSlotDetail(item, null);
                return true;
            }
        }
        return false;
    }

    public void Delete()
    {
        MainAe.Delete();
        SlotAe.Delete();
        Array.ForEach(SubAe, static sub => sub.Delete());
    }
}
