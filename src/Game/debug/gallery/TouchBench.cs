namespace Kelu.Game;

/// <summary>Stands in for the main object where a scene runs on its own: the fixed cameras and the touch snapshot.</summary>
public sealed class TouchBench : Component
{
    /// <summary>Build it before anything that reads touches, so that it runs first in each frame.</summary>
    public static void Build() => SceneCameras.BuildFixed().Add<TouchBench>();

    protected override void OnUpdate() => qzInput.Run();
}
