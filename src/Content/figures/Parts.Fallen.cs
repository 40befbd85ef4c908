namespace Content.Figures;

public static partial class Figure
{
    /// <summary>
    /// Somebody who lies where he fell, as one picture: on his back, half turned to us, the head on the ground. What he held lies beside him. The
    /// origin is the ground; like all pieces he is drawn looking to the left, so that he falls to the right.
    /// </summary>
    private static void DrawFallen(Ink ink, Character who, Rarity rarity)
    {
        const float SLOPE = 79, HIPS = 34;      // how far the body has turned, and how high its hips lie
        var build = Build.Battle(who);
        // cloth and hair hang to the ground, which is at the right of whoever stands upright
        var pose = new Pose(new Arm(-14, -52, Hand.LOOSE), new Arm(118, 186, Hand.OPEN)) { Chest = -16, Face = -6, Nod = 2, Tilt = 6, Stride = 16, Hips = 4, Wind = 34 };
        var trunk = pose with { Chest = -pose.Chest, Wind = -pose.Wind };
        var body = new Body(ink, who, build, pose, rarity);
        var front = new Body(ink, who, build, trunk, rarity);
        var head = new Head(ink, who, Mood.FAINT, pose) { Length = .34f };

        var lying = ink.Canvas.Save();
        ink.Canvas.Translate(-46, -HIPS);
        ink.Canvas.Scale(1, .92f);
        ink.Canvas.RotateDegrees(SLOPE);
        ink.Canvas.Translate(0, -build.HipY);
        using (ink.Bent(body.Flowing(1))) body.OverBack();
        head.BackHair();
        body.DrawArm(1);
        using (ink.Bent(body.Bend))
        {
            body.Leg(1);
            body.Leg(-1);
        }
        // the trunk is never mirrored, and all pieces will be
        using (ink.Saved())
        {
            ink.Canvas.Scale(-1, 1);
            using var bent = ink.Bent(front.Bend);
            front.DrawTrunk();
        }
        body.DrawArm(-1);
        using (ink.Saved())
        {
            ink.Canvas.Scale(-1, 1);
            using var bent = ink.Bent(front.Bend);
            front.OverShoulders();
        }
        head.Face();
        head.FrontHair();
        ink.Canvas.RestoreToCount(lying);
        // what he held has left his hand; it lies flat, nearer to us
        ink.Canvas.Translate(-90, 34);
        ink.Canvas.Scale(1, .5f);
        ink.Canvas.RotateDegrees(-82);
        ink.Canvas.Scale(.62f);
        Weapon.Draw(ink, who.look.weapon, who.look, rarity);
    }
}
