using QxUtil;
using static AeId.QuestMainReward;

/// <summary>What the first, second and third star of a quest give. Any tap closes it.</summary>
public sealed class DialogStarReward : DialogBase
{
    private static readonly int[] REWARD_LAYER = [Reward1, Reward2, Reward3];

    private readonly int stage_id_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer[] ae_row_;
    private readonly Qx.AePlayer[] ae_icon_;

    public DialogStarReward(int stage_id, Action? end_action)
        : base(end_action, null)
    {
        stage_id_ = stage_id;
        atlas_ = Borrow(Id.Atlas.Quest);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.QuestMainReward);
        ae_row_ = Array.ConvertAll(REWARD_LAYER, _ => Part(Id.Ae.BunchPresentItem, Loader.Atlas.LoadAsync(Id.Atlas.Dialog)));
        ae_icon_ = Array.ConvertAll(REWARD_LAYER, _ => Part(Id.Ae.IconItem160, atlas_icon_));
    }

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        var quest = MasterData.Quest[stage_id_];
        (Id.ITEM_TYPES, int, int)[] rewards = [(quest.type1, quest.item_id1, quest.qty1), (quest.type2, quest.item_id2, quest.qty2), (quest.type3, quest.item_id3, quest.qty3)];
        for (var i = 0; i < rewards.Length; i++)
        {
            var (type, id, quantity) = rewards[i];
            ae_[REWARD_LAYER[i]].AePlayer = ae_row_[i];
            ae_row_[i].Play();
            ae_row_[i][AeId.BunchPresentItem.Icon].AePlayer = ae_icon_[i];
            ae_row_[i][AeId.BunchPresentItem.TextItem].String = $"{GameUtil.GetItemTypeName(type, id)} ×{quantity.ToComma()}";
            ae_icon_[i].Play();
            IconUtil.SetRewardIcon(ae_icon_[i], atlas_icon_, (int)type, id, -1);
        }
    }

    protected override void UpdateUI()
    {
        if (GameUtil.DisplayTap)
        {
            Close(false);
        }
    }
}
