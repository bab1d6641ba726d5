/*
 * Turns commands into display states and carries the states out frame by frame. Change asks
 * StateAfter for the next state and stores it in pat; mostly the arrow itself changes only when
 * OnUpdate next acts on pat. Appearing leads to staying after one update, waiting leads to
 * appearing once frm has run out, and leaving ends in INST_NODISP, where updates do nothing until
 * a command brings the arrow back. Row.fadeFlg decides between the LINE and ANIM states, and afrm
 * drives the blinking.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.INST_CHANGE_TYP;

namespace Kelu.Game;

// The display commands and what the display states do each frame. Timers are in seconds of game time.
public sealed partial class MG_Line
{
    public const float INST_WAIT_FRM = 2;
    public const float BRIGHT_FRM = 1;
    /// <summary>
    /// Above 1 on purpose of the clamp in Blink: the arrow is fully opaque from about 0.23 to 0.77
    /// of each blink, not just at its peak.
    /// </summary>
    public const float BRIGHT_MAX = 1.5f;
    public const float Line_MIN_ALPHA = 0.2f;
    public const float HALF_ALPHA = 0.2f;

    /// <summary>The wait timer.</summary>
    float frm;

    /// <summary>The blink timer.</summary>
    float afrm;

    /// <summary>The arrow shows although the mini-game is not running.</summary>
    bool freepassF;

    /// <summary>How much of the present blink has passed, from 0 to 1.</summary>
    public float BlinkPhase => afrm / BRIGHT_FRM;

    INST_CHANGE_TYP Appearing => Row.fadeFlg ? INST_LINE_IN : INST_ANIM_IN;

    INST_CHANGE_TYP Waiting => Row.fadeFlg ? INST_LINE_IN_WAIT : INST_ANIM_IN_WAIT;

    INST_CHANGE_TYP Staying => Row.fadeFlg ? INST_LINE_STAY : INST_ANIM_STAY;

    public void Change(INST_CHANGE_COMMAND cmd)
    {
        // Ends the wait early. The next time step lifts the timer over the limit, WaitToAppear
        // then sets the appearing state, and the update after that shows the arrow.
        if (pat == Waiting && cmd == INST_IN)
        {
            frm = INST_WAIT_FRM;
        }
        else if (StateAfter(cmd) is { } next)
        {
            // Waiting hides nothing by itself, so an arrow that may still be on the screen must go
            // now. That includes INST_LINE_OUT, whose hiding is left to the next update.
            if (next == Waiting && pat != INST_NODISP && cmd is INST_IN_WAIT or INST_OUT_IN_WAIT)
            {
                setActive(false);
            }

            pat = next;
            // Also restarts a wait in progress: INST_OUT_IN_WAIT while waiting gives the same
            // state with a fresh two seconds. INST_IN_WAIT gives null there and lets the wait run
            // on.
            frm = 0;
        }
    }

    public void Change_Multi(INST_CHANGE_COMMAND cmd) => Change(cmd);

    /// <summary>The state, told as the command that leads to it.</summary>
    public INST_CHANGE_COMMAND getLineStatus() => pat switch
    {
        INST_LINE_IN or INST_ANIM_IN or INST_LINE_OUT_HALF or INST_LINE_STOP or INST_LINE_STAY or INST_ANIM_STAY => INST_IN,
        INST_LINE_IN_WAIT or INST_ANIM_IN_WAIT => INST_IN_WAIT,
        INST_LINE_OUT or INST_NODISP => INST_OUT,
        _ => INST_CHANGE_MAX,
    };

    /// <summary>
    /// With the pass, a drag point also stops reacting to the finger.
    /// </summary>
    public void UseFreePass() => freepassF = true;

    protected override void OnUpdate()
    {
        AskGame();
        if (pat is INST_NONE or INST_NODISP)
        {
            return;
        }

        // Only hides. The state and the timers stay as they are, so a wait goes on where it was
        // and Stay shows the arrow again.
        if (!MayShow)
        {
            setActive(false);
            return;
        }

        switch (pat)
        {
            case INST_LINE_IN or INST_LINE_IN_FORCE or INST_ANIM_IN:
                Appear();
                break;
            case INST_LINE_OUT:
                setActive(false);
                pat = INST_NODISP;
                break;
            case INST_LINE_IN_WAIT or INST_ANIM_IN_WAIT:
                WaitToAppear();
                break;
            case INST_LINE_OUT_HALF or INST_LINE_STOP or INST_LINE_STAY or INST_ANIM_STAY:
                Stay();
                break;
        }
    }

    /// <summary>Null where the command changes nothing; the present state where it only restarts the wait timer.</summary>
    INST_CHANGE_TYP? StateAfter(INST_CHANGE_COMMAND cmd)
    {
        // Pale and stopped arrows don't count as shown, since they answer commands differently:
        // INST_IN returns a pale one to its blink where it was, but makes a stopped one appear
        // anew with the blink timer at 0.
        bool shown = pat == Appearing || pat == Staying;
        return pat switch
        {
            _ when shown || pat == Waiting => cmd switch
            {
                INST_OUT => INST_LINE_OUT,
                INST_STOP => INST_LINE_STOP,
                INST_OUT_IN_WAIT => Waiting,
                INST_OUT_HALF => shown ? INST_LINE_OUT_HALF : INST_LINE_OUT,
                _ => null,
            },
            INST_LINE_OUT or INST_NODISP => cmd switch
            {
                INST_IN => Appearing,
                INST_IN_WAIT or INST_OUT_IN_WAIT => Waiting,
                _ => null,
            },
            INST_LINE_OUT_HALF => cmd switch
            {
                INST_IN or INST_IN_WAIT => Staying,
                INST_OUT => INST_LINE_OUT,
                INST_OUT_IN_WAIT => Waiting,
                _ => null,
            },
            INST_LINE_STOP => cmd switch
            {
                INST_IN => Appearing,
                INST_OUT => INST_LINE_OUT,
                _ => null,
            },
            _ => pat,
        };
    }

    /// <summary>
    /// Place and scale are set before the arrow is shown, so that it doesn't flash up where it was
    /// last. It starts at alpha 0, and Stay gives it its brightness from the next update on.
    /// </summary>
    void Appear()
    {
        frm = afrm = 0;
        FollowModel();
        calcLineScale_3D();
        setActive(true);
        animStart();
        setAlpha(0);
        pat = pat == INST_ANIM_IN ? INST_ANIM_STAY : INST_LINE_STAY;
    }

    void WaitToAppear()
    {
        frm += Time.Delta;
        if (frm > INST_WAIT_FRM)
        {
            pat = pat == INST_ANIM_IN_WAIT ? INST_ANIM_IN : INST_LINE_IN;
        }
    }

    void Stay()
    {
        // The arrow was hidden while its state stayed. It comes back without a reset of the blink
        // timer.
        if (!bActive)
        {
            calcLineScale_3D();
            setActive(true);
            animStart();
        }

        // AddIcon leaves a new icon inactive; it first shows here, together with a staying arrow.
        ico?.Active = true;
        FollowModel();
        if (pno == MG_LINE_PAT_NO.MG_LINE_PAT_DRAG_POINT && !freepassF)
        {
            ReactToDrag();
        }

        if (pat == INST_LINE_OUT_HALF)
        {
            setAlpha(HALF_ALPHA);
        }
        else if (pat is not (INST_LINE_STOP or INST_ANIM_STAY) || afrm < BRIGHT_FRM / 2)
        {
            // A stopped or animated arrow comes here only until the timer reaches half a blink,
            // the peak of the sine. One stopped later than that keeps the alpha it had.
            Blink();
        }
        else if (!Row.fadeFlg)
        {
            // The timer has stopped, but the arrow may just have come back from being pale.
            setAlpha(1);
        }
    }

    void Blink()
    {
        afrm += Time.Delta;
        if (afrm >= BRIGHT_FRM)
        {
            afrm = 0;
        }

        // At phase 0.1 this is 1.5 * sin(0.314), about 0.46; at 0.25 it is 1.06, cut to 1. Near
        // both ends of the blink the lower limit of 0.2 holds.
        setAlpha(Row.fadeFlg ? Math.Clamp(BRIGHT_MAX * MathF.Sin(BlinkPhase * 3.14f), Line_MIN_ALPHA, 1) : 1);
    }

    /// <summary>A drag point shows only while a finger is down and has not yet reached it.</summary>
    void ReactToDrag()
    {
        if (!qzInput.IsTpDat())
        {
            Change(INST_OUT);
            return;
        }

        Vector3 point = qzModel_Matrix.Get_ScreenTranse(m_Camera2D, mdl, qzModel_Matrix.Get_VectorBuff(), true);
        bool reached = qzTouchCheck.qzCheckTpPoint(point.X, point.Y, qzTouchCheck.KELU_TOUCH_R);
        // The state stays as it is, so the point returns if the finger leaves it again. Lifting
        // the finger, in contrast, takes a command to undo.
        setActive(!reached);
        if (!reached)
        {
            // Sets only the speed unless the animation is held, so calling it each frame doesn't
            // start the clip over.
            animStart();
        }
    }
}
