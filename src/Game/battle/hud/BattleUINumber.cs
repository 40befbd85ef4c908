using System.Numerics;
using Engine;

/// <summary>
/// The points that fly off whoever is hit or healed, a number for each hit, at their own pace: at any speed of the battle they can be read. Faces and
/// the bars over the heads stay free: those of the near row stand at their feet, those of the far one over its bars.
/// </summary>
public sealed class BattleUINumber
{
    private const int MAX_NUM = 100;
    private const float HEIGHT = 70;
    private const float APART = 46;         // or two neighbours' numbers read as one: more than a digit
    private const int EDGE_Y = 470;
    private const float ASIDE = 0.2f;       // away from the blow, in widths
    private const float GLIDE = 12;         // to another line, parts of the way a second

    /// <summary>Where a number goes when others stand there: below the one before, which rises. What stands over heads only piles up.</summary>
    private static readonly int[] lines_ = [0, -1, 1, -2, 2, 3, 4], high_lines_ = [0, 1, 2, 3, 4, -1, -2];

    private readonly Battle battle_;
    private readonly BattleUIUnitHeaders headers_;
    private readonly Pool[] pools_ =
    [
        new(Id.Ae.BattleDamageNum, AeId.BattleDamageNum.NumberDamage, 60, 50),
        new(Id.Ae.BattleRecoverNum, AeId.BattleRecoverNum.NumberRecover, 30, 42),
        new(Id.Ae.BattleCriticalDamageNum, AeId.BattleCriticalDamageNum.NumberDamage, 30, 60),
    ];

    private readonly Number[] numbers_ = new Number[MAX_NUM];       // in a ring
    private int idx_num_;

    public BattleUINumber(Battle battle, BattleUIUnitHeaders headers)
    {
        (battle_, headers_) = (battle, headers);
        battle.Rules.Events.Damaged += OnDamaged;
        battle.Rules.Events.Healed += OnHealed;
        battle.Rules.Events.SpecialStepped += OnSpecialStepped;
    }

    private enum TYPE
    {
        DAMAGE,
        RECOVER,
        CRITICAL,
    }

    private struct Number
    {
        public Qx.AePlayer? Ae;
        public BattleFigure? Figure;        // with which it goes; the others stay where they began
        public Vector3 Anchor;              // on the field
        public Vector2 Place, Size;         // on the screen
        public float Line, ShownLine;       // above its anchor; it glides there
        public bool IsHigh;                 // over a head
    }

    /// <param name="digit">How wide one is.</param>
    private sealed class Pool(Id.Ae id, int layer, int count, float digit)
    {
        private readonly Qx.AePlayer[] players_ = [.. Enumerable.Range(0, count).Select(_ => Load(id))];
        private int next_;

        /// <summary>The one that began first.</summary>
        public Qx.AePlayer Play(int value)
        {
            var ae = players_[next_];
            next_ = (next_ + 1) % players_.Length;
            ae.Play();
            ae.LoopCount = 1;
            ae[layer].Number = value;
            return ae;
        }

        public Vector2 SizeOf(int value) => new(digit * CountDigits(value), HEIGHT);

        public void Delete() => Array.ForEach(players_, static ae => ae.Delete());

        private static Qx.AePlayer Load(Id.Ae id)
        {
            var ae = Loader.AePlayer.LoadAsync(id, Loader.Atlas.LoadAsync(Id.Atlas.Battle));
            ae.UnscaleTime = true;
            return ae;
        }
    }

