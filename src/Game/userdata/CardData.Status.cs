/*
 * Adds up a card's statistics from the master rows for its character, level, trust, stage, rank,
 * bells and blessings, and from the shrine and event bonuses of its owner. The plain values come
 * first; their Disp counterparts add the passive skills and take out the event's share where the
 * plain value holds one. GetStatusText and CombatPower read the Disp values, while the Sub values
 * pass through Tables.SubCalc on their way to SubCombatPower. Nothing is stored here: each read
 * looks its rows up again and so follows a change of level or rank at once. The passive bonuses
 * are only read here, so the Disp values are as current as those are.
 */
using QxUtil;

/// <content>The statistics. Screens, battle and server work them out alike: keep the rounding of each term and the order of the float sums.</content>
public sealed partial class CardData
{
    // --- the five of the battle ---

    public int Hp
        => CharaMd.hp + Curve(Md.hp_min, Md.hp_max) + TrustMd.hp + (DiciplineMd?.hp ?? 0) + (RankMd?.hp ?? 0)
            + Blessings(Oni.hp, Kizuna.hp, Kami.hp) + (int)(BellMd?.hp ?? 0) + (status_up_?.hp ?? 0)
            + Floor(ShrineTime.hp + ShrineChara.hp) + Floor(GetMidEventParam(CardStatus.Hp));

    /// <summary>
    /// Every term is a whole number before it joins the sum. The two shrine values are added first
    /// and floored together, so 0.6 and 0.6 give 1, while the event is floored alone, so a shrine
    /// sum of 0.6 and an event value of 0.6 give 0. Rows that don't apply to the card yet are null
    /// and count as 0.
    /// </summary>
    public int Atk
        => CharaMd.attack + Curve(Md.attack_min, Md.attack_max) + TrustMd.atk + (DiciplineMd?.atk ?? 0) + (RankMd?.atk ?? 0)
            + Blessings(Oni.atk, Kizuna.atk, Kami.atk) + (int)(BellMd?.atk ?? 0) + (status_up_?.atk ?? 0)
            + Floor(ShrineTime.attack + ShrineChara.attack) + Floor(GetMidEventParam(CardStatus.Atk));

    /// <summary>
    /// The same ten terms as in Atk, each rounded in the same way; a new source of attack has to be
    /// added to both.
    /// </summary>
    public int SkillAtk
        => CharaMd.skill_atk + Curve(Md.skill_atk_min, Md.skill_atk_max) + TrustMd.skill_atk + (DiciplineMd?.skill_atk ?? 0) + (RankMd?.skill_atk ?? 0)
            + Blessings(Oni.skill_atk, Kizuna.skill_atk, Kami.skill_atk) + (int)(BellMd?.skill_atk ?? 0) + (status_up_?.skill_atk ?? 0)
            + Floor(ShrineTime.skill_atk + ShrineChara.skill_atk) + Floor(GetMidEventParam(CardStatus.SkillAtk));

    /// <summary>
    /// Neither defence has a bell term, unlike Hp, Atk and SkillAtk. The bonus in status_up_ goes
    /// by the name dff here and skill_dff in SkillDef.
    /// </summary>
    public int Def
        => CharaMd.defence + Curve(Md.defence_min, Md.defence_max) + TrustMd.def + (DiciplineMd?.def ?? 0) + (RankMd?.def ?? 0)
            + Blessings(Oni.def, Kizuna.def, Kami.def) + (status_up_?.dff ?? 0)
            + Floor(ShrineTime.defence + ShrineChara.defence) + Floor(GetMidEventParam(CardStatus.Def));

    public int SkillDef
        => CharaMd.skill_def + Curve(Md.skill_def_min, Md.skill_def_max) + TrustMd.skill_def + (DiciplineMd?.skill_def ?? 0) + (RankMd?.skill_def ?? 0)
            + Blessings(Oni.skill_def, Kizuna.skill_def, Kami.skill_def) + (status_up_?.skill_dff ?? 0)
            + Floor(ShrineTime.skill_def + ShrineChara.skill_def) + Floor(GetMidEventParam(CardStatus.SkillDef));

