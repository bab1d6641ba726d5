/*
 * Puts dish pictures into tinted frames for the two movie lists. KeluList and RecipeList each hand
 * their list component a frame template made from BuildFrame, along with sprites from Stills. For
 * a thumbnail, Frame copies such a template and colours its three parts, and WithPicture lays a
 * sprite on a frame, then sizes and places it. BuildFrame names the parts that Frame looks up, so
 * the two must agree on names and nesting.
 */
namespace Kelu.Game;

/// <summary>The framed pictures that stand for movies, and the templates of the two lists that carry them.</summary>
public static class MovieThumbnails
{
    internal static readonly Vector3 THUMB_BTN_POS = new(0, 0, -5);

    const string FrameName = "waku_00", UpperName = "col_1", LowerName = "col_2", ColorsName = "color";
    const float PictureSize = 72;

    /// <summary>
    /// Stills picks from these by index modulo their count of ten, so still 12 is the pizza again.
    /// </summary>
    static readonly string[] Dishes =
        ["pancakes", "spaghetti", "pizza", "bento_box", "dumpling", "cupcake", "shortcake", "croissant", "doughnut", "cooking"];

    public static SceneObject KeluList() => Ui.Group(null, "KeluMovies").Add(new Menu_MovieTheater_task_Kelu
    {
        m_objThmbFrame = SceneObject.Template(BuildFrame),
        m_sprite_thumb = Stills(0, Menu_MovieTheater_task_Kelu.MOVIE_NUM_LIM),
    }).Object;

    public static SceneObject RecipeList()
    {
        // Category i owns the stills from i * Slots up to, but not including, (i + 1) * Slots, so
        // the runs neither overlap nor leave gaps.
        const int Slots = Menu_MovieTheater_task_Recipe.THUMB_NUM_MAX;
        return Ui.Group(null, "RecipeMovies").Add(new Menu_MovieTheater_task_Recipe
        {
            m_objThmbFrame = SceneObject.Template(BuildFrame),
            m_sprite_thumb =
                [.. Enumerable.Range(0, Menu_MovieTheater_task_Recipe.CATE_NUM_MAX).Select(i => Stills(i * Slots, Slots))],
        }).Object;
    }

    /// <summary>A copy of a frame template in the given colours.</summary>
    internal static SceneObject Frame(
        SceneObject template, SceneObject parent, Color frame, Color upper, Color lower, Vector3 frameScale)
    {
        var copy = template.Copy(parent);
        // Scales the outer part alone; the two colour plates keep their size, so this changes how
        // wide the rim around them looks.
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
        frame.LocalScale = scale;
        return frame.At(place);
    }

    static Sprite[] Stills(int first, int count) =>
        [.. Enumerable.Range(first, count).Select(i => Pictures.Shadowed(Dishes[i % Dishes.Length], PictureSize))];

    static SceneObject BuildFrame()
    {
        var root = Ui.Group(null, "Thumbnail");
        Ui.Image(root, UiSprites.Card(220, 140, Slabs.White), name: FrameName);
        var colors = Ui.Group(root, ColorsName);
        Ui.Image(colors, UiSprites.Flat(200, 120, 14), name: UpperName);
        Ui.Image(colors, UiSprites.Flat(186, 106, 10), name: LowerName);
        return root;
    }
}
