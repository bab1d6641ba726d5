namespace Kelu.Tests;

/// <summary>Figures that come and go while a game is played must not be modelled anew each time.</summary>
public class FigureTests : GameTest
{
    static readonly Dictionary<string, Action<SceneObject>> Figures = new()
    {
        ["goldfish"] = static parent => Goldfish.Build(parent, GoldfishBreed.Golden),
        ["bird"] = static parent => LittleBirds.Build(parent, BirdLook.Green),
        ["customer"] = static parent => Customers.Build(parent, 2),
        ["girl"] = static parent => Children.Girl(parent),
    };

    public static TheoryData<string> Names => [.. Figures.Keys];

    [Theory, MemberData(nameof(Names))]
    public void ASecondOneSharesTheMeshesOfTheFirst(string name) => Assert.Equal(MeshesOfOne(name), MeshesOfOne(name));

    static Mesh?[] MeshesOfOne(string name)
    {
        var parent = new SceneObject(name);
        Figures[name](parent);
        return [.. parent.GetAllInTree<MeshRenderer>(includeInactive: true).Select(static renderer => renderer.Mesh)];
    }
}
