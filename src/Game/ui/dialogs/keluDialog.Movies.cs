/*
 * Builds the boards that announce movies, ask before a web page is opened, or report a missing
 * network. The movie boards go through MovieBoard, which sets the colour, close button and
 * free-area touch, and then get a button from AddMovieButton. That button does nothing for the
 * board until LeadOn registers it, which the ornamental variant leaves out. The two web boards
 * call Entry_Com_Template directly and use yes/no or OK buttons instead. A finished board is
 * returned to the caller, who reacts to its buttons.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

// The boards that announce movies. The button that leads to them is extra button 0.
public static partial class keluDialog
{
    static readonly Vector3 MovieButtonScale = Flat(1.4f);

    /// <summary>Announces a movie. With <paramref name="bNoJump"/> its button is only an ornament.</summary>
    public static Board EntryAddRecipeMovie(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton, SceneObject? objThumb,
        eKELU_TEXT eTitle, eKELU_TEXT eText, bool bNoJump)
    {
        var board = MovieBoard(
            template, parent, vec3Pos, Vector3.One, titleY: 156, messageY: 65, 0.9f, closePlace: new(300, 175, 0), eTitle, eText);
        // The thumbnail is optional: with null the board keeps its title, message and button, and
        // the space between them stays empty.
        if (objThumb != null) board.SetIcon(objThumb, new(0, -85, -2), Vector3.Zero, Flat(0.85f));

        var buttonPlace = new Vector3(0, -146, -8);
        var button = AddMovieButton(board, prefabButton, buttonPlace);
        // The ornament is swung and handed over as an icon, with the place and scale it was
        // created with so that it does not shift. Returning here skips LeadOn and the "let's go"
        // icon, so this board has no extra button 0 and callers must not ask for one.
        if (bNoJump)
        {
            task_ModelEffect_Yureru.Change_YureruRotZ_Slow(button.Object, bRand: false);
            board.SetIcon(button.Object, buttonPlace, Vector3.Zero, MovieButtonScale);
            return board;
        }

        LeadOn(board, button);
        board.SetLetsGoIcon();
        return board;
    }

    public static Board EntryAddMovie_Recipe(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton, SceneObject? objThumb) =>
        EntryAddRecipeMovie(template, parent, vec3Pos, prefabButton, objThumb, eKELU_TEXT.TMN_MOVIERECIPE,
            eKELU_TEXT.MOVIE_RECIPE_ADD, bNoJump: false);

    /// <summary>
    /// bSpecial changes the message and nothing else; title, layout and button are the same either
    /// way.
    /// </summary>
    public static Board EntryAddMovie_Kelu(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton, SceneObject? objThumb,
        bool bSpecial) =>
        EntryAddRecipeMovie(template, parent, vec3Pos, prefabButton, objThumb, eKELU_TEXT.TMN_MOVIEKELU,
            bSpecial ? eKELU_TEXT.MOVIE_KELU_ADD_EX : eKELU_TEXT.MOVIE_KELU_ADD, bNoJump: false);

    /// <summary>Asks before the player leaves for the pages of the partner who makes the recipe films.</summary>
    public static Board EntryWeb_Zorvelli(SceneObject template, SceneObject? parent, Vector3 vec3Pos)
    {
        // MAX fills the message slot because the message comes from the other text table, set just
        // below by SetMessage. The two lines under it are separate texts at -45 and -85, so they
        // can have their own colour and size.
        var board = Entry_Com_Template(template, parent, vec3Pos, new(1, 0.8f, 1), new(0, 100, -1), Vector3.One, new(0, 45, 0),
            Vector3.One, lineSpacing: 1, darkens: true, framed: false, Board.eBOARD_TYPE.NO_TITLE, PANEL_ZORVELLI_POPUP,
            eKELU_TEXT.WEB_ZORVELLI, eKELU_TEXT.MAX);
        board.SetMessage(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.ZORVELLI));
        board.SetText(TextOf(eKELU_TEXT.WEB_ZORVELLI_JUMP), new(0, -45, 0), Vector3.Zero, Vector3.One, FONTTEXT_COLOR.W_BLUE);
        board.SetText(TextOf(eKELU_TEXT.WEB_ZORVELLI_JPN), new(0, -85, 0), Vector3.Zero, Flat(0.9f), FONTTEXT_COLOR.W_BLUE);
        AddYesAndNo(board, y: -220, noScale: 1);
        return board;
    }

    /// <summary>A film can't be shown without a network.</summary>
    public static Board EntryWeb_NetError(SceneObject template, SceneObject? parent, Vector3 vec3Pos)
    {
        // This board has no title: the title text is MAX, its place is zero and the body is
        // NO_TITLE. It does not darken what lies behind it, unlike the other boards here.
        var board = Entry_Com_Template(template, parent, vec3Pos, new(1, 0.8f, 1), Vector3.Zero, Vector3.One, new(0, 36, 0),
            Vector3.One, lineSpacing: 1, darkens: false, framed: false, Board.eBOARD_TYPE.NO_TITLE, ERROR, eKELU_TEXT.MAX,
            eKELU_TEXT.WEB_NET_ERROR);
        // The single button is the OK button with the "yes" caption, so callers should look for
        // OK.
        board.SetButton_Ok(TextOf(eKELU_TEXT.BTN_YES));
        board.SetPos_ButtonOk(new(0, -100, -2));
        return board;
    }

    /// <summary>Tells that there are movies about recipes.</summary>
    public static Board EntryMovie_RecipeInfo(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton) => entryMovie_Info(
        template, parent, vec3Pos, prefabButton, eKELU_TEXT.TMN_MOVIERECIPE, eKELU_TEXT.MOVIE_RECIPE_INFO_01);

    /// <summary>Tells that there are movies with Kelu.</summary>
    public static Board EntryMovie_KeluInfo(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton) => entryMovie_Info(
        template, parent, vec3Pos, prefabButton, eKELU_TEXT.TMN_MOVIEKELU, eKELU_TEXT.MOVIE_KELU_OPEN);

    /// <summary>
    /// Shared by the two info boards. The board is smaller than the announcing one (0.9 by 0.7), so
    /// text heights, close corner and the icon's place are given anew; change them together with
    /// the scale.
    /// </summary>
    static Board entryMovie_Info(
        SceneObject template, SceneObject? parent, Vector3 position, SceneObject buttonTemplate, eKELU_TEXT title,
        eKELU_TEXT message)
    {
        var board = MovieBoard(template, parent, position, new(0.9f, 0.7f, 1), titleY: 110, messageY: 20, 0.75f,
            closePlace: new(280, 135, 0), title, message);
        LeadOn(board, AddMovieButton(board, buttonTemplate, new(0, -85, 0)));
        board.SetLetsGoIcon(new(120, -150, -1));
        return board;
    }

    /// <summary>
    /// The panel colour follows from the title: TMN_MOVIERECIPE gives the recipe colour and any
    /// other title the general movie colour. A new kind of recipe board with its own title would
    /// need a case here.
    /// </summary>
    static Board MovieBoard(
        SceneObject template, SceneObject? parent, Vector3 position, Vector3 scale, float titleY, float messageY,
        float messageScale, Vector3 closePlace, eKELU_TEXT title, eKELU_TEXT message)
    {
        var board = Entry_Com_Template(template, parent, position, scale, new(0, titleY, -1), Flat(0.9f), new(0, messageY, 0),
            Flat(messageScale), lineSpacing: 1, darkens: true, framed: false, Board.eBOARD_TYPE.TITLE,
            title == eKELU_TEXT.TMN_MOVIERECIPE ? PANEL_MOVIERECIPE_POPUP : PANEL_MOVIE_POPUP, title, message);
        board.SetButton_Close();
        board.SetPos_ButtonClose(closePlace);
        board.SetSca_ButtonClose(Flat(1.5f));
        board.SetTouch_FreeArea();
        return board;
    }

    /// <summary>
    /// Creates the button under the board's main object and shows it, but does not register it. The
    /// caller decides whether it becomes a real button through LeadOn or an icon.
    /// </summary>
    static task_SpriteButton AddMovieButton(Board board, SceneObject template, Vector3 place) => task_SpriteButton
        .EntrySpriteButton(template, board.GetMainObj(), place, MovieButtonScale, eSYS_LAYER_DEF.eL_2D_COM).Shown();

    /// <summary>
    /// Registration is what makes the button extra button 0, so it must come before any other
    /// SetSpriteButton on the same board.
    /// </summary>
    static void LeadOn(Board board, task_SpriteButton button)
    {
        button.SetButtonAnimAction(bRand: true);
        board.SetSpriteButton(button);
    }
}
