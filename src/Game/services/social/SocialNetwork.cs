namespace Kelu.Game;

/// <summary>How a conversation with a social network has ended.</summary>
public enum SocialEnd { Failed, Cancelled, Done }

/// <summary>Who has logged in. The token lets the game answer friends in its own name.</summary>
public sealed record SocialAccount(string Id, string? Locale = null, string? GameToken = null) : IShared;

/// <summary>
/// A letter to friends: to those in <see cref="To"/>, or to those whom the player picks from the network's own list.
/// </summary>
public sealed record SocialLetter(string Title, string Message) : IShared
{
    /// <summary>Tells the friend's game what it is about; an invitation has none.</summary>
    public string Data { get; init; } = "";

    /// <summary>The thing it is about, as the network knows it.</summary>
    public string ObjectId { get; init; } = "";

    public IReadOnlyList<string>? To { get; init; }

    /// <summary>How many the player may pick; -1 for any number.</summary>
    public int Most { get; init; } = -1;

    /// <summary>Whom the network's list leaves in, by the network's own word; everybody if empty.</summary>
    public string Filter { get; init; } = "";
}

/// <summary>What became of a letter: its number, and whom it has reached.</summary>
public sealed record SocialDelivery(string Id, IReadOnlyList<string> To) : IShared;

/// <summary>
/// A network of friends. None belongs to the game: whoever attaches one derives from this. It answers each question once, from
/// within a frame; an answer that doesn't come counts as a failure after a while.
/// </summary>
public abstract class SocialNetwork
{
    const string SecretVariable = "KELU_SOCIAL_SECRET";

    /// <summary>Without a network nothing in the game offers friends, and every request to them fails at once.</summary>
    public static SocialNetwork? Current { get; set; }

    /// <summary>The game's secret at the network, which must never stand in the code.</summary>
    protected static string AppSecret => Environment.GetEnvironmentVariable(SecretVariable) ?? "";

    /// <summary>The address under which the network answers questions. Its links to further pages begin with it.</summary>
    public abstract string Root { get; }

    /// <summary>Is called once before anything else, and again after a failure.</summary>
    public virtual void Connect(Action<bool> done) => done(true);

    /// <summary>Logs the player in, without a question if the network still knows them.</summary>
    public abstract void LogIn(IReadOnlyList<string> permissions, Action<SocialEnd, SocialAccount?> done);

    public abstract void LogOut();

    /// <summary>Reads what is at a path below the root, such as "me/friends"; null when that fails.</summary>
    public abstract void Read(string path, Action<JsonTree?> done);

    public abstract void Post(string path, WebForm form, Action<bool> done);

    public abstract void Delete(string path);

    public abstract void Send(SocialLetter letter, Action<SocialEnd, SocialDelivery?> done);

    /// <summary>Lets the player show a page to friends.</summary>
    public abstract void Share(string address, string title, string description, string picture, Action<SocialEnd> done);

    /// <summary>Lets the player invite others to the game by the network's own means.</summary>
    public abstract void Invite(Action<SocialEnd> done);
}
