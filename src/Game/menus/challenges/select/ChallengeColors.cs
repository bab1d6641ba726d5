using static Kelu.Art.Palette;
using static Kelu.Game.CHALLENGE_SELECT_COLOR_KIND;

namespace Kelu.Game;

/// <summary>The colours of the challenge screen's boards: those of a season or else of a category.</summary>
static class ChallengeColors
{
    /// <summary>The season that colours the festival page now.</summary>
    public static CHALLENGE_SELECT_COLOR_KIND SeasonNow => (CHALLENGE_SELECT_COLOR_KIND)_MenuSystem.GET_EVENT_SEASON_NOW();

    public static void Dress(SceneObject board, CHALLENGE_SELECT_KIND category, CHALLENGE_SELECT_COLOR_KIND season)
    {
        Color usual = MENU_GameHouse_Tbl.GetBaseColor(category);
        var (head, body) = category != CHALLENGE_SELECT_KIND.SEASON ? (usual, usual) : season switch
        {
            HALLOWEEN => (Rgb(0x000000), Rgb(0xAF7DE1)),
            CHRISTMAS => (Rgb(0x009B00), Rgb(0xFF4E4E)),
            NEWYEAR => (Rgb(0xB70000), Rgb(0xF0D96E)),
            VALENTINE => (Rgb(0x640000), Rgb(0xFFA0BE)),
            SPRING => (Rgb(0xFF7DAA), Rgb(0xFFFFB4)),
            MOTHERS => (Rgb(0xE60000), Rgb(0xDCFFC8)),
            FATHERS => (Rgb(0x00E600), Rgb(0xFFFF80)),
            SUMMER => (Rgb(0x2878FF), Rgb(0xFFEB5A)),
            _ => (usual, usual),
        };
        Board_Common.SetBoardColor(board, head, body);
    }
}
