using SkiaSharp;

namespace Content.Figures;

/// <summary>Draws the people of our world: the same person as card picture, bust, face icon, standing figure and battle parts.</summary>
public static partial class Figure
{
    /// <summary>Things that both hands hold before the chest.</summary>
    private static bool Shared(string weapon) => weapon is "abacus" or "shamisen" or "scroll" or "pillow book";

    private static Mood MoodOf(Card card) => card.mood ?? card.Character.look.mood;

    /// <summary>The full picture of a card: the person in a scene; fills the given size.</summary>
    public static void DrawCard(Card card, SKCanvas canvas, SKSize size)
    {
        var who = card.Character;
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(new SKRect(0, 0, size.Width, size.Height));
        var unit = size.Height / 1000;
        canvas.Translate(size.Width / 2, 0);
        canvas.Scale(unit);
        var ink = new Ink(canvas);
        var scene = new Scene(ink, card, size.Width / unit);
        scene.DrawBehind();
        if (card.rarity == Rarity.SSR) scene.Streamers();
        var glow = who.time == TimeOfDay.NIGHT ? new SKColor(0xB0D0E0FF) : new SKColor(0xC8FFF2D0);
        using (var filter = SKImageFilter.CreateDropShadow(0, 0, 9 * unit, 9 * unit, glow))
        using (var paint = new SKPaint { ImageFilter = filter })
        {
            canvas.SaveLayer(paint);
            var child = who.age == Age.CHILD;
            var close = card.rarity switch { Rarity.R => .96f, Rarity.SR => 1.06f, _ => 1.16f } * (child ? 1.14f : who.sex == Sex.M ? .94f : 1);
            var pose = Pose.Named(card.pose, card.id);
            if (card.rarity == Rarity.SSR) pose = pose with { Lean = pose.Lean * 2.4f, Tilt = pose.Tilt * 1.4f, Turn = pose.Turn * 1.4f };
            canvas.Translate(-pose.Lean * 4, card.rarity switch { Rarity.R => 330, Rarity.SR => 345, _ => 375 } + (child ? 40 : 0));
            canvas.Scale(close);
            DrawPerson(ink, who, pose, MoodOf(card), card.rarity);
            scene.Tint();
            canvas.Restore();
        }
        scene.DrawBefore();
    }

    /// <summary>Head and chest before a transparent ground, for dialogs and the home screen.</summary>
    public static void DrawBust(Card card, SKCanvas canvas, SKSize size, Mood? mood = null)
    {
        var who = card.Character;
        var scale = MathF.Min(size.Height / 620, size.Width / 520);
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.ClipRect(new SKRect(0, 0, size.Width, size.Height));
        canvas.Translate(size.Width / 2, size.Height - 385 * scale);
        canvas.Scale(scale);
        DrawPerson(new Ink(canvas), who, Pose.Named("rest", who.id) with { Lean = 0 }, mood ?? MoodOf(card), card.rarity, armed: false);
    }

    /// <summary>The face before the colours of its sky; fills the square.</summary>
    public static void DrawIcon(Card card, SKCanvas canvas, float size)
    {
        var who = card.Character;
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Scale(size / 300);
        canvas.ClipRect(new SKRect(0, 0, 300, 300));
        var ink = new Ink(canvas);
        var (high, low, light) = who.time switch
        {
            TimeOfDay.DAY => (new SKColor(0xFFF6B48C), new SKColor(0xFFFFF0D2), new SKColor(0xFFFFFCF0)),
            TimeOfDay.TWILIGHT => (new SKColor(0xFF7E5A9E), new SKColor(0xFFF6BC6C), new SKColor(0xFFFFE6B0)),
            _ => (new SKColor(0xFF2C3670), new SKColor(0xFF8E9ED0), new SKColor(0xFFDCE6FF)),
        };
        using (var back = new SKPath())
        {
            back.AddRect(new SKRect(0, 0, 300, 300));
            ink.Fill(back, Ink.Down(0, 300, high, low));
            if (Pattern.Of("seigaiha", light.WithAlpha(70), 1.4f) is { } waves) ink.Fill(back, waves);
        }
        ink.Glow(150, 140, 170, light.WithAlpha(190));
        if (card.rarity != Rarity.R)
        {
            // finer cards shine: rays, golden for the finest
            var ray = card.rarity == Rarity.SSR ? new SKColor(0xD8FFD36A) : new SKColor(0x78FFFFFF);
            for (var i = 0; i < 16; i++) ink.Fill(Curve.Closed(new P(150, 150, true), new P(150, 150).Reach(300, i * 22.5f).Sharp, new P(150, 150).Reach(300, i * 22.5f + 9).Sharp), ray);
        }
        var up = who.look.Has("bun") || who.look.Has("fox ears") || who.look.Has("hood") || who.look.Has("two buns") || who.look.Has("beret") ? 16 : 0;
        canvas.Translate(150, 160 + up);
        canvas.Scale(1.06f - up * .004f);
        var side = card.id % 2 == 0 ? -1 : 1;
        DrawPerson(ink, who, Pose.Named("rest", who.id) with { Lean = 0, Tilt = side * 5, Turn = -side * 10 }, MoodOf(card), card.rarity, armed: false);
    }

