namespace Kelu.Game;

/// <summary>Stand-in for the item store. No store opens, so the daily choice of its goods chooses nothing.</summary>
public sealed class MENU_ItemStore : Component
{
    public static void SetRandNotBuyGroupNo() { }
}
