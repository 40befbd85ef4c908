using QxUtil;
using static Home.SubScene;
using Main = AeId.StoryTop;

/// <summary>The shelf of the archive: four volumes lead to the four kinds of stories.</summary>
public sealed class UIStoryTop : UITitled
{
    private static readonly (int Button, int Badge, Id.STORY_TYPE Type, Home.SubScene Screen)[] VOLUMES =
    [
        (Main.MainButton, Main.BadgeMain, Id.STORY_TYPE.MAIN, StoryMain),
        (Main.CharaButton, Main.BadgeChara, Id.STORY_TYPE.CHARA, StoryChara),
        (Main.TipsButton, Main.BadgeTips, Id.STORY_TYPE.TIPS, StoryTips),
        (Main.EventButton, Main.BadgeEvent, Id.STORY_TYPE.EVENT, StoryEvent),
    ];

    private Qx.AePlayer ae_photo_ = null!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Story);
        ae_ = Part(Id.Ae.StoryTop);
        ae_bg_ = Part(Id.Ae.StoryTopBg);
        ae_title_ = TitlePart(Id.Ae.StoryTopTitle, AeId.StoryTopTitle.BackButton);
        ae_photo_ = Part(Id.Ae.StoryTopPhoto);
    }

    public override void Init() => ae_bg_[AeId.StoryTopBg.ListSize].AePlayer = ae_photo_;

    public override void DispIn()
    {
        base.DispIn();
        ae_photo_.Play();
        (UserData.Novel.ChapterId, UserData.Novel.StoryId) = (-1, -1);
        foreach (var volume in VOLUMES)
        {
            ae_[volume.Badge].Visible = UserData.Story.GetUnReadCount(volume.Type) > 0;
        }
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_photo_.Stop();
    }

    protected override void UpdateUI()
    {
        if (ae_.FindTap(VOLUMES, static volume => volume.Button) is >= 0 and var volume)
        {
            Go(VOLUMES[volume].Screen);
        }
    }
}
