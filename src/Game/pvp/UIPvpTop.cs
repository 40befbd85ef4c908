using Engine;
using QxUtil;
using static Home.SubScene;
using static Id.CONSTANTS;
using static Id.SYSTEM_TEXT;
using Top = AeId.PvPTop;

/// <summary>
/// Where matches begin: the player's standing in the season, and three opponents who change from time to time. A ranked match costs one of the day's
/// challenges and is followed by a wait; both can be bought off.
/// </summary>
public sealed class UIPvpTop : UITitled
{
    private const int MINUTE = 60;      // seconds

    private static readonly int[] ENEMY_LAYER = [Top.UserSheet1, Top.UserSheet2, Top.UserSheet3];
    private static readonly int[] TIME_LAYER = [Top.UnitElmDay, Top.UnitElmTwilt, Top.UnitElmNight];      // by Id.TIME - 1

    private PvpEnemyNode[] enemy_node_ = [];
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_icon_ = null!;
    private AeLayerGauge gauge_cool_ = null!;
    private AeLayerGauge gauge_update_ = null!;
    private ValueObserve<int> cool_seconds_ = null!;
    private ValueObserve<int> reload_seconds_ = null!;
    private ValueObserve<int> challenges_ = null!;
    private float lock_seconds_;        // until the player may ask for other opponents again
    private bool has_news_;

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_PVP;

