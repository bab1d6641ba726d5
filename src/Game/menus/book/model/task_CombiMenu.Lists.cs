using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// The two lists behind the pages: every slot of the book, and the side recipes that go with the chosen main recipe.
public sealed partial class task_CombiMenu
{
    const int SecretSlot = -1;

    /// <summary>The log-in bonus slots that need no pack to be open.</summary>
    const int FreeBonusSlots = 2;

    public readonly List<COMBI_RECIPELIST_DATA> m_listRecipeNo = [];
    public readonly List<COMBI_RECIPELIST_DATA> m_listRecipeNo_Combie = [];
    public int m_iPageMax;
    public GAME_SECRET_PACK m_bOtameshiRecipeNew_Pack;

    bool m_bOtameshiPlayOn;
    RECIPE_NO_DEF m_eRecipeNew_Rental24;

    static int PerPage => task_CombiPage.RECIPE_ONE_PAGE_MAX;

    public List<COMBI_RECIPELIST_DATA> GetRecipeTabl() => m_listRecipeNo;

    public List<COMBI_RECIPELIST_DATA> GetRecipeTabl_Combie() => m_listRecipeNo_Combie;

    /// <summary>The rows of the list of side recipes, the empty one included.</summary>
    public int GetPage_RecipeMax() => m_listRecipeNo_Combie.Count;

    public void SetOtameshiPlayOn() => m_bOtameshiPlayOn = true;

    /// <summary>Builds the main list or, given a main recipe, the list of its side recipes.</summary>
    public void makeRecipeTable(RECIPE_NO_DEF eRecipeNoCombi)
    {
        var list = eRecipeNoCombi == NONE ? m_listRecipeNo : m_listRecipeNo_Combie;
        list.Clear();
        list.Add(new());
        for (int index = 1; index <= (int)MAX; index++)
        {
            int number = keluGameInfo.searchRecipeOpenFlgNo(index);
            var recipe = (RECIPE_NO_DEF)number;
            if (recipe == NONE || (!_QZ_SYSINC.CHK_FACE_BOOK && GameSecret.Is_FB_Recipe(recipe))) continue;
            var slot = GameSecret.Get_SecretOpenNo(index)!;
            if (eRecipeNoCombi == NONE) AddToMainList(number == SecretSlot ? SecretRow(slot) : RecipeRow(recipe, slot));
            else if (number != SecretSlot && recipe != eRecipeNoCombi && CanBeSideRecipe(recipe))
                list.Add(new(recipe, bRecipeOpen: true, ePackNo: slot.m_ePackNo, iPackIndex: slot.m_sEntryNo));
        }
        m_iPageMax = (list.Count - 1 + PerPage - 1) / PerPage;
    }

    /// <summary>Whether a page holds something that can be cooked now.</summary>
    public bool IsPageEntry(RECIPE_NO_DEF eRecipeMain, int iPage) =>
        (eRecipeMain != NONE ? m_listRecipeNo_Combie : m_listRecipeNo).Skip(iPage * PerPage + 1)
        .Where(row => row.m_eRecipe != NONE && row.m_eRecipe != eRecipeMain).Take(PerPage).Any(IsPlayable);

    static bool IsPlayable(COMBI_RECIPELIST_DATA row) => row.m_eRecipe != MAX
        && (IsOwned(row.m_eRecipe) || row.m_bOtameshiNew || row.m_bOpen_FBRentalPlay || row.m_bOpen_Foodon
            || row is { m_bDisp_Rental24: true, m_bNoPlay_Rental24: false, m_bRecipeOpen: true });

    static bool IsOwned(RECIPE_NO_DEF recipe) => keluGameInfo.GetSave_RecipeOpen(recipe) > 0;

    static bool CanBeSideRecipe(RECIPE_NO_DEF recipe) =>
        IsOwned(recipe) && !(GameSecret.Is_HakkennRecipe(recipe) && BookPieces.RankOf(recipe) == RECIPE_RANK_DEF.NOPLAY);

    static COMBI_RECIPELIST_DATA SecretRow(GAME_SECRET_TBL slot)
    {
        int entry = slot.m_sEntryNo;
        if (slot.m_ePackNo != GameSecret.LOGINBONUS_PACK)
            return new(MAX, bHakken: true, ePackNo: slot.m_ePackNo, iPackIndex: entry);
        bool open = entry <= FreeBonusSlots || GameSecret.Is_PackOpen((GameSecret.ePack_ItemIdx)(entry - FreeBonusSlots));
        return new(MAX, open, bLoginBonus: true, ePackNo: GameSecret.GetLoginBonus_RecipeToPackNo(slot.m_eRecipeNo),
            iPackIndex: entry);
    }

