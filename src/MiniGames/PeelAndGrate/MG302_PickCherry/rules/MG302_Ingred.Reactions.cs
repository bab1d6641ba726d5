namespace Kelu.MiniGames.MG302;

// What comes of a flick.
sealed partial class MG302_Ingred
{
    const float c_fSecond_Tween00 = 0.2f;
    const int Squashes = 2;
    const float c_fHeight_Good = 10, c_fFrm_Good = 30, GreatHeight = 1.5f;
    const float c_fHeight_Fast = 20, c_fFrm_Fast = 60;
    const float c_fDelay_Bonus = 0.1f;
    const SE c_sePick = SE.SE_KYOTSU_CHIGIRU, c_seSlow = SE.SE_CHANTOKIROU_FAIL, c_seFast = SE.SE_EVENT_CHARA_TOBIDASU;
    const SE c_seBonus = SE.SE_EVENT_HSJ_JUMP;

    static readonly Vector3 c_vec3Scl_Tween00 = new(1.5f, 1, 0.5f);
    static readonly Vector3 c_vec3Rot_Good = new(720, 180, 0), c_vec3Rot_Fast = new(1080, 180, 0);
    static readonly Vector3 c_vec3Pos_FastAdjust = new(0, 0, -60), c_vec3Pos_PtShibukiAdjust = new(0, -2.5f, 0);

    Vector3 m_vec3Pos_2D;
    bool m_bTweenEnd;
    eff_Gusha? _crushMark;

    /// <summary>It is squashed twice, and stays.</summary>
    public void SetProcSlow()
    {
        m_bTweenEnd = false;
        Squash(Squashes);
        SoundManager.playSE(c_seSlow);
        m_iProc = Step.Slow;
    }

    /// <summary>Whoever touches it anew is heard at once.</summary>
    public void CutSlowShort()
    {
        Tween.Stop(Object);
        Object.LocalScale = c_vec3Scl_Init;
        SoundManager.stopSE(c_seSlow);
        _crushMark?.Release();
        SetProcWaitInput();
        m_cmpInputSpd!.qzCheckLineCommandTaskFirst();
    }

    public void SetProcGood(Vector3 pos, bool isGreat)
    {
        Jump(pos, isGreat ? GreatHeight * c_fHeight_Good : c_fHeight_Good, c_fFrm_Good);
        m_cmpMove!.SetRotate(c_vec3Rot_Good);
        m_cmpMove.SetScale(Vector3.One);
        effPT_Sibuki_EX.Entry(m_resPtShibuki, Object.Parent, eEFF_SIBUKI_TYPE._07_00, eEFF_SIBUKI_COLOR.BOIL_WATER,
            eEFF_SIBUKI_MOVE_PAT.DEF, Object.LocalPosition + c_vec3Pos_PtShibukiAdjust, true);
        SoundManager.playSE(c_sePick);
        if (isGreat)
        {
            task_CellFade.EntryTask_Kill(Object.Child(ModelName), eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, c_fFrm_Good / 2, 1,
                2, 1, useBase: true);
            SoundManager.playSE(c_seBonus, delay: c_fDelay_Bonus);
        }

        m_iProc = Step.Good;
    }

    /// <summary>Far past the bowl.</summary>
    public void SetProcFast()
    {
        m_vec3Pos_2D = Seen.WithY(0);
        Jump(Object.LocalPosition + c_vec3Pos_FastAdjust, c_fHeight_Fast, c_fFrm_Fast);
        m_cmpMove!.SetRotate(c_vec3Rot_Fast);
        m_cmpMove.SetScale(Vector3.One);
        SoundManager.playSE(c_seFast);
        m_iProc = Step.Fast;
    }

    Vector3 Seen => qzModel_Matrix.Get_ScreenTranse(Object).WithZ(defineApl.Z_EFF);

    void React()
    {
        switch (m_iProc)
        {
            case Step.Slow when m_bTweenEnd:
                _crushMark = eff_Gusha.Entry(m_resEfGusha, Seen);
                (m_fCounter, m_iProc) = (0, Step.SlowDirection);
                break;
            case Step.SlowDirection when FrameCounter.Reaches(ref m_fCounter, eff_Gusha.EFF_FRAME_DEF):
                m_iProc = Step.SlowEnd;
                break;
            case Step.Good when HasArrived():
                m_iProc = Step.GoodEnd;
                break;
            case Step.Fast when HasArrived():
                eff_Gusha.Entry(m_resEfGusha, m_vec3Pos_2D,
                    in_eDirect: m_vec3Pos_2D.X > 0 ? eEF_GUSHA_DIRECT.DL : eEF_GUSHA_DIRECT.DR);
                (m_fCounter, m_iProc) = (0, Step.FastDirection);
                break;
            case Step.FastDirection when FrameCounter.Reaches(ref m_fCounter, eff_Gusha.EFF_FRAME_DEF):
                m_iProc = Step.FastEnd;
                break;
        }
    }

    void Squash(int times) =>
        Tween.ScaleTo(Object, c_vec3Scl_Tween00 * c_vec3Scl_Init, c_fSecond_Tween00, Ease.InOutSine)
            .Then(() => Tween.ScaleTo(Object, c_vec3Scl_Init, c_fSecond_Tween00, Ease.InOutSine).Then(() =>
            {
                if (times > 1) Squash(times - 1);
                else m_bTweenEnd = true;
            }));
}
