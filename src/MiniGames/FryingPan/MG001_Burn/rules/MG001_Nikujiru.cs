/*
 * Makes the puddle of juice pulse and creep after the patty it is linked to. Entry copies the
 * resource and links the patty; each update then sets the scale and, if a patty is linked, moves
 * the puddle a little within a fixed radius of its starting place.
 */
namespace Kelu.MiniGames.MG001;

/// <summary>The meat's juice ("nikujiru"): a puddle that pulses and creeps after the patty.</summary>
sealed class MG001_Nikujiru : Component
{
    const float c_fScaleCntMax = qzSysDef._FPS_UPDATE * 0.4f, c_fScaleDef = 1, c_fScaleAdd = 0.025f;
    const float c_fMoveLenMax = 4, c_fHeight = 0.2f, c_fMoveSpd = 0.1f;

    SceneObject? m_objLinkedHumburg;
    float m_fScaleCounter;
    Vector3 m_vec3DefaultPosition;

    public static MG001_Nikujiru Entry(SceneObject res, SceneObject parent, Vector3 pos, SceneObject ingred)
    {
        var juice = res.Copy(parent).At(pos).Get<MG001_Nikujiru>()!;
        juice.m_objLinkedHumburg = ingred;
        return juice;
    }

    protected override void OnStarted() => m_vec3DefaultPosition = Object.LocalPosition;

    protected override void OnUpdate()
    {
        // The remainder keeps the counter within one cycle, so the width swings smoothly between
        // 0.975 and 1.025 while the height stays 1.
        m_fScaleCounter = (m_fScaleCounter + qzSysDef.qzCOUNT_UP()) % c_fScaleCntMax;
        float scale = c_fScaleDef + c_fScaleAdd * Maths.Sin(360 * m_fScaleCounter / c_fScaleCntMax);
        Object.LocalScale = new(scale, 1, scale);
        if (m_objLinkedHumburg != null) Follow(m_objLinkedHumburg.LocalPosition);
    }

    void Follow(Vector3 patty)
    {
        float step = c_fMoveSpd * qzSysDef.qzCOUNT_UP();
        // The patty's local X and Z serve as the offset to reach from the starting place, each
        // axis creeping by at most one step.
        var before = Object.LocalPosition - m_vec3DefaultPosition;
        var offset = new Vector3(Maths.MoveTowards(before.X, patty.X, step), 0, Maths.MoveTowards(before.Z, patty.Z, step));
        // Shortens the offset but keeps its direction: (3, 0, 4) has length 5 and becomes (2.4, 0,
        // 3.2).
        if (offset.Length() > c_fMoveLenMax) offset = offset.Normalized * c_fMoveLenMax;
        Object.LocalPosition = m_vec3DefaultPosition + offset.WithY(c_fHeight);
    }
}
