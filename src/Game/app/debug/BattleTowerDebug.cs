/// <summary>Stands in for a tower battle: the developer picks how it ends, and the server and the party are told.</summary>
public sealed class BattleTowerDebug : Qx.BaseScene
{
    private const int ACHIEVEMENT = 3;
    private const string CAPTION = "塔バトル\n工事中です。タップで進む";

    private readonly List<Network.Api.CommonTowerCardData> send_ = [];
    private State state_ = State.Load;
    private DebugCanvas canvas_ = null!;
    private Network.ApiBattleFinish.BattleResult result_;

    private enum State
    {
        None,
        Load,
        FadeIn,
        Main,
        Mock,
        Connect,
        TeamEdit,
        FadeOut,
    }

    private enum Outcome
    {
        DAMAGED,
        ONE_LOST,
        DEFEATED,
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Load when !Loader.System.Loading:
                MasterData.SceneBgm.BgmPlay(Node.Name, "");
                LoaderScreen.In(LoaderScreen.Mode.Screen);
                canvas_.Shown = !UserData.Tower.IsMock;
                state_ = State.FadeIn;
                break;
            case State.FadeIn when !LoaderScreen.IsBusy:
                state_ = UserData.Tower.IsMock ? State.Mock : State.Main;
                break;
            case State.Mock when GameUtil.DisplayTap:
                FadeOut();
                break;
            case State.Connect:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiTowerBattleFinish(UserData.Battle.LogId, result_, result_ == Network.ApiBattleFinish.BattleResult.WIN ? ACHIEVEMENT : 0, [.. send_]), OnFinished);
                break;
            case State.TeamEdit:
                state_ = State.None;
                SaveParty();
                break;
            case State.FadeOut when !LoaderScreen.IsBusy:
                Home.StartSubScene = Home.SubScene.TowerTop;
                Qx.SceneManager.LoadScene("Home");
                state_ = State.None;
                break;
        }
        Qx.Text.Disp(CAPTION, -384, 270, Qx.ColorEx.White, scale_x: 3, scale_y: 3);       // named: a colour could also pass for a scale
    }

    protected override void Start()
    {
        canvas_ = DebugCanvas.Create();
        canvas_.Button("Win, with damage", 0, -100, 520, () => End(Outcome.DAMAGED));
        canvas_.Button("Win, one card lost", 0, -200, 520, () => End(Outcome.ONE_LOST));
        canvas_.Button("Defeat", 0, -300, 520, () => End(Outcome.DEFEATED));
        canvas_.Shown = false;
    }

    private static IEnumerable<SlotData> Slots() => (UserData.Tower.Team?[TowerData.PARTY]?.Slot ?? []).Where(static slot => !slot.IsEmpty);

    private void End(Outcome outcome)
    {
        if (state_ != State.Main)
        {
            return;
        }
        result_ = outcome == Outcome.DEFEATED ? Network.ApiBattleFinish.BattleResult.LOSE : Network.ApiBattleFinish.BattleResult.WIN;
        var first = true;
        foreach (var slot in Slots())
        {
            var card = UserData.Tower.Cards![slot.MainUID];
            if (outcome == Outcome.DEFEATED)
            {
                card.IsDead = true;
            }
            else
            {
                card.Damage = Random.Shared.Next((int)UserData.Card[slot.MainUID].Hp);
                card.Charge = Random.Shared.Next(100);
                card.IsDead = outcome == Outcome.ONE_LOST ? first : card.IsDead;
            }
            first = false;
            send_.Add(card.SendFinish());
        }
        state_ = State.Connect;
    }

    private void OnFinished(Network.ApiBattleFinish.ResultData result)
    {
        Victory.Take(
            UserData.Quest.QuestId, result_ == Network.ApiBattleFinish.BattleResult.WIN ? 1 : 0, result.player, result.rewards, result.story_ids, result.limit);
        UserData.Chara.SetData(result.charas);
        state_ = State.TeamEdit;
    }

    /// <summary>The fallen leave the party.</summary>
    private void SaveParty()
    {
        UserData.Quest.IsUpdate = true;
        CallApi.ApiGetOpenedQuest(false);
        foreach (var slot in Slots())
        {
            if (UserData.Tower.Cards![slot.MainUID].IsDead)
            {
                slot.SetMainUID(-1);
            }
        }
        CallApi.ApiTowerTeamEdit(FadeOut);
    }

    private void FadeOut()
    {
        LoaderScreen.Out(LoaderScreen.Mode.Screen);
        state_ = State.FadeOut;
    }
}
