using static Kelu.Game.eCM_TYPE;
using Choice = Kelu.Game.MENUCHOICE_MODE;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// Where the book opens.
public sealed partial class task_CombiMenu
{
    public static readonly Vector3 RECIPEBOOK_POS = new(-176, -33, 100), RECIPEBOOK_SCA = new(0.94f, 0.94f, 1);
    public static readonly Vector3 RECIPEBOOK_POS_IPHONEX = new(-176, -28, 100), RECIPEBOOK_SCA_IPHONEX = new(0.9f, 0.9f, 1);
    public const float RECIPEBOOK_WIDTH = 512;

    const int NoPage = -1;

    public eCM_TYPE m_eCombieMode = PAGE00;
    public int m_iPage;

    /// <summary>The chosen recipes. While the side recipes are listed, only the main one is set.</summary>
    public Recipe m_eRecipeNo_Main, m_eRecipeNo_Sub;

    /// <summary>The pages of the two lists to which the book goes back.</summary>
    int m_iPage_Main, m_iPage_Sub = NoPage;

    /// <summary>The recipe that was chosen last and greets the player with a pop.</summary>
    Recipe m_eRecipeNo_Effect;

    Recipe m_eNewRecipe, m_eRecipe_LoginBonus_Get;
    eTOOL_CHG_COLOR_DEF m_eNewTool = eTOOL_CHG_COLOR_DEF.MAX;
    QZ_FILE_SERVER_DATA?[] m_file_LoginBonus = [];
    bool m_bNextDay, m_bLoginBonusOn, m_bSkip_RetRecipePage, m_bChgRentl24;

    /// <summary>The book goes back to where the player left it, which the next three fields tell.</summary>
    bool m_bNoPageChg;

    eCM_TYPE m_eCMType_SubMenuMain;
    Recipe m_eRecipeNo_SubMenuMain, m_eRecipeNo_SubMenuSub;
    float m_fBookOutX;

    public static task_CombiMenu EntryRecipeBook(
        SceneObject objPrefab, Sprite[] sprReciprIcon_Array, SceneObject objOya, qzMenu_Root compMenuRoot,
        Menu_Combi compMenuCombi, RecipeBookOpening opening)
    {
        var book = objPrefab.Copy(objOya).Get<task_CombiMenu>()!;
        book.PlaceOffScreen();
        (book.m_sprReciprIcon_Array, book.m_compMenuRoot, book.m_compMenuCombi) =
            (sprReciprIcon_Array, compMenuRoot, compMenuCombi);
        (book.m_bNextDay, book.m_bSkip_RetRecipePage, book.m_bChgRentl24) =
            (opening.IsNextDay, opening.SkipsRentalPage, opening.IsAfterRental);
        (book.m_eCMType_SubMenuMain, book.m_eRecipeNo_SubMenuMain, book.m_eRecipeNo_SubMenuSub) =
            (opening.Mode, opening.Main, opening.Side);
        book.TurnToMainPage(opening.MainPage);

        bool isFound = opening.Found != Recipe.NONE;
        bool presentsComeNextDay = keluSaveData.IS_SAVE_QUEST_AFTER_MODE();
        book.m_eNewRecipe = opening.Found;
        if (isFound ? presentsComeNextDay : opening.HasLoginBonus)
            (book.m_bLoginBonusOn, book.m_eRecipe_LoginBonus_Get, book.m_file_LoginBonus) =
                (opening.HasLoginBonus, opening.LoginBonus, opening.LoginBonusIcons);
        if (!isFound && (!opening.HasLoginBonus || presentsComeNextDay)) book.m_eNewTool = opening.NewTool;
        if (!isFound && !opening.HasLoginBonus && (!opening.IsAfterRecipe || opening.IsAfterDojo || opening.HasDojoOpened)
            && IsStillOnOffer(opening.Main) && (opening.IsAfterDojo || CameBackFromAnAction()))
            book.TurnToStoredPlace(opening.SidePage);
        return book;
    }

    public static bool setOpenPackPage(task_CombiMenu comp, GAME_SECRET_PACK ePackNo) =>
        setOpenPage(comp, GameSecret.Get_SecretTbl_Entry(ePackNo, 0));

