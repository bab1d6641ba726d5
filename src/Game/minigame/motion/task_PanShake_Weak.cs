/*
 * Drives a pan through one sine wave of 30 counts, with a sound at the start and at the end. The
 * first OnUpdate only notes the position and plays the sound; the later ones count and call Pose.
 * After that IsEnd is true, but the component stays until Release.
 */
namespace Kelu.Game;

/// <summary>Slides a pan once to and fro with a slight tilt, as when stirring by shaking.</summary>
public sealed class task_PanShake_Weak : Component
{
    const float c_fFrm_Roll = 30;
    const float c_fLength_Roll = 2;
    const float c_fRotate_Roll = -5;
    const SE c_seKaesu = SE.SE_KYOTSU_FRYING_PAN_KAESU;

    SceneObject m_objShakeModel = null!;
    Vector3 m_vec3InitPosition;
    float m_fCounter;
    Step m_iProc;

    enum Step { Start, Shake, End = 99 }

    public static task_PanShake_Weak Entry(SceneObject shakeObject) => Entry(shakeObject, shakeObject);

    /// <param name="addObject">The object that holds the task.</param>
    public static task_PanShake_Weak Entry(SceneObject addObject, SceneObject shakeObject) =>
        addObject.Add(new task_PanShake_Weak { m_objShakeModel = shakeObject });

    public bool IsEnd() => m_iProc == Step.End;

    /// <summary>Leaves the pan where it is.</summary>
    public void Release() => RemoveAtOnce();

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Start)
        {
            (m_vec3InitPosition, m_fCounter, m_iProc) = (m_objShakeModel.LocalPosition, 0, Step.Shake);
            SoundManager.playSEone(c_seKaesu);
        }
        else if (m_iProc == Step.Shake)
        {
            m_fCounter += qzSysDef.qzCOUNT_UP();
            bool ends = m_fCounter >= c_fFrm_Roll;
            // At a count of 7.5 the sine is 1, so Z is 2 further and X is -5 degrees; at 22.5 both
            // are reversed. The last call passes 0, so the pan ends at its starting Z even if the
            // count overshoots 30.
            Pose(ends ? 0 : Maths.Sin(360 * m_fCounter / c_fFrm_Roll));
            if (!ends) return;
            m_iProc = Step.End;
            SoundManager.playSEone(c_seKaesu);
        }
    }

    void Pose(float swing)
    {
        // Only Z and the X angle are written, so the other axes keep what they have. Z is counted
        // from the start, but the angle is absolute and ends at 0.
        m_objShakeModel.LocalPosition =
            m_objShakeModel.LocalPosition with { Z = m_vec3InitPosition.Z + c_fLength_Roll * swing };
        m_objShakeModel.LocalAngles = m_objShakeModel.LocalAngles with { X = c_fRotate_Roll * swing };
    }
}
