using Tab = Kelu.Game.task_SpriteButton;

namespace Kelu.Game;

/// <summary>
/// The store's shelves, with tabs for the kinds of goods above and for the categories at the right. It shows which tabs are open
/// and reports which are pushed; what lies on the shelves is up to the store.
/// </summary>
public sealed class task_ItemStore_Shelfboard : Component
{
    const int None = -1;
    const float LockedAlpha = 0.4f;
    const float DIV_X_TOP_TAB = 68, DIV_Y_RIGHT_TAB = -132, P_Z_ON_TAG = -4, P_Z_OFF_TAG = 1;

    /// <summary>The width of the pictures on the tabs, with the room for their shadows.</summary>
    const float TopIconSize = 68, RightIconSize = 98;

    static readonly Vector3 TOP_TAB_POS = new(-238, 232, P_Z_OFF_TAG), RIGHT_TAB_POS = new(318, 132, P_Z_OFF_TAG);
    static readonly Vector3 TOP_TAB_ICON_POS = new(0, 6, -1), RIGHT_TAB_ICON_POS = new(7, 0, -1);

    public SceneObject p_TopTapButtonData = null!, p_RightTapButtonData = null!, p_ShelfboardData = null!, p_SikiriData = null!;

    readonly TabRow _top = new(), _right = new();
    readonly List<SceneObject> s_SikiriObjList = [];
    readonly List<task_ModelCircleJump> s_SikiriJumpTaskList = [];
    SceneObject s_SikiriOyaObj = null!, s_TopTabOyaObj = null!, s_RightTabOyaObj = null!;
    bool s_TouchOKFlag = true;

    public static SceneObject Template => UiTemplates.Of<task_ItemStore_Shelfboard>();

