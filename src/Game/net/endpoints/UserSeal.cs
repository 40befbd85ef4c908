/*
 * Requests on the player's seals: listing, locking, clearing new marks and the three kinds of
 * growth. Each packs its arguments into a SendData when constructed and names the seal by its uid,
 * since several owned seals may share a seal_id. Level and rank requests answer with the whole
 * seal in its new state; the skill request answers with just the skill, and the lock and mark
 * requests return no seal at all.
 */
namespace Network;

/// <summary>
/// Carries the wanted state, not a toggle: true locks the seal and false releases it.
/// </summary>
public sealed class ApiSealFavorite(long seal_uid, bool is_favorite)
    : Api<ApiSealFavorite.ResultData>(method, Pack(new SendData { seal_uid = seal_uid, is_favorite = is_favorite }), tolerant: true)
{
    public const string method = "user_seal/change_favorite";

    public sealed class SendData
    {
        public long seal_uid;
        public bool is_favorite;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiUserSealList()
    : Api<ApiUserSealList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_seal/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonSealResultData[]? seals;
    }
}

public sealed class ApiSealLvUp(long seal_uid, Api.CommonSendUseItemData[] use_items)
    : Api<ApiSealLvUp.ResultData>(method, Pack(new SendData { seal_uid = seal_uid, use_items = use_items }))
{
    public const string method = "user_seal/lv_up";

    public sealed class SendData
    {
        public long seal_uid;
        /// <summary>
        /// Each entry pairs an item id with a count, so one request can spend several kinds of
        /// item.
        /// </summary>
        public CommonSendUseItemData[]? use_items;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonSealResultData? seal;
        public CommonItemResultData[]? items;
    }
}

public sealed class ApiSealNewFlagDown(long[] seal_uids)
    : Api<ApiSealNewFlagDown.ResultData>(method, Pack(new SendData { seal_uids = seal_uids }), tolerant: true)
{
    public const string method = "user_seal/new_flag_down";

    public sealed class SendData
    {
        public long[]? seal_uids;
    }

    public sealed class ResultData : ResultBodyBase;
}

/// <summary>Raises a seal; the material seals are gone although the answer does not name them.</summary>
public sealed class ApiSealRankUp(long seal_uid, long[] material_uids)
    : Api<ApiSealRankUp.ResultData>(method, Pack(new SendData { seal_uid = seal_uid, material_uids = material_uids }))
{
    public const string method = "user_seal/rank_up";

    public sealed class SendData
    {
        public long seal_uid;
        /// <summary>
        /// The caller must keep these uids until the answer arrives, because it needs them to drop
        /// the consumed seals from its own list.
        /// </summary>
        public long[]? material_uids;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonSealResultData? seal;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiSealSkillLvUp(long seal_uid, int skill_id, int lv)
    : Api<ApiSealSkillLvUp.ResultData>(method, Pack(new SendData { seal_uid = seal_uid, skill_id = skill_id, lv = lv }))
{
    public const string method = "user_seal/skill_lv_up";

    public sealed class SendData
    {
        public long seal_uid;
        public int skill_id;
        public int lv;    // the level to reach
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reduce;
        /// <summary>
        /// This record has no seal uid; the caller finds the seal by the seal_uid it sent, then the
        /// skill by skill_id.
        /// </summary>
        public CommonSkillResultData? skill;
    }
}
