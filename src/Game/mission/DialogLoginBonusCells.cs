using Network;

/// <summary>A board with a cell for each of its days.</summary>
public abstract class DialogLoginBonusCells(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusBase(data, on_end)
{
    private Qx.AePlayer[] ae_reward_ = [];
    private Qx.AePlayer[] ae_reward_sub_ = [];
    private int[] reward_ = [];     // the layers
    private int[] sub_ = [];

    protected abstract int RewardNum { get; }

    /// <summary>The row of a cell, null where it stays empty.</summary>
    protected abstract MasterLoginBonusDays.Items? Find(int cell);

    protected virtual Id.Ae IconOf(int cell) => Id.Ae.IconItem128;

    public override void Load()
    {
        base.Load();
        ae_reward_ = [.. Enumerable.Range(0, RewardNum).Select(cell => Part(IconOf(cell), AtlasIcon))];
        ae_reward_sub_ = Icons(RewardNum, Id.Ae.IconItem096);
        foreach (var row in Enumerable.Range(0, RewardNum).Select(Find).OfType<MasterLoginBonusDays.Items>())
        {
            BorrowIcon(row.item1_type_id, row.item1_id);
            BorrowIcon(row.item2_type_id, row.item2_id);
        }
    }

    public override void Init()
    {
        reward_ = Layers("Reward");
        sub_ = Layers("Sub");
        for (var i = 0; i < RewardNum; i++)
        {
            (ae_[reward_[i]].AePlayer, ae_[sub_[i]].AePlayer) = (ae_reward_[i], ae_reward_sub_[i]);
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        for (var i = 0; i < RewardNum; i++)
        {
            var row = Find(i);
            Show(ae_reward_[i], row?.item1_type_id ?? -1, row?.item1_id ?? 0, row?.item1_quantity ?? 0);
            Show(ae_reward_sub_[i], row?.item2_type_id ?? -1, row?.item2_id ?? 0, row?.item2_quantity ?? 0);
        }
    }

    protected int[] Layers(string name) => [.. Enumerable.Range(1, RewardNum).Select(number => ae_.GetLayerNo($"{name}{number}"))];

    /// <summary>What a reward is, when it is held long.</summary>
    protected override bool TapMore()
    {
        for (var i = 0; i < RewardNum; i++)
        {
            if (Find(i) is not { } row)
            {
                continue;
            }
            if (ae_[reward_[i]].LongTap)
            {
                return Explain(row.item1_type_id, row.item1_id);
            }
            if (row.item2_type_id > 0 && ae_[sub_[i]].LongTap)
            {
                return Explain(row.item2_type_id, row.item2_id);
            }
        }
        return false;
    }

    private static bool Explain(int type, int id)
    {
        if (type > 0)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            RewardPop.Open((Id.ITEM_TYPES)type, id, null);
        }
        return true;
    }
}
