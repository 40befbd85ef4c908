using QxUtil;
using static Id.SYSTEM_TEXT;
using Banner = AeId.QuestCollectList;
using Main = AeId.QuestCollect;

/// <summary>The banners of the events that are on, or whose rewards can still be had.</summary>
public sealed class UIEventList : UIQuestList
{
    private Qx.AePlayer ae_upper_ = null!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.QuestTop);
        ae_ = Part(Id.Ae.QuestCollect);
        ae_title_ = TitlePart(Id.Ae.QuestEventTitle, AeId.QuestEventTitle.BtnBackTop);
        ae_upper_ = BarPart(Id.Ae.QuestEventUpper);
        scroll_ = List<AeScrollView>("EventQuestList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, Main.ListArea, Main.ScrollBarArea, Main.ListSize, Id.Ae.QuestCollectList, [atlas_]);
        scroll_.IsAeAnimation = true;
        ae_[Main.TextNoItem].String = MasterData.TextSystem[QUEST_EVENT_LIST_NONE];
    }

    /// <summary>The screen comes in with its banners.</summary>
    public override void DispIn()
    {
        Fill(MasterData.Event.GetEventList().Where(static row => row.type != Id.EVENT_TYPE.TOWER).Select(static row => new ExtraElement(row)));
        ae_[Main.TextNoItem].Visible = scroll_.ElmList.Count == 0;
    }

    public override void DispLoop() { }

    protected override void UpdateUI()
    {
        if (!ae_.Active)
        {
            if (scroll_.Visible)
            {
                Array.ForEach([ae_, ae_upper_, ae_title_], PlayIn);
            }
        }
        else if (ae_upper_[AeId.QuestEventUpper.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (scroll_.FindTap() is ExtraElement { Event: var row })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            if (MonthlyEvent.Find(row) != null)     // others have nothing behind their banner
            {
                Qx.SceneManager.BaseScene.ChangeSubScene((int)QuestPlace.Choose(row), -1);
            }
        }
    }

    /// <summary>The banner of an event.</summary>
    public sealed class ExtraElement(MasterEvent.Items data) : ElementBase
    {
        public MasterEvent.Items Event { get; } = data;

        public override bool Tap => Ready && Ae[Banner.ListSize].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.IconTaskSet(Ae[Banner.Banner], Loader.Atlas.LoadAsync(Event.BannerAtlas), false);
            Ae[Banner.TagCollect].Visible = Ae[Banner.TagExtra].Visible = false;
            Ae[Banner.TextTitle].String = Event.text;
            Ae[Banner.TextInfo].String = GetTerm();
        }

        /// <summary>The event's own end, afterwards that of its exchange.</summary>
        private string GetTerm()
        {
            if (MonthlyEvent.Find(Event) is not { } monthly)
            {
                return "";
            }
            var schedules = MasterData.EventSchedule;
            return schedules.IsRunning(Event.schedule_id) ? GameUtil.Text(QUEST_EVENT_TERM, schedules[Event.schedule_id].TermText(0))
                : schedules.IsRunning(monthly.TradeSchedule) ? GameUtil.Text(QUEST_EVENT_EXCHANGE_TERM, schedules[monthly.TradeSchedule].TermText(0))
                : "";
        }
    }
}
