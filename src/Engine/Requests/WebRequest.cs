using System.Text;
using System.Text.Unicode;

namespace Kelu.Engine;

/// <summary>
/// A download or a form post, polled from the frame. It never throws and always ends, with <see cref="Bytes"/> or with an
/// <see cref="Error"/>. An address is a web address or the full path of a packaged file; no other file can be reached.
/// Packaged files, and everything while no server is set, end at once.
/// </summary>
public sealed class WebRequest : IDisposable, IShared
{
    const string FileScheme = "file://";

    /// <summary>A small file can claim to be a picture that fills all memory.</summary>
    const int LargestPictureSide = 4096;

    readonly Transfer? _transfer;
    readonly Task<Reply> _reply;

    WebRequest(string address, Reply reply)
    {
        Address = address;
        _reply = Task.FromResult(reply);
    }

    WebRequest(string address, Transfer transfer)
    {
        Address = address;
        _transfer = transfer;
        _reply = transfer.Reply;
    }

    public string Address { get; }

    public bool IsDone => _reply.IsCompleted;

    /// <summary>From 0 to 1. It moves with every piece that arrives, even when the server does not tell the length.</summary>
    public float Progress => IsDone ? 1 : _transfer!.Progress;

    /// <summary>Why it failed; null while it runs and after a success.</summary>
    public string? Error => IsDone ? _reply.Result.Error : null;

    public byte[]? Bytes => IsDone ? _reply.Result.Bytes : null;

    /// <summary>What arrived, if it is text in UTF-8.</summary>
    public string? Text =>
        field ??= Bytes is { } bytes && Utf8.IsValid(bytes) ? Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF') : null;

    /// <summary>What arrived, if it is a picture.</summary>
    public Texture? Texture => field ??=
        Bytes is { Length: > 0 } bytes
            && Texture.Decode(Address, bytes) is { Width: <= LargestPictureSide, Height: <= LargestPictureSide } picture
            ? picture
            : null;

    /// <summary>What arrived, if it is a bundle.</summary>
    public AssetBundle? Bundle => field ??= Bytes is { } bytes ? AssetBundle.Read(bytes) : null;

    public static WebRequest Get(string address, RequestLimits? limits = null) => Start(address, null, limits, null);

    public static WebRequest GetBundle(string address) => Get(address, RequestLimits.OfBundle);

    public static WebRequest Post(string address, WebForm form, RequestLimits? limits = null) =>
        Start(address, form, limits, null);

    /// <summary>
    /// Takes a bundle from the cache when it is there under this address and version; else fetches and keeps it.
    /// </summary>
    public static WebRequest GetCachedBundle(string address, int version)
    {
        if (BundleCache.FileOf(address, version) is not { } file) return GetBundle(address);
        if (BundleCache.Read(file) is { } kept) return new(address, new Reply(kept, null));
        return Start(address, null, RequestLimits.OfBundle, bytes => BundleCache.Keep(file, bytes));
    }

    /// <summary>Breaks a running request off. What has arrived in full stays readable.</summary>
    public void Dispose() => _transfer?.Cancel();

    static WebRequest Start(string address, WebForm? form, RequestLimits? limits, Action<byte[]>? arrived)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
            return new(address, form is null ? ReadPackaged(address) : Reply.NoNetwork);

        return Servers.Current.AnySet
            ? new(address, new Transfer(uri, form?.ToContent(), limits ?? new(), arrived, Servers.Current.EndOfRun))
            : new(address, Reply.NoNetwork);
    }

    static Reply ReadPackaged(string address)
    {
        string path = address.StartsWith(FileScheme, StringComparison.Ordinal) ? address[FileScheme.Length..] : address;

        // An address that was built on a server's root is relative while that root is not set.
        if (!Path.IsPathFullyQualified(path)) return Reply.NoNetwork;
        try
        {
            return (AssetFiles.ReadBytes(path) ?? AssetBundle.ReadPackaged(path)) is { } bytes
                ? new(bytes, null)
                : Reply.NotFound;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return new(null, exception.Message);
        }
    }
}
