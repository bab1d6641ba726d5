using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>
/// A paper band around a bottle with a picture in front and one behind, so that nobody must tell bottles apart by colour.
/// </summary>
public static class SpiceLabel
{
    /// <summary>Of a label among the bottle's children.</summary>
    public const string Name = "Label";

    const int Pieces = 2;
    const float Size = 3, BandHeight = 3.3f, Height = 2.9f, BottleRadius = 1.94f;

    static readonly Dictionary<eRES_TOOL_COMMON, string> Spices = new()
    {
        [tool_bin_100] = "tomato", [tool_bin_101] = "lemon", [tool_bin_102] = "onion", [tool_bin_103] = "bell_pepper",
        [tool_bin_104] = "carrot", [tool_bin_105] = "garlic",
    };

    /// <summary>Leaves the bottles of salt and the like as they are.</summary>
    internal static void AddTo(SceneObject bottle, eRES_TOOL_COMMON kind)
    {
        if (!Spices.TryGetValue(kind, out string? picture)) return;
        var label = bottle.AddChild(Name, new(0, Height, 0));
        label.Part("Paper", Materials.Clay, Paper);
        label.Part("Pictures", Material.Flat.Pictured(Pictures.Texture(picture)), Around).WithoutShadow();
    }

    static Shape Paper() => Shape.Surface(36, 1, static (around, up) => OnBottle(-360 * around, (up - 0.5f) * BandHeight, 0.03f))
        .Paint(Palette.Enamel);

    static Shape Around() => Shape.Many(Pieces, static i => Shape.Sheet(Size, Size, 8).Deform(point =>
        OnBottle(360f / Pieces * i + point.X / BottleRadius * Maths.RadiansToDegrees, point.Y, 0.08f)));

    /// <summary>The bottle is narrower above.</summary>
    /// <param name="angle">From the front, in degrees.</param>
    static Vector3 OnBottle(float angle, float height, float gap)
    {
        float radius = BottleRadius + gap - 0.11f * height;
        return new(radius * Maths.Sin(angle), height, radius * Maths.Cos(angle));
    }
}
