/*
 * Checks how packs and single recipes become open: at the first start, as rewards for quests,
 * stamps, the restaurant and the social network, and by repair of an older save. A recipe is open
 * when the save holds a number other than 0 for it, and these numbers also give the order of
 * opening. Rewards come in pairs of methods, one naming the next recipe and one giving it, which
 * Collect alternates until nothing is left. Recipes the new player already has must be closed
 * first if a test wants to see them given.
 */
using static Kelu.Game.GameSecret;
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

public class UnlockTests : NewPlayerTest
{
    [Fact]
    public void ANewPlayerHasEveryPackThatIsNoReward()
    {
        InitSecret();
        var closed = Enum.GetValues<GAME_SECRET_PACK>().Where(pack => !Is_PackOpen(pack));
        Assert.Equal([GAME_SECRET_PACK.NONE, LOGINBONUS_PACK, GENTEI_PACK], closed);
        // The total of 15 is made up of 10 event packs and 5 present packs.
        Assert.Equal((15, 10, 5), (Get_PackOpenCnt(), Get_PackOpenCnt_Event(), Get_PackOpenCnt_Present()));
        Assert.Equal([1, 4, 5, 39, 40, 59], new[] { _001, _052, _002, _034, _061, _086 }.Select(keluGameInfo.GetSave_RecipeOpen));
        Assert.Equal(
            [RECIPE_RANK_DEF.NOPLAY, RECIPE_RANK_DEF.NOPLAY, RECIPE_RANK_DEF.NEW],
            new[] { _008, _052, _002 }.Select(recipe => keluGameInfo.getRecipeRankNo(GRRANK_MODE_DEF.RMENU, recipe, NONE)));
    }

    [Fact]
    public void WithoutASocialNetworkItsRecipesAreFreeAlsoInAnOldSaveAndNothingElseIsGivenForThem()
    {
        // Sets the save back to the state in which these recipes were still locked, so that
        // checkVersion has something to open.
        CloseTheSocialPack();
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        keluSaveData.checkVersion();
        Assert.All(FB_RECIPE_TBL, recipe => Assert.True(keluGameInfo.IsRecipeOpenCntl(recipe)));
        // Opening them must not bring a gift of coins as well.
        Assert.Equal(coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        Assert.False(Menu_Title.LoadFBRecipeComplete() || keluFacebook.IsKokuchiStatus_FBLogin());
    }

    [Fact]
    public void EachKindOfRewardGivesItsRecipesInOrder()
    {
        CloseTheSocialPack();
        Assert.Equal([_052, _055, _022, _057, _058, _034], Collect(Get_Quest_RecipeOpen, Set_Quest_RecipeOpen));
        Assert.Equal([_063, _078, _079, _080], Collect(Get_FB_RecipeOpen, Set_FB_RecipeOpen));
        Assert.Equal([_083, _084], Collect(Get_Restaurant_RecipeOpen, Set_Restaurant_RecipeOpen));
        Assert.Equal([_011, _014, _020, _056, _049, _053, _051], CollectStamps());
        // Collecting the rewards opens one pack more than the 15 of a new player.
        Assert.Equal((6, 16), (Get_QuestOpneMax(), Get_PackOpenCnt()));
        // The 72 results are a permutation of 1 to 72, so no opening number is missing or used
        // twice.
        Assert.Equal(Enumerable.Range(1, 72), Enumerable.Range(1, 72).Select(keluGameInfo.searchRecipeOpenFlgNo).Order());
    }

    [Fact]
    public void TheLogInBonusWaitsForPacksAndOpeningOneEndsItsRental()
    {
        CloseAllButBasePack();
        keluSaveData.SET_SAVE_RECIPE_RENTAL24_PLAY(_009);
        // With the other packs closed, the stamps stop after two recipes; PACK_01 makes one more
        // available.
        Assert.Equal([_011, _014], CollectStamps());

        Set_RecipeOpen(ePack_ItemIdx.PACK_01);
        Assert.Equal([_020], CollectStamps());
        // PACK_01 does not contain the rented _009, so the rental goes on until PACK_02 is opened.
        Assert.True(keluSaveData.IS_SAVE_RECIPE_RENTAL24_PLAY());

        Set_RecipeOpen(ePack_ItemIdx.PACK_02);
        Assert.False(keluSaveData.IS_SAVE_RECIPE_RENTAL24_PLAY());
    }

    [Fact]
    public void TheRepairFreesDoubledSlotsAndFindsOneForEveryOpenRecipe()
    {
        CollectStamps();
        // Slots 0, 1 and 4 now all hold _011, while _014 and _049 are open but have no slot. The
        // repair keeps the first _011 and puts the two others back into the freed slots.
        Set_LoginBonus_RecipeNo_Direct(1, _011);
        Set_LoginBonus_RecipeNo_Direct(4, _011);
        Set_LBRecipeNo();
        Assert.Equal([_011, _014, _020, _056, _049, _053, _051], Enumerable.Range(0, 7).Select(Get_LoginBonus_RecipeNo_Direct));
    }

    [Fact]
    public void ARecipeOpensEvenWhenTheOpenNumbersAreUsedUp()
    {
        CloseTheSocialPack();
        // With 255 taken, counting on could wrap to 0, which means closed. The recipe has to end
        // up open regardless.
        keluGameInfo.SetSave_RecipeOpen(_001, 255);
        Set_FB_RecipeOpen(_063);
        Assert.True(keluGameInfo.IsRecipeOpenCntl(_063));
    }

    [Fact]
    public void PackNumbersConvertBothWays()
    {
        var items = Enum.GetValues<ePack_ItemIdx>().Where(Is_UseSecretNo).ToList();
        // Items 16 and 18 do not come back as themselves when converted there and back, so the
        // conversion must not be relied on as reversible for them.
        Assert.Equal([16, 18], items.Where(item => Chg_SecretNo(Chg_SecretNo(item)) != item).Select(item => (int)item));
        Assert.Equal([6, 7, 8, 9, 11, 12, 13, 14], items.Where(Is_PackSeason).Select(item => (int)item));
        // GENTEI_PACK has no item of its own: PACK_01 is returned and the number is logged.
        Assert.Equal(ePack_ItemIdx.PACK_01, Chg_SecretNo(GENTEI_PACK));
        AssertLogged("_997");
    }

    static void CloseTheSocialPack()
    {
        foreach (var recipe in FB_RECIPE_TBL) keluGameInfo.SetSave_RecipeOpen(recipe, 0);
    }

    static List<RECIPE_NO_DEF> CollectStamps() => Collect(Get_LoginBonus_RecipeOpen, recipe => Set_LoginBonus_RecipeOpen(recipe));

    static List<RECIPE_NO_DEF> Collect(Func<RECIPE_NO_DEF> next, Action<RECIPE_NO_DEF> give)
    {
        List<RECIPE_NO_DEF> given = [];
        // The limit of ten ends the loop when giving a recipe has no effect and next keeps naming
        // the same one; the test then fails on the list instead of hanging.
        while (next() is var recipe and not NONE && given.Count < 10)
        {
            give(recipe);
            given.Add(recipe);
        }

        return given;
    }
}
