/*
 * Turns a target type and its two numbers into a list of units. SearchTarget deals with confusion
 * first, then lets FindCandidates fill list_, gives provoking units their chance to draw the
 * effect to themselves, and otherwise leaves it to Find to pick from list_ into found_. Some
 * helpers remove units from list_ as they pick, so its content holds for one search only. Draws
 * come from the battle's shared random source, so a change in their number or order also changes
 * what follows.
 */
using static Id.TARGET_TYPE;

/// <summary>
/// Finds whom an effect strikes. Every kind is written as the allies see it; for enemies the sides are exchanged. Most kinds pack two things into
/// their first number: the tens choose the side, the units a row, a status or a count.
/// </summary>
public sealed class BattleTargetSearch
{
    private readonly BattleUnit unit_;
    private readonly Id.TARGET_TYPE type_;
    private readonly int prm1_, prm2_;
    /// <summary>
    /// Tens and units of prm1_: 23 gives 2 and 3, which for POSITION_ALL is the back row of the
    /// other side.
    /// </summary>
    private readonly int tens_, digit_;
    private readonly List<BattleUnit> found_ = new(BattleUnitManager.MAX_ENEMY_NUM * 2);
    private readonly List<BattleUnit> list_ = new(BattleUnitManager.MAX_ENEMY_NUM * 2);      // the candidates, for this search alone

    private BattleTargetSearch(MasterActionEfficacy.Items data, BattleUnit unit)
    {
        (unit_, type_, prm1_, prm2_) = (unit, data.target, data.target_prm1, data.target_prm2);
        (tens_, digit_) = (prm1_ / 10, prm1_ % 10);
    }

    /// <summary>
    /// The numbers are those of the data, which Kind casts straight to this enum; they must not be
    /// renumbered.
    /// </summary>
    private enum TargetKind
    {
        OWN = 1,
        OPP,
        ALL,
    }

    /// <summary>In the order in which they were chosen.</summary>
    public IReadOnlyList<BattleUnit> Targets => found_;

    private BattleRules Battle => unit_.Battle;

    private Utility.Rand Random => unit_.Battle.Random;

    private float Scale => unit_.Battle.Constants.FieldScale;

    /// <summary>
    /// Relies on the order of the enum: a type outside NUMBER to ORDER_NUMBER gets no searcher, and
    /// its effect then finds nobody.
    /// </summary>
    internal static BattleTargetSearch? Create(MasterActionEfficacy.Items data, BattleUnit unit)
        => data.target is >= NUMBER and <= ORDER_NUMBER ? new BattleTargetSearch(data, unit) : null;

    internal void Clear() => found_.Clear();

    internal void SearchTarget()
    {
        found_.Clear();
        if (unit_.ActiveBuffMgr.Confusion >= 1)
        {
            FindConfused();
            return;
        }
        FindCandidates();
        for (var i = 0; i < list_.Count; i++)
        {
            // Runs over all candidates before row, range or rank narrow them, and the first
            // success becomes the sole target even of a kind that strikes many. A unit that does
            // not provoke costs no draw.
            if (list_[i].ActiveBuffMgr.Provocation >= 1 && Random.Get(0, 100) < Battle.Constants.ProvocationRate)
            {
                found_.Add(list_[i]);
                return;
            }
        }
        if (list_.Count > 0)
        {
            Find();
        }
    }

