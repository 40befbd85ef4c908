/// <summary>A button of a dialog that is lit or not, by which of its pictures it shows. Every atlas calls them alike: Name, NameAct and NameHold.</summary>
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
