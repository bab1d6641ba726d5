/*
 * Draws film-strip frames and fits them with pictures for the two movie lists. Both lists receive
 * a template made from BuildFrame, whose white strip and plates are tinted later. Frame copies a
 * template and colours its parts by name, and WithPicture then adds the sprite that it is given
 * and sets the size and place of the whole.
 */
namespace Kelu.Game;

/// <summary>The framed pictures that stand for movies, and the templates of the two lists that carry them.</summary>
public static class MovieThumbnails
{
    internal static readonly Vector3 THUMB_BTN_POS = new(0, 0, -5);

    const string FrameName = "waku_00", UpperName = "col_1", LowerName = "col_2", ColorsName = "color";
    const float Width = 356, Height = 222;

    /// <summary>White, since each frame has its own colour; with the holes of a film along its edges.</summary>
    static Sprite Strip => Painter.Sprite("FilmStrip", Width + 24, Height + 24, static p =>
    {
        const int Holes = 18;
        p.Slab(Figure.Box(Width, Height, 22), Slabs.White, lip: 4);
        for (int i = 0; i < Holes; i++)
        {
            // Subtracting 8.5 centres the row: the 18 holes run from -153 to 153. Integer division
            // would give 8 and shift them all by half a step, 9 units.
            var hole = Figure.Box(9, 6, 2).At((i - (Holes - 1) / 2f) * 18, 0);
            // The two rows lie 104 above and below the middle. Each hole reaches in to 101, clear
            // of the larger plate, which ends at 97 while the frame is unscaled.
            p.Fill(hole.At(0, Height / 2 - 7) + hole.At(0, 7 - Height / 2), Palette.Shadow.WithAlpha(0.4f));
        }
    });

    public static SceneObject KeluList() => Ui.Group(null, "KeluMovies").Add(new Menu_MovieTheater_task_Kelu
    {
        m_objThmbFrame = SceneObject.Template(BuildFrame),
    }).Object;

    public static SceneObject RecipeList() => Ui.Group(null, "RecipeMovies").Add(new Menu_MovieTheater_task_Recipe
    {
        m_objThmbFrame = SceneObject.Template(BuildFrame),
    }).Object;

    /// <summary>A copy of a frame template in the given colours.</summary>
    internal static SceneObject Frame(
        SceneObject template, SceneObject parent, Color frame, Color upper, Color lower, Vector3 frameScale)
    {
        var copy = template.Copy(parent);
        copy.Child(FrameName)!.LocalScale = frameScale;
        (string, Color)[] parts =
            [(FrameName, frame), ($"{ColorsName}/{UpperName}", upper), ($"{ColorsName}/{LowerName}", lower)];
        foreach (var (name, color) in parts)
        {
            copy.Child(name)!.Get<SpriteRenderer>()!.Color = color;
        }

        return copy;
    }

    internal static SceneObject WithPicture(SceneObject frame, Sprite picture, float pictureScale, Vector3 place, Vector3 scale)
    {
        Ui.Image(frame, picture).Object.At(THUMB_BTN_POS).Scaled(pictureScale, pictureScale, 1);
        // The picture hangs under the frame, so this scale multiplies its own: 0.5 here with a
        // pictureScale of 2 shows it at 1.
        frame.LocalScale = scale;
        return frame.At(place);
    }

    static SceneObject BuildFrame()
    {
        var root = Ui.Group(null, "Thumbnail");
        Ui.Image(root, Strip, name: FrameName);
        var colors = Ui.Group(root, ColorsName);
        Ui.Image(colors, UiSprites.Flat(334, 194, 18), name: UpperName);
        // Being 12 units smaller each way, this plate leaves a rim of 6 in the other plate's
        // colour.
        Ui.Image(colors, UiSprites.Flat(322, 182, 14), name: LowerName);
        return root;
    }
}
