using QxUtil;
using static Network.Api;
using Cell = AeId.MiyoruStateCell;
using Name = AeId.MiyoruSelectCell;
using Screen = AeId.MiyoruStateUp;

/// <summary>What the shrine has given: for a sky or a person, a string of paper strips for each statistic.</summary>
public sealed class UIKinomaruPossibility : UITitledList
{
    private const float GAP = 30;       // between the skies and the people
    private const int SKIES = 3;

    private AeScrollArea scroll_area_ = null!;
    private Qx.AePlayer[] ae_select_ = [];
    private SelectValue[] select_value_ = [];

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.MiyoruMission);
        ae_ = Part(Id.Ae.MiyoruStateUp);
        ae_title_ = TitlePart(Id.Ae.MiyoruStateTitle, AeId.MiyoruStateTitle.BackButton);
        select_value_ =
        [
            .. Enumerable.Range(1, SKIES).Select(static time => new SelectValue(KinomaruStatusType.ATTRIBUTE, time)),
            .. MasterData.KinomaruRandom.GetCharaIdList().Select(static chara => new SelectValue(KinomaruStatusType.CHARA, chara)),
        ];
        ae_select_ = Array.ConvertAll(select_value_, _ => Part(Id.Ae.MiyoruSelectCell));
        scroll_area_ = List<AeScrollArea>("KinomaruPossibilityArea");
        scroll_ = List<AeScrollView>("KinomaruStatusList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, Screen.StateMask, Screen.ScrollBarArea, Screen.StateCell, Id.Ae.MiyoruStateCell, [atlas_]);
        scroll_area_.Init(ae_, Screen.SelectMask);
        scroll_area_.ScrollBarVisible(false);
        scroll_area_.Clear();
        var size = ae_[Screen.SelectCell1];
        foreach (var (i, ae) in ae_select_.Index())
        {
            ae[Name.TextName].String = select_value_[i].Name;
            scroll_area_.Add(ae, size.W, size.H, i == SKIES - 1 ? GAP : 0);
        }
    }

    public override void DispIn()
    {
        base.DispIn();
        Array.ForEach(ae_select_, static ae => ae.Play());
        scroll_area_.ResetScrollPosition();
        Choose(0);
    }

    protected override void UpdateUI()
    {
        scroll_area_.ShowArrows(ae_[Screen.ArrowU], ae_[Screen.ArrowB]);
        if (scroll_area_.FindTap(Name.SelectButton) is { } chosen)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Choose(Array.IndexOf(ae_select_, chosen.Ae));
        }
    }

    private void Choose(int chosen)
    {
        for (var i = 0; i < ae_select_.Length; i++)
        {
            ae_select_[i][Name.SelectButton].Texture = atlas_[i == chosen ? AtlasId.MiyoruMission.BtnSelectAct : AtlasId.MiyoruMission.BtnSelect];
        }
        var (type, id) = select_value_[chosen];
        var status = UserData.Kinomaru.GetStatus(type, id);
        Fill(MasterKinomaruStatusUp.COLUMN.Select((column, i) => new StatusElement(
            MasterData.KinomaruStatusUp.GetStatusText(column), MasterData.KinomaruStatusMax.GetStatus((int)type, i) is > 0 and var most ? status.GetStatus(i) / most : 0)));
    }

    /// <summary>A sky or a person.</summary>
    private readonly record struct SelectValue(KinomaruStatusType Type, int ID)
    {
        public string Name => Type == KinomaruStatusType.ATTRIBUTE ? GameUtil.GetTimeText((Id.TIME)ID) : MasterData.Chara[ID].name;
    }

    private sealed class StatusElement(string name, float percent) : ElementBase
    {
        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            if (Ae[Cell.StateBarGauge] is not AeLayerGauge gauge)
            {
                Ae[Cell.StateBarGauge] = gauge = new AeLayerGauge(Ae[Cell.StateBarGauge]);
            }
            gauge.Rate = percent;
            Ae[Cell.TextState].String = name;
            Ae[Cell.TextNum].String = percent.ToPercent(true);
        }
    }
}
