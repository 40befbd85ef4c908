using Engine;
using Kind = Id.TREASURE_HUNT_CARD_TYPE;

/// <summary>The leaders of a hunt, small and alive before the painted scene where they are: they walk about, search, fight and rest.</summary>
public sealed class HuntParty
{
    private const float SIZE = 0.33f;               // of the figures in menus
    private const float STROLL = 75;                // units a second
    private const float CATCH_UP = 260;
    private const float SPACE = 118;                // between two who travel
    private const float APART = 120;                // at a scene each keeps to their side
    private const float LANE = 9;                   // the next one stands that much nearer
    private const float VIEW = 800;                 // beyond it they are behind the scroll's roll
    private const float EDGE = 60;
    private const string STRIKE = "attack";
    private const float STROKE = 0.78f;             // seconds of it
    private const float SPRAY_SECONDS = 0.47f;      // its last ones, when the weapon has hit
    private const float SPRAY = 190;
    private const float FOE = 165;                  // from the middle of a scene

    // Where somebody does what, and for how many seconds; foes are painted on the right.
    private static readonly Act[] SEARCH = [new(-40, "search", 4.8f), new(25, "search", 7.2f), new(0, "idle_loop", 2.4f), new(45, "search", 4.8f), new(-15, "rest", 6.4f)];
    private static readonly Act[] EXPLORE = [new(45, "idle_loop", 2.4f), new(-20, "search", 2.4f), new(-45, "idle_loop", 2.4f), new(15, "rest", 6.4f), new(30, "idle_loop", 1.2f)];
    private static readonly Act[] FIGHT = [new(-85, STRIKE, 2.34f), new(-130, "idle_loop", 1.2f), new(-80, "skill1", 1), new(-90, STRIKE, 1.56f), new(-140, "rest", 6.4f), new(-115, "idle_loop", 1.2f)];
    private static readonly Act[] FIGHT_ALL = [new(-95, STRIKE, 2.34f), new(-135, "idle_loop", 1.2f), new(-100, "special", 1.7f), new(-140, "idle_loop", 2.4f), new(-95, "skill2", 1.05f), new(-145, "rest", 3.2f)];
    private static readonly Act[] FIND = [new(-60, "search", 4.8f), new(-90, "win", 1.6f), new(-110, "idle_loop", 2.4f)];
    private static readonly Act[] REST = [new(-70, "rest", 6.4f), new(-60, "idle_loop", 2.4f)];

    private readonly Member[] members_ = [.. Enumerable.Range(0, LeaderBonus.LEADERS).Select(static _ => new Member())];
    private Act[] acts_ = SEARCH;
    private State state_;
    private int count_;
    private float x_;                               // where they are
    private float y_;
    private Node? camera_;

    private enum State
    {
        There,      // each does something of their own
        OnTheWay,   // one behind the other
        Over,
    }

    private readonly record struct Act(float X, string Motion, float Seconds);

    /// <summary>Everybody is there, or will never be.</summary>
    public bool Ready
    {
        get
        {
            for (var i = 0; i < count_; i++)
            {
                if (!members_[i].Figure.Idle)
                {
                    return false;
                }
            }
            return true;
        }
    }

    /// <param name="cards">The first one goes ahead.</param>
    /// <param name="depth">Of the camera that sees them.</param>
    public void Load(IReadOnlyList<CardData> cards, float depth)
    {
        Clear();
        camera_ = SpineCamera.Create(Qx.Layer.MAIN2_SPINE, depth).Node;
        count_ = Math.Min(cards.Count, members_.Length);
        for (var i = 0; i < count_; i++)
        {
            members_[i].Figure.LoadChara<SpineObject>(cards[i].Md.battle_spine);
        }
    }

    public void Clear()
    {
        foreach (var member in members_)
        {
            member.Figure.ClearSpine(false);
            member.IsShown = false;
        }
        count_ = 0;
        camera_?.Destroy();
        camera_ = null;
    }

    /// <summary>Who leads a hunt and is still there. The one who spoke at the departure goes ahead.</summary>
    public static CardData[] LeadersOf(Network.Api.CommonResultTreasureHuntData hunt)
    {
        CardData[] leaders = [.. (hunt.leaders ?? []).Select(static uid => UserData.Card.Find(uid)).OfType<CardData>().OrderByDescending(static card => card.UID == SaveLoad.Data.TreasureHuntSD)];
        return leaders.Length > 0 ? leaders : [.. UserData.Card.Values.Take(1)];
    }

    /// <summary>They look around at a scene.</summary>
    public void Visit(Kind kind) => Live(kind switch { Kind.EXPLORE => EXPLORE, Kind.COMBAT => FIGHT, Kind.TOTAL => FIGHT_ALL, Kind.DROP => FIND, _ => SEARCH });

    /// <summary>They sit down: the hunt is over.</summary>
    public void Rest() => Live(REST);

