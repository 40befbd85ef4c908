using QxUtil;
using static Home.SubScene;

/// <summary>A screen that is still to be built: its title, a word to the player and the way back.</summary>
public sealed class UIComing(Home.SubScene screen) : UIBaseInOut
{
    private static readonly Qx.ColorEx BAND = 0x1F2A55B0;
    private static readonly Qx.ColorEx WORDS = 0xFFF8ECFF;

    private static readonly Dictionary<Home.SubScene, (string Ja, string En)> TITLES = new()
    {
        [Club] = ("クラブ", "Club"),
        [ClubSearch] = ("クラブを探す", "Find a Club"),
        [ClubCreate] = ("クラブの設立", "Found a Club"),
        [ClubMember] = ("メンバー", "Members"),
        [ClubRequest] = ("加入申請", "Applications"),
        [ClubGift] = ("差し入れ", "Gifts"),
        [TreasureTop] = ("宝探し", "Treasure Hunt"),
        [TreasureLeaderSelect] = ("リーダーを選ぶ", "Choose a Leader"),
        [TreasureActive] = ("宝探し中", "On the Hunt"),
        [TreasureResult] = ("宝探しの結果", "Hunt Result"),
    };

    private readonly Qx.Text.Environment text_ = new(36, Qx.Text.Align.CENTER, 0, 0, false);

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Events);
        ae_ = Part(Id.Ae.TitleText);
    }

    public override void Init()
    {
        var (ja, en) = TITLES[screen];
        ae_[AeId.TitleText.TextTitle].String = SaveLoad.IsJapanese ? ja : en;
    }

    public override void Disp()
    {
        base.Disp();
        if (Active)
        {
            Qx.Fig.Square.Disp(0, 0, Qx.Graphic.ScreenW, 110, BAND);
            Qx.Text.Disp(SaveLoad.IsJapanese ? "この場所は、いま支度をしているところです。" : "This place is still being prepared.", 0, 0, WORDS, text_);
        }
    }

    protected override void UpdateUI()
    {
        if (ae_[AeId.TitleText.BackButton].Tap)
        {
            GoBack();
        }
    }
}
