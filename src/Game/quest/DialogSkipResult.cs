using Engine;
using QxUtil;
using static AeId.ResultWinSkip;
using static Id.SYSTEM_TEXT;

/// <summary>
/// What skipped battles gave: the player's experience counts up, the rewards appear one by one on pages of ten. It covers the screen like a place of
/// its own. The answer is part of the user data already.
/// </summary>
public sealed class DialogSkipResult : DialogBase
{
    private const int PAGE = 10;
    private const float FADE_TIME = 0.5f;
    private const float REWARD_WAIT_TIME = 0.05f;
    private const float REVEAL_TIME = 0.3f;
    private const float SMALL = 0.6f;       // an icon's size when it appears
    private const int GAUGE_FRAMES = 90;        // in which the gauge counts up, however much it is

    private static readonly int[] REWARD_LAYER = [Icon1, Icon2, Icon3, Icon4, Icon5, Icon6, Icon7, Icon8, Icon9, Icon10];

    private readonly Network.ApiBattleSkip.ResultData result_;
    private readonly (Network.Api.CommonRewardItemResultData Reward, bool IsBonus)[] rewards_;
    private readonly int page_max_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_bg_;
    private readonly Qx.AePlayer ae_bottom_;
    private readonly Qx.AePlayer ae_lap_item_;
    private readonly Qx.AePlayer[] ae_page_;        // the page that is shown and the one that comes
    private readonly Qx.AePlayer[] ae_icon_;        // those of the first page, then those of the second
    private UISwipePage? ui_swipe_;
    private GaugeAdder? gauge_adder_;
    private Sound.Player? se_gauge_;
    private Sound.Player? se_lvup_;
    private bool is_lv_up_;
    private int page_;
    private int cnt_;       // rewards that have appeared on the page
    private bool is_first_ = true;
    private bool skip_;
    private float timer_;
    private State state_ = State.Start;

