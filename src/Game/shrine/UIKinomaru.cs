using System.Globalization;
using QxUtil;
using static Id.SYSTEM_TEXT;
using Upper = AeId.MiyoruTopUpper;

/// <summary>The shrine: two boards at its gate tell the level and the requests left, below hangs one of three pages. Miyoi has a word for the first visit of a day.</summary>
public sealed class UIKinomaru : UITitled
{
    private readonly KinomaruBase[] ui_;        // by mode
    private KinomaruBase? ui_now_;
    private Mode mode_;
    private bool is_open_;
    private bool is_changing_;

    public UIKinomaru() => ui_ = [new UIKinomaruIntroduction(this), new UIKinomaruSelect(this), new UIKinomaruActive(this)];

    public enum Mode
    {
        Intro,
        Select,
        Active,
    }

    /// <summary>What there is to do: the running request, or the choice of one.</summary>
    public static Mode Work => UserData.Kinomaru.IsActive ? Mode.Active : Mode.Select;

    /// <summary>Points towards the next level.</summary>
    public AeLayerGauge Gauge { get; private set; } = null!;

    public (float X, float Y) GaugePos => (ae_[Upper.LvBarBase].X + ae_[Upper.LvBarBase].W / 2, ae_[Upper.LvBarBase].Y + ae_[Upper.LvBarBase].H / 2);

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_KINOMARU;

    /// <summary>The open page goes out with the screen.</summary>
    protected override bool IsFinished => base.IsFinished && (is_open_ || ui_now_ is null or { IsEnd: true });

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.MiyoruMission);
        ae_ = Part(Id.Ae.MiyoruTopUpper);
        ae_title_ = Part(Id.Ae.MiyoruTitle);
        Array.ForEach(ui_, page => Own(page).Load());
    }

    public override void Init() => ae_[Upper.LvBarGauge] = Gauge = new AeLayerGauge(ae_[Upper.LvBarGauge]);

    public override void DispIn()
    {
        base.DispIn();
        (is_open_, ui_now_, is_changing_) = (true, null, false);
        Setup();
    }

    public override void DispOut()
    {
        base.DispOut();
        is_open_ = false;
        if (ui_now_ is { IsEnd: false })
        {
            ui_now_.Close(null);
        }
    }

    public override void UpdateMain()
    {
        base.UpdateMain();
        Array.ForEach(ui_, static page => page.UpdateMain());
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            ui_now_?.Disp();
        }
    }

    public void ChangeMode(Mode mode)
    {
        if (is_open_ && !is_changing_)
        {
            is_changing_ = true;
            ui_now_!.Close(() => Show(mode));
        }
    }

    public void SetLevel(int lv) => ae_[Upper.TextLv].String = lv.ToString(CultureInfo.InvariantCulture);

    /// <summary>What stands on the boards.</summary>
    public void Setup()
    {
        var (shrine, levels) = (UserData.Kinomaru, MasterData.KinomaruLevel);
        var limit = MasterData.Constants[Id.CONSTANTS.KINOMARU_MISSION_DAY_LIMIT];
        var left = Math.Max(limit - shrine.OrderCnt, 0);
        ae_[Upper.TextOrder].String = left < 1 ? GameUtil.TextRed((left, limit).ToFraction()) : (left, limit).ToFraction();
        SetLevel(shrine.Lv);
        ae_[Upper.TextNote].String = GameUtil.Text(KINOMARU_RESET_TIME, MasterData.Constants[Id.CONSTANTS.DAY_START_TIME]);
        ae_[Upper.TextTerm].String = GameUtil.TermText(shrine.Finish, 0);
        var (begin, end) = (levels.GetPreExp(shrine.Lv), levels.GetPostExp(shrine.Lv));
        Gauge.Rate = end == begin ? 0 : (float)Math.Max(shrine.Point - begin, 0) / (end - begin);
    }

    protected override void UpdateUI()
    {
        if (is_changing_)
        {
            return;
        }
        if (ui_now_ == null)
        {
            is_changing_ = true;
            CallApi.RefreshShrine(Begin);
        }
        else if (mode_ == Mode.Intro || !Home.HomeEnable)
        {
            return;     // she is speaking, or there are good news
        }
        else if (ae_title_[AeId.MiyoruTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_[Upper.ListButton].Tap)
        {
            Go(Home.SubScene.KinomaruPossibility);
        }
        else if (ae_[Upper.HelpButton].Tap)
        {
            OpenHelp();
        }
    }

    private void Begin()
    {
        if (!is_open_)
        {
            return;
        }
        if (GameUtil.CheckDayOnce(new DateTime(SaveLoad.Data.KinomaruIntroTime)))
        {
            SaveLoad.Data.KinomaruIntroTime = GameUtil.NowTime.Ticks;
            SaveLoad.Save();
            Show(Mode.Intro);
            return;
        }
        Show(Work);
    }

    private void Show(Mode mode)
    {
        (mode_, ui_now_) = (mode, ui_[(int)mode]);
        ui_now_.Open(() =>
        {
            Setup();
            is_changing_ = false;
        });
    }
}
