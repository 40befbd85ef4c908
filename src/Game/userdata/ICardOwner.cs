using Network;

/// <summary>What a card's statistics and limits take from whoever owns it. The server asks them for each account.</summary>
public interface ICardOwner
{
    MasterTables Tables { get; }

    int Lv { get; }

    /// <summary>What the shrine adds to a character's or a time of day's cards; zeros when nothing.</summary>
    Api.CommonResultKinomaruStatusData GetShrineStatus(Api.KinomaruStatusType type, int target_id);

    /// <summary>What the power-ups of the mid-month event add, while a quest of that event is played.</summary>
    float GetMidEventParam(CardStatus stat);
}
