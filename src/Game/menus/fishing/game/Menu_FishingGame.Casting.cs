using static Kelu.Game.Menu_FishingGame_Rod;

namespace Kelu.Game;

// The cast: a meter runs up and down while the button is held, and where it is let go decides how far the float flies.
public sealed partial class Menu_FishingGame
{
    const float CAST_METER_IN_FRM = 5, CAST_METER_WAIT_FRM = 30, WGOOD_SMILE_FRM = 30, FloatAside = 30;

    static readonly Vector3 CAST_METER_POS = new(250, -70, CAST_METER_Z), WGOOD_SMILE_POS = new(0, 190, WGOOD_SMILE_Z);

    /// <summary>By the rod's level: up to which share of the meter a cast is near, and up to which it is middling.</summary>
    static readonly (float Near, float Middle)[] m_TargetLv = [(0.75f, 11 / 12f), (0.5f, 10 / 12f), (1 / 3f, 8 / 12f)];

    /// <summary>By the rod's level: the frames in which the meter runs up and down once.</summary>
    static readonly float[] m_TargetSpd = [30, 40, 60];

    static readonly SE[] LandingSounds = [SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_WD1_MG088_BALLOON_TOBU, SE.SE_EVENT_IKI_FUKU];

    MG_Meter? m_compMeter;
    float m_Target, m_TargetMax;

    /// <summary>How far the float flies, from 0 to 1, and that as near, middle or far.</summary>
    float m_ukiDst;
    int m_ukiDstNo;

    FishingLine _line = null!;
    Menu_FishingGame_Uki? m_compUki;

    /// <summary>Where the casting meter is now, from 0 to 1.</summary>
    public float CastPower => m_Mode == MODE.FISHING_ON ? MeterValue / m_TargetMax : 0;

    static int RodLevel => Math.Min(Menu_Fishing_Tbl.getLv_Rod(), m_TargetSpd.Length - 1);

    float MeterValue => m_Target <= m_TargetMax / 2 ? 2 * m_Target : 2 * (m_TargetMax - m_Target);

    void entryCastingMeter()
    {
        if (m_compMeter != null) return;
        var (near, middle) = m_TargetLv[RodLevel];
        m_TargetMax = m_TargetSpd[RodLevel];
        m_compMeter = MG_Meter.Entry(eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_25_01),
            MG_METER_PAT_NO.MG_METER_PAT_11, (int)m_TargetMax,
            0, CAST_METER_POS.X, CAST_METER_POS.Y, CAST_METER_POS.Z, CAST_METER_IN_FRM, 1, true);
        m_compMeter.Object.SetParent(Object);
        m_compMeter.SetRed(0, near, true);
        m_compMeter.SetYellow(0, middle, true);
        m_compMeter.FadeOut(0);
    }

    void CloseCastingMeter()
    {
        if (m_compMeter != null) m_compMeter.Close();
        m_compMeter = null;
    }

    IEnumerator<Wait> Cast()
    {
        m_Mode = MODE.FISHING_ON;
        m_Target = 0;
        entryCastingMeter();
        m_compMeter!.FadeIn(CAST_METER_IN_FRM);
        m_compRod.SetSwing(m_TargetMax, 1, true, SWING_MODE._LOOP);
        SoundManager.playSE(SE.SE_MARUKUMAGERU, vol: 0.5f, delay: 0.1f);

        eFISHING_BUTTON control;
        do
        {
            yield return Wait.Frame;
            m_Target += qzSysDef.qzCOUNT_UP();
            if (m_Target > m_TargetMax) m_Target -= m_TargetMax;
            m_compMeter!.SetTarget((int)MeterValue, 0);
            control = isButtonTouch();
        }
        while (control == eFISHING_BUTTON.NONE);

        // A mere tap is no cast.
        bool leaves = control == eFISHING_BUTTON.MODORU;
        if (leaves || control == eFISHING_BUTTON.FISHING_OFF || m_compMeter.IsStat(MG_METER_STAT.FADE_IN_WAIT))
        {
            m_compRod.SetLoopCancel();
            m_compMeter.FadeOut(CAST_METER_IN_FRM);
            m_Mode = MODE.DEF;
            if (leaves) yield return Wait.For(StartRoutine(Leave()));
            yield break;
        }
        yield return Wait.For(StartRoutine(Throw()));
        yield return Wait.For(StartRoutine(AwaitBite()));
    }

    IEnumerator<Wait> Throw()
    {
        SoundManager.playSE(SE.SE_PAUSE_ON);
        Measure();
        if (m_ukiDstNo == 2) Praise();
        m_compRod.SetSwingStop(true, SWING_MODE.MAX);
        m_compMeter!.SetStartBlinkForce();
        m_CoinBoardTask.SetDispInOut(false);
        _hints.Cancel(TOUCH.CASTING, isAnswered: true);
        setButtonAnimOut(all: false);
        yield return FrameCounter.Frames(CAST_METER_WAIT_FRM);

        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU, delay: 0.1f);
        m_compRod.SetThrow();
        CloseCastingMeter();
        yield return Wait.Until(m_compRod.IsThrowOk);
        m_compUki = Menu_FishingGame_Uki.Entry(m_sprtUki, Object, new(FloatAside * Maths.Cos(90 * m_ukiDst), 0, OBJ_UKI_Z),
            m_ukiDst, _splash);
        _line.Tie(m_compUki.Eye, slack: 16, Color.White);
        SoundManager.playSE(LandingSounds[m_ukiDstNo]);
        _company.LooksAt = Waters.PlaceOf(m_ukiDst);
        yield return Wait.Until(m_compUki.IsWaterIn);
    }

    /// <summary>Turns the meter's value into a distance: a third of the whole for each of the meter's zones.</summary>
    void Measure()
    {
        var (near, middle) = m_TargetLv[RodLevel];
        float power = MeterValue / m_TargetMax;
        (m_ukiDstNo, float share) = power < near ? (0, power / near)
            : power < middle ? (1, (power - near) / (middle - near))
            : (2, (power - middle) / (1 - middle));
        m_ukiDst = (m_ukiDstNo + share) / 3;
    }

    void Praise() => task_DekitayoIconAnim.SetInit(_smile, Object, WGOOD_SMILE_POS.X, WGOOD_SMILE_POS.Y, WGOOD_SMILE_POS.Z)
        .SetInAnim_AutoOut_Kill(WGOOD_SMILE_FRM, true);
}
