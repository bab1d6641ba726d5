/*
 * Lets the player paint strokes on the page with ten colours and three brush sizes, and take them
 * back one by one. WatchPaintButtons handles the buttons or starts a stroke, which sets the state
 * to PAINT; Paint then lengthens it until the touch ends or the limit is reached, and goes back to
 * PAINT_TOUCH_CHECK. UpdatePaintLimit counts the pieces and sets s_LineSetMax, which blocks
 * colours and new strokes. The last entry of _strokes is the one being drawn and the first to be
 * undone.
 */
using static Kelu.Game.MOVE_DIARY_CUSTOM;
using static Kelu.Game.qzMath_Def;

namespace Kelu.Game;

// Painting. A stroke is a chain of segments with a dot at each end.
public sealed partial class task_DiaryCustom
{
    const int SIZE_BUTTON_MAX = 3;
    /// <summary>
    /// Limits on pieces and on strokes. A new stroke pushes the others back by one step at most, so
    /// with 400 strokes the oldest lies at 100 + 399 = 499, just in front of the stickers at 500.
    /// </summary>
    const int LINE_OBJ_MAX = 6000, LINE_SET_DIV_Z = 400;
    /// <summary>
    /// A new segment needs 10 units of movement. The 15 is half the length of the bar, because
    /// Extend measures from the middle of a segment to its end.
    /// </summary>
    const float LINE_DISP_LENGTH = 10, LINE_BASE_DIV = 15;
    const float SIZE_ICON_MIN = 0.3f, SIZE_ICON_MAX = 2;
    const float NOT_PUSH_COLOR_RATIO = 0.5f;
    const float BrushVolume = 0.35f;

    /// <summary>By brush size: how thick the stroke is, and how much a segment reaches further at a sharp turn.</summary>
    static readonly float[] PAINT_LINE_SIZE = [0.25f, 0.5f, 1], PAINT_LINE_PLUS_LEN = [4, 6, 14];

    static readonly Vector3 RESET_BUTTON_POS = new(40, -120, -1);

    static readonly Color32[] s_ButtonColorData =
    [
        new(255, 122, 207), new(0, 255, 0), new(0, 255, 234), new(255, 255, 0), new(255, 255, 255),
        new(255, 0, 84), new(12, 161, 26), new(37, 88, 255), new(255, 120, 0), new(77, 77, 77),
    ];

    /// <summary>A disc and a bar, each 24 units high and to be coloured. The bar is 30 long.</summary>
    public SceneObject p_CircleModelData = null!, p_LineModelData = null!;

    public SceneObject p_ResetButtonData = null!;
    public Sprite p_SizeSelectSprite = null!;

    /// <summary>
    /// Oldest first.
    /// </summary>
    readonly List<Stroke> _strokes = [];
    SceneObject[] s_ColButtonTask = [], s_ColButtonObj = [], s_SizeButtonTask = [];
    task_SpriteButton s_ResetButtonTask = null!;
    SceneObject s_SelectColorIcon = null!, s_SelectSizeIcon = null!;
    SceneObject s_AllOyaObj = null!, s_AllCircleOyaObj = null!;
    SceneObject? s_TouchPointObj;
    int s_NowColorNo, s_PaintSize, s_SetLineDispNum;
    /// <summary>
    /// Both hold the last point of the stroke: the first as the touch gave it, the second already
    /// converted by PagePoint, despite its name.
    /// </summary>
    Vector2 s_PreTouchData, s_PreDispPos_Screen;
    /// <summary>
    /// Direction of the last segment in degrees; it means something only while s_StartLineFlag is
    /// set.
    /// </summary>
    float s_PreR;

    /// <summary>The running stroke has a segment; strokes of the present colour already lie in front of the others.</summary>
    bool s_StartLineFlag, s_NewLineObjMakeFlag;

    bool s_LineSetMax;

    void BuildPaintButtons()
    {
        s_ColButtonTask =
            [.. s_ButtonColorData.Select((_, color) => BoardButton(s_PaintColorOyaObj, $"Color{color}", OnRightBoard(color)))];
        s_ColButtonObj = [.. s_ColButtonTask.Select(button => BoardButton(button, "Chip", ON_BUTTON_POS, 1))];
        s_SelectColorIcon = Marker();
        SetSelectColorIcon();

        s_SizeButtonTask = [.. Enumerable.Range(0, SIZE_BUTTON_MAX)
            .Select(size => BoardButton(s_PaintSizeOyaObj, $"Size{size}", OnLeftBoard(size)))];
        // The signs get the scales 0.3, 1.15 and 2. The divisor 2 is SIZE_BUTTON_MAX - 1, so it
        // has to change with the number of sizes.
        for (int size = 0; size < SIZE_BUTTON_MAX; size++)
            ButtonIcon(s_SizeButtonTask[size], p_SizeSelectSprite, Maths.Lerp(SIZE_ICON_MIN, SIZE_ICON_MAX, size / 2f));
        s_SelectSizeIcon = Marker();
        SetSelectSizeIcon();

        s_ResetButtonTask = task_SpriteButton.EntrySpriteButton(
            p_ResetButtonData, s_PaintSizeOyaObj, RESET_BUTTON_POS, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM);
        s_ResetButtonTask.SetPara_TouchEndAnim(true);
        s_ResetButtonTask.SetButtonSE(BUTTON_SE_DEF.CANCEL, false, defineApl.SE_TOUCH, SE.SE_NONE);
    }

