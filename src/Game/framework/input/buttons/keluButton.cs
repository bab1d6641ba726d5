/*
 * Runs a text button as a chain of steps: each OnUpdate handles the step in m_sProc and stores the
 * one that follows. On the usual path the button waits for the curtain, fades its background in,
 * shows its label and watches the touch; a press sends the message and makes it fade out or spring
 * back. Others steer it with SetButtonAnimIn, SetButtonAnimOut and SetButtonTouchOn, and learn of
 * a press as an IButtonReceiver or by polling IsButtonTouch. m_eMode is the state told to callers,
 * while m_eBGMode picks the background that is shown, faded and tested for touches.
 */
using static Kelu.Game.KELU_BUTTON_BD_DEF;

namespace Kelu.Game;

/// <summary>The backgrounds ("boards") of a text button.</summary>
public enum KELU_BUTTON_BD_DEF
{
    /// <summary>
    /// The numbers are places in m_objSprite_BD_Arrary, so the waiting look must be its first entry
    /// and the touched look its second.
    /// </summary>
    WAIT,
    TOUCH,
}

/// <summary>NONE is hidden, WAIT shown.</summary>
public enum KELU_BUTTON_MODE_DEF
{
    NONE,
    IN,
    OUT,
    WAIT,
    TOUCH,
    MAX,
}

/// <summary>A text button that appears once the curtain is open, and sends a message when a finger is lifted from it.</summary>
public sealed class keluButton : Component
{
    const float FRAME_ANIM_IN = 10;
    const float FRAME_ANIM_OUT = 5;

    /// <summary>The label is <see cref="m_eKeluButton"/> of the text table.</summary>
    public bool m_bKeluButtonUse;

    public eKELU_TEXT m_eKeluButton;
    public bool m_bOpne_Start = true;
    public bool m_bTouch_Start;

    /// <summary>Shown and touchable at once, without appearing.</summary>
    public bool m_bDirectOpne;

    /// <summary>Stays after a press.</summary>
    public bool m_bNoneClose;

    /// <summary>The object whose <see cref="IButtonReceiver"/>s get the message; the button's own if none is set.</summary>
    public SceneObject? target;

    public string functionName = "";
    public bool m_bIncludeChildren;
    public eMODEL_CAMERA_DEF m_eCamera = eMODEL_CAMERA_DEF.e2D_LAST;
    public SceneObject[] m_objSprite_BD_Arrary = [];
    public qzFontText m_compText = null!;
    public bool m_bTouchProcOn;

    /// <summary>Set for one step when the button has been pressed.</summary>
    public bool m_bTouchOn;

    Step m_sProc;
    /// <summary>
    /// Changes only when a fade starts or ends. A button with m_bDirectOpne therefore reads NONE
    /// while it is shown, until its first fade.
    /// </summary>
    KELU_BUTTON_MODE_DEF m_eMode;
    KELU_BUTTON_BD_DEF m_eBGMode;
    Camera? m_camera2D;
    task_CellFade? m_clsCellFade_Button;

    enum Step
    {
        Hidden = 0,
        WaitForCurtain = 5,
        Appear = 10,
        Appearing = 11,
        Disappear = 20,
        Disappearing = 21,
        SpringBack = 25,
        Watch = 30,
    }

    SceneObject Background => m_objSprite_BD_Arrary[(int)m_eBGMode];

    public void SetButtonAnimIn()
    {
        if (Object.ActiveInTree)
        {
            // Only requests the fade: the mode changes in the next OnUpdate, so IsButtonAnimEnd
            // can still answer true right after this call.
            m_sProc = Step.Appear;
        }
    }

    public void SetButtonAnimOut()
    {
        // A fade-out that is already running isn't started again. A hidden button isn't exempt: it
        // passes through OUT and returns to NONE.
        if (Object.ActiveInTree && m_eMode != KELU_BUTTON_MODE_DEF.OUT)
        {
            m_sProc = Step.Disappear;
        }
    }

    public bool IsButtonAnimEnd() => m_eMode is KELU_BUTTON_MODE_DEF.NONE or KELU_BUTTON_MODE_DEF.WAIT;

    public KELU_BUTTON_MODE_DEF GetButtonMode() => m_eMode;

    public bool IsButtonTouch() => m_bTouchOn;

    public void SetButtonTouchOn(bool bTouchProcOn) => m_bTouchProcOn = bTouchProcOn;

    public void ReleaseKeluButton() => Object.Destroy();

    public void Send()
    {
        // Without a message the press can still be polled, since Watch sets m_bTouchOn whether or
        // not anything was sent.
        if (string.IsNullOrEmpty(functionName))
        {
            return;
        }

        target = target == null ? Object : target;
        List<IButtonReceiver> receivers =
            m_bIncludeChildren ? target.GetAllInTree<IButtonReceiver>() : target.GetAll<IButtonReceiver>();
        receivers.ForEach(receiver => receiver.OnButtonMessage(functionName, Object));
    }

