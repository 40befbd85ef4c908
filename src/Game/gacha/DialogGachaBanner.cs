using QxUtil;
using static AeId.GachaList;

/// <summary>All lotteries on offer at a glance; a tap leads to one.</summary>
public sealed class DialogGachaBanner : DialogBase
{
    private readonly IReadOnlyList<GachaData> gachas_;
    private readonly Action<int> on_chosen_;
    private readonly AeScrollView scroll_;

    /// <param name="gachas">In the order of their pages.</param>
    /// <param name="on_chosen">Gets the place of the one that was tapped.</param>
    public DialogGachaBanner(IReadOnlyList<GachaData> gachas, Action<int> on_chosen)
        : base(null, null)
    {
        (gachas_, on_chosen_) = (gachas, on_chosen);
        atlas_ = Borrow(Id.Atlas.Gacha);
        Borrow(Id.Atlas.Home);
        foreach (var gacha in gachas)
        {
            Borrow(gacha.Md.Banner);    // the window comes with its banners, not empty
        }
        ae_ = Part(Id.Ae.GachaList);
        scroll_ = List<AeScrollView>("GachaBannerList");
    }

    protected override bool Black => true;

    protected override int FrameLayer => FrmNaka;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.GACHA_LIST_CAPTION];
        scroll_.Init(ae_, ListArea, BannerScrollBar, ListSize, Id.Ae.HomeBanner, [Loader.Atlas.LoadAsync(Id.Atlas.Home)]);
        scroll_.Fill(gachas_.Select(static (gacha, place) => new BannerElement(gacha, place)));
    }

    protected override void UpdateUI()
    {
        if (ae_[CloseButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (scroll_.FindTap() is BannerElement { Place: var place })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            on_chosen_(place);
            Close(false);
        }
    }

    private sealed class BannerElement(GachaData gacha, int place) : ElementBase
    {
        public int Place => place;

        public override bool Tap => Ready && Ae[AeId.HomeBanner.Banner].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.IconTaskSet(Ae[AeId.HomeBanner.Banner], Loader.Atlas.LoadAsync(gacha.Md.Banner), false);
        }
    }
}
