namespace Kelu.MiniGames.MG614;

// The wand's light goes to where the finger is.
sealed partial class MG614_DefenceCandy
{
    const SE BEAM_SE = SE.SE_KYOTSU_IRERU_MIZU;
    const float BeamPitch = 2.5f, BeamFade = 0.5f;

    /// <summary>Behind the caption.</summary>
    static readonly Vector3 VEC_POS_WEAPON = new(0, -284, 60);

    tool_2D_stick_00 m_compStickData = null!;
    SceneObject _wand = null!;
    bool _isFiring, m_bIsChangeColor;

    void InitBeam()
    {
        _wand = Tool_Common.Load(eRES_TOOL_COMMON.tool_2D_stick_00)!.Copy(m_objMainParent2D).At(VEC_POS_WEAPON);
        m_compStickData = _wand.Get<tool_2D_stick_00>()!;
        m_compStickData.setBeamParent(m_objMainParent2D);
        m_compStickData.SetActive(false);
    }

    void AimBeam()
    {
        if (!qzInput.IsTpDat())
        {
            StopBeam();
            return;
        }
        if (!_isFiring)
        {
            _isFiring = true;
            m_compStickData.SetActive(true);
            m_compStickData.setShakeEffect(_wand);
        }
        var camera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM)!;
        m_compStickData.SetPosBall(MGMaker.GetTouchWorldPos(camera, VEC_POS_WEAPON.Z));
        m_compStickData.SetRotLine();
        m_compStickData.SetScaleLine();
        m_compStickData.SetExtendBeamLine();
        ShowHit(m_compListGhost.Exists(static ghost => ghost is { m_bIsTouch: true, m_bIsAnim: false }));
        SoundManager.playSEoneShot(BEAM_SE, loop: true, pitch: BeamPitch);
    }

    void ShowHit(bool hits)
    {
        if (hits == m_bIsChangeColor) return;
        m_bIsChangeColor = hits;
        if (hits) m_compStickData.ChangeColorBall();
        else m_compStickData.ReturnColorBall();
    }

    void StopBeam()
    {
        if (!_isFiring) return;
        _isFiring = false;
        m_compStickData.EndShakeEffect();
        m_compStickData.SetActive(false);
        m_compStickData.ResetBeam();
        SoundManager.stopSE(BEAM_SE, BeamFade);
    }
}
