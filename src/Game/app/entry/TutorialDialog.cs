using System.Numerics;
using Engine;
using QxUtil;

/// <summary>The pages of an explanation beside their guide. Arrows, taps at the sides and swipes turn them; the last one brings the way out.</summary>
public sealed class TutorialDialog : DialogBase
{
    private const float DELTA_X = 10;       // the least speed of a swipe, in units a frame
    private const int GUIDE = 18001;
    private const float CAMERA_DEPTH = 71;      // between the backdrop and the dialog's own layer

    private readonly MasterTutorial.Items md_;
    private readonly MasterTutorialPage.Items[] pages_;
    private readonly Id.Atlas[] atlas_page_;
    private readonly ReplaceableObject r_spine_ = new();
    private Node? camera_;
    private readonly Qx.AePlayer ae_btn_;
    private State state_;
    private int idx_;

    private enum State
    {
        None,
        Load,       // the guide is on the way
        Main,
        Drag,
    }

    public TutorialDialog(Id.TUTORIAL_ID tutorial_id, Action? end_action)
        : base(end_action, null)
    {
        md_ = MasterData.Tutorial[(int)tutorial_id];
        pages_ = MasterData.TutorialPage.GetPages((int)tutorial_id);
        atlas_page_ = Array.ConvertAll(pages_, static page => page.pic);
        atlas_ = Borrow(Id.Atlas.Tutorial);
        ae_ = Part(Id.Ae.Tutorial);
        ae_btn_ = Part(Id.Ae.TutorialButtonSetting);
        ae_.UnscaleTime = ae_btn_.UnscaleTime = ae_black_!.UnscaleTime = true;      // battles stop the game's time meanwhile
        Array.ForEach(atlas_page_, page => Borrow(page));
    }

    protected override bool Black => true;

    public override void Delete()
    {
        base.Delete();
        r_spine_.ClearSpine(false);
        camera_?.Destroy();
        camera_ = null;
        Array.ForEach(atlas_page_, Loader.Atlas.Clear);
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Load when r_spine_.Idle:
                if (r_spine_.Ready)
                {
                    PlaceGuide(r_spine_.Spine!);
                }
                state_ = State.Main;
                break;
            case State.Main when ae_[AeId.Tutorial.ArrowL].Tap || ae_[AeId.Tutorial.TapAreaL].Tap:
                Sound.Se.Play(Id.Se.SE_004_Tap);
                Turn(-1);
                break;
            case State.Main when ae_[AeId.Tutorial.ArrowR].Tap || ae_[AeId.Tutorial.TapAreaR].Tap:
                Sound.Se.Play(Id.Se.SE_004_Tap);
                Turn(1);
                break;
            case State.Main when ae_[AeId.Tutorial.TutorialBannar].Drag && pages_.Length > 1:
                state_ = State.Drag;
                break;
            case State.Main when ae_btn_[AeId.TutorialButtonSetting.Button].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Close(false);
                break;
            case State.Drag when Qx.Touch.End(0) || !Qx.Touch.Push(0):
                state_ = State.Main;
                if (MathF.Abs(Qx.Touch.DeltaX(0)) > DELTA_X)
                {
                    Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                    Turn(Qx.Touch.DeltaX(0) < 0 ? 1 : -1);
                }
                break;
        }
    }

    protected override void DispIn()
    {
        base.DispIn();
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        ae_[AeId.Tutorial.Black].Visible = false;
        ae_btn_[AeId.TutorialButtonSetting.TextButton].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TUTORIAL_DIALOG_BTN];
        ae_[AeId.Tutorial.TextName].String = MasterData.NovelChara[GUIDE].name;
        ae_[AeId.Tutorial.TextMain].String = md_.text;
        idx_ = 0;
        camera_ = SpineCamera.Create(Qx.Layer.TUTORIAL_SPINE, CAMERA_DEPTH).Node;
        r_spine_.LoadChara<SpineObject>(MasterData.NovelChara[GUIDE].spine);
        ShowPage();
        state_ = State.Load;
    }

    protected override void DispOut()
    {
        base.DispOut();
        r_spine_.ClearSpine(false);
        if (ae_btn_.Active)
        {
            ae_btn_.Play("Out", null);
            ae_btn_.LoopCount = 1;
        }
    }

    protected override void DispStop()
    {
        base.DispStop();
        ae_btn_.Stop();
    }

    protected override void Disp()
    {
        using (Qx.Graphic.On(Qx.Layer.TOP))
        {
            ae_black_!.Disp();
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_.Disp();
        ae_btn_.Disp();
    }

    /// <summary>Behind the message window, with the feet at the lower edge of the screen.</summary>
    private void PlaceGuide(SpineObject guide)
    {
        var window = ae_[AeId.Tutorial.MsgWindow];
        guide.Trans!.Position = new Vector3(window.X + window.W / 2, -Qx.Define.DISP_H / 2f, 0);
        guide.Trans.Scale = new Vector3(MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.SPINE_SCALE] * 0.9f);
        guide.SetAnimation("smile_loop", true);
        guide.Hold(POSE.LEANS);
        guide.SkeletonAnim!.UnscaledTime = true;
        guide.SkeletonAnim.Step(0);
        guide.GameObj!.SetLayer((int)Qx.Layer.TUTORIAL_SPINE);
        r_spine_.Visible = true;
    }

    private void Turn(int step)
    {
        idx_ = Math.Clamp(idx_ + step, 0, pages_.Length - 1);
        ShowPage();
    }

    private void ShowPage()
    {
        var page = pages_[idx_];
        ae_[AeId.Tutorial.TextPage].String = (idx_ + 1, pages_.Length).ToFraction();
        ae_[AeId.Tutorial.TextTitle].String = page.text;
        if (!string.IsNullOrEmpty(page.text_explain))
        {
            ae_[AeId.Tutorial.TextExplanation].String = page.text_explain;
        }
        ae_[AeId.Tutorial.ArrowL].Visible = idx_ > 0;
        ae_[AeId.Tutorial.ArrowR].Visible = idx_ < pages_.Length - 1;
        IconUtil.IconTaskSet(ae_[AeId.Tutorial.TutorialBannar], Loader.Atlas.LoadAsync(page.pic), false);
        if (idx_ == pages_.Length - 1 && !ae_btn_.Active)
        {
            ae_btn_.Play("In", "Loop");
        }
    }
}
