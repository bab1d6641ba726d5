namespace Kelu.MiniGames.MG653;

/// <summary>A high hedge in flower, dark enough for the flowers before it, and what looks over it. It stands on y = 0.</summary>
static class Hedges
{
    /// <summary>Parts that continue one another, each with another building behind it.</summary>
    public const int Kinds = 3;

    public const float Width = 63.2f;

    const int Bushes = 8, Leaves = 70, Blossoms = 7;
    const float HedgeZ = -10, BehindZ = -26, BushHeight = 7.6f;

    static readonly Color Grass = Palette.Rgb(0x9AD873), Foot = Palette.Rgb(0x237A6A), Top = Palette.Rgb(0x55B579);

    static readonly Color[] Petals = [Palette.Rose, Palette.Enamel, Palette.Sunshine, Palette.Coral];

    public static SceneObject Build(SceneObject place, int kind)
    {
        var part = place.AddChild("Hedge");
        part.Part("Bushes", Materials.Clay, static () => Detail.Coarse(static () => Shape.Many(Bushes, static i =>
            Bush(i).Move((i - (Bushes - 1) / 2f) * Width / Bushes, BushHeight - 1.8f, HedgeZ))));
        part.Part("Behind", Materials.Clay, Meshes.Of(kind, static kind => Shape.Many(4, i => Scenery
            .Tree(Palette.Rgb(0x8FD36A), i + kind)
            .Scale(1.05f + 0.15f * (i % 2)).Move(15.8f * (i - 1.5f), 0, BehindZ)).Add(Building(kind).Move(0, 0, BehindZ + 3))));
        return part;
    }

    public static Shape Lawn() => Shape.Ground(110, 60, cells: 10).Paint(static point =>
        Color.Lerp(Grass, Grass.Darker(0.3f), Maths.SmoothStep(-2, -14, point.Z)));

    /// <summary>Around its middle, with leaves and blossoms on the side that is seen.</summary>
    static Shape Bush(int seed)
    {
        var bush = Shape.Ball(0.58f * Width / Bushes, BushHeight + 0.5f * (seed % 2), 3.4f, squareness: 2.9f).Wobble(0.05f, seed)
            .Paint(point => ColorAt(point.Y));
        var skin = bush.ToMesh();
        return bush.Add(Shape.StrewnOver(skin, Leaves, LeafAt, static (_, normal) => normal.Z > 0.1f))
            .Add(Shape.StrewnOver(skin, Blossoms, _ => Blossom(Petals[seed % Petals.Length]),
                static (place, normal) => normal.Z > 0.2f && place.Y > 0, first: 50 * seed));

        static Color ColorAt(float height) => Color.Lerp(Foot, Top, Maths.SmoothStep(-0.8f * BushHeight, BushHeight, height));

        static Shape LeafAt(int i) => Shape.Ball(0.62f, 0.14f, 0.34f, segments: 6)
            .Paint(Color.Lerp(Foot, Top.Lighter(0.25f), Shape.Jitter(i, 7)));
    }

    static Shape Blossom(Color petal) => Shape.Ball(0.36f, 0.16f, 0.36f, segments: 6).Move(0.44f, 0.16f, 0).Around(5).Paint(petal)
        .Add(Shape.Ball(0.28f, 0.3f, 0.28f, segments: 6).Move(0, 0.24f, 0).Paint(Palette.Butter));

    static Shape Building(int kind) => kind switch
    {
        0 => Scenery.House(Palette.Rgb(0xFFE3C2), Palette.Coral).Scale(2.1f),
        1 => Windmill(),
        _ => Scenery.House(Palette.Rgb(0xD5F2F5), Palette.Rgb(0x7FCBE8)).Scale(2.1f),
    };

    static Shape Windmill() => Shape.Lathe(20, (5, 0), (3.4f, 17), (4.1f, 17, 0.3f), (0, 21.5f, 0.4f))
        .Paint(static point => point.Y > 16.9f ? Palette.Lilac : Palette.Enamel)
        .Add(Shape.Box(2, 8.4f, 0.5f, 0.2f).Move(0.6f, 5.6f, 0).Paint(Palette.Butter)
            .Add(Shape.Box(0.5f, 9.4f, 0.7f, 0.2f).Move(-0.5f, 4.7f, 0).Paint(Palette.Cocoa)).Spokes(4)
            .Turn(0, 0, 24).Move(0, 17, 4.4f))
        .Add(Shape.Ball(0.9f).Paint(Palette.Tangerine).Move(0, 17, 4.9f));

    /// <summary>So many copies, turned about the z axis.</summary>
    static Shape Spokes(this Shape spoke, int count) =>
        Shape.Many(count, i => spoke.Copy().Turn(0, 0, i * 360f / count));
}
