/// <summary>A seal as the server last reported it. It never fights: from a sub slot it lends its statistics and its one skill.</summary>
public sealed class SealData : HoldDataBase, ISubSlot
{
    private readonly MasterTables tables_;
    /// <summary>
    /// Must match SealSkill: AddSkill and Clone recalculate it whenever they set the skill.
    /// </summary>
    private PassiveParam passive_ = new();

    public SealData(Network.Api.CommonSealResultData res)
        : this(res, MasterData.Tables)
    {
    }

    public SealData(Network.Api.CommonSealResultData res, MasterTables tables)
    {
        tables_ = tables;
        SetData(res);
    }

    public long UID { get; private set; } = -1;

    /// <summary>
    /// Setting the id also fetches Md, so the two cannot drift apart. The initial -1 goes straight
    /// into the backing field and looks up no row.
    /// </summary>
    public int SealId
    {
        get;
        private set
        {
            field = value;
            Md = tables_.Seal[value];
        }
    } = -1;

    public int Lv { get; set; } = 1;

    public int Exp { get; set; }

    public int Rank { get; private set; }

    public bool IsNew { get; set; }

    /// <summary>Kept from being used up as material.</summary>
    public bool Lock { get; set; }

    /// <summary>Sits in some sub slot.</summary>
    public bool IsTeam { get; set; }

    /// <summary>
    /// A stored answer from the last UpdateStrengthBadge; it does not follow later changes by
    /// itself.
    /// </summary>
    public bool StrengthEnable { get; private set; }

    public MasterSeal.Items Md { get; private set; } = null!;       // the constructor sets SealId

    public SealSkillData? SealSkill { get; private set; }

    public ISkillData? SubSkill => SealSkill;

    public int MDID => SealId;

    public Network.Api.TeamSubType SubType => Network.Api.TeamSubType.SEAL;

    public int Rarity => Md.rank;

    public string Hiragana => Md.hira;

    public int SortId => Md.id;

    // --- statistics ---

    public int SubHp => Curve(Md.hp_min, Md.hp_max) + (RankMd?.hp ?? 0);

    public int SubAtk => Curve(Md.attack_min, Md.attack_max) + (RankMd?.atk ?? 0);

    public int SubDef => Curve(Md.defence_min, Md.defence_max) + (RankMd?.def ?? 0);

    public int SubSkillAtk => Curve(Md.skill_atk_min, Md.skill_atk_max) + (RankMd?.skill_atk ?? 0);

    public int SubSkillDef => Curve(Md.skill_def_min, Md.skill_def_max) + (RankMd?.skill_def ?? 0);

    /// <summary>
    /// Resistances do not grow with the level, only with the star rank.
    /// </summary>
    public int SubResistHit => Md.resist_hit + (RankMd?.resist_hit ?? 0);

    public int SubResistSlash => Md.resist_slash + (RankMd?.resist_slash ?? 0);

    public int SubResistThrust => Md.resist_thrust + (RankMd?.resist_thrust ?? 0);

    public int SubResistSpecial => Md.resist_special + (RankMd?.resist_special ?? 0);

    public int DispSubHp => SubHp + passive_.Hp;

    public int DispSubAtk => SubAtk + passive_.Attack;

    public int DispSubDef => SubDef + passive_.Defence;

    public int DispSubSkillAtk => SubSkillAtk + passive_.SkillAttack;

    public int DispSubSkillDef => SubSkillDef + passive_.SkillDefence;

    // the resistances are shown without the bonus of the star rank

    public int DispSubResistHit => Md.resist_hit + passive_.ResistHit;

    public int DispSubResistSlash => Md.resist_slash + passive_.ResistSlash;

    public int DispSubResistThrust => Md.resist_thrust + passive_.ResistThrust;

    public int DispSubResistSpecial => Md.resist_special + passive_.ResistSpecial;

    /// <summary>
    /// Built from the displayed values, so the skill's bonus is included while the star bonus on
    /// resistances is not. A seal without a skill counts with skill level 0.
    /// </summary>
    public int SubCombatPower => BattleCalc.CalcSubCombatPower(
        DispSubHp, DispSubAtk, DispSubSkillAtk, DispSubDef, DispSubSkillDef,
        0, 0, 0, 0,
        DispSubResistHit, DispSubResistSlash, DispSubResistThrust, DispSubResistSpecial,
        0, 0, 0, 0, 0, 0, 0, 0, 0,
        SealSkill?.Lv ?? 0);

    /// <summary>
    /// The bonus row applies only above the rank the seal starts with: with Md.rank 3, rank 3 gives
    /// null and so a bonus of 0, while rank 4 reads the row for 4.
    /// </summary>
    private MasterSealRankStatus.Items? RankMd => Rank > Md.rank ? tables_.SealRankStatus[SealId, Rank] : null;

    // --- growth ---

    /// <summary>Grows with the star rank.</summary>
    public int LvMax
        => (tables_.SealRank[Md.rank_up_type, Rank] ?? throw new InvalidOperationException($"No seal rank {Rank} of type {Md.rank_up_type}")).lv_max;

