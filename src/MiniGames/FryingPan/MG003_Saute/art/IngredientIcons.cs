/*
 * Supplies the icon pictures for the ingredients as one array whose positions serve as icon
 * numbers. Picture fetches a ready-made image, while Painted runs one of the drawing methods below
 * on a square canvas and gives the result the size of the onion picture, so both kinds look alike
 * in a row. Most of the drawing methods build their shapes through Lump, and later strokes cover
 * earlier ones, so their order matters.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG003;

/// <summary>The pictures on the icons: from the set where it has one, else painted to match.</summary>
static class IngredientIcons
{
    const float Canvas = 100;

    /// <summary>In the order of the icon numbers in the game's table of ingredients.</summary>
    public static Sprite[] All() =>
    [
        Picture("onion"), Picture("bacon"), Picture("potato"), Painted(MixedVegetables), Picture("carrot"), Picture("garlic"),
        Picture("squid"), Picture("poultry_leg"), Painted(Mince), Painted(Sausages), Picture("peanuts"), Painted(Meatballs),
        Picture("shrimp"), Picture("bell_pepper"), Picture("cut_of_meat"), Painted(Clam), Painted(PorkBelly),
    ];

    static Sprite Picture(string name) => TapIconTemplates.InnerPicture(name);

    static Sprite Painted(Action<Painter> paint) =>
        Painter.Sprite("Ingredient", Canvas, Canvas, paint) with { Size = Picture("onion").Size };

    /// <summary>
    /// The dark lip goes down first, so that the fill covers its inner part and leaves an outline;
    /// the shine comes last, on top.
    /// </summary>
    static void Lump(Painter p, Figure figure, Color color) =>
        p.Lip(figure, color.Darker(0.55f), 3).Fill(figure, (color.Lighter(0.25f), color.Darker(0.15f))).Shine(figure, 0.5f, 3);

    static void MixedVegetables(Painter p) =>
        p.Picture("carrot", 70, 14, 14).Picture("broccoli", 54, -22, 12).Picture("onion", 56, 0, -20);

    static void Mince(Painter p)
    {
        const int Strands = 17;
        // Counts down, so strands with low numbers end up on top. Every third one, from 0 to 15,
        // takes the spotted colour: 6 of 17.
        for (int i = Strands - 1; i >= 0; i--)
        {
            var place = Shape.Spread(i, Strands, 33);
            var strand = Arc(11, 20, 160, 12).Turned(100 * Shape.Jitter(i) - 50).At(place.X, 0.72f * place.Z - 8);
            Lump(p, strand, i % 3 == 0 ? MeatRawSpots : MeatRaw);
        }
    }

    static void Sausages(Painter p)
    {
        var (sausage, cut) = (Arc(58, 55, 70, 26).At(0, -52).Turned(25), Line(4, (51, -5), (65, 5)));
        // The cuts get the same shift of -52 and turn of 25 as the sausage, which keeps them on
        // its curve; change both together.
        var cuts = (cut.Turned(72) + cut.Turned(90) + cut.Turned(108)).At(0, -52).Turned(25);
        foreach (var (x, y) in ((int, int)[])[(-4, 18), (6, -16)])
        {
            Lump(p, sausage.At(x, y), MeatRaw.Darker(0.15f));
            p.Fill(cuts.At(x, y), Fat);
        }
    }

    static void Meatballs(Painter p)
    {
        Lump(p, Circle(24).At(0, 20), MeatDone);
        Lump(p, Circle(24).At(-22, -16), MeatDone);
        Lump(p, Circle(24).At(22, -16), MeatDone);
    }

    static void Clam(Painter p)
    {
        Lump(p, Box(40, 18, 7).At(0, -32), Mushroom);
        // The outer ribs come first and the middle one last, so each overlaps its outer neighbour.
        // Rib 3 is 63 long and turned by 42, rib 0 is 72 long and upright.
        foreach (int rib in (int[])[-3, 3, -2, 2, -1, 1, 0])
        {
            var ridge = Drop(72 - 3 * Math.Abs(rib)).Scaled(0.45f, -1).At(0, 34).Turned(14 * rib);
            Lump(p, ridge.At(0, -34), rib % 2 == 0 ? Dough : Mushroom);
        }
    }

    static void PorkBelly(Painter p)
    {
        var slab = Box(84, 54, 14).Turned(14);
        Lump(p, slab, MeatRawSpots);
        // The stripes are wider than the slab, 90 against 84, so that they reach its edges once
        // clipped to it.
        p.Inside(slab, () => p.Fill((Box(90, 12).At(0, 22) + Box(90, 7).At(0, 2) + Box(90, 5).At(0, -14)).Turned(14), Fat));
    }
}
