using System.Numerics;
using Engine;
using QxUtil;
using static AeId.EventExchange;
using static Id.SYSTEM_TEXT;

/// <summary>
/// The lucky board of an early-month event: a set of four sheets whose lots the player turns for the event's items, one by one under a finger or
/// all at once. What lies behind them the server draws.
/// </summary>
public sealed class UIEventEarlyExchange : UIEventPlace
{
    private const int SHEETS = 4;
    private const int CELLS = EventEarlySheets.SHEET_REWARD_NUM;
    private const float ICON_SIZE = 128;

    // seconds of the reveal
    private const float NEXT = 0.1f;
    private const float COVER = 0.3f;
    private const float RARE = 1;
    private const float PAUSE = 1;

    private const float FIGURE_SIZE = 1.2f;

    private static readonly int[] ICON =
    [
        ItemIcon1, ItemIcon2, ItemIcon3, ItemIcon4, ItemIcon5, ItemIcon10, ItemIcon9, ItemIcon8, ItemIcon7, ItemIcon6, ItemIcon15, ItemIcon14, ItemIcon13,
        ItemIcon12, ItemIcon11, ItemIcon20, ItemIcon19, ItemIcon18, ItemIcon17, ItemIcon16, ItemIcon25, ItemIcon24, ItemIcon23, ItemIcon22, ItemIcon21,
    ];

    private static readonly ToggleButton[] TABS =
    [
        new(SheetButton1, 0, nameof(AtlasId.Events.Sheet1)), new(SheetButton2, 1, nameof(AtlasId.Events.Sheet2)),
        new(SheetButton3, 2, nameof(AtlasId.Events.Sheet3)), new(SheetButton4, 3, nameof(AtlasId.Events.Sheet4)),
    ];

    private readonly List<int> index_list_ = [];        // the cells of this sheet that are being opened
    private readonly ShopKeeper keeper_ = new(POSE.SHOWS, appear: ReplaceableObject.FADE_TIME, leave: ReplaceableObject.FADE_TIME) { Interrupts = true };       // the board waits for her
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer[] ae_icon_ = [];
    private Qx.AePlayer[] ae_ef_ = [];      // the lots that cover the icons
    private List<EventEarlySheets.ScratchData> reward_list_ = [];
    private EventEarlySheets? early_data_;      // none until the server has told
    private Qx.Atlas[] pictures_ = [];      // of all that may lie behind the lots, so that it is there when they are turned
    private Network.Api.CommonRewardItemResultData[]? add_present_;
    private Sound.Player? se_;
    private State state_;
    private int sheet_no_;
    private int available_cnt_;
    private int temp_item_cnt_;     // held, without what the chosen cells will cost
    private int cost_;
    private float base_scale_ = 1;
    private float reveal_seconds_ = -1;     // since the first cell was turned; below zero while none is

    private enum State
    {
        Load,       // the keeper is on the way
        Main,
        Swipe,      // a finger chooses cells
        OpenWait,   // cells are being turned
    }

    protected override int EventId => UserData.Event.EarlyEventId;

    private MasterEventEarly.Items EarlyMd => MasterData.EventEarly[EventId];

    private int Affordable => cost_ == 0 ? 0 : temp_item_cnt_ / cost_;

    private int Closed => reward_list_.Count(static cell => !cell.IsOpen);

