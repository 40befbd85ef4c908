/// <summary>One of a card's up to five skills.</summary>
public sealed class CardSkillData : ISkillData
{
    /// <summary>
    /// Read at each check of the level limit, so raising the card's Lv lifts the limit without
    /// touching the skill.
    /// </summary>
    private CardData card_;

    public CardSkillData(Network.Api.CommonSkillResultData res, CardData card)
        : this(res.skill_id, res.lv, res.slot, card)
    {
    }

    /// <summary>A copy that belongs to <paramref name="card"/>.</summary>
    public CardSkillData(CardSkillData card_skill, CardData card)
        : this(card_skill.CardSkillId, card_skill.Lv, card_skill.Slot, card)
    {
    }

    public CardSkillData(int skill_id, int lv, int slot, CardData card)
    {
        Md = card.Tables.CardSkill[skill_id];
        Lv = lv;
        Slot = slot;
        card_ = card;
    }

    public MasterCardSkill.Items Md { get; private set; }

    /// <summary>Row of the cards' skills, as the server names it.</summary>
    public int CardSkillId => Md.id;

    public int Lv { get; set; }

    public int Slot { get; private set; }

    public Network.Api.TeamSubType SubType => Network.Api.TeamSubType.CARD;

    public IMasterItem? SkillMd => Md.SkillMd;

    public int skill_id => Md.skill_id;

    public Id.Atlas Icon => Md.Icon;

    public int LvMax => FollowsCard ? card_.Lv : Md.lv_max;

    /// <summary>
    /// With lv_max 80 and a skill that follows the card, a card at 60 stops it at 60 and a card at
    /// 90 stops it at 80. Otherwise the card's level plays no part.
    /// </summary>
    public bool IsLvMax => Lv >= (FollowsCard ? Math.Min(card_.Lv, Md.lv_max) : Md.lv_max);

    /// <summary>What the next level costs, null at the highest.</summary>
    public MasterCardSkillLvUpItem.Items? NextCost => IsLvMax ? null : Md.Tables.CardSkillLvUpItem[Md.lv_up_type, Lv + 1];

    /// <summary>
    /// At the highest level NextCost is null and the answer is false before the player's holdings
    /// are read; otherwise credit and all three items must suffice.
    /// </summary>
    public bool IsStrength
        => NextCost is { } cost
            && UserData.Player.Credit >= cost.credit
            && UserData.Item.IsEnough(cost.item_id1, cost.quantity1)
            && UserData.Item.IsEnough(cost.item_id2, cost.quantity2)
            && UserData.Item.IsEnough(cost.item_id3, cost.quantity3);

    private bool FollowsCard => Md.card_lv == 1;

    public void SetData(Network.Api.CommonSkillResultData res, CardData card)
    {
        // The row is looked up again because the record may bring another skill for this slot.
        Md = card.Tables.CardSkill[res.skill_id];
        Lv = res.lv;
        Slot = res.slot;
        card_ = card;
    }
}
