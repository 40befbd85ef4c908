/// <summary>Titles of computer opponents.</summary>
public sealed class MasterPvpNpcTitles : MasterBase<MasterPvpNpcTitles.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// MasterTitles joins three such ids into one title and skips those that don't exist.
        /// </summary>
        public int id, npc_id, title_id1, title_id2, title_id3;

        public int MasterId => id;
    }
}
