/*
 * Sets up the decoration screen and switches it between sticker mode and paint mode. OnCreated
 * builds the boards, then a group of buttons per mode on each side board, then the buttons, and
 * ends in sticker mode. ShowStickerMode and ShowPaintMode switch those groups on and off, move the
 * boards and pass the sign and marker on to ShowMode. Place, BoardButton, ButtonIcon and Marker
 * make the pieces that both modes use.
 */
using static Kelu.Game.DIARY_CUSTOM_BOARD_SIZE;

namespace Kelu.Game;

// The boards, what both modes have on them, and changing between the modes. A smaller z lies nearer to the player.
public sealed partial class task_DiaryCustom
{
    /// <summary>
    /// Boards at 50 lie in front of strokes, which start at 100 and are pushed back from there, and
    /// those in front of stickers, which start at 500. With 200 stickers the deepest is at 700,
    /// still in front of the words at 900.
    /// </summary>
    const int WordsZ = 900, SEAL_BASE_Z = 501, SEAL_MOVE_Z = 500, LINE_BASE_Z = 100, BOARD_Z = 50;

    const int LINE_BUTTON_SET_NUM = 5, X_LINE_BUTTON_SET_NUM = 2;
    const float DIV_BUTTON_SET = 60, DIV_SEAL_KIND_BUTTON_SET = 100;
    const float OUT_BOARD_BUTTON_SIZE = 1.2f, SELECT_BUTTON_SIZE = 0.55f, SELECT_PLAY_ICON_SIZE = 0.55f;
    const float ICON_YURERU_SPEED = 40, ICON_YURERU_ANGLE_START = 10, ICON_YURERU_ANGLE_END = -30;

    static readonly Vector3 RIGHT_BUTTON_POS_BASE = new(-40, 120, -1), LEFT_BUTTON_POS_BASE = new(40, 120, -1),
        BOTTOM_BUTTON_POS_BASE = new(0, 40, -1), PAINT_SELECT_BUTTON_POS = new(124, 60, -1),
        SEAL_SELECT_BUTTON_POS = new(124, 124, -1), KIND_DISP_POS = new(-124, 120, -1), ON_BUTTON_POS = new(0, 0, -1),
        SELECT_COLOR_ICON_POS = new(0, 0, -3), SELECT_PLAY_ICON_POS = new(0, 0, -3);

    /// <summary>A sprite, of which stickers, signs and marks are copies. Strokes may begin on what has its name.</summary>
    public SceneObject p_SealBaseObjData = null!;

    /// <summary>A plain button, and a picture to put on one.</summary>
    public SceneObject p_ButtonBoardData = null!, p_ButtonOnData = null!;

    public Sprite p_SealSelectSprite = null!, p_PaintPalleteSprite = null!, p_SelectIconData = null!;

    SceneObject _words = null!, s_SealSelectButton = null!, s_PaintSelectButton = null!, s_PlaySelectButtonIcon = null!,
        s_KindDispObj = null!;
    SceneObject s_PaintColorOyaObj = null!, s_PaintSizeOyaObj = null!, s_SealCategoryButtonOyaObj = null!,
        s_SealCustomOyaObj = null!;

