namespace Kelu.MiniGames.MG659;

/// <summary>
/// The cloth under the finger. A stroke is a way of some length to or from the middle of a spot, however often it turns.
/// </summary>
sealed class Duster
{
    const float RUB_OK_DIS = 90, Depth = -8;

    readonly SceneObject _cloth;
    readonly Animator _motion;
    readonly ParticleEmitter _suds;
    float? m_fRubStartDis;
    float m_fRubMoveDis;

    /// <summary>Where it was a frame ago.</summary>
    Vector2? _from;

    public Duster(SceneObject parent)
    {
        _cloth = Ui.Group(parent, "Duster", z: Depth);
        _suds = Ui.Group(_cloth, "Suds", z: -1).Add(SpotArt.Suds());
        var looks = Ui.Image(_cloth, SpotArt.Cloth).Object;
        _motion = looks.Animate(Clip.Once("Rest"), Clip.Once("Wipe", 0.2f).TurnZ("", 0, 16, -16, 0));
        looks.Active = false;
    }

    /// <summary>Where it wipes; null while nothing is pressed.</summary>
    public Vector2? Place { get; private set; }

    public void Follow(TPData finger)
    {
        if (!finger.m_bTouchOn || finger.m_bTouchOn_Ended)
        {
            PutAway();
            return;
        }
        var camera = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!;
        _from = Place;
        Place = qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Z, 0, finger.m_vec3Touch, camera).XY;
        _cloth.LocalPosition = new(Place.Value, Depth);
        _motion.Object.Active = true;
    }

    public void PutAway()
    {
        Place = null;
        _motion.Object.Active = false;
        Lift();
    }

    public bool Touches(SceneObject thing, float radius) =>
        Place is { } place && Vector2.Distance(place, thing.Position.XY) < radius;

    /// <summary>Whether it is on the spot, or has just wiped across it.</summary>
    public bool Touches(Spot spot) => Place != null && NearestTo(spot) < Spot.Radius;

    /// <summary>Answers whether a stroke across the spot is complete.</summary>
    public bool Rubs(Spot spot)
    {
        float distance = MathF.Min(Vector2.Distance(Place!.Value, spot.Object.Position.XY), Spot.Radius);
        float start = m_fRubStartDis ?? distance;
        // A fast cloth comes nearer and goes away again within a frame.
        float nearest = MathF.Min(NearestTo(spot), MathF.Min(start, distance));
        m_fRubMoveDis += start - nearest + distance - nearest;
        m_fRubStartDis = distance;
        if (m_fRubMoveDis < RUB_OK_DIS) return false;
        m_fRubMoveDis = 0;
        _motion.Play("Wipe");
        _suds.Emit(3);
        return true;
    }

    /// <summary>It is on no spot any more.</summary>
    public void Lift() => (m_fRubStartDis, m_fRubMoveDis) = (null, 0);

    /// <summary>How near it has come to the spot's middle on its way through this frame.</summary>
    float NearestTo(Spot spot) => spot.Object.Position.XY.DistanceToWay(_from ?? Place!.Value, Place!.Value);
}
