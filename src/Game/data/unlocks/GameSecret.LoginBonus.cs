namespace Kelu.Game;

// The log-in bonus gives its recipes in entry order; the save notes them in slots, in the order they were stamped.
public static partial class GameSecret
{
    const int LoginBonusSlots = 7;

    // The base pack makes this many slots usable; each further slot waits for its own default pack.
    const int BasePackSlots = 2;

    static List<byte>? Slots => keluSaveData.getKeluSAVEdata()?.m_strRecipeSecret.m_ucPack_LBR_Array;

    /// <summary>How many log-in bonus recipes the open packs make earnable.</summary>
    public static int GetLoginBounsCnt() =>
        getSecretLoginBonusTbl().Where(row => Is_PackOpen(row.m_ePackNo)).Sum(row => row.m_sEntryNo);

    public static bool IsLoginBouns(int iCnt) => GetLoginBounsCnt() >= iCnt;

    /// <summary>The pack beside which the recipe book lists a log-in bonus recipe.</summary>
    public static GAME_SECRET_PACK GetLoginBonus_RecipeToPackNo(RECIPE_NO_DEF eRecipeNo) =>
        Array.Find(GameSecret_PackTbl.s_clsGameSecret_LoginBonusMenu_Array, row => row.m_eRecipeNo == eRecipeNo)?.m_ePackNo
        ?? GAME_SECRET_PACK.NONE;

    public static RECIPE_NO_DEF Get_LoginBonus_RecipeOpen() => Get_LoginBonus_RecipeOpen(out _);

    /// <summary>The next recipe to give and its position in the pack; NONE and -1 if none may be given now.</summary>
    public static RECIPE_NO_DEF Get_LoginBonus_RecipeOpen(out int iIndex)
    {
        for (iIndex = 0; Get_SecretTbl_Entry(LOGINBONUS_PACK, iIndex) is { } row && IsLoginBouns(iIndex + 1); iIndex++)
        {
            if (!keluGameInfo.IsRecipeOpenCntl(row.m_eRecipeNo))
                return row.m_eRecipeNo;
        }

        iIndex = -1;
        return RECIPE_NO_DEF.NONE;
    }

    /// <summary>Notes a recipe in the first usable free slot and, with <paramref name="bSetSave"/>, opens it.</summary>
    public static void Set_LoginBonus_RecipeOpen(RECIPE_NO_DEF eRecipeNo, bool bSetSave = true)
    {
        int slot = getSaveLBRecipe();
        if (eRecipeNo == RECIPE_NO_DEF.NONE || Get_SecretTbl_Entry(LOGINBONUS_PACK, slot) is not { } row)
            return;

        Set_LoginBonus_RecipeNo_Direct(slot, eRecipeNo);
        if (bSetSave)
            keluGameInfo.recipeOpenCntl(eRecipeNo, row.m_iReciepIndex);
    }

    public static RECIPE_NO_DEF Get_LoginBonus_RecipeNo_Direct(int iIndex) => (RECIPE_NO_DEF)Slots.EntryAt(iIndex);

    public static void Set_LoginBonus_RecipeNo_Direct(int iIndex, RECIPE_NO_DEF eRecipeNo) =>
        Slots.SetEntry(iIndex, (byte)eRecipeNo);

    /// <summary>Repairs the slots: no recipe stands twice, and every open log-in bonus recipe has one.</summary>
    public static void Set_LBRecipeNo()
    {
        for (int slot = 0; slot < LoginBonusSlots; slot++)
        {
            if (chkLBRecipeNo(slot, Get_LoginBonus_RecipeNo_Direct(slot)) is var twin and >= 0 && twin < slot)
                Set_LoginBonus_RecipeNo_Direct(slot, RECIPE_NO_DEF.NONE);
        }

        foreach (var row in RowsOf(LOGINBONUS_PACK).OrderBy(row => row.m_sEntryNo))
        {
            if (keluGameInfo.IsRecipeOpenCntl(row.m_eRecipeNo) && !isSaveLBRecipe(row.m_eRecipeNo))
                Set_LoginBonus_RecipeOpen(row.m_eRecipeNo, false);
        }
    }

    public static void Reset_LBRecipeNo() => Set_LBRecipeNo();

    static GAME_SECRET_LOGINBONUS_TBL[] getSecretLoginBonusTbl() => GameSecret_PackTbl.s_clsGameSecret_LoginBonus_Array;

    static bool isSaveLBRecipe(RECIPE_NO_DEF recipe) => chkLBRecipeNo(-1, recipe) >= 0;

    /// <summary>The first slot other than the given one that holds the recipe, or -1.</summary>
    static int chkLBRecipeNo(int otherThan, RECIPE_NO_DEF recipe)
    {
        for (int slot = 0; slot < LoginBonusSlots && recipe != RECIPE_NO_DEF.NONE; slot++)
        {
            if (slot != otherThan && Get_LoginBonus_RecipeNo_Direct(slot) == recipe)
                return slot;
        }

        return -1;
    }

    /// <summary>The first usable free slot, or -1.</summary>
    static int getSaveLBRecipe()
    {
        for (int slot = 0; slot < LoginBonusSlots; slot++)
        {
            bool usable = slot < BasePackSlots || Is_PackOpen(ePack_ItemIdx.PACK_01 + (slot - BasePackSlots));
            if (usable && Get_LoginBonus_RecipeNo_Direct(slot) == RECIPE_NO_DEF.NONE)
                return slot;
        }

        return -1;
    }
}
