/*
 * Lays out the card of actions from the menu mode and the chosen recipe or pair. OnStarted shows
 * the half for a pair or for one recipe, fills it through LayOutPair or LayOutRecipe, adds the
 * results and then takes away what those results don't allow. A single recipe goes to
 * LayOutOwnRecipe in NORMAL mode and otherwise to LayOutBorrowedRecipe, which adds the coin, the
 * ingredient items or the time left. Hide removes a button from view, while Disable leaves it
 * visible with a reason.
 */
using static Kelu.Game.eCOMBI_SELECT_BUTTON;

namespace Kelu.Game;

// What the card shows on each of its terms.
public sealed partial class task_CombiSubMenu
{
    public enum eCSM_LIST_CHAROBJ { NONE, KELU, BROM, MAX }

    /// <summary>
    /// The pair's icons are smaller because two of them share the width, at x = -112 and 112.
    /// </summary>
    const float RECIPEICON_SCA = 1.5f, RECIPEICON_SCA_COMBI = 1.15f;
    const float F_SCA_COIN = 1.2f, F_SCA_TICKET = 0.5f;

    /// <summary>Lifts the dojo button over the dimming board of its notice.</summary>
    const float DojoNoticeZ = -100;

    static readonly Vector3 RECIPEICON_POS = new(-108, 94, -2);
    static readonly Vector3 RECIPEICON_POS_COMBI00 = new(-112, 124, -2), RECIPEICON_POS_COMBI01 = new(112, 124, -2);
    static readonly Vector3 COMBI_POS_KELU_ICON = new(-172, -36, -1), COMBI_POS_BROM_ICON = new(44, -36, -1);
    static readonly Vector3 MedalsBesideIcon = new(50, 0, 0), PairMakePlace = new(0, -120, -1), PairLooksPlace = new(0, -210, -1);
    static readonly Vector3 VEC_POS_DIFFICON_CLEAR = new(-184, 28, -3), VEC_POS_DIFFICON_CLEAR_SUB = new(0, 186, -3);
    static readonly Vector3 VEC_POS_BROMRESULT = new(0, 74, -3), VEC_POS_TROPHY_ICON = new(-186, 164, -3);
    static readonly Vector3 VEC_POS_RENTAL24_ICON = new(-180, 160, -3), VEC_POS_VIEWTIME_RENTAL24 = new(-32, -180, -2);
    static readonly Vector3 VEC_POS_COIN = new(0, -170, -2), CoinBesideItems = new(-108, -170, -2);
    static readonly Vector3 VEC_POS_FOODONICON_OYA = new(0, -170, -2), VEC_POS_FOODONICON_OYA_OTAMESHI = new(108, -216, -2);
    static readonly Vector3 VEC_POS_FOODONICON = new(-64, 0, 0), VEC_OFF_FOODONICON = new(64, 0, 0);

    public qzFontText m_compText_RecipeName = null!, m_compText_RecipeName_Combi = null!, PairMainName = null!;

    /// <summary>What only the card of one recipe has, and only that of a pair.</summary>
    public SceneObject m_objMenu_Oya = null!, m_objCombi = null!;

    /// <summary>Holds the buttons that show a dish without cooking it.</summary>
    public SceneObject LookButtons = null!;

    /// <summary>
    /// Indexed by eCSM_LIST_CHAROBJ. The KELU and BROM entries must be set, since entryResults
    /// hangs medals from both on every card.
    /// </summary>
    public SceneObject?[] m_objCharIcon_Array = [];
    public SceneObject m_prefab_KeluCoin = null!, m_prefab_FoodonIcon = null!, m_prefab_FontText = null!,
        m_prefab_ViewTime = null!;
    public Sprite m_spTrophyIcon = null!, m_sprite_Rental24Icon = null!;

    readonly List<qzFontText> m_compFontText_Foodon_List = [];
    SceneObject m_objRecipeIcon = null!;
    /// <summary>
    /// The second icon is made only for a pair, and the holder of the ingredient display only in
    /// the two modes with FOODON.
    /// </summary>
    SceneObject? m_objRecipeIcon_Combi, m_objFoodonState;
    task_DispCoin? m_compDispCoin;

    static Words CookFirst => keluMgNameText.Shared("CookFirst");

    RECIPE_NO_DEF Main => m_compCombiMenu.m_eRecipeNo_Main;

    RECIPE_NO_DEF Side => m_compCombiMenu.m_eRecipeNo_Sub;

    /// <summary>
    /// False lifts the dojo button and turns the card's touch off; true undoes both. The dojo
    /// button is switched on last because it has to answer in either case, even after
    /// SetTouchOn(false).
    /// </summary>
    public void SetDoujyouOpen_Pos(bool bDefault)
    {
        var button = Button(DOUJYOU).Object;
        button.LocalPosition = button.LocalPosition.WithZ(bDefault ? -1 : DojoNoticeZ);
        SetTouchOn(bDefault);
        Button(DOUJYOU).SetButtonTouchOn(true);
    }

