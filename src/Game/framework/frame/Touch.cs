using Engine;

namespace Qx;

/// <summary>
/// What the first two fingers do, in virtual units. Finger numbers are 0 and 1. Every question answers no while <see cref="Enable"/> is off.
/// </summary>
public static class Touch
{
    private static readonly Data[] data_ = new Data[Define.MAX_TOUCH];
    private static int count_;

    /// <summary>The one switch for everybody; windows and requests turn it off.</summary>
    public static bool Enable { get; set; } = true;

    private struct Data
    {
        public bool Push;
        public bool Edge;
        public bool Move;
        public bool End;
        public bool Canceled;           // it ends because the system took it away: neither a tap nor a flick
        public float X;
        public float Y;
        public float Dx;
        public float Dy;
        public float StartPointX;
        public float StartPointY;
        public float LongTapTime;       // seconds left until it counts as long
        public float Over;              // movement left until it no longer counts as held still
        public bool Flag;
        private bool push_;

        public void Set(in Engine.Touch touch)
        {
            var was_down = push_;
            push_ = touch.Phase is not (TouchPhase.ENDED or TouchPhase.CANCELED);
            Flag = true;
            Edge = !was_down && push_;
            End = was_down && !push_;
            Canceled = touch.Phase == TouchPhase.CANCELED;
            Push = was_down || push_;       // also in the frame of the release
            if (!Push)
            {
                Move = false;
                return;
            }
            var (x, y) = (touch.X, touch.Y);
            Graphic.ChangePositionOrginalToVirtual(ref x, ref y);
            Move = !Edge && (x != X || y != Y);
            (Dx, Dy) = (x - X, y - Y);
            (X, Y) = (x, y);
            if (Edge)
            {
                Dx = Dy = 0;
                (StartPointX, StartPointY) = (x, y);
                (LongTapTime, Over) = (Define.LONG_TAP_TIME, Define.TAP_OVER_LENGTH);
                return;
            }
            Over -= MathF.Abs(Dx) + MathF.Abs(Dy);
            LongTapTime -= Clock.UnscaledDeltaTime;
        }

        public void Clear()
        {
            Push = Edge = Move = End = false;
            (LongTapTime, Over) = (Define.LONG_TAP_TIME, Define.TAP_OVER_LENGTH);
        }
    }

