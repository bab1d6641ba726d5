/*
 * Decides whether a page is hidden, from its "#DISP_OFF" fields. setInfo_DispOff gathers the
 * values behind each keyword and gives them to a check that reads a recipe number, a mini-game
 * number or a date. One expired date, one open item or a complete "ALL_" set is enough. An expired
 * date may depend on a random draw, so two calls can differ.
 */
namespace Kelu.Game;

// The "#DISP_OFF" conditions: a page hides once its date has passed or the player has what it announces.
public static partial class keluJSON
{
    /// <summary>
    /// The values index s_strDispOFF_Mode_Array, so both must keep the same order.
    /// </summary>
    enum HideWhen { RecipeOpen, ChallengeOpen, AllRecipesOpen, AllChallengesOpen, DatePassed }

    /// <summary>By <see cref="HideWhen"/>.</summary>
    static readonly string[] s_strDispOFF_Mode_Array =
        ["GET_RECIPE", "GET_CHALLENGE_MG", "ALL_GET_RECIPE", "ALL_GET_CHALLENGE_MG", "DATETIME "];

    static bool setInfo_DispOff(KELU_JSON_INFO_DATA_ONE page)
    {
        if (ValuesOf(HideWhen.DatePassed).Any(IsOutOfDate)) return true;

        // Recipes and challenges form one set: two recipes and one mini-game hide the page only
        // when all three are open. A value without a number counts as not open.
        bool[] all = [.. ValuesOf(HideWhen.AllRecipesOpen).Select(IsRecipeOpen),
            .. ValuesOf(HideWhen.AllChallengesOpen).Select(IsChallengeOpen)];
        return (all.Length > 0 && !all.Contains(false))
            || ValuesOf(HideWhen.RecipeOpen).Any(IsRecipeOpen)
            || ValuesOf(HideWhen.ChallengeOpen).Any(IsChallengeOpen);

        IEnumerable<string> ValuesOf(HideWhen condition) =>
            page.ValuesOf(JSON_CODE.DISP_OFF, s_strDispOFF_Mode_Array[(int)condition]);
    }

    static bool IsRecipeOpen(string value) =>
        NumberIn(value) is { } number && keluGameInfo.IsRecipeOpenCntl(Chg_RecipeNo.GetRecipeEnumNo(number));

    static bool IsChallengeOpen(string value)
    {
        if (NumberIn(value) is not { } number) return false;
        if (keluGameFunc.GetGameFuncTbl(number) is { } game) return keluChallenge_Tbl.CheckMGOpen(game.m_eGameNo);
        qzDebug.Error($"keluJSON : there is no mini-game {number}.");
        return false;
    }

    /// <summary>
    /// For "2026/12/24 18:00:00 10": past that moment the page stays with a chance of 10. An impossible date hides it.
    /// </summary>
    static bool IsOutOfDate(string value)
    {
        string[] words = value.Split(' ');
        if (MomentOf(Word(DATETIME_DEF.DATE), Word(DATETIME_DEF.TIME)) is not { } moment) return true;

        var now = _MenuSystem.GET_SERVER_DATETIME_ADJUST();
        // An uninitialised server time counts as passed, so the page then depends on its chance
        // alone.
        bool passed = qzSystem.IsDateTimeInit(now) || moment <= now;
        return passed && !qzRand.IsGetRandPer(NumberIn(Word(DATETIME_DEF.PER)) ?? 0);

        string Word(DATETIME_DEF place) => words.ElementAtOrDefault((int)place) ?? "";
    }

    static DateTime? MomentOf(string date, string time)
    {
        const int numbersEach = 3;
        var day = qzSystem.GetStringToIntlist(date, '/') ?? [];
        var clock = qzSystem.GetStringToIntlist(time, ':') ?? [];
        if (day.Count > numbersEach || clock.Count > numbersEach) return null;

        // Appending three defaults guarantees indexes 0 to 2: 2026 and 12 become 2026, 12, 1, 1,
        // 1, which is read as 1 December 2026.
        day.AddRange([1, 1, 1]);
        clock.AddRange([0, 0, 0]);
        try
        {
            return new DateTime(day[0], day[1], day[2], clock[0], clock[1], clock[2]);
        }
        catch (ArgumentOutOfRangeException)
        {
            return null;
        }
    }
}
