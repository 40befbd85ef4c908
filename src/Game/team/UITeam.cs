using QxUtil;
using Bottom = AeId.FormationButtom;
using Frame = AeId.Formation;
using static Id.SYSTEM_TEXT;

/// <summary>
/// The player's ten teams, one at a time. Edits are made on a copy, which marks how it differs from the stored team. Storing it leaves the marks on
/// the stored team until the server has it.
/// </summary>
public sealed class UITeam : UITitled
{
    private const float DELTA_X = 10;       // units of a swipe to another team

    private static readonly int[] SLOT_LAYER = [Frame.Unit5, Frame.Unit4, Frame.Unit3, Frame.Unit2, Frame.Unit1];

    private static readonly int[] PARTY_SELECT_LAYER =
    [
        Bottom.PartyPage01, Bottom.PartyPage02, Bottom.PartyPage03, Bottom.PartyPage04, Bottom.PartyPage05,
        Bottom.PartyPage06, Bottom.PartyPage07, Bottom.PartyPage08, Bottom.PartyPage09, Bottom.PartyPage10,
    ];

    private Qx.Atlas icon_atlas_ = null!;
    private TeamSlot[] slot_ = [];
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_help_ = null!;
    private bool is_dragged_;

    /// <summary>The team that is shown.</summary>
    public int SelectNo { get; private set; }

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_TEAM;

    private static bool IsChanged => UserData.Team is { TempTeam: { } changed } teams && changed.DiffersFrom(teams[teams.TempNo]);

