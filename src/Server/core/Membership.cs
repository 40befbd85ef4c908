namespace Server;

/// <summary>Who belongs to a club: how players and neighbours come in, go, and lead it.</summary>
public static class Membership
{
    public static Club Own(Call call) => ClubOf(call, call.Account);

    public static Club ClubOf(Call call, Account player) => Club.Find(call.Store, player.club_id) ?? throw call.Refuse("CLUB", Id.SYSTEM_TEXT.SERVER_CLUB_NONE);

    public static bool IsFree(Call call, Account player)
        => player.club_id == 0 && player.club_left_at.AddHours(call.Rules[Id.CONSTANTS.CLUB_LEAVE_TIME]) <= call.Now;

    public static void Join(Call call, Club club, Account player, Id.CLUB_POSITION position)
    {
        ClubLife.Live(call, club);      // what was said before; somebody may take the last place
        if (player.club_id == club.info.id)
        {
            return;     // a neighbour who was invited too, and has just come in
        }
        if (!club.HasRoom)
        {
            throw call.Refuse("CLUB_FULL", Id.SYSTEM_TEXT.CLUB_APPLICATION_MEMBER_MAX_TEXT);
        }
        Admit(call, club, player, position);
    }

    /// <summary>Lets somebody into a club that has room and is up to date.</summary>
    public static void Admit(Call call, Club club, Account player, Id.CLUB_POSITION position)
    {
        Club.All(call.Store).ForEach(other => other.applications.Remove(player.uid));
        club.Enter(call.Store, player, position, call.Now);
        if (player.is_neighbour)
        {
            ClubTalk.Greet(call, club, player);
        }
    }

    public static void Leave(Call call, Club club, Account player)
    {
        if (club.members.Count == 1)
        {
            throw call.Refuse("CLUB_MEMBERS", Id.SYSTEM_TEXT.SERVER_CLUB_LAST);
        }
        var position = club.PositionOf(player.uid);
        club.Leave(call.Store, player, call.Now);
        if (position == (int)Id.CLUB_POSITION.LEADER)
        {
            var heir = club.members.OrderBy(static member => member.position).ThenBy(static member => member.entry).First();
            heir.position = position;
            SetLeader(call, club, heir.uid);
        }
    }

    public static void SetLeader(Call call, Club club, long uid)
    {
        var leader = call.Player(uid)!;
        club.info.leader_card = leader.home_card;
        club.Say(call.Store, leader, Club.NEW_LEADER, call.Now);
        if (leader.is_neighbour)        // neighbours answer players; each other they ask elsewhere
        {
            club.applications.Keys.Where(uid => call.Player(uid)?.is_neighbour == true).ToList().ForEach(uid => club.applications.Remove(uid));
        }
    }
}
