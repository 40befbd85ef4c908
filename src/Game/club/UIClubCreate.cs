using Popup;
using QxUtil;
using static AeId.ClubCreate;
using static Id.SYSTEM_TEXT;

/// <summary>A new board over an empty hearth: the player founds a club. Those that are already there still take him in, too.</summary>
public sealed class UIClubCreate : UIClubStreet
{
    private string name_ = "";
    private string comment_ = "";

    protected override (int Policy, int Condition) Choice => (TextPolicyDetail, TextConditionsDitail);

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Club);
        ae_ = Part(Id.Ae.ClubCreate);
        ae_title_ = TitlePart(Id.Ae.ClubCreateTitle, AeId.ClubCreateTitle.BackButton);
        scroll_ = List<AeScrollView>("ClubCreateList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, AeId.ClubCreate.ClubSheet, Id.Ae.ClubSheet, [atlas_]);
        ae_[TextPolicy].String = MasterData.TextSystem[CLUB_POLICY];
        ae_[TextConditions].String = MasterData.TextSystem[CLUB_CONDITION];
        ae_[TextComment].String = MasterData.TextSystem[CLUB_COMMENT];
        ae_[TextMemberNum].String = GameUtil.Text(CLUB_MEMBER_NUM, 1, MasterData.Constants[Id.CONSTANTS.CLUB_MEMBER_MAX]);
    }

    public override void DispIn()
    {
        base.DispIn();
        SetName("");
        SetComment("");
    }

    protected override void UpdateUI()
    {
        if (ae_[CreateButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            AskToFound();
        }
        else if (ae_[ClubNameEditButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            _ = new DialogInput1(MasterData.TextSystem[CLUB_NAME_INPUT_TITLE], MasterData.TextSystem[CLUB_NAME_EDIT_TEXT], name_, ClubDesk.NAME_MAX, SetName, null);
        }
        else if (ae_[PolicyEditButton].Tap)
        {
            AskPolicy();
        }
        else if (ae_[ConditionsEditButton].Tap)
        {
            AskCondition();
        }
        else if (ae_[CommentEditButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            _ = new DialogInput3(MasterData.TextSystem[CLUB_COMMENT_INPUT_TITLE], MasterData.TextSystem[CLUB_COMMENT_EDIT_TEXT], comment_, ClubDesk.COMMENT_MAX, SetComment, null);
        }
        else if (scroll_.FindTap() is ClubSearchElement sign)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Knock(sign);
        }
    }

    protected override void ShowClubs() => scroll_.Refill(Signs);

    private void SetName(string name)
    {
        name_ = name;
        ClubSign.Write(ae_[TextClubName], name);
        ae_[Blank].Visible = name == "";
    }

    private void SetComment(string comment)
    {
        comment_ = comment;
        ae_[TextComentDitail].String = comment;
    }

    private void AskToFound()
    {
        if (!Club.IsEntryableTime())
        {
            ClubWindow.CreateClubCreateTime(null);
        }
        else if (name_ == "")
        {
            ClubWindow.CreateClubCreateEmpty(null);
        }
        else
        {
            ClubWindow.CreateClubCreate(null, Found);
        }
    }

    private void Found() => Ask(new Network.ApiClubCreate(name_, comment_, policy_, condition_), result =>
    {
        if (!result.name_check)
        {
            ClubWindow.CreateClubCreateDouble(null);
        }
        else if (!result.name_ng_check || !result.comment_ng_check)
        {
            ClubWindow.CreateClubCreateNG(null);
        }
        else if (!result.empty_check)
        {
            OkWindow.Create(MasterData.TextSystem[COMMON_ERROR_CAPTION], MasterData.TextSystem[COM_INPUT_EMPTY_ERROR], null);
        }
        else
        {
            Club.SetData(result, name_, comment_, policy_, condition_);
            ClubWindow.CreateClubCreateComplete(name_, GoHome);
        }
    });
}
