/// <summary>A button of a dialog that is lit or not, by which of its pictures it shows.</summary>
/// <param name="Layer">Its layer.</param>
/// <param name="Value">What it stands for.</param>
/// <param name="Off">Its picture; the lit one follows it in most atlases.</param>
internal readonly record struct ToggleButton(int Layer, int Value, int Off)
{
    public int On { get; init; } = Off + 1;

    /// <summary>Its picture where it has no use.</summary>
    public int Hold { get; init; } = Off;

    public void Light(Qx.AePlayer ae, Qx.Atlas atlas, bool on) => ae[Layer].Texture = atlas[on ? On : Off];

    /// <summary>Greyed and deaf.</summary>
    public void Disable(Qx.AePlayer ae, Qx.Atlas atlas)
    {
        ae[Layer].Texture = atlas[Hold];
        ae[Layer].Active = false;
    }
}
