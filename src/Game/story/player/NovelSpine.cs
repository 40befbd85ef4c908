using System.Numerics;
using Engine;

/// <summary>Somebody on the stage: comes, goes, moves, shakes and shows their feelings.</summary>
public sealed class NovelSpine
{
    private const int MARGIN = 120;         // the feet stand below the screen's lower edge
    private const float LIGHT_SECONDS = 0.15f;
    private const float LISTENING = 0.5f;       // of the light in which the speaker stands

    private readonly SpineObject spine_;
    private readonly NovelWait fade_ = new();
    private readonly NovelWait move_ = new();
    private Action? charaload_end_action_;
    private NovelSpineMotionController? motion_ctr_;        // there once the figure is
    private NovelShake? novel_shake_;
    private Vector2 pos_;       // without the shake
    private Vector2 start_move_;
    private Vector2 end_move_;
    private float start_alpha_;
    private float end_alpha_;
    private float talker_z_;
    private float light_ = 1;
    private float end_light_ = 1;

    public NovelSpine(Id.Prefab id, Action? end_action)
    {
        spine_ = SpinePool.Get<SpineObject>(id);
        charaload_end_action_ = end_action;
    }

    /// <summary>Nobody without a figure can do anything: what they are told to do is done at once.</summary>
    public bool Ready => motion_ctr_ != null;

    /// <summary>Comes, in full light, or changes place at once.</summary>
    public void SetPos(float x, float y, float time, Action? end_action)
    {
        fade_.Finish();
        if (!spine_.GameObj!.ActiveSelf)
        {
            spine_.GameObj.SetActive(true);
            light_ = end_light_ = 1;
        }
        move_.Finish();
        pos_ = OnStage(x, y);
        Fade(1, time, end_action);
        Place();
    }

    public void Hide(float time, Action? end_action) => Fade(0, time, () =>
    {
        spine_.GameObj!.SetActive(false);
        end_action?.Invoke();
    });

    /// <param name="move2">By so much, instead of to a place.</param>
    public void SetMove(float x, float y, float time, bool move2, Action? end_action)
    {
        move_.Start(time, end_action);
        start_move_ = pos_;
        end_move_ = move2 ? pos_ + new Vector2(x, y) : OnStage(x, y);
        spine_.GameObj!.SetActive(true);
    }

    /// <param name="name">An expression, perhaps with "_close" for the eyes or "_blush", and at its end a pose that the figure knows: "smile_blush_sits".</param>
    public void SetMotion(string name)
    {
        var end = name.LastIndexOf('_');
        var poses = end >= 0 && spine_.CheckExist(name[(end + 1)..]);
        spine_.Hold(poses ? name[(end + 1)..] : POSE.RESTS);
        name = poses ? name[..end] : name;
        var type = name.Contains("_close") ? NovelSpineMotionController.TYPE.CLOSE : name.Contains("_blush") ? NovelSpineMotionController.TYPE.BLUSH : NovelSpineMotionController.TYPE.NONE;
        var word = type switch
        {
            NovelSpineMotionController.TYPE.CLOSE => name.Replace("_close", ""),
            NovelSpineMotionController.TYPE.BLUSH => name.Replace("_blush", ""),
            _ => name,
        };
        motion_ctr_!.Set(Enum.TryParse<NovelSpineMotionController.MOTION>(word, ignoreCase: true, out var motion) && Enum.IsDefined(motion) ? motion : NovelSpineMotionController.MOTION.NORMAL, type);
    }

    /// <summary>Whoever speaks stands in the light and before the others.</summary>
    public void SetTalker(bool is_talker, bool is_lit) => (talker_z_, end_light_) = (is_talker ? -1 : 0, is_lit ? 1 : LISTENING);

    public void Talk(bool talk) => motion_ctr_?.Talk(talk);

    public void Shake(string name, Action? end_action)
    {
        novel_shake_?.Delete();
        novel_shake_ = NovelShakeManager.Instance!.Play(name, end_action);
    }

    public void ShakeStop(float time, Action? end_action) => NovelShake.Stop(novel_shake_, time, end_action);

    public void Update()
    {
        if (!spine_.Settled)
        {
            return;
        }
        if (charaload_end_action_ is { } end_action)
        {
            charaload_end_action_ = null;
            if (spine_.Ready)
            {
                SetUp();
            }
            end_action();
        }
        if (!Ready)
        {
            return;
        }
        if (move_.Running)
        {
            move_.Update(Clock.UnscaledDeltaTime);
            pos_ = Vector2.Lerp(start_move_, end_move_, move_.Rate);
        }
        if (fade_.Running)
        {
            fade_.Update(Clock.DeltaTime);
        }
        light_ += Math.Clamp(end_light_ - light_, -Clock.DeltaTime / LIGHT_SECONDS, Clock.DeltaTime / LIGHT_SECONDS);
        motion_ctr_!.Update();
        novel_shake_?.Update();
        Place();
    }

    public void Delete()
    {
        novel_shake_?.Delete();
        SpinePool.Clear(spine_);
        motion_ctr_ = null;
    }

    private static Vector2 OnStage(float x, float y) => new(x, y - Qx.Define.DISP_H / 2 - MARGIN);

    private void SetUp()
    {
        SpineCameraAdv.Set(spine_.GameObj!);
        spine_.Trans!.Scale = new Vector3(MasterData.ConstantsFloat[Id.CONSTANTSFLOAT.SPINE_SCALE]);
        motion_ctr_ = new NovelSpineMotionController(spine_);
        spine_.Alpha = 0;
        spine_.GameObj!.SetActive(false);
    }

    private void Fade(float alpha, float time, Action? end_action)
    {
        fade_.Start(time, end_action);
        (start_alpha_, end_alpha_) = (spine_.Alpha, alpha);
    }

    /// <summary>Those at the edges stand behind those in the middle.</summary>
    private void Place()
    {
        var z = MathF.Abs(pos_.X) / 960 + talker_z_;
        spine_.Trans!.Position = new Vector3(pos_.X + (novel_shake_?.X ?? 0), pos_.Y + (novel_shake_?.Y ?? 0), z);
        spine_.SortingOrder = SpineObject.DEFAULT_ORDER - (int)(z * 100);
        var light = (byte)(light_ * 255);
        spine_.Col = new Qx.ColorEx(light, light, light, (byte)(255 * (start_alpha_ + (end_alpha_ - start_alpha_) * fade_.Rate)));
    }
}