    void SetSelectColorIcon() => MoveMarker(s_SelectColorIcon, s_ColButtonTask[s_NowColorNo], SELECT_COLOR_ICON_POS);

    void SetSelectSizeIcon() => MoveMarker(s_SelectSizeIcon, s_SizeButtonTask[s_PaintSize], SELECT_COLOR_ICON_POS);

    /// <summary>Without a touch, the number of strokes is limited too.</summary>
    void UpdatePaintLimit()
    {
        // The limit on strokes waits for the touch to end; otherwise the 400th stroke would be cut
        // off by Paint as soon as it began. The limit on pieces does stop a running stroke.
        int pieces = 0;
        foreach (var stroke in _strokes) pieces += stroke.Pieces;
        s_LineSetMax = pieces >= LINE_OBJ_MAX || (_strokes.Count >= LINE_SET_DIV_Z && !qzInput.IsTpDat());
        if (!s_LineSetMax) s_SetLineDispNum = pieces;
        for (int color = 0; color < s_ColButtonObj.Length; color++) ColorChip(color);
    }

    void ColorChip(int color)
    {
        Color shade = s_ButtonColorData[color];
        float brightness = s_LineSetMax ? NOT_PUSH_COLOR_RATIO : 1;
        qzModel_Material.SetColor_AllRendersEx(s_ColButtonObj[color], shade, brightness);
    }

    void WatchPaintButtons()
    {
        // Clearing the flag makes the next stroke push the others back. Trying several colours
        // without painting therefore uses up no depth, and a new brush size leaves the flag alone,
        // since strokes of one colour can share a depth.
        if (!s_LineSetMax && TouchedOf(s_ColButtonTask) is var color and >= 0 && color != s_NowColorNo)
        {
            (s_NowColorNo, s_NewLineObjMakeFlag) = (color, false);
            SetSelectColorIcon();
            Spring(s_ColButtonTask[color]);
            SoundManager.playSE(defineApl.SE_TOUCH);
        }

        if (TouchedOf(s_SizeButtonTask) is var size and >= 0)
        {
            s_PaintSize = size;
            SetSelectSizeIcon();
            Spring(s_SizeButtonTask[size]);
            SoundManager.playSE(defineApl.SE_TOUCH);
        }

        // Undo is asked first, so a press on its button does not begin a stroke as well.
        if (s_ResetButtonTask.IsButtonTouch()) Undo();
        else if (MayBeginStroke()) BeginStroke();
    }

    void Undo()
    {
        if (_strokes.Count == 0) SoundManager.playSE(SE.MENU_BEEP);
        else
        {
            _strokes[^1].Destroy();
            _strokes.RemoveAt(_strokes.Count - 1);
            // With the front colour gone, the others come forward.
            if (_strokes.TrueForAll(static stroke => stroke.Depth > LINE_BASE_Z))
            {
                // If a red stroke lies at 101 and the only blue one at 100 is undone, red returns
                // to 100. While another blue stroke remains at 100, nothing moves. Without this
                // step, painting and undoing in turn would push the old strokes ever deeper.
                PushStrokes(-1);
                s_NewLineObjMakeFlag = false;
            }
            SoundManager.playSE(SE.GARDEN_MUSHROOM_PULL);
        }
        s_ResetButtonTask.RestartButton();
        s_ResetButtonTask.SetButtonTouch_DirectOnOff(false);
        // Frees the buttons at once; UpdatePaintLimit works the value out again from the strokes
        // that are left.
        s_LineSetMax = false;
    }

    bool MayBeginStroke() => !s_LineSetMax && qzInput.GetTpDatJust().m_bTouchOn && !IsOnBoard()
        && qzCommon.chkTPCellCnt(eSYS_LAYER_DEF.eL_2D_COM, p_SealBaseObjData.Name) == 0
        && qzCommon.chkTPCellCnt(eSYS_LAYER_DEF.eL_2D_LAST, p_SealBaseObjData.Name) == 0;

    void BeginStroke()
    {
        SetButtonOFF();
        // The push comes before the new stroke is added, so the new one stands alone at the front
        // depth of 100.
        if (!s_NewLineObjMakeFlag) PushStrokes(1);
        (s_NewLineObjMakeFlag, s_StartLineFlag) = (true, false);
        _strokes.Add(new(s_AllOyaObj, s_AllCircleOyaObj));
        s_PreTouchData = qzInput.GetTpDat().Point;
        s_PreDispPos_Screen = PagePoint(s_PreTouchData);
        // Two dots are made at the same place. This one stays as the rounded start; the next is
        // kept in s_TouchPointObj and moves along with the end of the stroke.
        Dot(s_PreDispPos_Screen);
        RemoveTouchMarker();
        s_TouchPointObj = Dot(s_PreDispPos_Screen);
        s_MoveFlag = PAINT;
    }

