using QxUtil;
using static AeId.StampDialog;

/// <summary>The player's stickers, one of which goes on the club's wall.</summary>
public sealed class DialogStamp : DialogBase
{
    private readonly Action<int> on_end_;
    private readonly AeScrollView scroll_;
    private StampElement? select_elm_;

    /// <param name="on_end">Gets the chosen sticker.</param>
    /// <param name="on_cancel">The player wants none.</param>
    public DialogStamp(Action<int> on_end, Action? on_cancel)
        : base(null, on_cancel)
    {
        on_end_ = on_end;
        atlas_ = Borrow(Id.Atlas.Club);
        ae_ = Part(Id.Ae.StampDialog);
        scroll_ = List<AeScrollView>("ClubStampList");
    }

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_STAMP_TITLE];
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, AeId.StampDialog.StampSheet, Id.Ae.StampSheet, [atlas_]);
        scroll_.Fill(UserData.Stamp.Values.Select(static stamp => new StampElement(stamp)));
        Choose(null);
    }

    protected override void UpdateUI()
    {
        if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (select_elm_ != null && ae_[OkButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            on_end_(select_elm_.MdId);
            Close(false);
        }
        else if (scroll_.FindTap() is StampElement stamp)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Choose(stamp);
        }
    }

    private void Choose(StampElement? stamp)
    {
        if (select_elm_ != null)
        {
            select_elm_.Select = false;
        }
        select_elm_ = stamp;
        if (stamp != null)
        {
            stamp.Select = true;
        }
        ae_[OkHoldButton].Visible = stamp == null;
    }

    private sealed class StampElement(StampData stamp) : ElementBase
    {
        public override int MdId => stamp.Id;

        public override bool Tap => Ready && Ae[AeId.StampSheet.Stamppos].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.IconTaskSet(Ae[AeId.StampSheet.Stamppos], Loader.Atlas.LoadAsync(stamp.Md.Icon), false);
        }

        protected override void ShowSelect() => Ae[AeId.StampSheet.Cursor].Visible = Select;
    }
}
