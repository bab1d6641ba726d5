namespace Kelu.Tests;

public class CarvingTests
{
    public static TheoryData<string> Names => [.. Foods.All.Select(food => food.Name)];

    /// <summary>A face that is missing, misplaced or turned inside out spoils the volume of its piece.</summary>
    [Theory, MemberData(nameof(Names))]
    public void ThePiecesAreClosedAndAddUpToTheWhole(string name)
    {
        var food = Foods.All.Single(it => it.Name == name) with { Crown = null, Wrinkles = 0, Specks = null };
        var whole = Carving.Of(food).Turned(20, 30, 0).Grounded();

        var volumes = whole.Divided(Vector3.UnitX, -0.6f, 0.5f).SelectMany(slab => slab.Divided(Vector3.UnitZ, 0.2f))
            .Where(piece => !piece.IsEmpty).Select(piece => Volume(piece.ToMesh(piece.Bounds.Center))).ToList();

        Assert.All(volumes, volume => Assert.True(volume > 0));
        Assert.InRange(volumes.Sum() / Volume(whole.ToMesh()), 0.97f, 1.03f);
    }

    [Fact]
    public void BlocksOfMeatAddUpToTheWhole() => Assert.All([Meats.Beef, Meats.Pork, Meats.Chicken], meat =>
    {
        var volumes = meat.Divided(Vector3.UnitX, -2, 2).SelectMany(slab => slab.Divided(Vector3.UnitZ, 0.3f))
            .Select(piece => Volume(piece.ToMesh(piece.Bounds.Center))).ToList();

        Assert.All(volumes, volume => Assert.True(volume > 0));
        Assert.InRange(volumes.Sum() / Volume(meat.ToMesh()), 0.97f, 1.03f);
    });

    [Fact]
    public void ACutBesideTheFoodLeavesItWholeOrNothing()
    {
        var tomato = Carving.Of(Foods.Tomato);

        var pieces = tomato.Divided(Vector3.UnitX, 50);

        Assert.Equal(tomato.Bounds, pieces[0].Bounds);
        Assert.True(pieces[1].IsEmpty);
    }

    static float Volume(Mesh mesh) => mesh.Indices.ToArray().Select(index => mesh.Positions[index]).Chunk(3)
        .Sum(corners => Vector3.Dot(corners[0], Vector3.Cross(corners[1], corners[2])) / 6);
}
