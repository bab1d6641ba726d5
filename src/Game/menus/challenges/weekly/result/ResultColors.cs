using static Kelu.Game.CHALLENGE_SELECT_COLOR_KIND;
using static Kelu.Game.FONTTEXT_COLOR;

namespace Kelu.Game;

/// <summary>The colours of last week's result: of the board's head and body, its title and its last line.</summary>
sealed record ResultColors(Color32 Head, Color32 Body, FONTTEXT_COLOR Title, FONTTEXT_COLOR Include) : IShared
{
    public static readonly ResultColors Usual = new(new(255, 130, 165), new(255, 245, 200), W_PINK, ORANGE_WHITE);

    /// <summary>A festival's game brings its own.</summary>
    public static ResultColors Of(CHALLENGE_SELECT_COLOR_KIND kind) => kind switch
    {
        HALLOWEEN => new(new(0, 0, 0), new(255, 135, 0), O_YELLOW, B_WHITE),
        CHRISTMAS => new(new(255, 0, 0), new(0, 155, 0), Y_BROWN, Y_BROWN),
        NEWYEAR => new(new(80, 80, 80), new(255, 100, 100), Y_BROWN, B_WHITE),
        VALENTINE => new(new(100, 0, 0), new(255, 160, 190), W_BROWN, BR_WHITE),
        SPRING => new(new(255, 125, 170), new(255, 255, 180), W_BROWN, G_GREEN),
        MOTHERS => new(new(230, 0, 0), new(220, 255, 200), W_BROWN, RED_WHITE),
        FATHERS => new(new(0, 230, 0), new(255, 255, 128), W_GREEN2, RED_WHITE),
        SUMMER => new(new(40, 120, 255), new(255, 235, 90), W_BLUEGARY, RED_WHITE),
        _ => Usual,
    };
}
