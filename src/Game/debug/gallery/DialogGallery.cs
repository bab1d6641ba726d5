/*
 * Goes through a list of functions that each open one dialog, and waits for its end before calling
 * the next. `Question`, `SimpleError` and `Form` put their dialogs together step by step, while
 * the others come ready from `keluDialog`. The sound settings are no `DialogBoard`, so they follow
 * the list with a wait and a release of their own, after which `ShowAll` starts itself anew.
 */
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>Shows one dialog after another; answering one, or the back key, brings the next.</summary>
sealed class DialogGallery : Component, IContent
{
    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Dialogs", () => Ui.Group(null, "Page").Add<DialogGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, Backdrops.Wallpaper(Palette.Tangerine, "carrot", "cooking", "strawberry", "shortcake"));
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        var (picture, hand) = (Pictures.Shadowed("shortcake", 64), Pictures.Shadowed("backhand_index_pointing_up", 80));
        // The list holds functions and not boards, since a board shows as soon as it is made: this
        // way only one is open at a time. A new dialog needs just a line here, as long as it
        // returns a `DialogBoard`.
        Func<DialogBoard>[] dialogs =
        [
            Question,
            () => keluDialog.EntryHappyRestaurant_Kokucih_First(Board.Template, Object, picture, hand),
            () => keluDialog.EntryKanji_Oshirase(Board.Template, Object),
            () => keluDialog.EntryDoujyouOpen(Board.Template, Object, Vector3.Zero, hand),
            () => keluDialog.EntryTicketAfterBoard(Board.Template, Object, Pictures.Shadowed("wrapped_gift", 80),
                Pictures.Shadowed("admission_tickets", 160), Symbols.Coin(48), Pictures.Shadowed("basket", 80)),
            () => keluDialog.EntryHappyRestaurant_Close_Touch(Board.Template, Object),
            () => keluDialog.EntryHappyRestaurant_Kokucih_Tutorial(Board.Template, Object, Vector3.Zero),
            () => keluDialog.EntryMovie_KeluInfo(Board.Template, Object, Vector3.Zero, MovieButton("clapper_board")),
            () => keluDialog.EntryAddMovie_Recipe(Board.Template, Object, Vector3.Zero, MovieButton("television"),
                SceneObject.Template(MovieThumbnails.RecipeList).Get<Menu_MovieTheater_task_Recipe>()!
                    .entryThumbObj(Object, Vector3.Zero, Vector3.One, 0, 1).Hidden()),
            () => keluDialog.EntryWeb_Zorvelli(Board.Template, Object, Vector3.Zero),
            () => keluDialog.EntryWeb_NetError(Board.Template, Object, Vector3.Zero),
            () => keluDialog.EntryDialog_LimitedPresent(Board.Template, Object, Vector3.Zero, GamesGivenAway()),
            SimpleError,
            Form,
        ];
        foreach (var open in dialogs)
        {
            var board = open();
            yield return Wait.Until(board.IsEnd);
            // The dismissal is waited for as well, so the next board does not open over one that
            // is still going.
            yield return board.Dismiss();
        }

        var sound = SoundSetting_Main.Entry(SoundSetting_Main.Template, Object, new(0, 0, -10));
        sound.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(sound.isEnd);
        sound.Release();
        StartRoutine(ShowAll());
    }

    static SceneObject MovieButton(string picture) => Buttons.Template(() =>
    {
        // The corner is half of the side, 28 of 56, which makes the tile a circle.
        var button = Buttons.Tile(null, "Movie", 56, 56, colors: Slabs.Pink, corner: 28).Staying();
        Ui.Picture(button.Content, picture, 40);
        return button;
    });

    /// <summary>
    /// Makes sample data for the present dialog: four games, each with a span of 28 days that
    /// begins where the one before ends. The last game thus starts 84 days after the first.
    /// </summary>
    static keluEvent_Season.EVENT_MG_DATA GamesGivenAway()
    {
        var games = new keluEvent_Season.EVENT_MG_DATA();
        var day = new DateTime(2018, 2, 1);
        foreach (var game in (GAME_NO_DEF[])[GAME_NO_DEF._602, GAME_NO_DEF._610, GAME_NO_DEF._615, GAME_NO_DEF._637])
        {
            // The count is read before `AddData` runs, so the last argument is true for the first
            // game, while the list is still empty, and false for those after it.
            games.AddData(game, keluFunc_Menu.ReadKelu_MGIcon(game), day, day.AddDays(28),
                games.m_clsEvenMGDataOne_List.Count == 0);
            day = day.AddDays(28);
        }
        return games;
    }

    /// <summary>
    /// `SetIn` comes last here and in the other two builders, after all buttons and colours are
    /// set, so that the board does not come in half finished.
    /// </summary>
    Board Question()
    {
        var board = Board.EntryDialog(Board.Template, Object, Vector3.Zero, "Hamburger Steak",
            "Juicy! Shall we try once more for the third star?");
        board.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.BTN_YES));
        board.SetButton_NG(keluTextTable.Get(eKELU_TEXT.BTN_NO));
        board.SetButton_Close();
        board.SetIn();
        return board;
    }

    /// <summary>
    /// This builds on the plain `task_keluDialog` and not on the type behind the `Board` alias. The
    /// list accepts both, because it asks only for a `DialogBoard`.
    /// </summary>
    task_keluDialog SimpleError()
    {
        var board = task_keluDialog.EntryDialog(task_keluDialog.Template, Object, "Oh dear", "The oven is cold.");
        board.SetColor(Board_Common.BOARD_COL_DEF.ERROR);
        board.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.STO_TOJIRU));
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        board.SetIn();
        return board;
    }

    Board Form()
    {
        // There is no message, as the input field takes its place in the middle of the board.
        var board = Board.EntryDialog(Board.Template, Object, Vector3.Zero, "Your name", null);
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_JSON);
        // The limits 10 and 4 are repeated in words in the hint, so both have to be changed
        // together.
        board.SetInputText(new(0, -5, 0), new(1.2f, 1.5f, 1), Vector3.One, TextAnchor.MiddleCenter, FONTTEXT_COLOR.GRAY, "",
            "4 to 10 letters", 10, 4, false);
        board.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.BTN_SELECT));
        board.SetButton_Close();
        board.SetBlackBoard(true);
        board.SetIn();
        return board;
    }
}
