/*
 * Stands in for the backup service in the tests. A post is unpacked and checked by FieldsOf,
 * parsed by BodyOf and handed to Answer, which either merges the records it carries or, when the
 * body has a mode, returns the user's whole state as JSON. The state lives as long as the
 * instance, so a new one on the same server begins without users.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;

namespace Kelu.Tests;

/// <summary>Merges the change records of a player's devices on a loopback server, the last to come counting.</summary>
public sealed class BackupServer
{
    public const string Path = "FB/merge.php";

    readonly LoopbackServer _server;
    /// <summary>
    /// Goes from user to list name to index to value. The indexes are sorted so that StateOf can
    /// take the last one as the highest.
    /// </summary>
    readonly Dictionary<string, Dictionary<string, SortedDictionary<int, JsonNode>>> _users = [];

    public BackupServer(LoopbackServer server)
    {
        _server = server;
        server.Serve(Path, async stream =>
        {
            byte[] reply = Encoding.UTF8.GetBytes(Answer(BodyOf(_server.Requests.Last())));
            await stream.WriteAsync((byte[])[.. LoopbackServer.Head(length: reply.Length), .. reply]);
        });
    }

    /// <summary>The length that a post gives and the body that it packs, whose checksum must be right.</summary>
    public static (string Length, string Body) FieldsOf((string Method, string Path, string Body) request)
    {
        // The order of the fields is part of the check: crc, length, data.
        string[][] fields = [.. request.Body.Split('&').Select(field => field.Split('='))];
        Assert.Equal(["crc", "length", "data"], fields.Select(field => field[0]));
        byte[] packed = Convert.FromHexString(fields[2][1]);

        // A gzip stream ends with the same checksum.
        Assert.Equal(BinaryPrimitives.ReadUInt32LittleEndian(packed.AsSpan(^8)).ToString("x8"), fields[0][1]);
        using var text = new StreamReader(new GZipStream(new MemoryStream(packed), CompressionMode.Decompress));
        return (fields[1][1], text.ReadToEnd());
    }

    public static JsonObject BodyOf((string Method, string Path, string Body) request) =>
        JsonNode.Parse(FieldsOf(request).Body)!.AsObject();

    // What no device has sent yet is as in the save of a new player.
    static int Unsent(string list) => list switch
    {
        "m_ucResult_Array" or "m_iScore" => -2,
        "m_ucResult_Combi_Array" => -1,
        _ => 0,
    };

    string Answer(JsonObject body)
    {
        string user = (string)body["userID"]!;
        if (!_users.TryGetValue(user, out var state)) _users[user] = state = [];
        // A user who has sent nothing gets a reply with the request count alone.
        if (body.ContainsKey("mode")) return StateOf(state);

        foreach (string record in body["data"]!.AsArray().Select(record => (string)record!))
        {
            // A record has four parts, as in "m_iScore,3,si,120"; one with more or fewer is passed
            // over, and so are the cmd_ records, which describe lists and carry no values. Only
            // type "st" is kept as text.
            if (record.Split(',') is not [var list, var index, var type, var value] || list.StartsWith("cmd_")) continue;
            if (!state.TryGetValue(list, out var values)) state[list] = values = [];
            values[int.Parse(index)] = type == "st" ? JsonValue.Create(value) : JsonValue.Create(int.Parse(value));
        }

        return """{"res":"ok"}""";
    }

    static string StateOf(Dictionary<string, SortedDictionary<int, JsonNode>> state)
    {
        var reply = new JsonObject { ["m_iCnt_Request"] = 7 };
        foreach (var (list, values) in state)
        {
            // Arrays must have no holes: if only indexes 0 and 2 were sent, three entries go out
            // and the middle one comes from Unsent. Values are cloned because a JsonNode can have
            // only one parent, and the stored one is needed again for the next reply.
            reply[list] = new JsonArray([.. Enumerable.Range(0, values.Keys.Last() + 1)
                .Select(index => values.TryGetValue(index, out var value) ? value.DeepClone() : Unsent(list))]);
        }

        return reply.ToJsonString();
    }
}
