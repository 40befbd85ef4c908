/// <summary>A timed phase of a boss, started by its remaining hit points.</summary>
public sealed class MasterActionTragedy : MasterBase<MasterActionTragedy.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public float time_min, time_max;
        public int hp_min, hp_max;
        // windows in percent; one counts from a lower bound of 0 and an upper one above 0
        public int trigger_hp_min1, trigger_hp_max1;
        public int trigger_hp_min2, trigger_hp_max2;
        public int trigger_hp_min3, trigger_hp_max3;
        public int trigger_hp_min4, trigger_hp_max4;
        public int trigger_hp_min5, trigger_hp_max5;
        public int weak1, weak2, weak3, weak4, weak5;    // 0 or below is none

        public int MasterId => id;

        public float Time(float lv) => BattleCalc.CalcParam(time_min, time_max, Tables.LvMax, lv);

        public int MaxHp(float lv) => BattleCalc.CalcParam(hp_min, hp_max, Tables.LvMax, lv);

        public int TriggerHpMin(int idx) => idx switch
        {
            0 => trigger_hp_min1,
            1 => trigger_hp_min2,
            2 => trigger_hp_min3,
            3 => trigger_hp_min4,
            4 => trigger_hp_min5,
            _ => 0,
        };

        public int TriggerHpMax(int idx) => idx switch
        {
            0 => trigger_hp_max1,
            1 => trigger_hp_max2,
            2 => trigger_hp_max3,
            3 => trigger_hp_max4,
            4 => trigger_hp_max5,
            _ => 0,
        };

        public int Weak(int idx) => idx switch { 0 => weak1, 1 => weak2, 2 => weak3, 3 => weak4, 4 => weak5, _ => 0 };
    }
}
