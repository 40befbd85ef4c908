/// <summary>A card that fights: an ally, the support, the reserve or another player's.</summary>
public sealed class BattleUnitCard : BattleUnit
{
    public BattleUnitCard(BattleRules battle, int form_idx, bool enemy, BattleCard card)
        : base(battle, form_idx, enemy, battle.Tables.Card[card.CardId].battle_spine)
    {
        var row = battle.Tables.Card[card.CardId];
        (Card, CharaId, Name) = (card, row.chara, row.name);
        Placement = battle.Constants.FieldScale * row.pos;
        (Lv, MaxLv, TimeType, IdIcon) = (card.Lv, row.max_lv, row.time, row.Icon);
        DataAttack = new ActionData(row.action_attack, card.Lv, row.max_lv);
        DataSpecial = Of(card.Special, battle.Tables.LvMax);
        DataSkill = Array.ConvertAll(card.Skills, skill => Of(skill, battle.Tables.SkillLvMax));
        DataPassive = Array.ConvertAll(card.Passives, skill => Of(skill, battle.Tables.SkillLvMax));
        Base = new Status
        {
            Hp = card.Hp,
            Atk = card.Atk,
            Def = card.Def,
            SkillAtk = card.SkillAtk,
            SkillDef = card.SkillDef,
            ResistHit = card.ResistHit,
            ResistSlash = card.ResistSlash,
            ResistThrust = card.ResistThrust,
            ResistSpecial = card.ResistSpecial,
            Skill1Up = card.Skill1Up,
            Skill2Up = card.Skill2Up,
            CriticalRate = card.Critical,
            SkillCriticalRate = card.SkillCritical,
            CriticalScale = card.CriticalScale,
            SkillCriticalScale = card.SkillCriticalScale,
            ResistPoison = card.ResistPoison,
            ResistParalysis = card.ResistParalysis,
            ResistConfusion = card.ResistConfusion,
            ResistPanic = card.ResistPanic,
            ResistProvacation = card.ResistProvacation,
            ResistFaint = card.ResistFaint,
            ResistKnockBack = card.ResistKnockback,
            ResistDark = card.ResistDark,
            ResistBurn = card.ResistBurn,
            ResistSkillInhibition = card.ResistSkillInhibition,
            Damage = card.Damage,
            Sp = card.Charge,
        };
        if (card.SpecialViewed)
        {
            battle.SeenSpecials.Add(card.CardId);
        }
    }

    public override TYPE Type => TYPE.ALLY;

    public BattleCard Card { get; }

    public int CardId => Card.CardId;

    public long CardUID => Card.Uid;

    public int CharaId { get; }

    /// <summary>Its special move was shown today.</summary>
    public bool IsSpecialViewed => Battle.SeenSpecials.Contains(CardId);

    private static ActionData Of(BattleCard.Skill skill, int max_lv) => new(skill.Id, skill.Lv, max_lv);
}
