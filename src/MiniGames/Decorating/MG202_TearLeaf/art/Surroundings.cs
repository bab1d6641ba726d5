using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG202.eMG202_MG_NO;

namespace Kelu.MiniGames.MG202;

/// <summary>What stands to the left and right of the dish, and tells of the recipe. Only a wide window shows it.</summary>
static class Surroundings
{
    const float Left = 20.3f, Right = -20.3f;

    public static void Build(SceneObject parent, eMG202_MG_NO variant)
    {
        switch (variant)
        {
            case PIZZA:
                Add(() => Pantry.BowlOf(Tomato, Sunshine, Wood), Left, 0.5f);
                Add(KitchenHerbs.Basil, Left - 1, 8);
                Add(Foods.CheeseBlock, Right, -6).Turned(0, 32, 0).Scaled(0.72f);
                Whole(Foods.Tomato, new(Right + 1, 0, 3.5f), 20);
                Whole(Foods.Tomato, new(Right - 2.2f, 0, 7), -60);
                break;
            case PAELLA:
                Whole(Foods.Pepper, new(Left, 0, 2), 30);
                Add(Pantry.Lemons, Right, 1);
                break;
            case CHOCO:
                Add(() => Bowl(Sky, 0), Left, 0);
                Add(() => Bowl(Mint, 2), Right, -6);
                Add(() => Bowl(Coral, 3), Right, 4);
                break;
            default:
                Add(() => Pantry.Strawberries(Sky), Left - 2, 1);
                Add(() => Pantry.BowlOf(Cream, Sunshine, Wood), Right + 2, -4);
                Add(Pantry.ChocolateBar, Right + 1.4f, 6).Turned(0, 24, 0);
                break;
        }

        SceneObject Add(Func<Shape> thing, float x, float z) => parent.Part("Thing", Materials.Wet, thing).At(x, 0, z);

        void Whole(Food food, Vector3 place, float turn) =>
            Foods.Whole(parent, food).At(place).Turned(0, turn, 0).Scaled(0.68f);
    }

    static Shape Bowl(Color paint, int kind) => Tools.SmallBowl.ToShape(paint)
        .Add(Preparations.DriedTopping(kind).Heap(22, 3.1f, 1.6f).Move(0, 2.7f, 0));
}
