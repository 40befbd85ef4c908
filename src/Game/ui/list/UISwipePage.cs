using Engine;

namespace QxUtil;

/// <summary>
/// Pages turned sideways inside an area: the page of now and the one beside it, both players of the owner. Sides are -1 for the page on
/// the left and +1 for the one on the right.
/// </summary>
public class UISwipePage(
    Qx.AePlayer now, Qx.AePlayer next, Qx.AeLayer area, Qx.AeLayer? ae_area,
    float delta_x = UISwipePage.SLIDE_DELTA, float slide_time = UISwipePage.SLIDE_TIME, float ratio = UISwipePage.SLIDE_RATIO)
{
    public const float SLIDE_DELTA = 16;
    public const float SLIDE_RATIO = 0.25f;
    public const float SLIDE_TIME = 0.3f;

    private State state_ = State.Idle;
    private float now_x_;
    private float next_x_;
    private float target_pos_;
    private float origin_pos_;
    private float timer_;
    private bool is_left_;
    private bool is_left_prev_;
    private bool is_change_;

    public enum Direction
    {
        Left,
        Right,
    }

    private enum State
    {
        Idle,
        Move,
        Slide,
    }

    public bool Enable { get; set; } = true;

    /// <summary>A finger may start a turn.</summary>
    public bool DragEnable { get; set; } = true;

    public bool Visible { get; private set; }

    public bool IsSlide => state_ != State.Idle;

    /// <summary>Sound of a turn; none below 1.</summary>
    public int SwipeSe { get; set; } = -1;

    public Action<int>? OnEnd { get; set; }

    /// <summary>The incoming page has come to that side: fill it.</summary>
    public Action<int>? OnChange { get; set; }

    public Action? OnReturn { get; set; }

    public Action<Qx.AePlayer>? OnPlay { get; set; }

    private int Side => is_left_ ? -1 : 1;

    public void Play()
    {
        Visible = true;
        Start(now);
        Embed(now);
    }

    public void Stop()
    {
        Visible = false;
        now.Stop();
        next.Stop();
    }

    public void SwipeExec(Direction direction)
    {
        if (!Enable)
        {
            return;
        }
        Embed(null);
        Swipe(direction);
        is_left_prev_ = is_left_;
        OnChange?.Invoke(Side);
        PlaceNext();
        StartNext();
    }

    public void Main()
    {
        if (!Enable || !Visible)
        {
            Embed(now);
            state_ = State.Idle;
            return;
        }
        switch (state_)
        {
            case State.Idle when DragEnable && area.Drag:
                Embed(null);
                state_ = State.Move;
                is_left_ = now_x_ > 0;
                is_left_prev_ = is_left_;
                OnChange?.Invoke(Side);
                now_x_ += Qx.Touch.DeltaX(0);
                PlaceNext();
                StartNext();
                break;
            case State.Idle when next.Active:
                next.Stop();
                break;
            case State.Move when Qx.Touch.Push(0):
                CheckSide();
                now_x_ += Qx.Touch.DeltaX(0);
                PlaceNext();
                break;
            case State.Move:
                Release();
                break;
            case State.Slide:
                Slide();
                break;
        }
    }

    public void Disp()
    {
        if (!Visible || ae_area?.AePlayer != null)
        {
            return;
        }
        using var clip = Qx.Clip.To(area.X + area.W / 2, area.Y + area.H / 2, area.W, area.H);
        now.X = now_x_;
        next.X = next_x_;
        now.Disp();
        next.Disp();
    }

    private void Start(Qx.AePlayer page)
    {
        if (OnPlay != null)
        {
            OnPlay(page);
        }
        else
        {
            page.Play();
        }
    }

    private void StartNext()
    {
        if (!next.Active)
        {
            Start(next);
        }
    }

    private void Embed(Qx.AePlayer? page)
    {
        if (ae_area != null)
        {
            ae_area.AePlayer = page;
        }
    }

    private void PlaceNext() => next_x_ = now_x_ + Side * area.W;

    private void CheckSide()
    {
        is_left_ = now_x_ > 0;
        if (is_left_ != is_left_prev_)
        {
            OnChange?.Invoke(Side);
        }
        is_left_prev_ = is_left_;
    }

    private void Swipe(Direction direction)
    {
        is_left_ = direction == Direction.Left;
        target_pos_ = is_left_ ? area.W : -area.W;
        is_change_ = true;
        if (SwipeSe >= 1)
        {
            Sound.Se.Play((Id.Se)SwipeSe);
        }
        StartSlide();
    }

    private void StartSlide()
    {
        origin_pos_ = now_x_;
        timer_ = 0;
        state_ = State.Slide;
    }

    /// <summary>A flick, or a drag far enough, turns the page; anything less lets it slide back.</summary>
    private void Release()
    {
        var last = Qx.Touch.DeltaX(0);
        var way = Qx.Touch.X(0) - Qx.Touch.StartX(0);
        if (Math.Abs(last) > delta_x)
        {
            Swipe(last <= 0 ? Direction.Right : Direction.Left);
        }
        else if (Math.Abs(way) > area.W * ratio)
        {
            Swipe(way <= 0 ? Direction.Right : Direction.Left);
        }
        else
        {
            is_left_ = way > 0;
            target_pos_ = 0;
            is_change_ = false;
            StartSlide();
        }
    }

    private void Slide()
    {
        if (now_x_ != 0)        // at rest both sides are as good: the turn has chosen its own
        {
            CheckSide();
        }
        if (timer_ < slide_time)
        {
            timer_ += Clock.DeltaTime;
            var t = Math.Min(timer_ / slide_time, 1);
            now_x_ = origin_pos_ + (target_pos_ - origin_pos_) * t * t * (3 - 2 * t);
            PlaceNext();
            return;
        }
        now_x_ = 0;
        next_x_ = area.W;
        state_ = State.Idle;
        if (is_change_)
        {
            OnEnd?.Invoke(Side);
        }
        else
        {
            OnReturn?.Invoke();
        }
        Embed(now);
    }
}
