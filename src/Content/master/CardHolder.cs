using Network;

namespace Content.Master;

/// <summary>Somebody with cards and nothing else that could make them stronger.</summary>
internal sealed class CardHolder(MasterTables tables, int lv) : ICardOwner
{
    private static readonly Api.CommonResultKinomaruStatusData NOTHING = new();

    public MasterTables Tables => tables;

    public int Lv { get; set; } = lv;

    public Api.CommonResultKinomaruStatusData GetShrineStatus(Api.KinomaruStatusType type, int target_id) => NOTHING;

    public float GetMidEventParam(CardStatus stat) => 0;
}
