using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG177;

/// <summary>
/// What stands around the mat: a lined tray, the moulds that the dough will be wound around, flour, and a baker.
/// </summary>
static class BakeryTable
{
    public const float TrayFloor = LinedTray.Floor;

    public static SceneObject Tray(SceneObject parent) => LinedTray.Build(parent, 34, 8.8f);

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
}
