using QxUtil;

/// <summary>A text, in as many lines as it needs.</summary>
/// <param name="data">The post.</param>
/// <param name="sample">Such a note, which tells how many lines that is.</param>
public sealed class ClubBbsChat(BbsData data, Qx.AePlayer sample)
    : ClubBbsNote(data, data.UserId == UserData.Club.UserID ? Look.MY_CHAT : Look.OTHER_CHAT, LinesOf(data, sample) > SHORT ? TALL_HEIGHT : SHORT_HEIGHT)
{
    private const int SHORT = 2;        // lines
    private const float SHORT_HEIGHT = 146;
    private const float TALL_HEIGHT = 222;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae.Play(Height > SHORT_HEIGHT ? "Tall" : "Short", null);
        Ae[AeId.OtherChat.TextChat].String = Data.Text;
    }

    private static int LinesOf(BbsData data, Qx.AePlayer sample)
    {
        var text = (Qx.AeLayerText)sample[AeId.OtherChat.TextChat];
        text.String = data.Text;
        return text.Lines;
    }
}
