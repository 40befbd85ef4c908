using Network;

namespace Server;

/// <summary>
/// What one action gives a player and takes from them. It changes the account and collects the new state of all that it changed: totals,
/// never differences, so that an answer read twice changes nothing.
/// </summary>
public sealed class Receipt(Call call, Account account)
{
    private const int BOX_DAYS = 30;        // presents without a limit of their own

    private readonly Account account_ = account;
    private readonly Rules rules_ = call.Rules;
    private readonly Dictionary<long, int> items_ = [];     // changed stacks, with what was added
    private readonly HashSet<Api.CommonCardResultData> cards_ = [];
    private readonly HashSet<Api.CommonSealResultData> seals_ = [];
    private readonly HashSet<Api.CommonCharaResultData> charas_ = [];
    private readonly HashSet<Api.CommonTitleResultData> titles_ = [];
    private readonly HashSet<Api.CommonStampResultData> stamps_ = [];
    private readonly HashSet<Api.CommonSubscriptionResultData> subscriptions_ = [];
    private readonly HashSet<Api.CommonCardStatusUpResultData> status_ups_ = [];
    private readonly List<Api.CommonRewardItemResultData> presents_ = [];
    private Api.CommonAddCurrencyResultData? currency_;
    private int player_exp_;
    private int stamina_;        // given

    /// <summary>The new state of everything that changed so far.</summary>
    public Api.CommonReceiveResultData Data => new()
    {
        cards = Some(cards_),
        seals = Some(seals_),
        charas = Some(charas_),
        currency = currency_ == null ? null : new() { pay = account_.pay_currency, free = account_.free_currency, add = currency_ },
        items = Some(items_.Select(item => Copy(Stack(item.Key), item.Value))),
        player = player_exp_ == 0 ? null : Player,
        stamina = Stamina.Now(account_, rules_, call.Now, stamina_),     // always: without it the client forgets its reminder
        titles = Some(titles_),
        stamps = Some(stamps_),
        subscriptions = Some(subscriptions_),
        status_ups = Some(status_ups_),
        add_present = Some(presents_),
    };

    /// <summary>The player's level and experience, changed or not.</summary>
    public Api.CommonPlayerExpResultData Player => new() { exp = account_.exp, lv = account_.level, add_exp = player_exp_, stamina = Stamina.Now(account_, rules_, call.Now) };

    public Api.CommonCurrencyResultData Currency => new() { pay = account_.pay_currency, free = account_.free_currency };

    public Api.CommonItemResultData? Item(int id) => account_.items.Find(item => item.item_id == id) is { } item ? Copy(item, items_.GetValueOrDefault(item.uid)) : null;

    /// <summary>Whether the player has room for a reward.</summary>
    public bool Fits(int type, int id, int quantity) => (Id.ITEM_TYPES)type switch
    {
        Id.ITEM_TYPES.ITEM_SET => PartsOf(type, id, quantity).All(part => Fits(part.Type, part.Id, part.Quantity)),
        var kind => Held(kind, id) + (long)quantity <= rules_.Tables.MostOf(kind, id),
    };

    /// <summary>What lies in a set; anything else is its own only part.</summary>
    public IEnumerable<(int Type, int Id, int Quantity)> PartsOf(int type, int id, int quantity) => (Id.ITEM_TYPES)type == Id.ITEM_TYPES.ITEM_SET
        ? rules_.Tables.ItemSetContents.Values.Where(row => row.item_set_id == id).Select(row => (row.item_type_id, row.item_id, row.quantity * quantity))
        : [(type, id, quantity)];

