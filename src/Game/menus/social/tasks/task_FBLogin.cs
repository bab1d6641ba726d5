using static Kelu.Game.keluFacebook;

namespace Kelu.Game;

/// <summary>
/// Logs the player in to the social network, brings the save of that user to this device, and tells how it went. Its owner waits
/// for the end, asks for the status and releases it.
/// </summary>
public sealed class task_FBLogin : Component
{
    public enum eSTATUS { NONE, SUCCESS, CANCEL, ERROR, MAX }

    eSTATUS _status;
    Routine? _run;

    public static SceneObject Template => SceneObject.Template(ServicesContent.Build<task_FBLogin>);

    public static task_FBLogin EntryFBLogin(SceneObject template, SceneObject? objOya) =>
        template.Copy(objOya).Get<task_FBLogin>()!;

    public bool IsFBLoginEnd() => _run is { IsDone: true };

    public eSTATUS GetStatus() => _status;

    public void ReleaseFBLogin() => Object.Destroy();

    protected override void OnStarted() => _run = StartRoutine(Run());

    static eSTATUS Outcome() =>
        FB_IsLogin() ? eSTATUS.SUCCESS
        : FB_IsLoginCancel() ? eSTATUS.CANCEL
        : eSTATUS.ERROR;

    /// <summary>Whoever has closed the network's window in a way that it doesn't notice can still go back.</summary>
    bool GivesUp()
    {
        if (!BackKey.IsFor(this)) return false;
        FB_Logout();
        qzFBManager.SetLoginCancel();
        return true;
    }

    IEnumerator<Wait> Run()
    {
        var loading = task_Loading.EntryLoading(null, Object);
        yield return Wait.Until(loading.IsEnd);
        FB_Login();
        yield return Wait.Until(() => !FB_IsFbProcessRun() || GivesUp());
        yield return FrameCounter.Frames(defineApl.FRAME_FB_LOGINWAIT);
        _status = Outcome();
        if (_status == eSTATUS.SUCCESS)
        {
            var server = keluSaveServer.Entry(Object);
            server.Run_Login();
            yield return Wait.Until(server.IsRunEnd);
            server.Release();
        }

        loading.SetFadeOut();
        yield return Wait.Until(loading.IsEnd);
        loading.Release();
        if (_status == eSTATUS.CANCEL) yield break;

        yield return Wait.For(StartRoutine(ShowOutcome(Object, _status == eSTATUS.SUCCESS, _status == eSTATUS.ERROR)));
        // The rankings now have friends in them.
        if (_status == eSTATUS.SUCCESS) _MenuSystem.CLR_RANKING_SERVER_MG_DATA();
    }
}
