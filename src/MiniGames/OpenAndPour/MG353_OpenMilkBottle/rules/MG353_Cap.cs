namespace Kelu.MiniGames.MG353;

/// <summary>The paper cap, which spins off or breaks.</summary>
sealed class MG353_Cap : Component
{
    const float c_fHeight_Flying = 3, c_fFrm_Flying = 24;
    const float c_fRot_EfShockStar = 180, c_fFrm_WaitEffect = 30;
    const SE c_seOk = SE.SE_WD1_KYOTSU_HALF_CUT, c_seStrong = SE.SE_PAN_KIJI_TATAKU;

    static readonly Vector3 c_vec3Pos_Flying = new(4, 10, 0), c_vec3Rot_Flying = new(0, 0, -360);
    static readonly Vector3 c_vec3Pos_EfShockStar = new(-100, 0, 0);

    /// <summary>From the end of its flight, which is in the air.</summary>
    static readonly Vector3 OntoTheTable = new(7, -26.7f, -4);

    public SceneObject m_objLinkedCap_Normal = null!, m_objLinkedCap_Broken = null!;

    SceneObject? m_resEfShockStar;
    Step m_iProc;
    task_ModelCircleJump? m_cmpMove;
    float m_fCounter;

    enum Step { Wait = 0, Flying = 1, WaitEffect = 2, End = 99 }

    public static MG353_Cap Entry(SceneObject res, SceneObject parent, Vector3 pos) => res.Copy(parent).At(pos).Get<MG353_Cap>()!;

    public void Initialize(SceneObject resShockStar) => m_resEfShockStar = resShockStar;

    public bool IsEnd() => m_iProc == Step.End;

    public void SetSuccess()
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, c_vec3Pos_Flying, c_fHeight_Flying, c_fFrm_Flying);
        m_cmpMove!.SetRotate(c_vec3Rot_Flying);
        SoundManager.playSE(c_seOk);
        m_iProc = Step.Flying;
    }

    public void SetFailure()
    {
        (m_objLinkedCap_Normal.Active, m_objLinkedCap_Broken.Active) = (false, true);
        eff_EF_Shock_00.SetInit_NotStar(
            m_resEfShockStar, qzModel_Matrix.Get_ScreenTranse(Object) + c_vec3Pos_EfShockStar, c_fRot_EfShockStar);
        SoundManager.playSE(c_seStrong);
        m_fCounter = 0;
        m_iProc = Step.WaitEffect;
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Flying when m_cmpMove!.IsEnd():
                m_cmpMove.Release();
                Tween.MoveToLocal(m_objLinkedCap_Normal, OntoTheTable, 0.6f, Ease.OutBounce);
                m_iProc = Step.End;
                break;
            case Step.WaitEffect when FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitEffect):
                m_iProc = Step.End;
                break;
        }
    }
}
