/// <summary>Whole bonus of a seal's star rank.</summary>
public sealed class MasterSealRankStatus : MasterBase<MasterSealRankStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// The bonus replaces that of the rank below: with hp 10 at rank 1 and 25 at rank 2, rank 2
        /// gives 25, not 35.
        /// </summary>
        public int id, seal_id, rank, hp, atk, skill_atk, def, skill_def, resist_hit, resist_slash;
        public int resist_thrust, resist_special;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.SealRankStatus;
}
