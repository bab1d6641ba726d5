namespace Kelu.Game;

/// <summary>Stand-in for the item store.</summary>
public sealed class MENU_ItemStore : Component
{
    public static void SetRandNotBuyGroupNo() { }
}
