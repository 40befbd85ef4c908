/// <summary>A passive skill of a card or seal.</summary>
public sealed class MasterActionPassive : MasterBase<MasterActionPassive.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon, eff1, eff2, eff3;    // effects: 0 or below is none

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;

        public int Eff1 => eff1;

        public int Eff2 => eff2;

        public int Eff3 => eff3;

        /// <summary>The description with the numbers of a level; without them when no card or seal has the skill.</summary>
        public string GetParamText(int lv) =>
            Tables.CardSkill.GetBySkillId(Id.CARD_SKILL_TYPE.PASSIVE, id) != null
            || Tables.SealSkill.GetBySkillId(Id.CARD_SKILL_TYPE.PASSIVE, id) != null
                ? GameUtil.GetSkillText(text, lv, Tables.SkillLvMax, eff1, eff2, eff3)
                : text;

        public bool IsBig(int lv) => MasterActionSkill.IsBig(GetParamText(lv));
    }
}
