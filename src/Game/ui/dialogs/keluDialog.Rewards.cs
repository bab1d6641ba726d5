using static Kelu.Game.eKELU_TEXT;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

public static partial class keluDialog
{
    /// <summary>Announces what the player gets for an advert. A tap closes it.</summary>
    public static Board EntryTicketAfterBoard(
        SceneObject template, SceneObject? parent, Sprite spritePresent, Sprite spriteTicket, Sprite spriteCoin,
        Sprite spriteFood)
    {
        var ticketPlace = new Vector3(-140, -70, -5);
        var board = Entry_Com_Template(template, parent, Vector3.Zero, new(0.8f, 0.65f, 1),
            new(0, 100, 0), Flat(0.8f), new(0, 45, -5), Flat(0.8f), lineSpacing: 1,
            darkens: true, framed: false, Board.eBOARD_TYPE.TITLE, Board_Common.BOARD_COL_DEF.PANEL_QUEST, AD_TICKET_TTL,
            AD_TICKET_CONGRATULATIONS);
        board.SetStartAnim(eME_IN_MODE.NONE);
        board.SetButton_FreeTouch();
        board.SetIcon(Pulsing(qzSprite.EntrySprite(spritePresent)), new(0, -50, -5), Vector3.Zero, Vector3.One);
        board.SetIcon(Rocking(entryTicketCoin(spriteTicket, spriteCoin)), ticketPlace, Vector3.Zero, Flat(0.45f));
        board.SetIcon(Rocking(qzSprite.EntrySprite(spriteFood)), new(140, -64, -5), Vector3.Zero, Flat(0.8f));
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        return board;
    }

    static SceneObject entryTicketCoin(Sprite ticket, Sprite coin)
    {
        var both = qzSprite.EntrySprite(ticket);
        Placing.Sprite(coin, both, new(-60, 70, -1), Vector3.Zero, Flat(1.8f));
        return both;
    }

    static SceneObject Rocking(SceneObject icon)
    {
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon, true, true);
        return icon;
    }
}
