using Network;
using QxUtil;
using Cell = AeId.MissionList;

/// <summary>A slip of the mission screens: what is asked, how far it is, what it gives and what can be done now.</summary>
public sealed class MissionListElement(MissionData mission) : ElementBase
{
    private const string NO_JUMP = "None";
    private const int FRAME = AeId.IconItem096.Iconframe;       // of icons of any size

    private static readonly int[] ICON = [Cell.Icon1, Cell.Icon2, Cell.Icon3, Cell.Icon4, Cell.Icon5];

    private readonly bool was_taken_ = mission.IsRcvd;

    public enum BTN_TYPE
    {
        NONE,
        RCV,
        CHALLENGE,      // leads to where it is done
    }

    /// <summary>As the player's list has it now: answers replace the record.</summary>
    public MissionData Data => UserData.Mission[mission.Id];

    public BTN_TYPE BtnType => Data switch
    {
        { IsRcvd: true } => BTN_TYPE.NONE,
        { IsAchieved: true } => BTN_TYPE.RCV,
        { Md: var row } => row.func_value is not ("" or NO_JUMP) && CanBeDone && GameUtil.LeadsSomewhere((Id.FUNCTION_TYPE)row.func_type, row.func_value) ? BTN_TYPE.CHALLENGE : BTN_TYPE.NONE,
    };

    /// <summary>Rewards of an event can be taken for some days after it; its missions can't be done then.</summary>
    private bool CanBeDone => MasterData.MissionSchedule.Find(Data.TabMd.schedule) is not { } of_event || MasterData.EventSchedule.IsRunning(of_event.schedule_id);

    /// <summary>An item set is shown by what it holds.</summary>
    public List<Api.CommonRewardItemResultData> RewardList { get; } = [.. FindRewards(mission.Md)];

    public override int MdId => mission.Id;

    public override bool Tap => Ready && Ae[Cell.RcvButton].Tap;

    public override bool LongTap => FindHeldReward() != null;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var (data, button) = (Data, BtnType);
        Ae.Play(data.IsRcvd && !was_taken_ ? "Stamp" : "Loop", "Loop");
        Ae[Cell.TextMission].String = data.Md.text;
        Ae[Cell.TextProgress].String = MasterData.TextSystem[Id.SYSTEM_TEXT.MISSION_PROGRESS];
        Ae[Cell.TextProgressNum].String = GameUtil.Text(Id.SYSTEM_TEXT.MISSION_PROGRESS_NUM, data.Count, data.Md.goal);
        if (Ae[Cell.ProgressGauge] is not AeLayerGauge gauge)
        {
            Ae[Cell.ProgressGauge] = gauge = new AeLayerGauge(Ae[Cell.ProgressGauge]);
        }
        gauge.Rate = (float)data.Count / data.Md.goal;
        Ae[Cell.Achieved].Visible = data.IsAchieved;
        gauge.Visible = Ae[Cell.ProgressGaugeBase].Visible = Ae[Cell.TextProgress].Visible = Ae[Cell.TextProgressNum].Visible = !data.IsAchieved;
        Ae[Cell.Taken].Visible = data.IsRcvd;
        ShowRewards(ae_elm);
        ShowButton((Qx.AeLayerButton)Ae[Cell.RcvButton], button);
    }

    /// <summary>The reward whose icon is held long.</summary>
    public Api.CommonRewardItemResultData? FindHeldReward()
    {
        for (var i = 0; Ready && i < Math.Min(ICON.Length, RewardList.Count); i++)
        {
            if (AeElement!.ChildAe![i][FRAME].LongTap)
            {
                return RewardList[i];
            }
        }
        return null;
    }

    private static IEnumerable<Api.CommonRewardItemResultData> FindRewards(MasterMission.Items row) => (Id.ITEM_TYPES)row.item_type_id == Id.ITEM_TYPES.ITEM_SET
        ? MasterData.ItemSetContents.GetItemSets(row.item_id).Select(static content => new Api.CommonRewardItemResultData { type = content.item_type_id, iid = content.item_id, qty = content.quantity })
        : [new() { type = row.item_type_id, iid = row.item_id, qty = row.quantity }];

    private void ShowRewards(AeScrollElement cell)
    {
        for (var i = 0; i < ICON.Length; i++)
        {
            var icon = cell.ChildAe![i];
            Ae[ICON[i]].AePlayer = icon;
            if (i < RewardList.Count)
            {
                icon.Play();
                var reward = RewardList[i];
                IconUtil.SetRewardIcon(icon, cell.ChildAtlas![i], reward.type, reward.iid, GameUtil.HasQuantity((Id.ITEM_TYPES)reward.type) ? reward.qty : -1);
            }
            else
            {
                icon.Stop();
            }
        }
    }

    private void ShowButton(Qx.AeLayerButton layer, BTN_TYPE type)
    {
        layer.Visible = type != BTN_TYPE.NONE;
        (layer.Tex, layer.TexTap) = type == BTN_TYPE.RCV
            ? (Atlas![AtlasId.Mission.BtnRcv], Atlas[AtlasId.Mission.BtnRcvOn])
            : (Atlas![AtlasId.Mission.BtnChg], Atlas[AtlasId.Mission.BtnChgOn]);
    }
}
