/*
 * Paints the floor and wall textures once and keeps them in two lists, whose order is the order of
 * the designs; FurniturePictures also picks its tabs from them by index. The origin is the middle
 * of a tile: x runs from -100 to 100, and y from -100 to 100 on floors or -135 to 135 on walls,
 * upwards. As the textures repeat, a pattern must meet itself at the edges. Some painters go
 * through Tiled for that, others choose spacings that divide the tile, or draw the missing halves
 * themselves.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// The pictures of the floors and walls. Each repeats, and shows two cells: 200 by 200 units of a floor, 200 by 270 of a wall.
/// </summary>
static class Surfaces
{
    const int Width = 200, WallHeight = 270;

    public static readonly Texture[] Floors =
    [
        Floor("Planks", Planks), Floor("Chequers", Chequers), Floor("Herringbone", Herringbone), Floor("Meadow", Meadow),
        Floor("Hexagons", Hexagons), Floor("Tatami", Tatami), Floor("Cobbles", Cobbles), Floor("Biscuits", Biscuits),
    ];

    public static readonly Texture[] Walls =
    [
        Wall("Panelling", Panelling), Wall("Tiles", Tiles), Wall("Bricks", Bricks), Wall("Blossoms", Blossoms),
        Wall("Logs", Logs), Wall("Clouds", Clouds), Wall("Ivy", Ivy), Wall("Icing", Icing),
    ];

    static Texture Floor(string name, Action<Painter> paint) => Repeating(name, Width, paint);

    static Texture Wall(string name, Action<Painter> paint) => Repeating(name, WallHeight, paint);

    /// <summary>
    /// At 1.28 pixels per unit the width of 200 becomes 256 pixels. Wrap has to be set to Repeat
    /// for the edges to meet on a large surface.
    /// </summary>
    static Texture Repeating(string name, int height, Action<Painter> paint)
    {
        var texture = Painter.Texture($"Restaurant{name}", Width, height, paint, pixelsPerUnit: 1.28f, mipmaps: true);
        texture.Wrap = TextureWrap.Repeat;
        return texture;
    }

    /// <summary>Draws once more at each side, so that what reaches over the edge comes in again at the other.</summary>
    static void Tiled(Painter p, float height, Action paint)
    {
        // The eight copies lie one whole tile away in each direction. A cobble centred at x 100.1
        // loses its right half at the edge; the copy shifted by -200 is centred at -99.9 and
        // supplies it.
        foreach (var (x, y) in ((int, int)[])[(0, 0), (1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (-1, 1), (1, -1), (-1, -1)])
            p.At(x * Width, y * height, paint);
    }

    static void Planks(Painter p)
    {
        for (int row = 0; row < 5; row++)
        {
            float y = 80 - 40 * row;
            // The factor row * 2 % 5 runs 0, 2, 4, 1, 3, so neighbouring planks differ in shade,
            // also where row 4 meets row 0 of the next tile.
            p.Fill(Box(204, 40).At(0, y), Wood.Lighter(0.1f + 0.12f * (row * 2 % 5) / 2));
            p.Fill(Box(204, 2).At(0, y + 19), Grain).Fill(Box(2.5f, 40).At(row * 77 % 200 - 100, y), Grain);
            for (int line = 0; line < 3; line++)
                p.Fill(Oval(60, 2).At((row * 61 + line * 70) % 190 - 90, y - 10 + 9 * line), Grain.WithAlpha(0.28f));
        }
    }

    static void Chequers(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xFFF1E2));
        // Only two squares are painted; the background serves as the other two.
        foreach (var (x, y) in ((int, int)[])[(-50, 50), (50, -50)]) p.Fill(Box(100, 100).At(x, y), Rgb(0xF6A9A0));
        foreach (var (x, y) in ((int, int)[])[(-50, 50), (50, -50), (50, 50), (-50, -50)])
            p.Soft(Box(84, 5, 2).At(x, y + 40), Color.White.WithAlpha(0.55f), 1.5f);
        p.Fill(Box(200, 2.4f) + Box(2.4f, 200) + Box(200, 2.4f).At(0, 100) + Box(2.4f, 200).At(100, 0), Joint);
    }

    static void Herringbone(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xC98B5E));
        Tiled(p, 200, () =>
        {
            for (int i = 0; i < 16; i++)
            {
                var (column, row) = (i % 4, i / 4);
                float x = 50 * column - 75, y = 50 * row - 75;
                bool isUp = column % 2 == 0;
                var color = (isUp ? Rgb(0xEDB77F) : Rgb(0xDFA069)).Lighter(0.06f * (i * 7 % 4));
                // Even columns slant up and odd ones down, which makes the zigzag; the number of
                // columns must stay even for it to go on across the edge. A plank is 47 high in a
                // row of 50, and the background shows through as the joint. The top row reaches y
                // 75 + 72 = 147, so it needs Tiled.
                p.Fill(Polygon((-25, isUp ? -25 : 25), (25, isUp ? 25 : -25), (25, isUp ? 72 : 22), (-25, isUp ? 22 : 72))
                    .Grown(-1.4f).At(x, y), color);
            }
        });
    }

    static void Meadow(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xA9DF86));
        Tiled(p, 200, () =>
        {
            for (int i = 0; i < 26; i++)
            {
                float x = 190 * Shape.Jitter(i, 1) - 95, y = 190 * Shape.Jitter(i, 2) - 95;
                p.Fill(Oval(5, 15).Turned(18).At(x - 3, y) + Oval(5, 17).At(x, y + 2) + Oval(5, 15).Turned(-18).At(x + 3, y),
                    Rgb(0x86C866));
                if (i % 4 != 0) continue;
                // Each fourth tuft bears a flower. A petal is moved out by 6 first and turned
                // afterwards, so the five spread around the centre; the other way round they would
                // lie on one spot.
                for (int petal = 0; petal < 5; petal++)
                    p.Fill(Oval(7, 9).At(0, 6).Turned(72 * petal).At(x, y + 12), i % 8 == 0 ? Enamel : Rgb(0xFFC7DA));
                p.Fill(Circle(3.4f).At(x, y + 12), Sunshine);
            }
        });
    }

    static void Hexagons(Painter p)
    {
        p.Fill(p.Whole, Joint);
        Color[] colors = [Rgb(0xBFE6DE), Rgb(0xE3DCF7), Rgb(0xD2ECFA)];
        Tiled(p, 200, () =>
        {
            for (int i = 0; i < 16; i++)
            {
                var (column, row) = (i % 4, i / 4);
                // Odd rows shift by half a hexagon, so their last one is centred on the edge at x
                // 100. The points, 32 high, fit between those of the next row, 50 away.
                float x = 50 * column - 75 + row % 2 * 25, y = 50 * row - 75;
                p.Fill(Polygon((0, 32), (25, 17), (25, -17), (0, -32), (-25, -17), (-25, 17)).Grown(-2.2f)
                    .At(x, y), colors[(i + row) % 3]);
            }
        });
    }

    static void Tatami(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xDDE0A2));
        for (int line = 0; line < 50; line++) p.Fill(Box(200, 1.3f).At(0, 4 * line - 98), Rgb(0xC5CB86));
        Figure[] mats = [Box(200, 100).At(0, 50), Box(100, 100).At(-50, -50), Box(100, 100).At(50, -50)];
        // Subtracting the shrunken mat leaves a border 7 wide. Cutting that with the mat shrunk by
        // 5.5 keeps only its inner 1.5 for the lighter line.
        foreach (var mat in mats) p.Fill(mat - mat.Grown(-7), Rgb(0x5F8F74))
            .Fill((mat - mat.Grown(-7)) & mat.Grown(-5.5f), Rgb(0x86B394));
    }

    static void Cobbles(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xB9AFCB));
        Tiled(p, 200, () =>
        {
            for (int i = 0; i < 36; i++)
            {
                var (column, row) = (i % 6, i / 6);
                // Six stones at 33.3 fill the 200, and odd rows shift by half a stone. The six
                // rows are even in number, so the shift also fits at the top edge.
                float x = 33.3f * column - 83 + row % 2 * 16.6f, y = 33.3f * row - 83;
                float width = 29 + 3 * Shape.Jitter(i, 1), height = 28 + 3 * Shape.Jitter(i, 2);
                p.Clay(Box(width, height, 11).Turned(8 * Shape.Jitter(i, 3) - 4).At(x, y), Rgb(0xDCD5E8)
                    .Darker(0.07f * (i * 5 % 4)), 0.35f);
            }
        });
    }

    static void Biscuits(Painter p)
    {
        p.Fill(p.Whole, Rgb(0x9A6148));
        foreach (var (x, y) in ((int, int)[])[(-50, 50), (50, -50), (50, 50), (-50, -50)])
        {
            p.Clay(Box(92, 92, 12).At(x, y), Rgb(0xF4C98E), 0.5f);
            // Remainder and whole quotient by 3 give the column and row of a grid of nine holes:
            // hole 5 lies at (26, 0) from the centre.
            for (int hole = 0; hole < 9; hole++)
                p.Fill(Circle(3.2f).At(x + 26 * (hole % 3 - 1), y + 26 * (hole / 3 - 1)), Rgb(0xD79F63));
        }
    }

    static void Panelling(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xFFE9C9));
        // The stripes end at y -55, behind the wainscot's rail, which spans -61.5 to -52.5. The
        // wainscot must therefore be painted after them.
        for (int stripe = 0; stripe < 5; stripe++) p.Fill(Box(20, 190).At(40 * stripe - 80, 40), Rgb(0xFFDDB0));
        Wainscot(p, Rgb(0xF7A58E), 78);
    }

    static void Tiles(Painter p)
    {
        p.Fill(p.Whole, Joint);
        for (int i = 0; i < 32; i++)
        {
            var (column, row) = (i % 4, i / 4);
            p.Fill(Box(46, 30, 7).At(50 * column - 75 + row % 2 * 25, 34 * row - 118), (TileTop.Lighter(0.25f), TileBottom));
        }
        // In odd rows the last tile is centred at x 100 and loses half of itself. This draws the
        // same tile at -100, where the other half shows.
        for (int i = 0; i < 4; i++) p.Fill(Box(46, 30, 7).At(-100, 34 * (2 * i + 1) - 118), (TileTop.Lighter(0.25f), TileBottom));
        p.Fill(Box(200, 16).At(0, -127), Rgb(0x74C7B8));
    }

    static void Bricks(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xF3D3BC));
        for (int row = 0; row < 12; row++)
        {
            // In even rows columns 0 and 4 are the two halves of one brick, at x -100 and 100.
            // Their shades agree because column * 5 % 4 is 0 for both; other factors could show a
            // seam.
            for (int column = 0; column < 5; column++)
                p.Fill(Box(46, 18, 4).At(50 * column - 100 + row % 2 * 25, 22.5f * row - 123),
                    Brick.Lighter(0.16f * ((row * 3 + column * 5) % 4) / 2));
        }
    }

    static void Blossoms(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xE9E0FA));
        for (int i = 0; i < 8; i++)
        {
            // The right column sits half a step of 26 higher: blossom 3 is at (50, 48), between
            // its neighbours at 22 and 74 on the left.
            float x = i % 2 * 100 - 50, y = i / 2 * 52 - 30 + i % 2 * 26;
            for (int petal = 0; petal < 5; petal++)
                p.Fill(Oval(15, 18).At(0, 11).Turned(72 * petal).At(x, y), i % 2 == 0 ? Rgb(0xFFAFC8) : Rgb(0xFFF4F0));
            p.Fill(Circle(6).At(x, y), Sunshine);
            p.Fill(Oval(9, 20).Turned(60).At(x + 28, y - 14) + Oval(9, 20).Turned(-60).At(x - 28, y - 14), Rgb(0x9FD8B0));
        }
        Wainscot(p, Rgb(0xB79DE6), 58);
    }

    static void Logs(Painter p)
    {
        for (int row = 0; row < 9; row++)
        {
            float y = 30 * row - 120;
            // A log is 31 high in a row of 30, so no gap opens between two of them.
            p.Fill(Box(204, 31).At(0, y), (Rgb(0xE2A871), Rgb(0xB9794B)));
            p.Soft(Box(200, 4).At(0, y + 9), Color.White.WithAlpha(0.3f), 2);
            p.Fill(Oval(16, 7).At(row * 83 % 200 - 100, y - 2), Rgb(0xA5663B))
                .Fill(Oval(8, 3).At(row * 83 % 200 - 100, y - 2), Rgb(0xCB8C5C));
        }
    }

    static void Clouds(Painter p)
    {
        p.Fill(p.Whole, (Rgb(0x9BD8FA), Rgb(0xDFF4FF)));
        foreach (var (x, y, size) in ((float, float, float)[])[(-45, 70, 1), (52, 12, 0.8f), (-40, -45, 0.7f)])
        {
            // The cloud is drawn around its own origin and scaled as a whole. Even the largest
            // spans only x -83 to 0, so none is cut at the edge.
            p.At(x, y, () => p.Fill(Circle(20).At(-18, 0) + Circle(26).At(6, 8) + Circle(17).At(28, 0) + Pill(82, 26).At(3, -8),
                (Color.White, Rgb(0xEDF6FF))), scale: size);
        }
        p.Fill(Oval(150, 70).At(-50, -135) + Oval(150, 54).At(50, -135) + Oval(100, 54).At(-100, -135) + Oval(100, 70)
            .At(110, -135), Rgb(0xA5DE9C));
    }

    static void Ivy(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xFFF6E4));
        for (int lath = 0; lath < 4; lath++) p.Fill(Box(7, 270).At(50 * lath - 75, 0), Rgb(0xF0D3A8));
        for (int lath = 0; lath < 4; lath++) p.Fill(Box(200, 7).At(0, 66 * lath - 95), Rgb(0xF0D3A8));
        for (int i = 0; i < 34; i++)
        {
            // The sine makes two whole waves across the tile, so the garland's height, apart from
            // jitter, agrees at both edges.
            float along = i / 34f, x = 200 * along - 100,
                y = 95 + 22 * MathF.Sin(along * MathF.Tau * 2) - 26 * Shape.Jitter(i, 1);
            p.Fill(Heart(25).Turned(180 + 50 * (Shape.Jitter(i, 2) - 0.5f)).At(x, y), i % 3 == 0 ? Rgb(0x9BD66B) : Rgb(0x6FBF6B));
        }
        Wainscot(p, Rgb(0x8CC9A0), 46);
    }

    static void Icing(Painter p)
    {
        p.Fill(p.Whole, Rgb(0xFFE3B3));
        for (int i = 0; i < 24; i++)
            p.Fill(Pill(15, 5).Turned(180 * Shape.Jitter(i, 3)).At(190 * Shape.Jitter(i, 1) - 95, 150 * Shape.Jitter(i, 2) - 120),
                ((Color[])[Rgb(0xFF8FB4), Rgb(0x7FD6C2), Rgb(0xFFC34D), Rgb(0xA88BEA)])[i % 4]);
        var icing = Box(204, 90).At(0, 95);
        // The drips are 74, 142, 108, 74 and 142 long around y 48, so their tips hang at 11, -23,
        // -6, 11 and -23. They join the band as one figure before Clay is called, which shades
        // them together without seams.
        for (int drop = 0; drop < 5; drop++)
            icing += Pill(34, 74 + 34 * (drop * 2 % 3)).At(40 * drop - 80, 48);
        p.Clay(icing + Pill(34, 74).At(-120, 48) + Pill(34, 74).At(120, 48), Rgb(0xFF9FC2), 0.4f);
    }

    /// <summary>Panels along the foot of a wall.</summary>
    static void Wainscot(Painter p, Color color, float height)
    {
        // For a height of 78 the top lies at 78 - 135 = -57. The panels are 28 lower than the
        // wainscot, so its height must be well above 28; the lowest passed here is 46, which
        // leaves 18.
        float top = height - WallHeight / 2f;
        p.Fill(Box(204, height + 4).At(0, top - height / 2 - 2), color).Fill(Box(204, 9).At(0, top), Trim);
        for (int panel = 0; panel < 4; panel++)
        {
            var face = Box(38, height - 28, 6).At(50 * panel - 75, top - height / 2);
            p.Fill(face, color.Darker(0.09f)).Fill(face.Grown(-3), color.Lighter(0.1f));
        }
        p.Fill(Box(204, 8).At(0, 4 - WallHeight / 2f), Trim);
    }
}
