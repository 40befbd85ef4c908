using Network;

namespace Server;

/// <summary>
/// What a player holds of rows that the tables have let go of since. Nobody could show or use it, and a single one would keep its owner from logging
/// in. It comes back with its row.
/// </summary>
public sealed class Attic
{
    public List<Api.CommonCardResultData> cards = [];
    public List<Api.CommonCharaResultData> charas = [];
    public List<Api.CommonSealResultData> seals = [];
    public List<Api.CommonItemResultData> items = [];
    public List<Api.CommonTitleResultData> titles = [];
    public List<Api.CommonStampResultData> stamps = [];
    public List<Api.CommonSubscriptionResultData> subscriptions = [];
    public List<Api.CommonPresentBoxResultData> presents = [];
    public List<Hunt> hunts = [];       // that ran
    public Hunt? hunt;                  // the same, in accounts from the time when there was room for one

    /// <summary>Before anything else is asked of the account: the tables may be new.</summary>
    public static void Sort(Account account, MasterTables tables)
    {
        var attic = account.attic ??= new();
        var is_torn = Sort(account.cards, attic.cards, card => tables.Card.ContainsKey(card.card_id)) | Sort(account.seals, attic.seals, seal => tables.Seal.ContainsKey(seal.seal_id));
        Sort(account.charas, attic.charas, chara => tables.Chara.ContainsKey(chara.chara_id));
        Sort(account.items, attic.items, item => tables.Items.ContainsKey(item.item_id));
        Sort(account.titles, attic.titles, title => tables.Titles.ContainsKey(title.title_id));
        Sort(account.stamps, attic.stamps, stamp => tables.Stamp.ContainsKey(stamp.stamp_id));
        Sort(account.subscriptions, attic.subscriptions, held => tables.Subscription.ContainsKey(held.subscription_id));
        Sort(account.presents, attic.presents, IsPresentKnown);
        account.present_history.RemoveAll(present => !IsPresentKnown(present));
        if (attic.hunt != null)
        {
            attic.hunts.Add(attic.hunt);
            attic.hunt = null;
        }
        if (account.hunt is { } hunt && !IsHuntKnown(hunt))
        {
            attic.hunts.Add(hunt);
            account.hunt = null;
        }
        if (account.hunt == null && attic.hunts.Find(IsHuntKnown) is { } back)      // one at a time
        {
            attic.hunts.Remove(back);
            account.hunt = back;
        }
        if (is_torn)
        {
            Slots.Mend(account);
        }
        account.home_card = tables.Card.ContainsKey(account.home_card) ? account.home_card : account.cards.FirstOrDefault()?.card_id ?? 0;
        account.title_ids = Array.ConvertAll(account.title_ids, id => tables.Titles.ContainsKey(id) ? id : 0);

        bool IsHuntKnown(Hunt hunt) => tables.TreasureHunt.ContainsKey(hunt.course.treasure_hunt_id);

        bool IsPresentKnown(Api.CommonPresentBoxResultData present) => IsKnown(tables, (Id.ITEM_TYPES)present.item!.type, present.item.iid);
    }

    private static bool IsKnown(MasterTables tables, Id.ITEM_TYPES type, int id) => type switch
    {
        Id.ITEM_TYPES.ITEM => tables.Items.ContainsKey(id),
        Id.ITEM_TYPES.ITEM_SET => tables.ItemSets.ContainsKey(id),
        Id.ITEM_TYPES.RANDOM_ITEM => tables.RandomItems.ContainsKey(id),
        Id.ITEM_TYPES.CARD => tables.Card.ContainsKey(id),
        Id.ITEM_TYPES.SEAL => tables.Seal.ContainsKey(id),
        Id.ITEM_TYPES.TITLE => tables.Titles.ContainsKey(id),
        Id.ITEM_TYPES.STAMP => tables.Stamp.ContainsKey(id),
        Id.ITEM_TYPES.SUBSCRIPTION => tables.SubscriptionGroup.ContainsKey(id),
        Id.ITEM_TYPES.STATUS_UP => tables.StatusUp.ContainsKey(id),
        Id.ITEM_TYPES.GIFT => tables.Gift.ContainsKey(id),
        _ => true,
    };

    /// <returns>Something has gone.</returns>
    private static bool Sort<T>(List<T> held, List<T> away, Predicate<T> is_known)
    {
        var (back, gone) = (away.FindAll(is_known), held.FindAll(one => !is_known(one)));
        held.RemoveAll(gone.Contains);
        held.AddRange(back);
        away.RemoveAll(back.Contains);
        away.AddRange(gone);
        return gone.Count > 0;
    }
}