    /// <summary>The whole person from hair to shoes before a transparent ground.</summary>
    public static void DrawStanding(Card card, SKCanvas canvas, SKSize size)
    {
        var who = card.Character;
        var feet = Build.Of(who).AnkleY + 76;
        // tall things in the hand need air above the head
        var high = who.look.weapon is "naginata" or "spear" or "umbrella" or "kite" ? 1690 : 1490;
        var scale = MathF.Min(size.Height / high, size.Width / 960);
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Translate(size.Width / 2, size.Height - feet * scale);
        canvas.Scale(scale);
        DrawPerson(new Ink(canvas), who, Pose.Named(card.pose, who.id), MoodOf(card), card.rarity);
    }

    /// <summary>The whole person; the origin is the middle of the head.</summary>
    public static void DrawPerson(Ink ink, Character who, Pose pose, Mood mood, Rarity rarity, bool armed = true)
    {
        var build = Build.Of(who);
        if (armed && Shared(who.look.weapon)) pose = pose with { Weapon = Arm.Named("carry"), Free = Arm.Named("carry") };
        var body = new Body(ink, who, build, pose, rarity);
        var head = new Head(ink, who, mood, pose.Turn) { Length = who.age == Age.CHILD ? .8f : 1 };
        // head and trunk lean over the hips, the head also over the neck
        Ink.Scope Upper() { var scope = ink.Saved(); ink.Canvas.RotateDegrees(pose.Lean, 0, build.HipY); return scope; }
        Ink.Scope Face() { var scope = Upper(); ink.Canvas.RotateDegrees(pose.Tilt, 0, 110); return scope; }
        void Armed(int side)
        {
            if (!armed) return;
            var weapon = who.look.weapon;
            var twin = weapon is "twin blades" or "needles";
            if (side > 0 && !twin) return;
            var arm = side < 0 ? pose.Weapon : pose.Free;
            if (side > 0 && arm.Hand != Hand.GRIP) return;
            var grip = body.Grip(side);
            if (Shared(weapon)) grip = new(0, grip.Y - (weapon == "pillow book" ? 44 : 26));
            using var scope = ink.At(grip.X, grip.Y, Weapon.Angle(weapon, arm) * -side, side < 0 ? 1 : -1);
            ink.Canvas.Translate(0, Weapon.Slide(weapon, arm));
            Weapon.Draw(ink, weapon, who.look, rarity);
        }
        using (Upper()) body.OverBack();
        using (Face()) head.BackHair();
        if (armed && who.look.weapon == "umbrella") using (Upper()) Armed(-1);
        body.Leg(-1);
        body.Leg(1);
        using (Upper()) { body.CollarBack(); body.Neck(); }
        if (!body.Tucked) body.Bottom();
        using (Upper()) body.Torso();
        if (body.Tucked) body.Bottom();
        using (Upper())
        {
            body.Waist();
            body.OverFront();
            foreach (var side in stackalloc[] { 1, -1 })
            {
                var s = side;
                var arm = side < 0 ? pose.Weapon : pose.Free;
                if (!arm.BeforeFace) body.DrawArm(side, Shared(who.look.weapon) || (who.look.weapon == "umbrella") ? null : () => Armed(s));
            }
            if (armed && Shared(who.look.weapon))
            {
                Armed(-1);
                body.HandOver(-1);
                body.HandOver(1);
            }
            body.OverShoulders();
        }
        using (Face()) { head.Face(); head.FrontHair(); }
        using (Upper())
            foreach (var side in stackalloc[] { 1, -1 })
            {
                var s = side;
                if ((side < 0 ? pose.Weapon : pose.Free).BeforeFace) body.DrawArm(side, () => Armed(s));
            }
    }
}
