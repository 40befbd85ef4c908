/// <summary>A post on the club's board.</summary>
public sealed class BbsData(Network.Api.CommonBbsPostResultData res) : HoldDataBase
{
    /// <summary>Grows with time.</summary>
    public long Id { get; } = res.id;

    public long UserId { get; } = res.user_id;

    public int Type { get; } = (int)res.type;

    public string Text { get; } = res.text ?? "";

    /// <summary>The sticker, or the text of a system post.</summary>
    public int Param { get; } = res.param;

    public string Name { get; } = res.name ?? "";

    public int Card { get; } = res.card;

    public string Time { get; } = res.time ?? "";

    public int Star { get; private set; } = res.star;

    public bool StarChecked { get; private set; } = res.star_checked;

    /// <summary>The player gave a star; the server counts them.</summary>
    public void CheckStar(int count) => (StarChecked, Star) = (true, count);
}
