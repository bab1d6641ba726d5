namespace Kelu.Game;

/// <summary>Helps with the last 2D layer, whose camera looks towards −z: +x is on the left, and a greater z is nearer.</summary>
static class LastLayer
{
    const eSYS_LAYER_DEF Layer = eSYS_LAYER_DEF.eL_2D_LAST;

    /// <summary>An empty object on the layer.</summary>
    public static SceneObject Group(string name, SceneObject? parent = null) => new(name, parent) { Layer = (int)Layer };

    /// <summary>A child in which the pieces of <see cref="Ui"/> read the right way round.</summary>
    public static SceneObject Facing(SceneObject parent, float scale = 1) =>
        parent.AddChild("Look").Turned(0, 180, 0).Scaled(scale, scale, 1);

    /// <summary>Puts an object with all its parts on the layer.</summary>
    public static SceneObject Place(SceneObject obj, Vector3 position, Vector3? scale = null)
    {
        obj.SetLayerOfTree((int)Layer);
        obj.LocalPosition = position;
        obj.LocalScale = scale ?? obj.LocalScale;
        return obj;
    }

    public static qzFontText Text(
        SceneObject template, SceneObject parent, string? words, FONTTEXT_COLOR color, Vector3 position, Vector3 scale)
    {
        var text = qzFontText.Entry(template, parent);
        Place(text.Object, position, scale);
        text.SetLayer(Layer);
        text.SetText(words);
        text.SetColor(color);
        return text;
    }

    /// <summary>An object that stays in a corner of the screen.</summary>
    public static SceneObject Corner(qzAnchor.Side side, SceneObject? parent = null) =>
        Group($"Anchor{side}", parent).Add(new qzAnchor { side = side, bCamera_Use2DLast = true, bPosZ_Zero = true }).Object;
}
