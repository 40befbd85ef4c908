using MessagePack;

namespace Network;

/// <summary>Spends items and the pooled experience of the character on one card.</summary>
public sealed class ApiCardLvUp(long card_uid, int use_exp, Api.CommonSendUseItemData[] use_items)
    : Api<ApiCardLvUp.ResultData>(method, Pack(new SendData { card_uid = card_uid, use_exp = use_exp, use_items = use_items }))
{
    public const string method = "user_card/card_lv_up";

    public sealed class SendData
    {
        public long card_uid;
        public int use_exp;    // taken from the character's pool
        public CommonSendUseItemData[]? use_items;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonCharaResultData? chara;
        public CommonItemResultData[]? items;
        public CommonResultKinomaruMissionData? kinomaru_mission;
    }
}

public sealed class ApiCardSkillLvUp(long card_uid, int skill_id, int lv)
    : Api<ApiCardSkillLvUp.ResultData>(method, Pack(new SendData { card_uid = card_uid, skill_id = skill_id, lv = lv }))
{
    public const string method = "user_card/skill_lv_up";

    public sealed class SendData
    {
        public long card_uid;
        public int skill_id;
        public int lv;    // the level to reach
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reduce;
        public CommonSkillResultData? skill;
        public CommonResultKinomaruMissionData? kinomaru_mission;
    }
}

public sealed class ApiCardRankUp(long card_uid)
    : Api<ApiCardRankUp.ResultData>(method, Pack(new SendData { card_uid = card_uid }))
{
    public const string method = "user_card/rank_up";

    public sealed class SendData
    {
        public long card_uid;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiCardBlessingUp(long card_uid, int blessing_num)
    : Api<ApiCardBlessingUp.ResultData>(method, Pack(new SendData { card_uid = card_uid, blessing_num = blessing_num }))
{
    public const string method = "user_card/blessing_up";

    public sealed class SendData
    {
        public long card_uid;
        public int blessing_num;    // 1 to 3
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiCardDiciplineUp(long card_uid)
    : Api<ApiCardDiciplineUp.ResultData>(method, Pack(new SendData { card_uid = card_uid }))
{
    public const string method = "user_card/dicipline_up";

    public sealed class SendData
    {
        public long card_uid;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonItemResultData[]? items;
        [Key("skills")] public CommonSkillResultData[]? new_skills;
    }
}

public sealed class ApiCardTrustUp(long card_uid, Api.CommonSendUseItemData[] use_items)
    : Api<ApiCardTrustUp.ResultData>(method, Pack(new SendData { card_uid = card_uid, use_items = use_items }))
{
    public const string method = "user_card/trust_up";

    public sealed class SendData
    {
        public long card_uid;
        public CommonSendUseItemData[]? use_items;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonItemResultData[]? items;
        public int[]? story_ids;
        public CommonResultKinomaruMissionData? kinomaru_mission;
    }
}

public sealed class ApiCardBellPowerUp(long card_uid, Api.CommonSendUseItemData[] use_items)
    : Api<ApiCardBellPowerUp.ResultData>(method, Pack(new SendData { card_uid = card_uid, use_items = use_items }))
{
    public const string method = "user_card/bell_power_up";

    public sealed class SendData
    {
        public long card_uid;
        public CommonSendUseItemData[]? use_items;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}

public sealed class ApiCardBellReset(long card_uid)
    : Api<ApiCardBellReset.ResultData>(method, Pack(new SendData { card_uid = card_uid }))
{
    public const string method = "user_card/bell_power_reset";

    public sealed class SendData
    {
        public long card_uid;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonReceiveResultData? receive;
        public CommonReceiveResultData? reduce;
    }
}

/// <summary>Unlocks a card from its pieces.</summary>
public sealed class ApiCardPieceChange(int card_id)
    : Api<ApiCardPieceChange.ResultData>(method, Pack(new SendData { card_id = card_id }))
{
    public const string method = "user_card/change_piece";

    public sealed class SendData
    {
        public int card_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
        public CommonItemResultData? item;
    }
}

public sealed class ApiUserCardList()
    : Api<ApiUserCardList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_card/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData[]? cards;
    }
}

public sealed class ApiCardNewFlagDown(long[] card_uids)
    : Api<ApiCardNewFlagDown.ResultData>(method, Pack(new SendData { card_uids = card_uids }), tolerant: true)
{
    public const string method = "user_card/new_flag_down";

    public sealed class SendData
    {
        public long[]? card_uids;
    }

    public sealed class ResultData : ResultBodyBase;
}
