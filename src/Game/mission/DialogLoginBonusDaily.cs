using Network;

/// <summary>The bonus of every day: today's sun is the large one, and the next six follow it.</summary>
public sealed class DialogLoginBonusDaily(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusCells(data, on_end)
{
    private readonly bool is_first_ = data.day == 1;
    private bool is_moving_;        // the suns move on by one, before today's is pressed

    protected override int RewardNum => 7;

    protected override Id.Ae AeIdMain => Id.Ae.LoginBonusDaily;

    protected override Id.Ae AeIdBg => Id.Ae.LoginBonusDailyBg;

    protected override Id.Ae AeIdLogo => Id.Ae.LoginBonusCeremonyLogo;

    public override void DispIn()
    {
        base.DispIn();
        PlayOnce(!IsNew ? "InLoop" : is_first_ ? "InFarst" : "In");
    }

    protected override Id.Ae IconOf(int cell) => cell == 0 ? Id.Ae.IconItem192 : Id.Ae.IconItem096;

    protected override MasterLoginBonusDays.Items? Find(int cell) => Items[Page(RewardNum).DayFromToday(cell) - 1];

    protected override void BeginGet()
    {
        is_moving_ = !is_first_;
        if (is_moving_)
        {
            PlayOnce("Start");
        }
        else
        {
            Press();
        }
    }

    protected override bool HasArrived()
    {
        if (!is_moving_ || !ae_.EndFrame)
        {
            return !is_moving_ && ae_.EndFrame;
        }
        is_moving_ = false;
        Press();
        return false;
    }
}
