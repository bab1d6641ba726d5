namespace Kelu.Game;

/// <summary>
/// A water tank seen from above: its surface circles slowly under a still light. The game's template brings the pictures.
/// </summary>
public sealed class task_BG_watertank_01_00 : Component
{
    const float F_RADIUS_WATER = 15, F_RADIUS_SHADOW = 5, F_ALPHA_LIGHT = 130 / 255f;
    const float F_TIME_WATER_MOVE = 480, F_TIME_SHADOW_MOVE = 480;

    static readonly Vector3 VEC_POS_WATER = new(15, 0, -8), VEC_POS_SHADOW = new(5, -30, -2);
    static readonly Vector3 VEC_POS_LIGHT = new(0, 0, -1), VEC_SCA_LIGHT = new(40, 26, 1);

    /// <summary>The water's surface and its shadow on the ground, which is hidden unless the game shows it.</summary>
    public SceneObject m_objWater = null!, m_objShadow = null!;

    public SceneObject? m_objBottom;

    /// <summary>Is shown forty times as wide and 26 times as high.</summary>
    public Sprite m_spriteLight = null!;

    float m_fTimeWater, m_fTimeShadow;

    public static task_BG_watertank_01_00 Entry(SceneObject template, SceneObject? parent, Vector3 position)
    {
        var tank = Widget.Put(template, parent, position);
        tank.LocalScale = Vector3.One;
        return tank.Get<task_BG_watertank_01_00>()!;
    }

    protected override void OnStarted()
    {
        (m_objWater.LocalPosition, m_objShadow.LocalPosition) = (VEC_POS_WATER, VEC_POS_SHADOW);
        m_objShadow.Active = false;
        var light = Widget.Put(m_spriteLight, Object, VEC_POS_LIGHT, VEC_SCA_LIGHT, eSYS_LAYER_DEF.eL_2D_COM);
        qzModel_Material.SetAlpha_AllRenders(light, F_ALPHA_LIGHT);
    }

    protected override void OnUpdate()
    {
        m_objWater.LocalPosition = Circle(ref m_fTimeWater, F_TIME_WATER_MOVE, F_RADIUS_WATER, 0, VEC_POS_WATER.Z);
        m_objShadow.LocalPosition =
            Circle(ref m_fTimeShadow, F_TIME_SHADOW_MOVE, F_RADIUS_SHADOW, VEC_POS_SHADOW.Y, VEC_POS_SHADOW.Z);
    }

    static Vector3 Circle(ref float time, float period, float radius, float y, float z)
    {
        time = (time + qzSysDef.qzCOUNT_UP()) % period;
        float angle = 360 * time / period;
        return new Vector3(radius * Maths.Cos(angle), y + radius * Maths.Sin(angle), z);
    }
}
