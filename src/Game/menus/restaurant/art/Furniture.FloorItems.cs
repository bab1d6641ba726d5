/*
 * Builds the decorations of the floor out of simple solids, one method for each piece. A piece
 * stands on height 0 around the origin and shows its front to +z. The order of calls matters
 * throughout: Paint, Turn, Scale and Move act on what has been joined so far, so a part gets its
 * own colour and place before Add, and whatever follows the last Add concerns the whole piece.
 * Colour rules that look at a point therefore use the coordinates from before any later Move.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

// What decorates the floor. The fountain and the piano take two cells: they reach from their own along -x.
static partial class Furniture
{
    /// <summary>
    /// The profile goes up the outside to the rim at 4.6 and down again to the earth at 4, so
    /// plants must start at about that height. Earth is coloured by height and radius together: the
    /// radius alone would colour the underside too, the height alone the rim.
    /// </summary>
    static Shape Pot(Color color) => Shape.Lathe((0, 0), (2, 0, 0.4f), (2.7f, 3.4f, 0.3f), (3.1f, 3.5f, 0.2f),
        (3.1f, 4.6f, 0.3f), (2.5f, 4.5f), (2.4f, 4), (0, 4))
        .Paint(point => point.Y > 3.9f && new Vector2(point.X, point.Z).Length() < 2.5f ? Cocoa : color);

    /// <summary>
    /// Across a leaf runs u, along it v. The width follows a sine that reaches zero at v = 1, which
    /// makes the tip pointed. The height first rises, to about 1.3 at v = 0.5, then the square wins
    /// and the tip hangs at about -2.1. Eight leaves at 45 degrees fill the circle; the odd ones
    /// are paler and sit 0.4 lower, so that neighbours do not merge.
    /// </summary>
    static Shape Palm() => Pot(Coral).Add(Shape.Sweep([new(0, 4, 0), new(0.5f, 7, 0.2f), new(0.2f, 10.5f, 0)], 0.6f).Paint(Grain))
        .Add(Shape.Many(8, i => Shape.Surface(2, 8, static (u, v) =>
            new(1.5f * (u - 0.5f) * MathF.Sin(MathF.PI * (0.1f + 0.9f * v)),
                2.2f * MathF.Sin(2.6f * v) - 3.2f * v * v, 4.6f * v))
            .Paint(i % 2 == 0 ? DarkLeaf : Pea).Turn(0, 45 * i, 0).Move(0.2f, 10.3f - i % 2 * 0.4f, 0)))
        .Add(Shape.Ball(0.8f).Move(0.8f, 9.8f, 0).Around(3).Paint(Cocoa));

    /// <summary>
    /// Six flowers in two rows of three. The stems start at 3, below the top of the earth at 3.45,
    /// so their ends stay hidden.
    /// </summary>
    public static Shape Tulips() => Shape.Box(8.4f, 3.2f, 5, 0.6f).Paint(Trim).Move(0, 1.6f, 0)
        .Add(Shape.Box(7.2f, 0.5f, 3.8f, 0.2f).Paint(Cocoa).Move(0, 3.2f, 0))
        .Add(Shape.Many(6, i =>
        {
            // The remainder gives the column, i < 3 the back row. The front row is 1.5 shorter, so
            // the flowers behind it can be seen. For i = 1 this gives x 0, z -0.9 and height 8.7,
            // for i = 5 x 2.5, z 1 and height 7.2.
            var (x, z, height) = (2.5f * (i % 3 - 1), i < 3 ? -0.9f : 1, 8.2f - (i < 3 ? 0 : 1.5f) + 0.5f * (i % 2));
            // Chosen by column, so two flowers standing one behind the other have the same colour.
            Color color = (i % 3) switch { 0 => Cherry, 1 => Sunshine, _ => Lilac };
            // The bloom is modelled around its own foot and moved to the end of the stem last, so
            // a change of height carries the petals along.
            return Shape.Capsule(new(x, 3, z), new(x, height, z), 0.2f).Paint(DarkLeaf)
                .Add(Shape.Ball(0.35f, 1.8f, 0.8f).Turn(0, 0, 24).Paint(Leaf).Move(x - 0.7f, 4.6f, z))
                .Add(Shape.Ball(0.85f, 1.25f, 0.85f).Move(0, 0.6f, 0)
                    .Add(Shape.Capsule(new(0.55f, 0.8f, 0), new(0.5f, 1.9f, 0), 0.35f, 0.1f).Around(4)).Paint(color)
                    .Move(x, height, z));
        }));

    /// <summary>
    /// The shade has a Coral band below 10.6 and another above 13.5, with Butter between them. The
    /// ten beads of the fringe hang at radius 3.2, just inside its lower edge of 3.4.
    /// </summary>
    static Shape FloorLamp() => Shape.Lathe((0, 0), (2.6f, 0, 0.3f), (2.3f, 0.8f, 0.3f), (0.4f, 1.2f, 0.2f), (0.35f, 11), (0, 11))
        .Paint(Brass)
        .Add(Shape.Lathe((0, 10), (3.4f, 10), (2.2f, 14, 0.2f), (0, 14))
            .Paint(static point => point.Y is < 10.6f or > 13.5f ? Coral : Butter))
        .Add(Shape.Ball(0.35f).Move(3.2f, 9.7f, 0).Around(10).Paint(Coral));

    /// <summary>
    /// The front board with its writing is put together upright around its own middle, then tilted
    /// and lifted as one. The back board is added only after that, with the opposite tilt; added
    /// earlier it would lean along with the front. The four lines of writing are 3.6 and 2.6 wide
    /// in turn.
    /// </summary>
    static Shape Signboard() => Shape.Box(6.4f, 8.6f, 0.9f, 0.4f).Paint(Wood)
        .Add(Shape.Box(5.2f, 7.2f, 1.1f, 0.3f).Paint(Rgb(0x4F7F74)))
        .Add(Shape.Many(4, i => Shape.Box(3.6f - i % 2, 0.35f, 0.2f, 0.1f).Move(0, 1.9f - 1.35f * i, 0.6f)).Paint(Enamel))
        .Add(Shape.Extrude(Outline.Star(5, 0.9f, 0.45f, 0.1f), 0.3f).Turn(90, 0, 0).Paint(Sunshine).Move(0, 3.05f, 0.6f))
        .Turn(-12, 0, 0).Move(0, 4.5f, 1.1f)
        .Add(Shape.Box(6.2f, 8.4f, 0.7f, 0.3f).Paint(Grain).Turn(12, 0, 0).Move(0, 4.4f, -1.1f));

    /// <summary>
    /// The water is shaded before it is moved, so its height runs from -3.1 to 3.1 and it darkens
    /// towards the bottom. The fish sit at z 2.4, on the front face of the water, because inside
    /// the solid block they would be hidden. The last Paint of a fish goes over its eye too and
    /// must hand back Text there. The middle fish is mirrored by a scale of -1 and swims the other
    /// way.
    /// </summary>
    static Shape Aquarium() => Shape.Box(8.6f, 3.6f, 5.4f, 0.5f).Paint(Cupboard).Move(0, 1.8f, 0)
        .Add(Shape.Box(8.8f, 0.7f, 5.6f, 0.3f).Paint(Trim).Move(0, 10.2f, 0))
        .Add(Shape.Box(8, 6.2f, 4.8f, 0.5f).Paint(static point => Water.Darker(0.05f - 0.03f * point.Y)).Move(0, 6.8f, 0))
        .Add(Shape.Many(3, i => Shape.Ball(1.1f, 0.75f, 0.3f).Add(Shape.Ball(0.6f, 0.8f, 0.2f).Move(-1.3f, 0, 0))
            .Add(Shape.Ball(0.16f).Paint(Text).Move(0.55f, 0.2f, 0.25f))
            .Paint(static (point, color) => color == Text ? Text : Tangerine).Scale(i == 1 ? -1 : 1, 1, 1)
            .Move(2.3f * (i - 1), 5.6f + 1.2f * (i % 2) + 0.6f * i, 2.4f)))
        .Add(Shape.Sweep([new(-3.2f, 3.9f, 2.3f), new(-2.9f, 5.4f, 2.4f), new(-3.3f, 7, 2.4f)], 0.3f).Paint(DarkLeaf))
        .Add(Shape.Sweep([new(3.3f, 3.9f, 2.3f), new(3, 5, 2.4f), new(3.4f, 6, 2.4f)], 0.3f).Paint(Pea));

    /// <summary>
    /// The outline is drawn lying down with negative values: the quarter turn about x makes heights
    /// of them, so -12.6 becomes the top at 12.6. The tube is added after the turn and is already
    /// given upright. Its bands are one unit high and every third is Sunshine: at height 4 the sum
    /// is 24, which 3 divides, at 5 it is 25.
    /// </summary>
    static Shape Jukebox() => Shape.Extrude([new(-3.6f, 0, 0.3f), new(-3.6f, -8, 0.2f), new(-3, -11, 2), new(0, -12.6f, 2.4f),
        new(3, -11, 2), new(3.6f, -8, 0.2f), new(3.6f, 0, 0.3f)], 4.4f)
        .Turn(90, 0, 0).Paint(Cherry).Add(Shape.Sweep([new(-2.9f, 1, 2.3f), new(-2.9f, 8, 2.3f), new(-2, 10.6f, 2.3f),
            new(0, 11.4f, 2.3f), new(2, 10.6f, 2.3f), new(2.9f, 8, 2.3f), new(2.9f, 1, 2.3f)], 0.5f)
            .Paint(static point => (int)(point.Y + 20) % 3 == 0 ? Sunshine : Tangerine))
        .Add(Shape.Ball(2, 1.8f, 0.4f).Paint(Sky).Move(0, 8.4f, 2.2f))
        .Add(Shape.Cylinder(1.4f, 0.3f, 0.1f).Turn(90, 0, 0).Paint(Text).Move(0, 8.4f, 2.4f))
        .Add(Shape.Ball(0.5f, 0.5f, 0.3f).Paint(Coral).Move(0, 8.4f, 2.8f))
        .Add(Shape.Many(4, i => Shape.Box(4.4f, 0.5f, 0.4f, 0.15f).Move(0, 1.4f + 1.1f * i, 2.4f)).Paint(Brass));

    /// <summary>
    /// The basin is painted while it is still round, since the test for water needs a true radius,
    /// and then stretched to twice its width. The column and the six jets come after the stretching
    /// and so stay round. Each jet ends at 2.2, just over the water at 2. The last Move shifts
    /// everything by half a cell, so that the middle lies on the border of the two cells.
    /// </summary>
    static Shape Fountain() => Shape.Lathe((0, 0), (4.4f, 0, 0.5f), (4.6f, 2.6f, 0.5f), (3.8f, 2.8f, 0.2f), (3.7f, 2), (0, 2))
        .Paint(static point => point.Y < 2.2f && new Vector2(point.X, point.Z).Length() < 3.8f ? Water : Steel)
        .Scale(2.05f, 1, 1).Add(Shape.Lathe((0, 1.8f), (1, 1.8f, 0.2f), (0.6f, 4, 0.3f), (2.6f, 5.2f, 0.3f), (2.3f, 5.6f, 0.1f),
            (0, 5.2f)).Paint(static point => point.Y > 5 && new Vector2(point.X, point.Z).Length() < 2.2f ? Water : SteelShade))
        .Add(Shape.Sweep([new(0, 5.2f, 0), new(0.5f, 8, 0), new(1.6f, 8, 0), new(2.4f, 5.6f, 0), new(3.2f, 2.2f, 0)], 0.28f)
            .Around(6).Paint(Glass))
        .Add(Shape.Ball(0.7f, 1, 0.7f).Paint(Brass).Move(0, 8.2f, 0)).Move(-5, 0, 0);

    /// <summary>
    /// Built around the origin and shifted by half a cell at the very end, like the fountain: the
    /// body, 15.6 wide, then reaches from -12.8 to 2.8. The nine dark keys are centred by i - 4 and
    /// lie from -5.8 to 5.8.
    /// </summary>
    static Shape Piano() => Shape.Box(15.6f, 9.4f, 3.4f, 0.6f).Paint(Rgb(0x6D5BB8)).Move(0, 4.7f, -2.6f)
        .Add(Shape.Box(15.2f, 1.4f, 4.2f, 0.4f).Paint(Rgb(0x6D5BB8)).Move(0, 4.6f, 0.8f))
        .Add(Shape.Box(13.4f, 0.5f, 2.2f, 0.15f).Paint(Enamel).Move(0, 5.5f, 1.3f))
        .Add(Shape.Many(9, i => Shape.Box(0.6f, 0.5f, 1.2f, 0.1f).Move(1.45f * (i - 4), 5.9f, 0.9f)).Paint(Text))
        .Add(Shape.Many(2, i => Shape.Box(1.2f, 4.2f, 1.2f, 0.3f).Move(i == 0 ? 6.8f : -6.8f, 2.1f, 2)).Paint(Rgb(0x5A4AA0)))
        .Add(Shape.Box(5, 3, 0.4f, 0.2f).Turn(-10, 0, 0).Paint(Enamel).Move(0, 8.2f, -0.5f))
        .Add(Shape.Ball(0.5f, 0.4f, 0.2f).Move(-1, 8, -0.1f).Add(Shape.Ball(0.5f, 0.4f, 0.2f).Move(1, 8.6f, -0.2f)).Paint(Text))
        .Add(Shape.Lathe((0, 9.4f), (1, 9.4f, 0.2f), (0.7f, 11.2f, 0.2f), (0, 11.2f)).Paint(Sky).Move(5.6f, 0, -2.6f))
        .Add(Shape.Ball(1.2f).Paint(Rose).Move(5.6f, 12, -2.6f)).Move(-5, 0, 0);

    /// <summary>
    /// The case is one solid box. Dark panels on its front pass for the hollows between the
    /// shelves, and the books stand out from these panels.
    /// </summary>
    static Shape Bookcase() => Shape.Box(8.8f, 13, 3.6f, 0.5f).Paint(Wood).Move(0, 6.5f, -2)
        .Add(Shape.Many(3, i => Shape.Box(7.6f, 3.3f, 0.5f, 0.2f).Move(0, 2.6f + 3.9f * i, -0.3f)).Paint(Cocoa))
        .Add(Shape.Many(18, i =>
        {
            // Six books to a shelf: book 7 is the second one on the second shelf.
            var (shelf, place) = (i / 6, i % 6);
            // Steps of five through six colours meet each of them once on a shelf: places 0, 1 and
            // 2 take entries 0, 5 and 4.
            Color[] colors = [Cherry, Sky, Sunshine, Mint, Lilac, Tangerine];
            float height = 2.3f + 0.7f * Shape.Jitter(i, 1);
            // Half the height is added to the place, so the foot stays on the shelf however tall
            // the book is. The last book of a shelf leans; it is turned before it is moved and so
            // tips about its own middle.
            return Shape.Box(0.95f, height, 1.6f, 0.15f).Turn(0, 0, place == 5 ? -12 : 0)
                .Move(1.15f * place - 3, 1.1f + 3.9f * shelf + height / 2, 0.2f).Paint(colors[i * 5 % 6]);
        }));

    /// <summary>
    /// The coat is turned on the lathe and flattened to 0.6 of its depth before it is moved to its
    /// hook. The hat hangs on the opposite side, with its ribbon as a separate ring.
    /// </summary>
    static Shape CoatStand() => Shape.Lathe((0, 0), (2.8f, 0, 0.3f), (0.6f, 0.9f, 0.3f), (0.5f, 13, 0.3f), (0, 13.6f))
        .Paint(Grain)
        .Add(Shape.Sweep([new(0.3f, 11.6f, 0), new(1.8f, 11.4f, 0), new(2.4f, 12.6f, 0)], 0.3f).Around(4).Paint(Grain))
        .Add(Shape.Lathe((0, 4.6f), (2.3f, 4.6f, 0.4f), (1.6f, 8.6f, 0.6f), (0.8f, 11.2f, 0.4f), (0, 11.2f)).Scale(1, 1, 0.6f)
            .Paint(Coral).Move(2, 0, 0.3f))
        .Add(Shape.Lathe((0, 12.6f), (2.2f, 12.5f, 0.2f), (1.3f, 13, 0.2f), (1.1f, 14.6f, 0.5f), (0, 14.7f)).Paint(KnifeGrip)
            .Move(-2.2f, 0, 0)).Add(Shape.Torus(1.3f, 0.25f).Paint(Sunshine).Move(-2.2f, 13.2f, 0));

    /// <summary>
    /// The rings are turned upright to serve as wheels, and mirroring gives the second one. The
    /// awning is six long balls side by side, 1.55 apart, at the height of 13 where the two poles
    /// end.
    /// </summary>
    static Shape IceCreamCart() => Shape.Box(8, 4.6f, 5, 0.7f).Paint(Rose.Lighter(0.35f)).Move(0, 4, 0)
        .Add(Shape.Torus(1.7f, 0.5f).Turn(90, 0, 0).Move(2.4f, 2, 2.7f).AndMirrored().Paint(Brass))
        .Add(Shape.Box(8.4f, 0.7f, 5.4f, 0.3f).Paint(Enamel).Move(0, 6.5f, 0))
        .Add(Shape.Capsule(new(-3.4f, 6, 0), new(-3.4f, 13, 0), 0.3f).AndMirrored().Paint(Trim))
        .Add(Shape.Many(6, i => Shape.Ball(1, 1.1f, 3.2f).Move(1.55f * i - 3.9f, 13, 0).Paint(i % 2 == 0 ? Coral : Enamel)))
        .Add(Shape.Many(3, i => Shape.Ball(1.15f).Paint(i switch { 0 => Mint, 1 => Butter, _ => Rose })
            .Move(2.2f * (i - 1), 7.4f, 0.6f)));

    /// <summary>
    /// The ribs depend on the angle around the axis, so the body is deformed before it is lifted
    /// and before the arms join it. It reaches from 3.4 to 12.6: the foot is sunk in the earth of
    /// the pot, and the flower opens at the top.
    /// </summary>
    public static Shape Cactus() => Pot(Sky).Add(Shape.Ball(2.3f, 4.6f, 2.3f)
        .Deform(static point => point with { X = point.X * Ribs(point), Z = point.Z * Ribs(point) }).Paint(Rgb(0x5FBF7A))
        .Move(0, 8, 0))
        .Add(Shape.Sweep([new(1.6f, 7.4f, 0), new(3.4f, 7.6f, 0), new(3.6f, 10, 0)], 0.95f)
            .Add(Shape.Sweep([new(-1.6f, 8.6f, 0), new(-3.2f, 8.8f, 0), new(-3.4f, 10.8f, 0)], 0.85f)).Paint(Rgb(0x5FBF7A)))
        .Add(Shape.Ball(0.5f, 1.1f, 0.5f).Turn(0, 0, 50).Move(0.8f, 0.3f, 0).Around(6).Paint(Rose).Move(0, 12.6f, 0))
        .Add(Shape.Ball(0.5f).Paint(Sunshine).Move(0, 13, 0));

    /// <summary>
    /// Nine ribs, a whole number so that they close at the back, change the radius by 6 percent:
    /// 2.3 becomes 2.16 to 2.44.
    /// </summary>
    static float Ribs(Vector3 point) => 1 + 0.06f * MathF.Cos(9 * MathF.Atan2(point.Z, point.X));

    /// <summary>
    /// Adding 20 keeps the number positive over the whole circle, where four times the angle
    /// reaches from about -12.6 to 12.6. Without it the cast would round towards zero from both
    /// sides and make one stripe twice as wide. The cat's head is finished around its own centre
    /// and then laid on the body's edge.
    /// </summary>
    static Shape CatBasket() => Shape.Torus(3.4f, 1.2f)
        .Paint(static point => (int)(20 + 4 * MathF.Atan2(point.Z, point.X)) % 2 == 0 ? Wood : Grain).Move(0, 1.2f, 0)
        .Add(Shape.Cylinder(3, 1, 0.4f).Paint(Coral).Move(0, 0.6f, 0))
        .Add(Shape.Ball(2.6f, 1.7f, 2.4f).Paint(Tangerine).Move(-0.4f, 2.6f, -0.2f))
        .Add(Shape.Ball(1.5f, 1.25f, 1.3f).Add(Shape.Capsule(new(0.9f, 0.7f, 0), new(1.2f, 1.7f, 0), 0.45f, 0.1f).AndMirrored())
            .Paint(Tangerine)
            .Add(Shape.Ball(0.7f, 0.5f, 0.3f).Paint(Enamel).Move(0, -0.4f, 1.1f))
            .Add(Shape.Ball(0.35f, 0.1f, 0.1f).Paint(Text).Move(0.6f, 0.15f, 1.2f).AndMirrored()).Move(1.2f, 2.7f, 1.7f))
        .Add(Shape.Sweep([new(-2.6f, 2.4f, 0.4f), new(-2.2f, 2.8f, 2.2f), new(-0.4f, 2.8f, 2.8f)], 0.5f).Paint(Enamel));

    /// <summary>
    /// The colour of the sweets follows from their position, so it is the same each time. The sum
    /// is taken around the ball's centre, before the Move, and the 40 keeps it above zero; a
    /// negative remainder would fall through to Lilac.
    /// </summary>
    public static Shape GumballMachine() => Shape.Lathe((0, 0), (2.6f, 0, 0.4f), (1.9f, 1.4f, 0.3f), (1.9f, 4.4f, 0.2f),
        (2.6f, 5.4f, 0.3f), (0, 5.4f)).Paint(Cherry).Add(Shape.Ball(3.3f).Paint(Glass).Move(0, 8.2f, 0))
        .Add(Shape.Ball(0.62f).OverBall(46, new(2.95f, 2.95f, 2.95f), -0.9f)
            .Paint(static point => ((int)(40 + 1.7f * point.X + 2.3f * point.Z + 1.1f * point.Y) % 5) switch
            { 0 => Cherry, 1 => Sunshine, 2 => Sky, 3 => Mint, _ => Lilac }).Move(0, 8, 0))
        .Add(Shape.Lathe((0, 10.8f), (1.9f, 10.8f, 0.2f), (1.2f, 12.2f, 0.4f), (0, 12.4f)).Paint(Cherry))
        .Add(Shape.Ball(0.6f).Paint(Brass).Move(0, 12.8f, 0))
        .Add(Shape.Cylinder(0.9f, 0.5f, 0.1f).Turn(90, 0, 0).Paint(Brass).Move(0, 3.2f, 1.9f));

    /// <summary>
    /// Each tier is 1.1 narrower than the one below and starts 2.9 higher, at 1.4, 4.3 and 7.2. The
    /// dabs of cream on the edges number 14, 11 and 8, which keeps their spacing similar as the
    /// tiers shrink. The middle tier swaps the two colours.
    /// </summary>
    public static Shape CakeTower() => Shape.Many(3, i => Shape.Cylinder(4.2f - 1.1f * i, 2.8f, 0.4f)
        .Paint(i == 1 ? Rose.Lighter(0.3f) : Enamel).Move(0, 1.4f + 2.9f * i, 0)
        .Add(Shape.Ball(0.55f).Move(4.1f - 1.1f * i, 1.7f + 2.9f * i, 0).Around(14 - 3 * i).Paint(i == 1 ? Enamel : Rose)))
        .Add(Shape.Cylinder(4.7f, 0.7f, 0.3f).Paint(Brass).Move(0, 0.6f, 0))
        .Add(Shape.Lathe((0, 0), (2.4f, 0, 0.2f), (0.8f, 0.7f), (0, 0.7f)).Paint(Brass))
        .Add(Shape.Ball(0.9f, 1, 0.9f).Paint(Cherry).Move(1, 10.7f, 0).Around(3))
        .Add(Shape.Capsule(new(0, 10.4f, 0), new(0, 13, 0), 0.3f).Paint(Sky))
        .Add(Shape.Ball(0.35f, 0.7f, 0.35f).Paint(Sunshine).Move(0, 13.9f, 0));

    /// <summary>
    /// The horse looks towards +z. For the legs, i &lt; 2 picks the side and the remainder front or
    /// back; they lean inwards from the runners to the belly. The five tufts of the mane each step
    /// 1.15 down and 0.4 back, along the neck.
    /// </summary>
    static Shape RockingHorse() => Shape.Sweep([new(2.2f, 1.6f, -4), new(2.2f, 0.5f, 0), new(2.2f, 1.6f, 4)], 0.45f).AndMirrored()
        .Paint(Coral)
        .Add(Shape.Many(4, i => Shape.Capsule(new(i < 2 ? 2 : -2, 1, i % 2 == 0 ? 2.2f : -2.2f),
            new(i < 2 ? 1.3f : -1.3f, 5, i % 2 == 0 ? 1.8f : -1.8f), 0.65f)).Paint(Dough))
        .Add(Shape.Ball(2.1f, 2, 3.4f).Paint(Dough).Move(0, 6, 0))
        .Add(Shape.Sweep([new(0, 6.6f, 2.2f), new(0, 9.4f, 3.2f), new(0, 10.6f, 3.4f)], 1.25f).Paint(Dough))
        .Add(Shape.Ball(1.15f, 1.1f, 1.9f).Turn(24, 0, 0).Paint(Dough).Move(0, 10.4f, 4.2f))
        .Add(Shape.Many(5, i => Shape.Ball(0.55f, 0.9f, 0.9f).Move(0, 11.6f - 1.15f * i, 2.4f - 0.4f * i)).Paint(Cocoa))
        .Add(Shape.Sweep([new(0, 6.8f, -3.2f), new(0, 6.9f, -4.4f), new(0, 4.4f, -4.7f)], 0.6f).Paint(Cocoa))
        .Add(Shape.Ball(2.25f, 0.8f, 1.5f).Paint(Cherry).Move(0, 7.6f, -0.2f))
        .Add(Shape.Ball(0.28f).Paint(Text).Move(1.05f, 10.9f, 4.4f).AndMirrored())
        .Add(Shape.Capsule(new(0.5f, 11.5f, 3.1f), new(0.7f, 12.5f, 3), 0.35f, 0.1f).AndMirrored().Paint(Dough));
}
