using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG328;

/// <summary>What else lies on the board: the rice cake, a piece that failed, the mark for the right size, and the tray.</summary>
static class RiceCakeBoard
{
    /// <summary>Where the middle of a finished piece is.</summary>
    public static readonly Vector3 PiecePlace = new(10.8f, 0, 0);

    const float MarkRadius = 3.7f;

    static readonly Color White = Color.Hex(0xFFF9EF), Shade = Color.Hex(0xDDD0EA);

    /// <summary>As white as rice: with a warm shade it would look like skin.</summary>
    /// <param name="top">The height at which it is palest.</param>
    public static Color ColorAt(float height, float top) =>
        Color.Lerp(White, Shade, 0.85f * Maths.SmoothStep(0.93f * top, 0, height));

    /// <summary>As the mortar leaves it.</summary>
    public static SceneObject Block()
    {
        var root = new SceneObject("Rice cake").AsMover();
        var body = root.AddChild("Body").Add<Jelly>().Object;
        body.Part("Model", Materials.Wet, static () => Shape.Ball(6.1f, 4.6f, 6, 2.2f, segments: 72)
            .Deform(static point => (point * (1 - 0.05f * FoldAt(point)))
                .WithY(Math.Max(point.Y + 2.2f - 0.5f * FoldAt(point), 0)))
            .Paint(static point => Color.Lerp(ColorAt(point.Y, 6.8f), Shade, 0.4f * FoldAt(point))));
        root.AddChild("Steam", new(0, 5, -5.5f)).Add(Particles.Steam(radius: 2.5f, size: 5)).Rate = 2.5f;
        return root;
    }

    /// <summary>Soft folds that wind up to the top, as pounding and turning leaves them.</summary>
    static float FoldAt(Vector3 point)
    {
        float outward = point.WithY(0).Length() / 6, angle = Maths.Atan2(point.Z, point.X);
        return MathF.Pow(0.5f + 0.5f * Maths.Sin(3 * angle + 260 * outward), 5)
            * Maths.SmoothStep(0.12f, 0.4f, outward) * Maths.SmoothStep(1.05f, 0.8f, outward);
    }

    /// <summary>It snapped into sticky threads.</summary>
    public static SceneObject Failed()
    {
        var root = new SceneObject("Failed piece").AsMover();
        root.Part("Mess", Materials.Wet, static () => Shape.Cylinder(3.4f, 0.9f, 0.44f, 44).Wobble(0.16f, 3).Paint(RiceCake)
            .Add(Shape.Ball(1.3f, 0.8f, 1.1f).Paint(RiceCake).Move(0.8f, 0.9f, 0.5f))
            .Add(Shape.Many(7, static i => Shape.Sweep(
                [new(-1.4f, 0.7f, 0.3f * i - 1), new(-3.6f, 1.2f + 0.3f * Shape.Jitter(i), 0.8f * i - 2.6f),
                    new(-5.4f, 0.2f, 1.1f * i - 3.4f)],
                along => 0.34f - 0.26f * along, steps: 10, segments: 6).Paint(RiceCake)))).At(PiecePlace);
        root.Children[0].Add<Jelly>();
        return root;
    }

    /// <summary>A ring on the board: dashed, then whole with a tick, at last with a cross; one for each second.</summary>
    public static SceneObject SizeMark()
    {
        var model = new SceneObject("Size").At(PiecePlace + new Vector3(0, 0.06f, -0.8f));
        model.Part("Wanted", Materials.Glow, static () => Shape.Many(14, static i =>
            Shape.Box(1.05f, 0.05f, 0.3f, 0.02f).Move(0, 0, MarkRadius).Turn(0, 360f * i / 14, 0)).Paint(Enamel));
        model.Part("Right", Materials.Glow, static () => Ring().Add(Shape.Sweep(
            [new(0.9f, 0, 0), new(0.2f, 0, 0.7f), new(-1.1f, 0, -0.8f)], _ => 0.24f, flatness: 0.3f, steps: 16)
            .Move(0, 0, -MarkRadius - 1.5f))
            .Paint(Pea)).Hidden();
        model.Part("Wrong", Materials.Glow, static () => Ring().Add(Shape.Box(2.2f, 0.1f, 0.45f).Turn(0, 45, 0)
            .Add(Shape.Box(2.2f, 0.1f, 0.45f).Turn(0, -45, 0)).Move(0, 0, -MarkRadius - 1.5f)).Paint(Cherry)).Hidden();
        model.Animate(Clip.Once("Sizes", 3).Show("Wanted", true, (1, false)).Show("Right", false, (1, true), (2, false))
            .Show("Wrong", false, (2, true)));
        return MG_Guide.Build(model.WithoutShadow());
    }

    /// <summary>A floured tray, and the pieces that are still to come onto it.</summary>
    public static SceneObject[] Tray(SceneObject place, int count)
    {
        place.Part("Tray", Materials.Clay, static () => Shape.Box(26.4f, 0.9f, 7.4f, 0.4f).Paint(Grain).Move(0, 0.45f, 0)
            .Add(Shape.Box(25.2f, 0.3f, 6.2f, 0.14f).Paint(Wood.Lighter(0.15f)).Move(0, 0.82f, 0)));
        for (int i = 0; i < count; i++)
            place.Part("Leaf", Materials.Vegetable, BambooLeaf)
                .At(PlaceOnTray(i)).Turned(0, 18 - 9 * i, 0).Scaled(0.85f).WithoutShadow();
        return
        [
            .. Enumerable.Range(0, count).Select(i => place.Part($"Piece {i}", Materials.Wet, PulledPiece.Done)
                .At(PlaceOnTray(i) + 0.1f * Vector3.UnitY).Turned(0, 40 * i, 0).Scaled(0.66f).Hidden()),
        ];

        Vector3 PlaceOnTray(int i) => new(4.9f * ((count - 1) / 2f - i), 0.98f, 0.3f * Maths.Sin(140 * i));
    }

    static Shape BambooLeaf() => Shape.Ball(2.8f, 0.1f, 3.1f, segments: 36)
        .Deform(static point => point * new Vector3(1 - 0.25f * MathF.Abs(point.Z) / 3.1f, 1, 1))
        .Paint(static point => Color.Lerp(Leaf, DarkLeaf, 0.25f + 0.2f * MathF.Abs(point.X)))
        .Add(Shape.Capsule(new(0, 0.1f, -3), new(0, 0.1f, 3), 0.12f).Paint(PaleLeaf));

    static Shape Ring() => Shape.Torus(MarkRadius, 0.17f).Scale(1, 0.3f, 1);
}
