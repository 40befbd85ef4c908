using Panel = AeId.DialogDitail4;

/// <summary>What a skill does at its level.</summary>
public sealed class SkillPop : LongTapPop
{
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_icon_;
    private readonly IMasterItem? item_;
    private readonly int lv_;

    private SkillPop(Action? end_action, IMasterItem? item, int lv) : base(end_action, Id.Ae.DialogDitail4)
    {
        (item_, lv_) = (item, lv);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_icon_ = Part(Id.Ae.IconSkill128, atlas_icon_);
    }

    protected override string LoopName => GetLoopName(item_, lv_);

    /// <param name="end_action">Called once, when the finger is lifted.</param>
    /// <param name="item">A special, skill or passive action.</param>
    /// <param name="lv">The skill's level.</param>
    public static SkillPop Open(Action? end_action, IMasterItem? item, int lv) => new(end_action, item, lv);

    /// <summary>Fills the panel where another screen holds one. <paramref name="seal"/>: the skill is a seal's.</summary>
    public static void SetSkillPop(Qx.AePlayer ae, IMasterItem? item, int lv, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, Qx.Atlas atlas_dialog, bool seal)
    {
        SetIcon(ae, Panel.Icon, ae_icon);
        IconUtil.SetSkillIcon(ae_icon, atlas_icon, item, lv);
        IconUtil.Hide(ae, Panel.ToneDown, Panel.PlateSkillSub, Panel.Sheet, Panel.SheetName);
        switch (item)
        {
            case MasterActionSpecial.Items special:
                Write(special.name, special.GetParamText(lv), AtlasId.Dialog.SkillLS);
                break;
            case MasterActionSkill.Items skill:
                Write(skill.name, skill.GetParamText(lv), AtlasId.Dialog.SkillAS);
                break;
            case MasterActionPassive.Items passive:
                Write(passive.name, passive.GetParamText(lv), AtlasId.Dialog.SkillPS);
                ae[Panel.PlateSkillSub].Visible = seal || MasterData.CardSkill.CheckIsSub(passive.id);
                break;
        }

        void Write(string name, string text, int plate)
        {
            ae[Panel.TextTitle].String = name;
            ae[Panel.TextInfo].String = text;
            ae[Panel.PlateSkill].Texture = atlas_dialog[plate];
        }
    }

    protected override void DispIn()
    {
        if (item_ != null)
        {
            SetSkillPop(ae_, item_, lv_, ae_icon_, atlas_icon_, atlas_, false);
        }
    }

    /// <summary>Long descriptions need more room.</summary>
    internal static string GetLoopName(IMasterItem? item, int lv) => MasterCardSkill.IsBigAt(item, lv) ? "Dialog5Loop" : "Dialog4Loop";
}
