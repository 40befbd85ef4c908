using Content.Figures;
using Content.Style;
using SkiaSharp;
using Look = Content.Style.Look;

namespace Content;

/// <summary>Looks that show people and creatures: faces of foes, stickers and the guests on banners.</summary>
public static class Portraits
{
    /// <summary>Which creature plays which foe of the master data.</summary>
    public static readonly IReadOnlyDictionary<string, string> Foes = new Dictionary<string, string>
    {
        ["Blot"] = "wisp",
        ["BlotKite"] = "umbrella",
        ["BlotCrab"] = "crab",
        ["BlotLantern"] = "lantern",
        ["BlotMask"] = "mask",
        ["BlotCrow"] = "crow",
        ["BlotSnow"] = "frog",
        ["BlotOwl"] = "moth",
        ["BlotStar"] = "kettle",
        ["BossFerry"] = "carp",
        ["BossHeron"] = "crow",
        ["BossMarket"] = "kettle",
        ["BossFox"] = "fox",
        ["BossBear"] = "boar",
        ["BossObservatory"] = "moth",
        ["BossBlank"] = "dragon",
    };

    public static bool Shows(Look look) => look.Kind is "person" or "bust" or "foe" or "sticker" or "banner";

    /// <summary>What a foe of the master data looks like.</summary>
    public static Blot Creature(string foe) => Blot.All.First(blot => blot.shape == Foes[foe]);

    /// <summary>The foe's key is the look's icon.</summary>
    public static void Foe(SKCanvas canvas, Look look, SKRect area)
    {
        var blot = Creature(look.Icon);
        blot.DrawIcon(canvas, area.Width);
        if (look.Icon.StartsWith("Boss", StringComparison.Ordinal))
        {
            using var around = new SKPath();
            around.AddRect(area);
            Brush.Line(canvas, around, Palette.Red, area.Width * 0.05f);
        }
    }

    /// <summary>Somebody says something; the tone is "card id:mood".</summary>
    public static void Sticker(SKCanvas canvas, Look look, SKRect area)
    {
        using var layer = new SKBitmap((int)area.Width, (int)area.Height);
        using (var inner = new SKCanvas(layer))
        {
            inner.ClipRect(area);
            inner.Translate(0, -area.Height * 0.04f);
            Figure.DrawBust(CardOf(look), inner, new SKSize(area.Width, area.Height * 1.1f), MoodOf(look));
        }
        // cut out of white paper
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn) };
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 16);
            canvas.DrawBitmap(layer, cos * 5, sin * 5, paint);
        }
        canvas.DrawBitmap(layer, 0, 0);
        Brush.Write(canvas, look.Text, area.MidX, area.Bottom - area.Height * 0.12f, area.Height * 0.2f, Palette.Red, Brush.Letters.STRONG, area.Width * 0.92f, edge: SKColors.White, edge_width: 6);
    }

    /// <summary>The whole person, or in the state "cut" as much as fits below the hair; the tone is the card, with a mood after ':'.</summary>
    public static void Person(SKCanvas canvas, Look look, SKRect area)
        => Figure.DrawStanding(CardOf(look), canvas, look.State == "cut" ? new SKSize(area.Width, area.Width * 1.55f) : area.Size);

    public static void Bust(SKCanvas canvas, Look look, SKRect area) => Figure.DrawBust(CardOf(look), canvas, area.Size, MoodOf(look));

    private static Card CardOf(Look look) => Cast.Cards.First(card => card.id == int.Parse(look.Tone.Split(':')[0]));

    private static Mood? MoodOf(Look look) => look.Tone.Split(':') is [_, var mood] ? Enum.Parse<Mood>(mood, true) : null;

    /// <summary>Somebody who fits the sky looks out of the right half of a banner.</summary>
    public static void Guest(SKCanvas canvas, Look look, SKRect area)
    {
        var time = look.Tone switch { "twilight" => TimeOfDay.TWILIGHT, "night" => TimeOfDay.NIGHT, _ => TimeOfDay.DAY };
        var people = Cast.Cards.Where(card => card.Character.time == time).ToList();
        var card = people[(look.Label.Sum(letter => letter) + look.Icon.Length) % people.Count];
        canvas.Save();
        canvas.Translate(area.Right - area.Height * 1.26f, -area.Height * 0.02f);
        Figure.DrawBust(card, canvas, new SKSize(area.Height * 1.4f, area.Height * 1.42f));
        canvas.Restore();
    }
}
