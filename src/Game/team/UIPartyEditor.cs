using QxUtil;
using static Id.SYSTEM_TEXT;
using Bottom = AeId.FormationButtom;
using Frame = AeId.Formation;

/// <summary>
/// Five slots that the player fills. Edits are made on a copy, which marks how it differs from the stored party; it waits while the player is in a
/// picker or elsewhere, and is thrown away only when the player says so.
/// </summary>
public abstract class UIPartyEditor : UITitled
{
    // the people on their slots, in units of the screen
    private const float APART = 288;
    private const float ASIDE = 30;         // of the middle, where their icon leans
    private const float REACH = 146;        // with what they hold: on a narrow window the last one stands closer
    private const float FEET = 8;           // above the middle of the frame
    private const float SIZE = 0.47f;
    private const float TALL = 350;         // the tallest in this size
    private const float TITLE = 118;        // what the title bar takes from the top

    private static readonly int[] SLOT_LAYER = [Frame.Unit5, Frame.Unit4, Frame.Unit3, Frame.Unit2, Frame.Unit1];

    private Qx.Atlas icon_atlas_ = null!;
    private TeamSlot[] slot_ = [];
    private StandingFigures people_ = null!;

    protected static TeamData Temp => UserData.Team.TempTeam!;

    /// <summary>What the copy was made from.</summary>
    protected abstract TeamData Stored { get; }

    protected bool IsChanged => UserData.Team.TempTeam?.DiffersFrom(Stored) == true;

    protected Qx.AePlayer ae_bottom_ { get; private set; } = null!;

    protected Qx.AePlayer ae_help_ { get; private set; } = null!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Formation);
        icon_atlas_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.Formation);
        ae_title_ = TitlePart(Id.Ae.FormationTitle, AeId.FormationTitle.BackButton);
        ae_bottom_ = BarPart(Id.Ae.FormationButtom);
        ae_help_ = BarPart(Id.Ae.FormHelpButton);
        slot_ = Array.ConvertAll(SLOT_LAYER, _ => Own(new TeamSlot(false)));
        people_ = Own(new StandingFigures(SLOT_LAYER.Length));
    }

    public override void Init()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            ae_[SLOT_LAYER[i]] = new Qx.AeLayerAe(slot_[i].SlotAe);
            slot_[i].Init();
        }
    }

    public override void DispOut()
    {
        base.DispOut();
        people_.Leave();
    }

    public override void DispStop()
    {
        base.DispStop();
        people_.Delete();
    }

    protected virtual void Setup()
    {
        ae_[Frame.PartyPower].String = Temp.CombatPower.ToComma();
        for (var i = 0; i < slot_.Length; i++)
        {
            slot_[i].Play();
            IconUtil.SetSlotIcon(slot_[i].MainAe, slot_[i].SubAe, slot_[i].SlotAe, Temp.Slot[i], icon_atlas_, true);
            ShowPerson(i);
        }
    }

    /// <summary>The main card also stands there in person, behind its icon.</summary>
    private void ShowPerson(int no)
    {
        if (Temp.Slot[no].Main is not { } card)
        {
            people_.Clear(no);
            return;
        }
        ae_.UpdatePos();
        var frame = ae_[Frame.FrmNaka];
        float x = Math.Min((no - (SLOT_LAYER.Length - 1) / 2f) * APART + ASIDE, Qx.Graphic.ScreenW / 2 - REACH), y = frame.Y + frame.H / 2 + FEET;
        var size = SIZE * Math.Min(1, (Qx.Graphic.ScreenH / 2 - TITLE - y) / TALL);
        people_.Show(no, card.Md.battle_spine, person => person.Stand(x, y, size));
    }

    protected bool TapSlots()
    {
        for (var i = 0; i < slot_.Length; i++)
        {
            if (TapSlot(i))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Beside all that a slot holds: its main card is meant.</summary>
    protected void TapGround()
    {
        if (ae_.FindTap(SLOT_LAYER) is >= 0 and var no)
        {
            GoPick(no, 0, Home.SubScene.TeamMainSelect);
        }
    }

    protected bool TapRecommend()
    {
        if (!ae_bottom_[Bottom.OsusumeButton].Tap)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        _ = new UITeamRecommend(() =>
        {
            Sound.Se.Play(Id.Se.SE_015_CardSet);
            TeamRecommendation.Fill(Temp, SaveLoad.Data.Recommend);
            Setup();
        }, null);
        return true;
    }

    /// <summary>Whose pages one can turn to from the card's own.</summary>
    protected virtual List<CardData> Beside(CardData card) => [.. Temp.Slot.Select(static slot => slot.Main).OfType<CardData>()];

    /// <summary>Back without storing; asks first when something would be lost.</summary>
    protected override void Leave()
    {
        if (!IsChanged)
        {
            GoBack();
            return;
        }
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        Popup.YesNoWindow.Create(MasterData.TextSystem[TEAM_CATION_DIALOG_TITLE], MasterData.TextSystem[TEAM_CATION_DIALOG_MSG], null, static () =>
        {
            UserData.Team.TempTeam = null;
            Qx.SceneManager.BaseScene.Back();
        });
    }

    private bool TapSlot(int no)
    {
        if (slot_[no].MainTap)
        {
            GoPick(no, 0, Home.SubScene.TeamMainSelect);
            return true;
        }
        if (Temp.Slot[no].Main is not { } card)
        {
            return false;
        }
        if (slot_[no].MainLongTap)
        {
            UICardDetail.SelectCard = card;
            UICardDetail.CardList = Beside(card);
            Go(Home.SubScene.CardDetail);
            return true;
        }
        if (!slot_[no].TapSubs(Temp.Slot[no], out var sub))
        {
            return false;
        }
        if (sub >= 0)
        {
            GoPick(no, sub, Home.SubScene.TeamSubSelect);
        }
        return true;
    }

    private static void GoPick(int slot, int sub, Home.SubScene picker)
    {
        (UserData.Team.SelectIndex, UserData.Team.SelectSubIndex) = (slot, sub);
        Go(picker);
    }
}
