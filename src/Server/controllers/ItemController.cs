using Network;

namespace Server;

public static class ItemController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserItemList.SendData, ApiUserItemList.ResultData>(ApiUserItemList.method, static (call, _) => new() { items = [.. call.Account.items] });
        endpoints.On<ApiItemNewFlagDown.SendData, ApiItemNewFlagDown.ResultData>(ApiItemNewFlagDown.method, static (call, send) =>
        {
            call.Account.items.FindAll(item => (send.item_uids ?? []).Contains(item.uid)).ForEach(static item => item.is_new = false);
            return new();
        });
        endpoints.On<ApiSellItem.SendData, ApiSellItem.ResultData>(ApiSellItem.method, Sell);
        endpoints.On<ApiChangeRankItem.SendData, ApiChangeRankItem.ResultData>(ApiChangeRankItem.method, ChangePiece);
        endpoints.On<ApiChangeSkillLvItem.SendData, ApiChangeSkillLvItem.ResultData>(ApiChangeSkillLvItem.method, ChangeSkillItem);
    }

    private static ApiSellItem.ResultData Sell(Call call, ApiSellItem.SendData send)
    {
        var item = call.Account.items.Find(item => item.uid == send.item_uid);
        if (item == null || send.count < 1 || send.count > call.Rules[Id.CONSTANTS.ITEM_DISP_MAX] || call.Tables.Items[item.item_id].sell_credit < 1)
        {
            throw new Forgery("ITEM");
        }
        Receipt sold = call.Receipt(), got = call.Receipt();
        sold.TakeItem(item.item_id, send.count);
        got.Give((int)Id.ITEM_TYPES.CREDIT, 0, call.Tables.Items[item.item_id].sell_credit * send.count);
        return new() { receive = got.Data, reduce = sold.Item(item.item_id) };
    }

    private static ApiChangeRankItem.ResultData ChangePiece(Call call, ApiChangeRankItem.SendData send)
    {
        var piece = call.Tables.Items.Find(send.item_id);
        var rule = send.param_num switch { 1 => piece?.param1, 2 => piece?.param2, _ => null } ?? 0;
        var row = piece?.effect_type == Id.ITEM_EFFECT_TYPE.PIECE ? call.Tables.PieceChange.Find(rule) : null;
        return row == null ? throw new Forgery("ITEM") : new() { items = Change(call, row.use_piece, row.use_count, send.item_id, row.get_count, send.count) };
    }

    private static ApiChangeSkillLvItem.ResultData ChangeSkillItem(Call call, ApiChangeSkillLvItem.SendData send)
    {
        var row = call.Tables.Items.Find(send.item_id);
        return row is { effect_type: Id.ITEM_EFFECT_TYPE.SKILL, param1: > 0, param2: > 0 }
            ? new() { items = Change(call, row.param1, row.param2, row.id, 1, send.count) }
            : throw new Forgery("ITEM");
    }

    private static Api.CommonItemResultData[] Change(Call call, int from, int cost, int to, int gain, int count)
    {
        var receipt = call.Receipt();
        if (count < 1 || count > call.Rules[Id.CONSTANTS.ITEM_DISP_MAX] || !receipt.Fits((int)Id.ITEM_TYPES.ITEM, to, gain * count))
        {
            throw new Forgery("COUNT");
        }
        receipt.TakeItem(from, cost * count);
        receipt.Give((int)Id.ITEM_TYPES.ITEM, to, gain * count);
        return receipt.Data.items!;
    }
}
