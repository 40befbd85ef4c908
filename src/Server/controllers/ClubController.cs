using Network;

namespace Server;

/// <summary>Clubs and who belongs to them.</summary>
public static class ClubController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserClubData.SendData, ApiUserClubData.ResultData>(ApiUserClubData.method, GetData);
        endpoints.On<ApiClubSearch.SendData, ApiClubSearch.ResultData>(ApiClubSearch.method, static (call, send) => new()
        {
            clubs = Search(call, send.name ?? "", send.policy, send.condition),
        });
        endpoints.On<ApiClubDetail.SendData, ApiClubDetail.ResultData>(ApiClubDetail.method, static (call, send) =>
        {
            var club = Find(call, send.club_id);
            return new() { club = club.info, members = Members(call, club) };
        });
        endpoints.On<ApiClubCreate.SendData, ApiClubCreate.ResultData>(ApiClubCreate.method, Create);
        endpoints.On<ApiClubEdit.SendData, ApiClubEdit.ResultData>(ApiClubEdit.method, Edit);
        endpoints.On<ApiClubDissolution.SendData, ApiClubDissolution.ResultData>(ApiClubDissolution.method, static (call, _) =>
        {
            var club = Membership.Own(call);
            if (club.members.Count > 1)
            {
                throw call.Refuse("CLUB_MEMBERS", Id.SYSTEM_TEXT.SERVER_CLUB_COMPANY);
            }
            club.Leave(call.Store, call.Account, call.Now);
            club.Delete(call.Store);
            return new();
        });
        endpoints.On<ApiClubEntry.SendData, ApiClubEntry.ResultData>(ApiClubEntry.method, Enter);
        endpoints.On<ApiClubApplicationCancel.SendData, ApiClubApplicationCancel.ResultData>(ApiClubApplicationCancel.method, static (call, send) =>
        {
            Find(call, send.club_id).applications.Remove(call.Account.uid);
            return call.Account.club_id == 0 ? new() : throw Wait(call);        // answered meanwhile
        });
        endpoints.On<ApiClubInvitationReject.SendData, ApiClubInvitationReject.ResultData>(ApiClubInvitationReject.method, static (call, send) =>
        {
            Find(call, send.club_id).invitations.Remove(call.Account.uid);
            return new();
        });
        endpoints.On<ApiClubApproval.SendData, ApiClubApproval.ResultData>(ApiClubApproval.method, Approve);
        endpoints.On<ApiClubApplicationReject.SendData, ApiClubApplicationReject.ResultData>(ApiClubApplicationReject.method, static (call, send) =>
        {
            var club = Led(call);
            if (club.applications.Remove(send.user_id))
            {
                club.turned_away[send.user_id] = call.Now;
            }
            return new();
        });
        endpoints.On<ApiClubInvitation.SendData, ApiClubInvitation.ResultData>(ApiClubInvitation.method, static (call, send) =>
        {
            var club = Led(call);
            var player = call.Player(send.user_id) ?? throw Gone(call);
            if (player.club_id != 0)
            {
                throw call.Refuse("CLUB_TAKEN",
                    player.club_id == club.info.id ? Id.SYSTEM_TEXT.CLUB_USER_APPLICATION_ALREADY_MY_TEXT : Id.SYSTEM_TEXT.CLUB_USER_APPLICATION_ALREADY_OTHER_TEXT);
            }
            club.invitations.Add(player.uid);
            club.invited = call.Now;
            return new() { club_id = club.info.id };
        });
        endpoints.On<ApiClubInvitationCancel.SendData, ApiClubInvitationCancel.ResultData>(ApiClubInvitationCancel.method, static (call, send) =>
        {
            Led(call).invitations.Remove(send.user_id);
            return new();
        });
        endpoints.On<ApiClubLeave.SendData, ApiClubLeave.ResultData>(ApiClubLeave.method, static (call, _) =>
        {
            Membership.Leave(call, Membership.Own(call), call.Account);
            return new();
        });
        endpoints.On<ApiClubMemberReject.SendData, ApiClubMemberReject.ResultData>(ApiClubMemberReject.method, static (call, send) =>
        {
            var club = Led(call);
            // staff remove plain members; of two, one may remove the other
            var position = club.PositionOf(send.user_id) is > 0 and var held ? held : throw Gone(call);
            if (send.user_id == call.Account.uid || (position != (int)Id.CLUB_POSITION.MEMBER && club.members.Count > 2))
            {
                throw WrongRole(call);
            }
            Membership.Leave(call, club, call.Player(send.user_id) is { } member && member.club_id == club.info.id ? member : throw Gone(call));
            club.turned_away[send.user_id] = call.Now;
            return new();
        });
        endpoints.On<ApiClubLeaderChange.SendData, ApiClubLeaderChange.ResultData>(ApiClubLeaderChange.method, static (call, send) =>
        {
            HandOver(call, Id.CLUB_POSITION.LEADER, send.user_id);
            return new();
        });
        endpoints.On<ApiClubSubLeaderChange.SendData, ApiClubSubLeaderChange.ResultData>(ApiClubSubLeaderChange.method, static (call, send) =>
        {
            HandOver(call, Id.CLUB_POSITION.SUB_LEADER, send.user_id);
            return new();
        });
        endpoints.On<ApiClubGifts.SendData, ApiClubGifts.ResultData>(ApiClubGifts.method, static (call, _) => new() { gifts = Gifts.List(call, Membership.Own(call)) });
        endpoints.On<ApiClubReceiveGift.SendData, ApiClubReceiveGift.ResultData>(ApiClubReceiveGift.method, static (call, send) => Gifts.Take(call, Membership.Own(call), send.gift_uid));
    }

    private static Club Find(Call call, long id) => Club.Find(call.Store, id) ?? throw call.Refuse("CLUB", Id.SYSTEM_TEXT.SERVER_CLUB_GONE);

    private static Refusal WrongRole(Call call) => call.Refuse("CLUB_ROLE", Id.SYSTEM_TEXT.SERVER_CLUB_ROLE);

    private static Refusal Gone(Call call) => call.Refuse("PLAYER", Id.SYSTEM_TEXT.SERVER_PLAYER_GONE);

    /// <summary>The player's club, for what its staff alone may do.</summary>
    private static Club Led(Call call)
        => Membership.Own(call) is var club && IsStaff(call, club) ? club : throw WrongRole(call);

    private static bool IsStaff(Call call, Club club) => club.PositionOf(call.Account.uid) is (int)Id.CLUB_POSITION.LEADER or (int)Id.CLUB_POSITION.SUB_LEADER;

    private static ApiUserClubData.ResultData GetData(Call call, ApiUserClubData.SendData send)
    {
        var account = call.Account;
        ClubLife.Answer(call);
        var result = new ApiUserClubData.ResultData
        {
            user_id = account.uid,
            name = account.club_left,
            leave_at = account.club_left_at == default ? "" : Rules.Text(account.club_left_at),
            mute_user_ids = [.. account.mutes.Keys],
            gifts = [],
            gift_count = Gifts.Count(account),
        };
        if (account.club_id == 0)
        {
            var clubs = Club.All(call.Store).ToList();
            result.clubs = new()
            {
                applications = [.. clubs.Where(club => club.applications.ContainsKey(account.uid)).Select(static club => club.info)],
                invitations = [.. clubs.Where(club => club.invitations.Contains(account.uid)).Select(static club => club.info)],
                search = Search(call),
            };
            return result;
        }
        var own = Membership.Own(call);
        ClubLife.Live(call, own);
        var member = own.members.Find(member => member.uid == account.uid)!;
        result.club = own.info;
        result.members = Members(call, own);
        (result.entry_at, result.position) = (Rules.Text(member.entry), member.position);
        (result.last_bbs_id, result.bbs, result.bbs_total_count) = (account.last_post_id, BoardController.Page(call, own, 0), own.posts.Count);
        result.gifts = Gifts.List(call, own);
        if (IsStaff(call, own))     // letters are for whoever answers them
        {
            (result.applications, result.invitations) = (Profiles.Of(call, own.applications.Keys), Profiles.Of(call, own.invitations));
        }
        return result;
    }

    // Those that wait for the player come first, then the fullest that still have room. Whoever knows a name finds its club, whatever else was chosen.
    private static Api.CommonClubResultData[] Search(Call call, string name = "", int policy = 0, int condition = 0)
    {
        var uid = call.Account.uid;
        bool IsMeant(Club club) => (policy < 1 || club.info.policy == policy) && (condition < 1 || club.info.condition == condition);
        return
        [
            .. Club.All(call.Store).Where(club => club.applications.ContainsKey(uid) || (club.HasRoom && club.info.condition != (int)Id.CLUB_ENTRY_CONDITION.INVITATION
                    && (name == "" ? IsMeant(club) : (club.info.name ?? "").Contains(name, StringComparison.OrdinalIgnoreCase))))
                .OrderByDescending(club => club.invitations.Contains(uid) || club.applications.ContainsKey(uid)).ThenByDescending(IsMeant).ThenByDescending(static club => club.info.member_count)
                .Take(call.Rules[Id.CONSTANTS.CLUB_SEARCH_COUNT]).Select(static club => club.info),
        ];
    }

    private static Api.CommonClubOtherUserResultData[] Members(Call call, Club club) =>
    [
        .. club.members.Where(member => call.Player(member.uid) != null).Select(member => Profiles.Fill(call, call.Player(member.uid)!, new Api.CommonClubOtherUserResultData
        {
            position = member.position,
            entry_at = Rules.Text(member.entry),
        })),
    ];

    private static void CheckFree(Call call)
    {
        if (!Membership.IsFree(call, call.Account))
        {
            throw Wait(call);
        }
    }

    private static Refusal Wait(Call call) => call.Account.club_id == 0
        ? call.Refuse("CLUB_WAIT", Id.SYSTEM_TEXT.CLUB_ENTRY_ERROR_TIME, call.Rules[Id.CONSTANTS.CLUB_LEAVE_TIME])
        : call.Refuse("CLUB_WAIT", Id.SYSTEM_TEXT.SERVER_CLUB_MEMBER);

    private static (bool Name, bool Comment, bool Full, bool Free) Test(Call call, string? name, string? comment, int policy, int condition, long own)
    {
        if (!call.Tables.ClubPolicy.ContainsKey(policy) || !call.Tables.ClubEntryCondition.ContainsKey(condition))
        {
            throw new Forgery("CLUB");
        }
        return (
            Names.IsFit(name, ClubDesk.NAME_MAX), Names.IsFit(comment, ClubDesk.COMMENT_MAX), !Names.IsEmpty(name),
            !Club.All(call.Store).Any(club => club.info.id != own && Names.AreAlike(club.info.name, name)));
    }

    private static ApiClubCreate.ResultData Create(Call call, ApiClubCreate.SendData send)
    {
        send.name = send.name?.Trim();
        CheckFree(call);
        var test = Test(call, send.name, send.comment, send.policy, send.condition, 0);
        var result = new ApiClubCreate.ResultData { name_ng_check = test.Name, comment_ng_check = test.Comment, empty_check = test.Full, name_check = test.Free };
        if (test != (true, true, true, true))
        {
            return result;
        }
        var club = Club.Found(call.Store, new()
        {
            name = send.name,
            comment = send.comment,
            policy = send.policy,
            condition = send.condition,
            member_max = call.Rules[Id.CONSTANTS.CLUB_MEMBER_MAX],
        });
        result.club_id = club.info.id;
        Membership.Join(call, club, call.Account, Id.CLUB_POSITION.LEADER);
        ClubLife.Warm(call, club);
        return result;
    }

    private static ApiClubEdit.ResultData Edit(Call call, ApiClubEdit.SendData send)
    {
        send.name = send.name?.Trim();
        var club = Led(call);
        var test = Test(call, send.name, send.comment, send.policy, send.condition, club.info.id);
        if (test == (true, true, true, true))
        {
            (club.info.name, club.info.comment, club.info.policy, club.info.condition) = (send.name, send.comment, send.policy, send.condition);
        }
        return new() { name_ng_check = test.Name, comment_ng_check = test.Comment, empty_check = test.Full, name_check = test.Free };
    }

    private static ApiClubEntry.ResultData Enter(Call call, ApiClubEntry.SendData send)
    {
        CheckFree(call);
        var (account, club) = (call.Account, Find(call, send.club_id));
        var is_invited = club.invitations.Contains(account.uid);
        if (!is_invited && club.info.condition == (int)Id.CLUB_ENTRY_CONDITION.APPLICATION)
        {
            if (Club.All(call.Store).Any(other => other.applications.ContainsKey(account.uid)))
            {
                throw call.Refuse("CLUB_APPLIED", Id.SYSTEM_TEXT.CLUB_APPLICATION_ALREADY_OTHER_TEXT);
            }
            club.Apply(call.Store, account, call.Now);
            return new() { members = [] };
        }
        if (!is_invited && club.info.condition != (int)Id.CLUB_ENTRY_CONDITION.FREE)
        {
            throw call.Refuse("CLUB_INVITATION", Id.SYSTEM_TEXT.SERVER_CLUB_INVITATION);
        }
        Membership.Join(call, club, account, Id.CLUB_POSITION.MEMBER);
        return new() { members = Members(call, club), position = (int)Id.CLUB_POSITION.MEMBER };
    }

    private static ApiClubApproval.ResultData Approve(Call call, ApiClubApproval.SendData send)
    {
        var club = Led(call);
        if (!club.applications.ContainsKey(send.user_id) || call.Player(send.user_id) is not { club_id: 0 } player)
        {
            throw Gone(call);
        }
        Membership.Join(call, club, player, Id.CLUB_POSITION.MEMBER);
        return new();
    }

    // The two change places.
    private static void HandOver(Call call, Id.CLUB_POSITION role, long uid)
    {
        var club = Led(call);
        var old = club.members.Find(member => member.position == (int)role);
        var heir = club.members.Find(member => member.uid == uid) ?? throw Gone(call);
        if (heir.position == (int)Id.CLUB_POSITION.LEADER)
        {
            throw WrongRole(call);     // a leader hands over, and is never moved
        }
        var is_allowed = old?.uid == call.Account.uid || (role == Id.CLUB_POSITION.SUB_LEADER && club.PositionOf(call.Account.uid) == (int)Id.CLUB_POSITION.LEADER && uid != call.Account.uid);
        if (!is_allowed)
        {
            throw WrongRole(call);
        }
        if (old != null)
        {
            old.position = heir.position;
        }
        heir.position = (int)role;
        if (role == Id.CLUB_POSITION.LEADER)
        {
            Membership.SetLeader(call, club, uid);
        }
        else
        {
            club.Say(call.Store, call.Player(uid)!, Club.NEW_DEPUTY, call.Now);
        }
    }
}
