namespace Kelu.Game;

/// <summary>The two ways in which the toolkit's tasks put things under a parent.</summary>
static class Placing
{
    /// <summary>The component on a copy of a template, at a local position and at scale 1.</summary>
    public static T Copy<T>(SceneObject template, SceneObject? parent, Vector3 position = default) where T : Component =>
        template.Copy(parent, copy => (copy.LocalPosition, copy.LocalScale) = (position, Vector3.One)).Get<T>()
        ?? throw new ArgumentException($"{template} carries no {typeof(T).Name}.");

    /// <summary>A new sprite object on the common 2D layer.</summary>
    public static SceneObject Sprite(Sprite sprite, SceneObject? parent, Vector3 position, Vector3 angles, Vector3 scale)
    {
        var image = qzSprite.EntrySprite(sprite);
        qzModelUtil.SetObjectParam(image, parent, eSYS_LAYER_DEF.eL_2D_COM, position, angles, scale);
        return image;
    }
}
