namespace Kelu.MiniGames.MG001;

/// <summary>
/// Leads a tossed body along its arc and lays it down flat. Left to the solver, it would land on either face by luck.
/// </summary>
sealed class Flight : Component
{
    public RigidBody Body = null!;

    Vector3 _from, _to;
    Quaternion _start, _levelled;
    float _rise, _spin, _seconds, _flown;

    public bool IsUnderWay { get; private set; }

    static float Gravity => -Physics.Gravity.Y;

    /// <param name="rest">Where the body lies in the middle of the pan.</param>
    public void Begin(Toss toss, Vector3 rest)
    {
        (_from, _to) = (Object.Position, rest);
        float top = MathF.Max(_from.Y, _to.Y + toss.Height);
        _rise = MathF.Sqrt(2 * Gravity * (top - _from.Y));
        _seconds = _rise / Gravity + MathF.Sqrt(2 * (top - _to.Y) / Gravity);

        _start = Object.Rotation;
        _levelled = Levelled(_start);
        (_spin, _flown) = (180 * toss.HalfTurns, 0);
        Body.IsKinematic = IsUnderWay = true;
    }

    protected override void OnFixedStep()
    {
        if (!IsUnderWay) return;
        if (_flown >= _seconds)
        {
            Body.IsKinematic = IsUnderWay = false;
            return;
        }

        _flown = MathF.Min(_flown + Time.FixedDelta, _seconds);
        float share = _flown / _seconds;
        Body.MovePosition(Vector3.Lerp(_from, _to, share).WithY(_from.Y + (_rise - Gravity / 2 * _flown) * _flown));
        Body.MoveRotation(Rotations.Around(Vector3.UnitX, _spin * share) * Quaternion.Slerp(_start, _levelled, share));
    }

    /// <summary>The same face up and the same heading, without any slant.</summary>
    static Quaternion Levelled(Quaternion rotation)
    {
        var ahead = rotation * Vector3.UnitZ;
        bool isUpsideDown = (rotation * Vector3.UnitY).Y < 0;
        return Rotations.Euler(0, Maths.Atan2(ahead.X, ahead.Z), isUpsideDown ? 180 : 0);
    }
}
