using QxUtil;

/// <summary>All cards of the player, to pick the one that the home screen shows.</summary>
public sealed class UIHomeCardSelect : UIPicker
{
    protected override Id.Ae TitleAe => Id.Ae.ChangeHomeTitle;

    protected override (int List, int Bar) Area => (AeId.FormMainSlot.HomeListArea, AeId.FormMainSlot.HomeBarArea);

    protected override SortUtil.eList SortKind => SortUtil.eList.HomeCardList;

    public override void Init()
    {
        base.Init();
        Info = IconInfo.Name;
    }

    protected override IEnumerable<ElementBase> GetEntries(SortUtil.SortData sort)
        => SortUtil.CardSort(sort).Select(static card => new CardListElement(card, false));

    protected override void UpdateTaps()
    {
        if (scroll_.FindTap() is CardListElement { Card.CardId: var card_id })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Choose(card_id);
        }
    }

    private static void Choose(int card_id) => WebUtility.Connect(new Network.ApiUserFavoriteCardChange(card_id), _ =>
    {
        UserData.Player.HomeCard = card_id;
        Home.CardChange();
        Qx.SceneManager.BaseScene.Back();
    });
}
