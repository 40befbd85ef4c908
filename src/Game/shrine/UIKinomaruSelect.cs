using static Id.SYSTEM_TEXT;
using static Id.SYSTEM_VOICE;
using Order = AeId.MiyoruOrder;
using Upper = AeId.MiyoruOrderUpper;

/// <summary>The requests on offer. One may be taken on; more than the day's free ones cost gems. Once a day others can be hung out.</summary>
public sealed class UIKinomaruSelect(UIKinomaru parent) : KinomaruBase(parent)
{
    private static readonly int[] POS = [Order.Order1, Order.Order2, Order.Order3, Order.Order4];

    private Qx.AePlayer ae_btn_ = null!;
    private KinomarPanel[] panels_ = [];

    private static KinomaruData Shrine => UserData.Kinomaru;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.MiyoruMission);
        ae_ = Part(Id.Ae.MiyoruOrder);
        ae_btn_ = Part(Id.Ae.MiyoruOrderUpper);
        panels_ = Array.ConvertAll(POS, _ => Own(new KinomarPanel()));
    }

    public override void Init()
    {
        for (var i = 0; i < POS.Length; i++)
        {
            panels_[i].Init();
            ae_[POS[i]].AePlayer = panels_[i].Ae;
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        PlayIn(ae_btn_);
        Speak(KINOMARU_IN);
        Setup();
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_btn_);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_btn_.Stop();
    }

    public override void Disp()
    {
        base.Disp();
        ae_btn_.Disp();
    }

    protected override void UpdateUI()
    {
        if (ae_btn_[Upper.RenewButton].Tap)
        {
            Renew();
            return;
        }
        for (var i = 0; i < panels_.Length; i++)
        {
            if (panels_[i].Explain())
            {
                return;
            }
            if (panels_[i].Ae.Active && ae_[POS[i]].Tap)
            {
                Choose(Shrine.Mission![i]);
                return;
            }
        }
    }

    private void Setup()
    {
        for (var i = 0; i < panels_.Length; i++)
        {
            panels_[i].Ae.Stop();
            if (i < Shrine.Mission?.Length)
            {
                panels_[i].Ae.Play();
                panels_[i].Set(Shrine.Mission[i]);
            }
        }
        ae_btn_[Upper.RenewButtonHold].Visible = Shrine.ReloadCnt > 0;
    }

    /// <summary>A new day has begun before their eyes: its requests are shown first.</summary>
    private bool BeginDay()
    {
        if (!Shrine.IsOutdated)
        {
            return false;
        }
        CallApi.RefreshShrine(() =>
        {
            parent_.Setup();
            Setup();
        });
        return true;
    }

    private void Renew()
    {
        if (BeginDay())
        {
            return;
        }
        if (Shrine.ReloadCnt > 0)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            return;
        }
        Speak(KINOMARU_RELOAD);
        Ask(KINOMARU_RELOAD_CONFIRM_TITLE, MasterData.TextSystem[KINOMARU_RELOAD_CONFIRM_MSG], () => WebUtility.Connect(new Network.ApiReloadKinomaruMission(), result =>
        {
            Shrine.SetData(result.kinomaru, result.kinomaru_missions);
            UserData.Player.SetCurrency(result.currency);
            Speak(KINOMARU_CONFIRM);
            Setup();
        }));
    }

    private void Choose(Network.Api.CommonResultKinomaruMissionData mission)
    {
        if (BeginDay())
        {
            return;
        }
        if (!Shrine.IsOrderMax)
        {
            Ask(KINOMARU_ORDER_CONFIRM_TITLE, MasterData.TextSystem[KINOMARU_ORDER_CONFIRM_MSG], () => Take(mission));
            return;
        }
        var more = MasterData.KinomaruAddCost;
        if (more.Find(Shrine.AddCnt + 1) is { cost: var cost })
        {
            SpendGems(KINOMARU_ADD_ORDER_DIALOG_TITLE, KINOMARU_ADD_ORDER_DIALOG_MSG, GameUtil.Text(KINOMARU_ADD_ORDER_DIALOG_CAUTION, more.Count - Shrine.AddCnt, more.Count), cost, () => Take(mission));
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Popup.OkWindow.Create(
            MasterData.TextSystem[KINOMARU_ADD_ORDER_DIALOG_TITLE],
            GameUtil.Text(KINOMARU_ADD_ORDER_DIALOG_MAX_MSG, MasterData.Constants[Id.CONSTANTS.DAY_START_TIME], 0, more.Count), null);
    }

    private void Take(Network.Api.CommonResultKinomaruMissionData mission)
    {
        if (BeginDay())
        {
            return;
        }
        WebUtility.Connect(new Network.ApiSelectKinomaruMission(mission.mission_id), result =>
        {
            Shrine.SetData(result.kinomaru);
            UserData.Player.SetCurrency(result.currency);
            mission.state = Network.Api.KinomaruMissionState.STATE_SELECT;
            parent_.ChangeMode(UIKinomaru.Mode.Active);
        });
    }
}
