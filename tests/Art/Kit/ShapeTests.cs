/*
 * Checks the meshes that shape recipes produce: their volume, their normals, how Meshes keeps
 * them, and how Detail thins them out. Solids pairs each recipe with its expected volume; the
 * theory receives only a name, looks the recipe up, and measures the mesh with VolumeOf. No engine
 * run is started here, as the class does not derive from GameTest.
 */
namespace Kelu.Tests;

public class ShapeTests
{
    /// <summary>
    /// Volumes are those of the ideal solids, rounded: the ball of radius 3 has 4/3 · π · 27 = 113,
    /// and the L-shaped slab 12 + 8 = 20.
    /// </summary>
    static readonly Dictionary<string, (Func<Shape> Make, float Volume)> Solids = new()
    {
        ["ball"] = (() => Shape.Ball(3), 113),
        ["box"] = (() => Shape.Box(4, 5, 6, 0.3f), 119),
        ["cylinder"] = (() => Shape.Cylinder(3, 4), 113),
        ["torus"] = (() => Shape.Torus(5, 1.5f), 222),
        ["capsule"] = (() => Shape.Capsule(Vector3.Zero, new(3, 4, 0), 2), 96),
        ["concave slab, clockwise"] = (() => Shape.Extrude([(0, 0), (0, 6), (2, 6), (2, 2), (6, 2), (6, 0)], 1, 0.05f), 20),
        ["cut piece"] = (() => Shape.CutPiece(_ => 2, 0, 3, Palette.Carrot, Foods.Carrot.Face), 38),
        ["mirrored pair"] = (() => Shape.Box(2, 2, 2, 0.1f).Move(3, 0, 0).AndMirrored(), 16),
        ["quarter of an onion"] = (() => Foods.Onion.Wedge(20, 110), 62),
    };

    public static TheoryData<string> SolidNames => [.. Solids.Keys];

    // A hole or a triangle that faces inwards changes the volume, the more the further the solid is from the origin.
    [Theory, MemberData(nameof(SolidNames))]
    public void A_solid_is_closed_and_faces_outwards(string name)
    {
        var (make, volume) = Solids[name];

        // The range is lopsided because flat facets cut volume off a round solid: for the ball it
        // runs from 101.7 to 115.3.
        Assert.InRange(VolumeOf(make().Move(20, -30, 10).ToMesh()), volume * 0.9f, volume * 1.02f);
    }

    [Fact]
    public void Normals_are_smooth_across_the_seam_of_a_turned_shape()
    {
        var ball = Shape.Ball(2).ToMesh();

        for (var i = 0; i < ball.VertexCount; i++)
        {
            // The ball is centred on the origin, so each position is itself the exact outward
            // direction.
            Assert.True(ball.Normals[i].AngleTo(ball.Positions[i]) < 6);
        }
    }

    [Fact]
    public void Meshes_are_kept_by_recipe_and_key_but_never_for_captured_values()
    {
        static Mesh Keyed(float radius) => Meshes.Of(radius, size => Shape.Ball(size));
        // This lambda captures the radius, so its code is the same for both sizes; kept by recipe
        // alone, the second call would get the first mesh.
        static Mesh Captured(float radius) => Meshes.Of(() => Shape.Ball(radius));

        Assert.Same(Keyed(1), Keyed(1));
        Assert.NotEqual(Keyed(1).Bounds, Keyed(2).Bounds);
        Assert.NotEqual(Captured(1).Bounds, Captured(2).Bounds);
    }

    [Fact]
    public void What_is_shown_small_has_fewer_triangles_and_leaves_the_usual_mesh_alone()
    {
        static Mesh Ball() => Meshes.Of(static () => Shape.Ball(4));

        int usual = Ball().TriangleCount;
        Assert.InRange(Detail.ShownAt(0.4f, Ball).TriangleCount, 0.2f * usual, 0.6f * usual);
        // Asking again shows that the coarser mesh did not take the place of the kept one.
        Assert.Equal(usual, Ball().TriangleCount);
    }

    /// <summary>
    /// Adds the signed volumes of the tetrahedra between the origin and each triangle, a · (b × c)
    /// / 6. On a closed solid the parts outside it cancel out, wherever it stands; a triangle wound
    /// the other way flips its sign.
    /// </summary>
    static float VolumeOf(Mesh mesh)
    {
        Vector3 Corner(int index) => mesh.Positions[mesh.Indices[index]];
        return Enumerable.Range(0, mesh.TriangleCount)
            .Sum(i => Vector3.Dot(Corner(3 * i), Vector3.Cross(Corner(3 * i + 1), Corner(3 * i + 2))) / 6);
    }
}
