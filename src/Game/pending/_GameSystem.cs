namespace Kelu.Game;

/// <summary>Stand-in for the frame of a mini-game.</summary>
public sealed partial class _GameSystem : Component
{
    public const string TemplatePath = "";

    public static SceneLoad? RunLoadLevel() => null;
}
