using Tests;

namespace Tour;

/// <summary>A page that plays the whole game: it is started before the road and ended behind it, with a server of its own.</summary>
internal abstract class GamePage(bool debug = false) : Page
{
    protected LiveGame game_ = null!;
    protected Visit visit_ = null!;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug);
        (game_, visit_) = (game, visit);
        Play();
    }

    /// <summary>The road, from the icon on; <see cref="LiveGame.EnterHome"/> brings somebody new in.</summary>
    protected abstract void Play();

    /// <summary>Somebody who has played for long comes in, and stands in the menu.</summary>
    /// <param name="guided">They have seen all guides.</param>
    protected void EnterGrown(bool guided = false)
    {
        game_.EnterHome(Home.SubScene.Menu);
        game_.GrowUp(guided);
    }

    /// <summary>Goes there without the way that a player takes, and waits for it.</summary>
    protected void Open(Home.SubScene screen)
    {
        game_.Open(screen);
        game_.Settle();
    }

    /// <summary>Taps until the hub shows another screen, and waits for it.</summary>
    protected void Go(string animation, string layer)
    {
        var from = Home.GetCurrentSubScene();
        game_.TapUntil(animation, layer, () => Home.GetCurrentSubScene() != from);
        game_.StepUntil(static () => Home.HomeEnable);
        game_.Settle();
    }

    /// <summary>A picture once the game has nothing more to wait for; <see cref="Visit.Shoot(string)"/> takes it at once.</summary>
    protected void Shoot(string name) => visit_.Shoot(game_, name);

    /// <summary>A picture of what a tap did.</summary>
    protected void Tap(string animation, string layer, string name)
    {
        game_.Tap(animation, layer);
        Shoot(name);
    }

    /// <summary>A picture of a toast, which is gone afterwards.</summary>
    protected void Toast(string name)
    {
        game_.StepUntil(static () => !Loader.System.Loading);
        visit_.Host.Step(25);
        visit_.Shoot(name);
        visit_.Host.Step(90);
    }

    /// <summary>A picture of the window that comes next.</summary>
    protected void Window(string name)
    {
        game_.StepUntil(static () => Popup.System.Active, $"for {name}");
        Shoot(name);
    }

    /// <summary>A picture of the window that a button opens, as soon as it can be tapped.</summary>
    protected void Window(string animation, string layer, string name)
    {
        game_.TapUntil(animation, layer, static () => Popup.System.Active);
        Shoot(name);
    }
}
