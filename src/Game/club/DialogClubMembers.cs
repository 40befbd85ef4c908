using QxUtil;
using static AeId.ClubMemberDialog2;

/// <summary>Players of the club, or some whom it would like to have. One of them is asked for.</summary>
public abstract class DialogClubMembers : DialogBase
{
    private readonly string title_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly AeScrollView scroll_;

    /// <param name="title">What they are.</param>
    /// <param name="none">Stands there if there is nobody.</param>
    /// <param name="list">The name of its list.</param>
    /// <param name="on_end">When it is closed by its button, or by a tap beside it.</param>
    private protected DialogClubMembers(string title, Id.SYSTEM_TEXT none, string list, Action? on_end)
        : base(on_end, on_end)
    {
        title_ = title;
        None = none;
        atlas_ = Borrow(Id.Atlas.Club);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ClubMemberDialog2);
        scroll_ = List<AeScrollView>(list);
    }

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected abstract IEnumerable<Network.Api.CommonOtherUserResultData> Members { get; }

    private Id.SYSTEM_TEXT None { get; }

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = title_;
        ae_[TextScrollExrlanation].String = MasterData.TextSystem[None];
        ae_[AeId.ClubMemberDialog2.Black].Visible = false;
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, AeId.ClubMemberDialog2.UserSheet2, Id.Ae.UserSheet2, [atlas_], (Id.Ae.IconChara128, atlas_icon_));
        SetupList();
    }

    protected override void UpdateUI()
    {
        if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (scroll_.FindTap() is MemberElement entry)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Choose(entry.Data);
        }
    }

    protected void SetupList()
    {
        var members = Members.Select(static member => new MemberElement(member)).ToArray();
        scroll_.Fill(members);
        ae_[TextScrollExrlanation].Visible = members.Length == 0;
    }

    protected abstract void Choose(Network.Api.CommonOtherUserResultData member);

    private sealed class MemberElement(Network.Api.CommonOtherUserResultData data) : ElementBase
    {
        public Network.Api.CommonOtherUserResultData Data => data;

        public override bool Tap => Ready && Ae[AeId.UserSheet2.FrmNaka].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            ClubSheet.Fill(ae_elm, ClubSheet.SMALL, data);
        }
    }
}
