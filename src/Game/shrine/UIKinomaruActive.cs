using QxUtil;
using static Id.SYSTEM_TEXT;
using static Id.SYSTEM_VOICE;
using Progress = AeId.MiyoruTopProg;
using Supply = AeId.MiyoruTopSupp;
using Top = AeId.MiyoruTop;

/// <summary>The running request: how far it is, what is to be handed in, and the moment in which it is fulfilled. Miyoi sits beside it with her tea.</summary>
public sealed class UIKinomaruActive(UIKinomaru parent) : KinomaruBase(parent)
{
    private const float FEET = -300;        // from the lower edge
    private const float SIZE = 1.2f;
    private const float PAUSE = 1;          // seconds after the points are counted
    private const float COLOURING = 0.8f;   // of the painting in a second

    private static readonly int[] ICON = [Supply.Item1, Supply.Item2, Supply.Item3, Supply.Item4, Supply.Item5];
    private static readonly int[] ICON_TEXT = [Supply.TextItem1, Supply.TextItem2, Supply.TextItem3, Supply.TextItem4, Supply.TextItem5];

    private HostFigure miyoi_ = null!;
    private KinomarPanel panel_ = null!;
    private Qx.AePlayer ae_supply_ = null!;
    private Qx.AePlayer ae_progress_ = null!;
    private RewardIcons items_ = null!;
    private StatusUpText status_text_ = null!;
    private AeLayerGauge gauge_ = null!;
    private GaugeAdder gauge_adder_ = null!;
    private Network.Api.CommonResultKinomaruMissionData mission_ = null!;       // also after another one has taken its place
    private Network.Api.CommonRewardItemResultData[]? add_present_;
    private State state_;
    private bool is_clear_;
    private float done_;            // part of the work
    private float pause_;

    private enum State
    {
        Main,
        GaugeUp,        // the shrine's points are counted
        Pause,
        Done,           // good news follow each other
    }

    private static KinomaruData Shrine => UserData.Kinomaru;

    private MasterMissionKinomaru.Items Row => MasterData.MissionKinomaru[mission_.mission_id];

    private bool IsDelivery => Row.type == Id.KINOMARU_TYPE.ITEM_DELIVERY;

