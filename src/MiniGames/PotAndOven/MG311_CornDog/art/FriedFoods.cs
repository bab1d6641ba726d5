/*
 * Builds the raw foods as movers, each carrying the MG311_CornDog_Ingred that the game looks up on
 * its copy to brown, float and char it.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG311;

/// <summary>What is fried, raw: modelled around the floor of the basket.</summary>
static class FriedFoods
{
    const int Rings = 3;

    /// <summary>Each lies with an edge on the next.</summary>
    const float Lean = 13;

    public static SceneObject Doughnuts()
    {
        var food = new SceneObject("Doughnuts").AsMover();
        for (int i = 0; i < Rings; i++)
        {
            // The rings sit 120 degrees apart, at 0, 120 and 240, each 4.3 out from the middle.
            // Place and turn use the same angle, so all three lean alike.
            food.Part("Doughnut", Materials.Dough, () => Shape.Torus(2.65f, 1.5f, 40).Wobble(0.02f).Paint(Dough))
                .At(Rotations.Euler(0, 360 * i / Rings, 0) * new Vector3(0, 1.7f, 4.3f)).Turned(0, 360f * i / Rings, Lean);
        }
        return food.Add(new MG311_CornDog_Ingred { p_GoodFloatFlag = true }).Object;
    }

    public static SceneObject Fries()
    {
        var food = new SceneObject("Fries").AsMover();
        food.Part("Fries", Materials.Vegetable, () => Foods.FryHeap(48, 5.6f, 5.2f));
        return food.Add(new MG311_CornDog_Ingred { p_GoodFloatFlag = true }).Object;
    }
}
