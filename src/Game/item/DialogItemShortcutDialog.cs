using QxUtil;
using static AeId.DialogItem;
using static Id.SYSTEM_TEXT;

/// <summary>
/// Where an item can be had: the shop that sells it, then the quests that drop it. A tap leads there, and the dialog ends; who only looks
/// closes it as a cancel.
/// </summary>
public sealed class DialogItemShortcutDialog : DialogBase
{
    private const int ROWS = 6;

    /// <summary>In this order: what is open for a short time only comes first.</summary>
    private static readonly Id.QUEST_TYPE[] TYPES = [Id.QUEST_TYPE.EVENT, Id.QUEST_TYPE.TOWER, Id.QUEST_TYPE.MAIN];

    /// <summary>Players know what these are for: they are named only while no other place is open.</summary>
    private static readonly Id.QUEST_TYPE[] HALLS = [Id.QUEST_TYPE.DAILY, Id.QUEST_TYPE.EXTRA];

    private readonly MasterItems.Items item_;
    private readonly int require_num_;
    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly Qx.AePlayer ae_icon_;
    private readonly AeScrollView scroll_ = ScrollList.Get<AeScrollView>("ItemShortcutList", "CanvasFit");
    private State state_;

    /// <param name="item">The item.</param>
    /// <param name="end_action">The player leaves for one of the places: the hub already changes its screen.</param>
    /// <param name="no_action">The player stays.</param>
    /// <param name="require_num">How many the player needs; below 1 none are named.</param>
    public DialogItemShortcutDialog(MasterItems.Items item, Action? end_action, Action? no_action, int require_num)
        : base(end_action, no_action)
    {
        (item_, require_num_) = (item, require_num);
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Dialog);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.DialogItem, atlas_);
        ae_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconItem160, atlas_icon_);
    }

    private enum State
    {
        None,       // the dialog closes
        Start,      // the cells load
        Main,
    }

    public override void Delete()
    {
        base.Delete();
        ae_icon_.Delete();
    }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[COM_ITEM_SHORTCUT_DIALOG_CAPTION];
        ae_[TextCancel].String = MasterData.TextSystem[COM_CLOSE];
        ae_[Icon160] = new Qx.AeLayerAe(ae_icon_);
        ae_icon_.Play();
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, item_.id, -1);
        ae_[IndexNecessary].Visible = require_num_ > 0;
        ae_[TextNecessary].String = require_num_ > 0 ? require_num_.ToDispQty(true) : "";
        ae_[TextPossession].String = UserData.Item.GetQuantity(item_.id).ToDispQty(true);
        Fill();
        ae_[TextEplanation].String = MasterData.TextSystem[COM_ITEM_SHORTCUT_LIST_NONE];
        ae_[TextEplanation].Visible = scroll_.ElmList.Count == 0;
        state_ = State.Start;
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start when scroll_.Ready:
                scroll_.UpdateScrollPosition();
                scroll_.ApplyData();
                scroll_.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when ae_[Button].Tap:
                state_ = State.None;
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Close(true);
                break;
            case State.Main when scroll_.FindTap() is { } place:
                Choose(place);
                break;
        }
    }

    protected override void DispOut()
    {
        base.DispOut();
        scroll_.Visible = false;
        scroll_.Node.SetActive(false);
    }

    protected override void DispStop()
    {
        base.DispStop();
        ae_icon_.Stop();
    }

    private void Fill()
    {
        ae_.UpdatePos();
        var size = ae_[TransitionCell];
        FindUtil.AsFirstSibling(scroll_.Node);
        scroll_.Init(ae_, ListArea, Id.Ae.DialogShopSheet, atlas_, size.W, size.H, ROWS, 1, ScrollBarArea, [Id.Ae.IconItem128], [atlas_icon_]);
        scroll_.Node.SetActive(true);
        scroll_.Visible = false;
        var tab = item_.FindShopTab();
        if (tab != null)
        {
            scroll_.Add(new StageOtherElement(tab.id));
        }
        foreach (var quest in GetDropQuestList(tab != null))
        {
            scroll_.Add(new StageElementShortcut(quest));
        }
        scroll_.ApplyData();
        scroll_.ResetScrollPosition();
    }

    /// <summary>All open quests, then one locked quest of each kind as a hint.</summary>
    private IEnumerable<MasterQuest.Items> GetDropQuestList(bool is_sold)
    {
        var groups = item_.FindQuests().ToLookup(static quest => MasterData.QuestArea[quest.area].type);
        var types = is_sold || TYPES.Any(type => groups[type].Any(IsOpen)) ? TYPES : [.. TYPES, .. HALLS];
        return types.SelectMany(type => groups[type].Where(IsOpen)).Concat(types.SelectMany(type => groups[type].Where(static quest => !IsOpen(quest)).Take(1)));
    }

    private static bool IsOpen(MasterQuest.Items quest) => !UserData.Quest.IsLock(quest.id);

    private void Choose(ElementBase place)
    {
        if (place is StageElementShortcut { Lock: true } locked)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            CommonErrorMsg.Open(locked.Quest.GetUnLockText);
            return;
        }
        state_ = State.None;
        Sound.Se.Play(Id.Se.SE_002_Decision);
        switch (place)
        {
            case StageElementShortcut { Quest: var quest }:
                QuestPlace.Choose(quest);
                UserData.Quest.LapItem = (item_.id, require_num_);
                Leave(Home.SubScene.StageDetail);
                break;
            case StageOtherElement { TabId: var id } when MasterData.ShopTab[id] is { shop_type: (int)Id.SHOP_TYPE.EVENT } tab:
                UserData.Event.MidEventId = tab.event_id;
                Leave(Home.SubScene.ShopEvent);
                break;
            case StageOtherElement shop:
                Leave(shop.Sub);
                break;
        }
    }

    private void Leave(Home.SubScene screen)
    {
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
        Close(false);
    }
}
