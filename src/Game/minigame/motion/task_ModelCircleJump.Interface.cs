using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public sealed partial class task_ModelCircleJump
{
    static Vector3 s_vec3ParentPosition;

    /// <summary>Starts a jump. A rigid body's target counts from the position given to <see cref="SetParentPosition"/>.</summary>
    /// <param name="in_bCheckKinematic">Moves a kinematic body like a model without one.</param>
    [return: NotNullIfNotNull(nameof(in_gobjGameObj))]
    public static task_ModelCircleJump? Entry(
        SceneObject? in_gobjGameObj, Vector3 in_vec3MovePosition, float in_fHeight, float in_fFrame,
        eCIRCLE_JUMP_DIR in_eDirect = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, bool in_bAutoRelease = false,
        bool in_bCheckKinematic = false) =>
        Start(in_gobjGameObj, s_vec3ParentPosition, in_vec3MovePosition, in_fHeight, in_fFrame, in_eDirect, in_bAutoRelease,
            in_bCheckKinematic);

    /// <summary>Starts a jump. A rigid body's target counts from where <paramref name="in_gobjParentObj"/> is now.</summary>
    [return: NotNullIfNotNull(nameof(in_gobjGameObj))]
    public static task_ModelCircleJump? Entry(
        SceneObject? in_gobjGameObj, SceneObject in_gobjParentObj, Vector3 in_vec3MovePosition, float in_fHeight, float in_fFrame,
        eCIRCLE_JUMP_DIR in_eDirect = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, bool in_bAutoRelease = false,
        bool in_bCheckKinematic = false) =>
        Start(in_gobjGameObj, in_gobjParentObj.Position, in_vec3MovePosition, in_fHeight, in_fFrame, in_eDirect, in_bAutoRelease,
            in_bCheckKinematic);

    public static void SetParentPosition(Vector3 in_vec3Position) => s_vec3ParentPosition = in_vec3Position;

    public static void ClearParentPosition() => s_vec3ParentPosition = Vector3.Zero;

    /// <summary>For callers that add the component themselves.</summary>
    public void Initialize(
        SceneObject in_gobjGameObj, Vector3 in_vec3MovePosition, float in_fHeight, float in_fFrame, eCIRCLE_JUMP_DIR in_eDirect,
        bool in_bAutoRelease)
    {
        (m_fHeight, m_fMaxFrame, m_bIsAutoRelease) = (in_fHeight, in_fFrame, in_bAutoRelease);
        SetUp(in_gobjGameObj, in_vec3MovePosition, Vector3.Zero, in_eDirect, checkKinematic: false);
    }

    /// <summary>
    /// Lets a kinematic body travel, so that it carries what lies on it. Else it is put from place to place under its load.
    /// </summary>
    public void Carry() => _carries = true;

    /// <summary>Stops the move where it is.</summary>
    public void Release()
    {
        m_eProc = eCIRCLE_JUMP_PROC.eCIRCLE_JUMP_PROC_END;
        RemoveAtOnce();
    }

    public bool IsEnd() => m_bIsEnd;

    /// <summary>Whether it has ended. Then it is released.</summary>
    public bool Finish()
    {
        if (!IsEnd()) return false;
        Release();
        return true;
    }

    public void SetScale(Vector3 in_vec3Scale) => (m_vec3MoveScale, m_bCalcScale) = (in_vec3Scale, true);

    /// <summary>Turns from angles between 0 and 360 straight to these, which may be the long way round.</summary>
    public void SetRotate(Vector3 in_vec3Rotate) => (m_vec3MoveRotate, m_bCalcRotate) = (in_vec3Rotate, true);

    public void SetRotateLoop(Vector3 in_vec3RotateNow, Vector3 in_vec3RotateTgt)
    {
        m_vec3InitRotate = in_vec3RotateNow;
        m_bloopRotate = true;
        SetRotate(in_vec3RotateTgt);
    }

    /// <summary>Turns about one axis; the model loses its turns about the others.</summary>
    public void SetRotate_Quaternion(float in_fAngle, eCIRCLE_JUMP_AXIS in_eAxis) =>
        SetRotate_Quaternion(Vector3.Dot(m_vec3InitRotate, UnitOf((int)in_eAxis)), in_fAngle, in_eAxis);

    public void SetRotate_Quaternion(float in_fInitAngle, float in_fAngle, eCIRCLE_JUMP_AXIS in_eAxis)
    {
        m_vec3Axis = UnitOf((int)in_eAxis);
        (m_fInitAngle, m_fMoveAngle) = (in_fInitAngle, in_fAngle);
        m_bCalcRotate = m_bCalcQuaternion = true;
    }

    public void SetStopOnOff(bool in_bStop) => m_bStop = in_bStop;

    public Vector3 GetMovePos() => m_vec3MovePosition;

    public void SetMovePos(Vector3 in_vec3MovePosition) => m_vec3MovePosition = in_vec3MovePosition;

    public float GetNowFrame() => m_fCurrentFrame;

    public float GetMaxFrame() => m_fMaxFrame;

    public void SetStartWait(float fFrame_StratWait) => m_fFrame_StratWait = fFrame_StratWait;

    /// <summary>Eases the speed to so many times the normal one.</summary>
    public void SetFrameMagn(float fMagn)
    {
        m_fFrameMagnDmy = fMagn;
        m_fFrameMagnAdd = (fMagn - m_fFrameMagn) / CHANGE_MAGN_FRAME;
    }

    static task_ModelCircleJump? Start(
        SceneObject? model, Vector3 parentPosition, Vector3 target, float height, float frames, eCIRCLE_JUMP_DIR direction,
        bool autoRelease, bool checkKinematic)
    {
        if (model == null)
        {
            qzDebug.Warning("in_gobjGameObj is null!!!");
            return null;
        }

        var jump = model.Add(new task_ModelCircleJump
        {
            m_fHeight = height,
            m_fMaxFrame = frames,
            m_bIsAutoRelease = autoRelease,
        });
        jump.SetUp(model, target, parentPosition, direction, checkKinematic);
        return jump;
    }
}
