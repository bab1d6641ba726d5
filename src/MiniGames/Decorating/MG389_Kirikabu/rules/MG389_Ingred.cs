namespace Kelu.MiniGames.MG389;

/// <summary>The log. It drops in, turns over when asked to, and shows how far each stroke has got.</summary>
sealed class MG389_Ingred : Component
{
    /// <summary>The number that chooses the animation of a stroke.</summary>
    public const string Position = "position";

    const float c_fPosY_IngredApp = 30, c_fFrm_IngredApp = 30, c_fFrm_Rolling = 30, c_fHeight_Rolling = 5;
    const float c_fSecond_Bofun = 0.1f;
    const int c_iCnt_Bofun = 1;
    const SE c_seBofun = SE.SE_WD1_KYOTSU_BOFUN, c_seRoll = SE.SE_HOTDOG_TE_UGOKASU, c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3Rot_IngredRolling = new(0, 180, 0), c_vec3Rot_IngredRollReturn = new(0, 360, 0);
    static readonly Vector3 c_vec3SclBofun_First = new(1.1f), c_vec3SclBofun_Last = new(1);

    /// <summary>By stroke on the front and then on the back, where it starts. Each has its track as a collider.</summary>
    public SceneObject[] m_objLinkedToolStarts = [];

    /// <summary>Where the branch lands.</summary>
    public SceneObject m_objLinkedTop = null!;

    public Animator m_cmpLinkedAnimator = null!;

    SceneObject m_resPtBohun = null!;
    Vector3 m_vec3Pos_App;
    int m_iNowPaint;

    enum Step { Moving, PaintFront, PaintBack }

    Step m_iProc;

    public bool IsPaintFront => m_iProc == Step.PaintFront;

    public bool IsPaintBack => m_iProc == Step.PaintBack;

    public static MG389_Ingred Entry(SceneObject template, SceneObject parent, Vector3 position, SceneObject smoke)
    {
        var cake = template.Copy(parent).At(position + c_fPosY_IngredApp * Vector3.UnitY).Get<MG389_Ingred>()!;
        (cake.m_vec3Pos_App, cake.m_resPtBohun) = (position, smoke);
        return cake;
    }

    public SceneObject GetToolStartLocator(int index) => m_objLinkedToolStarts[index];

    public void SetPaintNext() => m_cmpLinkedAnimator.Set(Position, ++m_iNowPaint);

    /// <param name="t">How much of the present stroke is done.</param>
    public void SetAnimNormalize(float t) => qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(m_cmpLinkedAnimator, 0, 0, t);

    public void SetProcRolling() => StartRoutine(Roll(c_vec3Rot_IngredRolling, Step.PaintBack));

    public void SetProcRollReturn() => StartRoutine(Roll(c_vec3Rot_IngredRollReturn, Step.PaintFront));

    protected override void OnStarted()
    {
        qzModelAnim_Mecanim.SetStop(m_cmpLinkedAnimator);
        StartRoutine(Appear());
    }

    IEnumerator<Wait> Appear()
    {
        SoundManager.playSEone(c_seFall);
        yield return Wait.For(StartRoutine(Hop(m_vec3Pos_App, height: 0, c_fFrm_IngredApp)));

        SoundManager.playSEone(c_seBofun);
        eff_PT_Smoke_Common.Entry_Smoke12_00(m_resPtBohun, Object, Vector3.Zero, eEFF_PT_SMOKE_12_00_TYPE._APP_SPREAD_BIG);
        var pop = task_Bofun.Entry_Relative(
            Object, Object, c_vec3SclBofun_First, c_vec3SclBofun_Last, c_fSecond_Bofun, c_seBofun, c_iCnt_Bofun, bKill: false);
        yield return Wait.Until(pop.isEnd);
        pop.Release();
        m_iProc = Step.PaintFront;
    }

    IEnumerator<Wait> Roll(Vector3 angles, Step next)
    {
        m_iProc = Step.Moving;
        SoundManager.playSEone(c_seRoll);
        yield return Wait.For(StartRoutine(Hop(Object.LocalPosition, c_fHeight_Rolling, c_fFrm_Rolling, angles)));
        m_iProc = next;
    }

    IEnumerator<Wait> Hop(Vector3 place, float height, float frames, Vector3? angles = null)
    {
        var hop = task_ModelCircleJump.Entry(Object, place, height, frames);
        if (angles is { } turned) hop.SetRotate(turned);
        yield return Wait.Until(hop.Finish);
    }
}
