namespace Kelu.Art;

public static partial class Foods
{
    const float SausageGirth = 1.6f, LinkGirth = 0.36f;

    public static Color SausageSkin => Palette.Tomato.Darker(0.28f);

    /// <summary>
    /// One of a chain of sausages that lies in a ring around the origin. Its gathered ends touch the next ones, and string ties
    /// them.
    /// </summary>
    /// <param name="arc">The degrees of the ring that it takes, around +z.</param>
    public static Shape SausageInRing(float radius, float arc)
    {
        Vector3[] curve = [.. Enumerable.Range(0, 9).Select(i => OnRing(radius, arc * (i / 8f - 0.5f)))];
        var knot = Shape.Torus(LinkGirth + 0.12f, 0.22f, 12).Turn(0, 0, 90).Paint(Garnish.Cream);
        return Shape.Sweep(curve, GirthAt, steps: 20, segments: 14)
            .Paint(point => SausageSkin.Darker(0.1f - 0.07f * point.Y))
            .Add(knot.Turn(0, -arc / 2, 0).Move(OnRing(radius, -arc / 2)));

        static float GirthAt(float along) =>
            float.Lerp(LinkGirth, SausageGirth, MathF.Pow(Maths.Clamp01(Maths.Sin(180 * along) * 1.5f), 0.45f));
    }

    /// <summary>Where such a sausage has burst: a pale, gaping slit along its top.</summary>
    public static Shape SausageSlit(float radius, float arc)
    {
        Vector3[] curve = [.. Enumerable.Range(0, 7).Select(i => OnRing(radius, 0.62f * arc * (i / 6f - 0.5f)))];
        return Slit(0.7f).Paint(Palette.MeatDone).Move(0, 1.2f, 0).Add(Slit(0.5f).Paint(Palette.Fat).Move(0, 1.38f, 0));

        Shape Slit(float width) => Shape.Sweep(
            curve, along => width * (Maths.Sin(180 * along) + 0.1f * Maths.Sin(1100 * along)) + 0.05f, 0.55f, steps: 14,
            segments: 8);
    }

    static Vector3 OnRing(float radius, float angle) => radius * new Vector3(Maths.Sin(angle), 0, Maths.Cos(angle));
}
