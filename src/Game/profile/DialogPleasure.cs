/*
 * Shows one headline picture with sounds, and for UserLv also an effect in the scene. DispIn sets
 * everything up and puts state_ on Start; UpdateUI moves on to Main one call later, and there a
 * tap closes the dialog. The effect lies outside the dialog's own animations, so Celebrate gives
 * it a camera and Delete has to destroy both nodes.
 */
using System.Numerics;
using Engine;

/// <summary>Celebrates what has opened up for the player: a headline, a fanfare, and confetti for a new level. Any tap ends it.</summary>
public sealed class DialogPleasure : DialogBase
{
    private const int EFFECT_LAYER = 15;
    private const int CAMERA_DEPTH = 89;        // over the game's own layers

    /// <summary>
    /// Must keep the order of Type, whose number is the index: Skill is 2 and finds JoySkill. A new
    /// type needs its picture at the same place.
    /// </summary>
    private static readonly int[] MOJI =
    [
        AtlasId.Dialog.JoyChapter, AtlasId.Dialog.JoyDifficulty, AtlasId.Dialog.JoySkill,
        AtlasId.Dialog.JoyStory, AtlasId.Dialog.JoySubSlot, AtlasId.Dialog.JoyUserLv,
    ];

    private readonly Type type_;
    private readonly Qx.Prefab effect_prefab_;      // lent: the scene's cache frees it
    private State state_ = State.None;
    private Node? cam_;
    private Node? effect_;

    public DialogPleasure(Type type, Action? end_action)
        : base(end_action, null)
    {
        type_ = type;
        atlas_ = Borrow(Id.Atlas.Dialog);
        ae_ = Part(Id.Ae.DialogHappy);
        effect_prefab_ = Loader.Prefab.LoadAsync(Id.Prefab.Effect_Ef_JoyPaper001);
    }

    public enum Type
    {
        Area,
        Difficulty,
        Skill,
        Story,
        SubSlot,
        UserLv,
    }

    private enum State
    {
        None,
        Start,
        Main,
    }

    /// <summary>
    /// Settled doesn't promise an object, so DispIn asks for it again and goes on without confetti
    /// if there is none.
    /// </summary>
    protected override bool Ready => effect_prefab_.Settled && base.Ready;

    protected override bool Black => true;

    public override void Delete()
    {
        base.Delete();
        // Both are null unless Celebrate has run. Clearing them afterwards leaves a second call
        // nothing to destroy.
        cam_?.Destroy();
        effect_?.Destroy();
        cam_ = effect_ = null;
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start:       // the tap that brought the dialog must not end it
                state_ = State.Main;
                break;
            case State.Main when GameUtil.DisplayTap:
                // Leaves Main before closing, so further taps can't call Close again while the
                // dialog goes out.
                state_ = State.None;
                Close(false);
                break;
        }
    }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.DialogHappy.Black].Visible = false;
        ae_[AeId.DialogHappy.JoyMoji].Texture = atlas_[MOJI[(int)type_]];
        if (type_ == Type.UserLv && effect_prefab_.Object != null)
        {
            Celebrate();
        }
        Sound.Se.Play(Id.Se.SE_014_NewAreaOpen);
        Sound.Se.Play(type_ switch { Type.UserLv => Id.Se.SE_070_UserLvup, Type.Story => Id.Se.SE_071_NewStory, _ => (Id.Se)(-1) });      // in the same key
        state_ = State.Start;
    }

    protected override void Disp()
    {
        // The base's drawing isn't used, because the two parts go to different layers: the dark
        // sheet to TOP, the headline to FRONT.
        using (Qx.Graphic.On(Qx.Layer.TOP))
        {
            ae_black_?.Disp();
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_?.Disp();
    }

    private void Celebrate()
    {
        cam_ = new Node("JoyCamera") { Position = new Vector3(0, 0, -8) };
        var camera = cam_.Add<Camera>();
        camera.Depth = CAMERA_DEPTH;
        // The mask has just the bit of EFFECT_LAYER, the layer that the effect is moved to below.
        // Change one without the other and this camera no longer shows the confetti.
        camera.LayerMask = 1 << EFFECT_LAYER;
        camera.ClearMode = ClearMode.DEPTH;
        cam_.Add<GameCamera>();
        effect_ = effect_prefab_.GetObject();
        effect_.SetLayer(EFFECT_LAYER);
    }
}
