namespace Kelu.Game;

/// <summary>Stand-in for the board that announces the reward for an advert: its words, without its pictures.</summary>
public static partial class keluDialog
{
    public static task_keluDialog_2DCom EntryTicketAfterBoard(
        SceneObject template, SceneObject? parent, Sprite present, Sprite ticket, Sprite coin, Sprite ingredient)
    {
        var board = task_keluDialog_2DCom.EntryDialog(template, parent, Vector3.Zero,
            keluTextTable.Get(eKELU_TEXT.RQEST_CONGRATULATIONS), "");
        board.SetButton_FreeTouch();
        board.SetIn();
        return board;
    }
}
