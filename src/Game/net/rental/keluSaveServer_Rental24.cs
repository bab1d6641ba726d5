namespace Kelu.Game;

/// <summary>
/// Runs one request to the rental server, which its owner polls, and hands the reply to the menu system. The rental itself
/// lies in the save and lasts for a day by the device's clock.
/// </summary>
public sealed class keluSaveServer_Rental24 : Component
{
    enum Step { Created = 0, Finish = 10, Ended = 11, Request = 20, Download = 30, WaitForReply = 31, Fading = 32 }

    /// <summary>With it a loading icon shows while the server is asked.</summary>
    public SceneObject? m_prefab_Loading;

    Step m_iProc;
    task_Loading? m_compLoading;
    qzRentalServer m_compRentalServer = null!;
    QZ_SERVER_RESPONSE m_eState;
    RENTAL_RECIPE_DATA m_clsRentalRecipeData = new();
    RECIPE_NO_DEF m_eRecipeNo;

    bool HasAppeared => m_compLoading == null || m_compLoading.IsEnd();

    public static keluSaveServer_Rental24 Entry(SceneObject? objOya) =>
        new SceneObject(nameof(keluSaveServer_Rental24), objOya).Add<keluSaveServer_Rental24>();

    /// <summary>Ends a rental that is a day old.</summary>
    public static void CheckRental24_Play()
    {
        if (keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY(out _, out var start)
            && qzSystem.DistanceTo(start) >= TimeSpan.FromDays(1))
            keluSaveData.CLR_SAVE_RECIPE_RENTAL24_PLAY();
    }

    public static RECIPE_NO_DEF GetRental24_Play() =>
        keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY(out var recipe, out _) ? recipe : RECIPE_NO_DEF.NONE;

    public static DateTime GetRental24_PlayDateTime()
    {
        keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY(out _, out var start);
        return start;
    }

    /// <summary>Asks for a recipe.</summary>
    public void SendData(RECIPE_NO_DEF eRecipeNo) => (m_eRecipeNo, m_iProc) = (eRecipeNo, Step.Request);

    /// <summary>Asks what is in stock.</summary>
    public void DownLoadData() => m_iProc = Step.Download;

    public bool IsSaveDataEnd() => m_iProc == Step.Ended;

    /// <summary>Whether the outcome is known, though the loading icon may still be there.</summary>
    public bool IsAnswered() => m_eState != QZ_SERVER_RESPONSE.NONE;

    public bool IsSaveDataError() => m_eState == QZ_SERVER_RESPONSE.NG;

    /// <summary>Gives the request up, which then ends as a failed one.</summary>
    public void Cancel()
    {
        if (m_iProc == Step.WaitForReply) m_compRentalServer.Cancel();
        else if (m_iProc is Step.Request or Step.Download) (m_eState, m_iProc) = (QZ_SERVER_RESPONSE.NG, Step.Finish);
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.Created => Step.Finish,
        Step.Finish => Step.Ended,
        Step.Request or Step.Download => Ask(),
        Step.WaitForReply when HasAppeared && m_compRentalServer.GetServerResonse() != QZ_SERVER_RESPONSE.NONE => TakeReply(),
        Step.Fading when m_compLoading!.IsEnd() => Step.Finish,
        _ => m_iProc,
    };

    // A server that stays silent would hold the player up for good, so the loader's time-out applies.
    Step Ask()
    {
        m_clsRentalRecipeData = new();
        m_compRentalServer = m_iProc == Step.Download
            ? qzRentalServer.GetRecipeStocks(Object, m_clsRentalRecipeData, bTimeOut: false)
            : qzRentalServer.RequestRentalRecipe(Object, m_clsRentalRecipeData, keluSaveData.GET_SAVE_RECIPE_RENTAL24_CNT_MISS(),
                keluRecipeTempPlayTbl.GetIndex_ToRecipeNo(m_eRecipeNo), bTimeOut: false);
        if (m_prefab_Loading != null) m_compLoading = task_Loading.EntryLoading(m_prefab_Loading, Object);
        return Step.WaitForReply;
    }

    Step TakeReply()
    {
        m_eState = m_compRentalServer.GetServerResonse();
        if (m_eState == QZ_SERVER_RESPONSE.OK) Publish();
        if (m_compLoading == null) return Step.Finish;
        m_compLoading.SetFadeOut();
        return Step.Fading;
    }

    void Publish()
    {
        var reply = m_clsRentalRecipeData;
        if (m_eRecipeNo != RECIPE_NO_DEF.NONE && reply.m_eResult == eRecipeGetResponse.FAILD)
        {
            keluSaveData.ADD_SAVE_RECIPE_RENTAL24_CNT_MISS();
            _MenuSystem.SET_MM_SAVE_ON();
        }

        _MenuSystem.SET_RECIPE_RENTAL24_STOCK(reply);
        _MenuSystem.SET_SERVER_DATETIME(qzRankingServer_task.GetServerTime(reply.m_ServerTime));
        _MenuSystem.SET_SERVER_DATETIME_ADJUST(
            qzRankingServer_task.GetServerTime_AdjustNow(reply.m_ServerTime, reply.m_TimeOfServerGet));
        _MenuSystem.SET_RECIPE_RENTAL24_DATETIME_NEXT(reply.m_RemainSeconds);
    }
}
