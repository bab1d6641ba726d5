namespace Kelu.Game;

// The light that blinks when the meter is full enough.
public sealed partial class MG_Meter
{
    /// <summary>The light's alpha changes by this much in a second.</summary>
    public const float BLINK_MOD = 4;

    const float ForcedBlinkHalfFrames = 7.5f;

    /// <summary>The target from which the light blinks; in a template 0 stands for the maximum.</summary>
    public int m_BlinkMax;

    public bool m_bBlinkFlag = true;

    /// <summary>The light, if the picture has one.</summary>
    public SceneObject? m_LastModel;

    bool isBlinking;
    float blinkPhase;
    [NotCopied] private task_CellFade? forcedBlink;

    public void BlinkSet(int max, bool type) => (m_BlinkMax, m_bBlinkFlag) = (max, type);

    public void blinkSet(int max, bool type) => BlinkSet(max, type);

    public void SetMaxAndBlink(int max) => SetMaxAndBlink(max, max);

    public void SetMaxAndBlink(int max, int blink, bool type = true)
    {
        m_Max = max;
        BlinkSet(blink, type);
    }

    /// <summary>Blinks from now on, whatever the value is.</summary>
    public void SetStartBlinkForce()
    {
        FindParts();
        if (m_LastModel == null || forcedBlink != null)
            return;
        isBlinking = false;
        m_LastModel.Active = true;
        forcedBlink = task_CellFade.EntryTask(m_LastModel, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, ForcedBlinkHalfFrames, -1);
    }

    void TestBlink()
    {
        bool isReached = GetTarget() >= m_BlinkMax;
        PlayMovingSubIcon(isReached);
        if (forcedBlink != null || m_LastModel == null || isBlinking == (isReached && m_bBlinkFlag))
            return;
        if (isBlinking)
        {
            StopBlink();
            return;
        }
        (isBlinking, blinkPhase, m_LastModel.Active) = (true, 0, true);
        qzModel_Material.SetAlpha_AllRenders(m_LastModel, 0);
    }

    void RunBlink()
    {
        if (!isBlinking)
            return;
        blinkPhase += BLINK_MOD * qzSysDef.qzGetDeltaTime();
        qzModel_Material.SetAlpha_AllRenders(m_LastModel, Maths.PingPong(blinkPhase, 1));
    }

    void StopBlink()
    {
        isBlinking = false;
        Scaling.Stop(ref forcedBlink);
        m_LastModel?.Active = false;
    }
}
