namespace Kelu.Game;

/// <summary>The colours of the challenge screen's boards: those of a category, or of a festival.</summary>
static class ChallengeColors
{
    /// <summary>The festival that colours its page now.</summary>
    public static CHALLENGE_SELECT_COLOR_KIND SeasonNow => (CHALLENGE_SELECT_COLOR_KIND)_MenuSystem.GET_EVENT_SEASON_NOW();

    public static void Dress(
        SceneObject board, qzFontText title, CHALLENGE_SELECT_KIND category, CHALLENGE_SELECT_COLOR_KIND season)
    {
        var usual = MENU_GameHouse_Tbl.GetBaseColor(category);
        var festival = category == CHALLENGE_SELECT_KIND.SEASON ? SeasonColors.Of(season) : null;
        Color head = festival?.Head ?? usual;
        Board_Common.SetBoardColor(board, head, festival?.Body ?? usual);
        title.SetColors(Color.White, Harmony.Face(head));
    }
}