    private static TeamData Temp => UserData.Team.TempTeam!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Formation);
        icon_atlas_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.Formation);
        ae_title_ = Part(Id.Ae.FormationTitle);
        ae_bottom_ = BarPart(Id.Ae.FormationButtom);
        ae_help_ = BarPart(Id.Ae.FormHelpButton);
        slot_ = Array.ConvertAll(SLOT_LAYER, _ => Own(new TeamSlot(false)));
    }

    public override void Init()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            ae_[SLOT_LAYER[i]] = new Qx.AeLayerAe(slot_[i].SlotAe);
            slot_[i].Init();
        }
    }

    /// <summary>What was changed and not saved is still there, wherever the player has been meanwhile.</summary>
    public override void DispIn()
    {
        base.DispIn();
        is_dragged_ = false;
        UserData.Team.Edited = TeamDataList.eParty.Team;
        if (IsChanged)
        {
            SelectNo = UserData.Team.TempNo;
            Temp.DropGone();
            Setup();
        }
        else
        {
            Open(SelectNo);
        }
    }

    protected override void UpdateUI()
    {
        if (is_dragged_)
        {
            EndDrag();
        }
        else if (ae_[Frame.ArrowR].Tap || ae_[Frame.TapAreaR].Tap)
        {
            Page(1, Id.Se.SE_002_Decision);
        }
        else if (ae_[Frame.ArrowL].Tap || ae_[Frame.TapAreaL].Tap)
        {
            Page(-1, Id.Se.SE_002_Decision);
        }
        else if (ae_[Frame.FrmNaka].Drag)
        {
            is_dragged_ = true;
        }
        else if (ae_title_[AeId.FormationTitle.BackButton].Tap)
        {
            Leave();
        }
        else if (ae_help_[AeId.FormHelpButton.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (!TapBottom())
        {
            for (var i = 0; i < slot_.Length && !TapSlot(i); i++)
            {
            }
        }
    }

    private bool TapBottom()
    {
        if (ae_bottom_[Bottom.PartyNameButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Save();
            _ = new DialogInput1(
                MasterData.TextSystem[TEAM_PARTY_NAME_DIALOG_TITLE], GameUtil.Text(TEAM_PARTY_NAME_DIALOG_MSG, Temp.Name), Temp.Name,
                MasterData.Constants[Id.CONSTANTS.TEAM_NAME_MAX], Rename, null);
        }
        else if (ae_bottom_[Bottom.OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            UserData.Team.SelectNo = SelectNo;
            Save(Qx.SceneManager.BaseScene.Back);
        }
        else if (ae_bottom_[Bottom.PartySelectButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Save();
            _ = new UITeamSelect(Open, null);
        }
        else if (ae_bottom_[Bottom.OsusumeButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new UITeamRecommend(TeamRecommendAuto, null);
        }
        else
        {
            return false;
        }
        return true;
    }

    private bool TapSlot(int no)
    {
        if (slot_[no].MainTap)
        {
            GoPick(no, 0, Home.SubScene.TeamMainSelect);
            return true;
        }
        if (Temp.Slot[no].Main is not { } card)
        {
            return false;
        }
        if (slot_[no].MainLongTap)
        {
            UICardDetail.SelectCard = card;
            UICardDetail.CardList = [.. Temp.Slot.Select(static slot => slot.Main).OfType<CardData>()];
            Go(Home.SubScene.CardDetail);
            return true;
        }
        if (!slot_[no].TapSubs(Temp.Slot[no], out var sub))
        {
            return false;
        }
        if (sub >= 0)
        {
            GoPick(no, sub, Home.SubScene.TeamSubSelect);
        }
        return true;
    }

    private static void GoPick(int slot, int sub, Home.SubScene picker)
    {
        (UserData.Team.SelectIndex, UserData.Team.SelectSubIndex) = (slot, sub);
        Go(picker);
    }

    private void EndDrag()
    {
        if (Qx.Touch.Push(0))
        {
            return;
        }
        is_dragged_ = false;
        var way = Qx.Touch.X(0) - Qx.Touch.StartX(0);
        if (MathF.Abs(way) > DELTA_X)
        {
            Page(way < 0 ? 1 : -1, Id.Se.SE_005_WindowPopup);
        }
    }

    private void Page(int step, Id.Se sound)
    {
        Sound.Se.Play(sound);
        Save();
        Open((SelectNo + step + UserData.Team.Count) % UserData.Team.Count);
    }

    private void Open(int team)
    {
        SelectNo = UserData.Team.TempNo = team;
        UserData.Team.TempTeam = (TeamData)UserData.Team[team].Clone();
        Temp.DirtyReset();
        Setup();
    }

    private void Save(Action? on_end = null)
    {
        if (IsChanged)
        {
            UserData.Team.AddOw(SelectNo, (TeamData)Temp.Clone());
        }
        Temp.DirtyReset();
        CallApi.ApiUserTeamEdit(SelectNo, on_end);
    }

    private static void Leave()
    {
        if (!IsChanged)
        {
            GoBack();
            return;
        }
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        Popup.YesNoWindow.Create(MasterData.TextSystem[TEAM_CATION_DIALOG_TITLE], MasterData.TextSystem[TEAM_CATION_DIALOG_MSG], null, static () =>
        {
            UserData.Team.TempTeam = null;
            Qx.SceneManager.BaseScene.Back();
        });
    }

    private void Rename(string name) => WebUtility.Connect(new Network.ApiTeamNameChange(Temp.UID, name), result =>
    {
        if (result.success)
        {
            Temp.Name = UserData.Team[SelectNo].Name = name;
            Setup();
            return;
        }
        Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[result.empty_check ? COM_INPUT_TEXT_ERR : COM_INPUT_EMPTY_ERROR], null);
    });

    private void TeamRecommendAuto()
    {
        Sound.Se.Play(Id.Se.SE_015_CardSet);
        TeamRecommendation.Fill(Temp, SaveLoad.Data.Recommend);
        Setup();
    }

    private void Setup()
    {
        ae_bottom_[Bottom.TextPartyName].String = Temp.Name;
        ae_[Frame.PartyPower].String = Temp.CombatPower.ToComma();
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Play();
            IconUtil.SetSlotIcon(slot_[i].MainAe, slot_[i].SubAe, slot_[i].SlotAe, Temp.Slot[i], icon_atlas_, true);
        }
        for (var i = 0; i < PARTY_SELECT_LAYER.Length; i++)
        {
            ae_bottom_[PARTY_SELECT_LAYER[i]].Texture = atlas_[i == SelectNo ? AtlasId.Formation.BannerPageOn : AtlasId.Formation.BannerPageOff];
        }
    }
}
