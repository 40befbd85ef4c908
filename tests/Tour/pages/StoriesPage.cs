using Tests;

namespace Tour.Pages;

/// <summary>Stories as they are read, a picture of every line; of the rehearsal, which uses all there is, also what happens between them.</summary>
internal sealed class StoriesPage : Page
{
    private const string REHEARSAL = "rehearsal";
    private const int LOG_AFTER = 9;        // lines
    private const int MOMENT = 14;      // frames between two pictures of what moves

    private static readonly string[] stories_ = [REHEARSAL, "main00_00_01", "main00_00_02"];

    /// <summary>The stories to show alone, with commas between them.</summary>
    public static string? Only { get; set; }

    public override string Name => "stories";

    public override void Run(Visit visit)
    {
        PlayerWorld.Enter();
        Qx.Graphic.CreateLayer(Qx.Layer.TOP, 70, Engine.ClearMode.NOTHING, three_d: true);
        Qx.Touch.Enable = true;
        foreach (var story in Only?.Split(',') ?? stories_)
        {
            Play(visit, story);
        }
    }

    private static void Play(Visit visit, string story)
    {
        var ended = false;
        var player = new NovelScriptManager((Id.Bytes)Qxam.Loader.GetBytesId("Novel_" + story), false, () => ended = true);
        visit.Host.Step(2);
        TestHost.Await(static () => !Loader.System.Loading);
        for (var (frame, picture, line) = (0, 0, 0); !ended; frame++)
        {
            visit.Host.Step(draw: true);
            TestHost.Await(static () => !Loader.System.Loading);
            if (player.IsWaitingForTap)
            {
                visit.Shoot($"{story}-{++picture:000}");
                if (++line == LOG_AFTER && story != REHEARSAL)
                {
                    ShowMenu(visit, story);
                }
                visit.Host.Tap(0, 0);
            }
            else if (player.IsMoving && frame % MOMENT == 0 && (story == REHEARSAL || Only != null))
            {
                visit.Film($"{story}-{++picture:000}");
            }
        }
    }

    /// <summary>The menu unfolds; all that was said; the question before a story is left.</summary>
    private static void ShowMenu(Visit visit, string story)
    {
        visit.Host.Tap("AdvUIRight", "MenuBtn");
        visit.Host.Step(40);
        visit.Shoot(story + "-menu");
        visit.Host.Tap("AdvUIRight", "LogButton");
        visit.Settle();
        visit.Shoot(story + "-log");
        visit.Host.Tap("AdvLogUpper", "BackButton");
        visit.Host.Step(40);
        visit.Host.Tap("AdvUIRight", "CloseButton");
        visit.Host.Step(40);
    }
}
