using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The five looks of each family of food: raw, warmed, glossy, done and burnt.</summary>
public static class Browning
{
    static readonly Material Burnt = Look(MeatBurnt.Lighter(0.1f), MeatBurntSpots, 0.55f, gloss: 0.1f);

    /// <summary>White food that turns golden all through.</summary>
    public static readonly Material[] Golden =
    [
        Look(Color.White, Grain, 0, gloss: 0.2f), Look(Butter.Lighter(0.62f), Butter, 0.2f, gloss: 0.6f),
        Look(Butter, Yolk, 0.25f, gloss: 0.8f), Look(Color.Lerp(Butter, Oil, 0.6f), MeatHalfSpots, 0.3f, gloss: 0.8f),
        Burnt,
    ];

    /// <summary>Food that keeps its own colours and gains brown spots.</summary>
    public static readonly Material[] Seared =
    [
        Look(Color.White, Grain, 0, gloss: 0.2f), Look(Butter.Lighter(0.85f), Grain, 0.1f, gloss: 0.55f),
        Look(Butter.Lighter(0.55f), Grain, 0.22f, gloss: 0.75f), Look(Butter.Lighter(0.15f), MeatDone, 0.3f, gloss: 0.8f), Burnt,
    ];

    /// <summary>For meat that is modelled in white.</summary>
    public static readonly Material[] Meat =
    [
        Look(MeatRaw, MeatRawSpots, 0.36f, gloss: 0.25f), Look(MeatRaw, MeatHalf, 0.55f, gloss: 0.35f),
        Look(MeatHalf, MeatHalfSpots, 0.46f, gloss: 0.5f), Look(MeatDone, MeatDoneSpots, 0.45f, gloss: 0.7f), Burnt,
    ];

    /// <summary>For chicken that is modelled in white.</summary>
    public static readonly Material[] Poultry =
    [
        Look(Chicken, Fat, 0.3f, gloss: 0.5f), Look(Fat, Chicken, 0.45f, gloss: 0.4f),
        Look(Flour, Grain, 0.3f, gloss: 0.5f), Look(OnionSkin, MeatDone, 0.42f, gloss: 0.75f), Burnt,
    ];

    /// <summary>Shrimps are modelled cooked; a blue veil makes them raw.</summary>
    public static readonly Material[] Blushing =
    [
        Look(Water.Lighter(0.15f), Soup, 0, gloss: 0.6f), Look(Glass, Soup, 0, gloss: 0.6f),
        Look(Color.White, Soup, 0, gloss: 0.7f), Look(Butter.Lighter(0.5f), Soup, 0.25f, gloss: 0.8f), Burnt,
    ];

    /// <summary>Shells don't brown.</summary>
    public static readonly Material[] Shell = [Materials.Wet];

    /// <summary>Lets a material that is being shown melt into another look.</summary>
    /// <param name="share">Of what still parts them.</param>
    public static void Approach(this Material shown, Material look, float share)
    {
        shown.Color = Color.Lerp(shown.Color, look.Color, share);
        shown.MottleColor = Color.Lerp(shown.MottleColor, look.MottleColor, share);
        shown.MottleShare = float.Lerp(shown.MottleShare, look.MottleShare, share);
        shown.Gloss = float.Lerp(shown.Gloss, look.Gloss, share);
    }

    static Material Look(Color color, Color spots, float share, float gloss) =>
        Materials.Mottled(spots, share, frequency: 0.21f, gloss).Tinted(color);
}
