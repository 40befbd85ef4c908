using QxUtil;

/// <summary>A line that was spoken.</summary>
/// <param name="Talker">As shown; empty for the narrator.</param>
/// <param name="Msg">With its marks.</param>
public sealed record NovelLogData(string Talker, string Msg);

/// <summary>All that was said so far, the newest at the end.</summary>
public sealed class NovelUILog
{
    /// <summary>The red of words on paper, as stories have it.</summary>
    public const string EMPHASIS = "#b4361e";

    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Adv);
    private readonly Qx.AePlayer ae_;
    private readonly Qx.AePlayer ae_bg_;
    private readonly Qx.AePlayer ae_title_;
    private readonly AeScrollArea scroll_ = ScrollList.Get<AeScrollArea>("AdvLogArea", "CanvasFit");
    private readonly AeScrollAreaElementAeList elm_ae_list_ = new();
    private Action? on_end_;
    private State state_;

    private enum State
    {
        NONE,
        LOAD,
        MAIN,
        CLOSE,
    }

    public NovelUILog()
    {
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.AdvLog, atlases);
        ae_bg_ = Loader.AePlayer.LoadAsync(Id.Ae.AdvLogBg, atlases);
        ae_title_ = Loader.AePlayer.LoadAsync(Id.Ae.AdvLogUpper, atlases);
        ae_.UnscaleTime = ae_bg_.UnscaleTime = ae_title_.UnscaleTime = true;
        scroll_.ScrollBarVisible(false);
    }

    public bool Ready => Qx.Loadable.AllReady(ae_, ae_bg_, ae_title_);

    public void Init() => scroll_.Init(ae_, AeId.AdvLog.ScrollArea);

    public void Open(List<NovelLogData> logs, Action? on_end)
    {
        on_end_ = on_end;
        Play("In", "Loop");
        scroll_.Clear();
        scroll_.Node.SetActive(true);
        scroll_.Visible = false;
        FindUtil.AsFirstSibling(scroll_.Node);
        elm_ae_list_.Clear();
        for (var i = 0; i < logs.Count; i++)
        {
            if (i > 0)
            {
                elm_ae_list_.Add(new NovelLogElementLine(atlas_));
            }
            if (logs[i].Talker.Length > 0)
            {
                elm_ae_list_.Add(new NovelLogElementTalker(atlas_, logs[i].Talker));
            }
            elm_ae_list_.Add(new NovelLogElementCell(atlas_, logs[i].Msg));
        }
        state_ = State.LOAD;
    }

    public void Update()
    {
        switch (state_)
        {
            case State.LOAD when elm_ae_list_.Ready:
                foreach (var element in elm_ae_list_.ElmAeList)
                {
                    element.Ae!.Play();
                    scroll_.Add(element.Ae, element.Width, element.Height);
                }
                scroll_.ScrollPos = 0;
                scroll_.Visible = true;
                state_ = State.MAIN;
                break;
            case State.MAIN when ae_title_[AeId.AdvLogUpper.BackButton].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Close();
                break;
            case State.CLOSE when ae_.EndFrame:
                state_ = State.NONE;
                var on_end = on_end_;
                on_end_ = null;
                on_end?.Invoke();
                break;
        }
    }

    public void Disp()
    {
        if (state_ != State.NONE)
        {
            ae_bg_.Disp();
            ae_.Disp();
            ae_title_.Disp();
        }
    }

    public void Delete()
    {
        ae_.Delete();
        ae_bg_.Delete();
        ae_title_.Delete();
        scroll_.Clear();
        scroll_.Node.SetActive(false);
        elm_ae_list_.Delete();
    }

    private void Close()
    {
        state_ = State.CLOSE;
        scroll_.Visible = false;
        scroll_.Node.SetActive(false);
        Play("Out", null);
    }

    private void Play(string section, string? next)
    {
        foreach (var ae in (ReadOnlySpan<Qx.AePlayer>)[ae_, ae_bg_, ae_title_])
        {
            ae.Loop = next != null;
            ae.Play(section, next);
        }
    }

    private sealed class NovelLogElementLine(Qx.Atlas atlas) : AeScrollAreaElementAe(Id.Ae.AdvLogLine, atlas, AeId.AdvLogLine.LineSize);

    private sealed class NovelLogElementTalker(Qx.Atlas atlas, string talker) : AeScrollAreaElementAe(Id.Ae.AdvLogTalker, atlas, AeId.AdvLogTalker.TalkerSize)
    {
        protected override void Init() => Ae![AeId.AdvLogTalker.TextName].String = talker;
    }

    private sealed class NovelLogElementCell(Qx.Atlas atlas, string msg) : AeScrollAreaElementAe(Id.Ae.AdvLogCell, atlas, AeId.AdvLogCell.LogSize)
    {
        private const float LINE_HEIGHT = 40;
        private const string EMPHASIS_ON_DARK = "#ff9a78";

        protected override void Init() => Ae![AeId.AdvLogCell.TextMain].String = msg.Replace(EMPHASIS, EMPHASIS_ON_DARK, StringComparison.OrdinalIgnoreCase);

        protected override void CalcSize(int size_layer)
        {
            base.CalcSize(size_layer);
            Height += LINE_HEIGHT * msg.LineCount();
        }
    }
}
