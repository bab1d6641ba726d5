using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG321;

/// <summary>The dots that show where to draw. They face the player, and no hand hides them.</summary>
static class Dots
{
    const float Radius = 0.42f;

    /// <summary>How far they are before the arrow.</summary>
    const float InFront = 0.6f;

    static readonly Material Guiding = new("Guide") { Blended = true, Glow = 1, Color = Enamel };

    static readonly Color[] Colors = [Cherry, Coral.Lighter(0.15f), Coral.Lighter(0.4f), Coral.Lighter(0.6f)];

    public static SceneObject Build(SceneObject parent)
    {
        var dot = parent.AddChild("Dot").AsMover();
        dot.Rotation = SceneCameras.Main!.Object.Rotation;
        dot.Part("Rim", Materials.Glow, () => Shape.Cylinder(1.35f * Radius, 0.1f, 0.04f, 28).Turn(90, 0, 0).Paint(Enamel))
            .At(0, 0, -InFront).WithoutShadow();
        dot.Part("Middle", Materials.Glow, () => Shape.Cylinder(Radius, 0.2f, 0.05f, 24).Turn(90, 0, 0).Move(0, 0, -0.05f))
            .At(0, 0, -InFront).WithoutShadow();
        dot.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        return dot;
    }

    /// <summary>An arrow along all of the dots.</summary>
    public static SceneObject Arrow(SceneObject parent, Feature feature)
    {
        var arrow = parent.AddChild("Arrow").AsMover();
        var points = feature.Points;
        int last = feature.Steps;
        Rope.Build(arrow, "Line", Guiding, new(0.2f, Color.White), feature.Way).Object.WithoutShadow();
        var tip = arrow.Part("Tip", Guiding, () => Shape.Lathe(16, (0, 0), (0.62f, 0, 0.1f), (0, 1.3f))).WithoutShadow();

        // A closed line ends under its first dot.
        int end = Vector3.Distance(points[0], points[last]) < Radius ? last - 1 : last;
        tip.LocalPosition = Vector3.Lerp(points[end - 1], points[end], 0.4f);
        tip.LocalRotation = Rotations.Between(Vector3.UnitY, points[end] - points[end - 1]);
        return arrow;
    }

    /// <param name="ahead">How many others come first.</param>
    public static void Paint(SceneObject dot, int ahead) =>
        qzModel_Material.SetColor_AllRendersEx(dot.Child("Middle")!, Colors[ahead]);
}
