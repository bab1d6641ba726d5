/*
 * Holds the fixed data of the simmering game: for each dish a timetable of commands, the
 * ingredients to put in and how the pot starts. Stir, Put and Fire build single commands, and
 * FinishAfter builds the common ending that the timetables append. Recipes ties a timetable to a
 * put list; the numbers in Put are indexes into that list, so the two have to be changed together.
 * Static fields are set up from top to bottom, so Recipes has to stay below the arrays it uses, or
 * it would store null.
 */
using static Kelu.Game.eKELU_CMD_ICON;
using static Kelu.Game.IN_INGRED_TYPE;
using static Kelu.Game._EFF_CONRO_POW_DEF;
using static Kelu.MiniGames.MG004._eMG004_USE_INGRED;

namespace Kelu.MiniGames.MG004;

/// <summary>All that differs from dish to dish. Times are in seconds.</summary>
static class MG004_Tbl
{
    /// <summary>
    /// Given to each command as its m_fMoveTime, whatever its kind.
    /// </summary>
    const float Travel = 8;

    /// <summary>
    /// Shared by dishes 0 and 9, which also share sc_clsCommandOrder00. Number 0 is poured in
    /// before play (IntroPours = 1), so that timetable asks only for 1, 2 and 3; 4 and 5 serve only
    /// as wrong choices.
    /// </summary>
    static readonly IN_INGRED_TYPE[] s_sPutResFileParameters_00 =
    [
        ingred_tool_bin_03_tomato, ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho, ingred_in_20_01_Curry,
        ingred_in_01_00_BreadCrumbs, ingred_in_07_00_Egg,
    ];

    /// <summary>
    /// Shared by dishes 5 and 6. Nothing is poured in beforehand, so numbers 0, 1 and 2 are all
    /// asked for, and 3 to 7 are the wrong choices.
    /// </summary>
    static readonly IN_INGRED_TYPE[] s_sPutResFileParameters_05 =
    [
        ingred_in_06_00_Milk, ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho, ingred_in_26_00_Oyster,
        ingred_in_59_00_Konsome, ingred_in_01_00_BreadCrumbs, ingred_in_20_01_Curry, ingred_in_07_00_Egg,
    ];

    /// <summary>
    /// Gaps add up: the commands appear at 0, 3, 7.5, 11.5, 16, 20, 23 and 27.5 seconds, and Finish
    /// brings the end icon at 36. Changing one gap shifts all that follow.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder00 =
    [
        Stir(1, 0, 2), Put(1, 2, 4, 3), Stir(3, 4.5f, 3), Put(2, 1, 5, 4), Fire(_EFF_CONRO_POW_MAXIMUM, 4.5f, 3), Stir(1, 4, 2),
        Put(3, 4, 5, 3, changesColor: true), Fire(_EFF_CONRO_POW_MIDDLE, 4.5f, 2), .. Finish,
    ];

    /// <summary>
    /// Number 4 is wanted twice, but only its first time changes the colour. The kinds at places 3
    /// and 4 come with numbers 2 and 3, so those puts can't be dropped alone.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder01 =
    [
        Put(0, 5, 7, 0), Stir(3, 4.5f, 3), Put(1, 6, 8, 4), Stir(3, 4.5f, 3), Fire(_EFF_CONRO_POW_MIDDLE, 4, 3), Put(2, 8, 9, 4),
        Stir(3, 4.5f, 3), Put(3, 5, 8, 4), Fire(_EFF_CONRO_POW_MIN, 4.5f, 3), Put(4, 7, 3, 4, changesColor: true),
        Put(4, 9, 1, 4.5f), .. FinishAfter(4.5f),
    ];

    static readonly clsCommandOrderInfo[] sc_clsCommandOrder02 =
    [
        Stir(1, 0, 2), Put(1, 3, 4, 3, changesColor: true), Fire(_EFF_CONRO_POW_MIDDLE, 4.5f, 3), Stir(1, 4, 2),
        Put(2, 5, 4, 3, changesColor: true), Stir(3, 4.5f, 3), Fire(_EFF_CONRO_POW_MIN, 4, 3), .. Finish,
    ];

    /// <summary>
    /// Without a Put, so dishes 3 and 10, which use it, can leave PutList empty. Adding one here
    /// calls for a put list in both.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder03 =
    [
        Stir(1, 0, 2), Fire(_EFF_CONRO_POW_MIDDLE, 3, 3), Stir(3, 4, 3), Stir(3, 4, 3), Fire(_EFF_CONRO_POW_MIN, 4, 3), .. Finish,
    ];

