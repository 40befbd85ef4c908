using SkiaSharp;

namespace Content.Figures;

/// <summary>Draws the people of our world: the same person as card picture, bust, face icon, standing figure and battle parts.</summary>
public static partial class Figure
{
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
        var ink = new Ink(canvas) { Pen = .72f };
        var scene = new Scene(ink, card, size.Width / unit);
        scene.DrawBehind(unit);
        if (card.rarity == Rarity.SSR) scene.Streamers(before: false);
        var glow = who.time == TimeOfDay.NIGHT ? new SKColor(0x70C0D8FF) : new SKColor(0x80FFF2D0);
        using (var filter = SKImageFilter.CreateDropShadow(0, 0, 16 * unit, 16 * unit, glow))
        using (var paint = new SKPaint { ImageFilter = filter })
        {
            canvas.SaveLayer(paint);
            Stand(canvas, card);
            DrawPerson(ink, who, Pose.Named(card.pose), MoodOf(card), card.rarity, Light.Of(who.time));
            scene.Tint();
            canvas.Restore();
        }
        scene.DrawBefore(unit);
    }

    /// <summary>Moves the canvas to the middle of the head on a card's picture.</summary>
    private static void Stand(SKCanvas canvas, Card card)
    {
        var pose = Pose.Named(card.pose);
        var child = card.Character.age == Age.CHILD;
        // room for what the hand on the left holds, or for what lies across the body to the right
        canvas.Translate(MathF.Sin(pose.Lean * MathF.PI / 180) * 150 + (pose.Weapon.Hand == Hand.HUG ? 0 : pose.Weapon.Aim > 45 ? -46 : 22), child ? 410 : 356);
        canvas.RotateDegrees(pose.Roll);
        canvas.Scale((child ? 1.46f : card.Character.sex == Sex.M ? 1.25f : 1.36f) * card.close);
    }

    /// <summary>The canvas draws a head upright from here on, whichever way it leans.</summary>
    internal static void Incline(SKCanvas canvas, Build build, Pose pose)
    {
        canvas.RotateDegrees(pose.Tilt, 0, 118);
        canvas.Translate(0, 118);
        canvas.Scale(build.Head);
        canvas.Translate(0, -126);
    }

    /// <summary>Limits a canvas to a part of the face on a card's picture; the part is seen from between the ears, as <see cref="Head"/> draws.</summary>
    public static void ClipFace(Card card, SKCanvas canvas, SKSize size, SKRect part)
    {
        var before = canvas.TotalMatrix;
        var unit = size.Height / 1000;
        canvas.Translate(size.Width / 2, 0);
        canvas.Scale(unit);
        Stand(canvas, card);
        Incline(canvas, Build.Of(card.Character), Pose.Named(card.pose));
        canvas.ClipRect(part);
        canvas.SetMatrix(before);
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
        DrawPerson(new Ink(canvas) { Pen = .72f }, who, Pose.Named(card.pose).Talking, mood ?? MoodOf(card), card.rarity, Light.Of(who.time));
    }

    /// <summary>The face before the colours of its sky; fills the square.</summary>
    public static void DrawIcon(Card card, SKCanvas canvas, float size)
    {
        var who = card.Character;
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Scale(size / 300);
        canvas.ClipRect(new SKRect(0, 0, 300, 300));
        var ink = new Ink(canvas) { Pen = .72f };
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
        DrawPerson(ink, who, Pose.Named(card.pose).Talking with { Tilt = side * 5, Face = -side * 13 }, MoodOf(card), card.rarity, Light.Of(who.time));
    }

    /// <summary>The whole person from hair to shoes before a transparent ground.</summary>
    public static void DrawStanding(Card card, SKCanvas canvas, SKSize size)
    {
        var who = card.Character;
        var feet = Build.Of(who).AnkleY + 76;
        var pose = Pose.Named(card.pose);
        // tall things in the hand need air above the head
        var high = pose.Weapon.Hand != Hand.LOOSE && who.look.weapon is "naginata" or "spear" or "umbrella" or "kite" ? 1540 : 1330;
        var scale = MathF.Min(size.Height / high, size.Width / 960);
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Translate(size.Width / 2, size.Height - feet * scale);
        canvas.Scale(scale);
        DrawPerson(new Ink(canvas) { Pen = .72f }, who, pose, MoodOf(card), card.rarity, Light.Of(who.time));
    }

    /// <param name="lids">Eyes that are closed whatever the mood, as when asleep or when laughing.</param>
    internal static Head HeadOf(Ink ink, Character who, Mood mood, Pose pose, Mood? lids = null)
        => new(ink, who, mood, pose) { Length = who.age == Age.CHILD ? .8f : 1.1f, Mirrored = Light.Of(who.time).Sky, Lids = lids };

    /// <summary>The whole person; the origin is the middle of the head.</summary>
    public static void DrawPerson(Ink ink, Character who, Pose pose, Mood mood, Rarity rarity, Light light)
    {
        if (pose.Behind)
        {
            DrawBehind(ink, who, pose, rarity, light);
            return;
        }
        var build = Build.Of(who).Held(pose);
        var weapon = who.look.weapon;
        var hugged = pose.Weapon.Hand == Hand.HUG;
        // what lies across the body comes after the arms, and the hands once more over it
        var across = hugged || pose.Free.Hand == Hand.JOIN || pose.Weapon.Across || weapon == "great shield";
        var body = new Body(ink, who, build, pose, rarity);
        var head = HeadOf(ink, who, mood, pose);
        Ink.Scope Face()
        {
            var scope = ink.Saved();
            Incline(ink.Canvas, build, pose);
            return scope;
        }
        using var ground = ink.Saved();
        if (pose.Sits)
        {
            body.Bench();
            ink.Oval(pose.Sunk > 0 ? 0 : body.Bend((0, build.HipY)).X, body.Floor - 5, pose.Sunk > 0 ? body.Bed + 118 * build.Small : build.Hip + 102 * build.Leg / 62, 14 * build.Small, new SKColor(0x5A201438));
            // what is long lies on the ground
            ink.Canvas.ClipRect(new SKRect(-2000, -2000, 2000, body.Floor));
        }
        using var relief = new Relief(ink, light);
        void Flow(float looseness, Action draw) { using (ink.Bent(body.Flowing(looseness))) draw(); }
        void Armed(int side)
        {
            var arm = side < 0 ? pose.Weapon : pose.Free;
            if (arm.IsEmpty || (side > 0 && (!Weapon.IsPair(weapon) || arm.Hand != Hand.FIST))) return;
            var grip = body.Grip(side);
            if (hugged) grip = body.Hugged;
            using var scope = ink.At(grip.X, grip.Y, Weapon.Angle(weapon, arm) * -side, side < 0 ? 1 : -1);
            ink.Canvas.Translate(0, Weapon.Slide(weapon, arm));
            Weapon.Draw(ink, weapon, who.look, rarity);
        }
        void DrawArm(int side) => relief.Lay(() => body.DrawArm(side, (across && side < 0) || weapon == "umbrella" ? null : () => Armed(side)), true, body.Chest(side), body.Seamless && pose.Sunk == 0 ? build.Limb * 2.1f : 0);

        relief.Lay(() =>
        {
            if (pose.Sunk == 0) Flow(1.3f, body.OverBack);
            else body.Quilt();
            using (Face()) head.BackHair();
            if (weapon == "umbrella") Armed(-1);
        }, false);
        relief.Lay(() =>
        {
            using var bent = ink.Bent(body.Bend);
            body.Leg(-1);
            body.Leg(1);
            body.CollarBack();
            body.Neck();
            if (!body.Tucked) Flow(.5f, body.Bottom);
            body.Torso();
            if (body.Tucked) Flow(.5f, body.Bottom);
            body.Waist();
            Flow(1, body.OverFront);
        });
        if (pose.Sunk > 0) relief.Lay(body.Pillow);
        // the arm that is further away comes first
        var first = pose.Chest > 0 ? 1 : -1;
        foreach (var side in stackalloc[] { first, -first })
            if (!(side < 0 ? pose.Weapon : pose.Free).BeforeFace) DrawArm(side);
        relief.Lay(() => { using (ink.Bent(body.Bend)) body.OverShoulders(); });
        if (across)
            relief.Lay(() =>
            {
                Armed(-1);
                foreach (var side in stackalloc[] { -1, 1 })
                    if (hugged && weapon != "shamisen") body.DrawThumb(side);
                    else if (weapon != "great shield" && (side < 0 || pose.Free.Hand is Hand.JOIN or Hand.HUG)) body.DrawHand(side);
            });
        relief.Lay(() => { using (Face()) { head.Face(); head.FrontHair(); } });
        foreach (var side in stackalloc[] { first, -first })
            if ((side < 0 ? pose.Weapon : pose.Free).BeforeFace)
            {
                var s = side;
                DrawArm(side);
                relief.Lay(() => body.DrawHand(s));
            }
    }
}
