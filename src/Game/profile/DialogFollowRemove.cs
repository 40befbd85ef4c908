/*
 * Lists the players chosen for removal, each with card and name, and asks for a yes or no. It
 * removes nobody itself: the answer goes out through Close, false for yes and true for no, and the
 * two actions given to the base belong to these answers. The constructor borrows the pictures and
 * makes the parts, and DispIn sets up the list and fills it with one UserIconElement for each uid.
 */
using QxUtil;
using static AeId.FollowCancel;
using static Id.SYSTEM_TEXT;

/// <summary>Names those who won't be followed any more, before it is so.</summary>
public sealed class DialogFollowRemove : DialogBase
{
    private readonly long[] remove_list_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.Atlas atlas_dialog_;
    private readonly AeScrollView scroll_;

    /// <param name="remove_uids">Players whom the player follows.</param>
    /// <param name="end_action">Yes.</param>
    /// <param name="no_action">No.</param>
    public DialogFollowRemove(long[] remove_uids, Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        // The caller's own array is kept, not a copy, so it should stay unchanged until DispIn has
        // filled the list.
        remove_list_ = remove_uids;
        atlas_ = Borrow(Id.Atlas.Follow);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        atlas_dialog_ = Borrow(Id.Atlas.Dialog);
        ae_ = Part(Id.Ae.FollowCancel);
        scroll_ = List<AeScrollView>("FollowDialogList");
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[FOLLOW_REMOVE_CAPTION];
        ae_[TextExplanation].String = MasterData.TextSystem[FOLLOW_REMOVE_NOTE];
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, Sheet, Id.Ae.BunchPresentItem, [atlas_dialog_], (Id.Ae.IconChara160, atlas_icon_));
        // Each uid must still be in UserData.Follow at this point, since the User of its entry is
        // read without a check.
        scroll_.Fill(remove_list_.Select(static uid => new UserIconElement(UserData.Follow[uid].User)));
    }

    protected override void UpdateUI()
    {
        if (ae_[YesButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(false);
        }
        else if (ae_[NoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
    }

    private sealed class UserIconElement(Network.Api.CommonOtherUserResultData user) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            // Relies on the child animation and atlas that Init was given for the rows,
            // IconChara160 with the icon atlas. A list set up without that pair would fail here.
            var icon = ae_elm.ChildAe![0];
            Ae[AeId.BunchPresentItem.Icon].AePlayer = icon;
            icon.Play();
            IconUtil.SetFavoriteCardIcon(icon, ae_elm.ChildAtlas![0], user.card);
            Ae[AeId.BunchPresentItem.TextItem].String = user.name ?? "";
        }
    }
}
