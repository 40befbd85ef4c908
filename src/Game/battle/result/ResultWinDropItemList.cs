/// <summary>What was found, ten at a time; gifts on top of it come first.</summary>
public sealed class ResultWinDropItemList(Qx.AePlayer ae)
{
    private const int ACROSS = 5, STEP_X = 226, STEP_Y = 228, MIDDLE_Y = -10;       // a few things lie in the middle of their window

    private static readonly int[] icons_ = [AeId.ResultWin2.Icon1, AeId.ResultWin2.Icon2, AeId.ResultWin2.Icon3, AeId.ResultWin2.Icon4, AeId.ResultWin2.Icon5, AeId.ResultWin2.Icon6, AeId.ResultWin2.Icon7, AeId.ResultWin2.Icon8, AeId.ResultWin2.Icon9, AeId.ResultWin2.Icon10];

    private readonly List<Item> items_ = [];
    private int now_page_;
    private bool detail_;       // a pop-up tells about an item

    private readonly record struct Item(Network.Api.CommonRewardItemResultData Data, bool Bonus, Qx.AePlayer Ae);

    private int MaxPage => Math.Max(0, items_.Count - 1) / icons_.Length;

    /// <summary>Behind the last one of this page.</summary>
    private int PageEnd => Math.Min(items_.Count, (now_page_ + 1) * icons_.Length);

    public void Load(Network.Api.CommonRewardItemResultData[]? drop_list, Network.Api.CommonRewardItemResultData[]? bonus_list)
    {
        Add(bonus_list, bonus: true);
        Add(drop_list, bonus: false);
    }

    public void SetUp()
    {
        ae[AeId.ResultWin2.ArrowL].Visible = now_page_ > 0;
        ae[AeId.ResultWin2.ArrowR].Visible = now_page_ < MaxPage;
        var count = PageEnd - now_page_ * icons_.Length;
        for (var place = 0; place < icons_.Length; place++)
        {
            var index = now_page_ * icons_.Length + place;
            ae[icons_[place]].Visible = index < items_.Count;
            ae[icons_[place]].StandAt((place % ACROSS - (Math.Min(count, ACROSS) - 1) / 2f) * STEP_X, MIDDLE_Y + (count > ACROSS ? (0.5f - place / ACROSS) * STEP_Y : 0));
            if (index < items_.Count)
            {
                Fill(items_[index]);
                ae[icons_[place]].AePlayer = items_[index].Ae;
            }
        }
    }

    /// <returns>It had a use for the player's finger.</returns>
    public bool Update()
    {
        if (detail_)
        {
            return true;
        }
        if (ae[AeId.ResultWin2.ArrowL].Tap || ae[AeId.ResultWin2.TapAreaL].Tap)
        {
            Turn(-1);
            return true;
        }
        if (ae[AeId.ResultWin2.ArrowR].Tap || ae[AeId.ResultWin2.TapAreaR].Tap)
        {
            Turn(1);
            return true;
        }
        for (var i = now_page_ * icons_.Length; i < PageEnd; i++)
        {
            if (items_[i].Ae[AeId.IconItem192.Icon].LongTap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                detail_ = true;
                RewardPop.Open(items_[i].Data, () => detail_ = false);
                return true;
            }
        }
        return false;
    }

    public void Delete() => items_.ForEach(static item => item.Ae.Delete());

    private static void Fill(Item item)
    {
        item.Ae.Play();
        var icons = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        IconUtil.SetRewardIcon(item.Ae, icons, item.Data);
        item.Ae[AeId.IconItem192.Bonus].Texture = icons[AtlasId.Icon.BonusTSR];
        item.Ae[AeId.IconItem192.Bonus].Visible = item.Bonus;
    }

    private void Add(Network.Api.CommonRewardItemResultData[]? list, bool bonus)
        => items_.AddRange((list ?? []).Select(reward => new Item(reward, bonus, Loader.AePlayer.LoadAsync(Id.Ae.IconItem192, Loader.Atlas.LoadAsync(Id.Atlas.Icon)))));

    private void Turn(int step)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        now_page_ = Math.Clamp(now_page_ + step, 0, MaxPage);
        SetUp();
    }
}
