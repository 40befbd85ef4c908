using System.Globalization;
using QxUtil;
using static Home.SubScene;
using static Id.SYSTEM_TEXT;
using Bottom = AeId.QuestDitailBottom;
using Main = AeId.QuestDitail;
using Upper = AeId.QuestDitailUpper;

/// <summary>
/// One quest before it is played: what waits there, what it gives and costs, and the team that goes. From here the player fights it, or skips it when
/// it was won with three stars.
/// </summary>
public sealed class UIStageDetail : UITitled
{
    // the great foe rises behind the sheet, between the team and the right edge of the widest window
    private const float FOE_LEFT = 250;
    private const float FOE_RIGHT = 958;
    private const float FOE_FEET = -14;
    private const float FOE_H = 504;

    private static readonly int[] SLOT_LAYER = [Main.Unit5, Main.Unit4, Main.Unit3, Main.Unit2, Main.Unit1];
    private static readonly int[] REWARD_LAYER = [Main.IconReward1, Main.IconReward2, Main.IconReward3, Main.IconReward4, Main.IconReward5];
    private static readonly int[] ENEMY_LAYER = [Main.IconEnemy1, Main.IconEnemy2, Main.IconEnemy3, Main.IconEnemy4, Main.IconEnemy5];
    private static readonly int[] CAMPAIGN_LAYER = [Upper.IconCampaign1, Upper.IconCampaign2, Upper.IconCampaign3];
    private static readonly int[] STAR_LAYER = [Upper.Star1, Upper.Star2, Upper.Star3];
    private static readonly int[] TIME = [AtlasId.Quest.WaveElementDay, AtlasId.Quest.WaveElementTwilt, AtlasId.Quest.WaveElementNight];      // by Id.TIME - 1

    /// <summary>Icons of the waves, the first one last, and the arrows that lead to them.</summary>
    private static readonly (int Icon, int Arrow)[] WAVE_LAYER = [(Main.IconWave3, -1), (Main.IconWave2, Main.WaveArrow1), (Main.IconWave1, Main.WaveArrow2)];

    private readonly HoldRepeat count_buttons_ = new();
    private Qx.Atlas atlas_icon_ = null!;
    private TeamSlot[] slot_ = [];
    private RewardIcons rewards_ = null!;
    private FoeIcons foes_ = null!;
    private StandingFigures great_foe_ = null!;
    private Qx.AePlayer ae_skip_icon_ = null!;
    private Qx.AePlayer ae_lap_icon_ = null!;
    private CampaignIcons campaign_icons_ = null!;
    private StaminaClock stamina_ = null!;
    private int skip_cnt_ = 1;
    private Id.Atlas bg_id_ = (Id.Atlas)(-1);
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_upper_ = null!;

    private static QuestData Progress => UserData.Quest;

    private static PlayerData Player => UserData.Player;

    private static MasterQuest.Items Quest => MasterData.Quest[Progress.QuestId];

    private static int SkipItem => MasterData.Constants[Id.CONSTANTS.QUEST_SKIP_ITEM_ID];

    private static bool IsMastered => Progress[Quest.id] == QuestData.StageState.Star3;

    /// <summary>What one play costs, and what the player holds of it.</summary>
    private static (Id.ITEM_TYPES Type, int Id, int Cost, int Held) Price => Quest.Limit is { IsTicket: true } limit
        ? (Id.ITEM_TYPES.ITEM, limit.key_item, limit.count, UserData.Item.GetQuantity(limit.key_item))
        : (Id.ITEM_TYPES.STAMINA, -1, Quest.StaminaCost, Player.Stamina);

    private static (int Left, int Max)? Plays => Progress.GetPlays(Quest);

