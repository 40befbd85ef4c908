/*
 * Turns pulls and button taps into a whole level from 0 to 10 and stores it, as a fraction of 1,
 * both in the saved options and in the player of its kind of sound. Init puts the row into a
 * layer, and Play reads the stored volume back into vol_. After that Update reads the input and
 * passes each wish to Set, which clamps it and acts only on a real change. CheckSound gives the
 * sample to judge by.
 */
using System.Globalization;

/// <summary>A volume in eleven levels, set by pulling or by buttons; it lets hear how loud that is.</summary>
public sealed class ConfigVolumeSlider : IPart
{
    public const int MAX_VOL = 10;

    private const Id.Voice FALLBACK_VOICE = (Id.Voice)703;

    private readonly Layers layers_;
    private readonly eSoundType type_;
    private int vol_;
    private bool drag_;
    /// <summary>
    /// The level at which the pull began. Update counts steps from here and not from the last
    /// frame, so rounding doesn't add up.
    /// </summary>
    private int drag_start_vol_;

    /// <param name="layers">Its row.</param>
    /// <param name="type">What it sets.</param>
    public ConfigVolumeSlider(in Layers layers, eSoundType type)
    {
        (layers_, type_) = (layers, type);
        Ae = Loader.AePlayer.LoadAsync(layers.Ae, [Loader.Atlas.LoadAsync(layers.Atlas), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        Ae.UnscaleTime = true;      // a battle stands still behind it
    }

    public enum eSoundType
    {
        Bgm,
        Se,
        Voice,
    }

    public Qx.AePlayer Ae { get; }

    public bool Ready => Qx.Loadable.AllReady(Ae);

    private static OptionData Option => SaveLoad.Data.Option;

    /// <summary>The home card's own greeting, or that of the same person on another card.</summary>
    private static Id.Voice ValumeChangeVoice
    {
        get
        {
            var home = UserData.Player.HomeCard;
            // An own entry of 0 also ends the search, and CheckSound then stays silent. Only a
            // missing or negative one leads on to other cards.
            if (MasterData.CharaVoice[home] is { titlecall: >= 0 } own)
            {
                return own.titlecall;
            }
            var chara = MasterData.Card.ContainsKey(home) ? MasterData.Card[home].chara : -1;
            // A card without a voice entry counts as 0 and is passed over like any value not above
            // 0. If no card of the same chara is left, the fallback is taken.
            return MasterData.Card.Values.Where(card => card.chara == chara).Select(static card => MasterData.CharaVoice[card.id]?.titlecall ?? 0)
                .FirstOrDefault(static voice => voice > 0, FALLBACK_VOICE);
        }
    }

    private float Volume
    {
        get => type_ switch { eSoundType.Bgm => Option.BgmVolume, eSoundType.Se => Option.SeVolume, _ => Option.VoiceVolume };
        set
        {
            switch (type_)
            {
                case eSoundType.Bgm:
                    // One chain sets the player, which is heard now, and the option, which Play
                    // reads back next time. The two must not drift apart.
                    Option.BgmVolume = Sound.Bgm.Volume = value;
                    break;
                case eSoundType.Se:
                    Option.SeVolume = Sound.Se.Volume = value;
                    break;
                case eSoundType.Voice:
                    Option.VoiceVolume = Sound.Voice.Volume = value;
                    break;
            }
        }
    }

    /// <summary>Stands where this layer is.</summary>
    public void Init(Qx.AeLayer place)
    {
        place.AePlayer = Ae;
        Ae[layers_.Title].String = MasterData.TextSystem[type_ switch
        {
            eSoundType.Bgm => Id.SYSTEM_TEXT.CONFIG_VOLUME_BGM,
            eSoundType.Se => Id.SYSTEM_TEXT.CONFIG_VOLUME_SE,
            _ => Id.SYSTEM_TEXT.CONFIG_VOLUME_VOICE,
        }];
    }

    /// <summary>Shows the stored level.</summary>
    public void Play()
    {
        drag_ = false;      // one that the last way out cut off
        // The cast cuts off decimals, and a stored fraction may lie just under its level:
        // 0.6999999 times 10 would become 6. The added 0.01 lifts it to 7.
        vol_ = (int)(Volume * MAX_VOL + 0.01f);
        Show();
    }

    public void Stop() => Ae.Stop();

    public void Update()
    {
        if (Ae[layers_.Area].Edge)
        {
            (drag_, drag_start_vol_) = (true, vol_);
        }
        // Comes before the pull is followed, so letting go ends it and sounds the sample once, at
        // the level that the earlier frames have set.
        if (drag_ && !Qx.Touch.Push(0))
        {
            drag_ = false;
            CheckSound();
        }
        if (drag_)
        {
            // Eleven levels share the width. With a width of 220 a step is 20, so a pull of 50 to
            // the right from level 4 gives 4 + 2 = 6. The cast cuts towards zero, so less than a
            // whole step changes nothing either way.
            var step = Ae[layers_.Area].W / (MAX_VOL + 1);
            Set(drag_start_vol_ + (int)((Qx.Touch.X(0) - Qx.Touch.StartX(0)) / step));
            // While a pull lasts, the buttons aren't asked.
            return;
        }
        // The first button tapped in this order wins, and null means none. Plus at 10 asks for 11,
        // which Set clamps back to 10; the sample sounds all the same.
        int? chosen = Ae[layers_.Plus].Tap ? vol_ + 1 : Ae[layers_.Minus].Tap ? vol_ - 1 : Ae[layers_.Max].Tap ? MAX_VOL : Ae[layers_.Min].Tap ? 0 : null;
        if (chosen != null)
        {
            CheckSound();       // it takes on the new volume while it sounds
            Set(chosen.Value);
        }
    }

    public void Delete() => Ae.Delete();

    private void Set(int level)
    {
        level = Math.Clamp(level, 0, MAX_VOL);
        // A resting finger asks for the same level again and again; without this test the options
        // would be written and the animation started anew each time.
        if (level != vol_)
        {
            vol_ = level;
            Volume = level * 0.1f;
            Show();
        }
    }

    private void Show()
    {
        Ae.Play("Level" + vol_.ToString(CultureInfo.InvariantCulture), null);
        Ae[layers_.Number].String = vol_.ToString(CultureInfo.InvariantCulture);
    }

    private void CheckSound()
    {
        if (type_ != eSoundType.Voice)
        {
            Sound.Se.Play(0, Id.Se.SE_004_Tap);
        }
        else if (ValumeChangeVoice is var voice and > 0)
        {
            Sound.Voice.Play(0, voice);
        }
    }

    /// <summary>A row's animation, with a section for each level, and its layers.</summary>
    public readonly record struct Layers(Id.Ae Ae, Id.Atlas Atlas, int Area, int Min, int Max, int Minus, int Plus, int Number, int Title);
}
