using QxUtil;
using static Id.SYSTEM_TEXT;
using Screen = AeId.SupportSelect;

/// <summary>
/// The last stop before a quest's battle: whoever comes along as a support, and who stands where. Five places fight; the reserve steps in for the
/// first who falls.
/// </summary>
public sealed class UISupportSelect : UITitledList
{
    private static readonly ToggleButton[] TABS =
    [
        new(Screen.UnitElmDayButton, (int)Id.TIME.DAYTIME, nameof(AtlasId.Support.SortUnitElmDay)),
        new(Screen.UnitElmTwiltButton, (int)Id.TIME.EVENING, nameof(AtlasId.Support.SortUnitElmTwilt)),
        new(Screen.UnitElmNightButton, (int)Id.TIME.NIGHT, nameof(AtlasId.Support.SortUnitElmNight)),
    ];

    private static readonly int[] ICON = [Screen.Icon1, Screen.Icon2, Screen.Icon3, Screen.Icon4, Screen.Icon5, Screen.SupportIcon];
    private static readonly int[] SUP_MARK =
        [Screen.SupportPlate1, Screen.SupportPlate2, Screen.SupportPlate3, Screen.SupportPlate4, Screen.SupportPlate5, Screen.SupportPlate];

    private readonly Formation formation_ = new();
    private List<SupportData> support_list_ = [];
    private Qx.AePlayer[] ae_icon_ = [];
    private Qx.AePlayer? ae_drag_;
    private Qx.Atlas atlas_icon_ = null!;
    private SupportData? select_;
    private Qx.AePlayer ae_help_ = null!;
    private Id.TIME select_time_;
    private float reload_timer_;        // seconds until the list may be fetched again; windows and drags don't count
    private int src_;       // the place from which an icon is dragged

    private static TeamData Team => UserData.Team.Current;

