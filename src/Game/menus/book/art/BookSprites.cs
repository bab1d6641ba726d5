/*
 * Paints the book's pictures from figures, text and named emblems, mostly through Painter.Sprite
 * with a name, a size and a painting function. Coordinates start at the middle of the picture,
 * with y upwards, and what is painted later covers what came before. Shapes that must match are
 * shared: CoverFigure by the cover and its corners, LeafFigure and PaintLeaf by the open pages and
 * the turning leaf. The arrays are read by index, so their order is part of their meaning.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The pictures of the recipe book: a ring-bound cook book that lies open, its recipe cards and its marks.</summary>
static class BookSprites
{
    public const float LeafWidth = 238, LeafHeight = 484;

    /// <summary>Of the open book, where it fills the screen.</summary>
    public const float PixelsPerUnit = 1.5f;

    /// <summary>How far above the book's middle its pages lie, to leave room for the marks on the cover.</summary>
    public const float PagesY = 2;

    /// <summary>
    /// The measure of a recipe's slot. The ground and the frames are sized from it, and
    /// BookTemplates takes the slot's button and the width of its name from it.
    /// </summary>
    public static readonly Vector2 SlotSize = new(166, 126);

    static readonly Ink Paper = (Palette.Rgb(0xFFFDF6), Palette.Rgb(0xFFF1DC));
    static readonly Color PaperEdge = Palette.Rgb(0xEFCFA8);

    /// <summary>
    /// Its edges lie at 266 above and 286 below the middle, because the box of 552 is moved down by
    /// 10. Corners and the stitches of Cover rely on these numbers.
    /// </summary>
    static Figure CoverFigure => Box(task_CombiMenu.RECIPEBOOK_WIDTH + 8, 552, 34).At(0, -10);

    /// <summary>The kitchen behind the book and Kelu: a tiled wall with shelves, and a rug to stand on.</summary>
    public static Sprite Room => Painter.Sprite("BookRoom", Backdrops.Width, Backdrops.Height, p =>
    {
        const float Tile = 64, FloorY = -150;
        p.Fill(p.Whole, Palette.Joint);
        // Tiles of 60 on a grid of 64 leave joints of 4. The first row is centred at -118, so it
        // stands on the floor line at -150, and x runs one tile past the right edge so that no
        // strip stays bare.
        for (float y = FloorY + Tile / 2; y < Backdrops.Height / 2; y += Tile)
            for (float x = -Backdrops.Width / 2; x < Backdrops.Width / 2 + Tile; x += Tile)
                p.Fill(Box(Tile - 4, Tile - 4, 10).At(x, y), (Palette.TileTop, Palette.TileBottom));
        // The floor's box is 300 high and centred 150 below the line, which puts its top on it.
        // The skirting is painted afterwards to cover the seam, and is 40 wider than the room so
        // that its ends fall outside.
        p.Fill(Box(Backdrops.Width, 300).At(0, FloorY - 150), (Palette.Wood, Palette.Counter))
            .Slab(Box(Backdrops.Width + 40, 20, 4).At(0, FloorY + 6), Slabs.Cream, lip: 4);
        PaintShelf(p, 500, 70, "glass_of_milk", "bread");
        PaintShelf(p, 520, -70, "basket", "shortcake");
        PaintShelf(p, -520, 70, "cupcake", "red_apple");
        PaintShelf(p, -530, -70, "tomato", "broccoli");
    }, pixelsPerUnit: 1);

    /// <summary>Lies under Kelu's feet, with her shadow on it.</summary>
    public static Sprite Rug => Painter.Sprite("Rug", 400, 110, p => p
        .Fill(Oval(310, 88), Palette.Trim).Fill(Oval(284, 73).At(0, 1), Palette.Cupboard)
        .Soft(Oval(190, 36), Palette.Shadow.WithAlpha(0.25f), blur: 8), pixelsPerUnit: 1);

    /// <summary>White, to take the colour that the player has chosen.</summary>
    public static Sprite Cover(float pixelsPerUnit = PixelsPerUnit) => Painter.Sprite("Cover", 600, 640, p =>
    {
        var cover = CoverFigure;
        p.Shadow(cover, drop: 14, blur: 12, strength: 0.38f).Slab(cover, Slabs.White, lip: 9, shadow: false);
        // A row of 26 stitches, 18 apart, 9 below the cover's top edge at 266.
        for (float x = -225; x <= 225; x += 18) p.Fill(Pill(10, 3).At(x, 257), Slabs.White.Lip.WithAlpha(0.6f));
    }, pixelsPerUnit, pixelsPerUnit);

    /// <summary>The guards at the corners of the cover, white like it.</summary>
    public static Sprite Corners(float pixelsPerUnit = PixelsPerUnit) =>
        Painter.Sprite("CoverCorners", 600, 640, p => p.Inside(CoverFigure, () =>
        {
            // The circles are centred on the corners of CoverFigure: 276 - 10 gives its top at
            // 266, -276 - 10 its bottom at -286. Clipped by Inside, a quarter of each remains. If
            // CoverFigure changes, these numbers must follow.
            var (x, y) = (task_CombiMenu.RECIPEBOOK_WIDTH / 2 + 4, 276);
            foreach (var corner in (Figure[])[Circle(58).At(-x, y - 10), Circle(58).At(x, y - 10), Circle(58).At(-x, -y - 10),
                Circle(58).At(x, -y - 10)])
                p.Fill(corner, Color.White);
        }), pixelsPerUnit, pixelsPerUnit);

    public static Sprite Pages(float pixelsPerUnit = PixelsPerUnit) => Painter.Sprite("Pages", 540, 560, p =>
    {
        foreach (int side in (int[])[-1, 1])
        {
            // The leaf is drawn for the right-hand side; a scale of -1 mirrors it about the spine
            // for the left.
            var leaf = LeafFigure().Scaled(side, 1);
            p.Shadow(leaf.At(8 * side, -4), drop: 3, blur: 4);
            // Two lower sheets peep out by 8 and 4 towards the outside. The farther one is painted
            // first, so that the nearer one overlaps it.
            foreach (var below in (Figure[])[leaf.At(8 * side, -4), leaf.At(4 * side, -2)])
                p.Lip(below, PaperEdge, 2).Fill(below, Paper.Bottom);
            p.Fill(leaf.Grown(1), PaperEdge.WithAlpha(0.7f));
            PaintLeaf(p, side);
        }
        p.Picture("strawberry", 36, -212, 168, 14).Picture("carrot", 40, -212, -196, -10)
            .Picture("tomato", 34, 213, 168, -12).Picture("lemon", 36, 212, -196, 12);
    }, pixelsPerUnit, pixelsPerUnit);

    /// <summary>A right-hand page on its own, with the spine in the middle of the picture.</summary>
    public static Sprite Leaf =>
        Painter.Sprite("Leaf", 540, 540, p => PaintLeaf(p.Shadow(LeafFigure(), drop: 4, blur: 9), 1), pixelsPerUnit: 1);

    public static Sprite Rings => Painter.Sprite("Rings", 70, 520, p =>
    {
        // The bar of 38 reaches 19 to either side and so covers the middles of the two holes at
        // -15 and 15. The holes have to be painted first.
        foreach (float y in (float[])[216, 62, -83, -222])
        {
            p.Fill(Circle(6).At(-15, y) + Circle(6).At(15, y), PaperEdge.Darker(0.25f));
            p.Slab(Pill(38, 10).At(0, y + 1), Slabs.Gold, lip: 2);
        }
    });

    public static Sprite Ribbon => Painter.Sprite("Ribbon", 70, 110, p => p
        .Slab(Polygon((-14, 34), (14, 34), (14, -34), (0, -22), (-14, -34)).Grown(2), Slabs.Over, lip: 3)
        .Fill(Figure.Heart(17), Color.White));

    /// <summary>The coloured ground of a recipe's card.</summary>
    public static Sprite SlotGround => Painter.Sprite("SlotGround", SlotSize.X, SlotSize.Y, p =>
    {
        // Leaves 6 free on each side of the slot. The white is partly clear, from 0.3 at the top
        // to 0.62 at the bottom, so what lies behind shines through.
        var ground = Box(SlotSize.X - 12, SlotSize.Y - 12, 16);
        p.Fill(ground, (Color.White.WithAlpha(0.3f), Color.White.WithAlpha(0.62f)));
    });

    /// <summary>The golden frame of a recipe that has been cooked.</summary>
    public static Sprite GoldenFrame => Painter.Sprite("GoldenFrame", SlotSize.X + 12, SlotSize.Y + 12, p => p
        .Fill(Box(SlotSize.X - 6, SlotSize.Y - 6, 18), (Slabs.Gold.Top.Lighter(0.75f), Slabs.Gold.Top.Lighter(0.3f)))
        .Fill(Box(SlotSize.X - 4, SlotSize.Y - 4, 20).Stroked(6), Slabs.Gold.Face));

    /// <summary>Behind a recipe that Brom asks for.</summary>
    public static Sprite RequestFrame => Painter.Sprite("RequestFrame", SlotSize.X + 16, SlotSize.Y + 16, p => p
        .Fill(Box(SlotSize.X - 6, SlotSize.Y - 6, 18), (Slabs.Title.Top.Lighter(0.85f), Slabs.Title.Top.Lighter(0.55f)))
        .Fill(Box(SlotSize.X - 2, SlotSize.Y - 2, 21).Stroked(9), Slabs.Title.Face));

    public static Sprite Doily(float radius) => Painter.Sprite("Doily", 2 * radius + 30, 2 * radius + 30, p =>
    {
        const int Scallops = 20;
        // Twenty circles, 18 degrees apart, joined to a disc. Their centres at 0.85 and their size
        // of 0.15 add up to the radius, so the lace reaches exactly that far, and the 30 added to
        // the picture leave 15 on each side for the shadow. A radius of 100 gives a picture of
        // 230.
        var lace = Enumerable.Range(0, Scallops)
            .Aggregate(Circle(radius * 0.86f), (all, i) =>
                all + Circle(radius * 0.15f).At(radius * 0.85f, 0).Turned(360f * i / Scallops));
        p.Shadow(lace, drop: 3, blur: 4, strength: 0.2f).Fill(lace, Color.White)
            .Fill(Circle(radius * 0.76f), (Palette.Mint.Lighter(0.7f), Palette.Mint.Lighter(0.45f)));
        // The dots sit at 0.87 of the radius, on the white rim between the mint disc, which ends
        // at 0.76, and the scalloped edge.
        for (int i = 0; i < Scallops; i++)
            p.Fill(Circle(radius * 0.035f).At(radius * 0.87f, 0).Turned(360f * i / Scallops), Palette.Rose);
    });

    /// <summary>A page's mark, the open page's, and the leaf under that of a page with something to cook.</summary>
    public static Sprite[] PageMarks =>
    [
        Painter.Sprite("Mark", 34, 34, p => p.Fill(Flower(8), Color.White.WithAlpha(0.9f))),
        Painter.Sprite("OpenMark", 44, 44, p =>
            p.Fill(Flower(16), Color.White).Fill(Flower(13), Slabs.Over.Face).Fill(Circle(5), Slabs.Gold.Top)),
        UiSprites.Flat(27, 27),
    ];

    /// <summary>By <see cref="task_CombiPage.eKEY_DEF"/>.</summary>
    public static Sprite[] Locks => [Lock(Slabs.Violet), Lock(Slabs.Violet), Lock(Slabs.Gold, 46), Pictures.Shadowed("key", 38)];

    /// <summary>By <see cref="RESULT_BROM"/>.</summary>
    public static Sprite[] Verdicts =>
        [.. ((string[])["thinking_face", "confused_face", "slightly_smiling_face", "face_savoring_food", "nauseated_face"])
            .Select(face => Pictures.Shadowed(face, 46))];

    /// <summary>By <see cref="GAME_SECRET_PACK"/>.</summary>
    public static string[] PackEmblems =>
    [
        "cooking", "cooking", "spaghetti", "dumpling", "pancakes", "pizza", "croissant", "wrapped_gift", "jack_o_lantern",
        "love_letter", "christmas_tree", "bell", "red_heart", "cooking", "cherry_blossom", "tulip", "necktie", "watermelon",
        "bento_box", "fork_and_knife_with_plate", "cupcake",
    ];

    public static Sprite Medal => Painter.Sprite("RecipeMedal", 84, 96, p =>
    {
        var ribbon = Polygon((-7, 0), (7, 0), (7, -34), (0, -28), (-7, -34)).Grown(1);
        // The two tails are painted first and spread by 18 degrees either way; the star then hides
        // where they meet.
        p.Slab(ribbon.Turned(-18).At(-3, 2), Slabs.Title, lip: 2).Slab(ribbon.Turned(18).At(3, 2), Slabs.Title, lip: 2)
            .Sticker(Star(23, points: 12, waist: 0.86f).At(0, 6), Slabs.Gold, border: 3).Fill(Star(13).At(0, 5), Color.White);
    });

    /// <summary>
    /// Both states have the size 32, so one can take the other's place without a shift.
    /// </summary>
    public static Sprite Heart(bool lit) => lit ? Pictures.Shadowed("red_heart", 32) : Pictures.Hollow("red_heart", 32);

    /// <summary>Where there is room for two lines, its words break.</summary>
    public static Sprite Tag(eKELU_TEXT words, SlabColors colors, float width = 112, float height = 30, float size = 18) =>
        Tag(keluTextTable.Get(words), colors, width, height, size);

    /// <summary>
    /// The words get a height to break into only if the tag is higher than two text sizes: 30
    /// against 36 passes 0, while 58 against 36 passes 58. Corners are half the height but at most
    /// 20, so a tag of 30 has round ends. The last argument carries the words, colours and text
    /// size, which the name and the picture's size do not tell.
    /// </summary>
    static Sprite Tag(PaintedWords words, SlabColors colors, float width, float height, float size) => Painter.Sprite(
        "Tag", width + 38, height + 40, p => p
            .Sticker(Box(width, height, Math.Min(height / 2, 20)), colors)
            .Text(words, TextStyles.On(colors, size), width - 14, maxHeight: height > 2 * size ? height : 0),
        (words, colors, size));

    static Sprite Lock(SlabColors colors, float size = 54) => Symbols.Sticker(Symbol.Lock, size, colors);

    /// <summary>
    /// Five petals, 72 degrees apart, round a disc. 0.56 for their distance and 0.44 for their size
    /// add up to 1, so the flower reaches exactly the given radius.
    /// </summary>
    static Figure Flower(float radius) =>
        Enumerable.Range(0, 5).Aggregate(Circle(radius / 2), (all, i) =>
            all + Circle(radius * 0.44f).At(0, radius * 0.56f).Turned(72 * i));

    /// <summary>
    /// Runs from the spine at x = 0 to 238. The second box, with corners of 10, fills out the
    /// rounder corners of 22 on the spine's side, so the pages meet there with less of a notch.
    /// </summary>
    static Figure LeafFigure() => Box(LeafWidth, LeafHeight, 22).At(LeafWidth / 2, 0) + Box(60, LeafHeight, 10).At(30, 0);

    /// <summary>
    /// A picture of 62 centred 36 above the shelf has its lower edge at 5, just under the board's
    /// top at 7, so it seems to stand on it.
    /// </summary>
    static void PaintShelf(Painter p, float x, float y, string left, string right) => p
        .Slab(Box(170, 14, 7).At(x, y), Palette.Wood, lip: 5)
        .Picture(left, 62, x - 38, y + 36, shadow: true).Picture(right, 62, x + 36, y + 36, shadow: true);

    static void PaintLeaf(Painter p, int side)
    {
        // Inside clips the border and the shade to the leaf, which lets them be drawn too wide:
        // the last check begins at 231 and would end at 245, past the edge at 238.
        var leaf = LeafFigure().Scaled(side, 1);
        p.Fill(leaf, Paper).Inside(leaf, () =>
        {
            // A gingham border along the top, and the shade of the fold.
            var check = Palette.Coral.WithAlpha(0.26f);
            // Checks of 14 with gaps of 14 hang 35 down from the top. The two bands of 12 below
            // leave 11 between them and end at the same 35; where they cross the checks the clear
            // colour lies double and looks darker, as in woven cloth.
            for (float x = 7; x < LeafWidth; x += 28) p.Fill(Box(14, 35).At(side * (x + 7), LeafHeight / 2 - 17.5f), check);
            p.Fill(Box(2 * LeafWidth, 12).At(0, LeafHeight / 2 - 6) + Box(2 * LeafWidth, 12).At(0, LeafHeight / 2 - 29), check);
            // Centred on the spine, so half of the shade falls on this leaf. Twice the leaf's
            // height keeps its blurred ends off the page.
            p.Soft(Box(16, 2 * LeafHeight), PaperEdge.Darker(0.2f).WithAlpha(0.8f), blur: 10);
        });
    }
}
