/// <summary>A part of a title, owned or still to be earned.</summary>
public sealed class UserTitleData : HoldDataBase
{
    public UserTitleData(int id)
    {
        Md = MasterData.Titles[id];
        IsHave = IsNew = Md.initial_get == 1;
    }

    public UserTitleData(Network.Api.CommonTitleResultData data)
    {
        Md = MasterData.Titles[data.title_id];
        UID = data.uid;
        IsHave = true;
        IsNew = data.is_new;
    }

    /// <summary>-1 before the server sent the title.</summary>
    public long UID { get; } = -1;

    public int Id => Md.id;

    public MasterTitles.Items Md { get; }

    public bool IsHave { get; set; }

    public bool IsNew { get; set; }
}
