using System.Globalization;

namespace Kelu.Game;

/// <summary>A friend on the social network.</summary>
public sealed record qzFriendData(string? m_Id = null, string? m_Name = null, string? m_PictureUrl = null) : IShared
{
    /// <summary>The name's first letters, never half of one.</summary>
    public string ShortName(int mostLetters)
    {
        var letters = new StringInfo(m_Name ?? "");
        return letters.LengthInTextElements > mostLetters ? letters.SubstringByTextElements(0, mostLetters) : letters.String;
    }
}

/// <summary>A friend's score as the social network keeps it.</summary>
public sealed record qzFBScore(string m_Id, string m_Name, int m_Score) : IShared;

/// <summary>A row of the friends' ranking.</summary>
public sealed record qzFBRanking(string m_Id, long m_Score) : IShared;
