using Engine;
using QxUtil;
using static Home.SubScene;
using Picture = Id.Atlas;

/// <summary>
/// The picture behind every screen of the hub. Two players take turns, so that the new picture fades in over the old one; quests have a moving
/// background of their own, and the home screen shows the player's home card under the sky of the hour.
/// </summary>
public sealed class UIBg : UIBase
{
    public const float FADE_TIME = 0.2f;

    private static readonly string[] SKY = ["day", "twilight", "night"];        // by Id.TIME - 1
    private static readonly Dictionary<Home.SubScene, Picture> atlas_dic_ = MakeTable();

    private readonly HomeHero hero_ = new();
    private readonly Qx.Atlas?[] bg_atlas_ = new Qx.Atlas?[2];
    private Qx.AePlayer[] bg_ae_ = [];
    private Qx.AePlayer ae_quest_bg_ = null!;
    private Qx.AePlayer ae_pic_ = null!;
    private Qx.AePlayer ae_sky_ = null!;
    private State state_;
    private int disp_layer_ = 1;
    private int now_id_ = -1;
    private Home.SubScene now_scene_;
    private float fade_time_;
    private float fade_target_;
    private Picture card_atlas_id_ = (Picture)(-1);
    private Id.Prefab card_prefab_id_ = (Id.Prefab)(-1);
    private bool kira_;
    private Qx.Prefab? card_prefab_;
    private Node? card_obj_;

    private enum State
    {
        None,
        ChangeStart,
        Fade,
    }

    public bool IsChanging { get; private set; }

    private Qx.AePlayer Current => bg_ae_[disp_layer_];

    private Qx.AePlayer Other => bg_ae_[1 - disp_layer_];

