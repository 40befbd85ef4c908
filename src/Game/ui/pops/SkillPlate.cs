using Panel = AeId.DialogDitail4;

/// <summary>What a skill does at its level, on a sheet of paper that another screen holds.</summary>
public sealed class SkillPlate : IPart
{
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.Atlas atlas_dialog_ = Loader.Atlas.LoadAsync(Id.Atlas.Dialog);
    private readonly Qx.AePlayer ae_icon_;

    public SkillPlate()
    {
        Ae = Loader.AePlayer.LoadAsync(Id.Ae.DialogDitail4, atlas_dialog_);
        ae_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconSkill128, atlas_icon_);
    }

    public Qx.AePlayer Ae { get; }

    public bool Ready => Qx.Loadable.AllReady(atlas_icon_, atlas_dialog_, Ae, ae_icon_);

    /// <param name="item">A special, skill or passive action.</param>
    /// <param name="lv">The skill's level.</param>
    /// <param name="is_seal">The skill is a seal's.</param>
    /// <param name="is_toned">Nobody has it yet.</param>
    public void Show(IMasterItem? item, int lv, bool is_seal = false, bool is_toned = false)
    {
        SkillPop.SetSkillPop(Ae, item, lv, ae_icon_, atlas_icon_, atlas_dialog_, is_seal);
        IconUtil.Hide(Ae, Panel.Panel, Panel.PanelTall);
        Ae[Panel.Sheet].Visible = true;
        Ae[Panel.SheetName].Visible = true;
        Ae[Panel.ToneDown].Visible = is_toned;
        Ae.Play(SkillPop.GetLoopName(item, lv), null);
    }

    public void Delete()
    {
        Ae.Delete();
        ae_icon_.Delete();
    }
}
