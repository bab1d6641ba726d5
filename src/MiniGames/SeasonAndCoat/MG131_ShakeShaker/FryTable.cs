using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG131;

/// <summary>What lies on the table below the bag: potatoes on their board, cut and whole, and the starch.</summary>
static class FryTable
{
    public static void Lay(SceneObject table)
    {
        var board = Tools.Board.Build(table).At(18.6f, 0, -3).Turned(0, 12, 0).Scaled(0.56f);
        board.Part("Potatoes", Foods.EarthySkin, static () => Potato(1.15f).Turn(0, 70, 0).Move(12, 0, -3)
            .Add(Potato(1).Turn(0, 10, 0).Move(11, 0, 5))).At(0, 1, 0);
        board.Part("Fries", Materials.Vegetable, static () => Foods.FryHeap(26, 7, 3).Scale(1.2f)).At(-2.5f, 1, 1.6f);
        FlourBag.Starch.Build(table).At(-20, 0, -6).Turned(0, -14, 0);
        Tools.SmallBowl.Build(table, Coral).At(-17.4f, 0, 5).Scaled(1.05f);
        table.Part("Starch", Materials.Clay, static () => Foods.PowderHeap(3.9f, 2, Flour.Lighter(0.4f))).At(-17.4f, 2.6f, 5);
    }

    static Shape Potato(float size) => Foods.Potato.Whole().Turn(0, 0, 90).Move(0, 2.9f, 0).Scale(size);
}
