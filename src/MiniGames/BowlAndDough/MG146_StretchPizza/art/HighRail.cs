using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG146;

/// <summary>Utensils high on the wall, which only a tossed pizza gets to see. They leave it room in the middle.</summary>
static class HighRail
{
    const float Height = 121;

    public static void Hang(SceneObject root)
    {
        var rail = root.AddChild("High rail", new(0, Height, Kitchen.WallZ + 1.6f));
        rail.Part("Wood", Materials.Clay, () => Shape.Capsule(new(-44, 0, 0), new(44, 0, 0), 0.8f).Paint(Wood)).WithoutShadow();
        Hang(23, Tools.Spatula, 1);
        Hang(31, Tools.Ladle, 1);
        Hang(39, Tools.Brush, 1);
        Hang(-23, Tools.Whisk, 1);
        Hang(-31, Tools.Turner, 1);
        Hang(-39, Tools.Strainer, 1);

        void Hang(float x, Tool tool, float size) => rail.Part(tool.Name, Materials.Enamel, Meshes.Of((tool, size), static it =>
            Detail.Coarse(() => it.tool.ToShape().Scale(it.size).Turn(0, 0, 180).Turn(-90, 0, 0))))
            .At(x, -15 * size, 1.4f).WithoutShadow();
    }
}
