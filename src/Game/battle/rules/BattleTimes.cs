/// <summary>
/// How long everything takes that the rules of a battle wait for: the movements of figures, the flight of what they throw, special moves. It is
/// one file of the content (<c>Id.Bytes.Battle_Times</c>) and comes from the same lines as the figures and their effects, so rules and pictures
/// agree without asking each other.
/// </summary>
public sealed class BattleTimes
{
    public Dictionary<int, BattleUnitData> Units = [];              // by Id.Prefab of the figure
    public Dictionary<int, BattleTimeLineData> TimeLines = [];      // by Id.Prefab of the timeline

    public BattleUnitData Unit(Id.Prefab figure)
        => Units.TryGetValue((int)figure, out var data) ? data : throw new KeyNotFoundException($"The battle times lack the figure {figure}");

    public BattleTimeLineData TimeLine(Id.Prefab timeline)
        => TimeLines.TryGetValue((int)timeline, out var data) ? data : throw new KeyNotFoundException($"The battle times lack the timeline {timeline}");
}

/// <summary>What a figure does in battle.</summary>
public sealed class BattleUnitData
{
    /// <summary>Seconds by <see cref="BattleMotionManager.MOTION"/>; below 0 the figure lacks the motion.</summary>
    public float[] Motions = [];

    public BattleUnitActionData Attack = new(), Skill1 = new(), Skill2 = new();

    // how its blows and its special move look, 0xRRGGBBAA

    public uint Color = uint.MaxValue;      // of its weapon's light
    public uint Accent = uint.MaxValue;
    public string Motif = "";               // the effect that scatters what belongs to it: petals, coins, snow
    public bool Armed;                      // a blade that leaves a trail
}

/// <summary>What belongs to one action of a figure.</summary>
public sealed class BattleUnitActionData
{
    /// <summary>Seconds from the motion's start at which the entries of <see cref="EffectList"/> begin, one after the other.</summary>
    public float[] Strikes = [];

    public BattleEffectsData[] EffectList = [];                 // one a hit
    public BattleSeData[] SeList = [];
    public BattleVisualEffectData[] VisualEffectList = [];      // on the one who acts
    public BattleVisualEffectData[] HitVisualEffectList = [];   // on the first target
}

/// <summary>One blow: what flies or flashes at the one who acts, and what bursts on the targets.</summary>
public sealed class BattleEffectsData
{
    public BattleEffectType EffectType;
    public BattleEffectData AtkEffect = new();
    public BattleEffectData HitEffect = new();
    public float HitTime;       // seconds from the attack effect's start to the hit; without an attack effect it hits at once
    public float DelayTime;     // seconds before the attack effect
}

/// <summary>Where an effect stands, seen from its anchor.</summary>
public sealed class BattleEffectData
{
    public float X, Y, Z;
    public float Scale = 1;
    public float Rotate;        // degrees
    public string Name = "";    // of the template without "Effect_"; empty for none
}

/// <summary>The way of an attack effect to its target.</summary>
public enum BattleEffectType
{
    Undefine = -1,
    Normal,                 // stays where it began; an interrupted action takes it back, the others fly on
    ParaboraFoot,
    ParaboraCenter,
    LineCenter,
    FallingDiagonally,
    Falling,
    Max,
}

/// <summary>A sound some seconds after the action's start.</summary>
public sealed class BattleSeData
{
    public string Name = "";
    public float Time;
}

/// <summary>An effect some seconds after the action's start.</summary>
public sealed class BattleVisualEffectData
{
    public float Time;
    public BattleEffectData EffectData = new();
}

/// <summary>A staged scene: a cut-in, a fade or the act of a special move.</summary>
public sealed class BattleTimeLineData
{
    public float Seconds;
    public float[] Hits = [];       // seconds of the hits
    public float Finish;            // from here on the battle may end
    public BattleCueData[] Cues = [];
}

/// <summary>Something that is to be seen or heard at a moment of a staged scene.</summary>
public sealed class BattleCueData
{
    public float Time;
    public BattleCue Do;
    public string What = "";
    public float[] Values = [];
}

/// <summary>Places are told from the one who acts (ACTOR) or from the middle of the targets (TARGETS).</summary>
public enum BattleCue
{
    LOOK,       // the camera turns there: seconds, nearness from 0 to 1, height
    MOVE,       // the one who acts is there: seconds, distance, height
    MOTION,     // he moves so: speed
    PLAY,       // an effect by name, MOTIF for his own: place 0 actor or 1 targets, height, size
    SHAKE,      // seconds, width
    FLASH,      // strength
    DARK,       // the world around steps back: seconds, strength
    PACE,       // time goes so fast from here on, until the scene ends
    SOUND,
}
