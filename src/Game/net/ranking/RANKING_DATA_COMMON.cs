namespace Kelu.Game;

/// <summary>What every reply of the ranking server tells: its time, and the contests of this week and the last.</summary>
public sealed class RANKING_DATA_COMMON
{
    /// <summary>Now and the next change of week, in seconds since 1970; 0 for unknown.</summary>
    long m_UnixTime, m_UnixTimeNext;

    /// <summary>Rows of the table of challenges; -1 for none.</summary>
    int m_CurrentChallengeID = -1, m_LastChallengeID = -1;

    DateTime m_TimeOfServerGet;

    public void SetData(long sTime, long nextTime, int nowMG, int lastMG)
    {
        (m_UnixTime, m_UnixTimeNext, m_CurrentChallengeID, m_LastChallengeID) = (sTime, nextTime, nowMG, lastMG);
        m_TimeOfServerGet = Calendar.Now;
    }

    public long getServerTime() => m_UnixTime;

    public long getServerNextTime() => m_UnixTimeNext;

    public int getCurrentChallengeID() => m_CurrentChallengeID;

    public int getLastChallengeID() => m_LastChallengeID;

    /// <summary>What the device's clock showed when the reply arrived.</summary>
    public DateTime getTimeOfServerGet() => m_TimeOfServerGet;
}
