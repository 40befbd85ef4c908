using QxUtil;
using static Home.SubScene;
using static Id.SYSTEM_TEXT;
using Screen = AeId.TowerBattle;

/// <summary>
/// A floor before its battle, real or for practice: who waits there, who goes, and what the cards have left. The party is edited on a copy that is stored
/// when the player goes on or back.
/// </summary>
public sealed class UITowerDetail : UITitled
{
    private static readonly int[] SLOT_LAYER = [Screen.Partypos1, Screen.Partypos2, Screen.Partypos3, Screen.Partypos4, Screen.Partypos5];
    private static readonly int[] ENEMY_LAYER = [Screen.EnemyFrame1, Screen.EnemyFrame2, Screen.EnemyFrame3, Screen.EnemyFrame4, Screen.EnemyFrame5];
    private static readonly int[] ITEM_LAYER = [Screen.ItemFrame1, Screen.ItemFrame2, Screen.ItemFrame3, Screen.ItemFrame4, Screen.ItemFrame5];
    private static readonly int[] REAL_LAYER =
        [Screen.MainDitailWinInfo, Screen.MainFullRecoveryButton, Screen.TextStamina, Screen.TextChallenge2, Screen.TextStaminaFullRecovery, Screen.IconStamina, Screen.IconHealing];
    private static readonly int[] MOCK_LAYER =
    [
        Screen.MockFullRecoveryButton, Screen.TextChallenge, Screen.TextCaution, Screen.MockDitailWinInfo, Screen.TitleBaseL, Screen.TitleBaseR, Screen.TitleBaseN, Screen.ItemLock, Screen.Draft,
        Screen.IconRecovery,
    ];
    private static readonly int[] CAMPAIGN_LAYER = [Screen.CampaignIcon1, Screen.CampaignIcon2, Screen.CampaignIcon3];

    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_title_main_ = null!;
    private Qx.AePlayer ae_title_mock_ = null!;
    private TowerSlot[] slot_ = [];
    private FoeIcons foes_ = null!;
    private RewardIcons items_ = null!;
    private CampaignIcons campaign_icons_ = null!;
    private StaminaClock stamina_ = null!;
    private ValueObserve<int> remain_time_ = null!;

    private static TowerData Tower => UserData.Tower;

    private static PlayerData Player => UserData.Player;

    private static MasterQuest.Items Floor => MasterData.Quest[UserData.Quest.QuestId];

    private static TeamData Party => UserData.Team.TempTeam!;

    private static int StaminaCost => Tower.IsMock ? 0 : Floor.StaminaCost;

    private static (int Left, int Max)? Plays => UserData.Quest.GetPlays(Floor);

