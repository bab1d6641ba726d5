namespace Kelu.Art;

// Many small things as one shape.
public sealed partial class Shape
{
    const float GoldenAngle = 2.39996f;

    /// <summary>
    /// A number from 0 to 1 that looks random and is always the same, so that modelling never draws on the game's chance.
    /// </summary>
    public static float Jitter(int index, int seed = 0)
    {
        var bits = (uint)(index * 374761393 + seed * 668265263 + 12345);
        bits = (bits ^ bits >> 13) * 1274126177;
        return ((bits ^ bits >> 16) & 0xFFFF) / 65535f;
    }

    /// <summary>
    /// The place of one of <paramref name="count"/> points spread evenly over a flat disc, from the middle outwards.
    /// </summary>
    public static Vector3 Spread(int index, int count, float radius)
    {
        var (sin, cos) = MathF.SinCos(index * GoldenAngle);
        return new Vector3(cos, 0, sin) * radius * MathF.Sqrt((index + 0.4f) / count);
    }

    /// <summary>A new shape: copies of this one tumbled into a mound on y = 0. With height 0 they are strewn flat.</summary>
    public Shape Heap(int count, float radius, float height, float tumble = 35, int seed = 0) => Many(count, i =>
    {
        float Tilt(int axis) => tumble * (2 * Jitter(i, seed + axis) - 1);
        var lift = height * (1 - (i + 1f) / count) * float.Lerp(0.8f, 1, Jitter(i, seed + 4));
        return Copy().Scale(float.Lerp(0.85f, 1.1f, Jitter(i, seed))).Turn(Tilt(1), 360 * Jitter(i, seed + 2), Tilt(3))
            .Move(Spread(i, count, radius) + new Vector3(0, lift, 0));
    });

    /// <summary>
    /// A new shape: copies of this one, spread evenly over a ball with these radii from its top down to a height from 1 to -1.
    /// </summary>
    public Shape OverBall(int count, Vector3 radii, float lowest = -0.7f) => Many(count, i =>
    {
        float height = float.Lerp(1, lowest, (i + 0.5f) / count);
        var way = (Spread(i, count, 1).Normalized * MathF.Sqrt(1 - height * height)).WithY(height);
        return Copy().Turn(0, 360 * Jitter(i), 0).Turn(Rotations.Between(Vector3.UnitY, way / radii)).Move(way * radii);
    });

    /// <summary>A new shape: small pieces at random places on a skin, each upright on it.</summary>
    /// <param name="piece">The piece of a number, which counts on from <paramref name="first"/>.</param>
    /// <param name="where">Whether a face may bear any, by its first corner and its normal there.</param>
    public static Shape StrewnOver(
        Mesh skin, int count, Func<int, Shape> piece, Func<Vector3, Vector3, bool> where, int first = 0)
    {
        var (places, normals) = (skin.Positions.ToArray(), skin.Normals.ToArray());
        var faces = skin.Indices.ToArray().Chunk(3).Where(face => where(places[face[0]], normals[face[0]])).ToArray();
        float[] areas = [.. faces.Select(face =>
            Vector3.Cross(places[face[1]] - places[face[0]], places[face[2]] - places[face[0]]).Length())];
        float total = areas.Sum();
        return Many(count, i =>
        {
            float rest = total * Jitter(first + i, 1);
            int number = 0;
            while (number < faces.Length - 1 && (rest -= areas[number]) > 0) number++;
            var face = faces[number];
            var across = Vector3.Lerp(places[face[1]], places[face[2]], Jitter(first + i, 4));
            return piece(first + i).Turn(0, 360 * Jitter(first + i, 5), 0)
                .Turn(Rotations.Between(Vector3.UnitY, normals[face[0]]))
                .Move(Vector3.Lerp(places[face[0]], across, Jitter(first + i, 3)));
        });
    }
}
