/*
 * Models pans, pots, bowls, trays, boards and the like as Tool values whose shapes are given as
 * functions; many take a second function for linings, knobs or other details with colours of their
 * own. Related vessels share helpers: PotOf and BowlOf turn a radius and a height into a whole
 * tool, while PanNeck and PanHandle build the two halves of a pan's handle. Where a Hollow is set,
 * it restates in plain numbers the inside that the profile draws, so a change to one needs the
 * same change to the other.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// What food lies in or on. Each stands on y = 0 around the origin; a long handle points at the player (+z).
public static partial class Tools
{
    /// <summary>
    /// Neck and handle get the same pair, 10.7 and 2.1, so that they meet. Grip follows from it: y
    /// is 2.1 + 1.3 = 3.4, and z is 0.3 beyond 10.7 + 7. The lining begins at (10, 2.45), where the
    /// body's profile ends; moving only one of them opens a gap below the rim.
    /// </summary>
    public static readonly Tool Pan = new("pan", Palette.Pan,
        () => Shape.Lathe((0, 0), (9.3f, 0, 1), (10.9f, 2.7f, 0.4f), (10.2f, 2.85f, 0.3f), (10, 2.45f)).Add(PanNeck(10.7f, 2.1f)),
        () => Shape.Lathe(Detail.Around(10.9f), (10, 2.45f, 0, PanInside.Lighter(0.08f)), (8.9f, 0.5f, 0.9f),
            (5, 0.5f, 0, PanInside), (0, 0.5f)))
    { Handle = () => PanHandle(10.7f, 2.1f), Grip = new(0, 3.4f, 18), Hollow = new(Floor: 0.5f, FloorRadius: 8.8f, Rim: 2.7f, RimRadius: 10.1f) };

    /// <summary>
    /// One profile runs up the outside, over the rim and down to the floor at 0.6, so there is no
    /// separate lining to keep aligned. Hollow takes its numbers in the order that Pan names them:
    /// floor height, floor radius, rim height, rim radius.
    /// </summary>
    public static readonly Tool Wok = new("wok", Iron,
        () => Shape.Lathe((0, 0), (8.5f, 0, 5), (12.6f, 5.6f, 0.4f), (11.9f, 5.8f, 0.3f),
            (8.1f, 0.6f, 5, PanInside.Lighter(0.6f)), (0, 0.6f))
            .Add(PanNeck(12.1f, 4.8f)))
    { Handle = () => PanHandle(12.1f, 4.8f), Grip = new(0, 6.1f, 19.4f), Hollow = new(0.6f, 6, 5.6f, 11.8f) };

    public static readonly Tool CrepePan = new("crepe pan", Iron,
        () => Shape.Lathe((0, 0), (11, 0, 0.5f), (11.5f, 1.1f, 0.3f), (10.9f, 1.2f, 0.2f), (10.5f, 0.5f, 0.3f), (0, 0.5f))
            .Add(PanNeck(11.4f, 0.8f)))
    { Handle = () => PanHandle(11.4f, 0.8f), Grip = new(0, 2.1f, 18.7f), Hollow = new(0.5f, 10.4f, 1.1f, 10.9f) };

    /// <summary>
    /// The colour needs its class name here, because a bare Pot inside Tools means this tool.
    /// </summary>
    public static readonly Tool Pot = PotOf("pot", Palette.Pot, 9.6f, 8.5f);
    public static readonly Tool StockPot = PotOf("stock pot", SteelShade, 9.2f, 14);
    public static readonly Tool Casserole = PotOf("casserole", Sunshine, 11, 5.5f);

    /// <summary>A wide, deep one that takes several strainers.</summary>
    public static readonly Tool RamenPot = PotOf("ramen pot", Palette.Pot, 13.5f, 16.5f);

    /// <summary>
    /// The radius of 10.3 just covers the rim of Pot, which reaches 9.6 + 0.6 = 10.2. The knob
    /// sinks 0.1 into the top at 2.5, which hides its open underside.
    /// </summary>
    public static readonly Tool Lid = new("lid", Palette.Pot,
        () => Shape.Lathe((0, 0), (10.3f, 0, 0.25f), (10.3f, 0.6f, 0.25f), (9, 0.7f, 0.3f), (6, 2.4f, 6), (0, 2.5f)),
        () => Knob().Move(0, 2.4f, 0));

    public static readonly Tool Cloche = new("cloche", Steel,
        () => Shape.Lathe((0, 0), (11.4f, 0, 0.25f), (11.4f, 0.6f, 0.25f), (10.6f, 0.6f, 0.2f), (10.2f, 9, 12), (0, 9.4f)),
        () => Knob().Paint(Brass).Move(0, 9.2f, 0));

    public static readonly Tool Bowl = BowlOf("bowl", Palette.Bowl, 10, 8);
    public static readonly Tool SmallBowl = BowlOf("small bowl", Rose, 4.6f, 3.8f);

    /// <summary>
    /// The copy keeps the bowl's body and Hollow and replaces only Plain. The holes are dark discs,
    /// not openings: they lie at 0.86, just over the floor's 0.85, and spread to 4.6, within the
    /// floor radius of 5.
    /// </summary>
    public static readonly Tool Colander = BowlOf("colander", Lilac, 10, 6.5f) with
    {
        Plain = () =>
            Shape.Many(36, i => Shape.Cylinder(0.34f, 0.05f, 0, 6).Move(Shape.Spread(i, 36, 4.6f) + new Vector3(0, 0.86f, 0)))
            .Paint(Burner).Add(PotEars(9.8f, 5.6f)),
    };

    /// <summary>
    /// The coloured band is squashed to half its height and lies half sunk in the sloping rim,
    /// which at radius 10.3 is about 1.54 high.
    /// </summary>
    public static readonly Tool Plate = new("plate", Sky,
        () => Shape.Torus(10.3f, 0.22f).Scale(1, 0.5f, 1).Move(0, 1.5f, 0),
        () => Shape.Lathe((0, 0, 0, Enamel), (7.5f, 0, 0.6f), (11.5f, 1.4f, 0.25f), (11.3f, 1.8f, 0.25f), (8.6f, 1.1f, 0.5f),
            (7.6f, 0.5f, 0.6f, Hob), (5, 0.5f, 0, Enamel), (0, 0.5f)))
    { Hollow = new(0.5f, 7.6f, 1.6f, 11) };

    /// <summary>
    /// The stripes follow the wall, which widens by 0.4 over 6.4: each is 1.3 higher than the last
    /// and so 0.08 further out.
    /// </summary>
    public static readonly Tool Cup = new("cup", Sunshine,
        () => Shape.Lathe((0, 0), (3, 0, 0.8f), (3.4f, 6.4f, 0.2f), (2.95f, 6.4f, 0.2f), (2.6f, 0.5f, 0.6f), (0, 0.5f))
            .Add(Shape.Sweep([new(-3.3f, 5.1f, 0), new(-5.2f, 4.8f, 0), new(-5, 2.4f, 0), new(-3.1f, 1.6f, 0)], 0.42f)),
        () => Shape.Many(3,
            i => Shape.Capsule(new(-0.6f, 2 + 1.3f * i, 3.08f + 0.08f * i), new(0.6f, 2 + 1.3f * i, 3.08f + 0.08f * i), 0.13f))
            .Paint(Enamel))
    { Hollow = new(0.5f, 2.6f, 6.3f, 2.95f) };

    /// <summary>
    /// Tray and coloured edge are both round profiles that go through TrayForm; bending only one
    /// would part them.
    /// </summary>
    public static readonly Tool Tray = new("tray", SteelShade.Lighter(0.3f),
        () => Shape.Lathe(72, (0, 0), (9.3f, 0, 0.5f), (9.8f, 2.2f), (10.4f, 2.3f, 0.2f), (10.2f, 2.7f, 0.2f),
            (9.4f, 2.6f, 0.2f), (8.9f, 0.4f, 0.5f), (0, 0.4f))
            .Deform(TrayForm),
        () => Shape.Lathe(72, (10, 2.2f, 0, Sky.Darker(0.12f)), (10.55f, 2.2f, 0.2f), (10.5f, 2.85f, 0.25f), (9.35f, 2.7f))
            .Deform(TrayForm));

    /// <summary>18 × 18, with a wire rack whose top is at y = 1.5.</summary>
    public static readonly Tool DrainingTray = new("draining tray", SteelShade.Lighter(0.3f),
        () => Shape.Lathe(56, (0, 0), (8.1f, 0, 0.5f), (8.5f, 1.7f), (9, 1.8f, 0.2f), (8.8f, 2.2f, 0.2f), (8.2f, 2.1f, 0.2f),
            (7.8f, 0.4f, 0.5f), (0, 0.4f)).Deform(Shape.Squared),
        () => Shape.Many(9, i => Shape.Capsule(new(-7.9f, 1.3f, 1.8f * (i - 4)), new(7.9f, 1.3f, 1.8f * (i - 4)), 0.17f))
            .Add(Shape.Capsule(new(5, 1.05f, -7.9f), new(5, 1.05f, 7.9f), 0.2f).AndMirrored()).Paint(Steel));

    /// <summary>
    /// The slats shorten towards the sides to fit the round wall: 17 in the middle, then 15.9 and
    /// 12.6. Their top, 1.1 + 0.2, is the Hollow's floor of 1.3.
    /// </summary>
    public static readonly Tool Steamer = new("steamer", Wood,
        () => Shape.Lathe((0, 0), (10, 0, 0.3f), (10, 6, 0.3f), (9.1f, 6, 0.3f), (9.1f, 1), (0, 1)),
        () => Shape.Many(2, i => Shape.Torus(10, 0.4f).Move(0, 1 + 4 * i, 0))
            .Add(Shape.Many(5, i => Shape.Box(1.6f, 0.4f, 17 - 1.1f * (i - 2) * (i - 2)).Move(3 * (i - 2), 1.1f, 0)))
            .Paint(Grain))
    { Hollow = new(1.3f, 9.1f, 6, 9.1f) };

    /// <summary>
    /// 40 × 22 with its top at y = 1, and a groove for juice. Darker than other wood, so that pale food stands out on it.
    /// </summary>
    public static readonly Tool Board = new("board", Color.Lerp(Wood, Cocoa, 0.42f),
        () => Shape.Extrude(Outline.Rectangle(40, 22, 3), 1, 0.4f).Move(0, 0.5f, 0)
            .Add(Groove(37.6f, 19.6f, 0.5f, 0).Paint(Color.White.Darker(0.42f)))
            .Add(Groove(37.1f, 19.1f, 0.12f, 0.004f).Paint(Color.White.Lighter(1).Darker(0.12f))))
    { Pattern = Patterns.GluedWood };

    /// <summary>The checked cloth under the utensils; it is too thin to lift them.</summary>
    public static readonly Tool Cloth = new("cloth", Mint.Lighter(0.3f),
        () => Shape.Extrude(Outline.Rectangle(42, 28, 1.6f), 0.16f, 0.06f).Map(point => new Vector2(point.X / 3.5f, point.Z / 4)))
    { Pattern = Patterns.Gingham };

    /// <summary>
    /// Stretches along x after squaring, so that Squared still gets a round profile.
    /// </summary>
    static Vector3 TrayForm(Vector3 point) => Shape.Squared(point) * new Vector3(1.4f, 1, 1);

    /// <summary>A line along a board's edge, on its top.</summary>
    static Shape Groove(float width, float depth, float line, float lift)
    {
        const float Corner = 1.95f;
        var outer = Outline.Round(Outline.Rectangle(width, depth, Corner), closed: true);
        // Taking the line's width off the corner radius keeps the line equally wide around the
        // corners. The line must be thinner than Corner, and both outlines need equally many
        // points, as one index serves both.
        var inner = Outline.Round(Outline.Rectangle(width - 2 * line, depth - 2 * line, Corner - line), closed: true);
        return Shape.Surface(outer.Count, 1, (u, v) =>
        {
            // At u = 1 the remainder leads back to point 0 and closes the ring. Rounding keeps a
            // product just under a whole number from picking the point before.
            int i = (int)MathF.Round(u * outer.Count) % outer.Count;
            var place = Vector2.Lerp(outer[i].Place, inner[i].Place, v);
            // The board's top is at y = 1, so 1.012 keeps the line clear of it. The board's
            // second, thinner line runs within the first and needs its lift of 0.004 to lie above
            // it.
            return new(place.X, 1.012f + lift, place.Y);
        });
    }

    /// <summary>
    /// The lining starts at the very point where the outside ends, 0.55 within the radius and 0.6
    /// below the top. Wall is the width of the lip, from radius − 0.5 to radius + 0.6. For Pot, 9.6
    /// by 8.5, the opening is 9.1 and the floor 8.8 in radius.
    /// </summary>
    static Tool PotOf(string name, Color paint, float radius, float height) => new(name, paint,
        () => Shape.Lathe(
            (0, 0), (radius - 0.3f, 0, 1.2f), (radius, height - 0.7f), (radius + 0.6f, height - 0.6f, 0.24f),
            (radius + 0.5f, height, 0.24f), (radius - 0.5f, height, 0.24f), (radius - 0.55f, height - 0.6f)),
        () => Shape.Lathe(Detail.Around(radius + 0.55f), (radius - 0.55f, height - 0.6f, 0, Hob), (radius - 0.8f, 0.5f, 1),
            (0, 0.5f))
            .Add(PotEars(radius, height - 2)))
    { Hollow = new(0.5f, radius - 0.8f, height, radius - 0.5f) { Wall = 1.1f } };

    /// <summary>
    /// The floor's heights, 0.85 and 0.9, do not scale with the bowl. The inner wall's bend at 0.26
    /// of the height must stay above them: the small bowl, 3.8 high, has it at 0.99.
    /// </summary>
    static Tool BowlOf(string name, Color paint, float radius, float height)
    {
        // Bigger bowls get thicker walls: 0.75 at radius 10, about 0.51 at 4.6.
        var wall = 0.3f + radius * 0.045f;
        return new Tool(name, paint, () => Shape.Lathe(
            (0, 0), (radius * 0.55f, 0, 0.2f), (radius * 0.55f, 0.5f), (radius * 0.94f, height * 0.16f, radius * 0.5f),
            (radius, height, 0.35f), (radius - wall, height, 0.35f), (radius * 0.87f, height * 0.26f, radius * 0.5f, Hob),
            (radius * 0.5f, 0.9f, 0.7f), (0, 0.85f, 0, Color.White)))
        { Hollow = new(0.9f, radius * 0.5f, height, radius - wall) { IsRounded = true, Wall = wall } };
    }

    /// <summary>
    /// Both ends of the loop lie at x = radius, so pass the wall's radius at that height; mirroring
    /// gives the other ear.
    /// </summary>
    static Shape PotEars(float radius, float height) =>
        Shape.Sweep([new(0, 0, -2.2f), new(2.2f, 0.3f, -1.9f), new(2.8f, 0.3f, 0), new(2.2f, 0.3f, 1.9f), new(0, 0, 2.2f)], 0.58f)
            .Paint(EggCream).Move(radius, height, 0).AndMirrored();

    /// <summary>
    /// Ends at z + 3.6 and y + 1, just short of where PanHandle starts, so both need the same
    /// arguments.
    /// </summary>
    static Shape PanNeck(float z, float y) =>
        Shape.Sweep([new(0, y, z), new(0, y + 0.6f, z + 1.8f), new(0, y + 1, z + 3.6f)], _ => 0.8f, flatness: 0.65f, steps: 3);

    /// <summary>
    /// Swells from 1 to 1.35 about four fifths of the way along, then narrows slightly to 1.32 at
    /// the end.
    /// </summary>
    static Shape PanHandle(float z, float y) => Shape.Sweep(
            [new(0, y + 1, z + 3.8f), new(0, y + 1.3f, z + 7), new(0, y + 1.4f, z + 11)],
            along => 1 + 0.35f * MathF.Sin(along * 2),
            flatness: 0.68f)
        .Paint(KnifeGrip);

    /// <summary>
    /// The profile starts at radius 0.7 instead of the axis, which leaves the bottom open; sink it
    /// a little into what carries it.
    /// </summary>
    static Shape Knob() =>
        Shape.Lathe((0.7f, 0, 0, EggCream), (0.6f, 0.8f, 0.3f), (1.7f, 1.2f, 0.5f), (1.3f, 2.2f, 0.6f), (0, 2.3f));
}
