using QxUtil;
using static AeId.EventLineupList;
using static Id.SYSTEM_TEXT;
using Cell = AeId.LineupItemSheet;
using Bar = AeId.EventLineupButton;

/// <summary>What the lucky board of an early-month event holds: the rest of the player's set, or all of any set.</summary>
public sealed class UIEventEarlyLineup : UIEventPlace
{
    private const uint INK = 0x2B2C3CFF;        // on paper
    private const uint GOLD = 0xF3DC9AFF;       // on the chosen button

    private static readonly int[] SET_BTN = [SheetButton1, SheetButton2, SheetButton3, SheetButton4, SheetButton5, SheetButton6];
    private static readonly int[] SET_BTN_TEXT = [TextSheet1, TextSheet2, TextSheet3, TextSheet4, TextSheet5, TextSheet6];

    private EventEarlySheets sheets_ = null!;
    private Qx.AePlayer ae_btn_ = null!;
    private int select_set_no_;
    private int set_max_;
    private int start_index_;       // the set before the first button
    private bool current_;          // what is left in the player's set, not a whole set

    protected override int EventId => UserData.Event.EarlyEventId;

    public override void Load()
    {
        base.Load();
        ae_ = Part(Id.Ae.EventLineupList);
        ae_title_ = TitlePart(Id.Ae.EventLineupTitle, AeId.EventLineupTitle.BackButton);
        ae_btn_ = BarPart(Id.Ae.EventLineupButton);
        scroll_ = List<AeScrollView>("LineupList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, ItemSheet, Id.Ae.LineupItemSheet, [atlas_], (Id.Ae.IconItem160, Loader.Atlas.LoadAsync(Id.Atlas.Icon)));
    }

    public override void DispIn()
    {
        base.DispIn();
        set_max_ = MasterData.EventEarlySet.GetSetCount(EventId);
        FetchSheets(sheets =>
        {
            (sheets_, current_, select_set_no_, start_index_) = (sheets, true, sheets.SetNo, 0);
            Setup();
        });
    }

    protected override void UpdateUI()
    {
        if (ae_btn_[Bar.LineupListButton].Tap || ae_btn_[Bar.LineupListCurrentButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            current_ = !current_;
            select_set_no_ = current_ ? sheets_.SetNo : 1;
            Setup();
        }
        else if (ae_btn_[Bar.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[ArrowL].Tap || ae_[ArrowR].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            start_index_ += ae_[ArrowL].Tap ? -1 : 1;
            Setup();
        }
        else if (ae_.FindTap(SET_BTN) is >= 0 and var button)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            if (select_set_no_ != start_index_ + button + 1)
            {
                select_set_no_ = start_index_ + button + 1;
                Setup();
            }
        }
    }

    private void Setup()
    {
        var table = MasterData.EventEarlyExchange;
        var (rare, normal) = (table.GetRewardNum(EventId, select_set_no_, true), table.GetRewardNum(EventId, select_set_no_, false));
        ShowItem(Event.TradeItem, EventItemIcon);
        ae_[TextEventItem].String = UserData.Item.GetQuantity(Event.TradeItem).ToComma();
        (ae_btn_[Bar.LineupListButton].Visible, ae_btn_[Bar.LineupListCurrentButton].Visible) = (current_, !current_);

        var (rare_left, normal_left) = (0, 0);
        var rewards = new List<LineupElement>();
        foreach (var row in table.GetRewards(EventId, select_set_no_))
        {
            var left = current_ ? sheets_.GetRewardRemainNum(row.id) : row.box_cnt;
            (rare_left, normal_left) = row.rare == 1 ? (rare_left + left, normal_left) : (rare_left, normal_left + left);
            rewards.Add(new LineupElement(row, current_ ? left : null));
        }
        Fill(rewards);
        ae_[TextExchangeStatus].String = current_ ? GameUtil.Text(EVENT_EARLY_LINEUP_STATUS_NOW, rare_left, rare, normal_left, normal) : GameUtil.Text(EVENT_EARLY_LINEUP_STATUS, rare, normal);

        for (var i = 0; i < SET_BTN.Length; i++)
        {
            var set = start_index_ + i + 1;
            ae_[SET_BTN[i]].Visible = !current_ && set <= set_max_;
            (ae_[SET_BTN[i]].Texture, ae_[SET_BTN_TEXT[i]].Color) = set == select_set_no_ ? (atlas_[AtlasId.Events.SheetBtnAct], GOLD) : (atlas_[AtlasId.Events.SheetBtn], INK);
            ae_[SET_BTN_TEXT[i]].String = ae_[SET_BTN[i]].Visible ? GameUtil.Text(EVENT_EARLY_LINEUP_SET_NAME, set) : "";
        }
        (ae_[ArrowL].Visible, ae_[ArrowR].Visible) = (!current_ && start_index_ > 0, !current_ && start_index_ + SET_BTN.Length < set_max_);
    }

    /// <summary>One reward of a set.</summary>
    /// <param name="item">The reward.</param>
    /// <param name="remain_num">How many are left in the player's set; null for a whole set.</param>
    public sealed class LineupElement(MasterEventEarlyExchange.Items item, int? remain_num) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            var icon = ae_elm.ChildAe![0];
            Ae[Cell.ItemIcon].AePlayer = icon;
            icon.Play();
            IconUtil.SetRewardIcon(icon, ae_elm.ChildAtlas![0], (int)item.item_type_id, item.item_id, -1);
            Ae[Cell.TextItemName].String = GameUtil.GetItemTypeName(item.item_type_id, item.item_id);
            Ae[Cell.TextQuantity].String = GameUtil.Text(EVENT_EARLY_LINEUP_NUM, item.quantity.ToComma());
            Ae[Cell.TextLineupNumber].String = remain_num is { } left ? (left, item.box_cnt).ToFraction() : item.box_cnt.ToComma();
            (Ae[Cell.ObiLucky].Visible, Ae[Cell.ObiAcquired].Visible) = (item.rare == 1, remain_num == 0);
        }
    }
}
