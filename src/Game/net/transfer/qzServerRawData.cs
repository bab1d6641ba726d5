using Response = Kelu.Game.QZ_SERVER_RAW_RESPONSE;

namespace Kelu.Game;

/// <summary>
/// The language of the transfer server, which keeps a whole save for a day under an id and a password. One device registers
/// the id and saves; another loads, confirms the receipt and, once the save is installed, reports that it is done.
/// The caller keeps and polls the result buffer. Neither passwords nor saves are ever logged.
/// </summary>
public static partial class qzServerRawData
{
    const string POST_PARAM = "data";
    const string CHECK_KEY = "CheckKey", POST_ID = "id", POST_PASS = "pass", POST_DATA = "rawdata", POST_VER = "version";
    const string RCV_RESULT = "result", RCV_DATA = "data", RCV_PASS = "pass";

    public static QZ_FILE_SERVER_DATA?[] GetFileServerData() => FormPost.NewBuffer();

    /// <summary>Reserves an id; the server makes up the password.</summary>
    public static void Regist(QZ_FILE_SERVER_DATA?[]? buffer, string id, SceneObject? parent) =>
        Send(qzServerPath_Def.GetUserDataRegistPath(), buffer, parent, (POST_ID, id));

    public static void Save(QZ_FILE_SERVER_DATA?[]? buffer, string id, string password, string userData, SceneObject? parent) =>
        Send(qzServerPath_Def.GetUserDataSavePath(), buffer, parent,
            (POST_ID, id), (POST_PASS, password), (POST_DATA, userData), (POST_VER, _QZ_SYSINC.KELU_VERSION_APL));

    /// <param name="checkKey">By which the server knows this device again when it asks a second time.</param>
    public static void Load(QZ_FILE_SERVER_DATA?[]? buffer, string id, string password, string checkKey, SceneObject? parent)
    {
        (string, string)[] members = [(POST_ID, id), (POST_PASS, password), (POST_VER, _QZ_SYSINC.KELU_VERSION_APL)];
        if (checkKey != "") members = [(CHECK_KEY, checkKey), .. members];
        Send(qzServerPath_Def.GetUserDataLoadPath(), buffer, parent, members);
    }

    /// <summary>Asks whether the save has been fetched.</summary>
    public static void Status(QZ_FILE_SERVER_DATA?[]? buffer, string id, string password, SceneObject? parent) =>
        Send(qzServerPath_Def.GetUserDataStatusPath(), buffer, parent, (POST_ID, id), (POST_PASS, password));

    /// <summary>Confirms that the save has arrived in full.</summary>
    public static void RcvDone(QZ_FILE_SERVER_DATA?[]? buffer, string id, string password, SceneObject? parent) =>
        Send(qzServerPath_Def.GetUserDataRcvPath(), buffer, parent, (POST_ID, id), (POST_PASS, password));

    /// <summary>Reports that the save is installed, after which the other device gives up its own.</summary>
    public static void Done(QZ_FILE_SERVER_DATA?[]? buffer, string id, string password, SceneObject? parent) =>
        Send(qzServerPath_Def.GetUserDataDonePath(), buffer, parent, (POST_ID, id), (POST_PASS, password));

    /// <summary>Takes the save back.</summary>
    public static void Cancel(QZ_FILE_SERVER_DATA?[]? buffer, string id, string password, SceneObject? parent) =>
        Send(qzServerPath_Def.GetUserDataCancelPath(), buffer, parent, (POST_ID, id), (POST_PASS, password));

    public static bool IsRun(QZ_FILE_SERVER_DATA?[]? buffer) => FormPost.IsRunning(buffer);

    public static QZ_FILEIO_SERVER_STATE getServerState(QZ_FILE_SERVER_DATA?[]? buffer) =>
        qzFileIO_Server.IsFileIOServer_End(buffer);

    public static void SetFileIOServer_Cancel(QZ_FILE_SERVER_DATA?[]? buffer) => FormPost.Cancel(buffer);

    public static Response getRegistResponse(QZ_FILE_SERVER_DATA?[]? buffer, out string password) =>
        Read(buffer, RCV_PASS, out password);

    public static Response getLoadResponse(QZ_FILE_SERVER_DATA?[]? buffer, out string data) => Read(buffer, RCV_DATA, out data);

    /// <summary>The reply to any request that asks for nothing more than a word.</summary>
    public static Response getResponse(QZ_FILE_SERVER_DATA?[]? buffer) => Read(buffer, RCV_RESULT, out _);

    static Response Read(QZ_FILE_SERVER_DATA?[]? buffer, string member, out string text)
    {
        var reply = JsonTree.Parse(FormPost.ReplyIn(buffer) ?? "");
        text = reply[member]?.Text ?? "";
        return reply[RCV_RESULT]?.Text switch
        {
            "OK" => Response.OK,
            "ALREADY" => Response.REGIST_NG,
            "BADID" => Response.BAD_ID,
            "BADPASS" => Response.BAD_PASS,
            "NODATA" => Response.NO_DATA,
            "NO_PROCESSING" => Response.NO_PROCESSING,
            "PROCESSING" => Response.PROCESSING,
            "DONE" => Response.DONE,
            "VERSION" => Response.VERSION,
            _ => Response.NG,
        };
    }

    static void Send(
        string address, QZ_FILE_SERVER_DATA?[]? buffer, SceneObject? parent, params (string Name, string Value)[] members)
    {
        var body = new Dictionary<string, string>();
        foreach (var (name, value) in members) body[name] = value;
        FormPost.Send(
            "qzServerData: send()", address, new WebForm().Add(POST_PARAM, qzJSONFx.SerializeEx(body)), buffer, parent);
    }
}
