/*
 * Animates the digits that a task_Number has already laid out. EntryNumerHyouka hides them and
 * adds this component to the number's object; OnUpdate then moves through the steps. ShowDigit
 * starts the tweens of one digit and Spin turns it until its frames are over, then passes to the
 * next digit or to Finished. SetNumerHyouka_AnimOut fades the digits out, and SetSkip_Effect jumps
 * to the finished picture.
 */
namespace Kelu.Game;

/// <summary>Presents a number as an evaluation (hyouka): its digits spin in one after another and shrink to their size.</summary>
public sealed class task_NumberHyouka : Component
{
    const float FRAME_TAKUMI_NUMBER_IN = 50, FRAME_TAKUMI_NUMBER_OUT = 15;
    const float TAKUMI_NUMBER_IN_ROTMAX = 1800;
    const float StartScale = 3;

    SceneObject[] m_objNumber_Array = [];
    Step m_iProc;
    /// <summary>
    /// Index of the digit being brought in; those before it are done.
    /// </summary>
    int m_sCnt;
    float m_fFrame;
    float m_fFrameMax = FRAME_TAKUMI_NUMBER_IN;
    float m_fRotMax = TAKUMI_NUMBER_IN_ROTMAX;
    bool m_bSkipSe_End, m_bSkip_Effect;

    /// <summary>
    /// The order of the values matters: a skip applies to steps below Skip, so it leaves Finished
    /// alone.
    /// </summary>
    enum Step { Start = 0, ShowDigit = 10, Spin = 11, FadeOut = 30, Fading = 31, Skip = 40, Finished = 80 }

    /// <summary>
    /// The number needs at least one digit, since ShowDigit reads the first without a check.
    /// </summary>
    public static task_NumberHyouka EntryNumerHyouka(task_Number number)
    {
        // OfType drops the null entries of blank slots, so the steps meet real digits alone.
        SceneObject[] digits = [.. number.m_objNumbers.OfType<SceneObject>()];
        foreach (var digit in digits)
            (digit.Active, digit.LocalScale) = (false, Vector3.Zero);
        return number.Object.Add(new task_NumberHyouka { m_objNumber_Array = digits });
    }

    /// <summary>The frames that each digit takes.</summary>
    public void SetFrameMax(float frames) => m_fFrameMax = frames;

    /// <summary>
    /// A multiple of 360 leaves the digit upright at the end; the usual 1800 makes five full turns.
    /// </summary>
    public void SetRotMax(float degrees) => m_fRotMax = degrees;

    public void SetSkipSe_End(bool skip) => m_bSkipSe_End = skip;

    /// <summary>
    /// The skip flag has to be cleared, or the next update would turn the fade into a skip.
    /// </summary>
    public void SetNumerHyouka_AnimOut() => (m_iProc, m_bSkip_Effect) = (Step.FadeOut, false);

    public void SetSkip_Effect() => m_bSkip_Effect = true;

    public bool IsNumerHyouka_AnimEnd() => m_iProc == Step.Finished;

    public void ReleaseNumerHyouka() => Remove();

    protected override void OnUpdate()
    {
        if (m_bSkip_Effect && m_iProc < Step.Skip)
            m_iProc = Step.Skip;
        // Capped at the maximum, so that the last angle in Spin is exactly m_fRotMax.
        m_fFrame = Math.Min(m_fFrame + qzSysDef.qzCOUNT_UP(), m_fFrameMax);
        m_iProc = m_iProc switch
        {
            Step.Start => Step.ShowDigit,
            Step.ShowDigit => ShowDigit(m_objNumber_Array[m_sCnt]),
            Step.Spin => Spin(m_objNumber_Array[m_sCnt]),
            Step.FadeOut => FadeOut(),
            Step.Fading when m_fFrame >= m_fFrameMax => Step.Finished,
            Step.Skip => ShowTheRest(),
            _ => m_iProc,
        };
    }

    static void Fade(SceneObject digit, eCELLFADE_MODE mode, float frames) =>
        task_CellFade.EntryTask_Kill(digit, eCELLFADE_TYPE.ALPHA, mode, frames);

    Step ShowDigit(SceneObject digit)
    {
        digit.Active = true;
        Scaling.Once(digit, eCELLFADE_MODE.OUT, m_fFrameMax, StartScale, 1);
        Fade(digit, eCELLFADE_MODE.IN, m_fFrameMax);
        SoundManager.playSE(SE.SE_EVENT_HSJ_JUMP);
        m_fFrame = 0;
        return Step.Spin;
    }

    Step Spin(SceneObject digit)
    {
        // With the usual values, frame 25 of 50 gives 25 * 1800 / 50 = 900 degrees.
        digit.LocalAngles = new Vector3(0, 0, m_fFrame * m_fRotMax / m_fFrameMax);
        if (m_fFrame < m_fFrameMax)
            return Step.Spin;
        if (!m_bSkipSe_End)
            SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI);
        return ++m_sCnt < m_objNumber_Array.Length ? Step.ShowDigit : Step.Finished;
    }

    Step FadeOut()
    {
        foreach (var digit in m_objNumber_Array)
        {
            // Digits that have not had their turn are still hidden and need no fade.
            if (digit.Active)
                Fade(digit, eCELLFADE_MODE.OUT, FRAME_TAKUMI_NUMBER_OUT);
        }
        m_fFrame = 0;
        return Step.Fading;
    }

    Step ShowTheRest()
    {
        // Starts at the current digit, which may be in the middle of its spin.
        foreach (var digit in m_objNumber_Array.AsSpan(m_sCnt))
        {
            // The running fades go first, as they would otherwise go on changing the digit after
            // its final state is set.
            foreach (var tween in task_CellFade.GetComponent_All(digit))
                tween.RemoveAtOnce();
            (digit.Active, digit.LocalAngles, digit.LocalScale) = (true, Vector3.Zero, Vector3.One);
            qzModel_Material.SetAlpha_AllRenders(digit, 1);
        }
        return Step.Finished;
    }
}
