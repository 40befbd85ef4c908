using QxUtil;

/// <summary>The panel on which the player chooses the level that a card or a seal shall reach at once.</summary>
/// <param name="ae">The panel's animation.</param>
/// <param name="layers">Its parts.</param>
/// <param name="max_sound">Of the button that chooses the highest level.</param>
public sealed class LevelTarget(Id.Ae ae, LevelTarget.Layers layers, Id.Se max_sound) : IPart
{
    private readonly NumberSlider slider_ = new(from_present: true, catches: true);
    private int lv_;        // the present one

    public enum Choice
    {
        None,
        Changed,        // another level
        Ok,
        Cancel,
    }

    public Qx.AePlayer Ae { get; } = Loader.AePlayer.LoadAsync(ae, [Loader.Atlas.LoadAsync(Id.Atlas.CardInfo), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);

    public bool Ready => Ae.Ready && slider_.Ready;

    public int Value => slider_.Value;

    public bool IsHigher => Value > lv_;

    /// <summary>Some higher level can be reached.</summary>
    public bool IsFree => slider_.IsFree;

    /// <summary>Panels part their middle by the number of items.</summary>
    public static string Section(int items) => items switch { 1 => "One", 2 => "Two", _ => "Three" };

    /// <summary>Begins with the present level.</summary>
    /// <param name="lv">The present level.</param>
    /// <param name="reach">The highest that can be paid for.</param>
    /// <param name="items">How many kinds of items it shows, at most three.</param>
    public void Start(int lv, int reach, int items)
    {
        lv_ = lv;
        Ae.Play(Section(items), null);
        slider_.Start(lv, reach);
        Show();
    }

    /// <summary>The knob goes; the panel fades with its page.</summary>
    public void Stop() => slider_.Stop();

    /// <summary>Once a frame.</summary>
    public Choice Step()
    {
        var is_changed = slider_.Step(Ae[layers.Bar], Ae[layers.Minus], Ae[layers.Plus]);
        if (Ae[layers.Ok].Tap)
        {
            return Choice.Ok;
        }
        if (Ae[layers.Cancel].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            return Choice.Cancel;
        }
        if (Ae[layers.Max].Tap)
        {
            Sound.Se.Play(max_sound);
            slider_.SetMax();
            is_changed = true;
        }
        if (!is_changed)
        {
            return Choice.None;
        }
        Show();
        return Choice.Changed;
    }

    /// <summary>The slider's knob, over everything else.</summary>
    public void Disp() => slider_.Disp();

    public void Delete()
    {
        slider_.Delete();
        Ae.Delete();
    }

    private void Show()
    {
        Ae[layers.Text].String = GameUtil.Text(Id.SYSTEM_TEXT.COMMON_LV, Value);
        Ae[layers.OkHold].Visible = !IsHigher;
    }

    public readonly record struct Layers(int Bar, int Minus, int Plus, int Max, int Text, int Ok, int OkHold, int Cancel);
}
