using static Kelu.Game._MenuSystem;
using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Game;

/// <summary>
/// The item store, where coins buy things to wear, games and pictures. The player looks through the shelves by their tabs; what
/// comes in colours is bought one colour at a time. Whoever comes from a screen that uses such goods sees only these.
/// </summary>
public sealed partial class MENU_ItemStore : Component
{
    public const string SceneName = "Menu_ItemStore";

    enum View { Categories, Shelf, Colors }

    /// <summary>The page number with which the challenge screen finds its game.</summary>
    const int ChallengePage = 5;

    static readonly Vector3 POP_UP_BASE_POS = new(0, 0, -10), POS_PURSE = new(192, -54, -10), TANA_POS = new(0, -78, 100);

    public qzMenu_Root m_compMenuRoot = null!;
    public SceneObject p_Ancer_TopLeft = null!;

    View _view;
    int s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo, s_NowColorNo;
    MENUCHOICE_MODE s_OnlyMenu;
    bool _isLeaving;

    /// <summary>Where the last purchase lay.</summary>
    (int Category, int Tab, int Place)? _bought;

    task_ItemStore_Shelfboard _board = null!;
    task_HaveCoinBoard? _purse;

    ITEM_STORE_ONE_KIND_TBL Selected => RowOf(s_NowSelectNo);

