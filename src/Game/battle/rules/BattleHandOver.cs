/// <summary>All that decides a battle before it begins. With the same record and the same <see cref="BattleInput"/>s it always ends the same.</summary>
public sealed class BattleHandOver
{
    public int Seed;
    public BattleConfig.KIND Kind;
    public int QuestId;                         // whose enemies and waves
    public BattleCard[] Allies = [];            // in the order of the field
    public BattleCard Reserve = new();          // comes in when the first ally falls; nobody without a card
    public BattleCard[] Opponents = [];         // against players, in place of the quest
    public int PvpId;
    public Id.TIME Time = Id.TIME.UNDEFINE;     // against players
    public bool Auto;
    public BattleConfig.SKIP_TYPE SpecialSkip;
    public int[] DropIds = [];                  // what the foes carry; the server chose it

    private const int SUB_ORDER = 5;            // place of the reserve in the order
    private const int SUB_IDX = 5;              // who stands for the support there

    /// <summary>The quest, party and support that the screens before the battle chose.</summary>
    public static BattleHandOver Quest()
    {
        var data = UserData.Battle;
        var order = data.TeamOrder ?? [0, 1, 2, 3, 4];
        return new BattleHandOver
        {
            Seed = new Utility.Rand().Seed,
            QuestId = data.QuestId,
            Allies = [.. order.Take(SUB_ORDER).Select(Ordered).OfType<BattleCard>()],
            Reserve = (order.Length > SUB_ORDER ? Ordered(order[SUB_ORDER]) : null) ?? new BattleCard(),
            DropIds = data.DropIds,
        };
    }

    /// <summary>A floor of the tower: the cards bring along what they suffered on the floors before.</summary>
    public static BattleHandOver Tower()
    {
        var cards = UserData.Tower.Cards!;
        return new BattleHandOver
        {
            Seed = new Utility.Rand().Seed,
            QuestId = UserData.Battle.QuestId,
            Allies = [.. UserData.Tower.Team![TowerData.PARTY].Slot.Where(static slot => !slot.IsEmpty).Select(slot =>
            {
                var card = BattleCard.From(slot);
                (card.Damage, card.Charge) = (cards[slot.MainUID].Damage, cards[slot.MainUID].Charge);
                return card;
            })],
            DropIds = UserData.Battle.DropIds,
        };
    }

    /// <summary>The attacking party against the chosen opponent.</summary>
    public static BattleHandOver Pvp()
    {
        var pvp = UserData.Pvp;
        return new BattleHandOver
        {
            Seed = new Utility.Rand().Seed,
            Kind = BattleConfig.KIND.PVP,
            PvpId = pvp.PvpId,
            Time = (Id.TIME)pvp.WaveTime,
            Allies = [.. pvp.AtkTeam!.Slot.Where(static slot => !slot.IsEmpty).Select(BattleCard.From)],
            Opponents = [.. pvp.SelectEnemy!.Slot.Where(static slot => !slot.IsEmpty).Select(BattleCard.From)],
            Auto = true,
        };
    }

    /// <summary>Who an entry of the order stands for; nobody for an empty slot.</summary>
    private static BattleCard? Ordered(int entry)
    {
        var data = UserData.Battle;
        return entry switch
        {
            SUB_IDX when data.SupportId >= 1 => UserData.Support.ContainsKey(data.SupportId) ? BattleCard.From(UserData.Support[data.SupportId]) : null,
            SUB_IDX when data.NpcId > 0 => BattleCard.From(new SupportData((int)data.NpcId, false)),
            >= 0 and < TeamData.MAX_SLOT when UserData.Team[data.SelectTeam].Slot[entry] is { IsEmpty: false } slot => BattleCard.From(slot),
            _ => null,
        };
    }
}

/// <summary>A card as it goes into battle, with all that its owner made of it.</summary>
public sealed class BattleCard
{
    private const int SKILLS = 2;
    private const int OWN_PASSIVES = 2;
    private const int PASSIVES = 6;

