using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// One piece of a battle figure: its picture, where its upper left corner lies and the joint around which it turns,
/// both in pixels from the point on the ground between the feet (x to the right, y down).
/// Pieces come in drawing order; a piece moves with its parent, those without one with the whole figure.
/// </summary>
public sealed record Part(string Name, string Parent, SKBitmap Picture, SKPoint Corner, SKPoint Joint) : IDisposable
{
    /// <summary>Size on the stage of one pixel of the picture; corner and joint count in the same pixels.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Whether it is seen while no motion says otherwise.</summary>
    public float Alpha { get; init; } = 1;

    public void Dispose() => Picture.Dispose();
}

public static partial class Figure
{
    /// <summary>The whole person as one piece, who lies where he fell; seen in place of all others.</summary>
    public const string FALLEN = "fallen";

    /// <summary>Legs of somebody who sits on the ground; seen in place of those on which he stands.</summary>
    public const string LAP = "lap";

    private const float GROUND = 372, PART_SIZE = 1100;

    /// <summary>The small battle figure of a card, cut into pieces; height is that of the whole figure in pixels, about.</summary>
    public static List<Part> DrawParts(Card card, float height)
    {
        var who = card.Character;
        var scale = height / (GROUND + 190);
        var build = Build.Battle(who);
        // They look to their enemy: three quarters from the side. The trunk alone is never mirrored, so it is drawn as it will be seen.
        var pose = new Pose(new Arm(40, 74, Hand.FIST, -10), new Arm(26, 30, Hand.FIST, -14)) { Chest = -34, Face = -31, Nod = 3, Stride = 15, Wind = 16 };
        var trunk = pose with { Chest = -pose.Chest, Wind = -pose.Wind };
        var parts = new List<Part>();
        // nobody fights with his eyes closed but she who always sleeps
        var calm = MoodOf(card) switch { Mood.LAUGH => Mood.JOY, Mood.SURPRISED => Mood.SMILE, var mood => mood };
        Head HeadOf(Ink ink, Mood mood) => new(ink, who, mood, pose) { Length = .34f };
        void Cut(string name, string parent, P joint, Action<Ink, Body, Head> draw)
        {
            var held = name is "torso" or "collar" ? trunk : pose;
            if (Cutout.Draw(name, parent, joint, scale, GROUND, PART_SIZE, ink => draw(ink, new Body(ink, who, build, held, card.rarity), HeadOf(ink, calm))) is { } part) parts.Add(part);
        }
        var body = new Body(new Ink(new SKNoDrawCanvas(1, 1)), who, build, pose, card.rarity);
        P neck = (0, build.NeckY - 14), hips = (0, build.HipY);
        void Armed(Ink ink, int side)
        {
            var weapon = who.look.weapon;
            if (side > 0 && !Weapon.IsPair(weapon)) return;
            var grip = body.Grip(side);
            using var scope = ink.At(grip.X, grip.Y, Weapon.Angle(weapon, side < 0 ? pose.Weapon : pose.Free) * -side, (side < 0 ? 1 : -1) * .62f, .62f);
            // short people hold long shafts near their end
            if (weapon is "spear" or "naginata" or "bell staff" or "lantern staff") ink.Canvas.Translate(0, -150);
            if (weapon is "abacus" or "shamisen" or "scroll" or "pillow book") ink.Canvas.Translate(-60, -10);
            Weapon.Draw(ink, weapon, who.look, card.rarity);
        }
        Cut("cloak", "torso", (0, build.ShoulderY), (ink, b, _) => { using (ink.Bent(b.Flowing(1))) b.OverBack(); });
        Cut("back_hair", "head", neck, (_, _, h) => h.BackHair());
        Cut("leg_right", "", (build.Hip * .5f, build.HipY), (ink, b, _) => { using (ink.Bent(b.Bend)) b.Leg(1); });
        Cut("leg_left", "", (-build.Hip * .5f, build.HipY), (ink, b, _) => { using (ink.Bent(b.Bend)) b.Leg(-1); });
        Cut("arm_right", "torso", body.Shoulder(1), (ink, b, _) => b.DrawArm(1, () => Armed(ink, 1)));
        Cut("torso", "", hips, (ink, b, _) => { using (ink.Bent(b.Bend)) b.DrawTrunk(); });
        // whoever sits down has other legs, and no skirt that hangs from the hips
        Cutout.Split(parts, "torso", "skirt", (build.HipY - GROUND - 8) * scale);
        Cut(LAP, "", hips, (_, b, _) => b.Squat());
        parts[^1] = parts[^1] with { Alpha = 0 };
        Cut("weapon", "arm_left", body.Grip(-1), (ink, _, _) => Armed(ink, -1));
        Cut("arm_left", "torso", body.Shoulder(-1), (_, b, _) => b.DrawArm(-1));
        Cut("collar", "torso", (0, build.ShoulderY), (ink, b, _) => { using (ink.Bent(b.Bend)) b.OverShoulders(); });
        Cut("head", "torso", neck, (_, _, h) => { h.Face(); h.FrontHair(); });
        // what the fight does to the face lies over it
        void Look(string name, Mood mood)
        {
            using var look = Cutout.Draw(name, "head", neck, scale, GROUND, PART_SIZE, ink =>
            {
                var head = HeadOf(ink, mood);
                head.Face();
                head.FrontHair();
            });
            if (Cutout.Change(parts.Find(static part => part.Name == "head")!, look!) is { } change) parts.Add(change);
        }
        Look("fierce", Mood.SERIOUS);
        Look("hurt", Mood.HURT);
        Look("glad", calm is Mood.SMILE or Mood.JOY ? Mood.LAUGH : Mood.SMILE);
        parts.Add(Cutout.Draw(FALLEN, "", (0, GROUND), scale, GROUND, PART_SIZE, ink => { ink.Canvas.Translate(0, GROUND); DrawFallen(ink, who, card.rarity); })! with { Alpha = 0 });
        return parts;
    }
}

