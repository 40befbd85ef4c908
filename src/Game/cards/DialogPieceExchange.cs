using QxUtil;
using static AeId.DialgoFragConvert;
using static Id.SYSTEM_TEXT;

/// <summary>Turns a rare and a general material into pieces of one card, as many as the player chooses of each.</summary>
public sealed class DialogPieceExchange : DialogBase
{
    private readonly MasterItems.Items piece_;
    private readonly Exchange[] exchanges_;     // the server numbers them from 1
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_icon_piece_;
    private readonly ValueObserve<int> piece_add_;
    private int asked_;         // requests whose answers are still to come

    /// <param name="card_id">The card, owned or not.</param>
    /// <param name="end_action">After the exchange, or when nothing was chosen for it.</param>
    /// <param name="no_action">The player cancels.</param>
    public DialogPieceExchange(int card_id, Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        piece_ = MasterData.Items[MasterData.Card[card_id].piece];
        atlas_ = Borrow(Id.Atlas.CardInfo);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.DialgoFragConvert);
        ae_icon_piece_ = Part(Id.Ae.IconItem128, atlas_icon_);
        exchanges_ =
        [
            Own(new Exchange(atlas_icon_, piece_.param1, new(SliderBarArea1, MinusButton2, PlusButton1, MaxButton1, CostIcon1, TextCostItem1, TextCostNum1))),
            Own(new Exchange(atlas_icon_, piece_.param2, new(SliderBarArea2, MinusButton22, PlusButton2, MaxButton2, CostIcon2, TextCostItem2, TextCostNum2))),
        ];
        piece_add_ = new(count => ae_[TextDone].String = count.ToComma());
    }

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    private int Held => UserData.Item.GetQuantity(piece_.id);

    private int Room => piece_.max_count - Held;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[STRENGTH_KAKERA_EXCHANEG_TITLE];
        ae_[TextNote].String = MasterData.TextSystem[STRENGTH_KAKERA_EXCHANEG_MSG];
        ae_[TextNow].String = Held.ToComma();
        ae_[ChangeIcon].AePlayer = ae_icon_piece_;
        ae_icon_piece_.Play();
        IconUtil.SetItemIcon(ae_icon_piece_, atlas_icon_, piece_.id, -1);
        Array.ForEach(exchanges_, exchange => exchange.Show(ae_, atlas_icon_, Room));
        piece_add_.Value = Held;
    }

    protected override void DispOut()
    {
        base.DispOut();
        Array.ForEach(exchanges_, static exchange => exchange.Slider.Stop());
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        Array.ForEach(exchanges_, static exchange => exchange.Slider.Disp());
    }

    protected override void UpdateUI()
    {
        if (asked_ > 0)
        {
            return;
        }
        var sum = 0;
        foreach (var exchange in exchanges_)
        {
            exchange.Step(ae_);
            sum += exchange.Slider.Value;
        }
        foreach (var exchange in exchanges_)
        {
            exchange.Slider.Limit = Room - (sum - exchange.Slider.Value);       // what the other one has left
        }
        piece_add_.Value = Held + sum;
        if (ae_[ConvertButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Send();
        }
        else if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
    }

    private void Send()
    {
        for (var i = 0; i < exchanges_.Length; i++)
        {
            if (exchanges_[i].Slider.Value is > 0 and var count)
            {
                asked_++;
                WebUtility.Connect(new Network.ApiChangeRankItem(piece_.id, i + 1, count), result =>
                {
                    UserData.Item.SetData(result.items);
                    asked_--;
                    CloseIfDone();
                });
            }
        }
        CloseIfDone();
    }

    private void CloseIfDone()
    {
        if (asked_ == 0)
        {
            Close(false);
        }
    }

    private sealed record Layers(int Bar, int Minus, int Plus, int Max, int Icon, int Name, int Left);

    /// <summary>One material, and how often its price is paid.</summary>
    private sealed class Exchange(Qx.Atlas atlas_icon, int rule, Layers layers) : IPart
    {
        private readonly MasterPieceChange.Items rule_ = MasterData.PieceChange[rule];
        private readonly Qx.AePlayer ae_icon_ = Loader.AePlayer.LoadAsync(Id.Ae.IconItem096, atlas_icon);

        public NumberSlider Slider { get; } = new();

        public bool Ready => Qx.Loadable.AllReady(ae_icon_) && Slider.Ready;

        public void Show(Qx.AePlayer ae, Qx.Atlas atlas_icon, int room)
        {
            ae[layers.Icon].AePlayer = ae_icon_;
            ae_icon_.Play();
            IconUtil.SetItemIcon(ae_icon_, atlas_icon, rule_.use_piece, -1);
            ae[layers.Name].String = MasterData.Items[rule_.use_piece].name;
            Slider.Start(0, rule_.use_count > 0 ? Math.Min(UserData.Item.GetQuantity(rule_.use_piece) / rule_.use_count, room) : 0);
            ShowLeft(ae);
        }

        public void Step(Qx.AePlayer ae)
        {
            var is_max = ae[layers.Max].Tap;
            if (is_max)
            {
                Slider.SetMax();
            }
            if (is_max || (Slider.IsFree && (ae[layers.Minus].Tap || ae[layers.Plus].Tap)))
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
            }
            if (Slider.Step(ae[layers.Bar], ae[layers.Minus], ae[layers.Plus]) || is_max)
            {
                ShowLeft(ae);
            }
        }

        public void Delete()
        {
            ae_icon_.Delete();
            Slider.Delete();
        }

        private void ShowLeft(Qx.AePlayer ae)
            => ae[layers.Left].String = (UserData.Item.GetQuantity(rule_.use_piece) - Slider.Value * rule_.use_count).ToComma();
    }
}
