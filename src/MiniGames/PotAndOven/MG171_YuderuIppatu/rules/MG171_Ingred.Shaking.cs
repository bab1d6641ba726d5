using static Kelu.MiniGames.MG171.MG171_Ingred.Proc;

namespace Kelu.MiniGames.MG171;

// Quick strokes downwards drain the noodles, and a stroke ends when the strainer rests or rises. A jerk upwards flings them out.
sealed partial class MG171_Ingred
{
    /// <summary>Speeds are in units a frame.</summary>
    const float c_fCnt_FuriOk = 2, c_fCnt_FuriBetter = 3, c_fCnt_FuriNg = -8, c_fCnt_FuriAll = 9;

    const float c_fFrm_FuriStop = 6, c_fPosY_Max = 55, c_fPosY_Min = 30, c_fChargeMin = 0.1f;
    const float Dripping = 26, SecondsOfPatience = 1.5f;
    const SE c_seSwingOk = SE.SE_KATACHIWOTSUKURU;

    static readonly Vector3 SwingLinePlace = new(0, 5, 0), SwingLineAngles = new(90, 0, 0);

    float m_fSaveDifferent, m_fSaveY, m_fStopFrm, m_fMovePower, m_fMovePowerAll, m_fFrm_Charge, m_fLen_Charge, _shakenInVain;
    int m_bCnt_Charge;

    /// <summary>Whether the player has been shaking it without draining anything. He may let go and try again meanwhile.</summary>
    public bool IsTooGentle => m_iProc is Swing_WaitTouch or Swing_Touched && _shakenInVain > SecondsOfPatience;

    void AwaitTouch()
    {
        if (!qzCommon.chkTPcell(m_cmpTool.Object) || !IsTouched(out float height)) return;

        (m_fSaveDifferent, m_fSaveY) = (height - Object.Position.Y, Object.Position.Y);
        (m_fMovePower, m_bCnt_Charge) = (0, 0);
        m_iProc = Swing_Touched;
    }

    /// <summary>Answers at what height the finger is.</summary>
    bool IsTouched(out float height)
    {
        var touch = qzInput.GetTpDat();
        var hit = touch.m_bTouchOn
            ? qzScreenUtil.qzGetPointOnSquare(qzModel_CameraMain.Get_clsCamera()!, touch.Point.X, touch.Point.Y, m_objTpCollider)
            : default;
        height = hit.m_vec3HitPosition.Y;
        return hit.m_bResult;
    }

    void Shake(float frames)
    {
        if (!IsTouched(out float height)) LetGo();
        else Follow(height - m_fSaveDifferent, frames);

        if (m_fStopFrm >= c_fFrm_FuriStop) CloseStroke();
    }

    void LetGo()
    {
        (m_bCnt_Charge, m_fFrm_Charge, m_fLen_Charge, m_fStopFrm, m_fMovePower) = (0, 0, 0, 0, 0);
        m_iProc = Swing_WaitTouch;
    }

    /// <summary>It slides along a slanted line, and each run in one direction is measured.</summary>
    void Follow(float height, float frames)
    {
        var parent = Object.Parent!.Position;
        height = Math.Clamp(height, parent.Y + c_fPosY_Min, parent.Y + c_fPosY_Max);
        float aside = (height - parent.Y - c_vec3Pos_ScoopUp.Y) * 30 / -45;
        Object.Position = new(parent.X + c_vec3Pos_ScoopUp.X + aside, height, 0);

        float fall = m_fSaveY - height;
        m_fSaveY = height;
        m_fStopFrm = fall > c_fChargeMin ? 0 : m_fStopFrm + frames;
        if (MathF.Abs(fall) <= c_fChargeMin) return;

        _shakenInVain += Time.Delta;
        if (m_fFrm_Charge > 0 && MathF.Sign(fall) != MathF.Sign(m_fLen_Charge))
        {
            // Who shakes quickly leaves no rest between strokes.
            if (fall > 0) CloseStroke();
            (m_fFrm_Charge, m_fLen_Charge) = (0, 0);
        }
        else (m_fFrm_Charge, m_fLen_Charge) = (m_fFrm_Charge + frames, m_fLen_Charge + fall);
        if (MathF.Abs(m_fLen_Charge) < c_fCnt_FuriOk) return;

        float speed = m_fLen_Charge / m_fFrm_Charge;
        if (MathF.Abs(speed) < c_fCnt_FuriOk) (m_fFrm_Charge, m_fLen_Charge) = (0, 0);
        else if (speed > 0) CountStroke(speed);
        else if (speed <= c_fCnt_FuriNg) m_iProc = Swing_Failure;
    }

    void CountStroke(float speed)
    {
        m_fMovePower += speed >= c_fCnt_FuriBetter ? 3 * speed : speed;
        if (m_bCnt_Charge++ == 0) m_objIngred.Get<Animator>()!.Play("Hop");
    }

    void CloseStroke()
    {
        m_fStopFrm = 0;
        if (m_bCnt_Charge == 0) return;

        m_fMovePowerAll += m_fMovePower / m_bCnt_Charge;
        (m_fMovePower, m_bCnt_Charge, _shakenInVain) = (0, 0, 0);
        SoundManager.playSEone(c_seSwingOk);
        Splash(m_resPtShibuki00, eEFF_SIBUKI_TYPE._11_00);
        _drips.Rate = Dripping * Math.Max(1 - m_fMovePowerAll / c_fCnt_FuriAll, 0);
        if (m_fMovePowerAll < c_fCnt_FuriAll) return;

        eff_PT_ox.SpreadHearts(m_resEfGood, m_objIngred);
        m_fMovePowerAll = 0;
        Begin(Swing_SuccessEfWait);
    }
}
