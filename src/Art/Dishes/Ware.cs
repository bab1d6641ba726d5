using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>What a dish is served on or in. It stands on y = 0 and is at most 25 wide.</summary>
/// <param name="Floor">The height at which the food begins; in a bowl, that of the soup.</param>
/// <param name="IsVessel">The food can't be served without it.</param>
public sealed record Ware(Func<Ware, Shape> Model, Color Glaze, float Floor, bool IsVessel = false) : IShared
{
    /// <summary>How large the boat is here, measured by its size at work.</summary>
    public const float BoatSize = 0.71f;

    /// <summary>The colour of a plate within its rim.</summary>
    public Color Well { get; init; } = Enamel;

    /// <summary>The same plate coloured all over, for white food.</summary>
    public Ware Tinted => this with { Well = Glaze.Lighter(0.35f) };

    /// <summary>The long plate on which two dishes are served together.</summary>
    public static Ware Platter =>
        new(static ware => Flat(ware).Deform(Shape.Squared).Scale(1.24f, 1, 0.84f), Mint, 0.6f) { Well = Mint.Lighter(0.7f) };

    public static Ware Plate(Color glaze) => new(Flat, glaze, 0.6f);

    /// <summary>For fish and for things in a row.</summary>
    public static Ware Oblong(Color glaze) => new(static ware => Flat(ware).Deform(Shape.Squared).Scale(1, 1, 0.7f), glaze, 0.6f);

    /// <summary>The boat on which octopus balls are served, with its bow to one side.</summary>
    public static Ware Boat => new(static _ => Tools.BoatDish.ToShape().Turn(0, 90, 0).Scale(BoatSize), Wood, 0.5f * BoatSize);

    public static Ware Board => new(static ware => Shape.Cylinder(11.5f, 1.2f, 0.5f).Paint(ware.Glaze)
        .Add(Shape.Torus(10.6f, 0.14f).Move(0, 1.15f, 0).Paint(Grain)), Wood, 1.2f);

    /// <summary>Filled to a radius of 8.4.</summary>
    public static Ware Bowl(Color glaze) => new(static ware => Shape.Lathe(
            (0, 0, 0, ware.Glaze), (4.8f, 0, 0.2f), (4.8f, 0.7f), (8.6f, 1.6f, 4), (9.5f, 6.6f, 0.35f),
                (8.8f, 6.6f, 0.35f, Enamel), (8.3f, 4.6f), (0, 4.6f))
        .Add(Shape.Ball(0.5f, 0.5f, 0.16f, segments: 8).Paint(Enamel).Move(0, 5.1f, 9.2f).Around(16)), glaze, 5.3f,
            IsVessel: true);

    /// <summary>A baking dish with two ears, filled to a radius of 8.4.</summary>
    public static Ware Casserole(Color glaze) => new(static ware => Shape.Lathe(
            (0, 0, 0, ware.Glaze), (8.8f, 0, 1), (9.5f, 4.2f, 0.35f), (8.7f, 4.2f, 0.35f, Enamel), (8.3f, 2.6f), (0, 2.6f))
        .Add(Shape.Ball(1.45f, 0.5f, 2.6f, squareness: 3).Paint(ware.Glaze).Move(10.35f, 3.5f, 0).AndMirrored()), glaze, 3.3f,
            IsVessel: true);

    /// <summary>A dessert glass on a foot, filled to a radius of 6.2.</summary>
    public static Ware Coupe(Color glaze) => new(static ware => Shape.Lathe(
        (0, 0, 0, ware.Glaze), (4.4f, 0, 0.2f), (4.4f, 0.5f, 0.2f), (1, 1, 0.6f), (1, 2, 0.5f), (5.6f, 2.6f, 2.5f),
            (7.1f, 5.4f, 0.3f),
        (6.5f, 5.5f, 0.3f, Enamel), (6, 4.4f), (0, 4.4f)), glaze, 4.7f, IsVessel: true);

    public static Ware LunchBox => new(static ware => Shape.Lathe(48,
            (0, 0, 0, ware.Glaze), (9.8f, 0, 0.6f), (10.2f, 3, 0.3f), (9.5f, 3, 0.3f, PanInside), (9.3f, 1.4f), (0, 1.4f))
        .Deform(Shape.Squared).Scale(1.08f, 1, 0.76f), Cherry, 1.4f, IsVessel: true);

    /// <summary>What a cake plate stands on, from under the plate down to the table.</summary>
    public static Shape Foot(float height) => Shape.Lathe(
        48, (0, -height, 0, Cherry), (6.5f, -height, 0.3f), (6.1f, 0.65f - height, 0.3f),
        (1.7f, -0.45f * height, 1.2f), (1.9f, -1, 1), (4.5f, 0.1f), (0, 0.1f));

    public SceneObject Build(SceneObject parent, string name) =>
        parent.Part(name, Materials.Enamel, Meshes.Of(this, static ware => ware.Model(ware)));

    static Shape Flat(Ware ware) => Shape.Lathe(56,
            (0, 0, 0, ware.Glaze), (9, 0, 0.6f), (12.4f, 1.2f, 0.25f), (12.2f, 1.65f, 0.25f), (10.7f, 1.25f),
                (10.6f, 1.22f, 0, ware.Well),
            (9.4f, 0.6f, 0.8f), (5, 0.6f), (0, 0.6f))
        .Add(Shape.Ball(0.3f, 0.1f, 0.3f, segments: 8).Paint(Enamel).Move(11.45f, 1.48f, 0).Around(24));
}
