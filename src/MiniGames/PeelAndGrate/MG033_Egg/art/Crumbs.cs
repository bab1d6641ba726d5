namespace Kelu.MiniGames.MG033;

/// <summary>Bits of shell that gather on the plate.</summary>
static class Crumbs
{
    const int Most = 27;

    public static Gathering On(SceneObject plate) => Gathering.In(plate, Enumerable.Range(0, Most).Select(i => plate
        .Part("Bit", Materials.Clay, Meshes.Of((i % 3, BoiledEggs.Colors[i / 9 % 2]), Bit))
        .At(PlaceOf(i)).Turned(20 * Shape.Jitter(i, 1) - 10, 360 * Shape.Jitter(i, 2), 0)));

    /// <summary>On both sides of the egg, where the caption doesn't hide them.</summary>
    static Vector3 PlaceOf(int i)
    {
        float share = (7 * i % Most + Shape.Jitter(i)) / Most, radius = 5.2f + 3.4f * Shape.Jitter(i, 3);
        float angle = (i % 2 == 0 ? 1 : -1) * (38 + 72 * share);
        return new(radius * Maths.Sin(angle), 0.75f + 0.1f * Math.Max(0, radius - 7), radius * Maths.Cos(angle));
    }

    /// <summary>A jagged, hollow chip.</summary>
    static Shape Bit((int Kind, Color Color) look) =>
        Shape.Extrude(Outline.Polar(6, angle => 0.75f + 0.5f * Shape.Jitter((int)(2 * angle) + 9 * look.Kind)), 0.14f, 0.04f)
            .Deform(point => point + Vector3.UnitY * (0.45f - 0.35f * (point.X * point.X + point.Z * point.Z)))
            .Paint(look.Color);
}