    /// <param name="in_SikiriPosList">Where the boards between the shelves are.</param>
    public static task_ItemStore_Shelfboard SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, Vector3 Pos, IReadOnlyList<Vector3> in_SikiriPosList)
    {
        var board = Placing.Copy<task_ItemStore_Shelfboard>(in_Data, in_OyaObj, Pos);
        board.Build(in_SikiriPosList);
        return board;
    }

    public void SetTopTabButton(Sprite icon) => AddTab(_top, p_TopTapButtonData, s_TopTabOyaObj,
        TOP_TAB_POS + new Vector3(DIV_X_TOP_TAB * _top.Tabs.Count, 0, 0), icon, TOP_TAB_ICON_POS, TopIconSize);

    public void SetRightTabButton(Sprite icon) => AddTab(_right, p_RightTapButtonData, s_RightTabOyaObj,
        RIGHT_TAB_POS + new Vector3(0, DIV_Y_RIGHT_TAB * _right.Tabs.Count, 0), icon, RIGHT_TAB_ICON_POS, RightIconSize);

    /// <summary>Keeps a tab from ever being touched.</summary>
    public void SetTopButtonLock(int in_TabNo) => Lock(_top, in_TabNo);

    /// <summary>Takes a category away that is never to be touched, so that nobody waits for it to open.</summary>
    public void SetRightButtonLock(int in_TabNo)
    {
        Lock(_right, in_TabNo);
        _right.Tabs[in_TabNo].Object.Active = false;
    }

    /// <summary>Brings a tab to the front. The one before stays deaf until <see cref="SetButtonOn"/>.</summary>
    public void SetTopTabON(int in_OnNo) => Open(_top, in_OnNo);

    public void SetRightTabON(int in_OnNo) => Open(_right, in_OnNo);

    public void SetButtonOn()
    {
        s_TouchOKFlag = true;
        foreach (var row in (TabRow[])[_right, _top]) SwitchOthersOn(row);
    }

    public void SetButtonOff()
    {
        s_TouchOKFlag = false;
        foreach (var tab in _right.Tabs.Concat(_top.Tabs)) tab.SetButtonTouchOn(false);
    }

    /// <summary>The tab that is pushed in this frame, or -1.</summary>
    public int GetPushTopTabNo() => _top.Tabs.FindIndex(static tab => tab.IsButtonTouch());

    public int GetPushRightTabNo() => _right.Tabs.FindIndex(static tab => tab.IsButtonTouch());

    public void ReleaseTopTabButton()
    {
        _top.Tabs.ForEach(static tab => tab.ReleaseSpriteButton());
        _top.Tabs.Clear();
        _top.Open = None;
    }

    /// <summary>Lets the boards between the shelves slide; those beyond the list stay.</summary>
    public void SetSikiriMove(IReadOnlyList<Vector3> in_SikiriAfterPosList, float in_MoveCnt)
    {
        s_SikiriJumpTaskList.Clear();
        foreach (var (board, place) in s_SikiriObjList.Zip(in_SikiriAfterPosList))
        {
            if (board.LocalPosition != place)
                s_SikiriJumpTaskList.Add(
                    task_ModelCircleJump.Entry(board, place, 0, in_MoveCnt));
        }
    }

    /// <summary>Whether nothing slides.</summary>
    public bool CheckWait() => s_SikiriJumpTaskList.Count == 0;

    protected override void OnUpdate()
    {
        if (CheckWait() || !s_SikiriJumpTaskList.TrueForAll(static jump => jump.IsEnd())) return;
        s_SikiriJumpTaskList.ForEach(static jump => jump.Release());
        s_SikiriJumpTaskList.Clear();
    }

    static void Lock(TabRow row, int number)
    {
        row.Tabs[number].SetButtonTouchOn(false);
        row.Tabs[number].SetButtonTouchOn_Lock(true);
        row.Tabs[number].SetButtonTouch_DirectOnOff(false);
        Tint(row, number);
    }

    static void Tint(TabRow row, int number)
    {
        var tab = row.Tabs[number];
        bool isLocked = tab.GetButtonTouchOn_Lock();
        tab.m_objSprite.Get<ButtonLook>()!.Face.Color =
            number == row.Open ? Color.White : isLocked ? StoreSprites.LockedTab : StoreSprites.OtherTab;
        tab.Content.Child("Icon")!.Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(isLocked ? LockedAlpha : 1);
    }

    void Build(IReadOnlyList<Vector3> boards)
    {
        s_TopTabOyaObj = Ui.Group(Object, "TopTabOya");
        s_RightTabOyaObj = Ui.Group(Object, "RightOya");
        p_ShelfboardData.Copy(Object);
        s_SikiriOyaObj = Ui.Group(Object, "SikiriOya");
        foreach (var place in boards) s_SikiriObjList.Add(p_SikiriData.Copy(s_SikiriOyaObj).At(place));
    }

    void AddTab(
        TabRow row, SceneObject template, SceneObject parent, Vector3 place, Sprite icon, Vector3 iconPlace, float iconSize)
    {
        var tab = task_SpriteButton.EntrySpriteButton(template, parent, place, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM).Shown();
        tab.Object.Name += row.Tabs.Count;
        tab.SetButtonSE(BUTTON_SE_DEF.KETTEI, true, SE.SE_NONE, SE.MENU_TOUCH);
        tab.SetButtonTouchOn(s_TouchOKFlag);
        float scale = iconSize / icon.Size.X;
        Ui.Image(tab.Content, icon, name: "Icon").Object.At(iconPlace).Scaled(scale, scale, 1);
        row.Tabs.Add(tab);
        Tint(row, row.Tabs.Count - 1);
    }

    void Open(TabRow row, int number)
    {
        if (row.Open == number) return;
        if (s_TouchOKFlag) SwitchOthersOn(row);
        row.Open = number;
        for (int i = 0; i < row.Tabs.Count; i++)
        {
            var tab = row.Tabs[i].Object;
            tab.LocalPosition = tab.LocalPosition.WithZ(i == number ? P_Z_ON_TAG : P_Z_OFF_TAG);
            Tint(row, i);
        }
        row.Tabs[number].SetButtonTouchOn(false);
    }

    static void SwitchOthersOn(TabRow row)
    {
        for (int i = 0; i < row.Tabs.Count; i++)
            if (i != row.Open) row.Tabs[i].SetButtonTouchOn(true);
    }

    sealed class TabRow
    {
        public readonly List<Tab> Tabs = [];
        public int Open = None;
    }
}
