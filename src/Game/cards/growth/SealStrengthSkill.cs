using QxUtil;
using Layer = AeId.ReinforceSealSkill;
using Panel = AeId.DitailSealSkillUp;

/// <summary>Raises the skill of a seal, one level a step.</summary>
public sealed class SealStrengthSkill(StatusUpText stats_text, UISealStrength parent) : SealStrengthBase(Id.Ae.ReinforceSealSkill, stats_text, parent)
{
    private static readonly int[] ITEM_ICON = [Panel.Item1, Panel.Item2, Panel.Item3];

    private SkillPlate plate_ = null!;
    private SkillCell skill_ = null!;
    private Qx.AePlayer ae_child_ = null!;
    private ItemCell[] cells_ = [];
    private AeScrollArea detail_area_ = null!;
    private MasterSealSkill.Items skill_md_ = null!;        // Start sets it
    private Id.SYSTEM_TEXT? lack_;      // why the next level can't be had

    protected override int CombatLayer => Layer.TextPower;

    protected override int IconLayer => Layer.Card;

    public override void Load()
    {
        base.Load();
        plate_ = Own(new SkillPlate());
        skill_ = Own(new SkillCell());
        ae_child_ = Part(Id.Ae.DitailSealSkillUp);
        cells_ = Array.ConvertAll(ITEM_ICON, _ => Own(new ItemCell()));
        detail_area_ = List<AeScrollArea>("SealStrengthSkillArea");
    }

    public override void Init()
    {
        detail_area_.Init(ae_, Layer.InfoArea, Layer.ScrollBarArea);
        skill_.Init(ae_, Layer.Item);
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(ae_child_, ITEM_ICON[i]);
        }
        ae_child_.UpdatePos();
        ae_child_[Panel.TextMax].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SKILL_MAX];
    }

    public override void Start(SealData seal)
    {
        base.Start(seal);
        skill_md_ = MasterData.SealSkill.GetSubSkill(seal.SealId)!;
        Setup();
        detail_area_.ResetScrollPosition();
    }

    protected override void UpdateUI()
    {
        if (detail_area_.FindTap(Panel.SkillButton) == null)
        {
            return;
        }
        if (lack_ is { } reason)
        {
            Refuse(reason);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        WebUtility.Connect(new Network.ApiSealSkillLvUp(Seal.UID, Seal.SealSkill!.SealSkillId, Seal.SealSkill.Lv + 1), OnSkillUp);
    }

    private void Setup()
    {
        var lv = Seal.SubSkill?.Lv ?? 1;
        ae_[Layer.TextPower].String = Seal.SubCombatPower.ToComma();
        ae_[Layer.TextName].String = Seal.Md.name;
        skill_.Show(skill_md_, lv);
        plate_.Show(skill_md_.SkillMd, lv, is_seal: true);
        detail_area_.Clear();
        detail_area_.Add(ae_child_, ae_child_[Panel.ListSize].W, ae_child_[Panel.ListSize].H);
        var size = ae_[skill_md_.IsBig(lv) ? Layer.Ditail5Size : Layer.Ditail4Size];
        detail_area_.Add(plate_.Ae, size.W, size.H);
        ShowPrice();
    }

    private void ShowPrice()
    {
        var cost = Seal.SealSkill?.NextCost;
        var (cell, has_items) = (0, true);
        ae_child_.Play();
        for (var i = 0; i < cells_.Length; i++)
        {
            if (cost?.ItemId(i) > 0)
            {
                has_items &= cells_[cell++].ShowPrice(cost.ItemId(i), cost.Quantity(i));
            }
        }
        for (; cell < cells_.Length; cell++)
        {
            cells_[cell].ShowNothing();
        }
        var credit = cost?.credit ?? 0;
        var has_credit = UserData.Player.Credit >= credit;
        lack_ = cost == null ? Id.SYSTEM_TEXT.STRENGTH_SKILL_MAX_ERROR : !has_items ? Id.SYSTEM_TEXT.STRENGTH_ITEM_LACK : !has_credit ? Id.SYSTEM_TEXT.STRENGTH_COIN_LACK : null;
        ae_child_[Panel.TextCost].String = GameUtil.Amount(credit, !has_credit);
        ae_child_[Panel.MaxSheet].Visible = ae_child_[Panel.TextMax].Visible = cost == null;
        ae_child_[Panel.SkillButtonHold].Visible = lack_ != null;
        ae_child_[Panel.SkillBadge].Visible = lack_ == null;
    }

    private void OnSkillUp(Network.ApiSealSkillLvUp.ResultData result)
    {
        UserData.SetData(result.reduce);
        var before = (SealData)Seal.Clone();
        Seal.AddSkill(result.skill);
        Press();
        StatusUpText_Start(before, Seal);
        FloatEffects(skill_md_.SkillMd, before.SealSkill!.Lv, Seal.SealSkill!.Lv, plate_.Ae);
        parent_.UpdateBadge();
        Setup();
    }
}
