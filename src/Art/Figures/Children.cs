/*
 * Turns shape recipes into living models of two children. Girl and Boy each hand Build a body, a
 * head, an arm and a leg as functions; Build makes meshes of body and head, passes the limbs on as
 * functions and adds joints and face places that both children share, so a changed number there
 * moves both. Both heads come from Head, which joins skull, ears, nose and cheeks with a hairdo
 * whose fringe is described by a function.
 */
namespace Kelu.Art;

/// <summary>
/// A girl with pigtails and a boy with a tousled head, Kelu's young neighbours. They stand on y = 0, look towards +z, are 18 high
/// and can run.
/// </summary>
public static class Children
{
    /// <summary>Their heads are Kelu's, in the size of a <see cref="LivingModel"/>.</summary>
    const float HeadSize = 0.212f;

    /// <summary>
    /// Skull and hair are both lifted by this and scaled by HeadSize, so that the hair stays fitted
    /// around the skull.
    /// </summary>
    const float HeadHeight = 4.3f;

    static readonly Color GirlsHair = Palette.Rgb(0xA5603C), BoysHair = Palette.Rgb(0x7A4B46), Skin = Palette.KeluSkin;

    /// <summary>
    /// The sleeves repeat the coral of GirlsBody, as the boy's sleeves and stockings repeat the
    /// colours of BoysBody; change them together.
    /// </summary>
    public static LivingModel Girl(SceneObject parent) => Build(parent, "Girl", GirlsBody, GirlsHead,
        static () => Arm(Palette.Coral), static () => Leg(Palette.Enamel, Palette.Cherry));

    public static LivingModel Boy(SceneObject parent) => Build(parent, "Boy", BoysBody, BoysHead,
        static () => Arm(Palette.Sunshine), static () => Leg(Palette.Navy.Lighter(0.15f), Palette.Mint));

    static LivingModel Build(
        SceneObject parent, string name, Func<Shape> body, Func<Shape> head, Func<Shape> arm, Func<Shape> leg) =>
        LivingModel.Build(parent, name, new()
        {
            Body = Meshes.Of(body),
            Head = Meshes.Of(head),
            Arm = arm,
            Leg = leg,
            Hip = new(1.5f, 4.4f, 0),
            Neck = new(0, 8.6f, 0),
            Shoulder = new(2.2f, 7.9f, 0),
            Eye = new(2.05f, 3.7f, 4.35f),
            EyeSize = 0.78f,
            Mouth = new(0, 1.75f, 4.4f),
            HeadTilt = -14,
        });

    /// <summary>In a coat that swings out, with a heart on it.</summary>
    static Shape GirlsBody() => Shape.Lathe(28, (0, 3.3f), (4.5f, 3.1f, 0.6f), (3.3f, 6, 1), (2.5f, 8.6f, 0.7f), (0, 9.2f))
        .Scale(1, 1, 0.88f).Paint(Palette.Coral)
        .Add(Shape.Torus(4.3f, 0.42f).Scale(1, 1, 0.88f).Move(0, 3.5f, 0).Paint(Palette.Enamel))
        .Add(Shape.Torus(2.1f, 0.72f).Move(0, 8.7f, 0).Paint(Palette.Enamel))
        .Add(Sculpt.Heart(0.85f).Turn(-14, 0, 0).Move(0, 6.3f, 2.95f).Paint(Palette.Enamel));

    /// <summary>In a hooded jumper over short trousers.</summary>
    static Shape BoysBody() => Shape.Ball(3.5f, 3.3f, 3, squareness: 2.5f).Move(0, 6.4f, 0).Paint(Palette.Sunshine)
        .Add(Shape.Ball(3.1f, 1.9f, 2.7f, squareness: 2.5f).Move(0, 4.3f, 0).Paint(Palette.Navy.Lighter(0.15f)))
        .Add(Shape.Torus(2.3f, 0.8f).Move(0, 8.8f, -0.3f).Paint(Palette.Sunshine.Lighter(0.4f)))
        .Add(Sculpt.Heart(0.95f).Move(0, 6.5f, 2.9f).Paint(Palette.Coral));

