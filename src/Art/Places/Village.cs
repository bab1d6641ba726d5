/*
 * Builds five places as single shapes, in the main by chaining painted and moved pieces onto a
 * base. Four of them start from Plot, the round slab of land, and the harbour starts from the
 * diorama of the pier. Pieces are modelled around their own origin and moved last, mostly to y =
 * 1, a little below the land's top at 1.4, so that no gap shows beneath them. Paint colours what
 * stands before it in its chain, so its place in the chain matters.
 */
using static Kelu.Art.Palette;
using static Kelu.Art.Scenery;

namespace Kelu.Art;

/// <summary>The places of the happy farm as round toy landscapes, 44 wide like the <see cref="Dioramas"/>.</summary>
public static class Village
{
    /// <summary>
    /// Static fields rather than locals, so that the static lambdas below can read them without
    /// capturing anything.
    /// </summary>
    static readonly Color Grass = Rgb(0x9ADB72), Soil = Rgb(0xB07A55), Window = Rgb(0xBFEBFA);

    /// <summary>The seaside with a golden fish as its sign.</summary>
    public static Shape Harbour() => Dioramas.Of(1)
        .Add(Shape.Capsule(new(-16, 1, 9), new(-16, 9, 9), 0.7f).Paint(Wood))
        .Add(FishForm.Upright(Shape.Extrude([(5.5f, 0, 2), (-1.4f, 3.4f, 2.6f), (-6.6f, 0, 1), (-10.6f, 3.2f, 0.5f),
            (-10.6f, -3.2f, 0.5f), (-6.6f, 0, 1), (-1.4f, -3.4f, 2.6f)], 1.6f, 0.5f)).Paint(Sunshine).Move(-14, 11.5f, 9));

    /// <summary>A house with a striped awning, a star over the door and a table outside.</summary>
    public static Shape Restaurant() => Plot(Grass)
        .Add(Shape.Box(25, 13, 14, 1).Paint(Enamel).Move(0, 7.8f, -3))
        .Add(FishForm.Upright(Shape.Extrude([(-15.5f, 14, 0.6f), (15.5f, 14, 0.6f), (9, 22.5f, 2), (-9, 22.5f, 2)], 17))
            .Paint(Coral).Move(0, 0, -3))
        .Add(Shape.Box(2.6f, 6, 2.6f, 0.4f).Paint(Rose).Move(8, 23.4f, -5))
        .Add(Shape.Many(9, static i => Shape.Box(3, 1.2f, 5.4f, 0.5f).Turn(20, 0, 0).Paint(i % 2 == 0 ? Coral : Enamel)
            .Move(3 * (i - 4), 11.6f, 6.4f)))
        .Add(Shape.Box(4.6f, 7.6f, 0.8f, 0.4f).Paint(Cocoa).Move(0, 5, 4.2f))
        .Add(Shape.Ball(0.5f).Paint(Sunshine).Move(1.4f, 4.8f, 4.8f))
        .Add(Shape.Box(5, 4.4f, 0.7f, 0.4f).Paint(Window).Move(7.6f, 6.4f, 4.2f).AndMirrored())
        .Add(Shape.Cylinder(4.2f, 1.4f, 0.5f).Turn(90, 0, 0).Paint(Butter).Move(0, 18, 4.6f))
        .Add(FishForm.Upright(Shape.Extrude(Outline.Star(5, 2.8f, 1.4f, 0.3f), 1)).Paint(Tangerine).Move(0, 18, 6.4f))
        .Add(Parasol(Sky).Move(13.5f, 1, 10)).Add(Parasol(Mint).Move(-13.5f, 1, 10))
        .Add(Pine(Rgb(0x4FB57C)).Scale(0.7f).Move(18, 1, -5)).Add(Pine(Rgb(0x4FB57C), 2).Scale(0.7f).Move(-18, 1, -5));

    /// <summary>Rows of cabbages, pumpkins and carrots before a shed.</summary>
    public static Shape Field() => Plot(Grass).Add(House(Butter, Mint).Move(10, 1, -12))
        .Add(Pine(Rgb(0x4FB57C)).Scale(0.7f).Move(-13, 1, -13))
        .Add(Shape.Many(4, static row => Shape.Capsule(new(-13 + row, 1.5f, 5.2f * row - 4),
            new(13 - row, 1.5f, 5.2f * row - 4), 1.7f)
            .Paint(Soil)))
        .Add(Shape.Many(24, static i =>
        {
            // Four rows of six: i = 13 gives row 2 and column 1.
            var (row, column) = Math.DivRem(i, 6);
            // The columns are centred on x = 0, from -10.5 to 10.5. The z repeats the formula of
            // the soil ridges above, so change both together or the crops leave their ridges. Row
            // 2, column 1 lands at x = -6.3, z = 6.4.
            var place = new Vector3(4.2f * (column - 2.5f), 3.4f, 5.2f * row - 4);
            // There are four rows but three crops, so row 3 gets the first crop again. Each is
            // modelled around the origin; the three leaves of the last one fan out at -28, 0 and
            // 28 degrees.
            var crop = (row % 3) switch
            {
                0 => Shape.Ball(1.8f, 1.6f, 1.7f, segments: 12).Wobble(0.2f, i).Paint(Pea),
                1 => Shape.Ball(1.9f, 1.4f, 1.8f, segments: 12).Paint(Tangerine)
                    .Add(Shape.Ball(0.5f, 0.8f, 0.5f, segments: 8).Paint(DarkLeaf)
                    .Move(0, 1.6f, 0)),
                _ => Shape.Many(3, leaf => Shape.Ball(0.5f, 2, 0.5f, segments: 8).Turn(0, 0, 28 * (leaf - 1)).Paint(Leaf)),
            };
            // Moved only now, since an earlier move would let the turns above swing the leaves
            // around the plot's centre.
            return crop.Move(place.X, place.Y, place.Z);
        }));

