namespace Kelu.Game;

/// <summary>Stand-in for the tap icons.</summary>
public static class MG_Icon
{
    public static void Initialize() { }
    public static void Finalize_MGIcon() { }
}
