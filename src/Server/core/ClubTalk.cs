using System.Globalization;

namespace Server;

/// <summary>What neighbours say on the boards of their clubs, and what they hear there.</summary>
public static class ClubTalk
{
    private const char OR = '/';

    public static readonly Line[] LINES = Read();

    private static readonly string[] GREETINGS = ["こんにち", "こんばん", "おはよう", "はじめまして", "よろしく", "hello", "hi ", "hi!", "hey", "good morning", "good evening"];
    private static readonly string[] FAREWELLS = ["おやすみ", "またね", "good night", "goodnight", "bye", "see you"];
    private static readonly string[] THANKS = ["ありがと", "感謝", "ごちそう", "thank"];

    public enum Occasion
    {
        CHAT,
        ANSWER,
        ADVICE,     // a player has answered a neighbour's question
        GREETING,
        FAREWELL,
        THANKS,
        REMARK,
        NEWCOMER,
        ARRIVAL,
        GIFTS,
        LEADER,
    }

    /// <param name="Occasion">To what it belongs.</param>
    /// <param name="When">What must be true, or what must have been asked; empty for any time.</param>
    /// <param name="Ja">In Japanese; {0} is the player of whom it is true.</param>
    /// <param name="En">In English.</param>
    public sealed record Line(Occasion Occasion, string When, string Ja, string En)
    {
        public bool Answers(string question) => Array.Exists(When.Split(OR), word => question.Contains(word, StringComparison.OrdinalIgnoreCase));

        /// <summary>Whether it is so; if it is about somebody of the club, the name.</summary>
        public bool Holds(Call call, Club club, out string name)
        {
            name = "";
            if (When.Split(' ') is not [var what, var number])
            {
                return When.Length == 0;
            }
            var value = int.Parse(number, CultureInfo.InvariantCulture);
            if (what == "open")
            {
                return call.Tables.EventSchedule.IsRunning(value);
            }
            var player = club.members.Select(member => call.Player(member.uid)).FirstOrDefault(player => player is { is_neighbour: false }
                && (what == "level" ? player.level >= value && player.level < value + 10 : player.quests.Exists(quest => quest.id == value)));
            name = player?.name ?? "";
            return player != null;
        }
    }

    private static bool Asks(string text) => text.AsSpan().ContainsAny('?', '？');

    /// <summary>Whether a neighbour has said it to be told something.</summary>
    public static bool IsQuestion(string? text) => text != null && Asks(text) && Array.Exists(LINES, line => line.Occasion == Occasion.CHAT && (line.En == text || line.Ja == text));

    /// <summary>What a text on the board calls for.</summary>
    public static Occasion Hear(string text)
    {
        return Has(THANKS) ? Occasion.THANKS
            : Asks(text) ? Occasion.ANSWER
            : Has(FAREWELLS) ? Occasion.FAREWELL
            : Has(GREETINGS) || text.Equals("hi", StringComparison.OrdinalIgnoreCase) ? Occasion.GREETING
            : Occasion.REMARK;

        bool Has(string[] words) => Array.Exists(words, word => text.Contains(word, StringComparison.OrdinalIgnoreCase));
    }

    private static Line[] Read()
    {
        using var stream = typeof(ClubTalk).Assembly.GetManifestResourceStream("tables/talk.rows")!;
        using var reader = new StreamReader(stream);
        return
        [
            .. reader.ReadToEnd().Split('\n').Where(static line => line.Length > 0 && line[0] != '#').Skip(1).Select(static line => line.Split('|', StringSplitOptions.TrimEntries))
                .Select(static cells => new Line(Enum.Parse<Occasion>(cells[0], ignoreCase: true), cells[1], cells[2], cells[3])),
        ];
    }
}
