/// <summary>Opens the text dialog over an animation.</summary>
public sealed class InputDialogTest : Qx.BaseScene
{
    private const int MAX = 20;

    private State state_ = State.Load;
    private Qx.AePlayer? ae_;

    private enum State
    {
        None,
        Load,
        Main,
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Load when !Loader.System.Loading:
                ae_!.Play("Loop", null);
                state_ = State.Main;
                break;
            case State.Main when ae_![AeId.FormSubSlotButton.ButtonOk].Tap:
                state_ = State.None;
                _ = new DialogInput1("", "", "", MAX, _ => state_ = State.Main, () => state_ = State.Main);
                break;
        }
        if (ae_!.Ready)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
            ae_.Disp();
        }
    }

    protected override void Start()
    {
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.FormSubSlotButton, [Loader.Atlas.LoadAsync(Id.Atlas.Formation), Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        Qx.Fade.In(0.5f);
    }

    protected override void Destroyed() => ae_?.Delete();
}
