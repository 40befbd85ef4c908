using QxUtil;
using static AeId.FormDialogOsusume;
using static AtlasId.Formation;

/// <summary>Asks how a team should be filled. The local save keeps the answer, <see cref="TeamRecommendation"/> follows it.</summary>
public sealed class UITeamRecommend : DialogBase
{
    private static readonly ToggleButton[] TIMES =
    [
        new(DayTypeButton, (int)Id.TIME.DAYTIME, nameof(SwtElmtDay)),
        new(TwilightTypeButton, (int)Id.TIME.EVENING, nameof(SwtElmtTwilt)),
        new(NightTypeButton, (int)Id.TIME.NIGHT, nameof(SwtElmtNight)),
    ];

    private static readonly ToggleButton ALL = new(SelectAllButton, 0, nameof(SwtSelectAll));
    private static readonly ToggleButton SUB = new(SelectSubButton, 0, nameof(SwtSelectSub));

    private int select_time_;
    private bool sub_only_;

    public UITeamRecommend(Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        atlas_ = Borrow(Id.Atlas.Formation);
        ae_ = Part(Id.Ae.FormDialogOsusume);
    }

    protected override bool Black => true;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TEAM_RECOMMEND_TITLE];
        ae_[AeId.FormDialogOsusume.TextType].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TEAM_RECOMMEND_TYPE];
        ae_[TextSlot].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TEAM_RECOMMEND_SLOT];
        (select_time_, sub_only_) = (SaveLoad.Data.Recommend.SelectTime, SaveLoad.Data.Recommend.SubOnly);
        Light();
    }

    protected override void UpdateUI()
    {
        if (ae_[ButtonOk].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            (SaveLoad.Data.Recommend.SelectTime, SaveLoad.Data.Recommend.SubOnly) = (select_time_, sub_only_);
            SaveLoad.Save();
            Close(false);
        }
        else if (ae_[ButtonCancel].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_[SelectAllButton].Tap || ae_[SelectSubButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            sub_only_ = ae_[SelectSubButton].Tap;
            Light();
        }
        else if (ae_.FindTap(TIMES, static time => time.Layer) is >= 0 and var time)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            select_time_ ^= 1 << TIMES[time].Value;
            Light();
        }
    }

    private void Light()
    {
        ALL.Light(ae_, atlas_, !sub_only_);
        SUB.Light(ae_, atlas_, sub_only_);
        foreach (var time in TIMES)
        {
            time.Light(ae_, atlas_, (select_time_ >> time.Value & 1) != 0);
        }
    }
}
