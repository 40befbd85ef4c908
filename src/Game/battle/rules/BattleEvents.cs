/// <summary>
/// What happens in a battle, for those who show it and make it heard. Listeners only look: whatever they do or leave undone, the battle goes on
/// the same. States that last (places, gauges, motions, buffs, the steps of special moves) are read from the units instead.
/// </summary>
public sealed class BattleEvents
{
    /// <summary>Points that fly off a unit; true for a critical hit.</summary>
    public Action<BattleUnit, int, bool>? Damaged;

    /// <summary>Points healed; true where the healing has an effect of its own.</summary>
    public Action<BattleUnit, int, bool>? Healed;

    /// <summary>A unit got a buff or debuff.</summary>
    public Action<BattleUnit, Id.EFFICACY_TYPE>? Buffed;

    /// <summary>A state begins to show on a unit.</summary>
    public Action<BattleUnit, BattleUnitEffectManager.EFFECT>? EffectPlayed;

    /// <summary>It ends; true: without a trace, at once.</summary>
    public Action<BattleUnit, BattleUnitEffectManager.EFFECT, bool>? EffectStopped;

    /// <summary>Somebody speaks; null: any ally.</summary>
    public Action<BattleUnit?, BattleVoice>? Spoken;

    /// <summary>An attack, a skill or a special move begins. Its sounds and effects run from here.</summary>
    public Action<BattleAction>? ActStarted;

    /// <summary>It is over, or was interrupted (true).</summary>
    public Action<BattleAction, bool>? ActEnded;

    /// <summary>The effect of this number in <see cref="BattleUnitActionData.EffectList"/> starts at the one who acts.</summary>
    public Action<BattleAction, int>? StrikeStarted;

    /// <summary>It reaches the targets.</summary>
    public Action<BattleAction, int>? StrikeHit;

    /// <summary>A special move came to another <see cref="BattleActionSpecial.Step"/>.</summary>
    public Action<BattleActionSpecial>? SpecialStepped;

    /// <summary>A boss came to another <see cref="BattleActionTragedy.TragedyState"/>.</summary>
    public Action<BattleActionTragedy>? TragedyStepped;

    public Action<BattleUnit>? Fell;

    /// <summary>The reserve comes in for the ally at this place.</summary>
    public Action<int>? SubJoined;

    /// <summary>The battle came to another <see cref="BattleRules.Phase"/>.</summary>
    public Action<BattleRules.PHASE>? PhaseChanged;
}

/// <summary>Occasions on which somebody says something, if he has a line for it.</summary>
public enum BattleVoice
{
    ATTACK,
    SKILL1,
    SKILL2,
    SP_CUTIN,
    DAMAGE,
    DOWN,
    RECOVER,
    WAIT_NORMAL,
    WAIT_PINCH,
    ESP_CUT_END,
}
