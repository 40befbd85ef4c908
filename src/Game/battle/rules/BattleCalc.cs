/// <summary>The game's formulas. Screens and battle must agree to the last digit: keep the order of the operations.</summary>
public static class BattleCalc
{
    /// <summary>A whole value on its way from level 1 to the level cap.</summary>
    public static int CalcParam(int min, int max, int max_lv, float lv)
        => max_lv == 1 ? max : (int)((lv - 1) * (float)(max - min) / (float)(max_lv - 1) + (float)min + 0.001f);

    public static float CalcParam(float min, float max, int max_lv, float lv)
        => max_lv == 1 ? max : (max - min) * (lv - 1) / (float)(max_lv - 1) + min;

    public static int CalcCombatPower(
        int hp, int atk, int skill_atk, int def, int skill_def,
        float critical_rate, float skill_critical_rate, float critical_scale, float skill_critical_scale,
        int resist_hit, int resist_slash, int resist_thrust, int resist_special,
        float resist_poison, float resist_paralysis, float resist_confusion, float resist_panic, float resist_faint,
        float resist_dark, float resist_burn, float resist_skill_inhibition, float resist_knock_back,
        float ls_lv, float skill1_lv, float skill2_lv, float passive1_lv, float passive2_lv)
    {
        var whole = hp * 1200L / 37500 + ((long)atk + skill_atk) * 1200 / 800 + ((long)def + skill_def) * 1050 / 800;
        var power = (critical_rate + skill_critical_rate) * 300 / 15 + (float)whole;
        power += ls_lv * 500 / 80;
        power += (skill1_lv + skill2_lv) * 400 / 10;
        power += (passive1_lv + passive2_lv) * 350 / 10;
        power = (critical_scale + skill_critical_scale) * 250 / 20 + power;
        var resist = resist_poison + resist_paralysis + resist_confusion + resist_panic + resist_faint
            + resist_dark + resist_burn + resist_skill_inhibition + resist_knock_back;
        return (int)(resist * 150 / 15 + power);
    }

    /// <summary>The same for what sits in a sub slot: only its passive skill counts.</summary>
    public static int CalcSubCombatPower(
        int hp, int atk, int skill_atk, int def, int skill_def,
        float critical_rate, float skill_critical_rate, float critical_scale, float skill_critical_scale,
        int resist_hit, int resist_slash, int resist_thrust, int resist_special,
        float resist_poison, float resist_paralysis, float resist_confusion, float resist_panic, float resist_faint,
        float resist_dark, float resist_burn, float resist_skill_inhibition, float resist_knock_back,
        float passive_lv)
        => CalcCombatPower(
            hp, atk, skill_atk, def, skill_def,
            critical_rate, skill_critical_rate, critical_scale, skill_critical_scale,
            resist_hit, resist_slash, resist_thrust, resist_special,
            resist_poison, resist_paralysis, resist_confusion, resist_panic, resist_faint,
            resist_dark, resist_burn, resist_skill_inhibition, resist_knock_back,
            ls_lv: 0, skill1_lv: 0, skill2_lv: 0, passive_lv, passive2_lv: 0);

    /// <summary>One hit, before several of them share it. Draws twice.</summary>
    internal static int CalcDamage(int eff_power, BattleUnit a_unit, BattleUnit b_unit, Id.ATTRIBUTE atb, Id.ACTION act, bool critical)
    {
        var (battle, is_attack) = (a_unit.Battle, act == Id.ACTION.ATTACK);
        var (a_buffs, b_buffs) = (a_unit.ActiveBuffMgr, b_unit.ActiveBuffMgr);
        var attack = is_attack ? a_unit.Attack : a_unit.SkillAttack;
        long defence = is_attack ? b_unit.Defence : b_unit.SkillDefence;
        if (!is_attack && b_buffs.Burn >= 1)
        {
            defence = defence * 110 / 100;
        }
        if (b_buffs.Provocation >= 1)
        {
            defence = defence * (b_buffs.Provocation + 100) / 100;
        }
        var buffs = a_buffs.Attack - b_buffs.Defence;
        buffs /= buffs < 0 ? 4 : 2;
        var damage = (float)eff_power / 50 * ((float)(attack - defence / 2) + (float)buffs);
        if (a_unit.TimeType == battle.Wave.Time)
        {
            damage *= 1 + battle.Constants.AttackTimeRate / 100f;
        }
        damage *= MathF.Max(0, (100 - b_unit.GetResist(atb)) / 100f);
        damage *= GetRatioByWeakTragedy(a_unit, b_unit, atb, act);
        if (critical)
        {
            damage *= battle.Constants.DamageRatioCritical * (is_attack ? a_unit.CriticalScale : a_unit.SkillCriticalScale) + (is_attack ? a_buffs.CriticalScale : a_buffs.SkillCriticalScale);
        }
        damage *= battle.Random.Get(10) / 100f + 0.95f;
        return (int)MathF.Max(damage, battle.Random.Get(1, 5));
    }

    /// <summary>A boss that gathers itself fears something.</summary>
    private static float GetRatioByWeakTragedy(BattleUnit a_unit, BattleUnit b_unit, Id.ATTRIBUTE atb, Id.ACTION act)
    {
        if (!b_unit.IsTragedy || b_unit.ProcMgr.Action.Tragedy?.Weak is not { } weak)
        {
            return 1;
        }
        var is_match = weak.WeakType switch
        {
            Id.TRAGEDY_WEAK_TYPE.TIME => weak.WeakValue == (int)a_unit.TimeType,
            Id.TRAGEDY_WEAK_TYPE.ATTRIBUTE => weak.WeakValue == (int)atb,
            Id.TRAGEDY_WEAK_TYPE.ATTACK => act == Id.ACTION.ATTACK,
            Id.TRAGEDY_WEAK_TYPE.SKILL => act == Id.ACTION.SKILL,
            Id.TRAGEDY_WEAK_TYPE.SPECIAL => act == Id.ACTION.SPECIAL,
            Id.TRAGEDY_WEAK_TYPE.CONDITION => b_unit.ActiveBuffMgr.IsWorking((Id.EFFICACY_TYPE)weak.WeakValue),
            _ => false,
        };
        return is_match ? (weak.WeakRate + 100) / 100f : 1;
    }
}
