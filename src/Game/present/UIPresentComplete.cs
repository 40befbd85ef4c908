/*
 * Shows what has just been received, with equal rewards already added up. The constructor runs
 * Merge once and keeps the result, DispIn writes the texts and hands that array to Fill, and
 * UpdateUI leaves the single button to Answer.
 */
using static AeId.DialogPresentBunch1;
using Reward = Network.Api.CommonRewardItemResultData;

/// <summary>What was received, equal rewards added together.</summary>
public sealed class UIPresentComplete : PresentListDialog
{
    private readonly Reward[] rewards_;
    private readonly Qx.Atlas atlas_icon_;

    public UIPresentComplete(IEnumerable<Reward> rewards, Action? end_action)
        : base(Id.Ae.DialogPresentBunch1, end_action, null)
    {
        // The spread runs the lazy query here and now, so the list stays as it was even if the
        // caller's sequence changes later.
        rewards_ = [.. Merge(rewards)];
        atlas_icon_ = Borrow(Id.Atlas.Icon);
    }

    /// <summary>One for each kind of thing, in the order of their first.</summary>
    public static IEnumerable<Reward> Merge(IEnumerable<Reward> rewards)
        => rewards.GroupBy(static reward => (reward.type, reward.iid), static (kind, all) => new Reward { type = kind.type, iid = kind.iid, qty = all.Sum(static reward => reward.qty) });

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.PRESENT_COMPLATE_TITLE];
        ae_[TextCaution].String = "";
        ae_[TextButton1].String = UserText.OK;
        Fill(ListArea, ScrollBarArea, ListSize, rewards_, atlas_icon_);
    }

    protected override void UpdateUI() => Answer(Button1);
}
