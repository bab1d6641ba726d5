namespace Kelu.Game;

/// <summary>What Kelu babbles, spelled as it sounds, for each voice language. The melody of a line is the same in all.</summary>
public static class KeluLines
{
    /// <summary>The pitch of her voice at rest.</summary>
    public const double Hertz = 330;

    // Both tables are in the order of VOICE.
    static readonly double[][] Melodies =
    [
        [2, 5, 9, 7], // very good
        [3, 2, 5, 3], // well done
        [4, 2, -1, 1], // never mind
        [0, 2, 4, 8], // let's see
        [5, 9, 12, 9], // perfect
        [3, 8, 5, 10], // you did it
        [2, 6, 4, 7], // you can do it
        [4, 1, 3, 6], // almost there
        [2, 10, 8, 11], // wonderful
        [1, 5, 3, 2], // not bad
        [6, 3, -1, -3], // oh dear
    ];

    static readonly Dictionary<string, string[]> Lines = new()
    {
        ["_us"] =
        [
            "ve-ri gud", "wel dan", "ne-va maind", "lets si", "per-fekt", "yu did it",
            "yu ken du it", "ol-moust dea", "wan-da-ful", "not bed", "ou dia",
        ],
        ["_jp"] =
        [
            "jo-u-zu", "i-i ne", "don-mai", "do-u ka-na", "kan-pe-ki", "ya-ta ne",
            "gan-ba-re", "mo su-ko-ci", "su-go-i", "ma-a ma-a", "a-ra-ra",
        ],
        ["_fr"] =
        [
            "tre bien", "bien ju-e", "pa grav", "vwa-yon", "par-fe", "bra-vo",
            "ku-ra-je", "pres-ke", "ma-ni-fik", "pa mal", "o la la",
        ],
        ["_ge"] =
        [
            "sea gut", "gut ge-maht", "maht niks", "mal se-en", "per-fekt", "ge-caft",
            "du cafst das", "fast fer-tik", "vun-da-ba", "nit clet", "o ye",
        ],
        ["_it"] =
        [
            "mol-to be-ne", "ben fa-to", "pa-zien-za", "ve-dia-mo", "per-fe-to", "e-vi-va",
            "for-za", "kwa-zi", "fan-tas-ti-ko", "nien-te ma-le", "oi-me",
        ],
        ["_sp"] =
        [
            "mui bien", "bien e-co", "no im-por-ta", "a ver", "per-fek-to", "lo lo-gras-te",
            "a-ni-mo", "ya ka-si", "he-nial", "na-da mal", "va-ya",
        ],
        ["_kr"] =
        [
            "a-ju jo-a", "ja-re-so", "gwen-ca-na", "o-di bo-ja", "wan-byo-ke", "he-ne-ta",
            "him-ne", "jo-gum-man do", "de-da-ne", "jo-a-yo", "o-mo-na",
        ],
    };

    /// <summary>The file suffixes of the voice languages.</summary>
    public static IEnumerable<string> Suffixes => Lines.Keys;

    public static SoundRecipe RecipeOf(VOICE voice, string suffix) =>
        Babble.Say(Lines[suffix][(int)voice], Hertz, Melodies[(int)voice]);
}
