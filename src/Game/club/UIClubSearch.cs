using Popup;
using QxUtil;
using static AeId.ClubSearch;
using static Id.SYSTEM_TEXT;

/// <summary>The notice board at which somebody without a club looks for one.</summary>
public sealed class UIClubSearch : UIClubStreet
{
    private string name_ = "";

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_CLUB;

    protected override (int Policy, int Condition) Choice => (TextPolicy, TextConditions);

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Club);
        ae_ = Part(Id.Ae.ClubSearch);
        ae_title_ = TitlePart(Id.Ae.ClubSearchTitle, AeId.ClubSearchTitle.BackButton);
        scroll_ = List<AeScrollView>("ClubSearchList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, AeId.ClubSearch.ClubSheet, Id.Ae.ClubSheet, [atlas_]);
        ae_[ChangeButton1].Visible = false;
        ae_[TextTitle].String = MasterData.TextSystem[CLUB_SEARCH];
        ae_[TextClubName].String = MasterData.TextSystem[CLUB_NAME];
        ae_[TextIndexPolicy].String = MasterData.TextSystem[CLUB_POLICY];
        ae_[TextIndexConditions].String = MasterData.TextSystem[CLUB_CONDITION];
    }

    public override void DispIn()
    {
        base.DispIn();
        SetName("");
        ShowVacancy();
    }

    protected override void UpdateUI()
    {
        if (ae_[SearchButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Ask(new Network.ApiClubSearch(name_, policy_, condition_), result =>
            {
                Club.SetData(result);
                ShowClubs();
            });
        }
        else if (ae_[CreateButton].Tap)
        {
            Go(Home.SubScene.ClubCreate, Id.Se.SE_004_Tap);
        }
        else if (ae_[AeId.ClubSearch.Input].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            InputText.Open(name_, ClubDesk.NAME_MAX, SetName, asked: MasterData.TextSystem[CLUB_NAME]);
        }
        else if (ae_[ChangeButton2].Tap)
        {
            AskPolicy();
        }
        else if (ae_[ChangeButton3].Tap)
        {
            AskCondition(Id.Se.SE_002_Decision);
        }
        else if (scroll_.FindTap() is ClubSearchElement sign)
        {
            if (Club.IsEntryableTime() && sign.Data.condition == (int)Id.CLUB_ENTRY_CONDITION.APPLICATION)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
            }
            Knock(sign);
        }
    }

    protected override void ShowClubs()
    {
        Fill(Signs);
        ShowVacancy();
    }

    protected override void Apply(Network.Api.CommonClubResultData club) => ClubWindow.CreateApplication(club.name ?? "", null, () => base.Apply(club));

    protected override void OnApplied(Network.Api.CommonClubResultData club) => ClubWindow.CreateApplicationComplete(club.name ?? "", () => base.OnApplied(club));

    private void SetName(string name) => ae_[TextInput].String = name_ = name;

    /// <summary>Clubs that wait for an answer hang there whatever one looks for.</summary>
    private void ShowVacancy() => ae_[Vacancy].Visible = Club.ClubSearchs?.Keys.All(static id => Club.IsApplicationClub(id) || Club.IsInvitationsClub(id)) ?? true;
}
