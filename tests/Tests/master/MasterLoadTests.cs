using Content.Master;
using Tests.Ui;

namespace Tests;

[Collection("Host")]
public sealed class MasterLoadTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();
    private readonly string folder_ = Scratch.Folder();
    private readonly string file_;
    private readonly WindowKit windows_;

    public MasterLoadTests()
    {
        ServerSetting.MasterVersion = "7";
        ServerSetting.ProjectManagerSet("", "", new Uri(folder_).AbsoluteUri);
        ServerSetting.SetupUrl();
        file_ = Path.Combine(folder_, "MasterData", "7", MasterDataFile.NAME);
        Directory.CreateDirectory(Path.GetDirectoryName(file_)!);
        windows_ = new WindowKit(host_);
    }

    public void Dispose()
    {
        MasterData.OnDestroy();
        Qxam.Loader.RetryError();
        windows_.Dispose();
        host_.Dispose();
        Directory.Delete(folder_, true);
    }

    public static TheoryData<string, byte[]> BrokenFiles => new()
    {
        { "empty", [] },
        { "not ours", "<html>busy</html>"u8.ToArray() },
        { "cut", File(5)[..^40] },
        { "wrong hash", WithWrongHash(File(5)) },
        { "two rows of one id", File(5, 5) },
    };

    [Fact]
    public void The_file_becomes_tables()
    {
        System.IO.File.WriteAllBytes(file_, File(5, 3));

        MasterData.Init();
        Assert.False(MasterData.Ready);
        TestHost.Await(() => MasterData.Ready);

        Assert.Equal([5, 3], MasterData.Icon.Values.Select(row => row.id));
    }

    [Fact]
    public void Every_table_of_the_game_holds_rows()
    {
        System.IO.File.WriteAllBytes(file_, MasterDataWriter.Write(MasterContent.Make(false, PlayDay.Date)));

        MasterData.Init();
        TestHost.Await(() => MasterData.Ready);

        var tables = typeof(MasterData).GetProperties().Where(table => table.PropertyType.IsAssignableTo(typeof(IMasterBase))).ToArray();
        Assert.Equal(136, tables.Length);
        Assert.Empty(tables.Where(table => (int)table.PropertyType.GetProperty("Count")!.GetValue(table.GetValue(null))! == 0).Select(table => table.Name));
    }

    [Theory]
    [MemberData(nameof(BrokenFiles))]
    public void A_broken_file_is_fetched_again_after_its_window(string what, byte[] broken)
    {
        System.IO.File.WriteAllBytes(file_, broken);
        MasterData.Init();
        TestHost.Await(() => WindowKit.Texts != "");
        host_.Step(5);
        Assert.False(MasterData.Ready, what);

        System.IO.File.WriteAllBytes(file_, File(8));
        windows_.TapUntil(0, () => MasterData.Ready);

        Assert.True(MasterData.Icon.ContainsKey(8));
        Assert.False(Popup.System.Active);
    }

    [Fact]
    public void A_failed_download_waits_for_the_asset_managers_window()
    {
        MasterData.Init();
        TestHost.Await(() => Qxam.Loader.Error);
        System.IO.File.WriteAllBytes(file_, File(8));
        host_.Step(5);
        Assert.False(MasterData.Ready);

        Qxam.Loader.RetryError();
        TestHost.Await(() => MasterData.Ready);

        Assert.False(Popup.System.Active);
    }

    [Fact]
    public void A_load_ends_with_the_restart()
    {
        System.IO.File.WriteAllBytes(file_, File(5));
        MasterData.Init();
        MasterData.OnDestroy();
        MasterData.Init();
        TestHost.Await(() => MasterData.Ready);

        Assert.True(MasterData.Icon.ContainsKey(5));
        MasterData.OnDestroy();
        Assert.False(MasterData.Ready);
        Assert.Throws<InvalidOperationException>(() => MasterData.Icon.Count);
    }

    private static byte[] File(params int[] icons) =>
        MasterDataWriter.Write(new MasterData.MasterDatas { Icon = [.. icons.Select(id => new MasterIcon.Items { id = id })] });

    private static byte[] WithWrongHash(byte[] file)
    {
        file[^7] ^= 1;
        return file;
    }
}
