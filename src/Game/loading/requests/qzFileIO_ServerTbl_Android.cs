/*
 * Holds four fixed tables of bundle names, for the games, the title, the recipes and the picture
 * puzzle, and hands each out through its own getter. Each list of names goes through Table, which
 * gives every name the same checksum and closes the list with one more entry made without a name.
 * The tables are built once, when the type is initialised, and the getters return these very
 * arrays, so a caller that writes into one changes it for all later callers.
 */
namespace Kelu.Game;

/// <summary>The names of all bundles, in lower case.</summary>
public static class qzFileIO_ServerTbl_Android
{
    /// <summary>A checksum is only ever compared with 0, to tell that a name is listed.</summary>
    const uint Listed = 1;

    /// <summary>
    /// The numbers have gaps and the words after them follow no rule, so these names are spelled
    /// out, where the recipe and puzzle tables compute theirs.
    /// </summary>
    static readonly FILE_SERVER_TBL[] s_clsFileSeverTbl_Array = Table(
    [
        // Cooking
        "mg002_ageru", "mg004_boil", "mg006_putinbowl", "mg007_mash", "mg008_suriorosu", "mg015_takelettuce", "mg017_dividecut",
        "mg020_boil2", "mg021_slide", "mg022_ageru3", "mg024_multiblender", "mg025_superechop", "mg027_steam",
        "mg030_charcoalmaker", "mg031_cutfish", "mg032_aku", "mg033_egg", "mg034_movezaru", "mg037_dividekimi", "mg039_slicer",
        "mg042_cutsinew", "mg043_slap", "mg044_canopen", "mg045_bowlaeru", "mg046_iroiromabusu", "mg048_makeball",
        "mg049_saute2", "mg052_nobasu", "mg054_diedrawing", "mg059_hakatteireru", "mg060_mochituki", "mg065_sumeshi",
        "mg071_boil_countdown", "mg080_dropmodel", "mg093_skeweringred_3", "mg097_powderspirit", "mg102_takescales",
        "mg107_jaminsert", "mg108_surikomu", "mg109_makegyouza", "mg112_drainput", "mg113_temperaturecontrol",
        "mg115_paintpaste", "mg117_pastamachine", "mg118_putfridge", "mg120_koneru", "mg123_hotdog", "mg125_sushimaku",
        "mg126_maku", "mg128_mixer", "mg136_serve", "mg139_bakecrepe", "mg142_wineopener", "mg146_stretchpizza",
        "mg161_ajituke", "mg171_yuderuippatu", "mg177_handnobasu", "mg184_shifter", "mg202_tearleaf", "mg206_sushi",
        "mg207_maketakoyaki", "mg216_putinkama", "mg233_makecabbageroll", "mg241_namaham", "mg246_formdough", "mg262_piece2",
        "mg277_burger", "mg278_wrap", "mg295_spreadcreamside", "mg302_pickcherry", "mg304_cherryseed", "mg305_putout",
        "mg310_wagiri", "mg316_saucegake", "mg317_catch", "mg321_drawface", "mg326_rollinstick", "mg328_mochitearing",
        "mg334_soakingtare", "mg337_burngyouza", "mg341_takoyakiin", "mg357_kizamu", "mg359_crushice", "mg366_noodlecut",
        "mg368_panhozi", "mg374_timingcooking", "mg377_flambe", "mg384_cutstem", "mg389_kirikabu", "mg502_ika", "mg504_maguro",
        "mg510_crab", "mg511_crab", "mg520_ebi", "mg521_tara",

        // Game house
        "mg602_hamburgershop", "mg606_juiceshop", "mg609_calc", "mg610_candy", "mg611_vocablary", "mg612_aquarium",
        "mg613_feedcat", "mg614_difencecandy", "mg615_icecreamshop", "mg616_passthechange", "mg621_harvest", "mg622_banana",
        "mg623_fireworks", "mg624_pineapple", "mg626_kanji", "mg628_feedbird", "mg631_roundbirds", "mg635_basketcatch",
        "mg636_scrolldeliver", "mg637_takecake", "mg638_concentration", "mg640_balance", "mg646_packinbox", "mg649_sortvege",
        "mg651_egghunt", "mg652_howmany", "mg653_plantflower", "mg654_recyclebox", "mg655_fishscooping", "mg656_risunoosewa",
        "mg657_smallnumtouch", "mg658_atodashijanken", "mg659_cleaning", "mg660_virus", "mg661_clock", "mg662_macaroon",
        "mg663_hotcake", "mg664_walk", "mg665_planetarium", "mg666_makecar", "mg667_cupcake",
    ]);

    /// <summary>
    /// An empty list still passes through Table, so this array has one element, the closing entry,
    /// and its length is 1 rather than 0.
    /// </summary>
    static readonly FILE_SERVER_TBL[] s_clsFileSeverTbl_Title_Array = Table([]);

    /// <summary>
    /// The format pads to three digits: 2 becomes "rresult_002" and 86 becomes "rresult_086".
    /// Numbers such as 1, 3 and 8 are left out, so a plain range would list names that are not
    /// meant to be there.
    /// </summary>
    static readonly FILE_SERVER_TBL[] s_clsFileSeverTbl_Recipe_Array = Table(new[]
    {
        2, 4, 5, 6, 7, 9, 10, 11, 12, 13, 14, 15, 18, 19, 20, 22, 23, 24, 25, 26, 30, 31, 33, 34, 35, 36, 37, 38, 40, 42, 43,
        45, 46, 49, 50, 51, 53, 55, 56, 57, 58, 59, 61, 62, 63, 64, 65, 66, 67, 68, 69, 70, 71, 72, 73, 74, 75, 76, 77, 78, 79,
        80, 81, 82, 83, 84, 85, 86,
    }.Select(recipe => $"rresult_{recipe:000}"));

    /// <summary>
    /// The second argument of Range is a count, not an end; from 1 with 5 items it gives
    /// "mdl_eawase_01" to "mdl_eawase_05".
    /// </summary>
    static readonly FILE_SERVER_TBL[] s_clsFileSeverTbl_PicsPuzzle_Array =
        Table(Enumerable.Range(1, 5).Select(picture => $"mdl_eawase_{picture:00}"));

    /// <summary>
    /// The length is one more than the number of names, because the closing entry counts too.
    /// </summary>
    public static FILE_SERVER_TBL[] GetFileServerTbl() => s_clsFileSeverTbl_Array;
    public static FILE_SERVER_TBL[] GetFileServerTbl_Title() => s_clsFileSeverTbl_Title_Array;
    public static FILE_SERVER_TBL[] GetFileServerTbl_Recipe() => s_clsFileSeverTbl_Recipe_Array;
    public static FILE_SERVER_TBL[] GetFileServerTbl_PicsPuzzle() => s_clsFileSeverTbl_PicsPuzzle_Array;

    /// <summary>
    /// The spread runs the lazy sequence once and stores the result, so the names are not computed
    /// again on later reads.
    /// </summary>
    static FILE_SERVER_TBL[] Table(IEnumerable<string> names) =>
        [.. names.Select(name => new FILE_SERVER_TBL(name, Listed)), new()];
}
