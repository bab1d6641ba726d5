using System.Globalization;
using System.Text;

namespace Kelu.Game;

/// <summary>
/// The language of the backup server: change records go up, one line of text for each value that has changed, and the state
/// that it has merged from all the player's devices comes down. The caller keeps and polls the result buffer.
/// </summary>
public static partial class qzServerBackup
{
    /// <summary>The only reply that confirms a merge.</summary>
    public const string MERGE_OK = """{"res":"ok"}""";

    const string POST_CRC = "crc", POST_LEN = "length", POST_PARAM = "data";
    const string DownloadMode = "1";

    public static QZ_FILE_SERVER_DATA?[] GetFileServerData() => FormPost.NewBuffer();

    /// <summary>Sends the records and empties the list. Without a user nothing is sent, and the records stay.</summary>
    public static void Request(
        string? userID, QZ_FILE_SERVER_DATA?[]? buffer, List<string> records, SceneObject? parent) =>
        request(false, userID, buffer, records, parent);

    public static void Request(QZ_FILE_SERVER_DATA?[]? buffer, List<string> records, SceneObject? parent) =>
        Request(null, buffer, records, parent);

    /// <summary>Asks for the merged state, and tells how often this device has sent.</summary>
    public static void DownloadRequest(
        int count, string? userID, QZ_FILE_SERVER_DATA?[]? buffer, List<string> records, SceneObject? parent)
    {
        makeBackupListByInt(records, QZ_BACKUP_CATEGORY.UPDATE_COUNT, 0, count);
        request(true, userID, buffer, records, parent);
    }

    public static void DownloadRequest(int count, QZ_FILE_SERVER_DATA?[]? buffer, List<string> records, SceneObject? parent) =>
        DownloadRequest(count, null, buffer, records, parent);

    public static bool IsRun(QZ_FILE_SERVER_DATA?[]? buffer) => FormPost.IsRunning(buffer);

    public static QZ_FILEIO_SERVER_STATE getServerState(QZ_FILE_SERVER_DATA?[]? buffer) =>
        qzFileIO_Server.IsFileIOServer_End(buffer);

    public static bool getMergeResponce(QZ_FILE_SERVER_DATA?[]? buffer) => FormPost.ReplyIn(buffer) == MERGE_OK;

    public static void SetFileIOServer_Cancel(QZ_FILE_SERVER_DATA?[]? buffer) => FormPost.Cancel(buffer);

    /// <summary>Puts a picture on the picture server.</summary>
    public static void SendPNG(byte[] bytes, string serverPath, QZ_FILE_SERVER_DATA?[]? buffer, SceneObject? parent) =>
        FormPost.Send(
            "qzServerBackup: SendPNG()",
            qzServerPath_Def.GetPostPath(),
            new WebForm().AddFile("path", bytes, serverPath).Add("path", serverPath),
            buffer,
            parent);

    public static void DeletePNG(string serverPath, QZ_FILE_SERVER_DATA?[]? buffer, SceneObject? parent) =>
        FormPost.Send(
            "qzServerBackup: DeletePNG()",
            qzServerPath_Def.GetDeletePath(),
            new WebForm().Add("path", serverPath),
            buffer,
            parent);

    static void request(
        bool isDownload, string? userID, QZ_FILE_SERVER_DATA?[]? buffer, List<string> records, SceneObject? parent)
    {
        userID ??= qzFBManager.GetUserID();
        if (string.IsNullOrEmpty(userID))
        {
            qzDebug.Warning("Facebook ID is empty");
            return;
        }

        var body = new Dictionary<string, object> { ["userID"] = userID };
        if (isDownload) body["mode"] = DownloadMode;
        body["data"] = records;
        var text = qzJSONFx.SerializeEx(body);
        ClearBuffer(records);
        FormPost.Send("qzServerBackup: send()", qzServerPath_Def.GetFacebookBackupPath(), Pack(text), buffer, parent);
    }

    // The writer spells every other character as an escape, so the text is ASCII and its length that of its bytes.
    static WebForm Pack(string text)
    {
        var bytes = Encoding.ASCII.GetBytes(text);
        return new WebForm()
            .Add(POST_CRC, qzCRC.MATH_CalcCRC32(bytes, bytes.Length).ToString("x8", CultureInfo.InvariantCulture))
            .Add(POST_LEN, text.Length.ToString(CultureInfo.InvariantCulture))
            .Add(POST_PARAM, Convert.ToHexStringLower(qzZlib.CompressString(text)));
    }
}