    private static bool IsQuest(Home.SubScene scene) => scene is Quest or CollectQuest or EventList;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Picture.Home);
        ae_ = Part(Id.Ae.HomeBg);
        bg_ae_ = [Part(Id.Ae.HomeBg), Part(Id.Ae.HomeBg)];
        ae_sky_ = Part(Id.Ae.HomeChara);
        var quest = Borrow(Picture.QuestTop);
        ae_quest_bg_ = Part(Id.Ae.QuestTopBg, quest);
        ae_pic_ = Part(Id.Ae.QuestPicture, quest);
        ChangeHomeCard();
    }

    public override void Delete()
    {
        base.Delete();
        card_obj_?.Destroy();
        card_obj_ = null;
    }

    public override void Init()
    {
        foreach (var ae in bg_ae_)
        {
            ae[AeId.HomeBg.Bg] = new AeLayerHero(hero_);
        }
        ae_quest_bg_[AeId.QuestTopBg.PictureArea].AePlayer = ae_pic_;
        ae_pic_.Play();
        disp_layer_ = 1;
    }

    public override void DispOut()
    {
        Array.ForEach(bg_ae_, static ae => ae.Stop());
    }

    public void Change(Home.SubScene next_scene)
    {
        if (next_scene == now_scene_ || FindPicture(next_scene) is not { } id)
        {
            return;
        }
        now_scene_ = next_scene;
        if ((int)id == now_id_)
        {
            if (IsQuest(next_scene) && !IsChanging)
            {
                ShowQuest();
            }
            if (next_scene is not (StageSelect or Home.SubScene.Gacha))
            {
                return;
            }
        }
        disp_layer_ = 1 - disp_layer_;
        now_id_ = (int)id;
        bg_atlas_[disp_layer_] = Loader.Atlas.LoadAsync(id);
        IsChanging = true;
        state_ = State.ChangeStart;
    }

    /// <summary>Lets go of the old home card and loads the new one, which is shown when the home screen comes back.</summary>
    public void ChangeHomeCard()
    {
        if (card_atlas_id_ >= 0)
        {
            Loader.Atlas.Clear(card_atlas_id_);
        }
        if (card_prefab_id_ >= 0)
        {
            Loader.Prefab.Clear(card_prefab_id_);
        }
        card_obj_?.Destroy();
        (card_atlas_id_, card_prefab_id_, card_prefab_, card_obj_) = ((Picture)(-1), (Id.Prefab)(-1), null, null);
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
        Loader.Atlas.LoadAsync(TakeHomeCard());
    }

    public override void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.BACK);
        if (Ready)
        {
            ae_quest_bg_.Disp();
            Other.Disp();
            Current.Disp();
            ae_sky_.Alpha = Current.Alpha;
            ae_sky_.Disp();
        }
    }

    /// <summary>The home card was touched.</summary>
    /// <param name="voice">What its person says to that.</param>
    public void Reply(Sound.Player? voice) => hero_.Reply(voice);

    protected override void UpdateUI()
    {
        hero_.Update(Clock.DeltaTime);
        switch (state_)
        {
            case State.ChangeStart when bg_atlas_[disp_layer_]!.Error != null:
                disp_layer_ = 1 - disp_layer_;      // the old picture stays
                EndFade();
                break;
            case State.ChangeStart when bg_atlas_[disp_layer_]!.Ready && card_prefab_ is not { Settled: false }:
                StartFade();
                break;
            case State.Fade when StepFade():
                EndFade();
                break;
        }
    }

    /// <summary>As the pictures of places name it.</summary>
    public static string SkyOf(Id.TIME time) => SKY[(int)time - 1];

    /// <summary>None for a screen that keeps the place of the one before.</summary>
    private Picture? FindPicture(Home.SubScene screen)
        => screen == Home.SubScene.Home ? TakeHomeCard()
            : FindScene(screen) is { } place ? (Picture)Qxam.Loader.GetAtlasId($"Scene_{place}")
            : atlas_dic_.TryGetValue(screen, out var picture) ? picture : null;

    /// <summary>Where a screen is, if it shares its place with no other.</summary>
    private static string? FindScene(Home.SubScene screen) => screen switch
    {
        Home.SubScene.Menu => "inn_night",
        UserTitle => "room_twilight",
        Home.SubScene.Campaign => "road_day",
        Item => "terrace_day",
        SupportSetting => "market_twilight",
        Home.SubScene.PvpTop => "span_twilight",
        Profile => $"hills_{SkyOf(MasterData.Card[UserData.Player.HomeCard].time)}",
        Team => $"quay_{SkyOf(UserData.Team.Current.Slot.Select(static slot => slot.Main).FirstOrDefault(static card => card != null)?.Md.time ?? Id.TIME.DAYTIME)}",       // who leads brings the sky
        _ => null,
    };

    private static Dictionary<Home.SubScene, Picture> MakeTable()
    {
        var table = new Dictionary<Home.SubScene, Picture>();
        Add(Picture.AdvBg_AdvBg_001, Information, Quest, StageSelect, AreaSelect, CollectQuest, Home.SubScene.Gacha, EventList, Follow, ClubSearch);
        Add(Picture.Home_HomeBg0001, Card, CardDetail, CardDetailUnlock, CardStrength, SealDetail, SealStrength, HomeCardSelect);
        Add(Picture.AdvBg_AdvBg_005, Story, StoryMain, Present);
        Add(Picture.HomeBg_TipsStoryBg, StoryTips);
        Add(Picture.AdvBg_AdvBg_011, StoryEvent);
        Add(Picture.HomeBg_CharaStoryBg, StoryChara, Home.SubScene.Config);
        Add(Picture.AdvBg_AdvBg_061, PvpHistory, PvpRanking, PvpRankingPast, PvpComfirm);
        Add(Picture.HomeBg_GachaResultBg, GachaResult);
        Add(Picture.AdvBg_AdvBg_006, Home.SubScene.Mission, MissionEvent);
        Add(Picture.AdvBg_AdvBg_151, Home.SubScene.Shop, ShopEvent);
        Add(Picture.AdvBg_AdvBg_220, ShopExchange, PurchaseInfo);
        Add(Picture.HomeBg_EventBg_001, EarlyEventQuest, EarlyEventExchange, EarlyEventLineup, MidEventQuest, MidEventStrength);
        Add(Picture.AdvBg_AdvBg_021, TreasureTop, TreasureLeaderSelect);
        Add(Picture.HomeBg_TowerBg, TowerTop, TowerClearParty, TowerTeamMainSelect);
        Add(Picture.AdvBg_AdvBg_081, Home.SubScene.Club, ClubMember, ClubCreate, ClubRequest, ClubGift);
        Add(Picture.HomeBg_BgMiyoru, Home.SubScene.Kinomaru, KinomaruPossibility);
        return table;

        void Add(Picture picture, params ReadOnlySpan<Home.SubScene> scenes)
        {
            foreach (var scene in scenes)
            {
                table.Add(scene, picture);
            }
        }
    }

    /// <summary>Five-star cards that have one glitter.</summary>
    private Picture TakeHomeCard()
    {
        var id = UserData.Player.HomeCard;
        var card = MasterData.Card[id];
        kira_ = card.kira_card_big >= 0 && UserData.Card.GetByCardId(id) is { Rank: 5 };
        if (kira_)
        {
            card_prefab_id_ = card.kira_card_big;
            card_prefab_ = Loader.Prefab.LoadAsync(card_prefab_id_);
        }
        return card_atlas_id_ = card.card_big;
    }

    private void ShowQuest()
    {
        if (!ae_quest_bg_.Active)
        {
            ae_quest_bg_.Play();
        }
        Current.Visible = false;
    }

    private void StartFade()
    {
        Current.Play();
        Current.Visible = true;
        Current.Alpha = 0;
        var picture = (AeLayerHero)Current[AeId.HomeBg.Bg];
        picture.Texture = bg_atlas_[disp_layer_]![0];
        picture.Card = bg_atlas_[disp_layer_];
        picture.Mat = null;
        hero_.Rest();
        if (now_scene_ == Home.SubScene.Home)
        {
            picture.Mat = kira_ ? GetGlitter() : null;
            ae_sky_.Play(AeId.HomeChara.Day, -1);
        }
        (state_, fade_time_, fade_target_) = (State.Fade, FADE_TIME, 1);
    }

    private bool StepFade()
    {
        var seconds = Clock.DeltaTime;
        if (seconds >= fade_time_)
        {
            Current.Alpha = fade_target_;
            return true;
        }
        Current.Alpha += seconds / fade_time_ * (fade_target_ - Current.Alpha);
        fade_time_ -= seconds;
        return false;
    }

    private void EndFade()
    {
        IsChanging = false;
        state_ = State.None;
        Other.Visible = false;
        if (now_scene_ != Home.SubScene.Home)
        {
            ae_sky_.Stop();
        }
        if (IsQuest(now_scene_))
        {
            ShowQuest();
        }
        else
        {
            ae_quest_bg_.Stop();
        }
    }

    private Material? GetGlitter()
    {
        if (card_obj_ == null && card_prefab_ is { Ready: true } prefab)
        {
            card_obj_ = prefab.GetObject();
            card_obj_.SetActive(false);
        }
        return card_obj_?.GetInTree<SpriteRenderer>()?.SharedMaterial;
    }
}
