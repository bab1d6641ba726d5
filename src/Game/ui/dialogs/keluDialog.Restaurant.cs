/*
 * Builds the restaurant's boards, which fall into two families. FestiveBoard makes the framed ones
 * that invite the player or tell about served dishes, and its callers add the buttons.
 * Entry_Com_NoButton makes the small notices that say the restaurant is sold out or closed; they
 * have no button and end at a tap or after NoticeFrames. The tapped notices also pass through
 * Pictured, which adds a picture and moves the texts, so it needs a finished board. Timed notices
 * return nothing, as there is no answer to wait for.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.task_keluDialog_2DCom.eBOARD_TYPE;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

public static partial class keluDialog
{
    static string TimeIsUp => keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TIMES_UP);

    /// <summary>An invitation to the restaurant, which the player takes or declines.</summary>
    public static Board EntryHappyRestaurant_Kokucih(
        SceneObject template, SceneObject? parent, Sprite spriteRestaurant, Sprite spriteLetsGo, eKELU_TEXT eText)
    {
        var board = FestiveBoard(template, parent, FarPlace, eText, messageY: 30, SE.MGCOM_JINGLE_SUCCESS);
        AddYesAndNo(board, y: -195, noScale: 0.7f);
        // Comes after AddYesAndNo, which creates the OK button that this animates.
        board.SetButtonOK_AnimOn();

        var restaurant = qzSprite.EntrySprite(spriteRestaurant);
        board.SetIcon(restaurant, new(0, -100, -1), Vector3.Zero, Flat(1.5f));
        // Started after SetIcon has placed and scaled the restaurant, and with bInit false, unlike
        // the other uses of this effect.
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(restaurant, bRand: false, bInit: false);
        board.SetIcon(Pulsing(qzSprite.EntrySprite(spriteLetsGo)), new Vector3(196, -262, -3));
        return board;
    }

    public static Board EntryHappyRestaurant_Kokucih_First(
        SceneObject template, SceneObject? parent, Sprite spriteRestaurant, Sprite spriteLetsGo) =>
        EntryHappyRestaurant_Kokucih(template, parent, spriteRestaurant, spriteLetsGo, REST_MESS_OPEN02);

    /// <summary>
    /// Shows exactly the same board as the first invitation, so a change to that one shows up here
    /// too.
    /// </summary>
    public static Board EntryHappyRestaurant_Kokucih_Go(
        SceneObject template, SceneObject? parent, Sprite spriteRestaurant, Sprite spriteLetsGo) =>
        EntryHappyRestaurant_Kokucih_First(template, parent, spriteRestaurant, spriteLetsGo);

    public static Board EntryHappyRestaurant_Kokucih_Tutorial(SceneObject template, SceneObject? parent, Vector3 vec3Pos)
    {
        var board = ServedBoard(template, parent, vec3Pos, SE.MGCOM_JINGLE_SUCCESS);
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        board.SetButton_Next();
        return board;
    }

    /// <summary>
    /// Unlike the tutorial's board it stands at a fixed place and can be left through the close
    /// button or by touching the free area.
    /// </summary>
    public static Board EntryHappyRestaurant_Oshirase(SceneObject template, SceneObject? parent)
    {
        var board = ServedBoard(template, parent, FarPlace, SE.SE_WD1_KYOTSU_BOFUN);
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(320, 205, -2));
        board.SetTouch_FreeArea();
        return board;
    }

    /// <summary>All dishes are sold out; or there has never been one, and the board says where they come from.</summary>
    public static Board EntryHappyRestaurant_NotStock_Touch(SceneObject template, SceneObject? parent)
    {
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        // Picture and words are chosen as a pair: covered dishes with the hint if there has never
        // been stock, otherwise the sold-out sign with the closing message.
        var (picture, words) = Menu_Restaurant_Tbl.IsRecipeStock_NotYet() ? (CoveredDishes.Picture(130), REST_TUTO_08)
            : (RestaurantSigns.SoldOut, REST_MESS_CLOSE);
        return Pictured(picture, Entry_Com_NoButton(template, parent, TextOf(REST_TIT_RESTAURANT), TextOf(words), null, NO_TITLE,
            true, true, timed: false));
    }

    public static Board EntryHappyRestaurant_Close_Touch(SceneObject template, SceneObject? parent)
    {
        SoundManager.playSE(SE.MENU_WIPE_IN);
        return Pictured(RestaurantSigns.Badge(Slabs.Violet, "crescent_moon"),
            Entry_Com_NoButton(template, parent, TimeIsUp, TextOf(REST_MESS_TOMOR), null, NO_TITLE, true, false, timed: false));
    }

    /// <summary>
    /// The timed counterpart of the sold-out notice. It has no picture, so the texts keep the
    /// places that Entry_Com_NoButton gives them.
    /// </summary>
    public static void EntryHappyRestaurant_NotStock_Time_Kill(SceneObject template, SceneObject? parent) =>
        Entry_Com_NoButton(template, parent, TextOf(REST_TIT_RESTAURANT), TextOf(REST_MESS_CLOSE), null, NO_TITLE, true, true,
            timed: true);

    /// <summary>
    /// The "time is up" text is the message here and not the title, with "tomorrow" as a second
    /// line under it.
    /// </summary>
    public static void EntryHappyRestaurant_Close_Time_Kill(SceneObject template, SceneObject? parent) =>
        Entry_Com_NoButton(template, parent, null, TimeIsUp, TextOf(REQ_TOMORROW), NO_TITLE, true, false, timed: true);

    /// <summary>
    /// Overrides the places set by Entry_Com_NoButton to make room for the picture: the title drops
    /// from 102 to 84 and the message rises from -5 to 10. It expects a notice without a sub text,
    /// which would stand at -30, over the picture.
    /// </summary>
    static Board Pictured(Sprite picture, Board board)
    {
        board.SetIcon(qzSprite.EntrySprite(picture), new(0, -72, -1), Vector3.Zero, Flat(0.8f));
        board.SetPos_MessageTitle(new(0, 84, -1));
        board.SetPos_Message(new(0, 10, -1));
        return board;
    }

    /// <summary>Says that dishes are also served in the restaurant.</summary>
    static Board ServedBoard(SceneObject template, SceneObject? parent, Vector3 position, SE sound)
    {
        var board = FestiveBoard(template, parent, position, REST_TUTO_09, messageY: -60, sound);
        board.SetIcon(qzSprite.EntrySprite(CoveredDishes.Picture(130)), new Vector3(0, 52, -1));
        return board;
    }

    static Board FestiveBoard(
        SceneObject template, SceneObject? parent, Vector3 position, eKELU_TEXT message, float messageY, SE sound)
    {
        var board = Entry_Com_Template(template, parent, position, Vector3.One,
            new(0, 140, -1), Vector3.One, new(0, messageY, -1), Flat(0.85f), lineSpacing: 1,
            darkens: true, framed: true, NO_TITLE, PANEL_RESTAURANT_LVLUP, REST_TIT_RESTAURANT, message);
        board.SetSeIn(sound);
        return board;
    }

    /// <summary>A notice that closes at a tap or, if it is timed, by itself.</summary>
    static Board Entry_Com_NoButton(
        SceneObject template, SceneObject? parent, string? title, string? message, string? subText, Board.eBOARD_TYPE type,
        bool smallBoard, bool smallText, bool timed)
    {
        // Full size is used only for a sub text without smallText. The timed closing notice gets
        // 1; the tapped one also passes smallText false but has no sub text, so it gets 0.7.
        var textScale = Flat(subText == null || smallText ? 0.7f : 1);
        // With a sub text the message moves up from -5 to 30, leaving the sub text its place at
        // -30. Both text slots are MAX because the strings are set right after.
        var board = Entry_Com_Template(template, parent, NearPlace, new(1, smallBoard ? 0.65f : 1, 1),
            new(0, 102, -1), Flat(0.85f), new(0, subText == null ? -5 : 30, -1), textScale, lineSpacing: 1,
            darkens: true, framed: false, type, PANEL_RESTAURANT_POPUP, eKELU_TEXT.MAX, eKELU_TEXT.MAX);
        board.SetMessage_Title(title);
        board.SetMessage(message);
        if (subText != null) board.SetText(subText, new(10, -30, -1), Vector3.Zero, textScale, FONTTEXT_COLOR.BROWN);
        // A notice has one way of ending, either the frame count or the touch, so a timed one does
        // not wait for the player.
        if (timed) board.SetButton_FrameEnd(NoticeFrames);
        else board.SetButton_FreeTouch();
        board.SetSeOut(SE.SE_JYOUCHU_CANCEL);
        return board;
    }
}