    /// <summary>Gives a reward of any kind; what the player has no room for goes to the present box.</summary>
    public void Give(int type, int id, int quantity, string reason = "")
    {
        if (quantity <= 0 || type <= 0)
        {
            return;
        }
        if (!Fits(type, id, quantity))
        {
            Send(type, id, quantity, reason.Length > 0 ? reason : call.Say(Id.SYSTEM_TEXT.SERVER_PRESENT_REST));
            return;
        }
        switch ((Id.ITEM_TYPES)type)
        {
            case Id.ITEM_TYPES.ITEM:
                Change(id, quantity);
                break;
            case Id.ITEM_TYPES.CREDIT:
                Change(rules_[Id.CONSTANTS.CREDIT_ITEM_ID], quantity);
                break;
            case Id.ITEM_TYPES.FREE_CURRENCY:
                AddGems(0, quantity);
                break;
            case Id.ITEM_TYPES.PAY_CURRENCY:
                AddGems(quantity, 0);
                break;
            case Id.ITEM_TYPES.ITEM_SET:
                foreach (var part in PartsOf(type, id, quantity))
                {
                    Give(part.Type, part.Id, part.Quantity, reason);
                }
                break;
            case Id.ITEM_TYPES.RANDOM_ITEM:
                for (var i = 0; i < quantity; i++)
                {
                    var row = rules_.DrawItem(id);
                    Give(row.item_type_id, row.item_id, row.quantity, reason);
                }
                break;
            case Id.ITEM_TYPES.CARD:
                for (var i = 0; i < quantity; i++)
                {
                    GiveCard(id, reason);
                }
                break;
            case Id.ITEM_TYPES.SEAL:
                for (var i = 0; i < quantity; i++)
                {
                    var seal = Growth.NewSeal(call, id);
                    account_.seals.Add(seal);
                    seals_.Add(seal);
                }
                break;
            case Id.ITEM_TYPES.CHARA_EXP:
                var chara = Chara(id);
                chara.exp += quantity;
                charas_.Add(chara);
                break;
            case Id.ITEM_TYPES.PLAYER_EXP:
                GiveExp(quantity);
                break;
            case Id.ITEM_TYPES.STAMINA:
                Stamina.Add(account_, rules_, call.Now, quantity);
                stamina_ += quantity;
                break;
            case Id.ITEM_TYPES.TITLE when !account_.titles.Exists(title => title.title_id == id):
                var title = new Api.CommonTitleResultData { uid = call.NextUid(), title_id = id, is_new = true };
                account_.titles.Add(title);
                titles_.Add(title);
                break;
            case Id.ITEM_TYPES.STAMP when !account_.stamps.Exists(stamp => stamp.stamp_id == id):
                var stamp = new Api.CommonStampResultData { uid = call.NextUid(), stamp_id = id, is_new = true };
                account_.stamps.Add(stamp);
                stamps_.Add(stamp);
                break;
            case Id.ITEM_TYPES.TITLE or Id.ITEM_TYPES.STAMP:
                break;      // owned already, and one is enough
            case Id.ITEM_TYPES.SUBSCRIPTION:
                Subscribe(id, quantity);
                break;
            case Id.ITEM_TYPES.STATUS_UP:
                RaiseStatus(id, quantity);
                break;
            case Id.ITEM_TYPES.GIFT:
                Gifts.Buy(call, account_, this, id, quantity);
                break;
            default:
                throw new Forgery("REWARD");
        }
    }

    /// <summary>Whether there is room for them or not.</summary>
    public void AddGems(int pay, int free)
    {
        account_.pay_currency += pay;
        account_.free_currency += free;
        currency_ ??= new();
        currency_.pay += pay;
        currency_.free += free;
    }

    /// <summary>Puts a reward into the present box.</summary>
    public void Send(int type, int id, int quantity, string reason, int days = BOX_DAYS)
    {
        var item = new Api.CommonRewardItemResultData { type = type, iid = id, qty = quantity };
        account_.presents.Add(new()
        {
            uid = (int)call.NextUid(),
            txt = reason,
            time = Rules.Text(call.Now.AddDays(days > 0 ? days : BOX_DAYS)),
            receive_time = Rules.Text(call.Now),
            item = item,
        });
        presents_.Add(item);
    }

    /// <summary>Takes part of a stack; refuses when there is not enough.</summary>
    public void TakeItem(int id, int quantity)
    {
        if (quantity < 0 || Held(id) < quantity)
        {
            throw new Forgery("SHORT");
        }
        if (quantity > 0)
        {
            Change(id, -quantity);
        }
    }

    /// <summary>Takes the materials of a cost row; a place without an item costs nothing.</summary>
    public void TakeItems(int places, Func<int, int> item, Func<int, int> quantity)
    {
        for (var i = 0; i < places; i++)
        {
            if (item(i) > 0)
            {
                TakeItem(item(i), quantity(i));
            }
        }
    }

    /// <summary>Takes from the experience that a person has gathered, and gives what is left.</summary>
    public Api.CommonCharaResultData TakeCharaExp(int id, int exp)
    {
        var chara = Chara(id);
        if (exp < 0 || chara.exp < exp)
        {
            throw new Forgery("SHORT");
        }
        chara.exp -= exp;
        return chara;
    }

    /// <summary>Makes a stack exactly this large, whatever it was.</summary>
    public void Set(int id, int quantity) => Change(id, quantity - Held(id));

    /// <summary>Takes a price in any of the game's currencies; of the premium one the free part goes first.</summary>
    public void Pay(int currency, long price)
    {
        if (price is < 0 or > int.MaxValue)
        {
            throw new Forgery("PRICE");
        }
        var sum = (int)price;
        switch ((Id.CURRENCY_TYPE)currency)
        {
            case Id.CURRENCY_TYPE.PAY_CURRENCY:
                PayGems(0, sum);
                break;
            case Id.CURRENCY_TYPE.CURRENCY:
                var free = Math.Min(sum, account_.free_currency);
                PayGems(free, sum - free);
                break;
            default:
                var row = rules_.Tables.CurrencyType.Find(currency) ?? throw new Forgery("CURRENCY");
                TakeItem(row.item_id, sum);
                break;
        }
    }

