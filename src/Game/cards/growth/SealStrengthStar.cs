using QxUtil;
using Layer = AeId.ReinforceSealStar;

/// <summary>Raises the star rank of a seal with other copies of it, which are used up.</summary>
public sealed class SealStrengthStar : SealStrengthBase
{
    private static readonly int[] STARS = [Layer.Star1, Layer.Star2, Layer.Star3, Layer.Star4, Layer.Star5];

    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly AeScrollView scroll_ = ScrollList.Get<AeScrollView>("SealStarUpList", "CanvasFit");
    private readonly List<long> select_uids_ = [];
    private State state_;
    private int select_max_;
    private bool lack_credit_;

    public SealStrengthStar(StatusUpText stats_text, UISealStrength parent) : base(Id.Ae.ReinforceSealStar, stats_text, parent) { }

    private enum State
    {
        None,       // a question or an answer is awaited
        Start,
        Main,
        ConnectStar,
    }

    public override int CombatLayer => Layer.TextPower;

    public override int IconLayer => Layer.Card;

    public override bool Ready => AllReady(atlas_icon_) && base.Ready;

    private bool lack_item_ => select_uids_.Count < select_max_;

    public override void Init()
    {
        Ae.UpdatePos();
        var cell = Ae[Layer.ListSize];
        scroll_.Init(Ae, Layer.ScrollArea, Id.Ae.IconChara160, atlas_icon_, cell.W, cell.H, 5, 3, Layer.ScrollBarArea);
    }

    public override void Start(SealData seal)
    {
        base.Start(seal);
        scroll_.Node.SetActive(true);
        Setup();
        if (UserData.Player.IsSupportUpdate)
        {
            state_ = State.None;
            CallApi.ApiUserSupport(OnSupport);
        }
    }

    public override void End() => scroll_.Node.SetActive(false);

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Start when scroll_.Ready:
                scroll_.UpdateScrollPosition();
                scroll_.ApplyData();
                scroll_.Visible = !Seal.IsStarMax;
                state_ = State.Main;
                break;
            case State.Main when Ae[Layer.ReinforceButton].Tap:
                TapButton();
                break;
            case State.Main when scroll_.FindTap() is { } icon:
                Choose(icon);
                break;
            case State.ConnectStar:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiSealRankUp(Seal.UID, [.. select_uids_]), OnStarUp);
                break;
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
        for (var i = 0; i < STARS.Length; i++)
        {
            Ae[STARS[i]].Visible = Seal.Rank > i;
        }
        Ae[Layer.TextPower].String = Seal.SubCombatPower.ToComma();
        Ae[Layer.TextName].String = Seal.Md.name;
        scroll_.Visible = false;
        scroll_.Clear();
        var cost = Seal.NextStar;
        var credit = cost?.credit ?? 0;
        (select_max_, lack_credit_) = (cost?.seal_count ?? 0, UserData.Player.Credit < credit);
        if (cost != null)
        {
            foreach (var seal in FindMaterial())
            {
                scroll_.Add(new SealIconElement(seal));
            }
        }
        scroll_.ResetScrollPosition();
        Ae[Layer.TextCost].String = GameUtil.Amount(credit, lack_credit_);
        Ae[Layer.TextNoItem].String = MasterData.TextSystem[Seal.IsStarMax ? Id.SYSTEM_TEXT.STRENGTH_STAR_MAX : Id.SYSTEM_TEXT.STRENGTH_SEAL_NONE];
        Ae[Layer.TextNoItem].Visible = scroll_.ElmList.Count == 0;
        UpdateBtn();
        state_ = State.Start;
    }

    /// <summary>Every other copy that is neither locked, nor in a party, nor lent.</summary>
    private IEnumerable<SealData> FindMaterial()
        => UserData.Seal.Values.Where(seal => seal.SealId == Seal.SealId && seal.UID != Seal.UID && seal is { IsTeam: false, Lock: false })
            .OrderByDescending(static seal => seal.Rank).ThenBy(static seal => seal.Lv).ThenByDescending(static seal => seal.UID);

    private void UpdateBtn() => Ae[Layer.ReinforceButtonHold].Visible = Seal.IsStarMax || lack_credit_ || lack_item_;

    private void TapButton()
    {
        if (Ae[Layer.ReinforceButtonHold].Visible)
        {
            Refuse(Seal.IsStarMax ? Id.SYSTEM_TEXT.STRENGTH_STAR_MAX : lack_item_ ? Id.SYSTEM_TEXT.STRENGTH_ITEM_LACK : Id.SYSTEM_TEXT.STRENGTH_COIN_LACK);
            return;
        }
        state_ = State.None;
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Popup.YesNoWindow.Create(
            MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SEAL_STAR_CONFIRM_TITLE], MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_SEAL_STAR_CONFIRM_MSG],
            () => state_ = State.Main, () => state_ = State.ConnectStar);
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
