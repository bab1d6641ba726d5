/*
 * Carries one cake from its compartment to the tray, driven by HasSettled, which a door calls on
 * each run while it sends. m_fFlyTime goes from 0 to 20: the cake swells in place until 6, flies
 * until 12 and bounces until 20. Entry makes the cake under the given parent; Land hands it to the
 * goal's parent, so that from then on it moves with the tray.
 */
namespace Kelu.MiniGames.MG637;

/// <summary>A cake on its way to the tray. It swells, flies, and lands with a bounce in the place of its faint picture.</summary>
sealed class MG637_TakeCake_Ingred : Component
{
    const float F_LIMIT_FLY = 12, F_LIMIT_BOFUN = 8, FlightStart = F_LIMIT_FLY / 2, Swelling = 0.6f, FlyingDepth = -20;

    static readonly Vector2 Bounce = new(0.58f, -0.3f);

    SceneObject _goal = null!;
    Vector3 m_vecBasePos;
    float m_fFlyTime;

    public static MG637_TakeCake_Ingred Entry(SceneObject parent, MG637_INGRED cake, Vector3 start, SceneObject goal)
    {
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU, false, 0.5f);
        var flying = Ui.Group(parent, "Flying", start.X, start.Y, FlyingDepth);
        Ui.Image(flying, CakeArt.Of(cake), y: CakeArt.Rise);
        return flying.Add(new MG637_TakeCake_Ingred { _goal = goal, m_vecBasePos = flying.Position });
    }

    /// <summary>To be asked every frame, which also moves it.</summary>
    public bool HasSettled()
    {
        bool wasFlying = m_fFlyTime < F_LIMIT_FLY;
        // The cap lets the exact comparison at the end come true, even when a frame counts for
        // more than one.
        m_fFlyTime = MathF.Min(m_fFlyTime + qzSysDef.qzCOUNT_UP(), F_LIMIT_FLY + F_LIMIT_BOFUN);
        if (m_fFlyTime < F_LIMIT_FLY) Fly();
        else if (wasFlying) Land();
        if (m_fFlyTime >= F_LIMIT_FLY)
        {
            // At 16 the share is 1, and the cake is 1.58 wide and 0.7 high; at 20 it is back to
            // its own size.
            float share = Maths.Sin(180 * (m_fFlyTime - F_LIMIT_FLY) / F_LIMIT_BOFUN);
            Object.LocalScale = new(Vector2.One + share * Bounce, 1);
        }
        return m_fFlyTime == F_LIMIT_FLY + F_LIMIT_BOFUN;
    }

    void Fly()
    {
        // The way stays 0 until 6, then slows towards the goal: at 9 it is the sine of 45 degrees,
        // about 0.71.
        float way = Maths.Sin(90 * MathF.Max(m_fFlyTime - FlightStart, 0) / (F_LIMIT_FLY - FlightStart));
        Object.Position = Vector3.Lerp(m_vecBasePos, _goal.Position, way).WithZ(m_vecBasePos.Z);
        float size = 1 + Swelling * Maths.Sin(180 * m_fFlyTime / F_LIMIT_FLY);
        Object.LocalScale = new(size, size, 1);
    }

    void Land()
    {
        Object.SetParent(_goal.Parent);
        Object.LocalPosition = _goal.LocalPosition;
        _goal.Active = false;
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
    }
}
