using QxUtil;

/// <summary>Shows what the player got as icons, five a page. The player already has it: nothing changes here.</summary>
public abstract class RewardPages : DialogBase
{
    private const int ICON_NUM_MAX = 5;

    private static readonly Id.Ae[] AE_ID = [Id.Ae.DialogPresent1, Id.Ae.DialogPresent2, Id.Ae.DialogPresent3, Id.Ae.DialogPresent4, Id.Ae.DialogPresent5];
    private static readonly string[] ICON_LAYER = ["Icon1", "Icon2", "Icon3", "Icon4", "Icon5"];

    private readonly int count_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer[] ae_icon_;
    private readonly Qx.AePlayer ae_last_;      // the last page may hold fewer icons
    private readonly int max_page_;
    private int now_page_ = 1;
    private State state_ = State.MAIN;

    private protected RewardPages(int count, Action? end_action)
        : base(end_action, null)
    {
        count_ = count;
        var last = Math.Max(0, count - 1);
        max_page_ = last / ICON_NUM_MAX + 1;
        atlas_ = Borrow(Id.Atlas.Dialog);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(AE_ID[Math.Min(last, ICON_NUM_MAX - 1)]);
        ae_last_ = Part(AE_ID[last % ICON_NUM_MAX]);
        ae_icon_ = [.. AE_ID.Select(_ => Part(Id.Ae.IconItem192, atlas_icon_))];
    }

    private enum State
    {
        NONE,       // the page turns
        MAIN,
    }

    protected override bool IsFinished => NowAe.EndFrame;

    private bool IsLastPage => now_page_ >= max_page_;

    private Qx.AePlayer NowAe => IsLastPage ? ae_last_ : ae_;

    protected override void DispIn()
    {
        PlayOnce("In");
        Setup();
        Sound.Se.Play(Id.Se.SE_008_GetItem);
    }

    protected override void DispLoop() => NowAe.Play("Loop", null);

    protected override void DispOut() => PlayOnce("Out");

    protected override void DispStop()
    {
        base.DispStop();
        ae_last_.Stop();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        ae_last_.Disp();
    }

    protected override void UpdateUI()
    {
        if (state_ == State.NONE)
        {
            return;
        }
        var is_skipped = NowAe["SkipButton"].Tap;
        if (!is_skipped && !GameUtil.DisplayTap)
        {
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        state_ = State.NONE;
        if (is_skipped || IsLastPage)
        {
            Close(false);
        }
        else
        {
            ae_.Play("Out", Turn);
        }
    }

    /// <summary>Shows one of them.</summary>
    private protected abstract void ShowIcon(int index, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon);

    /// <summary>What a page says besides.</summary>
    private protected virtual void Head(Qx.AePlayer ae) { }

    private void Turn()
    {
        ae_.Stop();
        now_page_++;
        NowAe.Play("In", "Loop");
        Setup();
        state_ = State.MAIN;
    }

    private void PlayOnce(string marker)
    {
        var ae = NowAe;
        ae.Play(marker, null);
        ae.LoopCount = 1;
    }

    private void Setup()
    {
        var ae = NowAe;
        ae["TextButton"].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_NEXT];
        ae["TextCenter"].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
        ae["TextSub"].String = MasterData.TextSystem[Id.SYSTEM_TEXT.PRESENT_SEND];
        ae["SkipButton"].Visible = ae["Button"].Visible = ae["TextButton"].Visible = !IsLastPage;
        ae["ButtonCenter"].Visible = ae["TextCenter"].Visible = IsLastPage;
        ae["TitleTitle"].Visible = false;
        Head(ae);
        for (var i = 0; i < ICON_NUM_MAX && ae.CheckLayerName(ICON_LAYER[i]); i++)
        {
            var index = (now_page_ - 1) * ICON_NUM_MAX + i;
            ae[ICON_LAYER[i]] = new Qx.AeLayerAe(ae_icon_[i]);
            if (index < count_)
            {
                ae_icon_[i].Play();
                ShowIcon(index, ae_icon_[i], atlas_icon_);
            }
            else
            {
                ae_icon_[i].Stop();
            }
        }
    }
}
