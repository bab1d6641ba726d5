using static Kelu.Art.Palette;

namespace Kelu.Art;

// For sushi rice and rice cake.
public static partial class Tools
{
    /// <summary>A flat paddle that rice doesn't stick to: its blade has little bumps.</summary>
    public static readonly Tool RicePaddle = new("rice paddle", KnifeGrip,
        () => Shape.Sweep([new(0, 1.5f, 9.6f), new(0, 1.9f, 12.5f), new(0, 2, 15.2f)], _ => 1.15f, flatness: 0.7f),
        () => Shape.Extrude(Outline.Polar(26, PaddleBlade), 0.9f, 0.4f)
            .Add(Shape.Sweep([new(0, 0.1f, 3.2f), new(0, 0.7f, 6), new(0, 1.5f, 9.8f)], along => 1.35f - 0.35f * along, 0.6f))
            .Paint(Sky)
            .Add(Detail.Coarse(() =>
                Shape.Many(11, i => Shape.Ball(0.32f, 0.25f, 0.32f).Move(1.5f * (i % 3 - 1), 0.46f, 1.6f * (i / 3) - 3.4f)))
                .Paint(Sky.Lighter(0.35f))))
    { Grip = new(0, 1.9f, 12.5f) };

    /// <summary>The wide wooden tub in which rice is mixed with vinegar.</summary>
    public static readonly Tool RiceTub = new("rice tub", Brass,
        () => Shape.Torus(13.05f, 0.42f).Move(0, 1.5f, 0).Add(Shape.Torus(13.3f, 0.42f).Move(0, 4.4f, 0)),
        () => Shape.Lathe(60, (0, 0), (12.8f, 0, 0.4f), (13.4f, 6, 0.4f), (12.3f, 6, 0.4f), (11.9f, 1.1f, 0.6f), (0, 1.1f))
            .Paint(Stave))
    { Hollow = new(1.1f, 11.8f, 6, 12.3f) };

    /// <summary>A hollowed tree stump, in which steamed rice is pounded.</summary>
    public static readonly Tool Mortar = new("mortar", Coral,
        () => Shape.Torus(11.9f, 0.55f).Move(0, 5.6f, 0).Add(Shape.Torus(11.9f, 0.55f).Move(0, 6.7f, 0)),
        () => Shape.Lathe(56, (0, 0, 0, Grain), (12.4f, 0, 1, Grain), (11.4f, 6, 5, Grain), (13.6f, 13, 1.2f, Wood),
            (10.9f, 13, 0.7f, Wood), (9.6f, 9, 3.5f, Grain), (5, 6, 3, Grain), (0, 6)))
    { Hollow = new(6, 4, 13, 10.8f) { IsRounded = true, Wall = 2.6f } };

    /// <summary>A big wooden hammer that pounds with the end of its head, at y = 0.</summary>
    public static readonly Tool Pestle = new("pestle", Coral,
        () => Shape.Torus(2.75f, 0.3f).Move(0, 2.3f, 0).Add(Shape.Torus(2.75f, 0.3f).Move(0, 7.7f, 0)),
        () => Shape.Lathe(32, (0, 0, 0, Flour), (2.5f, 0, 0.8f, Flour), (2.9f, 5, 4, Wood), (2.5f, 10, 0.8f, Wood), (0, 10))
            .Add(Shape.Capsule(new(0, 5, 0), new(0, 5, 22), 0.8f, 0.95f).Paint(Grain))
            .Add(Shape.Capsule(new(0, 5, 14), new(0, 5, 22), 0.9f, 1.05f).Paint(KnifeGrip)))
    { Grip = new(0, 5, 17.5f) };

    /// <summary>
    /// A round paper fan that stands upright, with the middle of its paper at the origin and its picture towards +z.
    /// </summary>
    public static readonly Tool Fan = new("fan", Sky.Lighter(0.15f),
        () => Detail.Coarse(() => FanPaper(6.5f, 0.5f)),
        () => Detail.Coarse(() => FanPaper(7, 0.34f).Paint(Enamel)
            .Add(Shape.Sweep([new(0, -5, 0), new(0, -8, 0), new(0, -13, 0)], along => 0.75f + 0.35f * along).Paint(Cocoa))
            .Add(Shape.Ball(1.5f, 1.3f, 0.7f).Paint(Cocoa).Move(0, -6.3f, 0))
            .Add(Goldfish().Turn(0, 0, 18).Move(0.4f, 0.7f, 0.3f))
            .Add(Shape.Many(3, i => Shape.Torus(0.5f + 0.2f * i, 0.12f, 12).Turn(90, 0, 0)
                .Move(0.9f * i - 3.2f, 2.2f + 1.2f * i, 0.28f)).Paint(Enamel))));

