public sealed class UICardStrength
{
    /// <summary>The pages of the growth screen.</summary>
    public enum Mode
    {
        Lvup,
        Discipline,
        Skill,
        StarUp,
        Trust,
        Bell,
        Max,
    }
}
