/*
 * Describes foods as data: a profile along the axis, a skin and the rings of a cut face, from
 * which Food derives whole, sliced and diced shapes. The second-to-last ring also gives the colour
 * of dice and sticks. Bacon is not round, so BaconSlab builds its block directly.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Fruit, and what is not on the everyday shelf.
public static partial class Foods
{
    public static readonly Food Strawberry = new("strawberry", 6, 2.9f, share => Plump(share) * (0.62f + 0.68f * share), Cherry,
        [(0.18f, Enamel), (0.45f, Fat), (0.7f, Coral), (1, Cherry)])
    { Crown = () => Calyx(1.1f), Seeds = () => Pips(12, 0.58f, 0.3f, 0.022f, Fat), Specks = Butter, Material = Materials.Wet };

    public static readonly Food Kiwi = new("kiwi", 7, 2.9f, Plump, Cocoa.Lighter(0.1f),
        [(0.2f, EggCream), (0.32f, PaleLeaf), (0.5f, Leaf), (1, Pea)])
    { Seeds = () => Pips(16, 0.42f, 0.06f, 0.03f, MeatBurnt).Add(Pips(16, 0.54f, 0.04f, 0.025f, MeatBurnt).Turn(0, 11, 0)) };

    /// <summary>
    /// Must stay below Kiwi, since static fields initialise in order of text; the copy keeps its
    /// rings and seeds.
    /// </summary>
    public static readonly Food PeeledKiwi = Kiwi with { Name = "peeled kiwi", Skin = Pea, Material = Materials.Wet };

    public static readonly Food Avocado = new("avocado", 9.4f, 3.7f, share => Bulge(share, 2.4f) * (1.25f - 0.6f * share),
        DarkLeaf.Darker(0.55f), [(0.45f, Butter), (0.72f, PaleLeaf), (0.92f, Leaf), (1, Pea)]);

    public static readonly Food PeeledAvocado = Avocado with { Name = "peeled avocado", Skin = Leaf.Lighter(0.3f) };

    /// <summary>
    /// The wrinkles fall at shares 0.29, 0.46, 0.64 and 0.81; a piece shows those between its cuts.
    /// </summary>
    public static readonly Food SweetPotato = new("sweet potato", 13, 2.9f, share => Bulge(share, 1.5f), Cherry.Darker(0.45f),
        [(0.5f, Butter), (0.8f, PotatoFlesh), (0.86f, Yolk), (0.92f, PotatoFlesh), (1, Flour)])
    { Wrinkles = 4 };

    /// <summary>
    /// Length 5.2 is just over 2.5 × 2, so IsLong holds and Whole lays the egg on its side.
    /// </summary>
    public static readonly Food BoiledEgg = new("boiled egg", 5.2f, 2, share => Round(share) * (1.13f - 0.26f * share), Enamel,
        [(0.5f, Butter), (0.54f, Enamel), (0.9f, Enamel), (1, Enamel)])
    { Material = Materials.Wet };

    /// <summary>
    /// The outermost ring has the skin's colour, so AddRibs darkens it in the furrows too.
    /// </summary>
    public static readonly Food RedPepper = new("red pepper", 6.6f, 3.1f, Blocky, Palette.Tomato,
        [(0.3f, Butter), (0.36f, Palette.Tomato.Darker(0.5f)), (0.74f, Palette.Tomato.Darker(0.3f)), (0.78f, TomatoFlesh),
            (1, Palette.Tomato)])
    {
        Crown = () => Stalk(DarkLeaf),
        Seeds = () => Pips(9, 0.34f, 0.07f, 0.05f, Enamel),
        Ribs = 5,
        Furrow = 0.16f,
        Material = Materials.Wet,
    };

    /// <summary>Not round: model it with <see cref="BaconSlab"/>.</summary>
    public static readonly Food Bacon = new("bacon", 13, 3.5f, Rod, MeatRaw,
        [(0.2f, MeatRaw), (0.3f, Fat), (0.45f, Fat), (0.55f, MeatRaw), (0.8f, MeatRaw), (1, MeatRawSpots)]);

    /// <summary>A streaky block with wavy sides that lies along x around the origin, 14 × 1.7 × 7.</summary>
    public static Shape BaconSlab()
    {
        Color[] streaks = [MeatHalfSpots, MeatRaw, MeatRaw, Fat, Fat, MeatRaw, MeatRaw, MeatRawSpots, Fat, MeatRaw, MeatRaw, Fat];
        // Flattens top and bottom: 0.1 becomes about 0.45. The sign is put back afterwards, as a
        // fractional power of a negative number is NaN.
        static float Squarish(float value) => MathF.CopySign(MathF.Pow(MathF.Abs(value), 0.35f), value);
        return Shape.Surface(32, 16, (u, v) =>
            {
                // At v = 0 and 1/16 along is -7 both times, but girth goes from 0 to 1, which
                // closes the end with a flat cap; the other end does likewise.
                var (along, girth) = (Math.Clamp((v - 0.5f) * 16, -7, 7), v is 0 or 1 ? 0 : 1);
                return new(along, 0.85f * girth * Squarish(Maths.Sin(-360 * u)), 3.5f * girth * Maths.Cos(360 * u));
            })
            .InsideOut()
            .Paint(point => streaks[Math.Clamp((int)((point.Z + 3.5f) / 7 * streaks.Length), 0, streaks.Length - 1)])
            .Deform(point => point with { Z = point.Z + 0.35f * MathF.Sin(point.X * 0.9f) });
    }
}
