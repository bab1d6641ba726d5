/*
 * Holds the logos of the title as plain data: letters, treats, ground and hat. Of chooses a design
 * by language, and TitleLogo.Build turns it into objects. Letter and picture names also become
 * object names, by which the bobbing clip finds them, so a name must not occur twice in one logo.
 * The order within Letters and Treats counts as well, since the clip derives each one's delay from
 * its index.
 */
namespace Kelu.Game;

/// <summary>What is particular about the logo of a language. The first letter wears Kelu's hat.</summary>
/// <param name="Letters">Those without strokes are set in the game's font.</param>
/// <param name="Treats">Pictures that are tucked in around the letters.</param>
/// <param name="Ground">The colours of the doily, from the top to the foot.</param>
sealed record LogoDesign(
    (string Letter, DrawnLetter? Strokes, float X, float Size, float Turn, SlabColors Colors)[] Letters,
    (string Picture, float X, float Y, float Size, float Turn)[] Treats,
    Ink Ground, (float X, float Y, float Turn, float Scale) Hat) : IShared
{
    /// <summary>
    /// Serves both Chinese logos: the simplified one takes it as it is, the traditional one copies
    /// it with another pen, a taper and more tilted drops. It must stay above them, because static
    /// fields are initialised in the order of the text. Further down, it would still be null when
    /// they are built: the simplified logo would fall back to the game's font, and the copy would
    /// throw. At size 134 the square of 100 units is scaled by 1.34, so the pen of 6.6 comes out
    /// about 8.8 thick.
    /// </summary>
    static readonly DrawnLetter Dew = new(
        [
            "M-34 47 C-10 49 12 49 35 47", "M-46 21 C-47 28 -46 33 -45 36 C-16 38 16 38 46 36 C47 30 46 25 43 20", "M0 47 L0 15",
            "M-45 7 L-19 7 L-20 -8 L-44 -8Z", "M-31 -9 L-31 -39", "M-31 -22 L-19 -22", "M-45 -21 L-45 -42",
            "M-49 -45 C-36 -43 -26 -41 -15 -37",
            "M15 12 C10 1 4 -5 -4 -10", "M13 4 L37 4 C30 -12 16 -22 -4 -28", "M11 -6 C22 -16 34 -22 48 -26",
            "M8 -33 L37 -33 L36 -47.5 L9 -47.5Z",
        ], Pen: 6.6f, Drops: [(-28, 25, 8), (-15, 21, 8), (15, 25, -8), (28, 21, -8)]);

    /// <summary>
    /// Without strokes, each letter is set in the game's font at its own size. The gaps follow the
    /// width of the letters: 92 from K to e, but 62 on either side of the narrow l. The hat hangs
    /// from the K, so its place counts from there and it moves along when the K is moved. The K
    /// stands at x -104, and no other letter may share that number, because TitleLogo recognises
    /// the first letter by its X.
    /// </summary>
    public static readonly LogoDesign English = new(
        [
            ("K", null, -104, 142, 6, Slabs.Title), ("e", null, -12, 132, -4, Slabs.Gold), ("l", null, 50, 132, 3, Slabs.Good),
            ("u", null, 112, 132, -5, Slabs.Low),
        ],
        [
            ("carrot", 168, 70, 70, 0), ("strawberry", 112, 98, 52, -14), ("broccoli", -180, -18, 60, 22),
            ("tomato", -160, -72, 54, 10), ("shortcake", 170, -62, 66, -8), ("lemon", 56, 106, 42, 10),
        ],
        (Palette.Butter.Lighter(0.7f), Palette.Rose.Lighter(0.62f)), Hat: (-20, 82, 14, 1));

    /// <summary>Kelu in katakana, plump as rice balls.</summary>
    public static readonly LogoDesign Japanese = new(
        [
            ("ケ", new(["M-16 44 C-19 26 -28 10 -45 -4", "M-22 17 C0 20 22 20 44 17", "M14 17 C14 -10 4 -32 -18 -46"], Pen: 19),
                -70, 122, 5, Slabs.Title),
            ("ル", new(["M-20 38 C-18 4 -26 -22 -45 -40", "M10 42 C9 16 9 -8 10 -36 C24 -34 36 -22 46 -4"], Pen: 19),
                66, 124, -4, Slabs.Good),
        ],
        [
            ("rice_ball", 172, 60, 66, 8), ("cherry_blossom", 116, 100, 46, -12), ("sushi", -180, -26, 62, 12),
            ("dango", 172, -58, 70, -8), ("tangerine", -150, -80, 48, 0), ("shrimp", 4, 110, 44, 10),
        ],
        (Palette.Butter.Lighter(0.75f), Palette.Rose.Lighter(0.5f)), Hat: (-26, 88, 12, 0.72f));

    /// <summary>Kelu in Hangul: two blocks with round, bouncing strokes.</summary>
    public static readonly LogoDesign Korean = new(
        [
            ("켈", new(
                [
                    "M-43 41 L-11 41 C-11 23 -22 9 -43 3", "M-40 23 L-14 24", "M1 24 L15 24", "M17 46 L17 4", "M39 48 L39 0",
                    "M-31 -9 L37 -9 L37 -26 L-30 -26 L-31 -44 C-8 -46 16 -46 41 -43",
                ], Pen: 12), -70, 126, 4, Slabs.Title),
            ("루", new(
                [
                    "M-31 45 L31 45 L31 28 L-30 28 L-31 11 C-10 9 12 9 35 11", "M-47 -12 C-16 -9 16 -9 47 -12", "M0 -12 L0 -46",
                ], Pen: 13.5f), 70, 122, -4, Slabs.Low),
        ],
        [
            ("steaming_bowl", 174, -54, 72, -6), ("hot_pepper", 168, 66, 58, 10), ("strawberry", 116, 102, 48, -14),
            ("garlic", -178, -22, 52, 14), ("egg", -152, -78, 46, 0), ("mushroom", 4, 108, 42, 8),
        ],
        (Palette.Butter.Lighter(0.7f), Palette.Mint.Lighter(0.45f)), Hat: (-30, 90, 12, 0.72f));

    /// <summary>Kelu as "may" and "dew", whose raindrops are real drops.</summary>
    public static readonly LogoDesign SimplifiedChinese = new(
        [
            ("可", new(
                [
                    "M-46 38 C-16 41 16 41 46 38", "M-32 16 L3 16 L2 -14 L-30 -14Z", "M25 38 L25 -30 C25 -46 12 -46 0 -40",
                ], Pen: 14.5f), -74, 118, 5, Slabs.Title),
            ("露", Dew, 66, 134, -3, Slabs.Gold),
        ],
        [
            ("dumpling", 176, -58, 70, -8), ("red_paper_lantern", 176, 62, 62, 8), ("moon_cake", -182, -24, 56, 10),
            ("tangerine", -154, -80, 48, 0), ("steaming_bowl", 0, 112, 46, 0),
        ],
        (Palette.Butter.Lighter(0.55f), Palette.Coral.Lighter(0.6f)), Hat: (-26, 82, 12, 0.72f));

    /// <summary>The same name written with a soft brush, as on the signs of night markets.</summary>
    public static readonly LogoDesign TraditionalChinese = new(
        [
            ("可", new(
                [
                    "M-47 34 C-16 38 16 42 47 40", "M-31 17 C-30 6 -29 -4 -27 -14", "M-31 17 C-18 19 -8 20 4 20 C4 8 2 -2 0 -12",
                    "M-27 -12 C-18 -11 -8 -10 1 -10", "M26 40 C27 16 27 -8 25 -28 C24 -46 12 -48 -4 -36",
                ], Pen: 16, Taper: 0.4f), -74, 118, 5, Slabs.Low),
            ("露", Dew with { Pen = 8, Taper = 0.35f, Drops = [(-28, 26, 28), (-15, 22, 28), (15, 26, 28), (28, 22, 28)] },
                66, 134, -3, Slabs.Title),
        ],
        [
            ("bubble_tea", 174, -56, 74, 6), ("pineapple", 176, 60, 68, 10), ("mango", -180, -24, 54, 10),
            ("dumpling", -154, -80, 50, 0), ("shaved_ice", 0, 112, 46, 0),
        ],
        (Palette.Butter.Lighter(0.7f), Palette.Sky.Lighter(0.5f)), Hat: (-26, 82, 12, 0.72f));

    /// <summary>
    /// A code without a case of its own gets the English logo instead of an exception, so a
    /// language can be added before it has a design. The designs are shared instances: two calls
    /// with the same code return the same object.
    /// </summary>
    public static LogoDesign Of(LANGUAGE_CODE language) => language switch
    {
        LANGUAGE_CODE.JAPANESE => Japanese,
        LANGUAGE_CODE.KOREAN => Korean,
        LANGUAGE_CODE.SIMP_CHINESE => SimplifiedChinese,
        LANGUAGE_CODE.TRAD_CHINESE => TraditionalChinese,
        _ => English,
    };
}
