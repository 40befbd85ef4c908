using System.Globalization;
using QxUtil;
using static Id.SYSTEM_TEXT;
using Kind = Id.TREASURE_HUNT_CARD_TYPE;
using Marks = AtlasId.TreasureHunt;
using Overlay = AeId.TreasureSelectOR;
using Screen = AeId.TreasureSelect;
using Tag = AeId.TreasureLeaderCell;

/// <summary>Who leads the next treasure hunt: up to three of eight whose name tags hang here. They set off in a boat.</summary>
public sealed class UITresureHuntLeaderSelect : UITitled
{
    private static readonly int[] ICON_POS = [Screen.LeaderCard1, Screen.LeaderCard2, Screen.LeaderCard3, Screen.LeaderCard4, Screen.LeaderCard5, Screen.LeaderCard6, Screen.LeaderCard7, Screen.LeaderCard8];
    private static readonly int[] LEADER_SELECT_POS = [Overlay.LeaderCard1, Overlay.LeaderCard2, Overlay.LeaderCard3, Overlay.LeaderCard4, Overlay.LeaderCard5, Overlay.LeaderCard6, Overlay.LeaderCard7, Overlay.LeaderCard8];
    private static readonly int[] LEADER_POS = [Screen.Leader1, Screen.Leader2, Screen.Leader3];
    private static readonly int[] TREASURE_CARD = [.. Enumerable.Range(Screen.Card1, 12)];
    private static readonly int[] TREASURE_ARROW = [.. Enumerable.Range(Screen.Arrow1, 11)];

    private static readonly Dictionary<Kind, int> MARKS = new()
    {
        [Kind.SEARCH] = Marks.KindSearch,
        [Kind.EXPLORE] = Marks.KindNavi,
        [Kind.COMBAT] = Marks.KindFight,
        [Kind.RANDOM] = Marks.KindUnknown,
        [Kind.TOTAL] = Marks.KindBoss,
        [Kind.DROP] = Marks.KindLucky,
    };

