using QxUtil;
using static AeId.ClubTopDialog2;

/// <summary>Asks what a club is for.</summary>
public sealed class DialogClubPolicy : DialogBase
{
    private readonly AeScrollView scroll_;
    private readonly Action<int> on_end_;

    /// <param name="on_end">Gets the chosen policy at once, while the dialog still goes out.</param>
    /// <param name="on_cancel">Nothing was chosen, and the dialog is gone.</param>
    public DialogClubPolicy(Action<int> on_end, Action? on_cancel)
        : base(null, on_cancel)
    {
        on_end_ = on_end;
        atlas_ = Borrow(Id.Atlas.Club);
        ae_ = Part(Id.Ae.ClubTopDialog2);
        scroll_ = List<AeScrollView>("ClubPolicyList");
    }

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[AeId.ClubTopDialog2.Black].Visible = false;
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_POLICY];
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, PolicySheet, Id.Ae.PolicySheet, [atlas_]);
        scroll_.Fill(MasterData.ClubPolicy.Values.OrderBy(static policy => policy.sort_id).Select(static policy => new ClubActivityPolicyElement(policy)));
    }

    protected override void UpdateUI()
    {
        if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (scroll_.FindTap() is { } policy)
        {
            on_end_(policy.MdId);
            Close(false);
        }
    }

    private sealed class ClubActivityPolicyElement(MasterClubPolicy.Items data) : ElementBase
    {
        public override int MdId => data.id;

        public override bool Tap => Ready && Ae[AeId.PolicySheet.SortBase].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[AeId.PolicySheet.TextPolicy].String = data.text;
        }
    }
}
