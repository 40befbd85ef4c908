using QxUtil;
using Layer = AeId.ReinforceSealSkill;
using Panel = AeId.DitailSealSkillUp;

/// <summary>Raises the skill of a seal, one level a step.</summary>
public sealed class SealStrengthSkill : SealStrengthBase
{
    private const float GAINS_ABOVE = 100;

    private static readonly int[] ITEM_ICON = [Panel.Item1, Panel.Item2, Panel.Item3];

    private readonly SkillPlate plate_ = new();
    private readonly SkillCell skill_ = new();
    private readonly Qx.AePlayer ae_child_;
    private readonly ItemCell[] cells_ = [new(), new(), new()];
    private readonly AeScrollArea detail_area_ = ScrollList.Get<AeScrollArea>("SealStrengthSkillArea", "CanvasFit");
    private State state_;
    private MasterSealSkill.Items skill_md_ = null!;        // Start sets it
    private bool lack_credit_;
    private bool lack_item_;

    public SealStrengthSkill(StatusUpText stats_text, UISealStrength parent) : base(Id.Ae.ReinforceSealSkill, stats_text, parent)
        => ae_child_ = Loader.AePlayer.LoadAsync(Id.Ae.DitailSealSkillUp, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);

    private enum State
    {
        None,       // an answer is awaited
        Load,
        Main,
        Connect,
    }

    public override int CombatLayer => Layer.TextPower;

    public override int IconLayer => Layer.Card;

    public override bool Ready
        => AllReady(ae_child_) && plate_.Ready && skill_.Ready && Array.TrueForAll(cells_, static cell => cell.Ready) && base.Ready;

    public override void Init()
    {
        detail_area_.Init(Ae, Layer.InfoArea, Layer.ScrollBarArea);
        skill_.Init(Ae, Layer.Item);
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(ae_child_, ITEM_ICON[i], framed: false);
        }
        ae_child_.UpdatePos();
        ae_child_[Panel.TextMax].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SKILL_MAX];
    }

    public override void Delete()
    {
        base.Delete();
        cells_.SafeDelete();
        ae_child_.Delete();
        skill_.Delete();
        plate_.Delete();
    }

    public override void Start(SealData seal)
    {
        base.Start(seal);
        detail_area_.Node.SetActive(true);
        detail_area_.Visible = false;
        skill_md_ = MasterData.SealSkill.GetSubSkill(seal.SealId)!;
        Setup();
        detail_area_.ResetScrollPosition();
        state_ = State.Load;
    }

    public override void End() => detail_area_.Node.SetActive(false);

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Load:
                detail_area_.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when detail_area_.FindTap(Panel.SkillButton) != null:
                if (ae_child_[Panel.SkillButtonHold].Visible)
                {
                    Refuse(lack_item_ ? Id.SYSTEM_TEXT.STRENGTH_ITEM_LACK : lack_credit_ ? Id.SYSTEM_TEXT.STRENGTH_COIN_LACK : Id.SYSTEM_TEXT.STRENGTH_SKILL_MAX_ERROR);
                    break;
                }
                Sound.Se.Play(Id.Se.SE_002_Decision);
                state_ = State.Connect;
                break;
            case State.Connect:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiSealSkillLvUp(Seal.UID, Seal.SealSkill!.SealSkillId, Seal.SealSkill.Lv + 1), OnSkillUp);
                break;
        }
    }

    private void Setup()
    {
        var lv = Seal.SubSkill?.Lv ?? 1;
        Ae[Layer.TextPower].String = Seal.SubCombatPower.ToComma();
        Ae[Layer.TextName].String = Seal.Md.name;
        skill_.Show(skill_md_, lv);
        plate_.Show(skill_md_.SkillMd, lv, is_seal: true);
        detail_area_.Clear();
        detail_area_.Add(ae_child_, ae_child_[Panel.ListSize].W, ae_child_[Panel.ListSize].H);
        var size = Ae[skill_md_.IsBig(lv) ? Layer.Ditail5Size : Layer.Ditail4Size];
        detail_area_.Add(plate_.Ae, size.W, size.H);
        ae_child_.Play();
        ShowPrice();
    }

    private void ShowPrice()
    {
        var cost = Seal.SealSkill?.NextCost;
        lack_item_ = false;
        var cell = 0;
        for (var i = 0; i < cells_.Length; i++)
        {
            if (cost?.ItemId(i) > 0)
            {
                lack_item_ |= !cells_[cell++].ShowPrice(cost.ItemId(i), cost.Quantity(i));
            }
        }
        for (; cell < cells_.Length; cell++)
        {
            cells_[cell].ShowNothing();
        }
        var credit = cost?.credit ?? 0;
        lack_credit_ = UserData.Player.Credit < credit;
        ae_child_[Panel.TextCost].String = GameUtil.Amount(credit, lack_credit_);
        ae_child_[Panel.TextMax].Visible = cost == null;
        ae_child_[Panel.MaxBand].Visible = cost == null;
        ae_child_[Panel.SkillButtonHold].Visible = cost == null || lack_credit_ || lack_item_;
        ae_child_[Panel.SkillBadge].Visible = !ae_child_[Panel.SkillButtonHold].Visible;
    }

    private void OnSkillUp(Network.ApiSealSkillLvUp.ResultData result)
    {
        UserData.SetData(result.reduce);
        var before = (SealData)Seal.Clone();
        Seal.AddSkill(result.skill);
        Press();
        StatusUpText_Start(before, Seal);
        FloatEffects(skill_md_.SkillMd, before.SealSkill!.Lv, Seal.SealSkill!.Lv, plate_.Ae.X, plate_.Ae.Y + GAINS_ABOVE);
        parent_.UpdateBadge();
        Setup();
        state_ = State.Main;
    }
}
