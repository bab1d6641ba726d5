using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.TOUCH_STATE_DEF;

namespace Kelu.Game;

public sealed partial class task_SpriteButton
{
    /// <summary>As on any desktop. Who means another button moves the mouse to it.</summary>
    const float DoubleClickSeconds = 0.5f, DoubleClickReach = 12;

    /// <summary>The last press of any button, in real time, for some work in a pause.</summary>
    static (string Button, Vector3 Place, float Time) s_lastPress;

    public bool m_bTouchProcOn;

    bool m_bTouchProcOn_Lock;
    bool m_bMultiTouchOff;
    bool m_bEscKeyOn;
    bool m_bSelectON;
    bool m_bTouch_Btn;
    bool m_bTouch_FreeArea;
    SceneObject? m_objTouch_FreeArea_BaseZ;
    SceneObject? m_objColider;
    Camera? m_camera2D;
    TOUCH_STATE_DEF m_eTouchOn;
    TOUCH_STATE_DEF m_eTouchOn_SetOff;

    /// <summary>Whether the button was pressed in this frame.</summary>
    public bool IsButtonTouch() => m_eTouchOn == ENDED && m_eButton_SeNo != BUTTON_SE_DEF.ERROR;

    /// <summary>Whether a finger is on the button or has just been lifted from it.</summary>
    public bool IsButtonTouch_Select() => m_eTouchOn != NONE && m_eButton_SeNo != BUTTON_SE_DEF.ERROR;

    public bool IsButtonTouchError() => m_eTouchOn == ENDED && m_eButton_SeNo == BUTTON_SE_DEF.ERROR;

    /// <summary>Whether the back key or a tap anywhere would have pressed the button, had its touch been on.</summary>
    public bool IsButtonTouch_SetOff() => m_eTouchOn_SetOff == ENDED;

    public TOUCH_STATE_DEF GetButtonTouchStatus() => m_eTouchOn;

    public void SetButtonTouchOn(bool bOn)
    {
        if (m_bTouchProcOn_Lock) return;
        m_bTouchProcOn = bOn;
        m_bDef_TouchOn &= bOn;
    }

    /// <summary>Switches touch, and with it between the disabled look and the usual one.</summary>
    public void SetButtonTouchOn_Col(bool bOn)
    {
        if (m_bTouchProcOn_Lock) return;
        SetButtonTouchOn(bOn);
        if (!bOn) ShowLook(BUTTON_TYPE_DEF.NOTOUCH);
        else ShowLook(m_eButtonType == BUTTON_TYPE_DEF.NOTOUCH ? BUTTON_TYPE_DEF.OFF : m_eButtonType);
    }

    public bool GetButtonTouchOn() => m_bTouchProcOn;

    public void SetButtonTouchOn_Lock(bool bLock) => m_bTouchProcOn_Lock = bLock;

    public bool GetButtonTouchOn_Lock() => m_bTouchProcOn_Lock;

    /// <summary>While on, a touch counts only where no other collider lies over or under the button.</summary>
    public void SetMultiTouchOff(bool bOff) => m_bMultiTouchOff = bOff;

    /// <summary>Lets the back key press the button.</summary>
    public void SetEscKeyOn(bool in_SEChange = true)
    {
        m_bEscKeyOn = true;
        if (in_SEChange) SetButtonSE(BUTTON_SE_DEF.CANCEL);
    }

    /// <summary>While on, a tap anywhere presses the button unless something in front of it is hit.</summary>
    public void SetTouch_FreeArea(bool bOn) => m_bTouch_FreeArea = bOn;

    /// <summary>The same, counting what lies in front of another object.</summary>
    public void SetTouch_FreeArea(SceneObject? objBaseZ) => (m_bTouch_FreeArea, m_objTouch_FreeArea_BaseZ) = (true, objBaseZ);

    public void SetCamera(Camera? in_camera) => m_camera2D = in_camera;

    public void SetCollider_Box(Vector3 vec3Center, Vector3 vec3Size)
    {
        foreach (var sprite in Sprites()) qzModel_Colider.SetCollider_Sprite_ParaBox(sprite, vec3Center, vec3Size);
    }

    TPData ReadTouch()
    {
        if (m_eMode != BUTTON_MODE_DEF.WAIT || !m_bTouchProcOn) return qzInput.GetTpData_NonTouch();
        if (!qzInput.IsTouchSelect(m_bPauseUseOn)) return qzInput.GetTouchFinger_First(m_objColider, m_camera2D, m_bPauseUseOn);
        return m_bPauseUseOn ? qzInput.GetTpDat_NotPauseCheck() : qzInput.GetTpDat();
    }

