using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What makes a cutting board ready for meat: a mat below it, and the seasoning that waits at its edge.</summary>
public static class BoardSide
{
    const float Top = 1, MatDepth = 19, Beside = 3;

    /// <summary>With the mat in the middle, and the seasoning to its left.</summary>
    public static void Dress(SceneObject board, float matWidth = 27)
    {
        Mat(board, matWidth);
        Seasoning(board).At(matWidth / 2 + Beside, 0, 0);
    }

    public static SceneObject Mat(SceneObject board, float width) =>
        TableMat.Build(board, width, MatDepth, Sky.Lighter(0.45f)).At(0, Top, 0);

    /// <summary>Two bulbs of garlic and rosemary, in a row along z.</summary>
    public static SceneObject Seasoning(SceneObject board) => board.Part("Seasoning", Materials.Vegetable, Row);

    static Shape Row() => Detail.Coarse(() => Foods.Garlic.Whole().Scale(0.9f).Move(0.1f, Top + 1.8f, -4)
        .Add(Foods.Garlic.Whole().Scale(0.75f).Turn(0, 40, 78).Move(-0.1f, Top + 1.5f, -0.4f))
        .Add(KitchenHerbs.Rosemary().Turn(0, 12, 0).Move(0.3f, Top, 5.5f))
        .Add(KitchenHerbs.Rosemary().Turn(0, -24, 0).Move(-1.1f, Top + 0.3f, 6)));
}
