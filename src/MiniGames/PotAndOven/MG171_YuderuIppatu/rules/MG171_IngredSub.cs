namespace Kelu.MiniGames.MG171;

/// <summary>The bowl of broth that waits for a portion.</summary>
sealed class MG171_IngredSub : Component
{
    const float c_fFrm_CallBack = 6, c_fFrm_CallBackApp = 19.02f;
    const SE c_seInto = SE.SE_KYOTSU_IRERU_MIZU;

    static readonly Vector3 c_vec3Pos_Smoke = new(0, 9, 0), c_vec3Pos_Pt06 = new(0, 5, 0);

    /// <summary>Plays the landing of the noodles.</summary>
    public Animator m_cmpLinkedAnimator = null!;

    /// <summary>The noodles in the broth.</summary>
    public SceneObject m_objLinkedNoodle = null!;

    SceneObject m_resPt06 = null!;

    public static MG171_IngredSub Entry(SceneObject res, SceneObject parent, SceneObject tool, Vector3 pos)
    {
        var dish = res.Copy(parent).At(pos).Get<MG171_IngredSub>()!;
        dish.m_resPt06 = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._06_00)!;
        tool.Copy(dish.Object);
        return dish;
    }

    /// <summary>Shows the noodles as soon as they have flown over.</summary>
    public void SetApp() => task_Func.Entry_Frame(Object, c_fFrm_CallBackApp, _ =>
    {
        m_cmpLinkedAnimator.Speed = 1;
        m_objLinkedNoodle.Active = true;
        effPT_Sibuki_EX.Entry(m_resPt06, Object, eEFF_SIBUKI_TYPE._06_00, eEFF_SIBUKI_COLOR.DEF, eEFF_SIBUKI_MOVE_PAT.DEF,
            c_vec3Pos_Pt06, true);
        SoundManager.playSEone(c_seInto);
    }, null);

    public void SetProcEscape() => MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH);

    protected override void OnStarted()
    {
        m_cmpLinkedAnimator.Speed = 0;
        m_objLinkedNoodle.Active = false;
        var smoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, Object, c_vec3Pos_Smoke, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        smoke.SetUseSingleSmoke(false);
        task_Func.Entry_Frame(Object, c_fFrm_CallBack, _ => smoke.SetStart(), null);
    }
}
