/// <summary>The one skill of a seal.</summary>
public sealed class SealSkillData : ISkillData
{
    public SealSkillData(Network.Api.CommonSkillResultData res, MasterTables tables)
    {
        Md = tables.SealSkill[res.skill_id];
        Lv = res.lv;
    }

    /// <summary>
    /// The copy shares the master row but has its own level, so raising Lv on it leaves the source
    /// as it was.
    /// </summary>
    public SealSkillData(SealSkillData skill)
    {
        Md = skill.Md;
        Lv = skill.Lv;
    }

    public MasterSealSkill.Items Md { get; private set; }

    public int SealSkillId => Md.id;

    public int Lv { get; set; }

    public int Slot => 0;

    public Network.Api.TeamSubType SubType => Network.Api.TeamSubType.SEAL;

    public IMasterItem? SkillMd => Md.SkillMd;

    public int skill_id => Md.skill_id;

    public Id.Atlas Icon => Md.Icon;

    public int LvMax => Md.lv_max;

    /// <summary>
    /// A level above the maximum counts as the maximum too, which keeps NextCost from looking up a
    /// row for a level past the end.
    /// </summary>
    public bool IsLvMax => Lv >= Md.lv_max;

    /// <summary>What the next level costs, null at the highest.</summary>
    public MasterSealSkillLvUpItem.Items? NextCost => IsLvMax ? null : Md.Tables.SealSkillLvUpItem[Md.lv_up_type, Lv + 1];

    /// <summary>
    /// At the highest level NextCost is null and the pattern fails, so the answer is false before
    /// any balance is read. Below it, the credit and all three item entries must suffice.
    /// </summary>
    public bool IsStrength
        => NextCost is { } cost
            && UserData.Player.Credit >= cost.credit
            && UserData.Item.IsEnough(cost.item_id1, cost.quantity1)
            && UserData.Item.IsEnough(cost.item_id2, cost.quantity2)
            && UserData.Item.IsEnough(cost.item_id3, cost.quantity3);

    public void SetData(Network.Api.CommonSkillResultData res)
    {
        // The new row is found through the tables of the current one, so Md must be read before it
        // is replaced.
        Md = Md.Tables.SealSkill[res.skill_id];
        Lv = res.lv;
    }
}
