using static Kelu.Game.MOVE_POP_UP_COM;

namespace Kelu.Game;

/// <summary>The states of a pop-up.</summary>
public enum MOVE_POP_UP_COM { IN_ANIM, IN_WAIT, WAIT, OUT_ANIM, END }

/// <summary>How a pop-up opens: growing evenly, or with two bumps.</summary>
public enum POP_UP_ANIM_PATTARN { NORMAL, SHOP }

/// <summary>What the owner of a pop-up may note on it.</summary>
public enum POP_UP_RESULT { OK, FEW_COIN, FEW_TICKET, NG }

/// <summary>
/// What pop-ups share: the object grows while the screen darkens, its buttons listen once it is open, and it shrinks away.
/// All operations take the pop-up's root object, and do nothing for one that is no pop-up.
/// </summary>
public sealed partial class task_PopUpCom : Component
{
    const float ShopSpeed = 0.7f;
    const float BoardDistance = 2;

    public bool p_PopUpNumNotCount;

    float ANIM_CNT = qzSysDef.qzCHG_FPS60(6);
    SceneObject? s_BoardData;
    SceneObject? s_BoardObj;
    float s_Cnt;
    float s_AutoOutCnt;
    float s_AutoOutCntMax;
    float s_PausePlusCnt;
    float s_BaseScale = 1;
    MOVE_POP_UP_COM s_MoveFlag;
    POP_UP_RESULT s_Result;
    POP_UP_ANIM_PATTARN s_AnimFlag;
    bool s_PlusFlag;
    bool s_AutMoveFlag;
    bool p_ButtonCheck_Auto;
    task_ModelEffect_In? m_compEffectIn;

    public static void AddInit(SceneObject? in_Obj)
    {
        if (in_Obj != null) in_Obj.GetOrAdd<task_PopUpCom>();
    }

    public static task_PopUpCom? GetTask(SceneObject? in_Obj) => in_Obj == null ? null : in_Obj.Get<task_PopUpCom>();

    /// <summary>
    /// The template of the board that darkens the screen, usually <see cref="keluFunc_Menu.ReadKelu_WhiteBoard"/>.
    /// </summary>
    public static void SetBlackBoardData(SceneObject? in_Obj, SceneObject? in_BoardData) =>
        GetTask(in_Obj)?.s_BoardData = in_BoardData;

    public static void SetInAnimPattarn(SceneObject? in_Obj, POP_UP_ANIM_PATTARN in_Pattarn)
    {
        if (GetTask(in_Obj) is not { s_AnimFlag: POP_UP_ANIM_PATTARN.NORMAL } popUp) return;
        popUp.s_AnimFlag = in_Pattarn;
        if (in_Pattarn != POP_UP_ANIM_PATTARN.SHOP) return;
        popUp.Scale(1);
        popUp.m_compEffectIn = task_ModelEffect_In.Entry(popUp.Object, eME_IN_MODE._001_002);
        popUp.m_compEffectIn.SetSpeedPer(ShopSpeed);
    }

    public static void SetBaseScale(SceneObject? in_Obj, float in_BaseScale) => GetTask(in_Obj)?.s_BaseScale = in_BaseScale;

    public static void SetAnimFrame(SceneObject? in_Obj, float fFrame) => GetTask(in_Obj)?.ANIM_CNT = fFrame;

    /// <summary>Lets each update count as so many frames, for a pop-up that is shown in a pause.</summary>
    public static void SetPauseCnt(SceneObject? in_Obj, float in_PausePlusCnt) =>
        GetTask(in_Obj)?.s_PausePlusCnt = in_PausePlusCnt;

    /// <summary>While on, the first push closes the pop-up.</summary>
    public static void SetButtonCheck_Auto(SceneObject? in_Obj, bool in_Flag) => GetTask(in_Obj)?.p_ButtonCheck_Auto = in_Flag;

    /// <summary>Closes the pop-up so many frames after it has opened.</summary>
    public static void SetAutoMoveFlag(SceneObject? in_Obj, float in_WaitCnt)
    {
        if (GetTask(in_Obj) is { } popUp) (popUp.s_AutMoveFlag, popUp.s_AutoOutCntMax) = (true, in_WaitCnt);
    }

    public static void SetPopUpNumNotCount(SceneObject? in_Obj, bool in_Flag) => GetTask(in_Obj)?.p_PopUpNumNotCount = in_Flag;

    /// <summary>Nothing depends on the number of open pop-ups, so they are not counted.</summary>
    public static int GET_POPUP_NUM() => 0;

    public static void RESET_POPUP_NUM() { }

