namespace Kelu.Game;

/// <summary>How the widgets load their templates and put copies of them in place.</summary>
internal static class Widget
{
    /// <summary>Turns a flat picture to face the camera of the last 2D layer, which looks from the other side.</summary>
    public static readonly Vector3 FacingLast = new(0, 180, 0);

    public static SceneObject Load(string path) =>
        qzFileIO.Load<SceneObject>(path) ?? throw new ArgumentException($"There is no template '{path}'.");

    /// <summary>A copy without a parent and without rotation.</summary>
    public static SceneObject CopyAt(SceneObject template, Vector3 position)
    {
        var copy = template.Copy();
        (copy.LocalPosition, copy.LocalRotation) = (position, Quaternion.Identity);
        return copy;
    }

    public static SceneObject Put(SceneObject template, SceneObject? parent, Vector3 position)
    {
        var copy = template.Copy(parent);
        copy.LocalPosition = position;
        return copy;
    }

    public static SceneObject Put(
        SceneObject template, SceneObject parent, Vector3 position, Vector3 scale, eSYS_LAYER_DEF layer) =>
        Arrange(template.Copy(parent), position, scale, layer);

    public static SceneObject Put(Sprite sprite, SceneObject parent, Vector3 position, Vector3 scale, eSYS_LAYER_DEF layer) =>
        Arrange(Ui.Image(parent, sprite).Object, position, scale, layer);

    public static qzFontText Write(
        SceneObject template, SceneObject parent, Vector3 position, string words, FONTTEXT_COLOR color, eSYS_LAYER_DEF layer)
    {
        var text = Put(template, parent, position, Vector3.One, layer).Get<qzFontText>()!;
        text.SetLayer(layer);
        text.SetText(words);
        text.SetColor(color);
        return text;
    }

    static SceneObject Arrange(SceneObject piece, Vector3 position, Vector3 scale, eSYS_LAYER_DEF layer)
    {
        (piece.LocalPosition, piece.LocalScale) = (position, scale);
        piece.SetLayerOfTree((int)layer);
        return piece;
    }
}
