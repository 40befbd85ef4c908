using static AeId.BattleMenuOption;
using Slider = AeId.BattleMenuSlider;

/// <summary>Volumes, and when special moves are skipped. What is set here is saved with the battle's end.</summary>
public sealed class BattleUIChildOption : BattleUIPanel
{
    private static readonly (int Area, int Check, int Text, BattleConfig.SKIP_TYPE Skip)[] CHOICES =
    [
        (LimitCheckArea1, LimitCheck1, Text1, BattleConfig.SKIP_TYPE.ONCE),
        (LimitCheckArea2, LimitCheck2, Text2, BattleConfig.SKIP_TYPE.EVERY),
        (LimitCheckArea3, LimitCheck3, Text3, BattleConfig.SKIP_TYPE.NONE),
    ];

    private static readonly ConfigVolumeSlider.Layers SLIDER = new(
        Id.Ae.BattleMenuSlider, Id.Atlas.Battle, Slider.SliderArea, Slider.MinButton, Slider.MaxButton, Slider.MinusButton, Slider.PlusButton, Slider.TextNum, Slider.TextIndex);

    private readonly ConfigVolumeSlider[] sliders_;

    public BattleUIChildOption(Battle battle)
        : base(battle)
    {
        Ae = Load(Id.Ae.BattleMenuOption, unscaled: true);
        sliders_ = Array.ConvertAll(Enum.GetValues<ConfigVolumeSlider.eSoundType>(), static type => new ConfigVolumeSlider(SLIDER, type));
    }

    protected override (int In, int Loop, int Out) Sections => (In, Loop, Out);

    private static OptionData Option => SaveLoad.Data.Option;

    public override void Init()
    {
        var texts = MasterData.TextSystem;
        Ae[TextTitle].String = texts[Id.SYSTEM_TEXT.BATTLE_MENU_CONFIG];
        Ae[TextClose].String = texts[Id.SYSTEM_TEXT.COM_CLOSE];
        Ae[TextMute].String = texts[Id.SYSTEM_TEXT.CONFIG_VOLUME_MUTE];
        Ae[TextSistem].String = texts[Id.SYSTEM_TEXT.CONFIG_BATTLE_LIMIT_SKIP_CAUTION];
        Ae[Text1].String = texts[Id.SYSTEM_TEXT.CONFIG_BATTLE_LIMIT_SKIP_ONCE];
        Ae[Text2].String = texts[Id.SYSTEM_TEXT.CONFIG_BATTLE_LIMIT_SKIP_ON];
        Ae[Text3].String = texts[Id.SYSTEM_TEXT.CONFIG_BATTLE_LIMIT_SKIP_OFF];
        sliders_[0].Init(Ae[BgmArea]);
        sliders_[1].Init(Ae[SeArea]);
        sliders_[2].Init(Ae[VoiceArea]);
    }

    public override void Open(Action end_act)
    {
        base.Open(end_act);
        Ae[MuteCheck].Visible = Option.Mute;
        SetLimitCheck(SaveLoad.Data.Battle.SpecialSkip);
    }

    public override void Delete()
    {
        base.Delete();
        Array.ForEach(sliders_, static slider => slider.Delete());
    }

    protected override void Opened() => Array.ForEach(sliders_, static slider => slider.Play());

    protected override void UpdateMain()
    {
        Array.ForEach(sliders_, static slider => slider.Update());
        if (Ae[MuteCheckArea].Tap)
        {
            Option.Mute = Ae[MuteCheck].Visible = !Option.Mute;
            Sound.System.Volume = Option.Mute ? 0 : 1;
        }
        foreach (var (area, _, _, skip) in CHOICES)
        {
            if (Ae[area].Tap)
            {
                SetLimitCheck(skip);
            }
        }
        if (Ae[CloseButton].Tap)
        {
            Array.ForEach(sliders_, static slider => slider.Stop());
            Close();
        }
    }

    private void SetLimitCheck(BattleConfig.SKIP_TYPE skip)
    {
        SaveLoad.Data.Battle.SpecialSkip = skip;
        foreach (var (_, check, text, choice) in CHOICES)
        {
            Ae.Light(check, text, choice == skip);
        }
    }
}
