namespace Tests;

/// <summary>A small world for tests of merges, growth and lists, and a player in it.</summary>
internal static class PlayerRows
{
    public const int CREDIT = 1;
    public const int EXP_AUTO = 2;
    public const int EXP_OTHER = 3;
    public const int TRUST = 4;
    public const int PIECE = 5;
    public const int BELL = 6;
    public const int MATERIAL = 7;
    public const int SEAL_EXP = 8;

    public static void Start(Action<MasterData.MasterDatas>? fill = null)
    {
        GameRows.Build(datas =>
        {
            datas.Card =
            [
                new() { id = 10, chara = 1, hira = "い", name = "A", time = Id.TIME.DAYTIME, pos = 100, rank = 1, rank_max = 5, trust_max = 3, dicipline_max = 5, rank_up_type = 1, dicipline_type = 1, piece = PIECE },
                new() { id = 11, chara = 1, hira = "あ", name = "B", time = Id.TIME.NIGHT, pos = 200, rank = 3, rank_max = 5, trust_max = 3, dicipline_max = 5 },
                new() { id = 12, chara = 2, hira = "い", name = "C", time = Id.TIME.UNDEFINE, pos = 400, rank = 2, rank_max = 5, trust_max = 3, dicipline_max = 5 },
                new() { id = 13, chara = 2, hira = "う", name = "D", time = Id.TIME.EVENING, pos = 100, rank = 2, rank_max = 5, trust_max = 3, schedule_id = 2 },
            ];
            datas.Chara = [new() { id = 1 }, new() { id = 2 }];
            datas.TrustStatus = [new() { id = 1 }];
            datas.CardDiciplineStatus = [new() { id = 1 }];
            datas.CardBlessingStatus = [new() { id = 1 }, new() { id = 2 }, new() { id = 3 }];
            datas.CardBellStatus = [new() { id = 1 }, new() { id = 2 }];
            datas.TrustLv = [new() { id = 1 }, new() { id = 2, exp = 50, subslot = 1 }, new() { id = 3, exp = 120 }];
            datas.ExpChara = [.. Enumerable.Range(1, 60).Select(lv => new MasterExpChara.Items { id = lv, exp = (lv - 1) * 1000, dicipline = lv / 10 })];
            datas.ExpPlayer = [.. Enumerable.Range(1, 60).Select(lv => new MasterExpPlayer.Items { id = lv, exp = lv - 1, stamina = 49 + lv, follow_max = lv })];
            datas.ExpSeal = [.. Enumerable.Range(1, 60).Select(lv => new MasterExpSeal.Items { id = lv, exp = (lv - 1) * 300 })];
            datas.CardRank = [new() { id = 1, rank_up_type = 1, rank = 3, piece_count = 10, credit = 500 }];
            datas.CardDicipline = [new() { id = 1, dicipline_type = 1, dicipline = 1, item_id1 = MATERIAL, quantity1 = 2, item_id3 = BELL, quantity3 = 1 }];
            datas.Items =
            [
                new() { id = CREDIT, sort_id = 9, item_kind = (int)Id.ITEM_KIND.CREDIT, visible_flag = 0, name = "credit" },
                new() { id = EXP_AUTO, sort_id = 1, effect_type = Id.ITEM_EFFECT_TYPE.EXP, param1 = 100, param2 = 1, item_kind = (int)Id.ITEM_KIND.STRENGTH, visible_flag = 1 },
                new() { id = EXP_OTHER, sort_id = 1, effect_type = Id.ITEM_EFFECT_TYPE.EXP, param1 = 200, item_kind = (int)Id.ITEM_KIND.STRENGTH, visible_flag = 1 },
                new() { id = TRUST, effect_type = Id.ITEM_EFFECT_TYPE.TRUST, param1 = 10, param2 = (int)Id.TIME.DAYTIME, param3 = 25 },
                new() { id = PIECE, effect_type = Id.ITEM_EFFECT_TYPE.PIECE },
                new() { id = BELL, effect_type = Id.ITEM_EFFECT_TYPE.BELL_POWER_UP },
                new() { id = MATERIAL, effect_type = Id.ITEM_EFFECT_TYPE.SKIP, item_kind = (int)Id.ITEM_KIND.CREDIT, name = "ticket" },
                new() { id = SEAL_EXP, effect_type = Id.ITEM_EFFECT_TYPE.SEAL_EXP, param1 = 100 },
            ];
            datas.Seal = [new() { id = 20, hira = "え", rank = 1, max_rank = 3, rank_up_type = 1 }];
            datas.SealRank = [new() { id = 1, rank_up_type = 1, rank = 1, lv_max = 20 }, new() { id = 2, rank_up_type = 1, rank = 2, seal_count = 1, credit = 10, lv_max = 40 }];
            datas.EventSchedule = [new() { id = 2, start_at = "2098-01-01 00:00:00", finish_at = "2099-01-01 00:00:00" }];
            datas.Titles = [new() { id = 7, name = "の風" }, new() { id = 12, name = "朝", initial_get = 1 }];
            fill?.Invoke(datas);
        });
        UserData.Init();
    }

    public static Network.Api.CommonItemResultData Item(int id, int quantity) => new() { uid = 100 + id, item_id = id, quantity = quantity };

    public static Network.Api.CommonCardResultData Card(long uid, int id, int lv = 1, int rank = 1) => new() { uid = uid, card_id = id, lv = lv, rank = rank, trust = 1 };

    public static void PlayerLevel(int lv) => UserData.Player.SetData(new Network.Api.CommonPlayerExpResultData { lv = lv });
}
