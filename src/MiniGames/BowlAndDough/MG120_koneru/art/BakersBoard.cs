/*
 * Dresses the table around the dough: Lay puts mat, flour bowl, ingredients and rolling pin under
 * one parent. Which ingredients wait there follows KneadedDough.IsForHorns, the same test that
 * chooses the dough's mix, so both belong to the same recipe.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG120;

/// <summary>The mat below the dough, a rolling pin and flour behind it, and what becomes of the dough later on.</summary>
static class BakersBoard
{
    const float Top = 1.04f;

    public static void Lay(SceneObject board)
    {
        // Lowering the mat by its own thickness keeps its upper face at Top, so things laid just
        // above it needn't change with the thickness.
        PastryMat.Build(board).At(0, Top - PastryMat.Thickness, 0);
        board.Part("Flour", Materials.Vegetable, static () => Tools.SmallBowl.ToShape(Rose)
            .Add(Foods.PowderHeap(3.9f, 3, Enamel).Move(0, 2.4f, 0)).Scale(0.8f)).At(-14.6f, 1, -7.4f);
        board.Part("For later", Materials.Vegetable, KneadedDough.IsForHorns ? ForHorns : ForPizza).At(14.4f, 1, -6.6f);
        Tools.RollingPin.Build(board).At(0.6f, 1.4f, -12.6f).Turned(0, 3, 0).Scaled(0.62f);
    }

    static Shape ForPizza() => Pantry.OliveOil().Scale(0.72f).Move(-0.6f, 0, -1.6f)
        .Add(Foods.Tomato.Whole().Move(0, 2.7f, 0).Scale(0.62f).Move(1.4f, 0, 3.4f))
        .Add(KitchenHerbs.Basil().Scale(0.65f).Move(-2.5f, 0, 4.8f));

    static Shape ForHorns() => Pantry.ChocolateBar().Scale(0.7f).Turn(0, 24, 0).Move(0.6f, 0, 1.6f)
        .Add(Bakery.HornMould().Scale(0.7f).Move(-1.6f, 0, -3.4f)).Add(Bakery.HornMould().Scale(0.7f).Move(1.8f, 0, -4));
}
