using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG622;

/// <summary>How a banana gets lost.</summary>
enum Miss { TooEarly, TooLate, FellPast }

/// <summary>What comes of a click while the banana is so far above the hand, or below it.</summary>
/// <param name="Height">Below the hand it is negative.</param>
/// <param name="Late">So far it may have fallen since the player saw it in the hand and clicked.</param>
readonly record struct Grab(float Height, float Late = 0)
{
    const float EVA_CHECK_RANGE_UP = 5, EVA_CHECK_RANGE_DOWN = 8, EVA_CLEAR_RANGE = 1.5f;
    const int NORMAL_SCORE = 2777;

    /// <summary>A quarter of the range each.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Rating, float Factor)[] Ratings =
        [(EXCELLENT, 1.3f), (GREAT, 1.2f), (NICE, 1.1f), (NONE, 1)];

    /// <summary>Whether the hand touches the banana at all.</summary>
    public bool Counts => Height is <= EVA_CHECK_RANGE_UP and >= -EVA_CHECK_RANGE_DOWN;

    public Miss? Miss => Distance <= EVA_CLEAR_RANGE ? null : Height > 0 ? MG622.Miss.TooEarly : MG622.Miss.TooLate;

    public GAME_HOUSE_GOOD_DISP_KIND Rating => Rated.Rating;

    public int Points => (int)(NORMAL_SCORE * Rated.Factor);

    float Distance => Height > 0 ? Height : MathF.Max(-Height - Late, 0);

    (GAME_HOUSE_GOOD_DISP_KIND Rating, float Factor) Rated =>
        Ratings[Math.Max((int)MathF.Ceiling(Distance / EVA_CLEAR_RANGE * Ratings.Length) - 1, 0)];
}
