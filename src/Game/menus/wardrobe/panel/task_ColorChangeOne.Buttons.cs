/*
 * Lays out the colour panel and keeps its marks, preview and touch states up to date. Build runs
 * once, after the item and its present colour are set, and adds the buttons in colour order, so
 * that a position in _colors is the colour's number; touches, marks and refusals rely on this.
 * Where the buttons are mere chips a preview is built too: a picture inside the panel for the
 * kitchen, otherwise a model on a separate stand, which MovePreview has to move along and Release
 * has to destroy.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

// What the panel is made of: its board, a button for each colour, and the item itself where the buttons don't show it.
public sealed partial class task_ColorChangeOne
{
    internal const float BoardWidth = 416, BoardHeight = 456, BoardY = -16;

    /// <summary>
    /// A full swing to and fro takes ROT_CNT counts of qzCOUNT_UP.
    /// </summary>
    const int COLOR_BUTTON_NUM_MAX = 16, ROT_CNT = 600;
    const float P_Y_OK_BUTTON = -255, PreviewHeight = 104;

    const float PictureSize = 176;

    /// <summary>The bounds of a tilted model are larger than itself.</summary>
    static readonly Vector2 ModelRoom = new(270, 194);
    /// <summary>
    /// The furthest angles in degrees, which MovePreview multiplies by a sine between -1 and 1.
    /// </summary>
    static readonly Vector3 SwingOfModel = new(0, 32, 0), SwingOfPicture = new(0, 0, 5);
    static readonly SlabColors BoardColors = new(Palette.Rgb(0xE4F3FF), Palette.Rgb(0xC6E2FC), Palette.Rgb(0x7FA6D6));

    readonly List<ColorButton> _colors = [];
    SceneObject? s_ToolObj, s_MarkObj, s_NewObj;
    /// <summary>
    /// Both stay null for a kitchen picture and where the buttons show the item; _model being null
    /// is how a picture is told from a model.
    /// </summary>
    SceneObject? _stand, _model;
    float s_RotCnt;

    internal static Sprite Board => UiSprites.Board(BoardWidth, BoardHeight, BoardColors);

    int ColorCount => Math.Min(p_ColorNumMax, COLOR_BUTTON_NUM_MAX);

    bool ShowsItem => Layout != ColorButtons.Chips;

    void Build(bool isNew)
    {
        // Taking off the panel's own height keeps the board at BoardY within the parent: a panel
        // at 20 gives the board -36, and 20 - 36 is -16.
        Ui.Image(Object, Board, y: BoardY - Object.LocalPosition.Y);
        for (int color = 0; color < ColorCount; color++) _colors.Add(BuildButton(color));
        if (isNew) MarkNewest();
        _select = Buttons.Pill(Object, "Select", eKELU_TEXT.BTN_SELECT, y: P_Y_OK_BUTTON, width: 210, height: 58).Shown();
        // The step is still IN_ANIM here, so the button can't be touched until GrowIn has ended.
        ShowSelectButton();
        // Without a choice the colour is -1, which PlaceMark can't use as an index. A first button
        // that stands for no item gets no mark at the start.
        if (s_ToolColNo != NothingChosen && !(p_StartButtonStopFlag && s_ToolColNo == 0)) PlaceMark();
        if (!ShowsItem) BuildPreview();
    }

    ColorButton BuildButton(int color)
    {
        var place = ColorLayouts.PlaceOf(Layout, color, ColorCount);
        var size = ColorLayouts.SizeOf(Layout, ColorCount);
        // If the first season colour is 3, colour 5 is season 2, while colours 0 to 2 come out
        // negative and count as having no season.
        int season = p_EventKindStartNo < 0 ? -1 : color - p_EventKindStartNo;
        bool isOpen = IsSelectable(color);
        var kind = isOpen ? OPEN_ICON_KIND.NONE : OpenKindOf(color, season);
        bool isKnown = isOpen || kind == OPEN_ICON_KIND.ITEM_STORE;
        var button = s_CategoryNo is TOOL or TOOL_KEY
            ? ColorButton.Chip(Object, color, place, size, ToolPaints.ColorOf(Utensil, color))
            : ColorButton.Pictured(Object, color, place, size, PictureOf(color, season, isKnown, size),
                sways: ShowsItem && !(p_StartButtonStopFlag && color == 0));
        return isOpen ? new(button) : ColorButton.Locked(button, kind, season);
    }

    /// <summary>What the player doesn't have stays a surprise, unless it can be bought.</summary>
    Sprite? PictureOf(int color, int season, bool isKnown, Vector2 size) => isKnown
        ? WardrobePictures.Of(s_CategoryNo, s_SubTypeNo, color, ColorButton.PictureSize(size))
        : OpenKindOf(color, season) == OPEN_ICON_KIND.EVENT ? WardrobeMarks.Season(season, ColorButton.PictureSize(size)) : null;

    /// <summary>The T-shirt, which follows the seasons, comes by itself.</summary>
    OPEN_ICON_KIND OpenKindOf(int color, int season) => season >= 0
        ? season < WardrobeMarks.Seasons ? OPEN_ICON_KIND.EVENT : OPEN_ICON_KIND.NONE
        : OPEN_ICON_KIND.PRESENT + (int)Object.Get<MENU_SelectToolColor_ColorButtonData>()!.GetOpenKind(color);

    /// <summary>The newest of the colours that open in turn is the last one before a locked one.</summary>
    void MarkNewest()
    {
        // With colours 0 to 3 open and 4 locked this gives 3. The search ends at the first such
        // gap, and -1 means that there is none.
        int newest = Enumerable.Range(0, ColorCount).FirstOrDefault(color =>
            IsSelectable(color) && !MENU_SelectToolColor_Common.CheckColorOpen(s_CategoryNo, s_SubTypeNo, color + 1), -1);
        if (newest >= 0)
            s_NewObj = Ui.Image(_colors[newest].Button.Content, keluFunc_Menu.NewMark(40), 26, 26, name: "New").Object;
    }

    void ForgetNews()
    {
        // The record of the news is cleared only along with a mark, so later touches do nothing
        // here.
        if (s_NewObj == null) return;
        s_NewObj.Destroy();
        s_NewObj = null;
        _MenuSystem.CLR_OPEN_SECRET_CATEGORY();
    }

    /// <summary>There is nothing to select until a colour was touched, and nothing at all where none is open.</summary>
    void ShowSelectButton()
    {
        _select.Object.Active = Enumerable.Range(0, ColorCount).Any(IsSelectable);
        _select.SetButtonTouchOn_Col(s_ToolColNo != NothingChosen && s_MoveFlag == MOVE_COLOR_CHANGE.COMMAND && !_isStopped);
    }

    /// <summary>
    /// Needs a chosen colour that has a button. The old mark goes first, so that one at most is
    /// shown.
    /// </summary>
    void PlaceMark()
    {
        if (s_MarkObj != null) s_MarkObj.Destroy();
        var button = _colors[s_ToolColNo].Button;
        var size = button.m_objSprite.Get<ButtonLook>()!.Size;
        var (x, y) = ShowsItem ? (size.X / 2 - 18, 18 - size.Y / 2) : (0, 0);
        s_MarkObj = Ui.Image(button.Content, Symbols.Sticker(Symbol.Check, 34), x, y, name: "Chosen").Object.Popping();
    }

    void SetTouch(bool on)
    {
        foreach (var color in _colors) color.Button.SetButtonTouchOn(on);
        _return.SetButtonTouchOn(on);
        // The select button has conditions of its own for being touchable, but is switched off
        // without any.
        if (on) ShowSelectButton();
        else _select.SetButtonTouchOn(false);
    }

    void BuildPreview()
    {
        if (s_CategoryNo == KITCHEN)
        {
            s_ToolObj = Ui.Group(Object, "ToolParent", y: PreviewHeight);
            ShowOnModel();
            return;
        }

        _stand = ModelStand.BeforeCamera(Object.Parent!);
        s_ToolObj = _stand.AddChild("ToolParent");
        _model = WardrobePictures.TemplateOf(Utensil).Copy();
        _model.Get<tool_blender_00>()?.SetJointDefIn();
        ModelStand.Hold(s_ToolObj, _model, ModelRoom, WardrobePictures.AnglesOf(Utensil));
        ShowOnModel();
    }

    /// <summary>Turns the item to and fro. A model stands before its own camera and follows the panel.</summary>
    void MovePreview()
    {
        if (s_ToolObj == null) return;
        // Outside COMMAND the count stands still and the item holds its angle. At 150 of 600
        // counts the sine is 1, which turns a model by its full 32 degrees.
        if (s_MoveFlag == MOVE_COLOR_CHANGE.COMMAND) s_RotCnt = (s_RotCnt + qzSysDef.qzCOUNT_UP()) % ROT_CNT;
        s_ToolObj.LocalAngles = (_model != null ? SwingOfModel : SwingOfPicture) * Maths.Sin(360 * s_RotCnt / ROT_CNT);
        if (_model == null) return;
        // The stand is no child of the panel, so place and scale are copied from it; at half scale
        // the preview is 52 above the panel instead of 104.
        s_ToolObj.LocalPosition = Object.Position.WithZ(0) + new Vector3(0, PreviewHeight * Object.LocalScale.Y, 0);
        s_ToolObj.LocalScale = new(Object.LocalScale.X);
    }

    void ShowOnModel()
    {
        if (s_ToolObj == null) return;
        if (_model != null)
        {
            Tool_Common.ChangeTexture(_model, s_ToolColNo);
            return;
        }
        // A picture can't be recoloured like a model's texture, so it is replaced.
        s_ToolObj.Child("Picture")?.Destroy();
        Ui.Image(s_ToolObj, WardrobePictures.Of(KITCHEN, s_SubTypeNo, s_ToolColNo, PictureSize), name: "Picture");
    }
}
