using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using SkiaSharp;

namespace Content.Figures;

public enum Sex { M, F }
public enum Age { CHILD, YOUTH, ADULT, ELDER }
public enum TimeOfDay { DAY, TWILIGHT, NIGHT }
public enum Rarity { R, SR, SSR }
public enum Mood { CALM, SMILE, LAUGH, SERIOUS, BOLD, SURPRISED, SAD, SLY, JOY, ASLEEP, HURT, FAINT }

public sealed record Title(string ja, string en, string? kana = null);

/// <summary>Everything that the illustrator must know to draw a person; the texts are for writers, the rest for the pen.</summary>
public sealed record Look
{
    public required string weapon { get; init; }
    public required string hair_color { get; init; }
    public required string eye_color { get; init; }
    public required string main_color { get; init; }
    public required string accent_color { get; init; }
    /// <summary>Colour at the tips of the hair, when it changes.</summary>
    public string? tip_color { get; init; }
    public string third_color { get; init; } = "#F6EEDC";
    public string skin { get; init; } = "fair";
    public string eyes { get; init; } = "soft";
    public string pupil { get; init; } = "round";
    public string face { get; init; } = "oval";
    public Mood mood { get; init; } = Mood.CALM;
    public string fringe { get; init; } = "soft";
    public string back { get; init; } = "medium";
    public string top { get; init; } = "kimono";
    public string bottom { get; init; } = "hakama";
    public string over { get; init; } = "";
    public string sleeves { get; init; } = "wide";
    public string shoes { get; init; } = "sandals";
    public string pattern { get; init; } = "";
    public string? pattern_color { get; init; }
    public string lower_pattern { get; init; } = "";
    /// <summary>What is worn under a coat, when it is not of the main colour.</summary>
    public string? inner_color { get; init; }
    public string? lower_color { get; init; }
    public string? obi_color { get; init; }
    public string obi_pattern { get; init; } = "asanoha";
    public string? scarf_color { get; init; }
    public string? armour_color { get; init; }
    public string[] extras { get; init; } = [];
    public float stature { get; init; } = 1;

    public bool Has(string extra) => Array.IndexOf(extras, extra) >= 0;
}

public sealed record Card
{
    public int id { get; init; }
    public required Title title { get; init; }
    public Rarity rarity { get; init; }
    public string pose { get; init; } = "hold rest";
    public Mood? mood { get; init; }
    public string[] scene { get; init; } = [];
    /// <summary>Above 1 the picture comes nearer to the face.</summary>
    public float close { get; init; } = 1;
    /// <summary>What differs from the person's usual look: fields of Look.</summary>
    public JsonObject? look { get; init; }

    [JsonIgnore] public Character Character { get; internal set; } = null!;
}

public sealed record Character
{
    public int id { get; init; }
    public required Title name { get; init; }
    public Sex sex { get; init; }
    public Age age { get; init; }
    public TimeOfDay time { get; init; }
    /// <summary>Where in the battle's rows: FRONT, MIDDLE or REAR.</summary>
    public string position { get; init; } = "MIDDLE";
    /// <summary>Their word for "I", in Japanese.</summary>
    public string self { get; init; } = "";
    public required Look look { get; init; }
    /// <summary>What their own stories are about, as <see cref="Keepsake"/> draws it.</summary>
    public string keepsake { get; init; } = "";
    /// <summary>What their arms do while they only stand and talk.</summary>
    public string stands { get; init; } = "fold fold";
    public Card[] cards { get; init; } = [];
}

/// <summary>The characters of our world, as far as the illustrator needs to know them.</summary>
public static class Cast
{
    private static readonly JsonSerializerOptions OPTIONS = new() { Converters = { new JsonStringEnumConverter() } };

    public static Character[] Characters { get; } = Load("characters.json");
    public static IEnumerable<Card> Cards => Characters.SelectMany(c => c.cards);

    /// <summary>Also those who are met in one place only. Nobody can bind them: their card just tells what they wear.</summary>
    public static Card[] Everybody { get; } = [.. Cards, .. Load("hosts.json").SelectMany(c => c.cards)];

    private static Character[] Load(string name)
    {
        using var stream = typeof(Cast).Assembly.GetManifestResourceStream(name)
            ?? throw new InvalidOperationException($"{name} is not embedded in the content program");
        var all = JsonSerializer.Deserialize<Character[]>(stream, OPTIONS)!;
        foreach (var c in all)
            foreach (var card in c.cards) card.Character = card.look is { } changes ? c with { look = Dressed(c.look, changes) } : c;
        return all;
    }

    private static Look Dressed(Look usual, JsonObject changes)
    {
        var look = JsonSerializer.SerializeToNode(usual, OPTIONS)!.AsObject();
        foreach (var (field, value) in changes) look[field] = value?.DeepClone();
        return look.Deserialize<Look>(OPTIONS)!;
    }
}
