using Engine;
using QxUtil;
using static Id.SYSTEM_TEXT;
using Arrow = AeId.GachaTopArrow;
using Upper = AeId.GachaTopUpper;

/// <summary>The lotteries on offer, one page each, before a folding screen out of which somebody steps. New players make their first draw here.</summary>
public sealed class UIGachaTop : UITitled
{
    private const int BUTTONS = 4;
    private const float SWIPE = 30;     // units in the frame of the release
    private const float FIRST_LOOK = 0.5f;      // seconds before somebody new is told anything

    private static int select_gacha_id_ = -1;       // the next visit begins there

    private readonly List<GachaData> gacha_list_ = [];
    private readonly List<GachaBase> pages_ = [];
    private readonly List<Id.Atlas> picture_ids_ = [];
    private int[] end_gacha_ids_ = [];
    private Qx.AePlayer ae_obj_ = null!;
    private Qx.AePlayer ae_upper_ = null!;
    private Qx.AePlayer ae_wipe_ = null!;
    private Qx.AePlayer ae_page_ = null!;
    private Qx.AePlayer ae_tutorial_ = null!;
    private Qx.AePlayer[] ae_buttons_ = [];
    private Qx.AePlayer[] ae_dots_ = [];
    private GachaBase? now_;
    private State state_;
    private int index_;
    private float look_seconds_;

    private enum State
    {
        None,           // a page turns, or something is explained
        Start,          // behind closed doors, until the pictures are there
        Main,
        Drag,
        Tutorial,       // waits for the first draw of all
    }

