namespace Kelu.MiniGames.MG612;

/// <summary>What swims and sinks in the tank, whose y grows downwards.</summary>
static class FishArt
{
    /// <summary>So its nose is where a fish of size 1 eats.</summary>
    const float FishSize = 2.5f;

    const float BiscuitRadius = 9, BiscuitThickness = 3.4f;
    const int Petals = 6;

    static readonly Color Crust = Palette.Rgb(0xF7739B), Icing = Palette.Rgb(0xFFF0C4);

    /// <summary>It looks along +x.</summary>
    public static Goldfish Build(SceneObject parent, GoldfishBreed breed)
    {
        var fish = Goldfish.Build(parent, breed);
        fish.Object.Turned(180, 0, 0).Scaled(FishSize).WithoutShadow();
        return fish;
    }

    /// <summary>The template of a biscuit.</summary>
    public static SceneObject Food()
    {
        var root = new SceneObject("Food");
        root.AddChild("joint").Part("Biscuit", Materials.Clay, Biscuit).WithoutShadow();
        return root;
    }

    /// <summary>For the icons.</summary>
    public static void Picture(SceneObject parent) => parent.Part("Biscuit", Materials.Clay, Biscuit).Turned(90, 0, 0);

    /// <summary>A flower with a cream middle on both sides, lying flat.</summary>
    static Shape Biscuit()
    {
        var outline = Outline.Polar(
            60, static angle => BiscuitRadius * (0.84f + 0.16f * MathF.Abs(MathF.Sin(Petals / 2f * angle))));
        return Shape.Extrude(outline, BiscuitThickness, 1.1f).Paint(Crust)
            .Add(Shape.Ball(0.52f * BiscuitRadius, BiscuitThickness / 2 + 0.9f, 0.52f * BiscuitRadius, segments: 20).Paint(Icing))
            .Add(Shape.Many(Petals, static i => Shape.Ball(1.1f, BiscuitThickness / 2 + 0.5f, 1.1f, segments: 10)
                .Move(0.74f * BiscuitRadius, 0, 0).Turn(0, 360f * i / Petals, 0)).Paint(Palette.Sunshine));
    }
}
