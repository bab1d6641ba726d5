/*
 * Shows a one-page explanation and keeps it up until the player closes it. SetInit copies the
 * template and hands over the darkening; OnStarted then starts Show, which builds the board, waits
 * for the close button and plays the exit. CheckEnd tells the owner when that is over, and Release
 * destroys the pop-up, which it doesn't do by itself.
 */
using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>The pop-up that explains what ingredient items are for.</summary>
public sealed class task_PopUp_FoodonExp : Component
{
    const float Width = 700, Height = 400;

    /// <summary>Shows where the items are asked for, and their mark.</summary>
    public Sprite p_ExpData = null!, p_IconData = null!;

    /// <summary>
    /// What the darkening is made from, or null for none. Show reads it once, at its start, so it
    /// has to be set before the routine runs.
    /// </summary>
    SceneObject? s_oBBoardData;
    Routine? _show;

    public static SceneObject Template => SceneObject.Template(static () => Ui.Group(null, "IngredientsExplained")
        .Add(new task_PopUp_FoodonExp { p_ExpData = Recipe, p_IconData = Pictures.Shadowed("basket", 92) }).Object);

    public static task_PopUp_FoodonExp SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Vector3 in_Pos, SceneObject? in_oBBoardData)
    {
        var popUp = in_Data.Copy().Put(in_OyaObj, in_Pos).Get<task_PopUp_FoodonExp>()!;
        popUp.s_oBBoardData = in_oBBoardData;
        return popUp;
    }

    /// <summary>
    /// False before OnStarted, too: _show is still null then, and the pattern doesn't match null.
    /// </summary>
    public bool CheckEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    /// <summary>Three items make a dish.</summary>
    static Sprite Recipe => Painter.Sprite("IngredientsToDish", 420, 110, static p => p
        .Picture("bread", 68, x: -164, shadow: true).Picture("broccoli", 68, x: -84, shadow: true)
        .Picture("glass_of_milk", 68, x: -10, shadow: true).Fill(Symbols.Shape(Symbol.Next, 40).At(62, 0), Palette.TextViolet)
        .Picture("fork_and_knife_with_plate", 92, x: 146, shadow: true));

    IEnumerator<Wait> Show()
    {
        var dark = s_oBBoardData == null ? null
            : keluFunc_Menu.EntryKelu_BlackBoard(s_oBBoardData, Object, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_COM);
        var main = Ui.Group(Object, "MainBoard", z: -1);
        task_PopUpCom.AddInit(main);
        task_PopUpCom.SetInAnimPattarn(main, POP_UP_ANIM_PATTARN.SHOP);
        var board = Ui.Board(main, Width, Height, keluTextTable.Get(FDN_TITLE), band: Slabs.Good);
        Texts.Body(board, keluTextTable.Get(FDN_MESS_00), 26, y: 106, width: 560, height: 70);
        Ui.Image(board, p_ExpData, y: 2);
        Texts.Body(board, keluTextTable.Get(FDN_MESS_01), 26, y: -112, width: 560, height: 70);
        Ui.Image(board, p_IconData, -322, 172, turn: 14);
        // Offsets count from the board's middle. Half of 700 by 400 is 350 by 200, so the button
        // sits 14 inside the top right corner.
        var close = Buttons.Round(board, Symbol.Close, 336, 186, colors: Slabs.Over);
        close.SetButtonAnimIn();
        task_PopUpCom.SetCancelButton(main, close);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        yield return Wait.Until(() => task_PopUpCom.CheckPushCancel(main));
        // The board's exit and the end of the darkening run side by side; the routine, and with it
        // CheckEnd, waits for main alone.
        task_PopUpCom.SetOut(main);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(main));
    }
}