    /// <summary>Somebody new can't leave before the first draw of all.</summary>
    private bool IsFirstDraw => !UserData.Flags[Id.FLAGS.TUTORIAL_GACHA] && now_!.Gacha.Md.type == Id.GACHA_TYPE.TUTORIAL_GACHA;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Gacha);
        ae_ = Part(Id.Ae.GachaTopArrow);
        ae_title_ = Part(Id.Ae.GachaTitle);
        ae_upper_ = BarPart(Id.Ae.GachaTopUpper);
        ae_bg_ = Part(Id.Ae.GachaTopBg);
        ae_obj_ = Part(Id.Ae.GachaTopObj);
        ae_wipe_ = Part(Id.Ae.GachaWipe);
        ae_page_ = Part(Id.Ae.GachaTop);
        ae_tutorial_ = Part(Id.Ae.GachaTutorial);
        ae_buttons_ = [.. Enumerable.Range(0, BUTTONS).Select(_ => Part(Id.Ae.GachaTopButton))];
        ae_dots_ = [.. Enumerable.Range(0, MasterData.Constants[Id.CONSTANTS.GACHA_PAGE_MAX]).Select(_ => Part(Id.Ae.GachaTopPage))];
    }

    public override void DispIn()
    {
        base.DispIn();
        gacha_list_.Clear();
        gacha_list_.AddRange(UserData.Gacha.Values.Where(static gacha => gacha.IsActive).OrderBy(static gacha => gacha.Md.sort_id));
        index_ = Math.Max(0, gacha_list_.FindIndex(static gacha => gacha.GachaId == select_gacha_id_));
        if (gacha_list_.FindIndex(static gacha => gacha.GachaId == UserData.Gacha.JumpGachaId) is >= 0 and var jump)
        {
            (index_, UserData.Gacha.JumpGachaId) = (jump, -1);
        }
        if (!UserData.Flags[Id.FLAGS.TUTORIAL_GACHA] && gacha_list_.FindIndex(static gacha => gacha.Md.type == Id.GACHA_TYPE.TUTORIAL_GACHA) is >= 0 and var first)
        {
            index_ = first;     // by whatever way somebody new comes
        }
        foreach (var gacha in gacha_list_)
        {
            pages_.Add(GachaBase.Create(gacha.GachaId, atlas_));
            picture_ids_.AddRange([gacha.Md.bg, gacha.Md.obj]);
        }
        picture_ids_.ForEach(static id => Loader.Atlas.LoadAsync(id));
        ae_wipe_.Play("Out", null);
        (ae_wipe_.LoopCount, ae_wipe_.Pause) = (1, true);
        CheckGachaEnd();
        state_ = State.Start;
    }

    public override void DispOut()
    {
        base.DispOut();
        now_?.DispOut();
        Array.ForEach(ae_dots_, static dot => dot.Stop());
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_page_.Stop();
        ae_obj_.Stop();
        ae_wipe_.Stop();
        ae_tutorial_.Stop();
        DropPages();
    }

    public override void Delete()
    {
        base.Delete();
        DropPages();
        (ae_buttons_, ae_dots_) = ([], []);
    }

    public override void Disp()
    {
        base.Disp();
        if (!Ready)
        {
            return;
        }
        using (Qx.Graphic.On(Qx.Layer.BACK))
        {
            ae_obj_.Disp();
        }
        now_?.Disp();
        foreach (var dot in ae_dots_)
        {
            dot.Disp();
        }
        ae_tutorial_.Disp();
        ae_wipe_.Disp();
    }

    protected override void UpdateUI()
    {
        Home.HomeEnable &= state_ != State.Start;
        if (state_ != State.Tutorial)
        {
            now_?.UpdateMain();
        }
        switch (state_)
        {
            case State.Start when !Network.System.Active && picture_ids_.TrueForAll(static id => Loader.Atlas.LoadAsync(id).Settled):
                Begin();
                break;
            case State.Main when IsFirstDraw:
                look_seconds_ += ae_wipe_.Active ? 0 : Clock.UnscaledDeltaTime;
                if (look_seconds_ >= FIRST_LOOK)
                {
                    state_ = State.None;
                    _ = new TutorialDialogFlow(Id.TUTORIAL_ID.TUTORIAL_GACHA_START, PointToDraw);
                }
                break;
            case State.Main:
                UpdateTaps();
                break;
            case State.Drag when !Qx.Touch.Push(0):
                state_ = State.Main;
                if (MathF.Abs(Qx.Touch.DeltaX(0)) > SWIPE)
                {
                    Turn(Qx.Touch.DeltaX(0) < 0 ? 1 : -1, Id.Se.SE_005_WindowPopup);
                }
                break;
            case State.Tutorial when now_!.TutorialTap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                PlayOut(ae_tutorial_);
                state_ = State.None;
                UserData.Gacha.IsTutotial = true;
                GachaDraw.Send(now_.Gacha, 0);
                break;
        }
    }

    private void UpdateTaps()
    {
        if (ae_title_[AeId.GachaTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_[Arrow.ArrowR].Tap || ae_[Arrow.TapAreaR].Tap)
        {
            Turn(1, Id.Se.SE_002_Decision);
        }
        else if (ae_[Arrow.ArrowL].Tap || ae_[Arrow.TapAreaL].Tap)
        {
            Turn(-1, Id.Se.SE_002_Decision);
        }
        else if (ae_upper_[Upper.GachaListButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogGachaBanner(gacha_list_, Show);
        }
        else if (GameUtil.DisplayDrag)
        {
            state_ = State.Drag;
        }
    }

    /// <summary>What is left of the points of ended lotteries becomes something else.</summary>
    private void CheckGachaEnd()
    {
        end_gacha_ids_ = [];
        if (!UserData.Gacha.IsGachaPtCheck)
        {
            return;
        }
        UserData.Gacha.IsFirst = false;
        WebUtility.Connect(new Network.ApiGachaPointCheck(), result =>
        {
            end_gacha_ids_ = result.gacha_ids ?? [];
            foreach (var gacha in UserData.Gacha.Values)
            {
                gacha.IsGachaPtCheck &= !end_gacha_ids_.Contains(gacha.GachaId);
            }
            UserData.SetData(result.receive);
            UserData.SetData(result.reduce);
        });
    }

    private void Begin()
    {
        (state_, Home.HomeEnable) = (State.None, true);
        if (gacha_list_.Count == 0)
        {
            Popup.OkWindow.Create(MasterData.TextSystem[GACHA_NONE_DIALOG_CAPTION], MasterData.TextSystem[GACHA_NONE_DIALOG_MSG], static () => Qx.SceneManager.BaseScene.Back());
            return;
        }
        ae_wipe_.Pause = false;
        ShowPage();
        (Home.HomeEnable, look_seconds_) = (!IsFirstDraw, 0);
        if (end_gacha_ids_ is [var ended, ..] && MasterData.Gacha.ContainsKey(ended))
        {
            var row = MasterData.Gacha[ended];
            var becomes = GameUtil.GetItemTypeName(row.pt_item_type_id, row.pt_item_id);
            Popup.OneWindow.Create(
                MasterData.TextSystem[GACHA_END_DIALOG_CAPTION], GameUtil.Text(GACHA_END_DIALOG_MSG, row.name, becomes), UserText.Get(Id.USER_TEXT.OK), null,
                GameUtil.Text(GACHA_END_DIALOG_MSG2, becomes));
        }
    }

    private void Turn(int step, Id.Se sound)
    {
        Sound.Se.Play(sound);
        Show((index_ + step + gacha_list_.Count) % gacha_list_.Count);
    }

    private void Show(int index)
    {
        index_ = index;
        state_ = State.None;
        now_!.Close(ShowPage);
    }

    private void ShowPage()
    {
        var gacha = gacha_list_[index_];
        select_gacha_id_ = gacha.GachaId;
        Home.ChangeCurrency(gacha.GachaId);
        ae_bg_[AeId.GachaTopBg.Picture].Texture = Loader.Atlas.LoadAsync(gacha.Md.bg) is { Ready: true } bg ? bg[0] : null;
        ae_obj_[AeId.GachaTopObj.Picture].Texture = Loader.Atlas.LoadAsync(gacha.Md.obj) is { Ready: true } obj ? obj[0] : null;
        ae_obj_.Play();
        ae_obj_.Loop = false;
        ShowDots();
        now_ = pages_[index_];
        now_.Setup(ae_page_, ae_buttons_);
        now_.Open(() => state_ = State.Main);
    }

    private void ShowDots()
    {
        var (area, count) = (ae_upper_[Upper.GachaPageArea], Math.Min(gacha_list_.Count, ae_dots_.Length));
        ae_upper_.UpdatePos();
        for (var i = 0; i < count; i++)
        {
            var dot = ae_dots_[i];
            (dot.X, dot.Y) = (area.X + area.W / 2 + area.W * (i - (count - 1) / 2f), area.Y + area.H / 2);
            dot[AeId.GachaTopPage.PageOn].Visible = i == index_;
            dot[AeId.GachaTopPage.PageOff].Visible = i != index_;
            dot.Play();
        }
        ae_upper_[Upper.TextPage].String = (index_ + 1, gacha_list_.Count).ToFraction();
    }

    private void PointToDraw()
    {
        ae_tutorial_.Play("In", "Loop");
        state_ = State.Tutorial;
    }

    private void DropPages()
    {
        now_ = null;
        pages_.ForEach(static page => page.Delete());
        pages_.Clear();
        picture_ids_.ForEach(static id => Loader.Atlas.Clear(id));
        picture_ids_.Clear();
    }
}
