using Bars = Home.StatusBar;
using static Home.SubScene;

/// <content>The table of the screens.</content>
public sealed partial class Home
{
    /// <summary>What belongs to a screen.</summary>
    /// <param name="UI">The screen; the hub deletes it.</param>
    /// <param name="Root">Its footer tab; None keeps the one that is lit.</param>
    /// <param name="Footer">The footer is shown with it.</param>
    /// <param name="Bar">The bar that is shown with it.</param>
    /// <param name="IsHistory">Leaving it for another screen records it, so that the player can come back.</param>
    public readonly record struct SceneInfo(UIBaseInOut UI, SubScene Root, bool Footer, StatusBar Bar, bool IsHistory);

    /// <summary>In the order in which they are loaded ahead.</summary>
    private void AddScreens()
    {
        Add(Information, new UIInformation(), None, false, Bars.None);
        Add(SubScene.Home, new UIHomeTop(), SubScene.Home, true, Bars.Normal);
        Add(LoginBonus, new UILoginBonus(), None, false, Bars.None);
        Add(Present, new UIPresentBox(), None, true, Bars.Normal);
        Add(Quest, new UIQuestTop(), Quest, true, Bars.Normal);
        Add(StageSelect, new UIStageSelect(), Quest, true, Bars.Normal);
        Add(AreaSelect, new UIAreaSelect(), Quest, true, Bars.Normal);
        Add(StageDetail, new UIStageDetail(), None, false, Bars.None);
        Add(SupportSelect, new UISupportSelect(), None, false, Bars.None);
        Add(CollectQuest, new UICollectQuest(), Quest, true, Bars.Normal);
        Add(EventList, new UIEventList(), Quest, true, Bars.Normal);
        Add(Card, new UICardTop(), Card, true, Bars.Normal);
        Add(CardDetail, new UICardDetail(), Card, true, Bars.Normal);
        Add(CardDetailUnlock, new UICardDetailUnlock(), Card, true, Bars.Normal);
        Add(CardStrength, new UICardStrength(), Card, true, Bars.Normal);
        Add(SealDetail, new UISealDetail(), Card, true, Bars.Normal);
        Add(SealStrength, new UISealStrength(), Card, true, Bars.Normal);
        Add(SubScene.Gacha, new UIGachaTop(), SubScene.Gacha, true, Bars.Gacha);
        Add(GachaResult, new UIGachaResult(), SubScene.Gacha, false, Bars.Gacha, is_history: false);
        Add(Story, new UIStoryTop(), Story, true, Bars.Normal);
        Add(StoryMain, new UIStoryMain(), Story, true, Bars.None);
        Add(StoryTips, new UIStoryTips(), Story, true, Bars.None);
        Add(StoryEvent, new UIStoryEvent(), Story, true, Bars.None);
        Add(StoryChara, new UIStoryChara(), Story, true, Bars.None);
        Add(Mission, new UIMission(), None, true, Bars.None);
        Add(MissionEvent, new UIMissionEvent(), None, true, Bars.None);
        Add(Shop, new UIShop(), Shop, true, Bars.None);
        Add(ShopExchange, new UIShopExchange(), None, true, Bars.Normal);
        Add(ShopEvent, new UIShopEvent(), None, true, Bars.None);
        Add(Team, new UITeam(), None, false, Bars.None);
        Add(TeamMainSelect, new UITeamMainSelect(), None, false, Bars.None);
        Add(TeamSubSelect, new UITeamSubSelect(), None, false, Bars.None);
        Add(Kinomaru, new UIKinomaru(), SubScene.Home, true, Bars.Normal);
        Add(KinomaruPossibility, new UIKinomaruPossibility(), SubScene.Home, true, Bars.Normal);
        Add(Campaign, new UICampaign(), None, true, Bars.Normal);
        Add(Item, new UIItem(), None, true, Bars.Normal);
        Add(Profile, new UIProfile(), None, true, Bars.None);
        Add(HomeCardSelect, new UIHomeCardSelect(), None, true, Bars.None);
        Add(SupportSetting, new UISupportSettings(), None, false, Bars.None);
        Add(SupportMainSelect, new UISupportMainSelect(), None, false, Bars.None);
        Add(SupportSubSelect, new UISupportSubSelect(), None, false, Bars.None);
        Add(UserTitle, new UIUserTitle(), None, true, Bars.None);
        Add(Follow, new UIFollowTop(false), None, true, Bars.None);
        Add(Club, new UIClubTop(), None, true, Bars.None);
        Add(ClubSearch, new UIClubSearch(), None, true, Bars.None);
        Add(ClubCreate, new UIClubCreate(), None, true, Bars.None);
        Add(ClubMember, new UIClubMember(), None, true, Bars.None);
        Add(ClubRequest, new UIClubRequest(), None, true, Bars.None);
        Add(ClubGift, new UIClubGift(), None, true, Bars.Normal);
        Add(SubScene.Config, new UIConfig(), None, true, Bars.None);
        Add(Menu, new UIMenu(), None, true, Bars.None);
        Add(PurchaseInfo, new UIPurchaseInfo(), None, true, Bars.None);
        Add(PvpTop, new UIPvpTop(), Quest, true, Bars.Normal);
        Add(PvpRanking, new UIPvpRanking(), Quest, true, Bars.Normal);
        Add(PvpHistory, new UIPvpHistory(), Quest, false, Bars.None);
        Add(PvpRankingPast, new UIPvpRankingPast(), Quest, false, Bars.Normal);
        Add(PvpComfirm, new UIPvpConfirm(), Quest, false, Bars.None);
        Add(PvpTeamSetting, new UIPvpTeamSetting(), Quest, false, Bars.None);
        Add(EarlyEventTop, new UIEventEarlyTop(), Quest, true, Bars.Normal);
        Add(EarlyEventQuest, new UIEventEarlyQuest(), Quest, true, Bars.Normal);
        Add(EarlyEventExchange, new UIEventEarlyExchange(), Quest, true, Bars.None);
        Add(EarlyEventLineup, new UIEventEarlyLineup(), Quest, true, Bars.None);
        Add(MidEventTop, new UIEventMidTop(), Quest, true, Bars.Normal);
        Add(MidEventQuest, new UIEventMidQuest(), Quest, true, Bars.Normal);
        Add(MidEventStrength, new UIEventMidStrength(), Quest, true, Bars.None);
        Add(TreasureTop, new UITresureHuntTop(), Quest, true, Bars.Normal, is_history: false);
        Add(TreasureLeaderSelect, new UITresureHuntLeaderSelect(), Quest, true, Bars.Normal, is_history: false);
        Add(TreasureActive, new UITresureHuntActive(), Quest, false, Bars.Normal);
        Add(TreasureResult, new UITresureHuntResult(), Quest, false, Bars.None, is_history: false);
        Add(TowerTop, new UITowerTop(), Quest, true, Bars.Normal);
        Add(TowerClearParty, new UITowerClearParty(), Quest, false, Bars.None);
        Add(TowerDetail, new UITowerDetail(), Quest, false, Bars.None);
        Add(TowerTeamMainSelect, new UITowerTeamMainSelect(), Quest, false, Bars.None);
    }

    private void Add(SubScene id, UIBaseInOut ui, SubScene root, bool footer, StatusBar bar, bool is_history = true)
        => sub_scene_.Add(id, new SceneInfo(ui, root, footer, bar, is_history));
}
