using Engine;

/// <summary>
/// What was found, ten at a time; gifts on top of it come first. Each thing lies in its box, and the boxes open one after the other: what is rare
/// comes last and shines.
/// </summary>
public sealed class ResultWinDropItemList(Qx.AePlayer ae)
{
    private const float FIRST_SECONDS = 0.75f;      // until all boxes lie there
    private const float HURRY_SECONDS = 0.45f;      // before the first one
    private const float EACH_SECONDS = 0.13f;
    private const float RARE_SECONDS = 0.4f;        // one looks forward to it
    private const int RARE = 3;
    private const int ACROSS = 5, STEP_X = 226, STEP_Y = 228, MIDDLE_Y = -10;       // a few things lie in the middle of their window

    private static readonly int[] icons_ = [AeId.ResultWin2.Icon1, AeId.ResultWin2.Icon2, AeId.ResultWin2.Icon3, AeId.ResultWin2.Icon4, AeId.ResultWin2.Icon5, AeId.ResultWin2.Icon6, AeId.ResultWin2.Icon7, AeId.ResultWin2.Icon8, AeId.ResultWin2.Icon9, AeId.ResultWin2.Icon10];

    private readonly List<Item> items_ = [];
    private readonly Qx.AePlayer[] boxes_ = Array.ConvertAll(icons_, static _ => Loader.AePlayer.LoadAsync(Id.Ae.BattleTreasure, Loader.Atlas.LoadAsync(Id.Atlas.Battle)));
    private int now_page_;
    private int opened_;        // of all, in their order
    private float wait_;        // seconds until the next one
    private bool detail_;       // a pop-up tells about an item

    private readonly record struct Item(Network.Api.CommonRewardItemResultData Data, bool Bonus, Qx.AePlayer Ae)
    {
        public int Rarity => (Id.ITEM_TYPES)Data.type switch
        {
            Id.ITEM_TYPES.CARD => RARE + 1,
            Id.ITEM_TYPES.SEAL or Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY => RARE,
            Id.ITEM_TYPES.ITEM => MasterData.Items[Data.iid].frame,
            _ => 0,
        };
    }

    public bool IsEmpty => items_.Count == 0;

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
        ae[AeId.ResultWin2.Shine].Visible = false;
        var count = PageEnd - now_page_ * icons_.Length;
        for (var place = 0; place < icons_.Length; place++)
        {
            var index = now_page_ * icons_.Length + place;
            ae[icons_[place]].Visible = index < items_.Count;
            ae[icons_[place]].StandAt((place % ACROSS - (Math.Min(count, ACROSS) - 1) / 2f) * STEP_X, MIDDLE_Y + (count > ACROSS ? (0.5f - place / ACROSS) * STEP_Y : 0));
            if (index < opened_)
            {
                Show(index);
            }
            else if (index < items_.Count)
            {
                Fill(items_[index]);        // its picture loads meanwhile
                ae[icons_[place]].AePlayer = boxes_[place];
                boxes_[place].Play(AeId.BattleTreasure.Drop, AeId.BattleTreasure.Loop);
            }
        }
        wait_ = FIRST_SECONDS;
    }

    /// <returns>It had a use for the player's finger.</returns>
    public bool Update()
    {
        if (detail_)
        {
            return true;
        }
        if (opened_ < PageEnd)
        {
            Open();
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
        for (var i = now_page_ * icons_.Length; i < Math.Min(opened_, PageEnd); i++)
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

    public void Delete()
    {
        items_.ForEach(static item => item.Ae.Delete());
        Array.ForEach(boxes_, static box => box.Delete());
    }

    /// <summary>One box at a time; a tap anywhere opens all that are in sight.</summary>
    private void Open()
    {
        wait_ -= Clock.UnscaledDeltaTime;
        var is_hurried = wait_ < HURRY_SECONDS && GameUtil.DisplayTap;      // not by the tap that led here
        while (opened_ < PageEnd && (wait_ <= 0 || is_hurried))
        {
            var is_rare = items_[opened_].Rarity >= RARE;
            Show(opened_++);
            Sound.Se.Play(is_rare ? Id.Se.SE_008_GetItem : Id.Se.SE_024_TreasureCount);
            wait_ += opened_ < PageEnd && items_[opened_].Rarity >= RARE ? RARE_SECONDS : EACH_SECONDS;
        }
    }

    private static void Fill(Item item)
    {
        item.Ae.Play();
        var icons = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        IconUtil.SetRewardIcon(item.Ae, icons, item.Data);
        item.Ae[AeId.IconItem192.Bonus].Texture = icons[AtlasId.Icon.BonusTSR];
        item.Ae[AeId.IconItem192.Bonus].Visible = item.Bonus;
    }

    private void Show(int index)
    {
        var (item, layer) = (items_[index], ae[icons_[index % icons_.Length]]);
        layer.AePlayer = item.Ae;
        if (item.Rarity >= RARE)
        {
            ae[AeId.ResultWin2.Shine].Visible = true;
            ae[AeId.ResultWin2.Shine].StandAt(layer.X + layer.W / 2, layer.Y + layer.H / 2);
        }
    }

    private void Add(Network.Api.CommonRewardItemResultData[]? list, bool bonus)
    {
        var items = (list ?? []).Select(reward => new Item(reward, bonus, Loader.AePlayer.LoadAsync(Id.Ae.IconItem192, Loader.Atlas.LoadAsync(Id.Atlas.Icon))));
        items_.AddRange(items.OrderBy(static item => item.Rarity));
    }

    private void Turn(int step)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        opened_ = Math.Max(opened_, step > 0 ? PageEnd : 0);
        now_page_ += step;
        SetUp();
    }
}
