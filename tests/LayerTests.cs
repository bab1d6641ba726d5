using System.Reflection;

namespace Kelu.Tests;

/// <summary>References between the projects go one way.</summary>
public class LayerTests
{
    [Theory]
    [InlineData("Kelu.Engine")]
    [InlineData("Kelu.Art")]
    [InlineData("Kelu.Game")]
    [InlineData("Kelu.MiniGames")]
    public void OnlyTheWindowKnowsTheGraphicsLibrary(string project)
    {
        var references = Assembly.Load(project).GetReferencedAssemblies().Select(reference => reference.Name).ToList();

        Assert.DoesNotContain("Raylib-cs", references);
        Assert.DoesNotContain("Kelu.Window", references);
    }
}
