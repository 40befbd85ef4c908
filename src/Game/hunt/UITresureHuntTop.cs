using System.Globalization;
using QxUtil;
using static Id.SYSTEM_TEXT;
using Roll = AeId.TreasureAreaCell;
using Screen = AeId.TreasureTop;

/// <summary>Treasure hunts: rolled scrolls on a shelf, and the chosen one open beside them.</summary>
public sealed class UITresureHuntTop : UITitledList
{
    private static readonly int[] MAIN_POS = [Screen.RewardMain1, Screen.RewardMain2, Screen.RewardMain3, Screen.RewardMain4, Screen.RewardMain5];
    private static readonly int[] DROP_POS = [Screen.RewardDrop1, Screen.RewardDrop2, Screen.RewardDrop3, Screen.RewardDrop4, Screen.RewardDrop5];

    private RewardIcons main_ = null!;
    private RewardIcons drop_ = null!;

    protected override Id.FLAGS? Guide => Id.FLAGS.TUTORIAL_TREASURE;

    private static TreasureData Treasure => UserData.Treasure;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.TreasureHunt);
        ae_ = Part(Id.Ae.TreasureTop);
        ae_title_ = TitlePart(Id.Ae.TreasureTitle, AeId.TreasureTitle.TreasureTitle_);
        main_ = Own(new RewardIcons(Id.Ae.IconItem160, MAIN_POS.Length));
        drop_ = Own(new RewardIcons(Id.Ae.IconItem160, DROP_POS.Length));
        scroll_ = List<AeScrollView>("TreasureStageList");
    }

    public override void Init()
    {
        main_.Init(ae_, MAIN_POS);
        drop_.Init(ae_, DROP_POS);
        scroll_.Init(ae_, Screen.ScrollArea, Screen.ScrollBarArea, Screen.ListSize, Id.Ae.TreasureAreaCell, [atlas_], (Id.Ae.IconItem096, Borrow(Id.Atlas.Icon)));
    }

    public override void DispIn()
    {
        base.DispIn();
        ShowHunt(null);
        CallApi.ApiGetTreasureHuntList(Setup);
    }

    protected override void UpdateUI()
    {
        if (ae_[Screen.HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (ae_[Screen.NextButton].Tap)
        {
            Go(Home.SubScene.TreasureLeaderSelect);
        }
        else if (scroll_.FindTap() is TreasureElement { Md: var hunt } entry)
        {
            if (entry.Lock)
            {
                Refuse(GetLockText(hunt));
                return;
            }
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Choose(hunt.id);
        }
        else if (!main_.Explain())
        {
            drop_.Explain();
        }
    }

    /// <summary>The hardest first. The last choice counts while it is open, else the hardest that is, and the easiest if none is.</summary>
    private void Setup()
    {
        TreasureElement[] hunts = [.. MasterData.TreasureHunt.Values.OrderByDescending(static hunt => hunt.power).Select(static hunt => new TreasureElement(hunt))];
        var index = Array.FindIndex(hunts, static hunt => hunt.MdId == Treasure.SelectStageId && !hunt.Lock);
        index = index < 0 ? Array.FindIndex(hunts, static hunt => !hunt.Lock) : index;
        index = index < 0 ? hunts.Length - 1 : index;
        Fill(hunts, index, center: true);
        if (index >= 0)
        {
            Choose(hunts[index].MdId);
        }
    }

    private void Choose(int id)
    {
        Treasure.SelectStageId = id;
        foreach (var entry in scroll_.ElmList)
        {
            entry.Select = entry.MdId == id;
        }
        ShowHunt(MasterData.TreasureHunt[id]);
    }

    private void ShowHunt(MasterTreasureHunt.Items? hunt)
    {
        ae_[Screen.NextButton].Visible = ae_[Screen.Painting].Visible = hunt != null;
        ae_[Screen.TextArea].String = hunt?.name ?? "";
        ae_[Screen.TextCard].String = hunt == null ? "" : GameUtil.Text(TREASURE_CARD_NUM, hunt.CardNum);
        ae_[Screen.TextTime].String = hunt == null ? "" : TimeText(hunt);
        ae_[Screen.TextTarget].String = hunt?.power.ToComma() ?? "";
        var power = UserData.Player.TotalCombatPower;
        ae_[Screen.TextPower].String = GameUtil.Amount(power, power < hunt?.power);
        main_.Show(Rewards(hunt?.MainReward));
        drop_.Show(Rewards(hunt?.DropReward));
        if (hunt != null)
        {
            IconUtil.IconTaskSet(ae_[Screen.Painting], Loader.Atlas.LoadAsync(hunt.bg), false);
        }
    }

    internal static string TimeText(MasterTreasureHunt.Items hunt) => string.Create(CultureInfo.InvariantCulture, $"{hunt.TimeMinutes / 60}:{hunt.TimeMinutes % 60:00}");

    private static IEnumerable<(Id.ITEM_TYPES, int, int)> Rewards(List<MasterTreasureHunt.Reward>? rewards)
        => (rewards ?? []).Select(static reward => ((Id.ITEM_TYPES)reward.Type, reward.Id, -1));

    private static string GetLockText(MasterTreasureHunt.Items hunt)
    {
        if (MasterData.Quest.Find(hunt.before_quest) is { } quest && !UserData.Quest.IsClear(quest.id))
        {
            return StringFormat.Format(MasterData.TextSystem[UNLOCK_TEXT], MasterData.QuestArea[quest.area].name, quest.mission_title, GameUtil.GetDifficulty(quest.difficulty));
        }
        return StringFormat.Format(MasterData.TextSystem[UNLOCK_TREASURE_TEXT], MasterData.TreasureHunt.Find(hunt.before_treasure)?.name ?? "");
    }

    private sealed class TreasureElement(MasterTreasureHunt.Items hunt) : ElementBase
    {
        public MasterTreasureHunt.Items Md => hunt;

        public override int MdId => hunt.id;

        public bool Lock => Treasure[hunt.id] == Network.ApiGetTreasureHuntList.TreasureHuntState.DISABLED;

        public override bool Tap => Ready && Ae[Roll.AreaButton].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Roll.TextArea].String = hunt.name;
            Ae[Roll.TextCard].String = GameUtil.Text(TREASURE_CARD_NUM, hunt.CardNum);
            Ae[Roll.Lock].Visible = Lock;
            ((Qx.AeLayerButton)Ae[Roll.AreaButton]).TexTap = Atlas![Lock ? AtlasId.TreasureHunt.BtnArea : AtlasId.TreasureHunt.BtnAreaOn];
            var (ae_icon, main) = (ae_elm.ChildAe![0], hunt.MainReward[0]);
            Ae[Roll.Icon].AePlayer = ae_icon;
            ae_icon.Play();
            IconUtil.SetRewardIcon(ae_icon, ae_elm.ChildAtlas![0], main.Type, main.Id, main.Quantity);
        }

        protected override void ShowSelect() => Ae[Roll.AreaButton].Texture = Atlas![Select ? AtlasId.TreasureHunt.BtnAreaAct : AtlasId.TreasureHunt.BtnArea];
    }
}
