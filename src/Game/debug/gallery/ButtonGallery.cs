/*
 * Fills one page with two boards of buttons and a set of small tasks around them. `OnStarted`
 * builds everything through `AddBoard` and the tasks' own entry methods, and from then on the
 * tasks are left to themselves. Only the pop-up is followed further: `OnUpdate` polls its button,
 * opens it through `OpenPopUp` and releases it when it reports its end.
 */
namespace Kelu.Game;

/// <summary>
/// Shows working buttons and the small tasks. The two boards are built by the same code, on the two kinds of layer.
/// </summary>
sealed class ButtonGallery : Component, IContent
{
    task_SpriteButton _popUpButton = null!;
    SceneObject? _popUp;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Buttons", () => Ui.Group(null, "Page").Add<ButtonGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
        // With boards 490 wide, the centres at -270 and 250 leave a gap of 30 between them, from
        // -25 to 5.
        AddBoard(eSYS_LAYER_DEF.eL_2D_COM, x: -270, Board_Common.BOARD_COL_DEF.PANEL_QUEST);
        AddBoard(eSYS_LAYER_DEF.eL_2D_LAST, x: 250, Board_Common.BOARD_COL_DEF.DEFAULT);
        _popUpButton = Buttons.Pill(Object, "PopUp", "Pop-up", -430, -250, colors: Slabs.Violet).Ready();

        // `SetInit` may return null, and then no callback is set. Otherwise the toast is made from
        // the callback of the title tag, not together with it.
        task_TitleTag.SetInit(task_TitleTag.Template, Object, MENUCHOICE_MODE.MAIN)?.SetCallBack(() =>
            task_TitleTag.SetInit_Board(task_TitleTag.Template, Object, "A toast tells what is new.", TOAST_BORD_TYPE.CHALLENGE));
        task_NewDisp.Entry(task_NewDisp.Template, Object, new(-345, -225, -1), Vector3.Zero, Vector3.One);
        task_Loading.EntryLoading(task_Loading.Template, Object).SetPos(new(-460, -235, 0));
        task_DispTapTheScreen.SetInit(task_DispTapTheScreen.Template, Object).SetPosition(new(-140, -270, 0));
        task_DispScrollBar.SetInit(task_DispScrollBar.Template, Object, new(535, 50, 0), Object, 0, 1);
        // This task is copied from its template by hand, so the template must carry the component
        // at its root for `Get` to find it.
        task_BookYaji.Template.Copy(Object).At(-230, -250, 0).Get<task_BookYaji>()!.EntryYaji();
        var balloon = task_Fukidashi.Entry(task_Fukidashi.Template, Object, "A new quest!");
        balloon.SetPositon(new(-90, -190, -2));
        balloon.SetScale(new(0.6f, 0.6f, 1));
    }

    protected override void OnUpdate()
    {
        // The null check comes first, so the button is not even asked while a pop-up stands.
        if (_popUp == null && _popUpButton.IsButtonTouch()) _popUp = OpenPopUp();
        if (_popUp != null && task_PopUpCom.CheckEnd(_popUp)) task_PopUpCom.Release(_popUp);
    }

    void AddBoard(eSYS_LAYER_DEF layer, float x, Board_Common.BOARD_COL_DEF colors)
    {
        // The outer group binds the board to its layer, and the inner one moves it sideways, so
        // both boards can use the same positions for what is on them.
        var side = Ui.Group(FacingCamera.Group(Object, $"{layer}", layer, z: -20), "Side", x, 30);
        var board = Boards.Tinted(side, 490, 330, colors);
        Board_Common.SetBoardColor(board, FontTextTemplates.Build(board, $"{layer}", y: 165, size: 29), null, colors);
        Buttons.Pill(board, "Cook", "Cook", -110, 85, picture: "cooking").Ready();
        Buttons.Pill(board, "Recipe", "Recipe", 110, 85, colors: Slabs.Secondary).Ready();
        // This one is shown but refuses touches, to let the locked look be compared with the
        // working button above it.
        Buttons.Pill(board, "Locked", "Cook", -110, 8, picture: "cooking").Shown().SetButtonTouchOn_Col(false);
        Buttons.Round(board, Symbol.Back, 60, 8, colors: Slabs.Low).Ready();
        Buttons.Round(board, Symbol.Next, 160, 8, colors: Slabs.Good).Ready().SetButtonAnimAction();
        var tile = Buttons.Tile(board, "Tile", 120, 100, -145, -92).Captioned("Carrot", y: -30, on: Slabs.Secondary).Ready();
        // The picture hangs on the tile's content and not on the board, so that it belongs to the
        // button.
        Ui.Picture(tile.Content, "carrot", 58, y: 14);
        Buttons.Of(board, "Cake", Pictures.Shadowed("shortcake", 88), -10, -88, new(88)).Captioned("Cake", y: -42).Ready();
        Texts.Body(board, "Any sprite can be a button.", 20, 135, -92, 170, 80);
    }

    SceneObject OpenPopUp()
    {
        var popUp = Ui.Group(Object, "Question", x: -270, z: -40);
        var board = Ui.Board(popUp, 430, 230, "Hamburger Steak");
        Texts.Body(board, "Shall we cook it again?", y: 20);
        // `AddInit` comes before the other calls of `task_PopUpCom`, which all work on the object
        // it has prepared. The automatic button check is turned on last, when both buttons are
        // known.
        task_PopUpCom.AddInit(popUp);
        task_PopUpCom.SetBlackBoardData(popUp, keluFunc_Menu.ReadKelu_WhiteBoard());
        task_PopUpCom.SetOKButton(popUp, Buttons.Pill(board, "Yes", eKELU_TEXT.BTN_YES, 100, -62).Shown());
        task_PopUpCom.SetCancelButton(popUp, Buttons.Pill(board, "No", eKELU_TEXT.BTN_NO, -100, -62,
            colors: Slabs.Secondary).Shown());
        task_PopUpCom.SetButtonCheck_Auto(popUp, true);
        return popUp;
    }
}
