using static AeId.ClubChatMenu;

/// <summary>What one can do about somebody who wrote on the club's wall. It opens beside the note.</summary>
public sealed class DialogClubChatMenu : DialogBase
{
    private const float LOWEST = -150;
    private const float HIGHEST = 330;

    private readonly (int Button, Action Chosen)[] ways_;
    private readonly float x_;
    private readonly float y_;

    /// <param name="x">The left edge of the note.</param>
    /// <param name="y">Its middle, beside which the upper half of the menu stands.</param>
    /// <param name="profile">The player wants to know who that is.</param>
    /// <param name="mute">The player doesn't want to read more of it.</param>
    /// <param name="report">The player thinks that it shouldn't stand there.</param>
    public DialogClubChatMenu(float x, float y, Action profile, Action mute, Action report)
        : base(null, null)
    {
        (x_, y_) = (x, y);
        ways_ = [(PlofButton, profile), (MuteButton, mute), (ReportButton, report)];
        atlas_ = Borrow(Id.Atlas.Club);
        ae_ = Part(Id.Ae.ClubChatMenu);
    }

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_.UpdatePos();
        (ae_.X, ae_.Y) = (x_ - ae_[ChatMenuSheet].W / 2, Math.Clamp(y_ - ae_[ChatMenuSheet].H / 4, LOWEST, HIGHEST));
    }

    protected override bool AutoClose()
    {
        var is_left = base.AutoClose();
        if (is_left)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
        }
        return is_left;
    }

    protected override void UpdateUI()
    {
        foreach (var (button, chosen) in ways_)
        {
            if (ae_[button].Tap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                chosen();
                Close(false);
                return;
            }
        }
    }
}
