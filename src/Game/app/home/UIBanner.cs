using Engine;
using Left = AeId.HomeUILeft;

/// <summary>
/// The banner carousel: moves on by itself, follows the finger, settles on a page, and a tap runs the action of the banner shown. Page p stands
/// at p times the width of the window; past the last page comes the first again.
/// </summary>
public sealed class UIBanner : UIBaseInOut
{
    private const float FLICK_DELTA = 16;       // virtual units in the last frame
    private const float MOVE_TIME = 0.3f;
    private const float SLIDE_RATIO = 0.25f;        // of the width

    private readonly Qx.Mask mask_ = new();
    private Qx.AePlayer[] page_ae_ = [];
    private Qx.AePlayer[] banner_ae_ = [];
    private State state_;
    private Qx.Rect mask_rect_;     // by its centre
    private int page_max_;
    private int now_page_;
    private int last_page_;     // when the drag began
    private float pos_x_;
    private float pos_y_;
    private float origin_x_;
    private float timer_;
    private float start_x_;
    private float target_x_;
    private float slide_timer;
    private float speed_;       // of the finger, in units a frame
    private int change_seconds_;

    private enum State
    {
        None,
        Idle,
        Move,       // follows the finger
        AutoMove,       // slides by itself
    }

    /// <summary>How far a slide is, 0 to 1, after its share of the time.</summary>
    public Func<float, float> BannerCurve { get; set; } = static time => time;

    public int[] BannerData { get; private set; } = [];

    /// <summary>The window in which the banners pass.</summary>
    public Qx.AeLayer BannerArea => ae_[Left.BannerArea];

    public Qx.AeLayer PageArea => ae_[Left.BannerPageArea];

    public float BannerAllWidth => BannerArea.W * page_max_;

    public float PosX
    {
        get => pos_x_;
        set => Place(value);
    }

    public float PosY
    {
        get => pos_y_;
        set
        {
            pos_y_ = value;
            foreach (var ae in banner_ae_)
            {
                ae.Y = value;
            }
        }
    }

    public override void Load()
    {
        base.Load();
        state_ = State.None;
        atlas_ = Borrow(Id.Atlas.Home);
        ae_ = Part(Id.Ae.HomeUILeft);
        page_ae_ = new Qx.AePlayer[MasterData.Constants[Id.CONSTANTS.BANNER_PAGE_MAX]];
        banner_ae_ = new Qx.AePlayer[page_ae_.Length];
        change_seconds_ = MasterData.Constants[Id.CONSTANTS.BANNER_CHANGE_TIME];
        for (var i = 0; i < page_ae_.Length; i++)
        {
            page_ae_[i] = Part(Id.Ae.HomeBannerPage);
            banner_ae_[i] = Part(Id.Ae.HomeBanner);
        }
        Choose(false);
        foreach (var banner in BannerData)
        {
            Loader.Atlas.LoadAsync(MasterData.HomeBanner[banner].Banner);
        }
    }

    public override void Init()
    {
        now_page_ = 0;
        ae_.UpdatePos();
        ae_[Left.BadgeArea1].Visible = false;
        PosX = 0;
        UpdatePos();
        state_ = State.Idle;
    }

    public override void DispIn()
    {
        base.DispIn();
        foreach (var ae in page_ae_)
        {
            ae.Play("In", "Loop");
        }
        foreach (var ae in banner_ae_)
        {
            ae.Play("In", "Loop");
        }
    }

    public override void DispStop()
    {
        base.DispStop();
        foreach (var ae in page_ae_)
        {
            ae.Stop();
        }
        foreach (var ae in banner_ae_)
        {
            ae.Stop();
        }
    }

    public override void Disp()
    {
        if (page_max_ == 0 || !Active || !Ready)
        {
            return;
        }
        ae_.Disp();
        UpdatePos();
        foreach (var ae in page_ae_)
        {
            ae.Disp();
        }
        mask_.Start();
        mask_.Disp(Texture.White, mask_rect_.X, mask_rect_.Y, mask_rect_.W, mask_rect_.H, false);
        foreach (var ae in banner_ae_)
        {
            ae.Disp();
        }
        mask_.End();
    }

    /// <summary>Shows the active banners from the first one on; with <paramref name="is_ev"/> only those of events.</summary>
    public void Reload(bool is_ev)
    {
        if (!Ready)
        {
            return;
        }
        (state_, now_page_) = (State.Idle, 0);     // a slide to a banner that may be gone ends here
        Choose(is_ev);
        PosX = 0;
        for (var i = 0; i < page_ae_.Length; i++)
        {
            (page_ae_[i].Visible, banner_ae_[i].Visible) = (i < page_max_ && page_max_ > 1, false);
            page_ae_[i].Scale = banner_ae_[i].Scale = ae_.Scale;
        }
        ae_[Left.BannerArrowL].Visible = ae_[Left.BannerArrowR].Visible = page_max_ > 1;
        ae_[Left.BannerBack].Visible = ae_[Left.BannerFrame].Visible = page_max_ > 0;
        for (var i = 0; i < page_max_; i++)
        {
            var picture = banner_ae_[i][AeId.HomeBanner.Banner];
            IconUtil.IconTaskSet(picture, Loader.Atlas.LoadAsync(MasterData.HomeBanner[BannerData[i]].Banner), false);
        }
        Place(0);
    }

    /// <summary>Lights the dot of the page that is nearest, and gives it.</summary>
    public int UpdatePage()
    {
        var page = PageAt(pos_x_);
        for (var i = 0; i < page_max_; i++)
        {
            page_ae_[i][AeId.HomeBannerPage.BannerPageOn].Visible = i == page;
            page_ae_[i][AeId.HomeBannerPage.BannerPageOff].Visible = i != page;
        }
        return page;
    }

