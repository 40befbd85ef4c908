using Network;

namespace Server;

/// <summary>
/// The people and clubs whom a new player finds. Made once for each database, the same in every one.
/// </summary>
public static class Neighbours
{
    private const int SEED = 1203;
    private const int LEVEL_STEP = 2;
    private const int SETTLED = 30;         // belong to a club from the start; the others would like to

    private static readonly (string Ja, string En)[] PEOPLE =
    [
        ("つくし", "Horsetail"), ("墨田屋", "Inkwell"), ("三毛", "Calico"), ("渡し守", "Ferryman"), ("つゆくさ", "Dayflower"), ("団子三兄弟子", "Dango Fan"),
        ("ほうき星", "Comet"), ("朝寝坊", "Late Riser"), ("ちどり", "Plover"), ("灯心", "Wick"), ("八朔", "Hassaku"), ("すずり", "Suzuri"), ("風見", "Vane"),
        ("夜なべ", "Nightwork"), ("おはぎ", "Ohagi"), ("瑠璃", "Lapis"), ("からくり", "Clockwork"), ("ゆうなぎ", "Eve Calm"), ("たんぽぽ", "Dandelion"), ("北窓", "North Pane"),
        ("さざなみ", "Ripple"), ("豆大福", "Mochi"), ("月読", "Moonread"), ("あけび", "Akebi"), ("遠雷", "Thunder"), ("小春日和", "Mild Day"), ("たそがれ", "Dusker"),
        ("綿雲", "Cottony"), ("千代紙", "Chiyogami"), ("古書店主", "Bookman"),
        ("ころころ", "Pebble"), ("宵待ち", "Nightjar"), ("みかん箱", "Orange Box"), ("ふいご", "Bellows"), ("渡り鳥", "Wanderer"), ("こだま", "Echo"), ("針山", "Pins"), ("よりみち", "Detour"),
    ];

    private static readonly (string Ja, string En)[] COMMENTS =
    [
        ("毎晩すこしだけ遊んでいます。", "I play a little every evening."), ("フォロー歓迎です！", "Feel free to follow me!"), ("夜渡の札をそろえたい。", "Collecting every card of Yowatari."),
        ("塔は七階で止まりました。", "Stuck on the seventh floor of the tower."), ("ことりの出勤簿、皆勤中。", "Never missed a day at the archive."), ("のんびり綴ります。", "Binding at my own pace."),
    ];

    // A club for every policy, with an open door and with a closed one, so that no search comes home with nothing.
    private static readonly (string Ja, string En, string JaText, string EnText, Id.CLUB_ENTRY_CONDITION Condition, int Members)[] CLUBS =
    [
        ("縁側茶会", "Porch Tea", "お茶とおしゃべりの部です。", "Tea and a chat.", Id.CLUB_ENTRY_CONDITION.FREE, 5),
        ("暁の綴り", "Dawn Binders", "朝型の綴り手、集まれ。", "For binders who rise early.", Id.CLUB_ENTRY_CONDITION.FREE, 3),
        ("石段かけあし隊", "Stair Runners", "狐の石段を一日三往復。", "Up the Fox Stairs, three times a day.", Id.CLUB_ENTRY_CONDITION.FREE, 2),
        ("井戸端の会", "Around the Well", "話すことがなくても来てください。", "Come even with nothing to say.", Id.CLUB_ENTRY_CONDITION.FREE, 2),
        ("はじめの一枚", "First Card", "綴り方から、ゆっくり。", "We begin at the beginning.", Id.CLUB_ENTRY_CONDITION.FREE, 2),
        ("夜渡観測部", "Star Watchers", "星の数だけ札がある。", "As many cards as stars.", Id.CLUB_ENTRY_CONDITION.APPLICATION, 3),
        ("帳面清書組", "Fair Copies", "一日一頁。字は問いません。", "A page a day, in any hand.", Id.CLUB_ENTRY_CONDITION.APPLICATION, 2),
        ("塔をのぼる会", "Tower Club", "本気で十階をめざします。", "We mean to reach floor ten.", Id.CLUB_ENTRY_CONDITION.APPLICATION, 4),
        ("団子評議会", "Dumpling Board", "本日の議題、あんか、みたらしか。", "Today's motion: bean paste or soy.", Id.CLUB_ENTRY_CONDITION.APPLICATION, 2),
        ("秘密の書庫", "Secret Stacks", "合言葉は、しおり。", "The password is a bookmark.", Id.CLUB_ENTRY_CONDITION.APPLICATION, 1),
        ("渡し船を待つ会", "Ferry Waiters", "船が来たら解散します。", "We part when the ferry comes.", Id.CLUB_ENTRY_CONDITION.FREE, 2),
        ("提灯当番", "Lantern Duty", "毎晩ひとつずつ灯します。", "We light one every night.", Id.CLUB_ENTRY_CONDITION.APPLICATION, 2),
    ];

