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
    private const int FIRST_KNOCK = 1;      // minutes from the founding of a club until a neighbour would like to join
    private const int KNOCKS = 7;           // hours from one to the next; fewer while the club is small
    private const int WAY = 2;              // minutes until somebody who was invited comes in
    private const int HOUSEWARMING = 3;     // neighbours who look in when a club is founded

    public static void Live(Call call, Club club)
    {
        club.posts.RemoveAll(post => Rules.Time(post.data.time).AddDays(call.Rules[Id.CONSTANTS.BBS_LOG_DAY]) < call.Now);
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
        if (club.members.Exists(member => member.position == (int)Id.CLUB_POSITION.LEADER && call.Player(member.uid) is { is_neighbour: false }))
        {
            Knock(call, club);
        }
    }

    /// <summary>The smallest of the clubs that choose their members would like to have every newcomer.</summary>
    public static void Invite(Call call, Account newcomer) => Club.All(call.Store)
        .Where(club => club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.APPLICATION && IsOfNeighbours(call, club)).MinBy(static club => club.members.Count)?.invitations.Add(newcomer.uid);

    /// <summary>Clubs of neighbours take in whoever has applied a while ago.</summary>
    public static void Answer(Call call)
    {
        var account = call.Account;
        if (account.club_id != 0)
        {
            return;
        }
        var club = Club.All(call.Store).Find(club => club.applications.TryGetValue(account.uid, out var time) && time.AddMinutes(PATIENCE) < call.Now);
        if (club != null && IsOfNeighbours(call, club))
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
        => club.Add(call.Store, newcomer, Api.BbsPostType.TEXT, Choose(call, club, Occasion.ARRIVAL), 0, call.Now);

    // Its leader answers, whoever else has joined.
    private static bool IsOfNeighbours(Call call, Club club)
        => club.HasRoom && club.members.Find(static member => member.position == (int)Id.CLUB_POSITION.LEADER) is { } leader && call.Player(leader.uid)?.is_neighbour == true;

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
        var said = new List<(DateTime Time, Account Who, Occasion? What)>();       // a sticker where there is nothing to say
        foreach (var (time, random) in Moments(call, club))
        {
            said.Add((time, people[random.Next(people.Count)], Occasion.CHAT));
        }
        foreach (var post in club.posts)
        {
            var time = Rules.Time(post.data.time);
            if (time.AddHours(1) > since && call.Player(post.data.user_id) is { is_neighbour: false } && Hear(post.data) is { } heard)
            {
                Echo(post, time, heard);
            }
        }
        foreach (var (time, who, what) in said.OrderBy(static post => post.Time))
        {
            if (what is { } occasion)
            {
                club.Add(call.Store, who, Api.BbsPostType.TEXT, Choose(call, club, occasion), 0, time)
                    .stars.UnionWith(people.Where(reader => reader != who && (reader.uid + time.Minute) % READERS == 0).Select(static reader => reader.uid));
            }
            else
            {
                var stamps = call.Tables.Stamp.Values;
                club.Add(call.Store, who, Api.BbsPostType.STAMP, null, stamps[(int)(time.Ticks / TimeSpan.TicksPerSecond % stamps.Length)].id, time);
            }
        }

        // One answers within a minute or two, now and then another adds a sticker. Both like what they read.
        void Echo(Club.Post post, DateTime time, Occasion heard)
        {
            var random = new Random((int)post.data.id);
            for (var i = 0; i < Math.Min(2, people.Count); i++)
            {
                time = time.AddSeconds(20 + random.Next(100));
                var who = people[(int)((post.data.id + i) % people.Count)];
                var joins_in = i == 0 || random.NextDouble() < ECHO;
                if (joins_in && time > since && time <= call.Now)
                {
                    said.Add((time, who, i == 0 && post.data.type != Api.BbsPostType.STAMP ? heard : null));
                    post.stars.Add(who.uid);
                }
            }
        }
    }

    private static Occasion? Hear(Api.CommonBbsPostResultData post) => post.type switch
    {
        Api.BbsPostType.TEXT => ClubTalk.Hear(post.text ?? ""),
        Api.BbsPostType.STAMP => Occasion.REMARK,
        _ => post.param switch
        {
            Club.JOINED => Occasion.NEWCOMER,
            Club.GIFTS => Occasion.GIFTS,
            Club.NEW_LEADER => Occasion.LEADER,
            _ => null,
        },
    };

    /// <summary>The one that was not heard for the longest time.</summary>
    private static string Choose(Call call, Club club, Occasion occasion)
        => LINES.Where(line => line.Occasion == occasion).Select(line => call.English ? line.En : line.Ja)
            .MinBy(text => (club.posts.FindLastIndex(post => post.data.text == text), Taste(text, club.info.id)))!;

    // The same in every run, so that clubs differ but a club stays itself.
    private static long Taste(string text, long club) => text.Aggregate(club, static (hash, letter) => hash * 31 % 1_000_003 + letter);

    /// <summary>Neighbours without a club would like to join that of a player.</summary>
    private static void Knock(Call call, Club club)
    {
        var from = club.asked == default ? club.members.Min(static member => member.entry).AddMinutes(FIRST_KNOCK) : club.asked.AddHours(Math.Min(KNOCKS, club.members.Count + club.applications.Count));
        if (from > call.Now || !club.HasRoom || club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.INVITATION)
        {
            return;
        }
        var free = call.Players.All().Where(player => player.is_neighbour && ClubController.IsFree(call, player) && !Club.All(call.Store).Exists(other => other.applications.ContainsKey(player.uid))).ToList();
        if (free.Count == 0)
        {
            return;
        }
        club.asked = call.Now;
        var guest = free[(int)(call.Now.Ticks / TimeSpan.TicksPerHour % free.Count)];
        if (club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.FREE)
        {
            ClubController.Admit(call, club, guest, Id.CLUB_POSITION.MEMBER);
        }
        else
        {
            club.Apply(call.Store, guest, call.Now);
        }
    }

    /// <summary>Once a day they bring something for everybody.</summary>
    private static void BringGifts(Call call, Club club, List<Account> people)
    {
        if (club.day == call.Today)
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