    /// <summary>
    /// Two are poured in before play, so the puts run from 2 to 5. The last one offers 2 as a wrong
    /// choice, though it was the right one earlier: an ingredient already used may be offered
    /// again.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder04 =
    [
        Stir(1, 5, 2), Put(2, 6, 7, 3), Fire(_EFF_CONRO_POW_MIDDLE, 4.5f, 3), Stir(1, 4, 2), Put(3, 7, 8, 3), Stir(3, 4.5f, 3),
        Put(4, 6, 8, 4), Stir(3, 4.5f, 3), Put(5, 2, 7, 4), Stir(3, 4.5f, 3), Fire(_EFF_CONRO_POW_MIN, 4, 3), .. Finish,
    ];

    /// <summary>
    /// Serves dishes 5 and 6, of which only the first is started hot. The puts come at 0, 4.5, 8.5
    /// and 13 seconds less the stir at 4.5, and the end icon at 22.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder05 =
    [
        Put(0, 3, 4, 0, changesColor: true), Stir(3, 4.5f, 3), Put(1, 5, 6, 4), Put(2, 7, 3, 4.5f), .. FinishAfter(4.5f),
    ];

    static readonly clsCommandOrderInfo[] sc_clsCommandOrder07 =
    [
        Stir(1, 0, 1), Put(0, 3, 4, 4, changesColor: true), Put(1, 5, 6, 4), Put(2, 7, 3, 4), Fire(_EFF_CONRO_POW_MIDDLE, 7, 3),
        .. FinishAfter(6),
    ];

    /// <summary>
    /// Number 0 is poured in before play, and number 1 brings the kind at place 1 of Kinds, so its
    /// Put and HiddenUntil belong together.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder08 =
    [
        Fire(_EFF_CONRO_POW_MAXIMUM, 0, 3), Put(1, 5, 6, 4), Put(2, 6, 7, 4, changesColor: true), Stir(1, 4, 2), Put(3, 5, 7, 3),
        Put(4, 5, 6, 4.5f), Stir(3, 4, 3), Fire(_EFF_CONRO_POW_MIN, 4, 3), .. Finish,
    ];

    /// <summary>
    /// The kind at place 4 stays hidden until number 4 goes in, which is asked for only at 31
    /// seconds, near the end.
    /// </summary>
    static readonly clsCommandOrderInfo[] sc_clsCommandOrder11 =
    [
        Fire(_EFF_CONRO_POW_MIDDLE, 0, 2), Put(0, 5, 6, 3, changesColor: true), Put(1, 0, 7, 4), Put(2, 4, 5, 4), Put(3, 1, 6, 4),
        Stir(3, 4.5f, 3), Fire(_EFF_CONRO_POW_MIN, 4.5f, 3), Stir(1, 4, 2), Put(4, 2, 7, 3), Fire(_EFF_CONRO_POW_MIDDLE, 4.5f, 2),
        .. FinishAfter(3),
    ];

