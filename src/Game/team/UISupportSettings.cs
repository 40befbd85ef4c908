using QxUtil;
using static Id.SYSTEM_TEXT;
using Screen = AeId.SupportSet;

/// <summary>The three cards that the player lends to others, one for each time of day, and what they have earned.</summary>
public sealed class UISupportSettings : UITitled
{
    private static readonly int[] SLOT_LAYER = [Screen.UnitArea1, Screen.UnitArea2, Screen.UnitArea3];
    private static readonly int[] RECV = [Screen.RcvButton1, Screen.RcvButton2, Screen.RcvButton3];
    private static readonly int[] RECV_HOLD = [Screen.RcvButton1Hold, Screen.RcvButton2Hold, Screen.RcvButton3Hold];
    private static readonly int[] REWARD_NUM = [Screen.TextRewardNum1, Screen.TextRewardNum2, Screen.TextRewardNum3];
    private static readonly (int Layer, Id.SYSTEM_TEXT Text)[] LABELS =
    [
        (Screen.TextTipe1, SUPPORT_DAY), (Screen.TextTipe2, SUPPORT_TWILIGHT), (Screen.TextTipe3, SUPPORT_NIGHT),
        (Screen.TextReward1, SUPPORT_REWARD), (Screen.TextReward2, SUPPORT_REWARD), (Screen.TextReward3, SUPPORT_REWARD),
    ];

    private readonly bool[] card_exist_ = new bool[UserSupportData.MAX_SLOT];      // a card of the slot's time
    private SupportSlot[] slot_ = [];
    private Qx.Atlas? atlas_icon_;
    private Qx.AePlayer ae_btn_ = null!;
    private Qx.AePlayer ae_help_ = null!;
    private State state_;
    private int select_idx_;

    private enum State
    {
        None,       // a window, the server or another screen is awaited
        Reload,
        Main,
        SetSupport,
        RecvReward,
        AllRecvReward,
    }

    public override bool Ready => AllReady(atlas_icon_) && Array.TrueForAll(slot_, static slot => slot.Ready) && base.Ready;

