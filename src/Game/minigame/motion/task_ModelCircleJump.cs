/*
 * Plays one jump as a small state machine. Start or Initialize calls SetUp, which takes the start
 * pose and sets EXECUTE; then OnUpdate, or OnFixedStep for a rigid body, calls Run, Advance counts
 * the frames, and Place sets position, turn and scale for the share of the way done. At the end
 * the state becomes END, or RELEASE if the task is to remove itself on the next run. The setters
 * for turn, scale and stop must come after the set-up, which clears their flags.
 */
using static Kelu.Game.eCIRCLE_JUMP_PROC;

namespace Kelu.Game;

/// <summary>
/// Moves a model to a place along a line lifted into an arc, turning and scaling it on the way if asked. A model with a
/// rigid body is moved in world space, one frame a physics step; any other in its parent's space.
/// </summary>
public sealed partial class task_ModelCircleJump : Component
{
    const float CHANGE_MAGN_FRAME = 10;

    eCIRCLE_JUMP_PROC m_eProc;
    SceneObject m_gobjGameObj = null!;
    RigidBody? m_objRigidbody;
    Vector3 m_vec3InitPosition;
    Vector3 m_vec3MovePosition;
    Vector3 m_vec3MoveVector;
    float m_fHeight;
    Vector3 m_vec3InitRotate;
    Vector3 m_vec3MoveRotate;
    bool m_bloopRotate;
    Vector3 m_vec3Axis;
    float m_fInitAngle;
    float m_fMoveAngle;
    Vector3 m_vec3InitScale;
    Vector3 m_vec3MoveScale;
    float m_fCurrentFrame;
    float m_fMaxFrame;
    float m_fFrame_StratWait;
    float m_fFrameMagn = 1;
    float m_fFrameMagnDmy = 1;
    float m_fFrameMagnAdd;
    bool m_bIsRigidbody;
    bool m_bIsEnd;
    bool m_bIsAutoRelease;
    bool m_bCalcRotate;
    bool m_bCalcScale;
    bool m_bStop;
    bool m_bCalcQuaternion;
    bool _carries;

    protected override void OnUpdate()
    {
        if (!m_bIsRigidbody)
        {
            Run(qzSysDef._FPS_UPDATE);
        }
    }

    protected override void OnFixedStep()
    {
        if (m_bIsRigidbody)
        {
            Run(qzSysDef._FPS_FIXED);
        }
    }

    static Vector3 UnitOf(int axis) => axis is >= 0 and < 3 ? Vector3.Zero.WithElement(axis, 1) : Vector3.Zero;

    void SetUp(SceneObject model, Vector3 target, Vector3 parentPosition, eCIRCLE_JUMP_DIR direction, bool checkKinematic)
    {
        m_gobjGameObj = model;
        // Directions 0 to 2 add X, Y or Z; those 0 to 2 past eCIRCLE_JUMP_DIR_D_X subtract it, and
        // a number in neither range gives a flat line.
        m_vec3MoveVector = UnitOf((int)direction) - UnitOf(direction - eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_X);
        m_fCurrentFrame = 0;
        m_bIsEnd = m_bCalcRotate = m_bCalcScale = m_bStop = m_bCalcQuaternion = false;

        m_objRigidbody = model.Get<RigidBody>();
        m_bIsRigidbody = m_objRigidbody != null && !(checkKinematic && m_objRigidbody.IsKinematic);
        if (m_bIsRigidbody && checkKinematic)
        {
            qzDebug.Warning("in_bCheckKinematic is true. but Rigidbody isKinematic is not true!!!");
        }

        m_vec3InitPosition = m_bIsRigidbody ? model.Position : model.LocalPosition;
        // parentPosition counts only in world space; Initialize passes zero, so there a rigid
        // body's target is a plain world position.
        m_vec3MovePosition = m_bIsRigidbody ? target + parentPosition : target;
        m_vec3InitScale = model.LocalScale;
        if (!m_bloopRotate)
        {
            m_vec3InitRotate = m_bIsRigidbody ? model.Angles : model.LocalAngles;
        }

        m_eProc = eCIRCLE_JUMP_PROC_EXECUTE;
    }

    void Run(float framesPerSecond)
    {
        if (m_eProc == eCIRCLE_JUMP_PROC_RELEASE)
        {
            Release();
        }
        else if (m_eProc == eCIRCLE_JUMP_PROC_EXECUTE && !m_bStop)
        {
            Advance(qzSysDef.qzCOUNT_UP(framesPerSecond));
        }
    }

    void Advance(float frames)
    {
        // Abs, because MoveTowards finds the direction itself and m_fFrameMagnAdd is negative when
        // slowing down: from 1 to 0.5 it is -0.05, so ten steps of 0.05. This goes on during the
        // start wait, which the speed does not shorten.
        m_fFrameMagn = Maths.MoveTowards(m_fFrameMagn, m_fFrameMagnDmy, MathF.Abs(m_fFrameMagnAdd) * qzSysDef.qzCOUNT_UP());
        m_fFrame_StratWait = MathF.Max(m_fFrame_StratWait - frames, 0);
        if (m_fFrame_StratWait > 0)
        {
            return;
        }

        m_fCurrentFrame += frames * m_fFrameMagn;
        // With an m_fMaxFrame of 0 the first step already ends the jump, so the division below is
        // not reached with 0.
        m_bIsEnd = m_fCurrentFrame >= m_fMaxFrame;
        Place(m_bIsEnd ? 1 : m_fCurrentFrame / m_fMaxFrame);
        if (m_bIsEnd)
        {
            m_eProc = m_bIsAutoRelease ? eCIRCLE_JUMP_PROC_RELEASE : eCIRCLE_JUMP_PROC_END;
        }
    }

    void Place(float t)
    {
        // The sine takes degrees, so the lift is highest halfway: from X 0 to 10 with height 4
        // along Y, t = 0.5 gives (5, 4, 0). The end uses the target itself, so no rounding is
        // left.
        var position = m_bIsEnd
            ? m_vec3MovePosition
            : Vector3.Lerp(m_vec3InitPosition, m_vec3MovePosition, t) + m_vec3MoveVector * m_fHeight * Maths.Sin(t * 180);
        if (m_bIsRigidbody)
        {
            if (_carries) m_objRigidbody!.MovePosition(position);
            else m_gobjGameObj.Position = position;
        }
        else
        {
            m_gobjGameObj.LocalPosition = position;
        }

        if (m_bCalcRotate)
        {
            Turn(m_bCalcQuaternion
                ? Rotations.Around(m_vec3Axis, float.Lerp(m_fInitAngle, m_fMoveAngle, t))
                : Rotations.Euler(Vector3.Lerp(m_vec3InitRotate, m_vec3MoveRotate, t)));
        }

        if (m_bCalcScale)
        {
            m_gobjGameObj.LocalScale = Vector3.Lerp(m_vec3InitScale, m_vec3MoveScale, t);
        }
    }

    void Turn(Quaternion rotation)
    {
        if (m_bIsRigidbody)
        {
            m_objRigidbody!.MoveRotation(rotation);
        }
        else
        {
            m_gobjGameObj.LocalRotation = rotation;
        }
    }
}
