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
            ClubTalk.Talk(call, club, people);
            BringGifts(call, club, people);
        }
        else if (club.members.Count > 0)
        {
            foreach (var (time, random) in ClubTalk.Moments(call, club))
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
            Membership.Join(call, club, account, Id.CLUB_POSITION.MEMBER);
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

    // Its leader answers, whoever else has joined.
    private static bool IsOfNeighbours(Call call, Club club)
        => club.members.Find(static member => member.position == (int)Id.CLUB_POSITION.LEADER) is { } leader && call.Player(leader.uid)?.is_neighbour == true;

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
                Membership.Admit(call, club, guest!, Id.CLUB_POSITION.MEMBER);
            }
        }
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
        var is_neighbours = IsOfNeighbours(call, club);
        if (is_neighbours)
        {
            club.asked = club.asked == default ? call.Now : club.asked;
        }
        else if (club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.INVITATION)
        {
            return;
        }
        var moves = club.asked.AddDays(MOVE);
        var from = is_neighbours ? moves
            : club.asked == default ? club.members.Min(static member => member.entry).AddMinutes(FIRST_KNOCK)
            : club.asked.AddHours(Math.Min(KNOCKS, club.members.Count + club.applications.Count));
        if (from > call.Now)
        {
            return;     // most looks at a club end here: going through all players takes time
        }
        var free = call.Players.All().Where(player => player.is_neighbour && !club.turned_away.ContainsKey(player.uid) && Membership.IsFree(call, player)
            && !Club.All(call.Store).Exists(other => other.applications.ContainsKey(player.uid))).ToList();
        var guest = free.Count > 0 ? free[(int)(call.Now.Ticks / TimeSpan.TicksPerHour % free.Count)]
            : moves <= call.Now ? LureAway(call, club)
            : null;
        if (guest == null)
        {
            return;
        }
        club.asked = call.Now;
        if (is_neighbours || club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.FREE)
        {
            Membership.Admit(call, club, guest, Id.CLUB_POSITION.MEMBER);
        }
        else
        {
            club.Apply(call.Store, guest, call.Now);
        }
    }

    /// <summary>Somebody leaves the largest club of neighbours for this one.</summary>
    private static Account? LureAway(Call call, Club club)
    {
        var old = Club.All(call.Store).Where(other => other != club && other.members.Count > COMPANY && IsOfNeighbours(call, other)).MaxBy(static other => other.members.Count);
        var mover = old?.members.Where(member => member.position == (int)Id.CLUB_POSITION.MEMBER && !club.turned_away.ContainsKey(member.uid)).Select(member => call.Player(member.uid))
            .LastOrDefault(static player => player is { is_neighbour: true });
        if (mover != null)
        {
            Membership.Leave(call, old!, mover);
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
