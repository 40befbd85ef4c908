using QxUtil;
using static AtlasId.Option;
using Tabs = AeId.OptionButton;

/// <summary>What the player can set: volumes, special moves in battle, notices. Each has a pane of its own, of which one is open.</summary>
public sealed class UIConfig : UITitled
{
    private static readonly ToggleButton[] TABS = [new(Tabs.VolumeSetButton, 0, nameof(TabVolume)), new(Tabs.SystemSetButton, 1, nameof(TabBattle)), new(Tabs.NoticeSetButton, 2, nameof(TabNotice))];

    private readonly UIBaseInOut[] panes_ = [new UIConfigVolume(), new UIConfigSystem(), new UIConfigNotice()];      // by tab
    private UIBaseInOut now_;
    private bool is_changing_;

    public UIConfig() => now_ = panes_[0];

    /// <summary>The open pane goes out with the screen.</summary>
    protected override bool IsFinished => base.IsFinished && (IsOpen || now_.IsEnd);

    private bool IsOpen { get; set; }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Option);
        ae_ = Part(Id.Ae.OptionButton);
        ae_title_ = Part(Id.Ae.OptionTitle);
        Array.ForEach(panes_, pane => Own(pane).Load());
    }

    public override void DispIn()
    {
        base.DispIn();
        IsOpen = true;
        Choose(0);
    }

    public override void DispOut()
    {
        base.DispOut();
        IsOpen = false;
        SaveLoad.Save();
        var option = SaveLoad.Data.Option;
        FireBaseMessage.ChangePushNotification(option.NoticeManager);
        LocalPushManager.ChangeStaminaNotification(option.NoticeStamina);
        LocalPushManager.ChangeTreasureNotification(option.NoticeTreasure);
        now_.Close(null);
    }

    public override void UpdateMain()
    {
        base.UpdateMain();
        Array.ForEach(panes_, static pane => pane.UpdateMain());
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            Array.ForEach(panes_, static pane => pane.Disp());
        }
    }

    protected override void UpdateUI()
    {
        if (is_changing_)
        {
            return;
        }
        if (ae_title_[AeId.OptionTitle.BackButton].Tap)
        {
            Qx.SceneManager.BaseScene.Back();
            return;
        }
        if (TABS.FindTap(ae_) is { } tab && panes_[tab] != now_)
        {
            Change(tab);
        }
    }

    private void Change(int tab)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        is_changing_ = true;
        now_.Close(() => Choose(tab));
    }

    private void Choose(int chosen)
    {
        TABS.Light(ae_, atlas_, chosen);
        now_ = panes_[chosen];
        is_changing_ = true;
        now_.Open(() => is_changing_ = false);
    }
}
