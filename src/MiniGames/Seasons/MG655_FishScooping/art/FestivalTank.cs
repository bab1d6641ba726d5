/*
 * Draws the tank below and around the fish in three layers: the ground, the water with its net of
 * light, and the edges. The edges are cut into separate sprites. FrontRim, Counter and Festival
 * first shift their origin by the opposite of the place where BuildEdges puts them, so that what
 * they paint can use tank coordinates and the pieces join. A sprite moved in BuildEdges therefore
 * needs the same change in its painter.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG655;

/// <summary>
/// A goldfish tank at a summer festival. Its edges hide the fish that leave: the rim at the back, with the festival behind it,
/// the counter at both sides, and the rim in front.
/// </summary>
static class FestivalTank
{
    const float Side = 470, Back = 212, Front = -292, Corner = 70, Rim = 24;
    /// <summary>
    /// The water's middle is at (212 - 292) / 2 = -40. Its picture is larger than the opening, so
    /// that its borders lie under the edges.
    /// </summary>
    const float WaterWidth = 2 * Side + 60, WaterHeight = Back - Front + 50, WaterMiddle = (Back + Front) / 2;
    const float BackHeight = 112, SideWidth = 400;

    static readonly Color Wood = Palette.Rgb(0xE8A468), Plank = Palette.Rgb(0xF4BE84);
    static readonly Color[] Lanterns = [Palette.Rgb(0xFF5A4E), Palette.Rgb(0xFFC043), Palette.Rgb(0xFF86B0)];

    static Figure Opening => Box(2 * Side, Back - Front, Corner).At(0, WaterMiddle);

    /// <summary>What is seen below the water.</summary>
    public static Sprite Ground => FlatStage.Ground("TankGround", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0x54C4EC), Palette.Rgb(0x8BE3F4)));
        for (int i = 0; i < 26; i++)
        {
            // Multiples of two fixed fractions, cut to what is after the point, scatter the
            // pebbles evenly and alike each time; for i = 1 that gives x = 0.2549 * 900 = 229 and
            // y = 0.0698 * 470 - 40 = -7.
            float x = (i * 0.7548777f % 1 - 0.5f) * 900, y = (i * 0.5698403f % 1 - 0.5f) * 470 - 40;
            var pebble = Oval(26 + i % 4 * 7, 18 + i % 3 * 5).Turned(40 * i).At(x, y);
            p.Soft(pebble.At(2, -5), Palette.Rgb(0x2A8FCB).WithAlpha(0.35f), blur: 3)
                .Fill(pebble, Palette.Rgb(i % 3 == 0 ? 0xC9F3F4u : i % 3 == 1 ? 0xA5DDF6u : 0xBFE3FAu).WithAlpha(0.8f));
        }
    });

    /// <summary>The tank with its moving water, as a template.</summary>
    public static SceneObject Build()
    {
        var tank = Ui.Group(null, "Tank");
        var water = Ui.Group(tank, "Water");
        Ui.Image(water, Surface, y: WaterMiddle);
        return tank.Add(new task_BG_watertank_01_00
        {
            m_objWater = water, m_objShadow = Ui.Group(tank, "Shadow"), m_spriteLight = Light,
        }).Object;
    }

    /// <summary>All that is around the water.</summary>
    public static void BuildEdges(SceneObject parent, float z)
    {
        var edges = Ui.Group(parent, "Edges", z: z);
        Ui.Image(edges, FrontRim, y: Front - 12);
        // Each counter is centred at 470 + 200 - 70 = 600 and is 400 wide, so it starts at 400,
        // just where the front rim ends, and holds the whole rounded corner.
        foreach (int side in (int[])[-1, 1]) Ui.Image(edges, Counter(side), side * (Side + SideWidth / 2 - Corner));
        Ui.Image(edges, BackRim, y: Back);
        // One step deeper than the rims, which leaves room for the onlookers in between.
        Ui.Image(Ui.Group(edges, "Behind", z: 1), Festival, y: Back + BackHeight / 2);
    }

    /// <summary>The net of light on moving water.</summary>
    static Sprite Surface => Painter.Sprite("TankWater", WaterWidth, WaterHeight, p =>
    {
        const float Cell = 92;
        p.Fill(p.Whole, Color.White.WithAlpha(0.34f)).Without(() =>
        {
            for (int row = -4; row <= 4; row++)
                for (int column = -7; column <= 7; column++)
                {
                    var corners = new (float, float)[6];
                    for (int i = 0; i < 6; i++)
                    {
                        // A corner is the mean of a knot and two successive neighbours. The
                        // adjoining cells work it out from the same three knots, so their borders
                        // meet.
                        var (a, b, c) = (Knot(column, row), Neighbour(column, row, i), Neighbour(column, row, i + 1));
                        corners[i] = ((a.X + b.X + c.X) / 3, (a.Y + b.Y + c.Y) / 3);
                    }
                    // Shrinking by 27 and growing by 23 rounds the corners and leaves each cell 4
                    // smaller all round, hence lines about 8 wide.
                    p.Fill(Polygon(corners).Grown(-27).Grown(23), Color.White);
                }
        });

        static Vector2 Neighbour(int column, int row, int way)
        {
            // Neighbours must come in order around the knot, or the polygon would cross itself.
            // Odd rows are shifted by half a cell, so their neighbours above and below lie one
            // column further right; & 1 also gives 1 for negative odd rows, where % 2 would give
            // -1.
            int odd = row & 1;
            return (way % 6) switch
            {
                0 => Knot(column + 1, row),
                1 => Knot(column + odd, row + 1),
                2 => Knot(column + odd - 1, row + 1),
                3 => Knot(column - 1, row),
                4 => Knot(column + odd - 1, row - 1),
                _ => Knot(column + odd, row - 1),
            };
        }

        static Vector2 Knot(int column, int row)
        {
            // The shift depends on nothing but column and row, so each cell that asks for a knot
            // gets the same place.
            float turn = 137 * column + 211 * row;
            var place = Cell * new Vector2(column + 0.5f * (row & 1), 0.84f * row);
            return place + new Vector2(36 * Maths.Cos(turn), 30 * Maths.Sin(1.7f * turn));
        }
    }, pixelsPerUnit: 1);

    /// <summary>The tank shows it many times as large.</summary>
    static Sprite Light => Painter.Sprite("TankLight", 14, 10, p =>
        p.Soft(Oval(9, 6), Palette.Rgb(0xE8FFF8), blur: 1), pixelsPerUnit: 8);

    static Sprite FrontRim => Painter.Sprite("TankFront", 2 * Side - 2 * Corner, 60, p => p.At(0, 12 - Front, () => Boards(p)));

    static Sprite Counter(int side) => Painter.Sprite("TankCounter", SideWidth, 660, p =>
    {
        float middle = side * (Side + SideWidth / 2 - Corner);
        p.At(-middle, 0, () =>
        {
            Boards(p);
            if (side < 0) Bowls(p, -520, 60);
            else Bag(p, 520, 70);
            Fan(p, 520 * side, -120, side);
        });
    }, side, pixelsPerUnit: 1.5f);

    static Sprite Festival => Painter.Sprite("Festival", Backdrops.Width, BackHeight, p => p.At(0, -Back - BackHeight / 2, () =>
    {
        p.Fill(Box(1600, 140).At(0, Back + 70), (Palette.Rgb(0x4B3F9E), Palette.Rgb(0xC98AD6)));
        for (int i = -6; i <= 6; i++) Stall(p, 128 * i, Back, i);
        var rope = Curve("M-800 320 Q-600 270 -400 316 Q-200 268 0 316 Q200 268 400 316 Q600 270 800 320");
        p.Pen(rope, Palette.Rgb(0x7A5AA8), 2.5f);
        // The height follows the sagging rope: at x = 0 it is 287 + 17 = 304, below the rope's
        // 316, and at x = 200 the sine is 0, which gives 287, below the rope's 292. Adding 15
        // keeps the colour's index from going negative.
        for (int i = -13; i <= 13; i++)
            Lantern(p, 58 * i, 287 + 17 * MathF.Abs(Maths.Sin(90 * 58 * i / 200f + 90)), Lanterns[(i + 15) % 3]);
    }), pixelsPerUnit: 1.5f);

    static Sprite BackRim => Painter.Sprite("TankBack", Backdrops.Width, Rim, p =>
        p.Fill(p.Whole, (Wood.Lighter(0.3f), Wood)).Fill(Box(1600, 4).At(0, Rim / 2 - 3), Wood.Lighter(0.6f))
            .Fill(Box(1600, 4).At(0, 2 - Rim / 2), Wood.Darker(0.3f)), pixelsPerUnit: 1);

    /// <summary>The counter around the opening.</summary>
    static void Boards(Painter p)
    {
        // The boards end at y = Back, level with the back of the opening, because BackRim and
        // Festival cover what is beyond.
        var boards = Box(1700, 700).At(0, Back - 350) - Opening;
        p.Soft((Opening.Grown(20) - Opening.Grown(-2)).At(0, -8) & Opening, Palette.Rgb(0x1F5FA8).WithAlpha(0.35f), blur: 6)
            .Fill(boards, Plank);
        p.Inside(boards, () =>
        {
            for (int i = -12; i <= 12; i++) p.Fill(Box(3, 700).At(64 * i + 20, 0), Wood);
            p.Outline(Opening, Wood.Lighter(0.1f), 26).Outline(Opening.Grown(13), Wood.Darker(0.2f), 3)
                .Outline(Opening.Grown(4), Wood.Lighter(0.55f), 4);
        });
    }

    static void Stall(Painter p, float x, float y, int kind) => p.At(x, y, () =>
    {
        var color = Lanterns[(kind + 6) % 3];
        p.Fill(Box(104, 50).At(0, 20), Palette.Rgb(0xFFE7A8)).Soft(Oval(80, 40).At(0, 30), Color.White.WithAlpha(0.6f), blur: 8);
        for (int i = 0; i < 6; i++)
            p.Fill((Box(19, 20).At(0, 9) + Circle(9.5f)).At(-47.5f + 19 * i, 45), i % 2 == 0 ? color : Palette.Linen);
    });

    static void Lantern(Painter p, float x, float y, Color color) => p.At(x, y, () =>
    {
        p.Soft(Circle(20), color.WithAlpha(0.5f), blur: 7).Clay(Oval(24, 28), color)
            .Soft(Circle(7), Palette.Rgb(0xFFF3B0).WithAlpha(0.8f), blur: 3)
            .Fill(Box(12, 4, 1).At(0, 14) + Box(12, 4, 1).At(0, -14), Palette.Cocoa);
    });

    static void Bowls(Painter p, float x, float y) => p.At(x, y, () =>
    {
        // Each bowl is 9 higher than the one before and covers part of it, so the hollow belongs
        // to the last, at 9 * 2 = 18.
        for (int i = 0; i < 3; i++)
            p.Slab(Circle(36).At(0, 9 * i), new SlabColors(Color.White, Palette.Rgb(0xEAF4FF), Palette.Rgb(0x9DB9E0)), lip: 5);
        p.Fill(Circle(27).At(0, 18), Palette.Rgb(0xDCEBFA)).Sunk(Circle(27).At(0, 18), depth: 4);
    });

    /// <summary>A goldfish that somebody has won.</summary>
    static void Bag(Painter p, float x, float y) => p.At(x, y, () =>
    {
        var bag = Curve("M-8 40 Q-42 20 -38 -12 Q-34 -42 0 -42 Q34 -42 38 -12 Q42 20 8 40Z").Grown(2);
        p.Shadow(bag, drop: 6, blur: 6).Fill(bag, (Palette.Rgb(0xE4FAFF), Palette.Rgb(0x8FDDF5)));
        p.At(0, -8, () => GoldfishArt.Paint(p, FISH_TYPE.RED), turn: 25, scale: 0.72f);
        p.Shine(bag, 0.9f).Pen(Curve("M-9 41 L-17 58 M9 41 L17 58 M-9 42 L9 42"), Palette.Cherry, 5);
    });

    static void Fan(Painter p, float x, float y, int side) => p.At(x, y, () =>
    {
        var (edge, flower) = side < 0 ? (Palette.Sky, Palette.Cherry) : (Palette.Cherry, Palette.Sky);
        p.Shadow(Circle(38).At(0, 12), drop: 6, blur: 5).Clay(Box(9, 60, 4).At(0, -40), Wood.Darker(0.2f))
            .Clay(Circle(38).At(0, 12), edge).Fill(Circle(30).At(0, 12), Palette.Linen);
        // Moved out first and then turned, the petals stand around the origin; only after that do
        // they go to the fan's middle.
        for (int i = 0; i < 5; i++) p.Clay(Oval(11, 16).At(0, 11).Turned(72 * i).At(0, 12), flower, shine: 0.3f);
        p.Fill(Circle(5).At(0, 12), Palette.Sunshine);
    }, turn: 20 * side);
}
