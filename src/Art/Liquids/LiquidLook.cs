namespace Kelu.Art;

/// <summary>What a liquid looks like, and how it takes being stirred.</summary>
/// <param name="Streaks">The second colour, which stirring draws out into a spiral.</param>
public sealed record LiquidLook(Color Color, Color Streaks) : IShared
{
    /// <summary>How much of the surface the streaks cover.</summary>
    public float StreakShare { get; init; } = 0.42f;

    public float Gloss { get; init; } = 0.7f;

    public float Opacity { get; init; } = 1;

    /// <summary>0 runs like water and whirls into a dip; 1 is so stiff that the spoon leaves ridges which stay.</summary>
    public float Body { get; init; }

    /// <summary>Not a pale red or brown, which would look like skin.</summary>
    public Color Foam { get; init; } = Streaks;

    /// <summary>Writes the look between two looks into a material.</summary>
    internal static void Show(Material material, LiquidLook from, LiquidLook to, float share, float scorch)
    {
        material.Color = Burn(Color.Lerp(from.Color, to.Color, share), Palette.MeatBurnt, scorch)
            .WithAlpha(float.Lerp(from.Opacity, to.Opacity, share));
        material.MottleColor = Burn(Color.Lerp(from.Streaks, to.Streaks, share), Palette.MeatBurntSpots, scorch);
        material.MottleShare = float.Lerp(float.Lerp(from.StreakShare, to.StreakShare, share), 0.55f, scorch);
        material.Gloss = float.Lerp(float.Lerp(from.Gloss, to.Gloss, share), 0.15f, scorch);
    }

    /// <summary>Brown first, and black in the end.</summary>
    static Color Burn(Color color, Color burnt, float scorch) =>
        Color.Lerp(color * Color.Lerp(Color.White, Garnish.Crust, scorch), burnt, scorch * scorch);
}
