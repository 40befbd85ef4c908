using Content;
using Engine;
using Qx;

namespace Play;

/// <summary>Shown while that is being made without which the game cannot open.</summary>
public sealed class Preparation : BaseScene
{
    private const float BAR_W = 900;

    private static readonly TimeSpan patience_ = TimeSpan.FromSeconds(0.4);     // what is over sooner needs no bar

    private static bool english_;
    private static volatile float done_;
    private static Exception? error_;
    private static volatile string? folder_;
    private static readonly ManualResetEventSlim over_ = new();

    private readonly Text.Environment title_ = new(96, Text.Align.CENTER, 0, 0, true);
    private readonly Text.Environment small_ = new(34, Text.Align.CENTER, 0, 0, true);
    private float shown_;       // follows done_ smoothly

    /// <summary>Runs <paramref name="make"/> on a worker; it reports the part that is done and gives its folder.</summary>
    public static void Start(Func<Action<float>, string> make)
    {
        (error_, folder_, done_) = (null, null, 0);
        over_.Reset();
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
                over_.Set();
            }
        });
    }

    /// <summary>The folder, once it is made; null when the player closed the window.</summary>
    public static string? Wait(bool english)
    {
        if (!over_.Wait(patience_))
        {
            Prepare(english);
            Host.Run();
            Host.Reset();
        }
        return error_ == null ? folder_
            : throw (Trouble.Is(error_) ? new Trouble(error_, Repository.Cache) : new InvalidOperationException($"Pictures and sounds could not be made: {error_.Message}", error_));
    }

    /// <summary>Starts the scene alone, at a given point of the work.</summary>
    public static void Prepare(bool english, float done = 0)
    {
        (english_, done_) = (english, done);
        Show<Preparation>();
    }

    /// <summary>A scene of the start program, before there is a game.</summary>
    public static void Show<T>()
        where T : BaseScene, new()
    {
        if (Sys.Object == null)
        {
            var root = new Node("root");
            root.Persist();
            Sys.Create(root);
        }
        Fade.In(0);
        Scenes.Register(typeof(T).Name, static () => new Node(typeof(T).Name).Add<T>());
        SceneManager.LoadScene(typeof(T).Name);
    }

    public override void UpdateMain()
    {
        if (over_.IsSet)
        {
            Host.Quit();
            return;
        }
        shown_ += (done_ - shown_) * MathF.Min(1, Clock.DeltaTime * 6);
        Fig.Square.Disp(0, 0, Define.DISP_W, Define.DISP_H, 0x2B2A4CFF);
        Text.Disp(english_ ? "Mitsuzora" : "みつぞら綴り", 0, 120, 0xFFE6C0FF, title_);
        Text.Disp(english_ ? "Painting the pictures and tuning the instruments" : "絵を描き、楽器の音を合わせています", 0, -40, 0xFFF8ECFF, small_);
        Fig.Square.Disp(0, -130, BAR_W + 8, 28, 0xFFF8ECFF);
        Fig.Square.Disp(0, -130, BAR_W, 20, 0x2B2A4CFF);
        Fig.Square.Disp(new Rect(-BAR_W / 2, -140, BAR_W * shown_, 20), 0xE0764CFF);
        Text.Disp(english_ ? "The game opens in a moment" : "まもなくはじまります", 0, -210, 0xB8AFCFFF, small_);
    }
}
