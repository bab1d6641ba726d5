/*
 * Refuses a purchase for want of coins or, in message mode, shows a text and button caption given
 * by the caller. SetInit copies the template, and the other setters only store their choices in
 * fields of that copy. OnStarted reads these fields once and builds either the refusal or the
 * message, so modes, colours and the time limit must be set before the pop-up starts. The coins
 * exist only after that start, and SetCoinDispAnim and IsEndCoinAnim then let the owner play and
 * await their animation.
 */
using static Kelu.Game.eKELUCOIN;

namespace Kelu.Game;

/// <summary>
/// Tells that the purse is too light. In its message mode it shows any message, perhaps with coins as a consolation. Its one
/// button is the pop-up's OK button.
/// </summary>
public sealed class PopUp_ItemStore_FewCoin : PopUp_ItemStore_Priced
{
    static readonly Vector3 VEC_POS_MESS = new(0, -85, -2);
    static readonly Vector3 VEC_POS_COIN = new(-40, -150, -2), VEC_POS_COIN_NUM = new(15, -150, -2);
    static readonly Vector3 COIN_SIZE = new(0.75f, 0.75f, 1);
    /// <summary>
    /// The clock uses the same row as the coins, y -150, so a pop-up given both draws them in one
    /// place.
    /// </summary>
    static readonly Vector3 VEC_POS_TIME = new(0, -150, -2), VEC_SCA_TIME = new(0.8f, 0.8f, 1);
    static readonly Vector3 VEC_SCA_TIME_BOARD = new(0.65f, 1, 1), VEC_POS_TIME_FONT = new(0, 0, -1);

    public SceneObject p_FontData = null!, p_ViewTimeData = null!;

    FONTTEXT_COLOR m_eMessColor;
    bool m_bModeItemGift, m_bButtonGreen;
    string m_strMess = "", m_strButton = "";
    SceneObject? _coinTemplate;
    task_DispCoin? m_compCoin;
    /// <summary>
    /// Null means that no clock is wanted. Being nullable, it still lets entry 0 show one.
    /// </summary>
    int? m_iSaveData;

    public static SceneObject Template => UiTemplates.Of<PopUp_ItemStore_FewCoin>();

