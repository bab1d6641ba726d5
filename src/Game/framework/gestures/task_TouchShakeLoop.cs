using static Kelu.Game.INST_CHANGE_COMMAND;
using Result = Kelu.Game.eTOUCH_SHAKE_LOOP_RESULT;
using Way = Kelu.Game.eTOUCH_SHAKE_LOOP_VEC;

namespace Kelu.Game;

/// <summary>
/// Recognises rubbing or shaking that starts on a model. Each reversal completes a swing ("furi"), which is classed by
/// its length and duration.
/// </summary>
public sealed partial class task_TouchShakeLoop : Component
{
    public const float ROT_RIGHT = 0;
    public const float ROT_UP = 90;
    public const float ROT_LEFT = 180;
    public const float ROT_DOWN = 270;
    public const float JUDGE_LENGTH_DEF = 16;
    public const float LONG_LENGTH_DEF = 64;
    public const float OVER_LENGTH_DEF = 144;
    public static readonly float SPEED_NORMAL = qzSysDef.qzCHG_FPS(7);
    public static readonly float SPEED_FAST = qzSysDef.qzCHG_FPS(5);
    public static readonly float NO_INPUT_FRAME = qzSysDef.qzCHG_FPS(15);

    /// <summary>What the last step brought.</summary>
    public Result m_eShakeLoopResult;

    /// <summary>The way of the last movement.</summary>
    public Way m_eShakeLoopVec;

    /// <summary>The finger may leave the model once the shake has begun.</summary>
    public bool m_bFreeTouch = true;

    /// <summary>All counts start over when the screen has been left alone for a while.</summary>
    public bool m_bAutoReset;

    /// <summary>A swing of fewer frames is fast.</summary>
    public float m_fFrameFast = SPEED_FAST;

    readonly int[] swingsByClass = new int[(int)Result.MAX];
    Camera? MAIN_CAMERA;
    MGMULTI_NO_DEF m_eMultiNo;
    MG_Line? m_scrMGLine;
    Step m_iProc;
    int m_iCountShake;
    Vector3 m_vec3Touch;
    bool m_bFreeTouchOn;
    bool m_bNoResetVec;
    float m_fShakeRot = ROT_RIGHT;
    float m_fShakeRotLim = TouchGeometry.QuarterTurn;
    float m_fLengthShake;
    float m_fLengthLong = LONG_LENGTH_DEF;
    float m_fLengthOver = OVER_LENGTH_DEF;
    float m_fCountTouch;
    float m_fCountNoTouch;

    enum Step
    {
        Show = 0,
        WaitForTouch = 10,
        Shake = 20,
    }

    protected override void OnUpdate()
    {
        if (!qzCommon.CheckMultiCommandOK(m_eMultiNo))
        {
            return;
        }

        switch (m_iProc)
        {
            case Step.Show:
                Enter(Step.WaitForTouch, INST_IN);
                break;
            case Step.WaitForTouch:
                WaitForTouch();
                break;
            case Step.Shake when m_bFreeTouchOn ? qzInput.IsTpDat() : IsModelTouched():
                Shake();
                break;
            case Step.Shake:
                m_eShakeLoopResult = Result.JUSTRELEASE;
                Enter(Step.WaitForTouch, INST_IN);
                break;
        }

        ResetWhenLeftAlone();
    }

    void Enter(Step step, INST_CHANGE_COMMAND command)
    {
        m_iProc = step;
        m_scrMGLine?.Change(command);
    }

    bool IsModelTouched() => qzCommon.chkTPcell_Camera_Multi(Object, MAIN_CAMERA, m_eMultiNo);

    void WaitForTouch()
    {
        m_eShakeLoopResult = Result.NONE;
        if (IsModelTouched())
        {
            m_eShakeLoopResult = Result.JUSTSTART;
            m_vec3Touch = qzInput.GetTpDat().m_vec3Touch;
            m_bFreeTouchOn = m_bFreeTouch;
            m_fLengthShake = m_fCountTouch = 0;
            Enter(Step.Shake, INST_OUT_HALF);
            GripSound.Play();
        }
    }

    void Shake()
    {
        m_eShakeLoopResult = Result.MOVE;
        m_fCountTouch += qzSysDef.qzCOUNT_UP();
        TPData touch = qzInput.GetTpDat();
        Vector2 movement = touch.Point - m_vec3Touch.XY;
        if (movement.Length() < JUDGE_LENGTH_DEF)
        {
            return;
        }

        m_vec3Touch = touch.m_vec3Touch;
        Way way = WayOf(movement);
        if (way == Way.NONE)
        {
            return;
        }

        m_fLengthShake += movement.Length();
        if (way != m_eShakeLoopVec)
        {
            m_eShakeLoopVec = way;
            CountSwing();
        }
    }

    Way WayOf(Vector2 movement)
    {
        float angle = TouchGeometry.AngleOf(movement);
        return qzTouchCheck.qzCheckAngle(angle, m_fShakeRot, m_fShakeRotLim) ? Way.UP
            : qzTouchCheck.qzCheckAngle(angle, m_fShakeRot + TouchGeometry.HalfTurn, m_fShakeRotLim) ? Way.DOWN
            : Way.NONE;
    }

    void CountSwing()
    {
        m_eShakeLoopResult = ClassOfSwing();
        swingsByClass[(int)m_eShakeLoopResult]++;
        m_iCountShake++;
        m_fCountTouch = m_fCountNoTouch = m_fLengthShake = 0;
        m_scrMGLine?.Change(INST_OUT_IN_WAIT);
    }

    Result ClassOfSwing()
    {
        bool isLong = m_fLengthShake > m_fLengthLong;

        // A single frame may last longer than a fast swing. Then the finger's speed in it decides.
        float lengthInTime = m_fLengthShake * Math.Min(1, m_fFrameFast / m_fCountTouch);
        bool isOneFrame = m_fCountTouch <= qzSysDef.qzCOUNT_UP();
        if (m_fCountTouch < m_fFrameFast || (isOneFrame && lengthInTime > m_fLengthLong))
        {
            return lengthInTime > m_fLengthOver ? Result.OVER : isLong ? Result.LONG_FAST : Result.SHORT_FAST;
        }

        if (m_fCountTouch < SPEED_NORMAL)
        {
            return isLong ? Result.LONG_NORMAL : Result.SHORT_NORMAL;
        }

        return isLong ? Result.LONG_SLOW : Result.SHORT_SLOW;
    }

    void ResetWhenLeftAlone()
    {
        if (m_bAutoReset && !qzInput.IsTpDat())
        {
            m_fCountNoTouch += qzSysDef.qzCOUNT_UP();
            if (m_fCountNoTouch >= NO_INPUT_FRAME)
            {
                ResetTask();
            }
        }
    }
}
