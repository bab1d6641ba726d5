/*
 * Makes a character's lips move by asking keluControl for one mouth cycle after another. A caller
 * starts it with a duration, and OnUpdate goes from Begin through Speak to End and back to Idle.
 * SetKeluControl must be called before speech starts, because each cycle goes through that
 * reference.
 */
namespace Kelu.Game;

/// <summary>Moves a character's lips while she speaks: bursts of a few cycles (paku) with a pause between them.</summary>
public sealed class keluControl_Mouth : Component
{
    const int PAKU_CNT_MAX = 3;
    const int PAKU_CNT_RAND = 3;
    const int OneMoreCyclePercent = 51;

    static readonly float PAKU_WAIT_MAX = qzSysDef.qzCHG_FPS60(30);

    Step m_iProc;
    float m_fFrame;
    float m_fFrameMax;
    bool m_bPlay;
    float m_fPakuWait;
    int m_sPaku_Cnt;
    int m_iPaku_Max;
    keluControl m_compKeluControl = null!;

    enum Step { Idle = 0, Begin = 1, Speak = 10, End = 99 }

    public void SetKeluControl(keluControl compKeluControl) => m_compKeluControl = compKeluControl;

    /// <param name="fFrameMax">Frames, or one of the two marks of <see cref="keluControl"/>.</param>
    public bool SetTask_KeluControl_Mouth(float fFrameMax)
    {
        (m_fFrameMax, m_bPlay, m_iProc) = (fFrameMax, true, Step.Begin);
        return true;
    }

    /// <summary>
    /// Only stops further cycles from being asked for; m_bPlay is cleared in the next update.
    /// </summary>
    public void DelTask_KeluControl_Mouth() => m_iProc = Step.End;

    public void setMouth() => m_compKeluControl.SetAnim_KeluControl_Mouth();

    /// <summary>Has no effect.</summary>
    public void SetTask_KeluControl_Mouth_Absolute(int iFrameMax, bool bDelAnim)
    {
    }

    public eKELU_ANIM_MOUTH_DEF GetTask_KeluControl_MouthNoAgo(eKELU_ANIM_MOUTH_DEF eAnim_Mouth) => eKELU_ANIM_MOUTH_DEF.NORMAL;

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Idle when m_bPlay:
                m_iProc = Step.Begin;
                break;
            case Step.Begin:
                // The first cycle is asked for before any duration is checked, so even a duration
                // of 0 moves the lips once.
                setMouth();
                BeginBurst(pause: 0);
                (m_fFrame, m_iProc) = (0, Step.Speak);
                break;
            case Step.Speak:
                if (m_bPlay && GoesOn()) Speak();
                else m_iProc = Step.End;
                break;
            case Step.End:
                (m_bPlay, m_iProc) = (false, Step.Idle);
                break;
        }
    }

    /// <summary>
    /// Counts the time as it answers, so it may run only once per update.
    /// </summary>
    bool GoesOn() => m_fFrameMax switch
    {
        keluControl.KELU_MOUTH_FRAME_NO_END => true,
        keluControl.KELU_MOUTH_FRAME_VOICE => keluSound.KeluIsVoicePlay(),
        _ => (m_fFrame += qzSysDef.qzCOUNT_UP()) < m_fFrameMax,
    };

    void Speak()
    {
        m_fPakuWait -= qzSysDef.qzCOUNT_UP();
        if (m_fPakuWait > 0 || !m_compKeluControl.IsAnimEnd_Mouth()) return;
        // With a limit of 3, counts 1 and 2 ask for another cycle and 3 leaves it to chance. Begin
        // adds one uncounted cycle, so the first burst has at least 3 and later ones at least 2.
        // Past the limit, each further cycle is again left to chance.
        if (++m_sPaku_Cnt < m_iPaku_Max || qzRand.qzGetRand(100) < OneMoreCyclePercent) setMouth();
        else BeginBurst(PAKU_WAIT_MAX);
    }

    void BeginBurst(float pause) =>
        (m_fPakuWait, m_sPaku_Cnt, m_iPaku_Max) = (pause, 0, PAKU_CNT_MAX + qzRand.qzGetRand(PAKU_CNT_RAND));
}
