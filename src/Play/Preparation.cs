using Content;
using Engine;
using Qx;
using Texture = Engine.Texture;

namespace Play;

/// <summary>Shown while that is being made without which the game cannot open: a sun that is painted meanwhile, on the paper of the logos.</summary>
public sealed class Preparation : BaseScene
{
    private const float SUN_Y = 150;
    private const float SUN_SIZE = 560;
    private const float LOGO_W = 1100;
    private const float LOGO_H = 302;

    private static readonly TimeSpan patience_ = TimeSpan.FromSeconds(0.4);     // what is over sooner needs no bar

    private static bool english_;
    private static volatile float done_;
    private static Exception? error_;
    private static volatile string? folder_;
    private static readonly ManualResetEventSlim over_ = new();

    private readonly Text.Environment words_ = new(34, Text.Align.CENTER, 0, 0, true);
    private readonly Texture outline_ = Print.Draw("painted", SUN_SIZE, SUN_SIZE, state: "hold");
    private readonly Texture sun_ = Print.Draw("painted", SUN_SIZE, SUN_SIZE);
    private readonly Texture logo_ = Print.Draw("logo", LOGO_W, LOGO_H, english: english_);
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
        if (Offscreen.Active)
        {
            Offscreen.SetTexture(Print.DrawBar(Graphic.BaseH ? "down" : "left"), Print.DrawBar(Graphic.BaseH ? "top" : "right"));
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
        Fig.Square.Disp(0, 0, Graphic.ScreenW, Graphic.ScreenH, UserEntry.PAPER);
        Sprite.Disp(outline_, 0, SUN_Y, SUN_SIZE, SUN_SIZE, Qx.Attribute.NORMAL);
        Sprite.Disp(sun_, new Rect(-SUN_SIZE / 2, SUN_Y - SUN_SIZE / 2, SUN_SIZE, SUN_SIZE * shown_), new Position4(0, 0, 1, shown_), Qx.Attribute.NORMAL);
        Sprite.Disp(logo_, new Rect(-LOGO_W / 2, -235, LOGO_W, LOGO_H * 0.8f), new Position4(0, 0.2f, 1, 0.8f), Qx.Attribute.NORMAL);     // without its subtitle, which is for dark ground
        Text.Disp(english_ ? "Painting the pictures and tuning the instruments" : "絵を描き、楽器の音を合わせています", 0, -330, Print.INK, words_);
    }
}