    /// <summary>
    /// The order matters: groups hang on the boards, buttons hang in the groups, and
    /// ShowStickerMode moves and marks what was built before it.
    /// </summary>
    protected override void OnCreated()
    {
        s_2DComCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        s_BoardTask =
        [
            task_DiaryCustomBoard.SetInit(p_BoardData[0], p_LeftBaseObj, BOARD_Z, true),
            task_DiaryCustomBoard.SetInit(p_BoardData[1], p_RightBaseObj, BOARD_Z, true),
            task_DiaryCustomBoard.SetInit(p_BoardData[2], p_MenuParentBaseObj, BOARD_Z, false),
        ];
        // Nobody should paint for an hour and only then find out.
        var top = Ui.Group(Object, "Top", y: 226, z: WordsZ);
        _words = Texts.Body(top, keluMgNameText.Shared("PageNotKept"), 22, width: 460).Object;
        AfterTitleTag.Show(top);
        s_PaintColorOyaObj = Ui.Group(RightBoard.Object, "PaintColorButton");
        s_PaintSizeOyaObj = Ui.Group(LeftBoard.Object, "PaintColorButton");
        s_SealCategoryButtonOyaObj = Ui.Group(RightBoard.Object, "SealCategoryButton");
        s_SealCustomOyaObj = Ui.Group(LeftBoard.Object, "SealCustomButton");
        // The mode buttons hang on the board itself and not in a group, so ShowGroups leaves them
        // visible in both modes.
        s_SealSelectButton = ModeButton("_Stickers", p_SealSelectSprite, SEAL_SELECT_BUTTON_POS);
        s_PaintSelectButton = ModeButton("_Paint", p_PaintPalleteSprite, PAINT_SELECT_BUTTON_POS);
        s_KindDispObj = Place(p_SealBaseObjData, RightBoard.Object, KIND_DISP_POS, OUT_BOARD_BUTTON_SIZE);
        task_ModelEffect_Yureru.Change_Yureru(s_KindDispObj, eMODELEFFECT_MODE_DEF.ROT_Z, ICON_YURERU_SPEED,
            ICON_YURERU_ANGLE_START, ICON_YURERU_ANGLE_END, true, true);
        s_PlaySelectButtonIcon = Marker();
        BuildPaintButtons();
        BuildStickerButtons();
        ShowStickerMode();
        // Comes last, so the side boards start hidden although ShowStickerMode has just arranged
        // them.
        LeftBoard.Object.Active = RightBoard.Object.Active = false;
    }

    static SceneObject Place(SceneObject template, SceneObject parent, Vector3 place, float scale)
    {
        var copy = template.Copy(parent);
        (copy.LocalPosition, copy.LocalScale) = (place, new(scale, scale, 1));
        return copy;
    }

    /// <summary>
    /// Fills rows of two from the top left. Number 5 is column 1, row 2, and so lies at (-40 + 60,
    /// 120 - 120) = (20, 0).
    /// </summary>
    static Vector3 OnRightBoard(int number) => RIGHT_BUTTON_POS_BASE + new Vector3(
        DIV_BUTTON_SET * (number % X_LINE_BUTTON_SET_NUM), -DIV_BUTTON_SET * (number / X_LINE_BUTTON_SET_NUM), 0);

    /// <summary>
    /// Fills columns of five downwards, with the next column to the left. Number 4 lies at (40,
    /// -120), number 5 at (-20, 120).
    /// </summary>
    static Vector3 OnLeftBoard(int number) => LEFT_BUTTON_POS_BASE + new Vector3(
        -DIV_BUTTON_SET * (number / LINE_BUTTON_SET_NUM), -DIV_BUTTON_SET * (number % LINE_BUTTON_SET_NUM), 0);

    static void SetSprite(SceneObject piece, Sprite? sprite) => piece.Get<SpriteRenderer>()!.Sprite = sprite;

    /// <summary>The answer to a touch of a button that has no look for it.</summary>
    static void Spring(SceneObject button)
    {
        // The resting scale is stored at the first touch and reused. Reading the present scale
        // instead would make a button shrink further with every touch during the animation. A
        // button of 0.55 drops to 0.451 and swings back to 0.55.
        const string Name = "Spring";
        if (button.Get<Sprung>() is not { } rest) rest = button.Add(new Sprung { Scale = button.LocalScale });
        Tween.Stop(button, Name);
        button.LocalScale = rest.Scale * new Vector3(0.82f, 0.82f, 1);
        Tween.ScaleTo(button, new(rest.Scale.X, rest.Scale.Y, 1), 0.22f, Ease.OutBack).Named(Name);
    }

