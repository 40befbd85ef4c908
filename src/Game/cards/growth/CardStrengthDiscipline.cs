using QxUtil;
using static Id.SYSTEM_TEXT;
using Layer = AeId.ReinforceCardTrain;

/// <summary>Trains a card to its next stage of discipline, for up to five materials at once. Some stages teach it a skill.</summary>
public sealed class CardStrengthDiscipline(ReplaceableObject r_spine, StatusUpText stats_text, UICardStrength parent)
    : CardStrengthBase(Id.Ae.ReinforceCardTrain, r_spine, stats_text, parent)
{
    private static readonly int[] ICON = [Layer.Item1, Layer.Item2, Layer.Item3, Layer.Item4, Layer.Item5];

    private static readonly string[] PLACES = ["Two", "Two", "Two", "Three", "Four", "Five"];        // by the number of materials

    private static int select_index_;       // the material last asked for; the hub may be built anew meanwhile

    private ItemCell[] cells_ = [];
    private GainFlash flash_ = null!;
    private bool is_dialog_open_;
    private Id.SYSTEM_TEXT? reason_;        // why the next stage can't be reached
    private int new_slot_;      // of the skill that the card has just learned, until its gains have been told

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_CARD_DISCIPLINE;

    protected override int CombatLayer => Layer.TextPower;

    protected override int FigureLayer => Layer.CharaArea;

    protected override int SpineLayer => Layer.SpineSize;

    protected override int IconLayer => Layer.Card;

    protected override int FrameLayer => Layer.Frame;

    public override void Load()
    {
        base.Load();
        cells_ = Array.ConvertAll(ICON, _ => Own(new ItemCell()));
        flash_ = Own(new GainFlash());
    }

    public override void Init()
    {
        for (var i = 0; i < cells_.Length; i++)
        {
            cells_[i].Init(ae_, ICON[i]);
        }
    }

    public override void Start(CardData card)
    {
        base.Start(card);
        new_slot_ = 0;
        is_dialog_open_ = UserData.Card.DialogOpenDicipline && Home.LastSubScene == Home.SubScene.None;
        UserData.Card.DialogOpenDicipline = false;
        Setup();
    }

    public override void End()
    {
        base.End();
        flash_.Stop();
    }

    public override void Disp() => flash_.Disp();

    protected override void UpdateUI()
    {
        if (new_slot_ > 0)
        {
            TellSkill();
        }
        else if (is_dialog_open_)
        {
            is_dialog_open_ = false;
            ShowPlaces();
        }
        else if (ae_[Layer.TrainButton].Tap)
        {
            Train();
        }
        else if (ae_.FindTap(ICON) is >= 0 and var index && FindMaterial(index) != null)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            select_index_ = index;
            ShowPlaces();
        }
    }

    private void TellSkill()
    {
        if (AwaitGains())
        {
            var slot = new_slot_;
            new_slot_ = 0;
            _ = new DialogPleasure(DialogPleasure.Type.Skill, () => _ = new DialogSkillGet(Card, slot, null));
        }
    }

    /// <summary>Where to get a material. Who leaves for one of the places finds the window again on the way back.</summary>
    private void ShowPlaces()
    {
        if (FindMaterial(select_index_) is not { } material)
        {
            return;
        }
        _ = new DialogItemShortcutDialog(material, static () =>
        {
            UICardStrength.StartMode = UICardStrength.Mode.Discipline;
            UserData.Card.DialogOpenDicipline = true;
        }, null, Card.NextDicipline!.Quantity(select_index_));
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
        flash_.Start(ae_[Layer.Card]);
        parent_.UpdateBadge();
        new_slot_ = result.new_skills is [var skill, ..] ? skill.slot : 0;
    }

    private void Setup()
    {
        ae_.Play(Card.IsDiciplineMdMax ? "Highest" : PLACES[Enumerable.Range(0, ICON.Length).Count(i => FindMaterial(i) != null)], null);
        ae_[Layer.TextTrain].String = GameUtil.Text(STRENGTH_DISCIPLINE_VALUE, Card.Dicipline);
        ae_[Layer.TextPower].String = Card.CombatPower.ToComma();
        ae_[Layer.TextName].String = Card.Md.name;
        var next = Card.Dicipline + 1;
        ae_[Layer.TextMax].String = Card.IsDiciplineMdMax
            ? MasterData.TextSystem[STRENGTH_DISCIPLINE_MAX]
            : GameUtil.Text(STRENGTH_DISCIPLINE_NEXT_LV, MasterData.ExpChara.GetNextDisciplineLv(next), next);
        ae_[Layer.TextMax].Visible = Card.IsDiciplineMax;
        var is_enough = ShowMaterials();
        reason_ = Card.IsDiciplineMdMax ? STRENGTH_DISCIPLINE_MAX : Card.IsDiciplineMax ? STRENGTH_DISCIPLINE_MAX_ERROR : is_enough ? null : STRENGTH_DISCIPLINE_ITEM_ERROR;
        ae_[Layer.TrainButtonHold].Visible = reason_ != null;
        ae_[Layer.TrainBadge].Visible = reason_ == null;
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
