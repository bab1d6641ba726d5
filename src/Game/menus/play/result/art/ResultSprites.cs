using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The pictures of the recipe result.</summary>
static class ResultSprites
{
    /// <summary>A stage curtain with a scalloped hem, a little higher than the screen.</summary>
    public static Sprite Curtain => Painter.Sprite("StageCurtain", 1320, 720, p =>
    {
        const float Fold = 88;
        for (float x = -7 * Fold; x <= 7 * Fold; x += Fold)
        {
            var pleat = Box(Fold + 1, 800, Fold / 2).At(x, 42);
            p.Fill(pleat, Slabs.Gold.Bottom).Fill(pleat.At(0, 12), (Slabs.Over.Lip, Slabs.Over.Bottom))
                .Soft(Pill(Fold / 2.4f, 740).At(x - 6, 50), Slabs.Over.Top.WithAlpha(0.75f), blur: 11);
        }
        p.Fill(Box(1320, 40).At(0, 340), Slabs.Title.Bottom);
        for (float x = -3.5f * 2 * Fold; x < 660; x += 2 * Fold)
            p.Slab(Oval(2 * Fold + 16, 150).At(x, 325), Slabs.Gold, lip: 4)
                .Fill(Oval(2 * Fold + 8, 140).At(x, 331), Slabs.Title.Face);
    }, pixelsPerUnit: 1);

    public static Sprite Spotlight => Painter.Sprite("Spotlight", 640, 640, p => p
        .Soft(Circle(225), Palette.FlameTip.WithAlpha(0.6f), blur: 22), pixelsPerUnit: 0.5f);

    /// <summary>A dome with its rim on the pivot.</summary>
    public static Sprite Cloche => Painter.Sprite("Cloche", 360, 440, p => p
        .Slab(Circle(22).At(0, 168), Slabs.Gold)
        .Slab(Pie(140, 0, 180).Grown(8).At(0, 8), Slabs.Silver)
        .Fill(Arc(116, 112, 44, 14).At(0, 8), Color.White)
        .Slab(Pill(320, 22).At(0, 4), Slabs.Silver)
        .Text("?", TextStyles.Shout(Slabs.Fair, 96), y: 82));

    public static Sprite Salver => Painter.Sprite("Salver", 420, 80, p => p.Slab(Pill(370, 24), Slabs.Gold, lip: 9));

    /// <summary>The medal for a rank, or the sleeping one for none yet. Its face is above the room for the score.</summary>
    public static Sprite Rosette(RECIPE_RANK_DEF? rank) => Painter.Sprite("Rosette", 240, 340, p =>
    {
        var metal = rank switch
        {
            null => Slabs.Secondary,
            RECIPE_RANK_DEF.PERFECT => Slabs.Gold,
            RECIPE_RANK_DEF.GOOD => Slabs.Silver,
            RECIPE_RANK_DEF.NORMAL => Slabs.Bronze,
            _ => Slabs.Low,
        };
        var ribbon = Polygon((-21, 0), (21, 0), (21, -142), (0, -122), (-21, -142)).Grown(4);
        var cloth = rank == null ? Slabs.Secondary : Slabs.Title;
        foreach (int side in (int[])[-1, 1])
            p.At(6 * side, 0, () => p.Sticker(ribbon, cloth).Fill(Box(9, 112).At(0, -60), Color.White.WithAlpha(0.7f)),
                turn: 17 * side);
        p.Sticker(Star(92, points: 16, waist: 0.88f).Grown(3), metal, border: 6)
            .Fill(Circle(74), (metal.Lip, metal.Top)).Fill(Circle(69), (metal.Top.Lighter(0.55f), metal.Bottom.Lighter(0.25f)));
        p.At(0, 36, () => PaintFace(p, rank));
    }, rank);

    public static Sprite Crown => CrownWith(keluTextTable.Get(eKELU_TEXT.RNK_HARD));

    public static Sprite Seal => Painter.Sprite("Seal", 440, 440, p => p
        .Sticker(Star(185, points: 14, waist: 0.84f).Grown(5), Slabs.Violet, border: 8)
            .Fill(Ring(140, 5), Color.White.WithAlpha(0.7f)));

    public static Sprite Lettering(PaintedWords words, SlabColors colors, float size, float width) => Painter.Sprite(
        "Lettering", width + 40, 2 * size, p => p.Text(words, TextStyles.Shout(colors, size), maxWidth: width),
            (words, colors, size), 3);

    static Sprite CrownWith(PaintedWords words) => Painter.Sprite("HardClear", 340, 340, p => p
        .Picture("crown", 190, y: 50, shadow: true)
        .Sticker(Pill(230, 62).At(0, -70), Slabs.Title, border: 6)
        .Text(words, TextStyles.On(Slabs.Title, 38), y: -70, maxWidth: 200), words);

    static void PaintFace(Painter p, RECIPE_RANK_DEF? rank)
    {
        var eye = rank switch
        {
            null => Arc(8, 200, 140, 4).At(0, 6),
            RECIPE_RANK_DEF.PERFECT => Heart(23).At(0, 3),
            RECIPE_RANK_DEF.GOOD => Arc(8, 15, 150, 5),
            _ => Oval(10, 13).At(0, 3),
        };
        var mouth = rank switch
        {
            null => Circle(4).At(0, -9),
            <= RECIPE_RANK_DEF.GOOD => Pie(11, 180, 180).Grown(2).At(0, -6),
            _ => Arc(9, 205, 130, 4).At(0, -3),
        };
        p.Soft(Oval(18, 10).At(-39, -10) + Oval(18, 10).At(39, -10), Palette.Coral.WithAlpha(0.8f), blur: 2)
            .Fill(eye.At(-25, 0) + eye.At(25, 0), rank == RECIPE_RANK_DEF.PERFECT ? Palette.Cherry : Palette.Text)
            .Fill(mouth, Palette.Berry);
    }
}
