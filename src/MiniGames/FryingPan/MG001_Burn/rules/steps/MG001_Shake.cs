/*
 * Runs the shaking step: strokes of the finger to and fro move the pan, and each one that is long
 * enough adds to the meter. OnUpdate steps through the states; in _PLAY, FollowStroke turns the
 * touch into a stroke direction, a score and a target depth. OnFixedStep then moves the pan's
 * rigid body towards that target, so m_fTargetPosition is the link between the two. The meter, the
 * timer and the touch area must be set before the step starts.
 */
using static Kelu.MiniGames.MG001._MG001_SHAKE_PROC_DEF;

namespace Kelu.MiniGames.MG001;

enum _MG001_SHAKE_PROC_DEF
{
    _CAMERA_MOVE_INIT, _CAMERA_MOVE, _APP_METER_INIT, _APP_METER, _PLAY, _SUCCESS, _END, _TIME_OVER, _MAX,
}

/// <summary>Shaking the pan: it slides to and fro with the finger, and seven strokes fill the meter to its mark.</summary>
sealed class MG001_Shake : MG001_Step
{
    /// <summary>
    /// Each counted stroke adds 100, so seven reach 700.
    /// </summary>
    const int c_fShakePowerMax_Const = 700, c_fInputLenMax_Const = 100;
    const int MeterSpeed = 2;
    const float c_fInputSavePow = 4, c_fMoveLimit = 1, c_fPanShakeSpd = 0.4f, RestingDepth = 10;
    const float c_fDefCameraDistance = 125;
    const float Noticeable = 20;
    const SE c_seKaesu = SE.SE_KYOTSU_FRYING_PAN_KAESU;

    _MG001_SHAKE_PROC_DEF m_eProc;
    MG001_Humburg m_cmpHumburg = null!;
    RigidBody m_cmpPan = null!;
    SceneObject m_objTpChecker = null!;
    MG_Meter m_cmpMeter = null!;

    /// <summary>The stroke's direction: +1 up or to the right, −1 back, 0 before the first.</summary>
    int m_iMoveFlag;

    /// <summary>A finger that came down on the pan is still down.</summary>
    bool m_bFirstTouch;

    /// <summary>The last turning point, and the touch of the frame before.</summary>
    Vector3 m_vec3FirstTpPosition, m_vec3LastTpPosition;

    /// <summary>A pan can be shaken sideways as well.</summary>
    bool _isSideways;

    bool m_bAddPoint;
    float m_fTargetPosition;

    /// <summary>
    /// A multiple of 100 from 0 to 700; 0 means that no stroke has counted yet.
    /// </summary>
    public int m_fShakePower { get; private set; }

    public override Tip? Advice => m_eProc != _PLAY ? null : m_fShakePower == 0 ? Tip.Shake : Tip.GoOn;

    const float c_fInputLenMax = 100;

    /// <summary>
    /// How far a stroke must go beyond its turning point to count.
    /// </summary>
    const float c_fInputPointLenMax = 50;

    public void Initialize(
        SceneObject in_objMeat, SceneObject in_objPan, SceneObject in_objCamera, SceneObject in_resPtGood, float in_fTime)
    {
        Initialize(in_objCamera, in_resPtGood, in_fTime);
        m_cmpHumburg = MG001_Humburg.GetComponentSub(in_objMeat)!;
        m_cmpPan = in_objPan.Get<RigidBody>()!;
    }

    public void InitMeter(MG_Meter in_cmpMeter, keluTimer in_cmpTimer) => (m_cmpMeter, m_cmpTimer) = (in_cmpMeter, in_cmpTimer);

    public void SetObjTpChecker(SceneObject checker) => m_objTpChecker = checker;

    public override bool IsEnd() => m_eProc == _END;

    public override bool IsTimeOver() => m_eProc == _TIME_OVER;

    public override void Release()
    {
        m_cmpMeter.FadeOut(FadeFrames);
        base.Release();
    }

    protected override void OnStarted()
    {
        m_cmpHumburg.UseShakeCollider(true);
        m_cmpMeter.Reset();
    }

    protected override void OnUpdate() => m_eProc = m_eProc switch
    {
        _CAMERA_MOVE_INIT => BringCameraHome(),
        _CAMERA_MOVE when HasCameraArrived() => _APP_METER_INIT,
        _APP_METER_INIT => ShowMeters(),
        _APP_METER when m_cmpMeter.FadeEndCheck() && m_cmpTimer.fadeEndCheck() => _PLAY,
        _PLAY => Play(),
        _SUCCESS when IsPraiseOver() => _END,
        _ => m_eProc,
    };

