using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A hot dog in its parts, along z. The sauces come last.</summary>
public static class HotDogParts
{
    /// <summary>Where sausage and pickles lie in the bun.</summary>
    public const float SausageY = 3.1f, PicklesY = 2.4f;

    const float Length = 8.4f, Girth = 1.75f;

    /// <summary>Gapes, so that the crumb is seen.</summary>
    public static Shape Bun() => Blob(Butter, 2.1f, 1.2f, Length - 0.9f).Add(
        Blob(Golden, 1.6f, 2, Length, 2.4f).Baked(Dough, Crust, 3.6f).Turn(0, 0, -16).Deform(MeetAtEnds).Move(2.3f, 0, 0)
            .AndMirrored());

    public static Shape Sausage() => Shape
        .Sweep([new(-0.8f, 0.4f, -Length - 1), new(0.8f, -0.2f, 0), new(-0.8f, 0.4f, Length + 1)], GirthAt, steps: 50)
        .Paint(point => Foods.SausageSkin.Darker(0.12f * Maths.Clamp01(-point.Y)))
        .Add(Shape.Capsule(new(-0.9f, -0.12f, -0.5f), new(0.9f, -0.12f, 0.5f), 0.2f).Paint(Gravy).Move(0, Girth, 0)
            .InRow(6, 2.5f));

    /// <summary>Diced, beside the sausage.</summary>
    public static Shape Pickles() => Shape.Many(18, i =>
    {
        float x = (0.4f + 1.2f * Shape.Jitter(i)) * (1 - i % 2 * 2);
        return Shape.Box(1.1f, 0.8f, 0.95f, 0.2f).Turn(0, 90 * Shape.Jitter(i, 1), 0)
            .Paint(i % 3 == 0 ? Leaf : Pea).Move(x, 0.8f * MathF.Abs(x), 0.8f * i - 6.8f);
    });

    public static Shape Whole() => Bun().Add(Pickles().Move(0, PicklesY, 0)).Add(Sausage().Move(0, SausageY, 0));

    /// <summary>Each end is twisted off, and its skin flares behind the twist.</summary>
    static float GirthAt(float along)
    {
        const float twist = 0.06f;
        float fromEnd = MathF.Min(along, 1 - along);
        return fromEnd < twist
            ? float.Lerp(0.95f, 0.4f, fromEnd / twist)
            : float.Lerp(0.4f, Girth, MathF.Pow(Maths.Clamp01((fromEnd - twist) / 0.1f), 0.5f));
    }

    static Vector3 MeetAtEnds(Vector3 point) => point - new Vector3(1.5f * MathF.Pow(point.Z / Length, 4), 0, 0);

    static Shape InRow(this Shape mark, int count, float spacing) =>
        Shape.Many(count, i => mark.Copy().Move(0, 0, spacing * (i - (count - 1) / 2f)));
}
