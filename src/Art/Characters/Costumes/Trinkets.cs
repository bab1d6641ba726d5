using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>Small ornaments around the origin that face +z, for hats and jewellery.</summary>
static class Trinkets
{
    public static Shape Petals(float radius) =>
        Shape.Many(5, i => Shape.Ball(0.42f, 0.5f, 0.24f, segments: radius > 7 ? 12 : 6).Move(0, 0.55f, 0).Turn(0, 0, 72 * i))
            .Scale(radius);

    public static Shape Pistil(float radius) => Ball(0.3f * radius).Move(0, 0, 0.14f * radius).Paint(Palette.Sunshine);

    public static Shape Flower(float radius, Color color) => Petals(radius).Paint(color).Add(Pistil(radius));

    public static Shape Bow(float width) => Shape.Ball(1, 1, 1, 2.4f, segments: 10)
        .Deform(point => new Vector3(point.X + 1, point.Y * (0.62f + 0.3f * point.X), 0.42f * point.Z)).AndMirrored()
        .Add(Shape.Ball(0.4f, 0.44f, 0.46f, segments: 8)).Scale(width / 4);

    public static Shape Star(float radius) =>
        Shape.Extrude(Outline.Star(5, 1, 0.55f, 0), 0.4f, 0.14f).Turn(-90, 0, 0).Scale(radius);

    /// <summary>One of five charms, from which all jewellery is made.</summary>
    public static Shape Charm(int kind, float radius) => kind switch
    {
        0 => Ball(0.85f * radius).Paint(Palette.Steel),
        1 => Heart(1.1f * radius).Paint(Palette.Candy),
        2 => Star(1.4f * radius).Paint(Palette.Brass),
        3 => Flower(1.3f * radius, Palette.Rose),
        _ => Shape.Lathe(radius > 7 ? 24 : 8, (0, -1), (0.9f, -0.9f, 0.2f), (0.8f, 0.1f), (0, 1.4f)).Scale(radius)
            .Paint(Palette.Sky),
    };

    /// <summary>Pins an ornament on Kelu's hair, facing outwards and a little towards the viewer.</summary>
    public static Shape Pinned(this Shape ornament, float around, float down, float size = 1.16f)
    {
        var place = Skull.Kelu.At(around, down, size);
        return ornament.Turn(Rotations.Looking(place.Normalized + 0.7f * Vector3.UnitZ)).Move(place);
    }
}
