using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluGameInfo;

namespace Kelu.Game;

// Trials ("otameshi") of locked recipes: their board, and the adverts that pay towards them.
public sealed partial class Menu_Combi
{
    public SceneObject m_prefabOtameshiBoard = null!;

    /// <summary>By the kind of advert; a kind may have no button.</summary>
    public task_SpriteButton?[] m_compSpButtonOtameshi_Array = [];

    public SceneObject m_objOtameshi_Oya = null!;
    public SceneObject? m_prefabDispTips, m_prefab_GetPresent, m_prefab_FoodnGetAnim;
    public Sprite m_sprite_Present = null!, m_spriteCoin = null!, m_sprite_FoodonIcon = null!;

    task_SpriteButton? m_compSpButtonOtameshi_Select, m_compSpButton_DispKoukokuTips;

    /// <summary>The kind of advert that is on offer today.</summary>
    eOTAMESHI_KOUKOKU m_eOtameshiKokuchiBtn;

    /// <summary>What was promised for an advert on an earlier day.</summary>
    KELU_TICKET_ITEM m_eTicketItem;

    bool m_bOtameshi_DefPackAll, m_bOtameshi_RetRecipe, m_bStartOtameshiRecipe_MenuTop, m_bOtameshiStart_Mess;

    bool HasTrialStarted => m_bStartOtameshiRecipe_MenuTop || CHK_MM_START_OTAMESHI();

    bool IsTrialBoardDue => HasTrialStarted || CHK_MM_START_OTAMESHIBOARD();

    void NoteTrialState()
    {
        m_bOtameshi_DefPackAll = GameSecret.Is_PackOpen_Def();
        m_bOtameshi_RetRecipe = CHK_OTAMESHI_RECIPE() && m_bRetRecipeGame;
        CLR_OTAMESHI_RECIPE();
        CLR_FBRENTAL_PLAY();
        m_bStartOtameshiRecipe_MenuTop = CHK_MM_START_OTAMESHI();
    }

    void initOtameshi()
    {
        if (!CHK_MM_MODE_OTAMESHI()) return;
        m_eOtameshiKokuchiBtn = IsOtameshi_Koukoku(m_bRetRecipeGame);
        bool isOccasion = m_bRetRecipeGame ? !m_bOtameshi_RetRecipe && !m_bStartOtameshiRecipe_MenuTop
            : CHK_MM_APL_START_KOUKOKU();
        if (isOccasion && m_eOtameshiKokuchiBtn != eOTAMESHI_KOUKOKU.NONE && ChkSaveOtameshi_AdPopupCnt())
        {
            SET_MM_START_OTAMESHIBOARD();
            AddSaveOtameshi_AdPopupCnt();
        }
        CLR_MM_APL_START_KOUKOKU();
    }

    void setOtameshi()
    {
        if (!CHK_MM_MODE_OTAMESHI()) return;
        m_compSpButtonOtameshi_Select = m_compSpButtonOtameshi_Array.ElementAtOrDefault((int)m_eOtameshiKokuchiBtn);
        if (m_compSpButtonOtameshi_Select != null && m_compSpButton_DispKoukokuTips == null)
        {
            m_compSpButton_DispKoukokuTips =
                func_Button_tips_00.entryKoukokuTipsButton(func_Button_tips_00.Template, m_objOtameshi_Oya);
            m_compSpButton_DispKoukokuTips.Object.Active = true;
        }
        setButtonAnimIn_Otameshi();
    }

    void setButtonAnimIn_Otameshi()
    {
        if (m_compSpButtonOtameshi_Select == null) return;
        m_compSpButtonOtameshi_Select.SetButtonAnimIn();
        m_compSpButton_DispKoukokuTips?.SetButtonAnimIn();
    }

    bool isButtonAnimEnd_Otameshi() => m_compSpButtonOtameshi_Select?.IsButtonAnimEnd() != false;

    keluOtameshiBoard OpenTrialBoard(bool byAdvertButton)
    {
        var board = HasTrialStarted
            ? keluOtameshiBoard.EntryOtameshiStartKokuchi(m_prefabOtameshiBoard, m_eOtameshiKokuchiBtn)
            : keluOtameshiBoard.Entry(m_prefabOtameshiBoard, m_eOtameshiKokuchiBtn);
        if (!HasTrialStarted && _pressed != BUTTON_NO_DEF.OTAMESHI_COIN) board.SetKoukouSelectOpen();
        board.SetLoadObject_StatusCard(m_clsLoadObject_StatusCard_CoinGet, m_clsLoadObject_StatusCard_CardIcon);
        board.SetBlackBoard(m_prefab_BlackBoard);
        if (byAdvertButton) board.SetRecipeMenu_KoukokuButtonOn();
        return board;
    }

