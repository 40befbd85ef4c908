using Engine;

/// <summary>The leaders of a hunt after it: they walk about beside what they found, or rest.</summary>
public sealed class HuntParty
{
    private const float SIZE = 0.33f;               // of the figures in menus
    private const float STROLL = 75;                // units a second
    private const float APART = 120;                // each keeps to their side
    private const float LANE = 9;                   // the next one stands that much nearer

    // Where somebody does what, and for how many seconds.
    private static readonly Act[] FIND = [new(-60, "search", 4.8f), new(-90, "win", 1.6f), new(-110, "idle_loop", 2.4f)];
    private static readonly Act[] REST = [new(-70, "rest", 6.4f), new(-60, "idle_loop", 2.4f)];

    private readonly Member[] members_ = [.. Enumerable.Range(0, LeaderBonus.LEADERS).Select(static _ => new Member())];
    private Act[] acts_ = FIND;
    private int count_;
    private Node? camera_;

    private readonly record struct Act(float X, string Motion, float Seconds);

    /// <param name="cards">Who they are.</param>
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

    /// <summary>Who leads a hunt and is still there. The one who spoke at the departure comes first.</summary>
    public static CardData[] LeadersOf(Network.Api.CommonResultTreasureHuntData hunt)
    {
        CardData[] leaders = [.. (hunt.leaders ?? []).Select(static uid => UserData.Card.Find(uid)).OfType<CardData>().OrderByDescending(static card => card.UID == SaveLoad.Data.TreasureHuntSD)];
        return leaders.Length > 0 ? leaders : [.. UserData.Card.Values.Take(1)];
    }

    public void LookAround() => Live(FIND);

    public void Rest() => Live(REST);

    private void Live(Act[] acts)
    {
        acts_ = acts;
        for (var i = 0; i < members_.Length; i++)
        {
            (members_[i].Act, members_[i].Left) = (i * 2 % acts_.Length, acts_[i * 2 % acts_.Length].Seconds);
        }
    }

    /// <param name="x">The middle of where they are.</param>
    /// <param name="y">Their ground.</param>
    public void Step(float x, float y)
    {
        for (var i = 0; i < members_.Length; i++)
        {
            members_[i].Live(acts_, (1 - i) * APART);
            members_[i].Show(x, y - i * LANE, i);
        }
    }

    /// <summary>Their shadows; they themselves are drawn over them.</summary>
    public void DispBelow(Qx.Atlas atlas)
    {
        for (var i = 0; i < count_; i++)
        {
            members_[i].DispShadow(atlas[AtlasId.TreasureHunt.Shadow]);
        }
    }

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
            if (Walk(act.X + side))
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
        private bool Walk(float target)
        {
            var (way, step) = (target - X, STROLL * Clock.DeltaTime);
            if (Math.Abs(way) <= step)
            {
                X = target;
                return false;
            }
            X += Math.Sign(way) * step;
            (Motion, IsLeft) = ("walk", way < 0);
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
            if (spine.FlipX != IsLeft)
            {
                spine.FlipX = IsLeft;
            }
        }
    }
}
