/*
 * Builds the letter once as a template with three empty lines. task_RentalInfomation copies it for
 * each message, fills the lines and moves the copy in and out.
 */
namespace Kelu.Game;

/// <summary>Builds the template of <see cref="task_RentalInfomation"/>.</summary>
sealed class RentalLetterTemplate : IContent
{
    public const string Path = _Quesar_Folder.COMMON + nameof(task_RentalInfomation);

    const float Width = 440, Height = 100;

    public void Register(Catalogue catalogue) => catalogue.Template(Path, Build);

    static SceneObject Build()
    {
        var root = Ui.Group(null, nameof(task_RentalInfomation));
        root.Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST;
        // As high as the screen allows, and so clear of what can be pressed.
        var letter = FacingCamera.Group(root, "Letter").At(0, 34, 0);
        Ui.Image(letter, UiSprites.Card(Width, Height, Slabs.White, corner: 34));
        Ui.Picture(letter, "love_letter", 78, -Width / 2 + 46, 4, 8);
        return root.Add(new task_RentalInfomation
        {
            m_compFrom = Line(letter, 22, 28),
            m_compPack = Line(letter, 22, 1),
            m_compInfo = Line(letter, 18, -25),
        }).Object;
    }

    /// <summary>
    /// The lines are 324 wide around 40, so they reach from -122 to 202. That clears the picture,
    /// which ends near -135, and the card's edge at 220.
    /// </summary>
    static qzFontText Line(SceneObject letter, float size, float y) => Texts.Body(letter, "", size, 40, y, Width - 116);
}
