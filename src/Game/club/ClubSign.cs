/// <summary>A club's name on its signboard: as large as there is room, by brush if the brush knows the letters.</summary>
public static class ClubSign
{
    private const int SIZE = 92;            // of a short name's letters
    private const float WIDTH = 590;        // of the board
    private const float NARROW = 0.56f;     // of the height of a letter, on average

    /// <param name="layer">Where the name stands.</param>
    /// <param name="name">The club's.</param>
    /// <param name="scale">Of the board, where it isn't the large one of the club's own room.</param>
    public static void Write(Qx.AeLayer layer, string name, float scale = 1)
    {
        var wide = name.Count(Qx.Text.IsWide);
        var letters = Math.Max(1, wide + (name.Length - wide) * NARROW);
        var text = layer.Environment!;
        text.Font = wide > 0 ? Engine.Font.Hand : Engine.Font.Book;
        text.FontSize = (int)(Math.Min(SIZE, WIDTH / letters) * scale);
        layer.String = name;
    }
}
