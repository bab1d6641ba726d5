/*
 * Models every piece the dining room can hold, one method per piece, listed by kind in the public
 * arrays. DiningRoomScene reads those arrays twice, for the numbered templates and for the icons,
 * so a piece's index in its array is its number in both. Each method receives an object at its
 * place and adds its parts there. What is shown on the table relies on both tables ending at
 * TableHeight, since the scene sets the places of the table top by that constant.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// What the dining room can be furnished with. Each stands on y = 0 at its own place and faces +z; what hangs, hangs from there.
/// </summary>
static class DiningPieces
{
    /// <summary>
    /// The height of the upper face of both tables. The scene adds it to the height of the floor,
    /// -88 + 36 = -52, to place the table top, so a table of another height would leave cloth and
    /// dishes floating or sunk.
    /// </summary>
    public const float TableHeight = 36;

    /// <summary>From pieces of the restaurant, which are a few units high.</summary>
    const float ChairScale = 6.4f, FrameScale = 4.4f;

    /// <summary>
    /// The index becomes the template's number: VelvetChair is Dining_chair_01. Append new pieces
    /// at the end, as putting one in front renumbers those behind it and moves their icons along.
    /// </summary>
    public static readonly Action<SceneObject>[] Chairs = [WoodenChair, VelvetChair], Tables = [RoundTable, LongTable];

    /// <summary>The samples are for their pictures: from wall to wall a string would look like nothing there.</summary>
    public static readonly Action<SceneObject>[] Ceilings = [Chandelier, Lanterns], CeilingSamples = [Chandelier, FewLanterns];

    public static readonly Action<SceneObject>[] FloorItems = [Plant], WallItems = [Painting];

    public static readonly Action<SceneObject>[] Cloths = [Cloth], Dishes = [Steak];

    /// <summary>
    /// Numbered in this order from put_on_00 for the juice to put_on_09 for the macarons.
    /// </summary>
    public static readonly Action<SceneObject>[] OnTheTable =
        [Juice, Shakers, Candles, Tulips, Cactus, Cakes, Teapot, Fruit, Sweets, Macarons];

    /// <summary>
    /// Lanterns and leaves take these in turn by index modulo the length, so colors can be added
    /// without touching the models.
    /// </summary>
    static readonly Color[] PaperColors = [Coral, Sunshine, Mint], LeafColors = [Pea, DarkLeaf, Leaf];

    /// <summary>
    /// Scaled up from the restaurant's small units, then turned a quarter, so that it faces +z like
    /// the other pieces.
    /// </summary>
    static void WoodenChair(SceneObject place) =>
        place.Part("Chair", Materials.Clay, static () => Furniture.WoodenChair().Scale(ChairScale).Turn(0, -90, 0));

    /// <summary>
    /// DiningRoom builds this one in its own measures, so ChairScale has no part in it; the lift
    /// and the size are set on the finished object.
    /// </summary>
    static void VelvetChair(SceneObject place) => DiningRoom.BuildChair(place, 46, 38, Cherry).At(0, 27, 0).Scaled(0.9f);

    /// <summary>
    /// The top is 4 thick and spans 32 to 36. The foot ends at 33, inside the top, which leaves no
    /// gap between the two.
    /// </summary>
    static void RoundTable(SceneObject place) => place.Part("Table", Materials.Clay, static () =>
        Shape.Cylinder(47, 4, 1.5f).Paint(Wood).Move(0, TableHeight - 4, 0)
            .Add(Shape.Torus(46.6f, 1).Paint(Grain).Move(0, TableHeight - 3.4f, 0))
            .Add(Shape.Lathe((0, 0), (20, 0, 2), (17, 4, 2), (6, 7, 3), (5, 18, 3), (8, 26, 3), (5, TableHeight - 3),
                (0, TableHeight - 3)).Paint(Grain)));

    /// <summary>
    /// Boxes are placed by their middle: the top, 4.5 thick around 33.75, spans 31.5 to 36, and the
    /// frame below it 27 to 32, so the two overlap by half a unit. The legs end at 31 within the
    /// frame. Leg i takes its side from i &lt; 2 and its front or back from i % 2: leg 1 stands at
    /// (43, -26), leg 2 at (-43, 26).
    /// </summary>
    static void LongTable(SceneObject place) => place.Part("Table", Materials.Clay, static () =>
        Shape.Box(104, 4.5f, 68, 2).Paint(Enamel).Move(0, TableHeight - 2.25f, 0)
            .Add(Shape.Box(94, 5, 58, 1).Paint(Sky.Lighter(0.35f)).Move(0, TableHeight - 6.5f, 0))
            .Add(Shape.Many(4, static i => Shape.Lathe((0, 0), (2.4f, 0, 1), (3.6f, 9, 2), (2.8f, 12, 1), (4.2f, 24, 2),
                    (4, TableHeight - 5), (0, TableHeight - 5)).Move(i < 2 ? 43 : -43, 0, i % 2 == 0 ? 26 : -26))
                .Paint(Sky.Lighter(0.35f))));

    /// <summary>It hangs no lower than 18 below its place, where it stays out of the views of the table.</summary>
    static void Chandelier(SceneObject place) => place.Part("Lamp", Materials.Clay, static () =>
        Shape.Capsule(new(0, 30, 0), new(0, -4, 0), 0.7f).Paint(Brass)
            .Add(Shape.Lathe((0, -16), (25, -16, 1), (22, -10, 3), (9, -3, 3), (0, -2))
                .Paint(static point => point.Y < -14.6f ? Butter : point.Y > -5 ? Brass : Coral.Lighter(0.1f)))
            .Add(Shape.Ball(1.6f).Move(24, -17, 0).Around(16).Paint(Enamel))
            .Add(Shape.Ball(5).Paint(Butter.Lighter(0.4f)).Move(0, -17, 0))).WithoutShadow();

    /// <summary>Paper lanterns on a string from wall to wall. Two hang on either side of each picture.</summary>
    static void Lanterns(SceneObject place) => String(place, 210, 8);

    /// <summary>
    /// A string 72 wide instead of 420, used for the icon alone; its index in CeilingSamples has to
    /// match that of Lanterns in Ceilings.
    /// </summary>
    static void FewLanterns(SceneObject place) => String(place, 36, 3);

    /// <summary>
    /// A static lambda can't capture, so width and count travel as one tuple into the mesh builder.
    /// Each ball is painted before it is moved, so the test on Y measures from its own middle: of
    /// 5.8 up and down, what lies beyond 4.8 becomes a brass cap. The shift of 6.6 then brings the
    /// ball's top to 0.8 below its point on the string.
    /// </summary>
    static void String(SceneObject place, float halfWidth, int lanterns) =>
        place.Part("Lanterns", Materials.Clay, Meshes.Of((halfWidth, lanterns), static line => PictureProps.Garland(
            new(-line.halfWidth, 14, 0), new(line.halfWidth, 14, 0), line.halfWidth / 26, line.lanterns, static i =>
                Shape.Ball(6.4f, 5.8f, 6.4f)
                    .Paint(point => MathF.Abs(point.Y) > 4.8f ? Brass : PaperColors[i % PaperColors.Length])
                    .Move(0, -6.6f, 0)))).WithoutShadow();

    /// <summary>A rubber plant in a basket.</summary>
    static void Plant(SceneObject place) => place.Part("Plant", Materials.Vegetable, static () =>
        Shape.Lathe((0, 0), (10, 0, 2), (13, 12, 8), (11.5f, 21, 1), (10, 21, 1), (9.6f, 18), (0, 18))
            .Paint(static point => point.Y > 17.5f && new Vector2(point.X, point.Z).Length() < 10 ? Cocoa
                : (int)(40 + point.Y / 2.2f + 4 * MathF.Atan2(point.Z, point.X)) % 2 == 0 ? Wood : Grain)
            .Add(Shape.Sweep([new(0, 17, 0), new(1.5f, 34, 1), new(-0.5f, 52, 0)], 1.1f).Paint(Grain))
            .Add(Shape.Many(13, static i =>
            {
                // Runs from 0 at the lowest leaf to 1 at the top one; a different number of leaves
                // needs the divisor changed to one less than it.
                float share = i / 12f;
                // Leaves get smaller, steeper and higher with their share: the first lies nearly
                // flat at height 24, tilted by 4 degrees, the last is tilted by 62 at height 53.
                // The leaf is pushed out from the axis before it is turned, so that both turns
                // swing it about the stem. Steps of 137.5 degrees, the golden angle, keep leaves
                // from standing right above each other.
                return Shape.Ball(4.6f - 1.4f * share, 0.9f, 9 - 3 * share).Move(0, 0, 9 - 2 * share).Turn(-58 * share - 4, 0, 0)
                    .Turn(0, 137.5f * i, 0).Move(0.8f, 24 + 29 * share, 0.5f).Paint(LeafColors[i % LeafColors.Length]);
            })));

    /// <summary>It hangs above its nail, where its button lies.</summary>
    static void Painting(SceneObject place) =>
        place.Part("Painting", Materials.Clay, static () => Furniture.Painting().Move(0, -12.9f, 5).Scale(FrameScale));

    /// <summary>A checked runner that fits either table.</summary>
    static void Cloth(SceneObject place) => place.Part("Cloth",
        Materials.Clay.Patterned(Patterns.Gingham, Coral.Lighter(0.2f)), static () =>
            Shape.Extrude(Outline.Rectangle(72, 46, 5), 0.7f, 0.25f).MapFromAbove(9).Move(0, 0.4f, 0));

    static void Steak(SceneObject place) => PictureProps.Dish(place, 1, 0, 0, 0, 1.25f);

    static void Juice(SceneObject place) => Tableware.Juice(place).Scaled(1.5f);

    /// <summary>
    /// Both are built onto the same place, 6.4 apart, the darker one 1.5 further to the front, so
    /// that they read as a pair.
    /// </summary>
    static void Shakers(SceneObject place)
    {
        Tools.Shaker.Build(place).At(-3.2f, 0, 0);
        Tools.Shaker.Build(place, Cocoa).At(3.2f, 0, 1.5f);
    }

    /// <summary>
    /// The stem and the two mirrored arms all end at height 8, and there the candles stand, at x =
    /// 5 * (i - 1), which gives -5, 0 and 5. A flame reaches 1.3 down from 7.3 and so just touches
    /// its candle's top at 6.
    /// </summary>
    static void Candles(SceneObject place) => place.Part("Candles", Materials.Clay, static () =>
        Shape.Lathe((0, 0), (5, 0, 0.5f), (4, 1.4f, 0.5f), (0.9f, 2.2f, 0.5f), (0.9f, 8), (0, 8)).Paint(Brass)
            .Add(Shape.Sweep([new(0, 5, 0), new(3.5f, 4.6f, 0), new(5, 8, 0)], 0.6f).AndMirrored().Paint(Brass))
            .Add(Shape.Many(3, static i => Shape.Cylinder(1.1f, 6, 0.3f).Paint(Enamel)
                .Add(Shape.Ball(0.7f, 1.3f, 0.7f).Paint(Sunshine).Move(0, 7.3f, 0)).Move(5 * (i - 1), 8, 0))));

    static void Tulips(SceneObject place) => Small(place, Meshes.Of(Furniture.Tulips), 1.3f);

    static void Cactus(SceneObject place) => Small(place, Meshes.Of(Furniture.Cactus), 0.95f);

    static void Cakes(SceneObject place) => Small(place, Meshes.Of(Furniture.CakeTower), 1.1f);

    static void Sweets(SceneObject place) => Small(place, Meshes.Of(Furniture.GumballMachine), 1.05f);

    /// <summary>
    /// The coral band is painted while there is only the body; lid knob, spout and handle are added
    /// afterwards with their own colors, so the band can't run across them. The spout narrows
    /// towards its mouth.
    /// </summary>
    static void Teapot(SceneObject place) => place.Part("Teapot", Materials.Enamel, static () =>
        Shape.Lathe((0, 0), (4, 0, 0.6f), (7, 5, 4), (4.6f, 10, 1), (0, 10.6f))
            .Paint(static point => point.Y is > 4 and < 6.4f ? Coral : Enamel)
            .Add(Shape.Ball(1.3f).Paint(Coral).Move(0, 11.8f, 0))
            .Add(Shape.Sweep([new(5.6f, 4, 0), new(9, 5.6f, 0), new(10.4f, 9.6f, 0)], static along => 1.7f - 0.7f * along)
                .Paint(Enamel))
            .Add(Shape.Sweep([new(-5, 8.6f, 0), new(-10, 8.4f, 0), new(-9.6f, 4, 0), new(-5.8f, 3.4f, 0)], 0.9f).Paint(Coral)));

    /// <summary>
    /// The outline climbs the outside to the rim at 5.4 and comes back down to 2.6 in the middle,
    /// which makes the bowl hollow. Three fruits lie around the middle and the fourth rests above
    /// them.
    /// </summary>
    static void Fruit(SceneObject place) => place.Part("Fruit", Materials.Clay, static () =>
        Shape.Lathe((0, 0), (4, 0, 0.4f), (3, 1.4f, 0.6f), (9.4f, 5.4f, 0.5f), (8.4f, 5.4f, 0.3f), (0, 2.6f)).Paint(Sky)
            .Add(Shape.Ball(3.3f).Paint(Cherry).Move(-4, 6.4f, 1)).Add(Shape.Ball(3.4f).Paint(Tangerine).Move(3.6f, 6.4f, 2.4f))
            .Add(Shape.Ball(3.2f).Paint(Pea).Move(1.2f, 6.6f, -4)).Add(Shape.Ball(3).Paint(Sunshine).Move(0, 9.6f, 0)));

    /// <summary>
    /// The same builder as for the steak; only the second argument and the size differ.
    /// </summary>
    static void Macarons(SceneObject place) => PictureProps.Dish(place, 10, 0, 0, 0, 0.62f);

    /// <summary>
    /// The size is set on the scene object and not worked into the mesh, so the mesh keeps the
    /// measures it has in Furniture.
    /// </summary>
    static void Small(SceneObject place, Mesh mesh, float scale) => place.Part("Piece", Materials.Clay, mesh).Scaled(scale);
}
