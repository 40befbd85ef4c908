using QxUtil;
using static AeId.Name;
using static AtlasId.Name;
using static Id.SYSTEM_TEXT;
using Sheet = AeId.NameSheet;

/// <summary>Puts the player's title together: two parts and what joins them, each from the titles that the player has earned.</summary>
public sealed class UIUserTitle : UITitledList
{
    private const int JOINT = 1;

    private static readonly (int Plate, int Text, int Free, int Plain, int Chosen)[] SLOTS =
    [
        (NamePlateA1, TextPlateA1, FreeA1, NamePlateA, NamePlateAAct),
        (AeId.Name.NamePlateB, TextPlateB, FreeB, AtlasId.Name.NamePlateB, NamePlateBAct),
        (NamePlateA2, TextPlateA2, FreeA2, NamePlateA, NamePlateAAct),
    ];

    private int select_tab_;
    private int[] title_ids_ = [0, 0, 0];       // by slot; 0 leaves it empty

    private static UserTitleDataList Titles => UserData.Title;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Name);
        ae_ = Part(Id.Ae.Name);
        ae_title_ = TitlePart(Id.Ae.NameTitle, AeId.NameTitle.BackButton);
        scroll_ = List<AeScrollView>("UserTitleList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, Namepos, Id.Ae.NameSheet, [atlas_]);
        ae_[TextTerms].String = MasterData.TextSystem[NAME_TITLE_CONDITION];
    }

    public override void DispIn()
    {
        base.DispIn();
        (select_tab_, title_ids_) = (0, [.. UserData.Player.UserTitleArray]);
        Setup();
    }

    /// <summary>Whoever was here has seen the new ones.</summary>
    public override void DispOut()
    {
        base.DispOut();
        Titles.NewFlagDown(null);
    }

    protected override void UpdateUI()
    {
        if (ae_[DecisionButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Decide();
        }
        else if (ae_[SortButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogUserTitleSort(Setup, null);
        }
        else if (ae_.FindTap(SLOTS, static slot => slot.Plate) is >= 0 and var tapped)
        {
            if (tapped != select_tab_)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                select_tab_ = tapped;
                Setup();
            }
        }
        else if (scroll_.FindTap() is UserTitleElement cell)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Choose(cell);
        }
    }

    private void Setup()
    {
        var sort = SortUtil.GetData(SortUtil.eList.NameTitleList);
        ae_[TextSort].String = $"{SortUtil.GetSortText(sort.SortType)} {SortUtil.GetOrderText(sort.OrderType)}";
        ae_[TextTermsDetail].String = "";
        ShowSlots();
        var type = select_tab_ == JOINT ? Id.TITLE_TYPES.CONNECT : Id.TITLE_TYPES.TEXT;
        var fitting = Titles.Values.Where(title => title.Md.type == type).ToList();
        var owned = Sort(fitting.Where(static title => title.IsHave), sort);
        var open = fitting.Where(static title => !title.IsHave && title.Md.IsActive).OrderBy(static title => title.Id);
        scroll_.Fill([new UserTitleElement(null), .. owned.Concat(open).Select(static title => new UserTitleElement(title))]);
    }

    /// <summary>By the time they were earned, ascending means the latest first.</summary>
    private static IEnumerable<UserTitleData> Sort(IEnumerable<UserTitleData> titles, SortUtil.SortData sort)
        => (sort.SortType == SortUtil.eSortType.Name, sort.OrderType == SortUtil.eOrderType.Ascending) switch
        {
            (true, true) => titles.OrderBy(static title => title.Md.hira, SortUtil.HiraCompare),
            (true, false) => titles.OrderByDescending(static title => title.Md.hira, SortUtil.HiraCompare),
            (false, true) => titles.OrderByDescending(static title => title.UID),
            (false, false) => titles.OrderBy(static title => title.UID),
        };

    private void ShowSlots()
    {
        for (var i = 0; i < SLOTS.Length; i++)
        {
            var is_free = !MasterData.Titles.ContainsKey(title_ids_[i]);
            ae_[SLOTS[i].Text].String = is_free ? "" : MasterData.Titles[title_ids_[i]].name;
            ae_[SLOTS[i].Free].Visible = is_free;
            ae_[SLOTS[i].Plate].Texture = atlas_[i == select_tab_ ? SLOTS[i].Chosen : SLOTS[i].Plain];
        }
    }

    private void Choose(UserTitleElement cell)
    {
        foreach (var other in scroll_.ElmList)
        {
            other.Select = other == cell;
        }
        if (cell.Data is not { IsHave: false })
        {
            title_ids_[select_tab_] = cell.Data?.Id ?? 0;
        }
        ae_[TextTermsDetail].String = cell.Data?.Md.cond_text ?? "";
        ShowSlots();
    }

    private void Decide() => WebUtility.Connect(new Network.ApiTitleChange(title_ids_[0], title_ids_[1], title_ids_[2]), _ =>
    {
        title_ids_.CopyTo(UserData.Player.UserTitleArray, 0);
        if (UserData.Flags[Id.FLAGS.TUTORIAL_MISSION_TITLE])
        {
            Qx.SceneManager.BaseScene.Back();
        }
        else
        {
            UserData.Flags.Complete((int)Id.FLAGS.TUTORIAL_MISSION_TITLE, static () => Qx.SceneManager.BaseScene.Back());
        }
    });

    /// <summary>A title, or nothing. What was not earned yet doesn't tell its name.</summary>
    private sealed class UserTitleElement(UserTitleData? title) : ElementBase
    {
        public UserTitleData? Data => title;

        public override bool Tap => Ready && Ae[Sheet.SortNameButton].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            Ae[Sheet.TextName].String = title == null ? MasterData.TextSystem[NAME_TITLE_EMPTY] : title.IsHave ? title.Md.name : MasterData.TextSystem[NAME_TITLE_QUESTION];
            Ae[Sheet.New].Visible = title is { IsHave: true, IsNew: true };
        }

        protected override void ShowSelect() => Ae[Sheet.SortNameButton].Texture = Atlas![Select ? SortNameAct : title is { IsHave: false } ? SortNameHold : SortName];
    }
}
