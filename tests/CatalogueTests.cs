/*
 * Opens the catalogued scenes, lets a seeded monkey play in them, and loads the resources. The
 * theory data comes from the static catalogue, while each case plays in the run that the base
 * class started for it. LetMonkeyPlay returns a snapshot, so that two runs can be compared.
 */
namespace Kelu.Tests;

/// <summary>What holds for every scene and resource. A new one is covered as soon as it registers.</summary>
public class CatalogueTests : GameTest
{
    // These two only lead to other scenes, and are tested on the way there.
    static readonly string[] Passages = [BootScene.Name, qzSceneLoad_Bundle.SceneName];

    public static TheoryData<string> AllScenes => [.. GameContent.Catalogue.SceneNames.Except(Passages)];

    /// <summary>
    /// Pairs each scene with each seed, so two seeds double the number of cases.
    /// </summary>
    public static TheoryData<string, int> Monkeys =>
    [
        .. from scene in GameContent.Catalogue.SceneNames.Except(Passages)
           from seed in Monkey.Seeds(usual: [7])
           select (scene, seed),
    ];

    [Theory]
    [MemberData(nameof(AllScenes))]
    public void ASceneOpensAndShowsSomethingWithoutFlicker(string scene)
    {
        Launch.Open(scene);
        Hand.Wait(2);

        Assert.Contains(Scenes.FindAll<Renderer>(),
            renderer => renderer.IsRunning && Camera.Showing(renderer.Object.Layer) != null);
        // One instance serves all cameras, since Find resets its large pixel buffers before
        // drawing.
        var planes = new SharedPlanes();
        foreach (var camera in Camera.All)
            if (planes.Find(camera) is { } models) Assert.Fail($"Two surfaces lie in one plane and flicker: {models}.");
    }

    [Theory]
    [MemberData(nameof(Monkeys))]
    [Trait("Speed", "Slow")]
    public void AMonkeyUpsetsNoSceneAndTheSameMonkeyGetsTheSameRun(string scene, int seed)
    {
        // The list of tolerated words belongs to the test and not to the run, so it still holds
        // after the restart.
        Tolerate("no se source");
        var first = LetMonkeyPlay(scene, seed);
        Restart();

        // Paths, order and positions must match exactly, so any randomness besides the seed fails
        // here.
        Assert.Equal(first, LetMonkeyPlay(scene, seed));
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void EveryResourceCanBeBuiltAndBuildingItLeavesTheSceneAlone()
    {
        Launch.StartServices();
        // Counted after the services have started, so that objects they may add are not blamed on
        // the resources.
        int objects = Scenes.AllObjects().Count;

        Assert.All(GameContent.Catalogue.ResourcePaths, path => Assert.NotNull(Resources.Load<object>(path)));

        Assert.Equal(objects, Scenes.AllObjects().Count);
    }

    /// <summary>Tells where everything is afterwards.</summary>
    List<(string, Vector3)> LetMonkeyPlay(string scene, int seed)
    {
        var monkey = new Monkey(new(seed), framesPerSecond: 60);
        Launch.Open(scene);
        for (int act = 0; act < 25 && !World.QuitRequested; act++) monkey.Act();
        return Scenes.AllObjects().ConvertAll(thing => (thing.Path, thing.Position));
    }
}
