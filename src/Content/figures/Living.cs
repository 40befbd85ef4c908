using System.Buffers;
using System.Text.Json;
using SkiaSharp;

namespace Content.Figures;

/// <summary>Writes figures that live: their pieces packed into one picture, the joints between them, and motions.</summary>
public static class Living
{
    public const string MAKER = "figure";       // the name by which the client knows how to build them

    private const float UNITS = 3.5f;       // height of a figure in units of the scene
    internal const int PIXELS = 560;
    internal const float UNIT = UNITS / PIXELS;
    private const int GAP = 2;

    /// <summary>A joint; in units, y up, seen from the ground between the feet.</summary>
    internal sealed record Joint(string Name, string Parent, float X, float Y, float Alpha = 1);

    public static byte[] Write(string name, Card card) => Write(name, Figure.DrawParts(card, PIXELS).ConvertAll(Mirrored), Motions.OfPeople);

    public static byte[] Write(string name, Blot blot) => Write(name, blot.DrawParts(PIXELS * (blot.boss ? 1.8f : 0.8f)), Motions.OfBlots);

    /// <summary>Somebody in full height who speaks: the story's moods, each with a blink.</summary>
    public static byte[] WriteStanding(string name, Card card, params string[] poses)
    {
        var speaker = new Speaker(card, poses);
        return Write(name, speaker.Parts, speaker.Joints, speaker.Motions());
    }

    private static byte[] Write(string name, List<Part> parts, Func<List<Joint>, List<Motion>> motions)
    {
        // All pieces hang on one joint, so that the whole figure can leap, lean and be squashed.
        // Ink has its middle where its picture has.
        var hips = parts.Find(static part => part.Name == "torso")?.Joint ?? new SKPoint(0, parts.Min(static part => part.Corner.Y) / 2 + 90);
        List<Joint> joints = [new("effect_root", "", 0, 0), new("whole", "", 0, 0), new("center_bone", "whole", hips.X * UNIT, (-hips.Y + 90) * UNIT)];
        var open = parts.ToList();
        while (open.Count > 0)
        {
            var next = open.FindIndex(part => part.Parent.Length == 0 || joints.Exists(joint => joint.Name == part.Parent));
            var part = open[next];
            joints.Add(new Joint(part.Name, part.Parent.Length > 0 ? part.Parent : "whole", part.Joint.X * UNIT, -part.Joint.Y * UNIT, part.Alpha));
            open.RemoveAt(next);
        }
        var striker = joints.Find(static joint => joint.Name is "weapon") ?? joints.Find(static joint => joint.Name is "arm_left") ?? joints[1];
        joints.Add(new Joint("effect_root_strike", striker.Name, striker.X, striker.Y));
        if (parts.Find(static part => part.Name == "weapon") is { } weapon)
        {
            // the corner of its picture that is farthest from the hand
            var box = SKRect.Create(weapon.Corner.X, weapon.Corner.Y, weapon.Picture.Width, weapon.Picture.Height);
            var tip = new[] { new SKPoint(box.Left, box.Top), new SKPoint(box.Right, box.Top), new SKPoint(box.Right, box.Bottom), new SKPoint(box.Left, box.Bottom) }.MaxBy(corner => SKPoint.Distance(corner, weapon.Joint));
            joints.Add(new Joint("weapon_tip", "weapon", tip.X * UNIT, -tip.Y * UNIT));
        }
        return Write(name, parts, joints, motions(joints));
    }

