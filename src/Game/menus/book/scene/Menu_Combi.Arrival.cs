/*
 * Gathers what the player is to find on entering the menu, and keeps the curtain closed until the
 * files for it are loaded. OnCreated takes the rewards of a quest or, failing these, begins a new
 * day with its coins, stamp and promised present; it also starts the loads. OnStarted then notes
 * where the player comes from and prepares the buttons. WaitForPresents looks at both file arrays
 * and goes on to the entry pop-ups or to the load error. The order counts, since several marks are
 * read here and then cleared.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;
using Seal = Kelu.Game.SECRET_ITEM_TYPE_SEAL_DEF;
using Tool = Kelu.Game.eTOOL_CHG_COLOR_DEF;

namespace Kelu.Game;

// What the scene finds when it is entered: where the player comes from, a new day, presents to hand over.
public sealed partial class Menu_Combi
{
    COMBI_DATA m_clsCombiData = null!;
    Sprite[] m_sprReciprIcon_Array = [];
    SceneObject m_prefab_BlackBoard = null!, m_prefab_CircleKira = null!, m_prefab_AreaKira = null!;
    keluControl? m_compKeluControl;
    /// <summary>
    /// MAX stands for no result, and stays unless the player comes from a finished recipe.
    /// </summary>
    RECIPE_RANK_DEF m_eRecipeResult = RECIPE_RANK_DEF.MAX;

    /// <summary>The player comes from a finished recipe; from the dojo.</summary>
    bool m_bRetRecipeGame, m_bRetDoujyouGame;

    bool m_bNextDay, m_bLoginBonusOn;
    RECIPE_NO_DEF m_eRecipe_LoginBonus_Get;
    /// <summary>
    /// A null entry means that there is no bonus picture to wait for; LoginBonus_Main.Load is
    /// handed the array to fill it.
    /// </summary>
    readonly QZ_FILE_SERVER_DATA?[] m_file_LoginBonus = [null];
    /// <summary>
    /// Null if no quest has a present to load, which WaitForPresents counts as success.
    /// </summary>
    QZ_FILE_SERVER_DATA?[]? m_file_QuestPresent;
    int m_iQuestPresentCol;

    /// <summary>The present comes from the extra quests.</summary>
    bool m_bQuestEx;

    /// <summary>The day's coins for a poor player, until the book has shown them.</summary>
    public PaidCoins? DailyCoins { get; set; }

    /// <summary>A new quest is offered on the first visit of a day, or later if the game ended before that.</summary>
    public bool MayOfferQuest { get; private set; }

    /// <summary>The stamps on the card before today's.</summary>
    public int EarlierStamps { get; private set; }

    public keluControl? GetKeluControl() => m_compKeluControl;

    public COMBI_DATA GetCombiData() => m_clsCombiData;

    public QZ_FILE_SERVER_DATA?[]? GetQuestFileData() => m_file_QuestPresent;

    public int GetQuestFileData_Col() => m_iQuestPresentCol;

    public SceneObject GetEffect_CircleKira() => m_prefab_CircleKira;

    public SceneObject GetEffect_AreaKira() => m_prefab_AreaKira;

    protected override void OnCreated()
    {
        qzGesture.EntryGesture();
        qzGesture.SetDragDetector(true);
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        m_clsCombiData = Menu_RecipeFood_Combi.Make_CombiTable() ?? new();
        m_sprReciprIcon_Array = keluFunc_Menu.ReadKelu_RecipeIconAll();
        // Must come before JudgeExtraQuests, which clears the stored result.
        if (CHK_MM_CLEAR_RECIPEGAME()) m_eRecipeResult = GET_NEW_PLAY_RECIPE_RESULT();

        // A finished recipe has been judged on its way here, by the screen of achievements.
        if (GET_MENU_MODE_CALLME() is MENUCHOICE_MODE.DIARY or MENUCHOICE_MODE.GOCHISOU_MODE) JudgeExtraQuests();
        // A paid quest goes first: IsNextDay is then not even asked, and the new day does not
        // begin on this visit.
        if (!TakeQuestRewards() && LoginBonus_Main.IsNextDay()) BeginNewDay();
        // Has to follow BeginNewDay, which sets m_bNextDay.
        MayOfferQuest = m_bNextDay || Quest_Main.IsOfferMissing;
        m_eTicketItem = keluGameInfo.GetOtameshiTicket_AfterItem();
        // While presents wait for the next day nothing is loaded here; DeliverPromisedPresent
        // loads them when that day begins.
        if (!IS_SAVE_QUEST_AFTER_MODE()) LoadPresent(Quest_Main.LoadPresent, Quest_Main_Ex.LoadPresent);
        ExpireRentals();
        m_prefab_BlackBoard = keluFunc_Menu.ReadKelu_WhiteBoard();
        m_prefab_CircleKira = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira)!;
        m_prefab_AreaKira = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira)!;
        LoadStatusCard();
    }

    protected override void OnStarted()
    {
        MeetKelu();
        // The flag is copied before the next line clears it, so a later entry does not take the
        // same recipe for a new one.
        m_bRetRecipeGame = CHK_MM_CLEAR_RECIPEGAME();
        CLR_MM_CLEAR_RECIPEGAME();
        NoteDojoAndRentalNews();
        NoteTrialState();
        m_bItemGift_New = CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() && !IS_SAVE_ITEM_GIFT_OPEN();
        m_bItemGift_Start = CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() && CHECK_SAVE_ITEM_GIFT_CAMPAIGN() > 0;
        m_bStoreReview = task_PopUpMain_StoreReview.IsDue;
        SoundManager.playBGM(BGM.TITLE);
        PrepareButtons();
        ShowQuestStatus();
        qzGCConnectCheck.Init(Object, qzGCConnectCheck.Template);
        keluKitchen.SetActive_Table(false);
        keluGameInfo.CLR_MG_RANK_VERYEASY();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_RECIPEMENU);
    }

    /// <summary>
    /// Wipes the record of the last recipe played before it settles the extra quests, so whoever
    /// needs that record must read it earlier.
    /// </summary>
    static void JudgeExtraQuests()
    {
        CLR_NEW_PLAY_RECIPENO_MAIN();
        CLR_NEW_PLAY_RECIPENO_SUB();
        CLR_NEW_PLAY_RECIPE_RESULT();
        Quest_Main_Ex.SetQuestClear();
    }

    /// <summary>Marks what a quest has just paid, unless presents wait for the next day; false if it paid nothing.</summary>
    static bool TakeQuestRewards()
    {
        var (recipe, tool, seal) = (GET_NEW_QUEST_RECIPENO(), GET_NEW_QUEST_TOOLTYPE(), GET_NEW_QUEST_SEAL_EX());
        // Each kind has its own mark for nothing: NONE for a recipe, MAX for a tool or a seal.
        if (recipe == RECIPE_NO_DEF.NONE && tool == Tool.MAX && seal == Seal.MAX) return false;
        if (recipe != RECIPE_NO_DEF.NONE && tool != Tool.MAX)
            qzDebug.Warning($"Menu_Combi: a quest paid both {recipe} and {tool}");
        // True without any mark: the quest did pay, but its present is to appear on the next day.
        // OnCreated therefore does not begin a new day either.
        if (IS_SAVE_QUEST_AFTER_MODE()) return true;
        // One thing is marked, in the order recipe, tool, seal; if a recipe and a tool were both
        // paid, the tool gets no mark.
        if (recipe != RECIPE_NO_DEF.NONE) SET_MM_NEW_HAKKEN(recipe);
        else if (tool != Tool.MAX) SET_MM_NEW_TOOL(tool);
        else SET_MM_NEW_SEAL(seal);
        return true;
    }

    static void ExpireRentals()
    {
        // Called for what it does, as its answer is not used.
        task_FBFriendRental.IsDateTime();
        keluSaveServer_Rental24.CheckRental24_Play();
        // Only whether a next date exists matters here, so the date is dropped; without one the
        // stock is cleared.
        if (!GET_RECIPE_RENTAL24_DATETIME_NEXT(out _)) CLR_RECIPE_RENTAL24_STOCK();
    }

    /// <summary>
    /// Records all that the day brings together with the day, so that the game may end before the book has shown it.
    /// </summary>
    void BeginNewDay()
    {
        m_bNextDay = true;
        if (DailyPresent_Main.IsCoinGet())
            DailyCoins = task_DispCoin.Pay(eKELUCOIN.COIN_DAYRY_GIFTS, task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_DAYRY_GIFTS));
        var prize = LoginBonus_Main.IsGetLoginStamp();
        // With NONE there is no stamp today, so nothing is loaded or recorded, and EarlierStamps
        // stays 0.
        if (prize != RECIPE_NO_DEF.NONE)
        {
            m_bLoginBonusOn = true;
            LoginBonus_Main.Load(prize, m_file_LoginBonus);
            // The prize is loaded on each day with a stamp, but it is opened and announced as
            // received only when the card is complete. This is asked before RecordStamps writes
            // today's stamp.
            if (LoginBonus_Main.IsCompleteReach())
            {
                m_eRecipe_LoginBonus_Get = prize;
                GameSecret.Set_LoginBonus_RecipeOpen(prize);
            }
            EarlierStamps = LoginBonus_Main.RecordStamps();
        }
        if (IS_SAVE_QUEST_AFTER_MODE()) DeliverPromisedPresent();
    }

    /// <summary>
    /// Hands over a single present, looked for in the order recipe, tool, seal. If none was
    /// promised it returns early, with nothing cleared and nothing loaded.
    /// </summary>
    void DeliverPromisedPresent()
    {
        var (recipe, tool, seal) =
            (GET_SAVE_QUEST_AFTER_PRESENT_RECIPE(), GET_SAVE_QUEST_AFTER_PRESENT_TOOL(), GET_SAVE_QUEST_AFTER_PRESENT_SEAL());
        if (recipe != RECIPE_NO_DEF.NONE) DeliverRecipe(recipe);
        else if (tool != Tool.MAX) DeliverTool(tool);
        else if (seal != Seal.MAX) DeliverSeal(seal);
        else return;
        // Clearing all three keeps the same present from being handed over again on the next new
        // day.
        CLR_SAVE_QUEST_AFTER_PRESENT_RECIPE();
        CLR_SAVE_QUEST_AFTER_PRESENT_TOOL();
        CLR_SAVE_QUEST_AFTER_PRESENT_SEAL();
        // Comes after the delivery, which may have put another present in place of the promised
        // one.
        LoadPresent(Quest_Main.LoadPresent_AfterMode, Quest_Main_Ex.LoadPresent_AfterMode);
    }

    // The player may have got a promised thing in another way overnight; then the next of its kind takes its place.
    static void DeliverRecipe(RECIPE_NO_DEF recipe)
    {
        // The pattern both stores the answer and tests it. If no further recipe is left, the
        // promised one is kept although the player has it already.
        if (keluGameInfo.IsRecipeOpenCntlEx(recipe) && GameSecret.Get_Quest_RecipeOpen() is var next and not RECIPE_NO_DEF.NONE)
            recipe = next;
        SET_MM_NEW_HAKKEN(recipe);
        GameSecret.Set_Quest_RecipeOpen(recipe);
    }

    static void DeliverSeal(Seal seal)
    {
        // As with recipes, the promised seal stays when GetSecret_SealAfter has no other to give.
        if (GameSecret_Item.IsSecret(SECRET_ITEM_CATEGORY.SEAL, (int)seal, 0)
            && GameSecret_Item.GetSecret_SealAfter() is var next and not Seal.MAX)
            seal = next;
        SET_MM_NEW_SEAL(seal);
        GameSecret_Item.SetSecret_SealAfter(seal);
    }

    void DeliverTool(Tool tool)
    {
        // The colour is read first because the test below asks about this tool in this colour. It
        // is kept in the field for GetQuestFileData_Col.
        m_iQuestPresentCol = GET_SAVE_QUEST_AFTER_PRESENT_TOOLCOL();
        // A replacement needs both another tool and a colour for it. If either is missing, tool
        // and colour stay as promised; they change together, so a new tool never keeps the old
        // colour.
        if (GameSecret_Item.IsSecret(SECRET_ITEM_CATEGORY.TOOL, (int)tool, m_iQuestPresentCol)
            && Quest_Main.SearchTool() is var next and not Tool.MAX
            && GameSecret_Item.GetItem_ToolColorMax(next) is var color and not GameSecret_Item.SECRET_ITEM_END)
            (tool, m_iQuestPresentCol) = (next, color);
        SET_MM_NEW_TOOL(tool);
        GameSecret_Item.SetItem_ToolColor(tool);
    }

    /// <summary>
    /// Asks the extra quests only if the main ones have no present. m_bQuestEx is also true when
    /// neither has one, so it means something only while m_file_QuestPresent is not null.
    /// </summary>
    void LoadPresent(Func<QZ_FILE_SERVER_DATA?[]?> ofMainQuests, Func<QZ_FILE_SERVER_DATA?[]?> ofExtraQuests)
    {
        m_file_QuestPresent = ofMainQuests();
        m_bQuestEx = m_file_QuestPresent == null;
        m_file_QuestPresent ??= ofExtraQuests();
    }

    /// <summary>
    /// Meant to be called again until it changes the step: while a file is still loading and none
    /// has failed, it does nothing and the curtain stays closed.
    /// </summary>
    void WaitForPresents()
    {
        bool isDish = !m_bQuestEx && GET_NEW_QUEST_RECIPENO() != RECIPE_NO_DEF.NONE;
        // No file to wait for counts as success, so a visit without bonus and present passes at
        // the first call.
        var bonus = m_file_LoginBonus[0] == null ? QZ_FILEIO_SERVER_STATE.SUCCESS
            : Menu_RecipeFood.IsLoad_RecipeFood(m_file_LoginBonus);
        // A dish is a recipe picture and has its own loading check; tools, seals and presents of
        // the extra quests use the general one.
        var present = m_file_QuestPresent == null ? QZ_FILEIO_SERVER_STATE.SUCCESS
            : isDish ? Menu_RecipeFood.IsLoad_RecipeFood(m_file_QuestPresent)
                : qzFileIO_Server.IsFileIOServer_End(m_file_QuestPresent);
        // One failure is enough, even while the other file is still on its way.
        if (bonus == QZ_FILEIO_SERVER_STATE.ERROR || present == QZ_FILEIO_SERVER_STATE.ERROR)
        {
            // The error board would otherwise wait behind the closed curtain.
            SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
            Run(Step.LoadError, RecoverFromLoadError(ofAction: false));
        }
        else if (bonus == QZ_FILEIO_SERVER_STATE.SUCCESS && present == QZ_FILEIO_SERVER_STATE.SUCCESS)
        {
            SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
            Run(Step.EntryPopUps, ShowEntryPopUps());
        }
    }
}
