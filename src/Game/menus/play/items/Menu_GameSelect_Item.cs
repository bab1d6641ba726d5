namespace Kelu.Game;

/// <summary>Where a step item is in its life. The numbers from 1 to 19 are its hand-over to a game.</summary>
public enum StepItemStep : short
{
    Idle = 0,
    Move = 10,
    WaitForArrival = 11,
    ShowModels = 12,
    Hide = 13,
    WaitForEnd = 20,
    WaitForFinish = 30,
    Stay = 70,
    Release = 99,
    Gone = 100,
}

/// <summary>The step of an item and its counters.</summary>
public sealed class MENU_GAMESELECT_ITEM_PROC
{
    public StepItemStep m_sProc;
    public float m_fFrame;
    public short m_sCnt;
}

/// <summary>
/// A utensil or an ingredient that stands in for a game's models until the camera has arrived. Step select brings some
/// along; a game makes the others itself.
/// </summary>
public sealed partial class Menu_GameSelect_Item : Component
{
    const float FRAME_MOVE_SKIP = 1;

    /// <summary>For so many frames the item and the game's models are both shown, so that no frame has neither.</summary>
    const int OverlapFrames = 2;

    /// <summary>The game's models that take over.</summary>
    public SceneObject?[] m_objItem_MG_Array = [];
    public MENU_GAMESELECT_ITEM_PROC m_clsProc = new();

    /// <summary>Whether it has nothing to show, and so no reason to grow.</summary>
    public bool IsBlank;

    readonly List<SceneObject> s_listItem_MG = [];
    bool m_bTypeTool;
    RECIPE_LC_MG_DEF m_eLocatorNo_Item;
    RECIPE_LC_MG_DEF m_eLocatorNo_Item_IN_LCNN;
    bool m_bProcOff;
    GAME_NO_DEF m_eGameNo;
    short m_sGameParaNo;
    task_ModelCircleJump? m_compCircleJump;
    SceneObject? m_objCircleJump_Item;
    bool m_bMakeOn;
    Vector3 m_vec3Pos_Jump, m_vec3Rot_Jump, m_vec3Sca_Jump = Vector3.One;
    bool m_bStartItemSkip;

    bool HasArrived => m_compCircleJump == null || m_compCircleJump.IsEnd();

    /// <summary>Whether no hand-over is under way.</summary>
    public bool Is_End() => m_clsProc.m_sProc is StepItemStep.Idle or >= StepItemStep.WaitForEnd;

    public void Init(GAME_NO_DEF eGameNo, short sGameParaNo, bool bTypeTool) =>
        (m_eGameNo, m_sGameParaNo, m_bTypeTool) = bTypeTool ? (GAME_NO_DEF.NONE, (short)0, true) : (eGameNo, sGameParaNo, false);

    public GAME_NO_DEF GetGameNo() => m_eGameNo;
    public short GetGameParaNo() => m_sGameParaNo;
    public bool IsTypeTool() => m_bTypeTool;
    public bool IsTouch(GAME_NO_DEF eGameNo, short sGameParaNo) => (m_eGameNo, m_sGameParaNo) == (eGameNo, sGameParaNo);
    public void SetLocator_MG(RECIPE_LC_MG_DEF eLocatorNo) => m_eLocatorNo_Item = eLocatorNo;
    public RECIPE_LC_MG_DEF GetLocator_MG() => m_eLocatorNo_Item;

    /// <summary>The spot to return to for a retry, in place of the item's own.</summary>
    public void SetLocator_MG_IN_LCNN(RECIPE_LC_MG_DEF eLocatorNo) => m_eLocatorNo_Item_IN_LCNN = eLocatorNo;
    public RECIPE_LC_MG_DEF GetLocator_MG_IN_LCNN() => m_eLocatorNo_Item_IN_LCNN;
    public void SetTouchOff(bool bOff = true) => m_bProcOff = bOff;
    public bool IsTouchOff() => m_bProcOff;
    public void SetStay() => m_clsProc.m_sProc = StepItemStep.Stay;
    public void ReleaseItem() => m_clsProc.m_sProc = StepItemStep.Release;

    public void SetJump(MENU_GAMESELECT_LOCATOR clsLocator)
    {
        Object.LocalPosition = clsLocator.m_vec3Pos;
        SetStay();
    }

    /// <summary>Hides an item that the game has not asked for, so that it is not in the way.</summary>
    internal void PutAwayIfUnused()
    {
        if (m_clsProc.m_sProc != StepItemStep.Idle) return;

        SetShown(false);
        m_clsProc.m_sProc = StepItemStep.WaitForEnd;
    }

