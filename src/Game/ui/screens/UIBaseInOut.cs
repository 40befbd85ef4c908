using Engine;
using QxUtil;

/// <summary>A panel that comes in when opened, loops until closed, goes out, and tells its owner when each is over.</summary>
public abstract class UIBaseInOut : UIPanel
{
    private const int SECOND_CHANCE = 300;      // frames

    private readonly InOut in_out_;
    private Action? on_in_end_;
    private Action? on_out_end_;
    private long failed_ = -SECOND_CHANCE;      // the frame

    protected UIBaseInOut() => in_out_ = new InOut(() => Ready, () => IsFinished, Start, DispLoop, Step, DispStop);

    /// <summary>Closed: true until it is opened and again after the out animation.</summary>
    public bool IsEnd { get; set; } = true;

    public bool Active => ae_ is { Active: true };

    protected virtual int InSe => -1;

    protected virtual int OutSe => -1;

    /// <summary>The way in or out is over, or there is none.</summary>
    protected virtual bool IsFinished => ae_ is not { Active: true, EndFrame: false };

    public void Open(Action? on_in_end)
    {
        IsEnd = false;
        on_in_end_ = on_in_end;
        if (!Ready && !IsLoadRequest)
        {
            Load();
        }
        in_out_.Open();
    }

    public virtual void Close(Action? on_out_end)
    {
        on_out_end_ = on_out_end;
        DispOut();
        EndLists();
        PlaySe(OutSe);
        in_out_.Close();
    }

    public override void UpdateMain()
    {
        PreUpdate();
        if (!in_out_.Update())
        {
            return;
        }
        if (in_out_.IsMain)
        {
            Mistakes.Answer(on_in_end_);
            return;
        }
        Mistakes.Answer(on_out_end_);       // the next screen opens in it
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
        IsEnd = true;
    }

    public override void DispIn() => PlayOnce("In");

    public override void DispOut() => PlayOnce("Out");

    public virtual void DispLoop()
    {
        if (ae_ != null)
        {
            ae_.Play("Loop", null);
            ae_.Loop = true;
        }
    }

    public virtual void DispStop() => ae_?.Stop();

    public virtual void DispOutSe() { }

    protected virtual void PreUpdate() { }

    protected static void Go(Home.SubScene screen, Id.Se sound = Id.Se.SE_002_Decision)
    {
        Sound.Se.Play(sound);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
    }

    /// <summary>Leads home somebody who can't stay: no tap asked for it, so nothing sounds.</summary>
    public static void GoHome() => Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.Home, -1);

    /// <summary>Off to buy gems, from a window whose button has sounded already.</summary>
    public static void GoToGems() => Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.ShopExchange, -1);

    /// <summary>Asks before gems are spent. Who has too few is led to where one gets more.</summary>
    /// <param name="caption">Of the window.</param>
    /// <param name="text">The question; {0} is the price.</param>
    /// <param name="caution">A second, smaller line.</param>
    /// <param name="cost">In gems.</param>
    /// <param name="pay">Only who agrees and has them.</param>
    protected static void SpendGems(Id.SYSTEM_TEXT caption, Id.SYSTEM_TEXT text, string caution, int cost, Action pay)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new DialogConsume(MasterData.TextSystem[caption], GameUtil.Text(text, cost), caution, Id.CURRENCY_TYPE.CURRENCY, cost, () =>
        {
            if (UserData.Player.Currency >= cost)
            {
                pay();
                return;
            }
            var name = GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY);
            _ = new DialogLack(
                GameUtil.Text(Id.SYSTEM_TEXT.COM_LACK_ERROR_CAPTION, name), GameUtil.Text(Id.SYSTEM_TEXT.COM_LACK_ERROR_MSG, name), "", Id.CURRENCY_TYPE.CURRENCY, cost,
                GoToGems, null);
        }, null);
    }

    protected static void GoBack(Id.Se sound = Id.Se.SE_003_Cancel)
    {
        Sound.Se.Play(sound);
        Qx.SceneManager.BaseScene.Back();
    }

    /// <summary>Comes in and stays, however its last way out ended.</summary>
    protected static void PlayIn(Qx.AePlayer ae)
    {
        ae.LoopCount = 0;
        ae.Play("In", "Loop");
    }

    /// <summary>For a screen's other players, which go out with its own.</summary>
    protected static void PlayOut(Qx.AePlayer ae)
    {
        ae.Play("Out", null);
        ae.LoopCount = 1;
    }

    private void Step()
    {
        if (!Mistakes.Contain(this, static ui => ui.StepUI(), once: Clock.FrameCount - failed_ < SECOND_CHANCE))
        {
            BeginAnew();
        }
    }

    private void StepUI()
    {
        if (Prepare())
        {
            UpdateUI();
        }
    }

    private static void PlaySe(int se)
    {
        if (se > 0)
        {
            Sound.Se.Play((Id.Se)se);
        }
    }

    /// <summary>The step that failed may have left the panel waiting for something that never comes.</summary>
    private void BeginAnew()
    {
        failed_ = Clock.FrameCount;
        if (in_out_.IsMain)
        {
            on_in_end_ = null;
            in_out_.Open();
        }
    }

    private void Start()
    {
        InitOnce();
        BeginLists();
        DispIn();
        PlaySe(InSe);
    }

    private void PlayOnce(string marker)
    {
        if (ae_ != null)
        {
            ae_.Play(marker, null);
            ae_.LoopCount = 1;
        }
    }
}