    private static T[]? Some<T>(IEnumerable<T> records) => records.ToArray() is { Length: > 0 } some ? some : null;

    private static Api.CommonItemResultData Copy(Api.CommonItemResultData item, int add)
        => new() { uid = item.uid, item_id = item.item_id, quantity = item.quantity, is_new = item.is_new, add = Math.Max(0, add) };

    private void PayGems(int free, int pay)
    {
        if (account_.free_currency < free || account_.pay_currency < pay)
        {
            throw new Forgery("SHORT");
        }
        account_.free_currency -= free;
        account_.pay_currency -= pay;
        currency_ ??= new();
    }

    private int Held(Id.ITEM_TYPES type, int id) => type switch
    {
        Id.ITEM_TYPES.ITEM => Held(id),
        Id.ITEM_TYPES.CREDIT => Held(rules_[Id.CONSTANTS.CREDIT_ITEM_ID]),
        Id.ITEM_TYPES.FREE_CURRENCY => account_.free_currency,
        Id.ITEM_TYPES.PAY_CURRENCY => account_.pay_currency,
        Id.ITEM_TYPES.STAMINA => Stamina.Now(account_, rules_, call.Now).stamina,
        _ => 0,
    };

    private int Held(int id) => account_.items.Find(item => item.item_id == id)?.quantity ?? 0;

    private Api.CommonItemResultData Stack(long uid) => account_.items.Find(item => item.uid == uid)!;

    private void Change(int id, int quantity)
    {
        if (!rules_.Tables.Items.ContainsKey(id))
        {
            throw new Forgery("ITEM");
        }
        var stack = account_.items.Find(item => item.item_id == id);
        if (stack == null)
        {
            account_.items.Add(stack = new() { uid = call.NextUid(), item_id = id, is_new = true });
        }
        stack.quantity += quantity;
        items_[stack.uid] = items_.GetValueOrDefault(stack.uid) + quantity;
    }

    private Api.CommonCharaResultData Chara(int id)
    {
        var chara = account_.charas.Find(chara => chara.chara_id == id);
        if (chara == null)
        {
            account_.charas.Add(chara = new() { chara_id = id });
        }
        return chara;
    }

    private void GiveCard(int id, string reason)
    {
        var row = rules_.Tables.Card.Find(id) ?? throw new Forgery("CARD");
        if (account_.cards.Exists(card => card.card_id == id))
        {
            Give(row.duplicate_item_type, row.duplicate_item_id, row.duplicate_quantity, reason);
            return;
        }
        var card = Growth.NewCard(call, id);
        card.status_up = account_.status_ups.Find(raise => raise.card_id == id);
        account_.cards.Add(card);
        cards_.Add(card);
        charas_.Add(Chara(row.chara));
    }

    private void GiveExp(int exp)
    {
        var levels = rules_.Tables.ExpPlayer;
        var before = account_.exp;
        account_.exp = Math.Min(before + exp, levels.GetPreExp(levels.Count));
        player_exp_ += account_.exp - before;
        while (account_.level < levels.GetLevel(account_.exp))
        {
            account_.level++;
            Stamina.Add(account_, rules_, call.Now, Stamina.Max(account_, rules_));
        }
    }

    // A pass is a group of benefits that all run for the same days.
    private void Subscribe(int group, int days)
    {
        foreach (var row in rules_.Tables.Subscription.Values.Where(row => row.group == group))
        {
            var subscription = account_.subscriptions.Find(held => held.subscription_id == row.id);
            if (subscription == null)
            {
                account_.subscriptions.Add(subscription = new() { subscription_id = row.id });
            }
            var start = Rules.Time(subscription.finish_at) is var end && end > call.Now ? end : rules_.StartOf(call.Today);
            subscription.finish_at = Rules.Text(start.AddDays(days));
            subscription.day += days;
            subscriptions_.Add(subscription);
        }
    }

    private void RaiseStatus(int id, int quantity)
    {
        var row = rules_.Tables.StatusUp.Find(id) ?? throw new Forgery("STATUS");
        var raise = account_.status_ups.Find(held => held.card_id == row.card_id);
        if (raise == null)
        {
            account_.status_ups.Add(raise = new() { card_id = row.card_id });
        }
        raise.hp += row.hp * quantity;
        raise.atk += row.attack * quantity;
        raise.dff += row.defence * quantity;
        raise.skill_atk += row.skill_atk * quantity;
        raise.skill_dff += row.skill_def * quantity;
        account_.cards.FindAll(card => card.card_id == row.card_id).ForEach(card => card.status_up = raise);
        status_ups_.Add(raise);
    }
}
