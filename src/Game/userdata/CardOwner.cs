using Network;

/// <summary>Who the cards on this device belong to: the player, or somebody who lends one or fights against them.</summary>
internal sealed class CardOwner : ICardOwner
{
    public static readonly CardOwner PLAYER = new();
    public static readonly CardOwner OTHERS = new();

    private static readonly Api.CommonResultKinomaruStatusData NOTHING = new();

    public MasterTables Tables => MasterData.Tables;

    public int Lv => UserData.Player.Lv;

    /// <summary>The shrine favours whoever did its requests, and nobody says what others have of it.</summary>
    public Api.CommonResultKinomaruStatusData GetShrineStatus(Api.KinomaruStatusType type, int target_id)
        => this == PLAYER ? UserData.Kinomaru.GetStatus(type, target_id) : NOTHING;

    public float GetMidEventParam(CardStatus stat)
    {
        var event_id = UserData.Event.MidEventId;
        if (event_id < 0 || UserData.Quest.QuestEventId != event_id)
        {
            return 0;
        }
        var sum = 0f;
        foreach (var power_up in MasterData.EventMidPowerUp.GetPowerUpList(event_id))
        {
            sum += MasterData.EventMidPowerUpStatus.GetStatus(power_up.id, UserData.Event.EventMidPow[event_id, power_up.id], stat);
        }
        return sum;
    }
}
