using QxUtil;

/// <summary>Asks for a number, at least one: with a knob, step by step, or as many as make sense. Each time it shows what that means.</summary>
public abstract class DialogNumber : DialogBase
{
    private readonly Layers layers_;
    private readonly NumberSlider slider_;
    private int shown_state_;

    private protected DialogNumber(Layers layers, Action? on_end, Action? on_cancel)
        : base(on_end, on_cancel)
    {
        layers_ = layers;
        slider_ = Own(new NumberSlider());
    }

    /// <summary>The chosen number, also when the dialog is closed.</summary>
    public int Count => slider_.Value;

    protected override bool Black => true;

    /// <summary>As many as make sense.</summary>
    protected abstract int Max { get; }

    /// <summary>What changes by itself while the dialog is open, and changes what it shows.</summary>
    protected virtual int Situation => 0;

    protected override void DispIn()
    {
        base.DispIn();
        slider_.Start(1, Max);
        Show();
    }

    protected override void DispOut()
    {
        base.DispOut();
        slider_.Stop();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        slider_.Disp();
    }

    protected override void UpdateUI()
    {
        if (slider_.Pull(ae_[layers_.Bar]) || shown_state_ != Situation)
        {
            Show();
        }
        if (slider_.IsDragged)
        {
            return;
        }
        if (ae_[layers_.No].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_[layers_.Yes].Tap)
        {
            Decide();
        }
        else if (ae_[layers_.Max].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            slider_.SetMax();
            Show();
        }
        else if (ae_[layers_.Minus].Tap || ae_[layers_.Plus].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            slider_.Set(Count + (ae_[layers_.Plus].Tap ? 1 : -1));
            Show();
        }
    }

    /// <summary>What the chosen number brings or costs.</summary>
    protected abstract void ShowEffect();

    /// <summary>The player wants it so.</summary>
    protected abstract void Decide();

    private void Show()
    {
        shown_state_ = Situation;
        ae_[layers_.Number].String = Count.ToComma();
        ShowEffect();
    }

    private protected sealed record Layers(int Bar, int Minus, int Plus, int Max, int Number, int No, int Yes);
}