    private bool IsOnTime => !MasterData.EventSchedule.ContainsKey(Event.TradeSchedule) || MasterData.EventSchedule[Event.TradeSchedule].IsActive;

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.EventExchange);
        ae_title_ = Part(Id.Ae.EventExchangeTitle);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_icon_ = Array.ConvertAll(ICON, _ => Part(Id.Ae.IconItem128, atlas_icon_));
        ae_ef_ = Array.ConvertAll(ICON, _ => Part(Id.Ae.ExchangeListItem, atlas_));
        Own(keeper_);
    }

    public override void Delete()
    {
        base.Delete();
        (ae_icon_, ae_ef_, reward_list_, pictures_) = ([], [], [], []);
    }

    public override void Init()
    {
        ae_.UpdatePos();
        base_scale_ = ae_[ICON[0]].W / ICON_SIZE;
        for (var i = 0; i < CELLS; i++)
        {
            var layer = (Qx.AeLayerAe)ae_[ICON[i]];
            (layer.Ae, layer.ScaleFit) = (ae_icon_[i], false);
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        (sheet_no_, cost_, temp_item_cnt_) = (0, EarlyMd.exchange_cost, UserData.Item.GetQuantity(Event.TradeItem));
        ae_[ArrowL].Visible = ae_[ArrowR].Visible = false;
        index_list_.Clear();
        reveal_seconds_ = -1;
        StopCells();
        ae_.UpdatePos();
        var place = ae_[ExchangeInfo1];
        keeper_.Come(place.X + place.W / 2, ae_.Scale.Y * -300 - Qx.Define.DISP_H / 2f, FIGURE_SIZE);
        (early_data_, state_) = (null, State.Load);
        FetchSheets(sheets =>
        {
            early_data_ = sheets;
            Setup();
            StopCells();        // the board stays empty until its keeper stands there
        });
    }

    public override void DispOut()
    {
        base.DispOut();
        StopCells();
        keeper_.Leave();
    }

    public override void DispStop()
    {
        base.DispStop();
        keeper_.Delete();
    }

    public override void Disp()
    {
        base.Disp();
        if (!Ready)
        {
            return;
        }
        foreach (var cover in ae_ef_)
        {
            cover.Disp();
        }
        if (reveal_seconds_ >= 0)
        {
            foreach (var index in index_list_)
            {
                if (reward_list_[index].IsRare && ae_icon_[index].Active)
                {
                    ae_icon_[index].Redisp();       // over the lots beside it
                }
            }
        }
    }

    protected override void UpdateUI()
    {
        if (reveal_seconds_ >= 0)
        {
            Reveal();
        }
        switch (state_)
        {
            case State.Load when early_data_ != null && keeper_.IsSettled:
                SetupIcon();
                state_ = State.Main;
                break;
            case State.Main:
                UpdateTaps();
                break;
            case State.Swipe when Qx.Touch.Push(0):
                ChooseUnderFinger();
                break;
            case State.Swipe:
                state_ = State.Main;
                if (index_list_.Count > 0)
                {
                    Connect();
                }
                else if (available_cnt_ == 0)
                {
                    Refuse(EVENT_EARLY_EXCHANGE_ITEM_NONE_ERROR);
                }
                break;
            case State.OpenWait when reveal_seconds_ >= (index_list_.Count - 1) * NEXT + PAUSE:
                state_ = State.Main;
                keeper_.Thank();
                _ = new DialogPresentSend(add_present_, EndReveal);
                break;
        }
    }

    private static float OutCirc(float t) => MathF.Sqrt(1 - (t - 1) * (t - 1));

    private void UpdateTaps()
    {
        if (ae_title_[AeId.EventExchangeTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_[LineupButton].Tap)
        {
            Go(Home.SubScene.EarlyEventLineup);
        }
        else if (ae_[HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[ArrowL].Tap || ae_[ArrowR].Tap)
        {
            Turn(Math.Clamp(sheet_no_ + (ae_[ArrowL].Tap ? -1 : 1), 0, SHEETS - 1));
        }
        else if (ae_[AllRcvButton].Tap)
        {
            OpenAll();
        }
        else if (ae_[NextSetButton].Tap)
        {
            if (ae_[NextSetButtonHold].Visible)
            {
                Refuse(EVENT_EARLY_NEXT_DISABLE);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            AskNextSet();
        }
        else if (ae_[ItemSheetArea].Push)
        {
            state_ = State.Swipe;
        }
        else if (TABS.FindTap(ae_) is { } sheet)
        {
            Turn(sheet);
        }
    }

    private void Turn(int sheet)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        sheet_no_ = sheet;
        Setup();
    }

    // ---- what is shown

    private void Setup()
    {
        pictures_ = [.. early_data_!.Rewards.Select(static row => Loader.Atlas.LoadAsync(IconUtil.GetIconAtlas(row.item_type_id, row.item_id)))];
        SetupIcon();
        (ae_[ArrowL].Visible, ae_[ArrowR].Visible) = (sheet_no_ > 0, sheet_no_ < SHEETS - 1);
        TABS.Light(ae_, atlas_, sheet_no_);
        ae_[TextPeriod].String = GameUtil.Text(EVENT_TERMS_TEXT, MasterData.EventSchedule[Event.TradeSchedule].TermText(0));
        ShowItem(Event.TradeItem, EventItem, EventItem2);
        UpdateText();
    }

    /// <summary>The sheet as it is now: open cells show their reward, closed ones their lot.</summary>
    private void SetupIcon()
    {
        reward_list_ = early_data_!.GetRewardList(sheet_no_);
        for (var i = 0; i < CELLS; i++)
        {
            var (icon, cover, layer) = (ae_icon_[i], ae_ef_[i], ae_[ICON[i]]);
            (cover.Alpha, cover.Scale, icon.Scale) = (1, new Vector2(base_scale_), new Vector2(base_scale_));
            (cover.X, cover.Y) = (layer.X + layer.W / 2, layer.Y + layer.H / 2);
            cover.Stop();
            icon.Stop();
            if (reward_list_[i].Reward is { } reward)
            {
                IconUtil.SetRewardIcon(icon, atlas_icon_, reward);
                icon.Play();
            }
            else
            {
                cover.Play("Loop", null);
            }
        }
    }

    private void StopCells()
    {
        foreach (var ae in (ReadOnlySpan<Qx.AePlayer>)[.. ae_icon_, .. ae_ef_])
        {
            ae.Stop();
        }
    }

    private void ExchangeText()
    {
        var shown = Math.Min(Affordable, MasterData.Constants[Id.CONSTANTS.EVENT_EXCHANGE_MAX]);
        ae_[TextEventItem].String = temp_item_cnt_.ToComma();
        ae_[TextExchangeable].String = (shown, early_data_!.Rewards.Sum(row => early_data_.GetRewardRemainNum(row.id))).ToFraction();
        ae_[TextOnce].String = GameUtil.Text(EVENT_EARLY_EXCHANGE_COST, cost_.ToComma());
        ae_[TextBatchAcquisition].String = $"{Math.Min(Closed, shown) * cost_}";
    }

    private void UpdateText()
    {
        ExchangeText();
        var (remain, total) = early_data_!.GetRareNum();
        ae_[TextSetNum].String = GameUtil.Text(EVENT_EARLY_EXCHANGE_SET_NUM, early_data_.DispSetNo);
        ae_[TextWin].String = (total - remain, total).ToFraction();
        available_cnt_ = Affordable;
        ae_[AllRcvButtonHold].Visible = Math.Min(Closed, available_cnt_) == 0;
        ae_[NextSetButtonHold].Visible = !early_data_.IsOpenAll() && !early_data_.IsRareEnough;
    }

    // ---- choosing cells and opening them

    private void OpenAll()
    {
        if (ae_[AllRcvButtonHold].Visible)
        {
            Refuse(temp_item_cnt_ < cost_ ? EVENT_EARLY_EXCHANGE_ITEM_NONE_ERROR : EVENT_EARLY_EXCHANGE_REWARD_NONE_ERROR);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        for (var i = 0; i < CELLS && temp_item_cnt_ >= cost_; i++)
        {
            if (!reward_list_[i].IsOpen)
            {
                Choose(i);
            }
        }
        ExchangeText();
        Connect();
    }

    private void ChooseUnderFinger()
    {
        var i = 0;
        while (i < CELLS && !ae_[ICON[i]].Push)
        {
            i++;
        }
        if (i == CELLS || reward_list_[i].IsOpen || reward_list_[i].IsSelect || index_list_.Count >= available_cnt_ || temp_item_cnt_ < cost_)
        {
            return;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        Choose(i);
        ExchangeText();
    }

    private void Choose(int cell)
    {
        temp_item_cnt_ -= cost_;
        reward_list_[cell].IsSelect = true;
        index_list_.Add(cell);
        ae_ef_[cell].Play("LoopOpen", null);
    }

    private void Connect()
    {
        if (!IsOnTime)
        {
            TellOver();
            return;
        }
        index_list_.Sort();
        WebUtility.Connect(new Network.ApiEarlySheetExchange(EventId, [.. index_list_.Select(index => index + sheet_no_ * CELLS)]), result =>
        {
            UserData.SetData(result.receive);
            add_present_ = result.receive?.add_present;
            UserData.Item.SetData(result.use_item);
            early_data_!.SetData(result.sheet_datas);
            foreach (var index in index_list_)
            {
                IconUtil.SetRewardIcon(ae_icon_[index], atlas_icon_, reward_list_[index].Reward!);
            }
            se_ = null;     // its track has played other things since
            reveal_seconds_ = 0;
            state_ = State.OpenWait;
        });
    }

    /// <summary>One cell after the other: its lot flies off and the reward springs up, a rare one so large that nobody overlooks it.</summary>
    private void Reveal()
    {
        var before = reveal_seconds_;
        reveal_seconds_ += Clock.UnscaledDeltaTime;
        var is_over = true;
        for (var i = 0; i < index_list_.Count; i++)
        {
            var (icon, cover, is_rare) = (ae_icon_[index_list_[i]], ae_ef_[index_list_[i]], reward_list_[index_list_[i]].IsRare);
            var seconds = reveal_seconds_ - i * NEXT;
            is_over &= seconds >= RARE + NEXT;
            if (seconds <= 0)
            {
                continue;
            }
            if (before <= i * NEXT)
            {
                icon.Play();
                if (is_rare)
                {
                    Sound.Se.Play(Id.Se.SE_008_GetItem);
                }
                else
                {
                    se_?.Stop(0);
                    se_ = Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                }
            }
            var part = Math.Min(1, seconds / COVER);
            cover.Alpha = 1 - Tween.OutQuad(part);
            cover.Scale = new Vector2(base_scale_ * (1 + 0.5f * OutCirc(part)));
            icon.Scale = new Vector2(base_scale_ * (!is_rare ? 0.8f + 0.2f * Tween.OutBack(part)
                : seconds < RARE ? 0.8f + 1.2f * OutCirc(seconds / RARE)
                : 2 - Tween.OutQuad(Math.Min(1, (seconds - RARE) / NEXT))));
        }
        if (is_over && state_ != State.OpenWait)
        {
            reveal_seconds_ = -1;
        }
    }

    private void EndReveal()
    {
        var has_rare = index_list_.Exists(index => reward_list_[index].IsRare);
        reveal_seconds_ = -1;
        index_list_.Clear();
        SetupIcon();
        UpdateText();
        if (early_data_!.IsOpenAll())
        {
            Popup.OkWindow.Create(MasterData.TextSystem[EVENT_EARLY_TITLE], MasterData.TextSystem[EVENT_EARLY_ALL_RECV], ChangeSet);
        }
        else if (has_rare && early_data_.IsRareEnough)
        {
            AskNextSet();
        }
    }

    // ---- the next set

    private void AskNextSet() => Popup.YesNoWindow.Create(MasterData.TextSystem[EVENT_EARLY_TITLE], MasterData.TextSystem[EVENT_EARLY_NEXT_CONFIRM], null, ChangeSet);

    private void ChangeSet()
    {
        if (!IsOnTime)
        {
            TellOver();
            return;
        }
        WebUtility.Connect(new Network.ApiEarlySheetReset(EventId), result =>
        {
            UserData.Event.SetData(result.sheet);
            early_data_ = UserData.Event.EventEarly[EventId];
            sheet_no_ = 0;
            Setup();
        });
    }
}
