using QxUtil;
using static AtlasId.QuestTop;
using static Home.SubScene;
using static Id.SYSTEM_TEXT;
using Main = AeId.QuestTop;

/// <summary>Where all fighting begins. Three of the six ways open during play; each is announced once.</summary>
public sealed class UIQuestTop : UITitled
{
    private static readonly Way[] WAYS =
    [
        new(Main.ExploreButton, Id.FLAGS.OPEN_TOWER, QUEST_TOP_OPEN_TOWER, BtnExplore, BtnExploreOn, BtnExploreHold),
        new(Main.PvPButton, Id.FLAGS.OPEN_PVP, QUEST_TOP_OPEN_PVP, BtnPvP, BtnPvPOn, BtnPvPHold),
        new(Main.TreasureButton, Id.FLAGS.OPEN_TREASURE, QUEST_TOP_OPEN_TREASURE, BtnTreasure, BtnTreasureOn, BtnTreasureHold),
    ];

    private State state_;

    private enum State
    {
        None,       // a window is open, or another screen comes
        FlagCheck,
        Main,
    }

    /// <summary>A way that is closed at first, and the pictures of its button.</summary>
    private sealed record Way(int Button, Id.FLAGS Flag, Id.SYSTEM_TEXT Announcement, int Face, int Pressed, int Locked)
    {
        /// <summary>Closed until the announcement was read.</summary>
        public bool IsOpen => UserData.Flags.IsContentOpen(Flag) && UserData.Flags[Flag];
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.QuestTop);
        ae_ = Part(Id.Ae.QuestTop);
        ae_title_ = Part(Id.Ae.QuestTopTitle);
    }

    public override void DispIn()
    {
        base.DispIn();
        if (Home.BanneInstance is { } banner)
        {
            banner.Reload(true);
            banner.Open(null);
        }
        Array.ForEach(WAYS, ShowWay);
        state_ = State.None;
        CallApi.ApiGetOpenedQuest(false, () => state_ = State.FlagCheck);       // the battle just won may have opened a way
    }

    public override void DispOut()
    {
        base.DispOut();
        Home.BanneInstance?.Close(null);
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.FlagCheck:
                var flag = UserData.Flags.ContentTriggerCheck();
                if (Array.Find(WAYS, way => (int)way.Flag == flag) is { } opened)
                {
                    state_ = State.None;
                    Announce(opened);
                }
                else
                {
                    state_ = State.Main;
                }
                break;
            case State.Main when ae_title_[AeId.QuestTopTitle.BtnBackTop].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Qx.SceneManager.BaseScene.Back();
                break;
            case State.Main when ae_[Main.MainButton].Tap:
                Go(StageSelect);
                break;
            case State.Main when ae_[Main.CollectButton].Tap:
                Go(CollectQuest);
                break;
            case State.Main when ae_[Main.ExtraButton].Tap:
                Go(EventList);
                break;
            case State.Main when Array.Find(WAYS, way => ae_[way.Button].Tap) is { } way:
                Enter(way);
                break;
        }
    }

    private void Enter(Way way)
    {
        if (!way.IsOpen)
        {
            Refuse(MasterData.Flags[way.Flag].GetUnLockText);
            return;
        }
        switch (way.Flag)
        {
            case Id.FLAGS.OPEN_PVP when !UserData.Pvp.CheckPvpActive():
                Refuse(MasterData.TextSystem[QUEST_PVP_NONE]);
                break;
            case Id.FLAGS.OPEN_PVP:
                Go(PvpTop);
                break;
            case Id.FLAGS.OPEN_TREASURE:
                Go(UserData.Treasure.HuntData != null ? TreasureActive : TreasureTop);
                break;
            case Id.FLAGS.OPEN_TOWER when !UserData.Tower.CheckEventActive():
                Refuse(MasterData.TextSystem[QUEST_TOWER_NONE]);
                break;
            case Id.FLAGS.OPEN_TOWER:
                Go(TowerTop);
                break;
        }
    }

    private void ShowWay(Way way)
    {
        var button = (Qx.AeLayerButton)ae_[way.Button];
        (button.Tex, button.TexTap) = way.IsOpen ? (atlas_[way.Face], atlas_[way.Pressed]) : (atlas_[way.Locked], atlas_[way.Locked]);
    }

    private void Announce(Way way)
        => Popup.OkWindow.Create(MasterData.TextSystem[QUEST_TOP_OPEN_CONTENTS], MasterData.TextSystem[way.Announcement], () =>
        {
            UserData.Flags.Complete((int)way.Flag, () => state_ = State.FlagCheck);
            ShowWay(way);
        });
}
