/*
 * Registers two scenes: a grid of the puzzle pictures, and a single picture with blinds over it
 * that are given their command at once.
 */
namespace Kelu.Game;

/// <summary>The pictures of the picture puzzle, and the blinds that can cover them.</summary>
sealed class PuzzleGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Puzzles", Show);
        catalogue.Scene("Gallery_Puzzle_Blinds", () => Ui.Group(null, "Page").Add<BlindPage>());
    }

    static void Show()
    {
        var page = GalleryPage.Flat("Picture puzzles", Palette.Lilac);
        // Columns lie at x = -284, 0 and 284, and indexes from 3 on share the lower row: picture 4
        // goes to (0, -164). The grid thus holds six; index 6 would land on index 3.
        for (int i = 0; i < PuzzlePictures.Names.Length; i++)
            Ui.Image(page, PuzzlePictures.Of(i), 284 * (i % 3 - 1), i < 3 ? 124 : -164).Object.Scaled(0.54f, 0.54f, 1);
    }

    sealed class BlindPage : Component
    {
        /// <summary>
        /// The picture and its blinds take the same number, so they stay matched when it changes.
        /// </summary>
        const int Picture = 5;

        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Lilac);
            Ui.Image(Object, PuzzlePictures.Of(Picture));
            task_BlindPieces.Entry(task_BlindPieces.Template, Object, new(0, 0, -5), Picture)
                .SetCommand(task_BlindPieces.BLIND_CMD.TCH_CHECK);
        }
    }
}
