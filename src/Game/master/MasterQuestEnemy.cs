/// <summary>Who stands in the waves.</summary>
public sealed class MasterQuestEnemy : MasterBase<MasterQuestEnemy.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, enemy, quest_id, wave;
        public float lv;
        public int boss;    // 1 or above: the wave's boss
        public int pos;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.QuestEnemy;
}
