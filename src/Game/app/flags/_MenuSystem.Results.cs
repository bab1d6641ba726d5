/*
 * Carries the outcome of a play from the scene that produced it to the screens that react to it,
 * through fields of the shared menu record. Each value has a setter, a getter and a clear, and
 * reading does not use it up, so the scene that has acted on a result must clear it. Empty is
 * marked by NONE, MAX, 0 or false, depending on the type. Normal play, gochi and diary each keep
 * their own main and sub recipe, so the three do not overwrite one another. The last group packs
 * its numbers into 16-bit fields.
 */
namespace Kelu.Game;

// The results of a play, set by the scene that produces them and cleared by the one that has acted on them.
public static partial class _MenuSystem
{
    public static void SET_NEW_PLAY_RECIPENO_MAIN(RECIPE_NO_DEF eRecipe) => Info.m_eNewRecipeNo_Main = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_PLAY_RECIPENO_MAIN() => Info.m_eNewRecipeNo_Main;
    /// <summary>
    /// NONE stands for no recipe. Until this is called, the getter goes on returning the recipe of
    /// the earlier play.
    /// </summary>
    public static void CLR_NEW_PLAY_RECIPENO_MAIN() => Info.m_eNewRecipeNo_Main = RECIPE_NO_DEF.NONE;

    /// <summary>
    /// Stored apart from the main recipe, so a play with only a main dish should not leave an old
    /// sub recipe behind: clear both.
    /// </summary>
    public static void SET_NEW_PLAY_RECIPENO_SUB(RECIPE_NO_DEF eRecipe) => Info.m_eNewRecipeNo_Sub = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_PLAY_RECIPENO_SUB() => Info.m_eNewRecipeNo_Sub;
    public static void CLR_NEW_PLAY_RECIPENO_SUB() => Info.m_eNewRecipeNo_Sub = RECIPE_NO_DEF.NONE;

    public static void SET_NEW_PLAY_RECIPE_RESULT(RECIPE_RANK_DEF eResult) => Info.m_eNewRecipeResult = eResult;
    public static RECIPE_RANK_DEF GET_NEW_PLAY_RECIPE_RESULT() => Info.m_eNewRecipeResult;
    /// <summary>
    /// The empty mark is MAX here, not NONE as for recipes. A reader must rule out MAX before
    /// treating the value as a rank.
    /// </summary>
    public static void CLR_NEW_PLAY_RECIPE_RESULT() => Info.m_eNewRecipeResult = RECIPE_RANK_DEF.MAX;

    public static void SET_MM_CLEAR_RECIPEGAME() => Info.m_bClearRecipeGame = true;
    public static void CLR_MM_CLEAR_RECIPEGAME() => Info.m_bClearRecipeGame = false;
    public static bool CHK_MM_CLEAR_RECIPEGAME() => Info.m_bClearRecipeGame;

    /// <summary>
    /// Separate from the cleared flag above; neither setter lowers the other, so a caller has to
    /// keep the two consistent.
    /// </summary>
    public static void SET_MM_PLAY_UNJUDGED() => Info.m_bPlayUnjudged = true;
    public static void CLR_MM_PLAY_UNJUDGED() => Info.m_bPlayUnjudged = false;
    public static bool CHK_MM_PLAY_UNJUDGED() => Info.m_bPlayUnjudged;

    /// <summary>
    /// The doujyou flags sit in their own sub-object, and the opened and cleared flags are raised
    /// and lowered independently.
    /// </summary>
    public static void SET_MM_NEW_DOUJYOUOPEN() => Info.m_clsDoujyouInfo.m_bNew_DoujyouOpen = true;
    public static void CLR_MM_NEW_DOUJYOUOPEN() => Info.m_clsDoujyouInfo.m_bNew_DoujyouOpen = false;
    public static bool CHK_MM_NEW_DOUJYOUOPEN() => Info.m_clsDoujyouInfo.m_bNew_DoujyouOpen;

    public static void SET_MM_NEW_DOUJYOUCLEAR() => Info.m_clsDoujyouInfo.m_bNew_DoujyouClear = true;
    public static void CLR_MM_NEW_DOUJYOUCLEAR() => Info.m_clsDoujyouInfo.m_bNew_DoujyouClear = false;
    public static bool CHK_MM_NEW_DOUJYOUCLEAR() => Info.m_clsDoujyouInfo.m_bNew_DoujyouClear;

