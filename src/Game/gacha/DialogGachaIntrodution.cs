using QxUtil;
using static AeId.GachaNewsBottom;

/// <summary>Lotteries that have begun since the last login, each with its pictures and a word on its kind.</summary>
public sealed class DialogGachaIntrodution : DialogBase
{
    private static readonly (int In, int Loop, int Out)[] MARKERS = [(InLimited, LoopLimited, OutLimited), (InNew, LoopNew, OutNew), (InPickup, LoopPickup, OutPickup)];      // by GACHA_INFO_TYPE - 1

    private readonly List<MasterGacha.Items> gachas_;
    private readonly Qx.AePlayer ae_bottom_;
    private readonly Qx.AePlayer ae_bg_;
    private readonly Qx.AePlayer ae_obj_;
    private State state_;
    private int idx_;

    private enum State
    {
        None,       // something moves
        Load,
        Main,
        Fade,
    }

    public DialogGachaIntrodution(Action? on_end)
        : base(on_end, null)
    {
        gachas_ = [.. (UserData.Notice.GachaIds ?? []).Where(MasterData.Gacha.ContainsKey).Select(static id => MasterData.Gacha[id]).OrderBy(static row => row.sort_id)];
        atlas_ = Borrow(Id.Atlas.Gacha);
        ae_ = Part(Id.Ae.GachaNewsUpper);
        ae_bottom_ = Part(Id.Ae.GachaNewsBottom);
        ae_bg_ = Part(Id.Ae.GachaTopBg);
        ae_obj_ = Part(Id.Ae.GachaTopObj);
        gachas_.ForEach(row => (_, _) = (Borrow(row.bg), Borrow(row.obj)));
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool IsFinished => true;

    private (int In, int Loop, int Out) Marker => MARKERS[Math.Clamp((int)gachas_[idx_].info_type - 1, 0, MARKERS.Length - 1)];

    public override void Delete()
    {
        base.Delete();
        UserData.Notice.GachaIds = null;        // told once
        gachas_.ForEach(static row =>
        {
            Loader.Atlas.Clear(row.bg);
            Loader.Atlas.Clear(row.obj);
        });
        gachas_.Clear();
    }

    protected override void DispIn()
    {
        LoaderScreen.Out(LoaderScreen.Mode.Screen);
        state_ = State.Load;
    }

    protected override void DispLoop() { }

    protected override void DispOut() { }

    protected override void Disp()
    {
        using var layer = Qx.Graphic.On(DispLayer);
        ae_bg_.Disp();
        ae_obj_.Disp();
        ae_.Disp();
        ae_bottom_.Disp();
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Load when gachas_.Count == 0:
                Close(false);
                break;
            case State.Load when !Loader.System.Loading && !LoaderScreen.IsBusy:
                LoaderScreen.In(LoaderScreen.Mode.Screen);
                Show();
                break;
            case State.Main when GameUtil.DisplayTap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                if (idx_ + 1 < gachas_.Count)
                {
                    state_ = State.None;
                    ae_bottom_.Play(Marker.Out, Next);
                }
                else
                {
                    state_ = State.Fade;
                    LoaderScreen.Out(LoaderScreen.Mode.Screen);
                }
                break;
            case State.Fade when !LoaderScreen.IsBusy:
                state_ = State.None;
                Close(false);       // the next screen uncovers itself
                break;
        }
    }

    private void Next()
    {
        idx_++;
        Show();
    }

    private void Show()
    {
        var row = gachas_[idx_];
        ae_bg_[AeId.GachaTopBg.Picture].Texture = Loader.Atlas.LoadAsync(row.bg)[0];
        ae_obj_[AeId.GachaTopObj.Picture].Texture = Loader.Atlas.LoadAsync(row.obj)[0];
        ae_[AeId.GachaNewsUpper.TextName].String = row.name;
        var schedule = MasterData.EventSchedule.Find(row.schedule_id);
        ae_[AeId.GachaNewsUpper.ObiUpper].Visible = ae_[AeId.GachaNewsUpper.Ends].Visible = schedule != null;
        ae_[AeId.GachaNewsUpper.TextTerm].String = schedule?.TermText(0) ?? "";
        ae_bg_.Play();
        ae_obj_.Play();
        ae_obj_.Loop = false;
        ae_.Play("In", "Loop");
        state_ = State.None;
        ae_bottom_.Play(Marker.In, () =>
        {
            ae_bottom_.Play(Marker.Loop, -1);
            state_ = State.Main;
        });
        Sound.Se.Play(Id.Se.SE_059_gacha_cardopen);
    }
}
