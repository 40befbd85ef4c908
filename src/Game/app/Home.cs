/// <summary>The hub from which every screen outside battle is reached.</summary>
public sealed class Home
{
    /// <summary>The screens. Their names also stand in the master data.</summary>
    public enum SubScene
    {
        None, Information, Home, Card, CardDetail, CardDetailUnlock, CardStrength, SealDetail, SealStrength, Story, StoryMain, StoryTips, StoryEvent,
        StoryChara, Quest, StageSelect, AreaSelect, StageDetail, SupportSelect, CollectQuest, PvpTop, PvpHistory, PvpRanking, PvpRankingPast,
        PvpComfirm, PvpTeamSetting, Gacha, GachaResult, Menu, PurchaseInfo, Mission, MissionEvent, Present, Shop, ShopExchange, ShopEvent,
        LoginBonus, Profile, HomeCardSelect, SupportSetting, SupportMainSelect, SupportSubSelect, UserTitle, Follow, Team, TeamMainSelect,
        TeamSubSelect, Campaign, Item, EventList, EarlyEventTop, EarlyEventQuest, EarlyEventExchange, EarlyEventLineup, MidEventTop, MidEventQuest,
        MidEventStrength, TreasureTop, TreasureLeaderSelect, TreasureActive, TreasureResult, TowerTop, TowerClearParty, TowerDetail,
        TowerTeamMainSelect, Club, ClubSearch, ClubCreate, ClubMember, ClubRequest, ClubGift, Config, Kinomaru, KinomaruPossibility,
    }

    /// <summary>The screen that is shown; None outside the hub.</summary>
    public static SubScene GetCurrentSubScene() => SubScene.None;
}
