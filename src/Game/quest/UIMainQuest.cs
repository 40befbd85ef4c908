/// <summary>
/// The screens of the main story: one difficulty of it over a painting of the area, with tabs for the three difficulties. A tab opens the screen
/// anew, so that everything comes in for it.
/// </summary>
public abstract class UIMainQuest : UIQuestList
{
    private static readonly int[] TAB = [AtlasId.Quest.BtnNormal, AtlasId.Quest.BtnHard, AtlasId.Quest.BtnVHard];
    private static readonly int[] TAB_ON = [AtlasId.Quest.BtnNormalAct, AtlasId.Quest.BtnHardAct, AtlasId.Quest.BtnVHardAct];

    private Id.Atlas bg_atlas_id_ = (Id.Atlas)(-1);

    protected Id.DIFFICULTY_TYPE difficulty_ { get; private set; }

    protected static QuestData Progress => UserData.Quest;

    /// <summary>Index of the area in <see cref="QuestData.AreaTable"/>.</summary>
    protected static int AreaIndex => Math.Max(0, Progress.NowAreaIndex[(int)Progress.Difficulty]);

    /// <summary>The tabs by difficulty, and the locks over them.</summary>
    protected abstract (int Tab, int Lock)[] Tabs { get; }

    protected abstract Home.SubScene Screen { get; }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Quest);
        ae_bg_ = Part(Id.Ae.QuestBg);
    }

    public override void DispOut()
    {
        base.DispOut();
        Progress.Difficulty = difficulty_;
    }

    /// <summary>Takes over what the player has chosen last, and shows it on tabs and painting.</summary>
    protected void ShowChoice()
    {
        difficulty_ = Progress.Difficulty;
        for (var i = 0; i < Tabs.Length; i++)
        {
            ae_[Tabs[i].Tab].Texture = atlas_[(i == (int)difficulty_ ? TAB_ON : TAB)[i]];
        }
        ae_[Tabs[1].Lock].Visible = Progress.IsHardLock;
        ae_[Tabs[2].Lock].Visible = Progress.IsVHardLock;

        var picture = GetArea(AreaIndex).bg;
        if (bg_atlas_id_ != picture && bg_atlas_id_ >= 0)
        {
            Loader.Atlas.Clear(bg_atlas_id_);       // one painting at a time: they are large
        }
        bg_atlas_id_ = picture;
        IconUtil.IconTaskSet(ae_bg_[AeId.QuestBg.Bg], Loader.Atlas.LoadAsync(picture), true);
    }

    protected MasterQuestAreaDifficulty.Items GetArea(int index) => MasterData.QuestAreaDifficulty[Progress.AreaTable[index], difficulty_]!;

    /// <summary>Whether a tab was tapped; what follows from it has happened then.</summary>
    protected bool TapTabs()
    {
        for (var i = 0; i < Tabs.Length; i++)
        {
            if (!ae_[Tabs[i].Tab].Tap || i == (int)difficulty_)
            {
                continue;
            }
            if (i > 0 && ae_[Tabs[i].Lock].Visible)
            {
                RefuseTab((Id.DIFFICULTY_TYPE)i);
            }
            else
            {
                difficulty_ = (Id.DIFFICULTY_TYPE)i;
                Go(Screen);
            }
            return true;
        }
        return false;
    }

    private static void RefuseTab(Id.DIFFICULTY_TYPE difficulty) => Refuse(FirstQuest(quest => quest.difficulty == difficulty).GetUnLockText);

    protected static MasterQuest.Items FirstQuest(Func<MasterQuest.Items, bool> condition) => MasterData.Quest.SortedValues().First(condition);
}
