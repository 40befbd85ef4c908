using QxUtil;
using Bottom = AeId.FormationButtom;
using Frame = AeId.Formation;
using static Id.SYSTEM_TEXT;

/// <summary>
/// The player's ten teams, one at a time. Edits are made on a copy, which marks how it differs from the stored team. Storing it leaves the marks on
/// the stored team until the server has it.
/// </summary>
public sealed class UITeam : UIPartyEditor
{
    private const float DELTA_X = 10;       // the least speed of a swipe to another team, in units a frame

    private static readonly int[] PARTY_SELECT_LAYER =
    [
        Bottom.PartyPage01, Bottom.PartyPage02, Bottom.PartyPage03, Bottom.PartyPage04, Bottom.PartyPage05,
        Bottom.PartyPage06, Bottom.PartyPage07, Bottom.PartyPage08, Bottom.PartyPage09, Bottom.PartyPage10,
    ];

    private bool is_dragged_;

    /// <summary>The team that is shown.</summary>
    public int SelectNo { get; private set; }

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_TEAM;

    protected override TeamData Stored => UserData.Team[UserData.Team.TempNo];

    public override void DispIn()
    {
        base.DispIn();
        is_dragged_ = false;
        if (UserData.Team.Edit(TeamDataList.eParty.Team, Stored))
        {
            SelectNo = UserData.Team.TempNo;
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
        else if (ae_help_[AeId.FormHelpButton.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (!TapBottom())
        {
            TapSlots();
        }
    }

    protected override void Setup()
    {
        base.Setup();
        ae_bottom_[Bottom.TextPartyName].String = Temp.Name;
        for (var i = 0; i < PARTY_SELECT_LAYER.Length; i++)
        {
            ae_bottom_[PARTY_SELECT_LAYER[i]].Texture = atlas_[i == SelectNo ? AtlasId.Formation.BannerPageOn : AtlasId.Formation.BannerPageOff];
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
        else
        {
            return TapRecommend();
        }
        return true;
    }

    private void EndDrag()
    {
        if (Qx.Touch.Push(0))
        {
            return;
        }
        is_dragged_ = false;
        if (MathF.Abs(Qx.Touch.DeltaX(0)) > DELTA_X)
        {
            Page(Qx.Touch.DeltaX(0) < 0 ? 1 : -1, Id.Se.SE_005_WindowPopup);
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
        UserData.Team.Copy(Stored);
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
}