    private void Find()
    {
        switch (type_)
        {
            // Counted from 1, and a number too high takes the last: 5 among three candidates gives
            // index 2.
            case NUMBER when digit_ > 0:
                FindWithNeighbours(list_[Math.Min(digit_, list_.Count) - 1]);
                break;
            case RANGE:
                Keep(static (search, unit) => search.SideOf(unit).Distance(unit) is var way && way >= search.Scale * search.prm1_ && way < search.Scale * search.prm2_);
                break;
            case AROUND:
                FindWithNeighbours(unit_, prm1_);
                break;
            case HIGH_STATUS:
                // Those who tie for the first place draw: 90, 90, 70 gives a run of 2, hence index
                // 0 or 1.
                FindWithNeighbours(list_[Random.Get(Run(0, 1))]);
                break;
            case LOW_STATUS:
                // The same from the end: with 90, 70, 70 a draw of 0 or 1 takes index 2 or 1.
                FindWithNeighbours(list_[^(1 + Random.Get(Run(list_.Count - 1, -1)))]);
                break;
            case CHARA_ALL:
                found_.AddRange(list_);
                break;
            case POSITION_ALL:
                Keep(static (search, unit) => search.IsPosType(unit, search.digit_));
                break;
            case STRAIGHT:
                FindStraight();
                break;
            case TIME:
                Keep(static (search, unit) => (int)unit.TimeType == search.prm1_);
                break;
            case NOT_TIME:
                Keep(static (search, unit) => (int)unit.TimeType != search.prm1_);
                break;
            case POSITION_TIME:
                Keep(static (search, unit) => search.IsPosType(unit, search.digit_) && (int)unit.TimeType == search.prm2_);
                break;
            case POSITION_RANDOM:
                FindInRow();
                break;
            case RANDOM_CHOICE:
                // Below 1 prm2_ asks for exactly digit_ units, otherwise for a drawn number from 1
                // to digit_. Take removes each one, so nobody is chosen twice, and a short list
                // ends the loop.
                for (var left = prm2_ < 1 ? digit_ : Random.Get(digit_) + 1; left > 0 && list_.Count > 0; left--)
                {
                    Take(Random.Get(list_.Count));
                }
                break;
            case POSITION_HIGH_STATUS:
                FindBest(1);
                break;
            case POSITION_LOW_STATUS:
                FindBest(-1);
                break;
            case RESISTANCE_HIGH:
                // A bound of 0 asks for no resistance at all; with >= it would let in the
                // resistant ones too.
                Keep(static (search, unit) => search.prm2_ == 0 ? GetResist(unit, search.digit_) == 0 : GetResist(unit, search.digit_) >= search.prm2_);
                break;
            case RESISTANCE_LOW:
                Keep(static (search, unit) => GetResist(unit, search.digit_) <= search.prm2_);
                break;
            case CHARACTER_SELECT:
                // Reads as (CharaId == prm1_) != (prm2_ == 2): a 2 turns the choice round to all
                // other cards. Units that are no cards never match.
                Keep(static (search, unit) => unit is BattleUnitCard card && card.CharaId == search.prm1_ != (search.prm2_ == 2));
                break;
            case HIGH_STATUS_RANK:
                FindRank();
                break;
            case LOW_STATUS_RANK:
                // list_ is a copy, so turning it round leaves the side's own order alone.
                list_.Reverse();
                FindRank();
                break;
            case ORDER_NUMBER when prm1_ > 0:
                if (prm2_ % 10 != 1)
                {
                    list_.Reverse();
                }
                for (var i = 0; i < digit_ && i < list_.Count; i++)
                {
                    found_.Add(list_[i]);
                }
                break;
        }
    }

    /// <summary>Anybody in a front row, or itself.</summary>
    private void FindConfused()
    {
        // Sides are absolute here, not exchanged for enemies. If the front row drawn is empty,
        // nobody is struck.
        var side = Random.Get(3);
        if (side == 2)
        {
            found_.Add(unit_);
            return;
        }
        var front = (side == 0 ? Battle.UnitMgr.AllyPositionData : Battle.UnitMgr.EnemyPositionData).TargetFront;
        if (front.Count > 0)
        {
            found_.Add(front[front.Count >= 3 ? Random.Get(3) : 0]);
        }
    }

    private void FindCandidates()
    {
        list_.Clear();
        var kind = GetTargetKind();
        if (kind == TargetKind.ALL)
        {
            list_.AddRange(Battle.UnitMgr.AllyPositionData.Alives);
            list_.AddRange(Battle.UnitMgr.EnemyPositionData.Alives);
            return;
        }
        // Reads as (kind == OWN) != IsEnemy: an enemy that seeks its own side gets true != true,
        // hence EnemyPositionData.
        var side = kind == TargetKind.OWN != unit_.IsEnemy ? Battle.UnitMgr.AllyPositionData : Battle.UnitMgr.EnemyPositionData;
        // The status numbers must agree with GetStatus: Run finds ties only where equal values
        // stand side by side.
        list_.AddRange(type_ switch
        {
            NUMBER or ORDER_NUMBER => side.OrderLeadAlives,
            HIGH_STATUS or LOW_STATUS or HIGH_STATUS_RANK or LOW_STATUS_RANK => digit_ switch
            {
                1 => side.OrderAttackAlives,
                2 => side.OrderDefenceAlives,
                3 => side.OrderHpAlives,
                4 => side.OrderDebuffAlives,
                _ => side.Alives,
            },
            _ => side.Alives,
        });
    }

    /// <summary>
    /// Types that need a sorted list know two sides: tens of 1 is the own one, all else the other.
    /// Those that go through Kind also accept 3 for both; TIME and NOT_TIME take the side from
    /// prm2_, as prm1_ holds the time.
    /// </summary>
    private TargetKind GetTargetKind() => type_ switch
    {
        NUMBER or HIGH_STATUS or LOW_STATUS or HIGH_STATUS_RANK or LOW_STATUS_RANK or ORDER_NUMBER => tens_ == 1 ? TargetKind.OWN : TargetKind.OPP,
        RANGE or STRAIGHT => TargetKind.OPP,
        AROUND or CHARACTER_SELECT => TargetKind.OWN,
        CHARA_ALL => Kind(prm1_, TargetKind.OPP),
        POSITION_ALL => Kind(tens_, TargetKind.OPP),
        TIME or NOT_TIME => Kind(prm2_, TargetKind.OWN),
        _ => Kind(tens_, TargetKind.OWN),
    };

    private static TargetKind Kind(int number, TargetKind other) => number is >= 1 and <= 3 ? (TargetKind)number : other;

