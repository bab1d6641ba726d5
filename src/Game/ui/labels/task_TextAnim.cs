namespace Kelu.Game;

/// <summary>The states of an animated text.</summary>
public enum TEXTANIM_CMD { WAIT, ANIM, END }

/// <summary>What turns which way: the letters one by one ("OBO") or the whole text.</summary>
public enum TEXTANIM_ROT_CMD { OBO_RIGHT, OBO_LEFT, ALL_RIGHT, ALL_LEFT }

/// <summary>What is scaled. Only the whole text can be.</summary>
public enum TEXTANIM_SCALE_CMD { OBO_IN, OBO_OUT, ALL_IN, ALL_OUT }

/// <summary>What is faded.</summary>
public enum TEXTANIM_ALPHA_CMD { ALL_OUT }

/// <summary>Spins, scales, fades or spells out a short text. Any of these may run together.</summary>
public sealed partial class task_TextAnim : Component
{
    TEXTANIM_CMD m_ProcCmd;
    bool m_bAutoAnim;
    qzFontText m_AllText = null!;

    bool m_bScale;
    Vector3 _scaledAxes;
    float m_fScaSpd, m_fToScale, m_fForScale, m_fScalePer;

    bool m_bAlpha;
    float m_fAlphaSpd, m_fToAlpha, m_fAlpha;

    /// <param name="bAutoAnim">Whether setting up an animation also starts it.</param>
    public static task_TextAnim Entry(SceneObject prefabText, SceneObject? objOya, string strText, bool bAutoAnim)
    {
        var root = Ui.Group(null, "TextAnim");
        root.SetParent(objOya);
        var text = qzFontText.Entry(prefabText, root);
        text.SetText(strText);
        return root.Add(new task_TextAnim { m_AllText = text, m_bAutoAnim = bAutoAnim });
    }

    public void SetColor(FONTTEXT_COLOR eCol)
    {
        m_AllText.SetColor(eCol);
        foreach (var letter in m_Text) letter.SetColor(eCol);
    }

    public void SetPosition(Vector3 v3Pos) => Object.LocalPosition = v3Pos;

    public void SetScale(Vector3 v3Sca) => Object.LocalScale = v3Sca;

    /// <summary>Scales the chosen axes from the start value to the end value; the others keep the start value.</summary>
    public void SetAnim_Scale(
        TEXTANIM_SCALE_CMD eCmd, float fFrame, float fToScale, float fForScale, bool bX, bool bY, bool bZ, bool bDelay = false)
    {
        if (eCmd is TEXTANIM_SCALE_CMD.OBO_IN or TEXTANIM_SCALE_CMD.OBO_OUT)
        {
            qzDebug.Report("//don't set how to scale because function don't complete.//");
            return;
        }
        _scaledAxes = new(bX ? 1 : 0, bY ? 1 : 0, bZ ? 1 : 0);
        (m_bScale, m_fToScale, m_fForScale, m_fScalePer) = (true, fToScale, fForScale, fForScale);
        m_fScaSpd = (fToScale - fForScale) / fFrame;
        Object.LocalScale = new(fForScale, fForScale, 1);
        StartIfAuto();
    }

    public void StoAnim_Scale() => m_bScale = false;

    /// <summary>The frames are those of a full fade. It runs only while another animation has started the task.</summary>
    public void SetAnim_Alpha(TEXTANIM_ALPHA_CMD eCmd, float fFrame, float fToAlpha, float fForAlpha) =>
        (m_bAlpha, m_fToAlpha, m_fAlpha, m_fAlphaSpd) = (true, fToAlpha, fForAlpha, 1 / fFrame);

    public bool isEnd() => m_ProcCmd == TEXTANIM_CMD.END;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (m_ProcCmd != TEXTANIM_CMD.ANIM) return;
        float frames = qzSysDef.qzCOUNT_UP();
        if (m_bOBO) Reveal(frames);
        if (m_bRot) Spin(frames);
        if (m_bScale) Scale(frames);
        if (m_bAlpha) Fade(frames);
        if (!(m_bOBO || m_bRot || m_bScale || m_bAlpha)) m_ProcCmd = TEXTANIM_CMD.END;
    }

    void StartIfAuto()
    {
        if (m_bAutoAnim) m_ProcCmd = TEXTANIM_CMD.ANIM;
    }

    void Scale(float frames)
    {
        m_fScalePer = Maths.MoveTowards(m_fScalePer, m_fToScale, Math.Abs(m_fScaSpd) * frames);
        m_bScale = m_fScaSpd == 0 || m_fScalePer != m_fToScale;
        Object.LocalScale = new Vector3(m_fForScale) + _scaledAxes * (m_fScalePer - m_fForScale);
    }

    void Fade(float frames)
    {
        m_fAlpha = Maths.MoveTowards(m_fAlpha, m_fToAlpha, m_fAlphaSpd * frames);
        m_bAlpha = m_fAlpha != m_fToAlpha;
        qzModel_Material.SetAlpha_AllRendersEx(Object, m_fAlpha);
    }
}
