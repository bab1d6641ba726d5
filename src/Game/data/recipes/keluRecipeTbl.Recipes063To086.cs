/*
 * Builds the step tables of recipes 063 to 086, each with six steps and the closing NONE entry
 * that Recipe appends. Step turns the short utensil name and the game's variant into prefixed
 * model names, and the lookups in this class later search for those names. Position matters: it is
 * the index that GetRecipeTbl, GetGameNoToIndex and CheckToolLoc use. Two rules hold in every
 * recipe here: the priorities are 4, 3 and 2 once each and 1 three times, and no two ingredients
 * share both timing and spot.
 */
using static Kelu.Game.GAME_NO_DEF;
using static Kelu.Game.RECIPE_IN_DEF;
using static Kelu.Game.RECIPE_LC_MG_DEF;

namespace Kelu.Game;

// A step: game, variant, combination priority; when and where its ingredient is set out; a utensil with its timing and spot.
public static partial class keluRecipeTbl
{
    /// <summary>
    /// Game _160 comes twice, so only the variant tells its steps apart: GetGameNoToIndex gives 2
    /// for variant 2 and 3 for variant 24. IN_LC00 is used three times, which works because the
    /// timings differ (TIM00, TIM02, TIM05).
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_063 = Recipe(
        Step(_141, 2, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_504, 0, 1, TIM00, IN_LC04, "nabe00", TIM00, TOOL_LC01),
        Step(_160, 2, 4, TIM02, IN_LC00, "oven_00", TIM00, TOOL_LC05),
        Step(_160, 24, 1, TIM00, IN_LC01),
        Step(_006, 3, 3, TIM03, IN_LC02),
        Step(_045, 1, 1, TIM05, IN_LC00));

