using System.Globalization;
using Network;

namespace Server;

/// <summary>New accounts, the login with all that belongs to it, the profile, and stamina.</summary>
public static class UserController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.Open<ApiCreate.SendData, ApiCreate.ResultData>(ApiCreate.method, Create);
        endpoints.Open<ApiLogin.SendData, ApiLogin.ResultData>(ApiLogin.method, Login);
        endpoints.On<ApiGetAllList.SendData, ApiGetAllList.ResultData>(ApiGetAllList.method, GetAllList);
        endpoints.On<ApiDeleteCache.SendData, ApiDeleteCache.ResultData>(ApiDeleteCache.method, static (_, _) => new());     // nothing is cached here
        endpoints.On<ApiUserNameChange.SendData, ApiUserNameChange.ResultData>(ApiUserNameChange.method, ChangeName);
        endpoints.On<ApiUserTextChange.SendData, ApiUserTextChange.ResultData>(ApiUserTextChange.method, ChangeText);
        endpoints.On<ApiSetBirthday.SendData, ApiSetBirthday.ResultData>(ApiSetBirthday.method, SetBirthday);
        endpoints.On<ApiUserFavoriteCardChange.SendData, ApiUserFavoriteCardChange.ResultData>(ApiUserFavoriteCardChange.method, ChangeFavoriteCard);
        endpoints.On<ApiSetTotalPower.SendData, ApiSetTotalPower.ResultData>(ApiSetTotalPower.method, SetTotalPower);
        endpoints.On<ApiStaminaRecover.SendData, ApiStaminaRecover.ResultData>(ApiStaminaRecover.method, RecoverStamina);
    }

    private static ApiCreate.ResultData Create(Call call, ApiCreate.SendData send)
    {
        if (Names.IsEmpty(send.name) || !Names.IsFit(send.name, call.Rules[Id.CONSTANTS.NAME_MAX]))
        {
            return new() { empty_check = !Names.IsEmpty(send.name) };
        }
        var account = Starter.Create(call, send.name!.Trim());
        ClubLife.Invite(call, account);
        return new() { success = true, empty_check = true, hash = call.Players.NewKey(account), inquiry_id = account.public_id };
    }

    private static ApiLogin.ResultData Login(Call call, ApiLogin.SendData send)
    {
        var rules = call.Rules;
        Attic.Sort(call.Holder, rules.Tables);
        var account = call.Enter(call.Holder);
        LoginBonuses.Give(call, out var bonuses);
        Passes.Deliver(call, call.Receipt());
        TransferController.Finish(call, account);
        account.session_id = Players.NewSecret();
        account.last_login = call.Now;

        int[] introduced = [.. rules.Tables.GachaFlyer.Values.Select(static row => row.gacha).Distinct()
            .Where(id => rules.Tables.Gacha.Find(id) is { } row && rules.Tables.EventSchedule.IsActive(row.schedule_id) && account.gachas_seen.Add(id))];
        return new()
        {
            name = account.name,
            inquiry_id = account.public_id,
            time = Rules.Text(call.Now),
            session_id = account.session_id,
            transfer = TransferController.HasEnded(call) ? ApiLogin.TRANSFER_ENDED : null,
            credit = account.items.Find(item => item.item_id == rules[Id.CONSTANTS.CREDIT_ITEM_ID])?.quantity ?? 0,
            currency = new() { pay = account.pay_currency, free = account.free_currency },
            stamina = Stamina.Now(account, rules, call.Now),
            level = account.level,
            exp = account.exp,
            fovorite_card_id = account.home_card,
            follow_max = rules.Tables.ExpPlayer[account.level].follow_max,
            text = account.text,
            title_id1 = account.title_ids[0],
            title_id2 = account.title_ids[1],
            title_id3 = account.title_ids[2],
            total_power = account.total_power,
            treasure_hunt = account.hunt?.course,
            treasure_shortcut_count = account.hunt_shortcuts,
            login_bonus = bonuses,
            important_info = Notices.Unread(account, call.English, important: true),
            no_read_info = Notices.Unread(account, call.English),
            age = PaidShop.AgeOf(account, call.Now),
            month_pay = account.month_pay,
            gacha_infos = introduced,
        };
    }

    private static ApiGetAllList.ResultData GetAllList(Call call, ApiGetAllList.SendData send)
    {
        Progress.NoteAnnounced(call);
        var account = call.Account;
        return new()
        {
            flag_ids = [.. account.flags],
            charas = [.. account.charas],
            cards = [.. account.cards],
            equips = [],
            presents = PresentController.Page(account, 0),
            present_count = account.presents.Count,
            teams = [.. account.teams],
            items = [.. account.items],
            subscs = [.. account.subscriptions],
            seals = [.. account.seals],
            titles = [.. account.titles],
            quests = Progress.Quests(call),
            limits = Progress.Limits(call),
            areas = Progress.Areas(call),
            gachas = GachaController.List(call),
            story_ids = Progress.Stories(call),
            story_datas = [.. account.stories],
            follows = Profiles.Of(call, account.follows),
            treasure_hunts = Progress.Hunts(call),
            tower_cards = [.. account.tower_cards],
            towers = TowerController.Towers(call),
            tower_teams = [.. account.tower_teams],
            pvp_teams = [.. account.pvp_teams],
            stamps = [.. account.stamps],
            missions = call.Missions.All(),
        };
    }

    private static ApiUserNameChange.ResultData ChangeName(Call call, ApiUserNameChange.SendData send)
    {
        if (Names.IsEmpty(send.name) || !Names.IsFit(send.name, call.Rules[Id.CONSTANTS.NAME_MAX]))
        {
            return new() { empty_check = !Names.IsEmpty(send.name) };
        }
        call.Account.name = send.name!.Trim();
        return new() { success = true, empty_check = true };
    }

    private static ApiUserTextChange.ResultData ChangeText(Call call, ApiUserTextChange.SendData send)
    {
        var is_fit = Names.IsReadable(send.text, call.Rules[Id.CONSTANTS.USER_COMMENT_MAX]);
        if (is_fit)
        {
            call.Account.text = send.text ?? "";
            call.Account.deeds.Add(Id.FLAGS.TUTORIAL_MISSION_PROFILE);
        }
        return new() { success = is_fit };
    }

    /// <summary>Told once: the spending limit hangs on it.</summary>
    private static ApiSetBirthday.ResultData SetBirthday(Call call, ApiSetBirthday.SendData send)
    {
        if (!DateOnly.TryParseExact(send.birthday, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birthday)
            || birthday > DateOnly.FromDateTime(call.Now))
        {
            throw call.Refuse("BIRTHDAY", Id.SYSTEM_TEXT.SERVER_BIRTHDAY);
        }
        call.Account.birthday ??= birthday;
        return new() { age = PaidShop.AgeOf(call.Account, call.Now) };
    }

    private static ApiUserFavoriteCardChange.ResultData ChangeFavoriteCard(Call call, ApiUserFavoriteCardChange.SendData send)
    {
        call.Account.home_card = call.Account.cards.Exists(card => card.card_id == send.card_id) ? send.card_id : throw new Forgery("CARD");
        return new();
    }

    private static ApiSetTotalPower.ResultData SetTotalPower(Call call, ApiSetTotalPower.SendData send)
    {
        call.Account.total_power = Math.Max(0, send.total_power);
        return new();
    }

    private static ApiStaminaRecover.ResultData RecoverStamina(Call call, ApiStaminaRecover.SendData send)
    {
        var (account, rules, receipt) = (call.Account, call.Rules, call.Receipt());
        var (points, item_id) = (rules[Id.CONSTANTS.CURRENCY_STAMINA_RECOVER], 0);
        if (send.item_uid < 0)
        {
            if (account.stamina_recoveries >= rules.Tables.StaminaRecover.RecoverMax)
            {
                throw new Forgery("LIMIT");
            }
            receipt.Pay((int)Id.CURRENCY_TYPE.CURRENCY, rules.Tables.StaminaRecover.GetCost(account.stamina_recoveries + 1));
            account.stamina_recoveries++;
        }
        else
        {
            var stack = account.items.Find(item => item.uid == send.item_uid) ?? throw new Forgery("ITEM");
            var row = rules.Tables.Items[stack.item_id];
            if (row.effect_type != Id.ITEM_EFFECT_TYPE.STAMINA_RECOVER || send.count < 1 || send.count > stack.quantity)
            {
                throw new Forgery("ITEM");
            }
            item_id = stack.item_id;
            points = row.param1 * send.count;
            receipt.TakeItem(item_id, send.count);
        }
        if (!receipt.Fits((int)Id.ITEM_TYPES.STAMINA, 0, points))
        {
            throw call.Refuse("FULL", Id.SYSTEM_TEXT.COM_STAMINA_OVER_MSG);
        }
        return new() { stamina = Stamina.Add(account, rules, call.Now, points), currency = receipt.Data.currency, item = receipt.Item(item_id) };
    }
}
