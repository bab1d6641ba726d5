using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// Makes the lists of the selected copy at their full lengths. Topping up only appends, so it also serves older saves.
public static partial class keluSaveData
{
    const int FirstRentalPacks = 5;
    const int CatchesOfADay = 30;
    const int FishCategories = 11;

    /// <summary>Replaces all records by new ones, with their lists made and nothing in them.</summary>
    public static void clearKeluSAVEdata()
    {
        reMakeKeluSAVEdata();
        MakeResultLists(Record!);
        makeRecipeOtameshiBuff();
        makeRecipeFoodnOtameshiBuff();
        MakeChallengeRows(Record!);
        keluUseItem.MakeSaveBuff();
        GameSecret_Item.MakeSaveBuff();
        Quest_PatternTbl.MakeSaveBuff();
        Quest_PatternTbl_Ex.MakeSaveBuff();
        makeEawaseSaveBuff();
        keluJSON.MakeSaveBuff();
        makeFacebook();
        makeFoodonDat();
        makeDoujyouData();
        makeItemGiftData();
        makeRecipeRental24Buff();

        reMakeKeluSAVEdata_Restaurant();
        makeRestaurantDat();
        reMakeKeluSAVEdata_HappyFarm();
        makeHappyFarmBuff();
        if (IsLiveCopy)
        {
            reMakeKeluSAVEdata_Movie();
            makeSaveMovieBuff();
        }
    }

    public static void makeRecipeOtameshiBuff() => Record?.m_strRecipeOtameshi.m_ucOpen_Array.TopUp(RECIPE_SECRETMAX);
    public static void makeFoodonDat() => Record?.m_strFoodonData.m_usFoodonCount.TopUp(FoodonTypes);
    public static void makeItemGiftData() => Record?.m_strItemGift.m_EntryData.TopUp(SAVE_ITEM_GIFT_ENTRY_MAX, () => new());
    public static void makeRecipeRental24Buff() => Record?.m_strRecipeRental24.m_ucOpen_Array.TopUp(SAVE_RENTAL24_OPEN_MAX);

    public static void makeRecipeFoodnOtameshiBuff() =>
        Record?.m_strRecipeFoodnOtameshi.m_ucOpen_Array.TopUp(SAVE_RECIPE_FOODON_OPEN_MAX);

    public static void makeEawaseSaveBuff()
    {
        Puzzle?.m_listClearData_Pic.TopUp(SAVE_EAWASE_PIC_MAX);
        Puzzle?.m_listPieceData.TopUp(SAVE_EAWASE_PIC_MAX, () =>
        {
            var picture = new KELU_SAVE_EAWASE_PIECE_DATA();
            picture.m_listPieceClear.TopUp(SAVE_EAWASE_PIECE_MAX);
            picture.m_listTimeData.TopUp(SAVE_EAWASE_TIME_MAX, () => new());
            return picture;
        });
    }

    /// <summary>The same top-up serves a save of any version.</summary>
    public static void makeChallengeBuff(int iVersion_Save)
    {
        Record?.m_strChallengeSecret02.TopUp(
            CHALLENGE_02_SECRETMAX,
            () => new() { m_iScore = keluGameInfo.CHALLENGE_SCORE_NONE });
        Ranking?.m_ucSendMGTblFlagList.TopUp(keluChallenge_Tbl.GetTblMax());
        Ranking?.m_iMedalNumList.TopUp((int)CALLENGE_MEDAL_KIND.MAX);
        Ranking?.m_ucResetFlagList.TopUp(keluChallenge_Tbl.GetTblMax());
    }

    public static void makeFacebook()
    {
        Social?.m_clsRentalInviteID_List.TopUp(FirstRentalPacks, () => new());
        Social?.m_clsRentalInviteIDEx_List.TopUp(SAVE_FB_RENTAL_EX_PACK_MAX, () => new());
    }

    public static void makeDoujyouData()
    {
        Dojo?.m_ucClearCnt.TopUp(SAVE_DOUJYOU_CLEAR_CNT_MAX);
        Dojo?.m_ucClearBit.TopUp(SAVE_DOUJYOU_CLEAR_MAX);
    }

    public static void makeRestaurantDat()
    {
        if (Restaurant is not { } restaurant)
            return;

        // The six lists of furniture grow together, by what the first one lacks.
        var missing = RESTAURANT_SAVE_PARTS_KIND_MAX - restaurant.bFloor.Count;
        for (var category = Menu_Restaurant_Parts._CATEGORY.FLOOR; OwnedFurniture(category) is { } owned; category++)
            owned.TopUp(owned.Count + missing);
        restaurant.clsParts.TopUp(RESTAURANT_SAVE_SET_PARTS_MAX, () => new());
        restaurant.sRStock.TopUp(RECIPE_SECRETMAX, RESTAURANT_RECIPE_STOCK_NONE);
    }

    public static void makeHappyFarmBuff()
    {
        Fishing?.listToday.TopUp(CatchesOfADay);
        Fishing?.listTotal.TopUp(FishCategories);
        Fishing?.listOpen.TopUp(Menu_Fishing_Tbl.getFishDataAddMax());
        Fishing?.listWeight.TopUp(Menu_Fishing_Tbl.getFishDataAddMax());
    }

    public static void makeSaveMovieBuff()
    {
        const int perByte = KELU_SAVE_MOVIE.ONE_NUM;
        var movies = Movies;
        movies?.m_listOpen_Recipe.TopUp((MOVIE_RECIE_MAX + perByte - 1) / perByte);
        movies?.m_listOpen_Kelu.TopUp((MOVIE_KELU_MAX + perByte - 1) / perByte);
    }

    static void MakeResultLists(KELU_SAVE_DATA record)
    {
        record.m_strRecipeSecret.m_ucOpen_Array.TopUp(RECIPE_SECRETMAX);
        record.m_strRecipeSecret.m_ucResult_Array.TopUp(RECIPE_SECRETMAX);
        record.m_strRecipeSecret.m_ucPack_LBR_Array.TopUp(LOGINBONUS_RECIPE_MAX);
        record.m_strRecipeSecret.m_ucBromResult_Array.TopUp(SAVE_RECIPE_BROMRESULT_MAX);
        record.m_strCombiSecret.m_ucResult_Array.TopUp(COMBI_RECIPE_MAX);
        record.m_strCombiSecret.m_ucBromResult_Array.TopUp(SAVE_COMBI_BROMRESULT_MAX);
        record.m_strDifficulty.m_ucClearNormal_Recipe_Array.TopUp(SAVE_DIFF_RECIPE_MAX);
        record.m_strDifficulty.m_ucClearHard_Recipe_Array.TopUp(SAVE_DIFF_RECIPE_MAX);
        record.m_strDifficulty.m_ucClearNormal_Combie_Array.TopUp(SAVE_DIFF_COMBI_MAX);
        record.m_strDifficulty.m_ucClearHard_Combie_Array.TopUp(SAVE_DIFF_COMBI_MAX);
    }

    static void MakeChallengeRows(KELU_SAVE_DATA record)
    {
        record.m_strChallengeSecret.TopUp(CHALLENGE_SECRETMAX, () => new());
        makeChallengeBuff(0);
        var rows = record.m_strChallengeSecret.Count + record.m_strChallengeSecret02.Count;
        if (rows < keluChallenge_Tbl.GetTblMax())
            qzDebug.Warning($"チャレンジセーブバッファが足りません。{keluChallenge_Tbl.GetTblMax()}:{rows}");
    }
}
