using QxUtil;
using Bottom = AeId.FormationButtom;
using Frame = AeId.Formation;

/// <summary>The two parties for matches: the one that the player leads, and the one that others meet.</summary>
public sealed class UIPvpTeamSetting : UIPartyEditor
{
    /// <summary>What only the ten teams of quests need.</summary>
    private static readonly int[] PAGING =
    [
        Bottom.PartyNameButton, Bottom.PartySelectButton, Bottom.TextPartyName,
        Bottom.PartyPage01, Bottom.PartyPage02, Bottom.PartyPage03, Bottom.PartyPage04, Bottom.PartyPage05,
        Bottom.PartyPage06, Bottom.PartyPage07, Bottom.PartyPage08, Bottom.PartyPage09, Bottom.PartyPage10,
    ];

    private Qx.AePlayer ae_attack_ = null!;
    private Qx.AePlayer ae_defence_ = null!;

    /// <summary>Which one is opened next.</summary>
    public static bool IsAtk { get; set; }

    protected override TeamData Stored => (IsAtk ? UserData.Pvp.AtkTeam : UserData.Pvp.DefTeam)!;

    public override void Load()
    {
        base.Load();
        Qx.Atlas[] atlases = [Borrow(Id.Atlas.PvP), Borrow(Id.Atlas.Com)];
        ae_attack_ = BarPart(Id.Ae.PvPFormationTitle, atlases);
        ae_defence_ = BarPart(Id.Ae.PvPDFFormationTitle, atlases);
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_title_[AeId.FormationTitle.Heading].Visible = false;
        ae_attack_[AeId.PvPFormationTitle.Heading].Visible = IsAtk;
        ae_defence_[AeId.PvPDFFormationTitle.Heading].Visible = !IsAtk;
        UserData.Team.Edit(IsAtk ? TeamDataList.eParty.PvpAttack : TeamDataList.eParty.PvpDefence, Stored);
        ae_help_[AeId.FormHelpButton.HelpButton].Visible = !IsAtk;
        ae_[Frame.ArrowL].Visible = ae_[Frame.ArrowR].Visible = false;
        Array.ForEach(PAGING, layer => ae_bottom_[layer].Visible = false);
        Setup();
    }

    protected override void UpdateUI()
    {
        if (ae_bottom_[Bottom.OkButton].Tap)
        {
            Save();
        }
        else if (ae_help_[AeId.FormHelpButton.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (!TapRecommend() && !TapSlots())
        {
            TapGround();
        }
    }

    protected override List<CardData> Beside(CardData card) => [card];

    private void Save()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (IsChanged)
        {
            if (IsAtk)
            {
                UserData.Pvp.AtkTeam = (TeamData)Temp.Clone();
            }
            else
            {
                UserData.Pvp.DefTeam = (TeamData)Temp.Clone();
            }
        }
        CallApi.ApiPvpTeamEdit(!IsAtk, Qx.SceneManager.BaseScene.Back);
    }
}
