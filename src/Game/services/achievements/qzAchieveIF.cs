/*
 * Guards the calls to the game service: most entry points go through IsUsable, which needs both a
 * created instance and a platform with a service, and then hand over to qzPlayGameManager. Init
 * has to come first. The outcome of a sign-in is read from the state in qzAchieve, not from a
 * return value.
 */
namespace Kelu.Game;

/// <summary>The game's way to achievements, leaderboards and signing in. Without the service it does nothing.</summary>
public sealed class qzAchieveIF : Component
{
    internal const string TemplatePath = _Qv_Folder.NATIVE + "AchieveGoogle";

    static qzAchieveIF? instance;

    /// <summary>Whether the player was signed in when <see cref="LogInOut"/> was last called.</summary>
    bool mConn;

    /// <summary>
    /// Only the first call creates anything; later ones return the same instance and ignore their
    /// arguments. Without a template it loads the one registered under TemplatePath.
    /// </summary>
    public static qzAchieveIF Init(SceneObject? parent, SceneObject? template = null)
    {
        if (instance != null) return instance;
        instance = (template ?? qzFileIO.Load<SceneObject>(TemplatePath)!).Copy(parent).Get<qzAchieveIF>()!;
        _MenuSystem.SET_MM_SAVE_ON();
        qzPlayGameManager.Init();
        return instance;
    }

    public static void Connect()
    {
        if (IsUsable()) qzPlayGameManager.Connect();
    }

    public static void DisConnect()
    {
        if (IsUsable()) qzPlayGameManager.DisConncet();
    }

    /// <summary>The caller waits until the state is no longer ING.</summary>
    public static void LogInOut()
    {
        // Leaves before ING is set, so a caller waiting for the state to change is not held up
        // when there is no service.
        if (!DevicePlatform.Current.HasGameService || instance == null) return;
        // Has to precede the request: set afterwards, it would overwrite a result that arrived
        // during the call, and the caller would go on waiting.
        qzAchieve.setLoginState(qzAchieve.eLoginState.ING);
        instance.mConn = qzAchieve.isConnect();
        if (instance.mConn) DisConnect();
        else Connect();
        _MenuSystem.SET_MM_SAVE_ON();
    }

    public static void View() => ShowScreen(qzPlayGameManager.ShowAchivmentsUI);

    public static void ViewLB() => ShowScreen(qzPlayGameManager.ShowLeaderBoardsUI);

    public static void Regist(int index, float percent)
    {
        if (IsUsable()) qzDebug.Report($"qzAchieveIF.Regist( {index}, {percent} )");
    }

    public static void RegistLB(int index, long score)
    {
        if (IsUsable() && score < 1) qzDebug.Warning("qzAchieveIF.RegistLB( ) val is 0!");
    }

    public static void Reset() => IsUsable();

    /// <summary>
    /// Warns only about a missing Init; a platform without a service gives false silently.
    /// </summary>
    static bool IsUsable()
    {
        if (instance == null) qzDebug.Warning("qzAchieveIF.Init( go ) is not called");
        return instance != null && DevicePlatform.Current.HasGameService;
    }

    /// <summary>
    /// The texts are stored before show runs, so that they are already in qzAchieve if it needs
    /// them for a player who is not signed in.
    /// </summary>
    static void ShowScreen(Action show)
    {
        if (!IsUsable()) return;
        qzAchieve.setNotLoginTitle(SysText.Get(eKELU_SYS_TEXT.GC_NOT_LOGIN_TITLE));
        qzAchieve.setNotLoginText(SysText.Get(eKELU_SYS_TEXT.GC_NOT_LOGIN_TEXT));
        qzAchieve.setNotLoginBtn(SysText.Get(eKELU_SYS_TEXT.GC_NOT_LOGIN_BTN));
        show();
    }
}