    /// <summary>
    /// Holds one rank only, so a second opening before the first is announced replaces it.
    /// </summary>
    public static void SET_MM_NEW_DIFFOPEN(MG_RANK_DEF eMGRank) => Info.m_eNewDiffOpen = eMGRank;
    public static MG_RANK_DEF GET_MM_NEW_DIFFOPEN() => Info.m_eNewDiffOpen;
    public static void CLR_MM_NEW_DIFFOPEN() => Info.m_eNewDiffOpen = MG_RANK_DEF.NONE;

    /// <summary>
    /// Counts one more retry despite its SET_ name: after a clear, three calls make the getter
    /// return 3.
    /// </summary>
    public static void SET_MG_RETRY_CNT() => Info.m_iMGRetry++;
    public static int GET_MG_RETRY_CNT() => Info.m_iMGRetry;
    /// <summary>
    /// The count carries on from one game to the next unless this is called in between.
    /// </summary>
    public static void CLR_MG_RETRY_CNT() => Info.m_iMGRetry = 0;

    public static void SET_RECIPERESULT_VIWER() => Info.m_bRecipeResultViwer = true;
    public static void CLR_RECIPERESULT_VIWER() => Info.m_bRecipeResultViwer = false;
    public static bool GET_RECIPERESULT_VIWER() => Info.m_bRecipeResultViwer;

    /// <summary>
    /// Plain on and off state with no count: raising it twice still needs only one clear.
    /// </summary>
    public static void SET_ORDERRESULT_KELU() => Info.m_bOrderResultKelu = true;
    public static void CLR_ORDERRESULT_KELU() => Info.m_bOrderResultKelu = false;
    public static bool CHK_ORDERRESULT_KELU() => Info.m_bOrderResultKelu;

    /// <summary>Draws whether a perfect dish is followed by the offer to share it.</summary>
    public static bool IS_RECIPE_PERFECT_SNS_POPUP_DISP() => qzRand.IsGetRandPer(25);

    /// <summary>
    /// The gochi pair mirrors the main and sub recipes above in separate fields. Clearing the
    /// normal pair does not touch it.
    /// </summary>
    public static void SET_NEW_PLAY_RECIPENO_MAIN_GOCHI(RECIPE_NO_DEF eRecipe) => Info.m_eNewRecipeNo_Main_Gochi = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_PLAY_RECIPENO_MAIN_GOCHI() => Info.m_eNewRecipeNo_Main_Gochi;
    public static void CLR_NEW_PLAY_RECIPENO_MAIN_GOCHI() => Info.m_eNewRecipeNo_Main_Gochi = RECIPE_NO_DEF.NONE;

    public static void SET_NEW_PLAY_RECIPENO_SUB_GOCHI(RECIPE_NO_DEF eRecipe) => Info.m_eNewRecipeNo_Sub_Gochi = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_PLAY_RECIPENO_SUB_GOCHI() => Info.m_eNewRecipeNo_Sub_Gochi;
    public static void CLR_NEW_PLAY_RECIPENO_SUB_GOCHI() => Info.m_eNewRecipeNo_Sub_Gochi = RECIPE_NO_DEF.NONE;

    public static void SET_NEW_PLAY_GOCHISOUMODE(MINIGAMESCORE eResult) => Info.m_eQuest_GochisouResult = eResult;
    public static MINIGAMESCORE GET_NEW_PLAY_GOCHISOUMODE() => Info.m_eQuest_GochisouResult;
    /// <summary>
    /// Uses MAX as the empty mark, as the rank does, so test for it before using the value as a
    /// score.
    /// </summary>
    public static void CLR_NEW_PLAY_GOCHISOUMODE() => Info.m_eQuest_GochisouResult = MINIGAMESCORE.MAX;

    /// <summary>
    /// The third pair of recipes, for the diary, is cleared by its own methods only.
    /// </summary>
    public static void SET_NEW_PLAY_RECIPENO_MAIN_DIARY(RECIPE_NO_DEF eRecipe) => Info.m_eNewRecipeNo_Main_Diary = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_PLAY_RECIPENO_MAIN_DIARY() => Info.m_eNewRecipeNo_Main_Diary;
    public static void CLR_NEW_PLAY_RECIPENO_MAIN_DIARY() => Info.m_eNewRecipeNo_Main_Diary = RECIPE_NO_DEF.NONE;

