namespace Kelu.MiniGames.MG090;

// Meeting the plate in the air: from below it bounces off, beside it it is knocked away, and from above it lands.
sealed partial class MG090_Ingred
{
    const float c_fRadius_HitCheck = 4.5f, c_fRadius_HitCheck01 = 3.5f, SideReach01 = 3.8f, LandsAbove01 = 1.4f;

    /// <summary>The plate is met within these distances, sideways and upwards.</summary>
    const float PlateReach = 9, PlateTop = 8;

    const float c_fLength_FlyAway = 100, c_fHeight_FlyAway = 10, c_fFrm_FlyAway = 1 * qzSysDef._FPS_UPDATE;
    const float c_fOneWaveRatio = 0.8f, c_fOneWaveCount = 20, MissDelay = 0.5f;
    const int c_fOneWaveNum = 3;
    const SE c_sePutOn = SE.SE_KYOTSU_CHAKUCHI1, c_seHit = SE.SE_HOTDOG_SAUSAGE_OCHIRU, c_seMiss = SE.SE_CHANTOKIROU_FAIL;
    const SE c_seCameraShake = SE.SE_EVENT_KOROBU_2;

    /// <summary>It has met the plate already, and must leave it before it can do so again.</summary>
    bool _isAtPlate;

    SceneObject Plate => _plate.Surface;

    /// <summary>Whether it comes to the plate in this very frame.</summary>
    bool MeetsPlate()
    {
        var offset = Object.Position - Plate.Position;
        float below = HasOneSide ? SideReach01 : c_fRadius_HitCheck;
        bool wasAtPlate = _isAtPlate;
        _isAtPlate = offset.WithY(0).Length() <= PlateReach && offset.Y >= -below && offset.Y <= PlateTop;
        return _isAtPlate && !wasAtPlate;
    }

    void MeetPlate()
    {
        float flown = m_cmpMove!.GetNowFrame(), remaining = m_cmpMove.GetMaxFrame() - flown;
        float share = flown / m_cmpMove.GetMaxFrame(), height = Object.Position.Y - Plate.Position.Y;
        if (HasOneSide)
        {
            if (height < LandsAbove01) FlyAway();
            else if (share >= 0.5f) PutOn(c_fRadius_HitCheck01, remaining / 5);
        }
        else if (height > c_fRadius_HitCheck)
        {
            PutOn(c_fRadius_HitCheck, remaining);
            TurnTo(180 * share + (IsUpright ? 180 : 0), IsUpright ? 360 : 180);
        }
        else if (share >= 0.5f)
        {
            FlyAway();
        }
        else
        {
            BounceBack(flown, share);
        }
    }

    /// <summary>Back the way it came, with the same side down as before.</summary>
    void BounceBack(float flown, float share)
    {
        StartMove(Proc.FlyingReturn, c_vec3ArrivePosition, 0, flown);
        TurnTo(180 * share + (IsUpright ? 180 : 0), IsUpright ? 180 : 0);
        IsUpright = !IsUpright;
        SoundManager.playSEone(c_seHit);
    }

    void FlyAway()
    {
        var away = (Object.Position - Plate.Position).WithY(0);
        if (away == Vector3.Zero) away = -Vector3.UnitX;
        _plate.SetStop();
        float angle = Object.LocalAngles.X;
        StartMove(Proc.FlyingAway, Object.LocalPosition + c_fLength_FlyAway * away.Normalized, c_fHeight_FlyAway, c_fFrm_FlyAway);
        TurnTo(angle, 360);
        SoundManager.playSEone(c_seHit);
        SoundManager.playSE(c_seMiss, delay: MissDelay);
        SoundManager.playSE(c_seCameraShake);
        var shake = qzMoveCamera.Entry_Shake_DivRatio(
            qzModel_CameraMain.Get_clsCamera(), c_fOneWaveRatio, c_fOneWaveCount, c_fOneWaveNum)!;
        task_Func.Entry_Frame(_plate.Object, c_fOneWaveCount * c_fOneWaveNum, _ => shake.Release(), null);
    }

    void PutOn(float height, float frames)
    {
        Object.SetParent(Plate);
        StartMove(Proc.PutOn, Object.LocalPosition.WithY(height), 0, frames);
        _plate.SetStop();
    }

    void LandOnPlate()
    {
        IsBurnOk = m_iBurnLevel_D == Done && (HasOneSide || m_iBurnLevel_U == Done);
        m_iProc = Proc.PutOnEnd;
        Settle();
        SoundManager.playSEone(c_sePutOn);
    }
}
