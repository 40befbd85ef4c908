/// <summary>The numbers that tune battles, as the master data had them when the battle began. Lengths are in world units, the same on every screen.</summary>
public sealed class BattleConstants
{
    public readonly float FieldScale = Float(Id.CONSTANTSFLOAT.BATTLE_FIELD_SCALE);
    public readonly float FieldCenterX;
    public readonly float FieldCenterZ;
    public readonly float UnitSpwanIntervalZ;       // between two rows of the depth
    public readonly float UnitMoveSpeed;            // a second
    public readonly float OverlapOffset = Float(Id.CONSTANTSFLOAT.BATTLE_OVERLAP_OFFSET);

    public readonly float ActionInterval = Float(Id.CONSTANTSFLOAT.BATTLE_ACTION_INTERVAL);
    public readonly float DamageRatioCritical = Float(Id.CONSTANTSFLOAT.BATTLE_DAMAGE_RATIO_CRITICAL);
    public readonly int AttackTimeRate = Whole(Id.CONSTANTS.BATTLE_ATTACK_TIME_RATE);

    // the special gauge, full at 100
    public readonly int RecoverSpByDamageOwn = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYDAMAGEOWN);
    public readonly int RecoverSpByDamageOther = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYDAMAGEOTHER);
    public readonly int RecoverSpByKillOwn = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYKILLOWN);
    public readonly int RecoverSpByKillOther = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYKILLOTHER);
    public readonly int RecoverSpByDownOther = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYDOWNOTHER);
    public readonly int RecoverSpByActStart = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYACTSTART);
    public readonly int RecoverSpByActEnd = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYACTEND);
    public readonly int RecoverSpByStartWave = Whole(Id.CONSTANTS.BATTLE_RECOVER_SP_BYSTARTWAVE);
    public readonly int RecoverHpByStartWave = Whole(Id.CONSTANTS.BATTLE_RECOVER_HP_BYSTARTWAVE);       // percent

    // chances in percent
    public readonly int ProvocationRate = 50;
    public readonly int RecoverParalysisRate = 50;
    public readonly int RecoverConfusionRate = 30;
    public readonly int RecoverPanicRate = 30;
    public readonly int RecoverSkillInhibitionRate = 30;

    // seconds
    public readonly float FaintTime = 5;
    public readonly float RegeneIntervalTime = 1;
    public readonly float BurnIntervalTime = 1;
    public readonly float PoisonIntervalTime = 1;
    public readonly float BuffDispSwitchTime = 2;

    public BattleConstants()
    {
        FieldCenterX = Float(Id.CONSTANTSFLOAT.BATTLE_FIELD_CENTER_X) * FieldScale;
        FieldCenterZ = Float(Id.CONSTANTSFLOAT.BATTLE_FIELD_CENTER_Z) * FieldScale;
        UnitSpwanIntervalZ = Float(Id.CONSTANTSFLOAT.BATTLE_UNIT_SPWAN_INTERVAL_Z) * FieldScale;
        UnitMoveSpeed = Float(Id.CONSTANTSFLOAT.BATTLE_UNIT_MOVE_SPEED) * FieldScale;
    }

    private static float Float(Id.CONSTANTSFLOAT id) => MasterData.ConstantsFloat[id];

    private static int Whole(Id.CONSTANTS id) => MasterData.Constants[id];
}
