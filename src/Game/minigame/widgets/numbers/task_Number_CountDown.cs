/*
 * Counts down by showing one task_Number at a time. EntryCom places the template and sets the
 * range, and OnStarted draws the first number. OnUpdate then takes each number through growing,
 * staying and shrinking, after which Shrink releases it and either draws the next or ends. One
 * counter, m_fCounter, runs through all the steps of a number and is reset by Draw.
 */
namespace Kelu.Game;

/// <summary>Counts down: each number grows in with a tick, stays, and shrinks away.</summary>
public sealed class task_Number_CountDown : Component
{
    internal const SE c_seCount = SE.SE_JIKAN_SET;

    const float c_fInOutFrame = 0.2f * qzSysDef._FPS_UPDATE;

    public SceneObject m_resNumber = null!;

    Step m_iProc;
    /// <summary>
    /// The last number to be shown: a start of 3 and an end of 1 give 3, 2, 1.
    /// </summary>
    int m_iCountEnd;
    float m_fCounter, m_fAppTime;
    task_Number? m_cmpNumber;
    bool m_bPauseApp, m_bPauseDisApp;
    eSYS_LAYER_DEF m_eLayer;
    float m_fDefScale = 1, m_fSEVolume = 1;

    enum Step { c_iProcWait, c_iProcApp, c_iProcAppWait, c_iProcDisApp, c_iProcEnd = 99 }

    public int m_iCountNow { get; private set; }

    /// <summary>Each number is on screen for <paramref name="appTime"/> frames.</summary>
    public static task_Number_CountDown EntryCom(
        SceneObject template, SceneObject? parent, Vector3 position, int start, int end, float appTime, eSYS_LAYER_DEF layer)
    {
        var count = Widget.Put(template, parent, position).Get<task_Number_CountDown>()!;
        count.Object.SetLayerOfTree((int)layer);
        (count.m_iCountNow, count.m_iCountEnd, count.m_fAppTime, count.m_eLayer) = (start, end, appTime, layer);
        return count;
    }

    public static task_Number_CountDown Entry(
        SceneObject template, SceneObject? parent, Vector3 position, int start, float appTime) =>
        EntryCom(template, parent, position, start, 1, appTime, eSYS_LAYER_DEF.eL_2D_COM);

    public static void LoadSE(SE se) => SoundManager.loadSE(se);

    public void Release() => Object.Destroy();

    /// <summary>Holds the number that is shown.</summary>
    public void SetPauseApp(bool hold) => m_bPauseApp = hold;

    /// <summary>Lets the number go, but brings no next one.</summary>
    public void SetPauseDisApp(bool hold) => m_bPauseDisApp = hold;

    /// <summary>
    /// Read when a number grows or shrinks, so a number that is standing still keeps its size until
    /// it shrinks.
    /// </summary>
    public void SetScale(float scale) => m_fDefScale = scale;

    public void SetSEVolume(float volume) => m_fSEVolume = volume;

    protected override void OnStarted() => Draw();

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.c_iProcWait:
                m_iProc = Step.c_iProcApp;
                break;
            case Step.c_iProcApp:
                Grow();
                break;
            // During a hold Advance is not called, so the count stands still and the number later
            // stays for the rest of its time. If m_fAppTime is one second of frames, shrinking
            // begins at 0.8 of it.
            case Step.c_iProcAppWait when !m_bPauseApp && Advance() >= m_fAppTime - c_fInOutFrame:
                m_iProc = Step.c_iProcDisApp;
                break;
            case Step.c_iProcDisApp:
                Shrink();
                break;
        }
    }

    /// <summary>
    /// Returns the count after adding this update's frames, so it must be called just once an
    /// update.
    /// </summary>
    float Advance() => m_fCounter += qzSysDef.qzCOUNT_UP();

    void Draw()
    {
        // The result is null if the template has no task_Number or the number has too many digits.
        // The count then keeps its pace with nothing to see, hence the null checks elsewhere.
        m_cmpNumber = task_Number.EntryAuto(m_iCountNow, m_resNumber, Object, Vector3.Zero, eNUMBER_LAYOUT_DEF._CENTER);
        m_cmpNumber?.SetLayer(m_eLayer);
        SetSize(0);
        (m_iProc, m_fCounter) = (Step.c_iProcWait, 0);
    }

    void Grow()
    {
        SetSize(Advance() / c_fInOutFrame);
        if (m_fCounter < c_fInOutFrame)
            return;
        // Reached once a number, as the step changes right after the sound.
        if (m_fSEVolume == 1)
            SoundManager.playSE(c_seCount);
        else
            SoundManager.playSEOneVol(c_seCount, m_fSEVolume);
        m_iProc = Step.c_iProcAppWait;
    }

    void Shrink()
    {
        // The share is the time left over the shrinking time: with 0.1 seconds left of 0.2 the
        // number has half its size.
        SetSize((m_fAppTime - Advance()) / c_fInOutFrame);
        // While the next number is held back, the old one stays at size zero; the first update
        // after the hold goes on from here.
        if (m_fCounter < m_fAppTime || m_bPauseDisApp)
            return;
        m_cmpNumber?.Release();
        if (--m_iCountNow < m_iCountEnd)
            m_iProc = Step.c_iProcEnd;
        else
            Draw();
    }

    void SetSize(float share) => m_cmpNumber?.SetScale(new Vector3(new Vector2(m_fDefScale * Maths.Clamp01(share)), 1));
}
