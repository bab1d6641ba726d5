namespace Kelu.Game;

// The gauge that challenges and the farm's fishing have in place of the clock.
public sealed partial class MoveClock
{
    public const int GAGE_MAX = 100;

    const int JumpMode = 0, FollowMode = 2;
    const float ChallengeFade = 0.4f, FarmFade = 10;

    static readonly Vector3 POS_TIME_TEXT = new(-30, 0, 0), SIZE_TIME_TEXT = new(0.85f, 0.85f, 1);

    static MG_Meter? m_Meter;

    /// <summary>The template of the seconds that are left; without one they are not shown.</summary>
    public SceneObject? p_crFontText;

    SceneObject? m_meterObj;
    qzFontText? s_TimeText;

    public static void setChallengeMode(SceneObject? objOya = null)
    {
        m_Meter = MakeGauge(loadHappyFarmGameMode(), ChallengeFade);
        if (objOya != null) qzModelUtil.SetParent(m_Meter.Object, objOya);
    }

    public static void ReleaseChallengeMode()
    {
        if (m_Meter != null) m_Meter.Release();
        m_Meter = null;
    }

    public static SceneObject? loadHappyFarmGameMode() => MG_Meter.Load(eMeterNo.MG_ChallengeMeter);

    public static MoveClock initHappyFarmGameMode(SceneObject? meterObj, SceneObject? objOya) =>
        new SceneObject(nameof(MoveClock), objOya).Add(new MoveClock { m_meterObj = meterObj });

    public void openMeterHappyFarmGameMode()
    {
        m_Meter = MakeGauge(m_meterObj, FarmFade);

        // So that it grows from its own middle and not from the screen's.
        var picture = m_Meter.Object.Children[0];
        (m_Meter.Object.LocalPosition, picture.LocalPosition) = (picture.LocalPosition, Vector3.Zero);
        qzModelUtil.SetParent(m_Meter.Object, Object);
        m_Meter.setMeterIcon(MG_Meter.loadIcon(MG_METER_ICON_ENUM.CLOCK));
    }

    /// <summary>Whether the gauge has come in; if so, the time starts to run.</summary>
    public bool isOpenMeterHappyFarmGameMode()
    {
        if (m_Meter != null && m_Meter.IsStat(MG_METER_STAT.FADE_IN_WAIT)) return false;
        if (stat != State.Idle) Reset();
        Go();
        return true;
    }

    public bool isEndHappyFarmGameMode()
    {
        if (!limitEnd) return false;
        SoundManager.stopSE(Ticks[^1].Sound);
        SoundManager.playSE(SE.SE_JYOUCHU_COUNT_END);
        return true;
    }

    public void closeMeterHappyFarmGameMode()
    {
        // While the gauge shrinks away, no later tick may begin.
        Pause();
        foreach (var tick in Ticks) SoundManager.stopSE(tick.Sound);
        EndClock();
        if (m_Meter != null) m_Meter.Close();
        task_Func.Entry(Object, _ => LeaveWithGauge(), null);
    }

    static MG_Meter MakeGauge(SceneObject? template, float fade) => MG_Meter.Entry(
        eSYS_LAYER_DEF.eL_2D_COM, template, MG_METER_PAT_NO.MG_METER_PAT_10, GAGE_MAX, JumpMode, 0, 0, 0, fade, 1, false);

    bool LeaveWithGauge()
    {
        if (m_Meter == null) Object.Destroy();
        return m_Meter == null;
    }

    void ShowTimeLeft(MG_Meter gauge)
    {
        if (p_crFontText == null) return;
        if (s_TimeText == null)
        {
            s_TimeText = qzFontText.Entry(p_crFontText, gauge.Object);
            s_TimeText.SetPosition(gauge.Object.Children[0].LocalPosition + POS_TIME_TEXT);
            s_TimeText.SetScale(SIZE_TIME_TEXT);
            s_TimeText.SetTextAnchorEx(TextAnchor.MiddleLeft);
            s_TimeText.SetColor(FONTTEXT_COLOR.PURPLE_BLUE);
        }
        if (stat != State.Idle) s_TimeText.SetNumber((1 - Used) * TimeSystem.getLimit() / qzSysDef._FPS_UPDATE, "f2");
    }
}
