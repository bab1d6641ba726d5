namespace Kelu.Game;

/// <summary>The states of an oven meter; in EXECUTE its needle turns.</summary>
public enum KELU_OVEN_METER_STATE { IDLE, FADE_IN, FADE_OUT, EXECUTE }

/// <summary>Where a needle was stopped: in the best zone, just before or after it, or far off.</summary>
public enum KELU_OVEN_METER_RESULT { GOOD, NORMAL_LOW, NORMAL_OVER, BAD_LOW, BAD_OVER, MAX }

/// <summary>
/// The dial of the oven: the player starts a needle that turns clockwise round the gauge, and stops it in the best zone.
/// It waits out of sight until <see cref="fadeIn()"/>.
/// </summary>
public sealed partial class keluOvenMeter : Component
{
    public const float s_MeterScale = 0.75f, s_IconScale = 2.5f;
    public const int MaxTarget = 100;

    internal const string BaseName = "meter21_00_01", MovementName = "meter21_00_02";

    const int WidestZone = 75;
    const float HalfTurn = 180, NormalDegrees = 22.5f;
    const float SoundSeconds = 0.5f;

    /// <summary>The seconds that a turn of the needle takes.</summary>
    public float m_Frm = 10;

    /// <summary>The width of the best zone; 100 would be half the dial.</summary>
    public int m_Target;

    /// <summary>The middle of the best zone and the needle, in degrees clockwise from the top.</summary>
    public float m_BaseRot, m_MovementRot;

    public eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;
    public float m_Fade = 0.2f, m_Scale;
    public bool m_BlinkF = true;

    /// <summary>The player has stopped the needle.</summary>
    public bool m_bStop;

    /// <summary>The dial, whose meter draws the zones.</summary>
    public SceneObject m_PmtObj = null!;

    public keluOvenMeterButton m_StartButton = null!, m_StopButton = null!;

    /// <summary>What is too early: from the top to the best zone.</summary>
    public SpriteRenderer EarlyZone = null!;

    public SceneObject Star = null!;

    MG_Meter zones = null!;
    SceneObject needle = null!;
    float m_sCnt;
    bool m_bBlink;
    [NotCopied] task_CellFade? fading;

    public KELU_OVEN_METER_STATE m_Stat { get; private set; }

    /// <param name="frm">The seconds that a turn of the needle takes.</param>
    /// <param name="area">The width of the best zone, at most 75; 100 would be half the dial.</param>
    /// <param name="rot">The middle of the best zone, in degrees clockwise from the top.</param>
    public static keluOvenMeter EntryOvenMeter(SceneObject? in_Obj, float frm, float x, float y, float z, int area, float rot)
    {
        var meter = Widget.CopyAt(MG_Meter.Load(eMeterNo.MG_OvenMeter), new Vector3(x, y, z)).Get<keluOvenMeter>()!;
        (meter.m_Frm, meter.m_Target, meter.m_BaseRot, meter.m_Scale) = (frm, Math.Min(area, WidestZone), rot, 1);
        if (in_Obj != null)
            meter.Object.SetParent(in_Obj, keepWorldPose: true);
        meter.SetUp();
        return meter;
    }

    /// <summary>How the needle stands to the best zone.</summary>
    public KELU_OVEN_METER_RESULT getResult()
    {
        float offset = Maths.DeltaAngle(m_BaseRot, m_MovementRot);
        float half = (float)m_Target / MaxTarget * HalfTurn / 2;
        if (Math.Abs(offset) < half)
            return KELU_OVEN_METER_RESULT.GOOD;
        if (Math.Abs(offset) < half + NormalDegrees)
            return offset > 0 ? KELU_OVEN_METER_RESULT.NORMAL_OVER : KELU_OVEN_METER_RESULT.NORMAL_LOW;
        return Maths.Repeat(m_MovementRot, 360) > Maths.Repeat(m_BaseRot, 360)
            ? KELU_OVEN_METER_RESULT.BAD_OVER
            : KELU_OVEN_METER_RESULT.BAD_LOW;
    }