/// <summary>Draws a piece on its own and trims the empty border.</summary>
internal static class Cutout
{
    public static Part? Draw(string name, string parent, P joint, float scale, float ground, float room, Action<Ink> draw)
    {
        var size = (int)(room * scale);
        using var whole = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(whole))
        {
            canvas.Translate(size / 2f, size * .55f);
            canvas.Scale(scale);
            draw(new Ink(canvas));
        }
        using var pixels = whole.PeekPixels();
        if (Filled(pixels) is not { } box) return null;
        var picture = new SKBitmap(box.Width, box.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(picture)) canvas.DrawBitmap(whole, -box.Left, -box.Top);
        return new(name, parent, picture, new(box.Left - size / 2f, box.Top - size * .55f - ground * scale), new(joint.X * scale, (joint.Y - ground) * scale));
    }

    /// <summary>Cuts what lies below a height off a piece; it goes on moving with it.</summary>
    public static void Split(List<Part> parts, string name, string below, float y)
    {
        var i = parts.FindIndex(part => part.Name == name);
        using var whole = parts[i].Picture;
        var at = (int)(y - parts[i].Corner.Y);
        parts[i] = parts[i] with { Picture = Rows(0, at) };
        parts.Insert(i + 1, parts[i] with { Name = below, Parent = name, Picture = Rows(at, whole.Height), Corner = parts[i].Corner + new SKSize(0, at) });

        SKBitmap Rows(int top, int bottom)
        {
            var rows = new SKBitmap(whole.Width, bottom - top, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var canvas = new SKCanvas(rows);
            canvas.Clear(SKColors.Transparent);
            canvas.DrawBitmap(whole, 0, -top);
            return rows;
        }
    }

    /// <summary>Only what another drawing of a piece changes in it, to be laid over it by a motion; null if nothing does.</summary>
    public static Part? Change(Part piece, Part other)
    {
        var (w, h) = (other.Picture.Width, other.Picture.Height);
        var (x, y) = ((int)(other.Corner.X - piece.Corner.X), (int)(other.Corner.Y - piece.Corner.Y));
        int left = w, top = h, right = -1, bottom = -1;
        for (var i = 0; i < w * h; i++)
        {
            if (piece.Picture.GetPixel(Math.Clamp(i % w + x, 0, piece.Picture.Width - 1), Math.Clamp(i / w + y, 0, piece.Picture.Height - 1)) != other.Picture.GetPixel(i % w, i / w))
            {
                (left, top, right, bottom) = (Math.Min(left, i % w), Math.Min(top, i / w), Math.Max(right, i % w), i / w);
            }
        }
        if (right < 0) return null;
        var picture = new SKBitmap(right + 1 - left, bottom + 1 - top, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(picture)) canvas.DrawBitmap(other.Picture, -left, -top);
        return other with { Parent = piece.Name, Picture = picture, Corner = new(other.Corner.X + left, other.Corner.Y + top), Alpha = 0 };
    }

    /// <summary>The smallest box around everything that is not transparent.</summary>
    public static SKRectI? Filled(SKPixmap picture)
    {
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        var (w, h) = (picture.Width, picture.Height);
        int left = w, top = h, right = -1, bottom = -1;
        for (var y = 0; y < h; y++)
        {
            var row = pixels.Slice(y * w, w);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u)));
            (top, bottom) = (Math.Min(top, y), y);
        }
        return right < 0 ? null : new SKRectI(left, top, right + 1, bottom + 1);
    }
}
