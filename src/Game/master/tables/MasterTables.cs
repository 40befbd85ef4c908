/// <summary>
/// All master tables built from one file, with the clock by which their schedules run. The client has one instance behind
/// <see cref="MasterData"/>, the server another: both ask the same finders and formulas.
/// </summary>
public sealed class MasterTables
{
    public readonly MasterActionAttack ActionAttack = new();
    public readonly MasterActionEfficacy ActionEfficacy = new();
    public readonly MasterActionPassive ActionPassive = new();
    public readonly MasterActionSkill ActionSkill = new();
    public readonly MasterActionSpecial ActionSpecial = new();
    public readonly MasterActionTragedy ActionTragedy = new();
    public readonly MasterActionTragedyWeak ActionTragedyWeak = new();
    public readonly MasterAdjustTrack AdjustTrack = new();
    public readonly MasterBbsSystemText BbsSystemText = new();
    public readonly MasterCampaign Campaign = new();
    public readonly MasterCampaignTarget CampaignTarget = new();
    public readonly MasterCard Card = new();
    public readonly MasterCardBellStatus CardBellStatus = new();
    public readonly MasterCardBlessingStatus CardBlessingStatus = new();
    public readonly MasterCardDicipline CardDicipline = new();
    public readonly MasterCardDiciplineStatus CardDiciplineStatus = new();
    public readonly MasterCardRank CardRank = new();
    public readonly MasterCardRankStatus CardRankStatus = new();
    public readonly MasterCardSkill CardSkill = new();
    public readonly MasterCardSkillLvUpItem CardSkillLvUpItem = new();
    public readonly MasterChara Chara = new();
    public readonly MasterCharaVoice CharaVoice = new();
    public readonly MasterClubPolicy ClubPolicy = new();
    public readonly MasterClubEntryCondition ClubEntryCondition = new();
    public readonly MasterClubPosition ClubPosition = new();
    public readonly MasterCollect Collect = new();
    public readonly MasterConstants Constants = new();
    public readonly MasterConstantsFloat ConstantsFloat = new();
    public readonly MasterCurrencyType CurrencyType = new();
    public readonly MasterDrop Drop = new();
    public readonly MasterEfficacyType EfficacyType = new();
    public readonly MasterEnemy Enemy = new();
    public readonly MasterEnemyGroup EnemyGroup = new();
    public readonly MasterEvent Event = new();
    public readonly MasterEventEarly EventEarly = new();
    public readonly MasterEventEarlySet EventEarlySet = new();
    public readonly MasterEventEarlyExchange EventEarlyExchange = new();
    public readonly MasterEventLimit EventLimit = new();
    public readonly MasterEventMid EventMid = new();
    public readonly MasterEventMidPowerUp EventMidPowerUp = new();
    public readonly MasterEventMidPowerUpCost EventMidPowerUpCost = new();
    public readonly MasterEventMidPowerUpStatus EventMidPowerUpStatus = new();
    public readonly MasterEventSchedule EventSchedule = new();
    public readonly MasterEventSpecialCard EventSpecialCard = new();
    public readonly MasterEventSpecialEffect EventSpecialEffect = new();
    public readonly MasterExpChara ExpChara = new();
    public readonly MasterExpPlayer ExpPlayer = new();
    public readonly MasterExpSeal ExpSeal = new();
    public readonly MasterFlags Flags = new();
    public readonly MasterGacha Gacha = new();
    public readonly MasterGachaBtn GachaBtn = new();
    public readonly MasterGachaExchange GachaExchange = new();
    public readonly MasterGachaFlyer GachaFlyer = new();
    public readonly MasterGachaPickUp GachaPickUp = new();
    public readonly MasterGachaStepUp GachaStepUp = new();
    public readonly MasterGift Gift = new();
    public readonly MasterGiftDistribution GiftDistribution = new();
    public readonly MasterGiftDistributionQuantity GiftDistributionQuantity = new();
    public readonly MasterGiftReceive GiftReceive = new();
    public readonly MasterHomeBanner HomeBanner = new();
    public readonly MasterIcon Icon = new();
    public readonly MasterItemKind ItemKind = new();
    public readonly MasterItems Items = new();
    public readonly MasterItemSetContents ItemSetContents = new();
    public readonly MasterItemSets ItemSets = new();
    public readonly MasterLoginBonus LoginBonus = new();
    public readonly MasterLoginBonusDays LoginBonusDays = new();
    public readonly MasterMission Mission = new();
    public readonly MasterMissionKinomaru MissionKinomaru = new();
    public readonly MasterMissionKinomaruConditions MissionKinomaruConditions = new();
    public readonly MasterMissionKinomaruRandomConditions MissionKinomaruRandomConditions = new();
    public readonly MasterMissionSchedule MissionSchedule = new();
    public readonly MasterMissionTab MissionTab = new();
    public readonly MasterNovelChara NovelChara = new();
    public readonly MasterNovelChapters NovelChapters = new();
    public readonly MasterNovelConstants NovelConstants = new();
    public readonly MasterNovelStories NovelStories = new();
    public readonly MasterKinomaruAddCost KinomaruAddCost = new();
    public readonly MasterKinomaruLevel KinomaruLevel = new();
    public readonly MasterKinomaruStatusMax KinomaruStatusMax = new();
    public readonly MasterKinomaruStatusUp KinomaruStatusUp = new();
    public readonly MasterKinomaruRandom KinomaruRandom = new();
    public readonly MasterKinomaruText KinomaruText = new();
    public readonly MasterPayLimit PayLimit = new();
    public readonly MasterPayShop PayShop = new();
    public readonly MasterPayShopItem PayShopItem = new();
    public readonly MasterPayShopTab PayShopTab = new();
    public readonly MasterPieceChange PieceChange = new();
    public readonly MasterPvp Pvp = new();
    public readonly MasterPvpNpc PvpNpc = new();
    public readonly MasterPvpNpcMain PvpNpcMain = new();
    public readonly MasterPvpNpcSub PvpNpcSub = new();
    public readonly MasterPvpNpcTitles PvpNpcTitles = new();
    public readonly MasterQuest Quest = new();
    public readonly MasterQuestArea QuestArea = new();
    public readonly MasterQuestAreaDifficulty QuestAreaDifficulty = new();
    public readonly MasterQuestEnemy QuestEnemy = new();
    public readonly MasterQuestLimit QuestLimit = new();
    public readonly MasterQuestWave QuestWave = new();
    public readonly MasterRandomItems RandomItems = new();
    public readonly MasterRandomItemTable RandomItemTable = new();
    public readonly MasterRandomNameList RandomNameList = new();
    public readonly MasterResetTiming ResetTiming = new();
    public readonly MasterResetTypes ResetTypes = new();
    public readonly MasterSceneBgm SceneBgm = new();
    public readonly MasterSeal Seal = new();
    public readonly MasterSealRank SealRank = new();
    public readonly MasterSealRankStatus SealRankStatus = new();
    public readonly MasterSealSkill SealSkill = new();
    public readonly MasterSealSkillLvUpItem SealSkillLvUpItem = new();
    public readonly MasterShop Shop = new();
    public readonly MasterShopTab ShopTab = new();
    public readonly MasterShopReloadCost ShopReloadCost = new();
    public readonly MasterStaminaRecover StaminaRecover = new();
    public readonly MasterStamp Stamp = new();
    public readonly MasterStatusUp StatusUp = new();
    public readonly MasterStoryType StoryType = new();
    public readonly MasterSubscription Subscription = new();
    public readonly MasterSubscriptionGroup SubscriptionGroup = new();
    public readonly MasterSupportNpc SupportNpc = new();
    public readonly MasterSupportNpcMain SupportNpcMain = new();
    public readonly MasterSupportNpcSub SupportNpcSub = new();
    public readonly MasterSystemVoice SystemVoice = new();
    public readonly MasterTextSystem TextSystem = new();
    public readonly MasterTitles Titles = new();
    public readonly MasterTower Tower = new();
    public readonly MasterTowerRules TowerRules = new();
    public readonly MasterTreasureHunt TreasureHunt = new();
    public readonly MasterTreasureHuntCard TreasureHuntCard = new();
    public readonly MasterTreasureHuntDrop TreasureHuntDrop = new();
    public readonly MasterTreasureHuntShortcut TreasureHuntShortcut = new();
    public readonly MasterTreasureHuntType TreasureHuntType = new();
    public readonly MasterTrustLv TrustLv = new();
    public readonly MasterTrustStatus TrustStatus = new();
    public readonly MasterTutorial Tutorial = new();
    public readonly MasterTutorialPage TutorialPage = new();

