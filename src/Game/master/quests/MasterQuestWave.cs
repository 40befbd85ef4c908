/// <summary>Scenery of each wave.</summary>
public sealed class MasterQuestWave : MasterBase<MasterQuestWave.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int quest_id;
        public int wave;    // from 1
        public Id.TIME time;
        public Id.Prefab bg;
        public Id.Bgm bgm;
        public int lg_recover;
        public Id.Atlas wipe_atlas, wipe_blur_atlas;

        public int MasterId => id;
    }

    public Items? this[int quest_id, int wave] =>
        First((quest_id, wave), static (row, key) => row.quest_id == key.quest_id && row.wave == key.wave);

    public int GetWaveNum(int quest_id) => CountOf(quest_id, static (row, quest) => row.quest_id == quest);
}
