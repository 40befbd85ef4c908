using Engine;
using static Id.ATTRIBUTE;

/// <summary>Blows and voices of a battle: each kind of blow has its own sound, and ten at once are no louder than two.</summary>
public sealed class BattleSounds
{
    private const double SOONEST = 0.06;        // seconds between two equal sounds
    private const double CROWD = 0.25;          // seconds in which blows crowd each other
    private const float BESIDE_VOICE = 0.55f;    // what is left of a sound while somebody speaks

    private readonly double[] last_ = new double[(int)Enum.GetValues<Id.Se>().Max() + 1];
    private readonly List<Qxam.AudioClip> kept_ = [];        // at hand, so that a line is said when its blow falls
    private double crowd_;

    /// <summary>Asks for what somebody says in a battle.</summary>
    public void Load(BattleUnit unit)
    {
        if (unit is BattleUnitCard card && MasterData.CharaVoice[card.CardId] is { } lines)
        {
            Id.Voice[] spoken = [lines.attack1, lines.attack2, lines.attack3, lines.skill1, lines.skill2, lines.sp_cutin, lines.damage1, lines.damage2, lines.down, lines.recover, lines.wait_normal, lines.wait_pinch];
            kept_.AddRange(spoken.Where(static id => id >= 0).Select(static id => Qxam.AssetBundle.AudioClip.Create(Qxam.Group.Voice, (int)id)));
        }
    }

    /// <summary>Asks for a wave's music, which begins with it.</summary>
    public void Load(Id.Bgm music)
    {
        if (music >= 0)
        {
            kept_.Add(Qxam.AssetBundle.AudioClip.Create(Qxam.Group.Bgm, (int)music));
        }
    }

    public void Delete()
    {
        kept_.ForEach(static clip => clip.Release());
        kept_.Clear();
    }

    /// <summary>A blow lands.</summary>
    /// <param name="heavy">One of the few that shake the ground.</param>
    public void Hit(Id.ATTRIBUTE attribute, bool heavy, bool ink)
    {
        Play(ink ? Id.Se.SE_304_HitInk : attribute switch
        {
            SLASH => Id.Se.SE_300_HitSlash,
            PIERCING => Id.Se.SE_301_HitPierce,
            SWING => Id.Se.SE_302_HitBlow,
            _ => Id.Se.SE_303_HitLight,
        }, heavy ? 1 : 0.55f);
        if (heavy)
        {
            Play(Id.Se.SE_305_HitHeavy);
        }
    }

    /// <summary>No two sound alike: a little higher or lower, a little softer.</summary>
    private void Play(Id.Se id, float volume = 1)
    {
        ref var last = ref last_[(int)id];
        if (Clock.RealTime - last < SOONEST)
        {
            return;
        }
        // the more sounds there were just now, the softer the next one
        crowd_ = Math.Max(crowd_, Clock.RealTime) + CROWD / 4;
        var part = Math.Clamp((crowd_ - Clock.RealTime) / CROWD, 0, 1);
        last = Clock.RealTime;
        volume *= (1 - 0.55f * (float)part) * (0.8f + 0.2f * Random.Shared.NextSingle()) * (Sound.Voice.Playing ? BESIDE_VOICE : 1);
        if (Sound.Se.Play(id, volume) is { } player)
        {
            // bells stay in tune with any music: as they are, or a fourth higher
            player.Pitch = id != Id.Se.SE_303_HitLight ? 0.93f + 0.14f * Random.Shared.NextSingle() : Random.Shared.Next(2) == 0 ? 1 : 4 / 3f;
        }
    }

    /// <summary>Somebody says his line, unless it is only a groan between others.</summary>
    public void Speak(BattleUnit? unit, BattleVoice voice)
    {
        if (unit is not BattleUnitCard card || MasterData.CharaVoice[card.CardId] is not { } lines)
        {
            return;
        }
        var id = voice switch
        {
            BattleVoice.ATTACK when Random.Shared.Next(2) == 0 => Pick(lines.attack1, lines.attack2, lines.attack3),
            BattleVoice.SKILL1 => lines.skill1,
            BattleVoice.SKILL2 => lines.skill2,
            BattleVoice.SP_CUTIN => lines.sp_cutin,
            BattleVoice.DAMAGE => Pick(lines.damage1, lines.damage2),
            BattleVoice.DOWN => lines.down,
            BattleVoice.RECOVER => lines.recover,
            BattleVoice.WAIT_NORMAL => lines.wait_normal,
            BattleVoice.WAIT_PINCH => lines.wait_pinch,
            _ => (Id.Voice)(-1),
        };
        if (id >= 0 && (voice == BattleVoice.SP_CUTIN || !Sound.Voice.Playing))
        {
            Sound.Voice.Stop(0.06f);        // a special move's line is heard alone
            Sound.Voice.Play(id);
        }
    }

    /// <summary>Any of the lines that somebody has.</summary>
    private static Id.Voice Pick(params ReadOnlySpan<Id.Voice> lines)
    {
        var (picked, count) = ((Id.Voice)(-1), 0);
        foreach (var line in lines)
        {
            picked = line >= 0 && Random.Shared.Next(++count) == 0 ? line : picked;
        }
        return picked;
    }
}
