/*
 * Lets the player put stickers on the page, select and move them, and resize, turn or delete them.
 * WatchStickerButtons reads the boards first and the page after them. TakeKind and PickUp both
 * lead to Hold, which puts the sticker last in s_SealList, selects it and sets SEAL_MOVE;
 * MoveSticker then follows the finger and returns to SEAL_TOUCH_CHECK on release, with the sticker
 * still selected. s_NowMoveSealNo is an index into s_SealList, so whatever changes the list must
 * set it anew.
 */
using static Kelu.Game.GameSecret_Item;
using static Kelu.Game.MOVE_DIARY_CUSTOM;

namespace Kelu.Game;

// The stickers. The list of those that were placed is also their stacking order, with the newest last and on top.
public sealed partial class task_DiaryCustom
{
    /// <summary>
    /// The numbers index the signs, the buttons and _heldTools, and give the place on the left
    /// board. Tools before TurnLeft change the size, so a new one has to go on the right side of
    /// that line.
    /// </summary>
    enum Tool { Enlarge, Shrink, TurnLeft, TurnRight, Delete }

    const int SEAL_CATEGORY_MAX = 11, SEAL_CATEGORY_MAX_NEWYEAR = 12, SEAL_CATEGORY_MAX_SPRING = 13,
        SEAL_CATEGORY_MAX_FATHERS_DAY = 14;

    const int SEAL_KIND_MAX = SECRTE_COLOR_MAX_SEAL, SEAL_OBJ_MAX = 200;

    /// <summary>Their buttons show the first sticker until the season that the set's own picture belongs to.</summary>
    const int MOTHERS_DAY_SEAL_KIND_NO = 12, SUMMER_FESTIVAL_SEAL_KIND_NO = 13;

    const float KIND_SEAL_CATEGORY_DISP_SCALE = 0.6f, SEAL_BUTTON_ON_SIZE = 0.6f, CUSTOM_BUTTON_SIZE = 2;
    /// <summary>
    /// Changes are per frame: a wheel notch worth 10 frames adds 0.1 to the size, a click worth 12
    /// adds 0.12, and a click worth 20 turns by 10 degrees.
    /// </summary>
    const float SEAL_BASE_SIZE = 1, SEAL_MAX_SIZE = 1.4f, SEAL_MIN_SIZE = 0.5f, SEAL_SIZE_CHANGE_SPD = 0.01f,
        SEAL_ROLL_SPD = 0.5f;
    const float DIV_2D_MOVE_START_CHECK = 5;
    const int NoSticker = -1;

    /// <summary>By how many frames of holding a notch of the mouse wheel, or a click on a tool, changes the sticker.</summary>
    const float WheelFrames = 10, ClickFramesToGrow = 12, ClickFramesToTurn = 20;

    /// <summary>
    /// Counts relative to the sticker, so the frame grows and turns with it.
    /// </summary>
    const float FrameSize = 1.7f;

    /// <summary>
    /// A sticker that was only clicked, or hardly dragged, is still so near its button, and hops so high out of the board's way.
    /// </summary>
    const float HopReach = 100, HopHeight = 150, HopFrames = 12;

    static readonly Color ON_SELECT_COLOR = Color.White;
    /// <summary>Warm, for what turns dark looks broken or forbidden.</summary>
    static readonly Color32 SEAL_SELECT_COLOR = new(255, 238, 200);

    /// <summary>
    /// Half a step behind its sticker, and so still in front of the next one, which lies a whole
    /// step deeper.
    /// </summary>
    static readonly Vector3 FramePlace = new(0, 0, 0.5f);

    /// <summary>Carries <see cref="func_SealData"/>.</summary>
    public SceneObject p_SealData = null!;

    /// <summary>Of the buttons that change the selected sticker, and by <see cref="Tool"/> their signs.</summary>
    public SceneObject p_ButtonData = null!;

    public Sprite[] p_CustomButtomSprite = [];

    public Sprite p_QuestionData = null!;

