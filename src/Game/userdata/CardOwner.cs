using Network;

/// <summary>The player at this device.</summary>
internal sealed class CardOwner : ICardOwner
{
    public static readonly CardOwner PLAYER = new();

    public MasterTables Tables => MasterData.Tables;

    public int Lv => UserData.Player.Lv;

    public Api.CommonResultKinomaruStatusData GetShrineStatus(Api.KinomaruStatusType type, int target_id) => UserData.Kinomaru.GetStatus(type, target_id);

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
