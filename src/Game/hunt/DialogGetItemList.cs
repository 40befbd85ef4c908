using QxUtil;
using static AeId.TreasureItem;
using static Id.SYSTEM_TEXT;
using Reward = Network.Api.CommonRewardItemResultData;

/// <summary>What a running hunt has found so far, spread on a cloth.</summary>
public sealed class DialogGetItemList : DialogBase
{
    private readonly AeScrollView scroll_;
    private readonly Reward[] rewards_;

    public DialogGetItemList(Reward[] rewards, Action? end_action)
        : base(end_action, end_action)
    {
        rewards_ = rewards;
        atlas_ = Borrow(Id.Atlas.TreasureHunt);
        ae_ = Part(Id.Ae.TreasureItem);
        scroll_ = List<AeScrollView>("GetItemList");
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.TreasureItem.Black].Visible = false;
        ae_[TextTitle].String = MasterData.TextSystem[TREASURE_ITEM_DIALOG_TITLE];
        ae_[TextExplanation].String = MasterData.TextSystem[TREASURE_ITEM_DIALOG_MSG];
        ae_[TextNoItem].String = MasterData.TextSystem[TREASURE_ITEM_DIALOG_NONE];
        ae_[TextNoItem].Visible = rewards_.Length == 0;
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, Icon, Id.Ae.IconItem160, [Borrow(Id.Atlas.Icon)]);
        scroll_.Fill(rewards_.Select(static reward => new RewardElement(reward)));
    }

    protected override void UpdateUI()
    {
        if (ae_[OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(false);
        }
        else if (scroll_.Find<RewardElement>(static entry => entry.LongTap) is { Reward: var reward, Ae: var icon })
        {
            RewardPop.OpenFor((Id.ITEM_TYPES)reward.type, reward.iid, icon);
        }
    }

    private sealed class RewardElement(Reward reward) : ElementBase
    {
        public Reward Reward => reward;

        public override bool LongTap => Ready && Ae[AeId.IconItem160.Iconframe].LongTap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.SetRewardIcon(Ae, Atlas!, reward);
        }
    }
}
