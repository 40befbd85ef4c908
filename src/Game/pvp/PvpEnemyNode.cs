/// <summary>One of the opponents on offer: a banner that a tap picks.</summary>
public sealed class PvpEnemyNode : IPart
{
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer[] ae_icons_;       // the home card, then the slots

    public PvpEnemyNode()
    {
        MainAe = Loader.AePlayer.LoadAsync(Id.Ae.PvPUserSheet, [Loader.Atlas.LoadAsync(Id.Atlas.PvP), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        ae_icons_ = new Qx.AePlayer[TeamData.MAX_SLOT + 1];
        for (var i = 0; i < ae_icons_.Length; i++)
        {
            ae_icons_[i] = Loader.AePlayer.LoadAsync(i == 0 ? Id.Ae.IconChara192 : Id.Ae.IconChara096, atlas_icon_);
        }
    }

    public Qx.AePlayer MainAe { get; }

    /// <summary>None before the first answer, or when the server offers fewer.</summary>
    public PvpTeamData? Team { get; private set; }

    public bool Ready => Qx.Loadable.AllReady(atlas_icon_, MainAe) && Qx.Loadable.AllReady(ae_icons_);

    public bool Tap => Team != null && MainAe[AeId.PvPUserSheet.FrmNaka1].Tap;

    public void Set(PvpTeamData? team)
    {
        Team = team;
        if (team == null)
        {
            MainAe.Stop();
            return;
        }
        MainAe.Play();
        PvpSheet.SetBanner(MainAe, ae_icons_, atlas_icon_, team);
    }

    /// <summary>Whether the player is called to fight this one next.</summary>
    public void Call(bool is_next) => (MainAe[AeId.PvPUserSheet.CallNext].Visible, MainAe[AeId.PvPUserSheet.Call].Visible) = (is_next, !is_next);

    public void Delete()
    {
        Array.ForEach(ae_icons_, static icon => icon.Delete());
        MainAe.Delete();
    }
}
