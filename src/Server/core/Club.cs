using System.Globalization;
using Network;

namespace Server;

/// <summary>A club with its members and its board.</summary>
public sealed class Club
{
    public const string KIND = "club";

    // System posts name a text of the master data.
    public const int FOUNDED = 1;
    public const int JOINED = 2;
    public const int LEFT = 3;
    public const int NEW_LEADER = 4;
    public const int GIFTS = 5;
    public const int NEW_DEPUTY = 6;
    public const int FIRST_VISIT = 7;       // what neighbours leave at the door
    public const int LAST_VISIT = 12;
    public const int APPLIED = 13;

    public Api.CommonClubResultData info = new();
    public List<Member> members = [];
    public List<Post> posts = [];       // ascending
    public Dictionary<long, DateTime> applications = [];
    public HashSet<long> invitations = [];
    public Dictionary<long, DateTime> turned_away = [];     // declined or removed: neighbours don't ask again for a while
    public List<Gift> gifts = [];
    public DateOnly day;                // on which its neighbours last thought of the others
    public DateTime lived;              // up to when its neighbours have said what they had to say
    public DateTime asked;              // when the last neighbour wanted to join
    public DateTime invited;            // when the last invitation went out

    public sealed class Member
    {
        public long uid;
        public int position;
        public DateTime entry;
    }

    public sealed class Post
    {
        public Api.CommonBbsPostResultData data = new();
        public HashSet<long> stars = [];
        public HashSet<long> reports = [];
    }

    public sealed class Gift
    {
        public long uid;
        public int gift;
        public long buyer;
        public string name = "";
        public DateTime until;
        public HashSet<long> takers = [];
    }

    public static Club? Find(Store store, long id) => store.Get<Club>(KIND, Text(id));

    public static List<Club> All(Store store) => store.All<Club>(KIND);

    /// <summary>A new club, still without members.</summary>
    public static Club Found(Store store, Api.CommonClubResultData info)
    {
        info.id = store.Next("club");
        var club = new Club { info = info };
        store.Put(KIND, Text(info.id), club);
        return club;
    }

    public void Delete(Store store) => store.Remove(KIND, Text(info.id));

    public bool HasRoom => members.Count < info.member_max;

    public int PositionOf(long uid) => members.Find(member => member.uid == uid)?.position ?? 0;

    public void Enter(Store store, Account player, Id.CLUB_POSITION position, DateTime now)
    {
        members.Add(new() { uid = player.uid, position = (int)position, entry = now });
        info.member_count = members.Count;
        applications.Remove(player.uid);
        invitations.Remove(player.uid);
        turned_away.Remove(player.uid);
        player.club_id = info.id;
        if (position == Id.CLUB_POSITION.LEADER)
        {
            info.leader_card = player.home_card;
        }
        Say(store, player, position == Id.CLUB_POSITION.LEADER ? FOUNDED : JOINED, now);
    }

    /// <summary>A letter lies under the door; the wall tells whoever could answer it.</summary>
    public void Apply(Store store, Account player, DateTime now)
    {
        applications.Add(player.uid, now);
        Say(store, player, APPLIED, now);
    }

    public void Leave(Store store, Account player, DateTime now)
    {
        Say(store, player, LEFT, now);
        members.RemoveAll(member => member.uid == player.uid);
        info.member_count = members.Count;
        (player.club_id, player.club_left, player.club_left_at, player.last_post_id) = (0, info.name ?? "", now, 0);
    }

    public void Say(Store store, Account player, int text, DateTime now) => Add(store, player, Api.BbsPostType.SYSTEM, null, text, now);

    public Post Add(Store store, Account player, Api.BbsPostType type, string? text, int param, DateTime now)
    {
        var post = new Post
        {
            data = new()
            {
                id = store.Next("post"),
                user_id = player.uid,
                type = type,
                text = text,
                param = param,
                name = player.name,
                card = player.home_card,
                time = Rules.Text(now),
            },
        };
        posts.Add(post);
        return post;
    }

    private static string Text(long id) => id.ToString("D9", CultureInfo.InvariantCulture);
}
