namespace Kelu.Engine;

/// <summary>What the vectors of System.Numerics lack for a game.</summary>
public static class Vectors
{
    const float TooShortForADirection = 1e-5f;

    extension(Vector3 vector)
    {
        public Vector2 XY => new(vector.X, vector.Y);

        /// <summary>The direction at length 1; zero, not NaN, for a vector without one.</summary>
        public Vector3 Normalized => vector.Length() is var length and > TooShortForADirection ? vector / length : Vector3.Zero;

        public Vector3 WithX(float x) => new(x, vector.Y, vector.Z);
        public Vector3 WithY(float y) => new(vector.X, y, vector.Z);
        public Vector3 WithZ(float z) => new(vector.X, vector.Y, z);

        /// <summary>The angle to another direction in degrees, from 0 to 180.</summary>
        public float AngleTo(Vector3 other) => Maths.Atan2(Vector3.Cross(vector, other).Length(), Vector3.Dot(vector, other));
    }

    extension(Vector2 vector)
    {
        /// <summary>The direction at length 1; zero, not NaN, for a vector without one.</summary>
        public Vector2 Normalized => vector.Length() is var length and > TooShortForADirection ? vector / length : Vector2.Zero;

        public Vector3 WithZ(float z) => new(vector, z);

        /// <summary>The angle to another direction in degrees, from 0 to 180.</summary>
        public float AngleTo(Vector2 other) => vector.WithZ(0).AngleTo(other.WithZ(0));

        /// <summary>How near a straight way from one place to another comes to this place.</summary>
        public float DistanceToWay(Vector2 from, Vector2 to)
        {
            var way = to - from;
            float share = way == Vector2.Zero ? 0 : Maths.Clamp01(Vector2.Dot(vector - from, way) / way.LengthSquared());
            return Vector2.Distance(vector, from + share * way);
        }

        /// <summary>The vector turned from +x towards +y.</summary>
        public Vector2 Rotated(float degrees) =>
            Vector2.Transform(vector, Matrix3x2.CreateRotation(degrees * Maths.DegreesToRadians));
    }
}
