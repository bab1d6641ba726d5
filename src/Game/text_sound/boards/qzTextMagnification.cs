namespace Kelu.Game;

/// <summary>
/// A roulette of multipliers that jumps until the player stops it. High ones flash only briefly and are always followed by
/// a low one. It has colours for six steps at most.
/// </summary>
public class qzTextMagnification : Component
{
    public const float FRAME_CHG_STOP = 1200;
    public const float FRAME_OUTIN = 10;

    /// <summary>The names of the board's parts.</summary>
    public const string FrameName = "button_white_10_02";
    public const string FaceName = "button_white_10_03";

    const float PulseScale = 1.5f;
    const float SoundDelay = 0.1f;

    public static readonly Vector3 FONT_X_CENTER = new(-71, -13, 0);
    public static readonly Vector3 FONT_X_ATTACH = new(0, 22, -2);
    public static readonly Vector3 BoardScale = new(1.5f, 1.5f, 1);

    // The board's colours for low, middle and high multipliers.
    static readonly Color32[] col = [new(255, 200, 238), new(121, 212, 98), new(116, 117, 255)];

    public qzFontText m_compFont_x = null!;
    public qzFontText m_compFont_1_0 = null!;
    public SceneObject m_prefabBd = null!;
    public float m_Min = 1;
    public float m_Max = 3;

    /// <summary>The step between multipliers.</summary>
    public float m_Div = 0.5f;

    /// <summary>The number of decimals shown.</summary>
    public int m_uketa = 1;

    /// <summary>The frames for which the highest multiplier stays.</summary>
    public float m_change = 20;

    float m_var;
    int m_rnd; // the highest step
    int m_rnow; // the step shown
    int m_same; // draws that repeated the step shown
    SceneObject m_bd = null!;
    SceneObject m_cpos = null!;
    task_CellFade? m_celfade;
    Step m_iProc;
    float m_fFrame;
    float m_fFrameTotal;

    enum Step
    {
        Stopped,
        Rolling,
    }

    /// <summary>The number of steps is the template's; <paramref name="min"/> is the multiplier of the first.</summary>
    public static qzTextMagnification Entry(
        SceneObject template, SceneObject? parent, Vector3 position, Vector3 scale, float min, float max)
    {
        var copy = template.Copy(parent);
        (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (position, Quaternion.Identity, scale);
        var roulette = copy.Get<qzTextMagnification>()!;
        (roulette.m_Min, roulette.m_Max) = (min, max);
        return roulette;
    }

    public void startRand()
    {
        StopPulse();
        m_celfade =
            task_CellFade.EntryTask(m_cpos, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, FRAME_OUTIN, -1, 1, PulseScale,
                useBase: true);
        (m_fFrame, m_fFrameTotal, m_same) = (0, 0, 0);
        m_iProc = Step.Rolling;
    }

    /// <summary>The multiplier stays, and the sign goes on pulsing.</summary>
    public void stopRand() => m_iProc = Step.Stopped;

    public float getVar() => m_var;

    protected override void OnCreated()
    {
        m_rnd = (int)((m_Max - m_Min) * (m_uketa * 10) / (m_Div * 10));
        m_compFont_x.SetColor(FONTTEXT_COLOR.YELLOW_GRAY);
        m_compFont_1_0.SetColor(FONTTEXT_COLOR.YELLOW_GRAY);
        m_cpos = Object.AddChild("cpos", FONT_X_CENTER);
        qzModelUtil.SetParent(m_compFont_x.Object, m_cpos);
        m_compFont_x.SetPosition(FONT_X_ATTACH);
        m_bd = m_prefabBd.Copy(Object);
        m_bd.LocalScale = BoardScale;
        qzModel_Material.SetColor_AllRendersEx(m_bd, FrameName, Color.White);
        Show(0);
    }

    protected override void OnUpdate()
    {
        if (m_iProc != Step.Rolling)
            return;
        m_fFrame += qzSysDef.qzCOUNT_UP();
        if (m_fFrameTotal >= FRAME_CHG_STOP)
        {
            StopPulse();
            if (m_rnow != 0 || m_var != m_Min)
                Show(0);
            return;
        }
        m_fFrameTotal += qzSysDef.qzCOUNT_UP();
        if (m_fFrame < m_change * (m_rnd / 2 - m_rnow / 2 + 1))
            return;
        m_fFrame = 0;
        Show(DrawStep());
    }

    int DrawStep()
    {
        int step = qzRand.qzGetRand(m_rnow < m_rnd / 2 ? m_rnd + 1 : m_rnd / 2);
        if (step != m_rnow || ++m_same < 2)
            return step;
        m_same = 0;
        return (step + 1) % (m_rnd + 1);
    }

    void Show(int step)
    {
        if (step != m_rnow)
            SoundManager.playSE(SE.CLOSE_MONEY_MOVE, delay: SoundDelay);
        m_rnow = step;
        m_var = m_Min + m_Div * step;
        m_compFont_1_0.SetText(m_var.ToString($"F{m_uketa}"));
        qzModel_Material.SetColor_AllRendersEx(m_bd, FaceName, col[step / 2]);
    }

    void StopPulse()
    {
        if (m_celfade != null)
            m_celfade.ReleaseTask(true);
        m_celfade = null;
    }
}
