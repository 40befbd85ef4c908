using QxUtil;
using static AeId.FollowDialog;
using static Id.SYSTEM_TEXT;

/// <summary>Asks whether to follow a player. Whoever follows as many as possible already is led to the list, where others can be let go.</summary>
public sealed class DialogFollow : DialogBase
{
    private readonly Network.Api.CommonOtherUserResultData user_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_child_;
    private readonly Qx.AePlayer[] ae_icon_;

    /// <summary>The player who has lent a card, by its place in the list of supports.</summary>
    public DialogFollow(long support_uid, Action? end_action)
        : this(UserData.Support[support_uid].User!, end_action)
    {
    }

    /// <param name="user">Who could be followed.</param>
    /// <param name="end_action">When it has closed, after a follow or without one.</param>
    public DialogFollow(Network.Api.CommonOtherUserResultData user, Action? end_action)
        : base(end_action, end_action)
    {
        user_ = user;
        atlas_ = Borrow(Id.Atlas.Follow);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.FollowDialog);
        ae_child_ = Part(Id.Ae.FollowUserSheet);
        ae_icon_ = Array.ConvertAll(FollowSheet.ICONS, id => Part(id, atlas_icon_));
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    /// <summary>Follows the player and says so.</summary>
    public static void Follow(Network.Api.CommonOtherUserResultData user, Action on_end) => WebUtility.Connect(new Network.ApiUserFollow(user.id), _ =>
    {
        CallApi.CompleteOnce(Id.FLAGS.TUTORIAL_MISSION_FOLLOW);
        UserData.Follow.SetData(user);
        Popup.OkWindow.Create(MasterData.TextSystem[FOLLOW_COMPLETE_CAPTION], MasterData.TextSystem[FOLLOW_COMPLETE_MSG], on_end);
    });

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[FOLLOW_CAPTION];
        ae_[TextExplanation].String = MasterData.TextSystem[FOLLOW_DIALOG_NOTE];
        ae_[UserSheet].AePlayer = ae_child_;
        ae_child_.Play();
        FollowSheet.Fill(ae_child_, FollowSheet.SINGLE, user_, ae_icon_, atlas_icon_, false);
        UpdateFollowNum();
    }

    protected override void UpdateUI()
    {
        if (ae_[YesButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Follow(user_, () => Close(false));
        }
        else if (ae_[FollowlistButton].Tap)
        {
            _ = new DialogFollowTop(UpdateFollowNum);
        }
        else if (ae_[NoButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(false);
        }
    }

    private void UpdateFollowNum()
    {
        var is_max = UserData.Follow.IsMax;
        var count = (UserData.Follow.Count, UserData.Player.FollowMax).ToFraction();
        ae_[TextFollowNum].String = MasterData.TextSystem[FOLLOW_NUM_NOW] + (is_max ? GameUtil.TextRed(count) : count);
        ae_[YesButton].Visible = !is_max;
        ae_[FollowlistButton].Visible = is_max;
    }
}