    /// <param name="name">Of the template.</param>
    /// <param name="parts">In drawing order.</param>
    /// <param name="joints">Parents first.</param>
    /// <param name="motions">All that it can do.</param>
    /// <param name="rank">Not 0: a thing, which stands behind or before all people and keeps its light.</param>
    internal static byte[] Write(string name, List<Part> parts, List<Joint> joints, List<Motion> motions, int rank = 0)
    {
        using var picture = Pack(parts, out var places);

        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer))
        {
            json.WriteStartObject();
            json.WriteString("name", name);
            json.WriteString("maker", MAKER);
            json.WriteNumber("rank", rank);
            using (var data = picture.Encode(SKEncodedImageFormat.Webp, 92))
            {
                json.WriteBase64String("picture", data.AsSpan());
            }
            json.WriteStartArray("bones");
            foreach (var joint in joints)
            {
                var parent = joints.FindIndex(other => other.Name == joint.Parent);
                Row(json, joint.Name, parent, joint.X - (parent < 0 ? 0 : joints[parent].X), joint.Y - (parent < 0 ? 0 : joints[parent].Y), joint.Alpha);
            }
            json.WriteEndArray();
            json.WriteStartArray("parts");
            for (var i = 0; i < parts.Count; i++)
            {
                var (part, place) = (parts[i], places[i]);
                var bone = joints.FindIndex(joint => joint.Name == part.Name);
                float w = part.Picture.Width, h = part.Picture.Height;
                var size = UNIT * part.Scale;
                Row(json, null, bone, (part.Corner.X + w / 2 - part.Joint.X) * size, (part.Joint.Y - part.Corner.Y - h / 2) * size, w * size, h * size,
                    place.Left / (float)picture.Width, 1 - place.Top / (float)picture.Height, place.Right / (float)picture.Width, 1 - place.Bottom / (float)picture.Height);
            }
            json.WriteEndArray();
            json.WriteStartArray("events");
            json.WriteStringValue("effect_root_strike");
            json.WriteEndArray();
            json.WriteStartArray("motions");
            foreach (var motion in motions)
            {
                motion.Write(json, joints);
            }
            json.WriteEndArray();
            json.WriteEndObject();
        }
        parts.ForEach(static part => part.Dispose());
        return buffer.WrittenSpan.ToArray();
    }

    /// <summary>
    /// Drawings hold their weapon on the left, but figures fight to the right. What covers the chest stays as it is: a kimono is never closed
    /// the other way round.
    /// </summary>
    internal static Part Mirrored(Part part)
    {
        if (part.Name is "torso" or "skirt" or "collar")
        {
            return part;
        }
        using var _ = part;
        var picture = new SKBitmap(part.Picture.Info);
        using var canvas = new SKCanvas(picture);
        canvas.Scale(-1, 1, picture.Width / 2f, 0);
        canvas.DrawBitmap(part.Picture, 0, 0);
        return part with { Picture = picture, Corner = new SKPoint(-part.Corner.X - picture.Width, part.Corner.Y), Joint = new SKPoint(-part.Joint.X, part.Joint.Y) };
    }

    internal static void Row(Utf8JsonWriter json, string? name, int number, params ReadOnlySpan<float> values)
    {
        json.WriteStartArray();
        if (name != null)
        {
            json.WriteStringValue(name);
        }
        json.WriteNumberValue(number);
        foreach (var value in values)
        {
            json.WriteNumberValue(MathF.Round(value, 4));
        }
        json.WriteEndArray();
    }

    /// <summary>Shelves, the tallest pieces first.</summary>
    private static SKBitmap Pack(List<Part> parts, out SKRectI[] places)
    {
        places = new SKRectI[parts.Count];
        var width = Math.Max(parts.Max(static part => part.Picture.Width) + GAP * 2, (int)MathF.Sqrt(parts.Sum(static part => (part.Picture.Width + GAP) * (part.Picture.Height + GAP)) * 1.25f));
        int x = GAP, y = GAP, row = 0;
        foreach (var i in Enumerable.Range(0, parts.Count).OrderByDescending(i => parts[i].Picture.Height))
        {
            var picture = parts[i].Picture;
            if (x + picture.Width + GAP > width)
            {
                (x, y, row) = (GAP, y + row + GAP, 0);
            }
            places[i] = SKRectI.Create(x, y, picture.Width, picture.Height);
            (x, row) = (x + picture.Width + GAP, Math.Max(row, picture.Height));
        }
        var sheet = new SKBitmap(width, y + row + GAP, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Transparent);
        for (var i = 0; i < parts.Count; i++)
        {
            // its border once more around it: where a picture ends in the middle of a body, smoothing must not mix in the gap
            foreach (var (right, down) in ((int, int)[])[(-1, 0), (1, 0), (0, -1), (0, 1)])
            {
                canvas.DrawBitmap(parts[i].Picture, places[i].Left + right, places[i].Top + down);
            }
            canvas.Save();
            canvas.ClipRect(places[i]);
            canvas.Clear(SKColors.Transparent);
            canvas.DrawBitmap(parts[i].Picture, places[i].Left, places[i].Top);
            canvas.Restore();
        }
        return sheet;
    }
}
