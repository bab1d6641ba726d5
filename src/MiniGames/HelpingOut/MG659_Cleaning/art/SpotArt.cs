/*
 * Paints the spills and the cloth, and describes the bubbles of rubbing. The spills look random
 * but are reckoned from the kind and the loop index, so a kind has the same shape each time.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG659;

/// <summary>What guests have spilt, and what takes it away.</summary>
static class SpotArt
{
    public const int Kinds = 3;

    /// <summary>
    /// Indexed by kind, so it needs as many colours as there are Kinds.
    /// </summary>
    static readonly Color[] Spills = [Palette.Rgb(0xF2503F), Palette.Rgb(0x8A5236), Palette.Rgb(0x6B4A9E)];

    /// <summary>Of another colour than its spot.</summary>
    public static int GermOn(int kind) => kind switch { 0 => 1, 1 => 0, _ => 3 };

    /// <summary>Ketchup, a splash of chocolate, or blackberry jam with crumbs.</summary>
    public static Sprite Dirt(int kind) => Painter.Sprite("Dirt", 190, 190, p =>
    {
        var color = Spills[kind];
        int arms = 6 + 2 * kind;
        float radius = 36 + 5 * kind;
        var spill = Circle(radius);
        for (int i = 0; i < arms; i++)
        {
            // The remainder makes the arms uneven: on kind 0, with radius 36, the first four reach
            // 38, 47, 42 and 51.
            float reach = radius + 2 + i * 37 % 14;
            spill += (Circle(11 + i * 5 % 8).At(0, reach) + Box(13, reach).At(0, reach / 2)).Turned(360f * i / arms);
            if (i % 2 == 0) p.Clay(Circle(5 + i % 3 * 2).At(0, reach + 21).Turned(360f * i / arms + 14), color);
        }
        p.Clay(spill.Grown(3), color, shine: 0.8f)
            .Soft(Oval(34, 14).Turned(24).At(-18, 24), Color.White.WithAlpha(0.45f), blur: 3);
        // Kind 0 gets no crumbs, kind 1 four, kind 2 eight. Each is first turned on the spot, then
        // moved out by 22 or 35, and then turned round the middle.
        for (int i = 0; i < 4 * kind; i++)
            p.Clay(Box(11, 9, 3).Turned(40 * i).At(0, 22 + i * 13 % 26).Turned(47 * i), Palette.Dough, shine: 0.3f);
    }, kind, pixelsPerUnit: 1.5f);

    public static Sprite Cloth => Painter.Sprite("Duster", 150, 130, PaintCloth);

    public static void PaintCloth(Painter p)
    {
        var cloth = Curve("M-54 36 Q-22 46 10 38 Q40 32 56 40 Q48 8 56 -34 Q22 -44 -8 -36 Q-40 -28 -56 -38 Q-46 0 -54 36Z")
            .Grown(4);
        p.Shadow(cloth, drop: 7, blur: 5).Clay(cloth, Palette.Sunshine);
        p.Inside(cloth, () =>
        {
            for (int i = -1; i <= 1; i++)
                p.Fill(Box(9, 130).At(34 * i, 0) + Box(150, 9).At(0, 26 * i), Color.White.WithAlpha(0.75f));
        });
        p.Pen(Curve("M-30 24 Q-12 8 -18 -18 M22 20 Q30 2 20 -20"), Palette.Sunshine.Darker(0.35f).WithAlpha(0.6f), 4);
    }

    /// <summary>
    /// Gives nothing by itself; the duster calls for three bubbles at each complete stroke.
    /// </summary>
    public static ParticleEmitter Suds() => new()
    {
        Sprites = [ParticleSprites.Bubble], PlaysAtOnce = false, MaxParticles = 40, Shape = EmitterShape.Cone(80, radius: 30),
        Speed = (30, 110), Drag = 2, Lifetime = (0.5f, 0.9f), Size = (14, 34), Gravity = -6,
        SizeOverLife = [0.3f, (0.25f, 1), 1.1f], AlphaOverLife = [1, (0.75f, 1), 0],
    };
}
