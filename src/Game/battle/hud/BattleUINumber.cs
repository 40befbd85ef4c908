using System.Numerics;
using Engine;

/// <summary>
/// The points that fly off whoever is hit or healed, at their own pace: at any speed of the battle they can be read. They spring from the body to the
/// side away from the blow, so that the bar over the head stays free.
/// </summary>
public sealed class BattleUINumber
{
    private const int MAX_NUM = 100;
    private const int WIDTH = 70;           // of a digit
    private const float PILE = 61.44f;      // healings stand on each other
    private const int EDGE_Y = 470;
    private const float TOGETHER = 0.2f;    // seconds in which further hits raise the last one's number
    private const float SPECIAL_TOGETHER = 0.7f;        // those of a special move make one great sum
    private const float SPECIAL_SIZE = 1.4f;

    /// <summary>Where further hits go while the last one's number still stands.</summary>
    private static readonly Vector2[] POS_TABLE = [new(0, 0), new(50, 50), new(-50, 50), new(50, -50), new(-50, -50)];

    private readonly Battle battle_;
    private readonly Pool[] pools_ =
    [
        new(Id.Ae.BattleDamageNum, AeId.BattleDamageNum.NumberDamage, 60),
        new(Id.Ae.BattleRecoverNum, AeId.BattleRecoverNum.NumberRecover, 30),
        new(Id.Ae.BattleCriticalDamageNum, AeId.BattleCriticalDamageNum.NumberDamage, 30),
    ];

    private readonly Number[] numbers_ = new Number[MAX_NUM];       // in a ring
    private readonly Dictionary<BattleUnit, int> last_idx_ = [];
    private int idx_num_;

    public BattleUINumber(Battle battle)
    {
        battle_ = battle;
        battle.Rules.Events.Damaged += OnDamaged;
        battle.Rules.Events.Healed += OnHealed;
    }

    private enum TYPE
    {
        DAMAGE,
        RECOVER,
        CRITICAL,
    }

    /// <summary>One that is shown stays where it began while the camera moves on.</summary>
    private struct Number
    {
        public Qx.AePlayer? Ae;
        public Vector2 Offset;      // from its anchor on the field
        public Vector3 Anchor;
        public float Y;
        public int Value;
        public TYPE Type;
        public double Last;         // real time of its last hit
    }

    private sealed class Pool(Id.Ae id, int layer, int count)
    {
        private readonly Qx.AePlayer[] players_ = [.. Enumerable.Range(0, count).Select(_ => Load(id))];
        private int next_;

        /// <summary>The one that began first.</summary>
        public Qx.AePlayer Play(int value)
        {
            var ae = players_[next_];
            next_ = (next_ + 1) % players_.Length;
            Play(ae, value);
            return ae;
        }

        public void Play(Qx.AePlayer ae, int value)
        {
            ae.Play();
            ae.LoopCount = 1;
            ae[layer].Number = value;
        }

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
            var place = battle_.Stage.Camera.ToScreen(number.Anchor) + number.Offset;
            (number.Ae.X, number.Ae.Y, number.Ae.Pause) = (place.X, place.Y, battle_.Rules.Timer.IsPause);
            number.Ae.Disp();
        }
    }

    public void Delete()
    {
        battle_.Rules.Events.Damaged -= OnDamaged;
        battle_.Rules.Events.Healed -= OnHealed;
        Array.ForEach(pools_, static pool => pool.Delete());
    }

    private void OnDamaged(BattleUnit unit, int points, bool critical)
    {
        if (!battle_.Stage.Find(unit).IsFallen)     // who is down already can't be hurt
        {
            Add(unit, points, critical ? TYPE.CRITICAL : TYPE.DAMAGE);
        }
    }

    private void OnHealed(BattleUnit unit, int points, bool effect) => Add(unit, points, TYPE.RECOVER);

    private void Add(BattleUnit target, int value, TYPE type)
    {
        var (figure, is_special) = (battle_.Stage.Find(target), battle_.Rules.Special.DirectingAct);
        var place = default(Vector2);
        if (last_idx_.TryGetValue(target, out var last) && numbers_[last] is { Ae: { Active: true } shown } before)
        {
            if (type != TYPE.RECOVER && before.Type != TYPE.RECOVER && Clock.RealTime - before.Last < (is_special ? SPECIAL_TOGETHER : TOGETHER))
            {
                Raise(ref numbers_[last], shown, value, type);
                return;
            }
            place = type == TYPE.RECOVER ? new Vector2(0, before.Y + PILE) : POS_TABLE[idx_num_ % POS_TABLE.Length];
        }
        var anchor = figure.Foot + (type == TYPE.RECOVER
            ? new Vector3(0, figure.Height * (target.IsBoss ? 0.5f : 1), 0)
            : new Vector3(target.IsBoss ? 0 : target.SpineWidth * (target.IsEnemy ? 0.34f : -0.34f), figure.Height * (target.FormIdx % 2 == 0 ? 0.42f : 0.78f), 0));      // neighbours on two heights
        var start = battle_.Stage.Camera.ToScreen(anchor);
        place = type == TYPE.RECOVER && place.Y != 0 ? start with { Y = place.Y } : start + place;
        var side = (Qx.Graphic.ScreenW - WIDTH * CountDigits(value)) / 2;
        place = Vector2.Clamp(place, new Vector2(-side, -EDGE_Y), new Vector2(side, EDGE_Y));
        var ae = Begin(value, type);
        ae.Scale = new Vector2(is_special && type != TYPE.RECOVER ? SPECIAL_SIZE : 1);
        numbers_[idx_num_] = new Number { Ae = ae, Anchor = anchor, Offset = place - start, Y = place.Y, Value = value, Type = type, Last = Clock.RealTime };
        last_idx_[target] = idx_num_;
        idx_num_ = (idx_num_ + 1) % MAX_NUM;
    }

    /// <summary>One more hit of the same blow: the number leaps again, and is critical once one of them was.</summary>
    private void Raise(ref Number number, Qx.AePlayer ae, int value, TYPE type)
    {
        number.Value = (int)Math.Min((long)number.Value + value, int.MaxValue);
        number.Last = Clock.RealTime;
        if (type == TYPE.CRITICAL && number.Type != type)
        {
            var scale = ae.Scale;
            ae.Stop();
            (number.Type, number.Ae) = (type, Begin(number.Value, type));
            number.Ae.Scale = scale;
            return;
        }
        pools_[(int)number.Type].Play(ae, number.Value);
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
