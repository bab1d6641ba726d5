/*
 * Registers two UI templates with the catalogue: the general board, hung under a camera-facing
 * "Main" group, and a simpler one under a plain "Main" child. General and Simple create their own
 * board component and pass it to Furnish, which fills the fields both kinds share. Bodies and
 * buttons are not finished objects here but templates wrapped round a build function.
 */
using static Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>
/// Builds the templates of the two dialog boards. Their buttons are "OK", "NG", "Button_Close", "Next" and "Field".
/// </summary>
sealed class DialogTemplates : IContent
{
    const float FieldWidth = 320;

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, General);
        UiTemplates.Register(catalogue, Simple);
    }

    /// <summary>
    /// Slot 0 of the board list is null and the bodies follow as TITLE, NO_TITLE, SMALL. Code that
    /// picks a body by index depends on this order.
    /// </summary>
    static task_keluDialog_2DCom General(SceneObject root) => Furnish(FacingCamera.Group(root, "Main"), new task_keluDialog_2DCom
    {
        m_prefab_Board_List = [null, Body(eBOARD_TYPE.TITLE), Body(eBOARD_TYPE.NO_TITLE), Body(eBOARD_TYPE.SMALL)],
        m_objSpButtonClose = Button(() => Buttons.Close(diameter: 42)),
        m_objSpButtonNext = Button(() => Buttons.Round(null, Symbol.Next, diameter: 52)),
        m_objSpButtonInputText = Button(() => Buttons.Of(null, "Field",
            UiSprites.Well(FieldWidth, 42, Color.White, corner: 12)).Staying()),
        m_prefabMobileInputText = qzMobileInputText.Template(FieldWidth - 24),
        m_prefabFontTextZero = FontTextTemplates.Boxed(FieldWidth - 24),
        m_prefabDispTapTheScreen = task_DispTapTheScreen.Template,
        m_objFrame = UiTemplates.Picture(Lights),
        m_spLetsGoIcon = Pictures.Shadowed("backhand_index_pointing_up", 64),
    });

    static task_keluDialog Simple(SceneObject root)
    {
        root.Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST;
        return Furnish(root.AddChild("Main"), new task_keluDialog { m_prefab_Board = Body(eBOARD_TYPE.TITLE) });
    }

    static T Furnish<T>(SceneObject main, T board) where T : DialogBoard
    {
        board.m_objMain = main;
        board.m_compFontText_Message_Title = FontTextTemplates.Build(main, size: 30, name: "Title");
        board.m_compFontText_Message = FontTextTemplates.Build(main, size: 30, name: "Message");
        // Both texts start inactive and stay so until something activates them.
        board.m_compFontText_Message_Title.Object.Active = board.m_compFontText_Message.Object.Active = false;
        board.m_prefabFontText = FontTextTemplates.Boxed(0, size: 30);
        board.m_objSpButtonGreen = Button(() => Buttons.Pill(null, "OK", "", width: 236, height: 68, colors: Slabs.Good));
        board.m_objSpButtonRed = Button(() => Buttons.Pill(null, "NG", "", width: 236, height: 68, colors: Slabs.Over));
        return board;
    }

    static SceneObject Body(eBOARD_TYPE kind) =>
        SceneObject.Template(() => Ui.Group(null, "Body").Add(new DialogBody { Kind = kind }).Object);

    /// <summary>
    /// Sets the flags inside the build function, so whatever it builds carries them and the callers
    /// need not set them.
    /// </summary>
    static SceneObject Button(Func<task_SpriteButton> build) => Buttons.Template(() =>
    {
        var button = build();
        button.m_bDef_Open = button.m_bTouchEndAnim = true;
        return button;
    });

    /// <summary>A festive frame: a golden rim set with small lamps.</summary>
    static Sprite Lights => Painter.Sprite("Lights", DialogBody.FullSize.X + 24, DialogBody.FullSize.Y + 24, p =>
    {
        const float LampStep = 49;
        // The picture is 24 larger than the board, 12 a side, and half stops 5 short of the
        // board's edge, so the rim runs 17 inside the picture.
        var half = DialogBody.FullSize / 2 - new Vector2(5);
        p.Outline(Figure.Box(2 * half.X, 2 * half.Y, 30), Slabs.Gold.Face, 16);
        foreach (int side in (int[])[-1, 1])
        {
            // The step is fixed: this gives 13 lamps from -294 to 294 along top and bottom, the
            // next loop 7 from -147 to 147 up the sides. Another board size needs other counts.
            for (int i = -6; i <= 6; i++) p.Fill(Figure.Circle(4.5f).At(i * LampStep, side * half.Y), Color.White);
            for (int i = -3; i <= 3; i++) p.Fill(Figure.Circle(4.5f).At(side * half.X, i * LampStep), Color.White);
        }
    });
}
