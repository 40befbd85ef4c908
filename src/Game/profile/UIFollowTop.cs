using QxUtil;
using static Id.SYSTEM_TEXT;
using Bar = AeId.FollowListButton;
using Search = AeId.FollowSearch;
using SearchBar = AeId.FollowSearchButton;
using Sheet = AeId.FollowListSheet;
using Street = AeId.FollowList;

/// <summary>The street of those whom the player follows. At its end is a closed door, where others can be found by their number.</summary>
/// <param name="is_dialog">It stands in a window, with a ground of its own, and closes by itself.</param>
public sealed class UIFollowTop(bool is_dialog) : UITitledList
{
    private const int SLOTS = 3;

    private readonly List<long> remove_uids_ = [];      // in the order in which they were chosen
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_btn_ = null!;
    private Qx.AePlayer ae_search_ = null!;
    private Qx.AePlayer ae_search_child_ = null!;
    private Qx.AePlayer ae_btn_search_ = null!;
    private Qx.AePlayer[] ae_icon_ = [];
    private Qx.AePlayer? ae_ground_;
    private Network.Api.CommonOtherUserResultData? search_user_;
    private string search_id_ = "";
    private bool is_search_;
    private bool is_asc_ = true;        // whoever was here last comes first

    protected override bool IsFinished => (is_search_ ? ae_search_ : ae_) is not { Active: true, EndFrame: false };