    /// <summary>What ends the request.</summary>
    private Qx.AeLayer DoneButton => ae_progress_[IsDelivery ? Progress.GiveButton : Progress.GetButton];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.MiyoruMission);
        ae_ = Part(Id.Ae.MiyoruTop);
        ae_progress_ = Part(Id.Ae.MiyoruTopProg);
        ae_supply_ = Part(Id.Ae.MiyoruTopSupp);
        miyoi_ = Own(new HostFigure(Id.Prefab.Spine_Adv_c50_001));
        panel_ = Own(new KinomarPanel());
        items_ = Own(new RewardIcons(Id.Ae.IconItem096, ICON.Length));
        status_text_ = Own(new StatusUpText());
    }

    public override void Init()
    {
        panel_.Init();
        items_.Init(ae_supply_, ICON);
        ae_[Top.Order].AePlayer = panel_.Ae;
        ae_[Top.ProgressArea].AePlayer = ae_progress_;
        ae_[Top.SupplyArea].AePlayer = ae_supply_;
        ae_[Top.TextNote].String = MasterData.TextSystem[KINOMARU_CAUTION];
        ae_progress_[Progress.ProgBarGauge] = gauge_ = new AeLayerGauge(ae_progress_[Progress.ProgBarGauge]);
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_.UpdatePos();
        miyoi_.Come(ae_[Top.ObiNote].X + ae_[Top.ObiNote].W / 2, ae_.Scale.Y * FEET - Qx.Define.DISP_H / 2, SIZE, "normal_loop");
        (mission_, state_) = (Shrine.ActiveMission!, State.Main);
        Setup();
    }

    public override void DispOut()
    {
        base.DispOut();
        miyoi_.Leave();
    }

    public override void DispStop()
    {
        base.DispStop();
        status_text_.Reset();
        miyoi_.Delete();
    }

    public override void Disp()
    {
        base.Disp();
        status_text_.Disp();
    }

    protected override void UpdateUI()
    {
        panel_.Colour = Math.Min(done_, panel_.Colour + Engine.Clock.DeltaTime * COLOURING);
        switch (state_)
        {
            case State.Main when !is_clear_ && ae_progress_[Progress.CancelButton].Tap:
                Ask(KINOMARU_CANCEL_CONFIRM_TITLE, MasterData.TextSystem[KINOMARU_CANCEL_CONFIRM_MSG], Cancel);
                break;
            case State.Main when is_clear_ && DoneButton.Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Complete();
                break;
            case State.Main when !panel_.Explain() && ae_supply_.Active:
                TapItem();
                break;
            case State.GaugeUp:
                gauge_adder_.UpdateMain();
                if (GameUtil.DisplayTap)
                {
                    gauge_adder_.Skip();
                }
                (state_, pause_) = (gauge_adder_.Done ? State.Pause : State.GaugeUp, PAUSE);
                break;
            case State.Pause when (pause_ -= Engine.Clock.UnscaledDeltaTime) <= 0:
                state_ = State.Done;
                ShowPresents();
                break;
        }
    }

    private void Setup()
    {
        var (goal, count) = (Row.goal, mission_.count);
        panel_.Ae.Play();
        panel_.Set(mission_);
        ae_supply_.Stop();
        Array.ForEach(ICON_TEXT, text => ae_supply_[text].String = "");
        if (IsDelivery)
        {
            var asked = mission_.random!;
            ae_supply_.Play();
            items_.Show(asked.Select(static target => (Id.ITEM_TYPES.ITEM, target.target_id, -1)));
            count = 0;
            foreach (var (i, target) in asked.Index())
            {
                var held = UserData.Item.GetQuantity(target.target_id);
                ae_supply_[ICON_TEXT[i]].String = (held.ToDispQty(true), goal.ToDispQty(true)).ToFraction();
                count += Math.Min(held, goal);
            }
            goal *= asked.Length;
        }
        is_clear_ = Shrine.IsClear;
        done_ = is_clear_ ? 1 : (float)count / goal;
        gauge_.Rate = done_;
        ae_progress_[Progress.TextProg].String = (count, goal).ToFraction();
        ae_progress_.Play(is_clear_ ? "LoopGet" : "LoopProg", null);
        ae_progress_.Loop = true;
        ae_progress_[Progress.GetButton].Visible = ae_progress_[Progress.GiveButton].Visible = false;
        DoneButton.Visible = is_clear_;
        ae_progress_[Progress.CancelButton].Visible = !is_clear_;
        ae_[Top.Stamp].Visible = false;
    }

    private void TapItem()
    {
        var item = ae_supply_.FindTap(ICON);
        if (item >= 0 && item < mission_.random!.Length)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogItemShortcutDialog(MasterData.Items[mission_.random[item].target_id], null, null, Row.goal);
        }
    }

    private void Cancel() => WebUtility.Connect(new Network.ApiCancelKinomaruMission(mission_.mission_id), _ =>
    {
        (mission_.state, mission_.count) = (Network.Api.KinomaruMissionState.STATE_NOT_SELECT, 0);
        parent_.ChangeMode(UIKinomaru.Mode.Select);
    });

    private void Complete()
    {
        if (IsDelivery)
        {
            WebUtility.Connect(new Network.ApiKinomaruItemDelivery(mission_.mission_id), result =>
            {
                UserData.SetData(result.use_items);
                Celebrate(result.rewards, result.kinomaru, result.new_mission!);
            });
            return;
        }
        WebUtility.Connect(new Network.ApiGetKinomaruMissionReward(mission_.mission_id), result =>
        {
            Shrine.SetData(result.status);
            Celebrate(result.rewards, result.kinomaru, result.new_mission!);
        });
    }

    private void Celebrate(Network.Api.CommonReceiveResultData? rewards, Network.Api.CommonResultKinomaruData? shrine, Network.Api.CommonResultKinomaruMissionData next)
    {
        var (before, point, levels) = (Shrine.Point, Row.point, MasterData.KinomaruLevel);
        UserData.SetData(rewards);
        add_present_ = rewards?.add_present;
        Shrine.SetData(Shrine.ActiveMissionIdx, next);
        Shrine.SetData(shrine);

        Speak(Shrine.IsOrderMax && Shrine.AddCnt == 0 ? KINOMARU_COMPLETE : KINOMARU_SUCCESS);
        miyoi_.Repeat("smile_loop");
        ae_[Top.Stamp].Visible = true;
        ae_.Play("Done", "Loop");
        DoneButton.Visible = false;
        if (point > 0)
        {
            var (x, y) = parent_.GaugePos;
            status_text_.Start($"+{point}", x, y, 0, false);
        }
        var lv = levels.GetLevel(before);
        gauge_adder_ = new GaugeAdder(point, before - levels.GetPreExp(lv), levels.GetPostExp(lv) - levels.GetPreExp(lv), 1)
        {
            DispUpdate = () => parent_.Gauge.Rate = gauge_adder_.Rate,
            OnGaugeFull = full =>
            {
                Sound.Se.Play(Id.Se.SE_009_CharaLvup);
                parent_.SetLevel(lv + full);
                gauge_adder_.GaugeLength = levels.GetPostExp(lv + full) - levels.GetPreExp(lv + full);
            },
        };
        state_ = State.GaugeUp;
        Home.HomeEnable = false;        // nobody misses what they were given
    }

    private void ShowPresents() => DialogPresentSend.Tell(add_present_, ShowStrength);

    private void ShowStrength()
    {
        if (Row.status_up < 1 || string.IsNullOrEmpty(mission_.status))
        {
            Leave();
            return;
        }
        Popup.OkWindow.Create(
            MasterData.TextSystem[KINOMARU_STATUS_UP_CAPTION],
            GameUtil.Text(KINOMARU_STATUS_UP_MSG, KinomarPanel.TargetNames(mission_)[0], MasterData.KinomaruStatusUp.GetStatusText(mission_.status ?? ""), KinomarPanel.GainOf(mission_)), Leave);
    }

    private void Leave()
    {
        Home.HomeEnable = true;
        parent_.ChangeMode(UIKinomaru.Mode.Select);
    }
}
