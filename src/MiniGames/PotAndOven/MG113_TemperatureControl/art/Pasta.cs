using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG113;

/// <summary>Pasta that goes soft. Its middle is at the surface of the water.</summary>
static class Pasta
{
    const float Radius = 7.7f;
    const int Places = 8;

    static readonly Color EggDough = Color.Hex(0xFFC845), Wheat = Color.Hex(0xFFF4DE);

    /// <summary>Fresh strands lie side by side, as they come out of the machine, until they bend around the middle.</summary>
    public static Shape Spaghetti(float done) => Strands(32, 0.3f, EggDough, strand =>
    {
        float z = Radius * 0.95f * (2 * strand / 31f - 1), half = MathF.Sqrt(Radius * Radius - z * z) + 0.5f;
        return along => Vector3.Lerp(
            new(half * (2 * along - 1), 0.5f * Shape.Jitter(strand), z + 0.4f * Maths.Sin(400 * along + 60 * strand)),
            Around(strand, MathF.Abs(z), (z < 0 ? 270 : 90) + (z < 0 ? 1 : -1) * 230 * (along - 0.5f)), done);
    });

    /// <summary>Dry, thin noodles stand in the pot like a fan, until they bend and slide in.</summary>
    public static Shape Noodles(float done) => Strands(38, 0.19f, Wheat, strand =>
    {
        float angle = 360f * strand / 38 + 12 * Shape.Jitter(strand), top = 7 + 2 * Shape.Jitter(strand, 1);
        var foot = new Vector3(4.5f * Maths.Cos(angle + 150), -4.5f, 4.5f * Maths.Sin(angle + 150));
        var tip = new Vector3(9.5f * Maths.Cos(angle), top, 9.5f * Maths.Sin(angle));
        return along => Vector3.Lerp(Vector3.Lerp(foot, tip, along),
            Around(strand, Radius * MathF.Sqrt(Shape.Jitter(strand, 2)), angle + 165 * (1 - along)), done);
    });

    /// <summary>With ruffled edges.</summary>
    public static Shape LasagneSheet()
    {
        var face = Shape.Surface(24, 10, static (u, v) =>
        {
            float edge = MathF.Abs(2 * v - 1);
            return new(8.4f * u - 4.2f, 0.4f * MathF.Pow(edge, 3) * Maths.Sin(1800 * u) + 0.25f * Maths.Sin(200 * u),
                5 * v - 2.5f);
        }).Paint(point => Color.Lerp(EggDough, Butter.Lighter(0.55f), Maths.SmoothStep(1.9f, 2.4f, MathF.Abs(point.Z))));
        return face.Add(face.Copy().InsideOut().Move(0, -0.3f, 0));
    }

    static Shape Strands(int count, float thickness, Color color, Func<int, Func<float, Vector3>> pathOf) =>
        Shape.Many(count, strand =>
        {
            var path = pathOf(strand);
            return Shape.Sweep([.. Enumerable.Range(0, Places).Select(i => path(i / (Places - 1f)))], _ => thickness, 1, 22, 4)
                .Paint(color.Lighter(0.3f * Shape.Jitter(strand)));
        });

    /// <summary>A place on a loop in the water, which is a little uneven.</summary>
    static Vector3 Around(int strand, float radius, float angle)
    {
        float reach = radius + 0.5f * Maths.Sin(2 * angle + 77 * strand);
        return new(reach * Maths.Cos(angle), 0.5f * Shape.Jitter(strand, 3) + 0.5f * (1 - radius / Radius),
            reach * Maths.Sin(angle));
    }
}
