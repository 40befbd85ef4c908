using QxUtil;
using static Id.SYSTEM_TEXT;
using Button = AeId.GachaTopButton;
using Page = AeId.GachaTop;

/// <summary>
/// One lottery on the lottery screen: its draw buttons with their prices, its chances, and what its points buy. The screen lends the animations to
/// whichever page is shown.
/// </summary>
public abstract class GachaBase : UIBaseInOut
{
    /// <summary>Places of the draw buttons; fewer than four stand at the right.</summary>
    private static readonly int[] BTN_LAYER = [Page.Button4, Page.Button3, Page.Button2, Page.Button1];

    private static readonly Qx.ColorEx INK = 0x2B2C3CFF;

    protected GachaBase(int gacha_id, Qx.Atlas atlas) => (Gacha, atlas_) = (UserData.Gacha[gacha_id], atlas);

    public override bool Ready => true;

    public GachaData Gacha { get; }

    /// <summary>The one button of the first lottery.</summary>
    public bool TutorialTap => ae_[Page.Button1].Tap;

    /// <summary>Its cards can be seen before anything is drawn, and points buy one.</summary>
    protected virtual bool HasPickUp => false;

    private int First => BTN_LAYER.Length - Gacha.BtnCnt;

    public static GachaBase Create(int gacha_id, Qx.Atlas atlas) => MasterData.Gacha[gacha_id].type switch
    {
        Id.GACHA_TYPE.PICKUP => new GachaPickUp(gacha_id, atlas),
        Id.GACHA_TYPE.STEPUP => new GachaStepUp(gacha_id, atlas),
        _ => new GachaNormal(gacha_id, atlas),
    };

    public void Setup(Qx.AePlayer ae, Qx.AePlayer[] buttons)
    {
        ae_ = ae;
        ae[Page.TextName].String = Gacha.Md.name;
        ae[Page.TextTerm].String = Gacha.TermText;
        ae[Page.ObiTerm].Visible = Gacha.IsPeriod;
        ae[Page.CardInfoButton].Visible = ae[Page.ObiCardEx].Visible = ae[Page.CardExchangeButton].Visible = HasPickUp;
        ShowPoints();
        for (var i = 0; i < BTN_LAYER.Length; i++)
        {
            ae[BTN_LAYER[i]].AePlayer = i < First ? null : buttons[i - First];
            buttons[i].Stop();
        }
        for (var i = 0; i < Gacha.BtnCnt; i++)
        {
            ShowButton(Gacha.Btns[i], buttons[i], IsClosed(i));
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        SaveLoad.GachaNewFlagDown(Gacha.GachaId);
        SaveLoad.Save();
    }

    /// <summary>The animations were only lent.</summary>
    public override void Delete()
    {
        ae_ = null!;
        base.Delete();
    }

    protected override void UpdateUI()
    {
        if (Gacha.Md.type == Id.GACHA_TYPE.TUTORIAL_GACHA && !UserData.Flags[Id.FLAGS.TUTORIAL_GACHA])
        {
            return;     // the screen leads to the first draw of all
        }
        if (ae_[Page.GachaInfoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogWebView(MasterData.TextSystem[GACHA_DETAIL_TITLE], GameUtil.Text(URL_GACHA, Gacha.GachaId), null);
        }
        else if (ae_[Page.CardInfoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogCardDetailPickup(MasterData.GachaPickUp.GetPickupIds_ByGahcaId(Gacha.GachaId));
        }
        else if (ae_[Page.CardExchangeButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            OpenExchange();
        }
        else
        {
            FindDraw();
        }
    }

    /// <summary>It can't be drawn with now: its limit is reached, its turn hasn't come, or its tickets are used up.</summary>
    protected virtual bool IsClosed(int index) => Gacha.Btns[index].IsDisable;

    private void FindDraw()
    {
        for (var i = 0; i < Gacha.BtnCnt; i++)
        {
            if (!ae_[BTN_LAYER[First + i]].Tap)
            {
                continue;
            }
            if (IsClosed(i))
            {
                Sound.Se.Play(Id.Se.SE_003_Cancel);
            }
            else
            {
                GachaDraw.Ask(Gacha, i);
            }
            return;
        }
    }

    private void ShowPoints() => ae_[Page.TextPt].String = HasPickUp ? GameUtil.Text(GACHA_EXCHANGE_PT, Gacha.GachaPt.ToComma()) : "";

    private void ShowButton(GachaBtnData button, Qx.AePlayer ae, bool is_closed)
    {
        var md = button.Md;
        ae[Button.Icon].Texture = Fee.Get(atlas_, button.CurType);
        ae[Button.GachButton].Texture = atlas_[md.color switch
        {
            Id.GACHA_BTN_COLOR.RED => AtlasId.Gacha.BtnGachaRed,
            Id.GACHA_BTN_COLOR.ORANGE => AtlasId.Gacha.BtnGachaOrange,
            _ => AtlasId.Gacha.BtnGacha,
        }];
        ae[Button.GachButton].Visible = !is_closed;
        ae[Button.GachButtonHold].Visible = ae[Button.Lock].Visible = is_closed;
        ae[Button.TagPaid].Visible = button.IsPay;
        ae[Button.Tag].Visible = md.notice.Length > 0;
        ae[Button.Tag].Texture = atlas_[md.notice_tag != 0 ? AtlasId.Gacha.TagGacha2 : AtlasId.Gacha.TagGacha1];
        ae[Button.TextTag].String = md.notice;
        ae[Button.TextMain].String = md.caption;
        ae[Button.TextNum].String = button.Num.ToComma();
        ae[Button.TextMain].Color = ae[Button.TextNum].Color = md.color == Id.GACHA_BTN_COLOR.RED && !is_closed ? Qx.ColorEx.White : INK;
        ae.Play();
    }

    // ---- points buy a card

    private void OpenExchange() => _ = new DialogGachaExchange(Gacha, Confirm);

    private void Confirm(MasterGachaExchange.Items row)
        => _ = new DialogCardExchangeConfirm(
            MasterData.TextSystem[GACHA_EXCHANGE_CONFIRM_CAPTION], MasterData.TextSystem[GACHA_EXCHANGE_CONFIRM_MSG],
            UserData.Card.CheckHave(row.card) ? GameUtil.Text(GACHA_EXCHANGE_HELD, MasterData.Card[row.card].duplicate_quantity) : "",
            Id.ITEM_TYPES.ITEM, Gacha.Md.pt_item, Gacha.Md.pt_need, row.card, () => Exchange(row), OpenExchange);

    private void Exchange(MasterGachaExchange.Items row) => WebUtility.Connect(new Network.ApiGachaPointExchange(row.id), result =>
    {
        UserData.SetData(result.receive);
        UserData.SetData(result.reduce);
        _ = new DialogCardGet(row.card, ShowPoints, true, true);
    });
}

/// <summary>What is drawn from is always the same.</summary>
public sealed class GachaNormal(int gacha_id, Qx.Atlas atlas) : GachaBase(gacha_id, atlas);

/// <summary>Some cards can be looked at before, and bought with points. Those that are not all of their rarity come more often.</summary>
public sealed class GachaPickUp(int gacha_id, Qx.Atlas atlas) : GachaBase(gacha_id, atlas)
{
    protected override bool HasPickUp => true;
}

/// <summary>Its buttons are steps: one after the other.</summary>
public sealed class GachaStepUp(int gacha_id, Qx.Atlas atlas) : GachaBase(gacha_id, atlas)
{
    protected override bool IsClosed(int index) => index != Gacha.StepCnt || base.IsClosed(index);
}
