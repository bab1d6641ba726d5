/*
 * Builds a girl from flat painted pictures and supplies the clips that move her. Build makes a
 * tree of named joints, in which the arms and the head hang from Trunk and follow its squashing,
 * and hands it to a Walker together with a face and the shared Moves. The Walker picks a clip,
 * whose function turns a time in seconds into angles and shifts for the parts it names, so names
 * in Build and in the clips must agree. Pictures are properties painted through Painter, in the
 * same units as the joints.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>A painted girl with a strawberry for a hat, some 210 units high, on her way to the left.</summary>
public static class WalkingGirl
{
    const float PixelsPerUnit = 2.5f, StrideSeconds = 0.56f;

    static readonly Color Skin = Palette.HandSkin, Hair = Palette.Rgb(0x8A4E3C), Dress = Palette.Rgb(0x5FB8F0),
        Berry = Palette.Cherry, Cream = Palette.Linen, Boots = Palette.Rgb(0xF2644F);

    static readonly AnimationController Moves = new(
        Clip.Loop("Walk", StrideSeconds).Computed(Walk),
        Clip.Loop("Stand", 2.8f).Squash("Trunk", 1, 1.02f, 1).TurnZ("Head", 0, 1.5f, 0, -1.5f, 0).TurnZ("Bunch", 0, 3, 0)
            .TurnZ("Lead", 0, 2, 0),
        Clip.Loop("Joy", 0.3f).Computed(Rejoice),
        Clip.Once("Tumble", 0.45f).Computed(Tumble));

    /// <summary>Her hand that holds a lead.</summary>
    public static SceneObject HandOf(Walker girl) => girl.Object.Descendant("Grip")!;

    public static Walker Build(SceneObject parent)
    {
        var girl = Ui.Group(parent, "WalkingGirl");
        var body = Ui.Group(girl, "Body");
        Ui.Image(Ui.Group(body, "FarLeg", -9, 42), Leg, y: -20);
        Ui.Image(Ui.Group(body, "NearLeg", 9, 42), Leg, y: -20);
        var trunk = Ui.Group(body, "Trunk", 0, 36);
        // Lead is added before the frock and Arm after it, so the body comes between the two arms.
        // Grip is a child of Lead and therefore follows each turn and stretch of that arm, and
        // whatever is fastened to HandOf goes with it.
        var lead = Ui.Group(trunk, "Lead", -15, 44);
        Ui.Image(lead, Arm, y: -16);
        Ui.Group(lead, "Grip", 0, -32);
        Ui.Image(trunk, Frock, y: 26);
        Ui.Image(Ui.Group(trunk, "Arm", 15, 45), Arm, y: -16);
        var head = Ui.Group(trunk, "Head", 0, 54);
        Ui.Image(Ui.Group(head, "FarBunch", -45, 26), Bunch, -9, -14, 12);
        Ui.Image(head, HeadPicture, 0, 56);
        Ui.Image(Ui.Group(head, "Bunch", 47, 28), Bunch, 10, -14, -12);
        return Walker.Build(girl, LivingFace.Build(head, -11, 31, 1.3f), Moves);
    }

    static void Walk(Posing pose, float seconds)
    {
        // Over one loop phase runs from 0 to 360. The formulas below use it once or twice over, so
        // the last pose meets the first. The absolute cosine peaks twice in a stride, one bounce
        // for each step.
        float phase = 360 * seconds / StrideSeconds, swing = Maths.Sin(phase), lift = MathF.Abs(Maths.Cos(phase));
        pose.Move("Body", new(0, 9 * lift, 0));
        pose.Turn("Body", 0, 0, 3);
        Step(pose, "FarLeg", phase);
        Step(pose, "NearLeg", phase + 180);
        pose.Squash("Trunk", 0.97f + 0.05f * lift);
        pose.Turn("Arm", 0, 0, 48 * swing);
        // This arm stays stretched out ahead, between -61 and -43 degrees, while the other swings
        // freely through 48 to each side.
        pose.Turn("Lead", 0, 0, -52 - 9 * swing);
        pose.Turn("Head", 0, 0, -2 + 2.5f * swing);
        // Bunches bob twice in a stride, with the bounce of the body. The 60 degrees taken off the
        // doubled phase let them trail it by 30 degrees of the stride, about 0.05 seconds.
        pose.Turn("Bunch", 0, 0, 22 * Maths.Sin(2 * phase - 60) + 8);
        pose.Turn("FarBunch", 0, 0, 16 * Maths.Sin(2 * phase - 60) + 4);
    }

    /// <summary>The foot goes back on the ground and comes forward through the air.</summary>
    static void Step(Posing pose, string leg, float phase)
    {
        pose.Turn(leg, 0, 0, -36 * Maths.Sin(phase));
        pose.Move(leg, new(0, 9 * MathF.Max(-Maths.Cos(phase), 0), 0));
    }

    static void Rejoice(Posing pose, float seconds)
    {
        float wave = Maths.Sin(1200 * seconds);
        // The wave is added with the same sign on both sides, so the arms sway together to one
        // side and back instead of opening and closing: Arm runs from 118 to 138, Lead from -138
        // to -118.
        Raise(pose, "Arm", 128 + 10 * wave);
        Raise(pose, "Lead", -128 + 10 * wave);
        pose.Turn("FarLeg", 0, 0, -26);
        pose.Turn("NearLeg", 0, 0, 30);
        pose.Turn("Head", 0, 0, 4 * wave);
        pose.Turn("Bunch", 0, 0, 38 + 8 * wave);
        pose.Turn("FarBunch", 0, 0, -38 + 8 * wave);
    }

    /// <summary>Up beside the head, and in front of the hair.</summary>
    static void Raise(Posing pose, string arm, float degrees)
    {
        pose.Move(arm, new(0, 0, -0.2f));
        pose.Turn(arm, 0, 0, degrees);
        // An arm of usual length would hardly show beside the big head. The stretch runs along the
        // arm from the shoulder, and takes Grip from 32 to 32 * 1.75 = 56 units away.
        pose.Scale(arm, new(1, 1.75f, 1));
    }

    static void Tumble(Posing pose, float seconds)
    {
        float fall = Ease.OutBounce.At(Maths.Clamp01(seconds / 0.45f));
        // The hips come down from 42 to 42 - 27 = 15 while both legs swing out ahead, which makes
        // her sit. The 6 units to the right shift her backwards.
        pose.Move("Body", new(6 * fall, -27 * fall, 0));
        pose.Turn("FarLeg", 0, 0, -74 * fall);
        pose.Turn("NearLeg", 0, 0, -62 * fall);
        pose.Turn("Arm", 0, 0, 28 * fall);
        pose.Turn("Lead", 0, 0, -40 * fall);
        pose.Turn("Head", 0, 0, 5 * fall);
        pose.Turn("Bunch", 0, 0, 14 * fall);
    }

    static Sprite Leg => Painter.Sprite("GirlLeg", 56, 64, p => p
        .Clay(Pill(15, 40).At(0, 4), Skin, shine: 0.3f)
        .Clay(Box(18, 20, 6).At(0, -9), Boots, shine: 0.4f)
        .Clay(Oval(32, 19).At(-5, -15), Boots).Fill(Pill(16, 5).At(0, 1), Cream), pixelsPerUnit: PixelsPerUnit);

    static Sprite Arm => Painter.Sprite("GirlArm", 40, 60, p => p
        .Clay(Pill(12, 34).At(0, 0), Skin, shine: 0.3f).Clay(Circle(8.5f).At(0, -14), Skin, shine: 0.4f)
        .Clay(Oval(21, 24).At(0, 11), Dress.Darker(0.06f)), pixelsPerUnit: PixelsPerUnit);

    static Sprite Frock => Painter.Sprite("GirlFrock", 110, 90, p =>
    {
        var frock = Curve("M-17 28 Q-26 4 -39 -22 Q0 -34 39 -22 Q26 4 17 28 Q0 34 -17 28Z").Grown(3);
        p.Clay(frock, Dress);
        p.Inside(frock, () =>
        {
            // The hem is drawn from -44 to 44, wider than the frock, and cut off at its outline,
            // so that it ends cleanly at both sides.
            p.Pen(Curve("M-44 -20 Q0 -32 44 -20"), Cream, 7);
            foreach (var (x, y) in ((float, float)[])[(-20, -8), (4, -12), (24, -6), (-8, 4), (14, 6), (-14, 18), (6, 18)])
                p.Fill(Circle(2.8f).At(x, y), Cream.WithAlpha(0.85f));
        });
        // The collar's halves mirror each other about x = -3, not 0, as she looks to the left:
        // they lie at -14 and 8.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(26, 14).Turned(-18 * side).At(11 * side - 3, 26), Cream, shine: 0.3f);
    }, pixelsPerUnit: PixelsPerUnit);

    static Sprite Bunch => Painter.Sprite("GirlBunch", 60, 70, p => p
        .Clay(Drop(48).Scaled(1.15f, 1), Hair).Clay(Circle(6.5f).At(0, 20), Berry), pixelsPerUnit: PixelsPerUnit);

    /// <summary>
    /// All is painted 18 lower to make room for the hat: the stalk ends at 86, beyond the upper
    /// edge at 170 / 2 = 85, and so comes to 68.
    /// </summary>
    static Sprite HeadPicture => Painter.Sprite("GirlHead", 150, 170, p => p.At(0, -18, () =>
    {
        var skull = Oval(116, 94).At(3, 9);
        p.Clay(skull, Hair);
        var face = Oval(98, 78).At(-7, -8) + Oval(102, 46).At(-6, -18);
        p.Fill(face, (Skin.Lighter(0.15f), Skin));
        p.At(-11, -22, () => p.Cheeks(31, 0, width: 19));
        p.Fill(Oval(7, 5).At(-13, -14), Skin.Darker(0.16f));
        // The strands come after the face, so that they fall over the forehead, and are cut off
        // where they would stick out of the skull.
        p.Inside(skull, () =>
        {
            foreach (var (x, y, width, turn) in ((float, float, float, float)[])
                [(48, 4, 30, 14), (-52, 8, 22, -12), (26, 16, 44, 26), (-34, 18, 36, -14), (-6, 19, 46, 8)])
                p.Clay(Oval(width, 48).Turned(turn).At(x, y), Hair, shine: 0.25f);
        });
        // The hat must follow the hair, since it covers the upper ends of the strands.
        var berry = Curve("M-50 20 Q-46 66 0 72 Q46 66 52 20 Q0 38 -50 20Z").Grown(5);
        p.Shadow(berry, drop: 4, blur: 3, strength: 0.25f).Clay(berry, Berry);
        p.Inside(berry, () =>
        {
            foreach (var (x, y) in ((float, float)[])
                [(-38, 32), (-14, 38), (12, 40), (38, 33), (-27, 48), (0, 53), (26, 49), (-12, 64), (14, 64)])
                p.Fill(Drop(8).At(x, y), Palette.Custard);
        });
        // Five leaves fan out from the foot of the stalk at (2, 74), turned by -80, -40, 0, 40 and
        // 80 degrees. Each oval is centred 12 below that point, so it turns about its upper end.
        for (int i = 0; i < 5; i++)
            p.At(2, 74, () => p.Clay(Oval(11, 26).At(0, -12), Palette.DarkLeaf.Lighter(0.2f), shine: 0.3f), turn: -80 + 40 * i);
        p.Pen(Curve("M2 74 Q3 82 9 86"), Palette.DarkLeaf, 5);
    }), pixelsPerUnit: PixelsPerUnit);
}
