using Network;

namespace Server;

/// <summary>Cards, the people on them, and equipment.</summary>
public static class CardController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserCardList.SendData, ApiUserCardList.ResultData>(ApiUserCardList.method, static (call, _) => new() { cards = [.. call.Account.cards] });
        endpoints.On<ApiUserCharaList.SendData, ApiUserCharaList.ResultData>(ApiUserCharaList.method, static (call, _) => new() { charas = [.. call.Account.charas] });
        endpoints.On<ApiUserEquipList.SendData, ApiUserEquipList.ResultData>(ApiUserEquipList.method, static (_, _) => new() { equips = [] });      // the game has none
        endpoints.On<ApiCardNewFlagDown.SendData, ApiCardNewFlagDown.ResultData>(ApiCardNewFlagDown.method, static (call, send) =>
        {
            call.Account.cards.FindAll(card => (send.card_uids ?? []).Contains(card.uid)).ForEach(static card => card.is_new = false);
            return new();
        });
        endpoints.On<ApiCardPieceChange.SendData, ApiCardPieceChange.ResultData>(ApiCardPieceChange.method, Unlock);
        endpoints.Later(
            ApiCardLvUp.method, ApiCardSkillLvUp.method, ApiCardRankUp.method, ApiCardBlessingUp.method, ApiCardDiciplineUp.method, ApiCardTrustUp.method,
            ApiCardBellPowerUp.method, ApiCardBellReset.method);
    }

    private static ApiCardPieceChange.ResultData Unlock(Call call, ApiCardPieceChange.SendData send)
    {
        var row = call.Tables.Card.Find(send.card_id);
        if (row == null || row.piece_count < 1 || !row.IsActive || call.Account.cards.Exists(card => card.card_id == row.id))
        {
            throw new Refusal("CARD");
        }
        var receipt = call.Receipt();
        receipt.TakeItem(row.piece, row.piece_count);
        receipt.Give((int)Id.ITEM_TYPES.CARD, row.id, 1);
        return new() { card = receipt.Data.cards![0], item = receipt.Item(row.piece) };
    }
}
