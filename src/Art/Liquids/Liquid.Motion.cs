namespace Kelu.Art;

// How it follows its object and its vessel.
public sealed partial class Liquid
{
    /// <summary>The speed, in degrees a second, at which the dip has half of its full depth.</summary>
    const float HalfSpeed = 170;

    /// <summary>The streaks never wind up further, or they would become too fine to see.</summary>
    const float MostTwist = 5.5f, TwistAtRest = -1;

    /// <summary>
    /// Between these speeds the streaks blur into one colour: a mixer turns so far in a frame that they would seem to stand or
    /// to run backwards.
    /// </summary>
    const float BlurStart = 700, BlurEnd = 2200;

    /// <summary>A body from which on its ridges are folds, and the speed at which the eye can still follow them.</summary>
    const float StiffFrom = 0.65f, SeenSpeed = 200;

    Slosh _slosh;
    Vector3 _up = Vector3.UnitY;
    float _heading, _speed, _whirl, _blur;

    /// <summary>How fast it turns, in degrees a second.</summary>
    public float Speed => _speed;

    float Heading()
    {
        var forward = Vector3.Transform(Vector3.UnitZ, Object.LocalRotation);
        return Maths.Atan2(forward.X, forward.Z);
    }

    /// <summary>Follows the turning of its object.</summary>
    void Whirl(float seconds)
    {
        float heading = Heading();
        float speed = Maths.DeltaAngle(_heading, heading) / seconds;
        _heading = heading;
        _speed += (speed - _speed) * (1 - MathF.Exp(-5 * seconds));
        float whirl = MathF.Round(_speed / (MathF.Abs(_speed) + HalfSpeed), 2);
        float twist = Math.Clamp(_shape.Twist - 2.5f * whirl * seconds, -MostTwist, MostTwist);
        _isChanged |= whirl != _whirl || twist != _shape.Twist;
        (_whirl, _shape.Twist) = (whirl, twist);

        if (MathF.Abs(speed) > SeenSpeed && Between(look => look.Body) > StiffFrom)
        {
            float unseen = speed - MathF.CopySign(SeenSpeed, speed);
            _shape.Lag = Maths.Repeat(_shape.Lag + float.DegreesToRadians(unseen * seconds), MathF.Tau);
            _isChanged = true;
        }

        float blur = MathF.Round(Maths.SmoothStep(BlurStart, BlurEnd, MathF.Abs(_speed)), 1);
        _isRepainted |= blur != _blur;
        _blur = blur;
    }

    /// <summary>Stays level while its vessel tilts, and sways when that is moved.</summary>
    void Sway(float seconds)
    {
        _slosh.Step(Object.Position, damping: 2.5f + 12 * Between(look => look.Body), seconds);
        var up = Object.DirectionFromWorld(_slosh.Up);
        if (Vector3.DistanceSquared(up, _up) < 1e-7f) return;

        _up = up;
        _isChanged = true;
    }
}
