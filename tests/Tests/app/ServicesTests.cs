/*
 * Checks reminders through a script that stands in for the desktop's sender, and milestones
 * through the list of tokens that AdjustUtil has sent. Game time moves by steps of the host, so a
 * reminder comes due without real waiting. The sender is static and outlives a test, hence its
 * return to the usual program in Dispose.
 */
using Engine;

namespace Tests.App;

/// <summary>What the game tells the world outside: reminders, and the tokens of milestones.</summary>
[Collection("Host")]
public sealed class ServicesTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();
    private readonly OnlineGame game_ = new();

    public void Dispose()
    {
        LocalNotification.Sender = "notify-send";
        LocalNotification.CancelAll();
        game_.Dispose();
        folder_.Dispose();
    }

    /// <summary>A player's text is never a command, nor an option of one.</summary>
    [Fact]
    public void A_reminder_that_comes_due_reaches_the_desktop_word_for_word()
    {
        if (OperatingSystem.IsWindows())
        {
            return;
        }
        Directory.CreateDirectory(Folders.Data);
        var told = Folders.Data + "told";
        var sender = Folders.Data + "sender";
        // The script writes each argument followed by a bar, and renames the file when it is
        // complete, so whoever sees it exist can read all of it.
        File.WriteAllText(sender, $"#!/bin/sh\nprintf '%s|' \"$@\" > '{told}.new' && mv '{told}.new' '{told}'\n");
        File.SetUnixFileMode(sender, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        LocalNotification.Sender = sender;

        LocalNotification.Send("--help", "$(id) \"; 満タン", 5);
        var cancelled = LocalNotification.Send("never", "", 5);
        LocalNotification.Cancel(cancelled);
        // Four of the five seconds pass and nothing may be sent yet; two more make it due.
        game_.Host.Step(4, seconds: 1);
        LocalNotification.Update();
        Assert.False(File.Exists(told));
        game_.Host.Step(2, seconds: 1);
        LocalNotification.Update();

        OnlineGame.StepUntil(() => File.Exists(told));
        // The leading -- ends the options, so a title like --help arrives as text. The cancelled
        // reminder leaves no trace.
        Assert.Equal("--|--help|$(id) \"; 満タン|", File.ReadAllText(told));
        Assert.Empty(LocalNotification.List);
    }

    [Fact]
    public void Milestones_send_the_token_of_the_first_row_that_fits()
    {
        PlayerRows.Start(static datas =>
        {
            datas.Flags = [new() { id = 9002 }, new() { id = 50 }];
            datas.AdjustTrack =
            [
                Row(1, "off", Id.ADJUST_TYPE.ONCE, 9002, enable: 2),
                Row(2, "once", Id.ADJUST_TYPE.ONCE, 9002),
                Row(3, "late", Id.ADJUST_TYPE.ONCE, 9002),
                Row(4, "join", Id.ADJUST_TYPE.EVENT, 7, flag: 50),
                Row(5, "draw", Id.ADJUST_TYPE.GACHA, 3),
            ];
        });
        AdjustUtil.Init();

        // Row 1 fits but has enable 2, so row 2 sends "once"; row 3 and the second call add
        // nothing.
        AdjustUtil.CheckOnce((Id.FLAGS)9002);
        AdjustUtil.CheckOnce((Id.FLAGS)9002);
        AdjustUtil.CheckEventJoin(7);
        AdjustUtil.CheckEventJoin(7);
        AdjustUtil.CheckEventJoin(8);
        // A count of 2 sends "draw" twice, a count of 0 not at all.
        AdjustUtil.CheckGacha(3, 2);
        AdjustUtil.CheckGacha(3, 0);

        Assert.Equal(["once", "join", "draw", "draw"], AdjustUtil.Sent);
        Assert.True(UserData.Flags[50]);
    }

    private static MasterAdjustTrack.Items Row(int id, string token, Id.ADJUST_TYPE type, int param1, int flag = 0, int enable = 1)
        => new() { id = id, token = token, type = type, param1 = param1, param2 = flag, enable = enable };
}
