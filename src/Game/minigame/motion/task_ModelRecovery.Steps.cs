/*
 * Runs the recovery as a chain of steps, at most one an update, each returning the next. The copy
 * jumps off, lands with a squash and perhaps an effect, gets its arrow and waits for a touch. A
 * single player then drags it, and Drop accepts it or sends it back to waiting; in multi-play the
 * touch makes it jump home. Both ways end in Succeed. A step that waits for a jump or an effect is
 * entered only after its field is set, as the guards in OnUpdate rely on that.
 */
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

public sealed partial class task_ModelRecovery
{
    const float JUMP_FRAME = 60;
    const float BOFUN_TIME = 1 / 6f, CATCH_TIME = 1 / 15f;
    const float Ghostly = 0.5f;
    const float Attraction = 75;   // in design units

    static readonly Vector3 BOFUN_SCALE = new(1.2f, 0.8f, 1.2f), BOFUN_SCALE2 = new(0.8f, 1.2f, 0.8f);
    static readonly Vector3 CATCH_SCALE = new(1.5f, 0.5f, 1.5f), CATCH_SCALE2 = new(0.8f, 1.2f, 0.8f);

    Step m_iProc;
    bool m_AnimFlag;
    SceneObject? m_objLine;
    MG_Line m_scrMGLine = null!;
    task_ModelCircleJump? m_scrCircleJump;
    task_Bofun? m_scrBofun;
    eff_Gusha? m_scrEffGusha;
    /// <summary>
    /// From the finger's point to the copy at the moment of the catch; Drag adds it so that the
    /// copy does not leap to the finger.
    /// </summary>
    Vector3 m_Div3DPos;

    enum Step { Idle, TakeOff, Flying, Crushed, Pointing, Waiting, Dragging, FlyingBack }

    static Camera MAIN_CAMERA => SceneCameras.Main!;

    /// <summary>1 on the axis that stands upright on the plane of the drag.</summary>
    Vector3 PlaneNormal => m_ePlane switch
    {
        eMATH_PLANE_DEF.eMATH_PLANE_XZ => Vector3.UnitY,
        eMATH_PLANE_DEF.eMATH_PLANE_YZ => Vector3.UnitX,
        _ => Vector3.UnitZ,
    };

