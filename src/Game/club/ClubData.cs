/// <summary>
/// The player's club and what belongs to it, or, without a club, the clubs applied to, offered and found. The lists are there from the
/// first answer of the server on; each full answer makes new ones.
/// </summary>
public sealed class ClubData
{
    /// <summary>Fetch everything again before the next screen.</summary>
    public bool IsUpdate;

    /// <summary>None: the player belongs to no club.</summary>
    public Network.Api.CommonClubResultData? BelongClubData { get; private set; }

    public long UserID { get; private set; }

    public int ReportCount { get; private set; }

    public string? LeaveName { get; private set; }

    /// <summary>The smallest date: the player never left a club.</summary>
    public DateTime LeaveAt { get; private set; }

    public string? EntryAt { get; private set; }

    /// <summary><see cref="Id.CLUB_POSITION"/>.</summary>
    public int Position { get; private set; }

    /// <summary>The newest post that the player has seen.</summary>
    public long LastBbsId { get; private set; }

    public int BbsTotalCount { get; private set; }

    public List<long>? MuteUserIdList { get; private set; }

    public Dictionary<long, Network.Api.CommonClubResultData>? ClubApplications { get; private set; }

    public Dictionary<long, Network.Api.CommonClubResultData>? ClubInvitations { get; private set; }

    public Dictionary<long, Network.Api.CommonClubResultData>? ClubSearchs { get; private set; }

    public List<Network.Api.CommonOtherUserResultData>? UserApplicationList { get; private set; }

    public List<Network.Api.CommonOtherUserResultData>? UserInvitationList { get; private set; }

    public ClubMemberDataList? MemberList { get; private set; }

    public BbsDataList? BbsList { get; private set; }

    public ClubGiftDataList? GiftList { get; private set; }

    /// <summary>The screen behind the club button.</summary>
    public Home.SubScene ClubTop => Belong ? Home.SubScene.Club : Home.SubScene.ClubSearch;

    public bool Belong => BelongClubData != null;

    public int Level => 1;

    public long MaxBbsId => BbsList is { Count: > 0 } list ? list.Keys.Max() : 0;

    /// <summary>What the player sees of the board, the oldest first: nothing of whom he muted.</summary>
    public IEnumerable<BbsData> Posts => (BbsList?.Values ?? Enumerable.Empty<BbsData>()).Where(post => MuteUserIdList?.Contains(post.UserId) != true).OrderBy(static post => post.Id);

    public bool IsCanRead => LastBbsId < MaxBbsId;

    public bool IsCanReceiveGift
        => GiftList != null && GiftList.GiftReceiveCount < MasterData.Constants[Id.CONSTANTS.CLUB_GIFT_RECEIVE_MAX]
            && GiftList.Values.Any(static gift => !gift.IsReceived);

    public bool IsCanRaid => false;

    public bool IsStrength => false;

    public bool IsEditEnable => (Id.CLUB_POSITION)Position is Id.CLUB_POSITION.LEADER or Id.CLUB_POSITION.SUB_LEADER;

    public void SetData(Network.ApiUserClubData.ResultData? res)
    {
        if (res == null)
        {
            return;
        }
        BbsList = new BbsDataList();
        MemberList = new ClubMemberDataList();
        GiftList = new ClubGiftDataList();
        UserID = res.user_id;
        ReportCount = res.report_count;
        LeaveName = res.name;
        LeaveAt = GameUtil.ToDateTime(res.leave_at);
        BelongClubData = res.club;
        ClubApplications = res.clubs == null ? null : ById(res.clubs.applications);
        ClubInvitations = res.clubs == null ? null : ById(res.clubs.invitations);
        ClubSearchs = res.clubs == null ? null : ById(res.clubs.search);
        EntryAt = res.entry_at;
        Position = res.position;
        LastBbsId = res.last_bbs_id;
        BbsTotalCount = res.bbs_total_count;
        MuteUserIdList = res.mute_user_ids?.ToList();
        UserApplicationList = res.applications?.ToList();
        UserInvitationList = res.invitations?.ToList();
        BbsList.SetData(res.bbs);
        MemberList.SetData(res.members);
        GiftList.SetData(res.gifts);
        GiftList.SetData(res.gift_count);
    }

    public void SetData(Network.ApiBbsReload.ResultData? res)
    {
        if (res != null)
        {
            BbsList?.SetData(res.bbs);
            BbsTotalCount = res.count;
            IsUpdate |= Array.Exists(res.bbs ?? [], static post => post.type == Network.Api.BbsPostType.SYSTEM);       // members have come, gone or changed places
        }
    }

    public void SetData(Network.ApiBbsPageLoad.ResultData? res) => BbsList?.SetData(res?.bbs);

    public void SetData(Network.ApiClubSearch.ResultData? res) => ClubSearchs = res == null ? ClubSearchs : ById(res.clubs);

