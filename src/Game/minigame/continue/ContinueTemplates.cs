/*
 * Builds the objects of the offer in code. Offer makes the outer object, with a place for an
 * advert and templates for the pop-up and the time-up display. PopUp lays out the board and hands
 * its texts, buttons and pictures to a PopUp_PreTimeEnd component. That component fills in the
 * scores and hides what can't be offered, so the layout here has a place for each case.
 */
namespace Kelu.Game;

/// <summary>The looks of the offer of more time.</summary>
static class ContinueTemplates
{
    const float Width = 580, Height = 470, RowWidth = 480, ButtonWidth = 420;

    /// <summary>
    /// Read anew at each use, so the label follows the language set at that time.
    /// </summary>
    static string MoreTime =>
        qzLanguage.GetSysLanguage() is LANGUAGE_CODE.SIMP_CHINESE or LANGUAGE_CODE.TRAD_CHINESE
            ? "加时"
            : keluMgNameText.Shared("MoreTime");

    public static SceneObject Offer()
    {
        var offer = LastLayer.Group("ContinueOffer");
        return offer.Add(new task_PopUp_PreTimeEnd
        {
            rect = AdvertArea.Reserve(offer, 420, 66, new(0, -282, 0)),
            p_PopUp_PreTimeEnd = SceneObject.Template(PopUp),
            p_task_DispTimeUp = Resources.Template(task_DispTimeUp.TemplatePath)!,
        }).Object;
    }

    static SceneObject PopUp()
    {
        var root = LastLayer.Group("PopUp_PreTimeEnd");
        var board = Boards.Tinted(root, Width, Height, Board_Common.BOARD_COL_DEF.PANEL_PRE_TIME_END);
        // Half the height puts the title on the board's top edge, at 235.
        Texts.On(board, keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TIMES_UP), Slabs.Title, 30, y: Height / 2,
            width: 360);
        Ui.Image(board, UiSprites.Well(RowWidth, 64, Palette.Butter), y: 42);
        var question = Texts.Body(board, eKELU_TEXT.CHA_TIME_PLUS, 22, y: 42, width: RowWidth - 30, height: 58);

        var advert =
            Buttons.Pill(board, "AdButton", eKELU_TEXT.AD_KOUKOKU_LOOK_YES, 0, -36, ButtonWidth, colors: Slabs.Good).Staying();
        // 36 - 420 / 2 = -174, which is 36 in from the button's left edge.
        Ui.Image(advert.Content, Symbols.Sticker(Symbol.Play, 36), x: 36 - ButtonWidth / 2);
        var video = Buttons.Pill(board, "CoinButton", MoreTime, 0, -108, ButtonWidth, colors: Slabs.Good).Staying();
        if (SDKManager.HasVideo) Ui.Image(video.Content, Symbols.Sticker(Symbol.Play, 36), x: 36 - ButtonWidth / 2);
        else Ui.Picture(video.Content, "alarm_clock", 44, x: 36 - ButtonWidth / 2);

        return root.Add(new PopUp_PreTimeEnd
        {
            HighScore = ScoreRow(
                board, keluGameInfo.HasChallengeWeeks ? eKELU_TEXT.CHA_HIGH_SCORE : eKELU_TEXT.CHA_TOTAL, Slabs.Primary, y: 164),
            NowScore = ScoreRow(board, eKELU_TEXT.CHA_NOW_SCORE, Slabs.Low, y: 112),
            Question = question,
            Consolation = RunOutClock(board),
            AdButton = advert,
            CoinButton = video,
            p_CoinData = task_DispCoin.Template,
            CancelButton = Buttons.Pill(board, "Quit", eKELU_TEXT.STO_YAMERU, 0, -180, 260, colors: Slabs.Over),
            BonusIcon = Ui.Picture(advert.Content, "star", 56, ButtonWidth / 2 - 10, 24, turn: -15).Object,
        }).Object;
    }

    /// <summary>
    /// Takes the place of the two upper buttons when neither is offered: -72 is midway between
    /// their -36 and -108.
    /// </summary>
    static SceneObject RunOutClock(SceneObject board)
    {
        var clock = Ui.Clock(board, y: -72);
        clock.Left = 0;
        return clock.Object.Turned(0, 0, -10);
    }

    /// <summary>
    /// Returns only the score's text, left empty for PopUp_PreTimeEnd to fill; the label stays as
    /// built. Position and anchor both go through ReadingOrder.Along, which keeps the two at
    /// opposite ends of the row, 240 from the middle.
    /// </summary>
    static qzFontText ScoreRow(SceneObject board, eKELU_TEXT label, SlabColors colors, float y)
    {
        Texts.Body(board, label, 26, ReadingOrder.Along(-RowWidth / 2), y, width: 280)
            .SetTextAnchorEx(ReadingOrder.Along(TextAnchor.MiddleLeft));
        var score = Texts.On(board, "", colors, 38, ReadingOrder.Along(RowWidth / 2), y, width: 190);
        score.SetTextAnchorEx(ReadingOrder.Along(TextAnchor.MiddleRight));
        return score;
    }
}
