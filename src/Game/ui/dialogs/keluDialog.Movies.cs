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
        if (objThumb != null) board.SetIcon(objThumb, new(0, -85, -2), Vector3.Zero, Flat(0.85f));

        var buttonPlace = new Vector3(0, -146, -8);
        var button = AddMovieButton(board, prefabButton, buttonPlace);
        if (bNoJump)
        {
            task_ModelEffect_Yureru.Change_YureruRotZ_Slow(button.Object, false, true);
            board.SetIcon(button.Object, buttonPlace, Vector3.Zero, MovieButtonScale);
            return board;
        }

        LeadOn(board, button);
        board.SetLetsGoIcon();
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

    static Board entryMovie_Info(
        SceneObject template, SceneObject? parent, Vector3 position, SceneObject buttonTemplate, eKELU_TEXT title, eKELU_TEXT message)
    {
        var board = MovieBoard(template, parent, position, new(0.9f, 0.7f, 1), titleY: 110, messageY: 20, 0.75f,
            closePlace: new(280, 135, 0), title, message);
        LeadOn(board, AddMovieButton(board, buttonTemplate, new(0, -85, 0)));
        board.SetLetsGoIcon(new(120, -150, -1));
        return board;
    }

    static Board MovieBoard(
        SceneObject template, SceneObject? parent, Vector3 position, Vector3 scale, float titleY, float messageY, float messageScale,
        Vector3 closePlace, eKELU_TEXT title, eKELU_TEXT message)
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

    static task_SpriteButton AddMovieButton(Board board, SceneObject template, Vector3 place) => task_SpriteButton.EntrySpriteButton(
        template, board.GetMainObj(), place, MovieButtonScale, eSYS_LAYER_DEF.eL_2D_COM).Shown();

    static void LeadOn(Board board, task_SpriteButton button)
    {
        button.SetButtonAnimAction(bRand: true);
        board.SetSpriteButton(button);
    }
}
