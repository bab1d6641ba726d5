namespace Kelu.Game;

/// <summary>Stand-in for the white fade.</summary>
public sealed partial class task_SceneWhiteFade : Component
{
    public static void Load_File() { }
}
