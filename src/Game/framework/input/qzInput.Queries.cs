namespace Kelu.Game;

public sealed partial class qzInput
{
    public static int GetTpMax() => TOUCH_MAX;

    public static TPData GetTpData_NonTouch() => s_strTPData_NoTouch;

    public static TPData GetTpDat() => GetTpDatSeach(bJust: false, bPauseUseOn: false);

    public static TPData GetTpDat(int iTouchNo) => GetTpDatSeach_TouchNo(iTouchNo, bJust: false, bPauseUseOn: false);

    public static TPData GetTpDatJust() => GetTpDatSeach(bJust: true, bPauseUseOn: false);

    public static TPData GetTpDatJust(int iTouchNo) => GetTpDatSeach_TouchNo(iTouchNo, bJust: true, bPauseUseOn: false);

    /// <summary>The record of the frame before.</summary>
    public static TPData GetTpDatBf() => IsOpen() ? s_game.Before[SelectedSlot(s_game)] : s_strTPData_NoTouch;

    public static TPData GetTpDatBf(int iTouchNo) => IsOpen() ? s_game.Before[iTouchNo] : s_strTPData_NoTouch;

    public static TPData GetTpDat_NotPauseCheck() => s_device.Now[SelectedSlot(s_device)];

    public static TPData GetTpDat_NotPauseCheck(int iTouchNo) => s_device.Now[iTouchNo];

    public static TPData GetTpDatJust_NotPauseCheck() => s_device.Just[SelectedSlot(s_device)];

    public static TPData GetTpDatJust_NotPauseCheck(int iTouchNo) => s_device.Just[iTouchNo];

    /// <summary>The selected finger's record in either view; <paramref name="bPauseUseOn"/> reads closed input too.</summary>
    public static TPData GetTpDatSeach(bool bJust, bool bPauseUseOn) =>
        IsOpen(bPauseUseOn) ? View(bJust, bPauseUseOn)[SelectedSlot(Views(bPauseUseOn))] : s_strTPData_NoTouch;

    public static TPData GetTpDatSeach_TouchNo(int iTouchNo, bool bJust, bool bPauseUseOn) =>
        IsOpen(bPauseUseOn) ? View(bJust, bPauseUseOn)[iTouchNo] : s_strTPData_NoTouch;

    public static TPData GetTpDatFinger(int iFingerID, bool bPauseUseOn)
    {
        int slot = Views(bPauseUseOn).FindSlot(iFingerID);
        return IsOpen(bPauseUseOn) && slot >= 0 ? Views(bPauseUseOn).Now[slot] : s_strTPData_NoTouch;
    }

    public static TPData GetTpDatFinger(bool bPauseUseOn) =>
        IsOpen() && IsTouchSelect() && IsTpDatFinger(s_game.SelectedFinger, bPauseUseOn)
            ? GetTpDatFinger(s_game.SelectedFinger, bPauseUseOn)
            : s_strTPData_NoTouch;

    public static TPData GetTpDat_Multi(MGMULTI_NO_DEF eMGMulti_No) =>
        eMGMulti_No == keluGameInfo.GET_MULTI_NO_SELECT() ? GetTpDat(0) : s_strTPData_NoTouch;

    /// <summary>How many notches the mouse wheel turned in this frame; positive is away from the player.</summary>
    public static float GetWheel() => qzSystem.s_bStopGame || Check_NotTouchTiming() ? 0 : Input.Wheel;

    /// <summary>Where a mouse hovers. A finger doesn't, so this is only to show beforehand what a click would do.</summary>
    public static Vector2? GetPointer() => qzSystem.s_bStopGame || Check_NotTouchTiming() ? null : Input.Pointer;

    public static bool IsTpDat() => GetTpDat().m_bTouchOn;

    public static bool IsTpDat(int iTouchNo) => GetTpDat(iTouchNo).m_bTouchOn;

