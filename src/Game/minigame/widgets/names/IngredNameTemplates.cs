/*
 * Builds the ingredient board as a template: the painted plate carries the caption text, and
 * MG_IngredName is added with 260 units of caption room, 40 less than the pill is wide.
 */
namespace Kelu.Game;

/// <summary>The board of <see cref="MG_IngredName"/>: dark, so that its yellow letters stand out in the pastel kitchen.</summary>
public sealed class IngredNameTemplates : IContent
{
    const string Path = _heslip_Folder.COMMON + nameof(MG_IngredName);
    const float Width = 300, Height = 56;

    public static SceneObject Board => Widget.Load(Path);

    static Sprite Plate => Painter.Sprite("NamePlate", Width + 70, Height + 70, p =>
    {
        // The sprite is 70 larger than the pill in both directions, so the rim grown by 6 fits.
        var face = Figure.Pill(Width, Height);
        p.Slab(face.Grown(6), Slabs.White, lip: 5).Fill(face, (Slabs.Violet.Lip, Slabs.Violet.Lip.Darker(0.35f)))
            .Sunk(face, depth: 2);
    });

    public void Register(Catalogue catalogue) => catalogue.Template(Path, () =>
    {
        var board = Ui.Image(null, Plate, name: nameof(MG_IngredName)).Object;
        return board.Add(new MG_IngredName { p_FontData = FontTextTemplates.Build(board), CaptionWidth = Width - 40 }).Object;
    });
}
