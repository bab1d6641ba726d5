/*
 * Moves the orange germs along arcs of a circle, one after another. Wander is called for each
 * frame in which such a germ idles, and a move time of zero tells it to have DrawArc choose the
 * next arc from where the germ stands.
 */
namespace Kelu.MiniGames.MG660;

// The arcs on which orange germs wander.
sealed partial class MG660_Virus_task_Enemy
{
    const float F_TIME_MOVE_MAX = 180, F_TIME_MOVE_END_MIN = 60, F_TIME_MOVE_END_MAX = 90, F_RAD_RAND = 100;
    const float F_LIMIT_TOP = 120, F_LIMIT_BOTTOM = -170, F_LIMIT_LEFT = -90, F_LIMIT__RIGHT = 250;

    Vector3 m_vecBasePos;
    float m_fMoveTime, m_fMoveEndTime, m_fRotMoveZ;
    bool m_bRollLeft;

    bool IsOutside =>
        Place.Y is > F_LIMIT_TOP or < F_LIMIT_BOTTOM || Place.X is < F_LIMIT_LEFT or > F_LIMIT__RIGHT;

    /// <summary>It goes some way along half a circle, and then along another one.</summary>
    void Wander()
    {
        if (m_fMoveTime == 0) DrawArc();
        m_fMoveTime = MathF.Min(m_fMoveTime + qzSysDef.qzCOUNT_UP(), F_TIME_MOVE_MAX);
        // The full 180 frames would be half a circle of radius 50, one degree a frame. An arc ends
        // after 60 to 90 frames, so a germ turns by 60 to 90 degrees.
        float radius = F_RAD_RAND / 2, turned = 180 * m_fMoveTime / F_TIME_MOVE_MAX;
        var middle = m_vecBasePos + radius * Heading(m_fRotMoveZ);
        Object.LocalPosition = middle + radius * Heading(m_fRotMoveZ - 180 + (m_bRollLeft ? turned : -turned));
        if (m_fMoveTime >= m_fMoveEndTime) m_fMoveTime = 0;
    }

    void DrawArc()
    {
        m_vecBasePos = Object.LocalPosition;
        m_bRollLeft = qzRand.IsGetRandPer(50);
        // Outside the limits it heads for the origin of its parent, which brings it back; inside
        // it turns a quarter left or right.
        m_fRotMoveZ = IsOutside ? qzMath_Def.QZ_MATH_ATAN2_DEG(-Place.Y, -Place.X) : m_fRotMoveZ + (m_bRollLeft ? 90 : -90);
        m_fMoveEndTime = qzRand.qzGetRandF(F_TIME_MOVE_END_MIN, F_TIME_MOVE_END_MAX);
    }

    static Vector3 Heading(float degrees) => new(Maths.Cos(degrees), Maths.Sin(degrees), 0);
}
