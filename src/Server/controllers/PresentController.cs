using Network;

namespace Server;

/// <summary>The present box and what was taken out of it.</summary>
public static class PresentController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserPresentListFirst.SendData, ApiUserPresentListFirst.ResultData>(ApiUserPresentListFirst.method,
            static (call, _) => new() { presents = Page(call.Account, 0), count = call.Account.presents.Count });
        endpoints.On<ApiUserPresentList.SendData, ApiUserPresentList.ResultData>(ApiUserPresentList.method,
            static (call, send) => new() { presents = Page(call.Account, send.page) });
        endpoints.On<ApiPresentHistory.SendData, ApiPresentHistory.ResultData>(ApiPresentHistory.method,
            static (call, _) => new() { presents = [.. call.Account.present_history] });
        endpoints.On<ApiPresentReceiveMulti.SendData, ApiPresentReceiveMulti.ResultData>(ApiPresentReceiveMulti.method, Receive);
    }

    /// <summary>Newest first.</summary>
    public static Api.CommonPresentBoxResultData[] Page(Account account, int page)
        => page < 0 ? [] : [.. account.presents.AsEnumerable().Reverse().Skip((int)Math.Min(int.MaxValue, (long)page * PresentDataList.PRESENT_MAX)).Take(PresentDataList.PRESENT_MAX)];

    private static ApiPresentReceiveMulti.ResultData Receive(Call call, ApiPresentReceiveMulti.SendData send)
    {
        var (account, rules) = (call.Account, call.Rules);
        var uids = (send.box_uids ?? []).Distinct().ToArray();
        if (uids.Length > rules[Id.CONSTANTS.PRESENT_BACTH_MAX])
        {
            throw new Forgery("PRESENT");
        }
        var receipt = call.Receipt();
        List<long> full = [], gone = [];
        foreach (var uid in uids)
        {
            if (account.presents.Find(present => present.uid == uid) is not { } present)
            {
                gone.Add(uid);      // its time ran out, or it was taken before
                continue;
            }
            var item = present.item!;
            if (!receipt.Fits(item.type, item.iid, item.qty))
            {
                full.Add(uid);
                continue;
            }
            account.presents.Remove(present);
            receipt.Give(item.type, item.iid, item.qty, present.txt ?? "");
            present.rcvd = true;
            account.present_history.Insert(0, present);
        }
        account.present_history = [.. account.present_history.Take(rules[Id.CONSTANTS.PRESENT_HISTORY_COUNT])];
        return new() { rewards = receipt.Data, overflow_uids = [.. full], limit_over_uids = [.. gone] };
    }
}