    // shown with the bonus of the passive skills and without that of the running event

    public int DispHp => Hp + passive_.Hp - Floor(GetMidEventParam(CardStatus.Hp));

    /// <summary>
    /// The event's share is floored exactly as in Atk, so the two cancel: of an event value of
    /// 12.7, Atk contains 12 and 12 is taken off again. A change to the rounding in one place has
    /// to be made in the other.
    /// </summary>
    public int DispAtk => Atk + passive_.Attack - Floor(GetMidEventParam(CardStatus.Atk));

    public int DispSkillAtk => SkillAtk + passive_.SkillAttack - Floor(GetMidEventParam(CardStatus.SkillAtk));

    public int DispDef => Def + passive_.Defence - Floor(GetMidEventParam(CardStatus.Def));

    public int DispSkillDef => SkillDef + passive_.SkillDefence - Floor(GetMidEventParam(CardStatus.SkillDef));

    // --- criticals ---

    public float Critical
        => CharaMd.normal_critical + Oni.critical * BlessingOni + Kizuna.critical * BlessingKizuna + Kami.critical * BlessingKami;

    /// <summary>
    /// The blessings are not floored here as they are in Blessings: a row value of 0.25 at a count
    /// of 3 adds 0.75. Flooring would lose such fractions.
    /// </summary>
    public float SkillCritical
        => CharaMd.skill_critical + Oni.skill_critical * BlessingOni + Kizuna.skill_critical * BlessingKizuna + Kami.skill_critical * BlessingKami;

    /// <summary>
    /// The result is a float, yet the event's share is floored before it is added, so an event
    /// value of 0.5 changes nothing and 1.5 adds 1.
    /// </summary>
    public float CriticalScale => CharaMd.normal_critical_scale + Floor(GetMidEventParam(CardStatus.NormalCriticalScale));

    public float SkillCriticalScale => CharaMd.skill_critical_scale + Floor(GetMidEventParam(CardStatus.SkillCriticalScale));

    /// <summary>
    /// Nothing is subtracted, because Critical has no event term to begin with.
    /// </summary>
    public float DispCritical => Critical + passive_.CriticalPer;

    public float DispSkillCritical => SkillCritical + passive_.SkillCriticalPer;

    /// <summary>
    /// Takes off the same floored event value that CriticalScale added, which leaves the
    /// character's scale and the passive bonus.
    /// </summary>
    public float DispCriticalScale => CriticalScale + passive_.CriticalScale - Floor(GetMidEventParam(CardStatus.NormalCriticalScale));

    public float DispSkillCriticalScale => SkillCriticalScale + passive_.SkillCriticalScale - Floor(GetMidEventParam(CardStatus.SkillCriticalScale));

    // --- resistances against the kinds of attack ---

    public int ResistHit => Md.resist_hit;

    /// <summary>
    /// Like the other three of its group it comes from the card's own row alone: level, rank,
    /// blessings, shrine and event don't alter it.
    /// </summary>
    public int ResistSlash => Md.resist_slash;

    public int ResistThrust => Md.resist_thrust;

    public int ResistSpecial => Md.resist_special;

    public int DispResistHit => ResistHit + passive_.ResistHit;

    public int DispResistSlash => ResistSlash + passive_.ResistSlash;

    public int DispResistThrust => ResistThrust + passive_.ResistThrust;

    public int DispResistSpecial => ResistSpecial + passive_.ResistSpecial;

    // --- skill rates, drain, avoidance ---

    public float Skill1Up => BellMd?.skill1_rate ?? 0;

    /// <summary>
    /// Zero while Bell is below 1, since BellMd is null then.
    /// </summary>
    public float Skill2Up => BellMd?.skill2_rate ?? 0;

    public float HpDrain => 0;

    public float Avoid => 0;

    public float DispSkill1Up => Skill1Up + passive_.Skill1Up;

    public float DispSkill2Up => Skill2Up + passive_.Skill2Up;

    /// <summary>
    /// The passive bonus is the whole value. HpDrain is a constant 0 and is not read here, so
    /// giving it another value would not show on the screens; the same goes for Avoid and
    /// DispAvoid.
    /// </summary>
    public float DispHpDrain => passive_.HpDrain;

