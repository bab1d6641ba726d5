using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG202.eMG202_MG_NO;

namespace Kelu.MiniGames.MG202;

/// <summary>What stands to the left and right of the dish, and tells of the recipe. Only a wide window shows it.</summary>
static class Pantry
{
    const float Left = 20.3f, Right = -20.3f;

    public static void Build(SceneObject parent, eMG202_MG_NO variant)
    {
        switch (variant)
        {
            case PIZZA:
                Bowl(parent, Sunshine, () => Disc(Tomato, 3.9f, 0.3f).Add(Sprig().Scale(0.9f).Move(0.4f, 0.4f, 0))).At(Left, 0, 1.5f);
                Whole(parent, Foods.Garlic, new(18.6f, 1.3f, 8), 40);
                Tools.Bottle.Build(parent).At(Right + 0.4f, 0, -7).Scaled(0.85f);
                Whole(parent, Foods.Tomato, new(Right + 1, 1.7f, 0.5f), 20);
                Whole(parent, Foods.Tomato, new(Right - 2.4f, 1.7f, 4), -60);
                parent.Part("Basil", Materials.Vegetable, Basil).At(Right + 2.4f, 0.3f, 6.4f);
                break;
            case PAELLA:
                Whole(parent, Foods.RedPepper, new(Left, 2, 2), 30);
                Whole(parent, Foods.Lemon, new(Right, 1.6f, -1), 60);
                Whole(parent, Foods.Lemon, new(Right - 1, 1.6f, 4), -20);
                break;
            case CHOCO:
                Bowl(parent, Sky, () => Heap(0)).At(Left, 0, 0);
                Bowl(parent, Mint, () => Heap(2)).At(Right, 0, -6);
                Bowl(parent, Coral, () => Heap(3)).At(Right, 0, 4);
                break;
            default:
                Bowl(parent, Sky, () => Berry().Scale(1.15f).Heap(9, 2.6f, 1.6f)).At(Left - 2, 0, 1);
                Bowl(parent, Sunshine, () => Foods.CreamDollop(Cream).Scale(1.1f)).At(Right + 2, 0, 0);
                break;
        }
    }

    static SceneObject Bowl(SceneObject parent, Color paint, Func<Shape> content)
    {
        var bowl = Tools.SmallBowl.Build(parent, paint);
        bowl.Part("Content", Materials.Wet, Meshes.Of(content, static key => key())).At(0, 2.4f, 0);
        return bowl;
    }

    static void Whole(SceneObject parent, Food food, Vector3 place, float turn) =>
        Foods.Whole(parent, food).At(place).Turned(0, turn, 0).Scaled(0.68f);

    static Shape Heap(int kind) => Preparations.DriedTopping(kind).Heap(22, 3.1f, 1.6f).Move(0, 0.3f, 0);

    static Shape Basil() => Shape.Ball(0.95f, 0.2f, 1.5f, segments: 14).Paint(point => Color.Lerp(DarkLeaf, Leaf, MathF.Abs(point.X)))
        .Move(0, 0, 1.4f).Turn(-14, 0, 0).Around(5);
}