    private static PvpData Pvp => UserData.Pvp;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.PvP);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.PvPTop);
        ae_title_ = Part(Id.Ae.PvPTitle);
        ae_icon_ = Part(Id.Ae.IconChara192, atlas_icon_);
        enemy_node_ = Array.ConvertAll(ENEMY_LAYER, _ => Own(new PvpEnemyNode()));
    }

    public override void Init()
    {
        for (var i = 0; i < enemy_node_.Length; i++)
        {
            ae_[ENEMY_LAYER[i]].AePlayer = enemy_node_[i].MainAe;
        }
        ae_[Top.Iconpos].AePlayer = ae_icon_;
        ae_[Top.CoolGauge] = gauge_cool_ = new AeLayerGauge(ae_[Top.CoolGauge]);
        ae_[Top.UpdateGauge] = gauge_update_ = new AeLayerGauge(ae_[Top.UpdateGauge]);
        ae_[Top.TextCoolTime].String = MasterData.TextSystem[PVP_TOP_COOLTIME];
        ae_[Top.TextUpdate].String = MasterData.TextSystem[PVP_TOP_RELOAD_TIME];
        ae_[Top.TextWave].String = MasterData.TextSystem[PVP_WAVE];
        cool_seconds_ = new(seconds => ae_[Top.TextTime2].String = GameUtil.Text(COM_MINUTE_SEC, seconds / 60, seconds % 60));
        reload_seconds_ = new(seconds => ae_[Top.TextTime1].String = GameUtil.Text(COM_MINUTE_SEC, seconds / 60, seconds % 60));
        challenges_ = new(ShowChallenges);
    }

    public override void DispIn()
    {
        base.DispIn();
        UserData.Quest.QuestId = -1;        // no event strengthens anybody here
        (lock_seconds_, has_news_) = (0, false);
        Pvp.SetDefaultTeam();
        ae_[Top.UpdateButtonHold].Visible = ae_[Top.MarkNewRecord].Visible = false;
        CallApi.ApiPvpTeamList();
        Reload();
    }

    protected override void UpdateUI()
    {
        ShowTimes();
        if (Popup.System.Active || Network.System.Active || LoaderScreen.IsBusy)
        {
            return;
        }
        if (has_news_)
        {
            TellNews();
            return;
        }
        if (lock_seconds_ > 0)
        {
            lock_seconds_ -= Clock.DeltaTime;
            ae_[Top.UpdateButtonHold].Visible = lock_seconds_ > 0;
        }
        if (GetRest(Pvp.ReloadTimeStart, PVP_AUTO_RELOAD_TIME) <= 0)
        {
            Reload();
        }
        else if (ae_title_[AeId.PvPTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_[Top.SetButton].Tap)
        {
            UIPvpTeamSetting.IsAtk = false;
            Go(PvpTeamSetting);
        }
        else if (ae_[Top.HistoryButton].Tap)
        {
            Go(PvpHistory);
        }
        else if (ae_[Top.RankingButton].Tap)
        {
            Go(PvpRanking);
        }
        else if (ae_[Top.UpdateButton].Tap)
        {
            AskForOthers();
        }
        else if (ae_[Top.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (Array.Find(enemy_node_, static node => node.Tap) is { Team: { } enemy })
        {
            Challenge(enemy);
        }
    }

    /// <summary>What happened since the last visit, one window after the other. A reward ends it: the rest is told next time.</summary>
    private void TellNews()
    {
        if (Pvp.WinReward != null)
        {
            _ = new DialogPvpRankingReward(() =>
            {
                Pvp.WinReward = null;
                has_news_ = false;
            });
        }
        else if (Pvp.IsPrev)
        {
            _ = new DialogPvpRanking(static () => Pvp.IsPrev = false);
        }
        else if (Pvp.DefenceCnt > 0)
        {
            Popup.OkWindow.Create(
                MasterData.TextSystem[PVP_TOP_DEFENCE_DIALOG_TITLE], GameUtil.Text(PVP_TOP_DEFENCE_DIALOG_MSG, Pvp.DefenceCnt), static () => Pvp.DefenceCnt = 0);
        }
        else
        {
            has_news_ = false;
        }
    }

    private void AskForOthers()
    {
        if (lock_seconds_ > 0)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        lock_seconds_ = MasterData.Constants[PVP_MANUAL_RELOAD_TIME];
        ae_[Top.UpdateButtonHold].Visible = true;
        Reload();
    }

    private void Reload()
    {
        Pvp.ReloadTimeStart = GameUtil.NowTime;     // refused, it is not asked again at once
        CallApi.ApiGetPvpDatas(() =>
        {
            Pvp.ReloadTimeStart = GameUtil.NowTime;
            for (var i = 0; i < enemy_node_.Length; i++)
            {
                enemy_node_[i].Set(Pvp.EnemyList.ElementAtOrDefault(i));
            }
            ShowStanding();
            has_news_ = true;
        });
    }

    private static void Challenge(PvpTeamData enemy)
    {
        if (Pvp.ChallengeCnt <= 0)
        {
            SpendGems(PVP_TOP_CHALLENGE_DIALOG_TITLE, PVP_TOP_CHALLENGE_DIALOG_MSG, "", MasterData.Constants[PVP_CHALLENGE_COUNT_RECOVER], RecoverChallenges);
        }
        else if (Pvp.IsCoolTime)
        {
            SpendGems(PVP_TOP_COOLTIME_DIALOG_TITLE, PVP_TOP_COOLTIME_DIALOG_MSG, "", MasterData.Constants[PVP_COOLTIME_CANCEL], EndCoolTime);
        }
        else
        {
            Pvp.SelectEnemy = enemy;
            Go(PvpComfirm);
        }
    }

    private static void RecoverChallenges() => WebUtility.Connect(new Network.ApiRecoverPvpLimit(), static result => Take(result.pvp_data, result.currency));

    /// <summary>The wait may have ended while the player thought about it: then there is nothing to pay for.</summary>
    private static void EndCoolTime()
    {
        if (Pvp.IsCoolTime)
        {
            WebUtility.Connect(new Network.ApiResetCoolTime(), static result => Take(result.pvp_data, result.currency));
        }
    }

    private static void Take(Network.Api.CommonResultPvpData? standing, Network.Api.CommonCurrencyResultData? currency)
    {
        Pvp.SetData(standing);
        UserData.Player.SetCurrency(currency);
    }

    /// <summary>Clocks run whatever else happens here.</summary>
    private void ShowTimes()
    {
        var cool = Pvp.IsCoolTimeReset ? 0 : GetRest(Pvp.CoolTimeStart, PVP_COOLTIME);
        var reload = GetRest(Pvp.ReloadTimeStart, PVP_AUTO_RELOAD_TIME);
        (cool_seconds_.Value, reload_seconds_.Value) = ((int)cool, (int)reload);
        gauge_cool_.Rate = (float)cool / (MasterData.Constants[PVP_COOLTIME] * MINUTE);
        gauge_update_.Rate = (float)reload / (MasterData.Constants[PVP_AUTO_RELOAD_TIME] * MINUTE);
        challenges_.Value = Pvp.ChallengeCnt;
        for (var i = 0; i < enemy_node_.Length; i++)
        {
            enemy_node_[i].Call(is_next: i == 0 && Pvp.ChallengeCnt > 0 && cool <= 0);
        }
    }

    /// <summary>Seconds of a span that began then; 0 when it is over.</summary>
    private static double GetRest(DateTime start, Id.CONSTANTS minutes)
        => Math.Max(0, MasterData.Constants[minutes] * MINUTE - (GameUtil.NowTime - start).TotalSeconds);

    private void ShowChallenges(int left)
    {
        var text = GameUtil.Text(PVP_TOP_CHALLENGE_NUM, left, MasterData.Constants[PVP_CHALLENGE_COUNT]);
        ae_[Top.TextChallenge].String = left < 1 ? GameUtil.TextRed(text) : text;
    }

    private void ShowStanding()
    {
        ae_icon_.Play();
        IconUtil.SetCardMdIcon(ae_icon_, atlas_icon_, UserData.Player.HomeCard);
        ae_[Top.MarkNewRecord].Visible = Pvp.IsNewRecord;
        ae_[Top.TextCurrentRank].String = GameUtil.Text(PVP_RANK, Pvp.Ranking);
        ae_[Top.TextGroupName].String = GameUtil.Text(PVP_GROUP, Pvp.Group);
        ae_[Top.TextAttack].String = Pvp.AtkTeam!.CombatPower.ToComma();
        ae_[Top.TextDifence].String = Pvp.DefTeam!.CombatPower.ToComma();
        for (var i = 0; i < TIME_LAYER.Length; i++)
        {
            ae_[TIME_LAYER[i]].Visible = i == Pvp.WaveTime - 1;
        }
    }
}