    public int CardId;          // 0 for nobody
    public long Uid;
    public float Lv;
    public int Hp, Atk, Def, SkillAtk, SkillDef;
    public int ResistHit, ResistSlash, ResistThrust, ResistSpecial;
    public float Skill1Up, Skill2Up, Critical, SkillCritical, CriticalScale, SkillCriticalScale;
    public float ResistPoison, ResistParalysis, ResistConfusion, ResistPanic, ResistProvacation;
    public float ResistFaint, ResistKnockback, ResistDark, ResistBurn, ResistSkillInhibition;
    public Skill[] Skills = [];         // the first and the second
    public Skill[] Passives = [];       // two of its own, then those from the sub slots
    public Skill Special;
    public int Damage, Charge;          // brought along from an earlier battle
    public bool SpecialViewed;          // today's battles have shown its special move

    public struct Skill
    {
        public int Id;      // 0 for none
        public float Lv;
    }

    public static BattleCard From(SlotData slot) => From(slot, slot.Main!.Lv, slot.Sub);

    /// <summary>Fights with the level of the one who lends it.</summary>
    public static BattleCard From(SupportData support) => From(support, support.Lv, support.Sub);

    /// <summary>A slot of anybody, with what sits in its sub slots.</summary>
    public static BattleCard From(SlotBase slot, float lv, IReadOnlyList<SubSlotBase?> subs)
    {
        var card = slot.Main!;
        var subs_skills = subs.Select(static sub => sub?.Instance?.SubSkill).Where(static skill => skill != null).Take(PASSIVES - OWN_PASSIVES);
        return new BattleCard
        {
            CardId = card.CardId,
            Uid = card.UID,
            Lv = lv,
            Hp = slot.Hp,
            Atk = slot.Atk,
            Def = slot.Def,
            SkillAtk = slot.SkillAtk,
            SkillDef = slot.SkillDef,
            ResistHit = slot.ResistHit,
            ResistSlash = slot.ResistSlash,
            ResistThrust = slot.ResistThrust,
            ResistSpecial = slot.ResistSpecial,
            Skill1Up = slot.Skill1Up,
            Skill2Up = slot.Skill2Up,
            Critical = slot.Critical,
            SkillCritical = slot.SkillCritical,
            CriticalScale = slot.CriticalScale,
            SkillCriticalScale = slot.SkillCriticalScale,
            ResistPoison = slot.ResistPoison,
            ResistParalysis = slot.ResistParalysis,
            ResistConfusion = slot.ResistConfusion,
            ResistPanic = slot.ResistPanic,
            ResistProvacation = slot.ResistProvacation,
            ResistFaint = slot.ResistFaint,
            ResistKnockback = slot.ResistKnockback,
            ResistDark = slot.ResistDark,
            ResistBurn = slot.ResistBurn,
            ResistSkillInhibition = slot.ResistSkillInhibition,
            Skills = Held(card, Id.CARD_SKILL_TYPE.SKILL, SKILLS),
            Passives = [.. Held(card, Id.CARD_SKILL_TYPE.PASSIVE, OWN_PASSIVES), .. subs_skills.Select(Of)],
            Special = Held(card, Id.CARD_SKILL_TYPE.SPECIAL, 1)[0],
            SpecialViewed = SpecialCountDataList.GetSpecialViewCount(card.CardId) > 0,
        };
    }

    /// <summary>The first skills of a kind by their slots; one that the card doesn't have yet leaves its place empty.</summary>
    private static Skill[] Held(CardData card, Id.CARD_SKILL_TYPE type, int count)
    {
        var skills = new Skill[count];
        var rows = card.Tables.CardSkill.GetCardSkills(card.CardId).Where(row => row.skill_type == type).OrderBy(static row => row.slot).Take(count);
        foreach (var (index, row) in rows.Index())
        {
            skills[index] = Of(card.GetSkill(row.slot));
        }
        return skills;
    }

    private static Skill Of(ISkillData? skill) => skill == null ? default : new Skill { Id = skill.skill_id, Lv = skill.Lv };
}
