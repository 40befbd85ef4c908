/// <summary>How fast the battle goes, and whether special moves come by themselves.</summary>
public sealed class BattleUIChildButton : BattleUIChild
{
    private static readonly int[] SPEED_MARKER_ID = [AeId.BtnSpeedIcon.Speed1, AeId.BtnSpeedIcon.Speed2, AeId.BtnSpeedIcon.Speed3];

    private readonly Qx.AePlayer ae_speed_ = Load(Id.Ae.BtnSpeedIcon, unscaled: true);
    private readonly Qx.AePlayer ae_auto_ = Load(Id.Ae.BtnAutoIcon, unscaled: true);
    private bool auto_;     // the rules follow with their next step

    public BattleUIChildButton(Battle battle)
        : base(battle) => Ae = Load(Id.Ae.BattleUIButton, unscaled: true);

    private BattleConfig Config => Rules.Config;

    public override void Init()
    {
        Ae[AeId.BattleUIButton.SpeedIcon].AePlayer = ae_speed_;
        Ae[AeId.BattleUIButton.AutoIcon].AePlayer = ae_auto_;
        Ae[AeId.BattleUIButton.ButtonSpeed].Visible = Ae[AeId.BattleUIButton.SpeedIcon].Visible = !Config.LockSpeed;
        Ae[AeId.BattleUIButton.ButtonAuto].Visible = Ae[AeId.BattleUIButton.AutoIcon].Visible = !Config.LockAuto;
        PlayTo(Ae);
        ShowSpeed();
        ShowAuto(Config.Auto);
    }

    public override void Update()
    {
        if (!Active)
        {
            return;
        }
        if (!Config.LockAuto && Ae[AeId.BattleUIButton.ButtonAuto].Tap)
        {
            Rules.SetAuto(!auto_);
            ShowAuto(!auto_);
        }
        else if (!Config.LockSpeed && Ae[AeId.BattleUIButton.ButtonSpeed].Tap)
        {
            Rules.Timer.SetSpeed((BattleTimer.SPEED)(((int)Config.Speed + 1) % (int)BattleTimer.SPEED.MAX), slow: false);
            ShowSpeed();
        }
    }

    public override void Delete()
    {
        base.Delete();
        ae_speed_.Delete();
        ae_auto_.Delete();
    }

    private void ShowSpeed() => ae_speed_.Play(SPEED_MARKER_ID[(int)Config.Speed], -1);

    private void ShowAuto(bool auto)
    {
        auto_ = auto;
        ae_auto_.Play(auto ? AeId.BtnAutoIcon.AutoOn : AeId.BtnAutoIcon.AutoOff, -1);
    }
}
