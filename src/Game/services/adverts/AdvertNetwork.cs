namespace Kelu.Game;

/// <summary>
/// A network that serves adverts. None belongs to the game: whoever attaches one derives from this. It answers each request once;
/// the game goes on without an answer that doesn't come.
/// </summary>
public abstract class AdvertNetwork
{
    /// <summary>Without a network nothing in the game promises an advert.</summary>
    public static AdvertNetwork? Current { get; set; }

    /// <summary>Fetches an advert, and tells whether there is one.</summary>
    /// <param name="unit">The network's own name for the place, if the game was given one.</param>
    public abstract void Load(eAdType type, string unit, bool isForChild, Action<bool> done);

    /// <summary>Shows the advert over the game. When it has gone, tells whether it was watched to its end.</summary>
    public abstract void Show(eAdType type, Action<bool> done);
}
