/*
 * Decides whether a touch counts and shows the icon pressed or released. The game polls
 * pCheckIntoIcon; a touch that counts goes to Accept, which picks the next step for OnUpdate to
 * run. m_bCheckEnable is the gate: opening and WaitAgain raise it, while accepting and closing
 * lower it, so one touch is not accepted twice.
 */
using static Kelu.Game._MG_ICON_PROC_DEF;
using static Kelu.Game._MG_ICON_TYPE_DEF;

namespace Kelu.Game;

public sealed partial class MG_Icon
{
    static readonly Color32 ICON_BASE_COL_Y = new(255, 221, 51), ICON_BASE_COL_B = new(0, 102, 255);
    static readonly Color32 ICON_BASE_COL_Def = new(255, 255, 255), ICON_BASE_COL_Dark = new(128, 128, 128);

    /// <summary>A finger that came down on the icon is still on it.</summary>
    bool m_bTouchOne;

    static Camera? View => qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);

    bool TakesTouches => m_bCheckEnable && m_eType != _MG_ICON_TYPE_NOT_PUSH && IsAllowed;

    /// <summary>To be asked in every frame; true in the one in which the icon accepts a touch.</summary>
    public bool pCheckIntoIcon()
    {
        if (!TakesTouches)
            return false;
        bool isTouched = m_bTpJustOnly ? FollowPress() : qzCommon.chkTPcell_Camera(Object, View);
        if (isTouched)
            Accept();
        return isTouched;
    }

    public bool pCheckIntoIcon_FingerNo(int finger) => pCheckIntoIcon();

    bool FollowPress()
    {
        // Asked before the hold test, which would otherwise clear m_bTouchOne once the finger is
        // up.
        if (m_bTouchOne && qzCommon.chkTPcellJustEnded_Camera(Object, View))
            return true;
        // Sliding off drops the press, and sliding back does not restore it: a new press must
        // begin on the icon.
        bool isHeld = m_bTouchOne
            ? qzCommon.chkTPcell_Camera(Object, View)
            : qzCommon.chkTPcellJust_Camera(Object, View);
        if (isHeld != m_bTouchOne)
            ShowPressed(isHeld);
        m_bTouchOne = isHeld;
        return false;
    }

    void Accept()
    {
        // Types not named here, the switches, stay in their step with touches off until WaitAgain.
        if (m_eType is _MG_ICON_TYPE_PUSH_TO_CLOSE or _MG_ICON_TYPE_TIMER or _MG_ICON_TYPE_PUSH_TO_REVIVE)
            BeginClosing();
        else if (m_eType == _MG_ICON_TYPE_ONLY_PUSH)
            m_eProc = _MG_ICON_PROC_TOUCH;
        else if (m_eType == _MG_ICON_TYPE_PUSH_AND_WAIT)
            m_eProc = _MG_ICON_PROC_FREEZE;
        // FollowPress has already shown the press when m_bTouchOne is set.
        if (!m_bTouchOne)
            ShowPressed(true);
        (m_bCheckEnable, m_bTouchOne) = (false, false);
    }

    void ShowPressed(bool isPressed)
    {
        if (basePicture == null)
            return;
        if (pressAnimation != null)
        {
            // Rewinds, so that speed 0 holds the released look.
            if (!isPressed)
                pressAnimation.Play(0);
            pressAnimation.Speed = isPressed ? 1 : 0;
        }
        else if (m_resBaseIcon != null && !m_changeCol_Dark)
        {
            qzModel_Material.SetColor(basePicture, isPressed ? ICON_BASE_COL_B : ICON_BASE_COL_Y);
        }
        else
        {
            qzModel_Material.SetColor_AllRenders(basePicture, isPressed ? ICON_BASE_COL_Dark : ICON_BASE_COL_Def);
        }
    }
}
