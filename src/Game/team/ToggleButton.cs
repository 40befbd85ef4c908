/// <summary>A button of a dialog that is lit or not, by which of its two pictures it shows.</summary>
/// <param name="Layer">Its layer.</param>
/// <param name="Value">What it stands for.</param>
/// <param name="Off">Its picture; the lit one follows it in the atlas.</param>
internal readonly record struct ToggleButton(int Layer, int Value, int Off)
{
    public void Light(Qx.AePlayer ae, Qx.Atlas atlas, bool on) => ae[Layer].Texture = atlas[on ? Off + 1 : Off];

    public bool IsLit(Qx.AePlayer ae, Qx.Atlas atlas) => ae[Layer].Texture == atlas[Off + 1];
}
