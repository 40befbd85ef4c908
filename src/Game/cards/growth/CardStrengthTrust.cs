using QxUtil;
using Layer = AeId.ReinforceCardTrust;

/// <summary>
/// Wins a card's trust with presents. They show their effect at once; the server hears of them at a new level and when the page ends. A new level may
/// open sub slots, and the person may tell a story.
/// </summary>
public sealed class CardStrengthTrust(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardTrust, r_spine, stats_text, parent)
{
    private const int ROWS = 5;
    private const int COLUMNS = 4;

    private readonly Qx.Atlas atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
    private readonly AeScrollView scroll_ = ScrollList.Get<AeScrollView>("TrustItemList", "CanvasFit");
    private readonly UsedItems given_ = new();
    private readonly HoldRepeat hold_ = new();
    private AeLayerGauge? gauge_;
    private CardData card_temp_ = null!;    // the card as it will be
    private GiftElement? gift_;             // what is being given,
    private int count_;                     // how many of it,
    private int last_trust_;                // and the trust before
    private bool is_done_;                  // this touch has given; it may still be down
    private int story_;
    private State state_;

    private enum State
    {
        None,
        Load,
        Main,
        Hold,           // the finger stays and gives more
        Celebrate,      // a new level has opened something
    }

    public override int CombatLayer => Layer.TextPower;

    public override int SpineLayer => Layer.SpineSize;

    public override int IconLayer => Layer.Card;

    public override int FrameLayer => Layer.Frame;

    public override bool Ready => AllReady(atlas_icon_) && base.Ready;

    public override void Init()
    {
        Ae.UpdatePos();
        scroll_.Init(
            Ae, Layer.ScrollArea, Id.Ae.ReinforceItemCellLv, atlas_, Ae[Layer.ListSize].W, Ae[Layer.ListSize].H, ROWS, COLUMNS, Layer.ScrollBarArea, [GiftElement.ICON], [atlas_icon_]);
        Ae[Layer.TextNoItem].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_TRUST_NO_ITEM];
        Ae[Layer.TextMax].String = MasterData.TextSystem[Id.SYSTEM_TEXT.STRENGTH_TRUST_MAX];
        Ae[Layer.ExpBar] = gauge_ = new AeLayerGauge(Ae[Layer.ExpBar]);
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        card_temp_ = (CardData)card.Clone();
        Ae[Layer.TextName].String = card.Md.name;
        scroll_.Node.SetActive(true);
        scroll_.Visible = false;
        ShowGifts();
        scroll_.ResetScrollPosition();
        state_ = State.Load;
    }

    public override void End()
    {
        base.End();
        if (state_ == State.Hold)
        {
            scroll_.Pause = false;
            Note();
        }
        state_ = State.None;
        scroll_.Node.SetActive(false);
        Send(null);
    }

    public override void UpdateMain()
    {
        is_done_ &= !Qx.Touch.Edge(0);
        switch (state_)
        {
            case State.Load when scroll_.Ready && PlaceFigure(Layer.CharaArea):
                scroll_.ApplyData();
                scroll_.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when !UserData.Flags[Id.FLAGS.TUTORIAL_CARD_TRUST]:
                state_ = State.None;
                _ = new TutorialDialogFlow(Id.FLAGS.TUTORIAL_CARD_TRUST, GoOn);
                break;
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
            case State.Hold when !Qx.Touch.Push(0) || card_temp_.TrustLv > last_trust_:
                scroll_.Pause = false;
                EndGiving();
                break;
            case State.Hold when count_ < gift_!.Item.Quantity && hold_.Beat():
                GiveOne();
                gift_.ShowLeft(count_);
                break;
            case State.Celebrate when AwaitGains():
                state_ = State.None;
                TellSubSlots();
                break;
        }
    }

    private void GoOn() => state_ = State.Main;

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
        (gift_, count_, last_trust_) = (gift, 0, card_temp_.TrustLv);
        return true;
    }

    private void GiveOne()
    {
        count_++;
        var before = (CardData)card_temp_.Clone();
        if (card_temp_.SetTrustPtLocal(card_temp_.TrustPt + gift_!.Item.Md.TrustUp(Card.Md.time)))
        {
            stats_text_.Reset();
            StatusUpText_Start(before, card_temp_);
            Cheer(OutGameVoice.Lvup);
        }
        ShowTrust();
    }

    private void EndGiving()
    {
        state_ = State.Main;
        if (count_ == 0)
        {
            return;
        }
        Note();
        ShowGifts();
        parent_.UpdateBadge();
        if (card_temp_.TrustLv > last_trust_)
        {
            state_ = State.None;
            Send(OnLevelUp);
        }
    }

    private void Note() => given_.Use(gift_!.Item, count_);

    private void Send(Action<int[]>? on_end)
    {
        if (given_.IsEmpty)
        {
            return;
        }
        WebUtility.Connect(new Network.ApiCardTrustUp(Card.UID, given_.Take()), result =>
        {
            UserData.Card.SetData(result.card);
            UserData.Item.SetData(result.items);
            UserData.Story.SetData(result.story_ids);
            UserData.Kinomaru.SetData(result.kinomaru_mission);
            on_end?.Invoke(result.story_ids ?? []);
        });
    }

    /// <param name="stories">Those that were not open before: another card of the same person may have won its trust earlier.</param>
    private void OnLevelUp(int[] stories)
    {
        card_temp_ = (CardData)Card.Clone();
        ShowGifts();
        parent_.UpdateBadge();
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
            GoOn();
            return;
        }
        _ = new DialogPleasure(DialogPleasure.Type.Story, () => StoryOffer.Ask(story_, GoOn, () =>
        {
            UICardStrength.StartMode = UICardStrength.Mode.Trust;
            StoryOffer.Read(story_, Home.SubScene.CardStrength);
        }));
    }

    private void ShowTrust()
    {
        var is_max = card_temp_.IsTrustMax;
        Ae[Layer.TextLv].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST, card_temp_.TrustLv);
        Ae[Layer.TextPower].String = card_temp_.CombatPower.ToComma();
        Ae[Layer.TextNeedExp].String = GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST_REST_PT, is_max ? 0 : card_temp_.NextNecTrustPt);
        Ae[Layer.TextMax].Visible = is_max;
        var start = MasterData.TrustLv.GetPreExp(card_temp_.TrustLv);
        gauge_!.Rate = is_max ? 0 : CardData.ExpRate(card_temp_.TrustPt, start, MasterData.TrustLv.GetPostExp(card_temp_.TrustLv));
    }

    /// <summary>What the player has to give, the most welcome first.</summary>
    private void ShowGifts()
    {
        ShowTrust();
        var time = Card.Md.time;
        var gifts = UserData.Item.Values.Where(static item => item.Quantity > 0 && item.Md.effect_type == Id.ITEM_EFFECT_TYPE.TRUST).OrderByDescending(item => item.Md.TrustUp(time)).ToList();
        var is_shorter = gifts.Count != scroll_.ElmList.Count;
        scroll_.Clear();
        foreach (var item in gifts)
        {
            scroll_.Add(new GiftElement(item, GameUtil.Text(Id.SYSTEM_TEXT.STRENGTH_TRUST_PLUS, item.Md.TrustUp(time)), card_temp_.IsTrustMax));
        }
        if (is_shorter)
        {
            scroll_.ResetScrollPosition();
        }
        scroll_.ApplyData();
        Ae[Layer.TextNoItem].Visible = gifts.Count == 0;
    }
}
