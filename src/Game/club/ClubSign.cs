/// <summary>A club's name on its signboard, by brush if it is short.</summary>
public static class ClubSign
{
    private const int BRUSH = 7;        // signs that it writes so that they can be read from afar

    /// <param name="layer">Where the name stands.</param>
    /// <param name="name">The club's.</param>
    public static void Write(Qx.AeLayer layer, string name)
    {
        layer.Environment!.Font = name.Length <= BRUSH && name.Any(Qx.Text.IsWide) ? Engine.Font.Hand : Engine.Font.Book;
        layer.String = name;
    }
}
