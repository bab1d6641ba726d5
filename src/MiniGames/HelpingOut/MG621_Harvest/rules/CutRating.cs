using Rating = Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG621;

/// <summary>The earlier a strawberry is cut, and so the further to the right, the better.</summary>
static class CutRating
{
    const float F_SHORT_WIDTH = -25, F_MIDDLE_WIDTH = 0, F_LONG_WIDTH = 25;

    const int I_SCORE_NORMAL = 500, I_SCORE_GOOD = 750, I_SCORE_EXCELLENT = 1000;
    const int I_SCORE_SHORT = 500, I_SCORE_MIDDLE = 750, I_SCORE_LONG = 1000;

    /// <param name="reach">How far to the right the scissors were.</param>
    public static (Rating Kind, int Points) Of(MG621_CROPS_TYPE type, float reach)
    {
        int points = type switch
        {
            MG621_CROPS_TYPE.EXCELLENT => I_SCORE_EXCELLENT,
            MG621_CROPS_TYPE.GOOD => I_SCORE_GOOD,
            _ => I_SCORE_NORMAL,
        };
        return reach switch
        {
            > F_LONG_WIDTH => (Rating.EXCELLENT, points + I_SCORE_LONG),
            > F_MIDDLE_WIDTH => (Rating.GREAT, points + I_SCORE_MIDDLE),
            > F_SHORT_WIDTH => (Rating.NICE, points + I_SCORE_SHORT),
            _ => (Rating.NONE, points),
        };
    }
}
