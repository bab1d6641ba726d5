namespace Kelu.Game;

// Trial play (otameshi): cooking the recipes of a default pack that is still closed, one after another, for coins.
public static partial class keluGameInfo
{
    static List<byte>? TrialMarks => Save?.m_strRecipeOtameshi.m_ucOpen_Array;

    public static bool IsOtameshiRecipe(RECIPE_NO_DEF eRecipeNo, bool bSkipFBRental = false) =>
        _MenuSystem.CHK_MM_MODE_OTAMESHI()
        && GameSecret.Get_Secret(eRecipeNo) is { m_bHakken: false } row
        && GameSecret.IsPackDefault(row.m_ePackNo)
        && !IsRecipeOpenCntl(eRecipeNo)
        && (bSkipFBRental || !IsBorrowedFromFriend(eRecipeNo));

    /// <summary>A closed recipe that coins can't buy a trial of.</summary>
    public static bool IsOtameshiRecipeTicket(RECIPE_NO_DEF eRecipeNo) =>
        eRecipeNo != RECIPE_NO_DEF.NONE && !IsOtameshiRecipe(eRecipeNo) && !IsRecipeOpenCntl(eRecipeNo);

    /// <summary>A place of the trial order, which takes the default packs by turns. Entries count from 1.</summary>
    public static bool GetOtameshiRecipeOpen(
        int iClearCnt, out GAME_SECRET_PACK eOutPackNo, out int iOutIndex, out int iOutDefPackMax)
    {
        iOutDefPackMax = GameSecret.DEF_PACK_MAX;
        eOutPackNo = GAME_SECRET_PACK._001 + (iClearCnt % iOutDefPackMax);
        iOutIndex = (iClearCnt / iOutDefPackMax) + 1;
        return true;
    }

    /// <summary>The next trial recipe: the first of the order that is neither tried nor open. False if none is left.</summary>
    public static bool GetOtameshiRecipeOpen(out GAME_SECRET_PACK eOutPackNo, out int iOutIndex, out int iOutDefPackMax)
    {
        for (int place = 0; ; place++)
        {
            GetOtameshiRecipeOpen(place, out eOutPackNo, out iOutIndex, out iOutDefPackMax);
            if (GameSecret.Get_SecretTbl_Entry(eOutPackNo, iOutIndex - 1) is not { m_eRecipeNo: var recipe })
                return false;
            if (!IsTried(recipe) && !IsRecipeOpenCntl(recipe))
                return true;
        }
    }

    /// <summary>
    /// The trial order has reached this entry (from 1); <paramref name="bNewOn"/> if it is the next one itself.
    /// </summary>
    public static bool ChkOtameshiRecipeOpen(GAME_SECRET_PACK ePackNo, int iPackIndex, bool bOtameshiPlayOn, out bool bNewOn)
    {
        bNewOn = false;
        if (!GameSecret.IsPackDefault(ePackNo) || !GetOtameshiRecipeOpen(out var nextPack, out int nextEntry, out int stride))
            return false;

        bNewOn = ePackNo == nextPack && iPackIndex == nextEntry;
        return (int)nextPack + (nextEntry * stride) >= (int)ePackNo + (iPackIndex * stride);
    }

    public static bool IsOtameshiRecipePlay(RECIPE_NO_DEF eRecipeNo) =>
        GameSecret.Get_Secret(eRecipeNo) is { } row && ChkOtameshiRecipeOpen(row.m_ePackNo, row.m_sEntryNo, false, out _);

    // The mark of a finished trial. The mark of NONE records that the first advert reward has been given.
    public static byte GetROtameshi_Open(RECIPE_NO_DEF eRecipeNo) => TrialMarks.EntryAt((int)eRecipeNo);
    public static void SetROtameshi_Open(RECIPE_NO_DEF eRecipeNo) => TrialMarks.SetEntry((int)eRecipeNo, RECIPE_OTAMESHI_OPEN);
    public static void ClrROtameshi_Open(RECIPE_NO_DEF eRecipeNo) => TrialMarks.SetEntry((int)eRecipeNo, RECIPE_OTAMESHI_CLOSE);
    public static int GetROtameshi_ClearCnt() => CountRecipes(IsTried);
    public static bool IsROtameshi_ClearOne() => GetROtameshi_ClearCnt() > 0;

    /// <summary>The price of the next trial.</summary>
    public static int GetOtameshi_RecipePlayCoinMax() => TrialPriceAfter(GetROtameshi_ClearCnt());

    /// <summary>How many trials the coins pay at today's price.</summary>
    public static int GetOtameshi_RecipePlay() => keluSaveData.GET_SAVE_PLAY_KELUCOIN() / GetOtameshi_RecipePlayCoinMax();

    /// <summary>How many trials in a row the coins pay as the price rises.</summary>
    public static int GetOtameshi_RecipePlayAll()
    {
        int finished = GetROtameshi_ClearCnt();
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        int trials = 0;
        while (coins >= TrialPriceAfter(finished + trials))
        {
            coins -= TrialPriceAfter(finished + trials);
            trials++;
        }

        return trials;
    }

    public static bool IsOtameshi_RecipePlayOn() => GetOtameshi_RecipePlay() >= 1 || GetSave_OtameshiTicketCnt() >= 1;

    static bool IsTried(RECIPE_NO_DEF recipe) => GetROtameshi_Open(recipe) == RECIPE_OTAMESHI_OPEN;

    static int TrialPriceAfter(int finished) =>
        OTAMESHI_RECIPE_COIN_MAX + (ADD_OTAMESHI_ADD * (finished / ADD_OTAMESHI_RECIPECNT));
}