    /// <summary>
    /// The limit belongs to the current star rank, so a seal that stands at its limit can grow
    /// again after a new star.
    /// </summary>
    public bool IsLvMax => Lv == LvMax;

    public bool IsStarMax => Rank == Md.max_rank;

    /// <summary>What the next star costs, null when the seal has all.</summary>
    public MasterSealRank.Items? NextStar => IsStarMax ? null : tables_.SealRank[Md.rank_up_type, Rank + 1];

    /// <summary>
    /// Exp is a running total, not the part earned within the level: with the next threshold at 500
    /// and Exp 420, 80 are missing.
    /// </summary>
    public int NextNecExp => tables_.ExpSeal.GetPostExp(Lv) - Exp;

    public float NextNecExpRate => CardData.ExpRate(Exp, tables_.ExpSeal.GetPreExp(Lv), tables_.ExpSeal.GetPostExp(Lv));

    /// <summary>
    /// Asks whether all the seal experience items held would together reach the next level; it uses
    /// none of them up.
    /// </summary>
    public bool IsLvUpEnable
    {
        get
        {
            if (IsLvMax)
            {
                return false;
            }
            var need = NextNecExp;
            // A long, because quantity times experience can pass the int range: 50,000 items of
            // 100,000 make 5,000,000,000.
            long total = 0;
            foreach (var item in UserData.Item.Values)
            {
                if (item.Quantity >= 1 && item.Md is { effect_type: Id.ITEM_EFFECT_TYPE.SEAL_EXP } md)
                {
                    total += (long)item.Quantity * md.param1;
                    if (total >= need)
                    {
                        return true;
                    }
                }
            }
            return false;
        }
    }

    /// <summary>
    /// A seal with all its stars has no NextStar and gives false; otherwise both the credit and the
    /// seal count must cover the cost.
    /// </summary>
    public bool IsStarUpEnable
        => NextStar is { } cost
            && UserData.Player.Credit >= cost.credit && UserData.Seal.GetSealCount(SealId, UID) >= cost.seal_count;

    public bool IsSkillUpEnable => SealSkill is { IsStrength: true };

    /// <summary>
    /// Call again after items, credit, seals or the skill change, since the answer is stored.
    /// </summary>
    public void UpdateStrengthBadge() => StrengthEnable = IsLvUpEnable || IsStarUpEnable || IsSkillUpEnable;

    /// <summary>A preview; returns whether the level changed.</summary>
    public bool SetExpLocal(int exp)
    {
        var before = Lv;
        Exp = exp;
        Lv = tables_.ExpSeal.GetLevel(exp);
        // At the limit the surplus is cut as well: with LvMax 40, experience worth level 43 gives
        // level 40 and exactly the table's experience for 40. Equality counts too, so experience
        // beyond level 40 is not kept.
        if (Lv >= LvMax)
        {
            Lv = LvMax;
            Exp = tables_.ExpSeal[LvMax].exp;
        }
        return Lv != before;
    }

    /// <summary>
    /// Caps only upwards and leaves Exp as it was.
    /// </summary>
    public void SetLvLocal(int lv) => Lv = Math.Min(lv, LvMax);

    // --- filling ---

    public void SetData(Network.Api.CommonSealResultData res)
    {
        // Overwrites whatever SetExpLocal or SetLvLocal previewed. IsTeam and StrengthEnable are
        // not taken from the record and keep their values.
        UID = res.uid;
        SealId = res.seal_id;
        Lv = res.lv;
        Exp = res.exp;
        Rank = res.rank;
        IsNew = res.is_new;
        Lock = res.is_favorite;
        // Only the first skill is used; a null or empty array passes null, which leaves the
        // present skill in place.
        AddSkill(res.skills is { Length: > 0 } skills ? skills[0] : null);
    }

    /// <summary>Without a record the seal keeps the skill it has.</summary>
    public void AddSkill(Network.Api.CommonSkillResultData? skill)
    {
        if (skill != null)
        {
            SealSkill = new SealSkillData(skill, tables_);
            // Has to follow the new skill, or the displayed statistics would still carry the old
            // one's bonus.
            passive_.CalcParameter(SealSkill);
        }
    }

    public override object Clone()
    {
        var copy = (SealData)MemberwiseClone();
        // MemberwiseClone copies references only. Without its own object here, recalculating the
        // copy, say for a preview, would change the original's displayed statistics. Without a
        // skill the fresh zeros are already right.
        copy.passive_ = new PassiveParam();
        if (SealSkill != null)
        {
            // The skill is copied for the same reason; the master tables and Md stay shared.
            copy.SealSkill = new SealSkillData(SealSkill);
            copy.passive_.CalcParameter(copy.SealSkill);
        }
        return copy;
    }

    /// <summary>
    /// The curve is measured against the tables' common LvMax, not this seal's own limit, so a new
    /// star does not shift the values at a given level; its bonus comes through RankMd.
    /// </summary>
    private int Curve(int min, int max) => BattleCalc.CalcParam(min, max, tables_.LvMax, (float)Lv);
}
