using System.Diagnostics;

namespace Kelu.Engine;

/// <summary>When a request gives up by itself.</summary>
public sealed record RequestLimits : IShared
{
    public int LargestReply { get; init; } = 16 << 20;

    /// <summary>
    /// Real time without a byte. The game's loaders have shorter limits, but theirs stand still with the game's time.
    /// </summary>
    public TimeSpan LongestSilence { get; init; } = TimeSpan.FromMinutes(5);

    /// <summary>Real time in all, for a server may drip bytes for ever. Only bundles are large enough to need more.</summary>
    public TimeSpan LongestExchange { get; init; } = TimeSpan.FromMinutes(1);

    internal static RequestLimits OfBundle { get; } = new() { LongestExchange = TimeSpan.MaxValue };
}

/// <summary>How a request ended: with bytes or with an error.</summary>
internal sealed record Reply(byte[]? Bytes, string? Error)
{
    public static readonly Reply NoNetwork = new(null, "No network.");
    public static readonly Reply NotFound = new(null, "There is no such packaged file.");
    public static readonly Reply TooLarge = new(null, "The reply is too large.");
}

/// <summary>One exchange with a web server, on a worker.</summary>
internal sealed class Transfer
{
    const int MostRedirects = 5;
    const int PieceSize = 16 << 10;

    static readonly HttpClient Remote = NewClient(useProxy: true);
    static readonly HttpClient Loopback = NewClient(useProxy: false);

    readonly CancellationTokenSource _stop = new();
    readonly RequestLimits _limits;
    readonly long _start = Stopwatch.GetTimestamp();
    volatile float _progress;

    public Transfer(Uri uri, HttpContent? form, RequestLimits limits, Action<byte[]>? arrived, CancellationToken endOfRun)
    {
        _limits = limits;
        Reply = Task.Run(async () =>
        {
            await using var link = endOfRun.Register(Cancel);
            var reply = await Exchange(uri, form);
            if (reply.Bytes is not null) arrived?.Invoke(reply.Bytes);
            return reply;
        });
    }

    public Task<Reply> Reply { get; }

    public float Progress => _progress;

    public void Cancel() => _stop.Cancel();

    static HttpClient NewClient(bool useProxy) =>
        new(new SocketsHttpHandler { UseProxy = useProxy, UseCookies = false, MaxAutomaticRedirections = MostRedirects })
        {
            Timeout = Timeout.InfiniteTimeSpan,
        };

    async Task<Reply> Exchange(Uri uri, HttpContent? form)
    {
        try
        {
            WaitForMore();
            using var request = new HttpRequestMessage(form is null ? HttpMethod.Get : HttpMethod.Post, uri) { Content = form };
            var client = uri.IsLoopback ? Loopback : Remote;
            using var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, _stop.Token);
            return response.IsSuccessStatusCode
                ? await Receive(response.Content)
                : new(null, $"{(int)response.StatusCode} {response.ReasonPhrase}");
        }
        catch (OperationCanceledException)
        {
            return new(null, "The request was broken off or timed out.");
        }
        catch (Exception exception)
        {
            // A server can provoke many kinds of exception, and to the game they are all the same.
            return new(null, exception.Message);
        }
        finally
        {
            _stop.CancelAfter(Timeout.Infinite);
        }
    }

    void WaitForMore()
    {
        var left = _limits.LongestExchange - Stopwatch.GetElapsedTime(_start);
        if (left <= TimeSpan.Zero) _stop.Cancel();
        else _stop.CancelAfter(left < _limits.LongestSilence ? left : _limits.LongestSilence);
    }

    async Task<Reply> Receive(HttpContent content)
    {
        long? announced = content.Headers.ContentLength;
        if (announced > _limits.LargestReply) return Engine.Reply.TooLarge;

        await using var body = await content.ReadAsStreamAsync(_stop.Token);
        using var received = new MemoryStream();
        var piece = new byte[PieceSize];
        while (await body.ReadAsync(piece, _stop.Token) is > 0 and var count)
        {
            if (received.Length + count > _limits.LargestReply) return Engine.Reply.TooLarge;
            received.Write(piece, 0, count);
            _progress = (float)received.Length / (announced ?? _limits.LargestReply);
            WaitForMore();
        }

        return new(received.ToArray(), null);
    }
}
