using QxUtil;
using static AeId.BattleUIBoss;

/// <summary>A great foe's HP, its states, and the parts of its HP in which it gathers itself for its tragedy.</summary>
public sealed class BattleUIChildBossGauge : BattleUIChild
{
    private static readonly Qx.ColorEx COLOR = new(255, 0, 0, 255);

    private readonly BattleEfficacyIcon icons_;
    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Battle);
    private AeLayerGauge gauge_ = null!;
    private BattleEfficacyIcon.Pages pages_;
    private BattleUnitBoss? boss_;

    public BattleUIChildBossGauge(Battle battle, BattleEfficacyIcon icons)
        : base(battle)
    {
        icons_ = icons;
        Ae = Load(Id.Ae.BattleUIBoss);
    }

    /// <summary>The bar has come in.</summary>
    public bool IsThere => boss_ != null && Ae is { Active: true, EndFrame: true };

    public override void Init()
    {
        gauge_ = new AeLayerGauge(Ae[BossHpBarGauge]) { Color = COLOR };
        Ae[BossHpBarGauge] = gauge_;
    }

    public override void StartWave()
    {
        boss_ = Rules.UnitMgr.Boss;
        if (boss_ == null)
        {
            Ae.Stop();
            return;
        }
        PlayTo(Ae);
        Ae[TextBossName].String = $"{boss_.Name}  Lv.{MathF.Round(boss_.Lv)}";
        Sound.Se.Play(Id.Se.SE_023_BossEncount);
    }

    public override void Disp()
    {
        if (boss_ == null || !Ae.Active)
        {
            return;
        }
        gauge_.Rate = (float)boss_.NowHp / boss_.MaxHp;
        icons_.Show(boss_, visible: true, Ae, BufIcon1, ref pages_);
        base.Disp();
        DispBands();
    }

    private void DispBands()
    {
        if (!IsThere || boss_!.ProcMgr.Action.Tragedy is not { Enable: true } tragedy)
        {
            return;
        }
        using var layer = Qx.Graphic.On(TargetLayer);
        Ae.UpdatePos();         // the whole bar, whatever its filling
        var (bar, mark, color) = (gauge_.Pos, atlas_[AtlasId.Battle.BossHpSngkMark]!, Qx.ColorEx.White with { a = (byte)(Ae.Alpha * 255) });
        for (var i = 0; i < tragedy.Trrigers.Count; i++)
        {
            var (left, right) = (At(tragedy.Trrigers[i].MinHpRate), At(tragedy.Trrigers[i].MaxHpRate));
            Qx.Sprite.Disp(atlas_[AtlasId.Battle.BossHpSngkGauge]!, new Qx.Position4(left, bar.Y0, right - left, bar.Y2 - bar.Y0), color, Qx.Attribute.NORMAL);
            Qx.Sprite.Disp(mark, right, bar.Y0 - mark.H / 2, mark.W, mark.H, Qx.Attribute.NORMAL);
        }

        float At(int percent) => bar.X0 + (bar.X2 - bar.X0) * percent / 100;
    }
}
