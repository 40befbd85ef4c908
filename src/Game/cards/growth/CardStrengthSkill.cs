using QxUtil;
using static Id.SYSTEM_TEXT;
using Auto = AeId.DitailSkillLsAuto;
using Layer = AeId.ReinforceCardSkill;
using Panel = AeId.DitailSkillLs;

/// <summary>Raises the skills of a card: each by one level for coins and scrolls, special moves also by many levels at once.</summary>
public sealed class CardStrengthSkill(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardSkill, r_spine, stats_text, parent)
{
    private static readonly int[] SKILL_ICON = [Layer.Item1, Layer.Item2, Layer.Item3, Layer.Item4, Layer.Item5];
    private static readonly int[] ITEM_ICON = [Panel.Item1, Panel.Item2, Panel.Item3];
    private static readonly int[] ITEM_ICON_A = [Auto.Item1, Auto.Item2, Auto.Item3];

    private SkillCell[] skills_ = [];
    private ItemCell[] items_ = [];     // both panels show them
    private SkillPlate plate_ = null!;
    private NumberSlider slider_ = null!;
    private Qx.AePlayer ae_child_ = null!;
    private Qx.AePlayer ae_auto_ = null!;
    private AeScrollArea detail_area_ = null!;
    private MasterCardSkill.Items[] skill_list_ = [];
    private int select_index_;
    private Id.SYSTEM_TEXT? lack_;      // why the next level can't be had
    private bool is_auto_;              // the target of many levels is chosen

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_CARD_SKILL;

    protected override int CombatLayer => Layer.TextPower;

    protected override int FigureLayer => Layer.Spine;

    protected override int SpineLayer => Layer.SpineSize;

    protected override int IconLayer => Layer.Card;

    protected override int FrameLayer => Layer.Frame;

    private MasterCardSkill.Items Selected => skill_list_[select_index_];

    /// <summary>None while the card has still to learn it.</summary>
    private CardSkillData? Skill => Card.GetSkill(Selected.slot);

    public override void Load()
    {
        base.Load();
        skills_ = Array.ConvertAll(SKILL_ICON, _ => Own(new SkillCell()));
        items_ = Array.ConvertAll(ITEM_ICON, _ => Own(new ItemCell()));
        plate_ = Own(new SkillPlate());
        slider_ = Own(new NumberSlider(from_present: true));
        ae_child_ = Part(Id.Ae.DitailSkillLs);
        ae_auto_ = Part(Id.Ae.DitailSkillLsAuto);
        detail_area_ = List<AeScrollArea>("CardStrengthSkillArea");
    }

    public override void Init()
    {
        detail_area_.Init(ae_, Layer.InfoArea, Layer.ScrollBarArea);
        for (var i = 0; i < skills_.Length; i++)
        {
            skills_[i].Init(ae_, SKILL_ICON[i]);
        }
        for (var i = 0; i < items_.Length; i++)
        {
            items_[i].Init(ae_child_, ITEM_ICON[i], "Small");
            items_[i].Init(ae_auto_, ITEM_ICON_A[i], "Small");
        }
        ae_child_.UpdatePos();
        ae_auto_.UpdatePos();
        ae_child_[Panel.TextMax].String = MasterData.TextSystem[STRENGTH_SKILL_MAX];
        ae_[Layer.TextPowerPlus].String = "";
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        skill_list_ =
        [
            .. MasterData.CardSkill.GetCardSkills(card.CardId)
                .OrderBy(static row => row.skill_type switch { Id.CARD_SKILL_TYPE.SPECIAL => 0, Id.CARD_SKILL_TYPE.SKILL => 1, Id.CARD_SKILL_TYPE.PASSIVE => 2, _ => 3 }),
        ];
        ae_[Layer.TextName].String = card.Md.name;
        Select(0);
    }

    public override void End()
    {
        base.End();
        slider_.Stop();
    }

    public override void Disp() => slider_.Disp();

    protected override void UpdateUI()
    {
        if (is_auto_)
        {
            UpdateAutoTaps();
        }
        else
        {
            UpdateTaps();
        }
    }

