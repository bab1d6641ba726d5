/*
 * Registers the debug menu's scene and its button template, and dresses buttons from table rows.
 * Build lays out the page and hands keluDBMenu the template, the anchor and the pitch of the grid;
 * keluDBMenu then copies the template for the rows of a page and passes the copies to Label.
 * BuildButton and Label must agree on the button's tree: two faces in the order of ButtonState, a
 * title, and under the title a text called "Scene".
 */
using static Kelu.Game.eDEBUG_MENU_CHANGE;

namespace Kelu.Game;

/// <summary>Builds the debug menu. Its buttons fit three to a row, which is as many columns as the longest page needs.</summary>
sealed class DebugMenuScene : IContent
{
    /// <summary>
    /// keluDBMenu passes FaceName to its check for things that lie over the buttons, so the faces
    /// have to carry this name.
    /// </summary>
    public const string FaceName = "Quad", ButtonPath = _Fenk_Folder.COMMON + "DebugMenu/keluDBMenu_Button";

    /// <summary>
    /// The pitches leave 14 units between columns (274 - 260) and 15 between rows (75 - 60). With
    /// seven buttons to a column, the lowest lies at 192 - 6 * 75 = -258.
    /// </summary>
    const float ButtonWidth = 260, ButtonHeight = 60, Corner = 18, ColumnPitch = 274, RowPitch = 75, TopRow = 192;

    /// <summary>
    /// Taken by place modulo five, so places 1 and 6 are both green.
    /// </summary>
    static readonly Color[] DeveloperColors = [new(1, 0, 0), new(0, 1, 0), new(0, 0, 1), new(1, 0.92f, 0.016f), new(1, 0, 1)];

    /// <summary>Gives a button the title and the look of its row.</summary>
    /// <param name="place">The row's place, where places are told apart by colour.</param>
    public static void Label(SceneObject button, DEBUG_MENU_TBL row, int? place)
    {
        var colors = row.m_eMenu switch
        {
            MENU => Slabs.Secondary,
            SCENE => Slabs.Cream,
            _ => Slabs.Disabled,
        };
        var sender = button.Get<keluButton>()!;
        sender.m_bTouch_Start = row.m_eMenu != NONE;
        // A face's index is cast to ButtonState, so the order of the array decides which look it
        // gets. An empty title draws a well, while a NONE row with a title gets the Disabled
        // colours.
        foreach (var (i, face) in sender.m_objSprite_BD_Arrary.Index())
            face.Get<SpriteRenderer>()!.Sprite = row.m_strTitle == ""
                ? UiSprites.Well(ButtonWidth, ButtonHeight, Palette.TileTop)
                : UiSprites.Button(ButtonWidth, ButtonHeight, colors, (ButtonState)i, Corner);

        var title = sender.m_compText;
        title.SetText(row.m_strTitle);
        if (place is { } number) title.SetColors(DeveloperColors[number % DeveloperColors.Length], Color.White);
        else title.SetColor(Palette.TextViolet);
        title.Object.Child("Scene")!.Get<TextRenderer>()!.Text = row.m_strScene;
    }

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(keluDBMenu.SceneName, Build);
        // Build looks the template up by this path, so it must be registered before the scene is
        // built.
        catalogue.Template(ButtonPath, BuildButton);
    }

    static void Build()
    {
        var page = Ui.Group(null, "DebugMenu");
        Ui.Backdrop(page, BackdropPattern.Dots, Palette.TileTop);
        Ui.Label(page, "Debug menu", TextStyles.Heading, x: -410, y: 272, width: 260, anchor: TextAnchor.MiddleLeft);
        Ui.Label(page, "Variant", TextStyles.Heading, x: -24, y: 272, anchor: TextAnchor.MiddleRight);
        qzDebug_MGPara.Entry(page.AddChild("Variant", new(76, 272, 0)), qzDebug_MGPara.Template);
        // The anchor lies one pitch left of the middle, which puts the columns at -274, 0 and 274.
        // Row 8 is column 1, place 1, and so lands at x 0, y 192 - 75 = 117.
        page.Add(new keluDBMenu
        {
            s_obj_Button_Res = Resources.Template(ButtonPath)!,
            s_obj_Anchor = page.AddChild("Buttons", new(-ColumnPitch, TopRow, 0)),
            m_compButtonChallenge = Buttons.Pill(page, "PlayMode", null, 312, 272, 200, 50, Slabs.Violet).Ready(),
            BUTTON_SCALE_X = 1,
            BUTTON_SCALE_Y = 1,
            BUTTON_TOP_X = 0,
            BUTTON_TOP_Y = 0,
            BUTTON_TOP_W = ColumnPitch,
            BUTTON_TOP_H = RowPitch,
        });
    }

    static SceneObject BuildButton()
    {
        var button = Ui.Group(null, "keluDBMenu_Button");
        SceneObject[] faces = [Face(), Face()];
        var title = Texts.Body(button, "", 24, y: 3, width: ButtonWidth - 30);
        Ui.Label(title.Object, "", TextStyles.Body with { Size = 15 }, y: -22, width: ButtonWidth - 30).Object.Name = "Scene";
        return button.Add(new keluButton
        {
            m_objSprite_BD_Arrary = faces,
            m_compText = title,
            m_eCamera = eMODEL_CAMERA_DEF.e2D_COM,
            m_bNoneClose = true,
        }).Object;

        SceneObject Face()
        {
            var face = Ui.Image(button, UiSprites.Button(ButtonWidth, ButtonHeight, Slabs.Cream, corner: Corner), name: FaceName)
                .Object;
            return face.Add(new FlatBoxCollider { Size = new(ButtonWidth, ButtonHeight) }).Object;
        }
    }
}
