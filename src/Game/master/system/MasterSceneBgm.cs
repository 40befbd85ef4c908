/// <summary>The music of scenes and sub-screens.</summary>
public sealed class MasterSceneBgm : MasterBase<MasterSceneBgm.Items>
{
    private const string DEFAULT = "None";
    private const float FADE_SECONDS = 0.5f;
    private const int NO_ROW = -2;
    private const int SILENCE = -1;

    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public string subscene = "";    // "None": the scene's default
        public int bgm;    // -1 is silence

        public int MasterId => id;
    }

    /// <summary>Plays the music of a scene or of its sub-screen; where it has none, what plays goes on.</summary>
    public bool BgmPlay(string now_scene, string? sub)
    {
        var row = First((now_scene, sub: string.IsNullOrEmpty(sub) ? DEFAULT : sub), static (row, key) =>
            row.name == key.now_scene && row.subscene == key.sub);
        if (row == null || row.bgm < 0)
        {
            return false;
        }
        SoundUtil.BgmPlay((Id.Bgm)row.bgm, 1, true, 0, FADE_SECONDS);
        return true;
    }
    /// <summary>Whether the music has to stop on the way to another scene.</summary>
    public bool IsBgmStop(string now_scene, string next_scene)
    {
        var (now, next) = (NO_ROW, NO_ROW);
        foreach (var row in Values)
        {
            next = row.name == next_scene ? row.bgm : next;
            now = row.name == now_scene ? row.bgm : now;
        }
        return next != NO_ROW && (next == SILENCE || next != now);
    }
}
