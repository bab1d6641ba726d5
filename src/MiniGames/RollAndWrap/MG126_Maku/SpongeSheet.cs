using static Kelu.Art.Garnish;

namespace Kelu.MiniGames.MG126;

/// <summary>
/// A sheet of sponge cake with chocolate cream, which is rolled up away from the player, or torn. Its roll ends up at the far
/// edge.
/// </summary>
static class SpongeSheet
{
    /// <summary>Its animations, and those of the hands.</summary>
    public const string Roll = "Roll", Tear = "Tear";

    /// <summary>Where it can be taken, and where its success or mishap is shown.</summary>
    public const string CommandObj = "CommandObj", GushaPos = "GushaPos";

    public const float RollSeconds = 1.15f, TearSeconds = 0.95f, TearsAt = 0.2f;

    /// <summary>Where it ends, away from the player, and where its roll ends up.</summary>
    public const float FarEdge = -8.7f;

    const string Cake = "Cake", Cream = "Cream";
    const float Width = 26, Length = 20.6f, Middle = FarEdge + Length / 2;
    const float SpongeThickness = 1.35f, CreamThickness = 0.95f, Turn = SpongeThickness + CreamThickness;
    const float PressSeconds = 0.3f, RolledWhenTorn = 0.6f;
    const int Ridges = 9, Scraps = 9;

    /// <summary>As thick as the roll looks beside it.</summary>
    const float SliceRadius = 3.1f;

    public static readonly Vector3 TraySize = new(1.52f, 0.5f, 1.92f);

    static readonly Roll Rolling = new(Vector3.UnitZ, FarEdge, Length, Turn, core: 0.9f);

    static readonly Layer Sponge = new(Width, Length, SpongeThickness, Preparations.SpongeDough)
        { Roundness = 0.03f, Fineness = new(0.5f, 1.7f) };

    static readonly Layer Filling = new(Width - 0.5f, Length - 1, CreamThickness, Chocolate)
        { Roundness = 0.04f, Fineness = new(0.2f, 1.9f) };

    static readonly Layer Torn = new(6.6f, 5.2f, SpongeThickness, Preparations.SpongeDough)
        { Roundness = 0.4f, Under = Preparations.SpongeSkin, Unevenness = 0.4f };

    /// <summary>How much is rolled up at a time of a careful roll.</summary>
    public static float AmountAt(float time) => Maths.SmoothStep(0, RollSeconds - PressSeconds, time);

    /// <summary>The same for a hasty one.</summary>
    public static float HastyAmountAt(float time) => RolledWhenTorn * MathF.Min(time / TearsAt, 1);

    /// <summary>How much of the animation has passed when so much is rolled up.</summary>
    public static float RollShareOf(float amount) =>
        (0.5f - MathF.Sin(MathF.Asin(1 - 2 * amount) / 3)) * (1 - PressSeconds / RollSeconds);

    /// <summary>The same for the hasty one.</summary>
    public static float TearShareOf(float amount) => MathF.Min(amount / RolledWhenTorn, 1) * TearsAt / TearSeconds;

    public static float EdgeAt(float amount) => FarEdge + Length * (1 - amount);

    public static float RadiusAt(float amount) => Rolling.RadiusAt(Length * amount);

    /// <param name="fruit">What lies on the cream.</param>
    public static SceneObject Build(RollFruit fruit)
    {
        var root = new SceneObject("Sheet").AsMover();
        BuildCake(root, fruit);
        root.AddChild(CommandObj, new(0, 1.5f, 6)).Add(new BoxCollider
            { Center = new(0, 0, Middle - 3), Size = new(Width, 3, Length + 6), IsTrigger = true });
        root.AddChild(GushaPos, new(0, RadiusAt(1), FarEdge));
        var tear = Clip.Once(Tear, TearSeconds).Computed((pose, time) => pose.Value(Cake, Rolling.Amount) = HastyAmountAt(time))
            .Show(Cake, true, (TearsAt, false), (TearSeconds, false));
        for (int i = 0; i < Scraps; i++) BuildScrap(root, fruit, i, tear);
        root.Animate(
            Clip.Once("Wait"),
            Clip.Once(Roll, RollSeconds).Computed((pose, time) =>
            {
                pose.Value(Cake, Rolling.Amount) = AmountAt(time);
                float press = Maths.InverseLerp(RollSeconds - PressSeconds, RollSeconds, time);
                pose.Scale(Cake, new(1, 1 - 0.14f * Maths.Sin(360 * press) * (1 - press), 1));
            }),
            tear);
        return root;
    }

