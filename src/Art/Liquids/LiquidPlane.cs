namespace Kelu.Art;

/// <summary>
/// The level surface of a liquid as its vessel sees it, which may be tilted: an oval that reaches from wall to wall, or
/// from a wall to the dry part of the floor.
/// </summary>
readonly struct LiquidPlane
{
    const int Slices = 12, Halvings = 14;

    /// <summary>Beyond this a vessel lies on its side or stands on its head.</summary>
    const float Steepest = 12;

    /// <summary>Below this it counts as level.</summary>
    const float Slightest = 0.003f;

    readonly Hollow _hollow;
    readonly Vector2 _uphill;
    readonly float _slope, _level, _middle, _halfLength, _halfWidth;

    /// <param name="up">The way up, as the vessel sees it.</param>
    public LiquidPlane(Hollow hollow, float fill, Vector3 up)
    {
        _hollow = hollow;
        var gradient = up.Y > 0 ? new Vector2(-up.X, -up.Z) / up.Y : new Vector2(-up.X, -up.Z).Normalized * Steepest;
        _slope = MathF.Min(gradient.Length(), Steepest);
        _uphill = _slope < Slightest ? Vector2.UnitX : gradient.Normalized;
        Holds = 1;
        if (_slope < Slightest)
        {
            (_slope, _level, _halfLength, _halfWidth) = (0, hollow.HeightAt(fill), hollow.RadiusAt(fill), hollow.RadiusAt(fill));
            return;
        }

        float atLip = hollow.Rim - _slope * hollow.RimRadius;
        Holds = _slope < Steepest ? ShareBelow(hollow, atLip) : 0;
        _level = fill >= Holds ? atLip : LevelOf(hollow, fill, atLip);
        float high = EndAt(hollow, 1), low = EndAt(hollow, -1);
        (_middle, _halfLength) = ((high + low) / 2, MathF.Max((high - low) / 2, 0));
        float radius = RadiusAt(hollow, _level + _slope * _middle);
        _halfWidth = MathF.Sqrt(MathF.Max(radius * radius - _middle * _middle, 0));
    }

    /// <summary>How full the vessel can be without running over.</summary>
    public float Holds { get; }

    public float Size => MathF.Sqrt(_halfLength * _halfWidth);

    public Vector3 PointAt(Vector2 place)
    {
        var across = new Vector2(-_uphill.Y, _uphill.X);
        float along = _middle + _halfLength * Vector2.Dot(place, _uphill);
        var ground = _uphill * along + across * (_halfWidth * Vector2.Dot(place, across));
        return _hollow.Shaped(new(ground.X, _level + _slope * along, ground.Y));
    }

    /// <summary>The place of the unit disc above or below (x, z).</summary>
    public Vector2 PlaceOf(float x, float z)
    {
        var across = new Vector2(-_uphill.Y, _uphill.X);
        float along = (Vector2.Dot(new(x, z), _uphill) - _middle) / MathF.Max(_halfLength, 0.01f);
        return _uphill * along + across * (Vector2.Dot(new(x, z), across) / MathF.Max(_halfWidth, 0.01f));
    }

    static float RadiusAt(Hollow hollow, float height) =>
        hollow.RadiusAt(Maths.InverseLerp(hollow.Floor, hollow.Rim, height));

    /// <summary>Where the surface ends uphill (1) or downhill (−1): at the wall, or else where the floor is dry.</summary>
    float EndAt(Hollow hollow, int side)
    {
        float end = side * hollow.RimRadius;
        for (int i = 0; i < 6; i++) end = side * RadiusAt(hollow, _level + _slope * end);
        return MathF.Max(end, (hollow.Floor - _level) / _slope);
    }

    float LevelOf(Hollow hollow, float fill, float highest)
    {
        float low = hollow.Floor - _slope * hollow.RimRadius, high = highest;
        for (int i = 0; i < Halvings; i++)
        {
            float middle = (low + high) / 2;
            if (ShareBelow(hollow, middle) < fill) low = middle;
            else high = middle;
        }

        return high;
    }

    /// <summary>The share of the vessel's room below the sloping surface, as if the wall were upright.</summary>
    float ShareBelow(Hollow hollow, float level)
    {
        float sum = 0, area = 0, height = hollow.Rim - hollow.Floor;
        for (int i = 0; i < Slices; i++)
        {
            float place = (2 * i + 1f) / Slices - 1;
            float width = MathF.Sqrt(1 - place * place);
            area += width;
            sum += width * Maths.Clamp01((level + _slope * place * hollow.RimRadius - hollow.Floor) / height);
        }

        return sum / area;
    }
}