    public float DispAvoid => passive_.EvationRate;

    // --- resistances against conditions ---

    public float ResistPoison => ShrineTime.poison + ShrineChara.poison;

    /// <summary>
    /// The resistances against conditions are the plain sum of the two shrine bonuses. They stay
    /// unrounded, whereas the shrine's part in the five battle values is floored.
    /// </summary>
    public float ResistParalysis => ShrineTime.paralysis + ShrineChara.paralysis;

    public float ResistConfusion => ShrineTime.confusion + ShrineChara.confusion;

    public float ResistPanic => ShrineTime.panic + ShrineChara.panic;

    public float ResistProvacation => ShrineTime.provocation + ShrineChara.provocation;

    public float ResistFaint => ShrineTime.faint + ShrineChara.faint;

    public float ResistKnockback => ShrineTime.knockback + ShrineChara.knockback;

    public float ResistDark => ShrineTime.dark + ShrineChara.dark;

    public float ResistBurn => ShrineTime.burn + ShrineChara.burn;

    public float ResistSkillInhibition => ShrineTime.skill_inhibition + ShrineChara.skill_inhibition;

    public float DispResistPoison => ResistPoison + passive_.ResistPoison;

    public float DispResistParalysis => ResistParalysis + passive_.ResistParalysis;

    public float DispResistConfusion => ResistConfusion + passive_.ResistConfusion;

    public float DispResistPanic => ResistPanic + passive_.ResistPanic;

    /// <summary>Alone among them without the passive skills.</summary>
    public float DispResistProvacation => ResistProvacation;

    public float DispResistFaint => ResistFaint + passive_.ResistFaint;

    /// <summary>
    /// This is the value that GetStatusText writes; both combat powers take ResistKnockback
    /// instead, so a passive bonus to it shows on the screen but leaves the power unchanged.
    /// </summary>
    public float DispResistKnockback => ResistKnockback + passive_.ResistKnockBack;

    public float DispResistDark => ResistDark + passive_.ResistDark;

    public float DispResistBurn => ResistBurn + passive_.ResistBurn;

    public float DispResistSkillInhibition => ResistSkillInhibition + passive_.ResistSkillInhibition;

    // --- combat power ---

    /// <summary>Counts the knock-back resistance without passive skills and no provocation at all, as the server does.</summary>
    public int CombatPower => BattleCalc.CalcCombatPower(
        DispHp, DispAtk, DispSkillAtk, DispDef, DispSkillDef,
        DispCritical, DispSkillCritical, DispCriticalScale, DispSkillCriticalScale,
        DispResistHit, DispResistSlash, DispResistThrust, DispResistSpecial,
        DispResistPoison, DispResistParalysis, DispResistConfusion, DispResistPanic, DispResistFaint,
        DispResistDark, DispResistBurn, DispResistSkillInhibition, ResistKnockback,
        GetSkillLv(1), GetSkillLv(2), GetSkillLv(3), GetSkillLv(4), GetSkillLv(5));

    /// <summary>
    /// Two orders of work meet here. The whole-number values are scaled first and then get
    /// sub_passive_ in full; the float values already contain passive_ and are scaled with it. A
    /// card without a sub skill passes level 0. Many neighbouring arguments share a type, so the
    /// compiler won't notice two that are swapped.
    /// </summary>
    public int SubCombatPower => BattleCalc.CalcSubCombatPower(
        DispSubHp, DispSubAtk, DispSubSkillAtk, DispSubDef, DispSubSkillDef,
        Tables.SubCalc(DispCritical), Tables.SubCalc(DispSkillCritical), Tables.SubCalc(DispCriticalScale), Tables.SubCalc(DispSkillCriticalScale),
        DispSubResistHit, DispSubResistSlash, DispSubResistThrust, DispSubResistSpecial,
        Tables.SubCalc(DispResistPoison), Tables.SubCalc(DispResistParalysis), Tables.SubCalc(DispResistConfusion),
        Tables.SubCalc(DispResistPanic), Tables.SubCalc(DispResistFaint), Tables.SubCalc(DispResistDark),
        Tables.SubCalc(DispResistBurn), Tables.SubCalc(DispResistSkillInhibition), Tables.SubCalc(ResistKnockback),
        SubSkill?.Lv ?? 0);

