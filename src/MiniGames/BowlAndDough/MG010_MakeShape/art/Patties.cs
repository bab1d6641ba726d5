namespace Kelu.MiniGames.MG010;

/// <summary>The meat on its way from a ragged handful to a neat patty. The shapes lie around the origin, flat side up.</summary>
static class Patties
{
    const int Onions = 22, Rags = 20;

    static readonly Vector3 LumpRadii = new(3.8f, 3.4f, 4), PattyRadii = new(4.3f, 1.6f, 4.8f);
    static readonly Color Meat = Color.Lerp(Palette.MeatRaw, Palette.RawHam, 0.3f);

    public static Material Material => Materials.Mottled(Palette.MeatRaw, 0.45f, frequency: 0.3f, gloss: 0.4f);

    public static Mesh Stage(int stage) => Meshes.Of(stage / (float)MG010_Ingred.INGRED_KIND_NUM, Formed);

    /// <summary>What is in the bowl, standing on y = 0.</summary>
    public static Shape Supply()
    {
        var radii = new Vector3(8, 4.8f, 8);
        return Shape.Ball(radii.X, radii.Y, radii.Z).Paint(Meat).Add(Onion().OverBall(40, radii, lowest: 0.1f))
            .Wobble(0.04f, 3).Move(0, radii.Y, 0);
    }

    static Shape Formed(float neatness)
    {
        var radii = Vector3.Lerp(LumpRadii, PattyRadii, neatness);
        var meat = Shape.Ball(radii.X, radii.Y, radii.Z, squareness: 2 + 0.3f * neatness, segments: 32)
            .Add(Foods.MinceStrand().Scale(0.9f - 0.5f * neatness)
                .OverBall((int)(Rags * Math.Max(0, 1 - 1.5f * neatness)), radii))
            .Paint(Meat)
            .Add(Onion().OverBall(Onions, radii * (1 - 0.03f * neatness)).Turn(0, 180, 0));
        return meat.Wobble(0.13f * (1 - neatness) + 0.008f, seed: (int)(7 * neatness)).Move(0, radii.Y - PattyRadii.Y, 0);
    }

    static Shape Onion() => Shape.Ball(0.36f, 0.26f, 0.3f, squareness: 3, segments: 6).Paint(Palette.Butter);
}
