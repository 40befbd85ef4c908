using System.Numerics;
using Engine;
using Card = AeId.GachaOpen;
using Sky = AeId.Gacha01;
using Ten = AeId.Gacha10;

/// <summary>
/// Plays a draw that the server has decided. A drop of ink waits over white paper; it falls, the brush pulls, and the sky of the best card soaks into
/// the stroke. Then everybody who was drawn rises from the ink and cuts the paper open, each in their own way, under their own sky. Whoever skips
/// still meets a new SSR card.
/// </summary>
public sealed class Gacha : GameBaseScene
{
    private const float FLASH_SECONDS = 1;
    private const float CATCH_SECONDS = 0.5f;
    private const float FIGURE_DEPTH = CardInfoPanel.OVER_SCREEN;
    private const float FIGURE_SIZE = 1.2f;     // of the usual size of figures in menus
    private const float FLOOR = -392;

    // frames of the animations
    private const int GLARE = 24;       // at the end of the sky
    private const int NEXT_DROP = 6;
    private const int FLASH = 132;
    private const int SPLASH = 132;
    private const int RISE = 192;
    private const int RISE_FRAMES = 22;
    private const int STRIKE = 271;
    private const int CUT = 293;

    private static readonly Qx.ColorEx PAPER = Qx.ColorEx.White;
    private static readonly Vector3 INK = new(0x24, 0x2A, 0x50);
    private static readonly Vector3 LIGHT = new(255);
    private static readonly int[] SCALE = [-12, -10, -7, -5, 0, 2, 5, 7, 12, 14];       // half tones, of the notes that all music here shares
    private static readonly int[] DROPS = [Ten.Drop1, Ten.Drop2, Ten.Drop3, Ten.Drop4, Ten.Drop5, Ten.Drop6, Ten.Drop7, Ten.Drop8, Ten.Drop9, Ten.Drop10];
    private static readonly int[] BLOTS = [Ten.Blot1, Ten.Blot2, Ten.Blot3, Ten.Blot4, Ten.Blot5, Ten.Blot6, Ten.Blot7, Ten.Blot8, Ten.Blot9, Ten.Blot10];
    private static readonly int[] VEINS = [Sky.Vein1, Sky.Vein2, Sky.Vein3];
    private static readonly int[] DROP_PICTURE = [AtlasId.Gacha.InkDrop, AtlasId.Gacha.VeinDrop, AtlasId.Gacha.GoldDrop];      // by CardRarity
    private static readonly int[] BLOT_PICTURE = [AtlasId.Gacha.InkBlot, AtlasId.Gacha.VeinBlot, AtlasId.Gacha.GoldBlot];
    private static readonly int[][] AURAS = [[Card.AuraWhite1, Card.AuraWhite2], [Card.AuraGold1, Card.AuraGold2], [Card.AuraRainbow1, Card.AuraRainbow2]];      // by CardRarity
    private static readonly Id.Atlas[] SKIES = [Id.Atlas.Home_HomeBg0001, Id.Atlas.HomeBg_TipsStoryBg, Id.Atlas.HomeBg_GachaResultBg];      // by Id.TIME - 1

    // a figure of ink gives no light: around a lantern it would be fog
    private static readonly Material ink_ = new(new Shader("Gacha/Ink", new ShaderPass { Fragment = "return vec4(texel.rgb, pow(texel.a, 1.0 / color.b)) * color;" }));

    private readonly ShatteredDisplayEffect shatter_ = new();
    private GachaResultCard[] cards_ = [];
    private ReplaceableObject[] figures_ = [];
    private Qx.Atlas atlas_ = null!;
    private Qx.Atlas[] skies_ = [];
    private Qx.AePlayer ae_sky_ = null!;
    private Qx.AePlayer ae_ten_ = null!;
    private Qx.AePlayer ae_card_ = null!;
    private Qx.AePlayer ae_flash_ = null!;
    private Qx.AePlayer ae_seal_ = null!;
    private Qx.AePlayer ae_check_ = null!;
    private Qx.AePlayer ae_skip_ = null!;
    private Node? camera_;
    private DialogCardGet? dialog_;
    private State state_;
    private int no_;                // of the card that opens
    private int frame_ = -1;        // the last one that was played
    private float catch_seconds_;
    private bool is_sealed_;        // the seal promises an SSR
    private bool is_skip_;

    private enum State
    {
        None,       // the game leaves
        Load,
        FadeIn,     // the loading cover turns white
        Drop,       // the drop waits for a tap
        Seal,
        Break,      // until the screen is caught
        Sky,
        Ten,
        White,      // whatever played is covered and put away
        Wait,       // for the next figure
        Card,
        Get,        // a card is presented
    }

