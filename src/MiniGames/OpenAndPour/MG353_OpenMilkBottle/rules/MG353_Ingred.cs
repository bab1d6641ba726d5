namespace Kelu.MiniGames.MG353;

/// <summary>One bottle of milk, with the places for its cap and for the toothpick.</summary>
sealed class MG353_Ingred : Component
{
    const float c_fFrm_WaitEffect = 60, c_fFrm_WaitEffect_Gusha = 90;
    const SE c_seInto = SE.SE_KYOTSU_TOBUOTO_HANYOU;

    static readonly Vector3 c_vec3Pos_GushaOffset = new(-50, -150, 0);

    public SceneObject m_objLinkedLocate_Cap = null!, m_objLinkedLocate_ToothPick = null!;

    SceneObject? m_resIngredMove, m_resEfGood, m_resEfGusha;
    Step m_iProc;
    MG_IngredMove? m_cmpMove;
    bool m_bFirst;
    float m_fCounter, m_fEfCountMax;

    enum Step { App = 0, Wait = 1, WaitEffect = 10, EffectEnd = 11, Escape = 20, End = 99 }

    /// <param name="isFirst">It stands there already, and doesn't hop in.</param>
    public static MG353_Ingred Entry(SceneObject res, SceneObject parent, Vector3 pos, bool isFirst)
    {
        var bottle = res.Copy(parent).At(pos).Get<MG353_Ingred>()!;
        bottle.m_bFirst = isFirst;
        return bottle;
    }

    public void Initialize(SceneObject? resIngredMove, SceneObject resEfGood, SceneObject resEfGusha) =>
        (m_resIngredMove, m_resEfGood, m_resEfGusha) = (resIngredMove, resEfGood, resEfGusha);

    public SceneObject GetLocate_Cap() => m_objLinkedLocate_Cap;

    public SceneObject GetLocate_ToothPick() => m_objLinkedLocate_ToothPick;

    public bool IsWait() => m_iProc == Step.Wait;

    public bool IsEffectEnd() => m_iProc == Step.EffectEnd;

    public bool IsEnd() => m_iProc == Step.End;

    public void SetProcEffect(bool success)
    {
        if (success)
        {
            eff_PT_ox.EntryEff_Heart(m_resEfGood, m_objLinkedLocate_Cap);
        }
        else
        {
            var place = qzModel_Matrix.Get_ScreenTranse(m_objLinkedLocate_Cap) + c_vec3Pos_GushaOffset;
            eff_Gusha.Entry(m_resEfGusha, place, in_eDirect: eEF_GUSHA_DIRECT.UL);
        }
        (m_fCounter, m_fEfCountMax) = (0, success ? c_fFrm_WaitEffect : c_fFrm_WaitEffect_Gusha);
        m_iProc = Step.WaitEffect;
    }

    /// <param name="goal">Where it will stand, if it is open.</param>
    public void SetProcEscape(SceneObject? goal)
    {
        m_cmpMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, goal == null ? null : m_resIngredMove);
        if (goal != null) m_cmpMove!.EndAt(goal);
        m_iProc = Step.Escape;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        if (m_bFirst)
        {
            m_iProc = Step.Wait;
            return;
        }

        m_cmpMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN);
        SoundManager.playSE(c_seInto);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.App when m_cmpMove!.Get_End(): EndMove(Step.Wait); break;
            case Step.Escape when m_cmpMove!.Get_End(): EndMove(Step.End); break;
            case Step.WaitEffect when FrameCounter.Reaches(ref m_fCounter, m_fEfCountMax): m_iProc = Step.EffectEnd; break;
        }
    }

    void EndMove(Step next)
    {
        m_cmpMove!.Release();
        m_iProc = next;
    }
}
