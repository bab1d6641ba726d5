/*
 * Adds to the menu system a fixed answer that it was opened directly.
 */
namespace Kelu.Game;

public static partial class _MenuSystem
{
    public static bool WasOpenedDirectly => true;
}