    public static void SetResult(SceneObject? in_Obj, POP_UP_RESULT in_Result) => GetTask(in_Obj)?.s_Result = in_Result;

    public static POP_UP_RESULT GetResult(SceneObject? in_Obj) => GetTask(in_Obj)?.s_Result ?? POP_UP_RESULT.OK;

    public static bool CheckWait(SceneObject? in_Obj) => GetTask(in_Obj)?.s_MoveFlag == WAIT;

    public static bool CheckEnd(SceneObject? in_Obj) => GetTask(in_Obj)?.s_MoveFlag is null or END;

    public static void SetOut(SceneObject? in_Obj)
    {
        if (GetTask(in_Obj) is not { s_MoveFlag: not (OUT_ANIM or END) } popUp) return;
        popUp.Leave(popUp.s_MoveFlag == IN_WAIT ? END : OUT_ANIM);
        if (popUp.s_BoardObj != null) keluFunc_Menu.CloseKelu_BlackBoard(popUp.s_BoardObj, popUp.s_PausePlusCnt);
    }

    /// <summary>Ends the pop-up where it is, without closing it.</summary>
    public static void SetEnd(SceneObject? in_Obj) => GetTask(in_Obj)?.Leave(END);

    public static void Release(SceneObject? in_Obj)
    {
        if (GetTask(in_Obj) is not { } popUp) return;
        popUp.EndEffect();
        keluFunc_Menu.ReleaseKelu_BlackBoard(popUp.s_BoardObj);
        popUp.Object.Destroy();
    }

    /// <summary>Closes a pop-up, and lasts until it is closed and released.</summary>
    public static Wait Dismiss(SceneObject popUp)
    {
        SetOut(popUp);
        return Engine.Wait.Until(() =>
        {
            if (!CheckEnd(popUp)) return false;
            Release(popUp);
            return true;
        });
    }

    protected override void OnCreated() => Scale(0);

    protected override void OnUpdate()
    {
        float advance = s_PausePlusCnt > 0 ? s_PausePlusCnt : qzSysDef.qzCOUNT_UP();
        s_TouchStartCnt = Math.Max(s_TouchStartCnt - advance, 0);
        _isBackKeyStruck = !s_EscOFF && s_MoveFlag != END && BackKey.IsFor(this);
        if (s_MoveFlag == IN_ANIM) Open(advance);
        else if (s_MoveFlag == WAIT) Wait(advance);
        else if (s_MoveFlag == OUT_ANIM) Close(advance);
    }

    void Open(float advance)
    {
        if (!s_PlusFlag && s_BoardData != null) Darken(s_BoardData);
        s_PlusFlag = true;
        float share = Count(advance);
        if (m_compEffectIn == null) Scale(share);
        if (m_compEffectIn == null ? share < 1 : !m_compEffectIn.IsAnimEnd()) return;

        EndEffect();
        if (!s_EscOFF) GiveBackKey();
        SwitchButtons(on: true);
        (s_MoveFlag, s_TouchStartCnt) = (WAIT, FIRST_OPEN_TOUCH_START_CNT);
    }

    void Darken(SceneObject template)
    {
        // The effect has put a holder of its own around the pop-up.
        var parent = m_compEffectIn == null ? Object.Parent : Object.Parent?.Parent;
        var place = new Vector3(0, 0, Object.LocalPosition.Z + BoardDistance);
        s_BoardObj =
            keluFunc_Menu.EntryKelu_BlackBoard_PausePlusCnt(template, parent, place, eSYS_LAYER_DEF.eL_2D_COM, s_PausePlusCnt);
    }

    void Wait(float advance)
    {
        ReadButtons();
        if (s_AutMoveFlag) s_AutoOutCnt += advance;
        if ((p_ButtonCheck_Auto && CheckPush(Object)) || (s_AutMoveFlag && s_AutoOutCnt >= s_AutoOutCntMax)) SetOut(Object);
    }

    void Close(float advance)
    {
        float share = Count(advance);
        Scale(1 - share);
        if (share >= 1) s_MoveFlag = END;
    }

    float Count(float advance)
    {
        s_Cnt = Math.Min(s_Cnt + advance, ANIM_CNT);
        return ANIM_CNT > 0 ? s_Cnt / ANIM_CNT : 1;
    }

    void Scale(float share) => Object.LocalScale = new(s_BaseScale * share, s_BaseScale * share, 1);

    void Leave(MOVE_POP_UP_COM next)
    {
        SwitchButtons(on: false);
        (s_Cnt, s_MoveFlag) = (0, next);
    }

    void EndEffect()
    {
        if (m_compEffectIn != null) m_compEffectIn.Release();
        m_compEffectIn = null;
    }
}