    /// <summary>
    /// The arrow's pattern, layer and parent are chosen once here, so the multi-play number and the
    /// line parent must be set before. The jump values are first read in TakeOff.
    /// </summary>
    protected override void OnStarted()
    {
        m_objLine = new SceneObject("Line", m_objLineParent?.Parent);
        var arrow = MG_Line.Load(IsMultiPlay ? MG_LINE_PAT_TOUCH : MG_LINE_PAT_DRAG);
        m_scrMGLine =
            MG_Line.EntryWithObject(m_objLine, arrow, IsMultiPlay ? eSYS_LAYER_DEF.eL_2D_LAST : eSYS_LAYER_DEF.eL_DEFALUT);
        m_iProc = Step.TakeOff;
    }

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || !qzCommon.CheckMultiCommandOK(m_eMultiNo)) return;
        m_iProc = m_iProc switch
        {
            Step.TakeOff => TakeOff(),
            Step.Flying when m_scrCircleJump!.IsEnd() => Land(),
            Step.Crushed when m_scrEffGusha!.IsEnd() => EndShow(),
            Step.Pointing => Point(),
            Step.Waiting when qzCommon.chkTPcell(Object) => IsMultiPlay ? FlyBack() : Catch(),
            Step.Dragging => qzInput.IsTpDat() ? Drag() : Drop(),
            Step.FlyingBack when m_scrCircleJump!.IsEnd() => LandBack(),
            _ => m_iProc,
        };
    }

    Step TakeOff()
    {
        Jump(JumpPlace, m_vec3JumpRot);
        ShowTarget(0);
        return Step.Flying;
    }

    Step Land()
    {
        EndJump();
        m_scrBofun = Pop(Object, BOFUN_SCALE, BOFUN_SCALE2, BOFUN_TIME, SE_BOFUN);
        // Without an effect there is nothing to wait for, so Crushed is skipped.
        if (m_resEffGusha == null) return EndShow();
        var place = qzModel_Matrix.Get_ScreenTranse(Object) + m_vec3GushaOfs;
        m_scrEffGusha = eff_Gusha.Entry(m_resEffGusha, place, eff_Gusha.EFF_FRAME_DEF, m_vec3GushaDire);
        return Step.Crushed;
    }

    Step EndShow()
    {
        (m_scrEffGusha, m_AnimFlag) = (null, false);
        return Step.Pointing;
    }

    Step Point()
    {
        if (IsMultiPlay) m_scrMGLine.Line_MdlPos(Object, MG_LINE_PAT_TOUCH);
        else PointAtTarget();
        return Step.Waiting;
    }

    void PointAtTarget()
    {
        m_scrMGLine.Line_MdlPosRot_3D(Object, MG_LINE_PAT_DRAG, m_objTarget, m_eRecoveryPlane);
        m_scrMGLine.StretchTo(m_objTarget.Position);
    }

    Step Catch()
    {
        EndPop();
        (Object.LocalScale, Object.LocalAngles) = (m_objTarget.LocalScale, m_vec3MoveRot);
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        m_scrBofun = Pop(Object, CATCH_SCALE, CATCH_SCALE2, CATCH_TIME, SE_CATCH);
        ShowTarget(Ghostly);
        m_Div3DPos = Object.Position - (UnderFinger() ?? Object.Position);
        m_scrMGLine.Change(INST_CHANGE_COMMAND.INST_OUT);
        return Step.Dragging;
    }

    Step Drag()
    {
        // With no point under the finger the copy stays put. The place is worked out anew from the
        // finger, so a copy that has clicked on comes loose once the finger moves far enough.
        if (UnderFinger() is { } point) Object.Position = Attracted(point + m_Div3DPos);
        return Step.Dragging;
    }

    // Near its place the copy clicks onto it, so that the player sees where to let go.
    Vector3 Attracted(Vector3 place)
    {
        var gap = qzModel_Matrix.Get_ScreenTranse_Vector(place)
            - qzModel_Matrix.Get_ScreenTranse_Vector(m_objTarget.Position);
        // Only the distance on the screen counts, not the depth: a gap of (45, 50) is about 67 and
        // clicks on, while (60, 45) is exactly 75 and does not.
        return gap.XY.Length() < Attraction ? m_objTarget.Position : place;
    }

    Step Drop()
    {
        var miss = Object.Position - m_objTarget.Position;
        // Without a plane object the distance along the normal is ignored: on XY a miss of (1, 2,
        // 9) becomes (1, 2, 0), about 2.2 and within the default range of 3. With a plane object
        // all three axes count.
        if (m_objPlane == null) miss -= miss * PlaneNormal;
        if (miss.Length() >= m_fRecoveryRange || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK))
        {
            Set_Reset();
            ShowTarget(0);
            m_scrMGLine.Change(INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);
            return Step.Waiting;
        }
        s_EffectTask?.EntryPTLightEx(Object);
        return Succeed();
    }

    Step FlyBack()
    {
        m_scrMGLine.Change(INST_CHANGE_COMMAND.INST_OUT);
        // This is a local position, so the copy and the target need the same parent, as SetModel
        // arranges.
        Jump(m_objTarget.LocalPosition, m_vec3RemoveRot);
        m_AnimFlag = true;
        return Step.FlyingBack;
    }

    Step LandBack()
    {
        EndJump();
        // This squash plays on the real tool and is not kept in m_scrBofun, so EndPop leaves it
        // alone.
        Pop(m_objTarget, BOFUN_SCALE, BOFUN_SCALE2, BOFUN_TIME, SE_BOFUN);
        return Succeed();
    }

    Step Succeed()
    {
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        ShowTarget(1);
        // Keeps IsDirection true after the success, although IsEnd is true as well.
        m_AnimFlag = true;
        return Step.Idle;
    }

    static task_Bofun Pop(SceneObject model, Vector3 first, Vector3 last, float seconds, SE sound)
    {
        SoundManager.playSEone(sound);
        return task_Bofun.Entry_Relative(model, model, first, last, seconds, SE.SE_NONE, 1, true);
    }

    void EndPop()
    {
        if (m_scrBofun != null) m_scrBofun.Release(true);
    }

    void Jump(Vector3 place, Vector3 angles)
    {
        m_scrCircleJump =
            task_ModelCircleJump.Entry(Object, place, m_JunpTopY, JUMP_FRAME);
        m_scrCircleJump.SetRotateLoop(Object.LocalAngles, angles);
        SoundManager.playSEone(SE_JUMP);
    }

    void EndJump()
    {
        m_scrCircleJump?.Release();
        // IsDirection reads this field, so it must be null once the jump is over.
        m_scrCircleJump = null;
    }

    void Set_Reset()
    {
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        (Object.LocalPosition, Object.LocalAngles) = (JumpPlace, m_vec3JumpRot);
    }

    void ShowTarget(float alpha)
    {
        if (m_objTarget != null) qzModel_Material.SetAlpha_AllRendersEx(m_objTarget, alpha);
    }

    Vector3? UnderFinger()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch + m_vec3MoveOfs;
        if (m_objPlane != null)
        {
            var hit = qzScreenUtil.qzGetPointOnSquare(MAIN_CAMERA, touch.X, touch.Y, m_objPlane);
            return hit.m_bResult ? hit.m_vec3HitPosition + m_vec3MoveOfs3D : null;
        }
        var ray = MAIN_CAMERA.ScreenRay(touch.XY);
        // The way along the ray to the plane through the target: from Z -10 to a target at Z 0,
        // with a direction Z of 0.8, it is 12.5. A parallel ray gives infinity or NaN and a plane
        // behind the camera a negative value; both yield null.
        float distance = Vector3.Dot(m_objTarget.Position - ray.Origin, PlaneNormal) / Vector3.Dot(ray.Direction, PlaneNormal);
        return distance > 0 && float.IsFinite(distance) ? ray.Origin + ray.Direction * distance + m_vec3MoveOfs3D : null;
    }
}
