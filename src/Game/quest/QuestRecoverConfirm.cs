using static Id.SYSTEM_TEXT;

/// <summary>Gives back the day's plays of a limited quest: for an item when the player holds one, else for premium currency.</summary>
public sealed class QuestRecoverConfirm : RecoverConfirm
{
    private readonly int quest_id_;
    private readonly MasterQuestLimit.Items limit_md_;
    private readonly int recover_num_;      // used today
    private int recover_item_id_ = -1;

    public QuestRecoverConfirm(int quest_id, Action? on_end)
        : base(on_end)
    {
        quest_id_ = quest_id;
        limit_md_ = MasterData.QuestLimit[MasterData.Quest[quest_id].challenge];
        recover_num_ = Math.Max(0, UserData.Quest.GetRecoverCount(limit_md_.id, quest_id));
    }

    protected override Id.SYSTEM_TEXT LackText => QUEST_RECOVER_DIALOG_CURRENCY_NONE;

    protected override (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) SuccessTexts => (QUEST_RECOVER_DIALOG_COMPLETE_CAPTION, QUEST_RECOVER_DIALOG_COMPLETE_MSG);

    private string RecoverNumText
        => limit_md_.recover_count == 0 ? "" : GameUtil.Text(QUEST_RECOVER_DIALOG_CAUTION, limit_md_.recover_count - recover_num_, limit_md_.recover_count);

    protected override void Ask()
    {
        var title = MasterData.TextSystem[QUEST_RECOVER_DIALOG_TITLE];
        if (recover_num_ >= limit_md_.recover_count)
        {
            TellUsedUp(QUEST_RECOVER_DIALOG_DISABLE_CAPTION, QUEST_RECOVER_DIALOG_DISABLE_MSG, RecoverNumText);
        }
        else if (limit_md_.recover_item < 1 || UserData.Item.GetQuantity(limit_md_.recover_item) < 1)
        {
            var text = GameUtil.Text(
                QUEST_RECOVER_DIALOG_MSG_CURRENCY, GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY), limit_md_.recover_currency, limit_md_.recover_count);
            _ = new DialogConsume(title, text, RecoverNumText, Id.CURRENCY_TYPE.CURRENCY, limit_md_.recover_currency, OnAgreed, OnEnd);
        }
        else
        {
            recover_item_id_ = limit_md_.recover_item;
            var text = GameUtil.Text(QUEST_RECOVER_DIALOG_MSG_ITEM, MasterData.Items[recover_item_id_].name, limit_md_.recover_count);
            _ = new DialogConsume(title, text, RecoverNumText, Id.ITEM_TYPES.ITEM, recover_item_id_, 1, OnAgreed, OnEnd);
        }
    }

    protected override void Connect()
    {
        if (recover_item_id_ == -1 && UserData.Player.Currency < limit_md_.recover_currency)
        {
            state_ = State.CurrencyLack;
            return;
        }
        WebUtility.Connect(new Network.ApiRecoverQuestLimit(quest_id_, recover_item_id_), result =>
        {
            UserData.Quest.SetData(result.limit);
            UserData.Player.SetCurrency(result.currency);
            UserData.Item.SetData(result.item);
            state_ = State.Success;
        });
    }
}
