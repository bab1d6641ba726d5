/*
 * Registers the template of task_InfoStickers, with the board, text and button it copies and the
 * sprites it places when the notice is shown. The main group is hidden here, and the task
 * activates it once it is filled.
 */
namespace Kelu.Game;

/// <summary>Builds the notice about stickers: Kelu sends herself in a message.</summary>
sealed class StickerTemplate : IContent
{
    const float Width = 540, Height = 410;

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, root => new task_InfoStickers
    {
        m_objMain = Ui.Group(root, "Main").Hidden(),
        m_prefabBoard = SceneObject.Template(Board),
        m_prefabFontText = FontTextTemplates.Boxed(700, 60, size: 44),
        m_prefabButton =
            Buttons.Template(() => Buttons.Pill(null, "OK", "", width: 270, height: 76, colors: Slabs.Good)),
        m_sprite_Title = Title,
        m_sprite_KOKUCHI = KeluFace.Now(126),
        m_sprite_MGIcon = Pictures.Shadowed("love_letter", 62),
    });

    static Sprite Title => Painter.Sprite("StickerTitle", 260, 56, p => p
        .Picture("red_heart", 30, -66).Picture("shortcake", 42, -24).Picture("strawberry", 42, 24).Picture("red_heart", 30, 66));

    static SceneObject Board()
    {
        var board = Ui.Group(null, "Board");
        // Painted at the size at which it will be seen.
        var face = Ui.Group(board, "Face");
        // Cancels the scale that task_InfoStickers gives the board, 0.8 by 0.75: the width of 540
        // grows to 675 and shrinks back to 540. Change both places together, or the face is
        // distorted.
        face.LocalScale = new(1 / 0.8f, 1 / 0.75f, 1);
        Boards.Tinted(face, Width, Height);
        Ui.Image(face, UiSprites.Bubble(340, 150, tip: new(-150, -90)), y: -33);
        Ui.Picture(face, "red_heart", 40, 112, -10);
        Ui.Picture(face, "cupcake", 52, -112, -34);
        return board;
    }
}
