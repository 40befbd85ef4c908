/// <summary>What one effect of an action does: to whom, how strongly, how long and how surely. "min" is level 1, "max" the level cap.</summary>
public sealed class MasterActionEfficacy : MasterBase<MasterActionEfficacy.Items>
{
    /// <summary>The value that <see cref="Items.GetDiffStatus"/> compares.</summary>
    public enum Type
    {
        Power,
        Time,
        Rate,
    }

    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public Id.EFFICACY_TYPE eff;
        public int power_min, power_max, time_min, time_max, hit_rate_min, hit_rate_max;
        public float absorb_min, absorb_max;
        public Id.TARGET_TYPE target;
        public int target_prm1, target_prm2;
        public Id.ACTIVATE_TYPE activate_type;    // UNDEFINE: always active
        public int activate_prm1;    // group tested: 1 the unit itself, 2 its allies, 3 its enemies
        public int activate_prm2;

        public int MasterId => id;

        /// <summary>Whether the effect lasts from the first moment on the unit itself, so that statistics outside the battle count it.</summary>
        private bool IsPermanent =>
            activate_type == Id.ACTIVATE_TYPE.UNDEFINE && target == Id.TARGET_TYPE.AROUND && target_prm1 == 0
            && time_min == 0 && time_max == 0 && hit_rate_min == 100 && hit_rate_max == 100;

        /// <summary>One line on how much a value grows between two skill levels; empty when it doesn't.</summary>
        public string GetDiffStatus(Type idx, int lv_max, int lv_before, int lv_after)
        {
            var (min, max, format) = idx switch
            {
                Type.Power => (power_min, power_max, PowerFormat),
                Type.Time => (time_min, time_max, Id.SYSTEM_TEXT.COM_STATUS_UP_TIME),
                Type.Rate => (hit_rate_min, hit_rate_max, Id.SYSTEM_TEXT.COM_STATUS_UP_RATE),
                _ => default,
            };
            var diff = BattleCalc.CalcParam(min, max, lv_max, lv_after) - BattleCalc.CalcParam(min, max, lv_max, lv_before);
            return diff == 0 ? "" : GameUtil.Text(format, Tables.EfficacyType[eff].name, diff);
        }

        /// <summary>What a lasting effect on the unit itself adds to the statistics shown outside the battle.</summary>
        public int GetPower_OutGameStatus(int lv, int lv_max) => IsPermanent ? BattleCalc.CalcParam(power_min, power_max, lv_max, lv) : 0;

        private Id.SYSTEM_TEXT PowerFormat =>
            Tables.EfficacyType[eff].percent != 0 ? Id.SYSTEM_TEXT.COM_STATUS_UP_PER : Id.SYSTEM_TEXT.COM_STATUS_UP_FLOAT;
    }
}
