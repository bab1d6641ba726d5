namespace Kelu.Tests;

// Who looks on is seen, or is not there.
public partial class EveryGameTests
{
    /// <summary>Beyond the eyes, as a share of what is between them.</summary>
    const float Cheek = 0.4f;

    /// <summary>Between 4:3, for which a game leaves its sides out, and 16:9, for which it furnishes them.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games))]
    public void ALaptopsWindowCutsNoFaceInTwo(string scene)
    {
        Restart(static settings => settings with { WindowSize = (1024, 640) });
        Launch.Open(scene);
        WaitForPlay();

        foreach (var face in Scenes.FindAll<LivingFace>())
            MustBeWhole(face, face.Object.Child("LeftEye")!.Position, face.Object.Child("RightEye")!.Position);
        foreach (var figure in Scenes.FindAll<LivingModel>())
        {
            var eyes = figure.Object.Descendant("Open")!.Get<MeshRenderer>()!.Bounds;
            MustBeWhole(figure, eyes.Min, eyes.Max);
        }
    }

    static void MustBeWhole(Component who, Vector3 oneEye, Vector3 other)
    {
        var camera = Camera.Showing(who.Object.Layer)!;
        var cheek = Cheek * (other - oneEye);
        Assert.True(IsInside(oneEye - cheek) == IsInside(other + cheek), $"The window's edge cuts {who.Object.Path} in two.");

        bool IsInside(Vector3 place) => MathF.Abs(camera.WorldToScreen(place).X - Screen.Middle.X) < Screen.Width / 2;
    }
}
