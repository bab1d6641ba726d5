/*
 * Keeps the player's sign-in in step between the platform, qzAchieve and the saved flag. Init acts
 * once and, if the flag was saved as true, calls Connect, whose answer arrives in SetSignedIn.
 * DisConncet goes to SetSignedIn directly, without calling the platform, so both ways update the
 * same records.
 */
namespace Kelu.Game;

/// <summary>Signs in to the platform's game service and out again, and opens its achievements.</summary>
public static class qzPlayGameManager
{
    static bool m_bInited;

    /// <summary>Signs in a player who was signed in the last time.</summary>
    public static void Init()
    {
        if (m_bInited) return;
        m_bInited = true;
        if (!qzSaveData.GET_SAVE_GOOGLE_LOGIN()) return;
        qzAchieve.setLoginState(qzAchieve.eLoginState.ING);
        Connect();
    }

    public static void Connect() => DevicePlatform.Current.Authenticate(SetSignedIn);

    public static void DisConncet() => SetSignedIn(false);

    public static void ShowAchivmentsUI() => DevicePlatform.Current.ShowAchievements();

    public static void ShowLeaderBoardsUI() => qzDebug.Report("qzPlayGameManager.ShowLeaderBoardsUI()");

    public static void Regist(string id, float percent) => qzDebug.Report($"qzPlayGameManager.Regist( {id}, {percent} )");

    public static void SubmitScore(string id, long score) => DevicePlatform.Current.ReportScore(id, score, success =>
    {
        if (!success) qzDebug.Warning($"スコアー[ {id} ] 送信失敗");
    });

    public static void OnAchivmentsLoaded(IEnumerable<string> ids) => qzAchieve.setLoginState(qzAchieve.eLoginState.OK);

    /// <summary>
    /// Takes a failed sign-in as well: OK then only ends ING, and the false that is saved makes a
    /// later run's Init return before it connects.
    /// </summary>
    static void SetSignedIn(bool signedIn)
    {
        qzAchieve.setLoginState(qzAchieve.eLoginState.OK);
        qzAchieve.setConnect(signedIn);
        qzSaveData.SET_SAVE_GOOGLE_LOGIN(signedIn);
    }
}
