namespace Kelu.MiniGames.MG112;

/// <summary>The ring around a mould up to which it is to be filled. It shines through the wall, inside and outside.</summary>
sealed class FillLine : Component
{
    /// <summary>Its height, as a share of the mould's.</summary>
    public const float Height = 0.72f;

    public static readonly Color TooLittle = Color.Hex(0x3FA2F2), Enough = Color.Hex(0x5FD068), TooMuch = Palette.Cherry;

    MeshRenderer _ring = null!;

    public static SceneObject Build(Tool vessel, float size)
    {
        var hollow = vessel.Hollow!;
        // Below its rim a wall is thinner.
        float wall = MathF.Min(hollow.Wall, 0.4f);
        var model = new SceneObject("Fill line").Scaled(size).AsMover();
        var ring = model.Part("Ring", Materials.Glow.Clone("Fill line"), () =>
            Shape.Torus(hollow.RadiusAt(Height) + wall / 2, wall / 2 + 0.3f / size, segments: 64).Scale(1, 0.5f / size, 1)
                .Deform(hollow.Shaped).Move(0, hollow.HeightAt(Height), 0)).WithoutShadow();
        var line = model.Add(new FillLine { _ring = ring.Get<MeshRenderer>()! });
        line.Show(TooLittle);
        return MG_Guide.Build(model);
    }

    public void Show(Color color) => _ring.Material.Color = color;
}
