/*
 * AddSpeed changes only the target speed; each update lets that target sink towards zero, moves
 * the real speed towards it and adds the real speed to the angle. The angle is kept here from
 * Entry on and written over the axis, so turns made elsewhere about that axis are lost. With an
 * axis outside 0 to 2 the speeds still run but nothing turns.
 */
namespace Kelu.Game;

/// <summary>Spins a model about one axis. Pushes raise the speed that it strives for, which dies away by itself.</summary>
public sealed class task_ModelRolling : Component
{
    public const float c_fRollIncreaseDefault = 0.075f;
    public const float c_fRollDecreaseDefault = 0.0075f;
    public const float c_fRollSpdMaxDefault = 4;

    float m_fRotate;
    int m_iAxis;
    float m_fRollSpdMax = c_fRollSpdMaxDefault;
    float m_fRollTarget;
    float m_fRollSpeed;
    float m_fRollIncrease = c_fRollIncreaseDefault;
    float m_fRollDecrease = c_fRollDecreaseDefault;

    /// <param name="axis">0, 1 or 2 for x, y or z.</param>
    public static task_ModelRolling Entry(SceneObject obj, int axis) =>
        obj.Add(new task_ModelRolling { m_iAxis = axis, m_fRotate = IsAxis(axis) ? obj.LocalAngles[axis] : 0 });

    /// <param name="add">In degrees a frame.</param>
    public void AddSpeed(float add) => m_fRollTarget += add;

    public void SetRollIncrease(float para) => m_fRollIncrease = para;

    public void SetRollDecrease(float para) => m_fRollDecrease = para;

    public void SetRollSpdMax(float fRollSpdMax) => m_fRollSpdMax = fRollSpdMax;

    public float GetRollSpeed() => m_fRollSpeed;

    public float GetTargetSpeed() => m_fRollTarget;

    /// <summary>
    /// Both can reach exactly 0, since MoveTowards stops on its goal.
    /// </summary>
    public bool IsRoll() => m_fRollTarget != 0 || m_fRollSpeed != 0;

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        // The clamp follows the decay, so a push of 10 from rest leaves 4 with the defaults. At
        // one frame an update the speed gains 0.075 each time and catches the sinking target in
        // frame 49, at 3.64.
        m_fRollTarget = Maths.Clamp(Maths.MoveTowards(m_fRollTarget, 0, m_fRollDecrease * frames), -m_fRollSpdMax, m_fRollSpdMax);
        m_fRollSpeed = Maths.MoveTowards(m_fRollSpeed, m_fRollTarget, m_fRollIncrease * frames);
        m_fRotate = Maths.Repeat(m_fRotate + m_fRollSpeed * frames, qzSysDef.QZ_ROT_ONE);
        if (IsAxis(m_iAxis)) Object.LocalAngles = Object.LocalAngles.WithElement(m_iAxis, m_fRotate);
    }

    static bool IsAxis(int axis) => axis is >= 0 and <= 2;
}
