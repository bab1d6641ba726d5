/*
 * Gathers the step arrays into one table whose rows pair a recipe number with its steps. The
 * arrays are static fields of the same partial class, so their initializers run first and the
 * static constructor then collects them. A row keeps a reference to its array, so a change to a
 * step shows through the table as well. Here _001 means a recipe; where the steps are written, the
 * same name means a mini-game.
 */
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

public static partial class keluRecipeTbl
{
    /// <summary>
    /// Index and enum value agree from NONE (0) to _086 (72), so these rows must keep the order of
    /// the enum. The last entry is null, hence the nullable element type.
    /// </summary>
    static readonly RECIPE_TBL_INFO?[] s_clsRecipeTbl_Array;

    // A constructor, because it runs only after the step arrays of the other files are built.
    static keluRecipeTbl()
    {
        // After _086 index and value part: the second NONE row is at 73, the value of _087, and
        // the COMBI row is at 74 although COMBI is 88, so its value cannot serve as the index.
        s_clsRecipeTbl_Array =
        [
            new(NONE, s_clsRecipeNONE),
            new(_001, s_clsRECIPE_001), new(_002, s_clsRECIPE_002), new(_003, s_clsRECIPE_003), new(_004, s_clsRECIPE_004),
            new(_005, s_clsRECIPE_005), new(_006, s_clsRECIPE_006), new(_007, s_clsRECIPE_007), new(_008, s_clsRECIPE_008),
            new(_009, s_clsRECIPE_009), new(_010, s_clsRECIPE_010), new(_011, s_clsRECIPE_011), new(_012, s_clsRECIPE_012),
            new(_013, s_clsRECIPE_013), new(_014, s_clsRECIPE_014), new(_015, s_clsRECIPE_015), new(_018, s_clsRECIPE_018),
            new(_019, s_clsRECIPE_019), new(_020, s_clsRECIPE_020), new(_022, s_clsRECIPE_022), new(_023, s_clsRECIPE_023),
            new(_024, s_clsRECIPE_024), new(_025, s_clsRECIPE_025), new(_026, s_clsRECIPE_026), new(_030, s_clsRECIPE_030),
            new(_031, s_clsRECIPE_031), new(_033, s_clsRECIPE_033), new(_034, s_clsRECIPE_034), new(_035, s_clsRECIPE_035),
            new(_036, s_clsRECIPE_036), new(_037, s_clsRECIPE_037), new(_038, s_clsRECIPE_038), new(_040, s_clsRECIPE_040),
            new(_042, s_clsRECIPE_042), new(_043, s_clsRECIPE_043), new(_045, s_clsRECIPE_045), new(_046, s_clsRECIPE_046),
            new(_049, s_clsRECIPE_049), new(_050, s_clsRECIPE_050), new(_051, s_clsRECIPE_051), new(_052, s_clsRECIPE_052),
            new(_053, s_clsRECIPE_053), new(_055, s_clsRECIPE_055), new(_056, s_clsRECIPE_056), new(_057, s_clsRECIPE_057),
            new(_058, s_clsRECIPE_058), new(_059, s_clsRECIPE_059), new(_061, s_clsRECIPE_061), new(_062, s_clsRECIPE_062),
            new(_063, s_clsRECIPE_063), new(_064, s_clsRECIPE_064), new(_065, s_clsRECIPE_065), new(_066, s_clsRECIPE_066),
            new(_067, s_clsRECIPE_067), new(_068, s_clsRECIPE_068), new(_069, s_clsRECIPE_069), new(_070, s_clsRECIPE_070),
            new(_071, s_clsRECIPE_071), new(_072, s_clsRECIPE_072), new(_073, s_clsRECIPE_073), new(_074, s_clsRECIPE_074),
            new(_075, s_clsRECIPE_075), new(_076, s_clsRECIPE_076), new(_077, s_clsRECIPE_077), new(_078, s_clsRECIPE_078),
            new(_079, s_clsRECIPE_079), new(_080, s_clsRECIPE_080), new(_081, s_clsRECIPE_081), new(_082, s_clsRECIPE_082),
            new(_083, s_clsRECIPE_083), new(_084, s_clsRECIPE_084), new(_085, s_clsRECIPE_085), new(_086, s_clsRECIPE_086),
            new(NONE, s_clsRecipeNONE),
            new(COMBI, s_clsRECIPE_Combi),
            null,
        ];
    }
}
