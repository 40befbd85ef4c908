/// <summary>The skills of each card.</summary>
public sealed class MasterCardSkill : MasterBase<MasterCardSkill.Items>
{
    public sealed class Items : IMasterItem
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
    }

    protected override Items[] Master => MasterData.Datas!.CardSkill;
}