    /// <summary>Another turn time, unless the needle is turning.</summary>
    public void setFrame(float frm)
    {
        if (m_Stat != KELU_OVEN_METER_STATE.EXECUTE)
            m_Frm = frm;
    }

    public void setMovePos(float pos) => TurnNeedle(pos);

    public bool isStop() => m_bStop;

    public void start()
    {
        ReleaseHereSign();
        if (m_Stat == KELU_OVEN_METER_STATE.EXECUTE)
            return;
        ShowParts();
        zones.start();
        m_StartButton.disable();
        m_StopButton.enable();
        (m_sCnt, m_bStop, m_Stat) = (0, false, KELU_OVEN_METER_STATE.EXECUTE);
        PointAt(m_StopButton, timing: true);
    }

    public void stop()
    {
        if (m_Stat != KELU_OVEN_METER_STATE.EXECUTE)
            return;
        m_StartButton.enable();
        m_StopButton.disable();
        (m_bStop, m_Stat) = (true, KELU_OVEN_METER_STATE.IDLE);
        ReleaseMark();
    }

    public void buttonMessage(bool whitch)
    {
        if (whitch)
            start();
        else
            stop();
    }

    /// <summary>Makes it ready for another try.</summary>
    public void reset()
    {
        (zones.m_Now, zones.m_Target, zones.m_Stat) = (0, m_Target, MG_METER_STAT.REDRAW);
        m_StartButton.restart();
        m_StopButton.restart();
        m_StartButton.enable();
        m_StopButton.disable();
        ReleaseVerdict();
        m_Stat = KELU_OVEN_METER_STATE.IDLE;
    }

    protected override void OnStarted()
    {
        if (needle == null)
            SetUp();
    }

    protected override void OnUpdate()
    {
        switch (m_Stat)
        {
            case KELU_OVEN_METER_STATE.IDLE when m_PmtObj.Active:
                LightZone();
                ShowHereSign();
                break;
            case KELU_OVEN_METER_STATE.FADE_IN or KELU_OVEN_METER_STATE.FADE_OUT when fading!.Get_End():
                EndFade();
                break;
            case KELU_OVEN_METER_STATE.EXECUTE:
                ShowVerdict();
                if (zones.IsStat(MG_METER_STAT.EXECUTTING))
                    Run(qzSysDef.qzGetDeltaTime());
                break;
        }
    }

    void SetUp()
    {
        if (m_Scale == 0)
            m_Scale = Object.LocalScale.X;
        Object.LocalScale = new Vector3(m_Scale);
        Object.SetLayerOfTree((int)m_eLayer);
        zones = m_PmtObj.Get<MG_Meter>()!;
        (zones.m_Mode, zones.m_Max, zones.m_Target) = (0, MaxTarget, m_Target);
        needle = m_PmtObj.Descendant(MovementName)!;
        m_PmtObj.Descendant(BaseName)!.LocalAngles = new Vector3(0, 0, -m_BaseRot);
        Star.LocalAngles = new Vector3(0, 0, m_BaseRot);
        EarlyZone.FillAmount = Maths.Repeat(m_BaseRot, 360) / 360;
        TurnNeedle(m_MovementRot);
        Object.ShowSoon();
    }

    void Run(float seconds)
    {
        m_sCnt += seconds;
        if (m_sCnt >= SoundSeconds)
        {
            m_sCnt = 0;
            SoundManager.playSEone(SE.SE_KONAFURUI);
        }
        TurnNeedle(m_MovementRot + 360 * seconds / m_Frm);
        if (m_BlinkF)
            LightZone();
        // The hand pales while a press would be far too early or too late.
        m_Mark?.Change(getResult() is KELU_OVEN_METER_RESULT.BAD_LOW or KELU_OVEN_METER_RESULT.BAD_OVER
            ? INST_CHANGE_COMMAND.INST_OUT_HALF : INST_CHANGE_COMMAND.INST_IN);
    }

    void TurnNeedle(float angle)
    {
        m_MovementRot = Maths.Repeat(angle, 360);
        needle.LocalAngles = new Vector3(0, 0, -m_MovementRot);
    }
}
