/*
 * Sets still props on the cutting board, placed in the board's own coordinates. Dress puts the
 * rice and roe to one side and a plate with two rows of slices to the other. Their shapes come
 * from SushiSweet, so changing Rice or Slices there alters both the bite and this scenery.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG278;

/// <summary>What lies on the cutting board: a bamboo mat for the paper, and beside it the rice and the fillings.</summary>
static class SushiCorner
{
    const float Top = 1, Beside = 16.3f;

    public static void Dress(SceneObject board)
    {
        Tools.RollingMat.Build(board, Color.Lerp(PaleLeaf, Cream, 0.45f)).At(0, Top, 0.2f).Turned(0, 90, 0)
            .LocalScale = new(0.96f, 0.5f, 1.16f);
        Tools.RiceTub.Build(board).At(Beside, Top, -3.4f).Scaled(0.28f);
        // Shares the tub's X and Z, so the two have to be moved together.
        board.Part("Rice", Materials.Wet, static () => SushiSweet.Rice().Scale(1.15f, 1.6f, 2.1f)).At(Beside, Top + 0.5f, -3.4f);
        Tools.SmallBowl.Build(board, Sky).At(Beside + 0.3f, Top, 4.4f).Scaled(0.7f);
        board.Part("Roe", Materials.Wet, static () => Bit(Tangerine, 0.42f, 0.42f, 0.42f).Strewn(46, 2.5f, 0.9f))
            .At(Beside + 0.3f, Top + 1.9f, 4.4f);
        // Turned a quarter, so the rows set apart along the plate's X lie one behind the other on
        // the board.
        var plate = board.AddChild("Fillings", new(-Beside, Top, 0.2f)).Turned(0, 90, 0);
        Ware.Oblong(Lilac).Build(plate, "Plate").LocalScale = new(0.6f, 0.6f, 0.46f);
        plate.Part("Food", Materials.Wet, static () => Row(Salmon, Salmon.Lighter(0.45f)).Move(-3.1f, 0, 0)
            .Add(Row(Sunshine, Yolk).Move(3, 0, 0)));
    }

    static Shape Row(Color flesh, Color stripe) => SushiSweet.Slices(flesh, stripe).Scale(1.1f, 1, 1.5f).Move(0, 0.35f, 0);
}
