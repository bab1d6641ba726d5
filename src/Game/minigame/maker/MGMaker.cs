namespace Kelu.Game;

/// <summary>How a game is cleared.</summary>
public enum MGM_CLEAR_MODE { NONE = -1, COUNT }

/// <summary>The states of a game-maker.</summary>
public enum MGM_PROC_CMD { SET_WAIT, PLAYING, END_EFFECT, END_WAIT, END }

/// <summary>What celebrates the end of a game.</summary>
public enum MGM_E_EFFECT { NONE = -1, CIRCLE_STAR, SCREEN_STAR }

/// <summary>A challenge outside the game house, in it, or at a season's festival.</summary>
public enum MGM_CHALLENGE_MODE { NORMAL, HOUSE, SEASON }

/// <summary>
/// What the games of the game house have in common: a count of successes towards a target, the end, the points of a challenge,
/// and the effects that answer an action. A game makes one when it loads, sets it up, and calls <see cref="SetStart"/>.
/// </summary>
public sealed partial class MGMaker : Component
{
    const float RingSize = 250;

    public MGM_CLEAR_MODE m_eClearMode = MGM_CLEAR_MODE.NONE;
    public int m_nCountNumMax, m_nCountNum;
    public MGM_PROC_CMD m_eProcCmd;
    public MGM_E_EFFECT m_eEndEffect = MGM_E_EFFECT.NONE;
    public bool m_bEndOK = true;

    SceneObject? m_o2DParent, m_oAddClock;
    eff_PT_CircleKira? m_tkCStar;
    bool hasCelebrated;

    /// <param name="oAddClock">The template of the pop-up that shows won time, for the games that give some.</param>
    public static MGMaker Entry_Add(SceneObject? oParent, SceneObject? o2DParent, SceneObject? oAddClock = null) =>
        new SceneObject(nameof(MGMaker), oParent).Add(new MGMaker { m_o2DParent = o2DParent, m_oAddClock = oAddClock });

    /// <summary>Clears the game with so many successes, which the row at the top of the screen counts.</summary>
    public void SetCountMode(int nCountMax)
    {
        if (m_eProcCmd != MGM_PROC_CMD.SET_WAIT)
            return;
        MG_Count.Load(m_o2DParent);
        (m_eClearMode, m_nCountNumMax) = (MGM_CLEAR_MODE.COUNT, nCountMax);
    }

    public void SetEndEffect(MGM_E_EFFECT eType)
    {
        if (m_eEndEffect == MGM_E_EFFECT.NONE)
            m_eEndEffect = eType;
    }

    /// <summary>Limits the time, in frames; a challenge has its own limit.</summary>
    public void SetTimeLimit(float fTimeLimit) => TimeSystem.setLimit((int)(m_bChallange ? m_fCllTimeLimit : fTimeLimit));

    public void SetStart()
    {
        if (m_eClearMode == MGM_CLEAR_MODE.NONE)
        {
            qzDebug.Report("//you need to set how to clear//");
            return;
        }
        if (m_eProcCmd != MGM_PROC_CMD.SET_WAIT)
            return;
        MG_Count.SetInit(m_nCountNumMax);
        m_eProcCmd = MGM_PROC_CMD.PLAYING;
    }

    /// <summary>Counts one success.</summary>
    public void CounterCount()
    {
        if (m_eProcCmd != MGM_PROC_CMD.PLAYING || m_eClearMode != MGM_CLEAR_MODE.COUNT)
            return;
        MG_Count.plusMgCnt();
        m_nCountNum++;
    }

    public bool isCountMax() => m_nCountNum >= m_nCountNumMax;

    public void SetEnd() => m_eProcCmd = MGM_PROC_CMD.END_EFFECT;

    public bool isEndOK() => m_bEndOK;

    /// <summary>Whether the end has been celebrated.</summary>
    public bool isEnd() => m_eProcCmd == MGM_PROC_CMD.END;

    protected override void OnUpdate()
    {
        if (m_eProcCmd == MGM_PROC_CMD.END_EFFECT)
            CelebrateEnd();
        else if (m_eProcCmd == MGM_PROC_CMD.END_WAIT && m_bEndOK && m_tkCStar == null)
            m_eProcCmd = MGM_PROC_CMD.END;
    }

    void CelebrateEnd()
    {
        if (m_eEndEffect == MGM_E_EFFECT.NONE)
            qzDebug.Report("//do not set a ending effect//");
        if (m_eEndEffect == MGM_E_EFFECT.CIRCLE_STAR && !hasCelebrated)
        {
            var ring = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira);
            m_tkCStar = eff_PT_CircleKira.Entry(ring, 0, 0, RingSize, RingSize);
            hasCelebrated = true;
        }
        if (m_tkCStar == null)
            m_eProcCmd = MGM_PROC_CMD.END_WAIT;
    }
}