    private readonly Func<DateTime> clock_;

    /// <summary>The rows belong to these tables from now on.</summary>
    public MasterTables(MasterData.MasterDatas datas, Func<DateTime> clock, bool is_japanese)
    {
        (clock_, IsJapanese) = (clock, is_japanese);
        foreach (var rows in typeof(MasterData.MasterDatas).GetFields())
        {
            var table = typeof(MasterTables).GetField(rows.Name) ?? throw new MissingFieldException(nameof(MasterTables), rows.Name);
            ((IMasterBase)table.GetValue(this)!).Create(this, (IMasterItem[])rows.GetValue(datas)!);
        }
    }

    public bool IsJapanese { get; }

    public DateTime Now => clock_();

    /// <summary>Level at which the statistics of cards and seals end their curves.</summary>
    public int LvMax => Constants[Id.CONSTANTS.STATUS_LV_MAX_BASE];

    /// <summary>The same for the effects of skills.</summary>
    public int SkillLvMax => Constants[Id.CONSTANTS.SKILL_LV_MAX_BASE];

    /// <summary>The most of it that a player can hold: what there is no room for goes to the present box whole.</summary>
    public int MostOf(Id.ITEM_TYPES type, int id) => type switch
    {
        Id.ITEM_TYPES.ITEM when id != Constants[Id.CONSTANTS.CREDIT_ITEM_ID] => Items[id].max_count,
        Id.ITEM_TYPES.ITEM or Id.ITEM_TYPES.CREDIT => Constants[Id.CONSTANTS.CREDIT_DISP_MAX],
        Id.ITEM_TYPES.FREE_CURRENCY or Id.ITEM_TYPES.PAY_CURRENCY => Constants[Id.CONSTANTS.CURRENCY_DISP_MAX],
        Id.ITEM_TYPES.STAMINA => Constants[Id.CONSTANTS.MAX_STAMINA_OVERFLOW],
        _ => int.MaxValue,
    };

    /// <summary>The first hour of the game day that begins on a date.</summary>
    public DateTime DayStart(DateTime date) => date.Date.AddHours(Constants[Id.CONSTANTS.DAY_START_TIME]);

    /// <summary>Weekday of the game day: before its first hour is over it is still yesterday.</summary>
    public DayOfWeek GetDayOfWeek(DateTime time) => time > DayStart(time) ? time.DayOfWeek : time.AddDays(-1).DayOfWeek;

    /// <summary>The part of a statistic that a card lends from a sub slot.</summary>
    public float SubCalc(float param) => ConstantsFloat[Id.CONSTANTSFLOAT.CARD_SUBSLOT_PARAM_CORRECTION] * param;

    public int SubCalc(int param) => (int)MathF.Floor(SubCalc((float)param));
}
