using static AeId.DialgoSkillRelease;
using static Id.SYSTEM_TEXT;

/// <summary>A skill that a card has just learned.</summary>
public sealed class DialogSkillGet : DialogBase
{
    private readonly SkillPlate plate_;
    private readonly CardData card_;
    private readonly int slot_;

    /// <param name="card">Has the skill already.</param>
    /// <param name="slot">Of the skill.</param>
    /// <param name="end_action">However the dialog is closed: whoever opened it waits for that.</param>
    public DialogSkillGet(CardData card, int slot, Action? end_action)
        : base(end_action, end_action)
    {
        (card_, slot_) = (card, slot);
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.DialgoSkillRelease);
        plate_ = Own(new SkillPlate());
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool DialogTap => ae_[FrmNaka].Tap;

    protected override bool BlackTap => ae_[AeId.DialgoSkillRelease.Black].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        var skill = card_.GetSkill(slot_)!;
        plate_.Show(skill.SkillMd, skill.Lv);
        ae_[DitailSize].AePlayer = plate_.Ae;
        ae_[TextTitle].String = MasterData.TextSystem[STRENGTH_SKILL_OPEN_TITLE];
        ae_[TextRelease].String = MasterData.TextSystem[STRENGTH_SKILL_OPEN_MSG];
    }

    protected override void UpdateUI()
    {
        if (ae_[CloseButton].Tap)
        {
            Close(false);
        }
    }
}
