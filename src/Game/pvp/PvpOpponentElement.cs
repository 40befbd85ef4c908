using QxUtil;
using static AeId.PvPHistorySheet;

/// <summary>An opponent on one line of a list.</summary>
public abstract class PvpOpponentElement(PvpTeamData team) : ElementBase
{
    private static readonly int[] SLOT_LAYER = [SubIconpos1, SubIconpos2, SubIconpos3, SubIconpos4, SubIconpos5];

    private static readonly int[] DISC_LAYER = [First, Second, Third];

    public PvpTeamData Team { get; } = team;

    /// <summary>In the ranking; 0 elsewhere. The first three have a disc below it and a golden line.</summary>
    protected virtual int Place => 0;

    /// <summary>A list of such lines: each has the icons of the home card and of five slots.</summary>
    public static void Init(AeScrollView list, Qx.AePlayer ae, int area, int bar, int cell, Qx.Atlas atlas, Qx.Atlas atlas_icon)
    {
        var small = (Id.Ae.IconChara096, atlas_icon);
        list.Init(ae, area, bar, cell, Id.Ae.PvPHistorySheet, [atlas, Loader.Atlas.LoadAsync(Id.Atlas.Com)], (Id.Ae.IconChara192, atlas_icon), small, small, small, small, small);
    }

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        PvpSheet.SetTexts(Ae, TextUserName1, TextName1, TextUserLv1, TextPower1, Team);
        for (var i = 0; i < DISC_LAYER.Length; i++)
        {
            Ae[DISC_LAYER[i]].Visible = Place == i + 1;
        }
        Ae[Gilt].Visible = Place > 0 && Place <= DISC_LAYER.Length;
        Ae[TextPlace].String = Place > 0 ? GameUtil.Text(Id.SYSTEM_TEXT.PVP_RANK, Place) : "";
        PvpSheet.SetIcons(Ae, MainIconpos1, SLOT_LAYER, ae_elm.ChildAe, ae_elm.ChildAtlas![0], Team);
    }
}