    public void UpdatePos()
    {
        var (area, page) = (BannerArea, PageArea);
        origin_x_ = area.X + area.W / 2;
        PosY = area.Y + area.H / 2;
        PosX = pos_x_;
        for (var i = 0; i < page_max_; i++)
        {
            page_ae_[i].X = page.X + page.W / 2 + page.W * (i - (page_max_ - 1) / 2f);
            page_ae_[i].Y = page.Y + page.H / 2;
        }
        UpdatePage();
        mask_rect_ = new Qx.Rect(origin_x_, pos_y_, area.W, area.H);
    }

    /// <summary>To the next page when <paramref name="delta_x"/> is negative, else to the one before.</summary>
    public void Slide(float delta_x)
    {
        slide_timer = 0;
        SlideTo(now_page_ + (delta_x < 0 ? 1 : -1));
    }

    /// <summary>Back to the middle of the page.</summary>
    public void Slide() => SlideTo(now_page_);

    public void BannerFunc(int banner_id)
    {
        var row = MasterData.HomeBanner[banner_id];
        GameUtil.ExecuteFunc((Id.FUNCTION_TYPE)row.function_type, row.value, row.opt, null, row.opt_str);
    }

    protected override void UpdateUI()
    {
        if (!Home.HomeEnable || page_max_ == 0)
        {
            return;
        }
        switch (state_)
        {
            case State.Idle:
                UpdateIdle();
                break;
            case State.Move when Qx.Touch.Push(0):
                Follow(Qx.Touch.DeltaX(0));
                break;
            case State.Move:
                Settle(Qx.Touch.X(0) - Qx.Touch.StartX(0));
                break;
            case State.AutoMove when BannerArea.Push:
                (state_, speed_) = (State.Move, 0);
                break;
            case State.AutoMove:
                timer_ += Clock.DeltaTime;
                if (timer_ <= MOVE_TIME)
                {
                    PosX = start_x_ + (target_x_ - start_x_) * BannerCurve(timer_ / MOVE_TIME);
                    break;
                }
                PosX = target_x_;       // first the place, then its page: a tap must run what is shown, also after a slow frame
                now_page_ = UpdatePage();
                state_ = State.Idle;
                break;
        }
    }

    private int PageAt(float x) => BannerArea.W > 0 ? (int)MathF.Round(x / BannerArea.W) : 0;

    private void UpdateIdle()
    {
        slide_timer += Clock.DeltaTime;
        if (BannerArea.Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            BannerFunc(BannerData[now_page_]);
        }
        else if (page_max_ < 2)
        {
            return;
        }
        else if (slide_timer > change_seconds_)
        {
            Slide(-1);
        }
        else if (BannerArea.Drag)
        {
            (state_, slide_timer, speed_) = (State.Move, 0, Qx.Touch.DeltaX(0));
            last_page_ = now_page_;
        }
        else if (ae_[Left.BannerArrowL].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Slide(-1);
        }
        else if (ae_[Left.BannerArrowR].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Slide(1);
        }
    }

    /// <summary>A finger that leaves without moving in that very frame still flicks.</summary>
    private void Follow(float delta_x)
    {
        speed_ = delta_x == 0 && Qx.Touch.End(0) ? speed_ : delta_x;
        PosX = pos_x_ - delta_x;
        now_page_ = UpdatePage();
    }

    /// <summary>The finger has gone.</summary>
    private void Settle(float way)
    {
        if (now_page_ != last_page_)
        {
            Slide();
        }
        else if (MathF.Abs(speed_) > FLICK_DELTA)
        {
            Slide(speed_);
        }
        else if (MathF.Abs(way) > SLIDE_RATIO * BannerArea.W)
        {
            Slide(way);
        }
        else
        {
            Slide();
        }
    }

    private void SlideTo(int page)
    {
        (target_x_, start_x_, timer_) = (BannerArea.W * page, pos_x_, 0);
        state_ = State.AutoMove;
    }

    /// <summary>More banners than cells: the first ones are shown.</summary>
    private void Choose(bool is_ev)
    {
        BannerData =
        [
            .. MasterData.HomeBanner.Values.Where(row => row.IsActive && (!is_ev || row.is_ev == 1) && GameUtil.LeadsSomewhere((Id.FUNCTION_TYPE)row.function_type, row.value)).OrderBy(static row => row.sort_id)
                .ThenBy(static row => row.id).Select(static row => row.id).Take(banner_ae_.Length),
        ];
        page_max_ = BannerData.Length;
    }

    private void Place(float x)
    {
        if (page_max_ == 0)
        {
            return;
        }
        var width = BannerArea.W;
        var page = PageAt(x);
        if (page >= page_max_)
        {
            x -= width * page_max_;
            page = 0;
        }
        else if (page < 0)
        {
            x += width * page_max_;
            page = page_max_ - 1;
        }
        pos_x_ = x;
        for (var i = 0; i < banner_ae_.Length; i++)
        {
            banner_ae_[i].Visible = false;
        }
        var middle = width * page - x + origin_x_;
        Show(page, middle);
        if (page_max_ > 1)
        {
            var next = (page + 1) % page_max_;
            var previous = (page + page_max_ - 1) % page_max_;
            Show(next, middle + width);
            if (previous != next || middle >= origin_x_)        // of two banners the other one stands where the row opens
            {
                Show(previous, middle - width);
            }
        }
    }

    private void Show(int page, float x) => (banner_ae_[page].X, banner_ae_[page].Visible) = (x, true);
}
