/// <summary>What the player set on the options screens.</summary>
public sealed class OptionData
{
    public float BgmVolume = 0.5f;
    public float SeVolume = 0.5f;
    public float VoiceVolume = 0.5f;
    public bool Mute;
    public bool NoticeManager = true;
    public bool NoticeStamina = true;
    public bool NoticeTreasure = true;

    /// <summary>No reminder between midnight and seven o'clock.</summary>
    public bool NoticeNight = true;
}
