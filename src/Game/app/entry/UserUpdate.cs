using Engine;

/// <summary>What goes on in every scene: stamina comes back, reminders come due, and the back key leads out of the game.</summary>
public sealed class UserUpdate : Component
{
    private static UserUpdate? instance_;

    public static void Create()
    {
        if (instance_ is not { Alive: true })
        {
            var node = new Node("UserUpdate");
            node.Persist();
            instance_ = node.Add<UserUpdate>();
        }
    }

    public static void Destroy()
    {
        instance_?.Node.Destroy();
        instance_ = null;
    }

    protected override void Update()
    {
        if (MasterData.Ready && UserData.Player is { } player)      // a restart takes the tables away first
        {
            player.UpdateStamina();
        }
        LocalNotification.Update();
        LocalPushManager.Update();
        if (!Loader.System.Loading && !Network.System.Active)
        {
            Util.AndroidSupport.Update();
        }
    }
}
