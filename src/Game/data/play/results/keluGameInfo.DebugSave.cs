/*
 * Builds a debug save in a fixed order: reset, open recipes, optionally fill in results, then
 * restore the user id. MasterEveryDish relies on the opening step, since it picks its dishes by
 * their saved open numbers. The full-score flag also decides whether the login-bonus recipes are
 * opened.
 */
namespace Kelu.Game;

/// <summary>How the debug save opens the recipes: one by one, or pack by pack with the packs' own rewards.</summary>
public enum DEBUG_SAVE_MODE
{
    NONE,
    FULLOPEN,
    FULLOPEN_PACK,
    MAX,
}

public static partial class keluGameInfo
{
    /// <summary>Replaces the save by one with every recipe open and, if asked, everything else won too.</summary>
    public static void setKeluDEBUGData(DEBUG_SAVE_MODE eSaveMode, bool bScore_Full)
    {
        // Read before the reset and written back at the end, so the new record keeps the player's
        // id.
        var userId = keluSaveData.GET_SAVE_FB_USERID();
        SetNewPlayerMainRecord();

        // Every mode other than FULLOPEN_PACK, NONE included, opens the recipes one by one.
        if (eSaveMode == DEBUG_SAVE_MODE.FULLOPEN_PACK)
            OpenEveryPack(withLoginBonus: bScore_Full);
        else
            OpenEveryRecipe(withLoginBonus: bScore_Full);

        if (bScore_Full)
        {
            MasterEveryDish();
            FillPlayRecord();
            OpenEveryMode();
        }

        keluSaveData.SET_SAVE_FB_USERID(userId);
        GameSecret.Set_LBRecipeNo();
    }

    static void OpenEveryPack(bool withLoginBonus)
    {
        for (var pack = GAME_SECRET_PACK._001; pack < GAME_SECRET_PACK.MAX; pack++)
        {
            if (withLoginBonus || pack != GameSecret.LOGINBONUS_PACK)
                GameSecret.Set_RecipeOpen(pack);
        }
    }

    static void OpenEveryRecipe(bool withLoginBonus)
    {
        for (var recipe = RECIPE_NO_DEF._001; (int)recipe < keluRecipeTbl.Get_RecipeMax(); recipe++)
        {
            // The recipe's own number serves as its open number, so the order of opening follows
            // the recipe numbers. A recipe without a GameSecret row compares as different from the
            // login-bonus pack and is opened.
            if (withLoginBonus || GameSecret.Get_Secret(recipe)?.m_ePackNo != GameSecret.LOGINBONUS_PACK)
                SetSave_RecipeOpen(recipe, (int)recipe);
        }
    }

    static void MasterEveryDish()
    {
        var open = Enumerable.Range(1, LastRecipe).Select(number => (RECIPE_NO_DEF)number).Where(IsRecipeOpenCntl).ToList();
        foreach (var main in open)
        {
            SetSave_RecipeResult(main, RECIPE_SCORE_PERFECT);
            Master(main, RECIPE_NO_DEF.NONE);
            // Taking only higher numbers visits each pair once: open recipes 1, 2 and 3 give
            // (1,2), (1,3) and (2,3).
            foreach (var side in open.Where(side => side > main))
            {
                // The false skips the comparison with the saved result, so the score is written in
                // any case.
                SetCombi_SaveData(main, side, RECIPE_SCORE_PERFECT, false);
                Master(main, side);
            }
        }

        // Only NORMAL and HARD have clear bits; ClearBits has no list for EASY.
        static void Master(RECIPE_NO_DEF main, RECIPE_NO_DEF side)
        {
            SetSave_DifficultyClear(MG_RANK_DEF.NORMAL, main, side);
            SetSave_DifficultyClear(MG_RANK_DEF.HARD, main, side);
            SetSave_BromResult(main, side, RESULT_BROM.GOOD);
        }
    }

    static void FillPlayRecord()
    {
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(keluSaveData.GET_COIN_MAX());
        // The coins are set before this test, so they do not depend on the play record being
        // there.
        if (Save?.m_strPlaySecret is not { } record)
            return;

        record.m_usRecipeType = 20;
        record.m_usRecipeGold = 5;
        record.m_usRecipeMake = 128;
        record.m_usCombiType = 255;
        record.m_usBromGochisou = 5;
    }

    static void OpenEveryMode()
    {
        GameSecret_Item.DebugSecretItem();
        Quest_PatternTbl.SetFullOpenData();
        Menu_PicsPuzzle.setFullOpen();
        keluChallenge_Tbl.SetFullOpenData();
        Menu_Restaurant.setFullOpen();
        keluSaveData.setSaveMovieFullOpen();
        Menu_Fishing_Tbl.setFullOpen();
    }
}
