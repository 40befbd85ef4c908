using Intro = AeId.MiyoruIntro;

/// <summary>Miyoi says three lines, in no hurry. One tap hurries all that are left.</summary>
public sealed class UIKinomaruIntroduction(UIKinomaru parent) : KinomaruBase(parent)
{
    private const float FEET = -100;        // from the lower edge

    private static readonly int[] LINES = [Intro.TextMain1, Intro.TextMain2, Intro.TextMain3];

    private HostFigure miyoi_ = null!;
    private AeLayerMsgTxt[] msg_ = [];
    private int cnt_;       // the line that is being said
    private bool is_hurried_;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.MiyoruMission);
        ae_ = Part(Id.Ae.MiyoruIntro);
        miyoi_ = Own(new HostFigure(Id.Prefab.Spine_Adv_c50_001));
    }

    public override void Init()
    {
        msg_ = Array.ConvertAll(LINES, line => new AeLayerMsgTxt((Qx.AeLayerText)ae_[line]));
        for (var i = 0; i < LINES.Length; i++)
        {
            ae_[LINES[i]] = msg_[i];
        }
        ae_[Intro.TextName].String = MasterData.NovelChara[MasterData.Constants[Id.CONSTANTS.KINOMARU_MIYORU_NOVEL_ID]].name;
    }

    public override void DispIn()
    {
        base.DispIn();
        miyoi_.Come(0, ae_.Scale.Y * FEET - Qx.Define.DISP_H / 2, 1, "normal_loop");
        (cnt_, is_hurried_) = (0, false);
        var lines = MasterData.KinomaruText.GetRandomText().Split('\n');
        for (var i = 0; i < msg_.Length; i++)
        {
            (msg_[i].String, msg_[i].Pause) = (i < lines.Length ? lines[i] : "", true);
        }
    }

    public override void DispOut()
    {
        base.DispOut();
        miyoi_.Leave();
    }

    public override void DispStop()
    {
        base.DispStop();
        miyoi_.Delete();
    }

    protected override void UpdateUI()
    {
        var tap = GameUtil.DisplayTap;
        if (cnt_ == msg_.Length)
        {
            if (tap)
            {
                parent_.ChangeMode(UIKinomaru.Work);
            }
            return;
        }
        if (!miyoi_.IsSettled)
        {
            return;
        }
        is_hurried_ |= tap;
        var line = msg_[cnt_];
        line.Pause = false;
        if (is_hurried_)
        {
            line.Skip();
        }
        if (line.IsEnd)
        {
            cnt_++;
        }
    }
}
