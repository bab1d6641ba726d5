/*
 * Models the dish around the patty: a garnished plate, and a topping of gravy and butter. Topping
 * names its two parts Melt and Pat, and Crowning moves them by those names, so clip and parts must
 * keep sharing the constants. The topping starts hidden, and the clip runs when it is shown.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG001;

/// <summary>What makes the patty a meal: the plate that waits for it, and the gravy and butter that crown it.</summary>
static class Serving
{
    const string Pat = "Pat", Melt = "Melt";

    /// <summary>
    /// The butter falls from 16 to 0 by 0.35, flattens to 0.6, rebounds to 1.12 and sags to 0.9.
    /// The gravy keeps scale 0 until that same 0.35, so it seems to spread from the impact; shift
    /// both together.
    /// </summary>
    static readonly Clip Crowning = Clip.Once("Crowning", 1.2f, Ease.OutQuad)
        .MoveY(Pat, 16, (0.35f, 0, Ease.InQuad), 0)
        .Squash(Pat, 1, (0.35f, 1), (0.43f, 0.6f), (0.58f, 1.12f), (0.72f, 1), 0.9f)
        .Scale(Melt, 0, (0.35f, 0), 1);

    public static SceneObject Plate(SceneObject parent) => parent.Part("Plate", Materials.Vegetable, () => Tools.Plate.ToShape()
        .Scale(0.62f)
        .Add(Lettuce(3).At(1.4f, -1.6f, y: 0.8f))
        .Add(CherryTomato().At(1.6f, -1.8f, y: 1.1f))
        .Add(Broccoli().At(-2, -2.2f, y: 0.4f))
        .Add(CarrotFlower().At(2.8f, 1.6f, y: 0.7f)));

    /// <summary>Hidden; it drops onto its origin when it is shown.</summary>
    public static SceneObject Topping(SceneObject parent)
    {
        var topping = parent.AddChild("Topping").AsMover().Hidden();
        topping.Part(Melt, Materials.Wet, GravyPool).WithoutShadow();
        topping.Part(Pat, Materials.Wet, () => Block(Butter, 2.7f, 1.2f, 2.2f).Turn(0, 25, 0)
            .Add(Sprig().Scale(0.7f).Move(0.3f, 1.25f, 0)));
        topping.Animate(Crowning);
        return topping;
    }

    static Shape GravyPool() => Pool(Gravy.Lighter(0.08f), 3.5f).Scale(1.2f, 0.8f, 0.95f)
        .Add(Pool(Golden, 2).Move(0, 0.02f, 0.2f).Scale(1.1f, 0.85f, 0.95f))
        .Add(Bit(Color.White, 0.8f, 0.05f, 0.14f).At(1.7f, 2.3f, y: 0.38f, turn: 25))
        .Add(Bit(Color.White, 0.4f, 0.05f, 0.12f).At(-3, 0.8f, y: 0.38f, turn: -50));
}
