using Engine;

/// <summary>
/// The client's copy of what the server keeps for the player. Answers are merged into it as new absolute states; nothing is ever removed
/// by a merge. The records exist from <see cref="Init"/> to <see cref="OnDestroy"/>; reading them in between is a mistake of ours.
/// </summary>
public static class UserData
{
    /// <summary>Identifies the account: never log it.</summary>
    public static string? UserID { get; private set; }

    /// <summary>Names the player to the support.</summary>
    public static string? InquiryId { get; private set; }

    /// <summary>Takes the account to another device.</summary>
    public static string? InheritId { get; private set; }

    public static string? Name { get; private set; }

    /// <summary>The home screen is to ask for a review in the store.</summary>
    public static bool IsStoreReview { get; set; }

    /// <summary>When the game day of the last login ends.</summary>
    public static DateTime DateUpdateTime { get; set; } = DateTime.MaxValue;

    /// <summary>An account is stored on this device.</summary>
    public static bool IsUserExist => Preferences.Get(Config.USER_ID_KEY) != "";

    public static PlayerData Player { get; private set; } = null!;

    public static BattleData Battle { get; private set; } = null!;

    public static NovelData Novel { get; private set; } = null!;

    public static CharaDataList Chara { get; private set; } = null!;

    public static CardDataList Card { get; private set; } = null!;

    public static TeamDataList Team { get; private set; } = null!;

    public static GachaDataList Gacha { get; private set; } = null!;

    public static GachaLotteryResultData GachaResult { get; private set; } = null!;

    public static EquipDataList Equip { get; private set; } = null!;

    public static PresentDataList Present { get; private set; } = null!;

    public static PresentDataList PresentHistory { get; private set; } = null!;

    public static ItemDataList Item { get; private set; } = null!;

    public static LoginBonusData LoginBonus { get; private set; } = null!;

    public static QuestData Quest { get; private set; } = null!;

    public static MissionDataList Mission { get; private set; } = null!;

    public static FlagData Flags { get; private set; } = null!;

    public static NoticeData Notice { get; private set; } = null!;

    public static ShopDataList Shop { get; private set; } = null!;

    public static PayShopDataList PayShop { get; private set; } = null!;

    public static SealDataList Seal { get; private set; } = null!;

    public static PvpData Pvp { get; private set; } = null!;

    public static UserTitleDataList Title { get; private set; } = null!;

    public static SubscriptionDataList Subscription { get; private set; } = null!;

    public static EventData Event { get; private set; } = null!;

    public static StoryDataList Story { get; private set; } = null!;

    public static SupportDataList Support { get; private set; } = null!;

    public static FollowDataList Follow { get; private set; } = null!;

    public static TreasureData Treasure { get; private set; } = null!;

    public static TowerData Tower { get; private set; } = null!;

    public static KinomaruData Kinomaru { get; private set; } = null!;

    public static ClubData Club { get; private set; } = null!;

    public static StampDataList Stamp { get; private set; } = null!;

    public static DamageReporotDataList DamageReport { get; private set; } = null!;

    /// <summary>Empty records. Needs the master data and the local save.</summary>
    public static void Init()
    {
        Player = new();
        Battle = new();
        Novel = new();
        GachaResult = new();
        Quest = new();
        LoginBonus = new();
        Flags = new();
        Notice = new();
        Pvp = new();
        Event = new();
        Treasure = new();
        Tower = new();
        Club = new();
        Kinomaru = new();
        Chara = new();
        Card = new();
        Team = new();
        Gacha = new();
        Present = new();
        PresentHistory = new();
        Item = new();
        Mission = new();
        Shop = new();
        PayShop = new();
        Seal = new();
        Title = new();
        Subscription = new();
        Equip = new();
        Story = new();
        Support = new();
        Follow = new();
        Stamp = new();
        DamageReport = new();
    }

    /// <summary>For a restart. Characters, supports, shrine and club stay until the next <see cref="Init"/>.</summary>
    public static void OnDestroy()
    {
        Player = null!;
        Battle = null!;
        Novel = null!;
        GachaResult = null!;
        Quest = null!;
        LoginBonus = null!;
        Flags = null!;
        Notice = null!;
        Pvp = null!;
        Event = null!;
        Treasure = null!;
        Tower = null!;
        Card = null!;
        Team = null!;
        Gacha = null!;
        Present = null!;
        PresentHistory = null!;
        Item = null!;
        Mission = null!;
        Shop = null!;
        PayShop = null!;
        Seal = null!;
        Title = null!;
        Subscription = null!;
        Equip = null!;
        Story = null!;
        Follow = null!;
        Stamp = null!;
        DamageReport = null!;
    }

    public static void GetUserID(Action? cb)
    {
        UserID = Preferences.Get(Config.USER_ID_KEY);
        cb?.Invoke();
    }

    /// <summary>Whoever calls this flushes the preferences when the change must last.</summary>
    public static void SetUserID(string user_id, Action? cb)
    {
        UserID = user_id;
        Preferences.Set(Config.USER_ID_KEY, user_id);
        cb?.Invoke();
    }

    public static void GetAllId()
    {
        GetUserID(null);
        InquiryId = Preferences.Get(Config.INQUIRY_ID_KEY);
        InheritId = Preferences.Get(Config.INHERIT_ID_KEY);
        Name = Preferences.Get(Config.USER_NAME_KEY);
    }

    /// <summary>The answer to the login. Lists of what the player owns come with the requests after it.</summary>
    public static void SetData(string user_id, Network.ApiLogin.ResultData result)
    {
        Name = result.name ?? "";
        InquiryId = result.inquiry_id ?? "";
        Player.SetData(result);
        LoginBonus.SetData(result.login_bonus);
        Treasure.SetData(result.treasure_hunt);
        Notice.SetData(result.important_info, result.no_read_info, result.gacha_infos);
        if (result.transfer == Network.ApiLogin.TRANSFER_ENDED)
        {
            Preferences.Set(Config.INHERIT_ID_KEY, InheritId = "");     // the title says that there is none
        }
        Preferences.Set(Config.USER_NAME_KEY, Name);
        Preferences.Set(Config.INQUIRY_ID_KEY, InquiryId);
        Preferences.Flush();
    }

    /// <summary>What an action gave or took. The order matters: a record without stamina drops the reminder that the player's record set.</summary>
    public static void SetData(Network.Api.CommonReceiveResultData? data)
    {
        if (data == null)
        {
            return;
        }
        Card.SetData(data.cards);
        Seal.SetData(data.seals);
        Chara.SetData(data.charas);
        Player.SetCurrency(data.currency);
        Item.SetData(data.items);
        Player.SetData(data.player);
        Player.SetStamina(data.stamina);
        Subscription.SetData(data.subscriptions);
        Card.SetData(data.status_ups);
        Title.SetData(data.titles);
        Stamp.SetData(data.stamps);
        Present.LocalAdd(data.add_present?.Length ?? 0);
    }

    /// <summary>The battle of the tutorial: one strong card against the tutorial's stage.</summary>
    public static void SetTutorialData()
    {
        Card.SetTutorialData(0);
        Team.SetTutorialData(0);
        var quest_id = MasterData.Constants[Id.CONSTANTS.TUTORIAL_STAGE];
        Battle.QuestId = Quest.QuestId = quest_id;
        Battle.TeamOrder = [0, -1, -1, -1, -1, -1];
        Battle.DropIds = [.. MasterData.Drop.Values.Where(drop => drop.quest_id == quest_id).Select(static drop => drop.id)];
    }
}
