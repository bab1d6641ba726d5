using static Kelu.Game.task_DispTips.TIPS_TYPE;

namespace Kelu.Game;

// An arrow, and a little later a message, show the player where to touch. There is one guide at a time.
public sealed partial class Menu_Restaurant
{
    public enum TOUCH { CHAIR, CLOCHE, HEART, STOCK_MAKE, STOCK_NONE, MAX }

    /// <summary>Not shown; shown; answered before, so that it may take its time.</summary>
    public enum TOUCH_FLG { NONE, DISP, OK }

    const float INFO_TOUCH_Z = 5, NearGuideSize = 0.72f, SmallestGuide = 0.5f;

    /// <summary>Or the ring would hide the heart that it stands for.</summary>
    const float BehindHearts = 80;

    static readonly float DERAY_IN_FRM = qzSysDef.qzCHG_FPS60(120), DERAY_IN_FRM_MESS = qzSysDef.qzCHG_FPS60(120);
    static readonly Vector3 ChairArrowOffset = new(0, 20, 0);

    static readonly task_DispTips.TIPS_TYPE[] TouchMessages = [MESS_RST_CHAIR, MESS_RST_CLOCHE, MESS_RST_HEART];

    readonly TOUCH_FLG[] m_infoFlg = new TOUCH_FLG[(int)TOUCH.MAX];
    TOUCH m_tno;

    /// <summary>The guide that is to come, and its message.</summary>
    task_Func? m_frmTask, _messageTask;

    MG_Line? m_YajiData;
    task_DispTips? m_compTipsMess, m_compDispTips;

    /// <summary>The farther the camera, the smaller the hand, or it would hide the chair or dish that it points at.</summary>
    static float GuideSize => Math.Clamp(NearGuideSize * ViewOf(Menu_Restaurant_Tbl.FIELD_MAX[0]).Distance
        / qzModel_CameraMain.s_objCamera!.LocalPosition.Z, SmallestGuide, 1);

    bool IsArrowUp => m_YajiData != null && m_YajiData.getLineStatus() < INST_CHANGE_COMMAND.INST_OUT;

    public void entryTouchMark(TOUCH tno, SceneObject tgt)
    {
        if (m_compDispTips != null || !IsTouchMark(tno)) return;
        m_frmTask?.Release();
        m_frmTask = null;
        m_tno = tno;
        if (m_infoFlg[(int)tno] == TOUCH_FLG.OK)
        {
            m_frmTask = task_Func.Entry_Frame(Object, DERAY_IN_FRM, _ => Guide(tno, tgt), null);
            return;
        }
        Guide(tno, tgt);
        m_infoFlg[(int)tno] = TOUCH_FLG.DISP;
    }

    public bool IsTouchMark(TOUCH tno) =>
        !IsArrowUp && (m_frmTask == null || m_infoFlg[(int)tno] == TOUCH_FLG.NONE || tno < m_tno);

    /// <param name="touch">Whether the player has done what the guide asked for.</param>
    public void cancelTouchMark(TOUCH tno, bool touch)
    {
        if (touch) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        if (tno != m_tno) return;
        m_frmTask?.Release();
        m_frmTask = null;
        if (m_YajiData == null) return;
        SendMessageAway();
        m_YajiData.Release();
        m_YajiData = null;
        if (touch) m_infoFlg[(int)tno] = TOUCH_FLG.OK;
        else if (m_infoFlg[(int)tno] == TOUCH_FLG.DISP) m_infoFlg[(int)tno] = TOUCH_FLG.NONE;
    }

    public void cancelTouchMarkAll()
    {
        for (var kind = TOUCH.CHAIR; kind < TOUCH.MAX; kind++) cancelTouchMark(kind, false);
        if (m_compTipsMess != null) activeTouchMarkAll(false);
    }

    public void activeTouchMarkAll(bool on)
    {
        foreach (var task in (task_Func?[])[m_frmTask, _messageTask])
        {
            if (task == null) continue;
            if (on) task.SetResume();
            else task.SetPause();
        }
        m_YajiData?.Object.Active = on;
        m_compTipsMess?.Object.Active = on;
    }

    void Guide(TOUCH kind, SceneObject target)
    {
        m_frmTask = null;
        if (target == null) return;
        m_YajiData?.Release();
        m_YajiData = MG_Line.EntryWithObject(
            Object, MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH), eSYS_LAYER_DEF.eL_2D_COM);
        m_YajiData.UseFreePass();
        switch (kind)
        {
            case TOUCH.CHAIR:
                m_YajiData.LineZ_MdlFollowOfs(target, ChairArrowOffset, INFO_TOUCH_Z, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
                break;
            case TOUCH.CLOCHE:
                m_YajiData.LineZ_MdlFollow(target, INFO_TOUCH_Z, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
                break;
            default:
                m_YajiData.LineZ_MdlFollowEx(target, BehindHearts, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
                break;
        }
        if (kind != TOUCH.HEART && m_YajiData.Object.GetInTree<TapGuide>(includeInactive: true) is { } hand)
        {
            // From above the hand would cover the guest who waits, or the dish.
            hand.ComesFromBelow = true;
            hand.Object.Scaled(GuideSize);
        }
        SendMessageAway();
        _messageTask = task_Func.Entry_Frame(Object, DERAY_IN_FRM_MESS, _ => Say(TouchMessages[(int)kind]), null);
    }

    void Say(task_DispTips.TIPS_TYPE message)
    {
        SendMessageAway();
        m_compTipsMess = task_DispTips.SetInit_Message(m_prefab_DispTips, Object, INFO_MESS_POS, message);
    }

    void SendMessageAway()
    {
        _messageTask?.Release();
        _messageTask = null;
        if (m_compTipsMess == null) return;
        m_compTipsMess.SetMessAnimOut();
        m_compTipsMess.AutoKill();
        m_compTipsMess = null;
    }

    /// <summary>All is sold out: shows where new dishes come from.</summary>
    void PointToStock()
    {
        bool canMake = Menu_Restaurant_Tbl.IsRecipeStockCanMake();
        if (canMake && task_CellFade.GetComponent(StockButton.Content) == null)
            task_CellFade.EntryTask(
                StockButton.Content, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, qzSysDef.qzCHG_FPS60(8), -1, 1, 0.75f,
                useBase: true);
        Say(canMake ? MESS_RST_NO_STOCK : MESS_RST_SOLDOUT);
    }

    void ForgetStockHint()
    {
        task_CellFade.GetComponent(StockButton.Content)?.ReleaseTask(restore: true);
        if (m_compTipsMess?.GetTipsType() is MESS_RST_NO_STOCK or MESS_RST_SOLDOUT) SendMessageAway();
    }
}
