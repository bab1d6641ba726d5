using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// The recipe menu: the book, the row of buttons over it and Kelu beside it. It shows what is due on entering, waits for
/// the player to choose an action or a button, and leaves for the scene that it leads to.
/// </summary>
public sealed partial class Menu_Combi : Component
{
    enum Step
    {
        ShowButtons = -2,
        LoadPresents = -1,
        OpenBook = 0,
        CurtainOpening = 1,
        BookOpening = 2,
        Saving = 3,
        Notices = 5,
        Greet = 8,
        ButtonsAppearing = 9,
        Idle = 10,
        Achievements = 30,
        Quests = 40,
        TakeAction = 50,
        LoadError = 70,
        Depart = 80,
        Left = 100,
        TrialBoard = 200,
        EntryPopUps = 250,
        StatusCard = 270,
        AdvertReward = 280,
        AdvertTips = 301,
        IngredientInfo = 400,
        DojoOpened = 410,
        DojoCleared = 420,
        ThanksCoins = 430,
        RentalPageChange = 800,
    }

    sealed class MENU_COMBI_PROC
    {
        public Step m_sProc = Step.ShowButtons;
        public eCOMBI_SELECT_BUTTON m_eNextScene;
        public task_CombiMenu? m_compRecipeBook;

        /// <summary>The pages last seen of the recipes and of the side recipes.</summary>
        public int m_iPage_Kettei00, m_iPage_Kettei01;

        public KeluMessageEx? m_clsKeluMessage;
        public eKELUCOMMENT m_eComment;
    }

    public const string SceneName = "Menu_Combi";

    // The menu system's slots that keep the book's place from scene to scene.
    const int PAGE_NO_00 = 0, PAGE_NO_01 = 1, PAGE_NO_RECIPEMAIN = 2, PAGE_NO_RECIPESUB = 3, PAGE_NO_TYPE = 4;

    public SceneObject m_objRecipeBook = null!;
    public qzMenu_Root m_compMenuRoot = null!;
    public keluMGName m_comp_keluMGName = null!;

    readonly MENU_COMBI_PROC _proc = new();

    /// <summary>Whether the player can choose something.</summary>
    public bool IsIdle => _proc.m_sProc == Step.Idle && Book.IsRecipeBookAnimEnd()
        && Book.GetNextScene() == eCOMBI_SELECT_BUTTON.NONE;

    task_CombiMenu Book => _proc.m_compRecipeBook!;

    protected override void OnDestroyed() => Menu_RecipeFood_Combi.Release_CombiTableFile();

    protected override void OnUpdate()
    {
        switch (_proc.m_sProc)
        {
            case Step.ShowButtons: ShowButtons(); break;
            case Step.LoadPresents: WaitForPresents(); break;
            case Step.OpenBook: OpenBook(); break;
            case Step.CurtainOpening when GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN: AnnounceScene(); break;
            case Step.BookOpening when Book.IsRecipeBookAnimEnd(): SaveOnArrival(); break;
            case Step.Saving: SyncWithServers(); break;
            case Step.Notices: ShowNextNotice(); break;
            case Step.Greet: Greet(); break;
            case Step.ButtonsAppearing when HaveButtonsAppeared(): HandOverToPlayer(); break;
            case Step.Idle: WatchPlayer(); break;
        }
    }

    void Go(Step step) => _proc.m_sProc = step;

    /// <summary>Stays in a step until its sequence moves on from it.</summary>
    void Run(Step step, IEnumerator<Wait> sequence)
    {
        Go(step);
        StartRoutine(sequence);
    }

    void OpenBook()
    {
        SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        entryRecipeBook(bChgRentl24: false);
        Go(Step.CurtainOpening);
    }

    void entryRecipeBook(bool bChgRentl24)
    {
        _proc.m_compRecipeBook = task_CombiMenu.EntryRecipeBook(
            m_objRecipeBook, m_sprReciprIcon_Array, Object, m_compMenuRoot, this, new()
            {
                MainPage = GET_MENU_PAGE_NO_EX(PAGE_NO_00),
                SidePage = GET_MENU_PAGE_NO_EX(PAGE_NO_01),
                Main = (RECIPE_NO_DEF)GET_MENU_PAGE_NO_EX(PAGE_NO_RECIPEMAIN),
                Side = (RECIPE_NO_DEF)GET_MENU_PAGE_NO_EX(PAGE_NO_RECIPESUB),
                Mode = (eCM_TYPE)GET_MENU_PAGE_NO_EX(PAGE_NO_TYPE),
                Found = GET_MM_NEW_HAKKEN(),
                NewTool = GET_MM_NEW_TOOL(),
                IsNextDay = m_bNextDay,
                HasLoginBonus = m_bLoginBonusOn,
                LoginBonus = m_eRecipe_LoginBonus_Get,
                LoginBonusIcons = m_file_LoginBonus,
                IsAfterRecipe = m_bRetRecipeGame,
                IsAfterDojo = m_bRetDoujyouGame,
                HasDojoOpened = m_bDoujyouOpen,
                IsAfterRental = bChgRentl24,
            });
        MENU_SelectToolColor_Tbl.SetCol_Tablet(Book.GetTabletObj());
        Book.SetBlackBoard(m_prefab_BlackBoard);
        Book.SetRecipeName(m_comp_keluMGName);
        if (keluGameInfo.IsOtameshi_RecipePlayOn()) Book.SetOtameshiPlayOn();
        CLR_MM_NEW_TOOL();
        CLR_MM_NEW_HAKKEN();
        (m_bLoginBonusOn, m_eRecipe_LoginBonus_Get) = (false, RECIPE_NO_DEF.NONE);
    }