    /// <summary>
    /// The origin is the shoulder. The hand's middle lies about 0.86 from the sleeve's end, less
    /// than its radius of 1.05, so no gap opens.
    /// </summary>
    static Shape Arm(Color sleeve) => Shape.Capsule(Vector3.Zero, new(1.9f, -2.5f, 0.5f), 1.05f, 1.1f).Paint(sleeve)
        .Add(Shape.Ball(1.05f).Paint(Skin).Move(2.35f, -3.2f, 0.7f));

    /// <summary>
    /// The origin is the hip. The sole lies 3.45 + 0.95 = 4.4 below it, which is the hip's height
    /// in Build, so the shoe stands on y = 0. A longer leg needs a higher hip.
    /// </summary>
    static Shape Leg(Color stocking, Color shoe) => Shape.Capsule(Vector3.Zero, new(0, -2.9f, 0), 1.2f, 0.95f).Paint(stocking)
        .Add(Shape.Ball(1.3f, 0.95f, 1.9f, squareness: 2.4f).Paint(shoe).Move(0, -3.45f, 0.55f));

    /// <summary>
    /// The fringe grows from 0.7 in the middle to 1.22 at one radian. The pigtails join the hair
    /// before Head paints it, while the bows are added to the finished head and so keep their own
    /// colour.
    /// </summary>
    static Shape GirlsHead() => Head(GirlsHair, Hair(static around => 0.7f + 0.52f * MathF.Sqrt(MathF.Min(1, MathF.Abs(around))))
        .Add(Shape.Sweep([new(5, 5.6f, -1.2f), new(7.4f, 5.4f, -1.4f), new(8, 2.6f, -1.2f), new(7.2f, 0.4f, -0.8f)],
            static along => 0.7f + 1.15f * Maths.Sin(20 + 140 * along)).AndMirrored()))
        .Add(Shape.Ball(0.7f).Add(Shape.Ball(1.15f, 0.85f, 0.6f).Turn(0, 0, 52).Move(0.7f, 1, 0))
            .Add(Shape.Ball(1.15f, 0.85f, 0.6f).Turn(0, 0, -52).Move(0.5f, -0.9f, 0)).Move(5.5f, 6, -0.4f)
            .AndMirrored().Paint(Palette.Sunshine));

    /// <summary>
    /// The sine makes a jagged fringe between 0.86 and 1.06, and its shift of 0.7 keeps the two
    /// sides from matching.
    /// </summary>
    static Shape BoysHead() => Head(BoysHair, Hair(static around => 0.86f + 0.2f * MathF.Abs(MathF.Sin(3.1f * around + 0.7f)))
        .Add(Shape.Many(3, static i => Shape.Ball(1.5f, 1, 1.9f).Turn(-34, 46 * (i - 1), 0).Move(1.5f * (i - 1), 8.9f, 0.6f))));

    /// <summary>
    /// Paint colours what has been joined so far, so skull and ears get their skin before hair,
    /// nose and cheeks bring in their own colours.
    /// </summary>
    static Shape Head(Color hairColor, Shape hair) => Skull.Kelu.Solid().Scale(HeadSize).Move(0, HeadHeight, 0)
        .Add(Shape.Ball(0.8f, 1, 0.7f).Move(5.4f, 3.6f, 0.2f).AndMirrored()).Paint(Skin)
        .Add(hair.Paint(hairColor))
        .Add(Shape.Ball(0.42f, 0.34f, 0.32f).Move(0, 2.9f, 4.6f).Paint(Palette.HandBlush))
        .Add(Shape.Ball(0.95f, 0.6f, 0.3f).Turn(0, 34, 0).Move(3.5f, 2.3f, 3.65f).AndMirrored().Paint(Palette.Rose));

    /// <param name="fringeAt">How far down the fringe reaches at an angle around the head, both in radians.</param>
    static Shape Hair(Func<float, float> fringeAt) => Skull.Kelu.Shell(around => float.Lerp(
            fringeAt(around), 2.05f, Maths.SmoothStep(0.95f, 1.4f, MathF.Abs(around))), 1.09f, segments: 40)
        .Scale(HeadSize).Move(0, HeadHeight, 0);
}
