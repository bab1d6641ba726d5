/*
 * Models a standing paper bag whose label carries a picture of the contents. A static field pairs
 * a paper colour with an emblem method, which runs only when ToShape calls it; Build hangs the
 * result under a parent. Emblems are drawn upright around the origin and bring their own colours,
 * since ToShape only moves them onto the label.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A paper bag with rolled top, some 11 high. What it holds is on its label.</summary>
public sealed record FlourBag(Color Paper, Func<Shape> Emblem) : IShared
{
    public static readonly FlourBag Wheat = new(Coral, WheatEar);
    public static readonly FlourBag Cake = new(Sky, CakeSlice);
    public static readonly FlourBag Buckwheat = new(Cocoa, BuckwheatSeeds);
    public static readonly FlourBag Almond = new(Mint, Almonds);
    /// <summary>
    /// Shares its paper with Wheat, so only the emblem tells the two apart.
    /// </summary>
    public static readonly FlourBag Starch = new(Coral, PotatoWithLeaves);

    /// <summary>
    /// The record itself is the mesh key; it compares by paper colour and emblem method.
    /// </summary>
    public SceneObject Build(SceneObject parent) =>
        parent.Part("Flour bag", Materials.Clay, Meshes.Of(this, bag => bag.ToShape()));

    /// <summary>
    /// The rolled top spans y = 9 to 11 and so overlaps the body, which ends near 9.9. Paper is
    /// painted before label and emblem are added, or it would cover their colours.
    /// </summary>
    public Shape ToShape() => Shape.Ball(4.3f, 5, 3.1f, squareness: 3.6f, segments: 28).Wobble(0.025f).Move(0, 4.9f, 0)
        .Add(Shape.Box(7.2f, 2, 1.5f, 0.6f).Turn(0, 0, 2).Move(0, 10, 0))
        .Paint(Paper)
        .Add(Shape.Ball(3, 3.2f, 0.3f, segments: 28).Paint(Enamel).Move(0, 4.9f, 3))
        .Add(Emblem().Move(0, 4.9f, 3.3f));

    static Shape WheatEar() => Shape.Capsule(new(0, -2.4f, 0), new(0, 1.2f, 0), 0.14f)
        .Add(Grain(0).Move(0, 2, 0))
        .Add(Shape.Many(4, i => Grain(-32).Move(0.62f, 1.1f - 0.75f * i, 0)).AndMirrored())
        .Paint(Brass.Darker(0.12f));

    static Shape Grain(float angle) => Shape.Ball(0.34f, 0.66f, 0.26f, segments: 12).Turn(0, 0, angle);

    /// <summary>
    /// The cherry band is deeper than the sponge, 0.5 against 0.4, so it shows on the front.
    /// </summary>
    static Shape CakeSlice() => Shape.Box(3.8f, 2.2f, 0.4f, 0.18f).Paint(Brass)
        .Add(Shape.Box(3.9f, 0.4f, 0.5f, 0.15f).Paint(Cherry))
        .Add(Shape.Box(4, 0.6f, 0.5f, 0.2f).Paint(EggCream).Move(0, 1.2f, 0))
        .Add(Shape.Ball(0.6f, 0.6f, 0.4f, segments: 14).Paint(Cherry).Move(0, 1.9f, 0));

    /// <summary>A flower, and below it a heap of seeds, three-cornered and dark.</summary>
    static Shape BuckwheatSeeds() => Shape.Many(5, i =>
            Shape.Extrude([(0, 0.75f, 0.12f), (-0.6f, -0.45f, 0.2f), (0.6f, -0.45f, 0.2f)], 0.5f, 0.15f)
                .Turn(90, 0, 34 * (i % 3) - 30)
                .Move(i < 3 ? 1.25f * (i - 1) : 1.2f * (i - 3.5f), i < 3 ? -1.6f : -0.55f, 0))
        .Paint(Sauce)
        .Add(Shape.Many(5, i => Shape.Ball(0.42f, 0.6f, 0.2f, segments: 12).Move(0, 0.62f, 0).Turn(0, 0, 72 * i)).Paint(Rose)
            .Add(Shape.Ball(0.35f, 0.35f, 0.3f, segments: 12).Paint(Lemon)).Move(0, 1.5f, 0));

    /// <summary>
    /// The almonds' centres come to about (0, 1), (0.95, -0.65) and (-0.95, -0.65).
    /// </summary>
    static Shape Almonds() => Shape.Many(3, i =>
            Shape.Ball(0.62f, 1.05f, 0.35f, segments: 14).Turn(0, 0, 120 * i)
                .Move(1.1f * Maths.Sin(120 * i), 1.1f * Maths.Cos(120 * i) - 0.1f, 0))
        .Paint(Mushroom);

    /// <summary>
    /// The eyes lie at z = 0.42, close to the potato's front at 0.45, so they break through its
    /// skin.
    /// </summary>
    static Shape PotatoWithLeaves() => Shape.Ball(1.75f, 1.25f, 0.45f, segments: 20).Wobble(0.06f).Turn(0, 0, -14)
        .Paint(PotatoSkin)
        .Add(Shape.Many(4, static i => Shape.Ball(0.14f, 0.09f, 0.06f, segments: 8)
            .Move(0.8f * i - 1.15f, 0.55f * Maths.Sin(130 * i), 0.42f)).Paint(PotatoSkin.Darker(0.45f)))
        .Add(Shape.Ball(0.85f, 0.36f, 0.2f, segments: 14).Turn(0, 0, 28).Move(0.75f, 0.35f, 0).AndMirrored().Move(0, 1.35f, 0.1f)
            .Paint(Leaf)).Move(0, -0.3f, 0);
}