    public static void SET_NEW_PLAY_RECIPENO_SUB_DIARY(RECIPE_NO_DEF eRecipe) => Info.m_eNewRecipeNo_Sub_Diary = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_PLAY_RECIPENO_SUB_DIARY() => Info.m_eNewRecipeNo_Sub_Diary;
    public static void CLR_NEW_PLAY_RECIPENO_SUB_DIARY() => Info.m_eNewRecipeNo_Sub_Diary = RECIPE_NO_DEF.NONE;

    public static void SET_NEW_PLAY_SEALPUT(int iQuest_SealPut) => Info.m_iQuest_SealPut = iQuest_SealPut;
    public static int GET_NEW_PLAY_SEALPUT() => Info.m_iQuest_SealPut;
    /// <summary>
    /// 0 is the empty value, so a stored 0 cannot be told from a cleared one.
    /// </summary>
    public static void CLR_NEW_PLAY_SEALPUT() => Info.m_iQuest_SealPut = 0;

    /// <summary>
    /// The number is cut to 16 bits. In C#'s default unchecked arithmetic only 0 to 65535 survive
    /// unchanged: 65537 comes back as 1, and -1 comes back as 65535.
    /// </summary>
    public static void SET_NEW_PLAY_RECIPETYPE(int iRecipeType) => Info.m_strNewPlaySecret.m_usRecipeType = (ushort)iRecipeType;
    public static int GET_NEW_PLAY_RECIPETYPE() => Info.m_strNewPlaySecret.m_usRecipeType;
    public static void CLR_NEW_PLAY_RECIPETYPE() => Info.m_strNewPlaySecret.m_usRecipeType = 0;

    /// <summary>
    /// The same cast applies to gold: 70000 would be read back as 4464, that is 70000 - 65536.
    /// </summary>
    public static void SET_NEW_PLAY_RECIPEGOLD(int iRecipeGold) => Info.m_strNewPlaySecret.m_usRecipeGold = (ushort)iRecipeGold;
    public static int GET_NEW_PLAY_RECIPEGOLD() => Info.m_strNewPlaySecret.m_usRecipeGold;
    public static void CLR_NEW_PLAY_RECIPEGOLD() => Info.m_strNewPlaySecret.m_usRecipeGold = 0;

    public static void SET_NEW_PLAY_RECIPEMAKE(int iRecipeMake) => Info.m_strNewPlaySecret.m_usRecipeMake = (ushort)iRecipeMake;
    /// <summary>
    /// Widens the stored ushort back to int, so the result is never negative.
    /// </summary>
    public static int GET_NEW_PLAY_RECIPEMAKE() => Info.m_strNewPlaySecret.m_usRecipeMake;
    public static void CLR_NEW_PLAY_RECIPEMAKE() => Info.m_strNewPlaySecret.m_usRecipeMake = 0;

    public static void SET_NEW_PLAY_COMBITYPE(int iCombiType) => Info.m_strNewPlaySecret.m_usCombiType = (ushort)iCombiType;
    public static int GET_NEW_PLAY_COMBITYPE() => Info.m_strNewPlaySecret.m_usCombiType;
    /// <summary>
    /// Resets this one field. There is no single call in this group that empties all of the 16-bit
    /// values, so each needs its own clear.
    /// </summary>
    public static void CLR_NEW_PLAY_COMBITYPE() => Info.m_strNewPlaySecret.m_usCombiType = 0;

    /// <summary>
    /// One field with two sets of names: what is stored here is also what the HAKKENCLEAR getter
    /// returns.
    /// </summary>
    public static void SET_NEW_PLAY_BROMGOCHISOU(int iBromGochisou) =>
        Info.m_strNewPlaySecret.m_usBromGochisou = (ushort)iBromGochisou;
    public static int GET_NEW_PLAY_BROMGOCHISOU() => Info.m_strNewPlaySecret.m_usBromGochisou;
    public static void CLR_NEW_PLAY_BROMGOCHISOU() => Info.m_strNewPlaySecret.m_usBromGochisou = 0;
    /// <summary>
    /// Has no storage or setter of its own beside it and reads the BROMGOCHISOU value.
    /// </summary>
    public static int GET_NEW_PLAY_HAKKENCLEAR() => GET_NEW_PLAY_BROMGOCHISOU();
    /// <summary>
    /// Also empties the BROMGOCHISOU value, so call it only when both readings are finished with.
    /// </summary>
    public static void CLR_NEW_PLAY_HAKKENCLEAR() => CLR_NEW_PLAY_BROMGOCHISOU();
}
