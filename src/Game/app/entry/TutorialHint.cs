/// <summary>A lesson without a picture: the guide says a line about what is there to be seen, and a tap anywhere goes on.</summary>
public sealed class TutorialHint : DialogBase
{
    public TutorialHint(string words, Action? on_end)
        : base(on_end, null)
    {
        Words = words;
        atlas_ = Borrow(Id.Atlas.Tutorial);
        ae_ = Part(Id.Ae.TutorialHint);
        ae_.UnscaleTime = true;     // battles stop the game's time meanwhile
    }

    public string Words { get; }

    protected override int InSe => (int)Id.Se.SE_005_WindowPopup;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.TutorialHint.TextMain].String = Words;
    }

    protected override void UpdateUI()
    {
        if (GameUtil.DisplayTap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Close(false);
        }
    }
}