    readonly List<SceneObject> s_SealList = [];
    func_SealData s_SealData = null!;
    SceneObject[] s_SealCategoryButtonObj = [], s_SealKindButtonObj = [], s_SealKindOnObj = [];
    task_SpriteButton[] s_SealCustomButtonObj = [];
    HeldButton[] _heldTools = [];

    /// <summary>Around the selected sticker.</summary>
    SceneObject _frame = null!;

    SceneObject s_SealCategoryIcon = null!, s_SealOyaObj = null!;
    int s_SealCategoryNo, s_NowMoveSealNo = NoSticker;
    /// <summary>
    /// The first leads from the finger to the middle of the sticker, the second is where the
    /// sticker was when the move began.
    /// </summary>
    Vector2 s_TouchDiv, _pickedUpAt;

    /// <summary>The bottom board has made way for the sticker that is being moved.</summary>
    bool s_SealMoveStartFlag;

    /// <summary>The sticker that is being moved has just come from its button.</summary>
    bool _isFresh;

    /// <summary>
    /// A later season is asked for only if the earlier ones hold: new year gives 12 categories,
    /// with spring 13, with Father's Day too 14.
    /// </summary>
    static int CategoryCount =>
        !_MenuSystem.CHK_EVENT_SEASON_NEWYEAR() ? SEAL_CATEGORY_MAX
        : !_MenuSystem.CHK_EVENT_SEASON_SPRING() ? SEAL_CATEGORY_MAX_NEWYEAR
        : !_MenuSystem.CHK_EVENT_SEASON_FATHERS_DAY() ? SEAL_CATEGORY_MAX_SPRING
        : SEAL_CATEGORY_MAX_FATHERS_DAY;

    SceneObject? Selected => s_NowMoveSealNo == NoSticker ? null : s_SealList[s_NowMoveSealNo];

    bool IsFull => s_SealList.Count >= SEAL_OBJ_MAX;

    /// <summary>
    /// The album comes first because CategoryButton reads it. RefreshTools and ShowKinds come last
    /// because they go through the finished buttons and the marker.
    /// </summary>
    void BuildStickerButtons()
    {
        s_SealData = p_SealData.Get<func_SealData>()!;
        s_SealCategoryButtonObj = [.. Enumerable.Range(0, CategoryCount).Select(CategoryButton)];
        s_SealCategoryIcon = Marker();
        s_SealCustomButtonObj = [.. Enum.GetValues<Tool>().Select(ToolButton)];
        _heldTools = [.. s_SealCustomButtonObj.Select(static (button, tool) =>
            new HeldButton(button, tool < (int)Tool.TurnLeft ? ClickFramesToGrow : ClickFramesToTurn))];
        _frame = Marker();
        TakeFrameAway();
        s_SealKindButtonObj =
        [
            .. Enumerable.Range(0, SEAL_KIND_MAX).Select(kind => BoardButton(BottomBoard.Object, $"Kind{kind}",
                BOTTOM_BUTTON_POS_BASE + new Vector3(DIV_SEAL_KIND_BUTTON_SET * kind - 350, 0, 0), 1)),
        ];
        s_SealKindOnObj = [.. s_SealKindButtonObj.Select(button => ButtonIcon(button, null, SEAL_BUTTON_ON_SIZE))];
        s_SealOyaObj = Ui.Group(Object, "SealOyaObj");
        RefreshTools();
        ShowKinds();
    }

    SceneObject CategoryButton(int category)
    {
        var button = BoardButton(s_SealCategoryButtonOyaObj, $"Category{category}", OnRightBoard(category));
        bool isOffSeason = (category == MOTHERS_DAY_SEAL_KIND_NO && !_MenuSystem.CHK_EVENT_SEASON_MOTHERS_DAY())
            || (category == SUMMER_FESTIVAL_SEAL_KIND_NO && !_MenuSystem.CHK_EVENT_SEASON_SUMMER_FESTIVAL());
        if (isOffSeason) ButtonIcon(button, s_SealData.GetSealSpriteData(category, 0), KIND_SEAL_CATEGORY_DISP_SCALE);
        else ButtonIcon(button, s_SealData.GetTitleSealData(category), s_SealData.GetTitleSealSize(category));
        return button;
    }

