/// <summary>A lottery on offer.</summary>
public sealed class GachaData : HoldDataBase
{
    public GachaData(int id)
    {
        GachaId = id;
        Btns = Array.ConvertAll(Md.Buttons, static button => new GachaBtnData(button));
        if (MasterData.EventSchedule.ContainsKey(Md.schedule_id))
        {
            var schedule = MasterData.EventSchedule[Md.schedule_id];
            Start = GameUtil.ToDateTime(schedule.start_at);
            Finish = GameUtil.ToDateTime(schedule.finish_at);
        }
    }

    public GachaData(Network.ApiGetGachaList.GachaResultData gacha)
        : this(gacha.gacha_id)
    {
        StepCnt = gacha.step - 1;
        if (!string.IsNullOrEmpty(gacha.finish_at))
        {
            Finish = GameUtil.ToDateTime(gacha.finish_at);
        }
        foreach (var record in gacha.buttons ?? [])
        {
            if (GetBtnData(record.button_id) is { } button)
            {
                (button.Buy, button.DayBuy) = (record.count, record.day_count);
            }
        }
    }

    public int GachaId { get; }

    public MasterGacha.Items Md => MasterData.Gacha[GachaId];

    /// <summary>The next step, from 0.</summary>
    public int StepCnt { get; set; }

    public DateTime Start { get; } = DateTime.MaxValue;

    /// <summary>The largest date: open-ended.</summary>
    public DateTime Finish { get; } = DateTime.MaxValue;

    public GachaBtnData[] Btns { get; }

    public int BtnCnt => Btns.Count(static button => button.BtnId >= 1);

    public bool IsGachaPtCheck { get; set; } = true;

    public bool IsPeriod => Finish != DateTime.MaxValue;

    public bool IsEnd => GameUtil.NowTime >= Finish;

    public bool IsActive => IsOpen && Btns.Any(static button => !button.IsDisable);

    public string TermText => IsPeriod ? GameUtil.TermText(Finish, 2) : "";

    public int GachaPt => Md.pt_item < 1 ? 0 : UserData.Item.GetQuantity(Md.pt_item);

    private bool IsOpen
        => Md.schedule_id >= 1 ? MasterData.EventSchedule.ContainsKey(Md.schedule_id) && MasterData.EventSchedule[Md.schedule_id].IsActive : !IsEnd;

    public GachaBtnData? GetBtnData(int btn_id) => Array.Find(Btns, button => button.BtnId == btn_id);
}
