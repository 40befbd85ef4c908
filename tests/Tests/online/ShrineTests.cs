using Network;

namespace Tests.Online;

/// <summary>What the shrine takes and gives: each request is paid once, and only when it is fulfilled.</summary>
public sealed class ShrineTests : ServerTest
{
    private const int DELIVERY = 17, WALK = 1, GOAL = 5;
    private const int PASTE = 311, PENNY = 401;

    [Fact]
    public async Task A_delivery_is_taken_and_paid_once()
    {
        Hang(DELIVERY, Api.KinomaruMissionState.STATE_SELECT);
        FullBox.Hold(server_.Server, device_.Key, GOAL - 1, PASTE);
        var send = new ApiKinomaruItemDelivery.SendData { mission_id = DELIVERY };
        Assert.Equal("SHORT", await Code(ApiKinomaruItemDelivery.method, send));
        Assert.Equal("SHRINE", await Code(ApiGetKinomaruMissionReward.method, new ApiGetKinomaruMissionReward.SendData { mission_id = DELIVERY }));
        Assert.Equal((GOAL - 1, 0), (Held(PASTE), Held(PENNY)));

        FullBox.Hold(server_.Server, device_.Key, GOAL + 2, PASTE);
        var first = await device_.Send<ApiKinomaruItemDelivery.ResultData>(ApiKinomaruItemDelivery.method, send);
        var again = await device_.Send<ApiKinomaruItemDelivery.ResultData>(ApiKinomaruItemDelivery.method, send, again: true);
        Assert.Equal("SHRINE", await Code(ApiKinomaruItemDelivery.method, send));

        Assert.Equal((first.new_mission!.mission_id, first.kinomaru!.point), (again.new_mission!.mission_id, again.kinomaru!.point));
        Assert.Equal((2, 32, 30), (Held(PASTE), Held(PENNY), Kept.shrine.point));
        Assert.Equal((first.new_mission.mission_id, false), (Kept.shrine_missions[0].mission_id, Kept.shrine_missions.Exists(static mission => mission.mission_id == DELIVERY)));
    }

    [Fact]
    public async Task Strength_adds_up_and_the_level_ends_at_the_top()
    {
        var reward = new ApiGetKinomaruMissionReward.SendData { mission_id = WALK };
        var tables = server_.Server.Rules.Tables;
        var top = tables.KinomaruLevel.GetPreExp(tables.KinomaruLevel.Count);
        for (var i = 1; i <= 2; i++)
        {
            Hang(WALK, Api.KinomaruMissionState.STATE_SELECT);
            Assert.Equal("SHRINE", await Code(ApiGetKinomaruMissionReward.method, reward));
            Hang(WALK, Api.KinomaruMissionState.STATE_CLEAR);
            FullBox.Change(server_.Server, device_.Key, account => account.shrine.point = top - 10);
            var result = await device_.Send<ApiGetKinomaruMissionReward.ResultData>(ApiGetKinomaruMissionReward.method, reward);
            Assert.Equal((20f * i, top, 10), (result.status!.hp, result.kinomaru!.point, result.kinomaru.level));
        }
        var status = Assert.Single(Kept.shrine_statuses);
        var most = tables.KinomaruStatusMax.GetStatus((int)status.type, Array.IndexOf(MasterKinomaruStatusUp.COLUMN, "hp"));
        FullBox.Change(server_.Server, device_.Key, account => account.shrine_statuses[0].hp = most - 1);
        Hang(WALK, Api.KinomaruMissionState.STATE_CLEAR);
        Assert.Equal(most, (await device_.Send<ApiGetKinomaruMissionReward.ResultData>(ApiGetKinomaruMissionReward.method, reward)).status!.hp);
    }

    [Fact]
    public void A_new_player_finds_every_place_taken() => Assert.Equal(server_.Server.Rules[Id.CONSTANTS.KINOMARU_MISSION_COUNT], Kept.shrine_missions.Count);

    private void Hang(int request, Api.KinomaruMissionState state) => FullBox.Change(server_.Server, device_.Key, account =>
    {
        var condition = Tables.MissionKinomaruRandomConditions.Values.First(row => row.kinomaru == request).id;
        account.shrine_missions.RemoveAll(mission => mission.mission_id == request);
        account.shrine_missions[0] = new() { mission_id = request, state = state, status = "hp", random = [new() { condition_id = condition, target_id = request == DELIVERY ? PASTE : 1 }] };
    });
}
