namespace Kelu.Game;

// Scores that no play can reach, which betray an edited save.
public static partial class MENU_SelectChallenge_Ranking
{
    public static bool CheckBlackListScore(int in_Score) => in_Score > keluGameInfo.CHALLENGE_SCORE_MAX;

    public static bool CheckHave_BlackListScore() => Enumerable.Range(0, keluChallenge_Tbl.GetTblMax()).Any(row =>
        CheckBlackListScore(keluChallenge_Tbl.GetHighScore(row))
        || CheckBlackListScore(keluChallenge_Tbl.GetWeeklyHighScore(row)));
}
