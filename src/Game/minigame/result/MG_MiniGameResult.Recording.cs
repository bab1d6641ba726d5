/*
 * Shows the thumbnail of a recording near the upper right corner of the result screen, then lays a
 * replay button over it. OnStarted runs ShowRecording outside the dojo; the routine goes on once
 * the thumbnail has ended its entry and StopRecording has set m_bEveryplay_Stop, which happens
 * only in a challenge. HandOver ends with ReleaseRecording.
 */
namespace Kelu.Game;

// The thumbnail of a challenge that was recorded, and the button that plays it again.
public sealed partial class MG_MiniGameResult
{
    const float F_THUMBNAIL_HEIGHT = 192;
    const float ThumbnailTilt = 10;

    static readonly Vector3 ThumbnailPlace = new(-210, -100, defineApl.LAST_Z_APP - 10);
    static readonly Vector3 ReplayPlace = new(0, 50, 0), ReplayScale = new(1.25f, 1.25f, 1);

    public SceneObject m_prefab_Everyplay = null!, m_prefab_EveryplayRecMark = null!, m_prefab_ButtonEveryplay_Show = null!;

    task_Everyplay? m_compEveryplay;
    bool m_bEveryplay_Stop;

    IEnumerator<Wait> ShowRecording()
    {
        var board = m_compEveryplay = task_Everyplay.EntryThumbnail(
            m_prefab_Everyplay, m_compAnchor_TopRight.Object, F_THUMBNAIL_HEIGHT, ThumbnailPlace, new(0, 0, -ThumbnailTilt),
            Vector3.One);
        // Half the size brings the picture's edges to the anchor: 300 by 192 gives (150, -96).
        if (board.GetSizeBG(out var size)) board.SetPosition(new(size.X / 2, -size.Y / 2, ThumbnailPlace.Z));
        yield return Wait.Until(() => board.IsEnd() && m_bEveryplay_Stop);

        var replay = task_SpriteButton.EntrySpriteButtonEx(
            m_prefab_ButtonEveryplay_Show, board.GetModel_BtnPos(), ReplayPlace, new(0, 0, ThumbnailTilt), ReplayScale,
            Layer).Staying();
        replay.SetButtonAnimAction();
        // The box covers picture and button together: for 300 by 192 its centre is at y 96 - 25 =
        // 71 and its height 192 + 50 = 242.
        replay.SetCollider_Box(new Vector3(0, size.Y / 2, 0) - ReplayPlace / 2, size.WithZ(0) + ReplayPlace);
        replay.SetButtonAnimIn();
        yield return Wait.Until(replay.IsButtonAnimEnd);

        replay.SetButtonTouchOn(true);
        while (replay != null)
        {
            if (replay.IsButtonTouch())
            {
                task_Everyplay.Set_PlayLastRecording();
                _MenuSystem.SET_EVERYPLAY_WATCHPLAY();
            }
            yield return Wait.Frame;
        }
    }

    void StopRecording()
    {
        if (!m_bMode_Challenge) return;

        task_Everyplay.StopEveryplay();
        m_bEveryplay_Stop = true;
    }

    void ReleaseRecording()
    {
        // Null when nothing was being recorded as the screen started.
        if (m_compEveryplay != null) m_compEveryplay.Release();
        task_Everyplay.ReleaseThumbnail();
    }
}
