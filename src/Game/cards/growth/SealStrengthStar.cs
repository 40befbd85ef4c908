using QxUtil;
using Layer = AeId.ReinforceSealStar;

/// <summary>Raises the star rank of a seal with other copies of it, which are used up.</summary>
public sealed class SealStrengthStar(StatusUpText stats_text, UISealStrength parent) : SealStrengthBase(Id.Ae.ReinforceSealStar, stats_text, parent)
{
    private static readonly int[] STARS = [Layer.Star1, Layer.Star2, Layer.Star3, Layer.Star4, Layer.Star5];

    private readonly List<long> select_uids_ = [];
    private Qx.Atlas atlas_icon_ = null!;
    private AeScrollView scroll_ = null!;
    private int select_max_;
    private bool lack_credit_;

    protected override int CombatLayer => Layer.TextPower;

    protected override int IconLayer => Layer.Card;

    private bool lack_item_ => select_uids_.Count < select_max_;

    public override void Load()
    {
        base.Load();
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        scroll_ = List<AeScrollView>("SealStarUpList");
    }

    public override void Init() => scroll_.Init(ae_, Layer.ScrollArea, Layer.ScrollBarArea, Layer.ListSize, Id.Ae.IconChara160, [atlas_icon_]);

    public override void Start(SealData seal)
    {
        base.Start(seal);
        Setup();
        if (UserData.Player.IsSupportUpdate)
        {
            CallApi.ApiUserSupport(OnSupport);
        }
    }

    protected override void UpdateUI()
    {
        if (ae_[Layer.ReinforceButton].Tap)
        {
            TapButton();
        }
        else if (scroll_.FindTap() is { } icon)
        {
            Choose(icon);
        }
    }

    /// <summary>What is lent to others is no material either.</summary>
    private void OnSupport()
    {
        Setup();
        parent_.UpdateBadge();
    }

    private void Setup()
    {
        UserData.Seal.UpdateTeamIn();
        select_uids_.Clear();
        IconUtil.ShowStars(ae_, STARS, Seal.Rank);
        ae_[Layer.TextPower].String = Seal.SubCombatPower.ToComma();
        ae_[Layer.TextName].String = Seal.Md.name;
        var cost = Seal.NextStar;
        var credit = cost?.credit ?? 0;
        (select_max_, lack_credit_) = (cost?.seal_count ?? 0, UserData.Player.Credit < credit);
        scroll_.Fill(cost == null ? [] : FindMaterial().Select(static seal => new SealIconElement(seal)));
        ae_[Layer.TextCost].String = GameUtil.Amount(credit, lack_credit_);
        ae_[Layer.TextNoItem].String = MasterData.TextSystem[Seal.IsStarMax ? Id.SYSTEM_TEXT.STRENGTH_STAR_MAX : Id.SYSTEM_TEXT.STRENGTH_SEAL_NONE];
        ae_[Layer.TextNoItem].Visible = scroll_.ElmList.Count == 0;
        UpdateBtn();
    }

    /// <summary>Every other copy that is neither locked, nor in a party, nor lent.</summary>
    private IEnumerable<SealData> FindMaterial()
        => UserData.Seal.Values.Where(seal => seal.SealId == Seal.SealId && seal.UID != Seal.UID && seal is { IsTeam: false, Lock: false })
            .OrderByDescending(static seal => seal.Rank).ThenBy(static seal => seal.Lv).ThenByDescending(static seal => seal.UID);

    private void UpdateBtn() => ae_[Layer.ReinforceButtonHold].Visible = Seal.IsStarMax || lack_credit_ || lack_item_;

    private void TapButton()
    {
        if (ae_[Layer.ReinforceButtonHold].Visible)
        {
            Refuse(Seal.IsStarMax ? Id.SYSTEM_TEXT.STRENGTH_STAR_MAX : lack_item_ ? Id.SYSTEM_TEXT.STRENGTH_ITEM_LACK : Id.SYSTEM_TEXT.STRENGTH_COIN_LACK);
            return;
        }
        Ask(Id.SYSTEM_TEXT.STRENGTH_SEAL_STAR_CONFIRM_TITLE, MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SEAL_STAR_CONFIRM_MSG],
            () => WebUtility.Connect(new Network.ApiSealRankUp(Seal.UID, [.. select_uids_]), OnStarUp));
    }

    private void Choose(ElementBase icon)
    {
        if (!icon.Select && !lack_item_)
        {
            CommonErrorMsg.Open(MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SELECT_MAX]);
            return;
        }
        Sound.Se.Play(icon.Select ? Id.Se.SE_003_Cancel : Id.Se.SE_004_Tap);
        icon.Select = !icon.Select;
        if (icon.Select)
        {
            select_uids_.Add(icon.UID);
        }
        else
        {
            select_uids_.Remove(icon.UID);
        }
        UpdateBtn();
    }

    private void OnStarUp(Network.ApiSealRankUp.ResultData result)
    {
        var before = (SealData)Seal.Clone();
        UserData.Seal.SetData(result.seal);     // Seal itself, in place
        UserData.SetData(result.reduce);
        foreach (var uid in select_uids_)
        {
            UserData.Seal.Remove(uid);
            UISealDetail.SealList.RemoveAll(seal => seal.UID == uid);
        }
        parent_.Reload();
        Press();
        StatusUpText_Start(before, Seal);
    }
}