    public static bool IsTpDat_NotPauseCheck(int iTouchNo) => s_device.Now[iTouchNo].m_bTouchOn;

    public static bool IsTpDatJust() => IsOpen() && Array.Exists(s_game.Just, static record => record.m_bTouchOn);

    public static bool IsTpDatJust(int iTouchNo) => GetTpDatJust(iTouchNo).m_bTouchOn;

    public static bool IsTpDatJust_Ended() =>
        IsOpen() && Array.Exists(s_game.Just, static record => record.m_bTouchOn_Ended);

    public static bool IsTpDatJust_Ended(int iTouchNo) => GetTpDatJust(iTouchNo).m_bTouchOn_Ended;

    /// <summary>Whether the slot holds a finger that is down or was lifted in this frame.</summary>
    public static bool IsTpDat_All(int iTouchNo, bool bPauseUseOn) =>
        iTouchNo is >= 0 and < TOUCH_MAX && IsTpDat_All(Views(bPauseUseOn).Now[iTouchNo], bPauseUseOn);

    public static bool IsTpDat_All(TPData tpd, bool bPauseUseOn) =>
        IsOpen(bPauseUseOn) && (tpd.m_eStatus == TOUCH_STATE_DEF.ENDED ? tpd.m_bTouchOn_Ended : tpd.m_bTouchOn);

    public static bool IsTpDat_Data(TPData? tpd) => tpd != null && tpd.m_eStatus != TOUCH_STATE_DEF.NONE;

    public static bool IsTpDatFinger(int iFingerID, bool bPauseUseOn) =>
        IsTpDat_All(Views(bPauseUseOn).FindSlot(iFingerID), bPauseUseOn);

    /// <summary>The number of fingers that are down.</summary>
    public static int GetTpDatUse()
    {
        int count = 0;
        for (int slot = 0; slot < TOUCH_MAX; slot++)
        {
            count += IsTpDat(slot) ? 1 : 0;
        }

        return count;
    }

    /// <summary>The first slot whose touch is in the given phase, or -1.</summary>
    public static int GetTpDatState_TouchNo(TOUCH_STATE_DEF eStatus)
    {
        bool ended = eStatus == TOUCH_STATE_DEF.ENDED;
        for (int slot = 0; slot < TOUCH_MAX; slot++)
        {
            TPData record = View(ended, evenInPause: true)[slot];
            if (record.m_eStatus == eStatus && (ended ? record.m_bTouchOn_Ended : record.m_bTouchOn))
            {
                return slot;
            }
        }

        return -1;
    }

    public static int GetTpDat_TouchNo(TPData tpd) =>
        Math.Max(Array.IndexOf(s_game.Now, tpd), Array.IndexOf(s_game.Just, tpd));

    public static int GetTpDat_FingerId(TPData tpd) => tpd.m_iFingerId;

    /// <summary>The slot of a finger: -1 for no finger, and slot 0 for one that is not on the screen.</summary>
    public static int GetTpDatFingerToTouch(int iFingerID)
    {
        if (iFingerID == NoFinger)
        {
            return -1;
        }

        int slot = s_game.FindSlot(iFingerID);
        if (slot < 0)
        {
            qzDebug.Warning("Finger情報がありません。" + iFingerID);
        }

        return Math.Max(slot, 0);
    }

    /// <summary>1 when the touch is outside the circle at an angle (-180 to 180) inside the window, else -1.</summary>
    public static int qzCheckTpLine(float cx, float cy, float r, float rmin, float rmax, int iTouchNo = 0)
    {
        TPData touch = GetTpDat(iTouchNo);
        Vector2 offset = touch.Point - new Vector2(cx, cy);
        if (!touch.m_bTouchOn || offset.LengthSquared() <= r * r)
        {
            return -1;
        }

        return TouchGeometry.IsInWindow(qzMath_Def.ATAN2_DEG(offset.Y, offset.X), rmin, rmax) ? 1 : -1;
    }
}
