using Popup;

/// <summary>Screens that show somebody without a club the signs of all clubs. Every way in begins at a sign.</summary>
public abstract class UIClubStreet : UITitledList
{
    protected int policy_ { get; private set; }

    protected int condition_ { get; private set; }

    protected static ClubData Club => UserData.Club;

    /// <summary>Layers that name the chosen policy and entry condition.</summary>
    protected abstract (int Policy, int Condition) Choice { get; }

    /// <summary>The signs have changed.</summary>
    protected abstract void ShowClubs();

    /// <summary>The player wants to join a club that chooses its members.</summary>
    protected virtual void Apply(Network.Api.CommonClubResultData club) => Enter(club, ClubWindow.CreateEntryComplete);

    /// <summary>The letter is under its door.</summary>
    protected virtual void OnApplied(Network.Api.CommonClubResultData club)
    {
        Club.AddApplicationClub(club);
        ShowClubs();
    }

    public override void DispIn()
    {
        base.DispIn();
        ChoosePolicy(MasterData.ClubPolicy.Values[0].id);
        ChooseCondition(MasterData.ClubEntryCondition.Values[0].id);
        Fill(Signs);
    }

    protected static IEnumerable<ClubSearchElement> Signs => Club.ClubSearchs?.Values.Select(static club => new ClubSearchElement(club)) ?? [];

    protected void AskPolicy()
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        _ = new DialogClubPolicy(ChoosePolicy, null);
    }

    protected void AskCondition(Id.Se sound = Id.Se.SE_004_Tap)
    {
        Sound.Se.Play(sound);
        _ = new DialogClubEntryCondition(ChooseCondition, null);
    }

    /// <summary>What the tap on a sign leads to.</summary>
    protected void Knock(ClubSearchElement sign)
    {
        var (club, name) = (sign.Data, sign.Data.name ?? "");
        var condition = (Id.CLUB_ENTRY_CONDITION)club.condition;
        if (!Club.IsEntryableTime())
        {
            ClubWindow.CreateEntryTime(null);
        }
        else if (sign.IsApplication)
        {
            ClubWindow.CreateApplicationCancel(name, null, () => Withdraw(club));
        }
        else if (condition is not (Id.CLUB_ENTRY_CONDITION.FREE or Id.CLUB_ENTRY_CONDITION.APPLICATION))
        {
            return;     // its members ask whom they want
        }
        else if (Club.ClubApplications is { Count: > 0 })
        {
            ClubWindow.CreateApplicationAlreadyOther(null);
        }
        else if (condition == Id.CLUB_ENTRY_CONDITION.FREE)
        {
            ClubWindow.CreateEntry(name, null, () => Enter(club, ClubWindow.CreateEntryComplete));
        }
        else if (sign.IsInvitation)
        {
            ClubWindow.CreateInvitationApprove(name, null, () => Decline(club), () => Enter(club, ClubWindow.CreateInvitationApproveComplete));
        }
        else
        {
            Apply(club);
        }
    }

    /// <summary>Goes in where the door is open, and applies elsewhere. Its staff may have changed that since the sign was painted, so the answer says which it was.</summary>
    protected void Enter(Network.Api.CommonClubResultData club, Func<string, Action?, OkWindow> welcome) => Ask(new Network.ApiClubEntry(club.id), result =>
    {
        if (result.position == 0)
        {
            OnApplied(club);
            return;
        }
        Club.SetData(result, club);
        welcome(club.name ?? "", GoHome);
    });

    /// <summary>Asks the server. If it refuses, things are no longer as the signs say: they are painted anew, unless a club has taken the player in meanwhile.</summary>
    protected void Ask<T>(Network.Api<T> api, Action<T> on_end) where T : Network.Api.ResultBodyBase, new() => WebUtility.Connect(api, on_end, Look);

    /// <summary>Learns how things stand.</summary>
    protected void Look() => CallApi.ApiUserClubData(() =>
    {
        if (Club.BelongClubData is { } club)
        {
            ClubWindow.CreateEntryComplete(club.name ?? "", GoHome);
        }
        else
        {
            ShowClubs();
        }
    }, static () => { });

    private void ChoosePolicy(int id)
    {
        policy_ = id;
        ae_[Choice.Policy].String = MasterData.ClubPolicy[id].text;
    }

    private void ChooseCondition(int id)
    {
        condition_ = id;
        ae_[Choice.Condition].String = MasterData.ClubEntryCondition[id].name;
    }

    private void Withdraw(Network.Api.CommonClubResultData club) => Ask(new Network.ApiClubApplicationCancel(club.id), _ =>
    {
        Club.RemoveApplicationClub(club.id);
        ClubWindow.CreateApplicationCancelComplete(club.name ?? "", ShowClubs);
    });

    private void Decline(Network.Api.CommonClubResultData club) => Ask(new Network.ApiClubInvitationReject(club.id), _ =>
    {
        Club.RemoveInvitationClub(club.id);
        ClubWindow.CreateInvitationApproveRejectComplete(club.name ?? "", ShowClubs);
    });
}
