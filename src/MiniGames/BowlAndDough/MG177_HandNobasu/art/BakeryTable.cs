using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG177;

/// <summary>
/// What stands around the mat: a lined tray, the moulds that the dough will be wound around, flour, and a baker.
/// </summary>
static class BakeryTable
{
    public const float TrayFloor = 0.75f;

    const float Width = 34, Depth = 8.8f;

    public static SceneObject Tray(SceneObject parent)
    {
        var tray = parent.AddChild("Tray");
        tray.Part("Tray", Materials.Steel, static () => Slab(Width, Depth, 1.6f, 0.6f).Paint(Iron.Lighter(0.12f)));
        tray.Part("Paper", Materials.Clay, static () => Slab(Width - 1.4f, Depth - 1.4f, 1, TrayFloor).Paint(Enamel)
            .Add(Slab(Width - 2, Depth - 2, 0.8f, TrayFloor + 0.02f).Paint(Flour.Lighter(0.3f))));
        return tray;
    }

    /// <summary>Only a wide window shows all of it.</summary>
    /// <returns>The baker, who looks on.</returns>
    public static LivingModel Surround(SceneObject parent)
    {
        FlourBag.Wheat.Build(parent).At(23, 0, 0.5f).Turned(0, -16, 0).Scaled(0.9f);
        for (int i = 0; i < 3; i++)
            parent.Part("Mould", Materials.Steel.Tinted(SteelShade), Bakery.HornMould)
                .At(-21.2f - 2.6f * i, 1.9f, 6 - 1.2f * i).Turned(-100, 8 * i - 12, 0);
        var baker = LivingModel.Build(parent, "Baker", Animals.Bear(Enamel));
        baker.Object.At(-float.Lerp(19.2f, 20.8f, MiniGameStage.RoomAtSides), 0, -10.6f).Turned(0, 14, 0).Scaled(0.52f);
        baker.HoldsStill = true;
        return baker;
    }

    static Shape Slab(float width, float depth, float corner, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, corner), height, 0.08f).Move(0, height / 2, 0);
}
