using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG613;

/// <summary>How long a cat waits for its fish, and how good it is to have fed it by then.</summary>
/// <param name="Fish">How many it wants.</param>
/// <param name="Level">The level at which it came.</param>
readonly record struct CatPatience(int Fish, int Level)
{
    const float NEED_FRAME_EAT_A_FEED = 81, FAST_FRAME_EAT_A_FEED = 54, FAST_TIME_RATIO = 0.375f, Levels = 5;

    const int NORMAL_SCORE = 1000, BONUS_SCORE = 100;

    /// <summary>A fish that isn't the last one makes a cat wait so many frames longer.</summary>
    public const float Comfort = FAST_FRAME_EAT_A_FEED * FAST_TIME_RATIO;

    /// <summary>Up to which percentage of the time after the quick window.</summary>
    static readonly (int Percent, GAME_HOUSE_GOOD_DISP_KIND Kind)[] Ratings = [(20, GREAT), (50, NICE)];

    static readonly Dictionary<GAME_HOUSE_GOOD_DISP_KIND, float> Ratios =
        new() { [EXCELLENT] = 1.5f, [GREAT] = 1.33f, [NICE] = 1.167f, [NONE] = 1 };

    public float Frames => float.Lerp(NEED_FRAME_EAT_A_FEED, FAST_FRAME_EAT_A_FEED, Level / Levels) * Fish;

    float FastFrames => Frames * FAST_TIME_RATIO;

    public GAME_HOUSE_GOOD_DISP_KIND Rate(float waited)
    {
        if (waited <= FastFrames) return EXCELLENT;
        int most = (int)(Frames - FastFrames), late = (int)(waited - FastFrames);
        foreach (var (percent, kind) in Ratings)
            if (MGMaker.GetRandJudge(most, late, percent)) return kind;
        return NONE;
    }

    public int Points(CatKind kind, GAME_HOUSE_GOOD_DISP_KIND rating) =>
        (int)((NORMAL_SCORE * ((int)kind + 1) + BONUS_SCORE * Fish) * Ratios[rating]);
}
