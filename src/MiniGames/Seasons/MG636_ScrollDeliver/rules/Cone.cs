/*
 * Stands as a solid obstacle until SetStartEffect marks it hit; from then on it has no volume, and
 * Run spins it and carries it off until the map may remove it.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>A cone that flies away when the hands run into it.</summary>
sealed class Cone : MG636_ScrollDeliver_Object
{
    const float F_ROT_ROLL_ADJUST = 20, F_SPEED_FLYING = 3, F_SPEED_ROLLING = 9, F_LIMIT_CONE_MOVE = 120;

    static readonly Bounds Size = new(VEC_SCA_OBJ * new Vector3(0, 10, 0), VEC_SCA_OBJ * new Vector3(13, 20, 13));

    SceneObject m_objChild = null!;
    Vector3 m_vecConeMoving;
    float m_fEffectTime;

    public override Bounds? Volume => IsHit ? null : Size;

    public override (SE Blow, SE Answer) Sounds => (SE.SE_WD1_KYOTSU_SCROLL_IDO, SE.SE_EVENT_CHARA_TOBIDASU);

    public static Cone Build(SceneObject stretch)
    {
        var root = stretch.AddChild("Cone").Scaled(VEC_SCA_OBJ);
        return root.Add(new Cone { m_objChild = RoadArt.Cone(root) });
    }

    /// <summary>It leaves the road.</summary>
    public override void SetStartEffect(Vector3 hands)
    {
        if (IsHit) return;
        base.SetStartEffect(hands);
        // Out of its stretch, it no longer scrolls with the road; Stretch itself stays set,
        // because the map still clears things away by it.
        Object.SetParent(Stretch.Parent);
        Object.LocalPosition = Object.LocalPosition with { Y = F_ROT_ROLL_ADJUST };
        // Y is dropped after normalizing, so a height difference from the hands makes the flight
        // slower than F_SPEED_FLYING.
        m_vecConeMoving = (Object.LocalPosition - hands).Normalized with { Y = 0 };
    }

    public override void Run(Vector3 hands)
    {
        if (!IsHit) return;
        float frames = qzSysDef.qzCOUNT_UP();
        m_objChild.LocalAngles += new Vector3(0, 0, -F_SPEED_ROLLING * frames);
        Object.LocalPosition += F_SPEED_FLYING * frames * m_vecConeMoving;
        IsGone = (m_fEffectTime += frames) >= F_LIMIT_CONE_MOVE;
    }
}
