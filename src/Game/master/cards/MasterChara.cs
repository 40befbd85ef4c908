using System.Globalization;

/// <summary>The people on the cards, with what they add to each of their cards.</summary>
public sealed class MasterChara : MasterBase<MasterChara.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public Id.BIRTH_TYPE birth_type;
        public string birth = "";    // "4月12日", "12 April"
        public string cv = "";
        public int hp, attack, defence, skill_atk, skill_def;
        public float normal_critical, skill_critical, normal_critical_scale, skill_critical_scale;

        public int MasterId => id;

        public bool IsBirthDay => DateTime.TryParseExact(birth, ["M月d日", "d MMMM"], CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            && (day.Month, day.Day) == (Tables.Now.Month, Tables.Now.Day);
    }
}
