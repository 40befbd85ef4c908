using System.Globalization;
using Network;
using static Server.ClubTalk;

namespace Server;

/// <summary>
/// What neighbours do in clubs. Nobody watches them between two visits, so it happens when somebody looks, and bears the time at which it would
/// have happened: the board reads as if they had been there all along.
/// </summary>
public static class ClubLife
{
    private const int PATIENCE = 3;         // minutes until a club of neighbours answers an application
    private const int TEAS = 2;             // that a club's neighbours bring each day
    private const int FEAST = 3;            // days from one firework to the next
    private const int MEMORY = 2;           // days of talk that a visitor finds at most
    private const int PAUSE = 100;          // minutes between two moments at which somebody might say something
    private const int READERS = 3;          // one of so many likes what another one says
    private const double TALK = 0.3;        // how often somebody does
    private const double ECHO = 0.4;        // how often a second one joins in
    private const int REPLY = 12;           // hours in which a player may answer a neighbour's question
    private const int FIRST_KNOCK = 1;      // minutes from the founding of a club until a neighbour would like to join
    private const int KNOCKS = 7;           // hours from one to the next; fewer while the club is small
    private const int MOVE = 4;             // days until a neighbour changes the club, once nobody is without one
    private const int COMPANY = 4;          // members that a club of neighbours keeps
    private const int GRUDGE = 30;          // days for which somebody who was turned away stays away
    private const int WAY = 2;              // minutes until somebody who was invited comes in
    private const int HOUSEWARMING = 3;     // neighbours who look in when a club is founded

    public static void Live(Call call, Club club)
    {
        club.posts.RemoveAll(post => Rules.Time(post.data.time).AddDays(call.Rules[Id.CONSTANTS.BBS_LOG_DAY]) < call.Now);
        (club.asked, club.invited) = (Past(club.asked), Past(club.invited));
        var people = club.members.Select(member => call.Player(member.uid)).OfType<Account>().Where(static player => player.is_neighbour).ToList();
        if (people.Count > 0)
        {
            Talk(call, club, people);
            BringGifts(call, club, people);
        }
        else if (club.members.Count > 0)
        {
            foreach (var (time, random) in Moments(call, club))
            {
                LookIn(call, club, random.Next(), time);
            }
        }
        club.lived = call.Now;
        ComeIn(call, club);
        Knock(call, club);

        DateTime Past(DateTime time) => time < call.Now ? time : call.Now;      // the clock may have been set back
    }

    /// <summary>The smallest of the clubs that choose their members would like to have every newcomer.</summary>
    public static void Invite(Call call, Account newcomer) => Club.All(call.Store)
        .Where(club => club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.APPLICATION && club.HasRoom && IsOfNeighbours(call, club)).MinBy(static club => club.members.Count)?.invitations.Add(newcomer.uid);

    /// <summary>Clubs of neighbours take in whoever has applied a while ago, or by a clock that was set back since.</summary>
    public static void Answer(Call call)
    {
        var account = call.Account;
        if (account.club_id != 0)
        {
            return;
        }
        var club = Club.All(call.Store).Find(club => club.applications.TryGetValue(account.uid, out var time) && (time.AddMinutes(PATIENCE) < call.Now || time > call.Now));
        if (club is { HasRoom: true } && IsOfNeighbours(call, club))
        {
            ClubController.Join(call, club, account, Id.CLUB_POSITION.MEMBER);
        }
    }

    /// <summary>A new club is talked about.</summary>
    public static void Warm(Call call, Club club)
    {
        for (var i = 0; i < HOUSEWARMING; i++)
        {
            LookIn(call, club, i, call.Now);
        }
    }

    /// <summary>Whoever has come in says so.</summary>
    public static void Greet(Call call, Club club, Account newcomer)
        => club.Add(call.Store, newcomer, Api.BbsPostType.TEXT, Choose(call, club, Occasion.ARRIVAL, "", call.Now), 0, call.Now);

    // Its leader answers, whoever else has joined.
    private static bool IsOfNeighbours(Call call, Club club)
        => club.members.Find(static member => member.position == (int)Id.CLUB_POSITION.LEADER) is { } leader && call.Player(leader.uid)?.is_neighbour == true;

    private static DateTime Since(Call call, Club club) => club.lived > call.Now.AddDays(-MEMORY) ? club.lived : call.Now.AddDays(-MEMORY);

    /// <summary>When somebody had something on his mind since anybody last looked. The same in every run.</summary>
    private static IEnumerable<(DateTime Time, Random Random)> Moments(Call call, Club club)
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

