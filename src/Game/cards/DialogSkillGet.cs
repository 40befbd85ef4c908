using static AeId.DialgoSkillRelease;
using static Id.SYSTEM_TEXT;

/// <summary>A skill that a card has just learned.</summary>
public sealed class DialogSkillGet : DialogBase
{
    private readonly Qx.AePlayer ae_skill_;
    private readonly Qx.AePlayer ae_icon_;
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.Atlas atlas_dialog_ = Loader.Atlas.LoadAsync(Id.Atlas.Dialog);
    private readonly CardData card_;
    private readonly int slot_;

    /// <param name="card">Has the skill already.</param>
    /// <param name="slot">Of the skill.</param>
    /// <param name="end_action">However the dialog is closed: whoever opened it waits for that.</param>
    public DialogSkillGet(CardData card, int slot, Action? end_action)
        : base(end_action, end_action)
    {
        (card_, slot_) = (card, slot);
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.CardInfo);
        ae_skill_ = Loader.AePlayer.LoadAsync(Id.Ae.DialogDitail4, atlas_dialog_);
        ae_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconSkill128, atlas_icon_);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.DialgoSkillRelease, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool DialogTap => ae_![FrmNaka].Tap;

    protected override bool BlackTap => ae_![AeId.DialgoSkillRelease.Black].Tap;

    public override void Delete()
    {
        base.Delete();
        ae_skill_.Delete();
        ae_icon_.Delete();
    }

    protected override void DispIn()
    {
        base.DispIn();
        var skill = card_.GetSkill(slot_)!;
        SkillPop.SetSkillPop(ae_skill_, skill.SkillMd, skill.Lv, ae_icon_, atlas_icon_, atlas_dialog_, false);
        SkillPop.PlaySheet(ae_skill_, skill.SkillMd, skill.Lv);
        ae_![DitailSize].AePlayer = ae_skill_;
        ae_[TextTitle].String = MasterData.TextSystem[STRENGTH_SKILL_OPEN_TITLE];
        ae_[TextRelease].String = MasterData.TextSystem[STRENGTH_SKILL_OPEN_MSG];
    }

    protected override void UpdateUI()
    {
        if (ae_![CloseButton].Tap)
        {
            Close(false);
        }
    }
}
