using System.Collections;
using System.Globalization;
using Engine;
using QxUtil;
using static Id.SYSTEM_TEXT;
using Bottom = AeId.TreasureHuntBottom;
using Kind = Id.TREASURE_HUNT_CARD_TYPE;
using Reward = Network.Api.CommonRewardItemResultData;
using Step = Network.Api.CommonResultTreasureHuntCardData;
using Upper = AeId.TreasureHuntUpper;

/// <summary>
/// The hunt that runs: a painted scroll through which its leader runs. The server has drawn its whole course; this shows as much of it as has
/// passed, and collects what was found when its last step is over.
/// </summary>
public sealed class UITresureHuntActive : UITitled
{
    private const float RUNNER_DEPTH = 51;      // over the scroll, under everything that opens
    private const float RUNNER_SIZE = 0.9f;     // of the usual size of figures in menus
    private const float RUNNER_DROP = 380;      // from the upper edge of a scene's picture down to the feet
    private const float SHADOW_W = 300, SHADOW_H = 56;
    private const float APPEAR_SECONDS = 0.1f;  // until the leader comes, and as long as that takes
    private const float READY_SECONDS = 1;
    private const float REVIEW_SECONDS = 1;
    private const float STEP_SECONDS = 0.5f;    // of everything that moves on the way
    private const float STAMP_SECONDS = 1;      // it stays
    private const float FADE_SECONDS = 0.5f;

    private readonly ReplaceableObject runner_ = new();
    private Node? camera_;
    private string motion_ = "";
    private Qx.AePlayer ae_bottom_ = null!;
    private Qx.AePlayer ae_area_ = null!;
    private Qx.AePlayer ae_stamp_ = null!;
    private HuntScene[] scenes_ = [];
    private Qx.AePlayer[] ae_arrow_ = [];       // the ways between them
    private TreasureScroll scroll_ = null!;
    private AeLayerGauge[] gauges_ = [];        // explore, search, combat: the later ones show behind the earlier
    private ValueObserve<int> remain_time_ = null!;
    private Network.Api.CommonResultTreasureHuntData hunt_ = null!;
    private Step[] steps_ = [];
    private MasterTreasureHunt.Items md_ = null!;
    private DateTime finish_;
    private DateTime current_finish_;           // of the current step
    private int current_card_;
    private float runner_x_;
    private bool is_shown_;                     // the leader is there
    private bool is_over_;                      // the end is asked for
    private Routine? moving_;                   // something happens before the player's eyes
    private bool is_travelling_;                // the scroll passes behind the leader

    private bool IsMoving => moving_ is { Done: false };

    private static bool SetsOff => Home.LastSubScene == Home.SubScene.TreasureLeaderSelect;

    private int Last => steps_.Length - 1;

    /// <summary>What the party had before the current step.</summary>
    private HuntPower Power => current_card_ == 0 ? Start : PowerOf(steps_[current_card_ - 1]);

