namespace Server;

/// <summary>Every controller of the server, a file each.</summary>
public static class Controllers
{
    public static void Register(Endpoints endpoints, GameServer server)
    {
        new StartController(server).Register(endpoints);
        UserController.Register(endpoints);
        TransferController.Register(endpoints);
        PresentController.Register(endpoints);
        MissionController.Register(endpoints);
        FlagController.Register(endpoints);
        FollowController.Register(endpoints);
        InfoController.Register(endpoints);
        TitleController.Register(endpoints);
        StoryController.Register(endpoints);
        CardController.Register(endpoints);
        SealController.Register(endpoints);
        ItemController.Register(endpoints);
        TeamController.Register(endpoints);
        SupportController.Register(endpoints);
        ShopController.Register(endpoints);
        GachaController.Register(endpoints);
        ClubController.Register(endpoints);
        BoardController.Register(endpoints);
        KinomaruController.Register(endpoints);
        EventController.Register(endpoints);
        BattleController.Register(endpoints);
        PvpController.Register(endpoints);
        TowerController.Register(endpoints);
        TreasureHuntController.Register(endpoints);
        DebugController.Register(endpoints, server.Debug);
    }
}
