using static Id.CONSTANTS;
using static Id.CONSTANTSFLOAT;

/// <summary>The numbers that tune battles, as the master data had them when the battle began. Lengths are in world units, the same on every screen.</summary>
public sealed class BattleConstants(MasterTables tables)
{
    public readonly float FieldScale = tables.ConstantsFloat[BATTLE_FIELD_SCALE];
    public readonly float FieldCenterX = Length(tables, BATTLE_FIELD_CENTER_X);
    public readonly float UnitMoveSpeed = Length(tables, BATTLE_UNIT_MOVE_SPEED);                       // a second

    public readonly float ActionInterval = tables.ConstantsFloat[BATTLE_ACTION_INTERVAL];
    public readonly float DamageRatioCritical = tables.ConstantsFloat[BATTLE_DAMAGE_RATIO_CRITICAL];
    public readonly int AttackTimeRate = tables.Constants[BATTLE_ATTACK_TIME_RATE];

    // the special gauge, full at 100
    public readonly int RecoverSpByDamageOwn = tables.Constants[BATTLE_RECOVER_SP_BYDAMAGEOWN];
    public readonly int RecoverSpByDamageOther = tables.Constants[BATTLE_RECOVER_SP_BYDAMAGEOTHER];
    public readonly int RecoverSpByKillOwn = tables.Constants[BATTLE_RECOVER_SP_BYKILLOWN];
    public readonly int RecoverSpByKillOther = tables.Constants[BATTLE_RECOVER_SP_BYKILLOTHER];
    public readonly int RecoverSpByDownOther = tables.Constants[BATTLE_RECOVER_SP_BYDOWNOTHER];
    public readonly int RecoverSpByActStart = tables.Constants[BATTLE_RECOVER_SP_BYACTSTART];
    public readonly int RecoverSpByActEnd = tables.Constants[BATTLE_RECOVER_SP_BYACTEND];
    public readonly int RecoverSpByStartWave = tables.Constants[BATTLE_RECOVER_SP_BYSTARTWAVE];
    public readonly int RecoverHpByStartWave = tables.Constants[BATTLE_RECOVER_HP_BYSTARTWAVE];       // percent

    // chances in percent
    public readonly int ProvocationRate = 50;
    public readonly int RecoverParalysisRate = 50;
    public readonly int RecoverConfusionRate = 30;
    public readonly int RecoverPanicRate = 30;              // a draw above it ends them at each turn
    public readonly int RecoverSkillInhibitionRate = 30;

    // seconds
    public readonly float FaintTime = 5;
    public readonly float RegeneIntervalTime = 1;
    public readonly float BurnIntervalTime = 1;
    public readonly float PoisonIntervalTime = 1;
    public readonly float BuffDispSwitchTime = 2;

    private static float Length(MasterTables tables, Id.CONSTANTSFLOAT field_units) => tables.ConstantsFloat[field_units] * tables.ConstantsFloat[BATTLE_FIELD_SCALE];
}
