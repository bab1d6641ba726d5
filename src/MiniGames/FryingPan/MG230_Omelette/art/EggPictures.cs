using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG230;

/// <summary>Beaten egg from above as it sets in the pan, and the brown skin that it gets below.</summary>
static class EggPictures
{
    public const float Width = 15.4f;

    /// <summary>Of a picture, in its own units: 10 for each of the pan's.</summary>
    const float Side = 10 * Width;

    static readonly Color Liquid = Color.Lerp(Palette.Yolk, Palette.Sunshine, 0.45f);
    static readonly Color Set = Color.Lerp(Palette.Yolk, Palette.Butter, 0.55f);
    public static readonly Color Cheese = Palette.Oil.Lighter(0.12f);

    /// <summary>Just poured, filming over, in soft curds, and set.</summary>
    public static readonly Material[] Plain = [.. Stages(PaintCurds, PaintSet)];

    public static readonly Material[] WithCheese =
        [.. Stages(p => PaintCheese(PaintCurds(p), strands: 26), p => PaintCheese(PaintSet(p), strands: 34))];

    public static readonly Material Skin = Of("Omelette skin", PaintSkin, gloss: 0.6f);

    /// <summary>A level surface that shows the middle of a picture.</summary>
    public static Shape Pool(float radius) =>
        Shape.Lathe((radius, 0), (0, 0)).Map(point => new(0.5f - point.X / Width, 0.5f - point.Z / Width));

    static Material Of(string name, Func<Painter, Painter> paint, float gloss) => new(name)
    {
        Gloss = gloss, Texture = Painter.Texture(name, Side, Side, p => paint(p), mipmaps: true),
    };

    static IEnumerable<Material> Stages(Func<Painter, Painter> curds, Func<Painter, Painter> set) =>
        [Of("Raw egg", PaintRaw, 0.8f), Of("Filmy egg", PaintFilm, 0.7f), Of("Egg curds", curds, 0.5f), Of("Set egg", set, 0.4f)];

    static Painter PaintRaw(Painter p)
    {
        p.Fill(p.Whole, Liquid);
        for (int i = 0; i < 18; i++)
        {
            var place = Shape.Spread(i, 18, 72);
            var swirl = Arc(10 + 16 * Shape.Jitter(i), 360 * Shape.Jitter(i, 1), 170, 3 + 5 * Shape.Jitter(i, 2));
            var color = i % 3 == 0 ? Palette.Oil : Palette.Butter.Lighter(0.3f);
            p.Soft(swirl.At(place.X, place.Z), color.WithAlpha(0.6f), blur: 2);
        }

        return Bubbles(p, 40).Fill(Arc(56, 112, 34, 4), Shine).Fill(Arc(56, 98, 6, 4), Shine).Fill(Arc(57, -50, 14, 3), Shine);
    }

    static Painter PaintFilm(Painter p)
    {
        PaintRaw(p).Soft(Ring(80, 24), Set, blur: 7);
        for (int i = 0; i < 22; i++)
        {
            var place = Shape.Spread(i, 22, 66);
            var island = Oval(12 + 14 * Shape.Jitter(i, 3), 9 + 8 * Shape.Jitter(i, 4)).Turned(180 * Shape.Jitter(i, 5));
            p.Soft(island.At(place.X, place.Z), Set.Lighter(0.15f).WithAlpha(0.85f), blur: 3);
        }

        return Bubbles(p, 24);
    }

    /// <summary>Still runny: only a few lumps have set.</summary>
    static Painter PaintCurds(Painter p) => Curds(PaintRaw(p).Soft(Ring(80, 12), Set, blur: 5), 20, 12);

    static Painter PaintSet(Painter p) => Curds(p.Fill(p.Whole, Color.Lerp(Liquid, Set, 0.85f)), 100, 14);

    /// <summary>Soft lumps, each with a shaded foot and a little light.</summary>
    static Painter Curds(Painter p, int count, float size)
    {
        for (int i = 0; i < count; i++)
        {
            var place = Shape.Spread(i * 37 % count, count, 80);
            float radius = size * (0.35f + 0.35f * Shape.Jitter(i, 6));
            var lump = (Circle(radius) + Circle(0.75f * radius).At(0.9f * radius, 0.3f * radius)
                + Circle(0.6f * radius).At(-0.3f * radius, 0.85f * radius)).Turned(360 * Shape.Jitter(i, 7)).At(place.X, place.Z);
            p.Soft(lump.At(0, -1.5f), Palette.Oil.WithAlpha(0.4f), blur: 2);
            p.Soft(lump, Color.Lerp(Liquid, Set.Lighter(0.2f), 0.35f + 0.65f * Shape.Jitter(i, 8)), blur: 1.4f);
            if (i % 3 == 0) p.Soft(Arc(0.6f * radius, 90, 70, 1.2f).At(place.X, place.Z), Shine.WithAlpha(0.6f), blur: 0.5f);
        }

        return p;
    }

    static Painter PaintCheese(Painter p, int strands)
    {
        for (int i = 0; i < strands; i++)
        {
            var place = Shape.Spread(i, strands, 70);
            var strand = Arc(8 + 10 * Shape.Jitter(i, 9), 360 * Shape.Jitter(i, 10), 50 + 60 * Shape.Jitter(i, 11), 3.4f)
                .At(place.X, place.Z);
            p.Fill(strand.At(0, -0.8f), Cheese.Darker(0.2f).WithAlpha(0.6f)).Fill(strand, Cheese);
        }

        return p;
    }

    static Painter PaintSkin(Painter p)
    {
        p.Fill(p.Whole, Color.Lerp(Palette.Yolk, Palette.Butter, 0.35f));
        for (int i = 0; i < 60; i++)
        {
            var place = Shape.Spread(i, 60, 80);
            var patch = Oval(8 + 16 * Shape.Jitter(i, 12), 5 + 6 * Shape.Jitter(i, 13)).Turned(180 * Shape.Jitter(i, 14));
            var color = (i % 4) switch
            {
                0 => Color.Lerp(Palette.Oil, Palette.Grain, 0.4f),
                1 => Palette.Butter,
                _ => Palette.Oil.Lighter(0.2f),
            };
            p.Soft(patch.At(place.X, place.Z), color.WithAlpha(0.6f), blur: 2.5f);
        }

        return p;
    }

    static Painter Bubbles(Painter p, int count)
    {
        for (int i = 0; i < count; i++)
        {
            var place = Shape.Spread(i * 17 % count, count, 70);
            var bubble = Circle(0.8f + 1.8f * Shape.Jitter(i, 15) * Shape.Jitter(i, 16)).At(place.X, place.Z);
            p.Fill(bubble, Palette.Butter.WithAlpha(0.5f)).Pen(bubble, Color.White.WithAlpha(0.8f), 0.5f);
        }

        return p;
    }

    static Color Shine => Color.White.WithAlpha(0.85f);
}
