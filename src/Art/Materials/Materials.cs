namespace Kelu.Art;

/// <summary>
/// What things are made of. The materials are white and shared by all: colour comes from <see cref="Shape.Paint(Color)"/>
/// or from <see cref="Tinted"/>. To change one model at run time, go through its renderer's own copy.
/// </summary>
public static class Materials
{
    public static readonly Material Clay = new("Clay") { Gloss = 0.12f };
    public static readonly Material Vegetable = new("Vegetable") { Gloss = 0.22f };
    public static readonly Material Enamel = new("Enamel") { Gloss = 0.35f };
    public static readonly Material Steel = new("Steel") { Gloss = 0.5f };
    public static readonly Material Wet = new("Wet") { Gloss = 0.7f };

    /// <summary>Untouched by light and shadow: flames, sky, lamps.</summary>
    public static readonly Material Glow = new("Glow") { Glow = 1 };

    /// <summary>Half see-through, wet: water, broth.</summary>
    public static readonly Material Liquid = new("Liquid") { Gloss = 0.6f, Blended = true, Color = Color.White.WithAlpha(0.55f) };

    /// <summary>Nearly opaque and a little luminous: thinner gold turns brown over a dark pan.</summary>
    public static readonly Material Oil =
        new("Oil") { Gloss = 0.8f, Glow = 0.5f, Blended = true, Color = Color.White.WithAlpha(0.9f) };

    public static readonly Material Glass = new("Glass") { Gloss = 0.8f, Blended = true, Color = Palette.Glass.WithAlpha(0.4f) };

    public static readonly Material Dough = Mottled(Palette.Flour, 0.4f, 0.05f, 0.1f).Tinted(Palette.Dough);

    public static readonly Material RawMeat = Mottled(Palette.MeatRawSpots, 0.36f, 0.12f, 0.25f).Tinted(Palette.MeatRaw);

    /// <summary>A material with spots that cover a share of it: crust, dough, soup.</summary>
    public static Material Mottled(Color spots, float share, float frequency = 0.13f, float gloss = 0.2f) =>
        Variants.Of((spots, share, frequency, gloss), () =>
            new Material("Mottled") { MottleColor = spots, MottleShare = share, MottleFrequency = frequency, Gloss = gloss });

    /// <summary>The same material in a colour; for a mesh that is shown in several colours.</summary>
    public static Material Tinted(this Material material, Color color) =>
        Variants.Of((material, color), () => Changed(material, tinted => tinted.Color = color));

    /// <summary>The same material with a picture, which must come from a cache itself.</summary>
    public static Material Pictured(this Material material, Texture picture) =>
        Variants.Of((material, picture), () => Changed(material, pictured => pictured.Texture = picture));

    /// <summary>The same material with a repeating pattern, whose size <see cref="Shape.MapFromAbove"/> sets.</summary>
    public static Material Patterned(this Material material, Pattern pattern, Color color) =>
        material.Pictured(Patterns.Picture(pattern, pattern.Method.Name, color));

    static Material Changed(Material original, Action<Material> change)
    {
        var material = original.Clone();
        change(material);
        return material;
    }

    static class Variants
    {
        const int MostKept = 500;

        static readonly SharedCache<object, Material> Known = new(MostKept, _ => 1);

        public static Material Of(object key, Func<Material> make) => Known.Get(key, _ => make());
    }
}
