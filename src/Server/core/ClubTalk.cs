using System.Globalization;
using Network;

namespace Server;

/// <summary>What neighbours say on the boards of their clubs, and what they hear there.</summary>
public static class ClubTalk
{
    private const char OR = '/';
    private const int MEMORY = 2;           // days of talk that a visitor finds at most
    private const int PAUSE = 100;          // minutes between two moments at which somebody might say something
    private const int READERS = 3;          // one of so many likes what another one says
    private const double TALK = 0.3;        // how often somebody does
    private const double ECHO = 0.4;        // how often a second one joins in
    private const int REPLY = 12;           // hours in which a player may answer a neighbour's question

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
            var player = club.members.Select(member => call.Player(member.uid)).FirstOrDefault(player => player is { is_neighbour: false } && what switch
            {
                "level" => player.level >= value && player.level < value + 10,
                "won" => player.quests.Exists(quest => quest.id == value),
                _ => throw new FormatException($"Nobody knows when \"{When}\" is"),
            });
            name = player?.name ?? "";
            return player != null;
        }
    }

    /// <summary>Whoever has come in says so.</summary>
    public static void Greet(Call call, Club club, Account newcomer)
        => club.Add(call.Store, newcomer, Api.BbsPostType.TEXT, Choose(call, club, Occasion.ARRIVAL, "", call.Now), 0, call.Now);

    /// <summary>When somebody had something on his mind since anybody last looked. The same in every run.</summary>
    public static IEnumerable<(DateTime Time, Random Random)> Moments(Call call, Club club)
    {
        var pause = TimeSpan.FromMinutes(PAUSE).Ticks;
        for (var moment = Since(call, club).Ticks / pause + 1; moment * pause <= call.Now.Ticks; moment++)
        {
            var random = new Random((int)(moment * 31 + club.info.id));
            if (random.NextDouble() < TALK)
            {
                yield return (new DateTime(moment * pause), random);
            }
        }
    }

    /// <summary>All that was said on the board since anybody last looked, at the times at which it would have been.</summary>
    public static void Talk(Call call, Club club, List<Account> people)
    {
        var since = Since(call, club);
        var said = new PriorityQueue<(Account Who, Occasion? What, string Heard), DateTime>();       // a sticker where there is nothing to say
        foreach (var (time, random) in Moments(call, club))
        {
            said.Enqueue((people[random.Next(people.Count)], Occasion.CHAT, ""), time);
        }
        foreach (var post in club.posts.Where(post => Rules.Time(post.data.time).AddHours(1) > since))
        {
            Echo(post);
        }
        while (said.TryDequeue(out var next, out var time))
        {
            if (next.What is { } occasion)
            {
                var post = club.Add(call.Store, next.Who, Api.BbsPostType.TEXT, Choose(call, club, occasion, next.Heard, time), 0, time);
                post.stars.UnionWith(people.Where(reader => reader != next.Who && (reader.uid + time.Minute) % READERS == 0).Select(static reader => reader.uid));
                Echo(post);
            }
            else
            {
                var stamps = call.Tables.Stamp.Values;
                club.Add(call.Store, next.Who, Api.BbsPostType.STAMP, null, stamps[(int)(time.Ticks / TimeSpan.TicksPerSecond % stamps.Length)].id, time);
            }
        }

        // One answers within a minute or two, now and then another joins in. Both like what they read.
        void Echo(Club.Post post)
        {
            if (Hear(call, club, post) is not var (heard, asker))
            {
                return;
            }
            var (time, random) = (Rules.Time(post.data.time), new Random((int)post.data.id));
            var others = people.Where(who => who.uid != post.data.user_id).OrderByDescending(who => who.uid == asker).ToList();
            var first = asker == 0 ? (int)(post.data.id % Math.Max(1, others.Count)) : 0;
            for (var i = 0; i < Math.Min(2, others.Count); i++)
            {
                time = time.AddSeconds(20 + random.Next(100));
                var who = others[(first + i) % others.Count];
                var joins_in = i == 0 || random.NextDouble() < ECHO;
                if (joins_in && time > since && time <= call.Now)
                {
                    said.Enqueue((who, (i == 0 || heard == Occasion.ANSWER) && post.data.type != Api.BbsPostType.STAMP ? heard : null, post.data.text ?? ""), time);
                    post.stars.Add(who.uid);
                }
            }
        }
    }

    /// <summary>Whether a neighbour has said it to be told something.</summary>
    public static bool IsQuestion(string? text) => text != null && Asks(text) && Array.Exists(LINES, line => line.Occasion == Occasion.CHAT && (line.En == text || line.Ja == text));

    private static DateTime Since(Call call, Club club) => club.lived > call.Now.AddDays(-MEMORY) ? club.lived : call.Now.AddDays(-MEMORY);

    /// <summary>What a post calls for, and which neighbour is the first to answer, if it matters. Among themselves they only answer questions.</summary>
    private static (Occasion, long Asker)? Hear(Call call, Club club, Club.Post post)
    {
        var data = post.data;
        if (call.Player(data.user_id) is not { is_neighbour: false } player)
        {
            return IsQuestion(data.text) ? (Occasion.ANSWER, 0) : null;
        }
        var heard = data.type switch
        {
            Api.BbsPostType.TEXT => Hear(data.text ?? ""),
            Api.BbsPostType.STAMP => Occasion.REMARK,
            _ => data.param switch
            {
                Club.JOINED => Occasion.NEWCOMER,
                Club.GIFTS => Occasion.GIFTS,
                Club.NEW_LEADER => Occasion.LEADER,
                _ => (Occasion?)null,
            },
        };
        if (heard == Occasion.REMARK && data.type == Api.BbsPostType.TEXT)
        {
            var before = club.posts.TakeWhile(other => other != post).Reverse().TakeWhile(other => Rules.Time(other.data.time).AddHours(REPLY) > Rules.Time(data.time));
            if (before.FirstOrDefault(other => other.data.user_id == player.uid || IsQuestion(other.data.text)) is { } last && last.data.user_id != player.uid)
            {
                return (Occasion.ADVICE, last.data.user_id);
            }
        }
        return heard is { } occasion ? (occasion, 0) : null;
    }

    /// <summary>Any that was not heard for a long time, rather what has just happened.</summary>
    private static string Choose(Call call, Club club, Occasion occasion, string heard, DateTime time)
    {
        var lines = new List<(string Text, bool IsFitting, int Heard)>();
        foreach (var line in LINES.Where(line => line.Occasion == occasion))
        {
            var name = "";
            if (occasion == Occasion.ANSWER ? line.When.Length == 0 || line.Answers(heard) : line.Holds(call, club, out name))
            {
                var text = string.Format(CultureInfo.InvariantCulture, call.English ? line.En : line.Ja, name);
                lines.Add((text, line.When.Length > 0, club.posts.FindLastIndex(post => post.data.text == text)));
            }
        }
        var random = new Random((int)(time.Ticks / TimeSpan.TicksPerSecond * 31 + club.info.id * 7 + (int)occasion));      // the same in every run
        if (occasion == Occasion.ANSWER && lines.Exists(static line => line.IsFitting))
        {
            lines.RemoveAll(static line => !line.IsFitting);
        }
        var fresh = lines.FindAll(static line => line.Heard < 0);
        if (occasion == Occasion.CHAT && fresh.Exists(static line => line.IsFitting) && random.Next(2) == 0)
        {
            fresh.RemoveAll(static line => !line.IsFitting);
        }
        var choice = fresh.Count > 0 ? fresh : [.. lines.OrderBy(static line => line.Heard).Take((lines.Count + 1) / 2)];
        return choice[random.Next(choice.Count)].Text;
    }

    private static bool Asks(string text) => text.AsSpan().ContainsAny('?', '？');

    /// <summary>What a text on the board calls for.</summary>
    private static Occasion Hear(string text)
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