    private static bool IsChanged => UserData.Team.TempTeam?.DiffersFrom(Tower.Team![TowerData.PARTY]) == true;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TowerEvent);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.TowerBattle);
        ae_bg_ = Part(Id.Ae.HomeBg);
        ae_title_ = ae_title_main_ = TitlePart(Id.Ae.TowerMainBattleTitle, AeId.TowerMainBattleTitle.BackButton);
        ae_title_mock_ = TitlePart(Id.Ae.TowerMockBattleTitle, AeId.TowerMockBattleTitle.BackButton);
        slot_ = Array.ConvertAll(SLOT_LAYER, _ => Own(new TowerSlot()));
        foes_ = Own(new FoeIcons(Id.Ae.IconChara160, ENEMY_LAYER.Length));
        items_ = Own(new RewardIcons(Id.Ae.IconItem160, ITEM_LAYER.Length));
        campaign_icons_ = Own(new CampaignIcons());
    }

    public override void Init()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Init();
            ae_[SLOT_LAYER[i]].AePlayer = slot_[i].SlotAe;
        }
        foes_.Init(ae_, ENEMY_LAYER);
        items_.Init(ae_, ITEM_LAYER);
        ae_[Screen.TextItem].String = MasterData.TextSystem[TOWER_DETAIL_REWARD_LABEL];
        ae_[Screen.TextEnemy].String = MasterData.TextSystem[TOWER_DETAIL_STAGE_LABEL];
        ae_[Screen.TextChallenge].String = MasterData.TextSystem[TOWER_MOCK_NOTICE];
        ae_[Screen.TextCaution].String = MasterData.TextSystem[TOWER_MOCK_CAUTION];
        stamina_ = new(ae_[Screen.TextStaminaRecovery], ShowButtons);
        remain_time_ = new(ShowRecovery);
    }

    public override void DispIn()
    {
        QuestPlace.ResumeFloor();
        ae_title_ = Tower.IsMock ? ae_title_mock_ : ae_title_main_;
        base.DispIn();
        UserData.Team.Edit(TeamDataList.eParty.Tower, Tower.Team![TowerData.PARTY]);
        Setup();
    }

    protected override void UpdateUI()
    {
        campaign_icons_.UpdateMain();
        if (!Tower.IsMock)
        {
            stamina_.Step();
        }
        if (!Tower.RecoverEnable(Tower.EventId))
        {
            remain_time_.Value = (int)(GameUtil.DateUpdateTime - GameUtil.NowTime).TotalSeconds;
        }
        if (ae_[Screen.MockFullRecoveryButton].Tap || ae_[Screen.MainFullRecoveryButton].Tap)
        {
            Recover();
        }
        else if (ae_[Screen.FormationButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new UITeamRecommend(TeamRecommendAuto, null);
        }
        else if (ae_[Screen.StaminaButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new StaminaRecoverConfirm(ShowButtons);
        }
        else if (ae_[Screen.BattleButton].Tap)
        {
            Fight();
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop();
        }
        else if (!items_.Explain() && !foes_.Explain())
        {
            for (var i = 0; i < slot_.Length && !TapSlot(i); i++)
            {
            }
        }
    }

    protected override void Leave()
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        Save(Qx.SceneManager.BaseScene.Back);
    }

    private bool TapSlot(int no)
    {
        var slot = Party.Slot[no];
        if (slot.Main is { } card && slot_[no].MainLongTap)
        {
            _ = new DialogCardDetail(card, null, false);
            return true;
        }
        if (slot_[no].MainTap)
        {
            UserData.Team.SelectIndex = no;
            Qx.SceneManager.BaseScene.ChangeSubScene((int)TowerTeamMainSelect, -1);
            return true;
        }
        if (slot.IsEmpty || !slot_[no].TapSubs(slot, out var sub))
        {
            return false;
        }
        if (sub >= 0)
        {
            (UserData.Team.SelectIndex, UserData.Team.SelectSubIndex) = (no, sub);
            Go(TeamSubSelect);
        }
        return true;
    }

    /// <summary>Nobody pays for nothing.</summary>
    private void Recover()
    {
        if (UserData.Card.Values.All(static card => Tower.Cards![card.UID] is { Damage: <= 0, IsDead: false }))
        {
            Refuse(MasterData.TextSystem[TOWER_UNHURT]);
            return;
        }
        _ = new TowerRecoverConfirm(Setup);
    }

    private void TeamRecommendAuto()
    {
        Sound.Se.Play(Id.Se.SE_015_CardSet);
        TeamRecommendation.Fill(Party, SaveLoad.Data.Recommend, static card => Tower.FindHindrance(card, Floor.id) == null);
        Setup();
    }

    private void Fight()
    {
        if (Party.IsEmpty)
        {
            Refuse(QUEST_TEAM_EMPTY_ERROR);
        }
        else if (ae_[Screen.BattleHoldButton].Visible)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
        }
        else if (Party.Slot.Any(static slot => slot.Main is { } card && !MasterData.TowerRules.Admits(Floor.id, card.Md.time)))
        {
            Refuse(TOWER_DETAIL_TEAM_CONDITION_ERROR);
        }
        else
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            SoundUtil.VoicePlay(Player.HomeCard, OutGameVoice.BattleStart);
            Save(Begin);
        }
    }

    private static void Begin()
    {
        if (!Tower.IsOpen)
        {
            UIEventPlace.TellOver();
            return;
        }
        BattleTower.Begin(static () => Qx.SceneManager.BaseScene.ChangeScene("BattleTower"));
    }

    private static void Save(Action on_end)
    {
        if (IsChanged)
        {
            Tower.Team!.AddOw(TowerData.PARTY, (TeamData)Party.Clone());
        }
        Party.DirtyReset();
        CallApi.ApiTowerTeamEdit(on_end);
    }

    private void Setup()
    {
        var (floor, is_mock) = (Floor, Tower.IsMock);
        foreach (var layer in REAL_LAYER)
        {
            ae_[layer].Visible = !is_mock;
        }
        foreach (var layer in MOCK_LAYER)
        {
            ae_[layer].Visible = is_mock;
        }
        ae_title_[AeId.TowerMainBattleTitle.TextFloor].String = floor.mission_title;
        campaign_icons_.Set(ae_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(Id.QUEST_TYPE.TOWER, Id.DIFFICULTY_TYPE.UNDEFINE, Tower.AreaId, floor.id));
        IconUtil.IconTaskSet(ae_bg_[AeId.HomeBg.Bg], Loader.Atlas.LoadAsync(floor.bg), true);
        var power = Party.CombatPower;
        ae_[Screen.TextRecommendation].String = floor.battle_point.ToComma();
        ae_[Screen.TextParty].String = GameUtil.Amount(power, power < floor.battle_point);
        ae_[Screen.TextStaminaRecovery].String = ae_[Screen.TextStaminaFullRecovery].String = "0:00";
        (Id.ITEM_TYPES, int, int)[] items = [.. TowerFloor.Drops(floor.id), .. UserData.Quest.IsClear(floor.id) ? [] : TowerFloor.Prizes(floor)];
        items_.Show(items);
        foes_.Show(TowerFloor.Foes(floor.id));
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Show(Party.Slot[i], floor.id, atlas_icon_, atlas_);
        }
        ShowButtons();
    }

    /// <summary>The one button that leads on: up, or to the stamina that is missing.</summary>
    private void ShowButtons()
    {
        var (is_used_up, has_stamina) = (Plays is { Left: <= 0 }, Player.Stamina >= StaminaCost);
        ae_[Screen.BattleHoldButton].Visible = is_used_up;
        ae_[Screen.BattleButton].Visible = is_used_up || has_stamina;
        ae_[Screen.StaminaButton].Visible = !is_used_up && !has_stamina;
        ae_[Screen.TextStamina].String = $"{StaminaCost}/{Player.Stamina}";
        ae_[Screen.TextChallenge2].String = Plays is (var left, var max) ? $"{left}/{max}" : MasterData.TextSystem[STAGE_DETAIL_INFINITY];
    }

    /// <param name="seconds">Until healing is free again.</param>
    private void ShowRecovery(int seconds) => ae_[Tower.IsMock ? Screen.TextStaminaRecovery : Screen.TextStaminaFullRecovery].String
        = seconds < 3600 ? GameUtil.Text(COM_MINUTE_SEC, seconds / 60, seconds % 60) : GameUtil.Text(TOWER_DETAIL_HOUR, seconds / 3600);
}
