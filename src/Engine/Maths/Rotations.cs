namespace Kelu.Engine;

/// <summary>
/// Rotations in degrees. Euler angles are applied about z, then x, then y. <c>a * b</c> turns by b first;
/// <c>rotation * vector</c> turns a vector.
/// </summary>
public static class Rotations
{
    public static Quaternion Euler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * Maths.DegreesToRadians, x * Maths.DegreesToRadians, z * Maths.DegreesToRadians);

    public static Quaternion Euler(Vector3 angles) => Euler(angles.X, angles.Y, angles.Z);

    public static Quaternion Around(Vector3 axis, float degrees) =>
        axis.Normalized == Vector3.Zero
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(axis.Normalized, degrees * Maths.DegreesToRadians);

    /// <summary>
    /// The rotation that points +z along <paramref name="forward"/> and +y as near to <paramref name="up"/> as it can.
    /// </summary>
    public static Quaternion Looking(Vector3 forward, Vector3? up = null)
    {
        var z = forward.Normalized;
        var x = Vector3.Cross(up ?? Vector3.UnitY, z).Normalized;
        if (x == Vector3.Zero) return Between(Vector3.UnitZ, z);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The shortest rotation that takes one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from.Normalized, to.Normalized);
        if (axis.Normalized == Vector3.Zero)
            axis = Vector3.Cross(from, MathF.Abs(from.Normalized.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY);
        return Around(axis, from.AngleTo(to));
    }

    extension(Quaternion rotation)
    {
        /// <summary>The Euler angles, each from 0 to 360; x lies within a quarter turn of 0.</summary>
        public Vector3 Angles
        {
            get
            {
                double x = rotation.X, y = rotation.Y, z = rotation.Z, w = rotation.W;
                double sine = 2 * (w * x - y * z) / (x * x + y * y + z * z + w * w);
                // Looking straight up or down, y and z turn about the same line: y takes all of it.
                if (Math.Abs(sine) > 0.9999999)
                    return new(sine > 0 ? 90 : 270, FullTurn(2 * Math.Atan2(y, w)), 0);
                return new(
                    FullTurn(Math.Asin(sine)),
                    FullTurn(Math.Atan2(2 * (w * y + x * z), w * w - x * x - y * y + z * z)),
                    FullTurn(Math.Atan2(2 * (w * z + x * y), w * w - x * x + y * y - z * z)));
            }
        }

        public Quaternion Inverted => Quaternion.Conjugate(rotation);

        public static Vector3 operator *(Quaternion turn, Vector3 vector) => Vector3.Transform(vector, turn);
    }

    // Rounding hides the noise of single precision, so that an angle set to 0 never reads back as 359.99999.
    static float FullTurn(double radians)
    {
        double degrees = Math.Round(radians * 180 / Math.PI, 4);
        return (float)((degrees + 720) % 360);
    }
}
