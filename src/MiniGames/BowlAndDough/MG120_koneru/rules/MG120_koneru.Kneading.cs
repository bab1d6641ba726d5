/*
 * Runs the kneading as a state machine: Play replaces s_sProc by what the current step returns,
 * and hands steps of the throw to Throw. AwaitSwipe finds a finished swipe, Knead starts the
 * movement and already asks for the next swipe, and EndStroke decides what follows. A push and its
 * pull make one point, and after four such pairs the dough is lifted. WAIT serves strokes and
 * throws alike; which of them is awaited shows in the swipe fields that aren't null.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.Game.qzModelAnim_Mecanim;
using static Kelu.MiniGames.MG120.MG120_PROC;

namespace Kelu.MiniGames.MG120;

// Push and pull. Strokes that follow quickly raise a combo, which speeds up hands and dough.
sealed partial class MG120_koneru
{
    const float OFF_PUSH = 1, OFF_PULL = 12, CMB_MAX = 10, ANM_SPD_DEF = 1, ANM_SPD_PLS = 4;
    const int m_MaxMove = 4;

    /// <summary>In seconds: the longest pause that raises the combo, by how much it shrinks, and the unit of the loss.</summary>
    const float CMB_FRM = 0.5f, CMB_MINUS = 0.25f, CMB_DOWN_FRM = 1 / 6f;

    const float Up = 90, Down = 270;

    MG120_PROC s_sProc;
    qzTouchCheck_Line? s_LineCommandPUSH, s_LineCommandPULL;

    /// <summary>The next stroke is a pull.</summary>
    bool s_bTurn;

    /// <summary>The next arrow shows at once, not only when the player hesitates.</summary>
    bool m_bDispLine;
    int s_nMoveCnt;
    float s_fCombo, s_fCmbFrm, s_fAnimationSpeed = 0.5f;

    public bool IsAwaitingSwipe => s_sProc == WAIT;

    public bool IsPullNext => s_bTurn;

    /// <summary>
    /// While a stroke still runs, its guard fails and Throw gets the step, which hands STROKE back
    /// unchanged.
    /// </summary>
    protected override void Play() => s_sProc = s_sProc switch
    {
        WAIT => AwaitSwipe(),
        STROKE when IsEnd(m_clsAnimator, 0) => EndStroke(),
        _ => Throw(),
    };

    MG120_PROC AwaitSwipe()
    {
        HideMark();
        s_fCmbFrm += Time.Delta;
        if (s_LineCommandPUSH?.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND) return Knead(ref s_LineCommandPUSH, Strokes.Push);
        if (s_LineCommandPULL?.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND) return Knead(ref s_LineCommandPULL, Strokes.Pull);
        return IsThrown() ? Fall() : WAIT;
    }

    /// <summary>
    /// The swipe comes by reference because its field must become null here: AwaitSwipe and
    /// EndStroke read null as "not asked".
    /// </summary>
    MG120_PROC Knead(ref qzTouchCheck_Line? swipe, int stroke)
    {
        culcCombo();
        Play(stroke, s_fAnimationSpeed);
        swipe!.qzReleaseLineCommandTask();
        swipe = null;
        SoundManager.playSEone(SE.SE_KATA_OTOSU_OTOSU);
        Burst();

        // Whoever is quicker than the dough makes the next stroke meanwhile.
        if (stroke == Strokes.Pull)
        {
            if (++s_nMoveCnt < m_MaxMove) AskForPush();
            return STROKE;
        }

        // The flag is cleared only after this pull has been asked for, so following a throw the
        // first push and the first pull both show their arrows at once.
        s_LineCommandPULL = AskForSwipe(Down, OFF_PULL, m_LinePULL);
        (m_bDispLine, s_bTurn) = (false, true);
        return STROKE;
    }

    MG120_PROC EndStroke()
    {
        s_fCmbFrm = 0;
        // An open pull means that only the push has ended. The point waits until the pull is done
        // too.
        if (s_LineCommandPULL != null) return WAIT;

        AddPoint();
        if (s_nMoveCnt < m_MaxMove) return WAIT;

        s_nMoveCnt = 0;
        m_FaseKira.EntryPTLightEx(IngredObj);
        return Lift();
    }

    void AskForPush()
    {
        s_bTurn = false;
        s_LineCommandPUSH = AskForSwipe(Up, OFF_PUSH, m_LinePUSH);
    }

    qzTouchCheck_Line AskForSwipe(float direction, float offset, MG_Line arrow)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, IngredObj, direction, false);
        swipe.qzPointOffset(0, offset);
        swipe.qzSetLineCommandTask_Camera(MAIN_CAMERA);
        swipe.qzSetLineCommandYaji(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, arrow);
        // Sending the arrow out and then into waiting keeps it hidden until the player hesitates.
        if (!m_bDispLine)
        {
            arrow.Change(INST_OUT);
            arrow.Change(INST_IN_WAIT);
        }

        return swipe;
    }

    void AddPoint()
    {
        m_Meter.AddTarget(1, 2);
        // The dough gets smoother by the same share as the meter fills.
        _body.Mix(1f / METER_MAX);
    }

    void culcCombo()
    {
        // The pause allowed shrinks from 0.5 s without a combo to 0.25 s at the full combo of 10.
        // At combo 4 it is 0.4 s: a pause of 0.9 s is 0.5 s late and costs 0.5 / (1/6) = 3, which
        // leaves combo 1 and a speed of 1.4. Any late stroke costs at least 1.
        float late = s_fCmbFrm - (CMB_FRM - CMB_MINUS * s_fCombo / CMB_MAX);
        if (late < 0) s_fCombo = Math.Min(s_fCombo + 1, CMB_MAX);
        else (s_fCombo, s_fCmbFrm) = (Math.Max(s_fCombo - Math.Max(late / CMB_DOWN_FRM, 1), 0), 0);
        s_fAnimationSpeed = ANM_SPD_DEF + ANM_SPD_PLS * s_fCombo / CMB_MAX;
    }

    /// <summary>Plays a movement of the dough together with that of the hands.</summary>
    void Play(int movement, float speed)
    {
        Play(m_clsAnimator, Strokes.Dough[movement], speed);
        Play(m_clsHandAnimatorL, Strokes.LeftHand[movement], speed);
        Play(m_clsHandAnimatorR, Strokes.RightHand[movement], speed);
    }

    static void Play(Animator animator, string state, float speed)
    {
        SetTime_String(animator, state, 0, 0, 0);
        SetSpeed(animator, speed);
    }

    /// <summary>
    /// Speed 0 holds the push at its start, which serves as the resting pose.
    /// </summary>
    static void RestOnFirstStroke(Animator animator, string[] states) => Play(animator, states[Strokes.Push], 0);

    void RestHands()
    {
        RestOnFirstStroke(m_clsHandAnimatorL, Strokes.LeftHand);
        RestOnFirstStroke(m_clsHandAnimatorR, Strokes.RightHand);
    }
}
