namespace Kelu.Game;

/// <summary>Stand-in for the items of step select.</summary>
public sealed partial class Menu_GameSelect_Item : Component
{
    public static void Release() { }
}
