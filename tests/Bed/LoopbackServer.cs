using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Kelu.Tests;

/// <summary>A real web server on the loopback address. It writes raw bytes, so a test can make it misbehave in any way.</summary>
public sealed class LoopbackServer : IDisposable
{
    readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    readonly ConcurrentDictionary<string, Func<Stream, Task>> _answers = new();
    readonly CancellationTokenSource _closing = new();

    public LoopbackServer()
    {
        _listener.Start();
        Root = $"http://{_listener.LocalEndpoint}/";
        Task.Run(Listen);
    }

    public string Root { get; }

    public ConcurrentQueue<(string Method, string Path, string Body)> Requests { get; } = new();

    public static byte[] Head(string status = "200 OK", long? length = null, string more = "") =>
        Encoding.ASCII.GetBytes(
            $"HTTP/1.1 {status}\r\nConnection: close\r\n{(length is null ? "" : $"Content-Length: {length}\r\n")}{more}\r\n");

    /// <summary>Each of these sets the answer for a path and returns its address.</summary>
    public string Serve(string path, Func<Stream, Task> answer)
    {
        _answers["/" + path] = answer;
        return Root + path;
    }

    public string Serve(string path, string text) => Serve(path, Encoding.UTF8.GetBytes(text));

    public string Serve(string path, byte[] body) => ServeRaw(path, [.. Head(length: body.Length), .. body]);

    public string ServeRaw(string path, byte[] bytes) => Serve(path, stream => stream.WriteAsync(bytes).AsTask());

    public string Redirect(string path, string to) => ServeRaw(path, Head("302 Found", 0, $"Location: {to}\r\n"));

    /// <summary>Takes the request and never answers.</summary>
    public string Stall(string path) => Serve(path, _ => Task.Delay(Timeout.Infinite, _closing.Token));

    /// <summary>Sends one byte of the text each time that the test releases the semaphore.</summary>
    public string Trickle(string path, string text, SemaphoreSlim next) => Serve(path, async stream =>
    {
        await stream.WriteAsync(Head());
        foreach (byte letter in Encoding.UTF8.GetBytes(text))
        {
            await next.WaitAsync(_closing.Token);
            stream.WriteByte(letter);
        }
    });

    /// <summary>Waits for the real network; the limit is only there to end a broken test.</summary>
    public static void Await(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromMinutes(1)));

    /// <summary>Runs frames in which the game's time stands, so that no time-out depends on the speed of the machine.</summary>
    public static void StepUntil(Func<bool> condition) => Await(() =>
    {
        World.Current.Step(seconds: 0);
        return condition();
    });

    public void Dispose()
    {
        _closing.Cancel();
        _listener.Dispose();
    }

    async Task Listen()
    {
        while (true) _ = Answer(await _listener.AcceptTcpClientAsync(_closing.Token));
    }

    async Task Answer(TcpClient client)
    {
        using var stream = new NetworkStream(client.Client, ownsSocket: true);
        using var reader = new StreamReader(stream, Encoding.Latin1);
        string[] request = (await reader.ReadLineAsync())!.Split(' ');
        var body = Array.Empty<char>();
        while (await reader.ReadLineAsync() is { Length: > 0 } header)
            if (header.Split(": ") is ["Content-Length", var length]) body = new char[int.Parse(length)];
        if (body.Length > 0) await reader.ReadBlockAsync(body);

        Requests.Enqueue((request[0], request[1], new string(body)));
        if (_answers.TryGetValue(request[1], out var answer)) await answer(stream);
        else await stream.WriteAsync(Head("404 Not Found", 0));
    }
}