    private void Keep(Func<BattleTargetSearch, BattleUnit, bool> match)
    {
        for (var i = 0; i < list_.Count; i++)
        {
            if (match(this, list_[i]))
            {
                found_.Add(list_[i]);
            }
        }
    }

    /// <summary>
    /// Shifts the units behind it, so an index found earlier must not be used afterwards.
    /// </summary>
    private void Take(int index)
    {
        found_.Add(list_[index]);
        list_.RemoveAt(index);
    }

    private void FindWithNeighbours(BattleUnit unit) => FindWithNeighbours(unit, prm2_);

    /// <summary>The unit first, then all others that stand so near, in field units.</summary>
    private void FindWithNeighbours(BattleUnit unit, int range)
    {
        // Taken whatever the range; below 1 nobody joins it. Nearness is measured along X alone: a
        // range of 3 at a scale of 2 reaches 6, inclusive.
        found_.Add(unit);
        for (var i = 0; range >= 1 && i < list_.Count; i++)
        {
            if (list_[i] != unit && MathF.Abs(list_[i].X - unit.X) <= Scale * range)
            {
                found_.Add(list_[i]);
            }
        }
    }

    /// <summary>One of each row, the back first.</summary>
    private void FindStraight()
    {
        for (var row = 3; row >= 1; row--)
        {
            if (CountOf(row) is var count and > 0)
            {
                Take(InRow(row, Random.Get(count)));
            }
        }
    }

    private void FindInRow()
    {
        // Only the first must stand in the row; its neighbours may come from others.
        if (CountOf(digit_) is var count and > 0)
        {
            FindWithNeighbours(list_[InRow(digit_, Random.Get(count))]);
        }
    }

    /// <summary>The first of the row that nobody surpasses.</summary>
    private void FindBest(int sign)
    {
        BattleUnit? best = null;
        for (var i = 0; i < list_.Count; i++)
        {
            // A sign of -1 turns the comparison round: 30 against 50 becomes -30 against -50, and
            // 30 wins. The strict > keeps the earlier of equals.
            if (IsPosType(list_[i], digit_) && (best == null || GetStatus(list_[i], prm2_ % 10) * sign > GetStatus(best, prm2_ % 10) * sign))
            {
                best = list_[i];
            }
        }
        if (best != null)
        {
            found_.Add(best);
        }
    }

    /// <summary>The first ones up to a place; those who share the last place draw for it.</summary>
    private void FindRank()
    {
        if (prm2_ < 1)
        {
            return;
        }
        for (var i = 0; i < prm2_ - 1 && i < list_.Count; i++)
        {
            found_.Add(list_[i]);
        }
        // With 90, 70, 70 and a prm2_ of 2 the 90 is certain and the two 70s draw. If there are
        // fewer candidates than places, the loop has taken them all.
        if (prm2_ <= list_.Count)
        {
            found_.Add(list_[prm2_ - 1 + Random.Get(Run(prm2_ - 1, 1))]);
        }
    }

    /// <summary>How many from a place on share its status.</summary>
    private int Run(int start, int step)
    {
        var count = 1;
        for (var i = start + step; i >= 0 && i < list_.Count && GetStatus(list_[i], digit_) == GetStatus(list_[start], digit_); i += step)
        {
            count++;
        }
        return count;
    }

    private int CountOf(int row)
    {
        var count = 0;
        for (var i = 0; i < list_.Count; i++)
        {
            count += IsPosType(list_[i], row) ? 1 : 0;
        }
        return count;
    }

    /// <summary>
    /// Counts from 0 and has no end of its own: number must lie below CountOf(row) for the list as
    /// it is now, or the index runs past the end and throws.
    /// </summary>
    private int InRow(int row, int number)
    {
        for (var i = 0; ; i++)
        {
            if (IsPosType(list_[i], row) && number-- == 0)
            {
                return i;
            }
        }
    }

    private PositionData SideOf(BattleUnit unit) => unit.IsEnemy ? Battle.UnitMgr.EnemyPositionData : Battle.UnitMgr.AllyPositionData;

    private bool IsPosType(BattleUnit unit, int row) => row switch
    {
        1 => SideOf(unit).TargetFront.Contains(unit),
        2 => SideOf(unit).TargetMiddle.Contains(unit),
        3 => SideOf(unit).TargetBack.Contains(unit),
        _ => false,
    };

    /// <summary>
    /// An unknown number makes all equal, so that HIGH_STATUS draws among all candidates.
    /// </summary>
    private static int GetStatus(BattleUnit unit, int status) => status switch
    {
        1 => unit.Attack,
        2 => unit.Defence,
        3 => unit.NowHp,
        4 => unit.ActiveBuffMgr.WorkingDebuffCount,
        _ => 0,
    };

    private static int GetResist(BattleUnit unit, int resist) => resist switch
    {
        1 => unit.ResistHit,
        2 => unit.ResistSlash,
        3 => unit.ResistThrust,
        4 => unit.ResistSpecial,
        _ => 0,
    };
}
