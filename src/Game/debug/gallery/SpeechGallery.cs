/*
 * Lets each character speak in turn beneath a row of coloured buttons and a row of small status
 * cards. OnStarted starts the services, builds both rows and then starts ShowAll, which shows one
 * message at a time and moves on when it is closed by touch.
 */
namespace Kelu.Game;

/// <summary>Shows the people who speak, one after another, and the buttons that take colours.</summary>
sealed class SpeechGallery : Component, IContent
{
    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Speech", () => Ui.Group(null, "Page").Add<SpeechGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sky);
        for (int i = 0; i < (int)BUTTON_WHITE_00_COLOR_TYPE.MAX; i++)
        {
            var button = task_SpriteButton.EntrySpriteButton(button_white_00.Template, Object, new(230 * i - 460, 270, 0),
                Vector3.One, eSYS_LAYER_DEF.eL_2D_COM).Ready();
            button.SetText(keluTextTable.Get(eKELU_TEXT.BTN_YES));
            button_white_00.SetButtonColor(button.Object, (BUTTON_WHITE_00_COLOR_TYPE)i);
        }
        // Ranks 0 to 5 stand 90 apart from -225 to 225, which centres the row.
        for (int rank = 0; rank < 6; rank++)
            func_ButtonStatusCardDispBoard.SetInit(StatusCardTemplate.Miniature(), Object, new(90 * rank - 225, 200, 0), rank);
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        for (var person = CHARA_DATA.BOY; person < CHARA_DATA.MAX; person++)
        {
            var message = task_Character_Message.Entry(task_Character_Message.Template, Object, person, CHARA_FACE_TYPE._01,
                eKELU_TEXT.VILLAGE_MESS_TIME_UP_01);
            // MAN speaks without the second text, so the message is seen in both forms.
            if (person != CHARA_DATA.MAN) message.SetSubText(eKELU_TEXT.VILLAGE_MESS_TIME_UP_02);
            yield return Wait.Until(message.IsTouchClose);
            yield return message.Dismiss();
        }
        // Starts a fresh round as this one ends, so the people come round again from BOY.
        StartRoutine(ShowAll());
    }
}
