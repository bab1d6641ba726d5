using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// The stove top: one big burner at its origin, and a kettle on a small one beside it. Add <see cref="Flames"/> to light it.
/// </summary>
public static class Stove
{
    /// <summary>The top of the enamel body.</summary>
    public const float DeckHeight = 1.5f;

    /// <summary>The height at which a pan stands on the grate.</summary>
    public const float PanHeight = 4.3f;

    /// <summary>Seen from above it keeps clear of the games' clock.</summary>
    static Vector3 KettlePlace => new(22.5f, 0, -3.5f);

    public static SceneObject Build(SceneObject? parent = null)
    {
        var stove = new SceneObject("Stove", parent);
        stove.Part("Body", Materials.Enamel, Body);
        stove.Part("Kettle", Materials.Enamel, Kettle).At(KettlePlace);
        return stove;
    }

    /// <summary>
    /// Small and pastel, so that it draws no eye from the food. Where it is in the way, its burner goes with it.
    /// </summary>
    static Shape Kettle() => Tools.Kettle.ToShape(Mint.Lighter(0.45f)).Scale(0.72f).Turn(0, -172, 0).Move(0, 3, 0)
        .Add(Detail.Coarse(() => Burner(2, 3)));

    static Shape Body() => Shape.Extrude(Outline.Rectangle(60, 40, 4), 2 * DeckHeight - 0.2f, 0.9f).Paint(Enamel)
        .Add(Shape.Extrude(Outline.Rectangle(56.4f, 36.4f, 3), 0.4f).Paint(Hob).Move(0, DeckHeight - 0.2f, 0))
        .Add(Burner(8.9f, PanHeight));

    static Shape Burner(float radius, float grateHeight)
    {
        var (top, reach) = (grateHeight - 0.45f, radius + 2.8f);
        var arm = Shape.Sweep(
            [new(radius * 0.5f, top, 0), new(reach - 1.6f, top, 0), new(reach - 0.2f, top - 0.4f, 0), new(reach, DeckHeight, 0)],
            0.5f);
        return Shape.Lathe(
                (radius, DeckHeight, 0, Palette.Burner), (radius, DeckHeight + 0.6f, 0.24f), (radius * 0.7f, DeckHeight + 0.7f),
                (radius * 0.66f, DeckHeight + 1.2f, 0.24f, Iron), (0, DeckHeight + 1.2f))
            .Add(arm.Paint(Iron).Turn(0, 45, 0).Around(4));
    }
}