    /// <summary>What a player lends by day, twilight and night; an empty support where there is nothing.</summary>
    public static SupportData[] ConvertSupportData(Network.Api.CommonResultSupportData[]? cmn_res_sups)
    {
        var supports = MasterData.Known(cmn_res_sups, static sup => (Slot: sup.slot, Data: new SupportData(sup, null)));
        return [.. Enumerable.Range(0, SLOTS).Select(slot => supports.Find(sup => sup.Slot == slot).Data ?? new SupportData())];
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Follow);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.FollowList);
        ae_title_ = TitlePart(Id.Ae.FollowTitle, AeId.FollowTitle.BackButton);
        ae_btn_ = Part(Id.Ae.FollowListButton);
        ae_btn_search_ = Part(Id.Ae.FollowSearchButton);
        ae_search_ = Part(Id.Ae.FollowSearch);
        ae_search_child_ = Part(Id.Ae.FollowUserSheet);
        ae_icon_ = Array.ConvertAll(FollowSheet.ICONS, id => Part(id, atlas_icon_));
        ae_ground_ = is_dialog ? Part(Id.Ae.HomeBg) : null;
        scroll_ = List<AeScrollView>(is_dialog ? "FollowListInDialog" : "FollowList");      // the screen may be open below the window
    }

    public override void Init()
    {
        scroll_.Init(ae_, Street.ScrollArea, Street.ScrollBarArea, Street.ListUserSheet, Id.Ae.FollowListSheet, [atlas_], [.. FollowSheet.ICONS.Select(id => (id, atlas_icon_))]);
        ae_[Street.TextExplanation].String = MasterData.TextSystem[FOLLOW_LIST_NONE];
        ae_search_[Search.TextTitle].String = MasterData.TextSystem[FOLLOW_SEARCH_CAPTION];
        ae_search_[Search.TextExplanation].String = MasterData.TextSystem[FOLLOW_SEARCH_NOTE];
        ae_search_[Search.UserSheet].AePlayer = ae_search_child_;
        ae_search_[Search.Caution].Visible = false;
    }

    public override void DispIn()
    {
        base.DispIn();
        if (ae_ground_ != null)
        {
            ae_ground_.Play();
            IconUtil.IconTaskSet(ae_ground_[AeId.HomeBg.Bg], Loader.Atlas.LoadAsync(Id.Atlas.AdvBg_AdvBg_001), false);
        }
        (is_asc_, is_search_) = (true, false);
        ShowVacant(false);
        PlayIn(ae_btn_);
        if (UserData.Follow.IsRecv)
        {
            Setup();
        }
        else
        {
            ShowCount();
            CallApi.ApiUserFollowList(Setup);
        }
    }

    public override void DispOut()
    {
        base.DispOut();
        if (is_search_)
        {
            ae_.Stop();
            PlayOut(ae_search_);
        }
        PlayOut(is_search_ ? ae_btn_search_ : ae_btn_);
    }

    public override void DispLoop()
    {
        if (!is_search_)
        {
            base.DispLoop();
        }
    }

    public override void DispStop()
    {
        base.DispStop();
        foreach (var part in new[] { ae_btn_, ae_search_, ae_btn_search_ })
        {
            part.Stop();
        }
    }

    public override void Disp()
    {
        if (!Ready)
        {
            return;
        }
        ae_ground_?.Disp();
        base.Disp();
        ae_btn_.Disp();
        ae_search_.Disp();
        ae_btn_search_.Disp();
    }

    protected override void UpdateUI()
    {
        if (is_search_)
        {
            UpdateSearch();
        }
        else
        {
            UpdateList();
        }
    }

    protected override void Leave()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (is_dialog)
        {
            Close(null);
        }
        else
        {
            Qx.SceneManager.BaseScene.Back();
        }
    }

    private void ModeChange(bool is_search)
    {
        is_search_ = is_search;
        var (now, before) = is_search ? ((ae_search_, ae_btn_search_), (ae_, ae_btn_)) : ((ae_, ae_btn_), (ae_search_, ae_btn_search_));
        before.Item1.Stop();
        before.Item2.Stop();
        PlayIn(now.Item1);
        PlayIn(now.Item2);
        scroll_.Visible = false;
        if (is_search)
        {
            ResetSearch();
        }
        else
        {
            Setup();
        }
    }

    private void ShowCount()
        => ae_btn_[Bar.TextFollowNum].String = ae_btn_search_[SearchBar.TextFollowNum].String = GameUtil.Text(FOLLOW_NUM_TEXT, UserData.Follow.Count, UserData.Player.FollowMax);

    // --- the street ---

    private void Setup()
    {
        ShowCount();
        ae_[Street.TextSort].String = GameUtil.Text(FOLLOW_LAST_LOGIN_SORT, MasterData.TextSystem[is_asc_ ? COM_ASC : COM_DESC]);
        var follows = UserData.Follow.Values;
        Fill((is_asc_ ? follows.OrderBy(static follow => follow.LoginSpan) : follows.OrderByDescending(static follow => follow.LoginSpan)).Select(static follow => new FollowElement(follow)));
        ShowVacant(UserData.Follow.Count == 0);
        remove_uids_.Clear();
        ShowHold();
    }

    private void ShowVacant(bool is_vacant) => ae_[Street.Vacant].Visible = ae_[Street.TextExplanation].Visible = is_vacant;

    private void ShowHold() => ae_btn_[Bar.FollowCancelHoldButton].Visible = remove_uids_.Count == 0;

    private void UpdateList()
    {
        if (ae_btn_[Bar.UserSearchButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            ModeChange(true);
        }
        else if (ae_btn_[Bar.FollowCancelButton].Tap)
        {
            if (remove_uids_.Count == 0)
            {
                Refuse(FOLLOW_REMOVE_ERROR);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogFollowRemove([.. remove_uids_], Remove, null);
        }
        else if (ae_[Street.SortButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            is_asc_ = !is_asc_;
            Setup();
        }
        else if (ae_btn_[Bar.BtnHelpButton].Tap)
        {
            OpenHelp();
        }
        else if (scroll_.Find<FollowElement>(static entry => entry.ProfileTap) is { } house)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogProfile(house.Follow.User, null, true);
        }
        else if (scroll_.FindTap() is { } entry)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            entry.Select = !entry.Select;
            if (!remove_uids_.Remove(entry.UID))
            {
                remove_uids_.Add(entry.UID);
            }
            ShowHold();
        }
    }

    private void Remove() => WebUtility.Connect(new Network.ApiUserUnfollow([.. remove_uids_]), _ =>
    {
        remove_uids_.ForEach(static uid => UserData.Follow.Remove(uid));
        Setup();
    });

    // --- the closed door ---

    private void UpdateSearch()
    {
        if (ae_btn_search_[SearchBar.BtnHelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_search_[Search.ScrollSpaceN].Tap)
        {
            if (UserData.Follow.IsMax)
            {
                Sound.Se.Play(Id.Se.SE_003_Cancel);     // the door says why
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            InputText.Open(
                search_id_, MasterData.Constants[Id.CONSTANTS.NAME_MAX], text => ae_search_[Search.TextID].String = search_id_ = text,
                static _ => Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[COM_ALPHANUMERIC_ERROR], null),
                TextType.Alphabet | TextType.Digit, asked: MasterData.TextSystem[FOLLOW_SEARCH_CAPTION]);
        }
        else if (ae_search_[Search.SearchButton].Tap)
        {
            if (UserData.Follow.IsMax || search_id_ == "")
            {
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            WebUtility.Connect(new Network.ApiUserSearch(search_id_), result => SearchResultUpdate(result.success ? result.user : null));
        }
        else if (ae_btn_search_[SearchBar.FollowlistButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            ModeChange(false);
        }
        else if (search_user_ is { } user)
        {
            UpdateFound(user);
        }
    }

    private void UpdateFound(Network.Api.CommonOtherUserResultData user)
    {
        if (ae_search_[Search.FollowButton].Tap)
        {
            if (UserData.Follow.ContainsKey(user.id))
            {
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            DialogFollow.Follow(user, () =>
            {
                search_id_ = "";
                ShowCount();
                ResetSearch();
            });
        }
        else if (ae_search_[Search.SupportButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogProfileSupport(user.supports, null);
        }
        else if (ae_search_[Search.ProfButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogProfile(user, null, false);
        }
    }

    private void ResetSearch()
    {
        SearchResultUpdate(null);
        var is_max = UserData.Follow.IsMax;
        ae_search_[Search.TextsearchResults].String = MasterData.TextSystem[is_max ? FOLLOW_MAX_MSG : FOLLOW_ENABLE_MSG];
        ae_search_[Search.SearchHoldButton].Visible = is_max;
        ae_search_[Search.TextID].String = search_id_;
    }

    private void SearchResultUpdate(Network.Api.CommonOtherUserResultData? user)
    {
        search_user_ = user;
        var is_followed = user != null && UserData.Follow.ContainsKey(user.id);
        foreach (var layer in new[] { Search.FollowButton, Search.ProfButton, Search.SupportButton })
        {
            ae_search_[layer].Visible = user != null;
        }
        ae_search_[Search.FollowHoldButton].Visible = is_followed;
        ae_search_[Search.TextsearchResults].Visible = user == null;
        ae_search_[Search.TextsearchResults].String = MasterData.TextSystem[FOLLOW_SEARCH_NONE];
        if (user == null)
        {
            ae_search_child_.Stop();
            return;
        }
        ae_search_child_.Play();
        FollowSheet.Fill(ae_search_child_, FollowSheet.SINGLE, user, ae_icon_, atlas_icon_, user.follow && is_followed);
    }

    private sealed class FollowElement(FollowData follow) : ElementBase
    {
        private static readonly TimeSpan LATELY = TimeSpan.FromHours(12);

        public FollowData Follow => follow;

        public override long UID => follow.UID;

        public override bool Tap => Ready && (Ae[Sheet.FrmNaka].Tap || Ae[Sheet.CheckBox].Tap);

        public bool ProfileTap => Ready && Ae[Sheet.MainIcon].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Sheet.FrmNaka].Texture = Atlas![follow.LoginSpan < LATELY ? AtlasId.Follow.HouseLit : AtlasId.Follow.House];
            FollowSheet.Fill(Ae, FollowSheet.ROW, follow.User, ae_elm.ChildAe!, ae_elm.ChildAtlas![0], follow.User.follow);
        }

        protected override void ShowSelect() => Ae[Sheet.CheckBox].Texture = Atlas![Select ? AtlasId.Follow.CheckBoxAct : AtlasId.Follow.CheckBox];
    }
}