    /// <summary>In the order of <see cref="_eMG004_PARA_DEF"/>.</summary>
    public static readonly Recipe[] Recipes =
    [
        new(Utensil.Ladle, sc_clsCommandOrder00)
        {
            Kinds = [MG004_10_01_Ingred, MG004_10_02_Ingred, MG004_10_03_Ingred],
            PutList = s_sPutResFileParameters_00, IntroPours = 1,
        },
        new(Utensil.Ladle, sc_clsCommandOrder01)
        {
            Kinds =
            [
                MG004_01_01_Ingred, MG004_01_02_Ingred, MG004_01_03_Ingred, MG004_01_04_Ingred, MG004_01_05_Ingred,
                MG004_01_06_Ingred,
            ],
            HiddenUntil = new() { [3] = 2, [4] = 3 },
            PutList =
            [
                ingred_in_03_00_Dashi, ingred_in_59_00_Konsome, ingred_in_14_00_Asari, ingred_in_12_00_Laurier,
                ingred_in_06_00_Milk, ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho, ingred_in_26_00_Oyster,
                ingred_in_01_00_BreadCrumbs, ingred_in_07_00_Egg,
            ],
            IsStartedHot = true,
        },
        new(Utensil.Spatula, sc_clsCommandOrder02)
        {
            Kinds = [MG004_20_01_Ingred],
            PutList =
            [
                ingred_tool_wine_00_00, ingred_in_121_00_Ketchup, ingred_in_26_00_Oyster, ingred_in_20_01_Curry,
                ingred_in_01_00_BreadCrumbs, ingred_in_07_00_Egg,
            ],
            IntroPours = 1,
        },
        new(Utensil.Chopsticks, sc_clsCommandOrder03),
        new(Utensil.Spatula, sc_clsCommandOrder04)
        {
            Kinds = [MG004_22_00_Ingred, MG004_01_05_Ingred],
            HiddenUntil = new() { [1] = 3 },
            PutList =
            [
                ingred_tool_bin_03_tomato, ingred_tool_wine_00_00, ingred_in_58_00_Buiyon, ingred_in_12_00_Laurier,
                ingred_tool_bin_000_Sio, ingred_tool_bin_001_Kosho, ingred_in_20_01_Curry, ingred_in_01_00_BreadCrumbs,
                ingred_in_07_00_Egg,
            ],
            IntroPours = 2,
        },
        new(Utensil.Ladle, sc_clsCommandOrder05)
        {
            Kinds = [MG004_23_01_Ingred, MG004_23_02_Ingred, MG004_23_03_Ingred], PutList = s_sPutResFileParameters_05,
            IsStartedHot = true,
        },
        new(Utensil.Spatula, sc_clsCommandOrder05) { PutList = s_sPutResFileParameters_05 },
        new(Utensil.Chopsticks, sc_clsCommandOrder07)
        {
            Kinds = [MG004_25_01_Ingred, MG004_25_02_Ingred, MG004_25_03_Ingred],
            PutList =
            [
                ingred_in_11_00_Shoyu, ingred_in_02_00_Water, ingred_tool_bin_000_Sio, ingred_in_26_00_Oyster,
                ingred_in_59_00_Konsome, ingred_in_01_00_BreadCrumbs, ingred_in_20_01_Curry, ingred_in_07_00_Egg,
            ],
            IsStartedHot = true,
        },
        new(Utensil.Spatula, sc_clsCommandOrder08)
        {
            Kinds = [MG004_26_00_Ingred, MG004_10_02_Ingred],
            HiddenUntil = new() { [1] = 1 },
            PutList =
            [
                ingred_tool_wine_00_00, ingred_in_17_00_FryVege, ingred_tool_bin_03_tomato, ingred_tool_bin_000_Sio,
                ingred_tool_bin_001_Kosho, ingred_in_20_01_Curry, ingred_in_01_00_BreadCrumbs, ingred_in_07_00_Egg,
            ],
            IntroPours = 1,
        },
        new(Utensil.Ladle, sc_clsCommandOrder00)
        {
            Kinds = [MG004_27_01_Ingred, MG004_27_02_Ingred, MG004_27_03_Ingred],
            PutList = s_sPutResFileParameters_00, IntroPours = 1,
        },
        new(Utensil.Chopsticks, sc_clsCommandOrder03),
        new(Utensil.Chopsticks, sc_clsCommandOrder11)
        {
            Kinds = [MG004_10_01_Ingred, MG004_10_02_Ingred, MG004_10_03_Ingred, MG004_29_04_Ingred, MG004_29_05_Ingred],
            HiddenUntil = new() { [4] = 4 },
            PutList =
            [
                ingred_in_11_00_Shoyu, ingred_in_03_00_Dashi, ingred_in_04_00_Sugar, ingred_in_02_00_Water,
                ingred_in_125_00_Ingen, ingred_in_20_01_Curry, ingred_in_01_00_BreadCrumbs, ingred_in_07_00_Egg,
            ],
            IsStartedHot = true,
        },
    ];

    /// <summary>
    /// As a property it is worked out when the timetables above are built; a field down here would
    /// still be null then.
    /// </summary>
    static clsCommandOrderInfo[] Finish => FinishAfter(4);

    /// <summary>
    /// The parameter is the gap before the first stir only. With 4, the commands come 4, 5.5, 7 and
    /// 8.5 seconds after the last one of the timetable.
    /// </summary>
    static clsCommandOrderInfo[] FinishAfter(float seconds) =>
        [Stir(1, seconds, 1), Stir(1, 1.5f, 1), Stir(1, 1.5f, 1), new(eKELU_CMD_ICON_END, 1.5f, Travel, 2)];

    static clsCommandOrderInfo Stir(int turns, float after, float window) =>
        new(eKELU_CMD_ICON_STIR, after, Travel, window) { Turns = turns };

    /// <param name="right">The ingredient that is wanted, by its number in the put list; the next two are wrong.</param>
    static clsCommandOrderInfo Put(int right, int wrong, int alsoWrong, float after, bool changesColor = false) =>
        new(eKELU_CMD_ICON_ENTER, after, Travel, 3.5f) { Candidates = [right, wrong, alsoWrong], m_iChgColor = changesColor };

    /// <summary>
    /// A power other than the lowest and the middle one gets the full-fire icon, while Power still
    /// stores what was passed.
    /// </summary>
    static clsCommandOrderInfo Fire(_EFF_CONRO_POW_DEF power, float after, float window) => new(
        power switch
        {
            _EFF_CONRO_POW_MIN => eKELU_CMD_ICON_FIRE_MIN,
            _EFF_CONRO_POW_MIDDLE => eKELU_CMD_ICON_FIRE_NORMAL,
            _ => eKELU_CMD_ICON_FIRE_MAX,
        }, after, Travel, window) { Power = power };
}
