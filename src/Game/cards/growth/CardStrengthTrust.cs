using QxUtil;
using Layer = AeId.ReinforceCardTrust;

/// <summary>
/// Wins a card's trust with presents, which count at once. A new level may open sub slots, and the person may tell a story: the server says so.
/// </summary>
public sealed class CardStrengthTrust(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardTrust, r_spine, stats_text, parent)
{
    private readonly UsedItems given_ = new();
    private readonly HoldRepeat hold_ = new();
    private Qx.Atlas atlas_icon_ = null!;
    private AeScrollView scroll_ = null!;
    private AeLayerGauge gauge_ = null!;
    private GiftElement? gift_;             // what is being given,
    private int last_trust_;                // and the trust before
    private bool is_done_;                  // this touch has given; it may still be down
    private int story_;
    private State state_;

    private enum State
    {
        Main,
        Hold,           // the finger stays and gives more
        Celebrate,      // a new level has opened something
    }

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_CARD_TRUST;

    protected override int CombatLayer => Layer.TextPower;

    protected override int FigureLayer => Layer.CharaArea;

    protected override int SpineLayer => Layer.SpineSize;

    protected override int IconLayer => Layer.Card;

    protected override int FrameLayer => Layer.Frame;

    public override void Load()
    {
        base.Load();
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        scroll_ = List<AeScrollView>("TrustItemList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, Layer.ScrollArea, Layer.ScrollBarArea, Layer.ListSize, Id.Ae.ReinforceItemCellLv, [atlas_], (GiftElement.ICON, atlas_icon_));
        ae_[Layer.TextNoItem].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_TRUST_NO_ITEM];
        ae_[Layer.TextMax].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_TRUST_MAX];
        ae_[Layer.ExpBar] = gauge_ = new AeLayerGauge(ae_[Layer.ExpBar]);
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        ae_[Layer.TextName].String = card.Md.name;
        scroll_.Fill(FindGifts());
        ShowTrust();
        state_ = State.Main;
    }

    public override void End()
    {
        base.End();
        scroll_.Pause = false;
    }

    protected override void UpdateUI()
    {
        is_done_ &= !Qx.Touch.Edge(0);
        switch (state_)
        {
            case State.Main when is_done_:
                break;
            case State.Main when scroll_.FindTap() is GiftElement gift:
                if (Choose(gift))
                {
                    GiveOne();
                    EndGiving();
                }
                break;
            case State.Main when scroll_.FindLongTap() is GiftElement gift:
                if (Choose(gift))
                {
                    hold_.Begin();
                    scroll_.Pause = true;
                    state_ = State.Hold;
                }
                break;
            case State.Hold when !Qx.Touch.Push(0) || Card.TrustLv > last_trust_:
                EndGiving();
                break;
            case State.Hold when gift_!.Item.Quantity > 0 && hold_.Beat():
                GiveOne();
                break;
            case State.Celebrate when AwaitGains():
                state_ = State.Main;
                TellSubSlots();
                break;
        }
    }

    /// <returns>The card takes it.</returns>
    private bool Choose(GiftElement gift)
    {
        is_done_ = true;
        if (gift.IsOff)
        {
            Refuse(Id.SYSTEM_TEXT.STRENGTH_TRUST_MAX_ERROR);
            return false;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        (gift_, last_trust_) = (gift, Card.TrustLv);
        return true;
    }

    /// <summary>The card already shows what the server will answer.</summary>
    private void GiveOne()
    {
        given_.Use(gift_!.Item);
        gift_.ShowLeft();
        Network.Outbox.Add(Send);
        var before = (CardData)Card.Clone();
        if (Card.SetTrustPtLocal(Card.TrustPt + gift_.Item.Md.TrustUp(Card.Md.time)))
        {
            stats_text_.Reset();
            StatusUpText_Start(before, Card);
            Cheer(OutGameVoice.Lvup, by_hand: true);
        }
        ShowTrust();
    }

    private void EndGiving()
    {
        scroll_.Pause = false;
        state_ = State.Main;
        GiftElement[] gifts = [.. FindGifts()];
        if (gifts.Length == scroll_.ElmList.Count)
        {
            scroll_.Refill(gifts);
        }
        else
        {
            scroll_.Fill(gifts);        // a stack is used up
        }
        ShowTrust();
        parent_.UpdateBadge();
        if (Card.TrustLv > last_trust_)
        {
            Network.Outbox.Send();
        }
    }

    private void Send(bool is_async)
        => Connect(new(Card.UID, given_.Take()) { IsAsync = is_async }, Card.TrustLv > last_trust_ ? OnLevelUp : null);

    private static void Connect(Network.ApiCardTrustUp api, Action<int[]>? on_end) => WebUtility.Connect(api, result =>
    {
        UserData.Story.SetData(result.story_ids);
        UserData.Kinomaru.SetData(result.kinomaru_mission);
        if (Network.Outbox.IsEmpty)
        {
            UserData.Card.SetData(result.card);     // the page's own, in place
            UserData.Item.SetData(result.items);
        }
        on_end?.Invoke(result.story_ids ?? []);
    });

    /// <param name="stories">Those that were not open before: old accounts know some from the time when a card was enough.</param>
    private void OnLevelUp(int[] stories)
    {
        story_ = MasterData.NovelStories.GetStoryIdByTrust(last_trust_, Card.TrustLv, Card.CardId);
        story_ = stories.Contains(story_) ? story_ : 0;
        state_ = story_ > 0 || SubSlots(Card.TrustLv) > SubSlots(last_trust_) ? State.Celebrate : State.Main;
    }

    private static int SubSlots(int trust) => MasterData.TrustLv[trust].subslot;

    private void TellSubSlots()
    {
        var (before, after) = (SubSlots(last_trust_), SubSlots(Card.TrustLv));
        if (after <= before)
        {
            TellStory();
            return;
        }
        _ = new DialogPleasure(DialogPleasure.Type.SubSlot, () => Popup.OkWindow.Create(
            MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_TRUST_SUB_SLOT_OPEN_CAPTION],
            string.Join('\n', Enumerable.Range(before + 1, after - before).Select(static slot => GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST_SUB_SLOT_OPEN, slot))),
            TellStory));
    }

    private void TellStory()
    {
        if (story_ < 1)
        {
            return;
        }
        _ = new DialogPleasure(DialogPleasure.Type.Story, () => StoryOffer.Ask(story_, null, () =>
        {
            UICardStrength.StartMode = UICardStrength.Mode.Trust;
            StoryOffer.Read(story_, Home.SubScene.CardStrength);
        }));
    }

    private void ShowTrust()
    {
        var is_max = Card.IsTrustMax;
        ae_[Layer.TextLv].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST, Card.TrustLv);
        ae_[Layer.TextPower].String = Card.CombatPower.ToComma();
        ae_[Layer.TextNeedExp].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST_REST_PT, is_max ? 0 : Card.NextNecTrustPt);
        ae_[Layer.TextMax].Visible = is_max;
        ae_[Layer.TextNoItem].Visible = scroll_.ElmList.Count == 0;
        var start = MasterData.TrustLv.GetPreExp(Card.TrustLv);
        gauge_.Rate = is_max ? 0 : CardData.ExpRate(Card.TrustPt, start, MasterData.TrustLv.GetPostExp(Card.TrustLv));
    }

    /// <summary>What the player has to give, the most welcome first.</summary>
    private IEnumerable<GiftElement> FindGifts()
    {
        var time = Card.Md.time;
        return UserData.Item.Values.Where(static item => item.Quantity > 0 && item.Md.effect_type == Id.ITEM_EFFECT_TYPE.TRUST)
            .OrderByDescending(item => item.Md.TrustUp(time))
            .Select(item => new GiftElement(item, GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST_PLUS, item.Md.TrustUp(time)), Card.IsTrustMax));
    }
}
