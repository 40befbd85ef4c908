/// <summary>The people of a story by the names that its script calls them. Whoever is not there does what they are told at once.</summary>
public sealed class NovelSpineManager
{
    private readonly Dictionary<string, NovelSpine> chara_list_ = [];
    private NovelSpine? talker_;

    public IReadOnlyDictionary<string, NovelSpine> CharaList => chara_list_;

    public void CharaLoad(string chr_name, Action? end_action)
    {
        if (chara_list_.ContainsKey(chr_name) || MasterData.NovelChara.GetItemByKey(chr_name) is not { } row)
        {
            end_action?.Invoke();
            return;
        }
        chara_list_.Add(chr_name, new NovelSpine(row.spine, end_action ?? (static () => { })));
    }

    public void Chara(string chr_name, string motion, float x, float y, float time, Action? end_action)
    {
        if (Find(chr_name, end_action) is { } chara)
        {
            chara.SetPos(x, y, time, end_action);
            chara.SetMotion(motion);
        }
    }

    public void CharaDelete(string chr_name)
    {
        if (chara_list_.Remove(chr_name, out var chara))
        {
            talker_ = talker_ == chara ? null : talker_;
            chara.Delete();
        }
    }

    public void Hide(string chr_name, float time, Action? end_action) => Find(chr_name, end_action)?.Hide(time, end_action);

    public void SetMotion(string chr_name, string motion) => Find(chr_name, null)?.SetMotion(motion);

    public void Move(string chr_name, float x, float y, float time, bool move2, Action? end_action) => Find(chr_name, end_action)?.SetMove(x, y, time, move2, end_action);

    public void Shake(string chr_name, string name, Action? end_action) => Find(chr_name, end_action)?.Shake(name, end_action);

    public void ShakeStop(string chr_name, float time, Action? end_action) => Find(chr_name, end_action)?.ShakeStop(time, end_action);

    /// <summary>The light changes with a line, and stays until the next one. A narrator, or somebody who isn't there, leaves everybody in it.</summary>
    public void SetTalker(string chr_name)
    {
        talker_?.Talk(false);
        talker_ = chara_list_.GetValueOrDefault(chr_name);
        foreach (var chara in chara_list_.Values)
        {
            chara.SetTalker(chara == talker_, talker_ == null || chara == talker_);
        }
    }

    /// <param name="is_talking">The words of the line are still coming.</param>
    public void Update(bool is_talking)
    {
        talker_?.Talk(is_talking);
        foreach (var chara in chara_list_.Values)
        {
            chara.Update();
        }
    }

    public void Delete()
    {
        foreach (var chara in chara_list_.Values)
        {
            chara.Delete();
        }
        chara_list_.Clear();
        talker_ = null;
    }

    private NovelSpine? Find(string chr_name, Action? end_action)
    {
        if (chara_list_.TryGetValue(chr_name, out var chara) && chara.Ready)
        {
            return chara;
        }
        end_action?.Invoke();
        return null;
    }
}
