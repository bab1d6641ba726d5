/*
 * Lists the cooking steps of four variants in playing order, each with its kind and base seconds.
 * The step records are shared within and between the lists, so changing Flip's 12 seconds changes
 * it in all four.
 */
using static Kelu.Game._eMG_PROGRESS_ICON_ORDER_DEF;

namespace Kelu.MiniGames.MG001;

enum _MG001_PARA_DEF { _000, _001, _002, _003, _MAX }

/// <summary>One step of the cooking, with its base time in seconds. No step reads the value.</summary>
sealed record MG001_PROGRESS_INFO(_eMG_PROGRESS_ICON_ORDER_DEF m_eProcKind, float m_fTime, int m_iValue = -1) : IShared;

/// <summary>The steps of each variant.</summary>
static class MG001_ProgressTbl
{
    static readonly MG001_PROGRESS_INFO Shake = new(_MOVE_PAN, 6), Press = new(_PUSH, 8), Flip = new(_CHANGE, 12);
    static readonly MG001_PROGRESS_INFO FullHeat = new(_HEAT_CONTROL_MAX, 6, 3), MediumHeat = new(_HEAT_CONTROL_NORMAL, 6, 3);
    static readonly MG001_PROGRESS_INFO Sauce = new(_SAUCE_IN, 5);

    /// <summary>
    /// Differs from variant 02 only in its last flip, a copy that carries the value 1; the shared
    /// Flip keeps -1.
    /// </summary>
    static readonly MG001_PROGRESS_INFO[] s_clsMG001ProgressInfo_00 =
        [Shake, Press, Flip, FullHeat, Flip, Shake, MediumHeat, Flip with { m_iValue = 1 }];

    static readonly MG001_PROGRESS_INFO[] s_clsMG001ProgressInfo_01 =
        [Shake, Flip, FullHeat, Flip, Press, Shake, MediumHeat, Flip, Shake, Flip];

    static readonly MG001_PROGRESS_INFO[] s_clsMG001ProgressInfo_02 =
        [Shake, Press, Flip, FullHeat, Flip, Shake, MediumHeat, Flip];

    static readonly MG001_PROGRESS_INFO[] s_clsMG001ProgressInfo_03 =
        [Shake, Flip, FullHeat, Flip, Sauce, Press, Shake, MediumHeat, Flip, Shake, Flip];

    /// <summary>
    /// Static fields are initialised from top to bottom, so this must stay below the four lists,
    /// and they below the steps; higher up it would collect nulls.
    /// </summary>
    public static readonly MG001_PROGRESS_INFO[][] s_clsMG001ProgressInfo =
        [s_clsMG001ProgressInfo_00, s_clsMG001ProgressInfo_01, s_clsMG001ProgressInfo_02, s_clsMG001ProgressInfo_03];
}