    protected override void OnStarted()
    {
        bool isPair = m_eMenuMode == eCSM_MODE.COMBI;
        (m_objMenu_Oya.Active, m_objCombi.Active) = (!isPair, isPair);
        if (isPair) LayOutPair();
        else LayOutRecipe();
        entryResults();
        m_compMenuCombi.EntryDiffClearIcon(Main, Side, Object, isPair ? VEC_POS_DIFFICON_CLEAR_SUB : VEC_POS_DIFFICON_CLEAR,
            Vector3.One);
        // Comes after the layout. On a borrowed recipe these three buttons are hidden already, so
        // the reason shows only on the player's own recipes and on pairs.
        if (!BookPieces.HasMedal(Main, Side)) Disable(CookFirst, LOOK, DIARY, GOCHISOU);
        // Until Brom has judged the dish, there is no review to see again.
        if (keluGameInfo.GetSave_BromResult(Main, Side) is not (>= RESULT_BROM.BAD and <= RESULT_BROM.GOOD))
            Hide(BROMHYOUKA_BROM, BROMHYOUKA_KELU);
        // The finished card ignores touches until SetTouchOn(true) is called.
        SetTouchOn(false);
    }

    /// <summary>
    /// The action's number is the index, so the array must hold a button for each action that the
    /// layout names.
    /// </summary>
    task_SpriteButton Button(eCOMBI_SELECT_BUTTON action) => m_compSpButton_Array[(int)action]!;

    void Hide(params ReadOnlySpan<eCOMBI_SELECT_BUTTON> actions)
    {
        foreach (var action in actions) Button(action).Object.Active = false;
    }

    void Disable(Words reason, params ReadOnlySpan<eCOMBI_SELECT_BUTTON> actions)
    {
        foreach (var action in actions) Button(action).Disable(reason);
    }

    SceneObject Icon(RECIPE_NO_DEF recipe, Vector3 place, float scale) =>
        keluFunc_Menu.EntryKelu_RecipeIcon_Oya(m_sprReciprIcon_Array, recipe, eSYS_LAYER_DEF.eL_2D_COM, Object)
            .Put(Object, place, scale);

    void LayOutPair()
    {
        Hide(PARCTICE, COMBI, DOUJYOU);
        // With this button hidden, a pair needs neither OfferDifficulties nor entryDiff, and its
        // layout leaves the stored rank as it was.
        m_compSpButton_Difficulty.Object.Active = false;
        (Button(MAKE).Object.LocalPosition, LookButtons.LocalPosition) = (PairMakePlace, PairLooksPlace);
        m_objCharIcon_Array[(int)eCSM_LIST_CHAROBJ.KELU]!.LocalPosition = COMBI_POS_KELU_ICON;
        m_objCharIcon_Array[(int)eCSM_LIST_CHAROBJ.BROM]!.LocalPosition = COMBI_POS_BROM_ICON;
        m_objRecipeIcon = Icon(Main, RECIPEICON_POS_COMBI00, RECIPEICON_SCA_COMBI);
        m_objRecipeIcon_Combi = Icon(Side, RECIPEICON_POS_COMBI01, RECIPEICON_SCA_COMBI);
        PairMainName.SetText(RecipeTbl.GetName((int)Main));
        m_compText_RecipeName_Combi.SetText(RecipeTbl.GetName((int)Side));
        m_compMenuCombi.EntryBromResultIcon(Main, Side, Object, VEC_POS_BROMRESULT, Vector3.Zero, Vector3.One);
    }

    void LayOutRecipe()
    {
        m_objRecipeIcon = Icon(Main, RECIPEICON_POS, RECIPEICON_SCA);
        m_compText_RecipeName.SetText(RecipeTbl.GetName((int)Main));
        if (m_eMenuMode == eCSM_MODE.NORMAL) LayOutOwnRecipe();
        else LayOutBorrowedRecipe();
        // Has to come last: both branches settle the rank and whether the button is refused, and
        // these decide the icon, the name and the colours.
        entryDiff();
    }

    void LayOutOwnRecipe()
    {
        OfferDifficulties();
        if (!m_bDoujyouOpen_Now) Disable(CookFirst, DOUJYOU);
        // Pairing needs this dish cooked, and then a second one. With a clear count of 1 there is
        // no partner yet, so the reason changes to cooking another.
        if (!BookPieces.HasMedal(Main)) Disable(CookFirst, COMBI);
        else if (keluGameInfo.GetRecipeClearCnt() <= 1) Disable(keluMgNameText.Shared("CookAnother"), COMBI);
        // A dojo clear that still counts as new gets no trophy during the layout.
        if (keluSaveData.IS_SAVE_DOUJYOU_RECIPE_CLEAR(Main) && !m_bDoujyouNewClear) entryTrophy();
    }

