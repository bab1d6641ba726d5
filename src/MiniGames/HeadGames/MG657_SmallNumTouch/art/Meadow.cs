/*
 * Paints the ground under the dish in layers, each over the last: grass, soft patches, tufts,
 * blanket, then flowers and toadstools. Patches and Scatter take their places from Spot, which
 * works them out from an index instead of drawing them at random, so each build gives the same
 * picture.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG657;

/// <summary>A picnic blanket in a sunny meadow, seen from above.</summary>
static class Meadow
{
    static readonly Color Grass = Palette.Rgb(0x9BDC7C), DeepGrass = Palette.Rgb(0x6FC46B), Cloth = Palette.Rgb(0xFFD0C2);

    public static Sprite Ground => FlatStage.Ground("Meadow", p =>
    {
        p.Fill(p.Whole, (Grass.Lighter(0.12f), Grass));
        Patches(p);
        Scatter(p, 150, Tuft);
        p.At(0, -6, () => Blanket(p), turn: -2.5f);
        Scatter(p, 34, Flower);
        Toadstool(p, -528, -176, 0.8f);
        Toadstool(p, -552, -206, 0.5f);
        Toadstool(p, 540, 4, 0.7f);
    });

    static void Patches(Painter p)
    {
        for (int i = 0; i < 26; i++)
        {
            var (x, y) = Spot(i, 3);
            p.Soft(Oval(240, 130).At(x, y), (i % 2 == 0 ? DeepGrass : Palette.Rgb(0xC4EE96)).WithAlpha(0.4f), blur: 34);
        }
    }

    static void Blanket(Painter p)
    {
        var blanket = Box(958, 612, 40);
        p.Shadow(blanket, drop: 12, blur: 12, strength: 0.28f);
        // The fringe goes down before the cloth, which covers the inner ends: a tassel at 308
        // reaches from 295 to 321, and the cloth ends at 306.
        for (float x = -464; x <= 464; x += 14.5f)
            p.Fill(Pill(7, 26).At(x, 308) + Pill(7, 26).At(x, -308), Palette.Linen);
        p.Fill(blanket, (Palette.Linen, Palette.Rgb(0xFFF1E4))).Inside(blanket, () =>
        {
            // Both sets of bands are longer than the cloth and get clipped to it; being
            // translucent, they add up where they cross.
            for (float x = -442; x < 480; x += 104) p.Fill(Box(52, 640).At(x, 0), Cloth.WithAlpha(0.75f));
            for (float y = -286; y < 330; y += 104) p.Fill(Box(980, 52).At(0, y), Cloth.WithAlpha(0.75f));
        });
        p.Shine(blanket, 0.8f, inset: 5);
    }

    static void Tuft(Painter p, int i) => p.Pen(
        Curve("M-9 -6 Q-8 4 -13 9 M0 -6 Q0 6 1 13 M9 -6 Q8 4 14 8"),
        (i % 3 == 0 ? Palette.DarkLeaf : DeepGrass).WithAlpha(0.75f), 4);

    static void Flower(Painter p, int i)
    {
        Color petal = (i % 3) switch { 0 => Color.White, 1 => Palette.Rose, _ => Palette.Lilac.Lighter(0.3f) };
        p.Soft(Circle(13).At(2, -5), Palette.DarkLeaf.WithAlpha(0.5f), blur: 3);
        for (int leaf = 0; leaf < 5; leaf++) p.Clay(Oval(11, 13).At(0, 9).Turned(72 * leaf + 20 * i), petal, shine: 0.3f);
        p.Clay(Circle(5.5f), Palette.Sunshine);
    }

    static void Toadstool(Painter p, float x, float y, float size) => p.At(x, y, () =>
    {
        p.Soft(Oval(74, 20).At(6, -32), Palette.DarkLeaf.WithAlpha(0.6f), blur: 6)
            .Clay(Box(26, 44, 12).At(0, -14), Palette.Linen);
        var cap = Oval(88, 70).At(0, 6) & Box(100, 60).At(0, 30);
        p.Clay(cap.Grown(3), Palette.Cherry)
            .Fill(Circle(8).At(-18, 20) + Circle(6).At(12, 30) + Circle(7).At(24, 13), Palette.Linen);
    }, scale: size);

    /// <summary>On the grass around the blanket, the same every time.</summary>
    static void Scatter(Painter p, int count, Action<Painter, int> paint)
    {
        for (int i = 0; i < count; i++)
        {
            // The count also sets the seed, so a new count moves all of them: 150 tufts use terms
            // 151 to 300, 34 flowers 35 to 68.
            var (x, y) = Spot(i, 1 + count);
            // Half the blanket is 479 by 306, and the margin allows for its turn. A skipped spot
            // isn't replaced, so fewer than count may be painted.
            if (MathF.Abs(x) < 500 && MathF.Abs(y) < 330) continue;
            p.At(x, y, () => paint(p, i), scale: 0.8f + i % 4 * 0.12f);
        }
    }

    /// <summary>
    /// Takes the fraction of a multiple and centres it: for i 0 and seed 3, 2.2646 leaves 0.2646,
    /// so x is -0.2354 of the width.
    /// </summary>
    static (float X, float Y) Spot(int i, int seed) => (
        ((i + seed) * 0.7548777f % 1 - 0.5f) * Backdrops.Width, ((i + seed) * 0.5698403f % 1 - 0.5f) * Backdrops.Height);
}
