/*
 * Registers the switch and three pop-ups in the catalogue, with their prefab fields filled with
 * boards, text boxes and buttons. Each pop-up copies these prefabs while it builds itself and puts
 * them at positions fixed in its own class. A size changed here must therefore still fit the
 * positions there.
 */
namespace Kelu.Game;

/// <summary>Builds the switch and the notices that any screen may show.</summary>
sealed class NoticeTemplates : IContent
{
    /// <summary>
    /// Widths for the words of task_PopUp_FirstInfo_Base, derived from its board so that they
    /// follow a change of BoardWidth: 660 - 70 leaves 590 for the text.
    /// </summary>
    public const float TitleWidth = Boards.BandShare * BoardWidth - 40, TextWidth = BoardWidth - 70;

    const float BoardWidth = 660;

    static SceneObject CloseButton => Buttons.Template(() => Buttons.Close(diameter: 42));

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, Switch);
        UiTemplates.Register(catalogue, _ => new task_PopUp_FirstInfo_Base
        {
            // Its upper edge is where the title stands.
            p_oBoard = SceneObject.Template(() =>
            {
                var root = Ui.Group(null, "Board");
                Boards.Tinted(Ui.Group(root, "Face", y: -12), BoardWidth, 340);
                return root;
            }),
            p_oText = FontTextTemplates.Common,
            p_oClose = CloseButton,
        });
        UiTemplates.Register(catalogue, _ => new task_PopUp_Address
        {
            m_prefabBoard = UiTemplates.Picture(UiSprites.Board(640, 430)),
            m_prefabText = FontTextTemplates.Boxed(600, 104),
            m_prefabClose = CloseButton,
        });
        UiTemplates.Register(catalogue, _ => new task_PopUp_ThanksCoin
        {
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_prefabTitleBoard = SceneObject.Template(static () =>
            {
                var plate = Ui.Group(null, "Plate");
                Ui.Image(plate, UiSprites.Well(600, 52, Color.White));
                // The plate is 600 wide and centred, so its left edge is at -300 and the coin's
                // centre stands 38 inside it.
                Ui.Image(plate, Symbols.Coin(44), -262);
                return plate;
            }),
            m_prefabFont = FontTextTemplates.Boxed(460, size: 30),
        });
    }

    static task_SwitchButton Switch(SceneObject root)
    {
        // The corner is half the height, 35 of 70, which makes the ends round; the knob's 30 of 60
        // follows the same rule. The slide is 208 wide and the knob 108, which leaves 50 on either
        // side of a centred knob.
        var button = Buttons.Tile(root, "Switch", 222, 70, colors: Slabs.White, corner: 35).Shown();
        var slide = Ui.Group(button.Content, "Base");
        Ui.Image(slide, UiSprites.Flat(208, 56), name: "Picture");
        var knob = Ui.Group(button.Content, "Knob");
        var top = Ui.Group(knob, "Top");
        Ui.Image(top, UiSprites.Card(108, 60, Slabs.White, corner: 30), name: "Picture");
        return new()
        {
            m_objBase = slide,
            m_objBtn = knob,
            m_objBtnTop = top,
            m_sprtBtn = button,
            m_Font = FontTextTemplates.Boxed(88, 50, size: 26),
            m_prefPopUpBd = UiTemplates.Picture(UiSprites.Card(500, 190, Slabs.White, corner: 80)),
        };
    }
}
