using static Kelu.Game.CHALLENGE_SELECT_COLOR_KIND;
using static Kelu.Game.FONTTEXT_COLOR;

namespace Kelu.Game;

/// <summary>The colours in which a festival's game is announced: of the board, the plate of the prize, and the texts.</summary>
sealed record SeasonColors(
    Color32 Head, Color32 Body, Color32 Plate, FONTTEXT_COLOR Title, FONTTEXT_COLOR Text, FONTTEXT_COLOR CountDown,
    FONTTEXT_COLOR Prize)
    : IShared
{
    /// <summary>The body of a board that announces any other game.</summary>
    public static readonly Color32 OtherBody = new(255, 255, 60);

    /// <summary>Null where a festival has no colours of its own.</summary>
    public static SeasonColors? Of(CHALLENGE_SELECT_COLOR_KIND kind) => kind switch
    {
        HALLOWEEN => new(new(0, 0, 0), new(175, 125, 225), new(255, 170, 0), W_GREEN2, YELLOW_ORANGE, B_WHITE, W_GREEN2),
        CHRISTMAS => new(new(0, 155, 0), new(255, 78, 78), new(242, 182, 0), Y_BROWN, Y_BROWN, W_BROWN, W_ORANGE),
        NEWYEAR => new(new(183, 0, 0), new(240, 217, 110), new(183, 0, 0), TOPMENU, B_WHITE, B_WHITE, W_PINK),
        VALENTINE => new(new(100, 0, 0), new(255, 160, 190), new(245, 74, 66), W_BROWN, BR_WHITE, BR_WHITE, W_PINK),
        SPRING => new(new(255, 125, 170), new(255, 255, 180), new(120, 200, 35), W_BROWN, G_GREEN, G_GREEN, W_GREEN2),
        MOTHERS => new(new(230, 0, 0), new(220, 255, 200), new(255, 90, 110), W_BROWN, RED_WHITE, RED_WHITE, W_BROWN),
        FATHERS => new(new(0, 230, 0), new(255, 255, 128), new(0, 200, 100), W_GREEN2, RED_WHITE, RED_WHITE, W_GREEN2),
        SUMMER => new(new(40, 120, 255), new(255, 235, 90), new(235, 45, 45), W_BLUEGARY, RED_WHITE, RED_WHITE, W_BROWN),
        _ => null,
    };

    /// <summary>Paints the board that announces a game, and says in which colours its texts are to be shown.</summary>
    public static SeasonColors? Apply(SceneObject board, GAME_NO_DEF game)
    {
        int row = keluChallenge_Tbl.GetTblNo(game);
        if (keluChallenge_Tbl.GetSelectKind(row) != CHALLENGE_SELECT_KIND.SEASON)
        {
            qzModel_Material.SetColor_AllRendersEx(board, Board_Common.BOARD_NAME_BODY, Harmony.Wash(OtherBody));
            return null;
        }
        var colors = Of(keluChallenge_Tbl.GetColorKind(row));
        if (colors == null) return null;
        qzModel_Material.SetColor_AllRendersEx(board, Board_Common.BOARD_NAME_HEAD, Harmony.Face(colors.Head));
        qzModel_Material.SetColor_AllRendersEx(board, Board_Common.BOARD_NAME_BODY, Harmony.Wash(colors.Body));
        return colors;
    }
}
