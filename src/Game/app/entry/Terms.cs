using static Id.Voice;

/// <summary>The logos of the two companies, called out by somebody of the cast. Meanwhile the local save is read.</summary>
public sealed class Terms : Qx.BaseScene
{
    private const float FADE_SECONDS = 0.5f;
    private const int PELMORA_FRAME = 30;
    private const int QUORVEX_FRAME = 270;

    /// <summary>Calls of the publisher's name, one by each of those who may call.</summary>
    private static readonly Id.Voice[] PELMORA =
    [
        v010001_0033, v020001_0033, v030001_0033, v040001_0033, v050001_0033, v060001_0033, v070001_0033, v080001_0033,
        v090001_0033, v100001_0033, v110001_0033, v130001_0033, v140001_0033, v160001_0033, v182001_0033,
    ];

    /// <summary>The maker's name.</summary>
    private static readonly Id.Voice[] QUORVEX =
    [
        v010001_0034, v020001_0034, v030001_0034, v040001_0034, v050001_0034, v060001_0034, v070001_0034, v080001_0034,
        v090001_0034, v100001_0034, v110001_0034, v130001_0034, v140001_0034, v160001_0034, v182001_0034,
    ];

    private STATE state_;
    private Qx.Atlas? atlas_;
    private Qx.AePlayer? ae_;
    private bool skip_;
    private bool pelmora_ = true;       // still to be called
    private bool quorvex_ = true;

    private enum STATE
    {
        NONE,
        IN,
        MAIN,
        OUT,
        EXIT,
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case STATE.IN when !Qx.Fade.Check():
                state_ = STATE.MAIN;
                break;
            case STATE.MAIN:
                UpdateLogos();
                break;
            case STATE.OUT when !Qx.Fade.Check():
                state_ = STATE.EXIT;
                break;
            case STATE.EXIT:
                Qx.SceneManager.LoadScene("Title");
                state_ = STATE.NONE;
                break;
        }
    }

    protected override void Start()
    {
        state_ = STATE.IN;
        atlas_ = Loader.PkgAtlas.Load(Id.PkgAtlas.Terms);
        ae_ = Loader.PkgAePlayer.Load(Id.PkgAe.Terms, atlas_);
        ae_.Play(Qx.Priority.USER_SCENE_MAIN);
        ae_.Loop = false;
        Array.ForEach(PELMORA, static voice => Sound.Voice.Play(voice));     // asks for the first ones, so that the call comes in time
        Array.ForEach(QUORVEX, static voice => Sound.Voice.Play(voice));
        Sound.Voice.Stop(FADE_SECONDS);
        Title.Prepare();
        Qx.Fade.In(FADE_SECONDS);
    }

    protected override void Destroyed()
    {
        ae_?.Delete();
        atlas_?.Delete();
        (ae_, atlas_) = (null, null);
    }

    private void UpdateLogos()
    {
        skip_ |= GameUtil.DisplayTap;
        StartUp.SDLoad.Update();
        if (StartUp.SDLoad.Active)
        {
            return;
        }
        Call(PELMORA, PELMORA_FRAME, ref pelmora_);
        Call(QUORVEX, QUORVEX_FRAME, ref quorvex_);
        if (skip_ || ae_!.EndFrame)
        {
            Qx.Fade.Out(FADE_SECONDS);
            state_ = STATE.OUT;
        }
    }

    private void Call(Id.Voice[] voices, int frame, ref bool waiting)
    {
        if (waiting && ae_!.Frame > frame)
        {
            waiting = false;
            Sound.Voice.Play(voices[Random.Shared.Next(voices.Length)]);
        }
    }
}
