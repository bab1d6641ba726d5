namespace Kelu.Tests;

/// <summary>What holds for every scene and resource. A new one is covered as soon as it registers.</summary>
public class CatalogueTests : GameTest
{
    // These two only lead to other scenes, and are tested on the way there.
    static readonly string[] Passages = [BootScene.Name, qzSceneLoad_Bundle.SceneName];

    public static TheoryData<string> AllScenes => [.. GameContent.Catalogue.SceneNames.Except(Passages)];

    [Theory]
    [MemberData(nameof(AllScenes))]
    public void ASceneOpensAndShowsSomething(string scene)
    {
        Launch.Open(scene);
        Hand.Wait(2);

        Assert.Contains(Scenes.FindAll<Renderer>(), renderer => renderer.IsRunning && Camera.Showing(renderer.Object.Layer) != null);
    }

    [Theory]
    [MemberData(nameof(AllScenes))]
    [Trait("Speed", "Slow")]
    public void TheSameSeedAndTouchesGiveTheSameRun(string scene)
    {
        var first = PlayAtRandom(scene);
        Restart();

        Assert.Equal(first, PlayAtRandom(scene));
    }

    [Fact]
    [Trait("Speed", "Slow")]
    public void EveryResourceCanBeBuiltAndBuildingItLeavesTheSceneAlone()
    {
        Launch.StartServices();
        int objects = Scenes.AllObjects().Count;

        Assert.All(GameContent.Catalogue.ResourcePaths, path => Assert.NotNull(Resources.Load<object>(path)));

        Assert.Equal(objects, Scenes.AllObjects().Count);
    }

    /// <summary>Taps and swipes all over the screen, which must upset no scene, and tells where everything is afterwards.</summary>
    List<(string, Vector3)> PlayAtRandom(string scene)
    {
        Launch.Open(scene);
        var whim = new Random(7);
        for (int touch = 0; touch < 60; touch++)
        {
            if (whim.Next(3) == 0) Hand.Swipe(Anywhere(), Anywhere());
            else Hand.Tap(Anywhere());
            Hand.Frames(whim.Next(20));
        }
        return Scenes.AllObjects().ConvertAll(thing => (thing.Path, thing.Position));

        Vector2 Anywhere() => Screen.Size * new Vector2(whim.NextSingle(), whim.NextSingle());
    }
}
