/// <summary>A card or a seal that can be won: its name and what its skill does at first.</summary>
public sealed class KeepsakePop : IconPop
{
    private readonly Id.ITEM_TYPES type_;
    private readonly int id_;

    public KeepsakePop(Id.ITEM_TYPES type, int id, Action? end_action) : base(end_action, Id.Ae.IconItem160) => (type_, id_) = (type, id);

    protected override string LoopName => "Ditail3Loop";

    /// <summary>Beside a reward's icon, whatever it is.</summary>
    /// <param name="type">The reward's kind.</param>
    /// <param name="id">Its row.</param>
    /// <param name="icon">The icon under the finger.</param>
    /// <param name="on_end">When the finger is lifted.</param>
    public static void OpenFor(Id.ITEM_TYPES type, int id, Qx.AePlayer icon, Action? on_end = null)
    {
        if (RewardPop.Open(type, id, on_end) is { } pop)
        {
            pop.SelectAe = icon;
        }
    }

    /// <summary>What its skill does at first; empty for one without.</summary>
    public static string GetSkillText(Id.ITEM_TYPES type, int id)
    {
        var skill = type == Id.ITEM_TYPES.SEAL ? MasterData.SealSkill.GetSubSkill(id)?.SkillMd : MasterData.CardSkill.GetCardSkills(id).FirstOrDefault()?.SkillMd;
        return skill switch
        {
            MasterActionSpecial.Items special => special.GetParamText(1),
            MasterActionSkill.Items action => action.GetParamText(1),
            MasterActionPassive.Items passive => passive.GetParamText(1),
            _ => "",
        };
    }

    protected override void DispIn() => Fill(ae_, ae_icon_, atlas_icon_, type_, id_, -1, GameUtil.GetItemTypeName(type_, id_), GetSkillText(type_, id_));
}
