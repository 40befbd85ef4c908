using Engine;
using Kind = Id.TREASURE_HUNT_CARD_TYPE;

/// <summary>The leaders of a hunt, small and alive before the painted scene where they are: they walk about, search, fight and rest.</summary>
public sealed class HuntParty
{
    private const float SIZE = 0.33f;               // of the figures in menus
    private const float STROLL = 75;                // units a second
    private const float CATCH_UP = 260;
    private const float SPACE = 118;                // between two who travel
    private const float APART = 62;                 // at a scene each keeps a little to his side
    private const float LANE = 9;                   // the next one stands that much nearer
    private const float VIEW = 800;                 // beyond it they are behind the scroll's roll
    private const float EDGE = 60;

    // Where somebody does what, and for how many seconds; foes are painted on the right.
    private static readonly Act[] SEARCH = [new(-150, "search", 4.8f), new(70, "search", 7.2f), new(0, "idle_loop", 2.4f), new(150, "search", 4.8f), new(-40, "rest", 6.4f)];
    private static readonly Act[] EXPLORE = [new(170, "idle_loop", 2.4f), new(-60, "search", 2.4f), new(-170, "idle_loop", 2.4f), new(60, "rest", 6.4f), new(110, "idle_loop", 1.2f)];
    private static readonly Act[] FIGHT = [new(30, "attack", 2.34f), new(-70, "idle_loop", 1.2f), new(40, "skill1", 1), new(10, "attack", 1.56f), new(-110, "rest", 6.4f), new(-40, "idle_loop", 1.2f)];
    private static readonly Act[] FIGHT_ALL = [new(20, "attack", 2.34f), new(-60, "idle_loop", 1.2f), new(0, "special", 1.7f), new(-90, "idle_loop", 2.4f), new(20, "skill2", 1.05f), new(-140, "rest", 3.2f)];
    private static readonly Act[] FIND = [new(60, "search", 4.8f), new(-30, "win", 1.6f), new(-90, "idle_loop", 2.4f)];

    private readonly Member[] members_ = [.. Enumerable.Range(0, LeaderBonus.LEADERS).Select(static _ => new Member())];
    private Act[] acts_ = SEARCH;
    private State state_;
    private int count_;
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
        Array.ForEach(members_, static member => member.Figure.ClearSpine(false));
        count_ = 0;
        camera_?.Destroy();
        camera_ = null;
    }

    /// <summary>They look around at a scene.</summary>
    public void Visit(Kind kind)
    {
        acts_ = kind switch { Kind.EXPLORE => EXPLORE, Kind.COMBAT => FIGHT, Kind.TOTAL => FIGHT_ALL, Kind.DROP => FIND, _ => SEARCH };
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

    /// <summary>Their shadows on the paper; they themselves are drawn over it.</summary>
    public void DispShadows(Qx.Atlas.Texture shadow)
    {
        for (var i = 0; i < count_; i++)
        {
            members_[i].DispShadow(shadow);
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
            if (Figure.Ready)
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
