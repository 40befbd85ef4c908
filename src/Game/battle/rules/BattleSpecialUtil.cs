/// <summary>What special moves and tragedies tell each other, the scene and the screen.</summary>
public sealed class BattleSpecialUtil
{
    /// <summary>Name of the move whose act plays.</summary>
    public string Name { get; internal set; } = "";

    /// <summary>A special move is shown, from the cut-in to its last frame: nobody else begins anything.</summary>
    public bool DirectingMain { get; internal set; }

    /// <summary>Its act plays.</summary>
    public bool DirectingAct { get; internal set; }

    /// <summary>A boss begins or ends its tragedy: no special moves now.</summary>
    public bool DirectingTragedy { get; internal set; }

    /// <summary>The battle may end although an act plays.</summary>
    public bool AllowFinish { get; internal set; } = true;
}
