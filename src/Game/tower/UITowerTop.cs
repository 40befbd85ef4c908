using System.Globalization;
using QxUtil;
using static Home.SubScene;
using static Id.SYSTEM_TEXT;
using Screen = AeId.TowerTop;
using Storey = AeId.TowerFloorInfo;

/// <summary>The tower: its floors from the top down, and what waits on the chosen one.</summary>
public sealed class UITowerTop : UITitledList
{
    private static readonly int[] MAIN_POS = [Screen.EnemyFrame1, Screen.EnemyFrame2, Screen.EnemyFrame3, Screen.EnemyFrame4, Screen.EnemyFrame5];
    private static readonly int[] DROP_POS = [Screen.ItemFrame1, Screen.ItemFrame2, Screen.ItemFrame3, Screen.ItemFrame4, Screen.ItemFrame5];
    private static readonly int[] REWARD_POS = [Screen.ItemFrame6, Screen.ItemFrame7, Screen.ItemFrame8, Screen.ItemFrame9, Screen.ItemFrame10];
    private static readonly Qx.ColorEx INK = 0x2B2C3CFF;     // the name on the lit storey
    private static readonly int[] CAMPAIGN_LAYER = [Screen.CampaignIcon1, Screen.CampaignIcon2, Screen.CampaignIcon3];

    private FoeIcons foes_ = null!;
    private RewardIcons rewards_ = null!;
    private RewardIcons drops_ = null!;
    private CampaignIcons campaign_icons_ = null!;
    private int select_index_ = -1;

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_TOWER;

    private static TowerData Tower => UserData.Tower;

