using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG161;

/// <summary>Marks the place where a bottle lands, with a disc that tells how soon.</summary>
static class Coaster
{
    const float Radius = 3.35f, Thickness = 0.3f, Rim = 0.35f;
    const int Segments = 40;

    /// <returns>The coaster, whose only child is the disc.</returns>
    public static SceneObject Build(SceneObject parent, Color rim)
    {
        var coaster = parent.Part("Coaster", Materials.Clay, Meshes.Of(rim, static rim => Shape
            .Cylinder(Radius, Thickness, 0.14f, Segments).Paint(rim)
            .Add(Shape.Cylinder(Radius - Rim, 0.05f, 0.03f, Segments).Paint(Enamel).Move(0, Thickness - 0.03f, 0))));
        coaster.Part("Disc", Materials.Clay, () => Shape.Cylinder(Radius - Rim, 0.08f, 0.03f, Segments).Paint(Sunshine))
            .At(0, Thickness, 0).WithoutShadow().Hidden();
        return coaster;
    }

    /// <param name="share">Of the disc's full size.</param>
    public static void Show(SceneObject disc, float share)
    {
        disc.Active = share > 0;
        if (share > 0) disc.LocalScale = new(share, 1, share);
    }
}
