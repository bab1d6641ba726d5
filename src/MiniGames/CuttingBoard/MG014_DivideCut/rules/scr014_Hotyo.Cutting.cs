using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG014;

// Strokes and taps.
public sealed partial class scr014_Hotyo
{
    const float HOTYO_TAP_RADIUS = 2;
    const float LINE_LENGTH = qzTouchCheck.KELU_LINE_DIST * 1.4f;
    const float LINE_WIDTH = qzTouchCheck.CHECK_LINE_COMMAND_WID_DEF * 2;
    const float Downwards = 270, Leftwards = 180;

    /// <summary>
    /// A stroke that goes only two thirds of the arrow's way is still long enough. An upright arrow looks shorter from above.
    /// </summary>
    const float ArrowStretch = 1.2f, WedgeArrowStretch = 1.5f;

    qzTouchCheck_Line? m_scrTouchLine;
    MG_Line? m_scrMGLine_Yaji;
    MG_Line? m_scrMGLine_Touch;

    /// <summary>Holds a wedge's guide at its angle.</summary>
    SceneObject? m_objLine;
    bool m_bTouch;

    /// <summary>Whether the knife was tapped since its last chop began.</summary>
    public bool Get_Tap() => m_bTouch;

    /// <summary>Chops.</summary>
    public void Set_Tap()
    {
        m_bTouch = false;
        Staging.Dismiss(ref m_scrMGLine_Touch);
        (m_iProcSub, m_fCount) = (SubStep.Chopping, 0);
    }

    /// <summary>Waits for a stroke to the left that doesn't move the knife, and answers when it is made.</summary>
    public bool func_LineOnly()
    {
        m_scrTouchLine ??= qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Locator, Leftwards, LINE_LENGTH, LINE_WIDTH, true);
        return TakeStroke();
    }

    void Stroke()
    {
        if (m_iProcSub == SubStep.Ready)
        {
            AskForStroke();
            m_iProcSub = SubStep.Following;
            return;
        }

        // The progress is 0 while no finger is on the knife, which puts it back at its place.
        var progress = m_scrTouchLine!.qzGetLineCommandMoveRatio();
        Object.LocalPosition = m_vec3Pos + progress * (m_iProc == Step.LineCut ? LineWay() : WedgeWay());
        if (TakeStroke())
        {
            Staging.Dismiss(ref m_scrMGLine_Yaji);
            m_objLine?.Destroy();
            (m_objLine, m_iProc, m_iProcSub) = (null, Step.Idle, SubStep.Ready);
        }
    }

    bool TakeStroke()
    {
        if (m_scrTouchLine!.qzCheckLineCommand() != LINE_MOVE_FLAG_COMMAND)
        {
            return false;
        }

        m_scrTouchLine.qzReleaseLineCommandTask();
        m_scrTouchLine = null;
        return true;
    }

    /// <summary>Down to the board, and towards the player.</summary>
    Vector3 LineWay() => new(0, HOTYO_BOTTOM - m_vec3Pos.Y, m_vec3Pos.Z <= 0 ? -2 * m_vec3Pos.Z : m_vec3Pos.Z);

    Vector3 WedgeWay() => new(-m_fRange * Maths.Cos(m_fRot), m_fRange * Maths.Sin(m_fRot), -2 * m_vec3Pos.Z);

    void AskForStroke()
    {
        var isWedge = m_iProc == Step.WedgeCut;
        if (isWedge)
        {
            m_objLine = new SceneObject("Line", Object.Parent) { Position = Locator.Position };
        }

        m_scrMGLine_Yaji = Staging.Guide(m_objLine != null ? m_objLine : Object.Parent, m_resLine_MG_LINE_PAT_YAJI_S);
        m_scrTouchLine = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            Locator, isWedge ? m_fRot : Downwards, LINE_LENGTH, LINE_WIDTH, true);
        m_scrTouchLine.qzSetLineCommandTask_Camera(MAIN_CAMERA);
        m_scrTouchLine.qzSetLineCommandYaji(m_scrMGLine_Yaji);
        m_scrMGLine_Yaji.CellLineScale_Per(1, 1, ArrowStretch);
        if (isWedge)
        {
            m_scrMGLine_Yaji.Rot(new Vector3(90, 0, 0), eMATH_PLANE_DEF.eMATH_PLANE_XZ);
            m_objLine!.LocalAngles = m_objLine.LocalAngles.WithZ(90 - m_fRot + 180);
            m_scrMGLine_Yaji.CellLineScale_Per(1, 1, WedgeArrowStretch);
        }
    }

    void StartTapping()
    {
        m_bTouch = false;
        m_scrToolHotyo.Set_TouchRadius(HOTYO_TAP_RADIUS);
        Staging.Dismiss(ref m_scrMGLine_Touch);
        m_scrMGLine_Touch = Staging.Guide(Object.Parent, m_resLine_MG_LINE_PAT_TOUCH);
        m_scrMGLine_Touch.Line_Mdl(MAIN_CAMERA, Locator, Vector3.Zero);
        m_iProc = Step.Tapping;
    }

    void Tap()
    {
        m_bTouch |= qzCommon.chkTPcellJust_Camera(Locator, MAIN_CAMERA);
        if (m_iProcSub == SubStep.Chopping)
        {
            Chop();
        }
        else if (m_iProcSub == SubStep.Advancing && Staging.Lands(ref m_scrCircleJump))
        {
            m_iProcSub = SubStep.Ready;
        }
    }

    void Chop()
    {
        Staging.Cancel(ref m_scrCircleJump);
        m_fCount = Math.Min(m_fCount + qzSysDef.qzCOUNT_UP(), HOTYO_FAST_FRAME);
        Object.LocalPosition = m_vec3Pos.WithY(float.Lerp(m_vec3Pos.Y, HOTYO_BOTTOM, m_fCount / HOTYO_FAST_FRAME));
        if (m_fCount >= HOTYO_FAST_FRAME)
        {
            (m_iProcSub, m_fCount) = (SubStep.Ready, 0);
        }
    }
}
