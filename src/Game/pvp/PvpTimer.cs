using Engine;
using QxUtil;
using static AeId.PvPMainSlotGauge;
using static Home.SubScene;
using static Id.SYSTEM_TEXT;

/// <summary>The time to prepare for a ranked match, and only that: when it is up, the player is led back to the opponents. Whoever does something else ends it.</summary>
public sealed class PvpTimer : CommonBaseWindow, IPart
{
    private readonly Qx.AePlayer ae_ = Loader.AePlayer.LoadAsync(Id.Ae.PvPMainSlotGauge, [Loader.Atlas.LoadAsync(Id.Atlas.PvP), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    private readonly float timer_max_ = MasterData.Constants[Id.CONSTANTS.PVP_AUTO_RELOAD_TIME] * 60;       // seconds
    private readonly ValueObserve<int> seconds_;
    private AeLayerGauge? gauge_;
    private float timer_;

    public PvpTimer()
        : base(null, null)
        => seconds_ = new(seconds => ae_[TextTime].String = GameUtil.Text(PVP_TEAM_TIMER, seconds / 60, seconds % 60));

    public bool Ready => Qx.Loadable.AllReady(ae_);

    public bool IsActive { get; private set; }

    /// <summary>The player is still busy with the match: faces the opponent, sets up the party, or looks at one of its cards.</summary>
    private static bool IsPreparing => Home.GetCurrentSubScene() is PvpComfirm or PvpTeamSetting or TeamMainSelect or TeamSubSelect or CardDetail;

    public void Start()
    {
        if (gauge_ == null)
        {
            ae_[UpdateGauge] = gauge_ = new AeLayerGauge(ae_[UpdateGauge]);
        }
        timer_ = timer_max_;
        ae_.LoopCount = 0;
        ae_.Play("In", "Loop");
        IsActive = true;
    }

    public void Stop()
    {
        IsActive = false;
        if (ae_.Active)
        {
            ae_.Play("Out", null);
            ae_.LoopCount = 1;
        }
    }

    /// <summary>It stays in view, but nothing runs out any more.</summary>
    public void Pause() => IsActive = false;

    public override void Update()
    {
        if (IsActive && !IsPreparing)
        {
            Stop();
        }
        if (IsActive)
        {
            timer_ -= Clock.DeltaTime;
            if (timer_ <= 0)
            {
                IsActive = false;
                Popup.OkWindow.Create(MasterData.TextSystem[PVP_TEAM_TIMEUP_TITLE], MasterData.TextSystem[PVP_TEAM_TIMEUP_MSG], Leave);
            }
            seconds_.Value = Math.Max(0, (int)timer_);
            gauge_!.Rate = timer_ / timer_max_;
        }
        if (Ready)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.TOP);
            ae_.Disp();
        }
    }

    public override void Delete()
    {
        base.Delete();
        IsActive = false;
        ae_.Delete();
    }

    private void Leave()
    {
        Stop();
        Popup.System.Cancel();
        Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.PvpTop, -1);
    }
}
