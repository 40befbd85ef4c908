/// <summary>How one side stands on the field, as it was at the end of the last step or when somebody last fell.</summary>
public sealed class PositionData
{
    private const int FRONT = 200;      // field units behind the line where the front row ends
    private const int MIDDLE = 400;

    private readonly float middle_, back_;      // where the rows begin behind the front line
    private readonly int dir_;
    private readonly Ranking lead_ = new(), place_ = new(), attack_ = new(), defence_ = new(), hp_ = new(), debuffs_ = new();

    internal PositionData(float field_scale, int dir) => (middle_, back_, dir_) = (field_scale * FRONT, field_scale * MIDDLE, dir);

    /// <summary>The living in the order of what was true of them then. PERF: only those that somebody asks for are put in order.</summary>
    private sealed class Ranking
    {
        private readonly double[] keys_ = new double[BattleUnitManager.MAX_ENEMY_NUM];
        private readonly List<BattleUnit> order_ = New();
        private bool is_done_;

        public double this[int alive]
        {
            set => (keys_[alive], is_done_) = (value, false);
        }

        /// <summary>Smallest key first; equal ones keep their order.</summary>
        public List<BattleUnit> Of(List<BattleUnit> alives)
        {
            if (is_done_ && order_.Count == alives.Count)
            {
                return order_;
            }
            order_.Clear();
            for (var i = 0; i < alives.Count; i++)
            {
                var (unit, value, place) = (alives[i], keys_[i], i);
                order_.Add(unit);
                for (; place > 0 && keys_[place - 1] > value; place--)
                {
                    (order_[place], keys_[place]) = (order_[place - 1], keys_[place - 1]);
                }
                (order_[place], keys_[place]) = (unit, value);
            }
            is_done_ = true;
            return order_;
        }
    }

    /// <summary>Where the front stands, along the field.</summary>
    public float PositionLine { get; internal set; }

    public List<BattleUnit> PositionFront { get; } = New();

    public List<BattleUnit> PositionMiddle { get; } = New();

    public List<BattleUnit> PositionBack { get; } = New();

    public List<BattleUnit> Alives { get; } = New();

    public List<BattleUnit> OrderLeadAlives => lead_.Of(Alives);       // front to back

    public List<BattleUnit> OrderPlaceAlives => place_.Of(Alives);

    public List<BattleUnit> OrderAttackAlives => attack_.Of(Alives);     // strongest first, and so on

    public List<BattleUnit> OrderDefenceAlives => defence_.Of(Alives);

    public List<BattleUnit> OrderHpAlives => hp_.Of(Alives);

    public List<BattleUnit> OrderDebuffAlives => debuffs_.Of(Alives);

    /// <summary>The living unit that stands first.</summary>
    public BattleUnit? UnitPlaceLeadAlive { get; internal set; }

    // rows as actions aim at them: an empty one gives way to its neighbour

    public List<BattleUnit> TargetFront => First(PositionFront, PositionMiddle, PositionBack);

    public List<BattleUnit> TargetMiddle
        => PositionFront.Count > 0 ? First(PositionMiddle, PositionFront, PositionBack) : First(PositionBack, PositionMiddle, PositionFront);

    public List<BattleUnit> TargetBack => First(PositionBack, PositionMiddle, PositionFront);

    /// <summary>Behind the front line, in world units.</summary>
    public float Distance(BattleUnit unit) => (unit.X - PositionLine) * dir_;

    internal void Update(List<BattleUnit> units)
    {
        Alives.Clear();
        PositionFront.Clear();
        PositionMiddle.Clear();
        PositionBack.Clear();
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            if (unit.IsDead)
            {
                continue;
            }
            var (distance, alive) = (Distance(unit), Alives.Count);
            Alives.Add(unit);
            (lead_[alive], place_[alive], hp_[alive]) = (distance, unit.Placement, -unit.NowHp);
            (attack_[alive], defence_[alive], debuffs_[alive]) = (-unit.Attack, -unit.Defence, -unit.ActiveBuffMgr.WorkingDebuffCount);
            (distance < middle_ ? PositionFront : distance < back_ ? PositionMiddle : PositionBack).Add(unit);
        }
    }

    private static List<BattleUnit> New() => new(BattleUnitManager.MAX_ENEMY_NUM);

    private static List<BattleUnit> First(List<BattleUnit> list, List<BattleUnit> next, List<BattleUnit> last)
        => list.Count > 0 ? list : next.Count > 0 ? next : last;
}
