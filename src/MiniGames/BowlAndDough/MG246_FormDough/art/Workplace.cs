using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG246;

/// <summary>A floured mat on the cutting board, and at its edges what the pasta is made of and was cut with.</summary>
static class Workplace
{
    const float Top = 1.1f;

    public static void Build(SceneObject root)
    {
        PastryMat.Build(root).At(0, Top - PastryMat.Thickness, 0);
        root.Part("Eggs", Materials.Clay, Meshes.Of(EggBrown, Foods.Egg)).At(-10.4f, Top + 1.5f, -6.8f).Turned(74, 30, 0)
            .Scaled(0.75f);
        root.Part("Egg", Materials.Clay, Meshes.Of(EggCream, Foods.Egg)).At(-13, Top + 1.5f, -5.4f).Turned(80, -40, 0)
            .Scaled(0.75f);
        root.Part("Spinach", Materials.Vegetable,
            static () => Leaf(0).Add(Leaf(48).Move(0.6f, 0.2f, 0)).Add(Leaf(-40).Move(-0.4f, 0.3f, 0.3f)))
            .At(13, Top, 7.4f).Turned(0, 215, 0);
        root.Part("Cutter", Materials.Enamel, static () => Wheel()).At(-10.6f, Top + 1.5f, 6.4f).Turned(0, 64, 0);
    }

    static Shape Leaf(float turn) => Shape.Ball(1.25f, 0.14f, 2, segments: 18)
        .Deform(static point => point.WithY(point.Y + 0.2f * point.X * point.X + 0.12f * MathF.Sin(3 * point.Z)))
        .Paint(static point => Color.Lerp(PaleLeaf, DarkLeaf, Maths.SmoothStep(0, 0.35f, MathF.Abs(point.X)))).Move(0, 0.3f, 2.2f)
        .Add(Shape.Capsule(new(0, 0.2f, -1.4f), new(0, 0.3f, 0.8f), 0.17f).Paint(Pea)).Turn(0, turn, 0);

    /// <summary>Lies on its side, with its handle along z.</summary>
    static Shape Wheel() => Shape.Lathe(44, (0, -0.16f), (1.45f, -0.16f, 0.05f), (1.45f, 0.16f, 0.05f), (0, 0.16f))
        .Deform(static point => point * (1 + 0.07f * MathF.Cos(11 * MathF.Atan2(point.Z, point.X)))).Paint(Brass)
        .Add(Shape.Ball(0.4f, 0.35f, 0.4f).Paint(Steel))
        .Add(Shape.Capsule(new(0, 0.1f, 0.3f), new(0, 0.1f, 2.2f), 0.24f).Paint(Steel))
        .Add(Shape.Capsule(new(0, 0.1f, 2.6f), new(0, 0.1f, 5.4f), 0.5f, 0.62f).Paint(Coral)).Move(0, -1.1f, 0);
}