    // --- what the card lends from a sub slot ---

    public int SubHp => Tables.SubCalc(Hp);

    /// <summary>
    /// Scales the finished total and not its terms, so all the rounding in Atk, and the event's
    /// share, are already in the number that SubCalc gets.
    /// </summary>
    public int SubAtk => Tables.SubCalc(Atk);

    public int SubDef => Tables.SubCalc(Def);

    public int SubSkillAtk => Tables.SubCalc(SkillAtk);

    public int SubSkillDef => Tables.SubCalc(SkillDef);

    public int SubResistHit => Tables.SubCalc(ResistHit);

    public int SubResistSlash => Tables.SubCalc(ResistSlash);

    public int SubResistThrust => Tables.SubCalc(ResistThrust);

    public int SubResistSpecial => Tables.SubCalc(ResistSpecial);

    public int DispSubHp => SubHp + sub_passive_.Hp;

    /// <summary>
    /// The passive bonus is added after the scaling and is therefore not reduced by it.
    /// </summary>
    public int DispSubAtk => SubAtk + sub_passive_.Attack;

    public int DispSubDef => SubDef + sub_passive_.Defence;

    public int DispSubSkillAtk => SubSkillAtk + sub_passive_.SkillAttack;

    public int DispSubSkillDef => SubSkillDef + sub_passive_.SkillDefence;

    public int DispSubResistHit => SubResistHit + sub_passive_.ResistHit;

    public int DispSubResistSlash => SubResistSlash + sub_passive_.ResistSlash;

    public int DispSubResistThrust => SubResistThrust + sub_passive_.ResistThrust;

    public int DispSubResistSpecial => SubResistSpecial + sub_passive_.ResistSpecial;

    // --- where the terms come from ---

    private MasterTrustStatus.Items TrustMd => Tables.TrustStatus[CardId, TrustLv];

    /// <summary>
    /// The table is asked only from stage 1 on; at stage 0 the result is null, which the sums turn
    /// into 0.
    /// </summary>
    private MasterCardDiciplineStatus.Items? DiciplineMd => Dicipline >= 1 ? Tables.CardDiciplineStatus[CardId, Dicipline] : null;

    /// <summary>
    /// The row applies only above the rank in the card's master data: with Md.rank 3, a Rank of 3
    /// gives null and a Rank of 4 reads the row for 4. Lower rows are not added up, so each row has
    /// to hold the whole gain up to its rank.
    /// </summary>
    private MasterCardRankStatus.Items? RankMd => Rank > Md.rank ? Tables.CardRankStatus[CardId, Rank] : null;

    /// <summary>
    /// Looked up by the count alone and not by the card, so cards with equally many bells get the
    /// same bonus. Only the row of the current count is read, not the ones below it.
    /// </summary>
    private MasterCardBellStatus.Items? BellMd => Bell >= 1 ? Tables.CardBellStatus[Bell] : null;

    /// <summary>
    /// Found in two steps: a constant names the row, and the row holds the gain for one blessing.
    /// It is the same for every card; the card's own share comes in when the readers multiply by
    /// BlessingOni. Kizuna and Kami work alike with their own constants and counts.
    /// </summary>
    private MasterCardBlessingStatus.Items Oni => Tables.CardBlessingStatus[Tables.Constants[Id.CONSTANTS.BLESSING_COLUMN_1]];

    private MasterCardBlessingStatus.Items Kizuna => Tables.CardBlessingStatus[Tables.Constants[Id.CONSTANTS.BLESSING_COLUMN_2]];

    private MasterCardBlessingStatus.Items Kami => Tables.CardBlessingStatus[Tables.Constants[Id.CONSTANTS.BLESSING_COLUMN_3]];

    /// <summary>
    /// Chosen by the card's time, so cards of one owner with the same time share it; ShrineChara is
    /// chosen by the character instead. Both are added wherever the shrine counts.
    /// </summary>
    private Network.Api.CommonResultKinomaruStatusData ShrineTime
        => owner_.GetShrineStatus(Network.Api.KinomaruStatusType.ATTRIBUTE, (int)Md.time);

