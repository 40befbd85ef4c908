using QxUtil;

/// <summary>A page of the card growth screen: shows the card's picture and its living figure, and takes one kind of step with it.</summary>
/// <param name="ae">The page's animation.</param>
/// <param name="r_spine">The card's figure, which the screen brings. It stands behind the page, so that windows cover it.</param>
/// <param name="status">The screen's floating texts.</param>
/// <param name="parent">The screen.</param>
public abstract class CardStrengthBase(Id.Ae ae, ReplaceableObject r_spine, StatusUpText status, UICardStrength parent) : StrengthBase<CardData>(ae, status)
{
    private const float GAINS_BESIDE = 200;
    private const float GAINS_ABOVE = 50;

    private Sound.Player? voice_;
    private bool is_held_;      // nobody may leave now
    private bool is_placed_;

    public CardData Card { get; protected set; } = null!;       // Start sets it

    /// <summary>Where the figure stands.</summary>
    protected abstract int FigureLayer { get; }

    /// <summary>How much room it takes: gains rise beside it.</summary>
    protected abstract int SpineLayer { get; }

    protected abstract int FrameLayer { get; }

    protected ReplaceableObject r_spine_ => r_spine;

    protected UICardStrength parent_ => parent;

    public override void Start(CardData card)
    {
        base.Start(card);
        ae_.Play();
        (Card, voice_, is_placed_) = (card, null, false);
        if (ae_[IconLayer] is not AeLayerKiraCard picture)
        {
            ae_[IconLayer] = picture = new AeLayerKiraCard();
        }
        IconUtil.IconTaskSet(picture, Loader.Atlas.LoadAsync(card.Md.card), false);
        parent.SetKiraCard(picture);
        ae_[FrameLayer].Texture = atlas_[CardInfoPanel.FRAME[(int)card.Md.Rarity]];
    }

    /// <summary>The screen waits for the figure before it steps the page.</summary>
    public override void UpdateMain()
    {
        var place = ae_[FigureLayer];
        if (!is_placed_)
        {
            ae_.UpdatePos();
            r_spine.Stand(place.X, place.Y - place.H / 2, ae_.Scale.X);
            is_placed_ = true;
        }
        r_spine.KeepNear(place.X);
        base.UpdateMain();
    }

    public override void End()
    {
        base.End();
        Release();
    }

    public override void Delete()
    {
        base.Delete();
        Release();
    }

    protected static int DiffStatus(CardStatus stats, CardData before, CardData after) => Math.Max(0, Value(stats, after) - Value(stats, before));

    protected static float DiffStatusFloat(CardStatus stats, CardData before, CardData after) => Math.Max(0, Rate(stats, after) - Rate(stats, before));

    /// <summary>Tells what the step from one state of the card to the other has gained.</summary>
    /// <param name="before">The one state.</param>
    /// <param name="after">The other.</param>
    protected void StatusUpText_Start(CardData before, CardData after)
    {
        FloatCombat(after.CombatPower - before.CombatPower);
        var place = ae_[SpineLayer];
        var (x, y) = (place.X + GAINS_BESIDE, place.Y + place.H + GAINS_ABOVE);
        var delay = FloatStats(status => DiffStatus(status, before, after), x, y);
        delay = FloatPercent(CardStatus.NormalCritical, DiffStatusFloat(CardStatus.NormalCritical, before, after), x, y, delay);
        FloatPercent(CardStatus.SkillCritical, DiffStatusFloat(CardStatus.SkillCritical, before, after), x, y, delay);
    }

    /// <summary>Once a frame after a step that leads to more: touches wait until its gains have been told.</summary>
    /// <returns>They have.</returns>
    protected bool AwaitGains()
    {
        is_held_ = stats_text_.IsActive;
        Qx.Touch.Enable = !is_held_;
        return !is_held_;
    }

    /// <summary>Sound, voice and a blow of the figure for a step that was taken.</summary>
    /// <param name="line">What the voice says.</param>
    /// <param name="by_hand">Such steps may follow each other faster than blows.</param>
    protected void Cheer(OutGameVoice line, bool by_hand = false)
    {
        Chime();
        if (voice_ is not { Playing: true })
        {
            voice_ = SoundUtil.VoicePlay(Card.CardId, line);
        }
        r_spine.Strike(finishes: by_hand);
    }

    private void Release() => (Qx.Touch.Enable, is_held_) = (Qx.Touch.Enable || is_held_, false);

    private static int Value(CardStatus stats, CardData card) => stats switch
    {
        CardStatus.Combat => card.CombatPower,
        CardStatus.Hp => card.DispHp,
        CardStatus.Atk => card.DispAtk,
        CardStatus.SkillAtk => card.DispSkillAtk,
        CardStatus.Def => card.DispDef,
        CardStatus.SkillDef => card.DispSkillDef,
        _ => 0,
    };

    private static float Rate(CardStatus stats, CardData card) => stats switch
    {
        CardStatus.NormalCritical => card.DispCritical,
        CardStatus.SkillCritical => card.DispSkillCritical,
        _ => 0,
    };
}
