using Network;

namespace Server;

/// <summary>Notices, campaigns and passes.</summary>
public static class InfoController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUnreadInfoCount.SendData, ApiUnreadInfoCount.ResultData>(ApiUnreadInfoCount.method,
            static (call, _) => new() { count = Notices.Unread(call.Account, call.English).Length });
        endpoints.On<ApiGetCampaignList.SendData, ApiGetCampaignList.ResultData>(ApiGetCampaignList.method, static (call, _) => new()
        {
            campaigns =
            [
                .. call.Tables.Campaign.Values.Where(row => call.Tables.EventSchedule.IsRunning(row.schedule_id)).Select(row => new ApiGetCampaignList.CampaignResultData
                {
                    id = row.id,
                    finish_at = Rules.Text(call.Tables.EventSchedule[row.schedule_id].Finish),
                }),
            ],
        });
        endpoints.On<ApiUserSubscriptionList.SendData, ApiUserSubscriptionList.ResultData>(ApiUserSubscriptionList.method,
            static (call, _) => new() { subscs = [.. call.Account.subscriptions] });
    }
}
