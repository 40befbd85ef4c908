using static AtlasId.Gacha;

/// <summary>Presents a card that the player has just won: out of white light, with its name and its voice.</summary>
public sealed class DialogCardGet : DialogBase
{
    private const float FADE_TIME = 0.3f;
    private const float VOICE_FADE = 0.5f;

    private static readonly int[] RARITY = [RarityR, RaritySr, RaritySsr];      // by CardRarity
    private static readonly int[] SPLENDOUR = [AeId.GachaOpenUpper.Halo, AeId.GachaOpenUpper.Ring, AeId.GachaOpenUpper.Flash, AeId.GachaOpenUpper.Leaf];     // of an SSR

    private readonly MasterCard.Items md_;
    private readonly bool fade_end_;
    private readonly Qx.Atlas chara_atlas_;
    private readonly Qx.AePlayer ae_upper_;
    private readonly Qx.AePlayer ae_bg_;
    private State state_ = State.Load;
    private bool is_leaving_;

    private enum State
    {
        None,
        Load,
        Main,
        End,
    }

    /// <param name="card_id">Of the master data.</param>
    /// <param name="end_action">When it has closed.</param>
    /// <param name="fade">The white light comes slowly; otherwise it is there at once.</param>
    /// <param name="fade_end">The white light goes at the end; otherwise it stays for what the caller shows next.</param>
    public DialogCardGet(int card_id, Action? end_action, bool fade, bool fade_end)
        : base(end_action, null)
    {
        (md_, fade_end_) = (MasterData.Card[card_id], fade_end);
        chara_atlas_ = Loader.Atlas.LoadAsync(md_.card_big);
        atlas_ = Borrow(Id.Atlas.Gacha);
        ae_ = Part(Id.Ae.GachaOpenBottom, atlas_);
        ae_upper_ = Part(Id.Ae.GachaOpenUpper, atlas_);
        ae_bg_ = Part(Id.Ae.GachaOpenCard, atlas_);
        LoaderScreen.Out(LoaderScreen.Mode.FadeW, fade ? FADE_TIME : 0);
    }

    /// <summary>Without its picture the card is still won.</summary>
    protected override bool Ready => chara_atlas_.Settled && base.Ready;

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    public override void Delete()
    {
        if (ae_ == null)
        {
            return;
        }
        base.Delete();
        Loader.Atlas.Clear(md_.card_big);
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
    }

    /// <summary>As if the player had tapped it, as soon as the card was seen.</summary>
    public void Leave() => is_leaving_ = true;

    /// <summary>The parts come in when the white light goes.</summary>
    protected override void DispIn() { }

    protected override void DispLoop() { }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Load when !LoaderScreen.IsBusy:
                LoaderScreen.In(LoaderScreen.Mode.FadeW, FADE_TIME);
                Present();
                state_ = State.Main;
                break;
            case State.Main when is_leaving_ || GameUtil.DisplayTap:
                if (!is_leaving_)
                {
                    Sound.Se.Play(Id.Se.SE_002_Decision);
                }
                LoaderScreen.Out(LoaderScreen.Mode.FadeW, FADE_TIME);
                state_ = State.End;
                break;
            case State.End when !LoaderScreen.IsBusy:
                Sound.Voice.Stop(VOICE_FADE);
                if (fade_end_)
                {
                    LoaderScreen.In(LoaderScreen.Mode.FadeW, FADE_TIME);
                }
                state_ = State.None;
                Done = true;
                break;
        }
    }

    protected override void Disp()
    {
        using var layer = Qx.Graphic.On(DispLayer);
        ae_bg_.Disp();
        ae_?.Disp();
        ae_upper_.Disp();
    }

    private void Present()
    {
        ae_bg_.Play();
        ae_.Play("In", "Loop");
        ae_upper_.Play("In", "Loop");
        ae_bg_[AeId.GachaOpenCard.GachaResultCard].Texture = chara_atlas_.Ready ? chara_atlas_[0] : null;
        ae_upper_[AeId.GachaOpenUpper.Rarity].Texture = atlas_[RARITY[(int)md_.Rarity]];
        Array.ForEach(SPLENDOUR, layer => ae_upper_[layer].Visible = md_.Rarity == CardRarity.SSR);
        ae_[AeId.GachaOpenBottom.TextName].String = md_.name;
        if (md_.Rarity == CardRarity.SSR)
        {
            Sound.Se.Play(Id.Se.SE_060_gacha_ssr);
        }
        SoundUtil.VoicePlay(md_.id, OutGameVoice.Get);
    }
}