    protected override void OnStarted()
    {
        FindShelf();
        PLS_MM_ITEM_STORE_COME_NUM();
        keluKitchen.SetActive_Table(false);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_ITEMSTORE);
        BuildBoard();
        SetUpGifts();
        SetTouch(false);
        StartRoutine(Visit());
    }

    protected override void OnUpdate()
    {
        _purse?.SetCoinDisp();
        _campaign?.Active = task_PopUpCom.CheckEnd(_name);
    }

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        _title = task_TitleTag.SetInit(task_TitleTag.Template, Object, MENUCHOICE_MODE.ITEM_STORE);
        bool isFirstVisit = keluSaveData.GET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO() == BUY_GROUP_FIRST_PLAY_NO;
        if (isFirstVisit || HasNewsOfDraw) yield return Wait.Until(() => _title == null);
        if (isFirstVisit) yield return Wait.For(StartRoutine(Explain()));
        _purse = task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, p_Ancer_TopLeft);
        _purse.SetPos(POS_PURSE.X, POS_PURSE.Y, POS_PURSE.Z);
        yield return Wait.For(StartRoutine(DrawGifts()));
        if (!isFirstVisit) yield return Wait.For(StartRoutine(OfferAdvert(isAsked: false)));
        yield return Wait.For(StartRoutine(AnnounceCampaign()));
        if (_title == null) TitleHasGone();
        else _title.SetCallBack(TitleHasGone);

        m_compMenuRoot.Set_ButtonAnimIn();
        while (!_isLeaving) yield return this.Answer(React, SetTouch);
    }

    void TitleHasGone()
    {
        _title = null;
        ShowCampaign();
        ShowName();
    }

    IEnumerator<Wait> Explain()
    {
        keluSaveData.SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(BUY_GROUP_ALL_OPEN_NO);
        var explanation = task_PopUp_FirstInfo_Base.Entry(task_PopUp_FirstInfo_Base.Template, Object, eKELU_TEXT.TMN_ITEM_STORE,
            eKELU_TEXT.IST_EXP_00, POP_UP_BASE_POS);
        explanation.Pictures = [Pictures.Shadowed("t_shirt", 110), Symbols.Coin(92), Pictures.Shadowed("circus_tent", 110)];
        yield return Wait.Until(explanation.isEnd);
        explanation.Release();
    }

    /// <summary>What the player's last touch leads to; null while there was none.</summary>
    IEnumerator<Wait>? React()
    {
        if (m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) return Leave(MENUCHOICE_MODE.NONE);
        if (TakePushedTab() || _close?.IsButtonTouch() == true) return OpenShelf();
        if (_advert?.IsButtonTouch() == true) return OfferAdvert(isAsked: true);
        if (_advertTips?.IsButtonTouch() == true) return ShowAdvertTips();
        if (_gifts.FindIndex(static gift => gift.IsButtonTouch() || gift.IsButtonTouchError()) is >= 0 and var slot)
            return ShowGift(slot);

        if (_wares.FindIndex(static ware => ware.Button.IsButtonTouchError()) is >= 0 and var refused)
        {
            if (_view == View.Shelf && Announce(RowOf(refused)) is { } notice) return notice;
            task_QuestionTouchAnim.SetInit(_wares[refused].Button.Content);
        }

        int touched = _wares.FindIndex(static ware => ware.Button.IsButtonTouch());
        if (touched < 0) return null;
        switch (_view)
        {
            case View.Categories:
                (s_NowGlobalCategoryNum, s_NowTabNo) = (touched, 0);
                return OpenShelf();
            case View.Colors:
                s_NowColorNo = touched;
                return Buy();
            default:
                (s_NowSelectNo, s_NowColorNo) = (touched, 0);
                return Selected.CheckColorExist() ? ShowColors() : Buy();
        }
    }

    /// <summary>Says when a game comes that isn't on sale yet; null for anything else.</summary>
    IEnumerator<Wait>? Announce(ITEM_STORE_ONE_KIND_TBL row) =>
        !CheckOpenBuyTiming_Challenge(row) && keluChallenge_Tbl.WeekOf(row.SubTypeNo) is var week
            && PopUp_EventStartTimeKokuchi.IsDue(week)
            ? PopUp_EventStartTimeKokuchi.Show(Object, POP_UP_BASE_POS, StorePictures.Of(row), week)
            : null;

    /// <summary>Opens on the shelf that the player was sent to, or was at before.</summary>
    void FindShelf()
    {
        GET_ITEM_STORE_LAST_SELECT_DATA(out int category, out int tab, out int selected);
        CLR_ITEM_STORE_LAST_SELECT_DATA();
        if (CHK_COME_ITEM_STORE() && category >= 0)
        {
            (s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo) = (category, tab, selected);
            if (selected >= 0 && Selected.CheckColorExist() && !CheckItemHaveAll(Selected)) _view = View.Colors;
            else _view = View.Shelf;
            return;
        }

        SET_FIRST_ITEM_STORE_CALL_MENU(GET_MENU_MODE_CALLME());
        SET_COME_ITEM_STORE(true);
        (s_OnlyMenu, var goods) = GET_MENU_MODE_CALLME() switch
        {
            MENUCHOICE_MODE.CHALLENGE or MENUCHOICE_MODE.GAME_HOUSE => (MENUCHOICE_MODE.CHALLENGE, STORE_TBL_ENUM.CHALLENGE),
            MENUCHOICE_MODE.TOOL_COLOR_CHANGE => (MENUCHOICE_MODE.TOOL_COLOR_CHANGE, STORE_TBL_ENUM.KELUISHOU_ACCEHEAD),
            MENUCHOICE_MODE.PICS_PUZZLE => (MENUCHOICE_MODE.PICS_PUZZLE, STORE_TBL_ENUM.EAWASE),
            _ => default,
        };
        if (s_OnlyMenu == MENUCHOICE_MODE.NONE) return;
        _view = View.Shelf;
        if (s_OnlyMenu == MENUCHOICE_MODE.CHALLENGE && category >= 0) (s_NowGlobalCategoryNum, s_NowTabNo) = (category, tab);
        else GetTabFirstNo(goods, out s_NowGlobalCategoryNum, out s_NowTabNo);
    }

    void SetTouch(bool on)
    {
        _wares.ForEach(ware => ware.Button.SetButtonTouchOn(on));
        _gifts.ForEach(gift => gift.SetButtonTouchOn(on));
        m_compMenuRoot.SetButtonTouch(on);
        _close?.SetButtonTouchOn(on);
        SetAdvertTouch(on);
        if (on) _board.SetButtonOn();
        else _board.SetButtonOff();
    }

    /// <param name="useScene">Where what was bought is used; none to go back to where the player came from.</param>
    IEnumerator<Wait> Leave(MENUCHOICE_MODE useScene)
    {
        _isLeaving = true;
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        var next = useScene;
        if (useScene != MENUCHOICE_MODE.NONE)
            SET_ITEM_STORE_LAST_SELECT_DATA(s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo);
        else
        {
            SET_COME_ITEM_STORE(false);
            next = GET_FIRST_ITEM_STORE_CALL_MENU() is var caller and not MENUCHOICE_MODE.NONE ? caller : MENUCHOICE_MODE.MAIN;
        }
        if (_bought is var (category, tab, place)) OpenOn(category, tab, place, next);
        SetMenuChoiceMode(MENUCHOICE_MODE.ITEM_STORE, next);
    }

    /// <summary>Lets the screen where it is used open with what was bought, also for who came from there.</summary>
    static void OpenOn(int category, int tab, int place, MENUCHOICE_MODE screen)
    {
        var row = GetStoreKindTblData(category, tab, place);
        if (GetItemUseScene(row) != screen) return;
        if (row.CategoryNoTblNo == STORE_TBL_ENUM.CHALLENGE)
        {
            SET_MENU_PAGE_NO_EX(ChallengePage, row.SubTypeNo);
            SET_DEF_OPEN_CHALLENGE_SELECT_KIND(CHALLENGE_SELECT_KIND.NONE);
        }
        if (GetPosNoTbl(category, tab) is not { } path) return;
        CLR_SELET_TOOL_COLOR_SELICT_KIND_LIST();
        foreach (int icon in path) ADD_SELET_TOOL_COLOR_SELICT_KIND_NO(icon);
        if (row.CheckColorExist()) ADD_SELET_TOOL_COLOR_SELICT_KIND_NO(GetPosStartKindNo(category, tab) + place);
    }

    ITEM_STORE_ONE_KIND_TBL RowOf(int place) => GetStoreKindTblData(s_NowGlobalCategoryNum, s_NowTabNo, place);
}
