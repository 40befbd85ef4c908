/// <summary>The skill of each seal.</summary>
public sealed class MasterSealSkill : MasterBase<MasterSealSkill.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, seal_id;
        public Id.CARD_SKILL_TYPE skill_type;
        public int lv_max, lv_up_type;
        public int skill_id;    // action row by skill_type

        public int MasterId => id;

        /// <summary>The action that the skill stands for.</summary>
        public IMasterItem? SkillMd => skill_type switch
        {
            Id.CARD_SKILL_TYPE.SKILL => Tables.ActionSkill[skill_id],
            Id.CARD_SKILL_TYPE.SPECIAL => Tables.ActionSpecial[skill_id],
            Id.CARD_SKILL_TYPE.PASSIVE => Tables.ActionPassive[skill_id],
            _ => null,
        };

        public Id.Atlas Icon => MasterCardSkill.IconOf(SkillMd);

        /// <summary>Whether the description at a level needs the large pop-up.</summary>
        public bool IsBig(int lv) => MasterCardSkill.IsBigAt(SkillMd, lv);
    }

    /// <summary>The seal's one skill.</summary>
    public Items? GetSubSkill(int seal_id) => First(seal_id, static (row, seal) => row.seal_id == seal);

    public Items? GetBySkillId(Id.CARD_SKILL_TYPE type, int id) =>
        First((type, id), static (row, key) => row.skill_type == key.type && row.skill_id == key.id);
}
