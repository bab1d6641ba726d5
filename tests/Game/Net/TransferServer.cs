/*
 * Answers the requests of a save transfer from one record in memory, which a test can read or set
 * through the public properties. The constructor registers a handler for each path; a handler
 * takes the latest body posted there, lets Answer check it and move the state on, and writes the
 * JSON reply behind its head. The state runs from Free through Registered, Saved and Fetching to
 * Moved, and a cancel leads from Saved back to Free.
 */
using System.Net;
using System.Text.Json.Nodes;

namespace Kelu.Tests;

/// <summary>Keeps saves on a loopback server by the rules that the game counts on: one save an id, which moves once.</summary>
public sealed class TransferServer
{
    public const string Folder = "jx00/rawData/", Password = "p4ssw0rd";

    static readonly string[] Requests = ["regist", "save", "load", "status", "rcv", "done", "cancel"];

    readonly LoopbackServer _server;

    public TransferServer(LoopbackServer server)
    {
        _server = server;
        foreach (string request in Requests) Restore(request);
    }

    public enum State { Free, Registered, Saved, Fetching, Moved }

    public State Now { get; set; }
    public string Id { get; set; } = "";
    public string Save { get; set; } = "";
    public string Device { get; set; } = "";

    public static string PathOf(string request) => $"{Folder}{request}.php";

    public static JsonNode BodyOf((string Method, string Path, string Body) request) =>
        JsonNode.Parse(WebUtility.UrlDecode(request.Body["data=".Length..]))!;

    /// <summary>Ends a test's own answer to a request.</summary>
    public void Restore(string request) => _server.Serve(PathOf(request), async stream =>
    {
        // The handler is given only the stream, so the body comes from the server's log: the
        // newest request for this path, which is logged with a leading slash.
        var body = BodyOf(_server.Requests.Last(posted => posted.Path == "/" + PathOf(request)));
        byte[] reply = [.. System.Text.Encoding.UTF8.GetBytes(Answer(request, body).ToJsonString())];
        await stream.WriteAsync((byte[])[.. LoopbackServer.Head(length: reply.Length), .. reply]);
    });

    static JsonObject Word(string word) => new() { ["result"] = word };

    JsonObject Answer(string request, JsonNode body)
    {
        string id = (string)body["id"]!;
        if (request == "regist")
        {
            if (Now != State.Free) return Word("ALREADY");
            (Now, Id) = (State.Registered, id);
            return new() { ["result"] = "OK", ["pass"] = Password };
        }

        // The id is checked before the password. After a cancel the old Id is still stored, but
        // Free alone already makes it a BADID.
        if (Now == State.Free || id != Id) return Word("BADID");
        if ((string?)body["pass"] != Password) return Word("BADPASS");
        switch (request)
        {
            case "save":
                (Now, Save) = (State.Saved, (string)body["rawdata"]!);
                return Word("OK");
            case "load" when Now == State.Moved: return Word("DONE");
            // The device that began fetching may load again and gets the same save; one with
            // another CheckKey is turned away here.
            case "load" when Now == State.Fetching && Device != (string)body["CheckKey"]!: return Word("PROCESSING");
            case "load":
                (Now, Device) = (State.Fetching, (string)body["CheckKey"]!);
                return new() { ["result"] = "OK", ["data"] = Save };
            case "done": Now = State.Moved; return Word("OK");
            case "rcv": return Word("OK");
            case "cancel" when Now == State.Saved: Now = State.Free; return Word("OK");
            // A status lands here, and so does a cancel outside Saved, which changes nothing:
            // while Registered it gets NO_PROCESSING.
            default: return Word(Now switch { State.Moved => "DONE", State.Fetching => "PROCESSING", _ => "NO_PROCESSING" });
        }
    }
}
