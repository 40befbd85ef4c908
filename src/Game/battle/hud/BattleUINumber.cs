using System.Numerics;

/// <summary>The points that fly off whoever is hit or healed.</summary>
public sealed class BattleUINumber
{
    private const int MAX_NUM = 100;
    private const int WIDTH = 70;           // of a digit
    private const float PILE = 61.44f;      // healings stand on each other
    private const int EDGE_Y = 470;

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
    }

    private sealed class Pool(Id.Ae id, int layer, int count)
    {
        private readonly Qx.AePlayer[] players_ = [.. Enumerable.Range(0, count).Select(_ => Loader.AePlayer.LoadAsync(id, Loader.Atlas.LoadAsync(Id.Atlas.Battle)))];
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

        public void Delete() => Array.ForEach(players_, static ae => ae.Delete());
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
            (number.Ae.X, number.Ae.Y) = (place.X, place.Y);
            number.Ae.Disp();
        }
    }

    public void Delete()
    {
        battle_.Rules.Events.Damaged -= OnDamaged;
        battle_.Rules.Events.Healed -= OnHealed;
        Array.ForEach(pools_, static pool => pool.Delete());
    }

    private void OnDamaged(BattleUnit unit, int points, bool critical) => Add(unit, points, critical ? TYPE.CRITICAL : TYPE.DAMAGE);

    private void OnHealed(BattleUnit unit, int points, bool effect) => Add(unit, points, TYPE.RECOVER);

    private void Add(BattleUnit target, int value, TYPE type)
    {
        var figure = battle_.Stage.Find(target);
        var anchor = figure.Foot + new Vector3(0, figure.Height * (target.IsBoss ? 0.5f : 1), 0);
        var start = battle_.Stage.Camera.ToScreen(anchor);
        var place = start;
        if (last_idx_.TryGetValue(target, out var last) && numbers_[last].Ae is { Active: true })
        {
            place = type == TYPE.RECOVER ? place with { Y = numbers_[last].Y + PILE } : place + POS_TABLE[idx_num_ % POS_TABLE.Length];
        }
        var side = (Qx.Graphic.ScreenW - WIDTH * CountDigits(value)) / 2;
        place = Vector2.Clamp(place, new Vector2(-side, -EDGE_Y), new Vector2(side, EDGE_Y));
        var ae = pools_[(int)type].Play(value);
        for (var i = 0; i < MAX_NUM; i++)
        {
            if (numbers_[i].Ae == ae)
            {
                numbers_[i].Ae = null;      // more at once than there are players: the oldest gives way
            }
        }
        numbers_[idx_num_] = new Number { Ae = ae, Anchor = anchor, Offset = place - start, Y = place.Y };
        last_idx_[target] = idx_num_;
        idx_num_ = (idx_num_ + 1) % MAX_NUM;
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
