/*
 * Counts how long the side in the pan has fried and carries out the toss. WatchBurnCount raises
 * one side's count while the food rests and passes it to the gauges and the food, until Burn takes
 * over at the limit. ShakePan stops reading flicks and starts the shake; FollowToss launches the
 * food after a short delay and then follows its Step to a catch, a loss or a landing, which arms
 * the flick again. Methods that return a Proc give the step to go on with.
 */
using static Kelu.MiniGames.MG090.MG090_Main.Proc;

namespace Kelu.MiniGames.MG090;

// Browning the side that lies in the pan, and tossing.
sealed partial class MG090_Main
{
    /// <summary>
    /// Where qzCOUNT_UP adds up to _FPS_UPDATE in a second, the normal 12.5 seconds to done pass in
    /// 12.5 / 1.6, about 7.8.
    /// </summary>
    const float c_fNum_AddCount = 1.6f;
    const float c_fRot_InputLine = 90, c_fFrm_JumpDelay = 0.2f * qzSysDef._FPS_UPDATE;

    /// <summary>Whoever traces the arrow a little short has still flicked far enough.</summary>
    const float ArrowStretch = 1.6f;

    const SE c_seKogeru = SE.SE_HANABI_BAKUHATSU;

    float m_fBurnCount_U, m_fBurnCount_D;
    bool m_bScorch;

    /// <summary>The arrow asks whether it is time to flick.</summary>
    bool m_bQuestionSet;

    public BurnBands Bands { get; private set; } = null!;

    /// <summary>The side that lies in the pan is done.</summary>
    public bool IsSideDone => SideInPan >= Bands.BlueMin;

    /// <summary>Half of the time in which it can be turned or served has passed.</summary>
    bool IsAboutToBurn => SideInPan >= (Bands.BlueMin + Bands.BurnCntMax) / 2;

    /// <summary>
    /// IsUpright flips when a toss starts, so in the air this is already the side that will land.
    /// </summary>
    float SideInPan => m_cmpIngred.IsUpright ? m_fBurnCount_D : m_fBurnCount_U;

    /// <summary>It can be served.</summary>
    public bool IsDone => m_fBurnCount_D >= Bands.BlueMin && (IsEgg || m_fBurnCount_U >= Bands.BlueMin);

    /// <summary>The plate has something to catch, or is over the pan.</summary>
    public bool IsServing =>
        m_iProc is (> WaitInput and < ScorchWaitDirection) or End && (IsDone || !m_cmpLinkedCatchTool.IsWait);

