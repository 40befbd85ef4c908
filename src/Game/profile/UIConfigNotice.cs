using QxUtil;
using static AeId.OptionNotice;
using static Id.SYSTEM_TEXT;
using Sheet = AeId.OptionNoticeSheet;

/// <summary>The options' pane for notices, a switch each.</summary>
public sealed class UIConfigNotice : UIBaseInOut
{
    private AeScrollView scroll_ = null!;

    private static OptionData Option => SaveLoad.Data.Option;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Option);
        ae_ = Part(Id.Ae.OptionNotice);
        scroll_ = List<AeScrollView>("ConfigNoticeList");
    }

    public override void Init()
    {
        ae_[TextTitle].String = MasterData.TextSystem[CONFIG_NOTICE_TITLE];
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, ListSize, Id.Ae.OptionNoticeSheet, [atlas_]);
    }

    public override void DispIn()
    {
        base.DispIn();
        scroll_.Fill(
        [
            new ConfigNoticeElement(CONFIG_NOTICE_MANAGER, "OFF", "ON", Option.NoticeManager, static on => Option.NoticeManager = on),
            new ConfigNoticeElement(CONFIG_NOTICE_STAMINA, "OFF", "ON", Option.NoticeStamina, static on => Option.NoticeStamina = on),
            new ConfigNoticeElement(CONFIG_NOTICE_TREASURE, "OFF", "ON", Option.NoticeTreasure, static on => Option.NoticeTreasure = on),
            new ConfigNoticeElement(CONFIG_NOTICE_NIGHT, UserText.NO, UserText.YES, Option.NoticeNight, static on => Option.NoticeNight = on),
        ]);
    }

    private sealed class ConfigNoticeElement(Id.SYSTEM_TEXT title, string off, string on, bool value, Action<bool> on_change_value) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Sheet.TextIndex].String = MasterData.TextSystem[title];
            Ae[Sheet.Text1].String = off;
            Ae[Sheet.Text2].String = on;
            Show();
        }

        public override void UpdateMain()
        {
            if (Ready && (Ae[Sheet.CheckArea1].Tap || Ae[Sheet.CheckArea2].Tap))
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                value = Ae[Sheet.CheckArea2].Tap;
                on_change_value(value);
                Show();
            }
        }

        private void Show()
        {
            Ae.Light(Sheet.CheckMark1, Sheet.Text1, !value);
            Ae.Light(Sheet.CheckMark2, Sheet.Text2, value);
        }
    }
}
