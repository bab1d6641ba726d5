/*
 * Carries the plate between its hidden start, its waiting place and the pan. Each journey goes
 * through Move, which drops the running move and records the step; OnUpdate sees the move end, and
 * Arrive picks what follows. MoveIn and ReturnToWait lead to Wait, where a new icon is made,
 * GoToCatch leads to a timed WaitCatch, and Escape leads to End. SetStop cuts this short when food
 * lands or is knocked away. SetTouchYaji has to run before the icon is closed or made to pulse,
 * because both switch the line it creates.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG090;

/// <summary>
/// The plate: it waits beside the pan with an icon in the corner of the screen, dashes over the pan when tapped, and goes back
/// after a second unless something has landed on it.
/// </summary>
sealed class MG090_Catch : Component
{
    enum Proc { WaitOut, MoveIn, Wait, GoToCatch, WaitCatch, ReturnToWait, Escape = 10, End = 99 }

    const float c_fFrm_Move = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_Catch = 0.1f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_WaitCatch = 1 * qzSysDef._FPS_UPDATE, ForcedFrames = 0.25f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_IconExpandNormal = 15, IconScale = 0.62f, PictureScale = 2.2f;
    const SE c_seMove = SE.SE_HOTDOG_TE_UGOKASU;

    public static readonly Vector3 c_vec3Position_Init = new(-18, 10, 60);
    static readonly Vector3 c_vec3Position_Play = new(-18, 10, 25), c_vec3Position_Catch = new(0, 10, 0);
    public static readonly Vector3 PlaceOnTable = new(-21, -3.4f, 2);
    static readonly Vector3 c_vec3Position_Icon = new(332, -204, 0);

    public SceneObject m_resMGicon = null!;
    public Sprite m_resMGicon_Child = null!;
    public tool_dish_35_00 m_cmpLinkedTool = null!;

    /// <summary>What lands on the plate hangs on this.</summary>
    public SceneObject Surface = null!;

    public SceneObject m_objParent2D = null!;

    Proc m_iProc;
    float m_fCounter;
    task_ModelCircleJump? m_cmpMove;
    MG_Icon? m_cmpIcon;
    MG_Line s_TouchYajiData = null!;

    /// <summary>
    /// Stays true after SetForceEscape has closed the icon of a waiting plate, since only a move or
    /// SetStop changes the step.
    /// </summary>
    public bool IsWait => m_iProc == Proc.Wait;

    public bool IsEnd => m_iProc == Proc.End;

    public SceneObject? Icon => m_cmpIcon != null ? m_cmpIcon.Object : null;

    public void SetTouchYaji(SceneObject template, SceneObject parent)
    {
        // The hint line takes the icon's place with x negated, so (332, -204) becomes (-332,
        // -204), and it starts switched out.
        s_TouchYajiData = MG_Line.EntryWithObject(parent, template, eSYS_LAYER_DEF.eL_DEFALUT);
        s_TouchYajiData.Line(-c_vec3Position_Icon.X, c_vec3Position_Icon.Y, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        s_TouchYajiData.Change(INST_OUT);
    }

    public void SetProcMoveIn() => Move(Proc.MoveIn, c_vec3Position_Play, c_fFrm_Move);

    public void SetProcGoToCatch()
    {
        SetCloseIcon();
        Move(Proc.GoToCatch, c_vec3Position_Catch, c_fFrm_Catch);
        SoundManager.playSEone(c_seMove);
    }

    public void SetProcReturnToWait() => Move(Proc.ReturnToWait, c_vec3Position_Play, c_fFrm_Move);

    /// <summary>There is nothing to catch any more: quickly back to its waiting place.</summary>
    public void SetForceEscape()
    {
        // A waiting plate is already in place and only loses its icon; otherwise the way back
        // takes a quarter of a second instead of half.
        if (IsWait) SetCloseIcon();
        else Move(Proc.ReturnToWait, c_vec3Position_Play, ForcedFrames);
    }

    public void SetProcEscape() => Move(Proc.Escape, c_vec3Position_Init, c_fFrm_Move);

    /// <summary>Down beside the pan, with what is on it.</summary>
    public void SetOnTable() => Move(Proc.Escape, PlaceOnTable, c_fFrm_Move);

    /// <summary>Stays where it is, with what has met it.</summary>
    public void SetStop()
    {
        // Without its move the plate halts in mid-air, and IsEnd is true at once rather than on
        // arrival.
        ReleaseMove();
        m_iProc = Proc.End;
    }

    /// <summary>The icon pulses while there is something to catch.</summary>
    public void SetExpand(bool pulses)
    {
        if (m_cmpIcon == null) return;

        m_cmpIcon.SetIntoIconExpandEnable(pulses);
        if (pulses) m_cmpIcon.SetIntoIconWaitExpandFrame(c_fFrm_IconExpandNormal);
        // The hint needs both something to catch and a plate that is waiting.
        s_TouchYajiData.Change(pulses && IsWait ? INST_IN : INST_OUT);
    }

    /// <summary>
    /// Either the icon or the plate itself can be tapped, but before the first icon exists neither
    /// counts.
    /// </summary>
    public bool IsTouch() => m_cmpIcon != null && (m_cmpIcon.pCheckIntoIcon()
        || qzCommon.chkTPcellJustEnded_Camera(Object, qzModel_CameraMain.Get_clsCamera()));

    protected override void OnStarted() => m_cmpLinkedTool.SetActive_objLinkedColliderAround(true);

    protected override void OnUpdate()
    {
        // WaitCatch has no move to wait for, so it runs on the counter that Arrive set to 0.
        if (m_iProc == Proc.WaitCatch)
        {
            if (FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitCatch)) SetProcReturnToWait();
        }
        else if (m_cmpMove != null && m_cmpMove.IsEnd())
        {
            Arrive();
        }
    }

    void Arrive()
    {
        // Clearing the move first keeps OnUpdate from arriving again in the next frame.
        ReleaseMove();
        (m_iProc, m_fCounter) = (m_iProc switch
        {
            Proc.GoToCatch => Proc.WaitCatch,
            Proc.Escape => Proc.End,
            _ => Proc.Wait,
        }, 0);
        if (IsWait) IconEntry();
    }

    void Move(Proc step, Vector3 place, float frames)
    {
        ReleaseMove();
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, frames);
        m_iProc = step;
    }

    void ReleaseMove()
    {
        if (m_cmpMove != null) m_cmpMove.Release();
        m_cmpMove = null;
    }

    void SetCloseIcon()
    {
        if (m_cmpIcon == null) return;

        s_TouchYajiData.Change(INST_OUT);
        m_cmpIcon.CloseIntoIcon();
    }

    void IconEntry()
    {
        // Closing an icon leaves the field set, so the old object is removed here before each new
        // wait.
        if (m_cmpIcon != null) m_cmpIcon.Object.Destroy();
        m_cmpIcon = MG_Icon.GetComponentSub(MG_Icon.Entry(m_resMGicon, m_objParent2D, c_vec3Position_Icon));
        m_cmpIcon.SetIntoIconScale(IconScale, IconScale);
        m_cmpIcon.SetIntoIconSprite(m_resMGicon_Child);
        m_cmpIcon.SetIntoIconBodyScale(PictureScale);
        m_cmpIcon.SetIntoIconExpandEnable(false);
        m_cmpIcon.SetJustTouch();
    }
}
