using QxUtil;
using Cell = AeId.BannarSheet;

/// <summary>The banner by which the missions of an event are chosen.</summary>
public sealed class MissionEventBannerListElement(MasterMissionSchedule.Items row) : ElementBase
{
    public override int MdId => row.id;

    public override bool Tap => Ready && Ae[Cell.Bannar].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        IconUtil.IconTaskSet(Ae[Cell.Bannar], Loader.Atlas.LoadAsync(MasterData.Icon[row.bunner].icon), false);
    }

    protected override void ShowSelect() => Ae[Cell.Chosen].Visible = Select;
}
