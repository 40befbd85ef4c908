/// <summary>A skill that a card or a seal has.</summary>
public interface ISkillData
{
    Network.Api.TeamSubType SubType { get; }

    /// <summary>What the skill does: a skill, special or passive action.</summary>
    IMasterItem? SkillMd { get; }

    int skill_id { get; }

    int Lv { get; }

    /// <summary>1 to 5 on a card, 0 on a seal.</summary>
    int Slot { get; }

    /// <summary>The player could raise it now.</summary>
    bool IsStrength { get; }

    bool IsLvMax { get; }

    int LvMax { get; }

    Id.Atlas Icon { get; }
}