    static float PaddleBlade(float angle) => 1 / MathF.Sqrt(
        MathF.Pow(MathF.Cos(angle) / 3.2f, 2) + MathF.Pow(MathF.Sin(angle) / 4.9f, 2));

    static Color Stave(Vector3 point) =>
        (int)MathF.Floor(Maths.Repeat(Maths.Atan2(point.X, point.Z) + 3, 360) / 18) % 2 == 0 ? Wood
            : Color.Lerp(Wood, Grain, 0.55f);

    static Shape FanPaper(float radius, float thickness) =>
        Shape.Extrude(Outline.Polar(30, angle => radius * (1 - 0.07f * MathF.Sin(angle))), thickness, 0.12f).Turn(-90, 0, 0);

    static Shape Goldfish() => Detail.Coarse(() => Shape.Ball(2.3f, 1.5f, 0.35f).Paint(Coral)
        .Add(Shape.Ball(1.5f, 0.75f, 0.25f).Turn(0, 0, 32).Move(-2.9f, 0.75f, 0).Paint(Tangerine))
        .Add(Shape.Ball(1.5f, 0.75f, 0.25f).Turn(0, 0, -32).Move(-2.9f, -0.75f, 0).Paint(Tangerine))
        .Add(Shape.Ball(0.9f, 0.5f, 0.25f).Turn(0, 0, 40).Move(-0.3f, 1.45f, 0).Paint(Tangerine))
        .Add(Shape.Ball(0.3f, 0.3f, 0.15f).Move(1.3f, 0.35f, 0.3f).Paint(Text)));

    /// <summary>Woven of bamboo, with its rim at y = 0; there is room below it.</summary>
    public static readonly Tool SteamerLid = new("steamer lid", Wood,
        () => Shape.Lathe((0, 4.6f), (9.4f, 2.4f), (9.7f, 0), (10.7f, 0, 0.3f), (10.6f, 2.8f, 0.5f), (5, 5.6f, 6), (0, 6)),
        () => Shape.Torus(10.65f, 0.4f).Move(0, 0.7f, 0).Add(Shape.Torus(10.5f, 0.4f).Move(0, 2.6f, 0))
            .Add(Shape.Many(7, i => Shape.Sweep(
                [new(-9.4f, 3.4f, 0), new(-5, 5.5f, 0), new(0, 6, 0), new(5, 5.5f, 0), new(9.4f, 3.4f, 0)],
                _ => 0.32f, flatness: 0.5f, steps: 12, segments: 5).Turn(0, 180f * i / 7, 0)))
            .Paint(Grain)
            .Add(Shape.Sweep([new(-2.4f, 5.8f, 0), new(-2, 8.2f, 0), new(2, 8.2f, 0), new(2.4f, 5.8f, 0)], 0.75f)
                .Paint(Cocoa.Lighter(0.15f))));

    /// <summary>Not white, or rice could not be told from it.</summary>
    static Color SteamerLinen => Mint.Lighter(0.5f);

    /// <summary>A cloth in the <see cref="Steamer"/>, up to its rim.</summary>
    public static Shape SteamerLining() => Shape.Lathe(
        (10.5f, 5, 0, SteamerLinen), (10.6f, 6, 0.3f), (9.8f, 6.7f, 0.4f), (9, 6, 0.3f), (8.7f, 1.7f, 1.2f), (0, 1.5f));

    /// <summary>
    /// What hangs out of it on one side: hemmed at the origin, and reaching to −x. Turned over onto the food, it ends at the round
    /// rim, and bulges alike for all four sides: so each can lie on the others.
    /// </summary>
    public static Shape SteamerCloth()
    {
        const float Rim = 10.6f, HemPlace = 9.9f;

        var top = Shape.Surface(16, 16, (u, v) =>
        {
            var side = 2 * u - 1;
            var length = 10.2f * v - 0.9f * MathF.Pow(v, 8) * side * side * side * side;
            var width = MathF.Min(7.4f - 2.6f * v * v, MathF.Sqrt(Rim * Rim - MathF.Pow(HemPlace - length, 2)));
            var inwards = 1 - new Vector2(HemPlace - length, width * side).Length() / Rim;
            return new Vector3(0.4f - length, -inwards * (0.5f + 0.9f * inwards), -width * side);
        });
        return top.Add(top.Copy().Move(0, -0.12f, 0).InsideOut())
            .PaintAcross(at => at.Y > 0.92f || at.X is < 0.05f or > 0.95f ? Enamel : SteamerLinen);
    }
}
