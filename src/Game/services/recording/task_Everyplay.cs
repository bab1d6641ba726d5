namespace Kelu.Game;

/// <summary>
/// Starts and stops a recording together with its mark, its thumbnail and its statistics. Nothing happens while the player has
/// recording switched off.
/// </summary>
public sealed partial class task_Everyplay : Component
{
    /// <summary>The screen is this many thumbnails wide and high.</summary>
    const int SCREEN_PER = 10;

    public static Texture? m_texThumbnail { get; private set; }

    static bool IsOn => keluSaveData.GET_SAVE_EVERYPLAY_ON();

    public static bool IsRecording() => keluEveryPlay.IsRecording();

    /// <summary>Whether a screen has to make room for the thumbnail.</summary>
    public static bool IsEveryplayShow() => IsRecording() && m_texThumbnail != null;

    public static void StartRecording(SceneObject? in_RecData)
    {
        if (!IsOn) return;
        keluEveryPlay.StartRecording();
        task_EveryplayRecMark.SetRecMark(in_RecData, in_AnimFlag: true, in_isChallenge: false);
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_EVERY, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
        _MenuSystem.CLR_EVERYPLAY_WATCHPLAY();
    }

    public static void StopEveryplay()
    {
        if (!IsOn) return;
        keluEveryPlay.StopRecording();
        keluEveryPlay.StopFaceCam();
        task_EveryplayRecMark.ReleaseRecMark(true);
    }

    public static void Set_PlayLastRecording()
    {
        if (!IsOn) return;
        keluEveryPlay.PlayLastRecording();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_EVERY, KELU_GAI_ACTION.eACTION_CHECK, KELU_GAI_LABEL.eLABEL_DOING);
        _MenuSystem.SET_EVERYPLAY_WATCHPLAY();
    }

    /// <summary>Opens the service's own site.</summary>
    public static void Set_Show() => keluEveryPlay.Show();

    public static void MakeThumbnail()
    {
        if (m_texThumbnail != null)
        {
            keluEveryPlay.Warning("task_Everyplay : the last thumbnail was not released.");
        }
        else if (IsOn)
        {
            var (width, height) = World.Current.PictureSize;
            m_texThumbnail = new Texture("Thumbnail", width / SCREEN_PER, height / SCREEN_PER);
            keluEveryPlay.SetThumbnailTargetTexture(m_texThumbnail);
        }
    }

    public static void SetThumbnail()
    {
        if (IsRecording()) keluEveryPlay.TakeThumbnail();
    }

    public static void ReleaseThumbnail() => m_texThumbnail = null;
}
