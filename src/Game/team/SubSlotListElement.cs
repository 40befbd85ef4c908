using QxUtil;

/// <summary>A card or a seal that a sub slot could take, with what it would give there.</summary>
public sealed class SubSlotListElement(ISubSlot sub) : SlotCandidateElement
{
    public ISubSlot SubSlot => sub;

    public override long UID => sub.UID;

    protected override void Fill()
    {
        if (sub.SubType == Network.Api.TeamSubType.SEAL)
        {
            IconUtil.SetSealListIcon(Ae, Atlas!, UID, Info, false);
            return;
        }
        IconUtil.SetCardListIcon(Ae, Atlas!, UID, Info, false, false);
        if (GetValue() is { } value)
        {
            Ae[AeId.ListChara.TextName].String = GameUtil.Text(Id.SYSTEM_TEXT.COM_ADD_INFO, SortUtil.GetIconInfoText(Info, true), value.ToComma());
        }
    }

    private int? GetValue() => Info switch
    {
        IconInfo.Power => sub.SubCombatPower,
        IconInfo.Hp => sub.DispSubHp,
        IconInfo.Atk => sub.DispSubAtk,
        IconInfo.Def => sub.DispSubDef,
        IconInfo.SkillAtk => sub.DispSubSkillAtk,
        IconInfo.SkillDef => sub.DispSubSkillDef,
        IconInfo.ResistHit => sub.DispSubResistHit,
        IconInfo.ResistSlash => sub.DispSubResistSlash,
        IconInfo.ResistThrust => sub.DispSubResistThrust,
        IconInfo.ResistSpecial => sub.DispSubResistSpecial,
        _ => null,
    };
}
