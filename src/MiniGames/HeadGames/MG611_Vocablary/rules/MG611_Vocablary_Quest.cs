namespace Kelu.MiniGames.MG611;

/// <summary>Picks the words. Within one length none comes again before all have come.</summary>
sealed class MG611_Vocablary_Quest
{
    /// <summary>The words of three letters, of four, of five and of six.</summary>
    public static readonly string[][] Words =
    [
        ["CAT", "DOG", "CUP", "POT", "FOX", "EGG"], ["BIRD", "BEAR", "FORK", "CAKE", "KIWI", "LION"],
        ["APPLE", "SPOON", "LEMON", "PANDA", "KOALA"], ["TOMATO", "MONKEY", "ORANGE", "BANANA", "FLOWER"],
    ];

    /// <summary>So many words lead to the next length.</summary>
    const int TO_NEXT_LV = 4;

    /// <summary>The chance of a much shorter word, in percent.</summary>
    const int DIFFICULTY_UNDER = 10;

    readonly List<string> _unused = [];
    int m_nLv, m_nClearCnt;

    /// <summary>Which length the present word has, from 0 for three letters.</summary>
    public int m_nLvRand { get; private set; } = -1;

    public string GetAnswer { get; private set; } = "";

    public void SetQuest()
    {
        int length = m_nLv > 0 && qzRand.qzGetRand(100) < DIFFICULTY_UNDER ? qzRand.qzGetRand(m_nLv - 1) : m_nLv;
        if (length != m_nLvRand) _unused.Clear();
        m_nLvRand = length;
        if (_unused.Count == 0) _unused.AddRange(Words[length]);
        int drawn = qzRand.qzGetRand(_unused.Count);
        GetAnswer = _unused[drawn];
        _unused.RemoveAt(drawn);
    }

    /// <summary>The word is spelled.</summary>
    public void Count()
    {
        if (++m_nClearCnt < TO_NEXT_LV) return;
        m_nClearCnt = 0;
        m_nLv = Math.Min(m_nLv + 1, Words.Length - 1);
    }
}
