using Content.Figures;

namespace Content.Master;

/// <summary>Level curves, costs and bonuses of growing: smooth formulas, so that no step is missing.</summary>
public static class GrowthRules
{
    public const int CARD_LEVELS = 100;
    public const int DISCIPLINES = 8;       // as many as TRAINING_LEVELS
    public const int TRUSTS = 10;
    public const int RANKS = 5;
    public const int SKILL_LEVELS = 30;     // also the constant at which their effects end
    public const int SPECIAL_COST = 4;      // cost rows after those of the three times of day

    private const int SEAL_LEVELS = 80;
    private const int BELLS = 100;

    private static readonly int[] TIMES = [1, 2, 3];

    /// <summary>The card levels that open the stages of training. The second and the fourth teach a skill.</summary>
    private static readonly int[] TRAINING_LEVELS = [5, 10, 17, 25, 34, 44, 56, 70];

    public static void Add(World world)
    {
        Curves(world);
        CardCosts(world);
        SealCosts(world);
        foreach (var card in Cast.Cards)
        {
            CardBonuses(world, card);
        }
        foreach (var seal in world.Rows<MasterSeal.Items>())
        {
            for (var rank = seal.rank + 1; rank <= RANKS; rank++)
            {
                var steps = rank - seal.rank;
                world.Add<MasterSealRankStatus.Items>(row =>
                {
                    (row.seal_id, row.rank) = (seal.id, rank);
                    (row.hp, row.atk, row.skill_atk, row.def, row.skill_def) =
                        (seal.hp_max * steps / 20, seal.attack_max * steps / 20, seal.skill_atk_max * steps / 20, seal.defence_max * steps / 20, seal.skill_def_max * steps / 20);
                });
            }
        }
    }

    private static void Curves(World world)
    {
        var exp = 0;
        for (var level = 1; level <= CARD_LEVELS; level++)
        {
            world.Add<MasterExpChara.Items>(row => (row.id, row.exp, row.dicipline) = (level, exp, TRAINING_LEVELS.Count(open => open <= level)));
            exp += 100 + 40 * level + 2 * level * level;
        }
        exp = 0;
        for (var level = 1; level <= 100; level++)
        {
            world.Add<MasterExpPlayer.Items>(row => (row.id, row.exp, row.stamina, row.follow_max) = (level, exp, 50 + level, 20 + level / 2));
            exp += Math.Min(150, 30 * (level - 1)) + 50 * level + 3 * level * level / 2;        // the first quest brings the first level
        }
        exp = 0;
        for (var level = 1; level <= SEAL_LEVELS; level++)
        {
            world.Add<MasterExpSeal.Items>(row => (row.id, row.exp) = (level, exp));
            exp += 60 + 25 * level + level * level;
        }
        for (var trust = 1; trust <= TRUSTS; trust++)
        {
            world.Add<MasterTrustLv.Items>(row => (row.id, row.exp, row.subslot) = (trust, 30 * (trust - 1) * (trust - 1), Math.Min(4, trust / 2)));
        }
        for (var bell = 1; bell <= BELLS; bell++)
        {
            world.Add<MasterCardBellStatus.Items>(row =>
            {
                (row.id, row.hp, row.atk, row.skill_atk) = (bell, bell * 20, bell * 1.5f, bell * 1.5f);
                (row.skill1_rate, row.skill2_rate, row.reset_cost) = (bell * 0.05f, bell * 0.05f, 100 * bell);
            });
        }
        world.Add<MasterCardBlessingStatus.Items>(row => (row.id, row.hp, row.def, row.skill_def) = (1, 60, 3.5f, 3.5f));
        world.Add<MasterCardBlessingStatus.Items>(row => (row.id, row.atk, row.skill_atk) = (2, 4.5f, 4.5f));
        world.Add<MasterCardBlessingStatus.Items>(row => (row.id, row.hp, row.critical, row.skill_critical) = (3, 20, 0.4f, 0.4f));
    }