    private Network.Api.CommonResultKinomaruStatusData ShrineChara
        => owner_.GetShrineStatus(Network.Api.KinomaruStatusType.CHARA, Md.chara);

    /// <summary>
    /// Handed on unrounded. The sums here floor it themselves, and whoever takes it out of a total
    /// again must floor it too.
    /// </summary>
    public float GetMidEventParam(CardStatus stat) => owner_.GetMidEventParam(stat);

    /// <summary>The value of one status as the screens write it; empty where there is nothing to show.</summary>
    public string GetStatusText(CardStatus stats) => stats switch
    {
        CardStatus.Hp => DispHp.ToComma(),
        CardStatus.Atk => DispAtk.ToComma(),
        CardStatus.SkillAtk => DispSkillAtk.ToComma(),
        CardStatus.Def => DispDef.ToComma(),
        CardStatus.SkillDef => DispSkillDef.ToComma(),
        CardStatus.ResistHit => DispResistHit.ToComma(),
        CardStatus.ResistSlash => DispResistSlash.ToComma(),
        CardStatus.ResistThrust => DispResistThrust.ToComma(),
        CardStatus.ResistSpecial => DispResistSpecial.ToComma(),
        CardStatus.NormalCritical => DispCritical.ToPercent(false),
        CardStatus.SkillCritical => DispSkillCritical.ToPercent(false),
        CardStatus.NormalCriticalScale => PercentAboveZero(DispCriticalScale, hundred: true),
        CardStatus.SkillCriticalScale => PercentAboveZero(DispSkillCriticalScale, hundred: true),
        CardStatus.Skill1Up => PercentAboveZero(DispSkill1Up),
        CardStatus.Skill2Up => PercentAboveZero(DispSkill2Up),
        CardStatus.HpDrain => PercentAboveZero(DispHpDrain),
        CardStatus.Avoid => PercentAboveZero(DispAvoid),
        CardStatus.Poison => PercentAboveZero(DispResistPoison),
        CardStatus.Paralysis => PercentAboveZero(DispResistParalysis),
        CardStatus.Confusion => PercentAboveZero(DispResistConfusion),
        CardStatus.Panic => PercentAboveZero(DispResistPanic),
        CardStatus.Provocation => PercentAboveZero(DispResistProvacation),
        CardStatus.Faint => PercentAboveZero(DispResistFaint),
        CardStatus.Knockback => PercentAboveZero(DispResistKnockback),
        CardStatus.Dark => PercentAboveZero(DispResistDark),
        CardStatus.Burn => PercentAboveZero(DispResistBurn),
        CardStatus.SkillInhibition => PercentAboveZero(DispResistSkillInhibition),
        _ => "",
    };

    /// <summary>
    /// Zero and negative values become an empty text, which hides the entry's number; the two
    /// critical rates bypass this and are written even at 0. The flag is only passed on to
    /// ToPercent, and only the two critical scales set it.
    /// </summary>
    private static string PercentAboveZero(float value, bool hundred = false) => value > 0 ? value.ToPercent(hundred) : "";

    /// <summary>
    /// Rounds down, also below zero: 2.9 gives 2 and -0.5 gives -1, where a bare cast to int would
    /// give 0. The bell terms use that bare cast, so the two are not interchangeable for negative
    /// values.
    /// </summary>
    private static int Floor(float value) => (int)MathF.Floor(value);

    /// <summary>
    /// Uses the level limit of the tables and not the card's own LvMax, which is the owner's level.
    /// Otherwise the value at a given card level would shift whenever the player gains a level.
    /// </summary>
    private int Curve(int min, int max) => BattleCalc.CalcParam(min, max, Tables.LvMax, (float)Lv);

    /// <summary>Each of the three kinds is rounded down on its own.</summary>
    private int Blessings(float oni, float kizuna, float kami)
        => Floor(oni * BlessingOni) + Floor(kizuna * BlessingKizuna) + Floor(kami * BlessingKami);
}