    private HuntPower Start => new(hunt_.search, hunt_.explore, hunt_.combat);

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TreasureHunt);
        ae_ = Part(Id.Ae.TreasureHuntUpper);
        ae_title_ = TitlePart(Id.Ae.TreasureTitle, AeId.TreasureTitle.TreasureTitle_);
        ae_bottom_ = BarPart(Id.Ae.TreasureHuntBottom);
        ae_area_ = Part(Id.Ae.TreasureHuntCardArea);
        ae_stamp_ = Part(Id.Ae.TreasureHuntStamp);
        ae_bg_ = Part(Id.Ae.TreasureBg);
        scenes_ = [.. Enumerable.Range(0, MasterData.TreasureHunt.GetCardMax()).Select(_ => Own(new HuntScene()))];
        ae_arrow_ = [.. scenes_.Skip(1).Select(_ => Part(Id.Ae.TreasureHuntArrow))];
        scroll_ = List<TreasureScroll>("TreasureActiveList");
    }

    public override void Delete()
    {
        base.Delete();
        StopMoving();
        ClearRunner();
        (scenes_, ae_arrow_, gauges_) = ([], [], []);
    }

    public override void Init()
    {
        Array.ForEach(scenes_, static scene => scene.Init());
        foreach (var way in ae_arrow_)
        {
            way[AeId.TreasureHuntArrow.Tracks] = new AeLayerGauge(way[AeId.TreasureHuntArrow.Tracks]);
        }
        gauges_ = Array.ConvertAll((int[])[Upper.GaugeGreen, Upper.GaugeBlue, Upper.GaugeYellow], layer => new AeLayerGauge(ae_[layer]));
        (ae_[Upper.GaugeGreen], ae_[Upper.GaugeBlue], ae_[Upper.GaugeYellow]) = (gauges_[0], gauges_[1], gauges_[2]);
        remain_time_ = new ValueObserve<int>(minutes => ae_bottom_[Bottom.TextTime].String = GameUtil.Text(TREASURE_REMAIN_TIME, minutes / 60, minutes % 60));
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_area_.Play();
        hunt_ = UserData.Treasure.HuntData!;
        steps_ = hunt_.card_results ?? [];
        md_ = MasterData.TreasureHunt[hunt_.treasure_hunt_id];
        finish_ = GameUtil.ToDateTime(hunt_.finish_at);
        current_card_ = Math.Max(0, Array.FindIndex(steps_, static step => GameUtil.NowTime < GameUtil.ToDateTime(step.finish_at)) is >= 0 and var now ? now : Last);
        (is_shown_, is_over_, is_travelling_) = (false, false, false);
        ae_[Upper.TextArea].String = md_.name;
        IconUtil.IconTaskSet(ae_bg_[AeId.TreasureBg.Bg], Loader.Atlas.LoadAsync(md_.bg), false);
        camera_ ??= SpineCamera.Create(Qx.Layer.MAIN2_SPINE, RUNNER_DEPTH).Node;
        runner_.LoadChara<SpineObject>((UserData.Card.Find(SaveLoad.Data.TreasureHuntSD) ?? UserData.Card.Values.First()).Md.battle_spine);
        LayScroll(is_known: !SetsOff);
        ShowTimeLeft();
        ShowProgress();
        ShowPower(Power);
    }

    public override void DispOut()
    {
        base.DispOut();
        StopMoving();
        ClearRunner();
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_area_.Stop();
        ae_stamp_.Stop();
    }

    public override void Disp()
    {
        if (!Ready)
        {
            return;
        }
        ae_area_.Disp();
        if (is_shown_ && runner_.Ready)
        {
            var feet = runner_.Spine!.Trans!.Position;
            Qx.Sprite.Disp(atlas_[AtlasId.TreasureHunt.Shadow], feet.X, feet.Y, SHADOW_W, SHADOW_H, Qx.Attribute.NORMAL);
        }
        base.Disp();
        using var layer = Qx.Graphic.On(Qx.Layer.CARD);
        ae_stamp_.Disp();
    }

    protected override void Leave()
    {
        if (!IsMoving && !is_over_)
        {
            base.Leave();
        }
    }

    protected override void UpdateUI()
    {
        ShowTimeLeft();
        if (moving_ == null && runner_.Idle)
        {
            moving_ = Routines.Start(Appear());
        }
        if (is_shown_)
        {
            StepRunner();
        }
        if (!is_shown_ || is_over_ || IsMoving || Popup.System.Active)
        {
            return;
        }
        if (GameUtil.NowTime >= current_finish_)
        {
            if (current_card_ < Last)
            {
                moving_ = Routines.Start(GoOn());
            }
            else
            {
                Finish();
            }
        }
        else if (ae_[Upper.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_bottom_[Bottom.GetButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogGetItemList([.. UIPresentComplete.Merge(steps_.Take(current_card_).SelectMany(static step => step.items ?? []))], null);
        }
        else if (ae_bottom_[Bottom.SkipButton].Tap)
        {
            AskToShorten();
        }
    }

    private static HuntPower PowerOf(Step step) => new(step.search, step.explore, step.combat);

    private static Kind KindOf(Step step) => (Kind)step.type;

    /// <summary>The part of the way that lies before a scene.</summary>
    private float WayTo(int scene) => (float)scene / md_.CardNum;

    /// <param name="is_known">The player has seen it before; else the party is still to set off, and mist hides some of it.</param>
    private void LayScroll(bool is_known)
    {
        scroll_.Init(ae_area_, AeId.TreasureHuntCardArea.CardArea, 0.5f);
        var size = scenes_[0].Ae[AeId.TreasureHuntCard.ListSize];
        for (var i = 0; i < md_.CardNum; i++)
        {
            var kind = md_.CardList[i].card_type;
            scenes_[i].Lay(kind == Kind.RANDOM && is_known && i <= Last ? KindOf(steps_[i]) : kind, WayTo(i));
            scroll_.Add(scenes_[i].Ae, size.W, size.H);
            if (i < current_card_)
            {
                scenes_[i].Pass(steps_[i], is_new: false);
            }
            if (i < md_.CardNum - 1)
            {
                ae_arrow_[i].Play();
                ShowTracks(i, i < current_card_ ? 1 : 0);
                scroll_.Add(ae_arrow_[i], size.W, size.H);
            }
        }
        if (is_known)
        {
            scenes_[current_card_].Enter(is_new: false);
        }
        scroll_.SetFocus(2 * (is_known ? current_card_ : md_.CardNum - 1), 0);
        scroll_.Visible = false;
    }

    private void ShowTracks(int way, float part) => ((AeLayerGauge)ae_arrow_[way][AeId.TreasureHuntArrow.Tracks]).Rate = part;

    /// <summary>In minutes, of which the last one begun counts.</summary>
    private void ShowTimeLeft() => remain_time_.Value = finish_ >= GameUtil.NowTime ? (int)(finish_ - GameUtil.NowTime).TotalMinutes + 1 : 0;

    private void ShowProgress()
    {
        current_finish_ = GameUtil.ToDateTime(steps_[current_card_].finish_at);
        ae_[Upper.TextCardNum].String = string.Create(CultureInfo.InvariantCulture, $"{current_card_ + 1}/{md_.CardNum}");
        ae_[Upper.TextPower].String = Power.Total.ToComma();
    }

    /// <summary>The three lie over each other: each shows what it has beyond the ones before it.</summary>
    private void ShowPower(HuntPower power)
    {
        var whole = Math.Max(1f, Start.Total);
        gauges_[0].Rate = power.Explore / whole;
        gauges_[1].Rate = (power.Explore + power.Search) / whole;
        gauges_[2].Rate = power.Total / whole;
    }

    /// <summary>The leader keeps to the current scene, wherever the player pulls it.</summary>
    private void StepRunner()
    {
        var picture = scenes_[current_card_].Ae[AeId.TreasureHuntCard.Card];
        runner_x_ = is_travelling_ ? runner_x_ : scroll_.PlaceOf(2 * current_card_).X;
        runner_.Stand(runner_x_, picture.Y + picture.H - RUNNER_DROP, RUNNER_SIZE * ae_area_.Scale.Y, motion_);
    }

    private void ClearRunner()
    {
        runner_.ClearSpine(false);
        camera_?.Destroy();
        camera_ = null;
    }

    // ---- what happens by itself

    private void StopMoving()
    {
        moving_?.Stop();
        moving_ = null;
    }

    private static IEnumerator Wait(float seconds)
    {
        for (; seconds > 0; seconds -= Clock.DeltaTime)
        {
            yield return null;
        }
    }

    private static IEnumerator Wait(Tween way)
    {
        while (way.Running)
        {
            yield return null;
        }
    }

    private IEnumerator Appear()
    {
        scroll_.Visible = SetsOff;
        scroll_.ScrollEventSystem(false);
        yield return Wait(APPEAR_SECONDS);
        scroll_.Visible = true;
        (is_shown_, motion_) = (true, SetsOff ? "idle_loop" : "run");
        StepRunner();
        runner_.FadeIn(APPEAR_SECONDS);
        if (SetsOff)
        {
            yield return SetOff();
        }
    }

    /// <summary>The scroll is shown from its end to its beginning, and the mist lifts where something hid.</summary>
    private IEnumerator SetOff()
    {
        scroll_.ScrollEventSystem(false);
        yield return Wait(APPEAR_SECONDS + READY_SECONDS);
        var way = scroll_.SetFocus(0, REVIEW_SECONDS);
        for (var next = md_.CardNum - 1; next >= 0;)
        {
            if (way.Running && 1 - scroll_.ScrollPos > WayTo(next))
            {
                yield return null;
                continue;
            }
            if (md_.CardList[next].card_type == Kind.RANDOM && next <= Last)
            {
                scenes_[next].Reveal(KindOf(steps_[next]), WayTo(next));
            }
            next--;
        }
        scenes_[0].Enter(is_new: true);
        motion_ = "run";
        scroll_.ScrollEventSystem(true);
    }

    /// <summary>The scroll brings the next scene to the leader; the one behind him is sealed.</summary>
    private IEnumerator GoOn()
    {
        scroll_.ScrollEventSystem(false);
        yield return Wait(scroll_.SetFocus(2 * current_card_, STEP_SECONDS));
        var (from, to) = (Power, PowerOf(steps_[current_card_]));
        ae_.Play("Flash", "Loop");
        is_travelling_ = true;
        var way = scroll_.SetFocus(2 * current_card_ + 2, STEP_SECONDS);
        for (float time = 0; way.Running; time += Clock.DeltaTime)
        {
            ShowTracks(current_card_, time / STEP_SECONDS);
            ShowPower(Between(from, to, time / STEP_SECONDS));
            yield return null;
        }
        ShowTracks(current_card_, 1);
        scenes_[current_card_].Pass(steps_[current_card_], is_new: true);
        current_card_++;
        ShowPower(Power);
        ShowProgress();
        scenes_[current_card_].Enter(is_new: true);
        is_travelling_ = false;
        scroll_.ScrollEventSystem(true);
    }

    /// <summary>All that was still to come has happened.</summary>
    private IEnumerator Skip()
    {
        var from = Power;
        (is_travelling_, current_card_) = (true, Last);
        scenes_[Last].Enter(is_new: false);
        for (var i = 0; i <= Last; i++)
        {
            if (i < Last)
            {
                ShowTracks(i, 1);
            }
            if (steps_[i].is_clear)
            {
                scenes_[i].Pass(steps_[i], is_new: false);
            }
        }
        yield return Wait(scroll_.SetFocus(2 * Last, STEP_SECONDS));
        is_travelling_ = false;
        yield return End(from);
    }

    /// <summary>What became of it all, and off to what it brought.</summary>
    /// <param name="from">The strength that is shown until now.</param>
    private IEnumerator End(HuntPower from)
    {
        var (to, is_won) = (PowerOf(steps_[Last]), steps_[Last].is_clear);
        ae_.Play("Flash", "Loop");
        ShowProgress();
        ae_[Upper.TextPower].String = to.Total.ToComma();
        motion_ = is_won ? "win" : "down";
        runner_.Spine?.SetAnimation(motion_, false);
        ae_stamp_.Play(!is_won ? "Failed" : UserData.Treasure.RareItem is { Length: > 0 } ? "Success" : "Good", null);
        ae_stamp_.Loop = false;
        Sound.Se.Play(Id.Se.SE_011_ResultStar, wait: STEP_SECONDS);
        for (float time = 0; !ae_stamp_.EndFrame; time += Clock.DeltaTime)
        {
            ShowPower(Between(from, to, time / STEP_SECONDS));
            yield return null;
        }
        yield return Wait(STAMP_SECONDS);
        Qx.Fade.Out(FADE_SECONDS, Qx.ColorEx.White);
        while (Qx.Fade.Check())
        {
            yield return null;
        }
        Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.TreasureResult, -1);
        ((GameBaseScene)Qx.SceneManager.BaseScene!).GetBack(true);      // nobody comes back here
    }

    private static HuntPower Between(HuntPower from, HuntPower to, float part)
    {
        part = Math.Min(part, 1);
        int Mix(int a, int b) => (int)(a + (b - a) * part);
        return new(Mix(from.Search, to.Search), Mix(from.Explore, to.Explore), Mix(from.Combat, to.Combat));
    }

    // ---- its end

    private void AskToShorten()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        var (count, max, title) = (UserData.Player.TreasurePayCount, MasterData.TreasureHuntShortcut.ShortcutMax, MasterData.TextSystem[TREASURE_SKIP_TITLE]);
        var caution = GameUtil.Text(TREASURE_SKIP_CAUTION, Math.Max(0, max - count), max);
        if (count >= max)
        {
            Popup.OneWindow.Create(title, GameUtil.Text(TREASURE_SKIP_DISABLE, MasterData.Constants[Id.CONSTANTS.DAY_START_TIME]), UserText.Get(Id.USER_TEXT.OK), null, caution);
            return;
        }
        var cost = MasterData.TreasureHuntShortcut[count + 1].cost;
        _ = new DialogConsume(title, GameUtil.Text(TREASURE_SKIP_MSG, cost), caution, Id.CURRENCY_TYPE.CURRENCY, cost, () => Shorten(cost), null);
    }

    /// <summary>Nobody pays for what ended while they were asked.</summary>
    private void Shorten(int cost)
    {
        if (GameUtil.NowTime >= GameUtil.ToDateTime(steps_[Last].finish_at))
        {
            return;
        }
        if (UserData.Player.Currency < cost)
        {
            TellLack();
            return;
        }
        Conclude();
        WebUtility.Connect(new Network.ApiTreasureHuntShortcut(hunt_.log_id, -1), result =>
        {
            UserData.Player.TreasurePayCount++;
            UserData.Player.SetCurrency(result.currency);
            UserData.Item.SetData(result.item);
            Take(result.reward, result.clear, result.rare, result.drop);
            finish_ = GameUtil.NowTime;
            moving_ = Routines.Start(Skip());
        });
    }

    private static void TellLack()
    {
        var title = GameUtil.Text(COM_LACK_ERROR_CAPTION, GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY));
        Popup.YesNoWindow.Create(title, MasterData.TextSystem[COM_CURRENCY_NONE_MSG], null, GoToGems);
    }

    private void Finish()
    {
        Conclude();
        WebUtility.Connect(new Network.ApiTreasureHuntFinish(hunt_.log_id), result =>
        {
            Take(result.reward, result.clear, result.rare, result.drop);
            moving_ = Routines.Start(End(Power));
        });
    }

    /// <summary>From now on there is only the end. The next hunt has other candidates.</summary>
    private void Conclude()
    {
        is_over_ = true;
        Home.HomeEnable = false;
        SaveLoad.Data.TreasureHuntCards.Clear();
        SaveLoad.Save();
    }

    private static void Take(Network.Api.CommonReceiveResultData? reward, Reward[]? clear, Reward[]? rare, Reward[]? drop)
    {
        UserData.SetData(reward);
        UserData.Treasure.SetData(clear, rare, drop);
        UserData.Treasure.SentItem = reward?.add_present ?? [];
    }
}
