/*
 * Turns presses on a marker, or on another object that it stands for, into taps that isTouch hands
 * out one at a time. Entry copies the template, stores the mode and adds the button; the first
 * OnUpdate in INIT runs SetUp, and later ones move m_eProcCmd between WAIT and TOUCH. In ME the
 * button alone judges the tap, while in OBJECT the component tests the other object itself and
 * only switches the button's look. SetTouchOK(false) parks the marker in CANNOT, which OnUpdate
 * does not leave.
 */
namespace Kelu.Game;

/// <summary>A marker between two things that the player may swap. It reports each tap once.</summary>
public sealed class MG_Line_Exchange : Component
{
    /// <summary>The pressed look.</summary>
    public SceneObject p_oOn = null!;

    public SceneObject p_oOff = null!;

    MAIN_CMD m_eProcCmd;
    LOOK_MODE m_eMode;
    bool m_bTouch;
    SceneObject? m_oTouchObject;
    FlatBoxCollider? m_collBox2d;
    task_SpriteButton m_tkButton = null!;

    /// <summary>What the player touches: the marker itself, or another object for which it only shows the look.</summary>
    public enum LOOK_MODE
    {
        ME,
        OBJECT,
    }

    public enum MAIN_CMD
    {
        INIT,
        WAIT,
        TOUCH,
        CANNOT,
    }

    public static MG_Line_Exchange Entry(SceneObject oPrefab, SceneObject? oParent, LOOK_MODE eMode, SceneObject? in_oObj)
    {
        SceneObject mark = oPrefab.Copy(oParent);
        mark.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        var task = mark.Get<MG_Line_Exchange>()!;
        task.m_collBox2d = mark.Get<FlatBoxCollider>();
        task.m_oTouchObject = in_oObj;
        task.m_eMode = eMode;
        task_SpriteButton button = task.m_tkButton = task_SpriteButton.EntrySpriteButton_AddComp(mark, task.p_oOff, task.p_oOn);
        button.m_bDef_Open = button.m_bFreeTouch = button.m_bTouchEndAnim = button.m_bColorOff = true;
        button.SetButtonTouchOn(true);
        return task;
    }

    public static void LoadSE() => task_SpriteButton.LoadSE();

    /// <summary>True once for each completed tap.</summary>
    public bool isTouch()
    {
        // Reading clears the flag, so two taps between two calls count as one, and a second reader
        // in the same frame gets false.
        bool tapped = m_bTouch;
        m_bTouch = false;
        return tapped;
    }

    /// <summary>
    /// Moves the state directly, so a press in progress is dropped, while a tap already held in
    /// m_bTouch can still be read.
    /// </summary>
    public void SetTouchOK(bool bFlag)
    {
        m_tkButton.SetButtonTouchOn(bFlag);
        m_eProcCmd = bFlag ? MAIN_CMD.WAIT : MAIN_CMD.CANNOT;
        if (bFlag)
        {
            m_tkButton.RestartButton();
        }
    }

    public SceneObject GetMarkObj() => Object;

    public task_SpriteButton GetButtonTask() => m_tkButton;

    public FlatBoxCollider? GetCollider()
    {
        if (m_eMode == LOOK_MODE.OBJECT && m_oTouchObject == null)
        {
            qzDebug.Warning("MG_Line_Exchange: no touch object");
            return null;
        }

        return m_collBox2d;
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        m_eProcCmd = m_eProcCmd switch
        {
            MAIN_CMD.INIT => SetUp(),
            MAIN_CMD.WAIT when IsPressed() => MAIN_CMD.TOUCH,
            MAIN_CMD.TOUCH when IsReleased() => MAIN_CMD.WAIT,
            _ => m_eProcCmd,
        };
    }

    MAIN_CMD SetUp()
    {
        if (m_eMode == LOOK_MODE.OBJECT)
        {
            // The marker only shows the look in this mode, so its own collider must not catch
            // touches.
            m_collBox2d?.Enabled = false;
            if (m_oTouchObject?.Get<ColliderBase>() == null)
            {
                qzDebug.Warning("MG_Line_Exchange: the touch object has no collider");
            }
        }

        return MAIN_CMD.WAIT;
    }

    bool IsObjectJustTouched() =>
        m_oTouchObject != null
        && qzCommon.chkTPcellJust_Camera(m_oTouchObject, qzModel_Camera.GetCamera(qzModelUtil.GetLayer(m_oTouchObject)));

    /// <summary>
    /// In ME this is true without any touch: the step moves on to TOUCH at once, and IsReleased
    /// then waits there for the button's tap.
    /// </summary>
    bool IsPressed()
    {
        if (m_eMode == LOOK_MODE.ME)
        {
            return true;
        }

        bool pressed = IsObjectJustTouched();
        if (pressed)
        {
            m_tkButton.SetButtonTouch_DirectOnOff(true);
        }

        return pressed;
    }

    bool IsReleased()
    {
        if (m_eMode == LOOK_MODE.ME)
        {
            bool tapped = m_tkButton.IsButtonTouch();
            m_bTouch |= tapped;
            return tapped;
        }

        if (IsObjectJustTouched())
        {
            return false;
        }

        // The tap counts only if no touch is left at all. A finger that slid off the object but is
        // still down ends the press without a tap. The |= keeps an earlier tap that nobody has
        // read yet.
        m_bTouch |= !qzInput.IsTpDat();
        m_tkButton.SetButtonTouch_DirectOnOff(false);
        return true;
    }
}
