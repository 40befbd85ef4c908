using System.Globalization;

/// <summary>The hub from which every screen outside battle is reached. So far it greets the player.</summary>
public sealed class Home : GameBaseScene
{
    private readonly Qx.Text.Environment title_ = new(64, Qx.Text.Align.CENTER, 0, 0, 4f);
    private readonly Qx.Text.Environment text_ = new(34, Qx.Text.Align.CENTER, 0, 0, 3f);
    private Qx.Atlas? atlas_bg_;
    private Qx.AePlayer? ae_bg_;
    private string greeting_ = "";
    private string id_ = "";
    private bool shown_;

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

    /// <summary>The screen to begin with when the hub is loaded.</summary>
    public static SubScene StartSubScene { get; set; } = SubScene.Home;

    /// <summary>The next account begins at the top.</summary>
    public static void Restart() => StartSubScene = SubScene.Home;

    /// <summary>The screen that is shown; None outside the hub.</summary>
    public static SubScene GetCurrentSubScene() => SubScene.None;

    protected override void Start()
    {
        atlas_bg_ = Loader.Atlas.LoadAsync(Id.Atlas.Home_HomeBg0001);
        ae_bg_ = Loader.AePlayer.LoadAsync(Id.Ae.HomeBg, atlas_bg_);
        MasterData.SceneBgm.BgmPlay(Node.Name, null);
        greeting_ = string.Create(CultureInfo.InvariantCulture, $"Lv.{UserData.Player.Lv}　{UserData.Name}");
        id_ = $"ID {UserData.InquiryId}";
    }

    protected override void Destroyed() => ae_bg_?.Delete();

    protected override void UpdateScene()
    {
        if (!shown_ && !Loader.System.Loading)
        {
            shown_ = true;
            ae_bg_![0].Texture = atlas_bg_![0];
            ae_bg_.Play();
            LoaderScreen.In(LoaderScreen.Mode.None, 0.5f);
        }
    }

    protected override void DispScene()
    {
        if (!shown_)
        {
            return;
        }
        Qx.Graphic.SetLayer(Qx.Layer.BACK);
        ae_bg_!.Disp();
        Qx.Graphic.SetLayer(Qx.Layer.MAIN);
        Qx.Text.Disp(greeting_, 0, 60, title_);
        Qx.Text.Disp(id_, 0, -30, text_);
    }
}
