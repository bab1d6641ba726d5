namespace Kelu.Art;

/// <summary>
/// Builds screens from the pieces, in design units, for a camera that looks towards +z. Each function adds a child to
/// its parent, on the parent's layer (without a parent: on the common 2D layer). What is added later lies on top.
/// </summary>
public static partial class Ui
{
    /// <summary>The layer of the common 2D camera.</summary>
    public const int Layer = 13;

    const float BandShare = 0.74f;
    const float BandHeight = 58;
    const float BackdropDepth = 400;

    /// <summary>An empty object to hold others.</summary>
    public static SceneObject Group(SceneObject? parent, string name, float x = 0, float y = 0, float z = 0) =>
        new(name, parent) { LocalPosition = new Vector3(x, y, z), Layer = parent?.Layer ?? Layer };

    /// <summary>Any sprite, on an object that has the sprite's name unless another is given.</summary>
    public static SpriteRenderer Image(
        SceneObject? parent, Sprite sprite, float x = 0, float y = 0, float turn = 0, string? name = null)
    {
        var image = Group(parent, name ?? sprite.Name, x, y);
        image.LocalAngles = new Vector3(0, 0, turn);
        return image.Add(new SpriteRenderer { Sprite = sprite });
    }

    /// <summary>
    /// Shows large pictures tiny behind the middle of another, so that they are painted while the curtain is closed and not when
    /// they appear.
    /// </summary>
    public static void ReadyBehind(SpriteRenderer cover, params IEnumerable<Sprite> pictures)
    {
        foreach (var picture in pictures) Image(cover.Object, picture, name: "Readied").Object.At(0, 0, 1).Scaled(0.01f);
    }

    /// <summary>A picture of the set, with a soft shadow.</summary>
    public static SpriteRenderer Picture(
        SceneObject? parent, string name, float size, float x = 0, float y = 0, float turn = 0) =>
        Image(parent, Pictures.Shadowed(name, size), x, y, turn);

    /// <summary>
    /// A text that shrinks to stay within <paramref name="width"/>; given a height too, it breaks its lines first.
    /// </summary>
    public static TextRenderer Label(
        SceneObject? parent, string? text, TextStyle? style = null, float x = 0, float y = 0, float width = 0, float height = 0,
        TextAnchor anchor = TextAnchor.MiddleCenter) => Group(parent, "Label", x, y).Add(new TextRenderer
        {
            Text = text ?? "",
            Style = style ?? TextStyles.Body,
            Box = new Vector2(width, height),
            Wraps = height > 0,
            Anchor = anchor,
            Alignment = (TextAlignment)((int)anchor % 3),
        });

    /// <summary>A ground for the whole screen, far behind everything else.</summary>
    public static SpriteRenderer Backdrop(SceneObject? parent, BackdropPattern pattern, Color color) =>
        Backdrop(parent, Backdrops.Of(pattern, color));

    public static SpriteRenderer Backdrop(SceneObject? parent, Sprite sprite) =>
        Group(parent, "Backdrop", z: BackdropDepth).Add<CoversScreen>().Object.Add(new SpriteRenderer { Sprite = sprite });

    /// <summary>A board, with a title band half over its top edge if it has a title.</summary>
    public static SceneObject Board(
        SceneObject? parent, float width, float height, string? title = null, float x = 0, float y = 0, SlabColors? band = null)
    {
        var board = Image(parent, UiSprites.Board(width, height), x, y).Object;
        if (title != null)
            Title(board, title, width * BandShare, y: height / 2 - 2, colors: band);
        return board;
    }

    /// <summary>A title on its band; the band is the returned text's parent.</summary>
    public static TextRenderer Title(
        SceneObject? parent, string? title, float width, float x = 0, float y = 0, SlabColors? colors = null)
    {
        var band = Image(parent, UiSprites.Band(width, BandHeight, colors), x, y).Object;
        var style = colors is { } slab ? TextStyles.On(slab, TextStyles.Title.Size) : TextStyles.Title;
        return Label(band, title, style, width: width - 44);
    }

    /// <summary>Makes the object pop up whenever it is shown.</summary>
    public static SceneObject Popping(this SceneObject piece, float delay = 0) => piece.Add(new PopIn { Delay = delay }).Object;
}
