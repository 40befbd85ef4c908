using Network;
using Server;

namespace Tests.Online;

/// <summary>Cards and seals grow by the server's rules, and each step is paid once.</summary>
public sealed class GrowthRequestTests : ServerTest
{
    private const int COINS = 1;
    private const int INK = 301;            // 500 experience
    private const int CANDY = 321;          // 20 trust for cards of the day
    private const int ECHO = 331;           // 1 for a bell
    private const int PASTE = 311;
    private const int SCROLL = 601;        // the first scroll for cards of the day

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        GrownAccount.Make(server_.Server, device_.Key, guided: false);
    }

    [Fact]
    public async Task A_level_is_paid_once()
    {
        var card = Card(GrownAccount.FRESH);
        var before = Kept;
        var send = new ApiCardLvUp.SendData { card_uid = card.uid, use_exp = 120, use_items = [new() { id = 302 }, new() { id = INK, count = 3 }] };
        var first = await device_.Send<ApiCardLvUp.ResultData>(ApiCardLvUp.method, send);
        var again = await device_.Send<ApiCardLvUp.ResultData>(ApiCardLvUp.method, send, again: true);

        Assert.Equal((1620, Tables.ExpChara.GetLevel(1620)), (first.card!.exp, first.card.lv));
        Assert.Equal((first.card.exp, first.chara!.exp, first.items![0].quantity), (again.card!.exp, again.chara!.exp, again.items![0].quantity));
        var after = Kept;
        Assert.Equal((1620, Held(before, INK) - 3, Held(before, 302)), (after.cards.Find(held => held.uid == card.uid)!.exp, Held(after, INK), Held(after, 302)));
        Assert.Equal(Pool(before, card) - 120, Pool(after, card));
        Assert.Equal(Pool(after, card), first.chara.exp);
    }

    [Fact]
    public async Task No_card_outgrows_its_player()
    {
        var card = Card(GrownAccount.FRESH);
        var (uid, before) = (card.uid, Pool(Kept, card));
        var grown = await device_.Send<ApiCardLvUp.ResultData>(ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = uid, use_items = [new() { id = 303, count = 500 }] });

        Assert.Equal((GrownAccount.LEVEL, Tables.ExpChara.GetPreExp(GrownAccount.LEVEL)), (grown.card!.lv, grown.card.exp));
        Assert.Equal(before + Tables.Items[303].param1 * 500 - (grown.card.exp - card.exp), grown.chara!.exp);       // the rest waits for the next level
        Assert.Equal("MAX", await Code(ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = uid, use_exp = 10 }));
    }

    /// <summary>Whatever the client believes: what is not owned, not enough, not of that kind or at its end stays as it is, and nothing is paid.</summary>
    [Fact]
    public async Task Steps_that_cannot_be_are_refused()
    {
        var stranger = await server_.Player("Koharu");
        long foreign = (await stranger.All()).cards![0].uid, foreign_seal = (await stranger.All()).seals![0].uid;
        long fresh = Card(GrownAccount.FRESH).uid, finished = Card(GrownAccount.FINISHED).uid, poor = Card(GrownAccount.POOR).uid, almost = Card(GrownAccount.ALMOST).uid;
        var seals = Kept.seals.FindAll(static seal => seal.seal_id == GrownAccount.SEAL).ConvertAll(static seal => seal.uid);
        (string Path, object Send, string Code)[] steps =
        [
            (ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = foreign, use_exp = 10 }, "CARD"),
            (ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = fresh, use_exp = -10 }, "SHORT"),
            (ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = fresh, use_exp = 99999 }, "SHORT"),
            (ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = fresh, use_items = [new() { id = INK, count = -1 }] }, "SHORT"),
            (ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = fresh, use_items = [new() { id = INK, count = 400 }, new() { id = INK, count = 400 }] }, "SHORT"),
            (ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = fresh, use_items = [new() { id = PASTE, count = 1 }] }, "ITEM"),
            (ApiCardSkillLvUp.method, new ApiCardSkillLvUp.SendData { card_uid = fresh, skill_id = GrownAccount.FRESH * 10 + 1, lv = 2 }, "MAX"),       // no special move outgrows its card
            (ApiCardSkillLvUp.method, new ApiCardSkillLvUp.SendData { card_uid = fresh, skill_id = GrownAccount.FRESH * 10 + 2, lv = 1 }, "MAX"),
            (ApiCardSkillLvUp.method, new ApiCardSkillLvUp.SendData { card_uid = fresh, skill_id = GrownAccount.FRESH * 10 + 3, lv = 2 }, "SKILL"),     // not learned yet
            (ApiCardRankUp.method, new ApiCardRankUp.SendData { card_uid = finished }, "MAX"),
            (ApiCardBlessingUp.method, new ApiCardBlessingUp.SendData { card_uid = fresh, blessing_num = 1 }, "MAX"),       // stars come first
            (ApiCardBlessingUp.method, new ApiCardBlessingUp.SendData { card_uid = finished, blessing_num = 1 }, "MAX"),
            (ApiCardBlessingUp.method, new ApiCardBlessingUp.SendData { card_uid = poor, blessing_num = 1 }, "SHORT"),
            (ApiCardDiciplineUp.method, new ApiCardDiciplineUp.SendData { card_uid = fresh }, "MAX"),       // the level comes first
            (ApiCardTrustUp.method, new ApiCardTrustUp.SendData { card_uid = finished, use_items = [new() { id = CANDY, count = 1 }] }, "MAX"),
            (ApiCardBellPowerUp.method, new ApiCardBellPowerUp.SendData { card_uid = finished, use_items = [new() { id = ECHO, count = 1 }] }, "MAX"),
            (ApiCardBellReset.method, new ApiCardBellReset.SendData { card_uid = fresh }, "BELL"),
            (ApiCardPieceChange.method, new ApiCardPieceChange.SendData { card_id = GrownAccount.BOUND }, "SHORT"),
            (ApiSealLvUp.method, new ApiSealLvUp.SendData { seal_uid = foreign_seal, use_items = [new() { id = PASTE, count = 1 }] }, "SEAL"),
            (ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = seals[0], material_uids = [seals[0]] }, "SEAL"),
            (ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = seals[0], material_uids = [seals[1]] }, "SEAL"),     // locked
            (ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = seals[0], material_uids = [seals[2]] }, "SEAL"),     // in a party
            (ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = seals[0], material_uids = [foreign_seal] }, "SEAL"),
            (ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = seals[0], material_uids = [seals[3], seals[3]] }, "SEAL"),
            (ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = seals[0] }, "SEAL"),
        ];
        var before = Wire.Encode(Kept.items);
        foreach (var (path, send, code) in steps)
        {
            Assert.Equal((path, code), (path, await Code(path, send)));
        }
        Assert.Equal(before, Wire.Encode(Kept.items));
        Assert.Equal(1, Card(GrownAccount.ALMOST).trust);
    }

    [Fact]
    public async Task Skills_cost_what_their_levels_cost_together()
    {
        var card = Card(GrownAccount.ALMOST);
        var (special, skill) = (card.skills![0], card.skills[1]);
        var coins = Held(Kept, COINS);
        var scrolls = Tables.CardSkillLvUpItem[Tables.CardSkill[skill.skill_id].lv_up_type, skill.lv + 1]!;

        var several = await device_.Send<ApiCardSkillLvUp.ResultData>(ApiCardSkillLvUp.method, new ApiCardSkillLvUp.SendData { card_uid = card.uid, skill_id = special.skill_id, lv = special.lv + 3 });
        var price = Enumerable.Range(special.lv + 1, 3).Sum(lv => Tables.CardSkillLvUpItem[Tables.CardSkill[special.skill_id].lv_up_type, lv]!.credit);
        Assert.Equal((special.lv + 3, COINS, coins - price), (several.skill!.lv, several.reduce!.items!.Single().item_id, several.reduce.items![0].quantity));

        var before = Held(Kept, scrolls.item_id1);
        var one = await device_.Send<ApiCardSkillLvUp.ResultData>(ApiCardSkillLvUp.method, new ApiCardSkillLvUp.SendData { card_uid = card.uid, skill_id = skill.skill_id, lv = skill.lv + 1 });
        Assert.Equal((skill.lv + 1, before - scrolls.quantity1), (one.skill!.lv, Held(Kept, scrolls.item_id1)));
        Assert.Equal(one.skill.lv, Card(GrownAccount.ALMOST).skills![1].lv);
    }

    [Fact]
    public async Task Stars_end_in_blessings()
    {
        var card = Card(GrownAccount.ALMOST);
        var piece = Tables.Card[card.card_id].piece;
        var (pieces, coins, cost) = (Held(Kept, piece), Held(Kept, COINS), Tables.CardRank[Tables.Card[card.card_id].rank_up_type, card.rank + 1]!);

        var star = await device_.Send<ApiCardRankUp.ResultData>(ApiCardRankUp.method, new ApiCardRankUp.SendData { card_uid = card.uid });
        Assert.Equal((card.rank + 1, pieces - cost.piece_count, coins - cost.credit), (star.card!.rank, Held(Kept, piece), Held(Kept, COINS)));
        var blessing = await device_.Send<ApiCardBlessingUp.ResultData>(ApiCardBlessingUp.method, new ApiCardBlessingUp.SendData { card_uid = card.uid, blessing_num = 2 });
        Assert.Equal((0, 1, 0), (blessing.card!.blessing_1, blessing.card.blessing_2, blessing.card.blessing_3));
        Assert.Equal("BLESSING", await Code(ApiCardBlessingUp.method, new ApiCardBlessingUp.SendData { card_uid = card.uid, blessing_num = 0 }));
        Assert.Equal(2, blessing.reduce!.items!.Length);
    }

    [Fact]
    public async Task Training_teaches()
    {
        var card = Card(GrownAccount.ALMOST);
        var trained = await device_.Send<ApiCardDiciplineUp.ResultData>(ApiCardDiciplineUp.method, new ApiCardDiciplineUp.SendData { card_uid = card.uid });

        var learned = Assert.Single(trained.new_skills!);
        Assert.Equal((card.dicipline + 1, 1), (trained.card!.dicipline, learned.lv));
        Assert.Equal([.. card.skills!.Select(static skill => skill.slot), learned.slot], Card(card.card_id).skills!.Select(static skill => skill.slot));
        Assert.Contains(trained.missions!, mission => Tables.Mission[mission.mission_id].conditions == (int)MissionCondition.TRAIN_CARD && mission.count == 1);
    }

    [Fact]
    public async Task Whom_one_trusts_tells_a_story()
    {
        var card = Card(GrownAccount.ALMOST);
        var send = new ApiCardTrustUp.SendData { card_uid = card.uid, use_items = [new() { id = CANDY + 1 }, new() { id = CANDY, count = 1 }] };
        var first = await device_.Send<ApiCardTrustUp.ResultData>(ApiCardTrustUp.method, send);
        Assert.Equal((2, card.trust_point + 20), (first.card!.trust, first.card.trust_point));
        Assert.Equal(Tables.NovelChapters.GetCardChapter(card.card_id), Tables.NovelStories[first.story_ids!.Single()].chapter);
        Assert.Empty((await device_.Send<ApiCardTrustUp.ResultData>(ApiCardTrustUp.method, send)).story_ids!);
    }

    /// <summary>Nothing that was paid for a bell is ever lost.</summary>
    [Fact]
    public async Task A_bell_gives_back_what_is_too_much_and_all_when_it_is_reset()
    {
        var card = Card(GrownAccount.ALMOST);
        var rung = await device_.Send<ApiCardBellPowerUp.ResultData>(ApiCardBellPowerUp.method, new ApiCardBellPowerUp.SendData { card_uid = card.uid, use_items = [new() { id = ECHO, count = 5 }] });
        Assert.Equal((100, ECHO, 4), (rung.card!.bell, rung.receive!.add_present![0].iid, rung.receive.add_present[0].qty));

        var reset = await device_.Send<ApiCardBellReset.ResultData>(ApiCardBellReset.method, new ApiCardBellReset.SendData { card_uid = card.uid });
        Assert.Equal((0, 100), (reset.card!.bell, reset.receive!.add_present!.Sum(stones => stones.qty * Tables.Items[stones.iid].param1)));
        Assert.Equal(COINS, reset.reduce!.items!.Single().item_id);
    }

    [Fact]
    public async Task A_seal_grows_from_its_like()
    {
        var seals = Kept.seals.FindAll(static seal => seal.seal_id == GrownAccount.SEAL);
        var uid = seals[0].uid;
        var cap = Tables.SealRank[Tables.Seal[GrownAccount.SEAL].rank_up_type, seals[0].rank]!.lv_max;
        var grown = await device_.Send<ApiSealLvUp.ResultData>(ApiSealLvUp.method, new ApiSealLvUp.SendData { seal_uid = uid, use_items = [new() { id = 312, count = 100 }] });
        Assert.Equal(cap, grown.seal!.lv);

        var star = await device_.Send<ApiSealRankUp.ResultData>(ApiSealRankUp.method, new ApiSealRankUp.SendData { seal_uid = uid, material_uids = [seals[3].uid] });
        Assert.Equal((seals[0].rank + 1, COINS), (star.seal!.rank, star.reduce!.items!.Single().item_id));
        Assert.Equal(seals.Where(seal => seal != seals[3]).Select(static seal => seal.uid), Kept.seals.Where(static seal => seal.seal_id == GrownAccount.SEAL).Select(static seal => seal.uid));
        Assert.Equal("", await Code(ApiSealLvUp.method, new ApiSealLvUp.SendData { seal_uid = uid, use_items = [new() { id = PASTE, count = 1 }] }));     // a star makes room

        var skill = seals[0].skills![0];
        var raise = new ApiSealSkillLvUp.SendData { seal_uid = uid, skill_id = skill.skill_id, lv = skill.lv + 1 };
        Assert.Equal(skill.lv + 1, (await device_.Send<ApiSealSkillLvUp.ResultData>(ApiSealSkillLvUp.method, raise)).skill!.lv);
        Assert.Equal("SKILL", await Code(ApiSealSkillLvUp.method, raise));
    }

    /// <summary>The shrine asks for growth of one person: others don't count.</summary>
    [Theory]
    [InlineData(Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL)]
    [InlineData(Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST)]
    [InlineData(Id.KINOMARU_RANDOM_TYPE.CHARA_SKILL_LEVEL)]
    public async Task Growth_fulfils_a_request_of_the_shrine(Id.KINOMARU_RANDOM_TYPE kind)
    {
        var asked = Card(GrownAccount.ALMOST);
        FullBox.Change(server_.Server, device_.Key, account =>
        {
            var condition = Tables.MissionKinomaruRandomConditions.Values.Last(row => row.conditions == kind);
            account.shrine_missions =
            [
                new()
                {
                    mission_id = condition.kinomaru, state = Api.KinomaruMissionState.STATE_SELECT,
                    random = [new() { condition_id = condition.id, target_id = Tables.Card[asked.card_id].chara }],
                },
            ];
        });
        Assert.Null(await Grow(Card(7003)));
        Assert.Equal(1, (await Grow(asked))!.count);

        async Task<Api.CommonResultKinomaruMissionData?> Grow(Api.CommonCardResultData card) => kind switch
        {
            Id.KINOMARU_RANDOM_TYPE.CHARA_LEVEL => (await device_.Send<ApiCardLvUp.ResultData>(ApiCardLvUp.method, new ApiCardLvUp.SendData { card_uid = card.uid, use_exp = 10 })).kinomaru_mission,
            Id.KINOMARU_RANDOM_TYPE.CHARA_TRUST => (await device_.Send<ApiCardTrustUp.ResultData>(ApiCardTrustUp.method,
                new ApiCardTrustUp.SendData { card_uid = card.uid, use_items = [new() { id = CANDY, count = 1 }] })).kinomaru_mission,
            _ => (await device_.Send<ApiCardSkillLvUp.ResultData>(ApiCardSkillLvUp.method,
                new ApiCardSkillLvUp.SendData { card_uid = card.uid, skill_id = card.skills![1].skill_id, lv = card.skills[1].lv + 1 })).kinomaru_mission,
        };
    }

    [Fact]
    public async Task Materials_change_into_others()
    {
        var piece = Tables.Card[GrownAccount.POOR].piece;
        var pages = await device_.Send<ApiChangeRankItem.ResultData>(ApiChangeRankItem.method, new ApiChangeRankItem.SendData { item_id = piece, param_num = 2, count = 3 });
        Assert.Equal((3, 500 - 15), (Held(Kept, piece), Held(Kept, 432)));
        Assert.Equal(2, pages.items!.Length);

        await device_.Send<ApiChangeSkillLvItem.ResultData>(ApiChangeSkillLvItem.method, new ApiChangeSkillLvItem.SendData { item_id = SCROLL + 1, count = 2 });
        Assert.Equal((500 - 10, 502), (Held(Kept, SCROLL), Held(Kept, SCROLL + 1)));
        Assert.Equal("ITEM", await Code(ApiChangeSkillLvItem.method, new ApiChangeSkillLvItem.SendData { item_id = INK, count = 1 }));
        Assert.Equal("COUNT", await Code(ApiChangeRankItem.method, new ApiChangeRankItem.SendData { item_id = piece, param_num = 1, count = -1 }));
    }

    private Api.CommonCardResultData Card(int id) => Kept.cards.Find(card => card.card_id == id)!;

    private int Pool(Account account, Api.CommonCardResultData card) => account.charas.Find(chara => chara.chara_id == Tables.Card[card.card_id].chara)!.exp;

    private static int Held(Account account, int item) => account.items.Find(held => held.item_id == item)?.quantity ?? 0;
}