    public static bool setOpenRecipePage(task_CombiMenu comp, Recipe eRecipeNo) =>
        setOpenPage(comp, GameSecret.Get_Secret(eRecipeNo));

    public static bool setOpenPage(task_CombiMenu comp, GAME_SECRET_TBL? clsSecretTbl)
    {
        if (clsSecretTbl == null) return false;
        // The second social recipe is listed behind the first, which pushes all between them one place on.
        int index = clsSecretTbl.m_iReciepIndex, first = SocialIndex(0), second = SocialIndex(1);
        int place = index == second ? first + 1 : index > first && index < second ? index + 1 : index;
        comp.TurnToMainPage((place - 1) / PerPage);
        return true;

        static int SocialIndex(int number) => GameSecret.Get_Secret(GameSecret.Get_FB_RecipeNo_Tbl(number))!.m_iReciepIndex;
    }

    static bool IsStillOnOffer(Recipe recipe) =>
        (!keluGameInfo.IsOtameshiRecipePlay(recipe) || keluGameInfo.IsOtameshi_RecipePlayOn())
        && (!keluFoodon.IsLitleRecipe(recipe) || keluFoodon.IsHave_FoodonNo(recipe));

    static bool CameBackFromAnAction() => _MenuSystem.GET_MENU_MODE_CALLME()
        is Choice.RESULT or Choice.MGSELECT or Choice.JISSEKI or Choice.GOCHISOU_MODE or Choice.DIARY;

    void PlaceOffScreen()
    {
        bool hasNotch = qzSystemPlugins.IsDevice_IphoneX();
        m_fBookOutX = -(Screen.Width + RECIPEBOOK_WIDTH) / 2;
        Object.LocalPosition = (hasNotch ? RECIPEBOOK_POS_IPHONEX : RECIPEBOOK_POS) + new Vector3(m_fBookOutX, 0, 0);
        Object.LocalScale = hasNotch ? RECIPEBOOK_SCA_IPHONEX : RECIPEBOOK_SCA;
    }

    void TurnToMainPage(int page)
    {
        (m_iPage, m_iPage_Main, m_iPage_Sub, m_eCombieMode) = (page, page, NoPage, PAGE00);
        m_eRecipeNo_Main = m_eRecipeNo_Sub = m_eNewRecipe = m_eRecipeNo_Effect = Recipe.NONE;
    }

    void TurnToStoredPlace(int sidePage)
    {
        m_bNoPageChg = true;
        m_eRecipeNo_Effect = m_eCMType_SubMenuMain switch
        {
            PAGE00 or SUBMENU01 => m_eRecipeNo_SubMenuSub,
            SUBMENU00 => m_eRecipeNo_SubMenuMain,
            _ => Recipe.NONE,
        };
        if (m_eCMType_SubMenuMain is not (PAGE01 or SUBMENU01)) return;
        m_iPage = m_iPage_Sub = Math.Max(sidePage, 0);
        (m_eRecipeNo_Main, m_eCombieMode) = (m_eRecipeNo_SubMenuMain, PAGE01);
    }

    void OpenFirstPage()
    {
        if (!m_bOtameshiPlayOn && keluGameInfo.IsOtameshiRecipe(m_eRecipeNo_Effect)) m_eRecipeNo_Effect = Recipe.NONE;
        makeRecipeTable(Recipe.NONE);
        if (m_eRecipeNo_Main != Recipe.NONE) makeRecipeTable(m_eRecipeNo_Main);
        if (m_eNewRecipe == Recipe.NONE && m_bChgRentl24 && !m_bSkip_RetRecipePage && m_eRecipeNew_Rental24 != Recipe.NONE)
        {
            setOpenRecipePage(this, m_eRecipeNew_Rental24);
            makeRecipeTable(Recipe.NONE);
            m_bNoPageChg = false;
        }
        m_iPage = entryPage(Math.Clamp(m_iPage, 0, Math.Max(m_iPageMax - 1, 0)), eCM_PAGE_ANIM_DEF.NONE).GetPage();
    }
}