    protected override void OnFixedStep()
    {
        var place = m_cmpPan.Object.Position;
        if (m_eProc == _PLAY && m_bFirstTouch)
        {
            // The pan follows by at most 0.4 a step, so a fast finger doesn't make it jump.
            m_cmpPan.MovePosition(place.WithZ(Maths.MoveTowards(place.Z, m_fTargetPosition, c_fPanShakeSpd)));
        }
        else
        {
            // Without a stroke the target stays where the pan is, so the next stroke starts from
            // there and not from an old target.
            m_fTargetPosition = place.Z;
        }
    }

    _MG001_SHAKE_PROC_DEF BringCameraHome()
    {
        var now = qzMoveCamera.GetCameraData(m_cmpCamera);
        var home = (c_fDefCameraDistance, m_vec3DefCameraPosition, m_vec3DefCameraRotation);
        // With the camera already at home, the move and its half second are skipped.
        if ((now.m_fDistance, now.m_Vec3Pos, now.m_Vec3Rot) == home) return _APP_METER_INIT;

        MoveCamera(c_fDefCameraDistance, m_vec3DefCameraPosition);
        return _CAMERA_MOVE;
    }

    _MG001_SHAKE_PROC_DEF ShowMeters()
    {
        m_cmpMeter.FadeIn(FadeFrames);
        m_cmpMeter.Set(0, MeterSpeed);
        // The scale ends at 1400, so the mark at 700 lies in the middle.
        m_cmpMeter.SetMaxAndBlink(2 * c_fShakePowerMax_Const, c_fShakePowerMax_Const);
        StartTimer();
        return _APP_METER;
    }

    _MG001_SHAKE_PROC_DEF Play()
    {
        if (m_cmpTimer.endCheck()) return _TIME_OVER;

        var touch = qzInput.GetTpDat();
        // Until a finger lands on the pan, the starting point follows the touch. Lifting it clears
        // the direction, so the next movement begins a new stroke.
        if (!m_bFirstTouch) (m_bFirstTouch, m_vec3FirstTpPosition) = (qzCommon.chkTPcell(m_objTpChecker), touch.m_vec3Touch);
        else if (!touch.m_bTouchOn) (m_bFirstTouch, m_iMoveFlag) = (false, 0);
        else FollowStroke(touch.m_vec3Touch);
        // Stored after FollowStroke, which compares the new touch with the one before.
        m_vec3LastTpPosition = touch.m_vec3Touch;
        if (m_fShakePower < c_fShakePowerMax_Const) return _PLAY;

        Praise();
        return _SUCCESS;
    }

    void FollowStroke(Vector3 touch)
    {
        var way = touch - m_vec3FirstTpPosition;
        // The axis is chosen only beyond 20 from the turning point; closer in, the direction is
        // too uncertain and the earlier choice stays.
        if (way.Length() > Noticeable) _isSideways = MathF.Abs(way.X) > MathF.Abs(way.Y);
        var (turningPoint, last, y) = (Along(m_vec3FirstTpPosition), Along(m_vec3LastTpPosition), Along(touch));
        // Travel beyond 100 from the turning point doesn't move the pan. With the turning point at
        // 0, the last touch at 90 and the new one at 130, reached is 100 and the gain 10.
        float reached = Math.Clamp(y, turningPoint - c_fInputLenMax, turningPoint + c_fInputLenMax);
        float gain = MathF.Max(0, (reached - last) * m_iMoveFlag);
        // Looks at the last touch and comes before the turn is handled, so a stroke that passes 50
        // just before turning back still counts.
        if (!m_bAddPoint && (last - turningPoint) * m_iMoveFlag > c_fInputPointLenMax) Score();

        int direction = MathF.Sign(y - last);
        // A resting finger gives 0 and is no turn. After a landing the direction is 0, so the
        // first movement passes here too. The stroke starts at the last touch, where the finger
        // turned, and may score again.
        if (direction != 0 && direction != m_iMoveFlag)
        {
            (m_vec3FirstTpPosition, m_iMoveFlag, m_bAddPoint) = (m_vec3LastTpPosition, direction, false);
            SoundManager.playSEoneShot(c_seKaesu);
        }
        // A stroke up or to the right lowers Z. A gain of 10 asks for 2.5, but the target stays
        // between 9 and 11.
        m_fTargetPosition = Math.Clamp(
            m_fTargetPosition - gain * m_iMoveFlag / c_fInputSavePow, RestingDepth - c_fMoveLimit, RestingDepth + c_fMoveLimit);
    }

    float Along(Vector3 touch) => _isSideways ? touch.X : touch.Y;

    void Score()
    {
        m_fShakePower = Math.Min(m_fShakePower + c_fInputLenMax_Const, c_fShakePowerMax_Const);
        m_cmpMeter.Set(m_fShakePower, MeterSpeed);
        // Blocks further points until the next turn, so one long stroke counts once.
        m_bAddPoint = true;
    }
}
