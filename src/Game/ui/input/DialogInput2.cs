using QxUtil;

/// <summary>Asks for two lines at once; both start empty.</summary>
public sealed class DialogInput2 : DialogBase
{
    private static readonly int[] AREA = [AeId.DialogInput2.ImputArea1, AeId.DialogInput2.ImputArea2];
    private static readonly int[] TEXT = [AeId.DialogInput2.TextInput1, AeId.DialogInput2.TextInput2];

    private readonly string title_;
    private readonly string text1_;
    private readonly string text2_;
    private readonly int max_;
    private readonly Action<string, string> text_action_;
    private int idx_;       // the field that is edited
    private State state_;

    private enum State
    {
        None,
        Main,
        Input,
    }

    public DialogInput2(string title, string text1, string text2, int max, Action<string, string> on_end, Action? on_cancel)
        : base(null, on_cancel)
    {
        (title_, text1_, text2_, max_, text_action_) = (title, text1, text2, max, on_end);
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Dialog);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.DialogInput2, atlas_);
    }

    protected override void DispIn()
    {
        base.DispIn();
        ae_![AeId.DialogInput2.TextTitle].String = title_;
        ae_[AeId.DialogInput2.TextSub1].String = text1_;
        ae_[AeId.DialogInput2.TextSub2].String = text2_;
        ae_[AeId.DialogInput2.TextButton1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CANCEL];
        ae_[AeId.DialogInput2.TextButton2].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_OK];
        ae_[TEXT[0]].String = ae_[TEXT[1]].String = "";
        state_ = State.Main;
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Main when ae_![AeId.DialogInput2.Button1].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Close(true);
                break;
            case State.Main when ae_![AeId.DialogInput2.Button2].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                text_action_(ae_[TEXT[0]].String, ae_[TEXT[1]].String);
                Close(false);
                break;
            case State.Main when ae_![AREA[0]].Tap || ae_[AREA[1]].Tap:
                idx_ = ae_[AREA[1]].Tap ? 1 : 0;
                Sound.Se.Play(Id.Se.SE_002_Decision);
                InputText.Instance.Open(ae_[TEXT[idx_]].String, max_);
                state_ = State.Input;
                break;
            case State.Input when InputText.Instance.IsDone():
                ae_![TEXT[idx_]].String = InputText.Instance.Text;
                state_ = State.Main;
                break;
            case State.Input when InputText.Instance.IsError || InputText.Instance.IsCancel:
                state_ = State.Main;
                break;
        }
    }
}