    private static MasterQuest.Items Quest => MasterData.Quest[UserData.Quest.QuestId];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Support);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.SupportSelect);
        ae_title_ = Part(Id.Ae.SupportSelectTitle);
        ae_help_ = BarPart(Id.Ae.SupportHelpButton);
        ae_bg_ = Part(Id.Ae.HomeBg);
        ae_icon_ = Array.ConvertAll(ICON, _ => Part(Id.Ae.IconChara160, atlas_icon_));
        scroll_ = List<AeScrollView>("SupportSelectList");
    }

    public override void Init()
    {
        ae_[Screen.TextScroll].String = MasterData.TextSystem[SUPPORT_LIST_NONE];
        for (var i = 0; i < ICON.Length; i++)
        {
            ae_[ICON[i]] = new Qx.AeLayerAe(ae_icon_[i]);
        }
        var sub = (Id.Ae.IconChara096, atlas_icon_);
        scroll_.Init(ae_, Screen.ScrollSpace, Screen.ScrollBarSpace, Screen.Sheetpos, Id.Ae.SupportSheet, [atlas_], (Id.Ae.IconChara192, atlas_icon_), sub, sub, sub, sub);
    }

    public override void DispIn()
    {
        base.DispIn();
        QuestPlace.Resume();
        IconUtil.IconTaskSet(ae_bg_[AeId.HomeBg.Bg], Loader.Atlas.LoadAsync(Quest.bg), false);
        (reload_timer_, select_time_, select_, ae_drag_) = (0, Id.TIME.DAYTIME, null, null);
        ae_[Screen.UpdateHoldButton].Visible = ae_[Screen.TextScroll].Visible = false;
        formation_.Reset(Team);
        RefleshIcon();
        if (UserData.Support.IsUpdate)
        {
            Fetch();
        }
        else
        {
            FillList();
            Setup();
        }
    }

    public override void Disp()
    {
        base.Disp();
        ae_drag_?.Disp();
    }

    protected override void UpdateUI()
    {
        if (Qx.Touch.Enable && ae_drag_ == null && reload_timer_ > 0 && (reload_timer_ -= Engine.Clock.DeltaTime) <= 0)
        {
            ae_[Screen.UpdateHoldButton].Visible = false;
        }
        if (ae_drag_ != null)
        {
            DragIcon(ae_drag_);
        }
        else if (ae_title_[AeId.SupportSelectTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (ae_help_[AeId.SupportHelpButton.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[Screen.UpdateButton].Tap)
        {
            Update();
        }
        else if (ae_[Screen.DecisionButton].Tap)
        {
            StartBattle();
        }
        else if (!TapList() && !TapTabs())
        {
            TakeIcon();
        }
    }

    // --- the list ---

    private void Update()
    {
        if (reload_timer_ > 0)
        {
            Refuse(MasterData.TextSystem[SUPPORT_RELOAD_WAIT]);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Fetch(() =>
        {
            reload_timer_ = MasterData.Constants[Id.CONSTANTS.SUPPORT_RELOAD_TIME];
            ae_[Screen.UpdateHoldButton].Visible = true;
        });
    }

    private void Fetch(Action? on_end = null) => CallApi.ApiGetSupportList(() =>
    {
        UserData.Support.IsUpdate = false;
        FillList();
        select_ = null;
        formation_.Reset(Team);
        Setup();
        on_end?.Invoke();
    });

    /// <summary>Whoever the quest's story brings along comes first, then friends, the club, others and travellers.</summary>
    private void FillList()
    {
        IEnumerable<SupportData> supports = UserData.Support.Values;
        if (MasterData.SupportNpc.GetScenarioNpc(UserData.Quest.QuestId) is { } npc)
        {
            supports = supports.Append(new SupportData(npc.id, true));
        }
        support_list_ = [.. supports.OrderBy(static support => support.Type)];
    }

    private void Setup()
    {
        TABS.Light(ae_, atlas_, (int)select_time_);
        Fill(support_list_.Where(support => support.Time == select_time_).Select(support => new SupportElement(support) { Select = support == select_ }));
        ae_[Screen.TextScroll].Visible = scroll_.ElmList.Count == 0;
        RefleshIcon();
    }

    /// <summary>Whether something of a support was tapped.</summary>
    private bool TapList()
    {
        if (scroll_.Find<SupportElement>(static support => support.ProfileTap) is { Support.User: { } user })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogProfileSupport(user.supports, null);
        }
        else if (scroll_.Find<SupportElement>(static support => support.MainLongTap) is { Support.Main: { } card })
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            _ = new DialogCardDetail(card, null, true);
        }
        else if (scroll_.Find<SupportElement>(static support => support.HeldSub != null) is { HeldSub: { } sub })
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            _ = new DialogSubSlotDetail(sub, null);
        }
        else if (scroll_.FindTap() is SupportElement tapped)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Choose(tapped);
        }
        else
        {
            return false;
        }
        return true;
    }

    private void Choose(SupportElement tapped)
    {
        var is_in = !tapped.Select;
        foreach (var cell in scroll_.ElmList)
        {
            cell.Select = cell == tapped && is_in;
        }
        select_ = is_in ? tapped.Support : null;
        if (is_in)
        {
            formation_.TakeSupport();
        }
        else
        {
            formation_.Reset(Team);
        }
        RefleshIcon();
    }

    private bool TapTabs()
    {
        if (TABS.FindTap(ae_) is not { } time)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        select_time_ = (Id.TIME)time;
        Setup();
        return true;
    }

    // --- the formation ---

    private void RefleshIcon()
    {
        for (var i = 0; i < ICON.Length; i++)
        {
            var who = formation_.Order[i];
            ae_[SUP_MARK[i]].Visible = who == Formation.SUPPORT;
            if (who == Formation.NOBODY)
            {
                ae_icon_[i].Stop();
                continue;
            }
            ae_icon_[i].Play();
            IconUtil.SetCardIcon(ae_icon_[i], atlas_icon_, who == Formation.SUPPORT ? select_!.Main! : Team.Slot[who].Main!, false);
        }
        ae_[Screen.TextPower].String = (Team.CombatPower + (select_?.CombatPower ?? 0)).ToComma();
    }

    private void TakeIcon()
    {
        for (var i = 0; i < ICON.Length; i++)
        {
            if (ae_[ICON[i]].LongTap)
            {
                if (formation_.Order[i] != Formation.NOBODY)
                {
                    Sound.Se.Play(Id.Se.SE_004_Tap);
                    (src_, ae_drag_) = (i, ae_icon_[i]);
                    ae_[ICON[i]].AePlayer = null;
                    DragIcon(ae_drag_);
                }
                return;
            }
        }
    }

    private void DragIcon(Qx.AePlayer icon)
    {
        if (Qx.Touch.Push(0) && !Qx.Touch.End(0))
        {
            (icon.X, icon.Y) = (Qx.Touch.X(0), Qx.Touch.Y(0));
            return;
        }
        ae_[ICON[src_]].AePlayer = icon;
        ae_drag_ = null;
        for (var i = 0; i < ICON.Length; i++)
        {
            if (i != src_ && ae_[ICON[i]].Push)
            {
                formation_.Swap(src_, i);
                RefleshIcon();
                return;
            }
        }
    }

    // --- into battle ---

    private void StartBattle()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (!Quest.IsActive)
        {
            UIEventPlace.TellOver();
            return;
        }
        var battle = UserData.Battle;
        battle.SupportId = select_?.SupportId ?? 0;
        battle.NpcId = select_?.NpcId ?? 0;
        battle.TeamOrder = [.. formation_.Order];
        battle.QuestId = UserData.Quest.QuestId;
        battle.SelectTeam = UserData.Team.SelectNo;
        CardData[] cards = [.. Team.Slot.Select(static slot => slot.Main).OfType<CardData>()];
        SoundUtil.VoicePlay(cards[Qx.Rand.Get(cards.Length)].CardId, OutGameVoice.BattleStart);
        Battle.BeginQuest(GoToBattle);
    }

    /// <summary>A quest may open with a story.</summary>
    private static void GoToBattle()
    {
        AdjustUtil.CheckOnce(Id.FLAGS.BATTLE_UNIQUE);
        AdjustUtil.CheckEventJoin(UserData.Quest.QuestEventId);
        var story = MasterData.NovelStories.GetStoryIdByQuest(UserData.Quest.QuestId, Id.STORY_CONDITION.QUEST_START);
        if (story < 0)
        {
            Qx.SceneManager.BaseScene.ChangeScene("Battle");
        }
        else
        {
            StoryOffer.AskOnce(story, static () => Qx.SceneManager.BaseScene.ChangeScene("Battle"), () => StoryOffer.Read(story, "Battle"));
        }
    }
}
