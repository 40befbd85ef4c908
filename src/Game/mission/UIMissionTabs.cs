using Engine;
using Network;
using QxUtil;
using static Id.MISSION_TYPE;

/// <summary>Missions behind tabs, as both mission screens have them: one reward or all of a tab at once, and the ways to where missions are done.</summary>
public abstract class UIMissionTabs : UITitledList
{
    private const float STAMP_SECONDS = 0.6f;

    private Id.MISSION_TYPE type_;
    private MasterMissionTab.Items? tab_;
    private Api.CommonReceiveResultData? reward_;
    private float stamp_seconds_;       // until the slips that were taken have got their stamp

    private protected abstract Layers Common { get; }

    /// <summary>Of the missions that are shown, 0 for the regular ones.</summary>
    protected abstract int Schedule { get; }

    /// <summary>The rewards can't be taken any more.</summary>
    protected virtual bool IsOver => false;

    /// <summary>Of a tap that takes one reward.</summary>
    protected virtual Id.Se TakeSe => Id.Se.SE_002_Decision;

    /// <summary>The other mission screen.</summary>
    protected abstract Home.SubScene Other { get; }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Mission);
    }

    public override void Init()
    {
        var icons = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        var more = (Id.Ae.IconItem096, icons);
        scroll_.Init(ae_, Common.List, Common.Bar, Common.Row, Id.Ae.MissionList, [atlas_], (Id.Ae.IconItem128, icons), more, more, more, more);
        ae_[Common.Achieve].String = MasterData.TextSystem[Id.SYSTEM_TEXT.MISSION_ACHIEVE];
    }

    public override void DispIn()
    {
        base.DispIn();
        UserData.Mission.EventNewFlagDown();
        (type_, stamp_seconds_) = (DAILY, 0);
        ShowTabs();
        CallApi.ApiMissionList(ShowAll);
    }

    public override void DispOut()
    {
        base.DispOut();
        if (stamp_seconds_ > 0)
        {
            Announce(null);     // who leaves before the stamp is dry hears it, too
        }
    }

    protected override void UpdateUI()
    {
        if (stamp_seconds_ > 0)
        {
            stamp_seconds_ -= Clock.DeltaTime;
            if (stamp_seconds_ <= 0)
            {
                Announce(Renew);
            }
        }
        else if (ae_[Common.Switch].Tap)
        {
            Go(Other, Id.Se.SE_004_Tap);
        }
        else if (ae_[Common.TakeAll].Tap)
        {
            TakeAll();
        }
        else if (scroll_.FindTap() is MissionListElement row)
        {
            Use(row);
        }
        else if (ae_.FindTap(Common.Tabs, static tab => tab.Button.Layer) is >= 0 and var tapped)
        {
            var type = Common.Tabs[tapped].Type;
            Sound.Se.Play(type == type_ ? Id.Se.SE_003_Cancel : Id.Se.SE_004_Tap);
            if (type != type_)
            {
                type_ = type;
                ShowMissions();
            }
        }
        else if (!TapMore() && scroll_.FindLongTap() is MissionListElement held)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            RewardPop.Open(held.FindHeldReward()!, null);
        }
    }

    /// <summary>What else the screen has to tap.</summary>
    protected virtual bool TapMore() => false;

    /// <summary>Once the server has told how far the missions are.</summary>
    protected virtual void ShowAll() => ShowMissions();

    /// <summary>The chosen tab, from its top.</summary>
    protected virtual void ShowMissions() => Fill(ShowTab());

    /// <summary>Once a reward was taken: the slips take their new places, and the player stays where he was.</summary>
    protected virtual void Renew() => scroll_.Refill(ShowTab());

    /// <summary>What the tab says besides its missions.</summary>
    protected abstract void ShowTexts(MasterMissionTab.Items? tab);

    private static int Order(MissionData mission) => mission.IsRcvd ? 2 : mission.IsAchieved ? 0 : 1;

    private void ShowTabs()
    {
        foreach (var tab in Common.Tabs)
        {
            var row = MasterData.MissionTab.Get(Schedule, tab.Type);
            tab.Button.Light(ae_, atlas_, tab.Type == type_);
            ae_[tab.Badge].Visible = row != null && UserData.Mission.CountNoReceiveOfTab(row.id) > 0;
        }
    }

    /// <returns>What can be taken first, what was taken last.</returns>
    private IEnumerable<MissionListElement> ShowTab()
    {
        tab_ = MasterData.MissionTab.Get(Schedule, type_);
        ShowTabs();
        ShowTexts(tab_);
        var id = tab_?.id ?? -1;
        ae_[Common.AchieveNum].String = (UserData.Mission.CountAchieveOfTab(id), MasterData.Mission.Values.Count(row => row.tab == id)).ToFraction();
        ae_[Common.TakeAllHold].Visible = UserData.Mission.CountNoReceiveOfTab(id) == 0;
        return UserData.Mission.Values.Where(mission => mission.Md.tab == id).OrderBy(Order).Select(static mission => new MissionListElement(mission));
    }

    private void Use(MissionListElement row)
    {
        if (IsOver)
        {
            Refuse(Id.SYSTEM_TEXT.MISSION_EVENT_PASS);
            return;
        }
        if (row.BtnType == MissionListElement.BTN_TYPE.RCV)
        {
            Sound.Se.Play(TakeSe);
            WebUtility.Connect(new ApiGetMissionReward(row.MdId), result => Take(result.reward, [row.MdId]));
        }
        else
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            var md = row.Data.Md;
            GameUtil.ExecuteFunc((Id.FUNCTION_TYPE)md.func_type, md.func_value, md.func_prm, null, "");
        }
    }

    private void TakeAll()
    {
        if (IsOver)
        {
            Refuse(Id.SYSTEM_TEXT.MISSION_EVENT_PASS);
        }
        else if (ae_[Common.TakeAllHold].Visible)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
        }
        else
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            WebUtility.Connect(new ApiGetMissionRewardAll(tab_!.id), result => Take(result.rewards, result.mission_ids));
        }
    }

    private void Take(Api.CommonReceiveResultData? reward, int[]? missions)
    {
        UserData.SetData(reward);
        UserData.Mission.SetRcvd(missions);
        Sound.Se.Play(Id.Se.SE_008_GetItem);
        scroll_.ApplyData();
        (reward_, stamp_seconds_) = (reward, STAMP_SECONDS);
    }

    /// <summary>What went to the present box, or else new titles; then the slips take their new places.</summary>
    private void Announce(Action? next)
    {
        stamp_seconds_ = 0;
        if (reward_ is { add_present: { Length: > 0 } presents })
        {
            _ = new DialogPresentSend(presents, next);
        }
        else if (reward_ is { titles: { Length: > 0 } titles })
        {
            _ = new DialogTitle(titles, next);
        }
        else
        {
            next?.Invoke();
        }
    }

    /// <param name="Button">Stands for a kind of missions.</param>
    /// <param name="Badge">Something can be taken there.</param>
    private protected sealed record Tab(ToggleButton Button, int Badge)
    {
        public Id.MISSION_TYPE Type => (Id.MISSION_TYPE)Button.Value;
    }

    private protected sealed record Layers(
        int List, int Bar, int Row, int Switch, int TakeAll, int TakeAllHold, int Achieve, int AchieveNum, Tab[] Tabs);
}
