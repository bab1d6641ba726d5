/*
 * Puts the yes-or-no question before a purchase, and the lottery's question too. SetInit makes the
 * copy, SetAskTextNo may change the wording before the first frame, and OnStarted builds the texts
 * and buttons. TakePrice is for later, when the coins are to fly.
 */
namespace Kelu.Game;

/// <summary>Asks whether the player wants to buy. Yes is the pop-up's OK button, No its cancel button.</summary>
public sealed class PopUp_ItemStore_Check : PopUp_ItemStore_Priced
{
    public SceneObject p_NGButtonPos = null!;

    /// <summary>
    /// The question asked unless SetAskTextNo replaces it before OnStarted reads it.
    /// </summary>
    eKELU_TEXT s_CheckFontNo = eKELU_TEXT.IST_CHANGE;

    public static SceneObject Template => UiTemplates.Of<PopUp_ItemStore_Check>();

    public static SceneObject SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Sprite in_SpriteData, int in_CoinNum, eITEM_STORE_SALE_PER in_Sale,
        Vector3 in_Pos, string in_TitleName, float in_IconScale) =>
        Copy<PopUp_ItemStore_Check>(
            in_Data, in_OyaObj, in_Pos, in_SpriteData, in_TitleName, in_IconScale, in_CoinNum, in_Sale).Object;

    public static void SetAskTextNo(SceneObject in_Obj, eKELU_TEXT askTxtNo) =>
        in_Obj.Get<PopUp_ItemStore_Check>()!.s_CheckFontNo = askTxtNo;

    /// <summary>Takes the price away, and says where it was: there the coins come up that pay it.</summary>
    public static Vector3 TakePrice(SceneObject in_Obj)
    {
        var question = in_Obj.Get<PopUp_ItemStore_Check>()!;
        // There may be no price tag; the place is returned all the same.
        question.Price?.Active = false;
        return question.p_TagPos.Position - 2 * Vector3.UnitZ;
    }

    protected override void OnStarted()
    {
        // Comes first because it makes the Board that is coloured below.
        base.OnStarted();
        p_CheckFont.SetText(keluTextTable.Get(s_CheckFontNo));
        p_CheckFont.SetColor(FONTTEXT_COLOR.W_PINK);
        // Follows the pink above, as SetBoardColor is handed both texts and an earlier call could
        // be painted over.
        if (s_BoardCol != Board_Common.BOARD_COL_DEF.NONE)
            Board_Common.SetBoardColor(Board, p_TitleFont, p_CheckFont, s_BoardCol);
        task_PopUpCom.SetOKButton(Object,
            AddButton(p_OKButtonData, p_OKButtonPos, keluTextTable.Get(eKELU_TEXT.BTN_YES), FONTTEXT_COLOR.W_GREEN));
        task_PopUpCom.SetCancelButton(Object,
            AddButton(p_NGButtonData, p_NGButtonPos, keluTextTable.Get(eKELU_TEXT.BTN_NO), FONTTEXT_COLOR.W_RED));
        SoundManager.playSEone(SE.MENU_WIPE_IN);
    }
}
