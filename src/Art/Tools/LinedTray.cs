using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A flat baking tray with a sheet of paper on it, of any size. It lies on y = 0.</summary>
public static class LinedTray
{
    public const float Floor = 0.75f;

    public static SceneObject Build(SceneObject parent, float width, float depth, Color? paper = null)
    {
        var tray = parent.AddChild("Tray");
        tray.Part("Tray", Materials.Steel, Meshes.Of((width, depth), static it =>
            Slab(it.width, it.depth, 1.6f, 0.6f).Paint(Iron.Lighter(0.12f))));
        tray.Part("Paper", Materials.Clay, Meshes.Of((width, depth, Paper: paper ?? Flour.Lighter(0.3f)), static it =>
            Slab(it.width - 1.4f, it.depth - 1.4f, 1, Floor).Paint(Enamel)
                .Add(Slab(it.width - 2, it.depth - 2, 0.8f, Floor + 0.02f).Paint(it.Paper))));
        return tray;
    }

    static Shape Slab(float width, float depth, float corner, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, corner), height, 0.08f).Move(0, height / 2, 0);
}