    /// <summary>First step of every frame.</summary>
    public static void Update()
    {
        for (var no = 0; no < data_.Length; no++)
        {
            data_[no].Flag = false;
        }
        count_ = 0;
        var touches = Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.Finger < data_.Length)
            {
                count_ = System.Math.Max(count_, touch.Finger + 1);
                data_[touch.Finger].Set(touch);
            }
        }
        for (var no = 0; no < data_.Length; no++)
        {
            if (!data_[no].Flag)
            {
                data_[no].Clear();
            }
        }
        Pinch.Update();
    }

    /// <summary>The finger is down, or was released in this frame.</summary>
    public static bool Push(int no) => Enable && data_[no].Push;

    /// <summary>It went down in this frame.</summary>
    public static bool Edge(int no) => Enable && data_[no].Edge;

    public static bool Move(int no) => Enable && data_[no].Move;

    /// <summary>It was released in this frame.</summary>
    public static bool End(int no) => Enable && data_[no].End;

    /// <summary>Held still for long enough; stays so until the release.</summary>
    public static bool LongTap(int no) => Enable && data_[no].LongTapTime <= 0 && data_[no].Over > 0;

    public static float X(int no) => data_[no].X;

    public static float Y(int no) => data_[no].Y;

    public static float DeltaX(int no) => data_[no].Dx;

    public static float DeltaY(int no) => data_[no].Dy;

    public static float StartX(int no) => data_[no].StartPointX;

    public static float StartY(int no) => data_[no].StartPointY;

    /// <summary>One more than the highest finger present.</summary>
    public static int Count() => count_;

    /// <summary>Notches by which the wheel turned while the pointer was inside, up positive.</summary>
    public static float Wheel(float x, float y, float w, float h)
    {
        if (!Enable || Input.Wheel == 0)
        {
            return 0;
        }
        var (px, py) = Input.WheelPlace;
        Graphic.ChangePositionOrginalToVirtual(ref px, ref py);
        return new CenterBox(x, y, w, h).Has(px, py) ? Input.Wheel : 0;
    }

    /// <summary>Down, and now inside.</summary>
    public static bool CheckPush(float x, float y, float w, float h, int no) => Push(no) && Now(no, new CenterBox(x, y, w, h));

    public static bool CheckPush(Rect rect, int no) => Push(no) && Now(no, new CornerBox(rect));

    public static bool CheckPush(ref Position4 pos, int no) => Push(no) && Now(no, new Quad(pos));

    public static bool CheckPush(float x, float y, float r, int no) => Push(no) && Now(no, new Circle(x, y, r));

    /// <summary>Went down inside in this frame.</summary>
    public static bool CheckEdge(float x, float y, float w, float h, int no) => Edge(no) && Now(no, new CenterBox(x, y, w, h));

    public static bool CheckEdge(Rect rect, int no) => Edge(no) && Now(no, new CornerBox(rect));

    public static bool CheckEdge(ref Position4 pos, int no) => Edge(no) && Now(no, new Quad(pos));

    public static bool CheckEdge(float x, float y, float r, int no) => Edge(no) && Now(no, new Circle(x, y, r));

    /// <summary>Released inside after it went down inside and was held still.</summary>
    public static bool CheckTap(float x, float y, float w, float h, int no) => Released(no) && Still(no) && Both(no, new CenterBox(x, y, w, h));

    public static bool CheckTap(Rect rect, int no) => Released(no) && Still(no) && Both(no, new CornerBox(rect));

    public static bool CheckTap(ref Position4 pos, int no) => Released(no) && Still(no) && Both(no, new Quad(pos));

    public static bool CheckTap(float x, float y, float r, int no) => Released(no) && Still(no) && Both(no, new Circle(x, y, r));

    /// <summary>Down inside after it went down inside.</summary>
    public static bool CheckTapPush(float x, float y, float w, float h, int no) => Push(no) && Both(no, new CenterBox(x, y, w, h));

    public static bool CheckTapPush(Rect rect, int no) => Push(no) && Both(no, new CornerBox(rect));

    public static bool CheckTapPush(ref Position4 pos, int no) => Push(no) && Both(no, new Quad(pos));

    public static bool CheckTapPush(float x, float y, float r, int no) => Push(no) && Both(no, new Circle(x, y, r));

    /// <summary>Held still inside for long enough.</summary>
    public static bool CheckLongTap(float x, float y, float w, float h, int no) => LongTap(no) && CheckTapPush(x, y, w, h, no);

    public static bool CheckLongTap(Rect rect, int no) => LongTap(no) && CheckTapPush(rect, no);

    public static bool CheckLongTap(ref Position4 pos, int no) => LongTap(no) && CheckTapPush(ref pos, no);

    public static bool CheckLongTap(float x, float y, float r, int no) => LongTap(no) && CheckTapPush(x, y, r, no);

    /// <summary>Released anywhere after it moved away from inside.</summary>
    public static bool CheckFlick(float x, float y, float w, float h, int no) => Released(no) && !Still(no) && Start(no, new CenterBox(x, y, w, h));

    public static bool CheckFlick(Rect rect, int no) => Released(no) && !Still(no) && Start(no, new CornerBox(rect));

    public static bool CheckFlick(ref Position4 pos, int no) => Released(no) && !Still(no) && Start(no, new Quad(pos));

    public static bool CheckFlick(float x, float y, float r, int no) => Released(no) && !Still(no) && Start(no, new Circle(x, y, r));

    /// <summary>Down anywhere after it moved away from inside.</summary>
    public static bool CheckDrag(float x, float y, float w, float h, int no) => Push(no) && !Still(no) && Start(no, new CenterBox(x, y, w, h));

    public static bool CheckDrag(Rect rect, int no) => Push(no) && !Still(no) && Start(no, new CornerBox(rect));

    public static bool CheckDrag(ref Position4 pos, int no) => Push(no) && !Still(no) && Start(no, new Quad(pos));

    public static bool CheckDrag(float x, float y, float r, int no) => Push(no) && !Still(no) && Start(no, new Circle(x, y, r));

    /// <summary>All fingers up and the switch on, as at start-up.</summary>
    internal static void Reset()
    {
        Array.Clear(data_);
        (count_, Enable) = (0, true);
    }

    private static bool Released(int no) => End(no) && !data_[no].Canceled;

    private static bool Still(int no) => data_[no].Over > 0;

    private static bool Now<T>(int no, T shape) where T : struct, IShape => shape.Has(data_[no].X, data_[no].Y);

    private static bool Start<T>(int no, T shape) where T : struct, IShape => shape.Has(data_[no].StartPointX, data_[no].StartPointY);

    private static bool Both<T>(int no, T shape) where T : struct, IShape => Now(no, shape) && Start(no, shape);

    private interface IShape
    {
        bool Has(float x, float y);
    }

    private readonly struct CenterBox(float x, float y, float w, float h) : IShape
    {
        public bool Has(float px, float py) => px >= x - w / 2 && px <= x + w / 2 && py >= y - h / 2 && py < y + h / 2;
    }

    private readonly struct CornerBox(Rect rect) : IShape
    {
        public bool Has(float px, float py) => px >= rect.X && px <= rect.X + rect.W && py >= rect.Y && py < rect.Y + rect.H;
    }

    private readonly struct Quad(Position4 pos) : IShape
    {
        public bool Has(float px, float py) => pos.CheckHit(px, py);
    }

    private readonly struct Circle(float x, float y, float r) : IShape
    {
        public bool Has(float px, float py) => (x - px) * (x - px) + (y - py) * (y - py) <= r * r;
    }

    /// <summary>Two fingers: how their distance and their middle changed since the frame before.</summary>
    public static class Pinch
    {
        private static bool check_;
        private static float len_;
        private static float rx_;
        private static float x_;
        private static float ry_;
        private static float y_;
        private static float scale_ = 1;

        public static bool Check => Enable && check_;

        public static float Scale => scale_;

        public static float X => rx_;

        public static float Y => ry_;

        internal static void Update()
        {
            if (count_ <= 1)
            {
                check_ = false;
                return;
            }
            ref var a = ref data_[0];
            ref var b = ref data_[1];
            var len = MathF.Abs(b.X - a.X) + MathF.Abs(b.Y - a.Y);
            var (x, y) = ((a.X + b.X) / 2, (a.Y + b.Y) / 2);
            scale_ = check_ && len_ > 0 ? len / len_ : 1;
            (rx_, ry_) = check_ ? (x - x_, y - y_) : (0, 0);
            (check_, len_, x_, y_) = (true, len, x, y);
        }
    }
}
