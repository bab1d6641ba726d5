namespace Kelu.Art;

/// <summary>The swaying of a liquid whose vessel is moved about.</summary>
struct Slosh
{
    const float Stiffness = 110, Push = 0.1f, Steepest = 0.45f;

    /// <summary>What is faster than this, in units a second, has been put elsewhere rather than moved.</summary>
    const float Fastest = 150;

    Vector2 _slope, _change, _speed, _place;
    bool _isKnown;

    /// <summary>The way up from the surface; straight up at rest.</summary>
    public readonly Vector3 Up => _slope == Vector2.Zero ? Vector3.UnitY : new Vector3(-_slope.X, 1, -_slope.Y).Normalized;

    /// <param name="damping">How soon it comes to rest: 2 for water, 10 for batter.</param>
    public void Step(Vector3 place, float damping, float seconds)
    {
        var ground = new Vector2(place.X, place.Z);
        var speed = _isKnown ? (ground - _place) / seconds : Vector2.Zero;
        if (speed.Length() > Fastest) speed = _speed;
        _change -= Push * (speed - _speed);
        (_place, _speed, _isKnown) = (ground, speed, true);
        if (_slope == Vector2.Zero && _change == Vector2.Zero) return;

        _change -= (Stiffness * _slope + damping * _change) * seconds;
        _slope = Vector2.Clamp(_slope + _change * seconds, new(-Steepest), new(Steepest));
        if (_slope.Length() + 0.1f * _change.Length() < 0.003f) (_slope, _change) = (Vector2.Zero, Vector2.Zero);
    }
}
