/// <summary>Targets that shrine missions draw from.</summary>
public sealed class MasterKinomaruRandom : MasterBase<MasterKinomaruRandom.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.KINOMARU_RANDOM_TYPE type;
        /// <summary>
        /// target_id has to be read together with type: the same number can name different things
        /// in rows of different types.
        /// </summary>
        public int target_id, open_quest;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.KinomaruRandom;
}
