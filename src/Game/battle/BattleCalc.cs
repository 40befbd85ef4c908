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
        var whole = hp * 1200 / 37500 + (atk + skill_atk) * 1200 / 800 + (def + skill_def) * 1050 / 800;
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
}