    /// <summary>Switches the game's models on.</summary>
    public void dispChange()
    {
        foreach (var model in s_listItem_MG) model.Active = true;
    }

    protected override void OnCreated()
    {
        var carried = Menu_GameSelect.GetList_Entry(Object.Name);
        if (carried == null)
        {
            Object.KeptAcrossScenes = m_objItem_MG_Array.Length == 0;
        }
        else if (_MenuSystem.GET_MENU_CHOICE_MODE() == MENUCHOICE_MODE.MGSELECT)
        {
            qzDebug.Warning($"Menu_GameSelect_Item : {Object.Name} is in the kitchen already.");
            Object.Destroy();
        }
        else if (m_compCircleJump != null)
        {
            qzDebug.Warning($"Menu_GameSelect_Item : {Object.Name} is moving already.");
        }
        else if (ItemOf(carried) is { } item)
        {
            item.m_objItem_MG_Array = m_objItem_MG_Array;
            item.BeginHandOver(Object.LocalPosition, Object.LocalAngles, Object.LocalScale);
            item.StartMove();
            Object.Destroy();
        }
    }

    protected override void OnUpdate() => m_clsProc.m_sProc = m_clsProc.m_sProc switch
    {
        StepItemStep.Move => StartMove(),
        StepItemStep.WaitForArrival when HasArrived && qzModel_CameraMain.Is_MoveEnd() => StepItemStep.ShowModels,
        StepItemStep.ShowModels => ShowModels(),
        StepItemStep.Hide when ++m_clsProc.m_sCnt >= OverlapFrames => Hide(),
        StepItemStep.WaitForEnd when keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.END => StepItemStep.WaitForFinish,
        StepItemStep.WaitForFinish when keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.FINISH => ReturnOrGo(),
        StepItemStep.Stay when HasArrived => Rest(),
        StepItemStep.Release => Go(),
        var step => step,
    };

    void BeginHandOver(Vector3 position, Vector3 angles, Vector3 scale)
    {
        (m_vec3Pos_Jump, m_vec3Rot_Jump, m_vec3Sca_Jump) = (position, angles, scale);
        s_listItem_MG.Clear();
        s_listItem_MG.AddRange(m_objItem_MG_Array.Where(model => model != null)!);
        SetShown(true);
        foreach (var model in s_listItem_MG) model.Active = false;
        m_clsProc.m_sProc = StepItemStep.Move;
    }

    StepItemStep StartMove()
    {
        ReleaseMove();
        m_objCircleJump_Item = Object;
        m_compCircleJump = task_ModelCircleJump.Entry(Object, m_vec3Pos_Jump, 0, FRAME_MOVE_SKIP)!;
        m_compCircleJump.SetRotate(m_vec3Rot_Jump);
        if (!m_bStartItemSkip) m_compCircleJump.SetScale(m_vec3Sca_Jump);
        return StepItemStep.WaitForArrival;
    }

    StepItemStep ShowModels()
    {
        dispChange();
        m_clsProc.m_sCnt = 0;
        return StepItemStep.Hide;
    }

    StepItemStep Hide()
    {
        ReleaseMove();
        qzModel_Colider.SetActiveAll(m_objCircleJump_Item, false);
        SetShown(false);
        s_listItem_MG.Clear();
        return StepItemStep.WaitForEnd;
    }

    StepItemStep ReturnOrGo()
    {
        bool isRetry = keluGameInfo.GET_MG_END_STATE() == MG_STATE_END_DEF.RETRY;
        if (isRetry ? keluGameInfo.CHK_MENU_MODE_COMBI() : !m_bTypeTool) return StepItemStep.Release;

        SetShown(true);
        bool hasRetrySpot = isRetry && m_eLocatorNo_Item_IN_LCNN != RECIPE_LC_MG_DEF.NONE;
        Menu_GameSelect_Locator.GetLocatorObj(hasRetrySpot ? m_eLocatorNo_Item_IN_LCNN : m_eLocatorNo_Item)?.Place(Object);
        return StepItemStep.Idle;
    }

    StepItemStep Rest()
    {
        ReleaseMove();
        return StepItemStep.Idle;
    }

    StepItemStep Go()
    {
        ReleaseMove();
        Menu_GameSelect.ReleaseItem(Object);
        return StepItemStep.Gone;
    }

    void ReleaseMove()
    {
        if (m_compCircleJump != null) m_compCircleJump.Release();
        m_compCircleJump = null;
    }

    void SetShown(bool shown)
    {
        foreach (var child in Object.Children) child.Active = shown;
    }
}
