/*
 * Maps a kind of reaction and a variant to the body, eye and mouth animations that make it up. Row
 * builds the fixed table from typed enum values, and GetCharaPose searches it from the top,
 * counting the rows of the wanted category. Callers get the table's own row, with the animations
 * as plain numbers, or null if there is no such variant.
 */
using static Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>One reaction: the numbers of a body, an eye and a mouth animation.</summary>
public sealed record CHARA_POSE_INFO_TBL(
    eCHARA_POSE_CATEGORY_DEF m_eCategory, int m_iBodyNo, int m_iEyeNo, int m_iMouthNo, float m_fAnimSpd_Body = 1) : IShared;

/// <summary>The characters' reactions. A row's variant is its place among the rows of its category.</summary>
public static class func_CharaPose
{
    public const int POSE_INFO_LIMIT = 999;

    /// <summary>
    /// The order of rows within a category is data: a row put before others of its category shifts
    /// their variants, while rows of different categories may stand in any order. BROM_COM fills
    /// NO1 to NO6; a seventh row there would answer to the type NONE, whose value is 6.
    /// </summary>
    public static readonly CHARA_POSE_INFO_TBL[] s_clsCharaPoseTbl_Array =
    [
        Row(WAIT, Body.WAIT, Eye.RESULT_GOOD, Mouth.NORMAL),
        Row(VERYGOOD, Body.RECOVRY_SUCCESS, Eye.RECOVRY_SUCCESS, Mouth.SHOCK),
        Row(VERYGOOD, Body.SMISS1, Eye.HEART, Mouth.RESULT_VERYGOOD),
        Row(GOOD, Body.SMISS1, Eye.RECOVRY_SUCCESS, Mouth.NORMAL),
        Row(GOOD, Body.RESULT_VERYGOOD, Eye.RECOVRY_SUCCESS, Mouth.NORMAL),
        Row(BAD, Body.UDEKUMI_WAIT, Eye.SMISS2_FUSHIME, Mouth.RESULT_BAD),
        Row(BAD, Body.SINGLE_GOOD, Eye.RECOVRY_SUCCESS, Mouth.NORMAL),
        Row(RR_PERFECT, Body.RECOVRY_SUCCESS, Eye.HEART, Mouth.RESULT_GOOD),
        Row(RR_GOOD, Body.RECOVRY_SUCCESS, Eye.RESULT_GOOD, Mouth.RESULT_VERYGOOD),
        Row(RR_NORMAL, Body.WAIT_MG, Eye.RESULT_GOOD, Mouth.NORMAL),
        Row(RR_BAD, Body.SMISS1, Eye.BECHA, Mouth.SHOCK),
        Row(REACTION, Body.RECOVRY_SUCCESS, Eye.RESULT_GOOD, Mouth.NORMAL),
        Row(REACTION, Body.SMISS1, Eye.HEART, Mouth.NORMAL),
        Row(BROM_COM, Body.BROM_SHISHOKU, Eye.BROM_SHISHOKU, Mouth.BROM_SHISHOKU),
        Row(BROM_COM, Body.BROM_SHISHOKU_WAIT, Eye.RESULT_GOOD, Mouth.BROM_SHISHOKU_WAIT),
        Row(BROM_COM, Body.BROM_CLOCHE_OPEN, Eye.RESULT_GOOD, Mouth.BROM_CLOCHE_OPEN),
        Row(BROM_COM, Body.BROM_FREEZE_LOOP, Eye.BROM_FREEZE_LOOP, Mouth.BROM_FREEZE_LOOP),
        Row(BROM_COM, Body.BROM_KYOROKYORO_LOOP, Eye.BROM_KYOROKYORO_LOOP, Mouth.BROM_KYOROKYORO_LOOP),
        Row(BROM_COM, Body.SHOCK, Eye.RESULT_GOOD, Mouth.RESULT_VERYGOOD),
        Row(BROM_GOOD, Body.BROM_KIRAKIRA_LOOP, Eye.BROM_KIRAKIRA_LOOP, Mouth.BROM_KIRAKIRA_LOOP),
        Row(BROM_GOOD, Body.BROM_KAKIKOMU_LOOP, Eye.RECOVRY_SUCCESS, Mouth.BROM_KAKIKOMU_LOOP),
        Row(BROM_GOOD, Body.BROM_JUMP, Eye.BROM_JUMP, Mouth.BROM_JUMP),
        Row(BROM_GOOD, Body.BROM_GOOD, Eye.NONE, Mouth.NONE),
        Row(BROM_GOOD, Body.RECOVRY_SUCCESS, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD),
        Row(BROM_NORMAL, Body.BROM_GOKKUN, Eye.RESULT_GOOD, Mouth.BROM_GOKKUN),
        Row(BROM_NORMAL, Body.BROM_R_GOOD, Eye.RESULT_GOOD, Mouth.BROM_R_GOOD),
        Row(BROM_NORMAL, Body.GATTU, Eye.BROM_SHISHOKU, Mouth.BROM_R_GOOD),
        Row(BROM_BAD, Body.BROM_FURUFURU, Eye.TENME, Mouth.BROM_FURUFURU),
        Row(BROM_BAD, Body.BROM_HIKITURI, Eye.BROM_HIKITURI, Mouth.BROM_HIKITURI),
        Row(NONE, Body.WAIT, Eye.NORMAL, Mouth.NORMAL),
    ];

    public static CHARA_POSE_INFO_TBL? GetCharaPose(eCHARA_POSE_CATEGORY_DEF eCategory, eCHARA_POSE_TYPE_DEF eType)
    {
        // Counts only rows of the wanted category, because && skips the increment for the others.
        // For BAD and NO2, the first BAD row compares 0 with 1 and the second 1 with 1, which
        // returns the SINGLE_GOOD row.
        int variant = 0;
        foreach (var row in s_clsCharaPoseTbl_Array)
            if (row.m_eCategory == eCategory && variant++ == (int)eType) return row;
        // Reached by a category without rows, such as MAX, and by a variant past the last row,
        // such as RR_GOOD with NO2.
        qzDebug.Warning($"not buffer :{eCategory}:{eType}");
        return null;
    }

    /// <summary>
    /// The enum parameters let the compiler catch swapped columns, which the record's plain ints
    /// would not. The body speed stays at its default of 1.
    /// </summary>
    static CHARA_POSE_INFO_TBL Row(eCHARA_POSE_CATEGORY_DEF category, Body body, Eye eye, Mouth mouth) =>
        new(category, (int)body, (int)eye, (int)mouth);
}