    private void UpdateTaps()
    {
        if (detail_area_.FindTap(Panel.ConvertButton) != null)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogSkillItemExchange(Card.CardId, OnExchanged);
        }
        else if (detail_area_.FindTap(Panel.SkillButton) != null)
        {
            if (lack_ is { } reason)
            {
                Refuse(reason);
                return;
            }
            Raise(Skill!.Lv + 1);
        }
        else if (detail_area_.FindTap(Panel.AutoButton) != null)
        {
            if (Skill == null)
            {
                Refuse(STRENGTH_SKILL_UNLOCK_ERROR);
                return;
            }
            Sound.Se.Play(Id.Se.SE_002_Decision);
            is_auto_ = true;
            Setup();
        }
        else
        {
            UpdateSelection();
        }
    }

    private void UpdateAutoTaps()
    {
        if (slider_.Step(ae_auto_[Auto.SliderBarArea], ae_auto_[Auto.MinusButton], ae_auto_[Auto.PlusButton]))
        {
            ShowTarget();
        }
        detail_area_.ScrollEventSystem(!slider_.IsDragged);
        if (detail_area_.FindTap(Auto.CancelButton) != null)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            is_auto_ = false;
            Setup();
        }
        else if (detail_area_.FindTap(Auto.OkButton) != null)
        {
            if (slider_.Value <= Skill!.Lv)
            {
                Refuse(Skill.IsLvMax ? STRENGTH_SKILL_MAX_ERROR : STRENGTH_LV_AUTO_UNSPECIFIED);
                return;
            }
            Raise(slider_.Value);
        }
        else if (detail_area_.FindTap(Auto.MaxButton) != null)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            slider_.SetMax();
            ShowTarget();
        }
        else
        {
            UpdateSelection();
        }
    }

    private void UpdateSelection()
    {
        for (var i = 0; i < skill_list_.Length; i++)
        {
            if (skills_[i].Tap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                Select(i);
                return;
            }
        }
    }

    private void Select(int index)
    {
        (select_index_, is_auto_) = (index, false);
        Setup();
        detail_area_.ResetScrollPosition();
    }

    private void Setup()
    {
        ae_[Layer.TextPower].String = Card.CombatPower.ToComma();
        for (var i = 0; i < skills_.Length; i++)
        {
            if (i < skill_list_.Length)
            {
                skills_[i].Show(skill_list_[i], Card.GetSkill(skill_list_[i].slot), i == select_index_);
            }
            else
            {
                skills_[i].Hide();
            }
        }
        detail_area_.Clear();
        if (is_auto_)
        {
            ShowAuto();
        }
        else
        {
            ShowStep();
        }
        var lv = Skill?.Lv ?? 1;
        var size = ae_[Selected.IsBig(lv) ? Layer.Ditail5Size : Layer.Ditail4Size];
        plate_.Show(Selected.SkillMd, lv);
        detail_area_.Add(plate_.Ae, size.W, size.H);
    }

    /// <summary>The panel for one level, with its price.</summary>
    private void ShowStep()
    {
        var is_special = Selected.skill_type == Id.CARD_SKILL_TYPE.SPECIAL;
        var cost = Skill is { IsLvMax: true } ? null : MasterData.CardSkillLvUpItem[Selected.lv_up_type, (Skill?.Lv ?? 1) + 1];
        var size = ae_child_[is_special ? Panel.ListSize : Panel.ListSizeNonAuto];
        slider_.Stop();
        ae_auto_.Stop();
        ae_child_.Play(is_special ? "Auto" : "NonAuto", null);
        ae_child_[Panel.AutoButton].Visible = is_special;
        detail_area_.Add(ae_child_, size.W, size.H);

        var has_items = true;
        for (var i = 0; i < items_.Length; i++)
        {
            if (cost?.ItemId(i) > 0)
            {
                has_items &= items_[i].ShowPrice(cost.ItemId(i), cost.Quantity(i));
            }
            else
            {
                items_[i].ShowNothing();
            }
        }
        var credit = cost?.credit ?? 0;
        var has_credit = UserData.Player.Credit >= credit;
        lack_ = Skill == null ? STRENGTH_SKILL_UNLOCK_ERROR : !has_items ? STRENGTH_ITEM_LACK : !has_credit ? STRENGTH_COIN_LACK : cost == null ? STRENGTH_SKILL_MAX_ERROR : null;
        ae_child_[Panel.TextCost].String = GameUtil.Amount(credit, !has_credit);
        ae_child_[Panel.MaxSheet].Visible = ae_child_[Panel.TextMax].Visible = cost == null;
        ae_child_[Panel.MaxLevel].Visible = cost == null && is_special;
        ae_child_[Panel.SkillButtonHold].Visible = lack_ != null;
        ae_child_[Panel.SkillBadge].Visible = lack_ == null;
    }

    /// <summary>The panel for many levels, which cost coins only.</summary>
    private void ShowAuto()
    {
        ae_child_.Stop();
        ae_auto_.Play();
        detail_area_.Add(ae_auto_, ae_auto_[Auto.DitailSkillLsAutoArea].W, ae_auto_[Auto.DitailSkillLsAutoArea].H);
        Array.ForEach(items_, static cell => cell.ShowNothing("Bare"));
        slider_.Start(Skill!.Lv, GetLevelMax(Skill));
        ShowTarget();
    }

    private void ShowTarget()
    {
        var credit = 0;
        for (var lv = Skill!.Lv + 1; lv <= slider_.Value; lv++)
        {
            credit += MasterData.CardSkillLvUpItem[Selected.lv_up_type, lv]!.credit;
        }
        ae_auto_[Auto.TextLv].String = GameUtil.Text(COMMON_LV, slider_.Value);
        ae_auto_[Auto.TextCost].String = credit.ToComma();
        ae_auto_[Auto.OkButtonHold].Visible = slider_.Value <= Skill.Lv;
    }

    /// <summary>The highest level that the player can pay for.</summary>
    private static int GetLevelMax(CardSkillData skill)
    {
        var (lv, credit) = (skill.Lv, UserData.Player.Credit);
        while (lv < skill.LvMax && MasterData.CardSkillLvUpItem[skill.Md.lv_up_type, lv + 1] is { } cost && credit >= cost.credit)
        {
            credit -= cost.credit;
            lv++;
        }
        return lv;
    }

    private void OnExchanged()
    {
        parent_.UpdateBadge();
        Setup();
    }

    private void Raise(int lv)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        WebUtility.Connect(new Network.ApiCardSkillLvUp(Card.UID, Skill!.CardSkillId, lv), OnSkillUp);
    }

    private void OnSkillUp(Network.ApiCardSkillLvUp.ResultData result)
    {
        UserData.SetData(result.reduce);
        var before = (CardData)Card.Clone();
        Card.AddSkill(result.skill);
        UserData.Kinomaru.SetData(result.kinomaru_mission);
        Cheer(OutGameVoice.Lvup);
        StatusUpText_Start(before, Card);
        FloatEffects(Selected.SkillMd, before.GetSkillLv(Selected.slot), Card.GetSkillLv(Selected.slot), plate_.Ae);
        parent_.UpdateBadge();
        Setup();
    }
}