    private void Live(Act[] acts)
    {
        acts_ = acts;
        state_ = State.There;
        for (var i = 0; i < members_.Length; i++)
        {
            (members_[i].Act, members_[i].Left) = (i * 2 % acts_.Length, acts_[i * 2 % acts_.Length].Seconds);
        }
    }

    /// <summary>They stand in a row, ready to set off.</summary>
    public void LineUp()
    {
        state_ = State.OnTheWay;
        for (var i = 0; i < members_.Length; i++)
        {
            members_[i].X = Place(i);
        }
    }

    public void SetOff() => state_ = State.OnTheWay;

    public void End(bool is_won)
    {
        state_ = State.Over;
        for (var i = 0; i < count_; i++)
        {
            members_[i].Figure.Spine?.SetAnimation(is_won ? "win" : "down", false);
            members_[i].Motion = is_won ? "win" : "down";
        }
    }

    /// <param name="x">The middle of the scene.</param>
    /// <param name="y">Its foreground.</param>
    /// <param name="is_moving">The scroll passes below them.</param>
    public void Step(float x, float y, bool is_moving)
    {
        (x_, y_) = (x, y);
        for (var i = 0; i < count_; i++)
        {
            var member = members_[i];
            switch (state_)
            {
                case State.There:
                    member.Live(acts_, (1 - i) * APART);
                    break;
                case State.OnTheWay when !member.Walk(Place(i), CATCH_UP, "run"):
                    (member.Motion, member.IsLeft) = (is_moving ? "run" : "idle_loop", false);
                    break;
            }
            member.Show(x, y - i * LANE, i);
        }
    }

    /// <summary>Their shadows on the paper, and the ink that sprays from what they strike; they themselves are drawn over it.</summary>
    public void DispBelow(Qx.Atlas atlas)
    {
        for (var i = 0; i < count_; i++)
        {
            members_[i].DispShadow(atlas[AtlasId.TreasureHunt.Shadow]);
            if (state_ == State.There && members_[i].Motion == STRIKE)
            {
                Spray(atlas[AtlasId.TreasureHunt.Spray], i, members_[i].Left % STROKE);
            }
        }
    }

    /// <param name="spray">Its picture.</param>
    /// <param name="i">Who strikes: each hits another spot.</param>
    /// <param name="left">Seconds of the stroke.</param>
    private void Spray(Qx.Atlas.Texture spray, int i, float left)
    {
        var age = 1 - left / SPRAY_SECONDS;
        if (age > 0)
        {
            var size = SPRAY * (0.4f + 0.6f * MathF.Sqrt(age));
            Qx.Sprite.Disp(spray, x_ + FOE - i * 34, y_ + 100 + i * 24, size, size, Qx.ColorEx.White with { a = (byte)(255 * (1 - age * age)) }, Qx.Attribute.NORMAL);
        }
    }

    private float Place(int i) => ((count_ - 1) / 2f - i) * SPACE;

    private sealed class Member
    {
        private const float SHADOW_W = 150;
        private const float SHADOW_H = 36;
        private const float SHADOW_ALPHA = 150;

        public readonly ReplaceableObject Figure = new();

        public float X;         // from the middle of the scene
        public int Act;
        public float Left;      // seconds of it
        public string Motion = "idle_loop";
        public bool IsLeft;     // looks there
        public bool IsShown;

        public void Live(Act[] acts, float side)
        {
            var act = acts[Act];
            if (Walk(act.X + side, STROLL, "walk"))
            {
                return;
            }
            (Motion, IsLeft) = (act.Motion, false);
            Left -= Clock.DeltaTime;
            if (Left <= 0)
            {
                Act = (Act + 1) % acts.Length;
                Left = acts[Act].Seconds;
            }
        }

        /// <returns>Still on the way.</returns>
        public bool Walk(float target, float speed, string motion)
        {
            var (way, step) = (target - X, speed * Clock.DeltaTime);
            if (Math.Abs(way) <= step)
            {
                X = target;
                return false;
            }
            X += Math.Sign(way) * step;
            (Motion, IsLeft) = (motion, way < 0);
            return true;
        }

        public void DispShadow(Qx.Atlas.Texture shadow)
        {
            if (IsShown)
            {
                var place = Figure.Spine!.Trans!.Position;
                Qx.Sprite.Disp(shadow, place.X, place.Y, SHADOW_W, SHADOW_H, Qx.ColorEx.White with { a = (byte)(SHADOW_ALPHA * Figure.Spine.Alpha) }, Qx.Attribute.NORMAL);
            }
        }

        public void Show(float x, float y, int order)
        {
            if (!Figure.Ready)
            {
                return;
            }
            Figure.Stand(x + X, y, SIZE, Motion);
            IsShown = true;
            var spine = Figure.Spine!;
            spine.SortingOrder = SpineObject.DEFAULT_ORDER + order;
            spine.Alpha = Math.Clamp((VIEW - Math.Abs(x + X)) / EDGE, 0, 1);
            if (spine.FlipX != IsLeft)
            {
                spine.FlipX = IsLeft;
            }
        }
    }
}
