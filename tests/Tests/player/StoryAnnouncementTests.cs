using Content.Layout;
using Content.Master;
using Content.Store;
using Engine;
using Qxam;
using Tests.Assets;
using Tests.Ui;
using Screen = Content.Layout.Screen;

namespace Tests;

[Collection("Host")]
public sealed class StoryAnnouncementTests : IDisposable
{
    private readonly string folder_ = Scratch.Folder();
    private readonly TestHost host_ = TestHost.Open();
    private readonly WindowKit windows_;
    private readonly AssetClient assets_;

    public StoryAnnouncementTests()
    {
        windows_ = new WindowKit(host_);
        StorePacker.WritePackage(Path.Combine(Folders.Package, "Qxam"),
        [
            Item(Group.Ae, (int)Id.Ae.DialogHappy, "DialogHappy", Animation.Make(Screen.Find("DialogHappy")).Write()),
            Item(Group.Ae, (int)Id.Ae.DialogDitailBlack, "DialogDitailBlack", Animation.Make(Screen.Find("DialogDitailBlack")).Write()),
            Item(Group.Atlas, (int)Id.Atlas.Dialog, "Dialog", Atlases.Find("Dialog")!.Write(english: false)),       // last: the animations tell it what they need
        ]);
        assets_ = new AssetClient("", folder_, package: true);
        Loader.System.Init();
    }

    public void Dispose()
    {
        Loader.System.OnDestroy();
        assets_.Dispose();
        windows_.Dispose();
        UserData.OnDestroy();
        MasterData.OnDestroy();
        host_.Dispose();
        Directory.Delete(folder_, true);
    }

    [Fact]
    public void Stories_that_open_together_are_announced_one_after_the_other()
    {
        var datas = MasterContent.Make(false, PlayDay.Date);
        var opened = Array.FindAll(datas.NovelStories, row => row.cond == (int)Id.STORY_CONDITION.PLAYER_LEVEL);
        Array.ForEach(opened, row => row.cond_param1 = 1);
        MasterData.Build(datas);
        UserData.Init();
        UserData.Story.SetEnable([.. opened.Select(row => row.id)]);
        var announced = new List<string>();
        var ends = 0;

        MasterData.NovelStories.AfterReadByPlayerLv(() => ends++);
        windows_.TapUntil(0, () =>
        {
            if (WindowKit.Texts is { Length: > 0 } texts && !announced.Contains(texts))
            {
                announced.Add(texts);
            }
            return ends > 0;
        });

        Assert.Equal(opened.Length, announced.Count);
        Assert.All(opened.Zip(announced), pair => Assert.Contains(pair.First.name, pair.Second));
        Assert.All(opened, row => Assert.False(UserData.Story[row.id].IsLock));
        host_.Step(10);
        Assert.Equal(1, ends);
    }

    private static StoreItem Item(int group, int id, string name, byte[] bytes) => new(group, id, name, () => AssetFile.Pack(AssetKind.BYTES, bytes));
}
