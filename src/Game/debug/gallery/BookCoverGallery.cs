/*
 * Builds one small book for each design number and colours it by that number, in two rows of
 * eight.
 */
namespace Kelu.Game;

/// <summary>Shows the recipe book in all its designs.</summary>
sealed class BookCoverGallery : Component, IContent
{
    const int Designs = 16, Columns = 8;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_BookCovers", () => Ui.Group(null, "Page").Add<BookCoverGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
        for (int design = 0; design < Designs; design++)
        {
            var (row, column) = Math.DivRem(design, Columns);
            // Design 9 falls in row 1 and column 1, which puts it at (-340, -90); the columns run
            // from -476 to 476, even on both sides.
            var book = Ui.Group(Object, "Book", 136 * column - 476, 90 - 180 * row).Scaled(0.23f, 0.23f, 1);
            BookTemplates.AddSheets(book);
            MENU_SelectToolColor_Tbl.SetCol_Tablet(book, design);
        }
    }
}
