namespace Kelu.Game;

/// <summary>
/// Decides which recipes the player may cook. Every recipe belongs to one pack; most packs are open from the start, and
/// rewards open the others a recipe at a time. The open state itself lives in the save.
/// </summary>
public static partial class GameSecret
{
    static readonly Dictionary<RECIPE_NO_DEF, GAME_SECRET_TBL> RowOfRecipe =
        getSecretTbl().DistinctBy(row => row.m_eRecipeNo).ToDictionary(row => row.m_eRecipeNo);

    static readonly Dictionary<GAME_SECRET_PACK, GAME_SECRET_TBL[]> RowsOfPack =
        getSecretTbl().GroupBy(row => row.m_ePackNo).ToDictionary(rows => rows.Key, rows => rows.ToArray());

    public static int Get_SecretTblMax() => getSecretTbl().Length;
    public static int Get_SecretTblMax(GAME_SECRET_PACK ePackNo) => RowsOf(ePackNo).Length;

    /// <summary>The recipes of a pack without its hidden one.</summary>
    public static int Get_SecretTblMax_Def(GAME_SECRET_PACK ePackNo) => Get_SecretTblMax(ePackNo) - 1;

    public static GAME_SECRET_TBL? Get_Secret(RECIPE_NO_DEF eRecipeNo) => RowOfRecipe.GetValueOrDefault(eRecipeNo);

    /// <summary>The row at a place (from 1) of the recipe list.</summary>
    public static GAME_SECRET_TBL? Get_SecretOpenNo(int iIndex) =>
        Array.Find(getSecretTbl(), row => row.m_iReciepIndex == iIndex);

    /// <summary>A pack's row by its position (from 0) in recipe-number order.</summary>
    public static GAME_SECRET_TBL? Get_SecretTbl(GAME_SECRET_PACK ePackNo, int iIdx) => RowsOf(ePackNo).ElementAtOrDefault(iIdx);

    /// <summary>A pack's row by its position (from 0) in entry order.</summary>
    public static GAME_SECRET_TBL? Get_SecretTbl_Entry(GAME_SECRET_PACK ePackNo, int iEntryNo) =>
        Array.Find(RowsOf(ePackNo), row => row.m_sEntryNo == iEntryNo + 1);

    public static GAME_SECRET_TBL? Get_HakkenTbl(GAME_SECRET_PACK ePackNo) => Array.Find(RowsOf(ePackNo), row => row.m_bHakken);
    public static bool Is_HakkennRecipe(RECIPE_NO_DEF eRecipeNo) => Get_Secret(eRecipeNo) is { m_bHakken: true };
    public static bool IsBaseRecipe(RECIPE_NO_DEF eRecipeNo) => Get_Secret(eRecipeNo)?.m_ePackNo == GAME_SECRET_PACK._000;

    /// <summary>Opens every pack that is no reward, or whose reward nobody could earn.</summary>
    public static void InitSecret()
    {
        for (var pack = GAME_SECRET_PACK._000; pack < GAME_SECRET_PACK.MAX; pack++)
        {
            if (pack is not (LOGINBONUS_PACK or PACK_FBPACK_SECRET or GENTEI_PACK) && !Is_PackOpen(pack))
                Set_RecipeOpen(pack);
        }

        // Last, since the others are numbered in the order of their opening.
        if (qzFB.HasNetwork || Is_PackOpen(PACK_FBPACK_SECRET))
            return;
        Set_RecipeOpen(PACK_FBPACK_SECRET);
        // No friend has earned these, so a network that comes later has nothing to celebrate.
        keluSaveData.SET_SAVE_FB_PACK_GET();
    }

    public static void Set_RecipeOpen(ePack_ItemIdx eItemIdx) => Set_RecipeOpen(Chg_SecretNo(eItemIdx));

    /// <summary>Opens a pack's recipes, and with them a season's items. Rentals from a default pack end.</summary>
    public static void Set_RecipeOpen(GAME_SECRET_PACK ePackNo)
    {
        if (ePackNo == GAME_SECRET_PACK.NONE)
            return;

        int highest = keluGameInfo.getRecipeOpenCnt();
        foreach (var row in RowsOf(ePackNo))
            keluGameInfo.recipeOpenCntl(row.m_eRecipeNo, highest + row.m_sEntryNo);

        if (Is_PackSeason(ePackNo))
            keluEvent_Season.OpenEventSecret(ePackNo);
        if (IsPackDefault(ePackNo))
            EndRentalsOf(ePackNo);
    }

    public static bool Is_PackOpen(ePack_ItemIdx eItemIdx) => Is_PackOpen(Chg_SecretNo(eItemIdx));

    public static bool Is_PackOpen(GAME_SECRET_PACK ePackNo) =>
        Array.TrueForAll(RowsOf(ePackNo), static row => keluGameInfo.IsRecipeOpenCntl(row.m_eRecipeNo));

    public static bool Is_PackOpen_Def() => Get_PackOpenCnt_Present() == DEF_PACK_MAX;
    public static bool Is_PackOpen_DefOne() => Get_PackOpen_DefOne() != ePack_ItemIdx.NONE;

    public static ePack_ItemIdx Get_PackOpen_DefOne()
    {
        for (var pack = ePack_ItemIdx.PACK_01; IsPackDefault(pack); pack++)
        {
            if (Is_PackOpen(pack))
                return pack;
        }

        return ePack_ItemIdx.NONE;
    }

    public static int Get_PackOpenCnt() => CountOpen(ePack_ItemIdx.PACK_01, ePack_ItemIdx.PACK_999);

    /// <summary>The open default packs, each of which is worth one present.</summary>
    public static int Get_PackOpenCnt_Present() => CountOpen(ePack_ItemIdx.PACK_01, ePack_ItemIdx.PACK_05);
    public static int Get_PackOpenCnt_Event() => CountOpen(PACK_EVENT_HALLOWEEN, PACK_EVENT_NEWPACK);

    static GAME_SECRET_TBL[] getSecretTbl() => GameSecret_PackTbl.s_clsGameSecret_Array;

    static GAME_SECRET_TBL[] RowsOf(GAME_SECRET_PACK pack) => RowsOfPack.GetValueOrDefault(pack, []);

    static int CountOpen(ePack_ItemIdx first, ePack_ItemIdx last)
    {
        int count = 0;
        for (var pack = first; pack <= last; pack++)
        {
            // Open packs pay coins, which the social one must earn like any reward.
            bool counts = pack is not (ePack_ItemIdx.PACK_10 or ePack_ItemIdx.PACK_16 or ePack_ItemIdx.PACK_18)
                && (pack != PACK_FBPACK || qzFB.HasNetwork);
            if (counts && Is_PackOpen(pack))
                count++;
        }

        return count;
    }

    static void EndRentalsOf(GAME_SECRET_PACK pack)
    {
        var item = Chg_SecretNo(pack);
        if (keluSaveData.IS_SAVE_FB_RENTAL_DATETIME_BUFF(item))
            keluSaveData.CLR_SAVE_FB_RENTAL_DATETIME_PLAY(item);
        if (keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY(out var rented, out _) && Get_Secret(rented)?.m_ePackNo == pack)
            keluSaveData.CLR_SAVE_RECIPE_RENTAL24_PLAY();
    }
}
