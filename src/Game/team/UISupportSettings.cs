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
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_btn_ = null!;
    private Qx.AePlayer ae_help_ = null!;

    private static UserSupportData Support => UserData.Player.Support!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Support);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.SupportSet);
        ae_title_ = TitlePart(Id.Ae.SupportSetTitle, AeId.SupportSetTitle.BackButton);
        ae_btn_ = BarPart(Id.Ae.SupportSetButton);
        ae_help_ = BarPart(Id.Ae.SupportHelpButton);
        slot_ = Array.ConvertAll(SLOT_LAYER, _ => Own(new SupportSlot()));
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
        Setup();
        if (Support.IsDirty)
        {
            WebUtility.Connect(new Network.ApiUserSupportEdit(Support.SendData()), static _ =>
            {
                CallApi.CompleteOnce(Id.FLAGS.TUTORIAL_MISSION_SUPPORT);
                Support.DirtyReset();
            });
        }
        else
        {
            CallApi.ApiUserSupport(Setup);
        }
    }

    protected override void UpdateUI()
    {
        if (ae_help_[AeId.SupportHelpButton.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_btn_[AeId.SupportSetButton.AllRcvButton].Tap)
        {
            if (ae_btn_[AeId.SupportSetButton.AllRcvButtonHold].Visible)
            {
                Refuse(SUPPORT_REWARD_NONE_ERROR);
            }
            else
            {
                Sound.Se.Play(Id.Se.SE_002_Decision);
                CollectAll();
            }
        }
        else if (ae_.FindTap(RECV) is >= 0 and var slot)
        {
            if (ae_[RECV_HOLD[slot]].Visible)
            {
                Refuse(SUPPORT_REWARD_NONE_ERROR);
            }
            else
            {
                Collect(slot, Setup);
            }
        }
        else
        {
            for (var i = 0; i < slot_.Length && !TapSlot(i); i++)
            {
            }
        }
    }

    private void CollectAll() => WebUtility.Connect(new Network.ApiReceiveAllSupportReward(), result =>
    {
        Support.SetData(result.slots, result.receive_at);
        Take(result.reward, Setup);
    });

    private static void Take(Network.Api.CommonReceiveResultData? reward, Action on_end)
    {
        UserData.SetData(reward);
        DialogPresentSend.Tell(reward?.add_present, on_end);
    }

    /// <summary>Whether something was tapped.</summary>
    private bool TapSlot(int no)
    {
        if (slot_[no].MainTap)
        {
            if (card_exist_[no])
            {
                Choose(no, 0);
                Go(Home.SubScene.SupportMainSelect);
            }
            else
            {
                Refuse(SUPPORT_CARD_NONE);
            }
            return true;
        }
        if (Support.Slot[no].Main is not { } card)
        {
            return false;
        }
        if (slot_[no].MainLongTap)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            _ = new DialogCardDetail(card, null, false);
            return true;
        }
        if (!slot_[no].TapSubs(Support.Slot[no], out var sub))
        {
            return false;
        }
        if (sub >= 0)
        {
            Choose(no, sub);
            Qx.SceneManager.BaseScene.ChangeSubScene((int)Home.SubScene.SupportSubSelect, -1);
        }
        return true;
    }

    /// <summary>What the picker fills.</summary>
    private static void Choose(int slot, int sub)
    {
        var player = UserData.Player;
        (player.SelectIndex, player.SelectSubIndex, player.SelectElement) = (slot, sub, (Id.TIME)(slot + 1));
    }

    private void Show(int i, SlotData? slot) => IconUtil.SetSupportSlotIcon(slot_[i].MainAe, slot_[i].SubAe, slot_[i].SlotAe, slot, atlas_icon_, false);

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