    /// <summary>Ends the opening: what was new is ordinary from now on.</summary>
    void reMakeRecipeTable()
    {
        m_eRecipeNo_Effect = NONE;
        if (m_eNewRecipe == NONE && m_eRecipe_LoginBonus_Get == NONE) return;
        _MenuSystem.CLR_MM_NEW_HAKKEN();
        (m_eNewRecipe, m_bLoginBonusOn, m_eRecipe_LoginBonus_Get) = (NONE, false, NONE);
        makeRecipeTable(NONE);
    }

    // The first two social recipes stand side by side.
    void AddToMainList(COMBI_RECIPELIST_DATA row)
    {
        int first = row.m_eRecipe == GameSecret.Get_FB_RecipeNo_Tbl(1)
            ? m_listRecipeNo.FindIndex(static other => other.m_eRecipe == GameSecret.Get_FB_RecipeNo_Tbl(0))
            : -1;
        m_listRecipeNo.Insert(first >= 0 ? first + 1 : m_listRecipeNo.Count, row);
    }

    COMBI_RECIPELIST_DATA RecipeRow(RECIPE_NO_DEF recipe, GAME_SECRET_TBL slot)
    {
        var row = new COMBI_RECIPELIST_DATA(recipe, IsOwned(recipe), ePackNo: slot.m_ePackNo, iPackIndex: slot.m_sEntryNo);
        bool isHidden = GameSecret.Is_HakkennRecipe(recipe);
        if (isHidden) MarkHidden(row);
        else row.m_bLoginBonus = row.m_bLoginBonusNew = recipe == m_eRecipe_LoginBonus_Get;
        if (!isHidden && !row.m_bLoginBonus) MarkFriendRental(row);
        if (!row.m_bRecipeOpen && !row.m_bOpen_FBRentalPlay) MarkTrial(row);
        if (!row.m_bOtameshiEnd && keluFoodon.IsLitleRecipe(recipe) && keluFoodon.IsHave_FoodonNo(recipe)) row.SetMode_Foodon();
        MarkRental(row);
        return row;
    }

    void MarkHidden(COMBI_RECIPELIST_DATA row)
    {
        var rank = BookPieces.RankOf(row.m_eRecipe);
        if (rank == RECIPE_RANK_DEF.NEW) row.m_bHakken = row.m_bHakkenNew = row.m_eRecipe == m_eNewRecipe;
        else row.m_bHakken = rank > RECIPE_RANK_DEF.BAD;
    }

    static void MarkFriendRental(COMBI_RECIPELIST_DATA row)
    {
        if (row.m_ePackNo is < GAME_SECRET_PACK._001 or > GAME_SECRET_PACK._017) return;
        if (!task_FBFriendRental.IsRentalPlay(row.m_eRecipe, out bool lent, out bool borrowed)) return;
        row.SetMode_FBRental(lent, borrowed && !row.m_bRecipeOpen);
        row.m_bRecipeOpen = row.m_bRecipeOpen ? !lent : borrowed;
    }

    void MarkTrial(COMBI_RECIPELIST_DATA row)
    {
        bool isNext = false;
        row.SetMode_Otameshi(keluGameInfo.GetROtameshi_Open(row.m_eRecipe) == keluGameInfo.RECIPE_OTAMESHI_OPEN
            || keluGameInfo.ChkOtameshiRecipeOpen(row.m_ePackNo, row.m_iPackIndex, m_bOtameshiPlayOn, out isNext));
        if (!isNext) return;
        row.SetMode_OtameshiEnd(true);
        row.SetMode_OtameshiNew(m_bOtameshiPlayOn);
        m_bOtameshiRecipeNew_Pack = row.m_ePackNo;
    }

    void MarkRental(COMBI_RECIPELIST_DATA row)
    {
        int index = keluRecipeTempPlayTbl.GetIndex_ToRecipeNo(row.m_eRecipe);
        if (index < 0) return;
        var rented = keluSaveServer_Rental24.GetRental24_Play();
        if (row.m_eRecipe == rented)
        {
            row.m_bRecipeOpen = row.m_bDisp_Rental24 = row.m_bPlay_Rental24 = true;
            row.m_bOpen_Otameshi = row.m_bOtameshiNew = row.m_bOtameshiEnd = row.m_bOpen_Foodon = false;
            row.SetMode_FBRental(false, false);
            m_bOtameshiRecipeNew_Pack = GAME_SECRET_PACK.NONE;
            return;
        }

        if (row.m_bOpen_Foodon || row.m_bRecipeOpen || (row.m_bOpen_Otameshi && m_bOtameshiPlayOn) || row.m_bOpen_FBRental)
            return;
        row.m_bDisp_Rental24 = true;
        row.m_bNoPlay_Rental24 = rented != NONE;
        row.m_bRecipeOpen = rented == NONE && _MenuSystem.GET_RECIPE_RENTAL24_STOCK(index) > 0;
        if (row.m_bRecipeOpen && m_eRecipeNew_Rental24 == NONE) m_eRecipeNew_Rental24 = row.m_eRecipe;
    }
}