    void LayOutBorrowedRecipe()
    {
        Hide(PARCTICE, DOUJYOU, LOOK, DIARY, GOCHISOU);
        m_compSpButton_Difficulty.Disable(keluMgNameText.Shared("OnlyEasy"));
        // Overwrites the rank chosen earlier, so a borrowed recipe starts on EASY whatever was
        // played before.
        keluGameInfo.SET_MG_RANK(MG_RANK_DEF.EASY);
        bool hasItems = keluFoodon.IsHave_FoodonNo(m_eRecipeNo);
        // With both offers on one card, COMBI becomes the second way to cook: it is captioned as
        // making below and stands for the ingredient items, while MAKE stands for the coin.
        if (m_eMenuMode != eCSM_MODE.OTAMESHI_AND_FOODON) Hide(COMBI);
        switch (m_eMenuMode)
        {
            case eCSM_MODE.OTAMESHI:
                entryCoin(VEC_POS_COIN);
                break;
            case eCSM_MODE.FOODON:
                entryFoodon(VEC_POS_FOODONICON_OYA);
                if (!hasItems) Disable(eKELU_TEXT.LIT_MESS_FIRST, MAKE);
                break;
            case eCSM_MODE.OTAMESHI_AND_FOODON:
                Button(COMBI).SetText(keluTextTable.Get(eKELU_TEXT.RMN_MAKE));
                entryCoin(CoinBesideItems);
                entryFoodon(VEC_POS_FOODONICON_OYA_OTAMESHI);
                // Missing items block only COMBI here, so the trial stays open; entryCoin in turn
                // blocks only MAKE.
                if (!hasItems) Disable(eKELU_TEXT.LIT_MESS_FIRST, COMBI);
                break;
            case eCSM_MODE.RENTAL24:
                entryViewTime_Rental24();
                break;
        }
    }

    void entryResults()
    {
        // The judge picks both the icon that the medals hang from and the flag that asks for
        // Brom's result.
        foreach (var judge in (ReadOnlySpan<eCSM_LIST_CHAROBJ>)[eCSM_LIST_CHAROBJ.KELU, eCSM_LIST_CHAROBJ.BROM])
            m_compCombiMenu.EntryResult(Main, Side, m_objCharIcon_Array[(int)judge]!, MedalsBesideIcon,
                judge == eCSM_LIST_CHAROBJ.BROM, true);
    }

    /// <summary>
    /// Holding a ticket replaces the coin: with 1 ticket the ticket is drawn at scale 0.5, with 0
    /// the coin at 1.2. Whether the trial can be played is not worked out here but taken from
    /// m_bOtameshiPlayOn.
    /// </summary>
    void entryCoin(Vector3 place)
    {
        bool hasTicket = keluGameInfo.GetSave_OtameshiTicketCnt() > 0;
        m_compDispCoin = task_DispCoin.SetInit(hasTicket ? eKELUCOIN.COIN_SUB_AD_TICKET : eKELUCOIN.COIN_SUB_OTAMESHI,
            m_prefab_KeluCoin, Object, place)!;
        m_compDispCoin.s_BaseScale = hasTicket ? F_SCA_TICKET : F_SCA_COIN;
        m_compDispCoin.SetInAnim(false);
        if (!m_bOtameshiPlayOn) Disable(eKELU_TEXT.IST_COIN_FEW, MAKE);
    }

    /// <summary>
    /// The holder's scale of 0.9 also shrinks the distances inside it: an x of -64 ends up 57.6 to
    /// the left of the given place.
    /// </summary>
    void entryFoodon(Vector3 place)
    {
        m_objFoodonState = new SceneObject("FoodonState").Put(Object, place, 0.9f);
        task_CombiPage.EntryFoodonNorma(m_prefab_FoodonIcon, m_prefab_FontText, m_objFoodonState, m_eRecipeNo, VEC_POS_FOODONICON,
            Vector3.One, VEC_OFF_FOODONICON, m_compFontText_Foodon_List);
    }

    void entryViewTime_Rental24()
    {
        m_sprite_Rental24Icon.Put(Object, VEC_POS_RENTAL24_ICON, 0.8f);
        // Hands over the save's getter itself instead of a span read once during the layout.
        var time = task_ViewTime.EntryCallback_TimeSpan(
            m_prefab_ViewTime, Object, keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY_SPAN, VEC_POS_VIEWTIME_RENTAL24, Vector3.One);
        time.m_bDisp_Board = time.m_bDisp_ClockIcon = false;
        (time.m_eViewMode, time.m_eTextColor, time.m_fTextLineSpacing) =
            (task_ViewTime.VIEW_MODE.TYPE02, FONTTEXT_COLOR.RED_WHITE, 0.6f);
    }

    SceneObject entryTrophy() => m_spTrophyIcon.Put(Object, VEC_POS_TROPHY_ICON);
}
