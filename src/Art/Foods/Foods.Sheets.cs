/*
 * Describes thin sheets as Layer values: nothing is modelled here, only measures, colours and
 * outline are set. EggSheet is a copy of Crepe with a thickness and colours of its own, so a
 * change to Crepe's roundness or unevenness reaches it too. Static fields are set in the order in
 * which they are written, so Crepe has to stay above it.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// What is folded, rolled and wrapped.
public static partial class Foods
{
    public static readonly Layer Crepe = new(15, 15, 0.35f, Color.Lerp(Butter, Dough, 0.5f))
    {
        Roundness = 1,
        Rim = Color.Lerp(Butter, Grain, 0.6f),
        Under = Color.Lerp(Dough, Grain, 0.45f),
        Unevenness = 0.25f,
    };

    /// <summary>Beaten egg that has set: an omelette before it is folded.</summary>
    public static readonly Layer EggSheet = Crepe with
    {
        Thickness = 0.8f,
        Top = Color.Lerp(Yolk, Butter, 0.55f),
        Rim = Color.Lerp(Yolk, Butter, 0.8f),
        Under = Color.Lerp(Yolk, Grain, 0.3f),
    };

    public static readonly Layer DumplingSkin = new(9, 9, 0.35f, Flour.Lighter(0.35f))
        { Roundness = 1, Rim = Enamel, Fineness = new(1.8f) };

    public static readonly Layer Seaweed = new(14, 15, 0.22f, Color.Hex(0x3E6B58))
        { Roundness = 0, Under = Color.Hex(0x2F5548), Fineness = new(0.5f, 1.6f) };

    /// <summary>
    /// Four times as uneven as Crepe, and not quite as round.
    /// </summary>
    public static readonly Layer CabbageLeaf = new(16, 17, 0.4f, PaleLeaf.Lighter(0.2f))
        { Roundness = 0.9f, Rim = Leaf.Lighter(0.1f), Under = PaleLeaf, Unevenness = 1 };

    /// <summary>Paper for sweets, or pastry for spring rolls.</summary>
    public static readonly Layer Wrapper = new(17, 10, 0.16f, Enamel) { Roundness = 0, Under = Rose, Fineness = new(1.6f, 1.4f) };
}
