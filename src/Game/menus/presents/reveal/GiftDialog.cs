namespace Kelu.Game;

/// <summary>The dialogs that give something: it pulses in the middle, and Kelu sways beside it.</summary>
static class GiftDialog
{
    static readonly Vector3 KeluPlace = new(-195, -42, -5);

    /// <summary>Opens one. Its owner may still change it in the same frame.</summary>
    public static task_keluDialog_2DCom Open(
        SceneObject parent, Words title, Words message, Board_Common.BOARD_COL_DEF colors)
    {
        var dialog = task_keluDialog_2DCom.EntryDialog(
            task_keluDialog_2DCom.Template, parent, Vector3.Zero, title.Text, message.Text);
        dialog.SetBlackBoard(true);
        dialog.SetColor(colors);
        dialog.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.BTN_PRE_GET));

        var kelu = Ui.Group(null, "Icon");
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(Ui.Image(kelu, Portraits.Kelu(110)).Object, false, true);
        dialog.SetIcon(kelu, KeluPlace, Vector3.Zero, Vector3.One);
        dialog.SetIn();
        return dialog;
    }

    /// <summary>Puts the gift on the board.</summary>
    public static void Hold(this task_keluDialog_2DCom dialog, SceneObject gift, Vector3 place, Vector3 scale)
    {
        gift.LocalScale = scale;
        task_CellFade.EntryTask_DefInOut(gift, useBase: true);
        dialog.SetIcon(gift, place, Vector3.Zero, scale);
    }
}
