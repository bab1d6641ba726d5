namespace Kelu.Game;

/// <summary>
/// What is being played right now (recipe, step, mini-game, grades, menu mode) and the rules by which plays become saved
/// results. This file sets up a recipe and walks its steps.
/// </summary>
public static partial class keluGameInfo
{
    static readonly KELU_GLOBAL_INFO s_strGlobalInfo = new();
    static GAME_INFO s_strGameInfo = new();

    static qzSaveData.KELU_SAVE_DATA? Save => keluSaveData.getKeluSAVEdata();

    static RECIPE_TBL[] Steps => s_strGameInfo.m_clsRecipeTbl_Array ?? [];

    public static void Init() => InitAdCoinTbl();

    public static GAME_INFO getGameInfo() => s_strGameInfo;

    public static void clearGameInfo(bool bAll)
    {
        if (!bAll)
            qzDebug.Warning("not support bAll");
        s_strGameInfo = new GAME_INFO();
    }

    public static void clearGameInfo_MGData() => qzDebug.Warning("not support clearGameInfo_MGData");

    /// <summary>Does nothing: the menu mode lasts for the whole run.</summary>
    public static void clearGlobalInfo()
    {
    }

    /// <summary>
    /// Starts a recipe. The sub mode of a short play, the dojo or a 24-hour rental must be set before the call.
    /// </summary>
    public static void setGameInfo_Recipe(RECIPE_NO_DEF eRecipeNo)
    {
        clearGameInfo(true);
        s_strGameInfo.m_eRecipeNo = eRecipeNo;
        s_strGlobalInfo.m_eRecipeNo = eRecipeNo;
        s_strGameInfo.m_clsRecipeTbl_Array = keluRecipeTbl.GetRecipeTbl(eRecipeNo);
        s_strGameInfo.m_sMGCnt = GetRecipeMGCnt(eRecipeNo);

        if (_MenuSystem.CHK_MM_MODE_OTAMESHI())
        {
            s_strGameInfo.m_bOtameshiRecipe = !CHK_MENU_MODE_RENTAL24() && IsOtameshiRecipe(eRecipeNo);
            if (CHK_MENU_MODE_FOODON())
                keluFoodon.SetMGCurNext();
        }

        s_strGameInfo.m_bFBRentalPlay = eRecipeNo != RECIPE_NO_DEF.NONE && IsBorrowedFromFriend(eRecipeNo);

        _MenuSystem.CLR_QUEST_SKIPRECIPE();
        if (CHK_MENU_MODE_DOUJYOU() || CHK_MENU_MODE_RENTAL24())
            _MenuSystem.SET_QUEST_SKIPRECIPE();

        setGameInfo_MiniGame();
    }

    public static short GetRecipeMGCnt(RECIPE_NO_DEF eRecipeNo)
    {
        var steps = keluRecipeTbl.GetRecipeTbl(eRecipeNo) ?? [];
        short count = 0;
        while (count < steps.Length && steps[count].m_eGameNo != GAME_NO_DEF.NONE)
            count++;
        return count;
    }

    public static RECIPE_NO_DEF MG_GET_RECIPENO() => s_strGameInfo.m_eRecipeNo;
    public static RECIPE_NO_DEF MG_GET_RECIPENO_MAIN() => s_strGameInfo.m_eRecipeNo_Main;
    public static void MG_SET_RECIPENO_MAIN(RECIPE_NO_DEF eRecipeNo) => s_strGameInfo.m_eRecipeNo_Main = eRecipeNo;
    public static RECIPE_NO_DEF MG_GET_RECIPENO_SUB() => s_strGameInfo.m_eRecipeNo_Sub;
    public static void MG_SET_RECIPENO_SUB(RECIPE_NO_DEF eRecipeNo) => s_strGameInfo.m_eRecipeNo_Sub = eRecipeNo;

    public static short GET_MGCURNO() => s_strGameInfo.m_sMGCurNo;
    public static void SET_MGCURNO(int sMGCurNo) => s_strGameInfo.m_sMGCurNo = (short)sMGCurNo;
    public static void ADD_MGCURNO() => s_strGameInfo.m_sMGCurNo++;
    public static short GET_MGCURMAX() => s_strGameInfo.m_sMGCnt;

    public static RECIPE_TBL? GET_RECIPETBL_NOW() => Steps.ElementAtOrDefault(GET_MGCURNO());

    /// <summary>
    /// The next step; its game is NONE when the recipe is over, which in a short play is after the last key step.
    /// </summary>
    public static RECIPE_TBL GET_RECIPETBL_NEXT()
    {
        int next = GET_MGCURNO() + 1;
        if (CHK_MENU_MODE_FOODON() && next < Steps.Length && !Steps.Skip(next).Any(step => step.IsKeyStep))
            next = RECIPE_PROCESS_MAX - 1;
        return StepOrEndMarker(next);
    }

    public static RECIPE_TBL GET_RECIPETBL_BACK() => StepOrEndMarker(GET_MGCURNO() - 1);

    public static GAME_NO_DEF GET_MGNO_NOW() => GET_RECIPETBL_NOW()?.m_eGameNo ?? GAME_NO_DEF.NONE;

    /// <summary>The number of the step (koutei) that plays this variant, or the length of the step array.</summary>
    public static int GetKouteiNo(GAME_NO_DEF eGameNo, int iGameParaNo)
    {
        int step = keluRecipeTbl.GetGameNoToIndex(MG_GET_RECIPENO(), eGameNo, iGameParaNo);
        return step >= 0 ? step : Steps.Length;
    }

    public static void SET_OTAMESHI_RECIPE() => s_strGameInfo.m_bOtameshiRecipe = true;
    public static void CLR_OTAMESHI_RECIPE() => s_strGameInfo.m_bOtameshiRecipe = false;
    public static bool CHK_OTAMESHI_RECIPE() => s_strGameInfo.m_bOtameshiRecipe;

    public static void SET_OAMESHI_RECIPE_TICKET() => s_strGameInfo.m_bOtameshiRecipe_Ticket = true;
    public static void CLR_OTAMESHI_RECIPE_TICKET() => s_strGameInfo.m_bOtameshiRecipe_Ticket = false;
    public static bool CHK_OTAMESHI_RECIPE_TICKET() => s_strGameInfo.m_bOtameshiRecipe_Ticket;

    public static void SET_FBRENTAL_PLAY() => s_strGameInfo.m_bFBRentalPlay = true;
    public static void CLR_FBRENTAL_PLAY() => s_strGameInfo.m_bFBRentalPlay = false;
    public static bool CHK_FBRENTAL_PLAY() => s_strGameInfo.m_bFBRentalPlay;

    static bool IsBorrowedFromFriend(RECIPE_NO_DEF recipe) =>
        task_FBFriendRental.IsRentalPlay(recipe, out _, out bool playable) && playable;

    static RECIPE_TBL StepOrEndMarker(int index)
    {
        if (Steps.ElementAtOrDefault(index) is { } step)
            return step;

        qzDebug.Error($"Over Cnt:{GET_MGCURNO()}[{Steps.Length}]");
        return keluRecipeTbl.GetRecipeTbl(RECIPE_NO_DEF.NONE, 0)!;
    }
}
