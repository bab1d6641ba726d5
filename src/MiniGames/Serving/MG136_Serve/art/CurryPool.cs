using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG136;

/// <summary>Curry that spreads beside the rice. Three ladle units fill the plate, a fourth runs over its rim.</summary>
sealed class CurryPool : Component
{
    public const int TooMuch = MG136_Serve.SERVE_KIND_NUM + 1;

    const float Radius = 6.8f, Height = 1.05f;

    /// <summary>It must rise so far to get over the rim.</summary>
    const float Swell = 0.8f;

    /// <summary>The size of the pool by the units in it.</summary>
    static readonly float[] Sizes = [0, 0.52f, 0.77f, 1, 1.6f];

    static readonly Vector3 Middle = new(-0.6f, 0.5f, 2.5f);

    SceneObject _pool = null!, _puddle = null!;
    SceneObject[] _chunks = [];

    /// <summary>In ladle units; anything between two of them, too.</summary>
    public float Amount
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <param name="color">That of the sauce.</param>
    public static CurryPool Build(SceneObject dish, Color color)
    {
        var root = dish.AddChild("Curry", Middle).AsMover();
        return root.Add(new CurryPool
        {
            _pool = root.Part("Pool", Materials.Wet, Meshes.Of((color, Radius), Pool)).AsMover(),
            _puddle = root.Part("Puddle", Materials.Wet, Meshes.Of((color, 2.1f * Radius), Pool))
                .At(-Middle.X, 0.05f - Middle.Y, -Middle.Z).AsMover(),
            _chunks = [.. Enumerable.Range(1, TooMuch).Select(unit => root
                .Part("Chunks", Materials.Wet, Meshes.Of(("Curry chunks", unit), key => Chunks(key.unit))).AsMover().Hidden())],
        });
    }

    /// <summary>Around what so many units would cover: a dashed line that stays, and over it a bright ring.</summary>
    public static SceneObject Ring(SceneObject dish, int units)
    {
        const float Width = 0.5f, Dash = 0.75f;
        var mark = dish.AddChild("Amount mark", Middle.WithY(Middle.Y + Height + 0.35f));
        float radius = Radius * Sizes[units];
        int dashes = (int)(2 * MathF.PI * radius / (4 * Dash));
        mark.Part("Line", Materials.Glow, Meshes.Of(("Amount line", units), _ => Shape.Many(dashes, i =>
            Shape.Capsule(new(-Dash, 0, radius), new(Dash, 0, radius), 0.38f).Turn(0, 360f * i / dashes, 0))
                .Scale(1, 0.4f, 1).Paint(Cherry))).WithoutShadow();
        var ring = mark.Part("Ring", Materials.Glow, Meshes.Of(("Amount ring", units), _ =>
            Shape.Torus(radius, 2 * Width).Scale(1, 0.3f, 1).Paint(Enamel)
                .Add(Shape.Torus(radius, Width).Scale(1, 0.8f, 1).Paint(Cherry).Move(0, 0.1f, 0))));
        return ring.WithoutShadow().AsMover();
    }

    void Show()
    {
        int whole = Math.Min((int)Amount, TooMuch - 1);
        float size = float.Lerp(Sizes[whole], Sizes[whole + 1], Amount - whole);
        float over = MathF.Max(Amount - MG136_Serve.SERVE_KIND_NUM, 0);
        _pool.Active = Amount > 0;
        _pool.At(0, Swell * over, 0).Scaled(size, 1, size);
        _puddle.Active = over > 0.4f;
        _puddle.Scaled(MathF.Max(over, 0.1f), 1, MathF.Max(over, 0.1f));
        for (int i = 0; i < _chunks.Length; i++) _chunks[i].At(0, Swell * over, 0).Active = Amount > i + 0.6f;
    }

    static Shape Pool((Color Color, float Radius) look) => Garnish.Pool(look.Color, look.Radius).Scale(1, Height / 0.45f, 1);

    /// <summary>What the last of so many units has brought.</summary>
    static Shape Chunks(int unit) => Shape.Many(unit + 1, i => Curry.Chunk(i + unit)
        .Turn(0, 50 * i, 0).Move(Radius * (Sizes[unit - 1] + 0.5f * (Sizes[unit] - Sizes[unit - 1])) * 0.9f, Height, 0)
        .Turn(0, 360f * i / (unit + 1) + 40 * unit, 0));
}
