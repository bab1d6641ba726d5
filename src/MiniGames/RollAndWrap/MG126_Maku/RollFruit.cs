using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG126;

/// <summary>The fruit that is rolled up with the cream. Each sheet has its own.</summary>
/// <param name="Piece">Lies on y = 0.</param>
sealed record RollFruit(string Name, Func<Shape> Piece) : IShared
{
    public const string Slice = "Slice";

    const int Rows = 4, Columns = 7;

    public static readonly RollFruit[] All =
    [
        new("banana", static () => Disc(Custard, 1.05f, 0.35f).Add(Disc(Butter.Darker(0.12f), 0.4f, 0.4f))),
        new("blueberry", static () => Shape.Many(3, static i => Shape.Ball(0.55f, 0.5f, 0.55f, segments: 10)
            .Paint(KnifeGrip.Darker(0.25f)).Move(0.65f, 0.8f, 0).Turn(0, 120 * i, 0))),
        new("orange", static () => Blob(Tangerine, 1.2f, 0.45f, 0.6f, 2.4f).Deform(static point =>
            point + new Vector3(0, 0.2f, 0.3f * point.X * point.X))),
        new("kiwi", static () => Disc(Leaf, 1.05f, 0.35f).Add(Disc(EggCream, 0.35f, 0.42f))
            .Add(Bit(MeatBurnt, 0.09f, 0.05f, 0.16f).Ring(8, 0.62f, 0.38f))),
        new("strawberry", static () => Blob(Cherry, 0.95f, 0.5f, 1.15f).Move(0, 0.2f, 0)
            .Add(Blob(Fat, 0.4f, 0.14f, 0.6f).Move(0, 0.66f, 0))),
    ];

    /// <summary>In rows over the cream, around the origin.</summary>
    public Shape Strewn(float width, float depth) => Detail.Coarse(() => Shape.Many(Rows * Columns, i =>
    {
        var (row, column) = Math.DivRem(i, Columns);
        float x = (column + 0.25f + row % 2 * 0.5f) / Columns - 0.5f, z = (row + 0.5f) / Rows - 0.5f;
        return Piece().Turn(0, 360 * Shape.Jitter(i), 0).Move(width * x, 0, depth * z);
    }));

    /// <summary>Cut from the roll: a spiral of cream with fruit in it, lying around the origin.</summary>
    public SceneObject BuildSlice(SceneObject parent, float radius) =>
        parent.Part(Slice, Materials.Vegetable, Meshes.Of((this, radius), static it => it.Item1.SliceOf(it.radius))).AsMover();

    Shape SliceOf(float radius)
    {
        const float thickness = 1.5f, turns = 2.2f;
        Vector3 Along(float share) => Rotations.Euler(0, 360 * turns * share, 0) * new Vector3(0, 0, (radius - 0.75f) * share);
        return Shape.Cylinder(radius, thickness, 0.3f, 40).Paint(Preparations.SpongeSkin)
            .Add(Disc(Preparations.SpongeDough, radius - 0.25f, thickness + 0.06f))
            .Add(Shape.Sweep([.. Enumerable.Range(1, 24).Select(i => Along(i / 24f))], _ => 0.1f * radius, flatness: 0.4f)
                .Paint(Chocolate).Move(0, thickness + 0.1f, 0))
            .Add(Shape.Many(5, i => Piece().Scale(0.15f * radius).Move(Along(0.3f + 0.16f * i)))
                .Move(0, thickness + 0.1f, 0));
    }
}
