using Engine;
using Qx;
using Texture = Engine.Texture;

namespace Play;

/// <summary>Shown while that is being made without which the game cannot open: a sun that is painted meanwhile, on the paper of the logos.</summary>
public sealed class Preparation : BaseScene
{
    public const uint PAPER = 0xFFFBF0FF;

    private const float SUN_Y = 150;
    private const float SUN_SIZE = 560;
    private const float HIDDEN = 0.19f;         // of the sun, behind the logo
    private const float LOGO_W = 1100;
    private const float LOGO_H = 302;
    private const float LOGO_Y = -144;

    private static readonly TimeSpan patience_ = TimeSpan.FromSeconds(0.4);     // what is over sooner needs no bar

    private static bool english_;
    private static Func<float> done_ = static () => 0;
    private static System.Threading.Tasks.Task? work_;

    private readonly Text.Environment words_ = new(34, Text.Align.CENTER, 0, 0, true);
    private readonly Texture outline_ = Print.Draw("painted", SUN_SIZE, SUN_SIZE, state: "hold");
    private readonly Texture sun_ = Print.Draw("painted", SUN_SIZE, SUN_SIZE);
    private readonly Texture logo_ = Print.Draw("logo", LOGO_W, LOGO_H, state: "alone", english: english_);
    private float shown_;       // follows it smoothly

    /// <summary>Until that is done without which the game cannot open. False when the player closed the window.</summary>
    public static bool Wait(System.Threading.Tasks.Task work, bool english)
    {
        if (System.Threading.Tasks.Task.WaitAny([work], patience_) < 0)
        {
            Prepare(english, static () => Workshop.Done, work);
            Host.Run();
            Host.Reset();
        }
        if (work.IsCompleted)
        {
            work.GetAwaiter().GetResult();
        }
        return work.IsCompleted;
    }

    /// <summary>Starts the scene alone.</summary>
    /// <param name="english">The language of its words.</param>
    /// <param name="done">How far the work is.</param>
    /// <param name="work">Ends it.</param>
    public static void Prepare(bool english, Func<float> done, System.Threading.Tasks.Task? work = null)
    {
        (english_, done_, work_) = (english, done, work);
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
        if (work_ is { IsCompleted: true })
        {
            Host.Quit();
            return;
        }
        shown_ += (done_() - shown_) * MathF.Min(1, Clock.DeltaTime * 6);
        var risen = HIDDEN + (1 - HIDDEN) * shown_;
        Fig.Square.Disp(0, 0, Graphic.ScreenW, Graphic.ScreenH, PAPER);
        Sprite.Disp(outline_, 0, SUN_Y, SUN_SIZE, SUN_SIZE, Qx.Attribute.NORMAL);
        Sprite.Disp(sun_, new Rect(-SUN_SIZE / 2, SUN_Y - SUN_SIZE / 2, SUN_SIZE, SUN_SIZE * risen), new Position4(0, 0, 1, risen), Qx.Attribute.NORMAL);
        Sprite.Disp(logo_, 0, LOGO_Y, LOGO_W, LOGO_H, Qx.Attribute.NORMAL);
        Text.Disp(english_ ? "Painting the pictures and tuning the instruments" : "絵を描き、楽器の音を合わせています", 0, -330, Print.INK, words_);
    }
}
