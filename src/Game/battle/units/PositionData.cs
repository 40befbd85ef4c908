/// <summary>How one side stands on the field, as it was at the end of the last step or when somebody last fell.</summary>
public sealed class PositionData
{
    private const int FRONT = 200;      // field units behind the line where the front row ends
    private const int MIDDLE = 400;

    private readonly float middle_, back_;      // where the rows begin behind the front line
    private readonly int dir_;
    private readonly Func<BattleUnit, double> distance_;
    private readonly double[] keys_ = new double[BattleUnitManager.MAX_ENEMY_NUM];

    internal PositionData(float field_scale, int dir)
    {
        (middle_, back_, dir_) = (field_scale * FRONT, field_scale * MIDDLE, dir);
        distance_ = unit => Distance(unit);
    }

    /// <summary>Where the front stands, along the field.</summary>
    public float PositionLine { get; internal set; }

    public List<BattleUnit> PositionFront { get; } = New();

    public List<BattleUnit> PositionMiddle { get; } = New();

    public List<BattleUnit> PositionBack { get; } = New();

    public List<BattleUnit> Alives { get; } = New();

    public List<BattleUnit> OrderLeadAlives { get; } = New();       // front to back

    public List<BattleUnit> OrderPlaceAlives { get; } = New();

    public List<BattleUnit> OrderAttackAlives { get; } = New();     // strongest first, and so on

    public List<BattleUnit> OrderDefenceAlives { get; } = New();

    public List<BattleUnit> OrderHpAlives { get; } = New();

    public List<BattleUnit> OrderDebuffAlives { get; } = New();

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
            Alives.Add(unit);
            var distance = Distance(unit);
            (distance < middle_ ? PositionFront : distance < back_ ? PositionMiddle : PositionBack).Add(unit);
        }
        Order(OrderLeadAlives, distance_);
        Order(OrderPlaceAlives, static unit => unit.Placement);
        Order(OrderAttackAlives, static unit => -unit.Attack);
        Order(OrderDefenceAlives, static unit => -unit.Defence);
        Order(OrderHpAlives, static unit => -unit.NowHp);
        Order(OrderDebuffAlives, static unit => -unit.ActiveBuffMgr.WorkingDebuffCount);
    }

    private static List<BattleUnit> New() => new(BattleUnitManager.MAX_ENEMY_NUM);

    private static List<BattleUnit> First(List<BattleUnit> list, List<BattleUnit> next, List<BattleUnit> last)
        => list.Count > 0 ? list : next.Count > 0 ? next : last;

    /// <summary>The living, smallest key first; equal ones keep their order.</summary>
    private void Order(List<BattleUnit> order, Func<BattleUnit, double> key)
    {
        order.Clear();
        for (var i = 0; i < Alives.Count; i++)
        {
            var (unit, value, place) = (Alives[i], key(Alives[i]), i);
            order.Add(unit);
            for (; place > 0 && keys_[place - 1] > value; place--)
            {
                (order[place], keys_[place]) = (order[place - 1], keys_[place - 1]);
            }
            (order[place], keys_[place]) = (unit, value);
        }
    }
}
