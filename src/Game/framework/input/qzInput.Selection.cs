namespace Kelu.Game;

public sealed partial class qzInput
{
    public static bool IsTouchSelect(bool bPauseUseOn = false) => Views(bPauseUseOn).SelectedFinger != NoFinger;

    public static void SetTouchSelect(TPData tpd) => SetTouchSelect_Finger(tpd.m_iFingerId);

    public static void SetTouchSelect_Finger(int iFingerIndex_On) =>
        s_game.SelectedFinger = s_device.SelectedFinger = iFingerIndex_On;

    public static int GetTouchSelect_Finger() => s_game.SelectedFinger;

    /// <summary>Has no effect: a selection ends only when its finger is gone or another one is selected.</summary>
    public static void ClearTouchSelect()
    {
    }

    /// <summary>The touches that a test may look at: the selected finger alone, or else every finger that is down.</summary>
    public static TouchCandidates Candidates(bool bJust = false, bool bPauseUseOn = false) =>
        new(bJust, bPauseUseOn, selectedOnly: IsTouchSelect(bPauseUseOn));

    /// <summary>The first candidate on the object, else the no-touch record. It does not select the finger.</summary>
    public static TPData GetTouchFinger_First(SceneObject? objCollider, Camera? camera, bool bPauseUseOn) =>
        getTouchFinger(Candidates(bJust: false, bPauseUseOn), objCollider, camera);

    /// <summary>The first of all fingers on the object, whichever is selected.</summary>
    public static TPData GetTouchFinger_All(SceneObject? objCollider, Camera? camera, bool bPauseUseOn, bool bJust) =>
        getTouchFinger(new TouchCandidates(bJust, bPauseUseOn, selectedOnly: false), objCollider, camera);

    /// <summary>The first candidate in the ring around a centre, else the no-touch record.</summary>
    public static TPData GetTouchFinger_Roll_First(
        float CenterX, float CenterY, float CheckR, float CenterNotTouchLen, bool bPauseUseOn)
    {
        foreach (TPData touch in Candidates(bJust: false, bPauseUseOn))
        {
            if (qzTouchCheck_Roll.CheckStartTouch(touch, CenterX, CenterY, CheckR, CenterNotTouchLen))
            {
                return touch;
            }
        }

        return s_strTPData_NoTouch;
    }

    static TPData getTouchFinger(TouchCandidates candidates, SceneObject? objCollider, Camera? camera)
    {
        foreach (TPData touch in candidates)
        {
            if (qzCommon.chkPointCellIn(touch.m_vec3Touch, objCollider, camera, MGMULTI_NO_DEF.MAX))
            {
                return touch;
            }
        }

        return s_strTPData_NoTouch;
    }

    static int SelectedSlot(TouchViews views) =>
        views.SelectedFinger == NoFinger ? 0 : Math.Max(views.FindSlot(views.SelectedFinger), 0);
}
