/// <summary>A club's name on its signboard: as large as there is room, by brush if it is short.</summary>
public static class ClubSign
{
    private const int SIZE = 92;            // on the board in the club's own room
    private const float WIDTH = 590;
    private const int BRUSH = 7;            // signs that it writes so that they can be read from afar
    private const float NARROW = 0.66f;     // of the height of a letter, on average

    /// <param name="layer">Where the name stands.</param>
    /// <param name="name">The club's.</param>
    /// <param name="size">Of a short name's letters.</param>
    /// <param name="width">Of the board inside its frame.</param>
    public static void Write(Qx.AeLayer layer, string name, int size = SIZE, float width = WIDTH)
    {
        var wide = name.Count(Qx.Text.IsWide);
        var letters = Math.Max(1, wide + (name.Length - wide) * NARROW);
        var text = layer.Environment!;
        text.Font = wide > 0 && name.Length <= BRUSH ? Engine.Font.Hand : Engine.Font.Book;
        text.FontSize = (int)Math.Min(size, width / letters);
        layer.String = name;
    }
}
