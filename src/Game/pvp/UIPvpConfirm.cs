using QxUtil;
using static Id.SYSTEM_TEXT;
using Fight = AeId.PvPMockBattle;

/// <summary>The last step before a match: the opponent's party and the player's own, face to face.</summary>
public sealed class UIPvpConfirm : UITitled
{
    private static readonly int[] SLOT_LAYER = [Fight.UnitSheet1, Fight.UnitSheet2, Fight.UnitSheet3, Fight.UnitSheet4, Fight.UnitSheet5];
    private static readonly int[] ICON_LAYER = [Fight.Icon1, Fight.Icon2, Fight.Icon3, Fight.Icon4, Fight.Icon5];

    private Qx.Atlas atlas_icon_ = null!;
    private EnemySlot[] slots_ = [];
    private Qx.AePlayer[] ae_icon_ = [];
    private PvpTimer pvp_timer_ = null!;

    private static PvpData Pvp => UserData.Pvp;

    private static PvpTeamData Enemy => Pvp.SelectEnemy!;

    /// <summary>The season may end while the player prepares.</summary>
    private static bool IsOver => MasterData.Pvp.ContainsKey(Pvp.PvpId) && !MasterData.Pvp[Pvp.PvpId].IsActive;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.PvP);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.PvPMockBattle);
        ae_title_ = TitlePart(Id.Ae.PvPCheckTitle, AeId.PvPCheckTitle.BackButton);
        slots_ = Array.ConvertAll(SLOT_LAYER, _ => Own(new EnemySlot()));
        ae_icon_ = Array.ConvertAll(ICON_LAYER, _ => Part(Id.Ae.IconChara192, atlas_icon_));
        pvp_timer_ = Own(new PvpTimer());
    }

    public override void Init()
    {
        for (var i = 0; i < slots_.Length; i++)
        {
            slots_[i].Init();
            ae_[SLOT_LAYER[i]].AePlayer = slots_[i].SlotAe;
            ae_[ICON_LAYER[i]].AePlayer = ae_icon_[i];
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        UserData.Quest.QuestId = -1;        // a quest may have been looked at since the list
        if (!pvp_timer_.IsActive && !Enemy.IsMock)
        {
            pvp_timer_.Start();
        }
        Setup();
    }

    protected override void Leave()
    {
        pvp_timer_.Stop();
        GoBack();
    }

    protected override void UpdateUI()
    {
        if (ae_[Fight.OpponentProfButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogProfile(Enemy.Save.user!, null, true);
        }
        else if (ae_[Fight.FormationButton].Tap)
        {
            UIPvpTeamSetting.IsAtk = true;
            Go(Home.SubScene.PvpTeamSetting);
        }
        else if (ae_[Fight.ChallengeButton].Tap)
        {
            Begin();
        }
    }

    private void Begin()
    {
        if (Pvp.AtkTeam!.IsEmpty)
        {
            Refuse(QUEST_TEAM_EMPTY_ERROR);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        pvp_timer_.Pause();
        SoundUtil.VoicePlay(UserData.Player.HomeCard, OutGameVoice.BattleStart);
        if (IsOver)
        {
            Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[COM_SCHEDULE_OUT], () =>
            {
                pvp_timer_.Stop();
                GoHome();
            });
            return;
        }
        BattlePvp.Begin(static () => Qx.SceneManager.BaseScene.ChangeScene("BattlePvp"));
    }

    private void Setup()
    {
        var (enemy, team) = (Enemy, Pvp.AtkTeam!);
        ae_[Fight.OpponentProfButton].Visible = enemy is { IsMock: true, IsNpc: false };
        ae_[Fight.TextPartyPower].String = GameUtil.Amount(team.CombatPower, team.CombatPower < enemy.CombatPower);
        ae_[Fight.TextOpponentPower].String = enemy.CombatPower.ToComma();
        var has_helpers = enemy.Slot.Any(static slot => slot.Sub.Any(static sub => sub?.Instance != null));
        for (var i = 0; i < slots_.Length; i++)
        {
            slots_[i].Place(has_helpers);
            IconUtil.SetEnemySlotIcon(slots_[i].MainAe, slots_[i].SubAe, slots_[i].SlotAe, enemy.Slot[i], atlas_icon_, false);
            if (enemy.Hide[i] && !enemy.IsMock)
            {
                slots_[i].Hide();
            }
            ae_icon_[i].Stop();
            if (team.Slot[i].Main is { } card)
            {
                ae_icon_[i].Play();
                IconUtil.SetCardIcon(ae_icon_[i], atlas_icon_, card, false);
            }
        }
    }
}
