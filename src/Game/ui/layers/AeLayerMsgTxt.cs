using Engine;
using Qx;

/// <summary>A text that appears character by character.</summary>
public sealed class AeLayerMsgTxt(AeLayerText src) : AeLayerText(src.Str, src.Env, src.Col)
{
    public const float DEFAULT_SPEED = 0.05f;
    public const float SKIP_SPEED = 0.01f;

    public bool Pause;

    /// <summary>Seconds from one character to the next; never more than one a frame.</summary>
    public float Interval = DEFAULT_SPEED;

    /// <summary>Once it says yes the rest appears at once.</summary>
    public Func<bool>? CheckEnd;

    public string MsgTxt { get; private set; } = "";

    /// <summary>Characters shown, marks included.</summary>
    public int MsgPos { get; private set; }

    /// <summary>Seconds until the next one.</summary>
    public float TimeCnt { get; private set; }

    public bool IsEnd => MsgPos == MsgTxt.Length;

    public override string String
    {
        get => MsgTxt;
        set
        {
            (MsgTxt, MsgPos, Interval) = (value, 0, DEFAULT_SPEED);
            base.String = "";
        }
    }

    public void End() => Show(MsgTxt.Length);

    public void Skip() => Interval = SKIP_SPEED;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (!Pause)
        {
            Type();
        }
        base.Disp(ae, ref dat);
    }

    private void Type()
    {
        TimeCnt -= Clock.DeltaTime;
        if (TimeCnt <= 0)
        {
            if (!IsEnd)
            {
                Show(MsgPos + Text.StepLength(MsgTxt, MsgPos, Env));
            }
            TimeCnt = Interval;
        }
        if (CheckEnd != null && CheckEnd())
        {
            End();
            CheckEnd = null;
        }
    }

    private void Show(int length)
    {
        MsgPos = length;
        base.String = MsgTxt[..length];
    }
}