    private GachaResultCard Now => cards_[no_];

    protected override void Start()
    {
        cards_ = [.. UserData.GachaResult.Card.TakeWhile(static card => !card.IsEmpty)];
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Gacha);
        skies_ = Array.ConvertAll(SKIES, static id => Loader.Atlas.LoadAsync(id));
        (ae_sky_, ae_ten_, ae_card_, ae_flash_) = (Load(Id.Ae.Gacha01), Load(Id.Ae.Gacha10), Load(Id.Ae.GachaOpen), Load(Id.Ae.GachaFlash));
        (ae_seal_, ae_check_, ae_skip_) = (Load(Id.Ae.GachaAuraRainbow), Load(Id.Ae.GachaCheck), Load(Id.Ae.GachaSkip));
        state_ = State.Load;
    }

    protected override void Destroyed()
    {
        shatter_.Delete();
        Array.ForEach(figures_, static figure => figure.ClearSpine(false));
        camera_?.Destroy();
        foreach (var ae in (ReadOnlySpan<Qx.AePlayer>)[ae_sky_, ae_ten_, ae_card_, ae_flash_, ae_seal_, ae_check_, ae_skip_])
        {
            ae.Delete();
        }
    }

    protected override void UpdateScene()
    {
        shatter_.Update();
        TakeSkip();
        switch (state_)
        {
            case State.Load when !Loader.System.Loading:
                Begin();
                break;
            case State.FadeIn when !Qx.Fade.Check():
                LoaderScreen.In(LoaderScreen.Mode.Screen, 0);
                ae_sky_.Play("In", "Loop");
                ae_skip_.Play("In", "Loop");
                state_ = State.Drop;
                break;
            case State.Drop when !ae_check_.Active:
                if (ae_sky_.Frame >= ae_sky_.GetMarkerData("Loop").StartFrame)
                {
                    Sound.Se.Play(Id.Se.SE_052_gacha_talk);
                    ae_check_.Play("In", "Loop");
                }
                break;
            case State.Drop when GameUtil.DisplayTap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                ae_check_.Stop();
                if (is_sealed_)
                {
                    PlayOnce(ae_seal_);
                    Sound.Se.Play(Id.Se.SE_061_gacha_omochikaeri);
                    Sound.Voice.Play(Id.Voice.sys_v_vGacha_0002);
                    state_ = State.Seal;
                }
                else
                {
                    Pull();
                }
                break;
            case State.Seal when ae_seal_.EndFrame:
                (state_, catch_seconds_) = (State.Break, CATCH_SECONDS);
                shatter_.StartCapture(Break);
                break;
            case State.Break when (catch_seconds_ -= Clock.DeltaTime) < 0:      // a window that nobody sees isn't drawn
                ae_seal_.Stop();
                Pull();
                break;
            case State.Sky:
                if (ae_sky_.EndFrame && cards_.Length > 1)
                {
                    LoaderScreen.In(LoaderScreen.Mode.FadeW);
                    (ae_sky_.Frame, ae_sky_.Pause) = (ae_sky_.Frame - GLARE, true);
                    PlayOnce(ae_ten_);
                    state_ = State.Ten;
                }
                else if (ae_sky_.EndFrame)
                {
                    PutAway();
                    GoOn();
                }
                break;
            case State.Ten:
                FallTen();
                break;
            case State.White when !LoaderScreen.IsBusy:
                PutAway();
                GoOn();
                break;
            case State.Wait when figures_[no_].Idle:
                Open();
                break;
            case State.Card:
                Perform();
                break;
        }
    }

    protected override void DispScene()
    {
        if (state_ == State.Load)
        {
            return;
        }
        Qx.Fig.Square.Disp(0, 0, Qx.Graphic.ScreenW, Qx.Graphic.ScreenH, PAPER);
        ae_sky_.Disp();
        ae_ten_.Disp();
        ae_card_.Disp();
        ae_seal_.Disp();
        ae_check_.Disp();
        using (Qx.Graphic.On(Qx.Layer.TOP))
        {
            shatter_.Disp();
            ae_flash_.Disp();
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_skip_.Disp();
    }

    private static Qx.AePlayer Load(Id.Ae id) => Loader.AePlayer.LoadAsync(id, Loader.Atlas.LoadAsync(Id.Atlas.Gacha));

    private void PlayOnce(Qx.AePlayer ae)
    {
        ae.Play();
        (ae.Loop, ae.Pause, frame_) = (false, false, -1);
    }

    /// <summary>The animation has come to that frame since it was asked last; it is asked once a step, or for frames in their order.</summary>
    private bool Passes(Qx.AePlayer ae, int frame)
    {
        if (frame_ >= frame || ae.Frame < frame)
        {
            return false;
        }
        frame_ = frame;
        return true;
    }

    private void Begin()
    {
        MasterData.SceneBgm.BgmPlay(Node.Name, null);
        camera_ = SpineCamera.Create(Qx.Layer.MAIN2_SPINE, FIGURE_DEPTH).Node;
        Graphics.Prepare(ink_);
        figures_ = Array.ConvertAll(cards_, static card =>
        {
            var figure = new ReplaceableObject();
            figure.LoadChara<SpineObject>(MasterData.Card[card.CardId].battle_spine);
            return figure;
        });
        var best = cards_.MaxBy(static card => MasterData.Card[card.CardId].rank)!;
        var is_special = best.IsSSR && Qx.Rand.Get(100) < MasterData.Constants[Id.CONSTANTS.GACHA_SSR_ENSHUTU];
        is_sealed_ = is_special && Qx.Rand.Get(2) == 0;
        var is_gold = is_special && !is_sealed_;
        ae_sky_[Sky.Sky].Texture = SkyOf(best);
        ae_sky_[Sky.Gold].Visible = is_gold;
        var is_veined = MasterData.Card[best.CardId].Rarity != CardRarity.R;
        Array.ForEach(VEINS, layer => ae_sky_[layer].Visible = is_veined);
        ae_sky_[Sky.Drop].Texture = atlas_[is_gold ? AtlasId.Gacha.GoldDrop : is_veined ? AtlasId.Gacha.VeinDrop : AtlasId.Gacha.InkDrop];
        ae_sky_[Sky.Mascot].Visible = Qx.Rand.Get(10) < MascotChance;
        for (var i = 0; i < cards_.Length; i++)
        {
            (ae_ten_[DROPS[i]].Texture, ae_ten_[BLOTS[i]].Texture) = InkOf(cards_[i]);
        }
        Qx.Fade.Out(LoaderScreen.FADE_SECONDS, PAPER);
        state_ = State.FadeIn;
    }

    /// <summary>In ten cases: a blot peeps in when there is somebody new.</summary>
    private int MascotChance => cards_.Length == 1 ? Now.IsNew ? 5 : 1 : Math.Min(5, cards_.Count(static card => card.IsNew));

    private Qx.Atlas.Texture SkyOf(GachaResultCard card) => skies_[(int)MasterData.Card[card.CardId].time - 1][0];

    /// <summary>A drop and where it fell: what comes out of it is known by its gold.</summary>
    private (Qx.Atlas.Texture Drop, Qx.Atlas.Texture Blot) InkOf(GachaResultCard card)
    {
        var rarity = (int)MasterData.Card[card.CardId].Rarity;
        return (atlas_[DROP_PICTURE[rarity]], atlas_[BLOT_PICTURE[rarity]]);
    }

    private void TakeSkip()
    {
        var enable = Qx.Touch.Enable;
        Qx.Touch.Enable = true;     // also while a card is presented
        var is_tapped = !is_skip_ && state_ is not (State.Load or State.None) && ae_skip_[AeId.GachaSkip.SkipButton].Tap;
        Qx.Touch.Enable = enable;
        if (!is_tapped)
        {
            return;
        }
        (is_skip_, ae_sky_.Pause) = (true, true);
        Sound.Se.Play(Id.Se.SE_002_Decision);
        ae_skip_.Play("Out", null);
        ae_skip_.LoopCount = 1;
        if (dialog_ != null)
        {
            dialog_.Leave();
        }
        else
        {
            Cover();
        }
    }

    /// <summary>The seal breaks the picture of itself; behind it the drop falls.</summary>
    private void Break()
    {
        if (state_ != State.Break)
        {
            return;
        }
        ae_seal_.Stop();
        shatter_.StartEffect(null);
        Pull();
    }

    private void Pull()
    {
        ae_sky_.Play("Out", null);
        (ae_sky_.Loop, frame_, state_) = (false, -1, State.Sky);
    }

    /// <summary>Ten drops rise like a scale.</summary>
    private void FallTen()
    {
        for (var i = 0; i < cards_.Length; i++)
        {
            if (Passes(ae_ten_, i * NEXT_DROP) && Sound.Se.Play(Id.Se.SE_055_gacha_kakeraSet) is { } sound)
            {
                sound.Pitch = MathF.Pow(2, SCALE[i] / 12f);
            }
        }
        if (Passes(ae_ten_, FLASH))
        {
            Sound.Se.Play(Id.Se.SE_057_gacha_allFlash);
            Cover(FLASH_SECONDS);
        }
    }

    private void Cover(float seconds = LoaderScreen.FADE_SECONDS)
    {
        LoaderScreen.Out(LoaderScreen.Mode.FadeW, seconds);
        state_ = State.White;
    }

    private void PutAway()
    {
        foreach (var ae in (ReadOnlySpan<Qx.AePlayer>)[ae_sky_, ae_ten_, ae_card_, ae_flash_, ae_seal_, ae_check_])
        {
            ae.Stop();
        }
        if (no_ < figures_.Length)
        {
            figures_[no_].Visible = false;
        }
    }

    /// <summary>To the next card that is shown, or to the result.</summary>
    private void GoOn()
    {
        while (no_ < cards_.Length && is_skip_ && !Now.IsSkipPerform)
        {
            no_++;
        }
        if (no_ < cards_.Length)
        {
            state_ = State.Wait;
            return;
        }
        state_ = State.None;
        ae_skip_.Stop();
        Qx.Fade.In(0);      // the paper below is as white
        Home.StartSubScene = Home.SubScene.GachaResult;
        ChangeScene("Home", LoaderScreen.Mode.Screen);
    }

    private void Open()
    {
        var row = MasterData.Card[Now.CardId];
        Loader.Atlas.LoadAsync(row.card_big);       // so that nobody waits for it when the card is presented
        for (var i = 0; i < AURAS.Length; i++)
        {
            Array.ForEach(AURAS[i], layer => ae_card_[layer].Visible = i == (int)row.Rarity);
        }
        ae_card_[Card.Sky].Texture = SkyOf(Now);
        (ae_card_[Card.Drop].Texture, ae_card_[Card.Puddle].Texture) = InkOf(Now);
        ae_card_.Flip = ae_flash_.Flip = no_ % 2 == 0 ? Qx.Flip.NORMAL : Qx.Flip.H;
        PlayOnce(ae_card_);
        LoaderScreen.In(LoaderScreen.Mode.FadeW);
        state_ = State.Card;
    }

    /// <summary>A drop gathers and falls; somebody rises from the ink, strikes, and stands there in colour. A tap calls them at once.</summary>
    private void Perform()
    {
        if (ae_card_.Frame < RISE && GameUtil.DisplayTap)
        {
            (ae_card_.Frame, frame_) = (RISE, SPLASH);
        }
        if (Passes(ae_card_, SPLASH))
        {
            Sound.Se.Play(Id.Se.SE_058_gacha_cardchange);
        }
        if (Passes(ae_card_, RISE))
        {
            figures_[no_].Stand(0, FLOOR, FIGURE_SIZE);
            if (figures_[no_].Spine is { } figure)
            {
                figure.FlipX = no_ % 2 != 0;
            }
        }
        if (Passes(ae_card_, STRIKE))
        {
            figures_[no_].Strike();
        }
        if (Passes(ae_card_, CUT))
        {
            Sound.Se.Play(Id.Se.SE_059_gacha_cardopen);
            ae_flash_.Play();
            ae_flash_.LoopCount = 1;
        }
        Pose();
        if (ae_card_.EndFrame)
        {
            state_ = State.Get;
            dialog_ = new DialogCardGet(Now.CardId, OnGot, fade: false, fade_end: false);
        }
    }

    /// <summary>Drawn out of the puddle like ink on a brush; the cut lets colour in.</summary>
    private void Pose()
    {
        if (figures_[no_].Spine is not { Ready: true, Trans: { } node } figure || ae_card_.Frame < RISE)
        {
            return;
        }
        var part = Math.Clamp((ae_card_.Frame - RISE) / (float)RISE_FRAMES, 0, 1);
        var size = MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.SPINE_SCALE] * FIGURE_SIZE;
        node.Scale = new Vector3(size * (1.5f - 0.5f * Tween.OutQuad(part)), size * MathF.Max(0.01f, Tween.OutBack(part)), size);
        var color = Vector3.Lerp(INK, LIGHT, Math.Clamp((ae_card_.Frame - CUT) / 10f, 0, 1));
        figure.Col = new Qx.ColorEx((byte)color.X, (byte)color.Y, (byte)color.Z, 255);
        figure.meshRenderer!.Material = ink_;
    }

    /// <summary>The white light of the presentation has stayed.</summary>
    private void OnGot()
    {
        dialog_ = null;
        PutAway();
        no_++;
        GoOn();
    }
}
