/*
 * Runs the welcome for an invited player as one routine. Entry copies the template and stores the
 * coins, the recipe number and the dish's files, which Show reads later. Show first hands
 * everything over through Give, then plays the steps of one GiftReveal in turn: the opening, the
 * recipe if there is one, the coins if there are some, and the end. LoadReciep should be called
 * earlier with the same file array, as Show passes that array on to the recipe's panel.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.keluText_EnglishTbl;

namespace Kelu.Game;

/// <summary>
/// Welcomes a player whom a friend's invitation has brought, with coins and
/// perhaps a recipe. It ends at once when there is neither.
/// </summary>
public sealed class task_GetPresent_Recipe : ShownOnce
{
    static readonly Vector3 Place = new(0, 0, -10), PromptPlace = new(0, -268, 0);

    int m_iCoin_Get;
    RECIPE_NO_DEF m_eRecipeNo_Get;
    QZ_FILE_SERVER_DATA?[] m_fileRecipe = [];

    public static SceneObject Template => SceneObject.Template(ServicesContent.Build<task_GetPresent_Recipe>);

    /// <summary>Starts loading the recipe's dish, long before it is shown.</summary>
    public static void LoadReciep(RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] file)
    {
        if (eRecipeNo != RECIPE_NO_DEF.NONE) Menu_RecipeFood.Load_RecipeFood(eRecipeNo, file);
    }

    public static task_GetPresent_Recipe Entry(
        SceneObject template, SceneObject objOya, int iCoin, RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] file)
    {
        var present = Placing.Copy<task_GetPresent_Recipe>(template, objOya, Place);
        (present.m_iCoin_Get, present.m_eRecipeNo_Get, present.m_fileRecipe) = (iCoin, eRecipeNo, file);
        return present;
    }

    Wait Play(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    protected override IEnumerator<Wait> Show()
    {
        bool hasRecipe = m_eRecipeNo_Get != RECIPE_NO_DEF.NONE;
        // A count of zero or less means no coins. With 0 coins and NONE the routine ends here,
        // before Give, so nothing is saved or logged.
        if (m_iCoin_Get <= 0 && !hasRecipe) yield break;
        var coins = Give();
        var reveal = new GiftReveal(this, GetTextName(eTEXT.FB_INVITE_PRESENT), CHA_GET_GOHOUBI,
            Board_Common.BOARD_COL_DEF.PANEL_BROMPRESENT, SE.SHOP_JINGLE_SOSO);
        reveal.Dialog.SetButton_FreeTouch();
        reveal.Dialog.SetPos_TapTheScreen(PromptPlace);
        yield return Play(reveal.BeTaken());
        if (hasRecipe)
        {
            yield return Play(reveal.Tease());
            var present = task_GetPresent.EntryLoginStamp(
                task_GetPresent.MODE_TYPE.RECIPE, task_GetPresent.Template, m_fileRecipe, (int)m_eRecipeNo_Get, 0, Object);
            present.SetBoardMessUp(RecipeTbl.GetName((int)m_eRecipeNo_Get));
            // The reveal must not go on to the coins while the recipe is still up.
            yield return Wait.Until(present.IsEnd);
            present.Release();
        }
        if (m_iCoin_Get > 0) yield return Play(reveal.CountCoins(coins));
        yield return Play(reveal.End());
    }

    /// <summary>All of it is the player's at once, as no invitation comes twice; what follows only shows it.</summary>
    PaidCoins Give()
    {
        if (m_eRecipeNo_Get != RECIPE_NO_DEF.NONE) keluGameInfo.recipeOpenCntl(m_eRecipeNo_Get);
        // A recipe can come without coins, so a negative count is paid as 0; Show then skips the
        // counting.
        var coins = task_DispCoin.Pay(eKELUCOIN.NONE, Math.Max(m_iCoin_Get, 0));
        // Asked before the flag is set below, so the event is logged only while the flag is still
        // unset.
        if (!keluSaveData.IS_SAVE_FB_INVITE_PRESENT())
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_INVITE, KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_NONE);
        keluSaveData.SET_SAVE_FB_INVITE_PRESENT();
        // Comes last, so that the recipe, the coins and the flag are all changed before the write.
        keluSaveData.memCardChkWrite();
        return coins;
    }
}
