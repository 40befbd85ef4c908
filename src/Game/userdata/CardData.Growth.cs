/// <content>Where the card's growth ends and whether the player could pay its next step now. Only the server takes a step.</content>
public sealed partial class CardData
{
    public int LvMax => owner_.Lv;

    public bool IsLvMax => Lv == LvMax;

    public int NextNecExp => Tables.ExpChara.GetPostExp(Lv) - Exp;

    /// <summary>How full the gauge to the next level is.</summary>
    public float NextNecExpRate => ExpRate(Exp, Tables.ExpChara.GetPreExp(Lv), Tables.ExpChara.GetPostExp(Lv));

    public int TrustMax => Md.trust_max;

    public bool IsTrustMax => TrustLv == TrustMax;

    public int NextNecTrustPt => Tables.TrustLv.GetPostExp(TrustLv) - TrustPt;

    /// <summary>The stage that the card may reach at its level.</summary>
    public int DiciplineMax => Math.Min(Md.dicipline_max, Tables.ExpChara[Lv].dicipline);

    public bool IsDiciplineMax => Dicipline >= DiciplineMax;

    public bool IsDiciplineMdMax => Dicipline >= Md.dicipline_max;

    /// <summary>What the next stage costs, whether or not the card's level allows it yet; null after the last.</summary>
    public MasterCardDicipline.Items? NextDicipline => IsDiciplineMdMax ? null : Tables.CardDicipline[Md.dicipline_type, Dicipline + 1];

    public int StarMax => Md.rank_max;

    public bool IsStarMax => Rank == StarMax;

    /// <summary>What the next star costs, null when the card has all.</summary>
    public MasterCardRank.Items? NextStar => IsStarMax ? null : Tables.CardRank[Md.rank_up_type, Rank + 1];

    public int BlessingMax => Tables.Constants[Id.CONSTANTS.BLESSING_TOTAL_MAX];

    public bool IsBlessingMax => Blessing == BlessingMax;

    public int BellMax => Tables.Constants[Id.CONSTANTS.BELL_POWER_UP_MAX];

    public bool IsBellMax => Bell == BellMax;

    public bool IsLvUpEnable
    {
        get
        {
            if (IsLvMax)
            {
                return false;
            }
            var need = NextNecExp;
            long total = UserData.Chara[CharaId].Exp;
            if (total >= need)
            {
                return true;
            }
            // one stack alone may be of any kind; together only those count that the automatic level-up may use
            foreach (var item in UserData.Item.Values)
            {
                if (item.Quantity < 1 || item.Md is not { effect_type: Id.ITEM_EFFECT_TYPE.EXP } md)
                {
                    continue;
                }
                var exp = (long)item.Quantity * md.param1;
                total += md.param2 == 1 ? exp : 0;
                if (exp >= need || total >= need)
                {
                    return true;
                }
            }
            return false;
        }
    }

    public bool IsSkillUpEnable
    {
        get
        {
            foreach (var skill in skills_.Values)
            {
                if (skill.IsStrength)
                {
                    return true;
                }
            }
            return false;
        }
    }

    public bool IsStarUpEnable
        => NextStar is { } cost
            && UserData.Item.GetQuantity(Md.piece) >= cost.piece_count && UserData.Player.Credit >= cost.credit;

    public bool IsDiciplineUpEnable
    {
        get
        {
            if (IsDiciplineMax || NextDicipline is not { } cost)
            {
                return false;
            }
            for (var i = 0; i < 5; i++)
            {
                if (!UserData.Item.IsEnough(cost.ItemId(i), cost.Quantity(i)))
                {
                    return false;
                }
            }
            return true;
        }
    }

    public bool IsBlessingEnable
        => IsStarMax && !IsBlessingMax
            && UserData.Item.GetQuantity(Md.piece) >= Tables.Constants[Id.CONSTANTS.BLESSING_PIECE]
            && UserData.Player.Credit >= Tables.Constants[Id.CONSTANTS.BLESSING_CREDIT];

    public bool IsTrustEnable
    {
        get
        {
            if (IsTrustMax)
            {
                return false;
            }
            long total = TrustPt;
            foreach (var item in UserData.Item.Values)
            {
                if (item.Quantity >= 1 && item.Md is { effect_type: Id.ITEM_EFFECT_TYPE.TRUST } md)
                {
                    total += (long)item.Quantity * md.TrustUp(Md.time);
                }
            }
            return TrustLv < Tables.TrustLv.GetLevel((int)Math.Min(total, int.MaxValue));
        }
    }

    public bool IsBellEnable
    {
        get
        {
            if (IsBellMax)
            {
                return false;
            }
            foreach (var item in UserData.Item.Values)
            {
                if (item.Quantity >= 1 && item.Md.effect_type == Id.ITEM_EFFECT_TYPE.BELL_POWER_UP)
                {
                    return true;
                }
            }
            return false;
        }
    }

    /// <summary>The filled part of a gauge between two totals; full where the curve ends.</summary>
    internal static float ExpRate(int exp, int pre, int post)
    {
        var width = post - pre;
        return width < 0 ? 0 : width == 0 ? 1 : (float)(exp - pre) / (float)width;
    }

    public void UpdateStrengthBadge()
        => StrengthEnable = IsLvUpEnable || IsSkillUpEnable || IsStarUpEnable || IsDiciplineUpEnable || IsBlessingEnable || IsTrustEnable || IsBellEnable;

    // --- previews of a step before it is sent ---

    /// <summary>Returns whether the level changed, like <see cref="SetTrustPtLocal"/>.</summary>
    public bool SetExpLocal(int exp)
    {
        var before = Lv;
        Exp = exp;
        Lv = Tables.ExpChara.GetLevel(exp);
        if (Lv >= LvMax)
        {
            Lv = LvMax;
            Exp = Tables.ExpChara[LvMax].exp;
        }
        return Lv != before;
    }

    public bool SetTrustPtLocal(int pt)
    {
        var before = TrustLv;
        TrustPt = pt;
        TrustLv = Tables.TrustLv.GetLevel(pt);
        if (TrustLv >= TrustMax)
        {
            TrustLv = TrustMax;
            TrustPt = Tables.TrustLv[TrustMax].exp;
        }
        return TrustLv != before;
    }

    public void SetLvLocal(int lv) => Lv = Math.Min(lv, LvMax);

    public void SetBellLocal(int bell) => Bell = Math.Min(bell, BellMax);

    /// <summary>The card at the end of its growth, for the preview of one not yet owned.</summary>
    public void SetMaxParam()
    {
        Lv = Tables.Constants[Id.CONSTANTS.PLAYER_LEVEL_MAX];
        Rank = Md.rank_max;
        TrustLv = Md.trust_max;
        Dicipline = Md.dicipline_max;
        foreach (var row in Tables.CardSkill.GetCardSkills(CardId))
        {
            AddSkill(row.id, row.card_lv == 1 ? Lv : row.lv_max, row.slot);
        }
    }
}
