using QxUtil;

/// <summary>A skill that fires by chance.</summary>
public sealed class MasterActionSkill : MasterBase<MasterActionSkill.Items>
{
    private const int CHARACTERS_PER_LINE = 15;
    private const int MAX_LINES = 4;

    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon;
        public Id.ATTRIBUTE attribute;
        public float activation_rate_min, activation_rate_max;    // percent
        public int eff1, eff2, eff3;    // 0 or below is none

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;

        public Id.ATTRIBUTE Attribute => attribute;

        public int Eff1 => eff1;

        public int Eff2 => eff2;

        public int Eff3 => eff3;

        /// <summary>The description with the numbers of a level; without them when no card has the skill.</summary>
        public string GetParamText(int lv) =>
            Tables.CardSkill.GetBySkillId(Id.CARD_SKILL_TYPE.SKILL, id) != null
                ? GameUtil.GetSkillText(text, lv, Tables.SkillLvMax, eff1, eff2, eff3)
                : text;

        public bool IsBig(int lv) => MasterActionSkill.IsBig(GetParamText(lv));
    }

    /// <summary>Whether a description needs the large pop-up.</summary>
    internal static bool IsBig(string text) => text.LineFormat(SaveLoad.IsJapanese ? CHARACTERS_PER_LINE : CHARACTERS_PER_LINE * 2).LineCount() > MAX_LINES;
}