    private TowerElement? Chosen => select_index_ >= 0 && select_index_ < scroll_.ElmList.Count ? (TowerElement)scroll_.ElmList[select_index_] : null;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TowerEvent);
        ae_ = Part(Id.Ae.TowerTop);
        ae_title_ = TitlePart(Id.Ae.TowerTopTitle, AeId.TowerTopTitle.BackButton);
        foes_ = Own(new FoeIcons(Id.Ae.IconChara160, MAIN_POS.Length));
        rewards_ = Own(new RewardIcons(Id.Ae.IconItem096, REWARD_POS.Length, explains_coins: false));
        drops_ = Own(new RewardIcons(Id.Ae.IconItem096, DROP_POS.Length, explains_coins: false));
        campaign_icons_ = Own(new CampaignIcons());
        scroll_ = List<AeScrollView>("TowerStageList");
    }

    public override void Init()
    {
        foes_.Init(ae_, MAIN_POS);
        rewards_.Init(ae_, REWARD_POS);
        drops_.Init(ae_, DROP_POS);
        scroll_.Init(ae_, Screen.ScrollArea, Screen.ScrollBarArea, Screen.FloorInfo, Id.Ae.TowerFloorInfo, [atlas_]);
    }

    /// <summary>The tower of last time may be over, and another one may stand there.</summary>
    public override void DispIn()
    {
        base.DispIn();
        ShowFloor(null);
        Tower.IsUpdate |= !Tower.IsOpen || Tower.IsNew;
        CallApi.ApiUserTowerDatas(() =>
        {
            if (!Tower.IsOpen)
            {
                Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[COM_EVENT_END], GoHome);
                return;
            }
            UserData.Quest.IsUpdate |= MasterData.Event[Tower.EventId].Start > Tower.TowerUpdateTime;
            CallApi.ApiGetOpenedQuest(false, Setup);
        });
    }

    protected override void UpdateUI()
    {
        campaign_icons_.UpdateMain();
        if (ae_[Screen.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[Screen.MissionButton].Tap)
        {
            Go(Mission);
        }
        else if (ae_[Screen.NextFloorButton].Tap)
        {
            select_index_ = FindHighest(scroll_.ElmList);
            scroll_.SetScrollPosition(select_index_, true);
            Choose();
        }
        else if (ae_[Screen.ClearPartyButton].Tap)
        {
            Enter(TowerClearParty);
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop();
        }
        else if (ae_[Screen.MainBattleButton].Tap)
        {
            Tower.IsMock = false;
            Enter(TowerDetail);
        }
        else if (ae_[Screen.MockBattleButton].Tap)
        {
            Tower.IsMock = true;
            Enter(TowerDetail);
        }
        else if (scroll_.FindTap() is TowerElement floor)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            select_index_ = IndexOf(floor);
            Choose();
        }
        else if (!rewards_.Explain() && !drops_.Explain())
        {
            foes_.Explain();
        }
    }

    private int IndexOf(ElementBase floor) => scroll_.ElmList.Index().First(entry => entry.Item == floor).Index;

    private void Enter(Home.SubScene screen)
    {
        if (Chosen is { } floor)
        {
            UserData.Quest.QuestId = floor.MdId;
            Go(screen);
        }
    }

    private void Setup()
    {
        Tower.TowerUpdateTime = GameUtil.NowTime;
        Tower.IsUpdate = false;
        campaign_icons_.Set(ae_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(Id.QUEST_TYPE.TOWER, Id.DIFFICULTY_TYPE.UNDEFINE, Tower.AreaId, -1));
        var term = GameUtil.TermText(Tower.Finish, 0);
        ae_[Screen.TextPeriod].String = GameUtil.Text(TOWER_TERM, term);
        ae_[Screen.TextClearReward].String = GameUtil.Text(TOWER_TOP_DROP_LABEL, term);
        ae_[Screen.TextClearReward2].String = GameUtil.Text(TOWER_TOP_CLEAR_REWARD, term);
        TowerElement[] floors = [.. MasterData.Quest.Values.Where(static quest => quest.area == Tower.AreaId).OrderByDescending(static quest => quest.id).Select(static quest => new TowerElement(quest))];
        select_index_ = FindHighest(floors);
        Fill(floors, select_index_, center: true);
        Choose();
    }

    /// <summary>The highest floor that is open; without one the lowest.</summary>
    private static int FindHighest(IReadOnlyList<ElementBase> floors)
    {
        for (var i = 0; i < floors.Count; i++)
        {
            if (!((TowerElement)floors[i]).Lock)
            {
                return i;
            }
        }
        return floors.Count - 1;
    }

    private void Choose()
    {
        for (var i = 0; i < scroll_.ElmList.Count; i++)
        {
            scroll_.ElmList[i].Select = i == select_index_;
        }
        ShowFloor(Chosen);
    }

    private void ShowFloor(TowerElement? floor)
    {
        ae_[Screen.MainBattleButton].Visible = ae_[Screen.MockBattleButton].Visible = floor is { Lock: false };
        ae_[Screen.Closed].Visible = floor is { Lock: true };
        ae_[Screen.ClearPartyButton].Visible = floor != null;
        ae_[Screen.Taken].Visible = floor != null && UserData.Quest.IsClear(floor.MdId);
        ae_[Screen.TextFloor].String = floor?.Md.mission_title ?? "";
        ae_[Screen.TextWaveNum].String = floor == null ? "" : MasterData.QuestWave.GetWaveNum(floor.MdId).ToString(CultureInfo.InvariantCulture);
        ae_[Screen.TextClearcondition].String = GetRule(floor, Id.TOWER_RULE_CATEGORY.CONDITION);
        ae_[Screen.TextFloorfeatures].String = GetRule(floor, Id.TOWER_RULE_CATEGORY.CHARACTERISTIC);
        (Id.ITEM_TYPES, int, int)[] drops = floor == null ? [] : [.. TowerFloor.Drops(floor.MdId)];
        ae_[Screen.TextClearReward].Visible = drops.Length > 0;
        drops_.Show(drops);
        rewards_.Show(floor == null ? [] : TowerFloor.Prizes(floor.Md));
        foes_.Show(floor == null ? [] : TowerFloor.Foes(floor.MdId));
    }

    private static string GetRule(TowerElement? floor, Id.TOWER_RULE_CATEGORY category)
        => floor == null ? "" : MasterData.TowerRules.GetRule(floor.MdId, category)?.text ?? MasterData.TextSystem[TOWER_CONDITION_NONE];

    /// <summary>A storey. Light in its windows tells that it is open.</summary>
    private sealed class TowerElement(MasterQuest.Items quest) : ElementBase
    {
        public MasterQuest.Items Md => quest;

        public override int MdId => quest.id;

        public bool Lock => UserData.Quest.IsLock(quest.id);

        public override bool Tap => Ready && Ae[Storey.HierarchySheet].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Storey.TextFloor].String = quest.mission_title;
            Ae[Storey.Boss].Visible = quest.boss == 1;
        }

        /// <summary>The chosen one is lit, closed or not.</summary>
        protected override void ShowSelect()
        {
            Ae[Storey.HierarchySheet].Texture = Atlas![Select ? AtlasId.TowerEvent.HierarchySheetAct : AtlasId.TowerEvent.HierarchySheet];
            Ae[Storey.HierarchySheetLock].Visible = Lock && !Select;
            Ae[Storey.TextFloor].Color = Select ? INK : Qx.ColorEx.White;
        }
    }
}
