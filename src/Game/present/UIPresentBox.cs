using QxUtil;
using static Id.SYSTEM_TEXT;
using static SortUtil;
using Box = AeId.PresentList;
using History = AeId.ReceiptHistory;
using Reward = Network.Api.CommonRewardItemResultData;

/// <summary>
/// The present box, and what was taken out of it. The server hands it out page by page, the newest first: more comes when the player reaches the end of
/// the list. Any other order needs the whole box.
/// </summary>
public sealed class UIPresentBox : UITitledList
{
    private const float END = 0.001f;       // of the way

    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_box_ = null!;
    private Qx.AePlayer ae_box_title_ = null!;
    private Qx.AePlayer ae_history_ = null!;
    private Qx.AePlayer ae_history_title_ = null!;
    private AeScrollView scroll_history_ = null!;
    private bool is_loading_;
    private bool is_folded_;        // the cloth, because nothing is left in it

    private static int BatchMax => MasterData.Constants[Id.CONSTANTS.PRESENT_BACTH_MAX];

    private static SortData Setting => GetData(eList.PresentList);

    /// <summary>As the server hands them out.</summary>
    private static bool IsNewestFirst => Setting is { SortType: eSortType.Get, OrderType: eOrderType.Descending, Filter: 0 };

    private PresentBoxElement[] Chosen => [.. scroll_.ElmList.Cast<PresentBoxElement>().Where(static entry => entry.Select)];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Present);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = ae_box_ = Part(Id.Ae.PresentList);
        ae_title_ = ae_box_title_ = TitlePart(Id.Ae.PresentListIndex, AeId.PresentListIndex.ListTitle);
        ae_history_ = Part(Id.Ae.ReceiptHistory);
        ae_history_title_ = TitlePart(Id.Ae.ReceiptHistoryInedx, AeId.ReceiptHistoryInedx.HistoryTitle);
        scroll_ = List<AeScrollView>("PresentList");
        scroll_history_ = List<AeScrollView>("PresentHistoryList");
    }

    public override void Init()
    {
        scroll_.Init(ae_box_, Box.ListIScrollView, Box.ScrollBarArea, Box.ListSize, Id.Ae.ListItemSheet, [atlas_], (Id.Ae.IconItem160, atlas_icon_));
        scroll_history_.Init(ae_history_, History.HistoryScrollView, History.ScrollBarArea, History.ListSize, Id.Ae.HistoryItemSheet, [atlas_], (Id.Ae.IconItem160, atlas_icon_));
        ae_box_[Box.TextAnnotation].String = GameUtil.Text(PRESENT_NOTICE, BatchMax);
        ae_box_[Box.TextCase].String = MasterData.TextSystem[PRESENT_LIST_NONE];
        ae_history_[History.TextAnnotation].String = GameUtil.Text(PRESENT_HISTORY_NOTICE, PresentDataList.PRESENT_MAX);
        ae_history_[History.TextCase].String = MasterData.TextSystem[PRESENT_HISTORY_LIST_NONE];
    }

    public override void DispIn()
    {
        (ae_, ae_title_) = (ae_box_, ae_box_title_);
        is_folded_ = false;
        ae_box_[Box.TextNarrowButton].String = "";
        base.DispIn();
        Reload(stays: false);
    }

    public override void DispLoop()
    {
        base.DispLoop();
        if (is_folded_)
        {
            ae_.Play("Empty", null);        // the answer came sooner than the cloth
        }
    }

    protected override void Leave()
    {
        if (ae_ == ae_box_)
        {
            GoBack();
            return;
        }
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        LoadPages(0, stays: false);
    }

    protected override void UpdateUI()
    {
        if (ae_ == ae_history_)
        {
            UpdateHistory();
        }
        else if (!is_loading_)
        {
            UpdateBox();
        }
    }

    private void UpdateBox()
    {
        if (ae_[Box.NarrowDownButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogPresentSort(() => LoadPages(0, stays: false), null);
        }
        else if (ae_[Box.HistoryButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            CallApi.ApiPresentHistory(ShowHistory);
        }
        else if (ae_[Box.CancellationButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Array.ForEach(Chosen, static entry => entry.Select = false);
        }
        else if (ae_[Box.SelectiveReceiptButton].Tap)
        {
            Ask([.. Chosen.Select(static entry => entry.Present)], is_select: true);
        }
        else if (ae_[Box.LumpButton].Tap)
        {
            Ask([.. scroll_.ElmList.Take(BatchMax).Select(static entry => ((PresentBoxElement)entry).Present)], is_select: false);
        }
        else if (UserData.Present.AddLoadEnable && scroll_.Visible && (scroll_.IsNonScroll || scroll_.ScrollPos < END))
        {
            LoadPages(UserData.Present.PresentPage + 1, stays: true);
        }
        else if (scroll_.Find<PresentBoxElement>(static entry => entry.GetTap) is { } wanted)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Receive([wanted.Present], stays: true);
        }
        else if (scroll_.FindTap() is PresentBoxElement entry && (entry.Select || Chosen.Length < BatchMax))
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            entry.Select = !entry.Select;
        }
    }

    private void UpdateHistory()
    {
        if (ae_[History.ListButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            LoadPages(0, stays: false);
        }
        else if (ae_[History.NarrowDownButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogPresentSort(ShowHistory, null);
        }
    }

    private void Ask(PresentData[] presents, bool is_select)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (presents.Length > 0)
        {
            _ = new UIPresentConfirm(presents, () => Receive(presents, stays: is_select), null, is_select);
        }
    }

    /// <summary>What has no room or came too late stays in the box, and the player hears why. Then what was received, and each new card.</summary>
    private void Receive(PresentData[] presents, bool stays) => WebUtility.Connect(new Network.ApiPresentReceiveMulti([.. presents.Select(static present => present.UID)]), result =>
    {
        var overflow = Array.FindAll(presents, present => result.overflow_uids?.Contains(present.UID) == true);
        var late = Array.FindAll(presents, present => result.limit_over_uids?.Contains(present.UID) == true);
        PresentData[] received = [.. presents.Except(overflow).Except(late)];
        var cards = UserData.Card.Values.Select(static card => card.CardId).ToHashSet();
        Reward[] rewards = [.. received.Select(present => Resolve(present.Items!, cards))];
        UserData.SetData(result.rewards);
        foreach (var present in received)
        {
            UserData.Present.Remove(present.UID);
            present.RcvdDate = GameUtil.NowTime;
            UserData.PresentHistory.AddOw(present.UID, present);
        }

        // contents for which there was no room are sent back
        TellRefused(overflow, is_limit: false, () => TellRefused(late, is_limit: true, () => TellReceived(rewards, () => DialogPresentSend.Tell(result.rewards?.add_present, () => ShowCards(rewards, 0, () => Reload(stays))))));
    });

    /// <summary>A card that the player has already turns into fragments of it.</summary>
    private static Reward Resolve(Reward reward, HashSet<int> cards)
    {
        if (reward.type != (int)Id.ITEM_TYPES.CARD || cards.Add(reward.iid))
        {
            return reward;
        }
        var row = MasterData.Card[reward.iid];
        return new() { type = row.duplicate_item_type, iid = row.duplicate_item_id, qty = row.duplicate_quantity * reward.qty };
    }

    private static void TellRefused(PresentData[] presents, bool is_limit, Action next)
    {
        if (presents.Length == 0)
        {
            next();
            return;
        }
        _ = new UIPresentError(presents, next, is_limit);
    }

    private static void TellReceived(Reward[] rewards, Action next)
    {
        if (rewards.Length == 0)
        {
            next();
            return;
        }
        _ = new UIPresentComplete(rewards, next);
    }

    private static void ShowCards(Reward[] rewards, int first, Action next)
    {
        var card = Array.FindIndex(rewards, first, static reward => reward.type == (int)Id.ITEM_TYPES.CARD);
        if (card < 0)
        {
            next();
            return;
        }
        _ = new DialogCardGet(rewards[card].iid, () => ShowCards(rewards, card + 1, next), true, true);
    }

    /// <summary>Asks for the box anew.</summary>
    /// <param name="stays">The player keeps the place in the list: all pages up to there are needed.</param>
    private void Reload(bool stays)
    {
        var pages = stays ? UserData.Present.PresentPage : 0;
        is_loading_ = true;
        CallApi.ApiUserPresentListFirst(() => LoadPages(pages, stays));
    }

    /// <summary>Asks for what is still missing, then shows the box.</summary>
    private void LoadPages(int last, bool stays)
    {
        var box = UserData.Present;
        is_loading_ = box.AddLoadEnable && (box.PresentPage < last || !IsNewestFirst);
        if (!is_loading_)
        {
            ShowBox(stays);
            return;
        }
        CallApi.ApiUserPresentList(box.PresentPage + 1, () =>
        {
            box.PresentPage++;
            LoadPages(last, stays);
        });
    }

    private void ShowBox(bool stays)
    {
        Turn(ae_box_, ae_box_title_, scroll_history_);
        ae_[Box.TextNarrowButton].String = SettingText();
        var entries = MakeEntries();
        if (stays && scroll_.Visible)
        {
            scroll_.Refill(entries);
        }
        else
        {
            scroll_.Fill(entries);
        }
        var is_empty = entries.Length == 0;
        if (is_empty != is_folded_)
        {
            is_folded_ = is_empty;
            ae_.LoopCount = 0;
            ae_.Play(is_empty ? "Tie" : "Loop", is_empty ? "Empty" : null);
        }
    }

    private static PresentBoxElement[] MakeEntries() => [.. PresentSort(Setting, false).Where(static present => !present.IsLimit).Select(static present => new PresentBoxElement(present))];

    private void ShowHistory()
    {
        Turn(ae_history_, ae_history_title_, scroll_);
        ae_[History.TextNarrowButton].String = SettingText();
        ae_[History.TextPresent].String = GameUtil.Text(PRESENT_NUM, UserData.PresentHistory.Count);
        var presents = PresentSort(Setting, true);
        scroll_history_.Fill(presents.Select(static present => new HistoryElement(present)));
        ae_[History.TextCase].Visible = presents.Count == 0;
    }

    /// <summary>To the box or to its history.</summary>
    private void Turn(Qx.AePlayer ae, Qx.AePlayer title, AeScrollView other)
    {
        if (ae_ == ae)
        {
            return;
        }
        ae_.Stop();
        ae_title_.Stop();
        other.Visible = false;
        (ae_, ae_title_) = (ae, title);
        ae_.LoopCount = 0;
        ae_.Play(ae == ae_box_ && is_folded_ ? "Empty" : "Loop", null);
        PlayIn(ae_title_);
    }

    private static string SettingText() => $"{GetSortText(Setting.SortType)} {GetOrderText(Setting.OrderType)}";
}
