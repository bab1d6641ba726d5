namespace Kelu.MiniGames.MG660;

/// <summary>A puff of the spray. It flies to where the player points, and fades. Puffs are used again and again.</summary>
sealed class Puff(SceneObject obj, SpriteRenderer looks)
{
    const float F_TIME_SMOKE_SPEED = 25, F_TIME_SMOKE_DELETE = 20, FadingGrowth = 1.2f, F_COLLIDER_RAD = 32.7f;
    const float VEC_SCA_SMOKE_BASE = 0.5f, VEC_SCA_SMOKE_MIN = 2, VEC_SCA_SMOKE_MAX = 3, F_POS_SMOKE_MAX_X = 500;
    const float SpinDegrees = 10, F_ALPHA_SMOKE = 0.4f;

    /// <summary>Several fade at the same place.</summary>
    const float FadingAlpha = 0.4f;
    const float F_POS_SMOKE_CHANGE_COLOR = -80, F_POS_SMOKE_LAST_Z = -1;

    static readonly Color COL_SMOKE = new Color32(40, 255, 140, 200);

    readonly List<MG660_Virus_task_Enemy> _met = [];
    Vector2 _goal;
    float _count, _frames, _endSize;

    /// <summary>It can hit germs.</summary>
    public bool IsActive { get; private set; }

    public bool HasLanded => _count >= _frames;

    public Vector2 Place => obj.Position.XY;

    public float Radius => F_COLLIDER_RAD * obj.LocalScale.X;

    /// <param name="goal">From the nozzle.</param>
    /// <param name="reach">How much of the way it makes, and of the time.</param>
    public void Launch(Vector2 goal, float reach)
    {
        (_goal, _frames, _count, IsActive) = (reach * goal, reach * F_TIME_SMOKE_SPEED, 0, false);
        // Measured from far behind the bottle, so that only what is sprayed right beside it stays small.
        float way = Vector2.Distance(_goal, obj.Parent!.Position.XY);
        _endSize = Math.Clamp(way / F_POS_SMOKE_MAX_X * VEC_SCA_SMOKE_MAX, VEC_SCA_SMOKE_MIN, VEC_SCA_SMOKE_MAX);
        _met.Clear();
        looks.Color = Color.White.WithAlpha(F_ALPHA_SMOKE);
        obj.Active = true;
        MoveTo(0, F_POS_SMOKE_LAST_Z);
    }

    public void Activate()
    {
        IsActive = true;
        looks.Color = COL_SMOKE;
    }

    public void Fly()
    {
        _count += qzSysDef.qzCOUNT_UP();
        MoveTo(_frames > 0 ? MathF.Min(_count / _frames, 1) : 1, IsActive ? F_POS_SMOKE_CHANGE_COLOR : F_POS_SMOKE_LAST_Z);
    }

    /// <summary>It counts once for each germ that it comes to.</summary>
    public void Hit(List<MG660_Virus_task_Enemy> germs)
    {
        foreach (var germ in germs)
        {
            bool touches = germ.IsOpen && Vector2.Distance(germ.Object.Position.XY, Place) < germ.Kind.Radius + Radius;
            if (touches == _met.Contains(germ)) continue;
            if (touches)
            {
                _met.Add(germ);
                germ.Damage();
            }
            else _met.Remove(germ);
        }
    }

    public void Land() => (IsActive, _count, _endSize) = (false, 0, obj.LocalScale.X);

    /// <summary>Answers whether it has gone.</summary>
    public bool Fades()
    {
        _count += qzSysDef.qzCOUNT_UP();
        float share = MathF.Min(_count / F_TIME_SMOKE_DELETE, 1), size = _endSize * float.Lerp(1, FadingGrowth, share);
        obj.LocalScale = new(size, size, 1);
        looks.Color = looks.Color.WithAlpha(FadingAlpha * (1 - share));
        if (share < 1) return false;
        obj.Active = false;
        return true;
    }

    void MoveTo(float share, float depth)
    {
        float size = float.Lerp(VEC_SCA_SMOKE_BASE, _endSize, share);
        obj.LocalPosition = new(share * _goal, depth);
        obj.LocalScale = new(size, size, 1);
        obj.LocalAngles = new(0, 0, SpinDegrees * _count);
    }
}
