namespace Kelu.Game;

/// <summary>The colours of the finger's trail.</summary>
public enum eKELU_TOUCH_LINE_FILE_NO
{
    WHITE,
    BLUE,
}

/// <summary>What the trail did in its last step. DELLINE means that it was wiped.</summary>
public enum eTOUCHDISP_MODE
{
    NONE,
    TOUCH_FIRST,
    TOUCH,
    NOTOUCH_FIRST,
    DELLINE,
    MAX,
}

/// <summary>
/// Draws where the finger goes. The trail stays until it has reached its greatest length or the finger has been lifted
/// for a second; as an effect, each piece fades by itself instead.
/// </summary>
public sealed partial class qzTouchDisp : Component
{
    public static readonly IReadOnlyList<string> TOUCH_LINE_NAME = ["qzToushDisp_Prefab", "qzToushDisp_Prefab_Blue"];

    const float LINE_BASE_LENGTH = 700;
    const float NOTOUCH_RELEASE_CNT = 60;
    const float NoLimit = -1;
    const float ScrapeVolume = 0.5f;

    /// <summary>The template of a round mark.</summary>
    public SceneObject p_ModelData = null!;

    /// <summary>The template of a straight piece.</summary>
    public SceneObject p_LineModelData = null!;

    public eTOUCHDISP_MODE s_ModeFlag;

    int s_UseTouchDataNo;

    /// <summary>In design units, as the pieces are.</summary>
    float s_MaxDispLength;

    bool s_bTouchOff;
    bool s_bSePlayOKFlag = true;
    bool s_bGameEndRelease = true;
    float s_ReleaseWaitCnt;
    Step s_MoveFlag;

    enum Step
    {
        Idle = 0,
        Drawing = 10,
        Finished = 99,
    }

    bool IsEffect => s_MaxDispLength <= 0;

    public static SceneObject? Load(eKELU_TOUCH_LINE_FILE_NO in_TypeNo = eKELU_TOUCH_LINE_FILE_NO.BLUE) =>
        Resources.Template(TemplatePath(in_TypeNo));

    public static string TemplatePath(eKELU_TOUCH_LINE_FILE_NO color) => _heslip_Folder.COMMON + TOUCH_LINE_NAME[(int)color];

    public static qzTouchDisp SetTask(
        SceneObject? in_AddCompObj, SceneObject? in_TouchDispData, int in_UseTouchDataNo,
        float in_MaxDispLength = LINE_BASE_LENGTH)
    {
        ArgumentNullException.ThrowIfNull(in_TouchDispData);
        var trail = in_TouchDispData.Copy().Get<qzTouchDisp>()!;

        // The trail is drawn on the screen, wherever in the kitchen its owner stands.
        trail.Object.SetParent(in_AddCompObj, keepWorldPose: true);
        trail.s_UseTouchDataNo = in_UseTouchDataNo;
        trail.s_MaxDispLength = in_MaxDispLength;
        return trail;
    }

    public static qzTouchDisp SetTask_Effect(SceneObject? in_AddCompObj, SceneObject? in_TouchDispData, int in_UseTouchDataNo) =>
        SetTask(in_AddCompObj, in_TouchDispData, in_UseTouchDataNo, NoLimit);

    /// <summary>Stops or resumes drawing; what is drawn stays.</summary>
    public void SetTouchOff(bool bTouchOff)
    {
        s_bTouchOff = bTouchOff;
        if (bTouchOff)
        {
            s_MoveFlag = Step.Idle;
            ReleaseTouchModel();
        }
    }

    public void SetPlaySe(bool bSePlayOKFlag) => s_bSePlayOKFlag = bSePlayOKFlag;

    public void SetGameEndReleaseFlag(bool bGameEndRelease) => s_bGameEndRelease = bGameEndRelease;

    public eTOUCHDISP_MODE GetLineMode() => s_ModeFlag;

    public void LineReset()
    {
        Wipe();
        (s_MoveFlag, s_ModeFlag) = (Step.Idle, eTOUCHDISP_MODE.DELLINE);
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (s_bGameEndRelease && _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END))
        {
            Wipe();
            s_bGameEndRelease = false;
            (s_MoveFlag, s_ModeFlag) = (Step.Finished, eTOUCHDISP_MODE.NONE);
        }

        if (s_bTouchOff || s_MoveFlag == Step.Finished)
        {
            return;
        }

        TPData touch = qzInput.GetTpDat(s_UseTouchDataNo);
        Vector2 place = qzModel_Matrix.Get_ScreenTranse(touch.Point.X, touch.Point.Y).XY;
        switch (s_MoveFlag)
        {
            case Step.Idle when touch.m_bTouchOn:
                Begin(place);
                break;
            case Step.Idle:
                WaitToWipe();
                break;
            case Step.Drawing when touch.m_bTouchOn:
                s_ModeFlag = eTOUCHDISP_MODE.TOUCH;
                DrawTo(place);
                MoveMark(place);
                break;
            case Step.Drawing:
                End();
                break;
        }
    }

    void Begin(Vector2 place)
    {
        Wipe();
        StartDrawing(place);
        s_ReleaseWaitCnt = 0;
        (s_MoveFlag, s_ModeFlag) = (Step.Drawing, eTOUCHDISP_MODE.TOUCH_FIRST);
        if (s_bSePlayOKFlag)
        {
            SoundManager.playSEOneVol(SE.SE_KAWAMUKI_JYAGAIMO, ScrapeVolume);
        }
    }

    void End()
    {
        ReleaseTouchModel();
        (s_MoveFlag, s_ModeFlag) = (Step.Idle, eTOUCHDISP_MODE.NOTOUCH_FIRST);
        if (s_bSePlayOKFlag)
        {
            SoundManager.stopSE(SE.SE_KAWAMUKI_JYAGAIMO);
        }
    }

    void WaitToWipe()
    {
        s_ModeFlag = eTOUCHDISP_MODE.NONE;
        if (IsEffect || s_ReleaseWaitCnt >= NOTOUCH_RELEASE_CNT)
        {
            return;
        }

        s_ReleaseWaitCnt += qzSysDef.qzCOUNT_UP();
        if (s_ReleaseWaitCnt >= NOTOUCH_RELEASE_CNT)
        {
            LineReset();
        }
    }
}