    public DialogSkipResult(Network.ApiBattleSkip.ResultData result, Action? end_action)
        : base(end_action, null)
    {
        result_ = result;
        rewards_ = [.. (result.bonus ?? []).Select(static reward => (reward, true)), .. (result.drop ?? []).Select(static reward => (reward, false))];
        page_max_ = Math.Max(0, rewards_.Length - 1) / PAGE + 1;
        atlas_ = Borrow(Id.Atlas.ResultWin);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ResultWinSkip);
        ae_bottom_ = Part(Id.Ae.ResultWinSkipButton);
        ae_page_ = [Part(Id.Ae.ResultWinSkip), Part(Id.Ae.ResultWinSkip)];
        ae_bg_ = Part(Id.Ae.HomeBg, atlas_icon_);
        ae_lap_item_ = Part(Id.Ae.IconItem192, atlas_icon_);
        ae_icon_ = [.. Enumerable.Range(0, 2 * PAGE).Select(_ => Part(Id.Ae.IconItem192, atlas_icon_))];
        LoaderScreen.Out(LoaderScreen.Mode.Fade, FADE_TIME);
    }

    private enum State
    {
        None,       // a window is open
        Start,
        Fade,
        UserLv,
        RewardWait,
        RewardOpen,
        UserLvUp,
        Main,
        End,
    }

    protected override Qx.Layer DispLayer => Qx.Layer.MAIN;

    /// <summary>It comes and goes behind a fade.</summary>
    protected override bool IsFinished => true;

    public override void Delete()
    {
        base.Delete();
        se_gauge_?.Stop(0);
        se_lvup_?.Stop(0);
        (se_gauge_, se_lvup_) = (null, null);
    }

    protected override void DispIn() { }

    protected override void DispLoop() { }

    protected override void Disp()
    {
        using var layer = Qx.Graphic.On(DispLayer);
        ae_bg_.Disp();
        ae_?.Disp();
        ae_bottom_.Disp();
        ui_swipe_?.Disp();
    }

    protected override void UpdateUI()
    {
        ui_swipe_?.Main();
        if (ui_swipe_ is { IsSlide: true })
        {
            return;
        }
        switch (state_)
        {
            case State.Start when !LoaderScreen.IsBusy:
                LoaderScreen.In(LoaderScreen.Mode.Fade, FADE_TIME);
                Sound.Se.Play(Id.Se.JINGLE_001);
                ae_.Play("In", "Loop");
                ae_bottom_.Play("In", "Loop");
                Setup();
                state_ = State.Fade;
                break;
            case State.Fade when !LoaderScreen.IsBusy:
                se_gauge_ = Sound.Se.Play(Id.Se.SE_010_GaugeUp, loop: true);
                state_ = State.UserLv;
                break;
            case State.UserLv:
                CountUp();
                break;
            case State.RewardWait:
                skip_ |= GameUtil.DisplayTap;
                timer_ += Clock.DeltaTime;
                state_ = skip_ || timer_ >= REWARD_WAIT_TIME ? State.RewardOpen : State.RewardWait;
                break;
            case State.RewardOpen:
                timer_ = 0;
                state_ = RevealNext() ? State.RewardWait : State.UserLvUp;
                break;
            case State.UserLvUp when is_lv_up_:
                state_ = State.None;
                _ = new UserLvUpConfirm(UserData.Player.Lv, () => MasterData.NovelStories.AfterReadByPlayerLv(() => state_ = State.Main));
                break;
            case State.UserLvUp:
                state_ = State.Main;
                break;
            case State.Main:
                UpdateTaps();
                break;
            case State.End when !LoaderScreen.IsBusy:
                LoaderScreen.In(LoaderScreen.Mode.Fade, FADE_TIME);
                Sound.Se.Stop(FADE_TIME);
                state_ = State.None;
                Close(false);
                break;
        }
    }

    protected override void DispOut() { }

    private void CountUp()
    {
        gauge_adder_!.UpdateMain();
        if (GameUtil.DisplayTap)
        {
            gauge_adder_.Skip();
        }
        if (gauge_adder_.Done)
        {
            se_gauge_?.Stop(0);
            se_gauge_ = null;
            ui_swipe_!.Play();
            state_ = State.RewardWait;
        }
    }

    private void UpdateTaps()
    {
        (ae_[ArrowL].Visible, ae_[ArrowR].Visible) = (page_ > 0, page_ < page_max_ - 1);
        if (ae_[ArrowL].Tap || ae_[ArrowR].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            ui_swipe_!.SwipeExec(ae_[ArrowL].Tap ? UISwipePage.Direction.Left : UISwipePage.Direction.Right);
        }
        else if (ae_bottom_[AeId.ResultWinSkipButton.OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            LoaderScreen.Out(LoaderScreen.Mode.Fade, FADE_TIME);
            state_ = State.End;
        }
        else if (ae_[FrmNaka].Push && Array.FindIndex(REWARD_LAYER, layer => ae_page_[0][layer].LongTap) is >= 0 and var index && page_ * PAGE + index < rewards_.Length)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            state_ = State.None;
            var reward = rewards_[page_ * PAGE + index].Reward;
            RewardPop.OpenFor((Id.ITEM_TYPES)reward.type, reward.iid, ae_icon_[index], () => state_ = State.Main);
        }
    }

    /// <summary>Shows one more reward and turns the page after the tenth; false when all are there.</summary>
    private bool RevealNext()
    {
        if (cnt_ + page_ * PAGE >= rewards_.Length)
        {
            is_first_ = false;
            return false;
        }
        var icon = ae_icon_[cnt_];
        icon.Play();
        Tween.Start(SMALL, 1, REVEAL_TIME, Tween.OutBack, scale => icon.Scale = new(scale));
        cnt_++;
        if (cnt_ == PAGE && page_ < page_max_ - 1)
        {
            cnt_ = 0;
            ui_swipe_!.SwipeExec(UISwipePage.Direction.Right);
        }
        return true;
    }

    private void Setup()
    {
        var ae = ae_;
        ae[ArrowL].Visible = ae[ArrowR].Visible = false;
        IconUtil.IconTaskSet(ae_bg_[AeId.HomeBg.Bg], Loader.Atlas.LoadAsync(MasterData.Quest[UserData.Quest.QuestId].bg), false);
        ae_bg_.Play();
        ae[TextTitle].String = MasterData.TextSystem[RESULT_ITEM_LIST];
        SetupGauge(ae);
        SetupLapItem(ae);
        for (var i = 0; i < ae_icon_.Length; i++)
        {
            if (i % PAGE == 0)
            {
                ae_page_[i / PAGE].VisibleReset(false, false);
            }
            var layer = (Qx.AeLayerAe)ae_page_[i / PAGE][REWARD_LAYER[i % PAGE]];
            (layer.Visible, layer.ScaleFit, layer.Ae) = (true, false, ae_icon_[i]);
        }
        ui_swipe_ = new UISwipePage(ae_page_[0], ae_page_[1], ae[FrmNaka], null)
        {
            DragEnable = false,
            OnPlay = static page => page.Play("Loop", null),
            OnChange = side => Fill(1, Math.Clamp(page_ + side, 0, page_max_ - 1)),
            OnEnd = side =>
            {
                page_ = Math.Clamp(page_ + side, 0, page_max_ - 1);
                Fill(0, page_);
            },
        };
        Fill(0, page_);
    }

    private void SetupGauge(Qx.AePlayer ae)
    {
        var levels = MasterData.ExpPlayer;
        var (exp, add) = (result_.player?.exp ?? UserData.Player.Exp, result_.player?.add_exp ?? 0);
        var lv = levels.GetLevel(exp - add);
        is_lv_up_ = lv != UserData.Player.Lv;
        var gauge = new AeLayerGauge(ae[PlayerScrollbar]);
        ae[PlayerScrollbar] = gauge;
        ae[TextPlayerLv].String = GameUtil.Text(COMMON_LV, lv);
        var adder = new GaugeAdder(add, exp - add - levels.GetPreExp(lv), Span(lv), 1 + add / GAUGE_FRAMES);
        adder.DispUpdate = () =>
        {
            var is_highest = adder.GaugeLength == 0;
            ae[TextNextLv].String = is_highest ? "" : GameUtil.Text(RESULT_EXP_REMAIN, adder.RestNum);
            gauge.Rate = is_highest ? 1 : adder.Rate;
        };
        adder.OnGaugeFull = levels_up =>
        {
            se_lvup_?.Stop(0);      // a tap may end several levels at once
            se_lvup_ = Sound.Se.Play(Id.Se.SE_009_CharaLvup);
            ae[TextPlayerLv].String = GameUtil.Text(COMMON_LV, lv + levels_up);
            adder.GaugeLength = Span(lv + levels_up);
        };
        adder.DispUpdate();
        gauge_adder_ = adder;

        int Span(int level) => levels.GetPostExp(level) - levels.GetPreExp(level);
    }

    private void SetupLapItem(Qx.AePlayer ae)
    {
        var (item, needed) = UserData.Quest.LapItem;
        for (var layer = ItemFrmNaka; layer <= ItemComTexLT; layer++)
        {
            ae[layer].Visible = item >= 1;
        }
        ae[ItemOwn].Visible = ae[Icon11].Visible = ae[TextPossessionNum].Visible = item >= 1;
        ae[ItemNeed].Visible = ae[TextRequiredNum].Visible = item >= 1 && needed > 0;
        if (item >= 1)
        {
            ae[Icon11].AePlayer = ae_lap_item_;
            ae_lap_item_.Play();
            IconUtil.SetItemIcon(ae_lap_item_, atlas_icon_, item, -1);
            ae[TextPossessionNum].String = UserData.Item.GetQuantity(item).ToDispQty(true);
            ae[TextRequiredNum].String = needed.ToDispQty(true);
        }
    }

    /// <summary>While the rewards appear for the first time, their icons wait.</summary>
    private void Fill(int player, int page)
    {
        for (var i = 0; i < PAGE; i++)
        {
            var (icon, index) = (ae_icon_[player * PAGE + i], page * PAGE + i);
            icon.Stop();
            if (index < rewards_.Length)
            {
                IconUtil.SetRewardIcon(icon, atlas_icon_, rewards_[index].Reward);
                icon[AeId.IconItem192.Bonus].Visible = rewards_[index].IsBonus;
                if (!is_first_)
                {
                    icon.Play();
                }
            }
        }
    }
}
