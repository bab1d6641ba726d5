namespace Kelu.MiniGames.MG105;

/// <summary>
/// Pastries under the nozzle. "Pipe" lets one grow, bulge when there is too much on it, and flop when that is far too much.
/// </summary>
static class PipedFood
{
    /// <summary>The length of "Pipe".</summary>
    public const float Seconds = 3;

    const string Food = "Food";

    /// <summary>Swells out of the nozzle, as a star nozzle's cream does, in a slow turn.</summary>
    /// <param name="flop">By how much it spreads when that is far too much.</param>
    public static SceneObject Blob(Material material, Func<Shape> model, float turn = 0, float sunken = 0, float flop = 0.5f) =>
        Build(material, model, (pose, at) =>
        {
            pose.Move(Food, new(0, sunken * (at.Grown - 1 + 0.6f * at.Spilt), 0));
            pose.Turn(Food, 0, turn * (1 - at.Grown), 0);
            pose.Scale(Food, Spread(MathF.Pow(at.Grown, 0.4f), at.Grown, at, flop));
        });

    /// <summary>Rises in a vessel that gets wider upwards.</summary>
    /// <param name="heap">How much higher it is, and how far lifted, when far too much of it wells up over the rim.</param>
    /// <param name="delay">The share of the time in which it is still falling.</param>
    public static SceneObject Level(Material material, Func<Shape> model, float depth, Func<float, float> widthAt,
        (float Height, float Lift) heap, float delay = 0) =>
        Build(material, model, (pose, at) =>
        {
            float grown = Maths.InverseLerp(delay, 1, at.Grown), welling = MathF.Min(6 * grown, 1);
            float heaped = MathF.Max(0.2f * at.Bulge, at.Spilt);
            pose.Move(Food, new(0, heap.Lift * heaped - depth * (1 - grown), 0));
            float height = welling * float.Lerp(1, heap.Height, heaped);
            // Only above the rim is there room to the sides.
            pose.Scale(Food, Spread(widthAt(grown) * welling, height, new(1, Bulge: at.Spilt, Spilt: 0)));
        });

    /// <summary>A strip along x, whose end carries the tool.</summary>
    public static SceneObject Strip(Material material, RopeLook look, float length, float height)
    {
        var pastry = new SceneObject("Pastry").AsMover();
        Rope.Build(pastry, Food, material, look, new(length / 2, height, 0), new(0, height, 0), new(-length / 2, height, 0));
        pastry.AddChild(MG105_Whip.ToolPlace, new(length / 2, 0, 0)).AsMover();
        return Animated(pastry, (pose, at) =>
        {
            pose.Value(Food, Rope.Growing) = at.Grown;
            pose.Move(MG105_Whip.ToolPlace, new(-length * at.Grown, 0, 0));
            pose.Scale(Food, new(1 + 0.04f * at.Bulge, 1 - 0.5f * at.Spilt, 1 + 0.15f * at.Bulge + 0.9f * at.Spilt));
        });
    }

    static SceneObject Build(Material material, Func<Shape> model, Action<Posing, Amount> pipe)
    {
        var pastry = new SceneObject("Pastry").AsMover();
        pastry.Part(Food, material, model).AsMover();
        return Animated(pastry, (pose, at) =>
        {
            pose.Value(Food, Engine.Animated.Active) = at.Grown > 0;
            pipe(pose, at);
        });
    }

    static SceneObject Animated(SceneObject pastry, Action<Posing, Amount> pipe)
    {
        pastry.Animate(Clip.Once(MG105_Whip.PipeState, Seconds).Computed((pose, time) => pipe(pose, Amount.At(time))));
        return pastry;
    }

    static Vector3 Spread(float width, float height, Amount at, float flop = 0)
    {
        width *= 1 + 0.12f * at.Bulge + flop * at.Spilt;
        height *= 1 + 0.08f * at.Bulge - 0.6f * at.Spilt;
        return Vector3.Max(new(width, height, width), new(0.01f));
    }

    /// <summary>How much there is, from nothing over enough to too much, each from 0 to 1.</summary>
    readonly record struct Amount(float Grown, float Bulge, float Spilt)
    {
        public static Amount At(float time) => new(
            Maths.InverseLerp(0, MG105_Whip.INGRED_OK_ANIM_FRAME, time),
            Maths.InverseLerp(MG105_Whip.INGRED_OK_ANIM_FRAME, MG105_Whip.INGRED_OUT_ANIM_FRAME, time),
            Ease.OutBack.At(Maths.InverseLerp(MG105_Whip.INGRED_OUT_ANIM_FRAME, Seconds, time)));
    }
}
