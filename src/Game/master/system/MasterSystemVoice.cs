/// <summary>Voices of the game's own places, by Id.SYSTEM_VOICE.</summary>
public sealed class MasterSystemVoice : MasterBase<MasterSystemVoice.Items>
{
    private const int PRIORITY = 64;

    public sealed class Items : IMasterItem
    {
        public int id;
        public Id.Voice voice;

        public int MasterId => id;
    }

    public void PlayVoice(Id.SYSTEM_VOICE id) => Sound.Voice.Play(this[(int)id].voice, 1, false, 0, PRIORITY);

    public void PlayVoice(Id.SYSTEM_VOICE id, int track) => Sound.Voice.Play(track, this[(int)id].voice, 1, false, 0, PRIORITY);
}
