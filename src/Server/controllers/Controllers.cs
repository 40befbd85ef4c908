namespace Server;

/// <summary>Every controller of the server, a file each.</summary>
public static class Controllers
{
    public static void Register(Endpoints endpoints, GameServer server)
    {
        new StartController(server).Register(endpoints);
    }
}
