using Network;
using Qx;
using QxUtil;
using Tests;
using static SortUtil;
using Frame = AeId.FormMainSlot;

namespace Tour.Pages;

/// <summary>Each kind of list before its sort dialog, with another order chosen there by taps, and as it then looks.</summary>
internal sealed class SortingPage : Page
{
    private Atlas icon_ = null!;
    private AePlayer frame_ = null!;
    private AeScrollView list_ = null!;

    public override string Name => "sorting";

    public override int Order => 890;       // what it sorts stays sorted

    public override void Run(Visit visit)
    {
        var host = visit.Host;
        PlayerWorld.Enter();
        Fill();
        UserText.Init();
        Popup.System.Init();
        Backdrop.Load();
        icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        frame_ = Loader.AePlayer.LoadAsync(Id.Ae.FormMainSlot, [Loader.Atlas.LoadAsync(Id.Atlas.Formation), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        TestHost.Await(static () => !Loader.System.Loading);
        frame_.Play("In", "Loop");
        host.OnDraw = () =>
        {
            Backdrop.Disp();
            frame_.Disp();
        };
        host.Step(40);
        frame_.UpdatePos();
        frame_[Frame.TextNoItem].Visible = false;
        list_ = AeScrollView.Get<AeScrollView>("CardList", "CanvasFit");
        list_.Node.SetActive(true);

        CardCells();
        Show(visit, eList.CardList, CardSort, Card, static (end, no) => new DialogSortCard(eList.CardList, DialogSortCard.Mode.Card, end, no), "CardListSort", "FowardButton", "DayButton", "NightButton", "HpButton");
        Show(visit, eList.CardListUnlock, UnlockCardFilter, (ae, card, info) => IconUtil.SetUnlockCardListIcon(ae, icon_, card, info),
            static (end, no) => new DialogSortCard(eList.CardListUnlock, DialogSortCard.Mode.UnlockCard, end, no), "CardListSort", "TwilightButton", "NameButton", "AscendButton");
        Show(visit, eList.SealList, SealSort, (ae, seal, info) => IconUtil.SetSealListIcon(ae, icon_, seal, info, false),
            static (end, no) => new DialogSortCard(eList.SealList, DialogSortCard.Mode.Seal, end, no), "CardListSort", "PowerNormalButton", "AscendButton");
        DialogSortMainSlot.SortKind = eList.MainSlotList;
        Show(visit, eList.MainSlotList, CardSort, Card, static (end, no) => new DialogSortMainSlot(end, no), "FormDialogSortMain", "RearButton", "RareButton");
        DialogSortSubSlot.SortKind = eList.SubSlotList;
        Show(visit, eList.SubSlotList, SubSlotSort, Sub, static (end, no) => new DialogSortSubSlot(end, no), "FormDialogSortSub", "SkillButton", "ResiSlashButton");
        Show(visit, eList.CharaStoryList, CharaStorySort, (ae, chapter, info) => Card(ae, UserData.Card.Values.First(card => card.CardId == MasterData.NovelChapters[chapter].param1), IconInfo.Name),
            static (end, no) => new DialogSortCharaStory(eList.CharaStoryList, end, no), "StorySort", "MiddleButton", "NameButton", "AscendButton");
        ShowValues(visit);

        Cells(Id.Ae.IconItem192, icon_, 6, 212, 212);
        Show(visit, eList.ItemList, static sort => ItemSort(sort, 0), (ae, item, _) => IconUtil.SetItemIcon(ae, icon_, item.ItemId, item.Quantity), static (end, no) => new DialogItemSort(end, no), "ItemSort", "PriceButton", "AscendButton");
        Show(visit, eList.PresentList, static sort => PresentSort(sort, false), (ae, present, _) => IconUtil.SetRewardIcon(ae, icon_, present.Items!),
            static (end, no) => new DialogPresentSort(end, no), "NarrowDown", "CardButton", "SealButton", "FragmentButton", "TypeButton");

        Cells(Id.Ae.NameSheet, Loader.Atlas.LoadAsync(Id.Atlas.Name), 3, 440, 88);
        Show(visit, eList.NameTitleList, SortTitles, Title, static (end, no) => new DialogUserTitleSort(end, no), "NameDialog", "SortSyllabaryButton", "SortAscendButton");
        Cells(Id.Ae.UserSheet2, Loader.Atlas.LoadAsync(Id.Atlas.Club), 1, 1300, 200);
        Show(visit, eList.ClubMember, ClubMemberSort, Member, static (end, no) => new DialogClubMemberSort(end, no), "ClubMemberDialog1", "SortPower", "SortAscend");

        list_.Node.Destroy();
        host.OnDraw = null;
        Popup.System.OnDestroy();
    }

    /// <summary>Presents of every kind, a club, and some cards still to be unlocked.</summary>
    private static void Fill()
    {
        foreach (var card in UserData.Card.Values.Where(static card => card.CardId % 5 == 0 || card.CardId / 1000 % 4 == 0).ToArray())
        {
            UserData.Card.Remove(card.UID);
        }
        (Id.ITEM_TYPES Type, int Id)[] rewards =
        [
            (Id.ITEM_TYPES.FREE_CURRENCY, 0), (Id.ITEM_TYPES.STAMINA, 0), .. MasterData.Card.Keys.Take(4).Select(static id => (Id.ITEM_TYPES.CARD, id)),
            .. MasterData.Seal.Keys.Take(4).Select(static id => (Id.ITEM_TYPES.SEAL, id)), .. MasterData.Items.Keys.Where(static id => id % 3 == 0).Take(14).Select(static id => (Id.ITEM_TYPES.ITEM, id)),
        ];
        UserData.Present.SetDataFirst(
            [.. rewards.Select(static (reward, i) => new Api.CommonPresentBoxResultData { uid = i * 7 % 24 + 1, time = "2099-01-01 00:00:00", item = new() { type = (int)reward.Type, iid = reward.Id, qty = i + 1 } })],
            rewards.Length);
        string[] names = PlayerWorld.IsEnglish ? ["Tsuzuri", "Akane", "Kogoro", "Hotaru"] : ["つづり", "あかね", "小五郎", "ほたる"];
        UserData.Club.SetData(new ApiUserClubData.ResultData
        {
            members =
            [
                .. names.Select(static (name, i) => new Api.CommonClubOtherUserResultData
                {
                    id = i + 1, name = name, lv = 12 + i * 31 % 40, total_power = 9000 + i * 7100 % 20000, card = MasterData.Card.Keys.ElementAt(i * 3), position = i,
                    login_at = $"2026-01-0{i + 1} 00:00:00", entry_at = $"2025-01-0{4 - i} 00:00:00", title_id1 = MasterData.Titles.Keys.First(),
                }),
            ],
        });
    }

    private void Show<T>(Visit visit, eList kind, Func<SortData, List<T>> sort, Action<AePlayer, T, IconInfo> fill, Func<Action, Action, DialogSort> open, string panel, params string[] taps)
    {
        Fill(visit, kind, sort, fill);
        var is_done = false;
        _ = open(() => is_done = true, static () => throw new InvalidOperationException("Nobody cancelled"));
        visit.Settle();
        foreach (var button in taps)
        {
            visit.Host.Tap(panel, button);
        }
        visit.Shoot($"{kind}-dialog");
        visit.Host.Tap(panel, panel is "NarrowDown" or "NameDialog" ? "DecisionButton" : panel is "ItemSort" or "ClubMemberDialog1" ? "OkButton" : "ButtonOk");
        TestHost.Await(() => is_done);
        Fill(visit, kind, sort, fill);
        visit.Shoot($"{kind}");
    }

    private void Fill<T>(Visit visit, eList kind, Func<SortData, List<T>> sort, Action<AePlayer, T, IconInfo> fill)
    {
        var setting = GetData(kind);
        var info = GetIconInfo(setting.SortType);
        frame_[Frame.TextSort1].String = $"{GetSortText(setting.SortType)} {GetOrderText(setting.OrderType)}";
        frame_[Frame.TextSort2].String = GetIconInfoText(info, false);
        list_.Clear();
        foreach (var one in sort(setting))
        {
            list_.Add(new Entry(cell =>
            {
                fill(cell.Ae!, one, info);
                if (one is ClubMemberData member)
                {
                    cell.Ae![AeId.UserSheet2.Icon128].AePlayer = cell.ChildAe![0];
                    IconUtil.SetFavoriteCardIcon(cell.ChildAe[0], icon_, member.Card);
                    cell.ChildAe[0].Play();
                }
            }));
        }
        TestHost.Await(() => list_.Ready);
        list_.ApplyData();
        list_.ResetScrollPosition();
        visit.Settle();
    }

    /// <summary>The two choices of the value under the icons.</summary>
    private static void ShowValues(Visit visit)
    {
        _ = new DialogInfoChange(null, null, true);
        visit.Settle();
        visit.Shoot("values-slots");
        visit.Host.Tap("FormDialogSortState", "HpButton");
        visit.Settle();
        DialogInfoChangeCard.IconInfo = DialogInfoChange.IconInfo;
        _ = new DialogInfoChangeCard(DialogInfoChangeCard.Mode.Seal, null, null);
        visit.Settle();
        visit.Shoot("values-seals");
        visit.Host.Tap("CardListSortState", "NameButton");
        visit.Settle();
    }

    private void CardCells()
    {
        var size = frame_[Frame.ListSize];
        Cells(Id.Ae.ListChara, icon_, 6, size.W, size.H);
    }

    private void Cells(Id.Ae cell, Atlas atlas, int columns, float width, float height)
    {
        frame_[Frame.SortButton2].Visible = frame_[Frame.TextSort2].Visible = cell == Id.Ae.ListChara;      // nothing to choose under other cells
        list_.Init(frame_, Frame.MainListArea, cell, atlas, width, height, (int)(720 / height) + 2, columns, Frame.ScrollBarArea, [Id.Ae.IconChara128], [icon_]);
    }

    private void Card(AePlayer ae, CardData card, IconInfo info) => IconUtil.SetCardListIcon(ae, icon_, card, info, false, false);

    private void Sub(AePlayer ae, ISubSlot sub, IconInfo info)
    {
        if (sub is CardData card)
        {
            Card(ae, card, info);
        }
        else
        {
            IconUtil.SetSealListIcon(ae, icon_, (SealData)sub, info, false);
        }
    }

    private static void Title(AePlayer ae, UserTitleData title, IconInfo info)
    {
        ae[AeId.NameSheet.TextName].String = title.Md.name;
        ae[AeId.NameSheet.New].Visible = title.IsNew;
    }

    private static void Member(AePlayer ae, ClubMemberData member, IconInfo info)
    {
        ae[AeId.UserSheet2.TextName].String = MasterData.Titles[member.TitleId1].name;
        ae[AeId.UserSheet2.TextUserName].String = member.Name;
        ae[AeId.UserSheet2.TextUserLv].String = $"{member.Lv}";
        ae[AeId.UserSheet2.TextTotalStrength].String = member.TotalPower.ToComma();
        ae[AeId.UserSheet2.TextLogin].String = GameUtil.GetLoginDateText(member.LoginAt);
    }

    private static List<UserTitleData> SortTitles(SortData sort)
    {
        var titles = UserData.Title.Values.Where(static title => title.Md.type == Id.TITLE_TYPES.TEXT);
        return sort.SortType != eSortType.Name ? [.. titles]
            : sort.OrderType == eOrderType.Ascending ? [.. titles.OrderBy(static title => title.Md.hira, HiraCompare)]
            : [.. titles.OrderByDescending(static title => title.Md.hira, HiraCompare)];
    }

    private sealed class Entry(Action<AeScrollElement> fill) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            fill(ae_elm);
        }
    }
}
