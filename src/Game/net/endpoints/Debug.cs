namespace Network;

public sealed class DebugApiAllCardCreate()
    : Api<DebugApiAllCardCreate.ResultData>(method, Pack(new SendData()))
{
    public const string method = "debug_card/all_card_create";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData[]? cards;
    }
}

public sealed class DebugApiCardCreate(int card_id)
    : Api<DebugApiCardCreate.ResultData>(method, Pack(new SendData { card_id = card_id }))
{
    public const string method = "debug_card/card_create";

    public sealed class SendData
    {
        public int card_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCardResultData? card;
    }
}

public sealed class DebugApiAllItemChange(int quantity)
    : Api<DebugApiAllItemChange.ResultData>(method, Pack(new SendData { quantity = quantity }))
{
    public const string method = "debug_item/all_item_change";

    public sealed class SendData
    {
        public int quantity;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonItemResultData[]? items;
    }
}

public sealed class DebugApiItemChange(int item_id, int quantity)
    : Api<DebugApiItemChange.ResultData>(method, Pack(new SendData { item_id = item_id, quantity = quantity }))
{
    public const string method = "debug_item/item_change";

    public sealed class SendData
    {
        public int item_id;
        public int quantity;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonItemResultData? item;
    }
}

public sealed class DebugApiAllQuestOpen()
    : Api<DebugApiAllQuestOpen.ResultData>(method, Pack(new SendData()))
{
    public const string method = "debug_quest/open_all_quest";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int[]? quest_ids;
    }
}

public sealed class DebugApiAllStoryOpen()
    : Api<DebugApiAllStoryOpen.ResultData>(method, Pack(new SendData()))
{
    public const string method = "debug_story/open_all_story";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int[]? story_ids;
    }
}

public sealed class DebugApiChangeCredit(int credit)
    : Api<DebugApiChangeCredit.ResultData>(method, Pack(new SendData { credit = credit }))
{
    public const string method = "debug_user/change_credit";

    public sealed class SendData
    {
        public int credit;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int credit;
    }
}

public sealed class DebugApiChangeCurrency(int pay, int free)
    : Api<DebugApiChangeCurrency.ResultData>(method, Pack(new SendData { pay = pay, free = free }))
{
    public const string method = "debug_user/change_currency";

    public sealed class SendData
    {
        public int pay;
        public int free;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonCurrencyResultData? currency;
    }
}

public sealed class DebugApiChangeStamina(int stamina)
    : Api<DebugApiChangeStamina.ResultData>(method, Pack(new SendData { stamina = stamina }))
{
    public const string method = "debug_user/change_stamina";

    public sealed class SendData
    {
        public int stamina;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonStaminaResultData? stamina;
    }
}

public sealed class DebugApiChangeUserLevel(int level)
    : Api<DebugApiChangeUserLevel.ResultData>(method, Pack(new SendData { level = level }))
{
    public const string method = "debug_user/user_level_change";

    public sealed class SendData
    {
        public int level;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int exp;
    }
}
