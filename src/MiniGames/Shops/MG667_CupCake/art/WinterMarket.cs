/*
 * Paints the backdrop as one still picture. Ground works from far to near: sky and flakes, hills,
 * firs, huts, a bank of snow, the snowman and at last the lights, and each step covers part of
 * those before it. Nothing here draws random numbers; scattered places come from remainders and
 * sines of the loop's index, so the picture is the same each time.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG667;

/// <summary>A market in the snow, with firs and a chain of lights.</summary>
static class WinterMarket
{
    static readonly Color Snow = Palette.Rgb(0xF4FAFF), Fir = Palette.Rgb(0x8CC8BC);

    static readonly Color[] Colors = [Palette.Sunshine, Palette.Rose, Palette.Mint, Palette.Tangerine];

    public static Sprite Ground => FlatStage.Ground("WinterMarket", p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0xA9CDF5), Palette.Rgb(0xF9E3EE)));
        for (int i = 0; i < 90; i++)
        {
            // The remainder after 1 scatters the flakes without a visible grid. For i = 1 the
            // shares are 0.755 and 0.570, which gives x = 0.255 of the width and y = 60 + 160 =
            // 220; y stays between 60 and 340.
            var flake = Circle(2 + i % 3).At((i * 0.7548777f % 1 - 0.5f) * Backdrops.Width, 60 + i * 0.5698403f % 1 * 280);
            p.Fill(flake, Color.White.WithAlpha(0.8f));
        }
        p.Fill(Oval(900, 260).At(-360, 40), Palette.Rgb(0xE3EFFC)).Fill(Oval(1000, 230).At(420, 30), Palette.Rgb(0xE9F2FD));
        // Sines make the firs uneven: heights from 110 to 146, sizes from 0.6 to 1.
        for (int i = -7; i <= 7; i++)
            Tree(p, 104 * i + 20 * MathF.Sin(5 * i), 128 + 18 * MathF.Cos(3 * i), 0.8f + 0.2f * MathF.Sin(7 * i));
        Hut(p, -252, Palette.Coral);
        Hut(p, 118, Palette.Mint);
        // This must follow the huts and firs, since it buries their feet, and precede the snowman,
        // who stands in front of it.
        p.Fill(Oval(1900, 120).At(0, 62), (Color.White, Snow));
        Snowman(p, -78);
        Lights(p);
    });

    /// <summary>The snow on a branch.</summary>
    static Figure Cap => Polygon((-12, 60), (12, 60), (20, 26), (7, 32), (0, 24), (-8, 32), (-20, 26));

    static void Tree(Painter p, float x, float y, float size) => p.At(x, y, () =>
    {
        for (int i = 0; i < 3; i++)
        {
            // Each branch is narrower than the one below and painted over its tip. The cap is cut
            // to the branch's own shape, so no snow hangs in the air.
            var branch = Polygon((-34 + 7 * i, 0), (34 - 7 * i, 0), (0, 44)).Grown(5).At(0, -30 + 27 * i);
            p.Fill(branch, (Fir.Lighter(0.25f), Fir))
                .Fill(branch & Cap.At(0, -35 + 27 * i), Snow);
        }
    }, scale: size);

    /// <summary>A stall on the other side of the market, with light in it.</summary>
    static void Hut(Painter p, float x, Color cloth) => p.At(x, 138, () =>
    {
        p.Fill(Box(104, 84, 6), (Palette.Rgb(0xDDBFB4), Palette.Rgb(0xC9A6A2)))
            .Soft(Box(76, 36, 8).At(0, -2), Palette.Sunshine, blur: 10).Fill(Box(76, 34, 6).At(0, -2), Palette.Rgb(0xFFE9AE));
        for (int i = -3; i <= 3; i++)
            p.Fill(Box(17, 26, 8).At(17 * i, 24), i % 2 == 0 ? cloth.Lighter(0.45f) : Snow);
        p.Fill(Polygon((-62, 34), (62, 34), (40, 62), (-40, 62)).Grown(5), (Color.White, Snow));
    });

    static void Snowman(Painter p, float x) => p.At(x, 120, () =>
    {
        p.Clay(Circle(27), Snow).Clay(Circle(19).At(0, 36), Snow)
            .Fill(Circle(2.4f).At(-7, 40) + Circle(2.4f).At(7, 40), Palette.Text)
            .Fill(Polygon((0, 37), (0, 31), (16, 33)).Grown(1), Palette.Tangerine)
            .Clay(Box(40, 9, 4).At(0, 20), Palette.Coral.Lighter(0.2f)).Clay(Box(9, 22, 4).At(12, 9), Palette.Coral.Lighter(0.2f))
            .Clay(Box(30, 6, 3).At(0, 53) + Box(20, 16, 4).At(0, 61), Palette.Lilac);
    });

    static void Lights(Painter p)
    {
        for (int i = -18; i < 18; i++)
        {
            float from = Hang(i), to = Hang(i + 1);
            p.Pen(Line(1, (44 * i, from), (44 * i + 44, to)), Palette.Rgb(0x7C9CCB), 2.5f);
        }
        for (int i = -18; i <= 18; i++)
        {
            // The remainder of a negative number is negative in C#, so Abs keeps the index valid;
            // it also mirrors the colours about the middle.
            var color = Colors[Math.Abs(i) % Colors.Length];
            p.Soft(Circle(14).At(44 * i, Hang(i) - 11), color.WithAlpha(0.45f), blur: 7)
                .Clay(Oval(13, 17).At(44 * i, Hang(i) - 11), color);
        }
    }

    /// <summary>
    /// The height of the wire at lamp i: 298 at every sixth lamp, where it seems to be tied up, and
    /// 284 halfway between, as at i = 3.
    /// </summary>
    static float Hang(int i) => 298 - 14 * MathF.Abs(MathF.Sin(MathF.PI * i / 6));
}
