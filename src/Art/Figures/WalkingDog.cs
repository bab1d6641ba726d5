/*
 * Builds a puppy from flat painted pictures and supplies the clips that move it. Build hangs each
 * picture on a named group whose origin is the joint, then hands the tree, a face and the shared
 * Moves to a Walker, which chooses the clip. The clip functions turn a time in seconds into a pose
 * and find the parts by name, so a name changed in Build must change in the clips too. Angles are
 * in degrees, and a positive one swings a hanging part to the right.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>A painted puppy, some 125 units high, that trots to the left.</summary>
public static class WalkingDog
{
    const float PixelsPerUnit = 2.5f, StrideSeconds = 0.42f;

    static readonly Color Fur = Palette.Rgb(0xFFF0DA), Patch = Palette.Rgb(0xC9824F), Collar = Palette.Cherry;

    /// <summary>
    /// Walker plays these by name, so all four must be here. The computed lengths are tied to the
    /// formulas: Joy lasts 0.3 seconds because 1200 * 0.3 = 360, one full wave; with a broken wave
    /// the pose would jump at the seam.
    /// </summary>
    static readonly AnimationController Moves = new(
        Clip.Loop("Walk", StrideSeconds).Computed(Walk),
        Clip.Loop("Stand", 1.4f).Squash("Trunk", 1, 1.03f, 1).TurnZ("Tail", 0, 26, -10, 26, -10, 26, 0).TurnZ("Head", 0, 2, 0),
        Clip.Loop("Joy", 0.3f).Computed(Rejoice),
        Clip.Once("Tumble", 0.45f).Computed(Tumble));

    /// <summary>Where a lead is fastened.</summary>
    public static SceneObject CollarOf(Walker dog) => dog.Object.Descendant("Ring")!;

    public static Walker Build(SceneObject parent)
    {
        var dog = Ui.Group(parent, "WalkingDog");
        var body = Ui.Group(dog, "Body");
        // The picture hangs 13 below the joint, so that the leg turns about its upper end. The paw
        // ends 17 below the picture's middle: 28 - 13 - 17 = -2, about the height of the ground.
        Ui.Image(Ui.Group(body, "FarFore", -20, 28), Leg(isFar: true), y: -13);
        Ui.Image(Ui.Group(body, "FarHind", 30, 28), Leg(isFar: true), y: -13);
        Ui.Image(Ui.Group(body, "Tail", 50, 52), Tail, 9, 14);
        var trunk = Ui.Group(body, "Trunk", 0, 24);
        Ui.Image(trunk, Belly, 8, 18);
        Ui.Image(Ui.Group(body, "NearFore", -8, 28), Leg(isFar: false), y: -13);
        Ui.Image(Ui.Group(body, "NearHind", 42, 28), Leg(isFar: false), y: -13);
        Ui.Group(trunk, "Ring", 20, 42);
        var head = Ui.Group(body, "Head", -18, 58);
        Ui.Image(Ui.Group(head, "FarEar", -36, 42), Ear, -4, -15, -14);
        Ui.Image(head, HeadPicture, -8, 22);
        Ui.Image(Ui.Group(head, "Ear", 22, 44), Ear, 6, -16, 14);
        return Walker.Build(dog, LivingFace.Build(head, -17, 23, 1.05f), Moves);
    }

    /// <summary>Its head with a happy face, some 120 units wide, which stands for it on icons.</summary>
    public static void PaintPortrait(Painter p)
    {
        // These places follow from Build, measured from the middle of the head picture at (-8,
        // 22): the far ear is at -36 - 4 + 8 = -32, the face at -17 + 8 = -9. What moves there
        // must move here as well.
        p.At(-32, 5, () => PaintEar(p), turn: -22);
        PaintHead(p);
        p.Face(Mood.Happy, -9, 1, 1.05f).At(36, 6, () => PaintEar(p), turn: 20);
    }

    static void Walk(Posing pose, float seconds)
    {
        float phase = 360 * seconds / StrideSeconds, swing = Maths.Sin(phase), lift = MathF.Abs(Maths.Cos(phase));
        pose.Move("Body", new(0, 7 * lift, 0));
        pose.Turn("Body", 0, 0, 3 * swing);
        // Diagonal legs go nearly together: FarFore at 0 with NearHind at 330, NearFore at 150
        // with FarHind at 180.
        Step(pose, "FarFore", phase);
        Step(pose, "NearFore", phase + 150);
        Step(pose, "FarHind", phase + 180);
        Step(pose, "NearHind", phase + 330);
        pose.Turn("Tail", 0, 0, 30 * Maths.Sin(2 * phase));
        pose.Turn("Head", 0, 0, -4 * swing);
        Flap(pose, 20 * Maths.Sin(2 * phase - 70) + 12);
    }

    static void Step(Posing pose, string leg, float phase)
    {
        pose.Turn(leg, 0, 0, -38 * Maths.Sin(phase));
        pose.Move(leg, new(0, 6 * MathF.Max(-Maths.Cos(phase), 0), 0));
    }

    /// <summary>Both ears go out to their sides.</summary>
    static void Flap(Posing pose, float degrees)
    {
        pose.Turn("Ear", 0, 0, degrees);
        pose.Turn("FarEar", 0, 0, -degrees);
    }

    static void Rejoice(Posing pose, float seconds)
    {
        float wave = Maths.Sin(1200 * seconds);
        pose.Turn("Body", 0, 0, -12);
        pose.Turn("FarFore", 0, 0, -48);
        pose.Turn("NearFore", 0, 0, -38 + 8 * wave);
        pose.Turn("FarHind", 0, 0, 30);
        pose.Turn("NearHind", 0, 0, 38);
        pose.Turn("Tail", 0, 0, 34 * wave);
        Flap(pose, 62 + 12 * wave);
    }

    static void Tumble(Posing pose, float seconds)
    {
        // The clamp holds the last pose once 0.45 seconds are over. Each part below moves by its
        // final value times this share.
        float fall = Ease.OutBounce.At(Maths.Clamp01(seconds / 0.45f));
        pose.Move("Body", new(0, -16 * fall, 0));
        foreach (string leg in (string[])["FarFore", "NearFore"]) pose.Turn(leg, 0, 0, -70 * fall);
        foreach (string leg in (string[])["FarHind", "NearHind"]) pose.Turn(leg, 0, 0, 66 * fall);
        pose.Turn("Tail", 0, 0, -70 * fall);
        pose.Move("Head", new(0, -8 * fall, 0));
        Flap(pose, -8 * fall);
    }

    static Sprite Leg(bool isFar) => Painter.Sprite("DogLeg", 40, 44, p =>
    {
        var fur = isFar ? Fur.Darker(0.16f) : Fur;
        p.Clay(Pill(16, 30).At(0, 3), fur, shine: 0.3f).Clay(Oval(23, 14).At(-3, -10), fur, shine: 0.5f);
    }, isFar, PixelsPerUnit);

    static Sprite Belly => Painter.Sprite("DogBelly", 120, 80, p =>
    {
        var belly = Oval(94, 54);
        p.Clay(belly, Fur);
        // The patch reaches up to 16 + 20 = 36 but the belly only to 27, so it is cut off just
        // inside the outline.
        p.Inside(belly.Grown(-1), () => p.Soft(Oval(50, 40).At(18, 16), Patch, blur: 1));
        p.Clay(Oval(20, 44).Turned(16).At(-22, 8), Collar).Clay(Circle(5.5f).At(-31, -13), Palette.Brass);
    }, pixelsPerUnit: PixelsPerUnit);

    /// <summary>
    /// The curve starts at (-9, -14) and Build shifts the picture by (9, 14), which puts the root
    /// of the tail exactly on its joint.
    /// </summary>
    static Sprite Tail => Painter.Sprite("DogTail", 60, 70, p => p
        .Clay(Curve("M-9 -14 Q2 -8 3 8 Q4 20 10 24").Stroked(15), Fur)
        .Clay(Oval(16, 18).Turned(-20).At(9, 20), Patch, shine: 0.3f), pixelsPerUnit: PixelsPerUnit);

    static Sprite Ear => Painter.Sprite("DogEar", 60, 70, PaintEar, pixelsPerUnit: PixelsPerUnit);

    static Sprite HeadPicture => Painter.Sprite("DogHead", 120, 110, PaintHead, pixelsPerUnit: PixelsPerUnit);

    static void PaintEar(Painter p) => p.Clay(Drop(52).Scaled(0.95f, 1), Patch.Darker(0.06f));

    static void PaintHead(Painter p)
    {
        var head = Oval(84, 68) + Oval(92, 40).At(0, -10);
        p.Clay(head, Fur);
        p.Inside(head.Grown(-1), () => p.Soft(Oval(38, 46).At(16, 14), Patch.Lighter(0.1f), blur: 0.8f));
        p.Soft(Oval(48, 32).At(-10, -13), Color.White.WithAlpha(0.9f), blur: 3);
        p.At(-8, -13, () => p.Cheeks(28, 0, width: 15));
        p.Clay(Oval(14, 9).At(-9, 2), Palette.Cocoa.Darker(0.5f));
    }
}
