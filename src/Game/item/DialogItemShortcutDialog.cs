using QxUtil;
using static AeId.DialogItem;
using static Id.SYSTEM_TEXT;

/// <summary>
/// Where an item can be had: the shop that sells it, then the quests that drop it. A tap leads there, and the dialog ends; who only looks
/// closes it as a cancel.
/// </summary>
public sealed class DialogItemShortcutDialog : DialogBase
{
    /// <summary>In this order: what is open for a short time only comes first.</summary>
    private static readonly Id.QUEST_TYPE[] TYPES = [Id.QUEST_TYPE.EVENT, Id.QUEST_TYPE.TOWER, Id.QUEST_TYPE.MAIN];

    /// <summary>Players know what these are for: they are named only while no other place is open.</summary>
    private static readonly Id.QUEST_TYPE[] HALLS = [Id.QUEST_TYPE.DAILY, Id.QUEST_TYPE.EXTRA];

    private readonly MasterItems.Items item_;
    private readonly int require_num_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_icon_;
    private readonly AeScrollView scroll_;

    /// <param name="item">The item.</param>
    /// <param name="end_action">The player leaves for one of the places: the hub already changes its screen.</param>
    /// <param name="no_action">The player stays.</param>
    /// <param name="require_num">How many the player needs; below 1 none are named.</param>
    public DialogItemShortcutDialog(MasterItems.Items item, Action? end_action, Action? no_action, int require_num)
        : base(end_action, no_action)
    {
        (item_, require_num_) = (item, require_num);
        atlas_ = Borrow(Id.Atlas.Dialog);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.DialogItem);
        ae_icon_ = Part(Id.Ae.IconItem160, atlas_icon_);
        scroll_ = List<AeScrollView>("ItemShortcutList");
    }

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[COM_ITEM_SHORTCUT_DIALOG_CAPTION];
        ae_[TextCancel].String = MasterData.TextSystem[COM_CANCEL];
        ae_[Icon160] = new Qx.AeLayerAe(ae_icon_);
        ae_icon_.Play();
        IconUtil.SetItemIcon(ae_icon_, atlas_icon_, item_.id, -1);
        ae_[IndexNecessary].Visible = require_num_ > 0;
        ae_[TextNecessary].String = require_num_ > 0 ? require_num_.ToDispQty(true) : "";
        ae_[TextPossession].String = UserData.Item.GetQuantity(item_.id).ToDispQty(true);
        scroll_.Init(ae_, ListArea, ScrollBarArea, TransitionCell, Id.Ae.DialogShopSheet, [atlas_], (Id.Ae.IconItem128, atlas_icon_));
        scroll_.Fill(FindPlaces());
        ae_[TextEplanation].String = MasterData.TextSystem[COM_ITEM_SHORTCUT_LIST_NONE];
        ae_[TextEplanation].Visible = scroll_.ElmList.Count == 0;
    }

    protected override void UpdateUI()
    {
        if (ae_[Button].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (scroll_.FindTap() is { } place)
        {
            Choose(place);
        }
    }

    protected override void DispStop()
    {
        base.DispStop();
        ae_icon_.Stop();
    }

    private IEnumerable<ElementBase> FindPlaces()
    {
        var tab = item_.FindShopTab();
        if (tab != null)
        {
            yield return new StageOtherElement(tab.id);
        }
        foreach (var quest in GetDropQuestList(tab != null))
        {
            yield return new StageElementShortcut(quest);
        }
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
            Refuse(locked.Quest.GetUnLockText);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        switch (place)
        {
            case StageElementShortcut { Quest: var quest }:
                QuestPlace.Choose(quest);
                UserData.Quest.LapItem = (item_.id, require_num_);
                Leave(QuestPlace.IsFloor(quest) ? Home.SubScene.TowerTop : Home.SubScene.StageDetail);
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
