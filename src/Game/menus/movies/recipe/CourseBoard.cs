/*
 * Shows the recipe categories as a row of buttons on a board, each with a count and, when
 * something is new, a mark. It keeps no film states: Refresh reads them from
 * Menu_MovieTheater_task_Recipe and has to be called again after they change. Touched reports a
 * touch, while Choose moves the highlight but doesn't set the screen's category.
 */
namespace Kelu.Game;

/// <summary>The categories of recipe films: a button for each, with how many of its open films have been watched.</summary>
sealed class CourseBoard
{
    /// <summary>
    /// A chosen button grows from 70 to 105 around y 20, so its top rises from 35 to 72.5, past the
    /// count at 57.
    /// </summary>
    const float BOARD_W = 840, SEL_CATE_POS_Y = 20, SEL_CATE_SCL = 1.5f, Side = 70;

    static readonly Vector3 BOARD_POS = new(0, 194, 0), BOARD_SCL = new(0.875f, 0.875f, 1), BOARD_BUTTON_POS = new(0, 0, -1);
    static readonly Vector3 SELECT_POS = new(0, 0, 0.5f), NEW_POS = new(0, -40, -2), EXP_FONT_POS = new(0, 57, -4);

    readonly task_SpriteButton[] m_button = new task_SpriteButton[Menu_MovieTheater_task_Recipe.CATE_NUM_MAX];
    readonly SceneObject?[] m_New = new SceneObject?[Menu_MovieTheater_task_Recipe.CATE_NUM_MAX];
    readonly qzFontText[] m_ExpTxt = new qzFontText[Menu_MovieTheater_task_Recipe.CATE_NUM_MAX];
    readonly SceneObject m_Select;

    public CourseBoard(SceneObject screen, int chosen)
    {
        var board = Ui.Group(screen, "cateBoard").At(BOARD_POS);
        board.LocalScale = BOARD_SCL;
        Ui.Image(board, UiSprites.Board(BOARD_W, 156)).Object.At(0, 18, 1);
        m_Select = Ui.Image(board, UiSprites.Flat(Side + 14, Side + 14, 26), name: "Select").Object;
        for (int category = 0; category < m_button.Length; category++)
        {
            // Shares the board into six for five buttons, which leaves a margin at both ends:
            // steps of 140 give x -280, -140, 0, 140 and 280.
            float x = BOARD_W / (m_button.Length + 1) * (category + 1) - BOARD_W / 2;
            var button = m_button[category] = Buttons.Tile(board, $"cate{category}", Side, Side,
                colors: Harmony.SlabOf(Menu_MovieTheater_task_Recipe.ColorOf(category)), corner: 20).Shown();
            button.Object.LocalPosition = BOARD_BUTTON_POS with { X = x };
            Ui.Picture(button.Content, FilmStills.CourseSigns[category], 46, y: -8);
            // In front of the chosen button, which reaches as high.
            var plate = Ui.Image(board, UiSprites.Flat(64, 28), name: "Count").Object.At(EXP_FONT_POS with { X = x });
            m_ExpTxt[category] = Texts.Body(plate, "", 23, width: 56);
            Refresh(category);
        }
        Choose(chosen);
    }

    /// <summary>The category that has just been touched, or −1.</summary>
    public int Touched => Array.FindIndex(m_button, static button => button.IsButtonTouch());

    public void SetTouch(bool on)
    {
        foreach (var button in m_button) button.SetButtonTouchOn(on);
    }

    public void Choose(int category)
    {
        // Puts the buttons back first, so that the one chosen before doesn't stay large; x is
        // kept.
        foreach (var button in m_button) button.Object.At(button.Object.LocalPosition with { Y = BOARD_BUTTON_POS.Y }).Scaled(1);
        var chosen = m_button[category].Object;
        chosen.At(chosen.LocalPosition with { Y = SEL_CATE_POS_Y }).Scaled(SEL_CATE_SCL, SEL_CATE_SCL, 1);
        // Hung on the button, the frame takes on its scale and place.
        m_Select.SetParent(chosen, keepWorldPose: false);
        m_Select.At(SELECT_POS);
    }

    /// <summary>Shows what has changed in a category.</summary>
    public void Refresh(int category)
    {
        // Two films ON and one NEW read as 2/3; those still SOON or NONE are in neither number.
        m_ExpTxt[category].SetText($"{Menu_MovieTheater_task_Recipe.getCateExpNum(category, all: false)}/"
            + $"{Menu_MovieTheater_task_Recipe.getCateExpNum(category, all: true)}");
        // Films open from the start don't count here; one that is NEW or SOON among the later ones
        // does.
        bool isNew = Menu_MovieTheater_task_Recipe.isCateNewDisp(category, soon: true);
        if (!isNew && m_New[category] != null) m_New[category]!.Destroy();
        if (isNew && m_New[category] == null)
            m_New[category] =
                task_NewDisp.Entry(task_NewDisp.Template, m_button[category].Object, NEW_POS, Vector3.Zero, new(0.6f, 0.6f, 1));
    }
}