    void PushStrokes(int distance) => _strokes.ForEach(stroke => stroke.Depth += distance);

    void Paint()
    {
        if (!qzInput.IsTpDat() || s_LineSetMax)
        {
            // A lasting dot closes the end before the moving one is removed. A mere tap thus
            // counts three pieces, of which two remain.
            Dot(s_PreDispPos_Screen);
            RemoveTouchMarker();
            s_MoveFlag = PAINT_TOUCH_CHECK;
            SetButtonON();
            return;
        }

        var touch = qzInput.GetTpDat().Point;
        var place = PagePoint(touch);
        if (Vector2.DistanceSquared(place, s_PreDispPos_Screen) >= LINE_DISP_LENGTH * LINE_DISP_LENGTH) Extend(touch, place);
    }

    /// <summary>
    /// Lays one bar between the last point and the new one, centred on the middle of the two
    /// touches. The angle points backwards along the stroke, which makes no difference to a bar
    /// that is the same at both ends.
    /// </summary>
    void Extend(Vector2 touch, Vector2 place)
    {
        var middle = PagePoint((s_PreTouchData + touch) / 2);
        float angle = QZ_MATH_ATAN2_DEG(middle.Y - place.Y, middle.X - place.X);
        float reach = Vector2.Distance(place, middle);
        if (s_StartLineFlag)
        {
            // Longer segments close the outer side of a turn.
            float turn = Math.Abs(qzMath.qzMath_RoundDeg(angle) - s_PreR);
            // Takes the shorter way round: with a full turn of 360, directions of 350 and 10
            // differ by 20, not 340. That adds 20 / 90 of the extra length, about 1.3 of 6 for the
            // middle brush; from 90 degrees on the whole extra is added.
            reach += Math.Min(Math.Min(turn, qzSysDef.QZ_ROT_ONE - turn) / 90, 1) * PAINT_LINE_PLUS_LEN[s_PaintSize];
        }
        if (s_PaintSize == SIZE_BUTTON_MAX - 1) reach += 1;
        // The bar is 30 long at scale 1, so reach / 15 makes it reach that far to both sides. A
        // reach of 5 gives 0.333 + 0.02, about 10.6 units, so neighbouring bars overlap slightly.
        Piece(p_LineModelData, _strokes[^1].Segments, middle, reach / LINE_BASE_DIV + 0.02f, angle);
        s_TouchPointObj!.LocalPosition = place.WithZ(s_TouchPointObj.LocalPosition.Z);
        (s_StartLineFlag, s_PreTouchData, s_PreDispPos_Screen, s_PreR) = (true, touch, place, qzMath.qzMath_RoundDeg(angle));
        SoundManager.playSEoneShot(SE.SE_MOYACHI_CHIGIRI_UGOKASU, false, BrushVolume);
    }

    SceneObject Dot(Vector2 place) =>
        Piece(p_CircleModelData, _strokes[^1].Dots, place, PAINT_LINE_SIZE[s_PaintSize], angle: 0);

    /// <summary>
    /// The length is a scale and not a distance. The count goes to the newest stroke, so the
    /// container has to belong to that stroke.
    /// </summary>
    SceneObject Piece(SceneObject template, SceneObject container, Vector2 place, float length, float angle)
    {
        float thickness = PAINT_LINE_SIZE[s_PaintSize];
        var piece = template.Copy(container);
        (piece.LocalPosition, piece.LocalAngles, piece.LocalScale) =
            (place.WithZ(0), new(0, 0, angle), new(length, thickness, thickness));
        qzModel_Material.SetColor_AllRendersEx(piece, s_ButtonColorData[s_NowColorNo]);
        _strokes[^1].Pieces++;
        return piece;
    }

    /// <summary>The dot that follows the finger.</summary>
    void RemoveTouchMarker()
    {
        // Clearing the reference makes a second call harmless. The dot stays counted in Pieces.
        s_TouchPointObj?.Destroy();
        s_TouchPointObj = null;
    }

    /// <summary>Its segments and dots, which have a parent each, and how many were ever made.</summary>
    sealed class Stroke(SceneObject allSegments, SceneObject allDots)
    {
        public int Pieces;

        public SceneObject Segments { get; } = Ui.Group(allSegments, "TouchDispModelSave", z: LINE_BASE_Z);

        public SceneObject Dots { get; } = Ui.Group(allDots, "TouchDispModelSave_Circle", z: LINE_BASE_Z);

        /// <summary>
        /// Segments and dots move together, so reading the depth of one group is enough.
        /// </summary>
        public float Depth
        {
            get => Segments.LocalPosition.Z;
            set => Segments.LocalPosition = Dots.LocalPosition = new(0, 0, value);
        }

        public void Destroy()
        {
            Segments.Destroy();
            Dots.Destroy();
        }
    }
}
