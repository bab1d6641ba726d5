using static Kelu.Game.DIARY_CUSTOM_BOARD_POS;

namespace Kelu.Game;

/// <summary>
/// A sliding board of icons to choose from, on tabs and on pages of eight. The pages are turned by two arrows, by dragging
/// and by the mouse wheel. The owner fills every tab in the frame of <see cref="SetInit"/> and then polls the board.
/// </summary>
public sealed partial class task_CustomBoardTabs : Component
{
    public enum _TAB_TYPE { _00, _MAX }

    public enum BOARD_COLOR { RESTAURANT, MAX }

    enum Mode { Refilled = -1, Idle, Turning }

    public const int ICON_MAX = 8;
    public const int RESULT_NONE = -1, RESULT_CLOSE = -2;

    const string BodyName = "board_white_body";

    static readonly Color32[] boardColor = [new(40, 60, 145)];
    static readonly float FADE_FRM = qzSysDef.qzCHG_FPS60(8);

    public SceneObject m_prefabIconBoard = null!;

    /// <summary>By <see cref="_TAB_TYPE"/>.</summary>
    public SceneObject[] m_prefTab = [];

    public Sprite m_spriteLock = null!, m_spriteHatena = null!;
    public SceneObject m_fonttxt = null!;

    /// <summary>Holds the camera that shows the icons, and only so far as they lie on the board.</summary>
    public SceneObject m_CameraObj = null!;

    public Camera m_MaskCamera = null!;
    public SceneObject m_prefabButtonX = null!;
    public SceneObject m_prefabPriceTag = null!;
    public SceneObject m_prefab_ButtonArrow = null!;
    public task_BookYaji m_compYaji = null!;

    public int m_selTab, m_selPage;
    public bool m_chgTab;

    SceneObject m_mainObj = null!, m_oya = null!;
    task_DiaryCustomBoard m_IconBoard = null!;
    SceneObject[] m_objTab = [];
    List<PAGE_DATA>[] m_pageLst = [];
    task_SpriteButton? m_compButtonEnd;
    Mode m_tchMode = Mode.Refilled;
    bool m_outTab, m_relF, m_defRelF;

    public static SceneObject Template => UiTemplates.Of<task_CustomBoardTabs>();