    public static SceneObject SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Sprite in_SpriteData, int in_CoinNum, eITEM_STORE_SALE_PER in_Sale,
        Vector3 in_Pos, string in_TitleName, float in_IconScale) =>
        Copy<PopUp_ItemStore_FewCoin>(
            in_Data, in_OyaObj, in_Pos, in_SpriteData, in_TitleName, in_IconScale, in_CoinNum, in_Sale).Object;

    public static void SetTextColor(SceneObject in_Obj, FONTTEXT_COLOR eCol) => Of(in_Obj).m_eMessColor = eCol;

    public static void SetModeItemGift(SceneObject in_Obj, string strMess, string strButton, bool bButtonGreen)
    {
        var popUp = Of(in_Obj);
        (popUp.m_bModeItemGift, popUp.m_strMess, popUp.m_strButton, popUp.m_bButtonGreen) =
            (true, strMess, strButton, bButtonGreen);
        // This replaces a colour set earlier, so SetTextColor has an effect in message mode only
        // when called after this method.
        popUp.m_eMessColor = FONTTEXT_COLOR.PURPLE_WHITE2;
    }

    /// <summary>Also shows the consolation's coins. How many they are is up to the table of coins.</summary>
    public static void SetModeItemGift_Coin(
        SceneObject in_Obj, string strMess, string strButton, bool bButtonGreen, SceneObject coinTemplate, int iCoin)
    {
        SetModeItemGift(in_Obj, strMess, strButton, bButtonGreen);
        Of(in_Obj)._coinTemplate = coinTemplate;
    }

    /// <summary>Shows how long the player has to wait for an entry in the gift campaign.</summary>
    public static void SetLimitTime(SceneObject in_Obj, int iSaveData) => Of(in_Obj).m_iSaveData = iSaveData;

    /// <summary>Hands over the coins, which have been in the purse since the pop-up came.</summary>
    public static void SetCoinDispAnim(SceneObject in_Obj) => Of(in_Obj).m_compCoin?.SetChangeAnimOut();

    /// <summary>
    /// Without coins this is true at once, so an owner waiting for the animation does not hang. It
    /// is also true before OnStarted, when the coins are not made yet.
    /// </summary>
    public static bool IsEndCoinAnim(SceneObject in_Obj) => Of(in_Obj).m_compCoin is not { } coins || coins.CheckAnimEnd();

    protected override void OnStarted()
    {
        base.OnStarted();
        // NONE leaves the board and the title in the colours of the template.
        if (s_BoardCol != Board_Common.BOARD_COL_DEF.NONE) Board_Common.SetBoardColor(Board, p_TitleFont, null, s_BoardCol);
        if (m_bModeItemGift) ShowMessage();
        else ShowRefusal();
    }

    /// <summary>
    /// Expects an object that carries this component, such as the one from SetInit. The exclamation
    /// mark only quiets the compiler and checks nothing at run time.
    /// </summary>
    static PopUp_ItemStore_FewCoin Of(SceneObject popUp) => popUp.Get<PopUp_ItemStore_FewCoin>()!;

    void ShowRefusal()
    {
        p_CheckFont.SetText($"{keluTextTable.Get(eKELU_TEXT.IST_COIN_FEW)}\n{keluMgNameText.Shared("EarnCoins")}");
        // A refusal has no colour of its own from the mode, so NONE falls back to brown here,
        // while the message uses its colour unchanged.
        p_CheckFont.SetColor(m_eMessColor == FONTTEXT_COLOR.NONE ? FONTTEXT_COLOR.Y_BROWN : m_eMessColor);
        task_PopUpCom.SetOKButton(Object,
            AddButton(p_OKButtonData, p_OKButtonPos, keluTextTable.Get(eKELU_TEXT.STO_TOJIRU), FONTTEXT_COLOR.W_RED));
    }

    void ShowMessage()
    {
        p_CheckFont.SetText(m_strMess);
        p_CheckFont.SetColor(m_eMessColor);
        p_CheckFont.SetPosition(VEC_POS_MESS);
        // The NG template only lends its green look. Whichever button is made is registered as the
        // OK button, so the owner waits for OK in both cases and there is no cancel.
        task_PopUpCom.SetOKButton(Object, m_bButtonGreen
            ? AddButton(p_NGButtonData, p_OKButtonPos, m_strButton, FONTTEXT_COLOR.W_GREEN)
            : AddButton(p_OKButtonData, p_OKButtonPos, m_strButton, FONTTEXT_COLOR.W_RED));
        if (_coinTemplate != null) ShowCoins(_coinTemplate);
        if (m_iSaveData is { } entry) ShowTimeLeft(entry);
    }

    void ShowCoins(SceneObject template)
    {
        m_compCoin = task_DispCoin.SetInit(COIN_ITEM_GIFT_MISS, template, Object, VEC_POS_COIN, bKeepWorld: false);
        // The coins are paid here, as the pop-up starts, and not when the animation plays. When
        // SetInit gives null, the conditional call skips its argument too, so Pay does not run and
        // nothing is paid.
        m_compCoin?.SetPaid(task_DispCoin.Pay(COIN_ITEM_GIFT_MISS, task_DispCoinTbl.GetCoin(COIN_ITEM_GIFT_MISS)));
        // The coins' own number is turned off because the text made below writes the amount beside
        // them, in the colour of the message.
        m_compCoin?.SetCoinNumDispOFF();
        m_compCoin?.Object.LocalScale = COIN_SIZE;
        var number = qzFontText.Entry(p_FontData, Object);
        number.SetText($"×{task_DispCoinTbl.GetCoin(COIN_ITEM_GIFT_MISS)}");
        number.SetColor(m_eMessColor);
        number.SetPosition(VEC_POS_COIN_NUM);
    }

    void ShowTimeLeft(int entry)
    {
        // The clock gets a callback instead of a fixed span, so the time left comes from the save
        // data whenever the clock asks for it.
        var time = task_ViewTime.EntryCallback_TimeSpan(p_ViewTimeData, Object,
            () => keluSaveData.GET_SAVE_ITEM_GIFT_CAMPAIGN_AFTER_ENTRY(entry), VEC_POS_TIME, VEC_SCA_TIME);
        time.SetViewMode(task_ViewTime.VIEW_MODE.TYPE03);
        time.SetDisp_ClockIcon(false);
        time.SetScale_Board(VEC_SCA_TIME_BOARD);
        time.SetColor_Board(Color.White);
        time.SetFont_Anchor(TextAnchor.MiddleCenter);
        time.SetFont_Color(FONTTEXT_COLOR.RED_WHITE);
        time.SetFont_Position(VEC_POS_TIME_FONT);
    }
}
