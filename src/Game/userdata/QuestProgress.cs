/// <summary>Quests that this device noted as cleared.</summary>
public sealed class QuestProgress
{
    public List<int> ClearQuestIdList = [];

    public bool IsClear(int quest_id) => quest_id == 0 || ClearQuestIdList.Contains(quest_id);

    public void Clear(int quest_id)
    {
        if (!IsClear(quest_id))
        {
            ClearQuestIdList.Add(quest_id);
        }
    }
}
