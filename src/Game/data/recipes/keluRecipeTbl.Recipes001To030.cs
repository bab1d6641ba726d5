/*
 * Defines the steps of recipes _001 to _030, one array each, which the static constructor enters
 * in the table under the recipe's number. The Step calls stand in order of play and the TIM values
 * count along them, TIM00 for the first and TIM05 for the sixth. Two rules hold here and must
 * survive an edit: no ingredient arrives after its own step's turn, and one that reuses a fixed
 * spot arrives only after the turn of the ingredient before it. Each recipe has three steps of
 * priority 1 and one each of 2, 3 and 4.
 */
using static Kelu.Game.GAME_NO_DEF;
using static Kelu.Game.RECIPE_IN_DEF;
using static Kelu.Game.RECIPE_LC_MG_DEF;

namespace Kelu.Game;

// A step: game, variant, combination priority; when and where its ingredient is set out; a utensil with its timing and spot.
public static partial class keluRecipeTbl
{
    /// <summary>
    /// _160 and _003 both use IN_LC00, so the second waits until TIM01, when the first step is
    /// over. Steps that replace a shared key step go by priority, _012 (2), _160 (3), _003 (4),
    /// which is not the order in which they are listed.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_001 = Recipe(
        Step(_160, 0, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_003, 0, 4, TIM01, IN_LC00, "Frypan00", TIM00, TOOL_LC01),
        Step(_121, 0, 1, TIM00, IN_LC09, "MeetChopper00", TIM00, TOOL_LC02),
        Step(_012, 1, 2, TIM03, IN_LCNN),
        Step(_010, 0, 1, TIM04, IN_LCNN),
        Step(_001, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// After the first step each ingredient arrives on its own turn, TIM01 to TIM05, at a spot the
    /// scene picks, so IN_LC00 is the one fixed ingredient spot.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_002 = Recipe(
        Step(_120, 0, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_146, 0, 1, TIM01, IN_LCNN, "Frypan00", TIM00, TOOL_LC01),
        Step(_115, 0, 3, TIM02, IN_LCNN, "kama_00", TIM00, TOOL_LC04),
        Step(_039, 0, 2, TIM03, IN_LCNN),
        Step(_202, 0, 1, TIM04, IN_LCNN),
        Step(_216, 0, 1, TIM05, IN_LCNN));

