using Network;

namespace Server;

/// <summary>An account as the owner of its cards, for the formulas that the client shows them with.</summary>
public sealed class Owner(Account account, Rules rules) : ICardOwner
{
    private static readonly Api.CommonResultKinomaruStatusData NOTHING = new();

    public MasterTables Tables => rules.Tables;

    public int Lv => account.level;

    public Api.CommonResultKinomaruStatusData GetShrineStatus(Api.KinomaruStatusType type, int target_id)
        => account.shrine_statuses.Find(status => status.type == type && status.target_id == target_id) ?? NOTHING;

    /// <summary>Nothing: power-ups work in the battles of their event only.</summary>
    public float GetMidEventParam(CardStatus stat) => 0;

    public CardData Card(Api.CommonCardResultData card) => new(card, this);
}
