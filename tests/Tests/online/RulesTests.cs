using Network;
using Server;

namespace Tests.Online;

[Collection("Host")]
public sealed class RulesTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly TemporaryFolder folder_ = new();

    public void Dispose()
    {
        MasterData.OnDestroy();
        host_.Dispose();
        folder_.Dispose();
    }

    [Fact]
    public void The_server_works_out_a_card_as_its_owner_sees_it()
    {
        MasterData.OnDestroy();     // a server alone has no client beside it
        var rules = new Rules(TestServer.Content, static () => new DateTime(2026, 6, 10), is_japanese: true, new Random(1));
        var row = rules.Tables.Card.Values[0];
        var record = Growth.NewCard(rules, uid: 1, row.id, lv: 12, trust: 2, dicipline: 1);
        (record.rank, record.blessing_1, record.bell) = (row.rank_max, 2, 1);
        var account = new Account { level = 12, cards = [record] };
        account.shrine_statuses.Add(new() { type = Api.KinomaruStatusType.CHARA, target_id = row.chara, hp = 3000 });
        var served = new Owner(account, rules).Card(record);
        var (power, hp, level_max) = (served.CombatPower, served.Hp, served.LvMax);

        MasterData.Build(TestServer.MasterDatas);
        SaveLoad.Clear();
        SaveLoad.Load();
        UserData.Init();
        UserData.Player.SetData(new Api.CommonPlayerExpResultData { lv = 12 });
        UserData.Kinomaru.SetData(account.shrine_statuses[0]);
        var shown = new CardData(record);

        Assert.True(power > 0);
        Assert.Equal((shown.CombatPower, shown.Hp, shown.LvMax), (power, hp, level_max));
    }
}
