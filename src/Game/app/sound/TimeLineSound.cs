using Engine;

/// <summary>Driven by a timeline: asks for sounds by their place in its lists and moves their volume.</summary>
public class TimeLineSound : Component
{
    private int in_se_id_ = -1;
    private int in_voice_id_ = -1;

    public string[] SeNames { get; set; } = [];

    public string[] VoiceNames { get; set; } = [];

    public float SeVolume { get; set; } = 1;

    public float VoiceVolume { get; set; } = 1;

    /// <summary>What this frame asks for, or empty.</summary>
    public string OutSeName { get; private set; } = "";

    public string OutVoiceName { get; private set; } = "";

    public void PlaySe(int id) => in_se_id_ = id;

    public void PlayVoice(int id) => in_voice_id_ = id;

    protected override void Attached()
    {
        if (Node.Get<TimeLineSoundPlayer>() == null)
        {
            Node.Add<TimeLineSoundPlayer>();
        }
    }

    protected override void Update()
    {
        OutSeName = Take(SeNames, ref in_se_id_);
        OutVoiceName = Take(VoiceNames, ref in_voice_id_);
    }

    private static string Take(string[] names, ref int id)
    {
        var name = (uint)id < (uint)names.Length ? names[id] : "";
        id = -1;
        return name;
    }
}
