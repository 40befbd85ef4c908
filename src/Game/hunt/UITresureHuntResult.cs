using System.Collections;
using Engine;
using QxUtil;
using static AeId.TreasureResult;
using Icon = AeId.IconItem192;
using Reward = Network.Api.CommonRewardItemResultData;

/// <summary>What a hunt brought: it hangs on a cloth in the place of the hunt, ten things a page.</summary>
public sealed class UITresureHuntResult : UIBaseInOut
{
    private const float REWARD_WAIT_TIME = 0.05f;
    private const float FADE_SECONDS = 0.5f;
    private const float FIGURE_DEPTH = 55;
    private const float PARTY_X = -360, PARTY_Y = -500;     // where the party stands

    private static readonly int[] LOAD_LAYER = [Load1, Load2, Load3, Load4, Load5];
    private static readonly int[] REWARD_LAYER = [Icon1, Icon2, Icon3, Icon4, Icon5, Icon6, Icon7, Icon8, Icon9, Icon10];

    private readonly HuntParty party_ = new();
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_bg_ = null!;         // the place of the hunt
    private Qx.AePlayer ae_btn_ = null!;
    private Qx.AePlayer[] ae_page_ = [];        // the one that is seen, and the one that comes in
    private Qx.AePlayer[] ae_icon_ = [];        // ten for each
    private UISwipePage ui_swipe_ = null!;
    private ResultItem[] rewards_ = [];
    private int page_;
    private float timer_;
    private bool is_next_;                      // the next reward comes with this frame
    private int cnt_;                           // of the rewards, how many lie there
    private bool skip_;
    private bool is_first_;                     // they are still being unloaded
    private bool is_leaving_;

    private readonly record struct ResultItem(bool IsRare, bool IsSuc, Reward Reward);

