/*
 * Sets up the steamer and the tray beside the board, and gives either a FinishedRow with three
 * places and the scale for the pieces.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG109;

/// <summary>Where closed ones gather: dumplings on a leaf in a steamer, pies on a baking tray.</summary>
static class FinishedPieces
{
    const float SteamerSize = 0.46f, DumplingSize = 0.36f, PieSize = 0.2f;

    public static FinishedRow Steamer(SceneObject parent)
    {
        var root = parent.AddChild("Finished dumplings", new(13.7f, 0, 4.9f));
        Tools.Steamer.Build(root).Scaled(SteamerSize);
        root.Part("Leaf", Materials.Vegetable, static () => Garnish.Lettuce(8.2f).Paint(static point => Color.Lerp(
                PaleLeaf.Lighter(0.35f), Leaf.Lighter(0.3f), Maths.SmoothStep(2, 9, point.WithY(0).Length()))))
            .At(0, 0.65f, 0).Scaled(SteamerSize, 0.2f, SteamerSize);
        // The places are 2.5 apart and rise by 0.1, so that overlapping dumplings don't share one
        // plane.
        return root.Add(new FinishedRow { Size = DumplingSize, Places = [new(0.15f, 0.9f, -1.3f), new(-0.15f, 1, 1.2f), new(0.15f, 1.1f, 3.7f)] });
    }

    public static FinishedRow Tray(SceneObject parent)
    {
        var root = parent.AddChild("Finished pies", new(14, 0, 7));
        LinedTray.Build(root, 7.6f, 9.8f, Sky.Lighter(0.5f));
        // Range(-1, 3) yields -1, 0 and 1, thus z = -3, 0 and 3. A pie is 14 * 0.2 = 2.8 wide,
        // which leaves a gap of 0.2.
        return root.Add(new FinishedRow
        {
            Size = PieSize, Places = [.. Enumerable.Range(-1, 3).Select(static i => new Vector3(0, LinedTray.Floor, 3 * i))],
        });
    }
}
