/*
 * Checks how scenes open, load in the background, stand side by side and unload, and what lookups
 * of missing things return. The constructor restarts the engine with a small catalogue of two
 * scenes and a template, which the tests then open or load by name.
 */
namespace Kelu.Tests;

public class SceneTests : GameTest
{
    public SceneTests() => RestartWith(catalogue =>
    {
        catalogue.Scene("First", () =>
        {
            // The seeker is built before what it seeks, so it can succeed only if OnCreated waits
            // until the whole scene stands.
            new SceneObject("Seeker").Add<Seeker>();
            _ = new SceneObject("Sought");
            _ = new SceneObject("Kept") { KeptAcrossScenes = true };
        });
        // The name differs from the registered one in case only, and must still be found.
        catalogue.Scene("Second", () => Resources.Template("test/cup")!.Copy());
        catalogue.Template("Test/Cup", () => new("Cup"));
    });

    [Fact]
    public void AWholeSceneCanBeFoundWhenItsFirstComponentIsCreated()
    {
        Scenes.Open("First");

        Assert.True(Scenes.Find<Seeker>()!.FoundIt);
    }

    [Fact]
    public void AHeldLoadWaitsAndThenReplacesAllButTheKept()
    {
        Scenes.Open("First");
        var load = Scenes.LoadInBackground("Second", held: true)!;

        Hand.Frames(10);
        // A held load stops at 0.9 and leaves the old scene open until Held is cleared.
        Assert.Equal(("First", 0.9f), (Scenes.Current, load.Progress));
        load.Held = false;
        Hand.Frames();

        Assert.True(load.IsDone);
        Assert.Equal(["Kept", "Cup"], Scenes.Roots.Select(root => root.Name));
    }

    [Fact]
    public void AnAddedSceneStandsBesideTheOpenOneAndCanBeTakenAway()
    {
        Scenes.Open("Second");

        Scenes.LoadInBackground("First", held: false, additive: true);
        Hand.Frames(2);
        Assert.Equal(["Second", "First"], Scenes.AllOpen);
        Scenes.Unload("First");

        // "Kept" came with the unloaded scene but outlives it.
        Assert.Equal(["Cup", "Kept"], Scenes.Roots.Select(root => root.Name));
    }

    [Fact]
    public void MissingThingsAreNull()
    {
        Assert.Null(Resources.Template("Test/Saucer"));
        Assert.Null(Resources.Load<Sprite>("Test/Cup"));
        // A path that climbs out of the asset folder gives null, like a missing file.
        Assert.Null(AssetFiles.ReadText("../Kelu.dll"));
        Assert.Null(Scenes.LoadInBackground("Third", held: false));
        AssertLogged("Third");
    }

    sealed class Seeker : Component
    {
        public bool FoundIt;

        protected override void OnCreated() => FoundIt = Scenes.Find("Sought") != null;
    }
}