    IEnumerator<Wait> ShowTrialBoard(bool byAdvertButton)
    {
        bool byPlayer = byAdvertButton || _pressed == BUTTON_NO_DEF.OTAMESHI_COIN;
        m_compSpButton_DispKoukokuTips?.SetButtonAnimOut();
        var board = OpenTrialBoard(byAdvertButton);
        while (!board.IsProcEnd() || !isButtonAnimEnd_Otameshi())
        {
            if (board.IsAdKoukou()) m_compSpButtonOtameshi_Select?.SetButtonAnimOut();
            yield return Wait.Frame;
        }
        // Not behind the board: the new book would take the back key from it.
        if (board.IsOtameshiKoukokuStart() && !m_bStartOtameshiRecipe_MenuTop) setCB_ResterRecipeMenu();
        SetCoinDisp();
        if (board.IsAdKoukou()) (m_eOtameshiKokuchiBtn, m_compSpButtonOtameshi_Select) = (eOTAMESHI_KOUKOKU.NONE, null);
        setButtonAnimIn_Otameshi();
        m_bOtameshiStart_Mess |= board.IsOtameshiKoukokuStart();
        board.Release();
        if (byPlayer && CoinButton != null)
        {
            CoinButton.SetButtonAnimActionStop();
            CLR_MM_FIRSTAGE();
        }
        yield return Wait.Until(() => m_compFunc_RestartRecipeMenu?.IsDone != false && isButtonAnimEnd_Otameshi());
        LeaveTrialBoard();
    }

    void LeaveTrialBoard()
    {
        bool wasNotice = IsTrialBoardDue;
        (m_bStartOtameshiRecipe_MenuTop, _pressed) = (false, BUTTON_NO_DEF.MAX);
        CLR_MM_START_OTAMESHI();
        CLR_MM_START_OTAMESHIBOARD();
        if (wasNotice) Go(Step.Notices);
        else BackToIdle();
    }

    IEnumerator<Wait> ShowAdvertTips()
    {
        var tips = task_DispTips.SetInit_PopUp(m_prefabDispTips!, Object, Vector3.Zero, task_DispTips.TIPS_TYPE.TIPS_KOUKOKU,
            m_prefab_BlackBoard);
        yield return Wait.Until(tips.CheckEnd);
        tips.Release();
        BackToIdle();
    }

    IEnumerator<Wait> PresentAdvertReward()
    {
        bool isTicket = m_eTicketItem == KELU_TICKET_ITEM.TICKET;
        var board = keluDialog.EntryTicketAfterBoard(m_prefabDialog, Object, m_sprite_Present, m_sprite_Ticket, m_spriteCoin,
            m_sprite_FoodonIcon);
        yield return Wait.Until(() => board.IsEnd() && !qzInput.IsTpDatJust());
        var present = isTicket
            ? task_GetPresent.EntryTicket(m_prefab_GetPresent!, board.Object)
            : task_GetPresent.EntryCoin(m_prefab_GetPresent!, Object, m_eTicketItem);
        yield return Wait.Until(() => present.IsOutStart() || present.IsEnd());
        var closing = board.Dismiss();
        yield return Wait.Until(present.IsEnd);
        present.Release();
        yield return closing;
        var items = task_FoodonGetAnim.SetInit(keluFoodon.eFOODON_GET_MODE.AD, m_prefab_FoodnGetAnim!, Object, Vector3.Zero);
        yield return Wait.Until(items.CheckEnd);
        items.Release();

        SetSave_OtameshiTicket();
        if (isTicket) AddSave_OtameshiTicketCnt();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_TICKET, KELU_GAI_ACTION.eACTION_COMPLETE,
            isTicket ? KELU_GAI_LABEL.eLABEL_TICKET : KELU_GAI_LABEL.eLABEL_COIN);
        if (isTicket) yield return setCB_ResterRecipeMenu();
        m_eTicketItem = KELU_TICKET_ITEM.NONE;
        SetCoinDisp();
        Go(Step.Notices);
    }
}
