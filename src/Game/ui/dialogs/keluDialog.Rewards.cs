/*
 * Builds the boards about gifts: the reward for an advert, the item store's draw and its
 * confirmation, and the list of games given away for a while. Each starts from Entry_Com_Template
 * and is then filled with icons, texts and a way to close. Rocking and entryTicketCoin prepare
 * icon objects before SetIcon takes them. The confirmation ends by itself and returns nothing; the
 * others return the board to their caller.
 */
using static Kelu.Game.eKELU_TEXT;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

public static partial class keluDialog
{
    /// <summary>
    /// How long the draw's confirmation stays, counted in frames and not in seconds.
    /// </summary>
    const float EntryFrames = 30;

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
        board.SetIcon(Pulsing(qzSprite.EntrySprite(spritePresent)), new Vector3(0, -50, -5));
        // Ticket and coin are joined first and then rocked and scaled, so they move as one icon.
        board.SetIcon(Rocking(entryTicketCoin(spriteTicket, spriteCoin)), ticketPlace, Vector3.Zero, Flat(0.45f));
        board.SetIcon(Rocking(qzSprite.EntrySprite(spriteFood)), new(140, -64, -5), Vector3.Zero, Flat(0.8f));
        // Played at once while the board is being built, so build this board only when it is to be
        // shown.
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        return board;
    }

    /// <summary>Explains the item store's draw. The picture tells how to enter: by what one would like to have.</summary>
    public static Board EntryItemGiftInfo(SceneObject template, SceneObject? parent, Vector3 vec3Pos)
    {
        var board = Entry_Com_Template(template, parent, vec3Pos, Vector3.One,
            new(0, 155, -1), Flat(0.95f), new(0, -85, -1), Flat(0.9f), lineSpacing: 0.9f,
            darkens: true, framed: false, Board.eBOARD_TYPE.TITLE, Board_Common.BOARD_COL_DEF.PANEL_ITEM_GIFT, ITEM_GIFT,
            ITEM_GIFT_INFO);
        board.SetIcon(qzSprite.EntrySprite(Pictures.Shadowed("t_shirt", 120)), new Vector3(-120, 40, -5));
        board.SetIcon(qzSprite.EntrySprite(Symbols.Sticker(Symbol.Next, 50)), new Vector3(0, 40, -5));
        board.SetIcon(Rocking(qzSprite.EntrySprite(Pictures.Shadowed("wrapped_gift", 120))), new Vector3(120, 40, -5));
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(310, 185, -1));
        return board;
    }

    /// <summary>Confirms an entry in that draw, and goes by itself.</summary>
    public static void EntryItemGift_Entry(SceneObject template, SceneObject? parent)
    {
        // The title slot is unused: its text is MAX and its place and scale are neutral values.
        var board = Entry_Com_Template(template, parent, FarPlace, new(0.8f, 0.6f, 1),
            Vector3.Zero, Vector3.One, new(0, 0, -1), Vector3.One, lineSpacing: 1,
            darkens: true, framed: false, Board.eBOARD_TYPE.NO_TITLE, Board_Common.BOARD_COL_DEF.PANEL_ITEM_GIFT, MAX,
            ITEM_GIFT_ENTRY);
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        // The only way this board closes, and since nothing is returned no caller can close it
        // earlier.
        board.SetButton_FrameEnd(EntryFrames);
    }

    /// <summary>Lists the games that were given away for a while, with their dates.</summary>
    public static Board EntryDialog_LimitedPresent(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, keluEvent_Season.EVENT_MG_DATA clsEventMGData)
    {
        // The board has room for four rows, so further games in the list are silently left out.
        // More rows would need a taller board or a smaller step.
        const int Rows = 4;
        const float Faded = 0.8f;
        var board = Entry_Com_Template(template, parent, vec3Pos, new(1, 1.4f, 1), new(0, 220, 0), Vector3.One, Vector3.Zero,
            Vector3.One, lineSpacing: 1, darkens: true, framed: false, Board.eBOARD_TYPE.TITLE,
            Board_Common.BOARD_COL_DEF.PANEL_JSON, TTL_EVENT_PRESENT, MAX);
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(307, 265, 0));
        board.SetSca_ButtonClose(Flat(1.5f));
        foreach (var (row, game) in clsEventMGData.m_clsEvenMGDataOne_List.Take(Rows).Index())
        {
            // Rows are counted from 0 and lie 104 apart, so the fourth is 312 lower: its icon is
            // at 100 - 312 = -212.
            var step = new Vector3(0, -104 * row, 0);
            float shade = game.m_bOverDay ? Faded : 1;
            // A game without an icon still gets its dates and name, with the icon's space left
            // empty.
            if (game.m_spriteMGIcon is { } picture)
            {
                var icon = qzSprite.EntrySprite(picture);
                // A game whose days are over is dimmed: the icon by its colour, the texts through
                // shade.
                if (game.m_bOverDay) qzModel_Material.SetColor_AllRenders(icon, new(Faded, Faded, Faded));
                board.SetIcon(icon, step + new Vector3(-170, 100, 0), Vector3.Zero, Flat(0.9f));
            }

            // The stored end is taken as the day after the last one. An end on 11 May is shown as
            // 5/10.
            var (start, lastDay) = (game.m_clsDateTime_Start, game.m_clsDateTime_End.AddDays(-1));
            AddText($"{start.Month}/{start.Day}～{lastDay.Month}/{lastDay.Day}", 125, 1.2f);
            AddText(keluMgNameText.GetTextMgName(keluGameInfo.MG_GET_GAMENUM_TRUE(game.m_eGameNo), 0), 80, 0.8f);

            // Uses the step and shade of the current row, so callers give only the height within
            // the row.
            void AddText(string? text, float y, float scale) => board.SetText(text, step + new Vector3(-100, y, 0), Vector3.Zero,
                Flat(scale), FONTTEXT_COLOR.W_BROWN, shade, TextAnchor.MiddleLeft);
        }
        return board;
    }

    /// <summary>
    /// The coin becomes a child of the ticket and so takes on its scale. At the board's 0.45 the
    /// coin ends at 1.8 × 0.45 = 0.81.
    /// </summary>
    static SceneObject entryTicketCoin(Sprite ticket, Sprite coin)
    {
        var both = qzSprite.EntrySprite(ticket);
        Placing.Sprite(coin, both, new(-60, 70, -1), Vector3.Zero, Flat(1.8f));
        return both;
    }

    /// <summary>
    /// Starts the swing on the given object and returns that same object, so the call can stand
    /// inside SetIcon.
    /// </summary>
    static SceneObject Rocking(SceneObject icon)
    {
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon);
        return icon;
    }
}
