/// <summary>Where the home hub goes on after a quest.</summary>
public static class ResultExit
{
    /// <summary>The list in which the quest stands; a special event's own screens know their way.</summary>
    public static void SetQuestList()
    {
        var quest = UserData.Quest;
        if (quest.QuestEventId > 0 && MasterData.Event.ContainsKey(quest.QuestEventId))
        {
            Home.StartSubScene = MasterData.Event[quest.QuestEventId].type switch
            {
                Id.EVENT_TYPE.TOWER => Home.SubScene.TowerTop,
                Id.EVENT_TYPE.MID_MONTH => Home.SubScene.MidEventQuest,
                Id.EVENT_TYPE.EARLY_MONTH => Home.SubScene.EarlyEventQuest,
                _ => Home.StartSubScene,
            };
            return;
        }
        Home.StartSubScene = AreaType is Id.QUEST_TYPE.DAILY or Id.QUEST_TYPE.EXTRA ? Home.SubScene.CollectQuest : Home.SubScene.StageSelect;
    }

    /// <summary>The quest itself, to try again.</summary>
    public static void SetQuest() => Home.StartSubScene = AreaType == Id.QUEST_TYPE.TOWER ? Home.SubScene.TowerDetail : Home.SubScene.StageDetail;

    private static Id.QUEST_TYPE AreaType => MasterData.QuestArea[MasterData.Quest[UserData.Quest.QuestId].area].type;
}
