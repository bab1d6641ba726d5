/*
 * Turns a bowl about z to -90 degrees and back. Set_Tilt and Set_Remove only choose the direction;
 * OnUpdate does the turning, holds still while time is stopped, and returns to Idle, which IsEnd
 * reports.
 */
namespace Kelu.Game;

public enum etool_bowl_02_00_LOCATER { LINE, PARTICLE, MAX }

/// <summary>The small bowl from which ingredients are poured. It tips towards +x and rights itself.</summary>
public sealed class tool_bowl_02_00 : Component
{
    const float TILT_FRAME = 10;

    static readonly Vector3 TILT_ROT = new(0, 0, -90);

    public SceneObject[] LOCATER = [];
    public SceneObject? COLLIDER;
    public float m_fSpeed = 1;

    Step m_iProc;
    float m_fCount;

    enum Step { Idle = 0, Tilting = 10, Righting = 20 }

    public static tool_bowl_02_00? Get_Component(SceneObject? model) => Given.Model(model) ? model.Get<tool_bowl_02_00>() : null;

    public void Set_Tilt() => m_iProc = Step.Tilting;

    public void Set_Remove() => m_iProc = Step.Righting;

    public bool IsEnd() => m_iProc == Step.Idle;

    public void Set_Speed(float speed) => m_fSpeed = speed;

    public void Set_Collider(bool active) => COLLIDER?.Active = active;

    public SceneObject? Get_Locater(etool_bowl_02_00_LOCATER e) => Prop.Locator(LOCATER, (int)e);

    public SceneObject[] Get_Locaters() => LOCATER;

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || IsEnd()) return;
        m_fCount += qzSysDef.qzCOUNT_UP();
        // The cap makes the last frame land exactly on the end angle, however far the count
        // overshoots.
        float share = Math.Min(m_fCount * m_fSpeed / TILT_FRAME, 1);
        // Starts from a fixed angle, not the present one: at share 0.3, tilting gives -27 and
        // righting -63.
        Object.Angles = TILT_ROT * (m_iProc == Step.Tilting ? share : 1 - share);
        if (share >= 1) (m_fCount, m_iProc) = (0, Step.Idle);
    }
}
