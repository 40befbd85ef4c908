using System.Reflection;
using System.Text;
using MessagePack;
using Network;

namespace Tests;

public sealed class WireTests
{
    /// <summary>Bytes as hexadecimal numbers, texts in quotes: "82 'pay' 64 'free' 05".</summary>
    private static byte[] Bytes(string text)
    {
        var bytes = new List<byte>();
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word[0] == '\'')
            {
                bytes.Add((byte)(0xA0 + word.Length - 2));
                bytes.AddRange(Encoding.ASCII.GetBytes(word[1..^1]));
            }
            else
            {
                bytes.AddRange(Convert.FromHexString(word));
            }
        }
        return [.. bytes];
    }

    public static TheoryData<object, string> Examples => new()
    {
        { new ApiGetOpenedQuest.SendData(), "90" },
        { new ApiGetOldRankings.SendData { page = 0 }, "81 'page' 00" },
        { new DebugApiChangeCurrency.SendData { pay = 100, free = 5 }, "82 'pay' 64 'free' 05" },
        { new DebugApiChangeUserLevel.SendData { level = 200 }, "81 'level' CCC8" },
        { new ApiRecoverQuestLimit.SendData { quest_id = 65536, item_uid = -1 }, "82 'quest_id' CE00010000 'item_uid' FF" },
        { new ApiTreasureHuntFinish.SendData { log_id = 1L << 32 }, "81 'log_id' CF0000000100000000" },
        { new ApiUserTeamEdit.SendData { team_num = 1, slot_datas = [] }, "82 'team_num' 01 'slot_datas' 90" },
        { new ApiClubSearch.SendData { name = "", policy = -33, condition = 300 }, "83 'name' A0 'policy' D0DF 'condition' CD012C" },
        { new Api.CommonReceiveResultData { items = [null!] }, "8F 'cards' C0 'seals' C0 'charas' C0 'currency' C0 'credit' C0 'items' 91C0 'player' C0 'stamina' C0 'subscs' C0"
            + " 'add_present' C0 'status_ups' C0 'titles' C0 'stamps' C0 'gifts' C0 'gift_count' C0" },
        // own fields come before those of the base
        { new ApiUserSupport.ResultSupportData { receive_at = "t", card_uid = 7, slot = 2, subs = [] }, "84 'time' 't' 'uid' 07 'slot' 02 'subs' 90" },
        { new Api.CommonOptionApiData { bgm = 0.5f, sake_push = true }, "89 'bgm' CA3F000000 'se' CA00000000 'voice' CA00000000 'info_push' C2 'sake_push' C3"
            + " 'stamina_push' C2 'damage_disp' C2 'skill_effect' C2 'effect_disp' C2" },
        {
            new ApiBattleFinish.SendData
            {
                log_id = 5,
                battle_result = ApiBattleFinish.BattleResult.WIN,
                achievement = 3,
                battle_detail = new() { enemy_data = [new() { enemy_id = 101, count = 2 }], ls_datas = [] },
            },
            "84 'log_id' 05 'battle_result' 01 'achievement' 03 'battle_detail' 84 'enemy_data' 91 82 'enemy_id' 65 'count' 02 'ls_datas' 90 'use_support' C2 'tragedy_avoid' 00"
        },
    };

    [Theory]
    [MemberData(nameof(Examples))]
    public void Records_are_written_byte_for_byte(object record, string bytes)
        => Assert.Equal(Convert.ToHexString(Bytes(bytes)), Convert.ToHexString(MessagePackSerializer.Serialize(record.GetType(), record, Wire.Options)));

    [Theory]
    [InlineData("83 'uid' 07 'qty' 02 'iid' 03", 3, 2)]             // any order
    [InlineData("83 'x' 82 'a' 91 C0 'b' 80 'iid' 03 'qty' 02", 3, 2)]      // unknown keys are skipped with all they hold
    [InlineData("82 'qty' 01 'qty' 02", 0, 2)]                      // the later one wins, the missing one is 0
    [InlineData("82 'QTY' 05 'qtyy' 05", 0, 0)]
    [InlineData("81 'qty' D30000000000000002", 0, 2)]               // any integer form that fits
    [InlineData("80", 0, 0)]
    public void Answers_are_read_tolerantly(string bytes, int item_id, int quantity)
    {
        var item = Wire.Decode<Api.CommonItemResultData>(Bytes(bytes))!;
        Assert.Equal((item_id, quantity), (item.item_id, item.quantity));
    }

    [Theory]
    [InlineData("81 'qty' C0")]
    [InlineData("81 'qty' 'two'")]
    [InlineData("81 'qty' CB3FF0000000000000")]
    [InlineData("81 'qty' CE80000000")]         // does not fit
    [InlineData("81 'new' 01")]
    [InlineData("81 05 05")]                    // a key that is no text
    [InlineData("82 'qty' 01")]                 // cut off
    [InlineData("91 01")]                       // no map
    [InlineData("")]
    public void Wrong_answers_fail_as_a_whole(string bytes)
        => Assert.ThrowsAny<MessagePackSerializationException>(() => Wire.Decode<Api.CommonItemResultData>(Bytes(bytes)));

    [Fact]
    public void An_answer_cannot_exhaust_memory_or_stack()
    {
        Assert.ThrowsAny<MessagePackSerializationException>(() => Wire.Decode<ApiUserTeamList.ResultData>(Bytes("81 'teams' DD7FFFFFFF")));
        var deep = Bytes("82 'x'").Concat(Enumerable.Repeat((byte)0x91, 1_000_000)).ToArray();
        Assert.ThrowsAny<MessagePackSerializationException>(() => Wire.Decode<ApiUserTeamList.ResultData>(deep));
    }

    /// <summary>Every message of every endpoint, all fields filled, comes back as it went.</summary>
    [Fact]
    public void Every_record_survives_the_wire()
    {
        var records = typeof(Api).Assembly.GetTypes()
            .Where(type => type is { IsNestedPublic: true, IsClass: true, IsAbstract: false } && typeof(Api).IsAssignableFrom(type.DeclaringType)).ToArray();
        Assert.All(records, type =>
        {
            var number = 0;
            var record = Fill(type, ref number);
            var bytes = MessagePackSerializer.Serialize(type, record, Wire.Options);
            var back = MessagePackSerializer.Deserialize(type, bytes, Wire.Options);
            Assert.Equivalent(record, back, strict: true);
            if (type.IsSubclassOf(typeof(Api.ResultBodyBase)))
            {
                Assert.Equal("missions", LastKey(bytes));
            }
        });
    }

    private static string? LastKey(byte[] bytes)
    {
        var reader = new MessagePackReader(bytes);
        string? key = null;
        for (var left = reader.ReadMapHeader(); left > 0; left--)
        {
            key = reader.ReadString();
            reader.Skip();
        }
        return key;
    }

    private static object Fill(Type type, ref int number)
    {
        number++;
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 2);
            array.SetValue(Fill(type.GetElementType()!, ref number), 0);
            array.SetValue(Fill(type.GetElementType()!, ref number), 1);
            return array;
        }
        if (type.IsEnum)
        {
            return Enum.ToObject(type, number);
        }
        if (type == typeof(string))
        {
            return $"text {number}";
        }
        if (type == typeof(bool))
        {
            return true;
        }
        if (type.IsPrimitive)
        {
            return Convert.ChangeType(number * 1000, type);
        }
        var record = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            field.SetValue(record, Fill(field.FieldType, ref number));
        }
        return record;
    }
}