    /// <summary>The player has joined <paramref name="club"/>.</summary>
    public void SetData(Network.ApiClubEntry.ResultData? res, Network.Api.CommonClubResultData club)
    {
        if (res == null)
        {
            return;
        }
        club.member_count++;
        MemberList = new ClubMemberDataList();
        MemberList.SetData(res.members);
        BbsList?.Clear();
        BelongClubData = club;
        IsUpdate = true;
        Position = res.position;
    }

    /// <summary>The player has founded a club. The fetch before the next screen brings the rest.</summary>
    public void SetData(Network.ApiClubCreate.ResultData? res, string name, string comment, int policy, int condition)
    {
        if (res == null)
        {
            return;
        }
        BelongClubData = new Network.Api.CommonClubResultData
        {
            id = res.club_id,
            name = name,
            comment = comment,
            policy = policy,
            condition = condition,
            leader_card = UserData.Player.HomeCard,
            member_max = 20,
            member_count = 1,
        };
        IsUpdate = true;
    }

    public void Read() => LastBbsId = MaxBbsId;

    /// <summary>The player has applied to the club, or was invited.</summary>
    public bool IsAtDoor(long user_id) => (UserApplicationList ?? []).Concat(UserInvitationList ?? []).Any(user => user.id == user_id);

    public void AddInvitation(Network.Api.CommonOtherUserResultData user) => (UserInvitationList ??= []).Add(user);

    /// <summary>An applicant was let in.</summary>
    public void AddMember(Network.Api.CommonOtherUserResultData res)
    {
        MemberList?.SetData(new Network.Api.CommonClubOtherUserResultData
        {
            id = res.id,
            inquiry_id = res.inquiry_id,
            name = res.name,
            login_at = res.login_at,
            lv = res.lv,
            text = res.text,
            card = res.card,
            title_id1 = res.title_id1,
            title_id2 = res.title_id2,
            title_id3 = res.title_id3,
            total_power = res.total_power,
            follow_count = res.follow_count,
            follow_max = res.follow_max,
            follow = res.follow,
            supports = res.supports,
            club = BelongClubData?.name,
            position = (int)Id.CLUB_POSITION.MEMBER,
        });
        if (BelongClubData != null)
        {
            BelongClubData.member_count++;
        }
    }

    public void LeaveClub()
    {
        LeaveName = BelongClubData?.name;
        LeaveAt = GameUtil.NowTime;
        BelongClubData = null;
        Position = 0;
        BbsList?.Clear();
        MemberList?.Clear();
        GiftList?.Clear();
        IsUpdate = true;
    }

    public void ChangeLeader(long src_user_id, long dst_user_id) => ChangePos((int)Id.CLUB_POSITION.LEADER, src_user_id, dst_user_id);

    public void ChangeSubLeader(long src_user_id, long dst_user_id) => ChangePos((int)Id.CLUB_POSITION.SUB_LEADER, src_user_id, dst_user_id);

    public void AddMute(long user_id) => (MuteUserIdList ??= []).Add(user_id);

    public void AddApplicationClub(Network.Api.CommonClubResultData club) => (ClubApplications ??= [])[club.id] = club;

    public void RemoveApplicationClub(long club_id) => ClubApplications?.Remove(club_id);

    public void RemoveInvitationClub(long club_id) => ClubInvitations?.Remove(club_id);

    public bool IsApplicationClub(long club_id) => ClubApplications?.ContainsKey(club_id) == true;

    public bool IsInvitationsClub(long club_id) => ClubInvitations?.ContainsKey(club_id) == true;

    /// <summary>Enough hours have passed since the player left a club.</summary>
    public bool IsEntryableTime()
        => LeaveAt == DateTime.MinValue || (GameUtil.NowTime - LeaveAt).TotalHours > MasterData.Constants[Id.CONSTANTS.CLUB_LEAVE_TIME];

    private static Dictionary<long, Network.Api.CommonClubResultData> ById(Network.Api.CommonClubResultData[]? clubs)
    {
        var dictionary = new Dictionary<long, Network.Api.CommonClubResultData>();
        foreach (var club in clubs ?? [])
        {
            dictionary[club.id] = club;
        }
        return dictionary;
    }

    /// <summary>Two members swap: who gives the role up takes what the other had. Nobody gives it up if nobody had it.</summary>
    private void ChangePos(int pos_after, long src_user_id, long dst_user_id)
    {
        if (MemberList == null)
        {
            return;
        }
        var former = MemberList[dst_user_id].Position;
        Position = UserID == dst_user_id ? pos_after : UserID == src_user_id ? former : Position;
        MemberList[dst_user_id].ChangePosition(pos_after);
        MemberList.Find(src_user_id)?.ChangePosition(former);
    }
}
