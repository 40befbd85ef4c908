/// <summary>What the pages of both growth screens share: an animation, which the screen shows in its frame, and texts that tell what a step has gained.</summary>
/// <typeparam name="T">What grows.</typeparam>
/// <param name="page">The page's animation.</param>
/// <param name="stats_text">The screen's, for all its pages.</param>
public abstract class StrengthBase<T>(Id.Ae page, StatusUpText stats_text) : UIPanel
{
    private const float DISP_DELAY = 0.4f;      // seconds between two gains
    private const float COMBAT_ABOVE = 30;
    private const float EFFECTS_ABOVE = 100;

    private static readonly CardStatus[] STATS = [CardStatus.Hp, CardStatus.Atk, CardStatus.SkillAtk, CardStatus.Def, CardStatus.SkillDef];

    private Sound.Player? lvup_se_;

    public Qx.AePlayer Ae => ae_;

    /// <summary>The combat power: its gain rises from here.</summary>
    protected abstract int CombatLayer { get; }

    /// <summary>The picture of what grows.</summary>
    protected abstract int IconLayer { get; }

    protected StatusUpText stats_text_ => stats_text;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.CardInfo);
        ae_ = Part(page);
    }

    /// <summary>Shows the page.</summary>
    public virtual void Start(T record) => BeginLists();

    /// <summary>Another page or another record takes its place, or the screen closes. The screen stops the animation, which may still fade.</summary>
    public virtual void End()
    {
        EndLists();
        Network.Outbox.Send();
    }

    public override void UpdateMain()
    {
        if (Prepare())
        {
            UpdateUI();
        }
    }

    /// <summary>What lies over the page and not in it.</summary>
    public override void Disp() { }

    /// <summary>The sound of a step that was taken.</summary>
    protected void Chime()
    {
        lvup_se_?.Stop();
        lvup_se_ = Sound.Se.Play(Id.Se.SE_009_CharaLvup);
    }

    /// <summary>The gain of combat power is told even when it is nothing.</summary>
    protected void FloatCombat(int gain)
    {
        var place = ae_[CombatLayer];
        stats_text_.Start(CardStatus.Combat, gain, place.X, place.Y + COMBAT_ABOVE, 0, true);
    }

    /// <summary>One after the other what has risen.</summary>
    /// <returns>The delay of the next text.</returns>
    protected float FloatStats(Func<CardStatus, int> diff, float x, float y)
    {
        var delay = 0f;
        foreach (var status in STATS)
        {
            if (diff(status) is not 0 and var gain)
            {
                stats_text_.Start(status, gain, x, y, delay, false);
                delay += DISP_DELAY;
            }
        }
        return delay;
    }

    /// <summary>Likewise, at the same time, what a skill does better than before.</summary>
    /// <param name="action">What the skill stands for.</param>
    /// <param name="before">Its level until now.</param>
    /// <param name="after">Its level from now on.</param>
    /// <param name="plate">Describes it: the texts rise from there.</param>
    protected void FloatEffects(IMasterItem? action, int before, int after, Qx.AePlayer plate)
    {
        var delay = 0f;
        (int[] effects, int lv_max) = action switch
        {
            MasterActionPassive.Items passive => ([passive.eff1, passive.eff2, passive.eff3], GameUtil.LvMaxSkill),
            MasterActionSkill.Items skill => ([skill.eff1, skill.eff2, skill.eff3], GameUtil.LvMaxSkill),
            MasterActionSpecial.Items special => ([special.eff1, special.eff2, special.eff3], GameUtil.LvMax),
            _ => ((int[])[], 0),
        };
        foreach (var effect in effects.Where(static effect => effect > 0))
        {
            for (var value = MasterActionEfficacy.Type.Power; value <= MasterActionEfficacy.Type.Rate; value++)
            {
                if (MasterData.ActionEfficacy[effect].GetDiffStatus(value, lv_max, before, after) is { Length: > 0 } text)
                {
                    stats_text_.Start(text, plate.X, plate.Y + EFFECTS_ABOVE, delay, false);
                    delay += DISP_DELAY;
                }
            }
        }
    }

    /// <summary>Likewise for a value in percent.</summary>
    protected float FloatPercent(CardStatus status, float gain, float x, float y, float delay)
    {
        if (gain == 0)
        {
            return delay;
        }
        stats_text_.Start(status, gain, x, y, delay, false);
        return delay + DISP_DELAY;
    }
}
