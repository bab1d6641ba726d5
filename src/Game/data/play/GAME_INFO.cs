namespace Kelu.Game;

/// <summary>The current play. It lives from one recipe set-up to the next, across every scene in between.</summary>
public sealed class GAME_INFO
{
    /// <summary>COMBI while a main and a side (Sub) recipe are cooked together.</summary>
    public RECIPE_NO_DEF m_eRecipeNo;
    public RECIPE_NO_DEF m_eRecipeNo_Main;
    public RECIPE_NO_DEF m_eRecipeNo_Sub;
    public RECIPE_NO_DEF m_eRecipeNo_Hakken;
    public RECIPE_TBL[]? m_clsRecipeTbl_Array;

    /// <summary>The current step, from 0.</summary>
    public short m_sMGCurNo;
    public short m_sMGCnt;
    public GAME_NO_DEF m_eGameNo;

    /// <summary>The name of the mini-game's scene.</summary>
    public string? m_strGameLevel;

    /// <summary>The variant of the mini-game.</summary>
    public int m_iGameParaNo;
    public GAME_FUNC_TBL? m_clsGameFuncTbl;
    public MINIGAME_ENDCOND_DEF m_eEndCond;
    public MG_STATE_DEF m_eMGState;
    public MG_STATE_END_DEF m_eMGEndState;

    /// <summary>Frames since the combo was last fed.</summary>
    public float m_fComboReset;
    public MINIGAMESCORE[] m_MG_Score = new MINIGAMESCORE[keluGameInfo.RECIPE_PROCESS_MAX];
    public int m_MG_Challenge;
    public bool m_bChallengeHighScore_ON;
    public bool m_bChallengeWeeklyHighScore_ON;

    /// <summary>The last challenge had no score to beat yet.</summary>
    public bool IsFirstChallengeScore;

    public GAMECTRL_CENTER_DEF m_eMGCameraCenter;
    public bool m_bOtameshiRecipe;
    public bool m_bOtameshiRecipe_Ticket;
    public int m_iKoukokuMGCnt;

    /// <summary>The ingredient item for a picture advert has been given during this recipe.</summary>
    public bool m_bADPic_Foodon;
    public bool m_bFBRentalPlay;
    public bool m_bMGRankVeryEasy;
}

/// <summary>The menu mode and sub mode, which the menu system sets at every scene change.</summary>
public sealed class KELU_GLOBAL_INFO
{
    public MENU_MODE_DEF m_eMenuMode;
    public MENU_MODE_SUB_DEF m_eMenuModeSub;
    public CHARNO_DEF m_eCharNo;
    public RECIPE_NO_DEF m_eRecipeNo;
}

/// <summary>Marks a scene object as belonging to the game information; it has no behaviour.</summary>
public sealed class keluGameEnumInfo : Component;

/// <summary>The number of a playable character. There is no choice of characters.</summary>
public enum CHARNO_DEF { NONE }
