namespace Kelu.MiniGames.MG316;

/// <summary>A sauce, and the line that it is poured in.</summary>
/// <param name="Color">Of the sauce.</param>
/// <param name="Path">Where it lies on the dish, from the back to the front.</param>
sealed record Sauce(Color Color, float Radius, Func<float, Vector3> Path) : IShared
{
    /// <summary>How many ridges the nozzle leaves, for cream.</summary>
    public int Ridges { get; init; }
}

/// <summary>A line of sauce on a dish, which grows, and in the end runs over.</summary>
sealed class SauceLine : Component
{
    const float SpillSeconds = 0.5f;

    static readonly Vector3 MostSwollen = new(1.8f, 1.5f, 1);

    Rope _line = null!;
    SceneObject _puddle = null!;

    /// <summary>How much of the line is there, from 0 to 1.</summary>
    public float Amount
    {
        get => _line.To;
        set => _line.To = value;
    }

    public static SauceLine Build(SceneObject dish, Sauce sauce)
    {
        var root = dish.AddChild("Sauce");
        var look = new RopeLook(sauce.Radius, sauce.Color) { Ridges = sauce.Ridges, Twist = sauce.Ridges > 0 ? 40 : 0 };
        var line = Rope.Build(root, "Line", Materials.Wet, look, sauce.Path);
        line.To = 0;
        var middle = sauce.Path(0.5f);
        var puddle = root.Part("Puddle", Materials.Wet,
            Meshes.Of(sauce.Color, color => Garnish.Blob(color, 4, 1.2f, 8, 2.6f).Wobble(0.2f, 2)))
            .At(middle).Hidden();
        return root.Add(new SauceLine { _line = line, _puddle = puddle });
    }

    /// <summary>The line is full and still gets more, up to a share of 1: it grows broader and higher, but no longer.</summary>
    public void Swell(float share)
    {
        var size = Vector3.Lerp(Vector3.One, MostSwollen, share);
        _line.Object.At(_puddle.LocalPosition * (Vector3.One - size)).LocalScale = size;
    }

    /// <summary>Far too much: it swells over the whole dish.</summary>
    public void Overflow()
    {
        _puddle.Active = true;
        Tween.ScaleTo(_puddle.Scaled(0.2f), Vector3.One, SpillSeconds, Ease.OutBack);
    }
}
