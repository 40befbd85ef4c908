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

    private Qx.Atlas? icon_atlas_;
    private TeamSlot[] slot_ = [];
    private TeamData? temp_team_;
    private string name_ = "";
    private bool is_away_;      // for a card's details, from which the player may go anywhere
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_help_ = null!;
    private State state_;

    private enum State
    {
        None,       // a window is open, or another screen comes
        Main,
        Change,
        Drag,
        Save,
        NameChange,
    }

    /// <summary>The team that is shown.</summary>
    public int SelectNo { get; private set; }

    public override bool Ready => AllReady(icon_atlas_) && Array.TrueForAll(slot_, static slot => slot.Ready) && base.Ready;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Formation);
        icon_atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.Formation);
        ae_title_ = Part(Id.Ae.FormationTitle);
        ae_bottom_ = BarPart(Id.Ae.FormationButtom);
        ae_help_ = BarPart(Id.Ae.FormHelpButton);
        slot_ = Array.ConvertAll(SLOT_LAYER, static _ => new TeamSlot(false));
    }

    public override void Delete()
    {
        base.Delete();
        Array.ForEach(slot_, static slot => slot.Delete());
        slot_ = [];
        icon_atlas_ = null;
    }

    public override void Init()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            ae_[SLOT_LAYER[i]] = new Qx.AeLayerAe(slot_[i].SlotAe);
            slot_[i].Init();
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        if (Home.LastSubScene is Home.SubScene.TeamMainSelect or Home.SubScene.TeamSubSelect)
        {
            temp_team_ = UserData.Team.TempTeam ?? temp_team_;
        }
        else if (!is_away_)
        {
            Open(SelectNo);
        }
        is_away_ = false;
        Setup();
        state_ = State.Main;
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Main when !UserData.Flags[Id.FLAGS.TUTORIAL_TEAM]:
                state_ = State.None;
                _ = new TutorialDialogFlow(Id.FLAGS.TUTORIAL_TEAM, GoOn);
                break;
            case State.Main when ae_[Frame.ArrowR].Tap || ae_[Frame.TapAreaR].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Page(1);
                break;
            case State.Main when ae_[Frame.ArrowL].Tap || ae_[Frame.TapAreaL].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Page(-1);
                break;
            case State.Main when ae_[Frame.FrmNaka].Drag:
                state_ = State.Drag;
                break;
            case State.Main when ae_title_[AeId.FormationTitle.BackButton].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Leave();
                break;
            case State.Main when !TapBottom():
                TapSlots();
                break;
            case State.Drag when !Qx.Touch.Push(0):
                EndDrag();
                break;
            case State.Change:
                Setup();
                state_ = State.Main;
                break;
            case State.Save when !Network.System.Active:
                state_ = State.None;
                Qx.SceneManager.BaseScene.Back();
                break;
            case State.NameChange:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiTeamNameChange(temp_team_!.UID, name_), OnNamed);
                break;
        }
    }

    private bool TapBottom()
    {
        if (ae_bottom_[Bottom.PartyNameButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Save();
            OpenName();
        }
        else if (ae_bottom_[Bottom.OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            UserData.Team.SelectNo = SelectNo;
            Save();
            state_ = State.Save;
        }
        else if (ae_bottom_[Bottom.PartySelectButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Save();
            state_ = State.None;
            _ = new UITeamSelect(Open, GoOn);
        }
        else if (ae_bottom_[Bottom.OsusumeButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            state_ = State.None;
            _ = new UITeamRecommend(TeamRecommendAuto, GoOn);
        }
        else if (ae_help_[AeId.FormHelpButton.HelpButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            state_ = State.None;
            _ = new DialogWebView(MasterData.TextSystem[URL_CAPTION_HELP], GameUtil.GetHelpURL(-1), GoOn);
        }
        else
        {
            return false;
        }
        return true;
    }

    private void TapSlots()
    {
        for (var i = 0; i < slot_.Length && state_ == State.Main; i++)
        {
            if (slot_[i].MainTap)
            {
                Sound.Se.Play(Id.Se.SE_002_Decision);
                HandOver(i, 0, Home.SubScene.TeamMainSelect);
            }
            else if (temp_team_!.Slot[i].Main is { } card)
            {
                if (slot_[i].MainLongTap)
                {
                    Sound.Se.Play(Id.Se.SE_002_Decision);
                    UICardDetail.SelectCard = card;
                    UICardDetail.CardList = [.. temp_team_.Slot.Select(static slot => slot.Main).OfType<CardData>()];
                    is_away_ = true;
                    HandOver(i, 0, Home.SubScene.CardDetail);
                }
                else
                {
                    TapSubs(i);
                }
            }
        }
    }

    private void TapSubs(int no)
    {
        var slot = temp_team_!.Slot[no];
        for (var i = 0; i < SlotData.MAX_SUB; i++)
        {
            if (slot_[no].SubTap(i))
            {
                if (slot.IsSubOpen(i))
                {
                    Sound.Se.Play(Id.Se.SE_002_Decision);
                    HandOver(no, i, Home.SubScene.TeamSubSelect);
                }
                else
                {
                    CommonErrorMsg.Open(MasterData.TextSystem[TEAM_SUBSLOT_LOCK_MSG]);
                }
                return;
            }
            if (slot_[no].SubLongTap(i) && slot.Sub[i].Instance is { } item)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                state_ = State.None;
                _ = new DialogSubSlotDetail(item, GoOn);
                return;
            }
        }
    }

    private void HandOver(int slot, int sub, Home.SubScene screen)
    {
        UserData.Team.TempTeam = (TeamData)temp_team_!.Clone();
        (UserData.Team.SelectIndex, UserData.Team.SelectSubIndex) = (slot, sub);
        state_ = State.None;
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
    }

    private void EndDrag()
    {
        state_ = State.Main;
        var way = Qx.Touch.X(0) - Qx.Touch.StartX(0);
        if (MathF.Abs(way) > DELTA_X)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            Page(way < 0 ? 1 : -1);
        }
    }

    private void Page(int step)
    {
        Save();
        Open((SelectNo + step + UserData.Team.Count) % UserData.Team.Count);
    }

    private void Open(int team)
    {
        SelectNo = team;
        temp_team_ = (TeamData)UserData.Team[team].Clone();
        temp_team_.DirtyReset();
        state_ = State.Change;
    }

    private void Save()
    {
        if (temp_team_!.IsDirty)
        {
            UserData.Team.AddOw(SelectNo, (TeamData)temp_team_.Clone());
            temp_team_.DirtyReset();
        }
        CallApi.ApiUserTeamEdit(SelectNo);
    }

    private void Leave()
    {
        state_ = State.None;
        if (!temp_team_!.IsDirty)
        {
            Qx.SceneManager.BaseScene.Back();
            return;
        }
        Popup.YesNoWindow.Create(MasterData.TextSystem[TEAM_CATION_DIALOG_TITLE], MasterData.TextSystem[TEAM_CATION_DIALOG_MSG], GoOn, Qx.SceneManager.BaseScene.Back);
    }

    private void OpenName()
    {
        state_ = State.None;
        _ = new DialogInput1(
            MasterData.TextSystem[TEAM_PARTY_NAME_DIALOG_TITLE], GameUtil.Text(TEAM_PARTY_NAME_DIALOG_MSG, temp_team_!.Name), temp_team_.Name,
            MasterData.Constants[Id.CONSTANTS.TEAM_NAME_MAX], name => (name_, state_) = (name, State.NameChange), GoOn);
    }

    private void OnNamed(Network.ApiTeamNameChange.ResultData result)
    {
        if (result.success)
        {
            temp_team_!.Name = UserData.Team[SelectNo].Name = name_;
            state_ = State.Change;
            return;
        }
        Popup.OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[result.empty_check ? COM_INPUT_TEXT_ERR : COM_INPUT_EMPTY_ERROR], GoOn);
    }

    private void TeamRecommendAuto()
    {
        Sound.Se.Play(Id.Se.SE_015_CardSet);
        TeamRecommendation.Fill(temp_team_!, SaveLoad.Data.Recommend);
        state_ = State.Change;
    }

    private void GoOn() => state_ = State.Main;

    private void Setup()
    {
        ae_bottom_[Bottom.TextPartyName].String = temp_team_!.Name;
        ae_[Frame.PartyPower].String = temp_team_.CombatPower.ToComma();
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Play();
            IconUtil.SetSlotIcon(slot_[i].MainAe, slot_[i].SubAe, slot_[i].SlotAe, temp_team_.Slot[i], icon_atlas_!, true);
        }
        for (var i = 0; i < PARTY_SELECT_LAYER.Length; i++)
        {
            ae_bottom_[PARTY_SELECT_LAYER[i]].Texture = atlas_[i == SelectNo ? AtlasId.Formation.BannerPageOn : AtlasId.Formation.BannerPageOff];
        }
    }
}