    private static int MaxSkip
    {
        get
        {
            var max = MasterData.Constants[Id.CONSTANTS.QUEST_SKIP_MAX];
            var (_, _, cost, held) = Price;
            return Math.Min(Math.Min(max, UserData.Item.GetQuantity(SkipItem)), Math.Min(cost > 0 ? held / cost : max, Plays?.Left ?? max));
        }
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Quest);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.QuestDitail);
        ae_title_ = TitlePart(Id.Ae.QuestDitailTitle, AeId.QuestDitailTitle.BackButton);
        ae_bottom_ = BarPart(Id.Ae.QuestDitailBottom);
        ae_upper_ = BarPart(Id.Ae.QuestDitailUpper);
        ae_bg_ = Part(Id.Ae.HomeBg);
        slot_ = Array.ConvertAll(SLOT_LAYER, _ => Own(new TeamSlot(true)));
        rewards_ = Own(new RewardIcons(Id.Ae.IconItem128, REWARD_LAYER.Length));
        foes_ = Own(new FoeIcons(Id.Ae.IconChara128, ENEMY_LAYER.Length));
        great_foe_ = Own(new StandingFigures(1));
        ae_skip_icon_ = Part(Id.Ae.IconItem096, atlas_icon_);
        ae_lap_icon_ = Part(Id.Ae.IconItem096, atlas_icon_);
        campaign_icons_ = Own(new CampaignIcons());
    }

    public override void Init()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Init();
            ae_[SLOT_LAYER[i]].AePlayer = slot_[i].SlotAe;
        }
        rewards_.Init(ae_, REWARD_LAYER);
        foes_.Init(ae_, ENEMY_LAYER);
        ae_[Main.IconCollect].AePlayer = ae_lap_icon_;
        ae_bottom_[Bottom.IconSkip].AePlayer = ae_skip_icon_;
        stamina_ = new(ae_[Main.TextRecover], ShowButtons);
    }

    public override void DispIn()
    {
        base.DispIn();
        skip_cnt_ = 1;
        QuestPlace.Resume();
        if (Home.LastSubScene is not (Team or SupportSelect or CardStrength or Item or CardDetailUnlock or Kinomaru or ShopExchange))
        {
            Progress.ClearLapItem();        // the player comes for the quest, not back to it
        }
        Setup();
        CallApi.ApiGetOpenedQuest(false, Setup);
    }

    public override void DispOut()
    {
        base.DispOut();
        great_foe_.Leave();
    }

    public override void DispStop()
    {
        base.DispStop();
        great_foe_.Delete();
    }

    protected override void Leave()
    {
        Progress.ClearLapItem();
        GoBack();
    }

    protected override void UpdateUI()
    {
        campaign_icons_.UpdateMain();
        stamina_.Step();
        if (ae_upper_[Upper.StarBase].Tap)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            _ = new DialogStarReward(Quest.id, null);
        }
        else if (ae_upper_[Upper.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (IsMastered && count_buttons_.Step(ae_bottom_[Bottom.PlusButton], ae_bottom_[Bottom.MinusButton]) is not 0 and var step)
        {
            CountSkips(step);
        }
        else if (ae_bottom_[Bottom.FormationButton].Tap)
        {
            Go(Team);
        }
        else if (ae_bottom_[Bottom.SkipButton].Tap)
        {
            AskSkip();
        }
        else if (ae_bottom_[Bottom.ReCharengeButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new QuestRecoverConfirm(Quest.id, Setup);
        }
        else if (ae_bottom_[Bottom.ReStaminaButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new StaminaRecoverConfirm(Setup);
        }
        else if (ae_bottom_[Bottom.BattleButton].Tap)
        {
            Fight();
        }
        else if (campaign_icons_.Tap)
        {
            campaign_icons_.OpenPop();
        }
        else
        {
            UpdateLongTaps();
        }
    }

    private void UpdateLongTaps()
    {
        if (rewards_.Explain() || foes_.Explain())
        {
            return;
        }
        for (var i = 0; i < slot_.Length; i++)
        {
            if (slot_[i].MainLongTap && UserData.Team.Current.Slot[i].Main is { } card)
            {
                _ = new DialogCardDetail(card, null, false);
                return;
            }
            for (var j = 0; j < slot_[i].SubAe.Length; j++)
            {
                if (slot_[i].SubLongTap(j) && UserData.Team.Current.Slot[i].Sub[j].Instance is { } sub)
                {
                    Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                    _ = new DialogSubSlotDetail(sub, null);
                    return;
                }
            }
        }
    }

    private void CountSkips(int step)
    {
        var wanted = skip_cnt_ + step;
        if (wanted >= 1 && wanted < MaxSkip)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
        }
        skip_cnt_ = wanted;
        ShowButtons();
    }

    private void AskSkip()
    {
        if (UserData.Team.Current.IsEmpty)
        {
            Refuse(QUEST_TEAM_EMPTY_ERROR);
        }
        else if (!IsMastered)
        {
            Refuse(QUEST_DETAIL_SKIP_DISABLE);
        }
        else if (!ae_bottom_[Bottom.SkipButtonHold].Visible)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            var (type, id, cost, _) = Price;
            var text = GameUtil.Text(QUEST_SKIP_DIALOG_MSG, MasterData.Items[SkipItem].name, GameUtil.GetItemTypeName(type, id), skip_cnt_);
            _ = new DialogConsume2(
                MasterData.TextSystem[QUEST_SKIP_DIALOG_TITLE], text, "", Id.ITEM_TYPES.ITEM, SkipItem, skip_cnt_, type, id, cost * skip_cnt_, Skip, null);
        }
    }

    private void Skip() => WebUtility.Connect(new Network.ApiBattleSkip(UserData.Team.Current.UID, Quest.id, skip_cnt_), result =>
    {
        UserData.SetData(result.use_items);
        Victory.Take(Quest.id, skip_cnt_, result.player, result.rewards, result.story_ids, result.limit);
        _ = new DialogSkipResult(result, () =>
        {
            skip_cnt_ = 1;
            Setup();
        });
    });

    private void Fight()
    {
        var (_, id, cost, held) = Price;
        if (UserData.Team.Current.IsEmpty)
        {
            Refuse(QUEST_TEAM_EMPTY_ERROR);
        }
        else if (held < cost)
        {
            Refuse(GameUtil.Text(QUEST_DETAIL_ITEM_NONE_ERROR, MasterData.Items[id].name));
        }
        else if (Plays is { Left: 0 })
        {
            return;
        }
        else if (skip_cnt_ > 1)
        {
            Popup.YesNoWindow.Create(MasterData.TextSystem[QUEST_SKIP_RESET_DIALOG_TITLE], GameUtil.Text(QUEST_SKIP_RESET_DIALOG_MSG, skip_cnt_), null, () =>
            {
                skip_cnt_ = 1;
                ShowButtons();
            });
        }
        else
        {
            Go(SupportSelect);
        }
    }

    private void Setup()
    {
        var quest = Quest;
        var is_ticket = Price.Type == Id.ITEM_TYPES.ITEM;
        (ae_[Main.WinInfo].Visible, ae_[Main.WinEvent].Visible) = (!is_ticket, is_ticket);
        campaign_icons_.Set(ae_upper_, CAMPAIGN_LAYER, MasterData.Campaign.GetEnableCampaignList(MasterData.QuestArea[quest.area].type, quest.difficulty, quest.area, quest.id));
        ae_[Main.TextReward].String = MasterData.TextSystem[STAGE_DETAIL_REWARD_TITLE];
        ae_[Main.TextEnemy].String = MasterData.TextSystem[STAGE_DETAIL_ENEMY_TITLE];
        ae_title_[AeId.QuestDitailTitle.TextStage].String = quest.mission_title;
        if (bg_id_ != quest.bg && bg_id_ > 0)
        {
            Loader.Atlas.Clear(bg_id_);
        }
        bg_id_ = quest.bg;
        IconUtil.IconTaskSet(ae_bg_[AeId.HomeBg.Bg], Loader.Atlas.LoadAsync(quest.bg), true);
        for (var i = 0; i < STAR_LAYER.Length; i++)
        {
            ae_upper_[STAR_LAYER[i]].Visible = Progress[quest.id] >= QuestData.StageState.Star1 + i;
        }
        ShowLapItem();
        rewards_.Show(MasterData.Drop.GetDropList(quest.id).OrderBy(static drop => drop.percent).Select(static drop => (drop.item_type_id, drop.item_id, -1)).Distinct());     // the rarest first
        ShowFoes(MasterData.QuestEnemy.GetEnemyList(quest.id));
        ShowWaves(quest);
        ShowTeam(quest);
        ShowButtons();
    }

    private void ShowFoes(IEnumerable<MasterQuestEnemy.Items> foes)
    {
        foes_.Show(foes.OrderByDescending(static foe => foe.boss).ThenBy(static foe => foe.CombatPower).Distinct());
        if (MasterData.QuestEnemy.GetGreatest(Quest.id) is not { } last)
        {
            great_foe_.Clear(0);
            return;
        }
        great_foe_.Show(0, MasterData.Enemy[last.enemy].spine, static foe =>
        {
            var (x, room) = ((FOE_LEFT + FOE_RIGHT - Qx.Graphic.OverW) / 2, FOE_RIGHT - FOE_LEFT - Qx.Graphic.OverW);
            foe.Stand(x, FOE_FEET, 1);
            var (spine, unit) = (foe.Spine!, foe.Spine!.Trans!.Scale.X);
            foe.Stand(x, FOE_FEET, MathF.Min(room / (spine.Size.X * unit), FOE_H / (spine.Size.Y * unit)));
            spine.FlipX = true;     // it looks at the team
        });
    }

    private void ShowTeam(MasterQuest.Items quest)
    {
        var team = UserData.Team.Current;
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Play();
            IconUtil.SetSlotIcon(slot_[i].MainAe, slot_[i].SubAe, slot_[i].SlotAe, team.Slot[i], atlas_icon_, true);
        }
        var power = team.CombatPower;
        ae_[Main.TextPower].String = GameUtil.Amount(power, power < quest.battle_point);
        ae_[Main.TextNeedPower].String = quest.battle_point.ToComma();
    }

    /// <summary>What the player came for, from the list of places where an item can be had.</summary>
    private void ShowLapItem()
    {
        var (item, needed) = Progress.LapItem;
        ae_[Main.IconCollect].Visible = ae_[Main.TextCollect].Visible = ae_[Main.WinCollect].Visible = item >= 1;
        if (item >= 1)
        {
            ae_lap_icon_.Play();
            IconUtil.SetItemIcon(ae_lap_icon_, atlas_icon_, item, -1);
            var held = UserData.Item.GetQuantity(item).ToDispQty(true);
            ae_[Main.TextCollect].String = needed > 0 ? GameUtil.Text(COMMON_FRACTION, held, needed) : held;
        }
    }

    private void ShowWaves(MasterQuest.Items quest)
    {
        for (var i = 0; i < WAVE_LAYER.Length; i++)
        {
            var (icon, arrow) = WAVE_LAYER[i];
            var wave = MasterData.QuestWave[quest.id, i + 1];
            ae_[icon].Visible = wave != null;
            if (wave != null)
            {
                ae_[icon].Texture = atlas_[TIME[(int)wave.time - 1]];
            }
            if (arrow >= 0)
            {
                ae_[arrow].Visible = wave != null;
            }
        }
    }

    /// <summary>Costs, counts and the one button that leads on: to the battle, or to what is missing for it.</summary>
    private void ShowButtons()
    {
        var (type, _, cost, held) = Price;
        var plays = Plays;
        var is_used_up = plays is { Left: 0 };
        var is_renewable = is_used_up && Quest.Limit!.recover_count > 0;
        var is_tired = !is_renewable && type == Id.ITEM_TYPES.STAMINA && held < cost;
        var can_fight = !is_used_up && held >= cost && !UserData.Team.Current.IsEmpty;
        var max = MaxSkip;
        var can_skip = can_fight && IsMastered && max > 0;
        skip_cnt_ = Math.Max(1, Math.Min(skip_cnt_, max));

        ae_[Main.TextCost].String = string.Create(CultureInfo.InvariantCulture, $"{cost * skip_cnt_}/{held}");
        ae_[Main.TextRecover].Visible = type == Id.ITEM_TYPES.STAMINA;
        ae_[Main.TextTry].String = plays is var (left, all) ? string.Create(CultureInfo.InvariantCulture, $"{left}/{all}") : MasterData.TextSystem[STAGE_DETAIL_INFINITY];
        ae_bottom_[Bottom.ReCharengeButton].Visible = is_renewable;
        ae_bottom_[Bottom.ReStaminaButton].Visible = is_tired;
        ae_bottom_[Bottom.BattleButton].Visible = !is_renewable && !is_tired;
        var battle = (Qx.AeLayerButton)ae_bottom_[Bottom.BattleButton];
        (battle.Tex, battle.TexTap) = can_fight
            ? (atlas_[AtlasId.Quest.BtnBattle], atlas_[AtlasId.Quest.BtnBattleOn])
            : (atlas_[AtlasId.Quest.BtnBattleHold], atlas_[AtlasId.Quest.BtnBattleHold]);

        ae_skip_icon_.Play();
        IconUtil.SetItemIcon(ae_skip_icon_, atlas_icon_, SkipItem, UserData.Item.GetQuantity(SkipItem));
        ae_bottom_[Bottom.TextSkipInfo].String = MasterData.TextSystem[STAGE_DETAIL_SKIPI_NFO];
        ae_bottom_[Bottom.TextSkipCost].String = GameUtil.Text(STAGE_DETAIL_SKIP_COST, skip_cnt_);
        ae_bottom_[Bottom.TextSkipCostHold].String = GameUtil.Text(STAGE_DETAIL_SKIP_COST, 0);
        ae_bottom_[Bottom.TextSkipCost].Visible = can_skip;
        ae_bottom_[Bottom.TextSkipCostHold].Visible = ae_bottom_[Bottom.SkipButtonHold].Visible = !can_skip;
        ae_bottom_[Bottom.PlusButtonHold].Visible = !IsMastered || skip_cnt_ >= max;
        ae_bottom_[Bottom.MinusButtonHold].Visible = !IsMastered || skip_cnt_ < 2;
    }
}
