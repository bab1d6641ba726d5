namespace Kelu.Game;

/// <summary>The dialogs that give something: it pulses in the middle, and Kelu sways beside it.</summary>
static class GiftDialog
{
    static readonly Vector3 BoardScale = new(0.9f, 0.95f, 1), MessageScale = new(0.9f, 0.9f, 1);
    static readonly Vector3 TitlePlace = new(0, 160, 0), MessagePlace = new(0, 92, 0), OkPlace = new(0, -190, 0);
    static readonly Vector3 KeluPlace = new(-212, -18, -5);

    /// <summary>Opens one. Its owner may still change it in the same frame.</summary>
    public static task_keluDialog_2DCom Open(
        SceneObject parent, Words title, Words message, Board_Common.BOARD_COL_DEF colors)
    {
        var dialog = task_keluDialog_2DCom.EntryDialog(
            task_keluDialog_2DCom.Template, parent, Vector3.Zero, title.Text, message.Text);
        dialog.SetBlackBoard(true);
        dialog.SetColor(colors);
        dialog.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.BTN_PRE_GET));
        dialog.SetBoardScale(BoardScale);
        dialog.SetPos_MessageTitle(TitlePlace);
        dialog.SetPos_Message(MessagePlace);
        dialog.SetScale_Message(MessageScale);
        dialog.SetPos_ButtonOk(OkPlace);

        var kelu = Ui.Group(null, "Icon");
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(KeluFace.Place(kelu, 130).Object, bRand: false);
        dialog.SetIcon(kelu, KeluPlace);
        dialog.SetIn();
        return dialog;
    }

    /// <summary>Puts the gift on the board.</summary>
    public static void Hold(this task_keluDialog_2DCom dialog, SceneObject gift, Vector3 place)
    {
        task_CellFade.EntryTask_DefInOut(gift, useBase: true);
        dialog.SetIcon(gift, place);
    }
}