    public static void Move(Store store, Players players, Rules rules, DateTime now, bool english)
    {
        if (rules.Tables.Card.Count == 0 || store.Get<string>("world", "neighbours") != null)
        {
            return;
        }
        var random = new Random(SEED);
        string Say((string Ja, string En) text) => english ? text.En : text.Ja;
        var people = PEOPLE.Select((name, i) =>
        {
            var level = 1 + i % SETTLED * LEVEL_STEP;
            var player = new Account
            {
                name = Say(name),
                text = Say(COMMENTS[random.Next(COMMENTS.Length)]),
                created = now.AddDays(-30 - i),
                last_login = now,
                is_neighbour = true,
                level = level,
                exp = rules.Tables.ExpPlayer[level].exp,
                title_ids = [Pick(rules.Tables.Titles.Values.Where(static row => row.initial_get == 1 && row.type == Id.TITLE_TYPES.TEXT && !row.hira.EndsWith('の')).ToArray()).id, 0, 0],      // one that stands alone
            };
            players.Register(player, random);
            var cards = rules.Tables.Card.Values.OrderBy(_ => random.Next()).DistinctBy(static row => row.chara).Take(6 + i / 5).Select(static row => row.id).ToList();
            var seals = rules.Tables.Seal.Values.OrderBy(_ => random.Next()).Take(3).Select(static row => row.id).ToList();
            Starter.Equip(player, rules, () => store.Next("uid"), cards, seals, level, now);
            foreach (var (slot, seal) in player.supports.Zip(player.seals))
            {
                slot.subs = [new() { type = Api.TeamSubType.SEAL, uid = seal.uid, slot = 0 }];
            }
            player.total_power = player.cards.Sum(card => new Owner(player, rules).Card(card).CombatPower);
            return player;
        }).ToList();

        var settled = new Queue<Account>(people.Take(SETTLED).OrderBy(_ => random.Next()));
        foreach (var (club_text, i) in CLUBS.Select(static (club, i) => (club, i)))
        {
            var club = Club.Found(store, new()
            {
                name = Say((club_text.Ja, club_text.En)),
                comment = Say((club_text.JaText, club_text.EnText)),
                policy = rules.Tables.ClubPolicy.Values[i % rules.Tables.ClubPolicy.Count].id,
                condition = (int)club_text.Condition,
                member_max = rules[Id.CONSTANTS.CLUB_MEMBER_MAX],
            });
            var members = Enumerable.Range(0, club_text.Members).Select(_ => settled.Dequeue()).OrderByDescending(static player => player.level).ToList();
            foreach (var member in members)
            {
                var position = member == members[0] ? Id.CLUB_POSITION.LEADER : member == members[1] ? Id.CLUB_POSITION.SUB_LEADER : Id.CLUB_POSITION.MEMBER;
                club.Enter(store, member, position, now.AddDays(-20).AddHours(members.IndexOf(member)));
            }
        }
        store.Put("world", "neighbours", "made");

        T Pick<T>(IReadOnlyList<T> list) => list[random.Next(list.Count)];
    }
}
