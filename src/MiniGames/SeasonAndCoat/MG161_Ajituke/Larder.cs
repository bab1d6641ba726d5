using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG161;

/// <summary>The blue mat on which all stands, and what the spices are made of at its edges.</summary>
static class Larder
{
    const float MatTop = 0.2f;

    public static void Build(SceneObject root)
    {
        TableMat.Build(root, 54, 33, Sky.Darker(0.12f), MatTop).At(0, 0, 1.5f);
        Put(Foods.Carrot, 23.5f, -6, 60);
        Put(Foods.Carrot, 25, -2.5f, 75);
        Put(Foods.Pepper, 24, 2, 0);
        Put(Foods.Tomato, -24, -2.5f, 0);
        Put(Foods.Tomato, -25.5f, 2, 60);
        Put(Foods.Lemon, -24.5f, -7, 30);

        void Put(Food food, float x, float z, float turn) =>
            Foods.Whole(root, food).At(x, MatTop, z).Turned(0, turn, 0).Scaled(0.85f);
    }
}
