namespace Kelu.Game;

/// <summary>Stand-in for step select.</summary>
public sealed partial class Menu_GameSelect : Component
{
    public static void ReleaseAll() { }
}
