namespace Kelu.Art;

/// <summary>
/// One way in which food gives way, measured by a number that is 0 at rest. It moves space itself, so all that lies on a sheet
/// goes with it, and several follow one another. A game can derive its own.
/// </summary>
public abstract class Flexure : IShared
{
    protected Flexure() => Amount = Animated.Of<Supple, float>(model => model[this], (model, value) => model[this] = value);

    /// <summary>The number, for clips: <c>clip.Set("Crêpe", fold.Amount, 0, 180)</c>.</summary>
    public Animated<float> Amount { get; }

    /// <summary>Where a point of the model goes.</summary>
    public abstract Vector3 Moved(Vector3 point, float amount);
}

/// <summary>
/// Bends all beyond a line upwards, by so many degrees. Over a short length it is a fold, over the whole length an arc. Food that
/// is folded flat, by 180 degrees, needs a length of about 3.5 times its thickness.
/// </summary>
/// <param name="along">The way across the line, towards what moves. Level, and 1 long.</param>
/// <param name="from">Where the bend begins, measured from the origin along that way.</param>
public class Bend(Vector3 along, float from, float length) : Flexure
{
    public sealed override Vector3 Moved(Vector3 point, float amount) => Bent(point, along, from, LengthAt(point), amount);

    /// <summary>For a bend of which more than the angle changes.</summary>
    public static Vector3 Bent(Vector3 point, Vector3 along, float from, float length, float degrees)
    {
        float distance = Vector3.Dot(point, along) - from;
        if (distance <= 0 || MathF.Abs(degrees) < 0.05f) return point;
        float radius = length / (degrees * Maths.DegreesToRadians);
        var (sin, cos) = MathF.SinCos(Math.Min(distance, length) / radius);

        // What is higher than the bend's middle would turn inside out.
        float arm = radius > 0 ? Math.Max(radius - point.Y, 0) : radius - point.Y;
        float beyond = Math.Max(distance - length, 0);
        return (point + along * (arm * sin + beyond * cos - distance)).WithY(radius - arm * cos + beyond * sin);
    }

    /// <summary>Longer where the food folds over something thick.</summary>
    protected virtual float LengthAt(Vector3 point) => length;
}

/// <summary>
/// Rolls a sheet up from its far end, from 0 to 1 for its whole length. The roll comes back towards the line where it starts.
/// </summary>
/// <param name="along">The way from that line to the end that is rolled in first. Level, and 1 long.</param>
/// <param name="from">Where the line is, measured from the origin along that way.</param>
/// <param name="thickness">Of the sheet, with all that lies on it.</param>
/// <param name="core">The radius of what it is rolled around.</param>
public sealed class Roll(Vector3 along, float from, float length, float thickness, float core = 0.5f) : Flexure
{
    public override Vector3 Moved(Vector3 point, float amount)
    {
        float rolled = length * Maths.Clamp01(amount);
        float distance = Vector3.Dot(point, along) - (from + length - rolled);
        if (distance <= 0 || rolled == 0) return point;
        float outer = RadiusAt(rolled), here = RadiusAt(Math.Max(rolled - distance, 0));
        var (sin, cos) = MathF.SinCos(MathF.Tau / thickness * (outer - here));
        float arm = Math.Max(here - point.Y, 0);
        return (point + along * (arm * sin - distance)).WithY(outer - arm * cos);
    }

    /// <summary>Of a roll that holds so much of the sheet.</summary>
    public float RadiusAt(float length) => MathF.Sqrt(core * core + thickness * length / MathF.PI);
}

/// <summary>Turns all beyond a line about an axis, by so many degrees: the end of a wrapper, a twisted rope of dough.</summary>
/// <param name="along">The axis, towards what turns. Level, and 1 long.</param>
/// <param name="from">Where the twist begins, measured from the origin along the axis.</param>
/// <param name="height">Of the axis.</param>
public sealed class Twist(Vector3 along, float from, float length, float height = 0) : Flexure
{
    public override Vector3 Moved(Vector3 point, float amount)
    {
        float share = Maths.InverseLerp(from, from + length, Vector3.Dot(point, along));
        var turn = Quaternion.CreateFromAxisAngle(along, share * amount * Maths.DegreesToRadians);
        var axis = height * Vector3.UnitY;
        return axis + Vector3.Transform(point - axis, turn);
    }
}

/// <summary>Makes a waist, from 0 to 1: a wrapper's neck, a link between sausages, dough about to tear.</summary>
/// <param name="along">The axis. Level, and 1 long.</param>
/// <param name="at">The waist's place, measured from the origin along the axis.</param>
/// <param name="width">From the waist to where nothing changes.</param>
/// <param name="height">Of the axis.</param>
public sealed class Pinch(Vector3 along, float at, float width, float height = 0) : Flexure
{
    public override Vector3 Moved(Vector3 point, float amount)
    {
        float distance = Vector3.Dot(point, along);
        float nearness = 1 - Maths.SmoothStep(0, width, MathF.Abs(distance - at));
        return Vector3.Lerp(point, along * distance + height * Vector3.UnitY, amount * nearness);
    }
}

/// <summary>Draws food out from the origin, and thins it as much: 1 makes it twice as long, −0.5 half as long.</summary>
/// <param name="along">Level, and 1 long.</param>
public sealed class Stretch(Vector3 along) : Flexure
{
    public override Vector3 Moved(Vector3 point, float amount)
    {
        float factor = Math.Max(1 + amount, 0.05f);
        var lengthwise = along * Vector3.Dot(point, along);
        return lengthwise * factor + (point - lengthwise) / MathF.Sqrt(factor);
    }
}

/// <summary>
/// Presses layers together at the rim, from 0 to 1, and leaves a belly: dumplings, pies, ravioli. With an angle it is a single
/// pleat, or the mark of a fork.
/// </summary>
/// <param name="radius">Of the rim, around the origin.</param>
/// <param name="width">Of the pressed edge.</param>
/// <param name="height">At which the layers meet.</param>
/// <param name="thickness">That is left of them.</param>
/// <param name="angle">Where on the rim, in degrees from +x towards +z.</param>
/// <param name="arc">How many degrees of the rim are pressed.</param>
public sealed class Seal(float radius, float width, float height, float thickness, float angle = 0, float arc = 360) : Flexure
{
    public override Vector3 Moved(Vector3 point, float amount)
    {
        float nearness = Maths.SmoothStep(radius - 2.5f * width, radius - width, point.WithY(0).Length());
        if (arc < 360)
        {
            float aside = Maths.Repeat(Maths.Atan2(point.Z, point.X) - angle + 180, 360) - 180;
            nearness *= 1 - Maths.SmoothStep(0.3f * arc, 0.6f * arc, MathF.Abs(aside));
        }

        float pressed = height + Maths.Clamp((point.Y - height) * 0.5f, -thickness / 2, thickness / 2);
        return point.WithY(float.Lerp(point.Y, pressed, amount * nearness));
    }
}
