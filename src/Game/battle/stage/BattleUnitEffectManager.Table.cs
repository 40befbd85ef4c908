/// <summary>Which effect shows which state.</summary>
public sealed partial class BattleUnitEffectManager
{
    /// <summary>
    /// Handed to the prefab manager as the scale of a boss's effects; other units pass 1.
    /// </summary>
    private const float BOSS_SCALE = 2.5f;

    /// <summary>By <see cref="EFFECT"/>: the template without "Effect_", whether it sits in the middle of the body and goes along, and its sound.</summary>
    internal static readonly (string Name, bool Center, bool Follow, Id.Se Se)[] Table =
    [
        ("ef_StepNormal", false, true, (Id.Se)(-1)),
        ("ef_EnemyVanish", true, false, Id.Se.SE_028_Death),
        ("Ef_Skill01006", true, true, (Id.Se)(-1)),
        ("Ef_Skill01006", true, true, (Id.Se)(-1)),
        ("Ef_Skill01008", true, true, (Id.Se)(-1)),
        ("Ef_Skill20001", true, true, (Id.Se)(-1)),
        ("Ef_Skill20002", true, true, (Id.Se)(-1)),
        ("Ef_Skill20003", true, true, (Id.Se)(-1)),
        ("Ef_Skill20004", true, true, (Id.Se)(-1)),
        ("Ef_Skill20005", true, true, (Id.Se)(-1)),
        ("Ef_Skill20006", true, true, (Id.Se)(-1)),
        ("Ef_Skill20003", true, true, (Id.Se)(-1)),
        ("Ef_Skill20008", true, true, (Id.Se)(-1)),
        ("Ef_Skill20009", true, true, (Id.Se)(-1)),
        ("Ef_Skill20011", true, true, (Id.Se)(-1)),
        ("Ef_Skill20012", true, true, (Id.Se)(-1)),
        ("Ef_Skill20013", true, true, (Id.Se)(-1)),
        ("Ef_Skill01001", true, true, (Id.Se)(-1)),
    ];

    /// <summary>
    /// One slot per EFFECT, indexed by its value just as Table is, so the order of the rows must
    /// match the enum. Ids 2 and 3 both name Ef_Skill01006 but keep slots of their own. Null means
    /// that nothing is held for that id.
    /// </summary>
    private readonly BattleEffect?[] playing_ = new BattleEffect?[(int)EFFECT.MAX];
    private readonly BattleFigure figure_;
    private readonly BattlePrefabManager prefab_mgr_;

    internal BattleUnitEffectManager(BattleFigure figure, BattlePrefabManager prefab_mgr) => (figure_, prefab_mgr_) = (figure, prefab_mgr);

    internal void Play(EFFECT id)
    {
        var (name, center, follow, se) = Table[(int)id];
        // Must come before the slot is overwritten below: afterwards the earlier effect of this id
        // could no longer be reached through it.
        Stop(id, clear: false);
        var effect = prefab_mgr_.Play(name, center ? figure_.Center : figure_.Foot, figure_.Unit.IsEnemy, figure_.Unit.IsBoss ? BOSS_SCALE : 1);
        // Without an effect the slot becomes null, and the sound still plays.
        if (effect != null)
        {
            effect.ClearOnSp = true;
            if (follow)
            {
                effect.Follow(figure_, center);
            }
        }
        playing_[(int)id] = effect;
        // A row with -1 is silent; of the present rows only ef_EnemyVanish passes.
        if (se >= 0)
        {
            Sound.Se.Play(se);
        }
    }

    /// <summary>Whoever has fallen, or is gone, suffers no more.</summary>
    internal void StopAll(bool clear)
    {
        for (var id = 0; id < (int)EFFECT.MAX; id++)
        {
            // DOWN plays on through this; only a Stop for that id, or playing it again, reaches
            // it.
            if (id != (int)EFFECT.DOWN)
            {
                Stop((EFFECT)id, clear);
            }
        }
    }

    /// <summary>An effect that another state has taken over meanwhile is left alone.</summary>
    internal void Stop(EFFECT id, bool clear)
    {
        if (playing_[(int)id] is { } effect && effect.Target == figure_)
        {
            effect.Stop(clear);
        }
        // Emptied even when the effect was left alone, so a second Stop for the same id does
        // nothing.
        playing_[(int)id] = null;
    }
}