    static Camera? Common => qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);

    List<PAGE_DATA> Pages => m_pageLst[m_selTab];

    /// <param name="in_Xbtn_kill">Whether the close button also destroys the board.</param>
    public static task_CustomBoardTabs SetInit(
        SceneObject template, SceneObject in_Oya, float in_Z, int in_tabMax, ICON_DATA? in_tabIcon, _TAB_TYPE in_tabType,
        bool in_OpenFlg, bool in_Xbtn_kill)
    {
        var holder = Ui.Group(in_Oya, "CustomBoardTabs");
        var tabs = Placing.Copy<task_CustomBoardTabs>(template, holder, VEC_POS_TABS);
        (tabs.m_mainObj, tabs.m_oya, tabs.m_defRelF) = (holder, in_Oya, in_Xbtn_kill);
        tabs.m_IconBoard = task_DiaryCustomBoard.SetInit(tabs.m_prefabIconBoard, holder, in_Z, in_OpenFlg);
        qzModelUtil.SetParent(tabs.Object, tabs.m_IconBoard.Object);
        qzModelUtil.SetParent(tabs.m_CameraObj, holder);
        tabs.m_objTab = [.. Enumerable.Range(0, in_tabMax).Select(tab => tabs.MakeTab(tab, in_tabIcon, in_tabType, in_OpenFlg))];
        // A single flap without a sign says nothing.
        if (in_tabMax == 1 && in_tabIcon == null)
            tabs.m_objTab[0].Get<task_CustomBoardTabOne>()!.m_objIcon.Parent!.Active = false;
        tabs.m_pageLst = [.. tabs.m_objTab.Select(static _ => new List<PAGE_DATA>())];
        tabs.MakeArrows();
        return tabs;
    }

    public void setButton_X()
    {
        m_compButtonEnd = task_SpriteButton.EntrySpriteButton(m_prefabButtonX, m_IconBoard.Object, new(386, 134, -1),
            new(1.25f, 1.25f, 1), eSYS_LAYER_DEF.eL_2D_COM).Staying();
        m_compButtonEnd.SetDef_Open(m_IconBoard.Object.Active);
        m_compButtonEnd.SetEscKeyOn(in_SEChange: false);
    }

    public void setBoardColor(BOARD_COLOR color) => qzModel_Material.SetColor_AllRendersEx(
        m_IconBoard.Object.Descendant(BodyName), Harmony.Wash(boardColor[(int)color]));

    /// <summary>
    /// The number of the icon that was pressed in this frame, counted over the pages of its tab; <see cref="RESULT_CLOSE"/>
    /// for the close button, which also sends the board away.
    /// </summary>
    public int isButtonTouch()
    {
        if (m_tchMode is Mode.Refilled or Mode.Turning) return RESULT_NONE;
        int slot = Pages.Count == 0 ? -1 : Pages[m_selPage].m_btn.FindIndex(static icon => icon.IsButtonTouch());
        if (slot >= 0) return m_selPage * ICON_MAX + slot;
        if (m_compButtonEnd == null || !m_compButtonEnd.IsButtonTouch()) return RESULT_NONE;
        SetAllOutAnim(m_defRelF);
        return RESULT_CLOSE;
    }

    /// <summary>Whether an icon that is still locked was pressed in this frame.</summary>
    public bool IsLockTouched() => Pages.Count > 0 && Pages[m_selPage].m_btn.Exists(static icon => icon.IsButtonTouchError());

    public void SetInAnim(int in_tabMax)
    {
        m_IconBoard.SetInAnim();
        ComeBack();
    }

    /// <summary>Brings the board back to where it was before it went away.</summary>
    public void SetReInAnim()
    {
        m_IconBoard.SetInReset();
        ComeBack();
    }

    /// <param name="kill">Whether the board is destroyed once it has gone.</param>
    public void SetAllOutAnim(bool kill)
    {
        m_IconBoard.SetAllOutAnim();
        m_compButtonEnd?.SetButtonAnimOut();
        m_relF = kill;
    }

    public void setButtonTouchOn(bool bOn, bool iconOnly = false)
    {
        if (Pages.Count > 0) Pages[m_selPage].m_btn.ForEach(icon => icon.SetButtonTouchOn(bOn));
        if (Pages.Count > 1) SetArrowsTouchOn(bOn);
        if (!iconOnly) m_compButtonEnd?.SetButtonTouchOn(bOn);
    }

    public bool IsInWait() => m_IconBoard.IsInWait();

    public bool IsOutEnd() => m_outTab;

    public bool IsChangeSelTab() => m_chgTab;

    public int GetSelTabNo() => m_selTab;

    public SceneObject GetBoardObject() => m_IconBoard.Object;

    public bool isBoardTouch() => qzCommon.chkTPcell_Camera(m_mainObj, Common);

    public bool isBoardTouchJust() => qzCommon.chkTPcellJust_Camera(m_mainObj, Common);

    protected override void OnStarted() => ChangeSelTab(m_selTab);

    protected override void OnUpdate()
    {
        m_chgTab = false;
        if (m_IconBoard.IsInWait()) FollowTouches();
        else if (m_IconBoard.IsPosStatus(OUT)) TuckAway();
        else if (m_IconBoard.IsPosStatus(OUT_ALL) && m_IconBoard.CheckWait()) Leave();
        else if (m_IconBoard.IsInMove() && m_outTab) FadeTabs(eCELLFADE_MODE.IN);
    }

    void ComeBack()
    {
        foreach (var tab in m_objTab)
        {
            tab.Active = true;
            tab.GetInTree<FlatBoxCollider>()?.Enabled = true;
        }
        m_compButtonEnd?.SetButtonAnimIn();
    }

    void TuckAway()
    {
        if (!m_IconBoard.CheckWait())
        {
            if (!m_outTab) FadeTabs(eCELLFADE_MODE.OUT);
        }
        else if (m_outTab && m_tchMode == Mode.Refilled) ListenAgain();
    }

    void Leave()
    {
        if (m_relF) m_mainObj.Destroy();
        else if (!m_outTab && m_objTab.Any(static tab => tab.Active))
        {
            FadeTabs(eCELLFADE_MODE.OUT);
            foreach (var tab in m_objTab) tab.GetInTree<FlatBoxCollider>()?.Enabled = false;
        }
    }

    void FadeTabs(eCELLFADE_MODE mode)
    {
        foreach (var tab in m_objTab.Where(static tab => tab.GetInTree<SpriteRenderer>() != null))
            task_CellFade.EntryTask_Kill(tab, eCELLFADE_TYPE.ALPHA, mode, FADE_FRM);
        m_outTab = mode == eCELLFADE_MODE.OUT;
    }

    void ListenAgain()
    {
        setButtonTouchOn(true);
        m_tchMode = Mode.Idle;
    }
}