    void setPageData()
    {
        SET_MENU_PAGE_NO_EX(PAGE_NO_00, _proc.m_iPage_Kettei00);
        SET_MENU_PAGE_NO_EX(PAGE_NO_01, _proc.m_iPage_Kettei01);
        SET_MENU_PAGE_NO_EX(PAGE_NO_RECIPEMAIN, (int)Book.m_eRecipeNo_Main);
        SET_MENU_PAGE_NO_EX(PAGE_NO_RECIPESUB, (int)Book.m_eRecipeNo_Sub);
        SET_MENU_PAGE_NO_EX(PAGE_NO_TYPE, (int)Book.m_eCombieMode);
    }

    void SaveOnArrival()
    {
        Book.SetTouchOn(false);
        m_bNextDay = MayOfferQuest = false;
        keluSaveData.memCardChkWrite();
        if (CHK_MM_SAVE_JISSEKI_ON()) keluSaveData.Save_Jisseki();
        CLR_MM_SAVE_JISSEKI_ON();
        ShowQuestStatus();
        if (!m_bLoadError) initOtameshi();
        m_bLoadError = false;
        Go(Step.Saving);
    }

    void SyncWithServers()
    {
        keluSaveServer.Entry_DontDestroy(Resources.Template(keluSaveServer.TemplatePath)!).Run_SendData();
        if (!keluJSON.IsJSON_Init()) FetchConfiguration();
        Go(Step.Notices);
    }

    static void FetchConfiguration()
    {
        var loader = GET_MM_LOADJSON();
        if (loader != null && !loader.IsLoadEnd()) return;
        bool isLoaded = loader != null && !loader.IsError();
        if (isLoaded) loader!.SetJson();
        CLR_MM_LOADJSON();
        if (!isLoaded) task_LoadJSON.EntryLoadJsonAd_ASync();
    }

    void Greet()
    {
        SetKeluMessage(m_bOtameshiStart_Mess ? eKELUCOMMENT.MESS_KELU_U710 : m_bRetRecipeGame ? eKELUCOMMENT.MESS_KELU_U680
            : Book.m_eCombieMode is eCM_TYPE.SUBMENU00 or eCM_TYPE.SUBMENU01 ? eKELUCOMMENT.MESS_KELU_U690
            : eKELUCOMMENT.MESS_KELU_U010);
        m_bOtameshiStart_Mess = false;
        setOtameshi();
        entryItemStore_Hand();
        Go(Step.ButtonsAppearing);
    }

    void HandOverToPlayer()
    {
        m_eCombieMode = Book.m_eCombieMode;
        // While the book shows side recipes, its page is not one of the main list.
        bool showsPair = m_eCombieMode is eCM_TYPE.PAGE01 or eCM_TYPE.SUBMENU01;
        _proc.m_iPage_Kettei00 = showsPair ? GET_MENU_PAGE_NO_EX(PAGE_NO_00) : Book.m_iPage;
        _proc.m_iPage_Kettei01 = GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.MAIN ? -1 : GET_MENU_PAGE_NO_EX(PAGE_NO_01);
        m_bFirstCombiMess = true;
        BackToIdle();
    }

    void BackToIdle()
    {
        SetButtonTouchOn_ComAll(true);
        _pressed = BUTTON_NO_DEF.MAX;
        Go(Step.Idle);
    }

    void WatchPlayer()
    {
        checkCoinBoard();
        if (Book.m_bRental24_ChgPage) Interrupt(Step.RentalPageChange, ChangeToRentalPage());
        else if (isButtonTouch_Com()) FollowButton();
        else if (IsCoinBoardPressed()) Interrupt(Step.ThanksCoins, ShowThanksCoins());
        else if (m_compSpButton_DispKoukokuTips?.IsButtonTouch() == true) Interrupt(Step.AdvertTips, ShowAdvertTips());
        else if (m_compSpButtonOtameshi_Select?.IsButtonTouch() == true)
            Interrupt(Step.TrialBoard, ShowTrialBoard(byAdvertButton: true));
        else if ((_proc.m_eNextScene = Book.m_eSubMenu_Next) != eCOMBI_SELECT_BUTTON.NONE)
            Interrupt(Step.TakeAction, TakeAction());
        else CommentOnBook();
    }

    /// <summary>Takes the controls from the player for the length of a sequence.</summary>
    void Interrupt(Step step, IEnumerator<Wait> sequence)
    {
        SetButtonTouchOn_ComAll(false);
        SendHintAway();
        Run(step, sequence);
    }
}
