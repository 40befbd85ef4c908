/// <summary>Small pictures of the states that a unit is in, four at a time; more take turns.</summary>
public sealed class BattleEfficacyIcon
{
    public const int SLOTS = 4;

    private readonly (Id.EFFICACY_TYPE Kind, Qx.Atlas Atlas)[] icons_ =
    [
        .. MasterData.EfficacyType.Values.Where(static row => row.icon >= 0 && MasterData.Icon.ContainsKey(row.icon))
            .Select(static row => ((Id.EFFICACY_TYPE)row.id, Loader.Atlas.LoadAsync(MasterData.Icon[row.icon].icon))),
    ];

    /// <summary>Whose turn it is.</summary>
    public struct Pages
    {
        public float Time;
        public int Page;
    }

    /// <param name="first">The first of four layers in a row.</param>
    public void Show(BattleUnit unit, bool visible, Qx.AePlayer ae, int first, ref Pages pages)
    {
        for (var slot = 0; slot < SLOTS; slot++)
        {
            ae[first + slot].Texture = null;
        }
        if (!visible || unit.IsDead)
        {
            return;
        }
        var (buffs, rules, working) = (unit.ActiveBuffMgr, unit.Battle, 0);
        for (var i = 0; i < icons_.Length; i++)
        {
            working += buffs.IsWorking(icons_[i].Kind) ? 1 : 0;
        }
        if (working < SLOTS)
        {
            pages = new Pages { Time = rules.Constants.BuffDispSwitchTime };        // what is one too many is shown at once
        }
        else if ((pages.Time += rules.Timer.TimeDeltaUI) > rules.Constants.BuffDispSwitchTime)
        {
            pages = new Pages { Page = (pages.Page + 1) % ((working - 1) / SLOTS + 1) };
        }
        var place = -SLOTS * pages.Page;
        for (var i = 0; i < icons_.Length && place < SLOTS; i++)
        {
            if (!buffs.IsWorking(icons_[i].Kind))
            {
                continue;
            }
            if (place >= 0 && icons_[i].Atlas is { Ready: true, Length: > 0 } atlas)
            {
                ae[first + place].Texture = atlas[0];
            }
            place++;
        }
    }
}
