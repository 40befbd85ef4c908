using System.Numerics;
using Network;

/// <summary>A board on which the days given stay to be seen, and today's is pressed in gold. Few days stand in its middle.</summary>
public abstract class DialogLoginBonusCard(ApiLogin.ResultLoginBonusData data, Action on_end) : DialogLoginBonusCells(data, on_end)
{
    private const float LARGEST = 1.3f;

    protected override MasterLoginBonusDays.Items? Find(int cell) => Page(RewardNum) is var page && page.IsOver(cell) ? null : Items[page.DayOf(cell) - 1];

    public override void DispIn()
    {
        Center(Layers("RewardGlow"), Page(RewardNum).Count);
        base.DispIn();
        if (!IsNew)
        {
            PlayOnce("InLoop");
        }
        var page = Page(RewardNum);
        int[] stamp = Layers("Stamp"), got = Layers("GotStamp"), glow = Layers("RewardGlow");
        for (var i = 0; i < RewardNum; i++)
        {
            var day = page.DayOf(i);
            ae_[stamp[i]].Visible = day == page.Today;
            ae_[got[i]].Visible = day < page.Today;
            ae_[glow[i]].Visible = !page.IsOver(i);
        }
    }

    /// <summary>The fewer days there are, the larger they stand in the middle of the sheet.</summary>
    private void Center(int[] cells, int count)
    {
        ae_.Play("Loop", null);
        (ae_.X, ae_.Y, ae_.Scale) = (0, 0, Vector2.One);
        ae_.UpdatePos();
        var ((middle, size), (all_middle, all_size)) = (Bounds(cells[..count]), Bounds(cells));
        var scale = Math.Min(LARGEST, Math.Min(all_size.X / size.X, all_size.Y / size.Y));
        (ae_.X, ae_.Y, ae_.Scale) = (-scale * middle.X, all_middle.Y - scale * middle.Y, new Vector2(scale));
    }

    private (Vector2 Middle, Vector2 Size) Bounds(int[] layers)
    {
        Qx.AeLayer[] cells = [.. layers.Select(layer => ae_[layer])];
        var low = new Vector2(cells.Min(static cell => cell.X), cells.Min(static cell => cell.Y));
        var high = new Vector2(cells.Max(static cell => cell.X + cell.W), cells.Max(static cell => cell.Y + cell.H));
        return ((low + high) / 2, high - low);
    }
}
