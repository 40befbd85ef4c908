using static AtlasId.TreasureHunt;
using Kind = Id.TREASURE_HUNT_CARD_TYPE;
using Layer = AeId.TreasureHuntCard;

/// <summary>One scene of a hunt's scroll: pale until the party comes, sealed when it has passed.</summary>
public sealed class HuntScene : IPart
{
    private const int SKIES = 3;

    private readonly Qx.Atlas atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.TreasureHunt);
    private readonly Qx.AePlayer ae_seal_;
    private string air_ = "Day";        // what stirs there while the party does

    public HuntScene()
    {
        Qx.Atlas[] atlases = [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)];
        Ae = Loader.AePlayer.LoadAsync(Id.Ae.TreasureHuntCard, atlases);
        ae_seal_ = Loader.AePlayer.LoadAsync(Id.Ae.TreasureHuntSuccess, atlases);
    }

    public Qx.AePlayer Ae { get; }

    public bool Ready => Qx.Loadable.AllReady(atlas_, Ae, ae_seal_);

    public void Init()
    {
        Ae[Layer.Stamp].AePlayer = ae_seal_;
        Ae.UpdatePos();
    }

    /// <summary>As it lies on the scroll before anybody was there.</summary>
    /// <param name="kind">What waits there, as far as it is known.</param>
    /// <param name="way">The part of the way that lies behind it, 0 to 1: the road leads from the day into the night.</param>
    public void Lay(Kind kind, float way)
    {
        Ae[Layer.Shore].Visible = Ae[Layer.ShoreWay].Visible = way == 0;
        ae_seal_.Stop();
        Reveal(kind, way);
        Ae.Play("Blank", "Blank");
    }

    public void Reveal(Kind kind, float way)
    {
        var sky = Math.Min(SKIES - 1, (int)(way * SKIES));
        Ae[Layer.Card].Texture = atlas_[PictureOf(kind, sky)];
        air_ = (kind, sky) switch { (Kind.DROP, _) or (_, 0) => "Day", (not Kind.TOTAL, 1) => "Dusk", _ => "Night" };
    }

    /// <param name="is_new">The party arrives before the player's eyes.</param>
    public void Enter(bool is_new) => Ae.Play(is_new ? "Paint" : air_, air_);

    /// <param name="step">How it went there.</param>
    /// <param name="is_new">It happens before the player's eyes.</param>
    public void Pass(Network.Api.CommonResultTreasureHuntCardData step, bool is_new)
    {
        Ae.Play("Loop", "Loop");
        var is_lucky = step.type == (int)Kind.DROP;
        ae_seal_.LoopCount = 0;
        ae_seal_.Play(is_new ? is_lucky ? "InGet" : "InSuccess" : is_lucky ? "LoopGet" : "LoopSuccess", is_lucky ? "LoopGet" : "LoopSuccess");
    }

    public void Delete()
    {
        Ae.Delete();
        ae_seal_.Delete();
    }

    private static int PictureOf(Kind kind, int sky) => (kind, sky) switch
    {
        (Kind.SEARCH, 0) => CardSearch,
        (Kind.SEARCH, 1) => CardSearch2,
        (Kind.SEARCH, _) => CardSearch3,
        (Kind.EXPLORE, 0) => CardNavi,
        (Kind.EXPLORE, 1) => CardNavi2,
        (Kind.EXPLORE, _) => CardNavi3,
        (Kind.COMBAT, 0) => CardFight,
        (Kind.COMBAT, 1) => CardFight2,
        (Kind.COMBAT, _) => CardFight3,
        (Kind.TOTAL, _) => CardBoss,
        (Kind.DROP, _) => CardLucky,
        _ => CardUnknown,
    };
}
