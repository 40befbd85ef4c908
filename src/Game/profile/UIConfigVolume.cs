using static AeId.OptionVolume;
using Slider = AeId.OptionVolumeSlider;

/// <summary>The options' pane for what is heard.</summary>
public sealed class UIConfigVolume : UIBaseInOut
{
    private static readonly ConfigVolumeSlider.Layers SLIDER = new(
        Id.Ae.OptionVolumeSlider, Id.Atlas.Option, Slider.SliderArea, Slider.MinButton, Slider.MaxButton, Slider.MinusButton, Slider.PlusButton, Slider.TextNum, Slider.TextIndex);

    private static readonly int[] PLACES = [BgmArea, SeArea, VoiceArea];        // by kind of sound

    private ConfigVolumeSlider[] sliders_ = [];

    private static OptionData Option => SaveLoad.Data.Option;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Option);
        ae_ = Part(Id.Ae.OptionVolume);
        sliders_ = Array.ConvertAll(Enum.GetValues<ConfigVolumeSlider.eSoundType>(), type => Own(new ConfigVolumeSlider(SLIDER, type)));
    }

    public override void Init()
    {
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CONFIG_VOLUME_TITLE];
        ae_[TextMute].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CONFIG_VOLUME_MUTE];
        for (var i = 0; i < PLACES.Length; i++)
        {
            sliders_[i].Init(ae_[PLACES[i]]);
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_[MuteCheck].Visible = Option.Mute;
        Array.ForEach(sliders_, static slider => slider.Play());
    }

    public override void DispStop()
    {
        base.DispStop();
        Array.ForEach(sliders_, static slider => slider.Stop());
    }

    protected override void UpdateUI()
    {
        Array.ForEach(sliders_, static slider => slider.Update());
        if (ae_[MuteCheckArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Option.Mute = ae_[MuteCheck].Visible = !Option.Mute;
            Sound.System.Volume = Option.Mute ? 0 : 1;
        }
    }
}