    /// <summary>A red barn and three sheep behind a fence.</summary>
    public static Shape Ranch() => Plot(Grass).Add(House(Cherry, Rgb(0x8A6BC8)).Scale(1.5f).Move(6, 1, -8))
        .Add(Shape.Many(3, static i => Sheep().Turn(0, 35 * i - 40, 0).Move(11 * (i - 1), 1.4f, 4 + 3 * (i % 2))))
        .Add(Shape.Many(11, static i => Shape.Capsule(new(0, 0, 0), new(0, 4.2f, 0), 0.6f).Paint(Enamel)
            .Move(19 * Maths.Sin(16 * (i - 5)), 1, 19 * Maths.Cos(16 * (i - 5)))))
        .Add(Shape.Many(2, static rail => Shape.Sweep([.. Enumerable.Range(0, 11).Select(i =>
            new Vector3(19 * Maths.Sin(16 * (i - 5)), 2.6f + 1.7f * rail, 19 * Maths.Cos(16 * (i - 5))))], _ => 0.4f)
                .Paint(Enamel)));

    /// <summary>Apple trees and a basket.</summary>
    public static Shape Orchard() => Plot(Grass).Add(Shape.Many(5, static i => AppleTree(i)
        .Move(i switch { 0 => -12, 1 => 1, 2 => 13, 3 => -7, _ => 9 }, 1, i < 3 ? -8 : 5)))
        .Add(Shape.Lathe(20, (0, 0), (2.4f, 0, 0.3f), (3.2f, 3.4f, 0.3f), (0, 3)).Paint(Grain).Move(1, 1, 13))
        .Add(Shape.Many(5, static i => Shape.Ball(1.1f, 1.1f, 1.1f, segments: 10).Paint(Cherry)
            .Move(1 + 1.4f * Maths.Cos(72 * i), 4.6f, 13 + 1.4f * Maths.Sin(72 * i))));

    /// <summary>
    /// A profile spun around the y axis: 22 at its widest, which makes the 44 across, with a flat
    /// top at 1.4. It is the same profile as the land in Dioramas, so the two sets match in size.
    /// </summary>
    static Shape Plot(Color land) =>
        Shape.Lathe(48, (0, -3), (19, -3, 1.5f), (22, 0, 1.5f), (21, 1.4f, 1), (0, 1.4f)).Paint(land);

    /// <summary>
    /// The cosine of six times the angle changes sign twelve times around, which gives six stripes
    /// of the colour and six white ones, 30 degrees each. The canopy is painted before it is added,
    /// so the pole and the table keep their own white.
    /// </summary>
    static Shape Parasol(Color color) => Shape.Capsule(new(0, 0, 0), new(0, 10, 0), 0.35f).Paint(Enamel)
        .Add(Shape.Cylinder(2.8f, 0.7f).Move(0, 3.6f, 0).Paint(Enamel))
        .Add(Shape.Lathe(12, (5, 8, 0.3f), (0, 11.4f))
            .Paint(point => Maths.Cos(6 * Maths.Atan2(point.Z, point.X)) > 0 ? color : Enamel));

    /// <summary>
    /// Looks towards +x. The legs take the four corners from i: i = 2 stands at x = -1.4, z = -1.
    /// They reach up to y = 2, into the body, whose underside is at about 1.3.
    /// </summary>
    static Shape Sheep() => Shape.Ball(3, 2.3f, 2.1f, segments: 14).Wobble(0.35f, 4).Paint(Enamel).Move(0, 3.6f, 0)
        .Add(Shape.Ball(1.3f, 1.5f, 1.2f, segments: 12).Paint(Cocoa).Move(2.9f, 4.8f, 0.4f))
        .Add(Shape.Ball(1.1f, 0.8f, 1.1f, segments: 10).Paint(Enamel).Move(2.6f, 6.2f, 0.3f))
        .Add(Shape.Many(4, static i => Shape.Capsule(new(0, 0, 0), new(0, 2, 0), 0.5f).Paint(Cocoa)
            .Move(i < 2 ? 1.4f : -1.4f, 0, i % 2 * 2 - 1)));

    /// <summary>
    /// The crown is moved before it is painted, because its shade goes by the final height: darkest
    /// at y = 5, lightest at 14. The apples all have a positive z, on the side that faces the
    /// viewer. The seed shapes the crown and shifts the apples sideways, but leaves their heights
    /// alone.
    /// </summary>
    static Shape AppleTree(int seed) => Shape.Capsule(new(0, 0, 0), new(0, 6, 0), 1.1f, 0.8f).Paint(Wood)
        .Add(Shape.Ball(5, 4.6f, 4.8f, segments: 24).Wobble(0.12f, seed).Move(0, 9.6f, 0)
            .Paint(point => Color.Lerp(DarkLeaf, Pea, (point.Y - 5) / 9)))
        .Add(Shape.Many(7, i => Shape.Ball(0.95f, 0.95f, 0.95f, segments: 10).Paint(Cherry)
            .Move(4.4f * Maths.Cos(52 * i + 20 * seed) * (i % 2 == 0 ? 0.9f : 0.6f), 9 + 3 * Maths.Sin(100 * i),
                4.3f - 0.4f * (i % 3))));
}
