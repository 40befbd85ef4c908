/*
 * Reads the names and volumes that TimeLineSound puts out on the same node. Each Update first
 * passes the volumes on to the players started earlier, then starts what is newly asked for and
 * remembers its player. Effects and voices have separate lists because their volumes differ.
 */
using Engine;

/// <summary>Plays what a <see cref="TimeLineSound"/> asks for and follows its volumes for as long as the sounds last.</summary>
public class TimeLineSoundPlayer : Component
{
    private readonly List<Sound.Player> se_playing_list_ = [];
    private readonly List<Sound.Player> voice_playing_list_ = [];
    private TimeLineSound? sound_;

    protected override void Update()
    {
        sound_ ??= Node.Get<TimeLineSound>();
        if (sound_ == null)
        {
            return;
        }
        Follow(se_playing_list_, sound_.SeVolume);
        Follow(voice_playing_list_, sound_.VoiceVolume);
        // Text that is neither a member's name nor a number fails to parse, and Play may return
        // null; nothing is remembered in either case.
        if (Enum.TryParse(sound_.OutSeName, out Id.Se se) && Sound.Se.Play(se) is { } se_player)
        {
            se_playing_list_.Add(se_player);
        }
        if (Enum.TryParse(sound_.OutVoiceName, out Id.Voice voice) && Sound.Voice.Play(voice) is { } voice_player)
        {
            voice_playing_list_.Add(voice_player);
        }
    }

    private static void Follow(List<Sound.Player> players, float volume)
    {
        // Backwards, since RemoveAt moves later entries down: after removing index 1, the former
        // index 2 has already been handled.
        for (var i = players.Count - 1; i >= 0; i--)
        {
            if (players[i].Playing)
            {
                players[i].Volume = volume;
            }
            else
            {
                players.RemoveAt(i);
            }
        }
    }
}