    /// <summary>
    /// The order decides: Hurry outranks Serve, and Serve outranks Flip. For an egg IsDone equals
    /// IsSideDone, so it never gets Flip.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        WaitInput when IsAboutToBurn => Tip.Hurry,
        WaitInput when IsDone => Tip.Serve,
        WaitInput when IsSideDone => Tip.Flip,
        // Later, the other side's gauge is green and must not count.
        WaitInput when MathF.Max(m_fBurnCount_U, m_fBurnCount_D) < Bands.BlueMin => Tip.Wait,
        // It has just landed in the pan.
        IngredJumping when m_cmpIngred.IsWait => null,
        PreIngredJumping or IngredJumping when IsDone && !m_cmpIngred.IsTooLow && m_cmpLinkedCatchTool.IsWait => Tip.Catch,
        ScorchWaitDirection => Tip.Burnt,
        _ => null,
    };

    void ArmFlick()
    {
        // Any earlier reader goes first, so that there is one at a time.
        ReleaseFlick();
        m_cmpInput_Line =
            qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, m_objLinkedTpChecker, c_fRot_InputLine, false);
        m_cmpInput_Line.qzSetLineCommandYaji(m_cmpLinkedYaji);
        m_cmpLinkedYaji.CellLineScale_Per(1, 1, ArrowStretch);
        SetYajiQuestion();
    }

    void ReleaseFlick()
    {
        m_cmpInput_Line?.qzReleaseLineCommandTask();
        m_cmpInput_Line = null;
    }

    void SetYajiQuestion()
    {
        if (m_bQuestionSet) return;

        m_cmpLinkedYaji.setIcon_3D(45, 35, 0, 0);
        m_bQuestionSet = true;
    }

    /// <summary>
    /// With no reader armed the comparison with null is false.
    /// </summary>
    bool IsFlicked() => m_cmpInput_Line?.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;

    Proc ShakePan()
    {
        ReleaseFlick();
        s_DekitayoIconTask.SetOutAnim();
        m_cmpShakeWeak = task_PanShake_Weak.Entry(Object, m_cmpLinkedTool.Object);
        m_fCounter = 0;
        return PreIngredJumping;
    }

    void WatchInputCatch()
    {
        if (m_cmpLinkedCatchTool.IsWait && m_cmpLinkedCatchTool.IsTouch()) m_cmpLinkedCatchTool.SetProcGoToCatch();
    }

    Proc FollowToss()
    {
        // The food's own outcome comes first. A bounce is confirmed here and goes on below, so it
        // can end the toss in the same frame.
        switch (m_cmpIngred.Step)
        {
            case MG090_Ingred.Proc.FlyingReturnEnd: m_cmpIngred.SetProcWait(); break;
            case MG090_Ingred.Proc.FlyingAwayEnd: return LoseIngred();
            case MG090_Ingred.Proc.PutOnEnd: return IsServed();
        }

        if (m_iProc == PreIngredJumping)
        {
            if (!FrameCounter.Reaches(ref m_fCounter, c_fFrm_JumpDelay)) return PreIngredJumping;

            m_cmpIngred.SetProcJump();
            return IngredJumping;
        }

        // Food and pan must both have come to rest before the next flick.
        if (!m_cmpIngred.IsWait || !m_cmpShakeWeak!.IsEnd()) return IngredJumping;

        EndShake();
        ArmFlick();
        return WaitInput;
    }

    void EndShake()
    {
        if (m_cmpShakeWeak != null) m_cmpShakeWeak.Release();
        m_cmpShakeWeak = null;
    }

    Proc WatchBurnCount()
    {
        if (!m_cmpIngred.IsWait) return WaitInput;

        bool isUpright = m_cmpIngred.IsUpright;
        // A reference, so that adding to it changes the field of the side in the pan.
        ref float count = ref isUpright ? ref m_fBurnCount_D : ref m_fBurnCount_U;
        count += c_fNum_AddCount * qzSysDef.qzCOUNT_UP();
        bool burns = count >= Bands.BurnCntMax;
        // Jumps to the end of the gauge, for example from 19 to 22 seconds' worth on normal.
        if (burns) count = BurnBands.c_fFrm_BurnCntMeterLimit;
        Meters.Set(m_fBurnCount_U, m_fBurnCount_D);
        if (burns) return Burn();

        if (IsSideDone)
        {
            s_DekitayoIconTask.SetInAnim();
            m_cmpLinkedYaji.ReleaseIcon();
            // Lets the next ArmFlick put the question back for the other side.
            m_bQuestionSet = false;
        }

        // On normal, 10 seconds' worth gives level 1 and doneness 0.8, and 12.5 gives level 2 and
        // 1.0. Burnt food has returned above and gets its look from SetScorch.
        m_cmpIngred.SetBurnLevel(!isUpright, Bands.LevelAt(count), count / Bands.BlueMin);
        return WaitInput;
    }

    Proc Burn()
    {
        m_bScorch = true;
        // No flick may toss the food while it smokes.
        ReleaseFlick();
        s_DekitayoIconTask.SetOutAnim();
        m_cmpLinkedCatchTool.SetForceEscape();
        SoundManager.playSEone(c_seKogeru);
        m_cmpMGSmoke.SetScorch();
        m_cmpIngred.SetScorch();
        m_fCounter = 0;
        return ScorchWaitDirection;
    }
}
