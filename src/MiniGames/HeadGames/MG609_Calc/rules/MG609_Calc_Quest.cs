namespace Kelu.MiniGames.MG609;

/// <summary>Asks for what is missing in equations, harder ones with more experience, and judges the answers.</summary>
sealed class MG609_Calc_Quest
{
    bool m_bDown, m_bBefore;
    int m_nPastLv, m_nInput;

    public int m_nLv { get; private set; }

    public int m_nExp { get; private set; }

    public Equation Formal { get; private set; }

    public Gap Gap { get; private set; }

    public bool isSymbol => Gap == Gap.Symbol;

    /// <summary>How many keys the answer takes.</summary>
    public int GetAnswerDigit => isSymbol ? 1 : $"{GetAnswer}".Length;

    /// <summary>The number that was taken out, or the sign's.</summary>
    public int GetAnswer => Formal[Gap];

    public int EnteredDigits { get; private set; }

    /// <summary>The number of the key that comes next in the answer.</summary>
    public int NextKey => isSymbol ? 10 + GetAnswer : $"{GetAnswer}"[EnteredDigits] - '0';

    /// <summary>All that is missing has been entered.</summary>
    public bool m_bCheck => EnteredDigits == GetAnswerDigit;

    /// <summary>The entry makes the equation true; it need not be what was taken out.</summary>
    public bool isClear => m_bCheck && Formal.With(Gap, m_nInput).IsTrue;

    static int MostExperience => MG609_QUEST_TABLE.m_QuestTbl[^1].m_nExpMax;

    /// <param name="nExp">What the last answer has taught.</param>
    public void SetNextQuest(int nExp)
    {
        SetExp(nExp);
        m_nLv = MG609_QUEST_TABLE.LevelOf(m_nExp);
        if (m_nLv != m_nPastLv) (m_nPastLv, m_bDown, m_bBefore) = (m_nLv, false, false);
        var row = MG609_QUEST_TABLE.m_QuestTbl[DrawRow()];
        Ask(row.DrawEquation(), row.DrawGap());
    }

    public void Ask(Equation equation, Gap gap)
    {
        (Formal, Gap) = (equation, gap);
        SetBackSpace();
    }

    public void SetNum(int nNum)
    {
        if (isSymbol || m_bCheck) return;
        m_nInput = 10 * m_nInput + nNum;
        EnteredDigits++;
    }

    public void SetSymbol(MG609_QUEST_SYMBOL eType)
    {
        if (isSymbol) (m_nInput, EnteredDigits) = ((int)eType, 1);
    }

    /// <summary>Forgets what has been entered.</summary>
    public void SetBackSpace() => (m_nInput, EnteredDigits) = (0, 0);

    public void SetExp(int nExp) => m_nExp = Math.Clamp(m_nExp + nExp, 0, MostExperience);

    /// <summary>Each level may bring two easier ones: one from any level below, and one from that just below.</summary>
    int DrawRow()
    {
        if (m_nLv == 0 || (m_bDown && m_bBefore)) return m_nLv;
        int chance = qzRand.qzGetRand(100);
        if (!m_bDown && chance < 25)
        {
            m_bDown = true;
            return m_nLv - 1 - qzRand.qzGetRand(m_nLv);
        }
        if (m_bBefore || chance >= (m_bDown ? 50 : 75)) return m_nLv;
        m_bBefore = true;
        return m_nLv - 1;
    }
}
