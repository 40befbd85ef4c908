using System.Globalization;
using QxUtil;

/// <summary>A quest is won: stars, what player and characters learned, then what was found.</summary>
public sealed class BattleResultWin : ResultWin
{
    private const float ROOM = 1200;        // for the whole row of allies, across the screen
    private const float WIDEST = 250;       // between two of them

    private static readonly int[] sheets_ = [AeId.ResultWin1.CharaSheet1, AeId.ResultWin1.CharaSheet2, AeId.ResultWin1.CharaSheet3, AeId.ResultWin1.CharaSheet4, AeId.ResultWin1.CharaSheet5, AeId.ResultWin1.CharaSheet6];

    private static readonly int[] follows_ = [AeId.ResultWin1.FollowButton1, AeId.ResultWin1.FollowButton2, AeId.ResultWin1.FollowButton3, AeId.ResultWin1.FollowButton4, AeId.ResultWin1.FollowButton5, AeId.ResultWin1.FollowButton6];

    private readonly Qx.AePlayer ae1_ui_ = Load(Id.Ae.ResultWin1, Id.Atlas.ResultWin, Id.Atlas.Com);
    private readonly Qx.AePlayer ae1_button1_ = Load(Id.Ae.ResultWin1Button1, Id.Atlas.ResultWin, Id.Atlas.Com);
    private readonly Qx.AePlayer ae1_button2_ = Load(Id.Ae.ResultWin1Button2, Id.Atlas.ResultWin, Id.Atlas.Com);
    private readonly Qx.AePlayer ae2_ui_ = Load(Id.Ae.ResultWin2, Id.Atlas.ResultWin, Id.Atlas.Com);
    private readonly Qx.AePlayer ae2_button_ = Load(Id.Ae.ResultWin2Button, Id.Atlas.ResultWin, Id.Atlas.Com);
    private readonly List<ResultStatus> status_ = new(MAX_UNITS);
    private readonly ResultWinDropItemList drop_list_;
    private AeLayerGauge? player_exp_gauge_;
    private IReadOnlyList<BattleUnit> units_ = [];
    private ResultExp exp_ = new(0, 0);
    private int lv_, shown_exp_;

    public BattleResultWin(Battle battle)
        : base(battle) => drop_list_ = new ResultWinDropItemList(ae2_ui_);

    private static MasterExpPlayer Levels => MasterData.ExpPlayer;

    /// <summary>Before the answer is copied into the user data, which still say what was before.</summary>
    /// <param name="result">None after a practice.</param>
    public void Start(int stars, Network.ApiBattleFinish.ResultData? result, IReadOnlyList<BattleUnit> units, Action on_fade_out)
    {
        units_ = units;
        ChooseWayBack();
        drop_list_.Load(result?.drop, result?.bonus);
        ae2_button_[AeId.ResultWin2Button.HiddenButton].Visible = false;
        ae2_ui_[AeId.ResultWin2.TextItemList].String = MasterData.TextSystem[Id.SYSTEM_TEXT.RESULT_ITEM_LIST];
        ae1_ui_[AeId.ResultWin1.Star1].Visible = stars >= 1;
        ae1_ui_[AeId.ResultWin1.Star2].Visible = stars >= 2;
        ae1_ui_[AeId.ResultWin1.Star3].Visible = stars >= 3;
        var exp = UserData.Player.Exp;
        (exp_, lv_, shown_exp_) = (new ResultExp(exp, exp + (result?.player?.add_exp ?? 0)), Levels.GetLevel(exp), -1);
        ae1_ui_[AeId.ResultWin1.ExpGauge] = player_exp_gauge_ = new AeLayerGauge(ae1_ui_[AeId.ResultWin1.ExpGauge]);
        ShowExp(exp);
        for (var i = 0; i < MAX_UNITS; i++)
        {
            ae1_ui_[follows_[i]].Visible = false;
            if (i < units.Count)
            {
                ae1_ui_[sheets_[i]].StandAt(PlaceOf(i));
                ae1_ui_[follows_[i]].StandAt(PlaceOf(i));
                status_.Add(new ResultStatus((BattleUnitCard)units[i], result?.charas, ae1_ui_[sheets_[i]], ae1_ui_[follows_[i]]));
            }
        }
        Start(on_fade_out);
    }

