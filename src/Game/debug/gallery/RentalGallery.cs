/*
 * Registers a scene for each rental board in the table, and one for the recipe book. Page sets the
 * rental state, then opens its board through the Open delegate, waits for its end, dismisses it
 * and opens a new one. StockedBook shows no board of its own: it clears the recipes, fills a stock
 * table and hands over to the Menu_Combi scene.
 */
using static Kelu.Game.keluDialog;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>
/// Shows each board of borrowing a recipe for a day, and the book of a player who lacks these recipes while some are in stock.
/// </summary>
sealed class RentalGallery : IContent
{
    const RECIPE_NO_DEF Recipe = RECIPE_NO_DEF._012;
    const long NextRental = 5025;

    /// <summary>
    /// The name is a suffix, so the empty one gives Gallery_Rental itself. The functions take the
    /// page and build a new board at each call, which the loop in Page relies on.
    /// </summary>
    static readonly (string Name, Func<SceneObject, Board> Open)[] Boards =
    [
        ("", static page => EntryRental24Info(Board.Template, page, Vector3.Zero, CheckButton, RentalPieces.Icon,
            RentalPieces.Free, BookTemplates.LetsTry)),
        ("_Check", static page => EntryRental24RecipeCheck(
            Board.Template, page, Vector3.Zero, RentalPieces.Icon, RentalPieces.Free)),
        ("_Stock", static page => Stock(page, 12)),
        ("_NoStock", static page => Stock(page, 0)),
        ("_Rented", static page => Stock(page, 12, isRented: true)),
        ("_Request", static page => EntryRental24Request(Board.Template, page, Vector3.Zero, Recipe, Icon(page),
            RentalPieces.Icon, RentalPieces.Free, BookTemplates.LetsTry)),
        ("_Success", static page => EntryRental24RequestResult_Success(Board.Template, page, Vector3.Zero, RentalPieces.Icon,
            Icon(page), RentalPieces.Congratulation, RentalPieces.Free)),
        ("_Refusal", static page => Refusal(page, 3)),
        ("_TooLate", static page => Refusal(page, 0)),
    ];

    static SceneObject CheckButton =>
        Buttons.Template(static () => Buttons.Pill(null, "Check", "", width: 260, height: 68, colors: Slabs.Primary));

    public void Register(Catalogue catalogue)
    {
        foreach (var (name, open) in Boards)
            catalogue.Scene("Gallery_Rental" + name, () => Ui.Group(null, "Page").Add(new Page { Open = open }));
        catalogue.Scene("Gallery_Rental_Book", () => Ui.Group(null, "Page").Add<StockedBook>());
    }

    static SceneObject Icon(SceneObject page) => RentalPieces.Dish(keluFunc_Menu.ReadKelu_RecipeIconAll(), Recipe, page);

    /// <summary>
    /// Serves three scenes that differ only in these arguments: 12 in stock, none in stock, and 12
    /// with a recipe already rented. The dish is passed only in the last case and is null
    /// otherwise.
    /// </summary>
    static Board Stock(SceneObject page, int count, bool isRented = false) => EntryRental24RecipeCheckResult(
        Board.Template, page, RentalPieces.Icon, isRented ? Icon(page) : null, RentalPieces.Sorry, RentalPieces.Free,
        RecipeTbl.GetName((int)Recipe), Vector3.Zero, count);

    /// <summary>
    /// The count alone tells the two scenes apart: 3 for the refusal and 0 for being too late.
    /// </summary>
    static Board Refusal(SceneObject page, int count) => EntryRental24RequestResult_Failed(
        Board.Template, page, Vector3.Zero, RentalPieces.Icon, RentalPieces.Sorry, RentalPieces.Free, count);

    sealed class Page : Component
    {
        public Func<SceneObject, Board> Open = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            // The rental state is set before Show starts, so the first board already meets it.
            _MenuSystem.SET_RECIPE_RENTAL24_DATETIME_NEXT(NextRental);
            keluSaveData.SET_SAVE_RECIPE_RENTAL24_PLAY(Recipe);
            Ui.Backdrop(Object, BookSprites.Room);
            StartRoutine(Show());
        }

        IEnumerator<Wait> Show()
        {
            while (true)
            {
                var board = Open(Object);
                yield return Wait.Until(board.IsEnd);
                // Waits for the dismissal before the loop opens the next board, so that the old
                // one is gone by then.
                yield return board.Dismiss();
            }
        }
    }

    sealed class StockedBook : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            var stock = new RENTAL_RECIPE_DATA();
            // The row number is the index into both the stock and the table of rentable recipes.
            // Each of these recipes is removed from the opened ones, so that the player lacks it.
            for (int row = 0; row < stock.m_iStocks.Length; row++)
            {
                keluGameInfo.DelSave_RecipeOpen(keluRecipeTempPlayTbl.GetIndexToRecipeNo(row));
                // Stocks run 0, 1, 2, 0, 1, 2, so rows 0, 3, 6 and so on are out of stock and the
                // others have one or two left.
                stock.m_iStocks[row] = row % 3;
            }

            // Handed over once it is filled, and before the book opens.
            _MenuSystem.SET_RECIPE_RENTAL24_STOCK(stock);
            _MenuSystem.SET_RECIPE_RENTAL24_DATETIME_NEXT(NextRental);
            Launch.Open(Menu_Combi.SceneName, new() { Stars = 0 });
        }
    }
}
