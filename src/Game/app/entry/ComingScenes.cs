using Engine;

/// <summary>
/// The one place that knows which stops of the road are still to be built: the battle of the tutorial, its lottery, and the
/// introduction of a new lottery. Each is stepped over the way its end would be; a stop that exists loses its lines here.
/// </summary>
public static class ComingScenes
{
    /// <summary>New players begin with a lottery.</summary>
    public static bool HasLottery => false;

    /// <summary>New players may begin with a battle that explains itself.</summary>
    public static bool HasBattle => false;

    public static void Register()
    {
        GameScenes.Add<TutorialBattle>("TutorialBattle");
    }

    /// <summary>Introduces the lottery that has begun since the last login.</summary>
    public static void ShowNewLottery(Action on_end) => on_end();

    /// <summary>All about a card or a seal, in a window.</summary>
    public static void ShowCard(Action on_end)
        => Popup.OkWindow.Create(SaveLoad.IsJapanese ? "札の詳細" : "Card", SaveLoad.IsJapanese ? "この場所は、いま支度をしているところです。" : "This place is still being prepared.", on_end);
}

/// <summary>Says that a stop is to come and goes back to the tutorial after a moment, or at a tap.</summary>
public abstract class ComingScene : Qx.BaseScene
{
    private const float SECONDS = 2.5f;
    private const float FADE_SECONDS = 0.5f;

    private readonly Qx.Text.Environment text_ = new(40, Qx.Text.Align.CENTER, 0, 0, true);
    private float seconds_;
    private State state_;

    private enum State
    {
        MAIN,
        OUT,
        END,
    }

    protected abstract string Message { get; }

    public override void UpdateMain()
    {
        Qx.Text.Disp(Message, 0, 0, 0xFFF8ECFF, text_);
        seconds_ += Clock.DeltaTime;
        switch (state_)
        {
            case State.MAIN when seconds_ > SECONDS || GameUtil.DisplayTap:
                LoaderScreen.Out(LoaderScreen.Mode.Screen, FADE_SECONDS);
                state_ = State.OUT;
                break;
            case State.OUT when !LoaderScreen.IsBusy:
                Qx.SceneManager.LoadScene("Tutorial");
                state_ = State.END;
                break;
        }
    }

    protected override void Start() => LoaderScreen.In(LoaderScreen.Mode.None, FADE_SECONDS);
}

public sealed class TutorialBattle : ComingScene
{
    protected override string Message => SaveLoad.IsJapanese ? "この戦いは、いま支度をしているところです。" : "This battle is still being prepared.";
}
