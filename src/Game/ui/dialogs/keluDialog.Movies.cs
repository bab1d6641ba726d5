using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

public static partial class keluDialog
{
    /// <summary>
    /// Announces a movie. Its button is extra button 0; with <paramref name="bNoJump"/> it is only an ornament.
    /// </summary>
    public static Board EntryAddRecipeMovie(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton, SceneObject? objThumb,
        eKELU_TEXT eTitle, eKELU_TEXT eText, bool bNoJump)
    {
        var (buttonPlace, buttonScale) = (new Vector3(0, -146, -8), Flat(1.4f));
        var board =
            Entry_Com_Template(template, parent, vec3Pos, Vector3.One, new(0, 156, -1), Flat(0.9f), new(0, 65, 0), Flat(0.9f),
            1, true, false, Board.eBOARD_TYPE.TITLE,
                eTitle == eKELU_TEXT.TMN_MOVIERECIPE ? PANEL_MOVIERECIPE_POPUP : PANEL_MOVIE_POPUP, eTitle, eText);
        board.SetStartAnim(eME_IN_MODE._001_002);
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(300, 175, 0));
        board.SetSca_ButtonClose(Flat(1.5f));
        board.SetTouch_FreeArea();
        if (objThumb != null) board.SetIcon(objThumb, new(0, -85, -2), Vector3.Zero, Flat(0.85f));

        var button = task_SpriteButton.EntrySpriteButton(
            prefabButton, board.GetMainObj(), buttonPlace, buttonScale, eSYS_LAYER_DEF.eL_2D_COM).Shown();
        if (bNoJump)
        {
            task_ModelEffect_Yureru.Change_YureruRotZ_Slow(button.Object, false, true);
            board.SetIcon(button.Object, buttonPlace, Vector3.Zero, buttonScale);
            return board;
        }

        button.SetButtonAnimAction(bRand: true);
        board.SetSpriteButton(button);
        board.SetLetsGoIcon();
        return board;
    }
}