    internal bool IsOnButton(TPData touch) =>
        qzCommon.chkPointCellIn(touch.m_vec3Touch, m_objColider, m_camera2D, MGMULTI_NO_DEF.MAX)
        && !(m_bMultiTouchOff && (qzCommon.chkTPCellCnt(eL_2D_COM) > 1 || qzCommon.chkTPCellCnt(eL_2D_LAST) > 1));

    /// <summary>
    /// Not if a double-click has brought the button with its first click, and presses it with the second. A third counts again,
    /// and so does another button under the same click, or of the same name, such as the next page's arrow.
    /// </summary>
    bool IsMeant(TPData touch)
    {
        var last = s_lastPress;
        s_lastPress = (Object.Name, touch.m_vec3Touch, Time.UnscaledNow);
        return Object.Name == last.Button || Time.UnscaledNow - last.Time is 0 or >= DoubleClickSeconds
            || Vector3.Distance(touch.m_vec3Touch, last.Place) >= DoubleClickReach;
    }

    void WaitForPress(TPData touch)
    {
        CheckInput(touch);
        if (!m_bTouch_FreeArea || m_sProc != Step.Waiting) return;
        if (m_bTouch_Btn) m_sProc = Step.HeldInFreeArea;
        else if (qzInput.IsTpDatJust_Ended() && !IsTapCaught()) PressFromAfar();
    }

    bool IsTapCaught()
    {
        float depth = (m_objTouch_FreeArea_BaseZ != null ? m_objTouch_FreeArea_BaseZ : Object).Position.Z;
        var layer = qzModelUtil.GetLayer(Object);
        if (qzModel_Camera.GetLayer_CameraType(layer) == eMODEL_CAMERA_TYPE_DEF._2D) layer = eL_2D_COM;
        return qzCommon.chkTPCellCnt_LimitZ(layer, depth) > 0
            || (layer == eL_2D_COM && qzCommon.chkTPCellCnt_LimitZ(eL_2D_LAST, depth) > 0);
    }

    // A finger that slid off the button must not press it as a tap anywhere when it is lifted.
    void FollowHeldFinger(TPData touch)
    {
        CheckInput(touch);
        if (m_sProc == Step.HeldInFreeArea && !m_bTouch_Btn && !qzInput.IsTpDat()) m_sProc = Step.Waiting;
    }

    void PressFromAfar()
    {
        if (m_bTouchProcOn) Hold(BEGAN);
        else m_eTouchOn_SetOff = BEGAN;
        m_sProc = Step.PressedFromAfar;
    }

    void FinishPressFromAfar()
    {
        m_sProc = Step.Waiting;
        if (m_bTouchProcOn)
        {
            Lift();
            return;
        }

        LetGo();
        m_eTouchOn_SetOff = ENDED;
    }

    void CheckInput(TPData touch)
    {
        switch (touch.m_eStatus)
        {
            case BEGAN when IsOnButton(touch) && IsMeant(touch):
                qzInput.SetTouchSelect(touch);
                m_bTouch_Btn = m_bSelectON = m_bSelectSe = true;
                m_fFrame_SelectSe = 0;
                Hold(BEGAN);
                break;
            case MOVED or STATIONARY when m_bSelectON && IsOnButton(touch):
                CountTowardsSelectSound();
                Hold(touch.m_eStatus);
                break;
            case NONE or BEGAN or MOVED or STATIONARY when m_bSelectON:
                LetGo();
                break;
            case ENDED when m_bSelectON:
                Lift();
                break;
        }
    }

    void Hold(TOUCH_STATE_DEF state)
    {
        ShowLook(BUTTON_TYPE_DEF.ON);
        m_eTouchOn = state;
    }

    void LetGo()
    {
        ForgetFinger();
        if (m_eButtonType == BUTTON_TYPE_DEF.ON) ShowLook(BUTTON_TYPE_DEF.OFF);
    }

    void ForgetFinger() => m_bTouch_Btn = m_bSelectON = m_bSelectSe = false;

    void Lift()
    {
        // A quick click is over before the select sound, and a button that refuses has no other.
        bool isUnheard = m_bSelectSe && m_eSeNo == SE.SE_NONE;
        ForgetFinger();
        PlayButtonSE(bKettei: !isUnheard);
        m_eTouchOn = ENDED;
        if (!m_bTouchEndAnim) (m_eMode, m_sProc) = (BUTTON_MODE_DEF.OUT, Step.Disappear);
        else if (m_bFreeTouch) (m_eTouchOn_SetOff, m_fFrame_Wait, m_sProc) = (ENDED, 0, Step.Chattering);
        else m_sProc = Step.Stopped;
        if (m_sProc != Step.Stopped) ShowLook(BUTTON_TYPE_DEF.OFF);
    }
}
