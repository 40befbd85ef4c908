/// <summary>A special move with its cut-in.</summary>
public sealed class MasterActionSpecial : MasterBase<MasterActionSpecial.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "", text = "";
        public int icon;
        public Id.ATTRIBUTE attribute;
        public Id.Prefab tl_act, tl_cutin;    // timelines
        public Id.Voice cutin_voice;
        public Id.Texture cutin_image, cutin_name_image;
        public int eff1, eff2, eff3;    // 0 or below is none

        public int MasterId => id;

        public Id.Atlas Icon => Tables.Icon[icon].icon;

        public Id.ATTRIBUTE Attribute => attribute;

        public Id.Prefab TLAct => tl_act;

        public Id.Prefab TLCutin => tl_cutin;

        public Id.Voice CutinVoice => cutin_voice;

        public Id.Texture CutinImage => cutin_image;

        public Id.Texture CutinNameImage => cutin_name_image;

        public int Eff1 => eff1;

        public int Eff2 => eff2;

        public int Eff3 => eff3;

        /// <summary>The description with the numbers of a level, which is the card's; without them when no card has the move.</summary>
        public string GetParamText(int lv) =>
            Tables.CardSkill.GetBySkillId(Id.CARD_SKILL_TYPE.SPECIAL, id) != null
                ? GameUtil.GetSkillText(text, lv, Tables.LvMax, eff1, eff2, eff3)
                : text;

        public bool IsBig(int lv) => MasterActionSkill.IsBig(GetParamText(lv));
    }
}
