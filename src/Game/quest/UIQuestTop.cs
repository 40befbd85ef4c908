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

    private const float FOE_X = -626;
    private const float FOE_STEP = 0.25f;    // of what narrow windows cut off, it comes further in

    private bool is_checking_;      // what has opened is still to be announced

    /// <summary>A way that is closed at first, and the pictures of its button.</summary>
    private sealed record Way(int Button, Id.FLAGS Flag, Id.SYSTEM_TEXT Announcement, int Face, int Pressed, int Locked)
    {
        /// <summary>Closed until the announcement was read.</summary>
        public bool IsOpen => UserData.Flags.IsContentOpen(Flag) && UserData.Flags[Flag];
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.QuestTop);
        ae_ = Part(Id.Ae.QuestTop);
        ae_title_ = TitlePart(Id.Ae.QuestTopTitle, AeId.QuestTopTitle.BtnBackTop);
    }

    public override void DispIn()
    {
        base.DispIn();
        if (Home.BanneInstance is { } banner)
        {
            banner.Reload(true);
            banner.Open(null);
        }
        ae_[Main.Foe].StandAt(FOE_X + FOE_STEP * Qx.Graphic.OverW);
        Array.ForEach(WAYS, way => ShowWay(way, way.IsOpen));
        is_checking_ = true;
        CallApi.ApiGetOpenedQuest(false);       // the battle just won may have opened a way
    }

    public override void DispOut()
    {
        base.DispOut();
        Home.BanneInstance?.Close(null);
    }

    protected override void UpdateUI()
    {
        if (is_checking_ && !Network.System.Active)
        {
            is_checking_ = false;
            Announce();
        }
        else if (ae_[Main.MainButton].Tap)
        {
            Go(StageSelect);
        }
        else if (ae_[Main.CollectButton].Tap)
        {
            Go(CollectQuest);
        }
        else if (ae_[Main.ExtraButton].Tap)
        {
            Go(EventList);
        }
        else if (ae_.FindTap(WAYS, static way => way.Button) is >= 0 and var way)
        {
            Enter(WAYS[way]);
        }
    }

    private static void Enter(Way way)
    {
        switch (way.Flag)
        {
            case var _ when !way.IsOpen:
                Refuse(MasterData.Flags[way.Flag].GetUnLockText);
                break;
            case Id.FLAGS.OPEN_PVP when !UserData.Pvp.CheckPvpActive():
                Refuse(QUEST_PVP_NONE);
                break;
            case Id.FLAGS.OPEN_PVP:
                Go(PvpTop);
                break;
            case Id.FLAGS.OPEN_TREASURE:
                Go(UserData.Treasure.HuntData != null ? TreasureActive : TreasureTop);
                break;
            case Id.FLAGS.OPEN_TOWER when !UserData.Tower.CheckEventActive():
                Refuse(QUEST_TOWER_NONE);
                break;
            case Id.FLAGS.OPEN_TOWER:
                Go(TowerTop);
                break;
        }
    }

    private void ShowWay(Way way, bool is_open)
    {
        var button = (Qx.AeLayerButton)ae_[way.Button];
        (button.Tex, button.TexTap) = is_open ? (atlas_[way.Face], atlas_[way.Pressed]) : (atlas_[way.Locked], atlas_[way.Locked]);
    }

    /// <summary>One opening after the other.</summary>
    private void Announce()
    {
        var flag = UserData.Flags.ContentTriggerCheck(static flag => Array.Exists(WAYS, way => (int)way.Flag == flag));
        if (Array.Find(WAYS, way => (int)way.Flag == flag) is { } opened)
        {
            ShowWay(opened, true);
            Popup.OkWindow.Create(
                MasterData.TextSystem[QUEST_TOP_OPEN_CONTENTS], MasterData.TextSystem[opened.Announcement], () => UserData.Flags.Complete(flag, () => is_checking_ = true));
        }
    }
}