    task_SpriteButton ToolButton(Tool tool)
    {
        var button = task_SpriteButton.EntrySpriteButton(p_ButtonData, s_SealCustomOyaObj, OnLeftBoard((int)tool),
            new(SELECT_BUTTON_SIZE, SELECT_BUTTON_SIZE, 1), eSYS_LAYER_DEF.eL_2D_COM);
        button.Object.Name = $"{tool}";
        button.SetButtonSE(BUTTON_SE_DEF.CANCEL, false, defineApl.SE_TOUCH, SE.SE_NONE);
        var icon = ButtonIcon(button.Content, p_CustomButtomSprite[(int)tool], CUSTOM_BUTTON_SIZE);
        // Half a turn about the upright axis mirrors the sign that both turning tools share.
        if (tool == Tool.TurnRight) icon.LocalAngles = new(0, 180, 0);
        return button;
    }

    /// <summary>
    /// Categories from SECRET_ITEM_TYPE_SEAL_EVENT on share one type, with their stickers numbered
    /// end to end: kind 2 of the second such category is number SEAL_KIND_MAX + 2.
    /// </summary>
    bool CheckSealOpen(int category, int kind) => category < SECRET_ITEM_TYPE_SEAL_EVENT
        ? IsSecretEvent(SECRET_ITEM_CATEGORY.SEAL, category, kind)
        : IsSecretEvent(SECRET_ITEM_CATEGORY.SEAL, SECRET_ITEM_TYPE_SEAL_EVENT,
            kind + SEAL_KIND_MAX * (category - SECRET_ITEM_TYPE_SEAL_EVENT));

    void ShowKinds()
    {
        for (int kind = 0; kind < SEAL_KIND_MAX; kind++)
        {
            bool isOpen = CheckSealOpen(s_SealCategoryNo, kind);
            float size = isOpen ? SEAL_BUTTON_ON_SIZE : 1;
            SetSprite(s_SealKindOnObj[kind], isOpen ? s_SealData.GetSealSpriteData(s_SealCategoryNo, kind) : p_QuestionData);
            s_SealKindOnObj[kind].LocalScale = new(size, size, 1);
        }
        SetSelectCategoryIcon();
    }

    void SetSelectCategoryIcon() =>
        MoveMarker(s_SealCategoryIcon, s_SealCategoryButtonObj[s_SealCategoryNo], SELECT_COLOR_ICON_POS);

    /// <summary>
    /// Delete falls back on the newest sticker, so it needs no selection, just a sticker on the
    /// page.
    /// </summary>
    bool IsUsable(Tool tool) => tool == Tool.Delete ? s_SealList.Count > 0 : s_NowMoveSealNo != NoSticker;

    void RefreshTools()
    {
        foreach (var tool in Enum.GetValues<Tool>())
        {
            var button = s_SealCustomButtonObj[(int)tool];
            button.SetButtonTouchOn_Col(IsUsable(tool));
            // The pattern with "or" binds before &&, so a tool takes touches if the state is one
            // of the two and the tool is usable. Its colour above does not depend on the state.
            button.SetButtonTouchOn(s_MoveFlag is SEAL_TOUCH_CHECK or SEAL_MOVE && IsUsable(tool));
        }
    }

    void ShadeKinds()
    {
        foreach (var button in s_SealKindButtonObj)
            qzModel_Material.SetColor_AllRendersEx(button, ON_SELECT_COLOR, IsFull ? NOT_PUSH_COLOR_RATIO : 1);
    }

