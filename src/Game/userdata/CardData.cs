/// <summary>Where a card is in use.</summary>
public enum eUsed
{
    Main,
    Pvp,
    Tower,
    Support,
    None,
}

/// <summary>
/// A card as the server last reported it, or one that the client made up (opponents, previews). Its statistics are worked out on every
/// read: see CardData.Status.cs; what its owner can do for it: CardData.Growth.cs.
/// </summary>
public sealed partial class CardData : HoldDataBase, ISubSlot
{
    public const int SKILL_MAX = 5;

    /// <summary>
    /// Must be set before CardId, whose setter reads the tables through it. The initializer runs
    /// ahead of every constructor body, so PLAYER holds unless a constructor replaces it.
    /// </summary>
    private readonly ICardOwner owner_ = CardOwner.PLAYER;
    private Dictionary<int, CardSkillData> skills_ = [];      // by slot
    /// <summary>
    /// Replaced by each full record, even with null, or on its own by a status record.
    /// </summary>
    private Network.Api.CommonCardStatusUpResultData? status_up_;
    private PassiveParam passive_ = new();
    private PassiveParam sub_passive_ = new();      // of the skill that works from a sub slot

    public CardData(Network.Api.CommonCardResultData res) => SetData(res);

    public CardData(Network.Api.CommonCardResultData res, ICardOwner owner)
    {
        owner_ = owner;
        SetData(res);
    }

    /// <param name="owner">The player, unless it says otherwise.</param>
    public CardData(long uid, int id, int lv, int rank, int trust, int dicipline, ICardOwner? owner = null)
    {
        owner_ = owner ?? owner_;
        SetTutorial(uid, id, lv, rank, trust, dicipline);
        foreach (var row in Tables.CardSkill.GetCardSkills(id))
        {
            // Rows that need more dicipline than given are left out: with 3, a row at 3 is added
            // at level 1 and a row at 4 is not. Of two such rows for one slot, the later stays.
            if (row.dicipline <= dicipline)
            {
                AddSkill(row.id, 1, row.slot);
            }
        }
    }

    public CardData(long uid, int id)
    {
        UID = uid;
        CardId = id;
    }

    public long UID { get; private set; } = -1;

    public int CardId
    {
        get;
        // Md comes first because the other two rows are keyed from it. The initial -1 goes
        // straight to the backing field, so no row is looked up for it.
        private set
        {
            field = value;
            Md = Tables.Card[value];
            CharaMd = Tables.Chara[Md.chara];
            VoiceMd = Tables.CharaVoice[Md.id];
        }
    } = -1;

    public int Lv { get; set; } = 1;

    public int Exp { get; set; }

    public int Rank { get; private set; }

    public int TrustLv { get; private set; }

    public int TrustPt { get; private set; }

    public int Dicipline { get; private set; }

    public int BlessingOni { get; private set; }

    public int BlessingKizuna { get; private set; }

    public int BlessingKami { get; private set; }

    public int Blessing => BlessingOni + BlessingKizuna + BlessingKami;

    public int Bell { get; private set; }

    public bool IsNew { get; set; }

    public eUsed TeamUsed { get; set; } = eUsed.None;

    public bool IsTeam => TeamUsed != eUsed.None;

    /// <summary>The player could take some step of growth now.</summary>
    public bool StrengthEnable { get; private set; }

    public MasterCard.Items Md { get; private set; } = null!;       // every constructor sets CardId

    public MasterChara.Items CharaMd { get; private set; } = null!;

    public MasterCharaVoice.Items? VoiceMd { get; private set; }

    public int CharaId => Md.chara;

    internal MasterTables Tables => owner_.Tables;

    public int MDID => CardId;

    public Network.Api.TeamSubType SubType => Network.Api.TeamSubType.CARD;

    public int Rarity => Md.rank;

    public string Hiragana => Md.hira;

    public int SortId => Md.id;

    public ePosition Postion => Md.Postion;

    public string DispDicipline => GameUtil.Text(Id.SYSTEM_TEXT.COM_DISP_DISCIPLINE, Dicipline);

    /// <summary>The skill that works while the card sits in a sub slot.</summary>
    public ISkillData? SubSkill
    {
        get
        {
            foreach (var skill in skills_.Values)
            {
                if (skill.Md.is_sub == 1)
                {
                    return skill;
                }
            }
            return null;
        }
    }

    /// <summary>How many sub slots the card's trust has opened.</summary>
    public int SubSlot => Tables.TrustLv[TrustLv].subslot;

