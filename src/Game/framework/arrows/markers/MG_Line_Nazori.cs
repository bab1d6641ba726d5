using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.Game;

/// <summary>
/// Guides a slow trace ("nazori"): the player keeps a finger on a target while it slides along an arrow. The target's
/// colour shows how far the finger is off; losing it fails the trace.
/// </summary>
public sealed partial class MG_Line_Nazori : Component
{
    public const float MOVE_Z_LEN = 4;

    /// <summary>The radius of the area that the finger must stay in, in design units.</summary>
    public const float TouchRadius = 70;

    const float SCL_FRM = 8;
    const float FADE_FRM = 8;
    const float FST_WAIT_FRM = 16;
    const float FramesToLeave = 32;

    /// <summary>Carries the arrow and the target.</summary>
    public SceneObject m_base3d = null!;

    /// <summary>The touch area, kept on the target's place on the screen.</summary>
    public SceneObject m_base2d = null!;

    public SceneObject m_ObjTarget = null!;

    /// <summary>The ring that shows the touch area during the trace.</summary>
    public SceneObject m_ObjArea = null!;

    public MODE Mode;

    LoadObject lobj = null!;
    MG_Line Line = null!;
    task_CellFade? fadeScl_In;
    float zLenScale;
    float moveFrm;
    float moveCnt;
    float waitCnt;
    float frm;
    Vector3 hayaiPos;
    bool FreePass;

    public enum MODE
    {
        NONE,
        START,
        MOVE,
        NG,
        OK,
        END,
    }

    public static LoadObject Load() =>
        new(MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_NAZORI), eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_Light_00_00));

    /// <param name="moveFrm">The frames that the target takes for the whole way.</param>
    /// <param name="hayaiPos">Where the picture "too fast" is shown.</param>
    public static MG_Line_Nazori Entry(
        SceneObject prefab, LoadObject file, SceneObject? oya, Vector3 rot, float moveFrm, float lenScale,
        Vector3 offset = default, Vector3 hayaiPos = default)
    {
        var guide = prefab.Copy(oya).Get<MG_Line_Nazori>()!;
        (guide.lobj, guide.moveFrm, guide.zLenScale, guide.hayaiPos) = (file, moveFrm, lenScale, hayaiPos);
        guide.m_base3d.Angles = rot;
        guide.m_base3d.LocalPosition = offset;
        guide.m_base2d.LocalScale = new Vector3(TouchRadius);
        guide.m_ObjArea.Angles = new Vector3(90, 0, 0);
        guide.Line = MG_Line.EntryWithObject(guide.m_base3d, file.LineObj, eSYS_LAYER_DEF.eL_DEFALUT);
        guide.Line.Line360_MdlPos_3D(guide.m_base3d, MG_LINE_PAT_NO.MG_LINE_PAT_NAZORI, Vector3.Zero);
        guide.Line.CellLineScale(1, 1, lenScale);
        return guide;
    }

    public MODE GetStatus() => Mode;

    /// <summary>The guide removes itself once its last effects have played.</summary>
    public void Release() => Mode = MODE.END;

    public void ReStart()
    {
        m_base2d.Active = m_base3d.Active = true;
        m_ObjTarget.LocalPosition = Vector3.Zero;
        moveCnt = waitCnt = 0;
        Line.Change(INST_IN);
        FollowTarget();
        setColor(DST_RED);
        Mode = MODE.START;
    }

    /// <summary>Lets the guide work although no mini-game is running.</summary>
    public void UseFreePass()
    {
        Line.UseFreePass();
        FreePass = true;
    }

    protected override void OnStarted()
    {
        Line.calcLineScale_3D();
        float size = Line.m_vec3Sca_Base.X;
        zLenScale *= size;
        task_CellFade.EntryTask(m_ObjTarget, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, SCL_FRM, -1, size * 1.25f, size,
            useBase: true);
        if (Mode != MODE.END)
        {
            ReStart();
        }
    }

    protected override void OnUpdate()
    {
        switch (Mode)
        {
            case MODE.START:
                WaitForTouch();
                break;
            case MODE.MOVE:
                Trace();
                break;
            case MODE.END:
                Leave();
                break;
        }
    }

    static Camera? TouchCamera => qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST);

    bool IsTouched() => qzCommon.chkTPcell_Camera(m_base2d, TouchCamera);

    void FollowTarget() => m_base2d.Position = qzModel_Matrix.Get_ScreenTranse_Vector(m_ObjTarget.Position);

    void WaitForTouch()
    {
        if (!FreePass && !_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE))
        {
            m_base2d.Active = m_base3d.Active = false;
            Mode = MODE.NONE;
            return;
        }

        FollowTarget();
        if (IsTouched())
        {
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            m_ObjArea.Active = true;
            fadeScl_In =
                task_CellFade.EntryTaskApplyAll(m_ObjArea, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, SCL_FRM, 0, useBase: true);
            Line.Change(INST_OUT_HALF);
            Mode = MODE.MOVE;
        }
    }

    void Trace()
    {
        FollowTarget();
        Vector2 touch = qzInput.GetTpDat().Point;
        Vector2 lead = (qzModel_Matrix.Get_ScreenTranse(touch.X, touch.Y) - m_base2d.Position).XY;
        if (!IsTouched())
        {
            Fail(lead);
            return;
        }

        setColor(lead.Length());
        if (waitCnt < FST_WAIT_FRM)
        {
            waitCnt += qzSysDef.qzCOUNT_UP();
            return;
        }

        moveCnt = Math.Min(moveCnt + qzSysDef.qzCOUNT_UP(), moveFrm);
        m_ObjTarget.LocalPosition = new Vector3(0, 0, zLenScale * MOVE_Z_LEN * moveCnt / moveFrm);
        if (moveCnt >= moveFrm)
        {
            Succeed();
        }
    }

    void Leave()
    {
        frm += qzSysDef.qzCOUNT_UP();
        if (frm >= FramesToLeave)
        {
            Line.Release();
            Object.Destroy();
        }
    }

    /// <summary>The templates of the arrow and of the sparkle ("kira") at the end.</summary>
    public sealed record LoadObject(SceneObject? LineObj, SceneObject? kiraObj) : IShared;
}
