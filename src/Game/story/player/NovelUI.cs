using QxUtil;

/// <summary>The frame of a story: the picture behind, the window with the words, and the menu that unfolds at the edge.</summary>
public sealed class NovelUI
{
    private const int RUBY_SIZE = 16;

    private static readonly int[] serif_layers_ =
    [
        AeId.Adv.TextName, AeId.Adv.TextMain1, AeId.Adv.TextMain2, AeId.Adv.TextMain3, AeId.Adv.MessageWin, AeId.Adv.Arrow1, AeId.Adv.Arrow2,
    ];

    private readonly Qx.AePlayer ae_ui_main_;
    private readonly Qx.AePlayer ae_ui_right_;
    private readonly Qx.AePlayer ae_ui_bg_;
    private readonly Qx.AePlayer? ae_ui_black_;     // only over another screen
    private readonly ValueObserve<bool> serif_visible_;
    private Qx.AeLayer? name_win_;      // the ground of the name
    private MENU_STATE menu_state_ = MENU_STATE.CLOSED;
    private bool is_leaving_;

    private enum MENU_STATE
    {
        CLOSE,
        CLOSED,
        OPEN,
        OPENED,
    }

    public NovelUI(bool simple)
    {
        Qx.Atlas[] atlases = [Loader.Atlas.LoadAsync(Id.Atlas.Adv), Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_ui_main_ = Loader.AePlayer.LoadAsync(Id.Ae.Adv, atlases);
        ae_ui_right_ = Loader.AePlayer.LoadAsync(Id.Ae.AdvUIRight, atlases);
        ae_ui_bg_ = Loader.AePlayer.LoadAsync(Id.Ae.AdvBg, atlases);
        ae_ui_black_ = simple ? Loader.AePlayer.LoadAsync(Id.Ae.DialogDitailBlack, Loader.Atlas.LoadAsync(Id.Atlas.Dialog)) : null;
        serif_visible_ = new(visible =>
        {
            Array.ForEach(serif_layers_, layer => ae_ui_main_[layer].Visible = visible);
            name_win_!.Visible = visible && LayerName.String.Length > 0;
        });
    }

    public bool Ready => Qx.Loadable.AllReady(ae_ui_main_, ae_ui_right_, ae_ui_bg_) && (ae_ui_black_ == null || Qx.Loadable.AllReady(ae_ui_black_));

    /// <summary>No button answers.</summary>
    public bool TapLock { get; set; }

    public bool VisibleSerif
    {
        get => serif_visible_.Value;
        set => serif_visible_.Value = value;
    }

    public Qx.AeLayer LayerBg1 => ae_ui_bg_[AeId.AdvBg.Bg1];

    public Qx.AeLayer LayerBg2 => ae_ui_bg_[AeId.AdvBg.Bg2];

    public Qx.AeLayer LayerName => ae_ui_main_[AeId.Adv.TextName];

    /// <summary>Who speaks; empty for the narrator.</summary>
    public string Name
    {
        get => LayerName.String;
        set
        {
            LayerName.String = value;
            name_win_!.Visible = VisibleSerif && value.Length > 0;
        }
    }

    public bool TapLog => CanTap(MENU_STATE.OPENED, AeId.AdvUIRight.LogButton);

    public bool TapSkip => CanTap(MENU_STATE.OPENED, AeId.AdvUIRight.SkipButton);

    public bool TapBtn => TapMenu || TapLog || TapClose || TapSkip;

    public bool Active
    {
        set
        {
            ae_ui_right_[AeId.AdvUIRight.MenuBtn].Active = value;
            ae_ui_right_[AeId.AdvUIRight.LogButton].Active = value;
            ae_ui_right_[AeId.AdvUIRight.SkipButton].Active = value;
            ae_ui_right_[AeId.AdvUIRight.CloseButton].Active = value;
        }
    }

    public bool EndFrameInOut => menu_state_ == MENU_STATE.CLOSED && ae_ui_main_.EndFrame && ae_ui_right_.EndFrame;

    public bool EndFrameCrossFade => ae_ui_bg_.EndFrame;

    private bool TapMenu => CanTap(MENU_STATE.CLOSED, AeId.AdvUIRight.MenuBtn);

    private bool TapClose => CanTap(MENU_STATE.OPENED, AeId.AdvUIRight.CloseButton);

    public void Init()
    {
        name_win_ = ae_ui_main_["NameWin"];
        serif_visible_.Value = false;
        ae_ui_main_.UpdatePos();
        ae_ui_main_.UnscaleTime = ae_ui_right_.UnscaleTime = ae_ui_bg_.UnscaleTime = true;
        var environment = ae_ui_main_[AeId.Adv.TextMain1].Environment!;
        environment.RubyMag = (float)RUBY_SIZE / environment.FontSize;
        for (var line = 2; line <= 3; line++)
        {
            GetTextLayer(line)!.Environment = environment;
        }
        if (ae_ui_black_ != null)
        {
            ae_ui_black_.UnscaleTime = true;
        }
    }

    public void In()
    {
        Play(ae_ui_main_, "In", false);
        Play(ae_ui_right_, "In", false);
    }

    public void Loop()
    {
        Play(ae_ui_main_, "Loop", true);
        Play(ae_ui_right_, "Loop", true);
        LoopBg();
        ae_ui_black_?.Play("In", "Loop");
    }

    /// <summary>An open menu folds in first, also one that is just opening.</summary>
    public void Out()
    {
        is_leaving_ = true;
        if (menu_state_ is MENU_STATE.OPEN or MENU_STATE.OPENED)
        {
            CloseMenu();
        }
        else if (menu_state_ == MENU_STATE.CLOSED)
        {
            Leave();
        }
    }

    public void CrossFade() => Play(ae_ui_bg_, "Crossfade", false);

    public void LoopBg() => Play(ae_ui_bg_, "Loop", true);

    public Qx.AeLayer? GetTextLayer(int line) => line switch
    {
        1 => ae_ui_main_[AeId.Adv.TextMain1],
        2 => ae_ui_main_[AeId.Adv.TextMain2],
        3 => ae_ui_main_[AeId.Adv.TextMain3],
        _ => null,
    };

    public void UpdateMenu()
    {
        switch (menu_state_)
        {
            case MENU_STATE.CLOSE when ae_ui_right_.EndFrame:
                menu_state_ = MENU_STATE.CLOSED;
                Play(ae_ui_right_, "Loop", true);
                if (is_leaving_)
                {
                    Leave();
                }
                break;
            case MENU_STATE.CLOSED when TapMenu:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Play(ae_ui_right_, "Open", false);
                menu_state_ = MENU_STATE.OPEN;
                break;
            case MENU_STATE.OPEN when ae_ui_right_.EndFrame:
                Play(ae_ui_right_, "Stay", true);
                menu_state_ = MENU_STATE.OPENED;
                break;
            case MENU_STATE.OPENED when TapClose:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                CloseMenu();
                break;
        }
    }

    public void DispBack() => ae_ui_bg_.Disp();

    public void DispBlack() => ae_ui_black_?.Disp();

    public void DispFront()
    {
        ae_ui_main_.Disp();
        ae_ui_right_.Disp();
    }

    public void Delete()
    {
        ae_ui_main_.Delete();
        ae_ui_right_.Delete();
        ae_ui_bg_.Delete();
        ae_ui_black_?.Delete();
        serif_visible_.Delete();
    }

    private static void Play(Qx.AePlayer ae, string section, bool loop)
    {
        ae.Loop = loop;
        ae.Play(section, null);
    }

    private bool CanTap(MENU_STATE state, int layer) => !TapLock && menu_state_ == state && ae_ui_right_[layer].Tap;

    private void CloseMenu()
    {
        Play(ae_ui_right_, "Close", false);
        menu_state_ = MENU_STATE.CLOSE;
    }

    private void Leave()
    {
        Play(ae_ui_main_, "Out", false);
        Play(ae_ui_right_, "Out", false);
        Play(ae_ui_bg_, "Out", false);
        if (ae_ui_black_ != null)
        {
            Play(ae_ui_black_, "Out", false);
        }
    }
}
