using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>Pictures on the front and on the back of a bottle, so that nobody must tell them apart by colour.</summary>
public static class SpiceLabel
{
    /// <summary>Of a label among the bottle's children.</summary>
    public const string Name = "Label";

    const float Size = 3.5f, PaperRadius = 2, Height = 2.9f, BottleRadius = 2.12f;

    static readonly Dictionary<eRES_TOOL_COMMON, string> Spices = new()
    {
        [tool_bin_100] = "tomato", [tool_bin_101] = "lemon", [tool_bin_102] = "onion", [tool_bin_103] = "bell_pepper",
        [tool_bin_104] = "carrot", [tool_bin_105] = "garlic",
    };

    /// <summary>Leaves the bottles of salt and the like as they are.</summary>
    internal static void AddTo(SceneObject bottle, eRES_TOOL_COMMON kind)
    {
        if (!Spices.TryGetValue(kind, out string? picture)) return;
        foreach (int side in new[] { 1, -1 })
        {
            var label = bottle.AddChild(Name, new(0, Height, 0)).Turned(0, side < 0 ? 180 : 0, 0);
            label.Part("Paper", Materials.Clay, Paper);
            label.Part("Picture", Material.Flat.Pictured(Pictures.Texture(picture)),
                () => Wrapped(Shape.Sheet(Size, Size, 8), 0.06f))
                .WithoutShadow();
        }
    }

    static Shape Paper() => Wrapped(Shape.Surface(28, 4, (around, inwards) =>
    {
        float angle = 360 * around, radius = PaperRadius * (1 - inwards);
        return new(radius * Maths.Sin(angle), radius * Maths.Cos(angle), 0);
    }).Paint(Palette.Enamel), 0);

    /// <summary>Bent around the bottle, which is narrower above.</summary>
    static Shape Wrapped(Shape flat, float gap) => flat.Deform(point =>
    {
        float radius = BottleRadius + gap - 0.11f * point.Y, angle = point.X / radius;
        return new(radius * MathF.Sin(angle), point.Y, radius * MathF.Cos(angle));
    });
}
