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

    private static BattleCard From(SlotBase slot, float lv, IReadOnlyList<SubSlotBase?> subs)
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
        var rows = MasterData.CardSkill.GetCardSkills(card.CardId).Where(row => row.skill_type == type).OrderBy(static row => row.slot).Take(count);
        foreach (var (index, row) in rows.Index())
        {
            skills[index] = Of(card.GetSkill(row.slot));
        }
        return skills;
    }

    private static Skill Of(ISkillData? skill) => skill == null ? default : new Skill { Id = skill.skill_id, Lv = skill.Lv };
}
