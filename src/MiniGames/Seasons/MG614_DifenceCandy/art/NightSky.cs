namespace Kelu.MiniGames.MG614;

/// <summary>What stands behind the fence: bare trees before a large moon and many stars.</summary>
static class NightSky
{
    const float Depth = -84, Width = 250, Height = 100;

    static readonly Color Low = Palette.Rgb(0x7C5CC8), High = Palette.Rgb(0x40348F), Bark = Palette.Rgb(0x35297A);
    static readonly Color Moon = Palette.Rgb(0xFFF1B8), Crater = Palette.Rgb(0xF7DE93), Star = Palette.Rgb(0xFFF6D8);

    public static void Build(SceneObject garden)
    {
        var sky = garden.AddChild("Sky", new(0, 0, Depth));
        sky.Part("Air", Materials.Glow, static () => Shape.Sheet(Width, Height, cells: 12).Move(0, Height / 2, 0)
            .Paint(static point => Color.Lerp(Low, High, Maths.SmoothStep(2, 20, point.Y)))).WithoutShadow();
        sky.Part("Lights", Materials.Glow, static () => Stars().Add(FullMoon())).WithoutShadow();
        sky.Part("Trees", Materials.Glow, static () => Tree(39, 0.72f).Add(Tree(-49, 0.78f))).WithoutShadow();
    }

    static Shape FullMoon() => Shape.Ball(5.6f, 5.6f, 0.4f).Paint(Moon)
        .Add(Shape.Ball(1.6f, 1.6f, 0.3f).Move(2, 2.2f, 0.3f).Add(Shape.Ball(1.1f, 1.1f, 0.3f).Move(-2.6f, -1.4f, 0.3f))
            .Add(Shape.Ball(0.8f, 0.8f, 0.3f).Move(1, -3.2f, 0.3f)).Paint(Crater))
        .Move(-33, 14.6f, 1);

    static Shape Stars() => Detail.Coarse(static () => Shape.Many(40, static i =>
        Shape.Ball(0.25f + 0.3f * Shape.Jitter(i, 1), 0.25f + 0.3f * Shape.Jitter(i, 1), 0.1f, segments: 8)
            .Move(120 * (Shape.Jitter(i, 2) - 0.5f), 5 + 17 * Shape.Jitter(i, 3), 0.6f)).Paint(Star));

    /// <summary>With crooked boughs.</summary>
    static Shape Tree(float x, float size) => Detail.Coarse(() =>
        Bough((0, 0), (1.5f, 12), (0, 24), 2.2f).Add(Bough((0.8f, 12), (6, 17), (7, 25), 1.2f))
            .Add(Bough((0.8f, 15), (-5, 19), (-9, 20), 1.1f)).Add(Bough((-5, 19), (-7, 23), (-6, 27), 0.7f))
            .Add(Bough((5.6f, 18), (9, 20), (12, 20), 0.7f)).Scale(size).Move(x, 0, 3).Paint(Bark));

    static Shape Bough((float X, float Y) from, (float X, float Y) over, (float X, float Y) to, float thickness) => Shape.Sweep(
        [new(from.X, from.Y, 0), new(over.X, over.Y, 0), new(to.X, to.Y, 0)], along => thickness * (1 - 0.8f * along));
}