    protected override void OnCreated()
    {
        if (!m_bDirectOpne)
        {
            m_compText.Object.Active = false;
            Array.ForEach(m_objSprite_BD_Arrary, static background => background.Active = false);
        }
    }

    protected override void OnStarted()
    {
        Object.Position = Object.Position.WithZ(defineApl.Z_KELU_BUTTON);
        m_camera2D = qzModel_Camera.GetCamera(m_eCamera);
        // The last choice keeps m_sProc, so that a SetButtonAnimIn from before the start isn't
        // lost. The other two replace it.
        m_sProc = m_bDirectOpne ? Step.Watch : m_bOpne_Start ? Step.WaitForCurtain : m_sProc;
        m_bTouchProcOn |= m_bTouch_Start;
        if (m_bKeluButtonUse)
        {
            m_compText.SetText(keluTextTable.Get(m_eKeluButton));
        }
    }

    protected override void OnUpdate()
    {
        m_bTouchOn = false;
        // The fade steps fall through to the last case and so repeat until Get_End answers true.
        // They rely on StartFade having set the task before they are entered.
        m_sProc = m_sProc switch
        {
            Step.WaitForCurtain when !_MainSystem.IsCurtainMoving => Step.Appear,
            Step.Appear => Appear(),
            Step.Appearing when m_clsCellFade_Button!.Get_End() => EndFade(shown: true),
            Step.Disappear => Disappear(),
            Step.Disappearing when m_clsCellFade_Button!.Get_End() => EndFade(shown: false),
            Step.SpringBack => ShowBackground(WAIT),
            Step.Watch when m_bTouchProcOn => Watch(qzInput.GetTpDat()),
            _ => m_sProc,
        };
    }

    Step Appear()
    {
        // Comes before StartFade, which fades whatever Background is at that moment: a button that
        // went away after a press still has the touched look selected.
        ShowBackground(WAIT);
        StartFade(eCELLFADE_MODE.IN, FRAME_ANIM_IN);
        m_eMode = KELU_BUTTON_MODE_DEF.IN;
        return Step.Appearing;
    }

    Step Disappear()
    {
        // The label goes at once and only the background fades; EndFade brings the label back
        // after the next fade-in.
        m_compText.Object.Active = false;
        StartFade(eCELLFADE_MODE.OUT, FRAME_ANIM_OUT);
        m_eMode = KELU_BUTTON_MODE_DEF.OUT;
        return Step.Disappearing;
    }

    void StartFade(eCELLFADE_MODE mode, float frames)
    {
        m_clsCellFade_Button?.ReleaseTask(true);
        m_clsCellFade_Button = task_CellFade.EntryTask(Background, eCELLFADE_TYPE.SCALE, mode, frames, useBase: true);
    }

    Step EndFade(bool shown)
    {
        m_clsCellFade_Button?.ReleaseTask(true);
        m_clsCellFade_Button = null;
        m_compText.Object.Active = Background.Active = shown;
        m_eMode = shown ? KELU_BUTTON_MODE_DEF.WAIT : KELU_BUTTON_MODE_DEF.NONE;
        return shown ? Step.Watch : Step.Hidden;
    }

    Step Watch(TPData touch)
    {
        // Only the place of lifting decides a press, so a finger that came down elsewhere and slid
        // onto the button counts too. Resting and cancelled touches leave the look as it is.
        switch (touch.m_eStatus)
        {
            case TOUCH_STATE_DEF.BEGAN or TOUCH_STATE_DEF.MOVED:
                return ShowBackground(qzCommon.chkTPcell_Camera_Multi(Background, m_camera2D, MGMULTI_NO_DEF.MAX) ? TOUCH : WAIT);
            // A lifted finger no longer has m_bTouchOn set, so its recorded last place is tested.
            case TOUCH_STATE_DEF.ENDED
                when qzCommon.chkPointCellIn(touch.m_vec3Touch, Background, m_camera2D, MGMULTI_NO_DEF.MAX):
                Send();
                // Set after Send, so receivers still see IsButtonTouch as false. The step returned
                // below also replaces any that a receiver has set on this button meanwhile.
                m_bTouchOn = true;
                return m_bNoneClose ? Step.SpringBack : Step.Disappear;
            case TOUCH_STATE_DEF.ENDED:
                return ShowBackground(WAIT);
            default:
                return Step.Watch;
        }
    }

    Step ShowBackground(KELU_BUTTON_BD_DEF look)
    {
        // The old look must be hidden before m_eBGMode changes, because Background follows that
        // field; the other way round, both looks would stay visible.
        if (look != m_eBGMode)
        {
            Background.Active = false;
            m_eBGMode = look;
        }

        Background.Active = true;
        return Step.Watch;
    }
}