    /// <summary>Lies where the sheet's roll does, and can wobble. A slice of it comes to light once it has landed.</summary>
    public static SceneObject BuildRolled(RollFruit fruit)
    {
        var root = new SceneObject("Roll").AsMover();
        var middle = root.AddChild("Middle", new(0, 0, FarEdge));
        middle.Add<Jelly>();
        var cake = BuildCake(middle, fruit);
        cake.Object.At(0, 0, -FarEdge);
        cake[Rolling] = 1;
        middle.Part("Cream between the turns", Materials.Wet, Core).At(0, RadiusAt(1) - 0.25f * Turn, 0.25f * Turn);
        fruit.BuildSlice(root, SliceRadius).At(-5.2f, 2.7f, FarEdge + 4.8f).Turned(52, -8, 0).Hidden();
        return root;
    }

    /// <summary>Carries a plate, and is so wide that one sees it below the plate.</summary>
    public static SceneObject Stand() => new SceneObject("Stand")
        .Showing(Meshes.Of(static () => Ware.Foot(5).Scale(2.1f, 1, 2.1f).Paint(Palette.Enamel)), Materials.Enamel);

    static Supple BuildCake(SceneObject parent, RollFruit fruit)
    {
        var cake = parent.AddChild(Cake);
        cake.Part("Sponge", Materials.Vegetable, static () => Sponge.ToShape().Paint(Baked)).At(0, 0, Middle);
        cake.Part(Cream, Materials.Wet, static () => Filling.ToShape().Deform(Ridged)).At(0, SpongeThickness - 0.05f, Middle);
        cake.Part("Fruit", Materials.Wet, Meshes.Of(fruit, static it => it.Strewn(Width - 3, Length - 4)))
            .At(0, SpongeThickness + 0.75f * CreamThickness, Middle);
        return Supple.Make(cake, Rolling);
    }

    /// <summary>Fills the gaps that are to be seen at the roll's ends.</summary>
    static Shape Core()
    {
        const float length = Width - 0.7f;
        return Shape.Cylinder(2.3f, length, segments: 20).Paint(Chocolate).Move(0, -length / 2, 0).Turn(0, 0, 90);
    }

    /// <summary>Pale inside, with brown spots on the underside.</summary>
    static Color Baked(Vector3 point)
    {
        if (point.Y > 0.2f) return Preparations.SpongeDough;
        float spots = Maths.Sin(70 * point.X + 90 * Maths.Sin(55 * point.Z))
            * Maths.Sin(80 * point.Z + 60 * Maths.Sin(48 * point.X));
        return Color.Lerp(Preparations.SpongeSkin, Golden, 0.25f * Maths.SmoothStep(-0.2f, 0.9f, spots));
    }

    /// <summary>As the palette knife leaves it.</summary>
    static Vector3 Ridged(Vector3 point) =>
        point.WithY(point.Y * (0.8f + 0.35f * MathF.Abs(Maths.Sin(180 * Ridges * (point.Z / Length + 0.5f)))));

    /// <summary>It flies out of the torn roll and tumbles onto the tray.</summary>
    static void BuildScrap(SceneObject root, RollFruit fruit, int number, Clip tear)
    {
        string name = $"Scrap {number}";
        var place = Shape.Spread(number, Scraps, 9) + new Vector3(0, 0.2f + 0.5f * Shape.Jitter(number), Middle - 1);
        float lean = 24 * Shape.Jitter(number, 5) - 12;
        root.Part(name, Materials.Vegetable, Meshes.Of(fruit, Scrap)).At(place).Turned(lean, 360 * Shape.Jitter(number, 2), -lean)
            .AsMover().Hidden();

        var way = new Vector3(0.5f * place.X, 2, EdgeAt(RolledWhenTorn)) - place;
        float lands = TearsAt + 0.4f + 0.25f * Shape.Jitter(number, 3), height = 6 + 5 * Shape.Jitter(number, 4);
        tear.Show(name, false, (TearsAt, true), (TearSeconds, true)).Computed((pose, time) =>
        {
            float share = Maths.InverseLerp(TearsAt, lands, time), rest = Maths.InverseLerp(lands, lands + 0.2f, time);
            pose.Move(name, way * (1 - share) + new Vector3(0, 4 * height * share * (1 - share), 0));
            pose.Turn(name, 360 * (1 - share), 0, 200 * (1 - share));
            pose.Squash(name, 1 - 0.3f * Maths.Sin(180 * rest) * (1 - rest));
        });
    }

    static Shape Scrap(RollFruit fruit) => Detail.Coarse(() => Torn.ToShape()
        .Add(Blob(Chocolate, 2.3f, 0.4f, 1.6f, 2.6f).Wobble(0.12f).Move(0.2f, SpongeThickness - 0.15f, 0.1f))
        .Add(Shape.Many(3, i => fruit.Piece().Scale(0.8f).Move(1.2f, SpongeThickness + 0.5f, 0).Turn(0, 120 * i, 0))));
}
