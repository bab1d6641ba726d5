namespace Kelu.Game;

/// <summary>
/// Tells the transfer server that a game is installed here. It outlives the scene; until the server has answered, the save
/// keeps a note of it, and every visit to the top menu tries again.
/// </summary>
sealed class TakeOverNotice : Component
{
    readonly QZ_FILE_SERVER_DATA?[] _buffer = qzServerRawData.GetFileServerData();
    string _id = "";

    public static void Entry(string id, string password)
    {
        var main = _MainSystem.GetObj_MainSystem();
        if (main?.GetInTree<TakeOverNotice>() != null) return;
        var notice = new SceneObject(nameof(task_DataTakeOver), main).Add<TakeOverNotice>();
        notice._id = id;
        qzServerRawData.Done(notice._buffer, id, password, notice.Object);
    }

    protected override void OnUpdate()
    {
        if (qzServerRawData.IsRun(_buffer)) return;

        // Meanwhile the player may have sent the game on, or fetched another.
        keluSaveData.GET_SAVE_DATA_HIKITGI_INFO(out string noted, out _);
        bool isNoted = keluSaveData.IS_SAVE_DATA_HIKITGI_DOWNLOAD_INFO() && noted == _id;
        if (isNoted && qzServerRawData.getResponse(_buffer) is QZ_SERVER_RAW_RESPONSE.OK or QZ_SERVER_RAW_RESPONSE.BAD_ID
            or QZ_SERVER_RAW_RESPONSE.BAD_PASS or QZ_SERVER_RAW_RESPONSE.NO_PROCESSING)
        {
            keluSaveData.CLR_SAVE_DATA_HIKITGI_DOWNLOAD_INFO();
            _MenuSystem.SET_MM_SAVE_ON();
        }

        Object.Destroy();
    }
}
