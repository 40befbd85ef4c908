using QxUtil;
using static AeId.ShopEvent;

/// <summary>The stalls of a mid-month market, under the market's own sky.</summary>
public sealed class UIShopEvent() : UIShopPlace(
    new(Id.Ae.ShopEvent, Id.Ae.ShopEventTitle, "ShopEventList", AeId.ShopEventTitle.BackButton, HelpButton, ScrollArea, ScrollBarArea, ItemSheet1, TextExplanation), POSE.LEANS)
{
    protected override ShopData? Line => Tab is { } tab ? UserData.Shop.Find(tab.id) : null;

    protected override bool IsStall => true;

    private static MasterShopTab.Items? Tab => MasterData.ShopTab.Values.FirstOrDefault(static tab => tab.event_id > 0 && tab.event_id == UserData.Event.MidEventId);

    public override void Load()
    {
        base.Load();
        ae_bg_ = Part(Id.Ae.EventTopObj, Borrow(Id.Atlas.Events));
    }

    public override void Init()
    {
        base.Init();
        (scroll_.HasPlaces, scroll_.Place) = (true, atlas_[AtlasId.Shop.EmptyTray]);
    }

    public override void DispIn()
    {
        base.DispIn();
        if (MasterData.EventMid.ContainsKey(UserData.Event.MidEventId))
        {
            MonthlyEvent.Find(MasterData.Event[UserData.Event.MidEventId])!.Paint(ae_bg_);
        }
        var term = Line is { Md.schedule_id: var schedule } && MasterData.EventSchedule.ContainsKey(schedule) ? MasterData.EventSchedule[schedule].TermText(0) : null;
        ae_[TextEvent].String = term == null ? "" : GameUtil.Text(Id.SYSTEM_TEXT.EVENT_MID_SHOP_TERMS_TEXT, term);
        ae_[PeriodSlip].Visible = term != null;
    }

    protected override void Show(bool is_new = false)
    {
        base.Show(is_new);
        ae_[EmptySlip].Visible = ae_[TextExplanation].Visible;
        if (Line is { Md.currency_type: var type })
        {
            ae_[ItemIcon].Texture = Money.Get(atlas_, type);
            ae_[TextItemNum].String = GameUtil.GetCurrencyNum((Id.CURRENCY_TYPE)type, true).ToComma();
        }
    }
}