    /// <summary>
    /// The order decides who gets a touch. Tools work before Delete clears the selection, and a
    /// touch on a board ends the method before any sticker under that board is looked at.
    /// </summary>
    void WatchStickerButtons()
    {
        if (TouchedOf(s_SealCategoryButtonObj) is var category and >= 0) OpenCategory(category);
        if (!IsFull && TouchedOf(s_SealKindButtonObj) is var kind and >= 0) TakeKind(kind);
        if (Selected is { } selected) UseTools(selected);
        if (s_SealCustomButtonObj[(int)Tool.Delete].IsButtonTouch()) Delete();
        if (IsOnBoard()) return;

        // Searching from the end finds the topmost sticker where several overlap.
        int touched = s_SealList.FindLastIndex(IsTouched);
        if (touched >= 0) PickUp(touched);
        else if (s_MoveFlag == SEAL_TOUCH_CHECK && qzInput.GetTpDatJust().m_bTouchOn)
        {
            if (Selected != null) SoundManager.playSE(SE.SE_JYOUCHU_CANCEL);
            Deselect();
        }
    }

    void OpenCategory(int category)
    {
        BottomBoard.SetInAnim();
        Spring(s_SealCategoryButtonObj[category]);
        s_SealCategoryNo = category;
        ShowKinds();
        SoundManager.playSE(defineApl.SE_TOUCH);
    }

    /// <summary>
    /// The caller checks that there is room. A locked sticker just shakes off the touch with an
    /// animation and a sound; an open one is created with its middle under the finger and held at
    /// once.
    /// </summary>
    void TakeKind(int kind)
    {
        if (!CheckSealOpen(s_SealCategoryNo, kind))
        {
            task_QuestionTouchAnim.SetInit(s_SealKindButtonObj[kind]);
            SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
            return;
        }

        var sticker = p_SealBaseObjData.Copy(s_SealOyaObj);
        sticker.LocalPosition = PagePoint(qzInput.GetTpDat().Point).WithZ(SEAL_MOVE_Z);
        sticker.LocalScale = new(SEAL_BASE_SIZE, SEAL_BASE_SIZE, 1);
        SetSprite(sticker, s_SealData.GetSealSpriteData(s_SealCategoryNo, kind));
        sticker.Add<FlatCircleCollider>();
        Hold(sticker, grip: Vector2.Zero);
        (_pickedUpAt, _isFresh) = (sticker.LocalPosition.XY, true);
        // A new sticker sends the board away immediately, while one from the page waits in
        // MoveSticker until it has been dragged 5 units.
        MakeWay();
        ShadeKinds();
    }

    /// <summary>The board comes back to where the sticker was let go, and would hide it.</summary>
    static void HopOntoPage(SceneObject sticker) => task_ModelCircleJump.Entry(sticker,
        sticker.LocalPosition + new Vector3(0, HopHeight, 0), HopHeight / 3, HopFrames, in_bAutoRelease: true);

    void PickUp(int number)
    {
        var sticker = s_SealList[number];
        // Keeps the distance to the finger, so the sticker does not jump. A sticker at (30, 10)
        // touched at (25, 12) gets a grip of (5, -2), which MoveSticker adds to each new touch.
        Hold(sticker, grip: sticker.LocalPosition.XY - PagePoint(qzInput.GetTpDat().Point));
        (_pickedUpAt, _isFresh) = (sticker.LocalPosition.XY, false);
        s_SealMoveStartFlag = false;
    }

    /// <summary>Puts a sticker on top of the others, and under the finger.</summary>
    void Hold(SceneObject sticker, Vector2 grip)
    {
        // Has to come before the list changes, because Selected still goes by the old index.
        if (Selected is { } other && other != sticker) task_FadeColorAnim.ReleaseFunc(other);
        // Does nothing for a new sticker, so new and old ones take the same way to the end of the
        // list.
        s_SealList.Remove(sticker);
        s_SealList.Add(sticker);
        s_NowMoveSealNo = s_SealList.Count - 1;
        Stack(held: true);
        task_FadeColorAnim.SetAnimStart(sticker, SEAL_SELECT_COLOR);
        MoveMarker(_frame, sticker, FramePlace, FrameSize);
        _frame.Active = true;
        s_TouchDiv = grip;
        SetButtonOFF();
        s_MoveFlag = SEAL_MOVE;
        // Follows the new selection and state, since it reads both.
        RefreshTools();
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
    }

