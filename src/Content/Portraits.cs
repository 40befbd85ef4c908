using Content.Figures;
using Content.Style;
using SkiaSharp;
using Look = Content.Style.Look;

namespace Content;

/// <summary>Looks that show people and creatures: faces of foes, stickers, cards and fighters.</summary>
public static class Portraits
{
    private const float SCREEN = 1920;

    public static bool Shows(Look look) => look.Kind is "person" or "shade" or "bust" or "foe" or "sticker" or "fighter" or "card" or "episode";

    /// <summary>What a foe of the master data looks like.</summary>
    public static Blot Creature(string foe) => Blot.All.First(blot => blot.key == foe);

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

    /// <summary>The whole person; the tone is the card. The state says what the hands do, "points" or "gives"; with "cut" only as much is seen as fits below the hair, as in "points@cut".</summary>
    public static void Person(SKCanvas canvas, Look look, SKRect area)
    {
        var (gesture, cut) = look.State.Split('@') is [.. var hands, "cut"] ? (string.Concat(hands), true) : (look.State, false);
        Figure.DrawStanding(gesture.Length > 0 ? Speaker.Gesturing(CardOf(look), gesture) : CardOf(look), canvas, cut ? new SKSize(area.Width, area.Width * 1.55f) : area.Size);
    }

    /// <summary>Somebody's shadow, standing up; the tone is the card.</summary>
    public static void Shade(SKCanvas canvas, Look look, SKRect area)
    {
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new SKColor(0xFF2A1F4A), SKBlendMode.SrcIn) };
        canvas.SaveLayer(paint);
        Person(canvas, look, area);
        canvas.Restore();
    }

    public static void Bust(SKCanvas canvas, Look look, SKRect area) => Figure.DrawBust(CardOf(look), canvas, area.Size, MoodOf(look));

    /// <summary>A card as its owner sees it: the face in a square, otherwise the painting.</summary>
    public static void Card(SKCanvas canvas, Look look, SKRect area)
    {
        var card = CardOf(look);
        canvas.Save();
        if (area.Width < SCREEN)
        {
            using var shape = Brush.Round(new SKRect(area.Left + 2, area.Top + 2, area.Right - 2, area.Bottom - 2), area.Width * 0.05f);
            canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        }
        if (area.Width == area.Height)
        {
            Figure.DrawIcon(card, canvas, area.Width);
        }
        else
        {
            Figure.DrawCard(card, canvas, area.Size);
        }
        canvas.Restore();
        if (area.Width < SCREEN)        // one that fills the screen is a place
        {
            using var frame = Kit.Draw(new Look { Kind = "frame", W = area.Width, H = area.Height, Tone = card.rarity.ToString().ToLowerInvariant() });
            canvas.DrawBitmap(frame, 0, 0);
        }
    }

    /// <summary>
    /// Somebody of a battle, with air around for weapons and leaps: the tone is the card, for creatures the icon is the foe's key. The state
    /// names a motion, which stands still in the moment that tells most, or as in "attack@0.2" at that second.
    /// </summary>
    public static void Fighter(SKCanvas canvas, Look look, SKRect area)
    {
        List<Part> parts;
        Motion? motion;
        var (state, moment) = look.State.Split('@') is [var named, var second] ? (named, float.Parse(second, System.Globalization.CultureInfo.InvariantCulture)) : (look.State, -1);
        if (look.Icon.Length > 0)
        {
            var blot = Creature(look.Icon);
            parts = blot.DrawParts(Living.PIXELS * (blot.boss ? 1 : 0.72f));
            motion = Motions.OfBlots(parts.ConvertAll(static part => new Living.Joint(part.Name, part.Parent, 0, 0))).Find(motion => motion.Name == state);
        }
        else
        {
            parts = Figure.DrawParts(CardOf(look), Living.PIXELS).ConvertAll(Living.Mirrored);
            motion = Motions.OfPeople([]).Find(motion => motion.Name == state);
        }
        if (motion == null && state.Length > 0)
        {
            throw new ArgumentException($"Nobody moves like \"{look.State}\"");
        }
        var scale = area.Height * 0.66f / Living.PIXELS;
        canvas.Save();
        canvas.Translate(area.MidX, area.Bottom - area.Height * 0.1f);
        canvas.Scale(scale);
        using (var shadow = new SKPaint { Color = Palette.IndigoDeep.Fade(0.3f), IsAntialias = true })
        {
            canvas.DrawOval(0, 0, Living.PIXELS * 0.27f, Living.PIXELS * 0.045f, shadow);
        }
        foreach (var part in parts.Where(IsSeen))
        {
            canvas.Save();
            Bend(part.Name);
            using var image = SKImage.FromBitmap(part.Picture);
            canvas.DrawImage(image, part.Corner, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.Restore();
        }
        canvas.Restore();
        parts.ForEach(static part => part.Dispose());

        bool IsSeen(Part part) => (motion?.Shows(part.Name) == true ? motion.At(part.Name, When())[^1] : part.Alpha) > 0.5f && (parts.Find(other => other.Name == part.Parent) is not { } parent || IsSeen(parent));

        float When() => moment < 0 ? motion!.Peak : moment;

        void Bend(string name)
        {
            var part = parts.Find(part => part.Name == name);
            if (part != null)
            {
                Bend(part.Parent.Length > 0 ? part.Parent : "whole");
            }
            if (motion?.At(name, When()) is [var turn, var x, var y, var wide, var high, _])
            {
                var joint = part?.Joint ?? default;
                canvas.Translate(joint.X + x / Living.UNIT, joint.Y - y / Living.UNIT);
                canvas.RotateDegrees(-turn);
                canvas.Scale(wide, high);
                canvas.Translate(-joint.X, -joint.Y);
            }
        }
    }

    internal static Card CardOf(Look look) => Cast.Everybody.First(card => card.id == int.Parse(look.Tone.Split(':')[0]));

    private static Mood? MoodOf(Look look) => look.Tone.Split(':') is [_, var mood] ? Enum.Parse<Mood>(mood, true) : null;
}
