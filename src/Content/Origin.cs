using System.IO.Enumeration;
using System.Security.Cryptography;
using System.Text.Json;
using Content.Figures;
using Content.Style;

namespace Content;

/// <summary>
/// What pieces are made from, as texts that change with it: a piece is made again when its text is another. Of a folder's code everything
/// counts but the files named as foreign, so that a new file is never forgotten.
/// </summary>
internal static class Origin
{
    private const string FOREIGN = "Blot* Living* Motion* Parts* Sheet* Speaker* ";
    private const string SCENES = "Scene* ";

    /// <summary>How pictures become an atlas.</summary>
    private static readonly string packing_ = Files("../Game/framework/drawing/AtlasWriter.cs", "../Game/framework/drawing/AtlasFile.cs", "../Game/framework/files/PackedStream.cs", "layout/AtlasPlan.cs", "layout/Atlases.cs", "style/Dxt.cs", "Gallery.cs", "CardPainting.cs");

    private static readonly string people_ = Code("figures", FOREIGN + SCENES);
    private static readonly string paintings_ = Code("figures", FOREIGN);
    private static readonly string figures_ = Code("figures", SCENES + "Sheet* Speaker* Blot*");
    private static readonly string speakers_ = Code("figures", SCENES + "Sheet* Blot*");
    private static readonly string everybody_ = people_ + Code("figures", SCENES + "Sheet*") + Files("Portraits.cs", "world/blots.json") + string.Concat(Cast.Cards.Select(Person));

    /// <summary>Buttons, windows, icons, places.</summary>
    public static readonly string Kit = Code("style", "Dxt* Kitsheet* Letterbox* Particle*") + packing_ + Brush.Fonts;

    /// <summary>The same with faces between them.</summary>
    public static readonly string KitWithPeople = Kit + everybody_;

    public static readonly string Illustrations = Kit + Files("Illustration.cs", "Portraits.cs");

    public static readonly string Things = Files("stories/Thing.cs", "figures/Living.cs", "figures/Motion.cs");

    /// <summary>How figures, places and effects are packed.</summary>
    public static readonly string Templates = Files("../Engine/assets/AssetFile.cs");

    public static readonly string CutIns = Files("CutIn.cs", "style/Brush.cs");

    public static readonly string Letterbox = Files("style/Letterbox.cs", "style/Palette.cs");

    public static readonly string ParticlePictures = Files("style/ParticlePicture.cs");

    public static readonly string Particles = Files("style/Particles.cs", "style/ParticleForms.cs", "style/ParticlesOfBattle.cs", "style/Palette.cs", "../Engine/particles/ParticleData.cs");

    public static readonly string Places = Code("battle") + Particles;

    public static readonly string Sounds = Code("sound", "SoundTable*");

    /// <summary>They are kept decoded.</summary>
    public static readonly string Effects = Sounds + Files("../Engine/sound/AudioClip.cs");

    public static readonly string Creatures = Code("figures", SCENES + "Arms* Body* Hair* Head* Parts* Sheet* Speaker* Weapon*") + Files("Portraits.cs", "world/blots.json");

    public static string Painting(Card card) => paintings_ + packing_ + Data(card);

    public static string Portrait(Card card) => people_ + packing_ + Person(card);

    public static string Fighter(Card card) => figures_ + Person(card);

    public static string Speaker(Card card) => speakers_ + Person(card) + card.Character.keepsake + card.Character.stands;

    public static string Files(params ReadOnlySpan<string> paths)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var path in paths)
        {
            hash.AppendData(File.ReadAllBytes(Repository.Source(path)));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    private static string Code(string folder, string foreign = "")
    {
        var patterns = foreign.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var names = Directory.GetFiles(Repository.Source(folder), "*.cs").Select(path => Path.GetFileName(path)).Order(StringComparer.Ordinal);
        return Files([.. names.Where(name => !Array.Exists(patterns, pattern => FileSystemName.MatchesSimpleExpression(pattern, name))).Select(name => $"{folder}/{name}")]);
    }

    /// <summary>Where somebody stands on the card does not change the face.</summary>
    private static string Person(Card card) => Data(card with { scene = [], close = 1 });

    /// <summary>What matters only in stories is left out.</summary>
    private static string Data(Card card) => JsonSerializer.Serialize(card) + JsonSerializer.Serialize(card.Character with { cards = [], keepsake = "", stands = "" });
}
