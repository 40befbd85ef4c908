namespace Tests;

public class FormationTests
{
    /// <summary>"+" takes the support along, "-" sends them home, two digits let two places change.</summary>
    [Theory]
    [InlineData(5, "", "0 1 2 3 4 -1")]
    [InlineData(5, "05", "0 1 2 3 4 -1")]       // a free place on the field is taken first
    [InlineData(5, "+", "0 1 2 3 4 5")]
    [InlineData(5, "+ 50 12", "5 2 1 3 4 0")]
    [InlineData(5, "+ 50 +", "5 1 2 3 4 0")]     // another support
    [InlineData(5, "+ 50 12 -", "0 1 2 3 4 -1")]
    [InlineData(3, "+", "0 1 2 5 -1 -1")]
    [InlineData(3, "+ 04 05", "-1 1 2 5 0 -1")]
    public void Everybody_stands_where_the_player_puts_them(int cards, string road, string order)
    {
        var team = new TeamData(1);
        for (var slot = 0; slot < cards; slot++)
        {
            team.Slot[slot].SetMainUID(slot + 1);
        }
        var formation = new Formation();
        formation.Reset(team);
        foreach (var step in road.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (step)
            {
                case "+":
                    formation.TakeSupport();
                    break;
                case "-":
                    formation.Reset(team);
                    break;
                default:
                    formation.Swap(step[0] - '0', step[1] - '0');
                    break;
            }
        }
        Assert.Equal(order, string.Join(' ', formation.Order));
    }
}
