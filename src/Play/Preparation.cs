using Engine;
using Qx;

namespace Play;

/// <summary>Shown while pictures and sounds are being made, which takes a minute on the first start.</summary>
public sealed class Preparation : BaseScene
{
    private const string NAME = "Preparation";
    private const float PATIENCE = 0.5f;        // seconds; what is over sooner needs no bar
    private const float BAR_W = 900;

    private static bool english_;
    private static volatile float done_;
    private static Exception? error_;
    private static volatile string? folder_;
    private static volatile bool over_;

    private readonly Text.Environment title_ = new(96, Text.Align.CENTER, 0, 0, true);
    private readonly Text.Environment small_ = new(34, Text.Align.CENTER, 0, 0, true);
    private float shown_;       // follows done_ smoothly
    private float seconds_;

    /// <summary>
    /// Runs <paramref name="make"/>, which reports the part that is done, and gives its folder; null when the player closed the window.
    /// </summary>
    public static string? Run(bool english, Func<Action<float>, string> make)
    {
        Prepare(english);
        ThreadPool.QueueUserWorkItem(_ =>
        {
            try
            {
                folder_ = make(static done => done_ = done);
            }
            catch (Exception error)     // goes on to the main thread
            {
                error_ = error;
            }
            finally
            {
                over_ = true;
            }
        });
        Host.Run();
        Host.Reset();
        return error_ == null ? folder_ : throw new InvalidOperationException($"Pictures and sounds could not be made: {error_.Message}", error_);
    }

    /// <summary>Starts the scene alone, at a given point of the work.</summary>
    public static void Prepare(bool english, float done = 0)
    {
        (english_, done_, error_, folder_, over_) = (english, done, null, null, false);
        if (Sys.Object == null)
        {
            var root = new Node("root");
            root.Persist();
            Sys.Create(root);
        }
        Fade.In(0);
        Scenes.Register(NAME, static () => new Node(NAME).Add<Preparation>());
        SceneManager.LoadScene(NAME);
    }

    public override void UpdateMain()
    {
        if (over_)
        {
            Host.Quit();
            return;
        }
        seconds_ += Clock.DeltaTime;
        shown_ += (done_ - shown_) * MathF.Min(1, Clock.DeltaTime * 6);
        Fig.Square.Disp(0, 0, Define.DISP_W, Define.DISP_H, 0x2B2A4CFF);
        if (seconds_ < PATIENCE)
        {
            return;
        }
        Text.Disp(english_ ? "Mitsuzora" : "みつぞら綴り", 0, 120, 0xFFE6C0FF, title_);
        Text.Disp(english_ ? "Painting the pictures and tuning the instruments" : "絵を描き、楽器の音を合わせています", 0, -40, 0xFFF8ECFF, small_);
        Fig.Square.Disp(0, -130, BAR_W + 8, 28, 0xFFF8ECFF);
        Fig.Square.Disp(0, -130, BAR_W, 20, 0x2B2A4CFF);
        Fig.Square.Disp(new Rect(-BAR_W / 2, -140, BAR_W * shown_, 20), 0xE0764CFF);
        Text.Disp(english_ ? "Only before the first start" : "はじめの一度だけ、少しお待ちください", 0, -210, 0xB8AFCFFF, small_);
    }
}
