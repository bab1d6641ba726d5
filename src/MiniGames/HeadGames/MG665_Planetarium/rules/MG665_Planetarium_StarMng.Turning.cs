namespace Kelu.MiniGames.MG665;

// Turning the sky.
sealed partial class MG665_Planetarium_StarMng
{
    /// <summary>A press that moves so far turns the sky.</summary>
    const float LongestClick = 22.5f;

    /// <summary>So much of the wheel's turn the small stars make.</summary>
    const float DomeShare = 0.25f;

    SceneObject m_objBGStar = null!;
    Vector2 _pressed;
    bool _isPressed;
    float _fingerAngle, _angle;

    /// <summary>The player knows that it can be turned.</summary>
    public bool HasTurned { get; private set; }

    static Vector2 Finger => qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Z, STAR_PARENT_POS.Z,
        qzInput.GetTpDat().m_vec3Touch, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM)).XY;

    void AwaitDrag()
    {
        if (!qzInput.IsTpDat())
        {
            ForgetPress();
            return;
        }
        if (!_isPressed)
        {
            (_pressed, _isPressed) = (Finger, true);
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            foreach (var star in m_clsStar) star.ShowPress();
        }
        if (Vector2.Distance(Finger, _pressed) < LongestClick) return;
        ForgetPress();
        _fingerAngle = GetStarAngle();
        SoundManager.playSEone(SE.KELU4_MGCOM_TOBU);
        (HasTurned, m_nProcNo) = (true, Step.Turn);
    }

    void ForgetPress()
    {
        if (!_isPressed) return;
        _isPressed = false;
        foreach (var star in m_clsStar) star.ForgetPress();
    }

    void Rotate()
    {
        if (!qzInput.IsTpDat())
        {
            m_nProcNo = Step.Open;
            return;
        }
        float finger = GetStarAngle();
        _angle += Maths.DeltaAngle(_fingerAngle, finger);
        _fingerAngle = finger;
        m_objStarParent.LocalAngles = new(0, 0, _angle);
        m_objBGStar.LocalAngles = new(0, 0, DomeShare * _angle);
    }

    /// <summary>Where the finger is, around the wheel's centre.</summary>
    static float GetStarAngle()
    {
        var way = Finger - STAR_PARENT_POS.XY;
        return Maths.Atan2(way.Y, way.X);
    }
}
