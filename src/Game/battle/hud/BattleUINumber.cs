using System.Numerics;

/// <summary>The points that fly off whoever is hit or healed, a number for each hit. They stay on the field where they began.</summary>
public sealed class BattleUINumber
{
    private const int MAX_NUM = 100;
    private const int WIDTH = 70;           // of a digit
    private const int HEIGHT = 49;
    private const int LINE = 50;            // from one to the next
    private const float PILE_UP = 61.44f;
    private const int EDGE_Y = 470;

    /// <summary>Where a further hit on somebody goes while his last number is still shown.</summary>
    private static readonly Vector2[] pos_table_ = [new(0, 0), new(50, 50), new(-50, 50), new(50, -50), new(-50, 50)];

    private static readonly (Id.Ae Ae, int Layer)[] types_ =
    [
        (Id.Ae.BattleDamageNum, AeId.BattleDamageNum.NumberDamage),
        (Id.Ae.BattleRecoverNum, AeId.BattleRecoverNum.NumberRecover),
        (Id.Ae.BattleCriticalDamageNum, AeId.BattleCriticalDamageNum.NumberDamage),
    ];

    private readonly Battle battle_;
    private readonly Number[] numbers_ = [.. Enumerable.Range(0, MAX_NUM).Select(static _ => new Number())];        // in a ring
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

    private sealed class Number
    {
        public readonly Qx.AePlayer[] Aes = Array.ConvertAll(types_, static type => Loader.AePlayer.LoadAsync(type.Ae, Loader.Atlas.LoadAsync(Id.Atlas.Battle)));
        public Qx.AePlayer? Ae;     // the one of its type
        public BattleUnit? Target;
        public Vector3 Anchor;      // on the field
        public Vector2 Offset;      // from there, on the screen
        public int Width;

        public bool IsShown => Ae is { Active: true };

        public Vector2 Place => new(Ae!.X, Ae.Y);
    }

    public void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.MAIN);
        for (var i = 0; i < MAX_NUM; i++)
        {
            var number = numbers_[(idx_num_ + i) % MAX_NUM];        // the newest on top
            if (number.IsShown)
            {
                Move(number);
                number.Ae!.Disp();
            }
        }
    }

    public void Delete()
    {
        battle_.Rules.Events.Damaged -= OnDamaged;
        battle_.Rules.Events.Healed -= OnHealed;
        Array.ForEach(numbers_, static number => Array.ForEach(number.Aes, static ae => ae.Delete()));
    }

    private void OnDamaged(BattleUnit unit, int points, bool critical) => Add(unit, points, critical ? TYPE.CRITICAL : TYPE.DAMAGE);

    private void OnHealed(BattleUnit unit, int points, bool effect) => Add(unit, points, TYPE.RECOVER);

    private void Add(BattleUnit target, int value, TYPE type)
    {
        var (figure, number) = (battle_.Stage.Find(target), numbers_[idx_num_]);
        var anchor = figure.Foot + new Vector3(0, figure.Height * (target.IsBoss ? 0.5f : 1), 0);
        var start = battle_.Stage.Camera.ToScreen(anchor);
        var place = start;
        if (FindLast(target) is { IsShown: true } last)
        {
            place = type == TYPE.RECOVER ? new(start.X, last.Place.Y + PILE_UP) : start + pos_table_[idx_num_ % pos_table_.Length];
        }
        var width = WIDTH * CountDigits(value);
        var side = (Qx.Graphic.ScreenW - width) / 2;
        place = Vector2.Clamp(place, new(-side, -EDGE_Y), new(side, EDGE_Y));
        number.Ae?.Stop();
        while (IsBesideAnother(place, width) && place.Y < EDGE_Y)
        {
            place.Y += LINE;
        }

        (number.Ae, number.Target, number.Anchor, number.Offset, number.Width) = (number.Aes[(int)type], target, anchor, place - start, width);
        number.Ae.Play();
        number.Ae.LoopCount = 1;
        number.Ae[types_[(int)type].Layer].Number = value;
        Move(number);
        idx_num_ = (idx_num_ + 1) % MAX_NUM;
    }

    private void Move(Number number)
    {
        var place = battle_.Stage.Camera.ToScreen(number.Anchor) + number.Offset;
        (number.Ae!.X, number.Ae.Y) = (place.X, place.Y);
    }

    private Number? FindLast(BattleUnit target)
    {
        for (var i = 1; i <= MAX_NUM; i++)
        {
            var number = numbers_[(idx_num_ - i + MAX_NUM) % MAX_NUM];
            if (number.Target == target)
            {
                return number;
            }
        }
        return null;
    }

    /// <summary>Both would read as one: 300 and 0 over neighbours as 3000.</summary>
    private bool IsBesideAnother(Vector2 place, int width)
    {
        for (var i = 0; i < MAX_NUM; i++)
        {
            var other = numbers_[i];
            if (other.IsShown && MathF.Abs(other.Place.Y - place.Y) < HEIGHT && MathF.Abs(other.Place.X - place.X) < (other.Width + width) / 2)
            {
                return true;
            }
        }
        return false;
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
