/// <summary>The stories with what unlocks them and what reading them gives.</summary>
public sealed class MasterNovelStories : MasterBase<MasterNovelStories.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, chapter;
        public int bytes;    // the script
        public int cond, cond_param1;
        public string cond_text = "";
        public int item_type_id, item_id, item_quantity;

        public int MasterId => id;
    }

    /// <summary>A card's story that opens on the way from one trust level to another, -1 if none does.</summary>
    public int GetStoryIdByTrust(int before, int after, int card_id)
    {
        var chapter = Tables.NovelChapters.GetCardChapter(card_id);
        return chapter < 0 ? -1 : First((chapter, before, after), static (row, key) =>
            row.chapter == key.chapter && key.before < row.cond_param1 && row.cond_param1 <= key.after)?.id ?? -1;
    }

    /// <summary>The story that a quest has just opened, -1 if there is none or it has been announced.</summary>
    public int GetStoryIdByQuest(int quest_id, Id.STORY_CONDITION cond) => GetOpened(quest_id, cond);

    public int GetStoryIdByArea(int area_id, Id.STORY_CONDITION cond) => GetOpened(area_id, cond);

    public int GetStoryIdByEvent(int ev_id) => GetOpened(ev_id, Id.STORY_CONDITION.EVENT_START);

    public int GetStoryIdByPlayerLv() => First(UserData.Player.Lv, static (row, lv) =>
        row.cond == (int)Id.STORY_CONDITION.PLAYER_LEVEL && row.cond_param1 <= lv && IsOpened(row.id))?.id ?? -1;

    public int GetStoryIdTips() => First(Tables.NovelChapters, static (row, chapters) =>
        chapters[row.chapter].story_type == (int)Id.STORY_TYPE.TIPS && IsOpened(row.id))?.id ?? -1;

    /// <summary>Announces every story that the player's level has opened, one after the other.</summary>
    public void AfterReadByPlayerLv(Action? end_act) => Announce(GetStoryIdByPlayerLv, end_act);

    /// <summary>Announces every tip that has opened, one after the other.</summary>
    public void AfterReadTips(Action? end_act) => Announce(GetStoryIdTips, end_act);

    // The first story of the condition decides alone: one that is read hides those behind it.
    private int GetOpened(int param, Id.STORY_CONDITION cond) =>
        First((param, cond), static (row, key) => row.cond_param1 == key.param && row.cond == (int)key.cond) is { } story
        && IsOpened(story.id) ? story.id : -1;

    private static bool IsOpened(int story_id) =>
        UserData.Story.ContainsKey(story_id) && UserData.Story[story_id] is { IsEnable: true, IsLock: true };

    private void Announce(Func<int> next_story, Action? end_act)
    {
        var story = next_story();
        if (story <= 0)
        {
            end_act?.Invoke();
            return;
        }
        _ = new DialogPleasure(DialogPleasure.Type.Story, () => Popup.OkWindow.Create(
            Tables.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_TITLE],
            StringFormat.Format(Tables.TextSystem[Id.SYSTEM_TEXT.STORY_OPEN_DIALOG_MSG2], this[story].name),
            () =>
            {
                var closing = true;     // the window is still on the stack in this frame
                Qx.Task.Create(() =>
                {
                    if (closing)
                    {
                        closing = false;
                        return;
                    }
                    Qx.Task.ClearSelf();
                    UserData.Story.SetData(story, false);
                    Announce(next_story, end_act);
                }, Qx.Priority.QX_SCENE_MAIN);
            }));
    }
}
