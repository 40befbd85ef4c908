using QxUtil;

/// <summary>
/// What both growth screens share: a strip to choose from, a page with tab and title for each kind of step, and the texts that float over them.
/// </summary>
/// <typeparam name="T">What grows.</typeparam>
public abstract class UIStrength<T> : UITitled where T : HoldDataBase
{
    private readonly Frame frame_;
    private readonly Tab[] tabs_;      // by mode
    private IconStrip strip_ = null!;
    private StrengthBase<T>[] pages_ = [];          // by mode
    private Qx.AePlayer[] ae_titles_ = [];          // by mode
    private StatusUpText stats_text_ = null!;
    private GrowthSky sky_ = null!;
    private StrengthBase<T>? ui_now_;
    private bool is_leaving_;

    private protected UIStrength(Frame frame, Tab[] tabs) => (frame_, tabs_) = (frame, tabs);

    /// <summary>The page that is left may have sent what was still to be sent.</summary>
    protected override bool IsFinished => base.IsFinished && !(is_leaving_ && Network.System.Active);

    /// <summary>The page that is shown.</summary>
    protected int Page { get; set; }

    protected abstract T Selected { get; set; }

    protected abstract List<T> All { get; }

    /// <summary>The animation with the tabs.</summary>
    protected virtual Qx.AePlayer ae_tabs_ => ae_;

    /// <summary>The sky behind it.</summary>
    protected virtual Id.TIME Time => Id.TIME.DAYTIME;

    /// <summary>What the record needs to be shown has come.</summary>
    protected virtual bool IsComplete => true;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(frame_.Ae);
        sky_ = Own(new GrowthSky());
        ae_titles_ = Array.ConvertAll(tabs_, tab => Part(tab.Title));
        ae_title_ = ae_titles_[Page];
        strip_ = new IconStrip(List<AeScrollView>(frame_.Strip), frame_.BeginsAnew);
        stats_text_ = Own(new StatusUpText());
        pages_ = MakePages(stats_text_);
        foreach (var page in pages_)
        {
            Own(page).Load();
        }
    }

    public override void Delete()
    {
        base.Delete();
        ui_now_ = null;
    }

    public override void Init()
    {
        strip_.Init(ae_, frame_.StripArea, frame_.IconSize, frame_.ArrowUp, frame_.ArrowDown);
        Array.ForEach(pages_, static page => page.Init());
    }

    public override void DispIn()
    {
        base.DispIn();
        is_leaving_ = false;
        Reload();
        ae_title_.Play("In", "Loop");
    }

    public override void DispOut()
    {
        base.DispOut();
        sky_.Hide();
        stats_text_.Reset();
        ui_now_!.End();
        is_leaving_ = true;
    }

    public override void DispStop()
    {
        base.DispStop();
        sky_.Stop();
        ui_now_!.Ae.Stop();
    }

    public override void Disp()
    {
        if (Ready)
        {
            sky_.Disp();
        }
        base.Disp();
        if (Ready)
        {
            ui_now_?.Disp();
            stats_text_.Disp();
        }
    }

    /// <summary>Begins anew with the selected record, which a page has changed so far that tabs and strip look different.</summary>
    public void Reload()
    {
        strip_.Fill(All.Select(MakeIcon), Math.Max(0, All.IndexOf(Selected)));
        ShowPage();
    }

    /// <summary>After each step: other steps may have become possible, or none.</summary>
    public virtual void UpdateBadge()
    {
        strip_.Refresh();
        ShowBadges();
    }

    /// <summary>Of several help pages that belong to the screen.</summary>
    protected virtual int HelpOption => Page;

    protected abstract StrengthBase<T>[] MakePages(StatusUpText stats_text);

    protected abstract ElementBase MakeIcon(T record);

    protected override void UpdateUI()
    {
        if (IsComplete && !TakeTap())
        {
            ui_now_!.UpdateMain();
        }
    }

    /// <returns>The screen itself was meant, not its page.</returns>
    private bool TakeTap()
    {
        if (ae_title_[AeId.CardLvTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_[frame_.InfoButton].Tap)
        {
            Go(frame_.Info, Id.Se.SE_003_Cancel);       // that screen is one step back
        }
        else if (ae_[frame_.HelpButton].Tap)
        {
            OpenHelp(HelpOption);
        }
        else if (strip_.Step())
        {
            Selected = All[strip_.Selected];
            Setup();
        }
        else if (FindTab() is >= 0 and var tapped)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            if (tapped != Page)
            {
                Page = tapped;
                strip_.Center();
                Setup();
            }
        }
        else
        {
            return false;
        }
        return true;
    }

    protected virtual bool IsTabTapped(int button) => ae_[button].Tap;

    private int FindTab()
    {
        for (var i = 0; i < tabs_.Length; i++)
        {
            if (IsTabTapped(tabs_[i].Button))
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>The selected record comes onto the page.</summary>
    protected virtual void ShowPage()
    {
        ui_now_?.End();
        ui_now_?.Ae.Stop();
        for (var i = 0; i < tabs_.Length; i++)
        {
            ae_tabs_[tabs_[i].Button].Texture = atlas_[i == Page ? tabs_[i].Active : tabs_[i].Plain];
        }
        ShowBadges();
        sky_.Show(Time);
        ui_now_ = pages_[Page];
        ae_[frame_.PageArea].AePlayer = ui_now_.Ae;
        ui_now_.Start(Selected);
        ae_title_.Stop();
        ae_title_ = ae_titles_[Page];
        ae_title_.Play("Loop", null);
    }

    private void Setup()
    {
        stats_text_.Reset();
        ShowPage();
    }

    private void ShowBadges()
    {
        foreach (var tab in tabs_)
        {
            ae_tabs_[tab.Badge].Visible = ae_tabs_[tab.Button].Visible && tab.CanGrow(Selected);
        }
    }

    /// <summary>A kind of step: layers and pictures of its tab, the title of its page, and who can take it now.</summary>
    private protected readonly record struct Tab(int Button, int Badge, int Plain, int Active, Id.Ae Title, Func<T, bool> CanGrow);

    /// <summary>The animation around the pages, its layers, the screen that tells everything of the selected record, and whether a tap on its icon begins anew with it.</summary>
    private protected readonly record struct Frame(
        Id.Ae Ae, string Strip, int StripArea, int IconSize, int ArrowUp, int ArrowDown, int InfoButton, int HelpButton, int PageArea, Home.SubScene Info,
        bool BeginsAnew = false);
}
