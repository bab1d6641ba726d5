using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG321;

/// <summary>The dots that show where to draw. They face the player.</summary>
static class Dots
{
    const float Radius = 0.42f;

    static readonly Material Guiding = new("Guide") { Blended = true, Glow = 1, Color = Sunshine.WithAlpha(0.75f) };

    static readonly Color[] Colors = [Cherry, Coral.Lighter(0.15f), Coral.Lighter(0.4f), Coral.Lighter(0.6f)];

    public static SceneObject Build(SceneObject parent)
    {
        var dot = parent.AddChild("Dot").AsMover();
        dot.Rotation = SceneCameras.Main!.Object.Rotation;
        dot.Part("Rim", Materials.Glow, () =>
            Detail.Enlarged(5, () => Garnish.Disc(Enamel, 0.27f * Radius, 0.02f).Turn(90, 0, 0))).WithoutShadow();
        dot.Part("Middle", Materials.Glow, () =>
            Detail.Enlarged(5, () => Shape.Cylinder(0.2f * Radius, 0.04f, 0.01f).Move(0, -0.01f, 0).Turn(90, 0, 0)))
            .WithoutShadow();
        return dot;
    }

    /// <summary>An arrow along all of the dots.</summary>
    public static SceneObject Arrow(SceneObject parent, Vector3[] points)
    {
        var arrow = parent.AddChild("Arrow").AsMover();
        int last = points.Length - 1;
        Rope.Build(arrow, "Line", Guiding, new(0.2f, Color.White), along =>
        {
            int from = Math.Min((int)(along * last), last - 1);
            return Vector3.Lerp(points[from], points[from + 1], along * last - from);
        }).Object.WithoutShadow();
        var tip = arrow.Part("Tip", Guiding, () => Shape.Lathe(16, (0, 0), (0.62f, 0, 0.1f), (0, 1.3f))).WithoutShadow();
        tip.LocalPosition = Vector3.Lerp(points[last - 1], points[last], 0.4f);
        tip.LocalRotation = Rotations.Between(Vector3.UnitY, points[last] - points[last - 1]);
        return arrow;
    }

    /// <param name="ahead">How many others come first.</param>
    public static void Paint(SceneObject dot, int ahead) =>
        qzModel_Material.SetColor_AllRendersEx(dot.Child("Middle")!, Colors[ahead]);
}