    private readonly List<long> select_card_uids_ = [];     // in the order of their choice
    private readonly HuntDeparture departure_ = new();
    private CardData[] candidates_ = [];
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer[] ae_cell_ = [];
    private Qx.AePlayer[] ae_icon_ = [];
    private Qx.AePlayer[] ae_leader_ = [];
    private Qx.AePlayer ae_leader_select_ = null!;          // presents those who have just come
    private MasterTreasureHunt.Items md_ = null!;
    private HuntPower power_;
    private bool is_lottery_;                               // they are being presented

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TreasureHunt);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.TreasureSelect);
        ae_title_ = TitlePart(Id.Ae.TreasureTitle, AeId.TreasureTitle.TreasureTitle_);
        ae_leader_select_ = Part(Id.Ae.TreasureSelectOR);
        ae_cell_ = Array.ConvertAll(ICON_POS, _ => Part(Id.Ae.TreasureLeaderCell));
        ae_icon_ = Array.ConvertAll(ICON_POS, _ => Part(Id.Ae.IconChara128, atlas_icon_));
        ae_leader_ = Array.ConvertAll(LEADER_POS, _ => Part(Id.Ae.IconChara160, atlas_icon_));
        Own(departure_);
        departure_.Load();
    }

    public override void Delete()
    {
        base.Delete();
        (ae_cell_, ae_icon_, ae_leader_) = ([], [], []);
    }

    public override void Init()
    {
        for (var i = 0; i < ICON_POS.Length; i++)
        {
            ((Qx.AeLayerAe)ae_[ICON_POS[i]]).ScaleFit = false;
            ae_cell_[i][Tag.Icon].AePlayer = ae_icon_[i];
            ae_icon_[i].Play();
        }
        for (var i = 0; i < LEADER_POS.Length; i++)
        {
            ae_[LEADER_POS[i]].AePlayer = ae_leader_[i];
        }
        ae_[Screen.TextSelect].String = MasterData.TextSystem[TREASURE_LEADER_TAP];
        ae_leader_select_[Overlay.TextChoice].String = MasterData.TextSystem[TREASURE_LEADER_SELECT_OR];
    }

    public override void DispIn()
    {
        base.DispIn();
        md_ = MasterData.TreasureHunt.Find(UserData.Treasure.SelectStageId) ?? MasterData.TreasureHunt.Values.MinBy(static hunt => hunt.power)!;
        power_ = new(UserData.Card.TotalCombatPower(Id.TREASURE_HUNT_TYPE.SEARCH), UserData.Card.TotalCombatPower(Id.TREASURE_HUNT_TYPE.EXPLORE), UserData.Card.TotalCombatPower(Id.TREASURE_HUNT_TYPE.COMBAT));
        select_card_uids_.Clear();
        LotteryCard();
        Setup();
        Place(ae_, ICON_POS, is_lottery_ ? 0 : candidates_.Length);
        Place(ae_leader_select_, LEADER_SELECT_POS, is_lottery_ ? candidates_.Length : 0);
    }

    public override void DispLoop()
    {
        base.DispLoop();
        if (is_lottery_)
        {
            ae_leader_select_.Play();
            ae_leader_select_.LoopCount = 1;
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        }
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_leader_select_.Stop();
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
            ae_leader_select_.Disp();
        }
    }

    protected override void Leave()
    {
        if (!departure_.IsRunning && !is_lottery_)
        {
            Go(Home.SubScene.TreasureTop, Id.Se.SE_003_Cancel);
        }
    }

    protected override void UpdateUI()
    {
        if (departure_.IsRunning)
        {
            return;
        }
        if (is_lottery_)
        {
            if (!ae_leader_select_.Active)
            {
                HangUp();
            }
        }
        else if (ae_[Screen.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[Screen.StartButton].Tap)
        {
            Start();
        }
        else if (Array.FindIndex(ae_cell_, 0, candidates_.Length, static cell => cell[Tag.ListSize].Tap) is >= 0 and var candidate)
        {
            Toggle(candidates_[candidate].UID);
        }
        else
        {
            FindLeader();
        }
    }

    /// <summary>Who is tapped in the boat gets out again.</summary>
    private void FindLeader()
    {
        for (var i = 0; i < select_card_uids_.Count; i++)
        {
            if (ae_[LEADER_POS[i]].Tap)
            {
                Toggle(select_card_uids_[i]);
                return;
            }
        }
    }

    /// <summary>Those of last time, until they have been on a hunt; else eight who happen to be there.</summary>
    private void LotteryCard()
    {
        var saved = SaveLoad.Data.TreasureHuntCards;
        saved.RemoveAll(static uid => !UserData.Card.ContainsKey(uid));
        is_lottery_ = saved.Count == 0;
        if (is_lottery_)
        {
            long[] all = [.. UserData.Card.Keys];
            Random.Shared.Shuffle(all);
            saved.AddRange(all.Take(ICON_POS.Length));
            SaveLoad.Save();
        }
        candidates_ = [.. saved.Take(ICON_POS.Length).Select(static uid => UserData.Card[uid]).OrderBy(static card => card.Md.treasure).ThenBy(static card => card.Md.time).ThenByDescending(static card => card.Md.rank).ThenBy(static card => card.CardId)];
    }

    private void Setup()
    {
        ae_[Screen.TextArea].String = md_.name;
        ae_[Screen.TextTime].String = UITresureHuntTop.TimeText(md_);
        for (var i = 0; i < TREASURE_CARD.Length; i++)
        {
            var slot = i < md_.CardNum ? md_.CardList[i] : null;
            ae_[TREASURE_CARD[i]].Visible = slot != null;
            if (slot != null && MARKS.TryGetValue(slot.card_type, out var mark))
            {
                ae_[TREASURE_CARD[i]].Texture = atlas_[mark];
            }
            if (i < TREASURE_ARROW.Length)
            {
                ae_[TREASURE_ARROW[i]].Visible = i < md_.CardNum - 1;
            }
        }
        for (var i = 0; i < ae_cell_.Length; i++)
        {
            ae_cell_[i].Stop();
            if (i < candidates_.Length)
            {
                var (cell, card) = (ae_cell_[i], candidates_[i]);
                cell.Play();
                IconUtil.SetCardIcon(ae_icon_[i], atlas_icon_, card, false);
                cell[Tag.Fight].Visible = card.Md.treasure == Id.TREASURE_HUNT_TYPE.COMBAT;
                cell[Tag.Navi].Visible = card.Md.treasure == Id.TREASURE_HUNT_TYPE.EXPLORE;
                cell[Tag.Search].Visible = card.Md.treasure == Id.TREASURE_HUNT_TYPE.SEARCH;
            }
        }
        UpdateLeaders();
    }

    /// <summary>The tags hang in one animation at a time.</summary>
    private void Place(Qx.AePlayer ae, int[] places, int count)
    {
        for (var i = 0; i < places.Length; i++)
        {
            ae[places[i]].AePlayer = i < count ? ae_cell_[i] : null;
        }
    }

    private void HangUp()
    {
        is_lottery_ = false;
        Place(ae_leader_select_, LEADER_SELECT_POS, 0);
        Place(ae_, ICON_POS, candidates_.Length);
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        Array.ForEach(ae_cell_[..candidates_.Length], static cell => cell.SpringUp());
    }

    private void Toggle(long uid)
    {
        if (select_card_uids_.Remove(uid))
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
        }
        else if (select_card_uids_.Count == LeaderBonus.LEADERS)
        {
            Refuse(TREASURE_LEADER_MAX_ERROR);
            return;
        }
        else
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            select_card_uids_.Add(uid);
        }
        UpdateLeaders();
    }

    private void UpdateLeaders()
    {
        for (var i = 0; i < candidates_.Length; i++)
        {
            ae_cell_[i][Tag.Select].Visible = select_card_uids_.Contains(candidates_[i].UID);
        }
        for (var i = 0; i < ae_leader_.Length; i++)
        {
            ae_leader_[i].Stop();
            if (i < select_card_uids_.Count)
            {
                ae_leader_[i].Play();
                IconUtil.SetCardIcon(ae_leader_[i], atlas_icon_, select_card_uids_[i], false);
            }
        }
        ae_[Screen.StartButtonHold].Visible = select_card_uids_.Count == 0;
        UpdateCorrection();
    }

    /// <summary>What the party has, and what the leaders add.</summary>
    private void UpdateCorrection()
    {
        var bonus = LeaderBonus.Of([.. select_card_uids_.Select(static uid => UserData.Card[uid].Md)], MasterData.Constants);
        var (text, raised) = ((bonus.IsSameTime, bonus.IsSameType) switch
        {
            (true, true) => TREASURE_BONUS_ORANGE,
            (true, false) => TREASURE_BONUS_BLUE,
            (false, true) => TREASURE_BONUS_GREEN,
            _ => TREASURE_BONUS,
        }, power_.Raise(bonus.Percent));
        ae_[Screen.LeaderEfOrange].Visible = text == TREASURE_BONUS_ORANGE;
        ae_[Screen.LeaderEfBlue].Visible = text == TREASURE_BONUS_BLUE;
        ae_[Screen.LeaderEfGreen].Visible = text == TREASURE_BONUS_GREEN;
        Show(Screen.TextSearch, raised.Search, bonus.Percent.Search);
        Show(Screen.TextNavi, raised.Explore, bonus.Percent.Explore);
        Show(Screen.TextFight, raised.Combat, bonus.Percent.Combat);
        Show(Screen.TextPower, raised.Total, bonus.Percent.Total);

        void Show(int layer, int value, int percent)
            => ae_[layer].String = percent < 1 ? value.ToComma() : GameUtil.Text(text, value.ToComma(), percent.ToString(CultureInfo.InvariantCulture));
    }

    private void Start()
    {
        if (select_card_uids_.Count == 0)
        {
            Refuse(TREASURE_LEADER_NONE_ERROR);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        SaveLoad.Data.TreasureHuntSD = select_card_uids_[Random.Shared.Next(select_card_uids_.Count)];
        SaveLoad.Save();
        WebUtility.Connect(new Network.ApiTreasureHuntStart([.. select_card_uids_], md_.id, power_.Search, power_.Explore, power_.Combat), result =>
        {
            UserData.Treasure.SetData(result.start_data);
            SoundUtil.VoicePlay(UserData.Card[SaveLoad.Data.TreasureHuntSD].CardId, OutGameVoice.HuntStart);
            departure_.Show(md_);
        });
    }
}
