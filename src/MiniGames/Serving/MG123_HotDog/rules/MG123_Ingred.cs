namespace Kelu.MiniGames.MG123;

enum _MG123_HIT_KIND_DEF { _NONE, _CORRECT, _CATCHER }

/// <summary>A sausage, or a strawberry, that falls. What it touches first decides what becomes of it.</summary>
sealed class MG123_Ingred : Component, ITriggerListener
{
    /// <summary>Below this it is out of sight.</summary>
    const float c_fPosYLimit = 5;

    const float c_fFrm_Escape = 60, c_fLen_Flying = 30, c_fHeight_Flying = 20, c_fFrm_Flying = 30;
    const SE c_seFlying = SE.SE_CHANTOKIROU_FAIL, c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3Rot_Flying = new(0, 0, 2 * qzSysDef.QZ_ROT_ONE);

    public Collider m_cmpLinkedCollider = null!;

    SceneObject m_resEfShock = null!;
    task_ModelCircleJump m_cmpMove = null!;
    Step m_iProc;
    float m_fFallSpd;

    enum Step { Fall, Flying, Escape, End }

    public _MG123_HIT_KIND_DEF m_eHitObject { get; private set; }

    public SceneObject? m_objHitObject { get; private set; }

    public bool IsFalling => m_iProc == Step.Fall;

    public bool IsEnd => m_iProc == Step.End;

    public static MG123_Ingred Entry(SceneObject template, SceneObject parent, Vector3 place, float speed, SceneObject burst)
    {
        var ingred = template.Copy(parent).At(place).Get<MG123_Ingred>()!;
        (ingred.m_fFallSpd, ingred.m_resEfShock) = (speed, burst);
        return ingred;
    }

    public static void LoadSe() => SoundManager.loadSE(c_seFlying, c_seFall);

    /// <summary>Bounces off towards the player, along a direction on the floor.</summary>
    public void SetProcFlying(Vector3 way)
    {
        m_cmpMove = task_ModelCircleJump.Entry(
            Object, (Object.LocalPosition + c_fLen_Flying * way).WithY(c_fPosYLimit), c_fHeight_Flying, c_fFrm_Flying)!;
        m_cmpMove.SetRotate(c_vec3Rot_Flying);
        eff_EF_Shock_00.SetInit_NotStar(m_resEfShock, qzModel_Matrix.Get_ScreenTranse(Object), way.X < 0 ? 180 : 0);
        SoundManager.playSEone(c_seFlying);
        m_iProc = Step.Flying;
    }

    /// <summary>Fades where it is, and then removes itself.</summary>
    public void SetProcEscape()
    {
        m_iProc = Step.Escape;
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, c_fFrm_Escape, killObject: true);
    }

    public void SetProcEnd() => m_iProc = Step.End;

    public void Release() => Object.Destroy();

    public void OnTriggerEnter(Collider other)
    {
        if (m_eHitObject != _MG123_HIT_KIND_DEF._NONE || !IsFalling) return;

        m_eHitObject = MG123_Catcher.KindOf(other.Object);
        if (m_eHitObject == _MG123_HIT_KIND_DEF._NONE) return;
        m_objHitObject = other.Object;
        m_cmpLinkedCollider.Enabled = false;
    }

    protected override void OnStarted() => SoundManager.playSEone(c_seFall);

    protected override void OnUpdate()
    {
        if (IsFalling) Fall();
        else if (m_iProc == Step.Flying && m_cmpMove.IsEnd()) m_iProc = Step.End;
    }

    void Fall()
    {
        Object.LocalPosition -= new Vector3(0, m_fFallSpd * qzSysDef.qzCOUNT_UP(), 0);
        if (Object.LocalPosition.Y <= c_fPosYLimit) m_iProc = Step.End;
    }
}
