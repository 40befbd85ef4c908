using Server;

namespace Tests;

/// <summary>Treasure hunts for players who have not come that far.</summary>
public static class HuntGround
{
    public const int CORNER = 4;        // takes a minute
    public const int SLEEP = 7;         // the first that lasts a night
    public const int FERRY = 1;         // 40 minutes in four steps
    public const int STAR = 6;          // far too hard for beginners

    /// <summary>All hunts are open to the account of that key. Its device has to ask again to see it.</summary>
    public static void Open(GameServer server, string key) => FullBox.Change(server, key, account =>
    {
        foreach (var hunt in server.Rules.Tables.TreasureHunt.Values)
        {
            Win(hunt.before_quest);
            account.hunts[hunt.id] = Network.ApiGetTreasureHuntList.TreasureHuntState.COMPLETED;
        }
        account.flags.Add((int)Id.FLAGS.OPEN_TREASURE);

        void Win(int quest)         // and all on the way to it
        {
            if (quest > 0 && !account.quests.Exists(won => won.id == quest))
            {
                Win(server.Rules.Tables.Quest[quest].before_stage1);
                Win(server.Rules.Tables.Quest[quest].before_stage2);
                account.quests.Add(new() { id = quest, state = Network.ApiGetOpenedQuest.QuestState.COMPLETED, achievement = 3, clear_count = 1 });
            }
        }
    });
}