    private static UserSupportData Support => UserData.Player.Support!;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Support);
        atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.SupportSet);
        ae_title_ = Part(Id.Ae.SupportSetTitle);
        ae_btn_ = BarPart(Id.Ae.SupportSetButton);
        ae_help_ = BarPart(Id.Ae.SupportHelpButton);
        slot_ = Array.ConvertAll(SLOT_LAYER, static _ => new SupportSlot());
    }

    public override void Delete()
    {
        base.Delete();
        Array.ForEach(slot_, static slot => slot.Delete());
        slot_ = [];
        atlas_icon_ = null;
    }

    public override void Init()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            ae_[SLOT_LAYER[i]] = new Qx.AeLayerAe(slot_[i].SlotAe);
            slot_[i].Init();
            slot_[i].Play();
            Show(i, null);
        }
        foreach (var (layer, text) in LABELS)
        {
            ae_[layer].String = MasterData.TextSystem[text];
        }
    }

    /// <summary>Collects what one slot has earned.</summary>
    public static void Collect(int slot, Action on_end) => WebUtility.Connect(new Network.ApiReceiveSupportReward(slot), result =>
    {
        Support.SetData(slot, result.receive_at);
        Take(result.reward, on_end);
    });

    public override void DispIn()
    {
        base.DispIn();
        for (var i = 0; i < card_exist_.Length; i++)
        {
            card_exist_[i] = UserData.Card.Values.Any(card => card.Md.time == (Id.TIME)(i + 1));
        }
        if (Support.IsDirty)
        {
            Setup();
            state_ = State.SetSupport;
            return;
        }
        state_ = State.None;
        CallApi.ApiUserSupport(() => state_ = State.Reload);
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Reload:
                Setup();
                state_ = State.Main;
                break;
            case State.SetSupport:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiUserSupportEdit(Support.SendData()), OnSaved);
                break;
            case State.RecvReward:
                state_ = State.None;
                Collect(select_idx_, Reload);
                break;
            case State.AllRecvReward:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiReceiveAllSupportReward(), result =>
                {
                    Support.SetData(result.slots, result.receive_at);
                    Take(result.reward, Reload);
                });
                break;
            case State.Main when ae_title_[AeId.SupportSetTitle.BackButton].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                state_ = State.None;
                Qx.SceneManager.BaseScene.Back();
                break;
            case State.Main when ae_help_[AeId.SupportHelpButton.HelpButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                state_ = State.None;
                _ = new DialogWebView(MasterData.TextSystem[URL_CAPTION_HELP], GameUtil.GetHelpURL(-1), GoOn);
                break;
            case State.Main when ae_btn_[AeId.SupportSetButton.AllRcvButton].Tap:
                Receive(ae_btn_[AeId.SupportSetButton.AllRcvButtonHold].Visible, State.AllRecvReward);
                break;
            case State.Main when !TapSlots():
                TapReceive();
                break;
        }
    }

    private void OnSaved(Network.ApiUserSupportEdit.ResultData result)
    {
        CallApi.CompleteOnce(Id.FLAGS.TUTORIAL_MISSION_SUPPORT);
        Support.DirtyReset();
        state_ = State.Main;
    }

    private static void Take(Network.Api.CommonReceiveResultData? reward, Action on_end)
    {
        UserData.SetData(reward);
        if (reward?.add_present is { Length: > 0 } presents)
        {
            _ = new DialogPresentSend(presents, on_end);
            return;
        }
        on_end();
    }

    private void Reload() => state_ = State.Reload;

    private void Receive(bool is_empty, State state)
    {
        Sound.Se.Play(is_empty ? Id.Se.SE_003_Cancel : Id.Se.SE_002_Decision);
        if (is_empty)
        {
            CommonErrorMsg.Open(MasterData.TextSystem[SUPPORT_REWARD_NONE_ERROR]);
            return;
        }
        state_ = state;
    }

    private void TapReceive()
    {
        for (var i = 0; i < RECV.Length; i++)
        {
            if (ae_[RECV[i]].Tap)
            {
                select_idx_ = i;
                Receive(ae_[RECV_HOLD[i]].Visible, State.RecvReward);
                return;
            }
        }
    }

    /// <summary>Whether something was tapped.</summary>
    private bool TapSlots()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            if (slot_[i].MainTap)
            {
                if (card_exist_[i])
                {
                    Sound.Se.Play(Id.Se.SE_002_Decision);
                    Pick(i, 0, Home.SubScene.SupportMainSelect);
                }
                else
                {
                    Sound.Se.Play(Id.Se.SE_003_Cancel);
                    CommonErrorMsg.Open(MasterData.TextSystem[SUPPORT_CARD_NONE]);
                }
                return true;
            }
            if (Support.Slot[i].IsEmpty)
            {
                continue;
            }
            if (slot_[i].MainLongTap && Support.Slot[i].Main is { } card)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                state_ = State.None;
                _ = new DialogCardDetail(card, GoOn, false);
                return true;
            }
            if (TapSubs(i))
            {
                return true;
            }
        }
        return false;
    }

    private bool TapSubs(int no)
    {
        var slot = Support.Slot[no];
        for (var i = 0; i < SlotData.MAX_SUB; i++)
        {
            if (slot_[no].SubTap(i))
            {
                if (slot.IsSubOpen(i))
                {
                    Sound.Se.Play(Id.Se.SE_002_Decision);
                    Pick(no, i, Home.SubScene.SupportSubSelect);
                }
                else
                {
                    CommonErrorMsg.Open(MasterData.TextSystem[TEAM_SUBSLOT_LOCK_MSG]);
                }
                return true;
            }
            if (slot_[no].SubLongTap(i) && slot.Sub[i].Instance is { } item)
            {
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                state_ = State.None;
                _ = new DialogSubSlotDetail(item, GoOn);
                return true;
            }
        }
        return false;
    }

    private void Pick(int slot, int sub, Home.SubScene screen)
    {
        var player = UserData.Player;
        (player.SelectIndex, player.SelectSubIndex, player.SelectElement) = (slot, sub, (Id.TIME)(slot + 1));
        state_ = State.None;
        Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
    }

    private void GoOn() => state_ = State.Main;

    private void Show(int i, SlotData? slot) => IconUtil.SetSupportSlotIcon(slot_[i].MainAe, slot_[i].SubAe, slot_[i].SlotAe, slot, atlas_icon_!, false);

    private void Setup()
    {
        var is_empty = true;
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Play();
            Show(i, Support.Slot[i]);
            var reward = Support.SupportPoint(i);
            ae_[REWARD_NUM[i]].String = reward.ToComma();
            ae_[RECV_HOLD[i]].Visible = reward == 0;
            is_empty &= reward == 0;
        }
        ae_btn_[AeId.SupportSetButton.AllRcvButtonHold].Visible = is_empty;
    }
}