    /// <summary>A neighbour who doesn't belong to the club leaves something at its door.</summary>
    private static void LookIn(Call call, Club club, int what, DateTime time)
    {
        var people = call.Players.All().Where(static player => player.is_neighbour).ToList();
        if (people.Count > 0)
        {
            club.Say(call.Store, people[(int)((what + club.info.id * 7) % people.Count)], Club.FIRST_VISIT + what % (Club.LAST_VISIT + 1 - Club.FIRST_VISIT), time);
        }
    }

    /// <summary>Neighbours follow an invitation if they still belong nowhere.</summary>
    private static void ComeIn(Call call, Club club)
    {
        if (club.invited.AddMinutes(WAY) > call.Now)
        {
            return;
        }
        foreach (var guest in club.invitations.Select(call.Player).Where(static player => player is { is_neighbour: true, club_id: 0 }).ToList())
        {
            if (club.HasRoom)
            {
                ClubController.Admit(call, club, guest!, Id.CLUB_POSITION.MEMBER);
            }
        }
    }

    private static void Talk(Call call, Club club, List<Account> people)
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
            Api.BbsPostType.TEXT => ClubTalk.Hear(data.text ?? ""),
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

    /// <summary>Neighbours without a club would like to join that of a player. Once all have one, somebody moves now and then, to neighbours as well.</summary>
    private static void Knock(Call call, Club club)
    {
        foreach (var (uid, _) in club.turned_away.Where(one => one.Value.AddDays(GRUDGE) < call.Now).ToList())
        {
            club.turned_away.Remove(uid);
        }
        if (!club.HasRoom || club.members.Count == 0)
        {
            return;
        }
        var is_players = !IsOfNeighbours(call, club);
        if (!is_players && club.asked == default)
        {
            club.asked = call.Now;
        }
        if (is_players && club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.INVITATION)
        {
            return;
        }
        var moves = club.asked.AddDays(MOVE);
        var from = !is_players ? moves
            : club.asked == default ? club.members.Min(static member => member.entry).AddMinutes(FIRST_KNOCK)
            : club.asked.AddHours(Math.Min(KNOCKS, club.members.Count + club.applications.Count));
        if (from > call.Now)
        {
            return;     // most looks at a club end here: going through all players takes time
        }
        var free = call.Players.All().Where(player => player.is_neighbour && !club.turned_away.ContainsKey(player.uid) && ClubController.IsFree(call, player)
            && !Club.All(call.Store).Exists(other => other.applications.ContainsKey(player.uid))).ToList();
        if (free.Count == 0 && moves > call.Now)
        {
            return;
        }
        if ((free.Count > 0 ? free[(int)(call.Now.Ticks / TimeSpan.TicksPerHour % free.Count)] : Mover(call, club)) is not { } guest)
        {
            return;
        }
        club.asked = call.Now;
        if (!is_players || club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.FREE)
        {
            ClubController.Admit(call, club, guest, Id.CLUB_POSITION.MEMBER);
        }
        else
        {
            club.Apply(call.Store, guest, call.Now);
        }
    }

    /// <summary>Somebody who has just left the largest club of neighbours.</summary>
    private static Account? Mover(Call call, Club club)
    {
        var old = Club.All(call.Store).Where(other => other != club && other.members.Count > COMPANY && IsOfNeighbours(call, other)).MaxBy(static other => other.members.Count);
        var mover = old?.members.Where(member => member.position == (int)Id.CLUB_POSITION.MEMBER && !club.turned_away.ContainsKey(member.uid)).Select(member => call.Player(member.uid))
            .LastOrDefault(static player => player is { is_neighbour: true });
        if (mover != null)
        {
            ClubController.Leave(call, old!, mover);
        }
        return mover;
    }

    /// <summary>Once a day they bring something for everybody. A day that comes again, because the clock was set back, had it already.</summary>
    private static void BringGifts(Call call, Club club, List<Account> people)
    {
        if (club.day == call.Today || club.day == call.Today.AddDays(1))
        {
            return;
        }
        club.day = call.Today;
        foreach (var row in call.Tables.Gift.Values)
        {
            var count = row.type == (int)Id.GIFT_TYPE.COIN ? TEAS : call.Today.DayNumber % FEAST == 0 ? 1 : 0;
            for (var i = 0; i < count; i++)
            {
                Gifts.Add(call, club, people[(call.Today.DayNumber + i) % people.Count], row, call.Rules.StartOf(call.Today));
            }
        }
    }
}
