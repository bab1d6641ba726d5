using static Kelu.Game.eTOUCH_SHAKE_LOOP_VEC;

namespace Kelu.MiniGames.MG044;

/// <summary>The can opener: strokes up and down turn its crank. When it has flown off, the player drags it back.</summary>
sealed class scr044_Kankiri : Component
{
    /// <summary>A stroke strays at most so far from straight up or down, in degrees.</summary>
    const float UpOrDown = 60;

    /// <summary>From its place at the rim over the whole tin, onto which the player is told to drag it.</summary>
    const float RecoveryRange = 7.5f;

    static readonly Vector3 RecoveryOffset = Vector3.UnitX;

    public SceneObject? RES_KANKIRI;

    Step m_iProc;
    tool_kankiri_00 m_scrKankiri = null!;
    task_TouchShakeLoop? m_scrShakeLoop;
    task_ModelRecovery? m_scrRecovery;
    MG_IngredMove? m_scrIngredMove;

    /// <summary>The stroke that is expected next.</summary>
    eTOUCH_SHAKE_LOOP_VEC m_eShakeVec = UP;

    enum Step { Idle, BeginPlay, Play, Stopped, BeginRecovery, Recovery, BeginLeaving, Leaving }

    public eff_PT_LightEx? m_scrPtLight { get; set; }

    /// <summary>It shows the strokes.</summary>
    public MG_Line Arrow { get; private set; } = null!;

    /// <summary>Where the opener is stroked.</summary>
    public SceneObject Crank => m_scrKankiri.Get_Locater(eTOOL_KANKIRI_LOCATER.LINE)!;

    /// <summary>Whether it lies somewhere, waiting to be fetched.</summary>
    public SceneObject? Lost => m_scrRecovery is { } recovery && !recovery.IsDirection() ? recovery.Object : null;

    public bool IsIdle => m_iProc == Step.Idle;

    public static scr044_Kankiri? Entry(SceneObject parent, SceneObject? template)
    {
        if (!Given.Template(template)) return null;
        var opener = template.Copy(parent).At(Vector3.Zero).GetInTree<scr044_Kankiri>()!;
        opener.Arrow = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE);
        return opener;
    }

    /// <param name="reset">Puts it at the parent's origin instead of leaving it where it is.</param>
    public void Set_Parent(SceneObject parent, bool reset)
    {
        Object.SetParent(parent);
        if (reset) qzMath.qzMath_LocalIdentity(Object);
    }

    public void Set_Play() => m_iProc = Step.BeginPlay;

    /// <summary>It turns no more until the button is pressed anew.</summary>
    public void Stop()
    {
        StopStrokes();
        m_iProc = Step.Stopped;
    }

    public void Set_Recovery() => m_iProc = Step.BeginRecovery;

    public void Set_Leave() => m_iProc = Step.BeginLeaving;

    public void Set_End()
    {
        m_iProc = Step.Idle;
        StopStrokes();
    }

    /// <summary>The stroke that this frame has completed.</summary>
    public eTOUCH_SHAKE_LOOP_VEC Get_ShakeVec() =>
        m_scrShakeLoop is { } strokes && strokes.IsTask_InputOn() ? strokes.GetTask_Vec() : NONE;

    public bool IsDirection => m_iProc is Step.BeginLeaving or Step.Leaving || m_scrRecovery?.IsDirection() == true;

    protected override void OnStarted() => m_scrKankiri = tool_kankiri_00.Entry(Object, RES_KANKIRI)!;

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.BeginPlay:
            case Step.Stopped when !qzInput.IsTpDat():
                BeginPlay();
                break;
            case Step.BeginRecovery: FlyOff(); break;
            case Step.Recovery when m_scrRecovery!.IsEnd(): EndRecovery(); break;
            case Step.BeginLeaving: Leave(); break;
            case Step.Leaving when m_scrIngredMove!.Get_End(): EndLeaving(); break;
        }
        if (m_iProc == Step.Play) FollowStrokes();
    }

    void BeginPlay()
    {
        m_scrShakeLoop = task_TouchShakeLoop.EntryTask(Crank, SceneCameras.Main, eTOUCH_SHAKE_LOOP_MODE.UD)!;
        // Who swipes the lid open passes the crank, and mustn't turn it by that.
        m_scrShakeLoop.SetTask_Rot(task_TouchShakeLoop.ROT_UP, UpOrDown);
        m_scrShakeLoop.Set_Line(Arrow, Crank.Position);
        m_iProc = Step.Play;
    }

    void FollowStrokes()
    {
        if (Get_ShakeVec() != m_eShakeVec) return;

        m_scrKankiri.Set_PlayAnim(m_eShakeVec);
        m_eShakeVec = m_eShakeVec == UP ? DOWN : UP;
    }

    void FlyOff()
    {
        var copy = task_ModelRecovery.MakeModel(m_scrKankiri.Object, RES_KANKIRI)!;
        copy.GetInTree<tool_kankiri_00>()?.Remove();
        copy.GetInTree<Animator>()?.Remove();
        m_scrRecovery = task_ModelRecovery.Entry(copy, m_scrKankiri.Object);
        m_scrRecovery.Set_MovePlane(eMATH_PLANE_DEF.eMATH_PLANE_XZ);
        m_scrRecovery.Set_RecoveryPlane(eMATH_PLANE_DEF.eMATH_PLANE_XZ);
        m_scrRecovery.Set_MoveOfs3D(RecoveryOffset);
        m_scrRecovery.Set_RecoveryRange(RecoveryRange);
        m_scrRecovery.Set_LineParent(Object);
        m_iProc = Step.Recovery;
    }

    void EndRecovery()
    {
        m_scrRecovery!.Release();
        m_scrRecovery = null;
        m_scrPtLight?.EntryPTLightEx(Crank, EFF_PT_LIGHT_EX_TYPE.BIG);
        m_iProc = Step.Idle;
    }

    void Leave()
    {
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH);
        StopStrokes();
        m_iProc = Step.Leaving;
    }

    void EndLeaving()
    {
        m_scrIngredMove!.Release();
        m_scrKankiri.Set_PlayAnim(DOWN);
        m_iProc = Step.Idle;
    }

    void StopStrokes()
    {
        m_scrShakeLoop?.ReleaseTask();
        m_scrShakeLoop = null;
    }
}
