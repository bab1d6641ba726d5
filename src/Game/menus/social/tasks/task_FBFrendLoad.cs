/*
 * Runs one routine that skips the fetch if nobody is logged in or this user's friends have been
 * fetched already, and otherwise starts it and waits, with an icon if that takes long. Success
 * stores the user's id in _MenuSystem, which makes IsDue false the next time. The owner creates it
 * with SetInit, polls CheckEnd and calls Release.
 */
namespace Kelu.Game;

/// <summary>Fetches the friends who play too, once for each user, before a ranking is shown.</summary>
public sealed class task_FBFrendLoad : Component
{
    /// <summary>A quick answer needs no icon.</summary>
    const float FIRST_LOADING_DISP_START_CNT = 30;

    const float LongestFade = 60;

    SceneObject? s_prefabLoading;
    Routine? _run;

    static bool IsDue =>
        keluFacebook.FB_IsLogin() && _MenuSystem.GET_RANKING_LAST_GET_FB_LIST_FBID() != keluSaveData.GET_SAVE_FB_USERID();

    public static task_FBFrendLoad SetInit(SceneObject? prefabLoading, SceneObject objOya, Vector3 vec3Pos) =>
        objOya.AddChild(nameof(task_FBFrendLoad), vec3Pos).Add(new task_FBFrendLoad { s_prefabLoading = prefabLoading });

    public bool CheckEnd() => _run is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _run = StartRoutine(Run());

    IEnumerator<Wait> Run()
    {
        if (!IsDue) yield break;
        keluFacebook.FB_GetFriendOnApp();
        task_Loading? loading = null;
        float count = 0;
        yield return Wait.Until(() =>
        {
            if (!keluFacebook.FB_IsFbProcessRun()) return true;
            // The null test on loading comes before the counter, so counting stops once the icon
            // is up and only one is made. Without a prefab there is none.
            if (s_prefabLoading != null && loading == null && FrameCounter.Reaches(ref count, FIRST_LOADING_DISP_START_CNT))
                loading = task_Loading.EntryLoading(s_prefabLoading, Object);
            return false;
        });

        // After an error the id isn't stored, so the next load tries again.
        if (keluFacebook.FB_IsError()) qzDebug.Report("task_FBFrendLoad : the friends could not be loaded.");
        else _MenuSystem.SET_RANKING_LAST_GET_FB_LIST_FBID(keluSaveData.GET_SAVE_FB_USERID() ?? "");
        if (loading == null) yield break;

        loading.SetFadeOut();
        // The same counter now limits the fade: at 60 the icon is released even if it hasn't
        // ended.
        count = 0;
        yield return Wait.Until(() => loading.IsEnd() || FrameCounter.Reaches(ref count, LongestFade));
        loading.Release();
    }
}
