/// <summary>From the second wave on allies take a breath.</summary>
public sealed class BattleProcStartWave(BattleUnit unit) : BattleProc(unit)
{
    private STATE state_ = STATE.NONE;

    private enum STATE
    {
        RECOVER_HP,
        RECOVER_SP,
        NONE,
    }

    public override bool Running => state_ != STATE.NONE;

    public override bool LockProc => false;

    internal override void StartWave()
    {
        if (Battle.Wave.Wave > 1 && !MainUnit.IsEnemy)
        {
            state_ = STATE.RECOVER_HP;
        }
    }

    internal override void Update()
    {
        switch (state_)
        {
            case STATE.RECOVER_HP:
                if (Battle.Constants.RecoverHpByStartWave > 0)
                {
                    MainUnit.Heal((int)((long)MainUnit.DefaultMaxHp * Battle.Constants.RecoverHpByStartWave / 100), effect: true);
                }
                state_ = STATE.RECOVER_SP;
                break;
            case STATE.RECOVER_SP:
                MainUnit.AddSp(Battle.Constants.RecoverSpByStartWave);
                state_ = STATE.NONE;
                break;
        }
    }
}
