using QxUtil;
using static Id.SYSTEM_TEXT;
using Layer = AeId.ReinforceCardTrain;

/// <summary>Trains a card to its next stage of discipline, for up to five materials at once. Some stages teach it a skill.</summary>
public sealed class CardStrengthDiscipline(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardTrain, r_spine, stats_text, parent)
{
    private static readonly int[] ICON = [Layer.Item1, Layer.Item2, Layer.Item3, Layer.Item4, Layer.Item5];

    private static int select_index_;       // the material last asked for; the hub may be built anew meanwhile

    private readonly ItemCell[] cells_ = Array.ConvertAll(ICON, static _ => new ItemCell());
    private readonly GainFlash flash_ = new();
    private bool is_dialog_open_;
    private Id.SYSTEM_TEXT? reason_;        // why the next stage can't be reached
    private int new_slot_;      // of the skill that the card has just learned
    private State state_;

    private enum State
    {
        None,       // a window is open or the server is asked
        Load,
        Main,
        SkillDisp,      // gains are told, then the new skill
    }

    public override int CombatLayer => Layer.TextPower;

    public override int SpineLayer => Layer.SpineSize;

    public override int IconLayer => Layer.Card;

    public override int FrameLayer => Layer.Frame;

    public override bool Ready => Array.TrueForAll(cells_, static cell => cell.Ready) && flash_.Ready && base.Ready;

    public override void Init()
    {
        base.Init();
        is_dialog_open_ = UserData.Card.DialogOpenDicipline && Home.LastSubScene == Home.SubScene.None;
        UserData.Card.DialogOpenDicipline = false;
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(Ae, ICON[i], framed: false);
        }
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        Setup();
        state_ = State.Load;
    }

    public override void End()
    {
        base.End();
        flash_.Stop();
    }

    public override void Disp() => flash_.Disp();

    public override void Delete()
    {
        base.Delete();
        cells_.SafeDelete();
        flash_.Delete();
    }

    public override void UpdateMain()
    {
        switch (state_)
        {
            case State.Load when PlaceFigure(Layer.CharaArea):
                state_ = State.Main;
                break;
            case State.Main when !UserData.Flags[Id.FLAGS.TUTORIAL_CARD_DISCIPLINE]:
                state_ = State.None;
                _ = new TutorialDialogFlow(Id.FLAGS.TUTORIAL_CARD_DISCIPLINE, GoOn);
                break;
            case State.Main when is_dialog_open_:
                is_dialog_open_ = false;
                ShowPlaces();
                break;
            case State.Main when Ae[Layer.TrainButton].Tap:
                Train();
                break;
            case State.Main when Ae.FindTap(ICON) is >= 0 and var index && FindMaterial(index) != null:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                select_index_ = index;
                ShowPlaces();
                break;
            case State.SkillDisp when AwaitGains():
                state_ = State.None;
                _ = new DialogPleasure(DialogPleasure.Type.Skill, () => _ = new DialogSkillGet(Card, new_slot_, GoOn));
                break;
        }
    }

    private void GoOn() => state_ = State.Main;

    /// <summary>Where to get a material. Who leaves for one of the places finds the window again on the way back.</summary>
    private void ShowPlaces()
    {
        if (FindMaterial(select_index_) is not { } material)
        {
            return;
        }
        state_ = State.None;
        _ = new DialogItemShortcutDialog(material, static () =>
        {
            (Home.StartSubScene, UICardStrength.StartMode) = (Home.SubScene.CardStrength, UICardStrength.Mode.Discipline);
            UserData.Card.DialogOpenDicipline = true;
        }, GoOn, Card.NextDicipline!.Quantity(select_index_));
    }

    /// <summary>What the next stage asks for at that place, if anything.</summary>
    private MasterItems.Items? FindMaterial(int index) => Card.NextDicipline is { } cost ? MasterData.Items.Find(cost.ItemId(index)) : null;

    private void Train()
    {
        if (reason_ is { } reason)
        {
            Refuse(reason);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        state_ = State.None;
        WebUtility.Connect(new Network.ApiCardDiciplineUp(Card.UID), OnTrained);
    }

    private void OnTrained(Network.ApiCardDiciplineUp.ResultData result)
    {
        var before = (CardData)Card.Clone();
        UserData.Card.SetData(result.card);
        UserData.Item.SetData(result.items);
        Card.AddSkill(result.new_skills);
        Setup();
        StatusUpText_Start(before, Card);
        Cheer(OutGameVoice.Evolution);
        flash_.Start(Ae[Layer.Card]);
        parent_.UpdateBadge();
        if (result.new_skills is [var skill, ..])
        {
            new_slot_ = skill.slot;
            state_ = State.SkillDisp;
        }
        else
        {
            GoOn();
        }
    }

    private void Setup()
    {
        Ae[Layer.TextTrain].String = GameUtil.Text(STRENGTH_DISCIPLINE_VALUE, Card.Dicipline);
        Ae[Layer.TextPower].String = Card.CombatPower.ToComma();
        Ae[Layer.TextName].String = Card.Md.name;
        var next = Card.Dicipline + 1;
        Ae[Layer.TextMax].String = Card.IsDiciplineMdMax
            ? MasterData.TextSystem[STRENGTH_DISCIPLINE_MAX]
            : GameUtil.Text(STRENGTH_DISCIPLINE_NEXT_LV, MasterData.ExpChara.GetNextDisciplineLv(next), next);
        Ae[Layer.TextMax].Visible = Card.IsDiciplineMax;
        var is_enough = ShowMaterials();
        reason_ = Card.IsDiciplineMdMax ? STRENGTH_DISCIPLINE_MAX : Card.IsDiciplineMax ? STRENGTH_DISCIPLINE_MAX_ERROR : is_enough ? null : STRENGTH_DISCIPLINE_ITEM_ERROR;
        Ae[Layer.TrainButtonHold].Visible = reason_ != null;
        Ae[Layer.TrainBadge].Visible = reason_ == null;
    }

    /// <returns>The player holds all that the next stage asks for.</returns>
    private bool ShowMaterials()
    {
        var is_enough = true;
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Memo = "";
            if (FindMaterial(i) is not { } material)
            {
                cells_[i].ShowNothing();
            }
            else if (!cells_[i].ShowPrice(material.id, Card.NextDicipline!.Quantity(i)))
            {
                is_enough = false;
                cells_[i].Memo = material.IsGetEnable() ? MasterData.TextSystem[STRENGTH_ITEM_GET_ENABLE] : "";
            }
        }
        return is_enough;
    }
}
