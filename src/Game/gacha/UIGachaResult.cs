using Engine;
using QxUtil;
using static AeId.GachaResult;
using static Id.SYSTEM_TEXT;
using Cell = AeId.GachaResultCardCell;

/// <summary>What a draw brought: the cards lie on a cloth, those known already as torn paper with their fragments.</summary>
public sealed class UIGachaResult : UITitled
{
    private const float BONUS_SECONDS = 0.5f;       // since the screen began to come in
    private const float TUTORIAL_SECONDS = 2;
    private const float SINGLE = 1.9f, FINEST = 1.14f;      // how much larger a card is that lies there alone, and an SSR among others

    private static readonly int[] CARD_LAYER = [CardArea1, CardArea2, CardArea3, CardArea4, CardArea5, CardArea6, CardArea7, CardArea8, CardArea9, CardArea10];
    private static readonly int[] SHINE = [Shine1, Shine2, Shine3];
    private static readonly int[] FRAME = [AtlasId.Gacha.FrameR, AtlasId.Gacha.FrameSr, AtlasId.Gacha.FrameSsr];        // by CardRarity

    private Qx.AePlayer[] ae_cards_ = [];
    private bool is_tutorial_;
    private double tell_time_;          // of the clock
    private Action? tell_;

    private static GachaLotteryResultData Result => UserData.GachaResult;

    private static GachaData Gacha => UserData.Gacha[Result.GachaId];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Gacha);
        ae_ = Part(Id.Ae.GachaResult);
        ae_title_ = Part(Id.Ae.GachaTitle);
        ae_cards_ = Array.ConvertAll(CARD_LAYER, _ => Part(Id.Ae.GachaResultCardCell));
    }

    public override void Delete()
    {
        base.Delete();
        ae_cards_ = [];
    }

    public override void Init()
    {
        ae_[TextNote].String = MasterData.TextSystem[GACHA_RESULT_NOTICE];
        foreach (var area in (ReadOnlySpan<int>)[SingleArea, .. CARD_LAYER])
        {
            ((Qx.AeLayerAe)ae_[area]).ScaleFit = false;
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        var (gacha, button) = (Gacha, Gacha.Btns[Result.BtnIdx]);
        Home.ChangeCurrency(gacha.GachaId);
        is_tutorial_ = UserData.Gacha.IsTutotial;
        (UserData.Gacha.IsTutotial, UserData.Gacha.JumpGachaId) = (false, is_tutorial_ ? -1 : gacha.GachaId);
        var is_again = gacha.IsActive && !button.IsDisable && button.CurType == Result.BeforeCurrency && gacha.Md.type != Id.GACHA_TYPE.STEPUP;
        ae_[RetryButton].Visible = ae_[TopButton].Visible = is_again;
        ae_[CenterButton].Visible = !is_again;
        ae_[HomeButton].Visible = is_tutorial_;
        ae_[TextPt].String = gacha.Md.type == Id.GACHA_TYPE.PICKUP ? GameUtil.Text(GACHA_RESLUT_EXCHANGE_PT, gacha.GachaPt, gacha.GachaPt - Result.BeforeGachaPt) : "";
        Array.ForEach(SHINE, shine => ae_[shine].Visible = false);
        ae_[Shine].Visible = Result.IsSingle && Result.Card[0] is { IsSSR: true, IsNew: true };
        ae_.UpdatePos();
        for (var (i, shines) = (0, 0); i < CARD_LAYER.Length; i++)
        {
            var (card, place) = (Result.Card[i], ae_[CARD_LAYER[i]]);
            ae_cards_[i].Stop();
            ae_cards_[i].Scale = new(Result.IsSingle ? SINGLE : card.IsSSR ? FINEST : 1);
            place.AePlayer = Result.IsSingle ? null : ae_cards_[i];
            if (!card.IsEmpty)
            {
                Fill(ae_cards_[i], card);
            }
            if (card is { IsSSR: true, IsNew: true } && !Result.IsSingle && shines < SHINE.Length)
            {
                ae_[SHINE[shines]].Visible = true;
                ae_[SHINE[shines++]].StandAt(place.X + place.W / 2, place.Y + place.H / 2);
            }
        }
        ae_[SingleArea].AePlayer = Result.IsSingle ? ae_cards_[0] : null;
        if (Result.Bonus is { Length: > 0 } bonus)
        {
            (tell_time_, tell_) = (Clock.Time + BONUS_SECONDS, () => _ = new DialogPresentSend(bonus, Teach));
        }
        else
        {
            Teach();
        }
    }

    protected override void UpdateUI()
    {
        Home.HomeEnable &= !is_tutorial_;
        if (tell_ != null)
        {
            if (Clock.Time >= tell_time_)
            {
                var tell = tell_;
                tell_ = null;
                tell();
            }
        }
        else if (ae_[RetryButton].Tap)
        {
            GachaDraw.Ask(Gacha, Result.BtnIdx);
        }
        else if (ae_[HomeButton].Tap || ae_[TopButton].Tap || ae_[CenterButton].Tap || ae_title_[AeId.GachaTitle.BackButton].Tap)
        {
            Leave();
        }
        else
        {
            FindLongTap();
        }
    }

    protected override void Leave()
    {
        if (is_tutorial_)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Qx.SceneManager.BaseScene.ChangeScene(GameScene.Home);
            return;
        }
        Go(Home.SubScene.Gacha);
    }

    private void Teach()
    {
        if (is_tutorial_)
        {
            (tell_time_, tell_) = (Clock.Time + TUTORIAL_SECONDS, static () => _ = new TutorialDialogFlow(Id.TUTORIAL_ID.TUTORIAL_GACHA, null));
        }
    }

    private void FindLongTap()
    {
        for (var i = 0; i < ae_cards_.Length && !Result.Card[i].IsEmpty; i++)
        {
            if (ae_cards_[i][Cell.Card].LongTap)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                var card = Result.Card[i];
                if (card.ItemId >= 1)
                {
                    ItemPop.Open(null, card.ItemId, -1);
                }
                else
                {
                    _ = new DialogCardDetail(UserData.Card.GetByCardId(card.CardId)!, null, is_sup: false);
                }
                return;
            }
        }
    }

    private void Fill(Qx.AePlayer ae, GachaResultCard card)
    {
        var row = MasterData.Card[card.CardId];
        IconUtil.IconTaskSet(ae[Cell.Card], Loader.Atlas.LoadAsync(row.gacha), false);
        ae[Cell.CardFrame].Texture = atlas_[FRAME[(int)row.Rarity]];
        ae[Cell.New].Visible = ae[Cell.TagRole].Visible = card.IsNew;
        ae[Cell.Tonedown].Visible = ae[Cell.Obi].Visible = ae[Cell.Icon].Visible = ae[Cell.TagKakera].Visible = !card.IsNew;
        ae[Cell.TextNum].String = "";
        if (card.ItemId >= 1)
        {
            IconUtil.IconTaskSet(ae[Cell.Icon], Loader.Atlas.LoadAsync(MasterData.Items[card.ItemId].Icon), false);
            ae[Cell.TextNum].String = GameUtil.Text(GACHA_RESLUT_KAKERA_NUM, card.ItemNum);
        }
        ae.Play();
    }
}
