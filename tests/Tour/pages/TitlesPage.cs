namespace Tour.Pages;

/// <summary>The three tags from which a title is made, and the tray under them.</summary>
internal sealed class TitlesPage : GamePage
{
    public override string Name => "titles";

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Open(Home.SubScene.UserTitle);
        Shoot("tray");
        game_.TapEntry("UserTitleList", 1);
        Shoot("chosen");
        game_.Tap("Name", "NamePlateB");
        game_.Settle();
        game_.TapEntry("UserTitleList", 1);
        Shoot("joint");
        game_.Tap("Name", "NamePlateA2");
        game_.Settle();
        game_.TapEntry("UserTitleList", UserData.Title.Values.Count(static title => title.IsHave && title.Md.type == Id.TITLE_TYPES.TEXT) + 1);
        Shoot("still-to-earn");
        Tap("Name", "SortButton", "sort");
    }
}