    /// <summary>
    /// As a child of the button the marker moves, scales and hides with it. The local values are
    /// set after the change of parent, because they count from the new one.
    /// </summary>
    static void MoveMarker(SceneObject marker, SceneObject button, Vector3 place, float scale = 1)
    {
        marker.SetParent(button);
        (marker.LocalPosition, marker.LocalRotation, marker.LocalScale) = (place, Quaternion.Identity, new(scale, scale, 1));
    }

    /// <summary>
    /// The suffix makes the name differ from the template's, which MayBeginStroke passes to its
    /// touch checks, so a stroke does not begin on a mode button.
    /// </summary>
    SceneObject ModeButton(string name, Sprite picture, Vector3 place)
    {
        var button = Place(p_SealBaseObjData, LeftBoard.Object, place, OUT_BOARD_BUTTON_SIZE);
        button.Name += name;
        SetSprite(button, picture);
        button.Add<FlatCircleCollider>();
        return button;
    }

    SceneObject Marker()
    {
        var marker = p_SealBaseObjData.Copy(Object);
        SetSprite(marker, p_SelectIconData);
        return marker;
    }

    SceneObject BoardButton(SceneObject group, string name, Vector3 place, float scale = SELECT_BUTTON_SIZE)
    {
        var button = Place(p_ButtonBoardData, group, place, scale);
        button.Name = name;
        return button;
    }

    SceneObject ButtonIcon(SceneObject button, Sprite? picture, float scale)
    {
        var icon = Place(p_ButtonOnData, button, ON_BUTTON_POS, scale);
        SetSprite(icon, picture);
        return icon;
    }

    /// <summary>
    /// Outside the event seasons the right board is small, in spring large, in other event seasons
    /// medium. Its button height is asked for after the size has been changed.
    /// </summary>
    void ShowStickerMode()
    {
        ShowGroups(paint: false);
        SetButtonON();
        BottomBoard.SetInAnim();
        LeftBoard.SetInAnim();
        RightBoard.SetInAnim();
        RightBoard.ChangeBoardDisp(!_MenuSystem.CHK_EVENT_SEASON() ? S : _MenuSystem.CHK_EVENT_SEASON_SPRING() ? L : M);
        ShowMode(p_SealSelectSprite, s_SealSelectButton, RightBoard.GetButtonBaseY());
    }

    /// <summary>
    /// Deselecting comes first, so no sticker keeps its frame and tint while its tools are hidden.
    /// The bottom board leaves because it holds nothing but stickers to choose from, and the ten
    /// colours need no larger right board.
    /// </summary>
    void ShowPaintMode()
    {
        Deselect();
        ShowGroups(paint: true);
        SetButtonON();
        BottomBoard.SetAllOutAnim();
        LeftBoard.SetInAnim();
        RightBoard.SetInAnim();
        RightBoard.ChangeBoardDisp(S);
        ShowMode(p_PaintPalleteSprite, s_PaintSelectButton, 0);
    }

    void ShowGroups(bool paint)
    {
        s_PaintColorOyaObj.Active = s_PaintSizeOyaObj.Active = paint;
        s_SealCategoryButtonOyaObj.Active = s_SealCustomOyaObj.Active = !paint;
    }

    /// <summary>
    /// Both heights are set from fixed bases and not added to the present ones, so repeated changes
    /// of mode do not add up.
    /// </summary>
    void ShowMode(Sprite sign, SceneObject button, float raised)
    {
        s_SealCategoryButtonOyaObj.LocalPosition = new(0, raised, 0);
        SetSprite(s_KindDispObj, sign);
        s_KindDispObj.LocalPosition = KIND_DISP_POS + new Vector3(0, raised, 0);
        MoveMarker(s_PlaySelectButtonIcon, button, SELECT_PLAY_ICON_POS, SELECT_PLAY_ICON_SIZE);
    }

    /// <summary>Remembers how large a button is at rest.</summary>
    sealed class Sprung : Component
    {
        public Vector3 Scale;
    }
}
