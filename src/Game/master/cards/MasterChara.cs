using System.Globalization;

/// <summary>The people on the cards, with what they add to each of their cards.</summary>
public sealed class MasterChara : MasterBase<MasterChara.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public Id.BIRTH_TYPE birth_type;
        public string birth = "";    // "4月12日"
        public string cv = "";
        public int hp, attack, defence, skill_atk, skill_def;
        public float normal_critical, skill_critical, normal_critical_scale, skill_critical_scale;

        public int MasterId => id;

        public bool IsBirthDay
        {
            get
            {
                var month_end = birth.IndexOf('月');
                var day_end = birth.IndexOf('日');
                var today = Tables.Now;
                return month_end >= 0 && day_end > month_end
                    && int.TryParse(birth.AsSpan(0, month_end), CultureInfo.InvariantCulture, out var month) && month == today.Month
                    && int.TryParse(birth.AsSpan(month_end + 1, day_end - month_end - 1), CultureInfo.InvariantCulture, out var day)
                    && day == today.Day;
            }
        }
    }
}