    /// <summary>
    /// Numbers the depths from the newest to the oldest: three stickers get 501, 502 and 503, or
    /// 500, 501 and 502 while the newest is held. Only z changes.
    /// </summary>
    void Stack(bool held = false)
    {
        int depth = held ? SEAL_MOVE_Z : SEAL_BASE_Z;
        for (int number = s_SealList.Count - 1; number >= 0; number--, depth++)
            s_SealList[number].LocalPosition = s_SealList[number].LocalPosition.WithZ(depth);
    }

    void MakeWay()
    {
        BottomBoard.SetAllOutAnim();
        s_SealMoveStartFlag = true;
    }

    void MoveSticker()
    {
        // While the touch lasts the sticker follows it; everything below the return happens once,
        // on release.
        if (qzInput.IsTpDat() && Selected is { } sticker)
        {
            var place = PagePoint(qzInput.GetTpDat().Point) + s_TouchDiv;
            sticker.LocalPosition = place.WithZ(sticker.LocalPosition.Z);
            if (!s_SealMoveStartFlag && Vector2.Distance(place, _pickedUpAt) >= DIV_2D_MOVE_START_CHECK) MakeWay();
            return;
        }

        if (Selected != null) SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        Stack();
        // Needs both conditions: a sticker from the page may be dropped anywhere, and a new one
        // dragged 100 units or more stays where it was let go.
        if (_isFresh && Selected is { } taken && Vector2.Distance(taken.LocalPosition.XY, _pickedUpAt) < HopReach)
            HopOntoPage(taken);
        // After a mere click the board never left, so it is not reset.
        if (s_SealMoveStartFlag) BottomBoard.SetInReset();
        s_MoveFlag = SEAL_TOUCH_CHECK;
        SetButtonON();
    }

    void UseTools(SceneObject sticker)
    {
        float frames = qzSysDef.qzCOUNT_UP();
        float size = sticker.LocalScale.X;
        // Holding is multiplied by the frames that have passed, the wheel is not, since a notch is
        // worth a fixed 10 frames. At size 1 one notch gives 1.1, and the clamp stops at 0.5 and
        // 1.4.
        float growth = Way(Tool.Enlarge, Tool.Shrink) * frames + qzInput.GetWheel() * WheelFrames;
        size = Math.Clamp(size + SEAL_SIZE_CHANGE_SPD * growth, SEAL_MIN_SIZE, SEAL_MAX_SIZE);
        sticker.LocalScale = new(size, size, 1);
        float turn = SEAL_ROLL_SPD * Way(Tool.TurnLeft, Tool.TurnRight);
        if (turn != 0) sticker.LocalAngles = new(0, 0, sticker.LocalAngles.Z + turn * frames);

        // Gives 1, 0 or -1; two opposite tools held together cancel out.
        int Way(Tool more, Tool less) =>
            (_heldTools[(int)more].IsWorking() ? 1 : 0) - (_heldTools[(int)less].IsWorking() ? 1 : 0);
    }

    /// <summary>Takes away the selected sticker, or else the newest.</summary>
    void Delete()
    {
        // Needs at least one sticker, which RefreshTools ensures by closing the button when the
        // list is empty.
        var sticker = Selected ?? s_SealList[^1];
        s_SealList.Remove(sticker);
        // The frame is a child of the sticker and would be destroyed with it, so it has to leave
        // first.
        TakeFrameAway();
        sticker.Destroy();
        // The old index may now lie beyond the list or point to another sticker, and RefreshTools
        // reads it.
        s_NowMoveSealNo = NoSticker;
        Stack();
        RefreshTools();
        ShadeKinds();
        SoundManager.playSE(SE.GARDEN_MUSHROOM_PULL);
    }

    void Deselect()
    {
        // Selected has to be read before the index is cleared below.
        task_FadeColorAnim.ReleaseFunc(Selected);
        TakeFrameAway();
        s_NowMoveSealNo = NoSticker;
        RefreshTools();
    }

    /// <summary>
    /// Hangs the frame on the screen's own object, where it waits for the next Hold.
    /// </summary>
    void TakeFrameAway()
    {
        _frame.SetParent(Object);
        _frame.Active = false;
    }
}
