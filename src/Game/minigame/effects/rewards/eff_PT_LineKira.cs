/*
 * Moves a copy of a template along a jump and drops sparkles as it goes. Entry only stores the
 * journey; the first update starts the jump and drops the first sparkle. Later updates drop one
 * every m_fAppFrame until the jump has ended, and then destroy the object.
 */
namespace Kelu.Game;

/// <summary>Flies from one point to another and leaves sparkles on its way.</summary>
public sealed class eff_PT_LineKira : Component
{
    const int c_iProc_Start = 0, c_iProc_App = 1, c_iProc_End = 3;
    const float c_fAppScale = 0.5f;

    public SceneObject? m_resPtKira;

    int m_iProc;
    float m_fCounter;
    float m_fAppFrame;
    float m_fMoveFrame;
    Vector3 m_vec3EndPosition;
    eCIRCLE_JUMP_DIR m_eDir;
    float m_fHeight;
    task_ModelCircleJump? m_cmpMove;

    /// <param name="in_fAppFrame">The frames between two sparkles.</param>
    public static void Entry(
        SceneObject? in_resLineKira, Vector3 in_vec3StartPosition, Vector3 in_vec3EndPosition, float in_fAppFrame,
        float in_fMoveFrame, eCIRCLE_JUMP_DIR in_eDir = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, float in_fHeight = 0)
    {
        if (!Given.Template(in_resLineKira)) return;
        var trail = EffectSpawn.CopyAt(in_resLineKira, in_vec3StartPosition).Get<eff_PT_LineKira>()!;
        (trail.m_vec3EndPosition, trail.m_eDir, trail.m_fHeight) = (in_vec3EndPosition, in_eDir, in_fHeight);
        (trail.m_fAppFrame, trail.m_fMoveFrame) = (in_fAppFrame, in_fMoveFrame);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == c_iProc_Start) ProcStart();
        else if (m_iProc == c_iProc_App) ProcApp();
    }

    void ProcStart()
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, m_vec3EndPosition, m_fHeight, m_fMoveFrame, m_eDir, false);
        // Only this first sparkle has its emitter lifetime changed; those from ProcApp keep their
        // own.
        qzParticle.SetEmitterLifeTime(Sparkle(), 0.5f);
        m_iProc = c_iProc_App;
    }

    void ProcApp()
    {
        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (m_fCounter >= m_fAppFrame)
        {
            Sparkle();
            // Keeps the excess: with a step of 2 and an m_fAppFrame of 3, sparkles come at 4, 6,
            // 10 and 12.
            m_fCounter -= m_fAppFrame;
        }
        if (!m_cmpMove!.IsEnd()) return;
        m_iProc = c_iProc_End;
        Object.Destroy();
    }

    SceneObject? Sparkle()
    {
        // Takes the present position and is given no parent, so the sparkle stays behind while the
        // object flies on.
        var sparkle = qzParticle.Entry(m_resPtKira, Object.Position, true);
        qzParticle.SetScaleAll(sparkle, c_fAppScale);
        return sparkle;
    }
}
