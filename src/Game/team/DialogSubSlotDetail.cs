using QxUtil;
using static Id.SYSTEM_TEXT;
using Frame = AeId.FormDialogDitail;
using Sheet = AeId.FormDialogInfo;

/// <summary>What a card or a seal gives when it sits in a sub slot: the values that it adds, and its skill.</summary>
public sealed class DialogSubSlotDetail : DialogBase
{
    private static readonly int SEAL_FRAME = AtlasId.CardInfo.CardFrame_0003;
    private static readonly int[] STAR = [Frame.Star1, Frame.Star2, Frame.Star3, Frame.Star4, Frame.Star5];

    private readonly ISubSlot sub_;
    private readonly SealData? seal_;
    private readonly CardData? card_;
    private readonly bool is_own_;
    private readonly Qx.AePlayer ae_child_;
    private readonly SkillPlate plate_;
    private readonly AeScrollArea detail_area_;
    private bool is_resting_ = true;        // the finger that opened the dialog is still down

    /// <summary>Of the player's own.</summary>
    public DialogSubSlotDetail(ISubSlot sub, Action? end_action)
        : this(sub, sub as CardData, sub as SealData, is_own: true, end_action)
    {
    }

    /// <summary>Of somebody else's support; it must hold something.</summary>
    public DialogSubSlotDetail(SupportSubSlotData sub, Action? end_action)
        : this(sub.Instance!, sub.Card, sub.Seal, is_own: false, end_action)
    {
    }

    private DialogSubSlotDetail(ISubSlot sub, CardData? card, SealData? seal, bool is_own, Action? end_action)
        : base(end_action, end_action)
    {
        (sub_, card_, seal_, is_own_) = (sub, card, seal, is_own);
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(Id.Ae.FormDialogDitail);
        ae_child_ = Part(Id.Ae.FormDialogInfo);
        plate_ = Own(new SkillPlate());
        detail_area_ = List<AeScrollArea>("SubSlotDetailArea");
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    public override void Delete()
    {
        base.Delete();
        if (detail_area_.Node.Alive)
        {
            detail_area_.Clear();
        }
    }

    protected override void DispIn()
    {
        base.DispIn();
        Setup();
    }

    protected override void UpdateUI()
    {
        if (is_resting_)
        {
            is_resting_ = Qx.Touch.Push(0);
        }
        else if (is_own_ && seal_ != null && ae_[Frame.Lock].Tap)
        {
            seal_.Lock = !seal_.Lock;
            CallApi.ApiSealFavorite(seal_.UID, seal_.Lock, ShowLock);
        }
        else if (ae_[Frame.LoupeButton].Tap)
        {
            ShowPicture();
        }
        else if (GameUtil.DisplayTap && !ae_[Frame.FrmNaka].Tap)
        {
            Close(false);
        }
    }

    private void Setup()
    {
        ae_[Frame.Black].Visible = false;
        ae_child_.Play();
        ae_child_.UpdatePos();
        ae_child_[Sheet.DialogDitailArea] = new Qx.AeLayerAe(plate_.Ae);
        detail_area_.Init(ae_, Frame.FormInfoArea, Frame.ScrollBarArea);
        detail_area_.Clear();
        detail_area_.Add(ae_child_, ae_child_[Sheet.ListSize].W, ae_child_[Sheet.ListSize].H);
        detail_area_.ResetScrollPosition();
        if (card_ != null)
        {
            ShowItem(card_.Md.card, card_.Md.name, CardInfoPanel.FRAME[(int)card_.Md.Rarity]);
            ShowSkill(MasterData.CardSkill.GetSubSkill(card_.CardId)?.SkillMd, false);
        }
        else if (seal_ != null)
        {
            ShowItem((Id.Atlas)seal_.Md.icon_status, seal_.Md.name, SEAL_FRAME);
            ShowSkill(MasterData.SealSkill.GetSubSkill(seal_.SealId)?.SkillMd, true);
        }
        ShowLock();
        ShowValues();
        IconUtil.ShowStars(ae_, STAR, sub_.Rank);
    }

    private void ShowPicture()
        => _ = seal_ != null ? new DialogSealViewer(seal_.SealId, null) : (PictureViewer)new DialogCardViewer(card_!.CardId, card_.Rank, null, Qx.Layer.CARD);

    private void ShowItem(Id.Atlas picture, string name, int frame)
    {
        IconUtil.IconTaskSet(ae_[Frame.Card], Loader.Atlas.LoadAsync(picture), false);
        ae_[Frame.Frame].Texture = atlas_[frame];
        ae_[Frame.TextName].String = name;
    }

    /// <summary>One that the item has not learned yet is toned down.</summary>
    private void ShowSkill(IMasterItem? later, bool is_seal)
    {
        var skill = sub_.SubSkill;
        if ((skill?.SkillMd ?? later) is not { } item)
        {
            return;
        }
        plate_.Show(item, skill?.Lv ?? 1, is_seal, is_toned: skill == null);
    }

    private void ShowLock()
    {
        if (ae_ == null)
        {
            return;     // the answer came after the end
        }
        ae_[Frame.Lock].Visible = is_own_ && seal_ != null;
        ae_[Frame.Lock].Texture = atlas_[seal_ is { Lock: true } ? AtlasId.CardInfo.LockOn : AtlasId.CardInfo.LockOff];
    }

    private void ShowValues()
    {
        ae_child_[Sheet.TextLv].String = sub_.Lv.ToComma();
        Show(Sheet.TextHp, sub_.SubHp, sub_.DispSubHp);
        Show(Sheet.TextPowerNormal, sub_.SubAtk, sub_.DispSubAtk);
        Show(Sheet.TextPowerSkill, sub_.SubSkillAtk, sub_.DispSubSkillAtk);
        Show(Sheet.TextGuardNormal, sub_.SubDef, sub_.DispSubDef);
        Show(Sheet.TextGuardSkill, sub_.SubSkillDef, sub_.DispSubSkillDef);
        Show(Sheet.TextResistBlow, sub_.SubResistHit, sub_.DispSubResistHit);
        Show(Sheet.TextResistSlash, sub_.SubResistSlash, sub_.DispSubResistSlash);
        Show(Sheet.TextResistPoke, sub_.SubResistThrust, sub_.DispSubResistThrust);
        Show(Sheet.TextResistSpecial, sub_.SubResistSpecial, sub_.DispSubResistSpecial);
    }

    private void Show(int layer, int base_value, int value)
        => ae_child_[layer].String = base_value < 1 ? "0" : GameUtil.Text(COM_POSITIVE_COL, "+" + value.ToComma());
}
