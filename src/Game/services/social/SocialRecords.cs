using System.Globalization;

namespace Kelu.Game;

/// <summary>A friend on the social network.</summary>
public sealed record qzFriendData(string? m_Id = null, string? m_Name = null, string? m_PictureUrl = null) : IShared
{
    public string ShortName(int mostLetters) => Shortened(m_Name ?? "", mostLetters);

    /// <summary>The name's first letters, never half of one, and a sign that it goes on.</summary>
    public static string Shortened(string name, int mostLetters)
    {
        var letters = new StringInfo(name);
        return letters.LengthInTextElements <= mostLetters ? name
            : letters.SubstringByTextElements(0, mostLetters).TrimEnd() + "...";
    }
}

/// <summary>A friend's score as the social network keeps it.</summary>
public sealed record qzFBScore(string m_Id, string m_Name, int m_Score) : IShared;

/// <summary>A row of the friends' ranking.</summary>
public sealed record qzFBRanking(string m_Id, long m_Score) : IShared;
