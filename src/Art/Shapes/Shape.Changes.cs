namespace Kelu.Art;

public sealed partial class Shape
{
    public Shape Move(float x, float y, float z) => Move(new Vector3(x, y, z));

    public Shape Move(Vector3 offset) => Deform(point => point + offset);

    /// <summary>Turns about the origin by Euler angles in degrees, applied z, x, y like those of a scene object.</summary>
    public Shape Turn(float x, float y, float z) =>
        Turn(Rotations.Euler(x, y, z));

    public Shape Turn(Quaternion rotation) => Deform(point => Vector3.Transform(point, rotation));

    public Shape Scale(float factor) => Scale(factor, factor, factor);

    /// <summary>Negative factors mirror; the outside stays outside.</summary>
    public Shape Scale(float x, float y, float z) => Transform(Matrix4x4.CreateScale(x, y, z));

    public Shape Transform(Matrix4x4 matrix)
    {
        Deform(point => Vector3.Transform(point, matrix));
        return matrix.GetDeterminant() < 0 ? InsideOut() : this;
    }

    public Shape InsideOut()
    {
        for (var i = 0; i < _indices.Count; i += 3)
        {
            (_indices[i], _indices[i + 1]) = (_indices[i + 1], _indices[i]);
        }

        return this;
    }

    /// <summary>Adds the mirror image across x = 0: the second ear, the other handle.</summary>
    public Shape AndMirrored() => Add(Copy().Scale(-1, 1, 1));

    /// <summary>A new shape of so many copies, evenly turned about the y axis.</summary>
    public Shape Around(int count) => Many(count, i => Copy().Turn(0, i * 360f / count, 0));

    public Shape Deform(Func<Vector3, Vector3> move)
    {
        foreach (ref var vertex in Vertices)
        {
            vertex.Position = move(vertex.Position);
        }

        return this;
    }

    /// <summary>Makes the shape uneven by a share of its size, as if formed by hand. Each seed gives other bumps.</summary>
    public Shape Wobble(float share = 0.03f, int seed = 0) => Deform(point =>
    {
        var way = Vector3.Normalize(point + new Vector3(0, 1e-6f, 0));
        var broad = MathF.Sin(3.1f * way.X + seed * 1.7f) * MathF.Cos(2.7f * way.Z + 1.9f * way.Y + seed);
        var fine = MathF.Sin(6.3f * way.Z + 4.1f * way.X + seed * 2.9f) * MathF.Cos(5.2f * way.Y - 3.7f * way.X + seed);
        return point * (1 + share * (1.2f * broad + 0.7f * fine));
    });

    public Shape Paint(Color color) => Paint((_, _) => color);

    /// <summary>Colours each vertex by its place.</summary>
    public Shape Paint(Func<Vector3, Color> colorAt) => Paint((point, _) => colorAt(point));

    /// <summary>Colours each vertex by its place and its colour so far.</summary>
    public Shape Paint(Func<Vector3, Color, Color> colorAt)
    {
        foreach (ref var vertex in Vertices)
        {
            vertex.Color = colorAt(vertex.Position, vertex.Color);
        }

        return this;
    }

    /// <summary>Colours each vertex by its point of the picture; on a <see cref="Surface"/> that is u and v.</summary>
    public Shape PaintAcross(Func<Vector2, Color> colorAt)
    {
        foreach (ref var vertex in Vertices)
        {
            vertex.Color = colorAt(vertex.Uv);
        }

        return this;
    }

    /// <summary>Says which point of the material's picture each vertex shows.</summary>
    public Shape Map(Func<Vector3, Vector2> uvAt)
    {
        foreach (ref var vertex in Vertices)
        {
            vertex.Uv = uvAt(vertex.Position);
        }

        return this;
    }

    /// <summary>Lays a repeating picture over all that is seen from above.</summary>
    /// <param name="size">How wide each copy of it is.</param>
    /// <param name="turned">Whether the picture's lines run along z instead of x.</param>
    public Shape MapFromAbove(float size, bool turned = false) =>
        Map(point => (turned ? new Vector2(point.Z, point.X) : new(point.X, point.Z)) / size);

    /// <summary>A deformation that pushes a turned shape out towards a square with soft corners.</summary>
    public static Vector3 Squared(Vector3 point)
    {
        // Most of the points move to where the outline bends.
        const float crowding = 0.15f;
        var angle = MathF.Atan2(point.Z, point.X);
        var (sin, cos) = MathF.SinCos(angle + crowding * MathF.Sin(4 * angle));
        var reach = point.WithY(0).Length() * MathF.Pow(MathF.Pow(sin, 8) + MathF.Pow(cos, 8), -1f / 8);
        return new(reach * cos, point.Y, reach * sin);
    }
}