    private static void CardCosts(World world)
    {
        int[][] pieces = [[10, 20, 40, 80], [15, 30, 60, 100], [20, 40, 80, 120]];
        for (var rarity = 0; rarity < pieces.Length; rarity++)
        {
            for (var rank = 2; rank <= RANKS; rank++)
            {
                world.Add<MasterCardRank.Items>(row => (row.rank_up_type, row.rank, row.piece_count, row.credit) = (rarity + 1, rank, pieces[rarity][rank - 2], 5000 * rank * (rank - 1)));
            }
        }
        foreach (var time in TIMES)
        {
            for (var stage = 1; stage <= DISCIPLINES; stage++)
            {
                world.Add<MasterCardDicipline.Items>(row =>
                {
                    (row.dicipline_type, row.dicipline) = (time, stage);
                    (row.item_id1, row.quantity1) = (341, 3 * stage);
                    (row.item_id2, row.quantity2) = (350 + time, 2 * stage);
                    (row.item_id3, row.quantity3) = stage >= 4 ? (342, 2 * (stage - 3)) : default;
                    (row.item_id4, row.quantity4) = stage >= 7 ? (343, 2 * (stage - 6)) : default;
                });
            }
            for (var level = 2; level <= SKILL_LEVELS; level++)
            {
                world.Add<MasterCardSkillLvUpItem.Items>(row =>
                {
                    var scroll = 598 + 3 * time;        // 601, 604 or 607: the first of three grades
                    (row.lv_up_type, row.lv, row.credit) = (time, level, 300 * level);
                    (row.item_id1, row.quantity1) = (scroll + (level - 1) / 10, 1 + (level - 1) % 10 / 2);
                });
            }
        }
        for (var level = 2; level <= CARD_LEVELS; level++)
        {
            world.Add<MasterCardSkillLvUpItem.Items>(row => (row.lv_up_type, row.lv, row.credit) = (SPECIAL_COST, level, 50 * level));
        }
    }

    private static void SealCosts(World world)
    {
        for (var rarity = 1; rarity <= 3; rarity++)
        {
            for (var rank = 1; rank <= RANKS; rank++)       // the cap of the first rank is asked for too
            {
                world.Add<MasterSealRank.Items>(row => (row.rank_up_type, row.rank, row.seal_count, row.credit, row.lv_max) = (rarity, rank, 1, 2000 * rank, 20 + 12 * rank));
            }
        }
        for (var level = 2; level <= 10; level++)
        {
            world.Add<MasterSealSkillLvUpItem.Items>(row =>
            {
                (row.lv_up_type, row.lv, row.credit) = (1, level, 1000 * level);
                (row.item_id1, row.quantity1) = level <= 5 ? (611, level) : (612, level - 4);
            });
        }
    }

    private static void CardBonuses(World world, Card card)
    {
        var grade = 2 + (int)card.rarity;
        for (var rank = (int)card.rarity + 2; rank <= RANKS; rank++)
        {
            var steps = (rank - (int)card.rarity - 1) * grade;
            world.Add<MasterCardRankStatus.Items>(row =>
            {
                (row.card_id, row.rank) = (card.id, rank);
                (row.hp, row.atk, row.skill_atk, row.def, row.skill_def) = (260 * steps, 14 * steps, 14 * steps, 10 * steps, 10 * steps);
            });
        }
        for (var stage = 1; stage <= DISCIPLINES; stage++)
        {
            world.Add<MasterCardDiciplineStatus.Items>(row =>
            {
                (row.card_id, row.dicipline) = (card.id, stage);
                (row.hp, row.atk, row.skill_atk, row.def, row.skill_def) = (70 * stage * grade, 4 * stage * grade, 4 * stage * grade, 3 * stage * grade, 3 * stage * grade);
            });
        }
        for (var trust = 1; trust <= TRUSTS; trust++)
        {
            world.Add<MasterTrustStatus.Items>(row =>
            {
                (row.card_id, row.trust) = (card.id, trust);
                (row.hp, row.atk, row.skill_atk) = (40 * (trust - 1) * grade, 2 * (trust - 1) * grade, 2 * (trust - 1) * grade);
            });
        }
    }
}
