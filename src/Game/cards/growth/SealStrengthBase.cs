/// <summary>A page of the seal growth screen: shows the seal's picture and takes one kind of step with it.</summary>
/// <param name="ae">The page's animation.</param>
/// <param name="status">The screen's floating texts.</param>
/// <param name="parent">The screen.</param>
public abstract class SealStrengthBase(Id.Ae ae, StatusUpText status, UISealStrength parent) : StrengthBase<SealData>(ae, status)
{
    public SealData Seal { get; protected set; } = null!;       // Start sets it

    protected UISealStrength parent_ => parent;

    public override void Start(SealData seal)
    {
        base.Start(seal);
        ae_.Play("Loop", null);
        Seal = seal;
        IconUtil.IconTaskSet(ae_[IconLayer], Loader.Atlas.LoadAsync(seal.Md.Icon), false);
    }

    /// <summary>A step was taken: the seal is pressed anew.</summary>
    protected void Press()
    {
        Chime();
        ae_.Play("Press", "Loop");
    }

    protected static int DiffStatus(CardStatus stats, SealData before, SealData after) => Math.Max(0, Value(stats, after) - Value(stats, before));

    /// <summary>Tells what the step from one state of the seal to the other has gained.</summary>
    /// <param name="before">The one state.</param>
    /// <param name="after">The other.</param>
    protected void StatusUpText_Start(SealData before, SealData after)
    {
        FloatCombat(after.SubCombatPower - before.SubCombatPower);
        var place = ae_[IconLayer];
        FloatStats(status => DiffStatus(status, before, after), place.X + place.W / 2, place.Y + place.H / 2);
    }

    private static int Value(CardStatus stats, SealData seal) => stats switch
    {
        CardStatus.Combat => seal.SubCombatPower,
        CardStatus.Hp => seal.DispSubHp,
        CardStatus.Atk => seal.DispSubAtk,
        CardStatus.SkillAtk => seal.DispSubSkillAtk,
        CardStatus.Def => seal.DispSubDef,
        CardStatus.SkillDef => seal.DispSubSkillDef,
        _ => 0,
    };
}
