/// <summary>What a team's sub slot holds: a card or a seal.</summary>
public interface ISubSlot
{
    int MDID { get; }

    long UID { get; }

    Network.Api.TeamSubType SubType { get; }

    ISkillData? SubSkill { get; }

    int Rank { get; }

    int Rarity { get; }

    int Lv { get; }

    string Hiragana { get; }

    int SortId { get; }

    int SubCombatPower { get; }

    // what it lends to the slot's card

    int SubHp { get; }

    int SubAtk { get; }

    int SubDef { get; }

    int SubSkillAtk { get; }

    int SubSkillDef { get; }

    int SubResistHit { get; }

    int SubResistSlash { get; }

    int SubResistThrust { get; }

    int SubResistSpecial { get; }

    // the same with the bonus of its skill, as the screens show it

    int DispSubHp { get; }

    int DispSubAtk { get; }

    int DispSubDef { get; }

    int DispSubSkillAtk { get; }

    int DispSubSkillDef { get; }

    int DispSubResistHit { get; }

    int DispSubResistSlash { get; }

    int DispSubResistThrust { get; }

    int DispSubResistSpecial { get; }
}
