namespace Kelu.Game;

/// <summary>The ways to appear.</summary>
public enum eME_IN_MODE
{
    NONE,

    /// <summary>Slams in from double size.</summary>
    _001_001,

    /// <summary>Grows in and bumps twice.</summary>
    _001_002,

    /// <summary>Grows in, squashes and stretches.</summary>
    _002_001,

    /// <summary>Pops like rubber, to the scale 1.</summary>
    _003_001,

    /// <summary>Slams in spinning.</summary>
    _004_001,

    /// <summary>Fades in, holds, and sinks as it fades out.</summary>
    _OUT_001,
    MAX,
}

public enum eME_IN_ANIM { NONE, IN, END, MAX }

/// <summary>
/// Makes a board, a text or an icon appear, or a list of them one by one. The owner waits for its end and releases it.
/// </summary>
public sealed partial class task_ModelEffect_In : Component
{
    const string HolderName = "ModelEffect";

    /// <summary>A factor on the overshoot.</summary>
    public float m_fScale_Per = 1;

    /// <summary>A factor on the length: below 1 is faster.</summary>
    public float m_fSpeedPer = 1;

    /// <summary>The frames between two models of a list.</summary>
    public float m_fRestartFrame = 20;
    public bool m_bScaleZOff;
    public eME_IN_ANIM m_eAnimMove;

    Step m_iProc;
    eME_IN_MODE m_eMode;
    SceneObject? m_objModel_Oya;
    SceneObject? m_transformParentBk;
    SceneObject m_objModel = null!;
    IReadOnlyList<SceneObject>? m_objList;
    bool m_bInitScaleNow;
    bool m_bSeDramCrash;
    bool m_bSeStart_004_001;
    SE? m_seList;
    Action<task_ModelEffect_In>? m_funcCallBack;
    [NotCopied] IEnumerator<Wait>? _animation;

    enum Step { Running = 0, Finishing = 2, Idle = 80 }

    public static task_ModelEffect_In Entry(SceneObject objModel, eME_IN_MODE eMode = eME_IN_MODE._001_001) =>
        Entry(objModel, eMode, objModel.Parent);

    /// <summary>The model hangs in a holder under <paramref name="objOya"/> until the task is released.</summary>
    public static task_ModelEffect_In Entry(SceneObject objModel, eME_IN_MODE eMode, SceneObject? objOya)
    {
        var holder = new SceneObject(HolderName);
        holder.SetParent(objOya);
        var task = EntrySingle(objModel, eMode, holder);
        (task.m_objModel_Oya, task.m_transformParentBk) = (holder, objModel.Parent);
        objModel.SetParent(holder);
        return task;
    }

    /// <summary>The task goes on <paramref name="objOya"/>, and the model stays where it is.</summary>
    public static task_ModelEffect_In EntrySingle(SceneObject objModel, eME_IN_MODE eMode, SceneObject objOya) =>
        objOya.Add(new task_ModelEffect_In { m_objModel = objModel, m_eMode = eMode });

    public static task_ModelEffect_In EntryList(IReadOnlyList<SceneObject> objList, eME_IN_MODE eMode, SceneObject? objOya)
    {
        var task = new SceneObject(HolderName, objOya).Add(new task_ModelEffect_In { m_objList = objList, m_eMode = eMode });
        task.SetListObjectNoActive();
        return task;
    }

    public bool IsAnimEnd() => m_eAnimMove == eME_IN_ANIM.END;

    public bool IsAnim_MEIn() => IsAnimEnd();

    /// <summary>Whether it has ended. Then it is released.</summary>
    public bool Finish()
    {
        if (!IsAnimEnd()) return false;
        Release();
        return true;
    }

    public void Release()
    {
        if (m_objModel_Oya != null)
        {
            if (m_objModel != null) m_objModel.SetParent(m_transformParentBk);
            m_objModel_Oya.Destroy();
        }
        Enabled = false;
        Remove();
    }

    public void Release_MEIn() => Release();

    public SceneObject GetModel() => m_objModel;

    public IReadOnlyList<SceneObject>? GetModelList() => m_objList;

    public void SetScalePer(float f) => m_fScale_Per = f;

    public void SetSpeedPer(float f) => m_fSpeedPer = f;

    public void SetSclaeZOff(bool b) => m_bScaleZOff = b;

    /// <summary>The model is not hidden first.</summary>
    public void SetInitScaleNow() => m_bInitScaleNow = true;

    public void SetSeDramCrash() => m_bSeDramCrash = true;

    public void SetSeStart_004_001() => m_bSeStart_004_001 = true;

    /// <summary>A list plays this sound with each model.</summary>
    public void SetSeStart_List(SE se) => m_seList = se;

    public void SetRestartSpeedPer(float fFrame) => m_fRestartFrame = fFrame;

    public void SetCallBack(Action<task_ModelEffect_In>? action) => m_funcCallBack = action;

    public void SetListObjectNoActive()
    {
        foreach (var model in m_objList ?? []) model.Active = false;
    }

    protected override void OnStarted()
    {
        m_eAnimMove = eME_IN_ANIM.IN;
        _animation = (m_objList is null ? Appear() : AppearInTurn(m_objList))?.GetEnumerator();

        // A task on the model itself would put itself to sleep by hiding it.
        if (m_objModel != null && !m_bInitScaleNow && !Object.IsWithin(m_objModel)) m_objModel.Active = false;
    }

    // The animations are stepped by hand: unlike routines, they go on where they were when their board was hidden meanwhile.
    protected override void OnUpdate()
    {
        if (m_objList is null && m_objModel == null)
        {
            // The model's board was closed meanwhile.
            (m_eAnimMove, m_iProc) = (eME_IN_ANIM.END, Step.Idle);
        }
        else if (m_iProc == Step.Finishing)
        {
            m_funcCallBack?.Invoke(this);
            (m_eAnimMove, m_iProc) = (eME_IN_ANIM.END, Step.Idle);
        }
        else if (m_iProc == Step.Running && _animation?.MoveNext() == false)
        {
            m_iProc = Step.Finishing;
        }
    }
}
