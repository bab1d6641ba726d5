/*
 * Describes foods as data: a name, measures, a profile, a skin colour, and colours at rising
 * shares of the cut face, from the middle to 1 at the skin. The profiles turn a share of the
 * length into a share of the radius by way of Bulge. Crown and Seeds hold functions that build
 * what sits on the top end and on the cut face, from helpers such as Leaves and Pips. Variants
 * copy a finished food, so they must stay below it: static fields are set in written order.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The pantry: ingredients to cut (<see cref="Food"/>) and ready models of what is formed, cooked or poured.</summary>
public static partial class Foods
{
    /// <summary>
    /// Above the foods because GreenPumpkin and Ham read these colours while they are being set
    /// themselves.
    /// </summary>
    static readonly Color PumpkinGreen = Color.Hex(0x4BA65E), HamRind = Color.Lerp(MeatRawSpots, MeatHalfSpots, 0.4f);

    /// <summary>
    /// Palette.Carrot is written in full, as plain Carrot means this field here and not the colour.
    /// </summary>
    public static readonly Food Carrot = new("carrot", 15, 2.2f, Root, Palette.Carrot,
        [(0.28f, CarrotCore), (0.42f, Palette.Carrot.Lighter(0.12f)), (0.9f, Palette.Carrot), (1, Palette.Carrot.Lighter(0.2f))])
    { Crown = () => Leaves(3, 1.9f), Wrinkles = 7 };

    public static readonly Food Radish = new("radish", 18, 2.7f, Root, OnionFlesh,
        [(0.3f, PaleLeaf.Lighter(0.6f)), (0.85f, Enamel), (1, PaleLeaf.Lighter(0.7f))])
    { Crown = () => Leaves(4, 2.6f), Wrinkles = 5 };

    public static readonly Food Onion = new("onion", 7.4f, 4, Round, OnionSkin, Layers(5, OnionFlesh, OnionRing.Darker(0.12f)))
    { Crown = () => Tip(OnionSkin.Darker(0.15f)), IsLayered = true, Ribs = 8, Furrow = 0.015f, Material = Materials.Enamel };

    /// <summary>
    /// Ribs, layers and material come from Onion. The crown is replaced along with the skin,
    /// because Onion's own function paints the tip in a darker OnionSkin.
    /// </summary>
    public static readonly Food PeeledOnion = Onion with
    {
        Name = "peeled onion",
        Skin = PaleLeaf.Lighter(0.6f),
        Crown = () => Tip(PaleLeaf),
    };

    public static readonly Food Garlic = new("garlic", 4, 2.3f, Round, EggCream, [(0.2f, PaleLeaf), (0.4f, Flour), (1, EggCream)])
    { Crown = () => Tip(Flour), Ribs = 6, Furrow = 0.14f };

    public static readonly Food Potato = new("potato", 8.4f, 3.1f, Plump, PotatoSkin,
        [(0.4f, PotatoFlesh.Lighter(0.25f)), (0.9f, PotatoFlesh), (1, Butter)])
    { Material = Materials.Mottled(PotatoSkin.Darker(0.2f), 0.22f) };

    public static readonly Food PeeledPotato = Potato with
    {
        Name = "peeled potato",
        Skin = Butter,
        Material = Materials.Vegetable,
    };

    /// <summary>For a potato that fills the picture, with <see cref="EarthyColor"/>.</summary>
    public static readonly Material EarthySkin = Materials.Mottled(PotatoSkin, 0.22f, 0.3f, gloss: 0.15f);
    /// <summary>
    /// Moved away from PotatoSkin, with which EarthySkin is mottled, so that the mottling stands
    /// out.
    /// </summary>
    public static readonly Color EarthyColor = Color.Lerp(PotatoSkin, Butter, 0.4f);

    public static readonly Food Tomato = new("tomato", 5.8f, 3.6f, Plump, Palette.Tomato,
        [(0.2f, TomatoFlesh.Lighter(0.3f)), (0.85f, TomatoFlesh), (1, Palette.Tomato)])
    { Crown = () => Calyx(1.1f), Seeds = TomatoChambers, Material = Materials.Wet };

    public static readonly Food Cucumber = new("cucumber", 17, 1.8f, Rod, DarkLeaf,
        [(0.5f, PaleLeaf.Lighter(0.4f)), (0.85f, PaleLeaf), (1, Leaf)])
    { Seeds = () => Pips(6, 0.36f, 0.14f, 0.07f, Enamel), Ribs = 6, Furrow = 0.04f };

    public static readonly Food Aubergine = new("aubergine", 12, 3, Pear, Palette.Aubergine,
        [(0.5f, Flour), (0.9f, EggCream), (1, PaleLeaf)])
    { Crown = () => Calyx(1.1f), Seeds = () => Pips(7, 0.45f, 0.07f, 0.04f, Grain), Material = Materials.Wet };

    public static readonly Food Pepper = new("pepper", 6.6f, 3.1f, Blocky, Pea,
        [(0.68f, DarkLeaf), (0.76f, PaleLeaf), (0.88f, Pea), (1, Leaf)])
    { Crown = () => Stalk(DarkLeaf), Ribs = 5, Furrow = 0.16f, Material = Materials.Wet };

    public static readonly Food Cabbage = new("cabbage", 9, 5, Round, Leaf.Lighter(0.3f), Layers(4, PaleLeaf.Lighter(0.4f), Leaf))
    { Crown = CabbageLeaves };

    public static readonly Food Leek = new("leek", 18, 1.3f, Rod, PaleLeaf.Lighter(0.6f),
        Layers(3, OnionFlesh, Leaf.Lighter(0.3f)))
    { Crown = () => Leaves(3, 3.6f) };

    public static readonly Food Pumpkin = new("pumpkin", 7.6f, 5.4f, Plump, Tangerine,
        [(0.5f, Butter), (0.6f, Yolk), (1, Palette.Carrot)])
    { Crown = () => Stalk(DarkLeaf), Seeds = () => Pips(8, 0.33f, 0.11f, 0.05f, Enamel), Ribs = 8, Furrow = 0.12f };

    /// <summary>The kind that is cooked: green outside.</summary>
    public static readonly Food GreenPumpkin = Pumpkin with { Name = "green pumpkin", Skin = PumpkinGreen };

    public static readonly Food Mushroom = new("mushroom", 4.6f, 2.5f, Capped, Palette.Mushroom.Lighter(0.35f),
        [(0.4f, EggCream), (0.85f, Flour), (1, Palette.Mushroom)]);

    public static readonly Food Apple = new("apple", 6.2f, 3.4f, Plump, Cherry, [(0.25f, Butter), (0.4f, EggCream), (1, Flour)])
    {
        // Straight, or a piece of it hangs loose in the air beside the quarters.
        Crown = () => Shape.Sweep([new(0, -0.3f, 0), new(0, 0.7f, 0)], 0.32f).Paint(Cocoa),
        Seeds = () => Pips(5, 0.2f, 0.09f, 0.05f, Sauce),
        Material = Materials.Wet,
    };

    /// <summary>
    /// Enamel reaches to 0.88, so the wedges of Segments, which end at 0.84, keep a white rim.
    /// </summary>
    public static readonly Food Lemon = new("lemon", 6.8f, 2.6f, Round, Palette.Lemon,
        [(0.5f, Enamel), (0.88f, Enamel), (1, Palette.Lemon)])
    { Crown = () => Shape.Ball(0.55f).Paint(Palette.Lemon), Seeds = () => Segments(8, Palette.Lemon) };

    public static readonly Food Sausage = new("sausage", 12, 1.5f, Rod, MeatRaw.Darker(0.15f), [(0.85f, Chicken), (1, MeatRaw)])
    { Seeds = () => Pips(5, 0.5f, 0.09f, 0.09f, Fat), Material = Materials.Wet };

    public static readonly Food Ham = new("ham", 11, 3.6f, Blocky, HamRind,
        [(0.5f, Chicken), (0.86f, MeatRawSpots), (1, Fat)])
    { Crown = HamStrings, Material = Materials.Wet };

    /// <summary>
    /// Put together at each read, so it doesn't depend on the order in which the foods are set.
    /// </summary>
    public static IReadOnlyList<Food> All =>
    [
        Carrot, Radish, Cucumber, Leek, Aubergine, Sausage, Ham, Potato, PeeledPotato, Lemon, Onion, PeeledOnion, Garlic,
        Tomato, Pepper, Cabbage, Pumpkin, Mushroom, Apple, Strawberry, Kiwi, Avocado, SweetPotato, RedPepper,
    ];

    /// <summary>
    /// A profile takes a share of the length, 0 at the bottom and 1 at the crown. Bulge is 0 at
    /// both ends and 1 in the middle; at share 0.1, power 2 gives 0.6 and Rod's power 8 about 0.93.
    /// </summary>
    static float Round(float share) => Bulge(share, 2);

    static float Plump(float share) => Bulge(share, 2.4f);

    static float Blocky(float share) => Bulge(share, 4) * (0.88f + 0.16f * share);

    static float Rod(float share) => Bulge(share, 8);

    /// <summary>
    /// Tapers downwards: about 0.4 at share 0.1, but 1 at 0.9.
    /// </summary>
    static float Root(float share) => Bulge(share, 10) * (0.3f + 0.75f * MathF.Sin(share * 1.65f));

    /// <summary>
    /// Thick below: about 0.96 at share 0.2, but 0.6 at 0.8.
    /// </summary>
    static float Pear(float share) => Bulge(share, 3.2f) * (1.18f - 0.66f * share);

    /// <summary>
    /// The stem, then the cap. The added 0.02 keeps the foot from closing to a point: it starts at
    /// 0.25. At share 0.45 the radius jumps from 0.42 to 0.99, which makes the underside of the
    /// cap.
    /// </summary>
    static float Capped(float share) =>
        share < 0.45f ? 0.42f * Bulge(share / 2 + 0.02f, 8) : Bulge(0.42f + (share - 0.45f) / 0.55f * 0.58f, 2.2f);

    /// <summary>Half a superellipse: 2 is a circle, higher powers are blunter at both ends.</summary>
    static float Bulge(float share, float power) =>
        MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(2 * share - 1), power)), 1 / MathF.Min(power, 2.4f));

    /// <summary>
    /// A count of 3 puts lines at 0.29, 0.58 and 0.87, with flesh again 0.04 further out. The
    /// shares rise steadily up to a count of 7; with 8, the first line would come at 0.118, before
    /// the opening 0.12.
    /// </summary>
    static (float, Color)[] Layers(int count, Color flesh, Color line) =>
    [
        (0.12f, flesh),
        .. Enumerable.Range(1, count).Select(i => i / (count + 0.45f))
            .SelectMany(share => new[] { (share, line), (share + 0.04f, flesh) }),
        (1, flesh),
    ];

    /// <summary>
    /// Width grows with the root of the size, so long leaves are slimmer; they also lean less, 14
    /// degrees at 3.6 against 26 at 1.9. Painted before moving, as the blend needs point.Y to run
    /// from -size to size.
    /// </summary>
    static Shape Leaves(int count, float size) =>
        Shape.Ball(0.42f * MathF.Sqrt(size), size, 0.55f * MathF.Sqrt(size), segments: 10)
            .Paint(point => Color.Lerp(Pea, Leaf, 0.5f + point.Y / size / 2))
            .Move(0, size * 0.85f, 0).Turn(0, 0, 50 / size).Move(0, -0.4f, 0).Around(count);

    static Shape Tip(Color color) =>
        Shape.Lathe(10, (1.4f, -0.45f, 0, color), (0.45f, 0.2f, 0.8f), (0.3f, 1.1f, 0.2f), (0, 1.15f));

    static Shape Stalk(Color color) =>
        Shape.Sweep([new(0, -0.3f, 0), new(0.1f, 0.6f, 0), new(0.5f, 1.2f, 0)], 0.32f).Paint(color);

    static Shape Calyx(float size) =>
        Shape.Ball(size, 0.2f, size * 0.42f, segments: 8).Paint(Pea).Move(size * 0.9f, 0.05f, 0).Turn(0, 0, -10).Around(5)
            .Add(Stalk(Pea));

    /// <summary>
    /// Distance, length and width are shares of the cut face's radius, so distance plus length has
    /// to stay below 1.
    /// </summary>
    static Shape Pips(int count, float distance, float length, float width, Color color) =>
        Shape.Lathe(8, (0, -0.04f, 0, color), (1, 0), (0, 0.04f)).Scale(length, 1, width).Move(distance, 0, 0).Around(count);

    /// <summary>What a ham is tied with, seen from its top end.</summary>
    static Shape HamStrings()
    {
        // Lowered by half the length, as a crown is modelled from the top end of the food and not
        // from its middle.
        static Shape String(float share) =>
            Shape.Torus(Ham.RadiusAt(share), 0.16f, 28).Move(0, Ham.HeightAt(share) - Ham.Length / 2, 0);
        return Shape.Many(6, i => String((i + 1) / 7f)).Paint(EggCream);
    }

    /// <summary>Those of a citrus fruit: juicy wedges between thin white skins.</summary>
    static Shape Segments(int count, Color color)
    {
        const float Inside = 0.1f, Outside = 0.84f;
        // Half a wedge's angle as a slope: 0.41 for 8 wedges, of which 0.86 leaves room for the
        // skins.
        float spread = 0.86f * MathF.Tan(MathF.PI / count);
        return Shape.Lathe(8, (0, -0.05f, 0, color), (1, 0), (0, 0.05f)).Deform(point =>
        {
            // A disc with four blunt corners, narrowed towards the middle of the fruit.
            float corner = MathF.Pow(MathF.Pow(point.X, 4) + MathF.Pow(point.Z, 4), -0.25f) * point.WithY(0).Length();
            // In the very middle, corner would be infinity times 0, which is not a number, so such
            // a point stays where it is. On the rim, a diagonal point moves out from 0.71 to 0.84
            // on both axes.
            var blunt = point.WithY(0).Length() < 0.01f ? point : point * new Vector3(corner, 1, corner);
            float distance = float.Lerp(Inside, Outside, (1 + blunt.X) / 2);
            return new(distance, point.Y, distance * spread * blunt.Z);
        }).Around(count);
    }

    /// <summary>
    /// The seeds are doubled in height so that they rise out of the chambers.
    /// </summary>
    static Shape TomatoChambers() => Pips(5, 0.54f, 0.26f, 0.23f, Palette.Tomato.Darker(0.2f))
        .Add(Shape.Many(3, i => Pips(5, i == 1 ? 0.64f : 0.52f, 0.07f, 0.035f, Butter).Scale(1, 2, 1).Turn(0, 13 * (i - 1), 0)));

    /// <summary>
    /// The pale midrib follows z = 0, so it is painted before the leaf is tilted and lowered to the
    /// cabbage's side.
    /// </summary>
    static Shape CabbageLeaves() => Shape.Ball(2.6f, 3.9f, 4.1f, segments: 14).Wobble(0.05f)
        .Paint(point => Color.Lerp(Leaf, PaleLeaf, 0.8f * MathF.Exp(-point.Z * point.Z))).Turn(0, 0, -10).Move(3, -5, 0)
        .Around(4);
}
