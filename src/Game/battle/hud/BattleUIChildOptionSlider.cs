using System.Globalization;
using static AeId.BattleMenuSlider;

/// <summary>A volume in eleven levels, set by pulling or by buttons; it lets hear how loud that is.</summary>
public sealed class BattleUIChildOptionSlider
{
    private const int MAX_VOL = 10;
    private const int FALLBACK_VOICE = 703;

    private readonly Qx.AePlayer ae_ = Loader.AePlayer.LoadAsync(Id.Ae.BattleMenuSlider, [Loader.Atlas.LoadAsync(Id.Atlas.Battle), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    private readonly Id.SYSTEM_TEXT title_;
    private readonly Action<float> on_change_value_;
    private int vol_;
    private bool drag_;
    private int drag_start_vol_;

    /// <param name="volume">0 to 1.</param>
    public BattleUIChildOptionSlider(Id.SYSTEM_TEXT title, float volume, Action<float> on_change_value)
    {
        (title_, vol_, on_change_value_) = (title, (int)(volume * MAX_VOL + 0.01f), on_change_value);
        ae_.UnscaleTime = true;
    }

    public bool IsVoice { get; init; }

    /// <summary>The home card's own greeting, or that of the same person on another card.</summary>
    private static Id.Voice Greeting
    {
        get
        {
            var home = UserData.Player.HomeCard;
            if (MasterData.CharaVoice[home] is { titlecall: >= 0 } own)
            {
                return own.titlecall;
            }
            var chara = MasterData.Card.ContainsKey(home) ? MasterData.Card[home].chara : -1;
            return MasterData.Card.Values.Where(card => card.chara == chara).Select(static card => MasterData.CharaVoice[card.id]?.titlecall ?? 0)
                .FirstOrDefault(static voice => voice > 0, (Id.Voice)FALLBACK_VOICE);
        }
    }

    public void Init(Qx.AeLayer place)
    {
        place.AePlayer = ae_;
        ae_[TextIndex].String = MasterData.TextSystem[title_];
    }

    /// <summary>Shows the level.</summary>
    public void Play()
    {
        ae_.Play(Level0 - vol_, -1);        // the sections count down
        ae_[TextNum].String = vol_.ToString(CultureInfo.InvariantCulture);
    }

    public void Update()
    {
        if (ae_[SliderArea].Edge)
        {
            (drag_, drag_start_vol_) = (true, vol_);
        }
        if (drag_ && !Qx.Touch.Push(0))
        {
            drag_ = false;
            PlaySample();
        }
        if (drag_)
        {
            var step = ae_[SliderArea].W / (MAX_VOL + 1);
            var level = Math.Clamp(drag_start_vol_ + (int)((Qx.Touch.X(0) - Qx.Touch.StartX(0)) / step), 0, MAX_VOL);
            if (level != vol_)
            {
                Set(level);
            }
            return;
        }
        int? chosen = ae_[PlusButton].Tap ? Math.Min(MAX_VOL, vol_ + 1) : ae_[MinusButton].Tap ? Math.Max(0, vol_ - 1) : ae_[MaxButton].Tap ? MAX_VOL : ae_[MinButton].Tap ? 0 : null;
        if (chosen != null)
        {
            Set(chosen.Value);
            PlaySample();
        }
    }

    public void Delete() => ae_.Delete();

    private void Set(int level)
    {
        vol_ = level;
        on_change_value_(level * 0.1f);
        Play();
    }

    private void PlaySample()
    {
        if (!IsVoice)
        {
            Sound.Se.Play(0, Id.Se.SE_004_Tap);
        }
        else if (Greeting is var voice and > 0)
        {
            Sound.Voice.Play(0, voice);
        }
    }
}
