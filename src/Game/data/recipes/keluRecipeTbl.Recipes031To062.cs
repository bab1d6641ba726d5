/*
 * Defines the steps of recipes _031 to _062, again six per recipe, built by static initializers
 * before the static constructor enters them in the table. Ingredient and utensil spots come from
 * one enum, and some recipes put a utensil on an IN spot or an ingredient on a TOOL spot, so
 * whoever looks for a free spot has to check both columns. Ingredients arrive by their own step's
 * turn and reuse a fixed spot only after the previous ingredient's turn. NONE and MAX need their
 * enum's name here, because several of the imported enums have them.
 */
using static Kelu.Game.GAME_NO_DEF;
using static Kelu.Game.RECIPE_IN_DEF;
using static Kelu.Game.RECIPE_LC_MG_DEF;

namespace Kelu.Game;

// A step: game, variant, combination priority; when and where its ingredient is set out; a utensil with its timing and spot.
public static partial class keluRecipeTbl
{
    /// <summary>
    /// Frypan00 is timed for TIM02 on TOOL_LC01, where nabe00 is entered from TIM00. _049 is the
    /// last step, but its ingredient arrives at TIM02, so IN_LC09 is taken from then on.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_031 = Recipe(
        Step(_117, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_113, 4, 1, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_160, 28, 3, TIM00, IN_LC04, "Frypan00", TIM02, TOOL_LC01),
        Step(_016, 0, 4, TIM00, IN_LC02),
        Step(_005, 3, 2, TIM04, IN_LCNN),
        Step(_049, 2, 1, TIM02, IN_LC09));

    /// <summary>
    /// IN_LC00 goes from _102 to _521 at TIM01 and to _046 at TIM03. _001 takes IN_LC09 at TIM04;
    /// TIM03 would be its earliest turn, since _161 uses the spot in the third step.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_033 = Recipe(
        Step(_102, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_521, 0, 1, TIM01, IN_LC00, "Frypan00", TIM00, TOOL_LC01),
        Step(_161, 0, 2, TIM02, IN_LC09),
        Step(_046, 1, 3, TIM03, IN_LC00),
        Step(_018, 0, 4, TIM00, IN_LC02),
        Step(_001, 1, 1, TIM04, IN_LC09));

    /// <summary>
    /// The first two steps are the same games and variants as in recipe _031, where they are key
    /// steps. Here they have priorities 4 and 3, so a short play begins with _121. That key step is
    /// shared with recipe _001; the replacement order on this side is _128, _113, _117.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_034 = Recipe(
        Step(_117, 0, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_113, 4, 3, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_121, 0, 1, TIM00, IN_LC03, "MeetChopper00", TIM00, TOOL_LC02),
        Step(_128, 2, 2, TIM00, IN_LC02, "mixer_01", TIM00, TOOL_LC03),
        Step(_003, 8, 1, TIM03, IN_LC09),
        Step(_004, 4, 1, TIM05, IN_LCNN));

    /// <summary>
    /// _090 with variant 1 has a row in s_clsGmTextIdxTbl_KeluMess2, which is searched first, so
    /// Kelu's line is 15. Variant 0, used in recipe _019, gets the line for the whole game, 19.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_035 = Recipe(
        Step(_160, 25, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_016, 0, 4, TIM00, IN_LC02, "Frypan00", TIM00, TOOL_LC01),
        Step(_090, 1, 1, TIM02, IN_LC00),
        Step(_010, 0, 3, TIM00, IN_LC04),
        Step(_001, 0, 1, TIM04, IN_LC00),
        Step(_262, 4, 1, TIM05, IN_LC00));

    static readonly RECIPE_TBL[] s_clsRECIPE_036 = Recipe(
        Step(_021, 7, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_043, 1, 2, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_042, 1, 3, TIM02, IN_LCNN, "oroshi00", TIM00, TOOL_LC02),
        Step(_008, 0, 4, TIM00, IN_LC02),
        Step(_046, 3, 1, TIM03, IN_LC09),
        Step(_002, 0, 1, TIM05, IN_LCNN));

    /// <summary>
    /// Four ingredients arrive at TIM00 and so need four different spots. X_none is listed with the
    /// third step but timed for TIM03 on TOOL_LC01, Frypan00's spot, so it takes effect on the turn
    /// after that step.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_037 = Recipe(
        Step(_502, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_160, 14, 3, TIM00, IN_LC09, "Frypan00", TIM00, TOOL_LC01),
        Step(_003, 6, 2, TIM00, IN_LC02, "X_none", TIM03, TOOL_LC01),
        Step(_059, 4, 4, TIM00, IN_LC05, "hakari_00", TIM00, TOOL_LC02),
        Step(_202, 1, 1, TIM04, IN_LCNN),
        Step(_113, 3, 1, TIM05, IN_LCNN));

    /// <summary>
    /// Priorities 2, 3 and 4 follow the list here, so replacement steps come in their order of
    /// play: _160, _003, _020.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_038 = Recipe(
        Step(_160, 23, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_003, 7, 3, TIM01, IN_LCNN, "nabe00", TIM00, TOOL_LC01),
        Step(_020, 3, 4, TIM02, IN_LCNN, "oven_00", TIM00, TOOL_LC05),
        Step(_113, 2, 1, TIM00, IN_LC02),
        Step(_115, 5, 1, TIM04, IN_LCNN),
        Step(_078, 7, 1, TIM05, IN_LCNN));

    /// <summary>
    /// dogfryer_01_02 is a utensil on an ingredient spot, IN_LC09, from TIM00. An ingredient given
    /// a fixed spot here must therefore not get that one.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_040 = Recipe(
        Step(_128, 4, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_118, 3, 3, TIM01, IN_LCNN, "Frypan00", TIM00, TOOL_LC01),
        Step(_052, 1, 2, TIM02, IN_LCNN, "dogfryer_01_02", TIM00, IN_LC09),
        Step(_054, 1, 1, TIM03, IN_LCNN, "mixer_00", TIM00, TOOL_LC02),
        Step(_311, 0, 1, TIM04, IN_LCNN, "reizou_00", TIM00, TOOL_LC05),
        Step(_374, 3, 1, TIM05, IN_LCNN));

    /// <summary>
    /// _105 and _114 must arrive exactly on their own turns: a turn earlier, IN_LC00 still belongs
    /// to the step before; a turn later, their own step has begun without them.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_042 = Recipe(
        Step(_160, 6, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_061, 0, 4, TIM00, IN_LC02, "Frypan00", TIM00, TOOL_LC01),
        Step(_115, 1, 1, TIM00, IN_LC05),
        Step(_295, 0, 2, TIM03, IN_LC00),
        Step(_105, 2, 1, TIM04, IN_LC00),
        Step(_114, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// _049 is played last but stands on IN_LC04 from TIM00, so that spot is taken for the whole
    /// recipe.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_043 = Recipe(
        Step(_510, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_511, 1, 1, TIM01, IN_LC00, "Cfrypan_00", TIM00, TOOL_LC01),
        Step(_160, 10, 4, TIM00, IN_LC09),
        Step(_021, 10, 3, TIM00, IN_LC02),
        Step(_025, 0, 2, TIM04, IN_LC00),
        Step(_049, 0, 1, TIM00, IN_LC04));

    /// <summary>
    /// All six ingredients use IN_LC00, each on its own turn from TIM00 to TIM05, so no timing can
    /// move on its own. Reordering the steps means renumbering the TIM values to match.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_045 = Recipe(
        Step(_128, 1, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_120, 0, 3, TIM01, IN_LC00, "mixer_00", TIM00, TOOL_LC03),
        Step(_177, 0, 2, TIM02, IN_LC00, "oven_00", TIM00, TOOL_LC05),
        Step(_326, 0, 1, TIM03, IN_LC00),
        Step(_078, 6, 1, TIM04, IN_LC00),
        Step(_105, 6, 1, TIM05, IN_LC00));

    /// <summary>
    /// The two kinds of spot are crossed at TIM05: the utensil dish_19_10 goes on IN_LC09, right
    /// after _004's turn there, and the ingredient of _136 on TOOL_LC01, nabe00's spot. The last
    /// step has priority 2, so a short play ends with _004.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_046 = Recipe(
        Step(_058, 0, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_026, 1, 3, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_160, 1, 1, TIM02, IN_LC00, "dish_19_10", TIM05, IN_LC09),
        Step(_003, 1, 1, TIM03, IN_LCNN),
        Step(_004, 0, 1, TIM04, IN_LC09),
        Step(_136, 0, 2, TIM05, TOOL_LC01));

    /// <summary>
    /// _241 with variant 0 is a key step here and in recipe _015, so a combination of the two has a
    /// step to replace. The order on this side is _016 (2), _005 (3), _097 (4).
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_049 = Recipe(
        Step(_097, 2, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_005, 5, 3, TIM01, IN_LC00, "crepepan_00", TIM00, TOOL_LC01),
        Step(_016, 0, 2, TIM00, IN_LC09),
        Step(_241, 0, 1, TIM00, IN_LC05),
        Step(_160, 11, 1, TIM00, IN_LC02),
        Step(_139, 1, 1, TIM02, IN_LC01));

    /// <summary>
    /// TOOL_LC01 is claimed three times: by nabe00 at TIM00, by the ingredient of _034 at TIM03 and
    /// by Frypan00 at TIM04. Frypan00 is listed with _034 but must stay a turn behind it, or both
    /// would claim the spot at once.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_050 = Recipe(
        Step(_117, 1, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_246, 0, 1, TIM01, IN_LC09, "nabe00", TIM00, TOOL_LC01),
        Step(_113, 0, 2, TIM02, IN_LC09, "mixer_00", TIM00, TOOL_LC03),
        Step(_034, 0, 1, TIM03, TOOL_LC01, "Frypan00", TIM04, TOOL_LC01),
        Step(_128, 3, 3, TIM00, IN_LC02),
        Step(_049, 1, 1, TIM04, IN_LC09));

    /// <summary>
    /// IN_LC00 gets a new ingredient on each of the first four turns, and the ingredient of _034
    /// goes on nabe00's spot, TOOL_LC01, at TIM05.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_051 = Recipe(
        Step(_097, 2, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_012, 3, 3, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_052, 2, 2, TIM02, IN_LC00, "hotyo_03", TIM00, TOOL_LC05),
        Step(_366, 0, 1, TIM03, IN_LC00),
        Step(_004, 3, 1, TIM04, IN_LC09),
        Step(_034, 1, 1, TIM05, TOOL_LC01));

    /// <summary>
    /// The closing _096 has priority 2, so a short play is _267, _131, _311. Variant 1 of _096 has
    /// name number 1; variant 0, used in recipe _056, has no row and gives 0.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_052 = Recipe(
        Step(_058, 0, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_026, 0, 3, TIM01, IN_LC01, "Frypan00", TIM00, TOOL_LC01),
        Step(_267, 0, 1, TIM02, IN_LCNN, "p_cutter_00_00", TIM00, TOOL_LC03),
        Step(_131, 0, 1, TIM03, IN_LCNN, "dogfryer_01_02", TIM00, IN_LC09),
        Step(_311, 1, 1, TIM04, IN_LCNN),
        Step(_096, 1, 2, TIM05, IN_LCNN));

    static readonly RECIPE_TBL[] s_clsRECIPE_053 = Recipe(
        Step(_097, 1, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_016, 0, 4, TIM00, IN_LC09, "Blender_00", TIM00, TOOL_LC03),
        Step(_005, 2, 2, TIM02, IN_LC00, "oven_00", TIM00, TOOL_LC05),
        Step(_024, 6, 1, TIM03, IN_LCNN),
        Step(_112, 4, 1, TIM04, IN_LCNN),
        Step(_078, 5, 1, TIM05, IN_LCNN));

    static readonly RECIPE_TBL[] s_clsRECIPE_055 = Recipe(
        Step(_353, 0, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_016, 0, 4, TIM00, IN_LC09, "mushiki_10", TIM00, TOOL_LC01),
        Step(_005, 0, 2, TIM02, IN_LCNN),
        Step(_112, 0, 1, TIM03, IN_LC00),
        Step(_027, 1, 1, TIM04, IN_LC09),
        Step(_080, 0, 1, TIM05, IN_LCNN));

    /// <summary>
    /// The key steps are the first, fourth and sixth, so a short play skips steps between them and
    /// not just at one end.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_056 = Recipe(
        Step(_008, 1, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_021, 0, 2, TIM00, IN_LC09, "Frypan00", TIM00, TOOL_LC01),
        Step(_043, 0, 3, TIM02, IN_LCNN, "oroshi00", TIM00, TOOL_LC02),
        Step(_042, 0, 1, TIM03, IN_LCNN),
        Step(_096, 0, 4, TIM04, IN_LCNN),
        Step(_001, 2, 1, TIM05, IN_LCNN));

    /// <summary>
    /// The fourth step lists no utensil but the fifth lists oven_00, so code that reads the
    /// utensils must pass over a gap, not stop at it. _267 has priority 2 here, though it is a key
    /// step in recipe _052.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_057 = Recipe(
        Step(_058, 0, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_026, 0, 3, TIM01, IN_LC00, "Frypan00", TIM00, TOOL_LC01),
        Step(_267, 0, 2, TIM02, IN_LCNN, "p_cutter_00_00", TIM00, TOOL_LC03),
        Step(_044, 1, 1, TIM00, IN_LC05),
        Step(_003, 2, 1, TIM03, IN_LC09, "oven_00", TIM00, TOOL_LC05),
        Step(_078, 4, 1, TIM05, IN_LCNN));

    static readonly RECIPE_TBL[] s_clsRECIPE_058 = Recipe(
        Step(_021, 3, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_141, 1, 3, TIM00, IN_LC02, "nabe00", TIM00, TOOL_LC01),
        Step(_006, 2, 4, TIM01, IN_LC09, "reizou_00", TIM00, TOOL_LC05),
        Step(_118, 0, 2, TIM03, IN_LCNN),
        Step(_046, 2, 1, TIM04, IN_LC00),
        Step(_022, 1, 1, TIM05, IN_LCNN));

    /// <summary>
    /// nabe03 is listed with the third step but timed for TIM04, so TOOL_LC01 is nabe00's until the
    /// fifth turn.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_059 = Recipe(
        Step(_021, 6, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_113, 1, 3, TIM00, IN_LC04, "nabe00", TIM00, TOOL_LC01),
        Step(_033, 0, 1, TIM02, IN_LCNN, "nabe03", TIM04, TOOL_LC01),
        Step(_020, 0, 2, TIM00, IN_LC02),
        Step(_171, 0, 1, TIM00, IN_LC09),
        Step(_262, 1, 1, TIM05, IN_LC00));

    /// <summary>
    /// _302 with variant 0 gets name number 1, while recipe _014 uses variant 1, which has no row
    /// and gives 0.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_061 = Recipe(
        Step(_302, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_304, 0, 1, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_020, 5, 3, TIM02, IN_LCNN, "oven_00", TIM00, TOOL_LC05),
        Step(_078, 8, 2, TIM00, IN_LC02),
        Step(_115, 6, 4, TIM04, IN_LC00),
        Step(_317, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// _004 takes IN_LC02 at TIM03, the first turn after _003 has used it. The closing _078 has
    /// priority 2, so a short play is _368, _321, _374.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_062 = Recipe(
        Step(_368, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_321, 0, 1, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_003, 9, 4, TIM00, IN_LC02, "oven_00", TIM00, TOOL_LC05),
        Step(_004, 5, 3, TIM03, IN_LC02),
        Step(_374, 4, 1, TIM04, IN_LC00),
        Step(_078, 9, 2, TIM05, IN_LC00));
}
