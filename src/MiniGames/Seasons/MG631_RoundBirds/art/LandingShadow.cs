namespace Kelu.MiniGames.MG631;

/// <summary>The shadow of a chick on the snow, which tells where it will come down.</summary>
sealed class LandingShadow : Component
{
    const float Width = 78, Ground = 1, HighestPlace = 200, FaintShare = 0.5f, TopHeight = 165;

    static readonly Material Shade = new("Chick's shadow")
    {
        Texture = Painter.Texture(
            "Chick's shadow", 64, 64, static p => p.Soft(Figure.Circle(19), Palette.Rgb(0x5F5A9E), blur: 5)),
        Glow = 1, Blended = true, TwoSided = true,
    };

    MeshRenderer _renderer = null!;

    public static LandingShadow Build(SceneObject parent)
    {
        var shadow = parent.AddChild("Shadow");
        var disc = shadow.Part("Disc", Shade, static () => Shape.Ground(1, 1)).Scaled(Width).WithoutShadow();
        return shadow.Add(new LandingShadow { _renderer = disc.Get<MeshRenderer>()! });
    }

    /// <param name="standing">How high the chick's middle is when it stands.</param>
    /// <param name="size">The chick's own.</param>
    public void Show(Vector3 chick, float standing, float size)
    {
        float share = 1 - chick.Y / (HighestPlace - standing);
        float height = Maths.Clamp01((chick.Y - standing) / (TopHeight - standing));
        Object.LocalPosition = chick with { Y = Ground };
        Object.LocalScale = new Vector3(MathF.Max(size * (0.45f + 0.55f * share), 0.01f)).WithY(1);
        _renderer.Material.Color = Color.White.WithAlpha(0.75f * (1 - FaintShare * height));
    }
}