    private int PageMax => Math.Max(0, rewards_.Length - 1) / REWARD_LAYER.Length + 1;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TreasureHunt);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.TreasureResult);
        ae_bg_ = Part(Id.Ae.TreasureBg);
        ae_btn_ = Part(Id.Ae.TreasureResultButton);
        ae_page_ = [Part(Id.Ae.TreasureResult), Part(Id.Ae.TreasureResult)];
        ae_icon_ = [.. Enumerable.Range(0, 2 * REWARD_LAYER.Length).Select(_ => Part(Id.Ae.IconItem192, atlas_icon_))];
    }

    public override void Delete()
    {
        base.Delete();
        party_.Clear();
        (ae_page_, ae_icon_) = ([], []);
    }

    public override void Init()
    {
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TREASURE_RESULT_TITLE];
        ae_.UpdatePos();
        for (var page = 0; page < ae_page_.Length; page++)
        {
            for (var layer = 0; layer < ae_page_[page].Length; layer++)
            {
                ae_page_[page][layer].Visible = false;      // a page is nothing but its icons
            }
            for (var i = 0; i < REWARD_LAYER.Length; i++)
            {
                var place = (Qx.AeLayerAe)ae_page_[page][REWARD_LAYER[i]];
                (place.Ae, place.ScaleFit, place.Visible) = (IconOf(page, i), false, true);
            }
        }
        ui_swipe_ = new UISwipePage(ae_page_[0], ae_page_[1], ae_[FrmNaka], null)
        {
            DragEnable = false,
            OnChange = side => SetRewardIcon(1, Turned(side), !is_first_),
            OnEnd = side => SetRewardIcon(0, page_ = Turned(side), !is_first_),
            OnPlay = static page => page.Play("Loop", null),
        };
    }

    public override void DispIn()
    {
        base.DispIn();
        Qx.Fade.In(FADE_SECONDS, Qx.ColorEx.White);
        var treasure = UserData.Treasure;
        ae_bg_.Play();
        IconUtil.IconTaskSet(ae_bg_[AeId.TreasureBg.Bg], Loader.Atlas.LoadAsync(MasterData.TreasureHunt[treasure.HuntData!.treasure_hunt_id].bg), false);
        rewards_ =
        [
            .. (treasure.RareItem ?? []).Select(static reward => new ResultItem(true, false, reward)),
            .. (treasure.ClearItem ?? []).Select(static reward => new ResultItem(false, true, reward)),
            .. UIPresentComplete.Merge(treasure.DropItem ?? []).Select(static reward => new ResultItem(false, false, reward)),
        ];
        (page_, cnt_, timer_, is_next_, skip_, is_first_, is_leaving_) = (0, 0, 0, false, false, true, false);
        ae_[ArrowL].Visible = ae_[ArrowR].Visible = false;
        ae_btn_.Stop();
        party_.Load(HuntParty.LeadersOf(treasure.HuntData!), FIGURE_DEPTH);
        var is_won = treasure.HuntData!.card_results![^1].is_clear;
        Array.ForEach(LOAD_LAYER, layer => ae_[layer].Visible = is_won);
        if (is_won)
        {
            party_.LookAround();
        }
        else
        {
            party_.Rest();
        }
        SetRewardIcon(0, 0, false);
        if (UserData.Card.Find(SaveLoad.Data.TreasureHuntSD) is { } leader)
        {
            SoundUtil.VoicePlay(leader.CardId, OutGameVoice.HuntEnd);
        }
    }

    public override void DispLoop()
    {
        base.DispLoop();
        Sound.Se.Play(Id.Se.JINGLE_001);
        ui_swipe_.Play();
    }

    /// <summary>It has gone out when the way leads on.</summary>
    public override void DispOut() { }

    public override void DispStop()
    {
        base.DispStop();
        ui_swipe_.Stop();
        ae_bg_.Stop();
        ae_btn_.Stop();
        party_.Clear();
    }

    public override void Disp()
    {
        if (!Ready)
        {
            return;
        }
        ae_bg_.Disp();
        base.Disp();
        party_.DispBelow(atlas_);
        ae_btn_.Disp();
        ui_swipe_?.Disp();
    }

    protected override void UpdateUI()
    {
        Home.HomeEnable = false;
        party_.Step(PARTY_X, PARTY_Y + Qx.Graphic.OverH);
        ui_swipe_.Main();
        if (ui_swipe_.IsSlide || is_leaving_)
        {
            return;
        }
        if (is_first_)
        {
            Unload();
        }
        else if (ae_[ArrowL].Tap || ae_[ArrowR].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            ui_swipe_.SwipeExec(ae_[ArrowL].Tap ? UISwipePage.Direction.Left : UISwipePage.Direction.Right);
        }
        else if (ae_btn_[AeId.TreasureResultButton.NextButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            is_leaving_ = true;
            PlayOut(ae_);
            PlayOut(ae_btn_);
            ui_swipe_.Stop();
            Routines.Start(Leave());
        }
        else
        {
            Explain();
        }
        ae_[ArrowL].Visible = !is_first_ && page_ > 0;
        ae_[ArrowR].Visible = !is_first_ && page_ < PageMax - 1;
    }

    private Qx.AePlayer IconOf(int page, int place) => ae_icon_[page * REWARD_LAYER.Length + place];

    private int Turned(int side) => Math.Clamp(page_ + side, 0, PageMax - 1);

    /// <summary>One after the other; a tap hurries it.</summary>
    private void Unload()
    {
        skip_ |= GameUtil.DisplayTap;
        if (!is_next_)
        {
            timer_ += Clock.DeltaTime;
            is_next_ = skip_ || timer_ >= REWARD_WAIT_TIME;
            return;
        }
        (is_next_, timer_) = (false, 0);
        if (cnt_ == rewards_.Length)
        {
            is_first_ = false;
            PlayIn(ae_btn_);
            if (UserData.Treasure.SentItem is { Length: > 0 } sent)
            {
                _ = new DialogPresentSend(sent, null);
            }
            return;
        }
        IconOf(0, cnt_++ % REWARD_LAYER.Length).SpringUp();
        if (cnt_ % REWARD_LAYER.Length == 0 && cnt_ < rewards_.Length)
        {
            ui_swipe_.SwipeExec(UISwipePage.Direction.Right);
        }
    }

    private void SetRewardIcon(int player, int page, bool play)
    {
        for (var i = 0; i < REWARD_LAYER.Length; i++)
        {
            var (icon, index) = (IconOf(player, i), page * REWARD_LAYER.Length + i);
            icon.Stop();
            if (index >= rewards_.Length)
            {
                continue;
            }
            var item = rewards_[index];
            IconUtil.SetRewardIcon(icon, atlas_icon_, item.Reward);
            icon[Icon.Bonus].Visible = item.IsRare || item.IsSuc;
            icon[Icon.Bonus].Texture = atlas_icon_[item.IsRare ? AtlasId.Icon.BonusTSSR : AtlasId.Icon.BonusTSR];
            if (play)
            {
                icon.Play();
            }
        }
    }

    private void Explain()
    {
        for (var i = 0; i < REWARD_LAYER.Length && page_ * REWARD_LAYER.Length + i < rewards_.Length; i++)
        {
            if (ae_[REWARD_LAYER[i]].LongTap)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                var reward = rewards_[page_ * REWARD_LAYER.Length + i].Reward;
                RewardPop.OpenFor((Id.ITEM_TYPES)reward.type, reward.iid, IconOf(0, i));
                return;
            }
        }
    }

    private static IEnumerator Leave()
    {
        Qx.Fade.Out(FADE_SECONDS, Qx.ColorEx.White);
        while (Qx.Fade.Check())
        {
            yield return null;
        }
        Sound.Se.Stop(FADE_SECONDS);
        UserData.Treasure.IsUpdate = true;
        UserData.Treasure.Clear();
        Qx.Fade.In(FADE_SECONDS, Qx.ColorEx.White);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.TreasureTop, -1);
    }
}