    public override void Update()
    {
        base.Update();
        if (State is STATE.WIPE_WAIT or STATE.COUNT)
        {
            exp_.Update();
            ShowExp(exp_.NowExp);
            status_.ForEach(static status => status.Count());
        }
        switch (State)
        {
            case STATE.COUNT when exp_.IsEnd:
                TellLevel();
                break;
            case STATE.MAIN1 when ae1_button2_[AeId.ResultWin1Button2.NextButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                PlayOut(ae1_ui_);
                PlayOut(ae1_button1_);
                PlayOut(ae1_button2_);
                State = UserData.Battle.DropIds.Length == 0 ? STATE.OUT : STATE.TURN;
                break;
            case STATE.TURN when !IsMoving(ae1_ui_):
                Battle.Stage.HideWinners();
                PlayIn(ae2_ui_);
                PlayIn(ae2_button_);
                drop_list_.SetUp();
                State = STATE.MAIN2;
                break;
            case STATE.MAIN1 when ae1_button1_[AeId.ResultWin1Button1.ReportButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                State = STATE.REPORT;
                _ = new ResultDamageReport(() => State = STATE.MAIN1);
                break;
            case STATE.MAIN1 when status_.Find(static status => status.TapFollow) is { } lender:
                lender.Follow();
                break;
            case STATE.MAIN2 when !drop_list_.Update():
                UpdateExits();
                break;
            case STATE.OUT when !IsMoving(ae1_ui_) && !IsMoving(ae2_ui_):
                State = STATE.END;
                break;
        }
    }

    public override void Delete()
    {
        base.Delete();
        drop_list_.Delete();
        status_.ForEach(static status => status.Delete());
        Array.ForEach([ae1_ui_, ae1_button1_, ae1_button2_, ae2_ui_, ae2_button_], static ae => ae.Delete());
    }

    protected override void Show()
    {
        Battle.Stage.ShowWinners(units_, PlaceOf);
        PlayIn(ae1_ui_);
        PlayIn(ae1_button1_);
        PlayIn(ae1_button2_);
        status_.ForEach(static status => status.Play());
    }

    protected override void Disp()
    {
        ae1_ui_.Disp();
        ae1_button1_.Disp();
        ae1_button2_.Disp();
        ae2_ui_.Disp();
        ae2_button_.Disp();
    }

    private static bool IsMoving(Qx.AePlayer ae) => ae.Active && !ae.EndFrame;

    /// <summary>Side by side around the middle, however many there are.</summary>
    private float PlaceOf(int index) => (index - (units_.Count - 1) / 2f) * MathF.Min(WIDEST, ROOM / units_.Count);

    /// <summary>An area that is done for the first time leads to the choice of the next, unless the player came for something that is needed elsewhere.</summary>
    private static void ChooseWayBack()
    {
        var quest = UserData.Quest;
        if (quest.QuestId == MasterData.Constants[Id.CONSTANTS.TUTORIAL_STAGE])
        {
            return;
        }
        var row = MasterData.Quest[quest.QuestId];
        if (!QuestPlace.ReturnFromVictory() && !quest.IsClear(row.id) && MasterData.QuestArea[row.area].type == Id.QUEST_TYPE.MAIN
            && MasterData.Quest.Values.All(other => other.area != row.area || other.difficulty != row.difficulty || other.id == row.id || quest.IsClear(other.id))
            && quest.NowAreaIndex[(int)quest.Difficulty] + 1 < quest.AreaNum)
        {
            Home.StartSubScene = Home.SubScene.AreaSelect;
        }
    }

    private void TellLevel()
    {
        State = STATE.NONE;
        var lv = Levels.GetLevel(exp_.NowExp);
        if (lv == lv_)
        {
            MasterData.NovelStories.AfterReadTips(() => State = STATE.MAIN1);
        }
        else
        {
            _ = new UserLvUpConfirm(lv, () => MasterData.NovelStories.AfterReadByPlayerLv(() => MasterData.NovelStories.AfterReadTips(() => State = STATE.MAIN1)));
        }
    }

    private void ShowExp(int exp)
    {
        if (exp == shown_exp_)
        {
            return;
        }
        shown_exp_ = exp;
        var lv = Levels.GetLevel(exp);
        var (start, next) = (Levels[lv].exp, Levels.ContainsKey(lv + 1) ? Levels[lv + 1].exp : 0);
        player_exp_gauge_!.Rate = next > start ? (float)(exp - start) / (next - start) : 1;       // nothing comes after the last level
        ae1_ui_[AeId.ResultWin1.TextLevel].String = lv.ToString(CultureInfo.InvariantCulture);
        ae1_ui_[AeId.ResultWin1.TextNextExp].String = next > start ? GameUtil.Text(Id.SYSTEM_TEXT.RESULT_EXP_REMAIN, next - exp) : "";
    }

    private void UpdateExits()
    {
        if (ae2_button_[AeId.ResultWin2Button.StageButton].Tap)
        {
            QuestPlace.ReturnToQuest();
        }
        else if (ae2_button_[AeId.ResultWin2Button.NextButton].Tap)
        {
            QuestPlace.ReturnFromVictory();
        }
        else
        {
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        PlayOut(ae2_ui_);
        PlayOut(ae2_button_);
        State = STATE.OUT;
    }
}
