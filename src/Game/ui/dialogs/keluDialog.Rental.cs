/*
 * Builds the boards for each step of a 24-hour rental: explaining it, checking the stock, showing
 * the result, asking, and reporting success or failure. Rental makes the common board, the entry
 * methods add icons and texts, and WithRentalClose or WithAnswers adds the buttons. Running times
 * are written by callbacks that go through WriteTime, which addresses the board's first extra
 * text. The rocking of the icon after a success likewise addresses sub-object 0. So the order in
 * which texts and icons are added is part of how these boards work, not just of how they look.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.keluText_EnglishTbl;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

// The boards of borrowing a recipe for 24 hours. They only show and ask; the recipe book talks to the server.
public static partial class keluDialog
{
    static readonly Vector3 RentalScale = new(0.9f, 1, 1), RentalCheckScale = new(0.8f, 0.65f, 1);
    const float SorryFrames = 50, SorryJumpFrames = 30;

    /// <summary>Explains the rental. Extra button 0 looks what is in stock.</summary>
    public static Board EntryRental24Info(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject prefabButton, Sprite spriteRental,
        Sprite spriteFree, Sprite spriteLetsTry)
    {
        // The board is 1.1 high instead of 1, and the narrower line spacing set next goes with its
        // longer explanation.
        var board = Rental(template, parent, vec3Pos, new(1, 1.1f, 1), RTL_TWFO_INFO, titleY: 170, messageY: 35);
        board.SetMessage_LineSpace(0.8f);
        // Replaces the NONE that Rental has set, so it has to come after that call.
        board.SetStartAnim(eME_IN_MODE._001_002);
        AddIcon(board, spriteRental, new(-258, 172, -1), 0.8f);
        AddIcon(board, spriteRental, new(-125, -135, -1), 1.1f);
        // Turns are in degrees, so 340 is a tilt of 20 the opposite way to a turn of 20.
        AddIcon(board, spriteFree, new(305, -146, -1), 1.2f, turn: 340);
        AddPulsingIcon(board, spriteLetsTry, new(180, -85, -2));
        var check = AddExtraButton(board, prefabButton, new(86, -155, -1), 0.9f);
        check.SetText(GetTextName(eTEXT.RENTAL_CHECK));
        check.SetButtonAnimAction();
        return WithRentalClose(board, 300, 200);
    }

    /// <summary>Shown while the server is asked for its stock. Both buttons give that up.</summary>
    public static Board EntryRental24RecipeCheck(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, Sprite spriteRental, Sprite spriteFree)
    {
        var board = Rental(template, parent, vec3Pos, RentalCheckScale, RTL_TWFO_CHECK, titleY: 100, messageY: -10);
        AddIcon(board, spriteRental, new(-218, 101, -1), 0.45f);
        AddIcon(board, spriteFree, new(200, -80, -1), 1.2f, turn: 30);
        // Giving up is offered as the NG button besides the close button, so the owner has to
        // handle both in the same way.
        board.SetButton_NG(TextOf(STO_YAMERU));
        board.SetPos_ButtonNG(new(0, -130, -1));
        board.SetSca_ButtonNG(Flat(0.8f));
        return WithRentalClose(board, 250, 120);
    }

    /// <summary>Tells how many rentals are left or, given its icon, how long the rented recipe can still be played.</summary>
    public static Board EntryRental24RecipeCheckResult(
        SceneObject template, SceneObject? parent, Sprite spriteRental, SceneObject? objRecipeIcon, Sprite spriteSorry,
        Sprite spriteFree, string? recipeName, Vector3 vec3Pos, int iStock)
    {
        var board = Rental(template, parent, vec3Pos, RentalCheckScale, RTL_TWFO_HOWMANY, titleY: 100, messageY: 38);
        AddIcon(board, spriteRental, new(-218, 101, -1), 0.45f);
        AddIcon(board, spriteFree, new(275, -15, -1), 1.2f, turn: 345);
        // The icon decides what the board tells. With it, iStock is ignored and the remaining play
        // time is shown; without it, recipeName is ignored and the stock is shown.
        if (objRecipeIcon != null)
        {
            board.SetMessage_Title(recipeName);
            // Rental has already set the "how many" message, which would make no sense beside a
            // rented recipe, so it is blanked.
            board.SetMessage("");
            board.SetIcon(Rocking(objRecipeIcon), new Vector3(0, 0, -1));
            AddIcon(board, spriteRental, new(-65, 33, -2), 0.6f);
            AddTime(board, new(0, -95, -1), 0.7f, callBack_Rental24_PlayTime);
        }
        else
        {
            // Zero and below count as empty. AddEmptyStock has to run before the stock texts
            // below, because its time must be the board's first text.
            if (iStock < 1) AddEmptyStock(board, spriteSorry);
            else board.SetText(TextOf(RTL_TWFO_HURRY), new(15, -75, -1), Vector3.Zero, Flat(0.7f), FONTTEXT_COLOR.PURPLE_WHITE2);
            // Place and anchor both go through ReadingOrder.Along, as does the label's place
            // below, so that number and label stay on matching sides. Change one and the others
            // must follow.
            board.SetText($"{iStock}", new(ReadingOrder.Along(114), -2, -1), Vector3.Zero, Vector3.One, FONTTEXT_COLOR.BLUE_WHITE,
                ReadingOrder.Along(TextAnchor.MiddleRight));
            board.SetText($"{GetTextName(eTEXT.STOCK)}:", new(ReadingOrder.Along(-70), -2, -2), Vector3.Zero, Vector3.One,
                FONTTEXT_COLOR.BLUE_WHITE);
        }

        return WithRentalClose(board, 250, 120);
    }

    /// <summary>Asks whether to borrow a recipe.</summary>
    public static Board EntryRental24Request(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, RECIPE_NO_DEF eRecipeNo, SceneObject objRecipeIcon,
        Sprite spriteRental, Sprite spriteFree, Sprite spriteLetsTry)
    {
        var board = Rental(template, parent, vec3Pos, RentalScale, RTL_TWFO_REQUEST, titleY: 155, messageY: -95);
        // The recipe's name takes the place of the RTL_TWFO title that Rental gave.
        board.SetMessage_Title(RecipeTbl.GetName((int)eRecipeNo));
        board.SetStartAnim(eME_IN_MODE._001_002);
        AddIcon(board, spriteRental, new(-230, 156, -1), 0.8f);
        board.SetIcon(Rocking(objRecipeIcon), new(0, 30, -1), Vector3.Zero, Flat(1.2f));
        AddIcon(board, spriteRental, new(-75, 85, -2), 0.6f);
        AddIcon(board, spriteFree, new(238, 10, -1), 1.5f, turn: 340);
        AddPulsingIcon(board, spriteLetsTry, new(322, -190, -2));
        return WithAnswers(board, BTN_YES, BTN_NO, x: 140);
    }

    /// <summary>Its buttons wait for the owner, who lets the recipe's icon rock first.</summary>
    public static Board EntryRental24RequestResult_Success(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, Sprite spriteRental, SceneObject objRecipeIcon,
        Sprite spriteCongratulation, Sprite spriteFree)
    {
        var board = Rental(template, parent, vec3Pos, RentalScale, RTL_TWFO_START, titleY: 155, messageY: -150);
        board.SetSeStop();
        // This must stay the first icon added: SetRental24RequestResult_Success_RecipeIconYureru
        // finds it as sub-object 0. It is not wrapped in Rocking, since the rocking starts later.
        board.SetIcon(objRecipeIcon, new(0, -35, -1), Vector3.Zero, Flat(1.2f));
        AddIcon(board, spriteRental, new(-230, 156, -1), 0.8f);
        AddIcon(board, spriteRental, new(-80, 10, -2), 0.6f);
        AddIcon(board, spriteFree, new(182, -33, -1), 1.2f, turn: 340);
        board.SetText(TextOf(TTL_GIFT_FOR_YOU), new(0, 70, -1), Vector3.Zero, Flat(1.04f), FONTTEXT_COLOR.PINK_GREEN2);

        // The mark has the same x and y as the gift text, at another depth. It appears with an
        // effect, then the callback fades it out and destroys it, which leaves the text to be
        // read.
        var mark = Placing.Sprite(spriteCongratulation, board.Object, new(0, 70, -3), Vector3.Zero, Flat(0.9f));
        board.SetIcon(mark, bReleaseOn: true);
        var appearance = task_ModelEffect_In.Entry(mark, eME_IN_MODE._004_001);
        appearance.SetSeDramCrash();
        appearance.SetCallBack(cbRental24RequestResult_Success_EffectIn);
        return WithRentalClose(board, 270, 185);
    }

    /// <summary>
    /// The owner calls this when the icon should begin to rock. It does nothing if the board has no
    /// sub-object 0.
    /// </summary>
    public static void SetRental24RequestResult_Success_RecipeIconYureru(Board board)
    {
        if (board.GetSubObj_List(0) is { } icon)
            task_ModelEffect_Yureru.Entry(icon.m_obj, eMODELEFFECT_MODE_DEF.ROT_Z);
    }

    public static Board EntryRental24RequestResult_Failed(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, Sprite spriteRental, Sprite spriteSorry, Sprite spriteFree,
        int iStock)
    {
        // An empty stock changes three things: the message, the time until the next stock, and how
        // high the mark ends (45 instead of 25), since the time takes up room below.
        bool isEmpty = iStock < 1;
        var board = Rental(
            template, parent, vec3Pos, RentalScale, isEmpty ? RTL_TWFO_NEXT : RTL_TWFO_OTHER, titleY: 155, messageY: -70);
        AddIcon(board, spriteRental, new(-230, 156, -1), 0.8f);
        AddIcon(board, spriteFree, new(198, 60, -1), 1.2f, turn: 340);
        if (isEmpty) AddTime(board, new(0, -145, -1), 0.8f, callBack_EntryRental24RequestResult_Failed);

        // Created under the caller's parent and not under the board, so its place and the jump's
        // target are in the parent's space and escape the board's 0.9 width. Both use depth -29;
        // keep them equal.
        var mark = Placing.Sprite(spriteSorry, parent, new(0, 360, -29), Vector3.Zero, Flat(1.2f));
        board.SetIcon(mark, bReleaseOn: true);
        Fade(mark, eCELLFADE_MODE.IN, destroy: false);
        task_ModelCircleJump.Entry(mark, new(0, isEmpty ? 45 : 25, -29), 0, SorryJumpFrames);
        return WithRentalClose(board, 270, 185);
    }

    /// <summary>
    /// Fixes what the rental boards have in common: title, colour, text scale and darkening. The
    /// start animation is NONE unless a caller sets another one afterwards.
    /// </summary>
    static Board Rental(
        SceneObject template, SceneObject? parent, Vector3 place, Vector3 scale, eKELU_TEXT message, float titleY, float messageY)
    {
        var board = Entry_Com_Template(template, parent, place, scale, new(0, titleY, -1), Flat(0.8f), new(0, messageY, -1),
            Flat(0.8f), lineSpacing: 1, darkens: true, framed: false, Board.eBOARD_TYPE.TITLE, PANEL_RECIPE_RENTAL24, RTL_TWFO,
            message);
        board.SetStartAnim(eME_IN_MODE.NONE);
        return board;
    }

    static Board WithRentalClose(Board board, float x, float y)
    {
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(x, y, -1));
        return board;
    }

    /// <summary>
    /// A fresh sprite object is made for each call, so one sprite can appear several times on a
    /// board. The turn is about the z axis.
    /// </summary>
    static void AddIcon(Board board, Sprite sprite, Vector3 place, float scale, float turn = 0) =>
        board.SetIcon(qzSprite.EntrySprite(sprite), place, new(0, 0, turn), Flat(scale));

    static void AddPulsingIcon(Board board, Sprite sprite, Vector3 place) =>
        board.SetIcon(Pulsing(qzSprite.EntrySprite(sprite)), place);

    /// <summary>A text that is written anew in every frame in which the board waits.</summary>
    static void AddTime(Board board, Vector3 place, float scale, Board.FUNC_CALLBACK write)
    {
        // Adds an empty text for the callback to fill. Call AddTime before any other SetText on
        // the board, as WriteTime writes to the first text in the list.
        board.SetText("", place, Vector3.Zero, Flat(scale), FONTTEXT_COLOR.PINK_WHITE);
        // The start callback writes the time once up front, so the text is not blank until the
        // first update.
        board.SetFuncCB_Start(write);
        board.SetFuncCB_Update(write);
    }

    static void AddEmptyStock(Board board, Sprite spriteSorry)
    {
        AddTime(board, new(0, -95, -1), 0.7f, callBack_EntryRental24RecipeCheckResult);
        board.SetText(TextOf(RTL_TWFO_EMPTY), new(0, -50, -1), Vector3.Zero, Flat(0.7f), FONTTEXT_COLOR.PURPLE_WHITE2);
        var mark = qzSprite.EntrySprite(spriteSorry);
        board.SetIcon(mark, new(30, 170, -2), Vector3.Zero, Flat(1.2f));
        // After 50 frames the mark fades out. It is also passed as the callback's argument, which
        // funcCBSorryFadeOut casts back to SceneObject.
        task_Func.Entry_Frame(mark, SorryFrames, funcCBSorryFadeOut, mark);
    }

    static void callBack_EntryRental24RecipeCheckResult(Board board) =>
        WriteTime(board, _MenuSystem.GET_RECIPE_RENTAL24_DATETIME_NEXT_STRING());

    static void callBack_EntryRental24RequestResult_Failed(Board board) =>
        WriteTime(board, _MenuSystem.GET_RECIPE_RENTAL24_DATETIME_NEXT_STRING());

    static void callBack_Rental24_PlayTime(Board board) =>
        WriteTime(board, keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY_STRING());

    /// <summary>
    /// Matches a list whose first entry has a text component. With an empty list or a null
    /// component nothing is written and nothing fails.
    /// </summary>
    static void WriteTime(Board board, string time)
    {
        if (board.GetList_Text() is [{ m_compFontText: { } text }, ..]) text.SetText(time);
    }

    static void funcCBSorryFadeOut(object? mark) => Fade((SceneObject)mark!, eCELLFADE_MODE.OUT, destroy: false);

    static void cbRental24RequestResult_Success_EffectIn(task_ModelEffect_In appearance)
    {
        // The model is read from the effect before the effect is released, so keep this order.
        Fade(appearance.GetModel(), eCELLFADE_MODE.OUT, destroy: true);
        appearance.Release();
    }

    /// <summary>
    /// With destroy the object goes once the fade is done, as for the success mark. The "sorry"
    /// marks pass false, so they outlive their fades and stay with the board.
    /// </summary>
    static void Fade(SceneObject mark, eCELLFADE_MODE mode, bool destroy) =>
        task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.ALPHA, mode, defineApl.FRAME_FADE, useBase: true, killObject: destroy);
}
