/// <summary>Picks the main card of a slot of the tower's party. Who can't go up to the chosen floor says why.</summary>
public sealed class UITowerTeamMainSelect : UITeamMainSelect
{
    protected override bool HasGauges => true;

    protected override bool TellsNone => false;

    protected override Id.Se SwapSe => Id.Se.SE_015_CardSet;

    protected override Hindrance? FindHindrance(CardData card) => UserData.Tower.FindHindrance(card, UserData.Quest.QuestId);
}
