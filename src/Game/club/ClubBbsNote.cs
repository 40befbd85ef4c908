using QxUtil;

/// <summary>What members say. All four looks number their layers alike.</summary>
public abstract class ClubBbsNote(BbsData data, ClubBbsElement.Look kind, float height) : ClubBbsElement(data, kind, height)
{
    private readonly string time_ = GameUtil.GetLoginDateText(data.Time);
    private readonly bool is_mine_ = data.UserId == UserData.Club.UserID;

    public override bool TapStar => !is_mine_ && !Data.StarChecked && Ae[AeId.OtherChat.StarBase].Tap;

    public override bool TapIcon => !is_mine_ && Ae[AeId.OtherChat.Icon160].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var icon = ae_elm.ChildAe![0];
        if (!icon.Active)       // the cell is new
        {
            Ae[AeId.OtherChat.Icon160].AePlayer = icon;
            icon.Play();
        }
        IconUtil.SetFavoriteCardIcon(icon, ae_elm.ChildAtlas![0], Data.Card);
        Ae[AeId.OtherChat.TextName].String = Data.Name;
        Ae[AeId.OtherChat.TextTime].String = time_;
        Ae[AeId.OtherChat.TextNum].Number = Data.Star;
        Ae[AeId.OtherChat.Star].Visible = is_mine_ || Data.StarChecked;      // what the player wrote shows what it has
    }
}