    /// <summary>
    /// Four utensils stand on four different spots, so CheckToolLoc answers -1 for the first four
    /// steps. The last two name no utensil, keep the default spot NONE and get -2.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_064 = Recipe(
        Step(_037, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_141, 1, 1, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_024, 7, 3, TIM01, IN_LC02, "oven_00", TIM00, TOOL_LC05),
        Step(_052, 1, 2, TIM03, IN_LC02, "Blender_00", TIM00, TOOL_LC03),
        Step(_054, 2, 1, TIM04, IN_LC00),
        Step(_078, 10, 4, TIM05, IN_LC00));

    /// <summary>
    /// The variant is padded to two digits in the ingredient's model name, so variant 5 of the
    /// first step ends in "_05".
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_065 = Recipe(
        Step(_113, 5, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_007, 1, 1, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_004, 6, 4, TIM02, IN_LC02, "oven_00", TIM00, TOOL_LC05),
        Step(_321, 1, 1, TIM03, IN_LC02),
        Step(_297, 2, 1, TIM04, IN_LC00),
        Step(_262, 6, 2, TIM05, IN_LC00));

    /// <summary>
    /// The steamer and the pot share TOOL_LC01 and are kept apart by their timings, TIM00 and
    /// TIM04. CheckToolLoc compares spots and not timings, so it reports index 2 for the steamer's
    /// step and index 1 for the pot's.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_066 = Recipe(
        Step(_027, 2, 1, TIM00, IN_LC09, "Manaita00", TIM00, TOOL_LC00),
        Step(_060, 0, 1, TIM01, IN_LC00, "mushiki_00", TIM00, TOOL_LC01),
        Step(_328, 0, 1, TIM02, IN_LC00, "nabe00", TIM04, TOOL_LC01),
        Step(_021, 3, 4, TIM00, IN_LC01),
        Step(_004, 7, 3, TIM04, IN_LC09),
        Step(_374, 5, 2, TIM05, IN_LC00));

    /// <summary>
    /// Timings need not rise with the step index: the last step is set out at TIM03, after a step
    /// at TIM04. Sorting by timing would change the indexes.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_067 = Recipe(
        Step(_520, 1, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_502, 1, 3, TIM00, IN_LC01),
        Step(_504, 0, 1, TIM00, IN_LC04),
        Step(_125, 0, 1, TIM03, IN_LC00),
        Step(_021, 9, 2, TIM04, IN_LC00),
        Step(_206, 0, 1, TIM03, IN_LC01));

    /// <summary>
    /// Five steps in a row use IN_LC00, so their timings TIM01 to TIM05 must stay distinct.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_068 = Recipe(
        Step(_184, 0, 1, TIM00, IN_LC02, "Manaita00", TIM00, TOOL_LC00),
        Step(_024, 8, 3, TIM01, IN_LC00, "Blender_00", TIM00, TOOL_LC03),
        Step(_052, 4, 2, TIM02, IN_LC00, "oven_00", TIM00, TOOL_LC05),
        Step(_054, 3, 1, TIM03, IN_LC00),
        Step(_114, 2, 1, TIM04, IN_LC00),
        Step(_078, 11, 4, TIM05, IN_LC00));

    /// <summary>
    /// Get_LocatorNo compares whole names, so this recipe's pot is found only as "nabe04"; asking
    /// for "nabe00" here gives NONE.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_069 = Recipe(
        Step(_025, 2, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_020, 6, 4, TIM01, IN_LC00, "nabe04", TIM00, TOOL_LC01),
        Step(_007, 2, 1, TIM00, IN_LC02, "reizou_00", TIM00, TOOL_LC05),
        Step(_112, 1, 1, TIM03, IN_LC00),
        Step(_202, 3, 1, TIM04, IN_LC00),
        Step(_118, 4, 2, TIM05, IN_LC00));

    /// <summary>
    /// The last two ingredients both come at TIM03 and therefore need different spots, IN_LC01 and
    /// IN_LC04.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_070 = Recipe(
        Step(_113, 1, 4, TIM00, IN_LC09, "Manaita00", TIM00, TOOL_LC00),
        Step(_033, 0, 1, TIM01, IN_LC00, "nabe00", TIM00, TOOL_LC01),
        Step(_160, 29, 1, TIM02, IN_LC00),
        Step(_025, 1, 3, TIM00, IN_LC02),
        Step(_045, 2, 2, TIM03, IN_LC01),
        Step(_374, 6, 1, TIM03, IN_LC04));

    /// <summary>
    /// The third step's utensil "113_06" has the form of an ingredient model. It takes TOOL_LC01 at
    /// TIM04, the same spot and timing as the ingredient of the fifth step, so a change to one
    /// calls for a look at the other.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_071 = Recipe(
        Step(_357, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_043, 3, 2, TIM00, IN_LC02, "dutch_oven_00_00", TIM00, TOOL_LC01),
        Step(_108, 0, 1, TIM02, IN_LC00, "113_06", TIM04, TOOL_LC01),
        Step(_262, 7, 3, TIM03, IN_LC00),
        Step(_113, 6, 1, TIM04, TOOL_LC01),
        Step(_021, 11, 4, TIM05, IN_LC00));

    /// <summary>
    /// No ingredient uses TIM03; timings may leave gaps.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_072 = Recipe(
        Step(_024, 9, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_061, 3, 3, TIM01, IN_LC00, "Blender_00", TIM00, TOOL_LC03),
        Step(_039, 2, 1, TIM02, IN_LC00, "reizou_00", TIM00, TOOL_LC05),
        Step(_112, 2, 1, TIM02, IN_LC01),
        Step(_118, 5, 2, TIM04, IN_LC00),
        Step(_305, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// The plainest layout: one ingredient for each timing from TIM00 to TIM05, all on IN_LC00.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_073 = Recipe(
        Step(_121, 0, 2, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_003, 10, 3, TIM01, IN_LC00, "MeetChopper00", TIM00, TOOL_LC02),
        Step(_366, 1, 1, TIM02, IN_LC00, "Frypan00", TIM00, TOOL_LC01),
        Step(_065, 0, 1, TIM03, IN_LC00),
        Step(_115, 7, 4, TIM04, IN_LC00),
        Step(_262, 8, 1, TIM05, IN_LC00));

    /// <summary>
    /// The pan (TIM00) and the pot (TIM05) take turns on TOOL_LC01, so CheckToolLoc gives 3 for the
    /// pan's step and 1 for the pot's.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_074 = Recipe(
        Step(_128, 2, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_003, 11, 4, TIM01, IN_LC00, "Frypan00", TIM00, TOOL_LC01),
        Step(_046, 5, 1, TIM00, IN_LC01, "mixer_01", TIM00, TOOL_LC03),
        Step(_142, 0, 1, TIM00, IN_LC09, "nabe00", TIM05, TOOL_LC01),
        Step(_377, 0, 1, TIM03, IN_LC01),
        Step(_004, 8, 2, TIM05, IN_LC09));

    /// <summary>
    /// Two steps borrow a model: variant 3 of _022 shows "022_01" and variant 1 of _230 shows
    /// "230_00". Get_LocatorNo must be asked for the borrowed name, while GetGameNoToIndex still
    /// needs the real variant. The pan is listed before the pot but comes later, at TIM02.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_075 = Recipe(
        Step(_071, 3, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_022, 3, 4, TIM00, IN_LC04, "Frypan00", TIM02, TOOL_LC01, model: "022_01"),
        Step(_230, 1, 1, TIM00, IN_LC09, "nabe00", TIM00, TOOL_LC01, model: "230_00"),
        Step(_321, 2, 2, TIM03, IN_LC00),
        Step(_384, 0, 1, TIM04, IN_LC00),
        Step(_262, 9, 1, TIM05, IN_LC00));

    /// <summary>
    /// Three ingredients are set out together at TIM00 and need three spots; the later three can
    /// reuse IN_LC00.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_076 = Recipe(
        Step(_017, 1, 3, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_160, 30, 4, TIM00, IN_LC02, "kakigoori_00", TIM00, TOOL_LC03),
        Step(_310, 0, 2, TIM00, IN_LC01, "wagiri_00", TIM00, TOOL_LC02),
        Step(_121, 1, 1, TIM03, IN_LC00),
        Step(_374, 7, 1, TIM04, IN_LC00),
        Step(_114, 3, 1, TIM05, IN_LC00));

    /// <summary>
    /// The fifth ingredient goes to TOOL_LC01, where the pot stands. CheckToolLoc looks at utensil
    /// spots alone, so the pot's step still gets -1.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_077 = Recipe(
        Step(_141, 1, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_384, 0, 2, TIM00, IN_LC02, "nabe00", TIM00, TOOL_LC01),
        Step(_044, 2, 3, TIM00, IN_LC01),
        Step(_113, 7, 1, TIM00, IN_LC09),
        Step(_034, 2, 1, TIM04, TOOL_LC01),
        Step(_359, 0, 1, TIM05, IN_LC00));

    /// <summary>
    /// "X_none" is not the same as leaving the utensil out: it gets the prefix and holds TOOL_LC01
    /// from TIM05, so CheckToolLoc counts it. Pan, pot and "X_none" follow one another there at
    /// TIM00, TIM04 and TIM05.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_078 = Recipe(
        Step(_502, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_160, 23, 4, TIM00, IN_LC02, "Frypan00", TIM00, TOOL_LC01),
        Step(_142, 1, 3, TIM00, IN_LC09, "nabe00", TIM04, TOOL_LC01),
        Step(_003, 12, 1, TIM03, IN_LCNN, "X_none", TIM05, TOOL_LC01),
        Step(_113, 4, 2, TIM04, IN_LCNN),
        Step(_049, 3, 1, TIM05, IN_LCNN));

    /// <summary>
    /// A utensil may stand on an ingredient spot, as the fourth one does on IN_LC09, since both
    /// kinds of spot share one enum.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_079 = Recipe(
        Step(_267, 0, 4, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_311, 1, 3, TIM01, IN_LCNN, "Frypan00", TIM00, TOOL_LC01),
        Step(_012, 1, 2, TIM02, IN_LC01, "p_cutter_00_00", TIM00, TOOL_LC03),
        Step(_010, 0, 1, TIM03, IN_LCNN, "dogfryer_01_02", TIM00, IN_LC09),
        Step(_090, 2, 1, TIM04, IN_LCNN),
        Step(_277, 2, 1, TIM05, IN_LC02));

    /// <summary>
    /// The dish gives up IN_LC09 to "X_none" at TIM05, the same timing at which the last ingredient
    /// reaches the pot's spot.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_080 = Recipe(
        Step(_520, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_502, 0, 2, TIM00, IN_LC10, "nabe00", TIM00, TOOL_LC01),
        Step(_302, 1, 3, TIM02, IN_LCNN, "dish_19_11", TIM00, IN_LC09),
        Step(_003, 13, 1, TIM03, IN_LCNN, "X_none", TIM05, IN_LC09),
        Step(_004, 9, 1, TIM04, IN_LCNN),
        Step(_374, 8, 4, TIM05, TOOL_LC01));

    /// <summary>
    /// From 080 to 086 the ingredients follow one pattern of timings, spots and priorities; only
    /// games, variants and utensils differ.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_081 = Recipe(
        Step(_520, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_059, 1, 2, TIM00, IN_LC10, "nabe00", TIM00, TOOL_LC01),
        Step(_046, 6, 3, TIM02, IN_LCNN),
        Step(_002, 2, 1, TIM03, IN_LCNN),
        Step(_004, 10, 1, TIM04, IN_LCNN),
        Step(_034, 3, 4, TIM05, TOOL_LC01));

    static readonly RECIPE_TBL[] s_clsRECIPE_082 = Recipe(
        Step(_012, 2, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_048, 2, 2, TIM00, IN_LC10, "nabe00", TIM00, TOOL_LC01),
        Step(_022, 4, 3, TIM02, IN_LCNN),
        Step(_093, 2, 1, TIM03, IN_LCNN),
        Step(_020, 7, 1, TIM04, IN_LCNN),
        Step(_374, 9, 4, TIM05, TOOL_LC01));

    /// <summary>
    /// With the board as the only utensil, CheckToolLoc gives -1 for the first step and -2 for the
    /// others.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_083 = Recipe(
        Step(_065, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_031, 0, 2, TIM00, IN_LC10),
        Step(_366, 1, 3, TIM02, IN_LCNN),
        Step(_160, 31, 1, TIM03, IN_LCNN),
        Step(_321, 3, 1, TIM04, IN_LCNN),
        Step(_278, 0, 4, TIM05, TOOL_LC01));

    /// <summary>
    /// Lookups stay within one recipe: _160 with variant 1 is index 2 here, while variant 31, used
    /// in 083, gives -1.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_084 = Recipe(
        Step(_058, 0, 1, TIM00, IN_LC00, "Manaita00", TIM00, TOOL_LC00),
        Step(_026, 1, 2, TIM00, IN_LC10, "nabe00", TIM00, TOOL_LC01),
        Step(_160, 1, 3, TIM02, IN_LCNN),
        Step(_003, 14, 1, TIM03, IN_LCNN),
        Step(_032, 1, 1, TIM04, IN_LCNN),
        Step(_004, 11, 4, TIM05, TOOL_LC01));

    /// <summary>
    /// No step names a utensil, so each gets RECIPE_TBL.NoModel and spot NONE, and CheckToolLoc
    /// answers -2 throughout.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_085 = Recipe(
        Step(_007, 3, 1, TIM00, IN_LC00),
        Step(_012, 5, 2, TIM00, IN_LC10),
        Step(_128, 5, 3, TIM02, IN_LCNN),
        Step(_112, 5, 1, TIM03, IN_LCNN),
        Step(_078, 12, 1, TIM04, IN_LCNN),
        Step(_118, 6, 4, TIM05, TOOL_LC01));

    /// <summary>
    /// Without utensils as well. CopyRecipeTbl copies those empty utensil fields too, so a
    /// combination step that takes one of these loses the utensil it held before.
    /// </summary>
    static readonly RECIPE_TBL[] s_clsRECIPE_086 = Recipe(
        Step(_105, 7, 1, TIM00, IN_LC00),
        Step(_078, 13, 2, TIM00, IN_LC10),
        Step(_374, 10, 3, TIM02, IN_LCNN),
        Step(_316, 3, 1, TIM03, IN_LCNN),
        Step(_123, 2, 1, TIM04, IN_LCNN),
        Step(_114, 4, 4, TIM05, TOOL_LC01));
}
