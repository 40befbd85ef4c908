/// <summary>Login bonuses.</summary>
public sealed class MasterLoginBonus : MasterBase<MasterLoginBonus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string title = "";
        public int type, schedule_id, sort_id;
        public int bg_atlas, logo_atlas;    // the atlas itself, no MasterIcon

        public int MasterId => id;

        /// <summary>
        /// A plain cast suffices because the column holds the enum's own number; other tables look
        /// theirs up in Tables.Icon.
        /// </summary>
        public Id.Atlas Bg => (Id.Atlas)bg_atlas;

        public Id.Atlas Logo => (Id.Atlas)logo_atlas;
    }
}