    /// <summary>
    /// The index counts from 0: with SubSlot 2, indexes 0 and 1 are open and 2 is closed.
    /// </summary>
    public bool IsSubOpen(int index) => SubSlot >= index + 1;

    /// <summary>The trust level that opens a sub slot; 0 when none does.</summary>
    public int SubOpenTrust(int index)
    {
        foreach (var row in Tables.TrustLv.SortedValues())
        {
            // Compares for the exact count, so index 0 gives the id of the first row, in sorted
            // order, with subslot 1.
            if (row.subslot == index + 1)
            {
                return row.id;
            }
        }
        return 0;
    }

    /// <summary>
    /// Updates the card in place, so references to it stay current. Skills merge by slot: one that
    /// the record does not mention stays, and a null array changes none. TeamUsed and
    /// StrengthEnable are not touched here.
    /// </summary>
    public void SetData(Network.Api.CommonCardResultData res)
    {
        UID = res.uid;
        CardId = res.card_id;
        Lv = res.lv;
        Exp = res.exp;
        Rank = res.rank;
        TrustLv = res.trust;
        TrustPt = res.trust_point;
        IsNew = res.is_new;
        Dicipline = res.dicipline;
        BlessingOni = res.blessing_1;
        BlessingKizuna = res.blessing_2;
        BlessingKami = res.blessing_3;
        Bell = res.bell;
        AddSkill(res.skills);
        status_up_ = res.status_up;
    }

    public void SetData(Network.Api.CommonCardStatusUpResultData stat) => status_up_ = stat;

    /// <summary>
    /// Leaves Exp, the blessings, Bell and the skills as they are; callers add skills afterwards.
    /// </summary>
    public void SetTutorial(long uid, int id, int lv, int rank, int trust, int dicipline)
    {
        UID = uid;
        CardId = id;
        Lv = lv;
        Rank = rank;
        TrustLv = trust;
        Dicipline = dicipline;
    }

    public void AddSkill(Network.Api.CommonSkillResultData[]? skills)
    {
        if (skills == null)
        {
            return;
        }
        foreach (var skill in skills)
        {
            Store(skill);
        }
        // Once after the whole batch, since the passive values are computed from all of skills_.
        CalcPassive();
    }

    public void AddSkill(Network.Api.CommonSkillResultData? skill)
    {
        if (skill != null)
        {
            Store(skill);
            CalcPassive();
        }
    }

    /// <summary>A skill by its row of the cards' skills; the one already in the slot goes.</summary>
    public void AddSkill(int skill_id, int lv, int slot)
    {
        // Puts a new object in the slot, unlike Store, so a reference to the earlier skill no
        // longer follows the card.
        skills_[slot] = new CardSkillData(skill_id, lv, slot, this);
        CalcPassive();
    }

    public CardSkillData? GetSkill(int slot) => skills_.GetValueOrDefault(slot);

    public int GetSkillLv(int slot) => GetSkill(slot)?.Lv ?? 0;

    public override object Clone()
    {
        var copy = (CardData)MemberwiseClone();
        // MemberwiseClone copies only the references, so the skills and both passive objects are
        // made anew; otherwise a skill added to the copy would show in the original. status_up_
        // stays shared.
        copy.skills_ = [];
        foreach (var (slot, skill) in skills_)
        {
            // Bound to the copy, so a skill whose limit follows the card's level reads the copy's
            // Lv.
            copy.skills_.Add(slot, new CardSkillData(skill, copy));
        }
        copy.passive_ = new PassiveParam();
        copy.sub_passive_ = new PassiveParam();
        copy.CalcPassive();
        return copy;
    }

    private void Store(Network.Api.CommonSkillResultData skill)
    {
        if (skills_.TryGetValue(skill.slot, out var held))
        {
            // Changes the held object, so whoever keeps a reference to this skill sees the new
            // level.
            held.SetData(skill, this);
        }
        else
        {
            skills_.Add(skill.slot, new CardSkillData(skill, this));
        }
    }

    /// <summary>
    /// Has to run after each change to skills_, or the passive values lag behind the skills.
    /// passive_ is given the whole dictionary, sub_passive_ only the SubSkill.
    /// </summary>
    private void CalcPassive()
    {
        passive_.CalcParameter(skills_);
        if (SubSkill is { } skill)
        {
            sub_passive_.CalcParameter(skill);
        }
    }
}
