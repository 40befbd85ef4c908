/// <summary>The skills of each card.</summary>
public sealed class MasterCardSkill : MasterBase<MasterCardSkill.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, card_id;
        public int is_sub;    // 1: the passive that the card gives from a sub slot
        public Id.CARD_SKILL_TYPE skill_type;
        public int dicipline;    // stage from which the card has it
        public int lv_max;
        public int card_lv;    // 1: the skill's level follows the card's
        public int lv_up_type;
        public int skill_id;    // action row by skill_type
        public int slot;

        public int MasterId => id;

        /// <summary>The action that the skill stands for.</summary>
        public IMasterItem? SkillMd => skill_type switch
        {
            Id.CARD_SKILL_TYPE.SKILL => Tables.ActionSkill[skill_id],
            Id.CARD_SKILL_TYPE.SPECIAL => Tables.ActionSpecial[skill_id],
            Id.CARD_SKILL_TYPE.PASSIVE => Tables.ActionPassive[skill_id],
            _ => null,
        };

        public Id.Atlas Icon => IconOf(SkillMd);

        /// <summary>Whether the description at a level needs the large pop-up.</summary>
        public bool IsBig(int lv) => IsBigAt(SkillMd, lv);
    }

    public Items[] GetCardSkills(int card_id) => All(card_id, static (row, card) => row.card_id == card);

    public Items? GetBySkillId(Id.CARD_SKILL_TYPE type, int id) =>
        First((type, id), static (row, key) => row.skill_type == key.type && row.skill_id == key.id);

    /// <summary>Whether a passive works from a sub slot.</summary>
    public bool CheckIsSub(int skill_id) => GetBySkillId(Id.CARD_SKILL_TYPE.PASSIVE, skill_id)?.is_sub == 1;

    /// <summary>The passive that a card gives from a sub slot.</summary>
    public Items? GetSubSkill(int card_id) => First(card_id, static (row, card) =>
        row.card_id == card && row.skill_type == Id.CARD_SKILL_TYPE.PASSIVE && row.is_sub == 1);

    internal static Id.Atlas IconOf(IMasterItem? action) => action switch
    {
        MasterActionSkill.Items skill => skill.Icon,
        MasterActionSpecial.Items special => special.Icon,
        MasterActionPassive.Items passive => passive.Icon,
        _ => 0,
    };

    internal static bool IsBigAt(IMasterItem? action, int lv) => action switch
    {
        MasterActionSkill.Items skill => skill.IsBig(lv),
        MasterActionSpecial.Items special => special.IsBig(lv),
        MasterActionPassive.Items passive => passive.IsBig(lv),
        _ => false,
    };
}
