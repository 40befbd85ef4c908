/// <summary>What was found, ten at a time; gifts on top of it come first.</summary>
public sealed class ResultWinDropItemList(Qx.AePlayer ae)
{
    private static readonly int[] icons_ = [AeId.ResultWin2.Icon1, AeId.ResultWin2.Icon2, AeId.ResultWin2.Icon3, AeId.ResultWin2.Icon4, AeId.ResultWin2.Icon5, AeId.ResultWin2.Icon6, AeId.ResultWin2.Icon7, AeId.ResultWin2.Icon8, AeId.ResultWin2.Icon9, AeId.ResultWin2.Icon10];

    private readonly List<Item> items_ = [];
    private int now_page_;
    private bool detail_;       // a pop-up tells about an item

    private readonly record struct Item(Network.Api.CommonRewardItemResultData Data, bool Bonus, Qx.AePlayer Ae);

    public bool IsEmpty => items_.Count == 0;

    private int MaxPage => Math.Max(0, items_.Count - 1) / icons_.Length;

    public void Load(Network.Api.CommonRewardItemResultData[]? drop_list, Network.Api.CommonRewardItemResultData[]? bonus_list)
    {
        Add(bonus_list, bonus: true);
        Add(drop_list, bonus: false);
    }

    public void SetUp()
    {
        ae[AeId.ResultWin2.ArrowL].Visible = now_page_ > 0;
        ae[AeId.ResultWin2.ArrowR].Visible = now_page_ < MaxPage;
        for (var place = 0; place < icons_.Length; place++)
        {
            var index = now_page_ * icons_.Length + place;
            ae[icons_[place]].Visible = index < items_.Count;
            if (index >= items_.Count)
            {
                continue;
            }
            var item = items_[index];
            ae[icons_[place]].AePlayer = item.Ae;
            item.Ae.Play();
            IconUtil.SetRewardIcon(item.Ae, Loader.Atlas.LoadAsync(Id.Atlas.Icon), item.Data);
            item.Ae[AeId.IconItem192.Bonus].Visible = item.Bonus;
        }
    }

    /// <returns>It had a use for the player's finger.</returns>
    public bool Update()
    {
        if (detail_)
        {
            return true;
        }
        if (now_page_ > 0 && (ae[AeId.ResultWin2.ArrowL].Tap || ae[AeId.ResultWin2.TapAreaL].Tap))
        {
            Turn(-1);
            return true;
        }
        if (now_page_ < MaxPage && (ae[AeId.ResultWin2.ArrowR].Tap || ae[AeId.ResultWin2.TapAreaR].Tap))
        {
            Turn(1);
            return true;
        }
        for (var i = now_page_ * icons_.Length; i < items_.Count && i < (now_page_ + 1) * icons_.Length; i++)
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

    private void Add(Network.Api.CommonRewardItemResultData[]? list, bool bonus)
    {
        foreach (var reward in list ?? [])
        {
            items_.Add(new Item(reward, bonus, Loader.AePlayer.LoadAsync(Id.Ae.IconItem192, Loader.Atlas.LoadAsync(Id.Atlas.Icon))));
        }
    }

    private void Turn(int step)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        now_page_ += step;
        SetUp();
    }
}
