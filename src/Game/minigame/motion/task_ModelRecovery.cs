using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>
/// After a mishap a copy of the tool flies off its place, and the player must drag it back, or in multi-play tap it, before
/// play goes on. The task sits on the copy; the real tool stays behind unseen and shows as a ghost during the drag.
/// </summary>
public sealed partial class task_ModelRecovery : Component
{
    public const float JUMP_HEIGHT = 20;
    public const float MOVE_SPEED = 1500;
    public const float RECOVERY_RANGE = 3;
    public const eEF_GUSHA_DIRECT EFF_GUSHA_DIRE = eEF_GUSHA_DIRECT.UR;
    public const SE SE_JUMP = SE.SE_EVENT_CHARA_TOBIDASU, SE_BOFUN = SE.SE_KYOTSU_KOROGASU, SE_CATCH = SE.SE_1ST_FINGER_TEST;

    public static readonly Vector3 JUMP_ROTATE = new(0, 0, 1800);
    public static readonly Vector3 MOVE_OFS = new(0, 50, 0);
    public static readonly Vector3 EFF_GUSHA_OFS = new(50, 50, 0);

    static readonly Vector3 JUMP_VEC = new(-10, 0, 0), JUMP_VEC_MULTI = new(-5, 0, 5);

    /// <summary>Only kept: the copy follows the finger at once.</summary>
    public float m_fMoveSpeed = MOVE_SPEED;

    SceneObject m_objTarget = null!;
    bool m_bModelDestroy;
    MGMULTI_NO_DEF m_eMultiNo = MGMULTI_NO_DEF.NONE;
    float m_JunpTopY = JUMP_HEIGHT;
    Vector3? m_vec3JumpPos;
    Vector3 m_vec3JumpRot = JUMP_ROTATE;
    Vector3 m_vec3RemoveRot = JUMP_ROTATE;
    SceneObject? m_objPlane;
    eMATH_PLANE_DEF m_ePlane = eMATH_PLANE_DEF.eMATH_PLANE_XY;
    eMATH_PLANE_DEF m_eRecoveryPlane = eMATH_PLANE_DEF.eMATH_PLANE_XY;
    Vector3 m_vec3MoveOfs = MOVE_OFS;
    Vector3 m_vec3MoveOfs3D;
    Vector3 m_vec3MoveRot;
    float m_fRecoveryRange = RECOVERY_RANGE;
    SceneObject? m_resEffGusha;
    Vector3 m_vec3GushaOfs = EFF_GUSHA_OFS;
    eEF_GUSHA_DIRECT m_vec3GushaDire = EFF_GUSHA_DIRE;
    SceneObject? m_objLineParent;
    eff_PT_LightEx? s_EffectTask;

    bool IsMultiPlay => m_eMultiNo != MGMULTI_NO_DEF.NONE;

    Vector3 JumpPlace => m_vec3JumpPos ?? (IsMultiPlay ? JUMP_VEC_MULTI : JUMP_VEC);

    /// <summary>A copy of the template in the very pose of the model.</summary>
    public static SceneObject? MakeModel(SceneObject? in_objModel, SceneObject? in_resPrefab)
    {
        if (!Given.Model(in_objModel) || !Given.Template(in_resPrefab)) return null;
        var copy = in_resPrefab.Copy();
        SetModel(in_objModel, copy);
        return copy;
    }

    public static void SetModel(SceneObject? in_objModel, SceneObject? in_objRecovery)
    {
        if (!Given.Model(in_objModel) || !Given.Is(in_objRecovery, "WARNING!! No RecoveryObject!!")) return;
        in_objRecovery.SetParent(in_objModel.Parent);
        in_objRecovery.LocalPosition = in_objModel.LocalPosition;
        in_objRecovery.LocalRotation = in_objModel.LocalRotation;
        in_objRecovery.LocalScale = in_objModel.LocalScale;
        in_objRecovery.Active = true;
    }

    /// <param name="in_objModel">The copy, which needs a collider.</param>
    /// <param name="in_bModelDestroy">False only hides the copy at the release.</param>
    [return: NotNullIfNotNull(nameof(in_objModel))]
    public static task_ModelRecovery? Entry(SceneObject? in_objModel, SceneObject in_objTarget, bool in_bModelDestroy = true) =>
        Given.Model(in_objModel)
            ? in_objModel.Add(new task_ModelRecovery { m_objTarget = in_objTarget, m_bModelDestroy = in_bModelDestroy,
                m_AnimFlag = true })
            : null;

