using QxUtil;

/// <summary>A text, in as many lines as it needs.</summary>
public sealed class ClubBbsChat : ClubBbsNote
{
    private const int LINE = 13;
    private const int SHORT = 2;        // lines
    private const float SHORT_HEIGHT = 146;
    private const float TALL_HEIGHT = 222;

    private readonly string text_;

    public ClubBbsChat(BbsData data) : this(data, GameUtil.BreakLines(data.Text, LINE)) { }

    private ClubBbsChat(BbsData data, string text)
        : base(data, data.UserId == UserData.Club.UserID ? Look.MY_CHAT : Look.OTHER_CHAT, text.LineCount() > SHORT ? TALL_HEIGHT : SHORT_HEIGHT)
        => text_ = text;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae.Play(Height > SHORT_HEIGHT ? "Tall" : "Short", null);
        Ae[AeId.OtherChat.TextChat].String = text_;
    }
}
