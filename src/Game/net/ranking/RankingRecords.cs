namespace Kelu.Game;

/// <summary>The player's standing in one challenge among all players. No rank is -1, or -2 far down the list.</summary>
public sealed record RANKING_DATA_QZ(
    int m_OrderTotalQZ = -1,
    int m_OrderWeeklyQZ = -1,
    int m_OrderLocale = -1,
    int m_ScoreTotalQZ = 0,
    int m_ScoreWeeklyQZ = 0) : IShared;

/// <summary>The player's standing in one challenge among friends.</summary>
public sealed record RANKING_DATA_FB(
    int m_OrderTotalFB,
    int m_OrderWeeklyFB,
    int m_ScoreTotalFB,
    int m_ScoreWeeklyFB,
    IReadOnlyList<qzFBRanking> m_FBTotal,
    IReadOnlyList<qzFBRanking> m_FBWeekly) : IShared
{
    public static readonly RANKING_DATA_FB None = new(0, 0, 0, 0, [], []);
}

/// <summary>The player's result in last week's contest.</summary>
public sealed record RANKING_DATA_LAST(int m_LastOrder = -1, int m_LastOrderLocale = -1, int m_LastScore = 0) : IShared;

/// <summary>The answer to the question for the server's time.</summary>
public class SERVER_DATA_TIME
{
    public RANKING_DATA_COMMON m_Common = new();
}

/// <summary>The answer to a score.</summary>
public sealed class SERVER_DATA_SCORE : SERVER_DATA_TIME
{
    public RANKING_DATA_QZ m_ParamQZ = new();

    /// <summary>By which the server knows the player from now on.</summary>
    public string m_Id = "";
}

/// <summary>The answer to the question for a challenge's ranking.</summary>
public sealed class SERVER_DATA_RANKING : SERVER_DATA_TIME
{
    public RANKING_DATA_QZ m_ParamQZ = new();
    public RANKING_DATA_FB m_ParamFB = RANKING_DATA_FB.None;
}

/// <summary>The answer to the question for last week's result.</summary>
public sealed class SERVER_DATA_LAST : SERVER_DATA_TIME
{
    public RANKING_DATA_LAST m_Last = new();
}