    public void Set_Jump(Vector3 in_vec3Pos, Vector3 in_vec3Rot) => (m_vec3JumpPos, m_vec3JumpRot) = (in_vec3Pos, in_vec3Rot);

    public void Set_JumpPos(Vector3 in_vec3Pos) => m_vec3JumpPos = in_vec3Pos;

    public void Set_JumpRot(Vector3 in_vec3Rot) => m_vec3JumpRot = in_vec3Rot;

    public void Set_RemoveRot(Vector3 in_vec3Rot) => m_vec3RemoveRot = in_vec3Rot;

    public void Set_JunpTopY(float in_JunpTopY) => m_JunpTopY = in_JunpTopY;

    public void Set_Move(SceneObject? in_objPlane, Vector3 in_vec3Ofs, Vector3 in_vec3Rot, float in_fSpeed) =>
        (m_objPlane, m_vec3MoveOfs, m_vec3MoveRot, m_fMoveSpeed) = (in_objPlane, in_vec3Ofs, in_vec3Rot, in_fSpeed);

    public void Set_MovePlane(SceneObject? in_objPlane) => m_objPlane = in_objPlane;

    public void Set_MovePlane(eMATH_PLANE_DEF in_ePlane) => m_ePlane = in_ePlane;

    public void Set_MoveOfs(Vector3 in_vec3Ofs) => m_vec3MoveOfs = in_vec3Ofs;

    public void Set_MoveRot(Vector3 in_vec3Rot) => m_vec3MoveRot = in_vec3Rot;

    public void Set_MoveSpeed(float in_fSpeed) => m_fMoveSpeed = in_fSpeed;

    public void Set_MoveOfs3D(Vector3 in_vec3Ofs3D) => m_vec3MoveOfs3D = in_vec3Ofs3D;

    public void Set_RecoveryRange(float in_fRange) => m_fRecoveryRange = in_fRange;

    /// <summary>The plane of the guide arrow.</summary>
    public void Set_RecoveryPlane(eMATH_PLANE_DEF in_ePlane) => m_eRecoveryPlane = in_ePlane;

    public void Set_MultiNo(MGMULTI_NO_DEF in_eMultiNo) => m_eMultiNo = in_eMultiNo;

    public void Set_Gusha(SceneObject? in_resEffGusha, Vector3 in_vec3GushaOfs, eEF_GUSHA_DIRECT in_vec3GushaDire) =>
        (m_resEffGusha, m_vec3GushaOfs, m_vec3GushaDire) = (in_resEffGusha, in_vec3GushaOfs, in_vec3GushaDire);

    public void Set_GushaRes(SceneObject? in_resEffGusha) => m_resEffGusha = in_resEffGusha;

    public void Set_GushaOfs(Vector3 in_vec3GushaOfs) => m_vec3GushaOfs = in_vec3GushaOfs;

    public void Set_GushaDire(eEF_GUSHA_DIRECT in_vec3GushaDire) => m_vec3GushaDire = in_vec3GushaDire;

    /// <summary>The arrow goes beside this object, under its parent.</summary>
    public void Set_LineParent(SceneObject in_objLineParent) => m_objLineParent = in_objLineParent;

    public void SetEndEffect(eff_PT_LightEx? in_EffectTask) => s_EffectTask = in_EffectTask;

    public void SetRecoveryEffect(SceneObject? in_RecoveryEffObj, SceneObject? in_2DOyaObj) =>
        eff_EF_Recovery.SetInit(in_RecoveryEffObj, in_2DOyaObj);

    /// <summary>Also true in the frame of the entry, before it has begun.</summary>
    public bool IsEnd() => m_iProc == Step.Idle;

    /// <summary>Whether something is playing that the player must wait for.</summary>
    public bool IsDirection() => m_AnimFlag || m_scrCircleJump != null || m_scrEffGusha != null;

    public void SetStop() => m_iProc = Step.Idle;

    public void Set_End() => SetStop();

    public void Release()
    {
        SetStop();
        m_objLine?.Destroy();
        m_scrEffGusha?.Release();
        EndJump();
        EndPop();
        Set_Reset();
        ShowTarget(1);
        if (m_bModelDestroy) Object.Destroy();
        Object.Active = false;
        Remove();
    }
}
