/// <summary>The value that a card's or seal's list cell shows under its icon.</summary>
public enum IconInfo
{
    Name,
    Power,
    Discipline,
    Trust,
    Hp,
    Atk,
    Def,
    SkillAtk,
    SkillDef,
    ResistHit,
    ResistSlash,
    ResistThrust,
    ResistSpecial,
    Gauge,
}
