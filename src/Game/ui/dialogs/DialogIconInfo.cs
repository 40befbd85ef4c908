/// <summary>Chooses the value that a list shows under its icons: one tap ends it. The opener keeps the choice.</summary>
public abstract class DialogIconInfo : DialogBase
{
    private readonly ToggleButton[] buttons_;
    private readonly int title_;

    private protected DialogIconInfo(ToggleButton[] buttons, int title, Id.Ae ae, Id.Atlas atlas, Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        buttons_ = buttons;
        title_ = title;
        atlas_ = Borrow(atlas);
        ae_ = Part(ae);
    }

    /// <summary>What is lit, then what was tapped.</summary>
    protected abstract IconInfo Chosen { get; set; }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[title_].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_INFO_CHANGE];
        Light();
    }

    protected override void UpdateUI()
    {
        foreach (var button in buttons_)
        {
            if (ae_[button.Layer].Tap)
            {
                Chosen = (IconInfo)button.Value;
                Light();
                Close(false);
                return;
            }
        }
    }

    /// <summary>Tells whether the list can show a button's value; the others are greyed.</summary>
    private protected virtual bool IsOffered(ToggleButton button) => true;

    private void Light()
    {
        foreach (var button in buttons_)
        {
            if (IsOffered(button))
            {
                button.Light(ae_, atlas_, button.Value == (int)Chosen);
            }
            else
            {
                button.Disable(ae_, atlas_);
            }
        }
    }
}
