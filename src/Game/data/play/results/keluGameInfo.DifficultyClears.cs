namespace Kelu.Game;

// One bit for each dish cooked perfectly at NORMAL, and one for HARD. A side recipe of NONE means the main recipe alone.
public static partial class keluGameInfo
{
    public static void SetSave_DifficultyClear(MG_RANK_DEF eRank, RECIPE_NO_DEF eRecipe_Main, RECIPE_NO_DEF eRecipe_Sub) =>
        WriteClearBit(eRank, eRecipe_Main, eRecipe_Sub, 1);

    public static void DelSave_DifficultyClear(MG_RANK_DEF eRank, RECIPE_NO_DEF eRecipe_Main, RECIPE_NO_DEF eRecipe_Sub) =>
        WriteClearBit(eRank, eRecipe_Main, eRecipe_Sub, 0);

    /// <summary>The bit, or -1 where none is kept.</summary>
    public static int GetSave_DifficultyClear(MG_RANK_DEF eRank, RECIPE_NO_DEF eRecipe_Main, RECIPE_NO_DEF eRecipe_Sub) =>
        FindClearBit(eRank, eRecipe_Main, eRecipe_Sub) is var (bits, index)
            ? qzDataBitCtl.GetDataBit(bits, keluSaveData.SAVE_DIFF_BIT, index)
            : -1;

    /// <summary>Also true for an invalid pair and without a save, where nothing is left to clear.</summary>
    public static bool IsSave_DifficultyClear(MG_RANK_DEF eRank, RECIPE_NO_DEF eRecipe_Main, RECIPE_NO_DEF eRecipe_Sub) =>
        eRank is MG_RANK_DEF.NORMAL or MG_RANK_DEF.HARD && GetSave_DifficultyClear(eRank, eRecipe_Main, eRecipe_Sub) != 0;

    // The backup server exchanges whole bytes of the lists.
    public static void SetSave_DifficultyClear_Index(MG_RANK_DEF eRank, bool bCombi, int iIndex, int iPara) =>
        ClearBits(eRank, bCombi).SetEntry(iIndex, (byte)iPara);

    public static int GetSave_DifficultyClear_Index(MG_RANK_DEF eRank, bool bCombi, int iIndex) =>
        ClearBits(eRank, bCombi) is { } bits ? bits.EntryAt(iIndex) : -1;

    static List<byte>? ClearBits(MG_RANK_DEF difficulty, bool combination) => (difficulty, combination) switch
    {
        (MG_RANK_DEF.NORMAL, false) => Save?.m_strDifficulty.m_ucClearNormal_Recipe_Array,
        (MG_RANK_DEF.NORMAL, true) => Save?.m_strDifficulty.m_ucClearNormal_Combie_Array,
        (MG_RANK_DEF.HARD, false) => Save?.m_strDifficulty.m_ucClearHard_Recipe_Array,
        (MG_RANK_DEF.HARD, true) => Save?.m_strDifficulty.m_ucClearHard_Combie_Array,
        _ => null,
    };

    static (List<byte> Bits, int Index)? FindClearBit(MG_RANK_DEF difficulty, RECIPE_NO_DEF main, RECIPE_NO_DEF side)
    {
        bool combination = side != RECIPE_NO_DEF.NONE;
        if (ClearBits(difficulty, combination) is not { } bits)
            return null;

        int index = combination ? getCombiSaveNo(main, side) : (int)main;
        return index < 0 ? null : (bits, index);
    }

    static void WriteClearBit(MG_RANK_DEF difficulty, RECIPE_NO_DEF main, RECIPE_NO_DEF side, byte value)
    {
        if (FindClearBit(difficulty, main, side) is var (bits, index))
            qzDataBitCtl.SetDataBit(bits, value, keluSaveData.SAVE_DIFF_BIT, index);
    }
}