    public void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
        for (var i = 0; i < MAX_NUM; i++)
        {
            ref var number = ref numbers_[(idx_num_ + i) % MAX_NUM];        // the newest on top
            if (number.Ae == null)
            {
                continue;
            }
            if (!number.Ae.Active)
            {
                number.Ae = null;
                continue;
            }
            number.Place = PlaceOf(number);
            if (IsCovering(number))     // the camera or their owners have brought them together
            {
                FindRoom(ref number);
            }
            number.ShownLine += (number.Line - number.ShownLine) * MathF.Min(1, Clock.UnscaledDeltaTime * GLIDE);
            var ae = number.Ae!;
            (ae.X, ae.Y) = (number.Place.X, number.Place.Y + (number.ShownLine - number.Line) * number.Size.Y);
            ae.Pause = battle_.Rules.Timer.IsPause;
            ae.Disp();
        }
    }

    public void Delete()
    {
        battle_.Rules.Events.Damaged -= OnDamaged;
        battle_.Rules.Events.Healed -= OnHealed;
        battle_.Rules.Events.SpecialStepped -= OnSpecialStepped;
        Array.ForEach(pools_, static pool => pool.Delete());
    }

    private void OnDamaged(BattleUnit unit, int points, bool critical) => Add(unit, points, critical ? TYPE.CRITICAL : TYPE.DAMAGE);

    private void OnHealed(BattleUnit unit, int points, bool effect) => Add(unit, points, TYPE.RECOVER);

    /// <summary>The stage is cleared of all that was.</summary>
    private void OnSpecialStepped(BattleActionSpecial special)
    {
        for (var i = 0; i < MAX_NUM && special.Step == BattleActionSpecial.STEP.FADE_IN; i++)
        {
            numbers_[i].Ae?.Stop();
        }
    }

    private void Add(BattleUnit target, int value, TYPE type)
    {
        var figure = battle_.Stage.Find(target);
        var height = target.IsBoss ? 0.5f : type == TYPE.RECOVER ? 1 : figure.Foot.Z > 0 ? 1.32f : target.IsDead ? 0.78f : 0.16f;        // above what the fallen leave
        var aside = type == TYPE.RECOVER || target.IsBoss ? 0 : figure.Foot.Z > 0 ? -ASIDE : ASIDE;     // ahead a neighbour's skill has no name
        var anchor = new Vector3(target.SpineWidth * (target.IsEnemy ? aside : -aside), figure.Height * height, 0);
        ref var number = ref numbers_[idx_num_];
        number = new Number { Ae = Begin(value, type), Size = pools_[(int)type].SizeOf(value), IsHigh = type == TYPE.RECOVER || (figure.Foot.Z > 0 && !target.IsBoss) };
        (number.Figure, number.Anchor) = type == TYPE.RECOVER ? (figure, anchor) : (null, figure.Foot + anchor);
        FindRoom(ref number);
        number.ShownLine = number.Line;
        idx_num_ = (idx_num_ + 1) % MAX_NUM;
    }

    private Vector2 PlaceOf(in Number number)
    {
        var place = battle_.Stage.Camera.ToScreen(number.Anchor + (number.Figure?.Foot ?? Vector3.Zero)) + new Vector2(0, number.Line * number.Size.Y);
        var side = number.Figure == null ? (Qx.Graphic.ScreenW - number.Size.X) / 2 : float.MaxValue;       // who runs in brings his along
        return Vector2.Clamp(place, new Vector2(-side, -EDGE_Y), new Vector2(side, EDGE_Y));
    }

    /// <summary>The nearest line in which it covers no other number and no skill's name; where it is, if it can.</summary>
    private void FindRoom(ref Number number)
    {
        var (line, lines) = (number.Line, number.IsHigh ? high_lines_ : lines_);
        for (var i = -1; i < lines.Length; i++)
        {
            number.Line = i < 0 ? line : lines[i];
            number.Place = PlaceOf(number);
            if (!IsCovering(number))
            {
                return;
            }
        }
        number.Line = line;
    }

    private bool IsCovering(in Number number)
    {
        for (var i = 0; i < MAX_NUM; i++)
        {
            ref readonly var other = ref numbers_[i];
            var (apart, room) = (Vector2.Abs(other.Place - number.Place), (other.Size + number.Size) / 2);
            if (other.Ae is { Active: true } && other.Ae != number.Ae && apart.X < room.X + APART && apart.Y < room.Y * 0.95f)
            {
                return true;
            }
        }
        return headers_.IsNaming(number.Place, number.Size);
    }

    private Qx.AePlayer Begin(int value, TYPE type)
    {
        var ae = pools_[(int)type].Play(value);
        for (var i = 0; i < MAX_NUM; i++)
        {
            if (numbers_[i].Ae == ae)
            {
                numbers_[i].Ae = null;      // more at once than there are players: the oldest gives way
            }
        }
        return ae;
    }

    private static int CountDigits(int value)
    {
        var digits = 1;
        for (; value >= 10; value /= 10)
        {
            digits++;
        }
        return digits;
    }
}
