/// <summary>A button that is lit or not, by which of its pictures it shows. Every atlas calls them alike: Name, NameAct and NameHold.</summary>
/// <param name="Layer">Its layer.</param>
/// <param name="Value">What it stands for.</param>
/// <param name="Picture">The name of the picture that isn't lit.</param>
internal readonly record struct ToggleButton(int Layer, int Value, string Picture)
{
    public void Light(Qx.AePlayer ae, Qx.Atlas atlas, bool on) => ae[Layer].Texture = atlas[on ? Picture + "Act" : Picture];

    /// <summary>Greyed, where there is such a picture, and deaf.</summary>
    public void Disable(Qx.AePlayer ae, Qx.Atlas atlas)
    {
        var greyed = Picture + "Hold";
        ae[Layer].Texture = atlas[atlas.CheckTextureName(greyed) ? greyed : Picture];
        ae[Layer].Active = false;
    }
}

/// <summary>Several of which one is lit, as tabs are.</summary>
internal static class ToggleButtons
{
    private static readonly Qx.ColorEx INK = new(0x2B2C3CFFu);
    private static readonly Qx.ColorEx LIGHT = new(0xF3DC9AFFu);

    /// <summary>A value whose word is a text: its ink lies over the paper of the button, and the word is written in what is read on it.</summary>
    public static void Light(this Qx.AePlayer ae, int ink, int word, bool on) => (ae[ink].Visible, ae[word].Color) = (on, on ? LIGHT : INK);

    /// <summary>Lights the one that stands for a value, and no other.</summary>
    public static void Light(this ToggleButton[] buttons, Qx.AePlayer ae, Qx.Atlas atlas, int value)
    {
        foreach (var button in buttons)
        {
            button.Light(ae, atlas, button.Value == value);
        }
    }

    /// <summary>What the tapped one stands for; null for none.</summary>
    public static int? FindTap(this ToggleButton[] buttons, Qx.AePlayer ae)
    {
        foreach (var button in buttons)
        {
            if (ae[button.Layer].Tap)
            {
                return button.Value;
            }
        }
        return null;
    }
}
