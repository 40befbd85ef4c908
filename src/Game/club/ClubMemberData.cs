/// <summary>A member of the player's club.</summary>
public sealed class ClubMemberData(Network.Api.CommonClubOtherUserResultData res) : HoldDataBase
{
    public long Id => Res.id;

    public string Name => Res.name ?? "";

    /// <summary><see cref="global::Id.CLUB_POSITION"/>.</summary>
    public int Position { get; private set; } = res.position;

    public string LoginAt => Res.login_at ?? "";

    public int Lv => Res.lv;

    public string Text => Res.text ?? "";

    public int Card => Res.card;

    public int TitleId1 => Res.title_id1;

    public int TitleId2 => Res.title_id2;

    public int TitleId3 => Res.title_id3;

    public int TotalPower => Res.total_power;

    public int FollowCount => Res.follow_count;

    public int FollowMax => Res.follow_max;

    public bool Follow => Res.follow;

    public string ClubName => Res.club ?? "";

    public Network.Api.CommonResultSupportData[]? Supports => Res.supports;

    public DateTime EntryAt { get; } = GameUtil.ToDateTime(res.entry_at);

    /// <summary>The record itself, for the profile.</summary>
    public Network.Api.CommonClubOtherUserResultData Res { get; } = res;

    public void ChangePosition(int position) => Position = position;
}