    /// <summary>
    /// IN_LC09 serves three steps in turn: _016 has it from TIM00 and is played second, _005 takes
    /// it at TIM02 and is played fourth, _230 takes it at TIM04 and is played last. With _005 at
    /// TIM01, two ingredients would claim the spot during the second step.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_003 = Recipe(
        Step(_141, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_016, 0, 3, TIM00, IN_LC09, "Frypan00", TIM00, TOOL_LC01),
        Step(_353, 0, 4, TIM00, IN_LC04),
        Step(_005, 6, 1, TIM02, IN_LC09),
        Step(_018, 0, 2, TIM00, IN_LC02),
        Step(_230, 0, 1, TIM04, IN_LC09));

    /// <summary>
    /// _233 is the fifth step but arrives at TIM02, the first turn on which IN_LC09 is free again,
    /// as _071 needs that spot in the second step.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_004 = Recipe(
        Step(_015, 0, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_071, 0, 1, TIM01, IN_LC09, "nabe00", TIM00, TOOL_LC01),
        Step(_006, 0, 3, TIM00, IN_LC02),
        Step(_012, 0, 4, TIM03, IN_LCNN),
        Step(_233, 0, 1, TIM02, IN_LC09),
        Step(_262, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// mixer_01 and hakari_00 share TOOL_LC02 by time, at TIM03 and TIM00. mixer_01 is listed with
    /// the fifth step yet comes on the fourth turn: a utensil's timing is its own, not that of the
    /// step that lists it.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_005 = Recipe(
        Step(_024, 1, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_052, 0, 1, TIM01, IN_LCNN, "Frypan00", TIM00, TOOL_LC01),
        Step(_059, 2, 3, TIM00, IN_LC09, "Blender_00", TIM00, TOOL_LC03),
        Step(_128, 0, 2, TIM00, IN_LC02, "hakari_00", TIM00, TOOL_LC02),
        Step(_109, 0, 1, TIM04, IN_LCNN, "mixer_01", TIM03, TOOL_LC02),
        Step(_337, 0, 1, TIM05, IN_LCNN));

    /// <summary>
    /// _123 arrives at TIM01 but is played fifth, so IN_LC04 must stay its own for the turns
    /// between.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_006 = Recipe(
        Step(_374, 0, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_025, 1, 4, TIM00, IN_LC02, "nabe00", TIM00, TOOL_LC01),
        Step(_071, 1, 2, TIM00, IN_LC09),
        Step(_306, 0, 1, TIM03, IN_LC00),
        Step(_123, 1, 1, TIM01, IN_LC04),
        Step(_316, 1, 1, TIM05, IN_LC00));

    /// <summary>
    /// _022 with variant 0 has no row in s_clsGmTextIdxTbl_KeluMess2, so GetMGFuncText_KeluMessNo
    /// falls back to the line for the whole game, 7. Variant 2, used in recipe _024, gets 5.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_007 = Recipe(
        Step(_160, 12, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_022, 0, 2, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_007, 0, 1, TIM02, IN_LCNN, "oven_00", TIM00, TOOL_LC05),
        Step(_024, 3, 4, TIM03, IN_LC01, "Blender_00", TIM00, TOOL_LC03),
        Step(_105, 0, 1, TIM04, IN_LCNN),
        Step(_078, 0, 1, TIM05, IN_LCNN));

    static readonly RECIPE_TBL[] s_clsRECIPE_008 = Recipe(
        Step(_005, 2, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_105, 1, 2, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_078, 1, 1, TIM02, IN_LCNN, "oven_00", TIM00, TOOL_LC05),
        Step(_061, 0, 4, TIM00, IN_LC02),
        Step(_297, 1, 1, TIM03, IN_LC09),
        Step(_114, 1, 1, TIM05, IN_LC00));

    /// <summary>
    /// The first three ingredients all arrive at TIM00 and so need three different spots.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_009 = Recipe(
        Step(_025, 2, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_061, 1, 4, TIM00, IN_LC02, "nabe00", TIM00, TOOL_LC01),
        Step(_115, 2, 2, TIM00, IN_LC09),
        Step(_126, 0, 1, TIM03, IN_LCNN),
        Step(_389, 0, 1, TIM04, IN_LCNN),
        Step(_262, 2, 1, TIM05, IN_LCNN));

    static readonly RECIPE_TBL[] s_clsRECIPE_010 = Recipe(
        Step(_097, 3, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_024, 2, 4, TIM00, IN_LC09, "Frypan00", TIM00, TOOL_LC01),
        Step(_045, 0, 2, TIM02, IN_LCNN, "Blender_00", TIM00, TOOL_LC03),
        Step(_105, 3, 1, TIM03, IN_LCNN, "oven_00", TIM00, TOOL_LC05),
        Step(_078, 3, 1, TIM04, IN_LCNN),
        Step(_107, 0, 1, TIM05, IN_LCNN));

    /// <summary>
    /// Manaita00 is listed with the second step but is still set out at TIM00, since the listing
    /// step does not decide the timing. nabe04 is timed for TOOL_LC01 two turns after Frypan00.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_011 = Recipe(
        Step(_003, 3, 1, TIM00, IN_LC02, "Frypan00", TIM00, TOOL_LC01),
        Step(_025, 2, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_020, 2, 4, TIM02, IN_LC09, "nabe04", TIM02, TOOL_LC01),
        Step(_105, 4, 2, TIM03, IN_LCNN, "reizou_00", TIM00, TOOL_LC05),
        Step(_202, 2, 1, TIM04, IN_LCNN),
        Step(_118, 2, 1, TIM05, IN_LCNN));

    /// <summary>
    /// _109 with variant 1 gets name number 1 from GetMGFuncText_NameNo; recipe _005 uses variant
    /// 0, which has no row and gives 0. Changing a variant can thus change the name shown for it.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_012 = Recipe(
        Step(_160, 22, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_020, 1, 4, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_054, 0, 2, TIM00, IN_LC09, "oven_00", TIM00, TOOL_LC05),
        Step(_109, 1, 1, TIM03, IN_LCNN),
        Step(_374, 2, 3, TIM04, IN_LCNN),
        Step(_078, 2, 1, TIM05, IN_LCNN));

    /// <summary>
    /// _016 is a key step here, but the same game and variant has priority 3 in recipes _003 and
    /// _025: the priority belongs to the recipe's step, not to the mini-game.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_013 = Recipe(
        Step(_097, 0, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_016, 0, 1, TIM00, IN_LC04, "Blender_00", TIM00, TOOL_LC03),
        Step(_024, 4, 4, TIM02, IN_LC05, "crepepan_00", TIM00, TOOL_LC01),
        Step(_139, 0, 1, TIM03, IN_LCNN),
        Step(_061, 0, 2, TIM00, IN_LC02),
        Step(_115, 3, 1, TIM04, IN_LC09));

    /// <summary>
    /// Two spots are used twice: TOOL_LC01 by Frypan00 and, from TIM01, nabe00; IN_LC09 by _003
    /// and, on the very next turn, _004.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_014 = Recipe(
        Step(_027, 0, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_302, 1, 1, TIM01, IN_LCNN, "Frypan00", TIM00, TOOL_LC01),
        Step(_044, 1, 1, TIM00, IN_LC04, "nabe00", TIM01, TOOL_LC01),
        Step(_160, 27, 4, TIM00, IN_LC02),
        Step(_003, 4, 3, TIM04, IN_LC09),
        Step(_004, 1, 1, TIM05, IN_LC09));

    /// <summary>
    /// The ingredient of _241 is set out on a utensil spot, TOOL_LC03, from TIM00, so a utensil
    /// added here must not claim that spot before the second step is over.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_015 = Recipe(
        Step(_160, 11, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_241, 0, 1, TIM00, TOOL_LC03, "nabe00", TIM00, TOOL_LC01),
        Step(_015, 1, 1, TIM00, IN_LC09),
        Step(_374, 1, 2, TIM02, IN_LC02),
        Step(_115, 4, 3, TIM04, IN_LCNN),
        Step(_277, 1, 1, TIM05, IN_LCNN));

    /// <summary>
    /// The key steps are the last three, so a short play is the second half of the list: _048,
    /// _003, _004.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_018 = Recipe(
        Step(_121, 0, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_006, 0, 4, TIM01, IN_LCNN, "Frypan00", TIM00, TOOL_LC01),
        Step(_012, 0, 2, TIM02, IN_LCNN, "MeetChopper00", TIM00, TOOL_LC02),
        Step(_048, 0, 1, TIM03, IN_LCNN),
        Step(_003, 5, 1, TIM04, IN_LC09),
        Step(_004, 2, 1, TIM05, IN_LC09));

    /// <summary>
    /// _024 arrives at TIM01, a turn before its step, which works because no other step here names
    /// IN_LC02.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_019 = Recipe(
        Step(_037, 0, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_059, 0, 4, TIM00, IN_LC09, "Frypan00", TIM00, TOOL_LC01),
        Step(_024, 0, 1, TIM01, IN_LC02, "hakari_00", TIM00, TOOL_LC02),
        Step(_090, 0, 1, TIM03, IN_LC00, "Blender_00", TIM00, TOOL_LC03),
        Step(_061, 0, 3, TIM00, IN_LC04),
        Step(_297, 0, 1, TIM04, IN_LC09));

    /// <summary>
    /// reizou_00 is listed with the fourth step but timed for TIM05, so it comes with the sixth.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_020 = Recipe(
        Step(_037, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_353, 0, 2, TIM00, IN_LC09, "nabe00", TIM00, TOOL_LC01),
        Step(_059, 3, 3, TIM00, IN_LC02, "hakari_00", TIM00, TOOL_LC02),
        Step(_020, 4, 4, TIM03, IN_LC09, "reizou_00", TIM05, TOOL_LC05),
        Step(_061, 2, 1, TIM04, IN_LC00),
        Step(_118, 1, 1, TIM05, IN_LC00));

    /// <summary>
    /// _161 has no slack: it arrives on its own turn, TIM03, and _001 needs IN_LC00 on the next
    /// one.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_022 = Recipe(
        Step(_021, 2, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_015, 1, 2, TIM00, IN_LC09, "Frypan00", TIM00, TOOL_LC01),
        Step(_043, 2, 3, TIM01, IN_LC02),
        Step(_161, 1, 4, TIM03, IN_LC00),
        Step(_001, 3, 1, TIM04, IN_LC00),
        Step(_277, 0, 1, TIM05, IN_LC09));

    static readonly RECIPE_TBL[] s_clsRECIPE_023 = Recipe(
        Step(_021, 3, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_160, 10, 4, TIM00, IN_LC09, "grill00", TIM00, TOOL_LC04),
        Step(_017, 0, 3, TIM00, IN_LC02, "tubo_00", TIM00, TOOL_LC03),
        Step(_093, 0, 1, TIM03, IN_LC09),
        Step(_334, 0, 1, TIM04, IN_LC00),
        Step(_030, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// _048 arrives one turn before its step. TIM01 is the earliest it could have, since _012 holds
    /// IN_LC00 during the first step.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_024 = Recipe(
        Step(_012, 2, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_052, 3, 3, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_032, 0, 2, TIM00, IN_LC02),
        Step(_048, 1, 1, TIM02, IN_LC00),
        Step(_046, 4, 1, TIM04, IN_LCNN),
        Step(_022, 2, 1, TIM05, IN_LCNN));

    /// <summary>
    /// TOOL_LC02 has three entries: Blender_00 at TIM00, takoyaki_00 at TIM03 and X_none at TIM04.
    /// X_none is not the text of NoModel, so a comparison with NoModel does not catch it.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_025 = Recipe(
        Step(_021, 8, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_016, 0, 3, TIM00, IN_LC02, "Blender_00", TIM00, TOOL_LC02),
        Step(_024, 5, 4, TIM02, IN_LC00, "takoyaki_00", TIM03, TOOL_LC02),
        Step(_105, 5, 1, TIM03, IN_LC00, "X_none", TIM04, TOOL_LC02),
        Step(_207, 0, 1, TIM04, IN_LCNN),
        Step(_341, 0, 1, TIM05, IN_LCNN));

    static readonly RECIPE_TBL[] s_clsRECIPE_026 = Recipe(
        Step(_520, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_160, 5, 2, TIM00, IN_LC09, "nabe00", TIM00, TOOL_LC01),
        Step(_059, 1, 4, TIM00, IN_LC04, "hakari_00", TIM00, TOOL_LC02),
        Step(_005, 1, 3, TIM03, IN_LC00),
        Step(_046, 0, 1, TIM01, IN_LC02),
        Step(_002, 1, 1, TIM05, IN_LC09));

    /// <summary>
    /// _080 is a key step with the same variant in recipe _055, so the two dishes share it in a
    /// combination. The replacement order on this side is _017 (2), _310 (3), _026 (4).
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_030 = Recipe(
        Step(_160, 26, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_017, 1, 2, TIM00, IN_LC02, "wagiri_00", TIM00, TOOL_LC02),
        Step(_026, 2, 4, TIM00, IN_LC04),
        Step(_310, 0, 3, TIM03, IN_LCNN),
        Step(_080, 0, 1, TIM00, IN_LC09),
        Step(_262, 5, 1, TIM05, IN_LCNN));
}
