using Layer = AeId.ReinforceSeal;
using static AtlasId.CardInfo;

/// <summary>Where one seal at a time grows.</summary>
public sealed class UISealStrength() : UIStrength<SealData>(FRAME, TABS)
{
    private static readonly Frame FRAME = new(
        Id.Ae.ReinforceSeal, "SealStrengthIconList", Layer.CharaScrollArea, Layer.CharaSize, Layer.ArrowU, Layer.ArrowB, Layer.InfoButton, Layer.HelpButton, Layer.InfoArea,
        Home.SubScene.SealDetail, BeginsAnew: true);

    private static readonly Tab[] TABS =
    [
        new(Layer.LvButton, Layer.LvBadge, BtnLvUp, BtnLvUpAct, Id.Ae.SealLvTitle, static seal => seal.IsLvUpEnable),
        new(Layer.SkillButton, Layer.SkillBadge, BtnSkillUp, BtnSkillUpAct, Id.Ae.SealSkillTitle, static seal => seal.IsSkillUpEnable),
        new(Layer.StarButton, Layer.StarBadge, BtnStarUp, BtnStarUpAct, Id.Ae.SealStarTitle, static seal => seal.IsStarUpEnable),
    ];

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_SEAL_STRENGTH;

    protected override SealData Selected
    {
        get => UISealDetail.SelectSeal!;
        set => UISealDetail.SelectSeal = value;
    }

    protected override List<SealData> All => UISealDetail.SealList;

    /// <summary>The sky of its picture.</summary>
    protected override Id.TIME Time => (Id.TIME)Selected.Md.rank;

    public override void DispIn()
    {
        Page = 0;
        base.DispIn();
    }

    public override void UpdateBadge()
    {
        UserData.Seal.UpdateStrengthBadge();
        base.UpdateBadge();
    }

    protected override StrengthBase<SealData>[] MakePages(StatusUpText stats_text)
        => [new SealStrengthLv(stats_text, this), new SealStrengthSkill(stats_text, this), new SealStrengthStar(stats_text, this)];

    protected override QxUtil.ElementBase MakeIcon(SealData record) => new SealIconElement(record);
}
