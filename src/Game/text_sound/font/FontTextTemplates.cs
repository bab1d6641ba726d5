namespace Kelu.Game;

/// <summary>Builds the objects of <see cref="qzFontText"/>. They start on the common 2D layer, in the base colours.</summary>
public sealed class FontTextTemplates : IContent
{
    /// <summary>The height of an em at scale 1, in design units.</summary>
    public const float UsualSize = 32;

    const string CommonPath = "Font/Prefab_FontText";

    static readonly TextStyle FullOutline = Edged(0.1f);

    /// <summary>The template for any field that asks for a text template.</summary>
    public static SceneObject Common => Resources.Template(CommonPath)!;

    public void Register(Catalogue catalogue)
    {
        FontSet.Master.Register(catalogue);
        FontSet.Default.Register(catalogue);
        FontSet.Zero.Register(catalogue);
        catalogue.Template(CommonPath, () => Build(null).Object);
    }

    /// <summary>A template whose texts keep within a box (see <see cref="qzFontText.SetBox"/>), or have another size.</summary>
    public static SceneObject Boxed(float width, float height = 0, float size = UsualSize) =>
        SceneObject.Template(() => Build(null, size: size, width: width, height: height).Object);

    /// <summary>A text as a part of a scene or of a larger template, on its parent's layer.</summary>
    public static qzFontText Build(
        SceneObject? parent, string? text = null, FONTTEXT_COLOR color = FONTTEXT_COLOR.NONE, float x = 0, float y = 0,
        float size = UsualSize, float width = 0, float height = 0, string name = "qzFontText")
    {
        var root = Ui.Group(parent, name, x, y);
        // Both lie at one depth, so that nothing can come between them; the later child is drawn on top.
        var widget = root.Add(new qzFontText
        {
            m_compTextOutline = AddRenderer(root, "Sub", FullOutline with { Size = size }, FontSet.Default.Outline),
            m_compText = AddRenderer(root, "Main", new TextStyle(size, Color.White), FontSet.Default.Fill),
        });
        widget.SetBox(width, height);
        widget.SetText(text);
        if (color != FONTTEXT_COLOR.NONE)
            widget.SetColor(color);
        return widget;
    }

    static TextStyle Edged(float width) =>
        new(UsualSize, Color.Clear) { Outline = new(Color.White, width), Rim = new(Color.White, width) };

    static TextRenderer AddRenderer(SceneObject root, string name, TextStyle style, string material) =>
        root.AddChild(name).Add(new TextRenderer
        {
            Style = style,
            Font = Resources.Load<Font>(_Fenk_Folder.FONT + FontSet.Default.Font)!,
            SharedMaterial = Resources.Load<Material>(_Fenk_Folder.FONT + material)!,
        });
}
