using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

public static partial class keluDialog
{
    /// <summary>Shows how many of a level's points the player has. In its congratulation form the level is full.</summary>
    /// <param name="objCongrats">What lies on the congratulation form, in place of the message and the buttons.</param>
    /// <param name="bChallenge">Whether there is a button that leads to the skill tests.</param>
    public static Board EntryUdedameshiExp(
        SceneObject template, SceneObject? parent, Sprite spriteManaita, Sprite spritePresent, SceneObject objMeter,
        SceneObject? objCongrats, int iExpMax, int iExpNow, bool bChallenge, bool bBlackBoard)
    {
        bool isFull = objCongrats != null;
        var board = Entry_Com_Template(template, parent, Vector3.Zero, Vector3.One,
            new(0, 155, -1), Flat(0.85f), new(0, 30, -1), Flat(0.9f), lineSpacing: 0.8f,
            darkens: bBlackBoard, framed: false, Board.eBOARD_TYPE.TITLE, PANEL_CHALLENG_UDEDAMESHI, CHA_UDEDAMESHI,
            isFull ? eKELU_TEXT.MAX : CHA_UDEDAMESHI_INFO);
        board.SetText($"{(isFull ? iExpMax : iExpNow)}/{iExpMax}", new(160, -125, -1), Vector3.Zero, Flat(0.8f),
            FONTTEXT_COLOR.PURPLE_YELLOW, TextAnchor.MiddleRight);
        board.SetIcon(qzSprite.EntrySprite(spriteManaita), new Vector3(-240, -80, 0));
        board.SetIcon(qzSprite.EntrySprite(spritePresent), new(240, -80, 0), Vector3.Zero, Flat(0.8f));
        board.SetIcon(objMeter, new(0, -85, 0), Vector3.Zero, new(2, 1, 1));
        objMeter.Child(SkillMeter.FillName)?.Scaled(isFull ? SkillMeter.Full
            : SkillMeter.Full * iExpNow / Math.Max(iExpMax, 1), 1, 1);

        if (objCongrats != null)
        {
            board.SetIcon(objCongrats, new Vector3(0, 25, -2));
            return board;
        }
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(310, 185, -1));
        if (!bChallenge) return board;
        board.SetButton_Ok(TextOf(BTN_CHALLENGE));
        board.SetSca_ButtonTxtOk(Flat(0.7f));
        board.SetPos_ButtonOk(new(0, -190, -1));
        board.SetSca_ButtonOk(Vector3.One);
        return board;
    }
}
