namespace Kelu.MiniGames.MG621;

/// <summary>A bee that crosses the field, straight or in waves. Its game runs it frame by frame.</summary>
sealed class MG621_Harvest_Enemy : Component
{
    const float F_TIME_MOVING = 150, F_TIME_WAVE = 90, F_ENEMY_RAD = 14, F_SHAKE_SPEED = 60, F_SHAKE_ROT = 30;
    const int F_LIMIT_ENEMY_HEIGHT = 40, F_HEIGHT_WAVE = 30;

    /// <summary>So that it shows its face.</summary>
    const float Facing = 228;

    static readonly Vector3 VEC_POS_ENEMY_START = new(130, 80, -40), VEC_SCA_ENEMY = new(4);

    static readonly eMODELEFFECT_MODE_DEF[] Sways =
        [eMODELEFFECT_MODE_DEF.ROT_Y, eMODELEFFECT_MODE_DEF.ROT_Y, eMODELEFFECT_MODE_DEF.ROT_Z];

    Bee _bee = null!;
    Vector3 m_vecStartPos;
    bool _makesWaves, m_bIsHit;
    float _frames;

    /// <summary>It has left on the other side.</summary>
    public bool IsEnd => _frames >= F_TIME_MOVING;

    public static MG621_Harvest_Enemy Entry(SceneObject template, HarvestField field)
    {
        int height = qzRand.qzGetRand(F_LIMIT_ENEMY_HEIGHT) * (qzRand.IsGetRandPer(50) ? -1 : 1);
        bool makesWaves = qzRand.qzGetRand(2) == 1;
        if (makesWaves) height = Math.Clamp(height, F_HEIGHT_WAVE - F_LIMIT_ENEMY_HEIGHT, F_LIMIT_ENEMY_HEIGHT - F_HEIGHT_WAVE);
        var root = field.m_objBGH.AddChild("Enemy", VEC_POS_ENEMY_START.WithY(height));
        root.LocalScale = VEC_SCA_ENEMY;
        var model = template.Copy(root.AddChild("Facing").Turned(0, Facing, 0));
        task_ModelEffect_Yureru.Entry(model, Sways[qzRand.qzGetRand(Sways.Length)], F_SHAKE_SPEED, F_SHAKE_ROT);
        return root.Add(new MG621_Harvest_Enemy
        {
            _bee = model.GetInTree<Bee>()!, _makesWaves = makesWaves, m_vecStartPos = root.LocalPosition,
        });
    }

    /// <summary>Whether the blade touches it, which each bee reports but once.</summary>
    /// <param name="blade">In the field's terms.</param>
    public bool IsHitBlade(float radius, Vector3 blade, HarvestField field)
    {
        var place = field.PlaceOf(Object.Position);
        if (m_bIsHit || Vector2.Distance(place.AsVector2(), blade.AsVector2()) >= F_ENEMY_RAD + radius) return false;
        _bee.GetCross();
        return m_bIsHit = true;
    }

    public void Run()
    {
        _frames += qzSysDef.qzCOUNT_UP();
        float share = MathF.Min(_frames / F_TIME_MOVING, 1), height = m_vecStartPos.Y;
        // In waves it flies twice as far from the middle.
        if (_makesWaves) height += height + F_HEIGHT_WAVE * Maths.Sin(180 * _frames / F_TIME_WAVE);
        Object.LocalPosition = new(float.Lerp(m_vecStartPos.X, -m_vecStartPos.X, share), height, m_vecStartPos.Z);
    }
}
