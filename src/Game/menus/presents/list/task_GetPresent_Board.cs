/*
 * Shows a sample of the items in one kind of present as a grid of swaying pictures. Build looks
 * the kind up in Contents, whose lists are made by Some, places the pictures in centred rows and
 * returns the component through which the whole board is later released.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>The board that shows what belongs to a present.</summary>
public sealed class task_GetPresent_Board : Component
{
    internal const float Width = 640, Height = 386;

    const int Columns = 6;
    const float Step = 96, PictureSize = 82;

    /// <summary>The colours that are shown, as many as there is room for.</summary>
    static readonly Dictionary<SECRET_ITEM_CATEGORY, (SECRET_ITEM_CATEGORY Category, int Type, int Color)[]> Contents = new()
    {
        [KELUISHOU_HEAD] = [.. Some(KELUISHOU_HEAD, 3, 6, 9), .. Some(KELUISHOU_BODY, 3, 6, 9)],
        [KELUISHOU_HAIR] = [.. Some(KELUISHOU_HAIR, 1, 10, 10)],
        [TOOL_KEY] = [.. Some(TOOL_KEY, 6, 8, 18)],
        [KITCHEN] = [.. Some(KITCHEN, 3, 6, 18)],
        [TABLET] = [.. Some(TABLET, 1, 8, 8)],
    };

    public static task_GetPresent_Board Build(SceneObject parent, SECRET_ITEM_CATEGORY category, eKELU_TEXT title)
    {
        var board = Ui.Board(parent, Width, Height, keluTextTable.Get(title), band: Slabs.Pink);
        Ui.Image(board, UiSprites.Well(Width - 44, Height - 88, corner: 28), y: -8);
        // Only the kinds listed in Contents work here, and another one throws.
        var contents = Contents[category];
        int rows = (contents.Length + Columns - 1) / Columns;
        // The order is that of Some: three types and six colours begin (0, 0), (1, 1), (2, 2), (0,
        // 1).
        foreach (var (i, (shown, type, color)) in contents.Index())
        {
            int row = i / Columns, inRow = Math.Min(Columns, contents.Length - Columns * row);
            // Centres each row, even a short last one. Ten items make two rows, the second with
            // four, so item 6 stands at x = 96 * (0 - 1.5) = -144 and y = 96 * (0.5 - 1) = -48.
            var place = Step * new Vector2(i % Columns - (inRow - 1) / 2f, (rows - 1) / 2f - row);
            var picture = Ui.Image(board, WardrobePictures.Of(shown, type, color, PictureSize), place.X, place.Y - 8).Object;
            task_ModelEffect_Yureru.Change_YureruRotZ_Slow(picture);
        }
        return board.Add<task_GetPresent_Board>();
    }

    public void Release() => Object.Destroy();

    /// <summary>So many items of a kind, each type in turn and then in its next colour.</summary>
    static IEnumerable<(SECRET_ITEM_CATEGORY, int, int)> Some(SECRET_ITEM_CATEGORY category, int types, int colors, int count) =>
        Enumerable.Range(0, Math.Min(count, types * colors)).Select(i => (category, i % types, (i / types + i % types) % colors));
}
