using QxUtil;
using static AeId.BattleUnitHeader;

/// <summary>Over a unit: its HP for a second after they change, the states of a foe, the name of the skill that an ally uses.</summary>
public sealed class BattleUIUnitHeader(Battle battle, BattleEfficacyIcon icons)
{
    private const int OFF_Y = 32;
    private const float VIEW_TIME = 1;

    private static readonly Qx.ColorEx COLOR_ALLY = new(85, 255, 85, 255);
    private static readonly Qx.ColorEx COLOR_ENEMY = new(255, 0, 0, 255);

    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Battle);
    private readonly Qx.AePlayer ae_ = Loader.AePlayer.LoadAsync(Id.Ae.BattleUnitHeader, Loader.Atlas.LoadAsync(Id.Atlas.Battle));
    private AeLayerGauge hp_gauge_ = null!;
    private BattleUnit? unit_;
    private BattleEfficacyIcon.Pages pages_;
    private int before_hp_;
    private float hp_view_time_;
    private string skill_ = "";
    private bool is_long_;      // too much for the usual balloon

    public void Init()
    {
        hp_gauge_ = new AeLayerGauge(ae_[HpBarGauge]);
        ae_[HpBarGauge] = hp_gauge_;
    }

    public void Bind(BattleUnit? unit)
    {
        unit_ = unit;
        if (unit != null)
        {
            (before_hp_, hp_view_time_, pages_) = (unit.NowHp, 0, default);
            hp_gauge_.Color = unit.IsEnemy ? COLOR_ENEMY : COLOR_ALLY;
            ae_[UnitElement].Texture = atlas_[BattleUIUnitIcon.ElementOf(unit)];
            ae_.Play(unit.FormIdx % 2 == 0 ? Low : High, -1);       // names of neighbours don't meet
        }
    }

    public void Disp()
    {
        if (unit_ is not { State: not BattleUnit.STATE.INVALIDATION } unit)
        {
            return;
        }
        ShowHp(unit);
        var type = battle.Rules.Timer.TimeScaleType;
        icons.Show(unit, unit.IsEnemy && type != BattleTimer.TIMESCALE_TYPE.SPECIAL_CUTIN, ae_, BufIcon1, ref pages_);
        ShowSkill(SkillOf(unit));
        var place = battle.Stage.ToScreen(unit, 1);
        (ae_.X, ae_.Y, ae_.Alpha) = (place.X, place.Y + OFF_Y, battle.Stage.Find(unit).Alpha);
        ae_.Disp();
    }

    public void Delete() => ae_.Delete();

    private void ShowHp(BattleUnit unit)
    {
        var timer = battle.Rules.Timer;
        if (unit.NowHp != before_hp_)
        {
            (before_hp_, hp_view_time_) = (unit.NowHp, VIEW_TIME);
        }
        if (timer.TimeScaleType == BattleTimer.TIMESCALE_TYPE.SPECIAL_CUTIN)
        {
            hp_view_time_ = 0;
        }
        var visible = hp_view_time_ > 0;
        ae_[HpBarBase].Visible = hp_gauge_.Visible = ae_[UnitElement].Visible = visible;
        hp_gauge_.Rate = (float)unit.NowHp / unit.MaxHp;
        hp_view_time_ -= visible ? timer.TimeDeltaEngine : 0;
    }

    private string SkillOf(BattleUnit unit)
        => unit.Type == BattleUnit.TYPE.ALLY && !battle.Rules.Special.DirectingMain && unit.ProcMgr.Action is { NowActionId: Id.ACTION.SKILL, NowAction: { } action } ? action.Name : "";

    private void ShowSkill(string skill)
    {
        ae_[TextSkillName].Visible = skill.Length > 0;
        if (skill.Length > 0 && skill != skill_)
        {
            ae_.UpdatePos();        // a balloon that was never shown has no width yet
            var letters = ae_[TextSkillName].Environment!;
            is_long_ = Qx.Text.Fit(skill, letters, new(ae_[SkillBalloon].W - letters.FontSize, 1, letters.FontSize)).Text != skill;
            ae_[TextSkillName].String = skill_ = skill;
        }
        ae_[SkillBalloon].Visible = skill.Length > 0 && !is_long_;
        ae_[LongBalloon].Visible = skill.Length > 0 && is_long_;
    }
}
