namespace Kelu.Game;

/// <summary>
/// What can show pages from the net within the game. The game itself comes with nothing that can; a platform that has a browser
/// to lend derives from it.
/// </summary>
public abstract class WebPlatform
{
    public static WebPlatform? Current { get; set; }

    /// <summary>
    /// Shows a page until <paramref name="place"/> is destroyed, around its origin and in its units. Whatever the page
    /// reports goes to <paramref name="tell"/>.
    /// </summary>
    public abstract void Open(string address, SceneObject place, Vector2 size, Action<string?> tell);
}
